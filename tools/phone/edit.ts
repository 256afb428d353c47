import { readFileSync, writeFileSync } from 'node:fs';

/** Changes a text file; a place that is not there any more is an error, since the template has changed then. */
export function edit(path: string, ...changes: (readonly [place: RegExp, text: string])[]): void {
  let content = readFileSync(path, 'utf8');
  for (const [place, text] of changes) {
    if (!place.test(content)) throw new Error(`${path} has no ${place}`);
    content = content.replace(place, text);
  }
  writeFileSync(path, content);
}
