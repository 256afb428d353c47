/*
 * Turns MDN's compatibility data into the names that a build must not use. Global objects, their
 * parts and the signs of regular expressions are each noted as missing or present, and what is
 * present anywhere then leaves the missing ones.
 */
import { createRequire } from 'node:module';
import type { CompatData, Identifier, SimpleSupportStatement } from '@mdn/browser-compat-data/types';

type Parts = Record<string, Identifier>;

/** What one of these browsers lacks, each name with that browser: `OffscreenCanvas`, `AbortSignal.any` or, of whatever object, `.toSorted`. */
export function lacking(browsers: Record<'safari' | 'chrome' | 'firefox', string>): Map<string, string> {
  const { api, javascript } = createRequire(import.meta.url)('@mdn/browser-compat-data') as CompatData;
  const missing = new Map<string, string>();
  const present = new Set<string>();
  const note = (name: string, { __compat: known }: Identifier) => {
    if (!known) return;
    const without = Object.entries(browsers).find(([browser, version]) => {
      // The data holds one statement or a list of them; a browser without any counts as lacking
      // the name.
      const support = [known.support[browser as keyof typeof browsers] ?? []].flat();
      return !support.some((one) => isThere(one, version));
    });
    if (without) missing.set(name, without.join(' '));
    else present.add(name);
  };
  for (const [owner, parts] of Object.entries({ ...api, ...javascript.builtins } as Parts)) {
    note(owner, parts);
    for (const [part, entry] of Object.entries(parts as Parts)) {
      // `any_static` of `AbortSignal` is noted twice, as `AbortSignal.any` and as `.any`; a part
      // without the ending only as `.toSorted`.
      const name = part.replace('_static', '');
      if (name !== part) note(`${owner}.${name}`, entry);
      note(`.${name}`, entry);
    }
  }
  for (const [name, sign] of Object.entries(javascript.regular_expressions as Parts)) note(name, sign);
  // Of several objects with a method of that name, one has had it for longer.
  for (const name of present) missing.delete(name);
  return missing;
}

function isThere({ version_added: since, version_removed, flags, prefix, alternative_name }: SimpleSupportStatement, version: string) {
  const isPlain = !(version_removed || flags || prefix || alternative_name);
  // Numeric order puts 9 before 15.4, which plain text order would not. A `false` for the version
  // ends here as not there.
  return since && isPlain && since.localeCompare(version, 'en', { numeric: true }) <= 0;
}
