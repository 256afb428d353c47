import { type UnzipFileFilter, unzipSync } from 'fflate';
import { DownloadError } from '../DownloadError';

/**
 * The files of a zip archive under their paths in the folder, each unpacked when its turn comes.
 * One path that leads out of the folder condemns the whole archive.
 */
export function unpackArchive(archive: Uint8Array, folder: string): Iterable<[path: string, bytes: Uint8Array<ArrayBuffer>]> {
  const paths = new Map<string, string>();
  unzip(archive, ({ name }) => {
    const steps = name.split(/[/\\]/);
    if (steps[0] === '' || steps.includes('..') || /^[a-z]:/i.test(name)) {
      throw new DownloadError('archive', `"${name}" leads out of "${folder}"`);
    }
    const isFolder = steps.at(-1) === '';
    if (!isFolder) paths.set(name, [folder, ...steps.filter((step) => step !== '' && step !== '.')].join('/'));
    return false;
  });
  if (paths.size === 0) throw new DownloadError('archive', 'it holds no file');
  return unpack(archive, paths);
}

function* unpack(archive: Uint8Array, paths: ReadonlyMap<string, string>): Generator<[string, Uint8Array<ArrayBuffer>]> {
  for (const [name, path] of paths) yield [path, unzip(archive, (file) => file.name === name)[name]!];
}

function unzip(archive: Uint8Array, filter: UnzipFileFilter): Record<string, Uint8Array<ArrayBuffer>> {
  try {
    return unzipSync(archive, { filter });
  } catch (error) {
    throw error instanceof DownloadError ? error : new DownloadError('archive', String(error));
  }
}
