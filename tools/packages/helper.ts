import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { zipSync } from 'fflate';
import { takeJobs } from '../crew';

export interface PackingJob {
  name: string;
  /** The files by their paths below the folder. */
  files: string[];
  folder: string;
}

const types: Record<string, string | undefined> = {
  png: 'image/webp', // as are all pictures, see the build of the assets
  jpg: 'image/webp',
  mp3: 'audio/mpeg',
  ogg: 'audio/ogg',
  mp4: 'video/mp4',
};

/** Tables travel as text, everything else as a data address. */
function memberOf(path: string, content: Buffer): string {
  const type = types[path.split('.').at(-1)!];
  return type ? `data:${type};base64,${content.toString('base64')}` : content.toString();
}

/** Packed once, so that the server has nothing left to compress. */
function writePackage({ name, files, folder }: PackingJob): void {
  const members = files.map((path) => [path, memberOf(path, readFileSync(join(folder, path)))]);
  const content = JSON.stringify(Object.fromEntries(members));
  const file = join(folder, 'packages', `${name}.package`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
  writeFileSync(`${file}.gz`, gzipSync(content));
}

/** What phones download: the archive of a chapter or a character unpacks into its own folder. */
function writeArchive({ name, files, folder }: PackingJob): void {
  const own = name.split('_')[0]!;
  const members = files.map((path) => [path.slice(path.indexOf(`${own}/`)), readFileSync(join(folder, path))]);
  const file = join(folder, 'content', `${name}.zip`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, zipSync(Object.fromEntries(members), { level: 0, mtime: new Date(2020, 0, 1) }));
}

takeJobs(async (job: PackingJob) => {
  writePackage(job);
  if (/^(chapter|character)\d/.test(job.name)) writeArchive(job);
});
