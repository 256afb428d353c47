import { Capacitor } from '@capacitor/core';
import { Directory, Encoding, Filesystem } from '@capacitor/filesystem';
import type { DeviceFiles, Download } from '../AppShell';
import { BrowserDownload } from '../browser/BrowserDownload';
import { openShelf } from '../browser/openShelf';
import { ResumableFetch } from '../browser/ResumableFetch';
import { unpackArchive } from '../browser/unpackArchive';
import { DownloadError } from '../DownloadError';

/** Neither copied to other devices nor shown to the player: all of it can be fetched again. */
const directory = Directory.LibraryNoCloud;
const root = 'downloads';
/** Written last, so what has no list never arrived whole. */
const listOf = (parcel: number) => ({ path: `${root}/${parcel}/files.json`, directory, encoding: Encoding.UTF8 });

/** A call can't have many more. */
const mostArguments = 10_000;

/** Files in the app's data folder. Each download lies in a numbered folder of its own, with the list of its files; a later one counts. */
export class PhoneFiles implements DeviceFiles {
  private readonly parcels = new Map<string, number>();
  private last = 0;

  private constructor(
    private readonly address: string,
    private readonly source: ResumableFetch,
  ) {}

  static async open(): Promise<PhoneFiles> {
    const { uri } = await Filesystem.getUri({ path: root, directory });
    const source = new ResumableFetch((url, init) => fetch(url, init), await openShelf());
    const files = new PhoneFiles(Capacitor.convertFileSrc(uri), source);
    await files.find();
    return files;
  }

  install(archiveUrl: string, folder: string): Download {
    return new BrowserDownload(this.source, archiveUrl, async (archive) => {
      await this.write(unpackArchive(new Uint8Array(await archive.arrayBuffer()), folder));
    });
  }

  save(url: string, path: string): Download {
    return new BrowserDownload(this.source, url, (file) => this.write([[path, file]]));
  }

  exists(path: string): boolean {
    return this.parcels.has(path);
  }

  async remove(path: string): Promise<void> {
    const parcel = this.parcels.get(path);
    if (!parcel) return;
    this.parcels.delete(path);
    const others = [...this.parcels].filter(([, other]) => other === parcel).map(([name]) => name);
    if (others.length === 0) return drop(parcel);
    await Filesystem.writeFile({ ...listOf(parcel), data: JSON.stringify(others) });
    await Filesystem.deleteFile({ path: `${root}/${parcel}/${path}`, directory });
  }

  fileUrl(path: string): string {
    const parcel = this.parcels.get(path);
    return parcel ? `${this.address}/${parcel}/${path}` : path;
  }

  /** Learns what earlier runs have left, and clears away what they did not finish. */
  private async find(): Promise<void> {
    const folders = await Filesystem.readdir({ path: root, directory }).catch(() => ({ files: [] }));
    const numbers = folders.files.map(({ name }) => Number(name)).sort((one, other) => one - other);
    const lists = await Promise.all(numbers.map(readList));
    for (const [at, parcel] of numbers.entries()) for (const path of lists[at]!) this.parcels.set(path, parcel);
    this.last = numbers.at(-1) ?? 0;
    const wanted = new Set(this.parcels.values());
    await Promise.all(numbers.filter((parcel) => !wanted.has(parcel)).map(drop));
  }

  /** One file after the other, so that a small phone holds only one of them unpacked. */
  private async write(files: Iterable<readonly [path: string, content: BlobPart]>): Promise<void> {
    const parcel = ++this.last;
    const paths: string[] = [];
    try {
      for (const [path, content] of files) {
        await Filesystem.writeFile({ path: `${root}/${parcel}/${path}`, data: await base64(content), directory, recursive: true });
        paths.push(path);
      }
      await Filesystem.writeFile({ ...listOf(parcel), data: JSON.stringify(paths) });
    } catch (error) {
      await drop(parcel);
      throw error instanceof DownloadError ? error : new DownloadError('storage', String(error));
    }
    const before = new Set(this.parcels.values());
    for (const path of paths) this.parcels.set(path, parcel);
    const wanted = new Set(this.parcels.values());
    await Promise.all([...before].filter((old) => !wanted.has(old)).map(drop));
  }
}

async function readList(parcel: number): Promise<string[]> {
  try {
    return JSON.parse(String((await Filesystem.readFile(listOf(parcel))).data));
  } catch {
    return [];
  }
}

/** What can't be cleared away now is at the next start. */
const drop = (parcel: number): Promise<void> => Filesystem.rmdir({ path: `${root}/${parcel}`, directory, recursive: true }).catch(() => {});

/** As the bridge to the phone's own code carries bytes. */
async function base64(content: BlobPart): Promise<string> {
  const bytes = new Uint8Array(await new Blob([content]).arrayBuffer());
  let text = '';
  for (let at = 0; at < bytes.length; at += mostArguments) text += String.fromCharCode(...bytes.subarray(at, at + mostArguments));
  return btoa(text);
}
