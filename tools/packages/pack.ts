import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { zipSync } from 'fflate';
import { splash } from '../../src/loading/sets/boot';
import { fingerprint } from '../assets/fingerprint';
import { writeFile } from '../writeFile';

/** Files that travel under one name. */
export interface Package {
  name: string;
  /** The paths of its files, in lists of what is needed together. */
  groups: string[][];
}

interface Member {
  path: string;
  content: Buffer;
}

/** Parts are fetched whole, and several at once. */
const largestPart = 1_000_000;

const isText = ({ path }: Member) => /\.(json|xml)$/.test(path);

/** The page itself shows these at once, so the browser has them already: they are not sent again in a part. */
const shownByPage = new Set(splash.map(({ path }) => path));

/** Files that are needed together, in as many parts as their size asks for. */
function partsOf(files: Member[]): Member[][] {
  const parts: Member[][] = [];
  let room = 0;
  for (const file of files) {
    if (file.content.length > room) {
      parts.push([]);
      room = largestPart;
    }
    parts.at(-1)!.push(file);
    room -= file.content.length;
  }
  return parts;
}

/** Texts stand in the package itself. Of all else it says where it lies: "packages/parts/1f3a.bin#2048-4096". */
function writePackage(name: string, groups: Member[][], folder: string): string[] {
  const contents = Object.fromEntries(
    groups
      .flat()
      .filter(isText)
      .map(({ path, content }) => [path, content.toString()]),
  );
  for (const { path } of groups.flat()) if (shownByPage.has(path)) contents[path] = path;
  const parts = groups.flatMap((group) => partsOf(group.filter((file) => !isText(file) && !shownByPage.has(file.path))));
  const names = parts.map((members) => {
    const bytes = Buffer.concat(members.map(({ content }) => content));
    const part = `packages/parts/${fingerprint(bytes)}.bin`;
    let end = 0;
    for (const { path, content } of members) contents[path] = `${part}#${end}-${(end += content.length)}`;
    writeFile(join(folder, part), bytes);
    return part;
  });
  const file = `packages/${name}.package`;
  const text = JSON.stringify(contents);
  writeFile(join(folder, file), text);
  writeFile(join(folder, `${file}.gz`), gzipSync(text)); // so that the server has nothing left to compress
  return [file, `${file}.gz`, ...names];
}

/** What phones download: the archive of a chapter or a character unpacks into its own folder. */
function writeArchive(name: string, groups: Member[][], folder: string): string {
  const own = name.split('_')[0]!;
  const members = groups.flat().map(({ path, content }) => [path.slice(path.indexOf(`${own}/`)), content]);
  const archive = `content/${name}.zip`;
  writeFile(join(folder, archive), zipSync(Object.fromEntries(members), { level: 0, mtime: new Date(2020, 0, 1) }));
  return archive;
}

/** Packs files that lie in the folder, and puts the package there, too; the result lists what was written. */
export function pack({ name, groups }: Package, folder: string): string[] {
  const members = groups.map((paths) => paths.map((path): Member => ({ path, content: readFileSync(join(folder, path)) })));
  const archive = /^(chapter|character)\d/.test(name) ? [writeArchive(name, members, folder)] : [];
  return [...writePackage(name, members, folder), ...archive];
}
