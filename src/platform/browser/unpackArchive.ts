import { unzipSync } from 'fflate';
import { DownloadError } from '../DownloadError';

/** The files of a zip archive under their paths in the folder. One path that leads out of the folder condemns the whole archive. */
export function unpackArchive(archive: Uint8Array, folder: string): Map<string, Uint8Array<ArrayBuffer>> {
  const files = new Map<string, Uint8Array<ArrayBuffer>>();
  for (const [name, bytes] of Object.entries(unzip(archive))) {
    const steps = name.split(/[/\\]/);
    if (steps[0] === '' || steps.includes('..') || /^[a-z]:/i.test(name)) {
      throw new DownloadError('archive', `"${name}" leads out of "${folder}"`);
    }
    const isFolder = steps.at(-1) === '';
    if (!isFolder) files.set([folder, ...steps.filter((step) => step !== '' && step !== '.')].join('/'), bytes);
  }
  if (files.size === 0) throw new DownloadError('archive', 'it holds no file');
  return files;
}

function unzip(archive: Uint8Array): Record<string, Uint8Array<ArrayBuffer>> {
  try {
    return unzipSync(archive);
  } catch (error) {
    throw new DownloadError('archive', String(error));
  }
}
