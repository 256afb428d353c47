/*
 * Keeps fetched files as Blobs in memory, backed by a store that holds them for later runs. The
 * store is read once on opening; from then on lookups are answered from the map alone, without
 * waiting. Archives and single files come through one shared source and end in the same write,
 * which fills the store before the map. Object URLs are made when first asked for and dropped when
 * their file is replaced or removed.
 */
import { mediaType } from '../../engine/files/mediaType';
import type { DeviceFiles, Download } from '../AppShell';
import { answerWithin } from '../answerWithin';
import { DownloadError } from '../DownloadError';
import { BrowserDownload } from './BrowserDownload';
import { DatabaseFileStore, type FileStore } from './FileStore';
import { openShelf } from './openShelf';
import { type Fetch, ResumableFetch, type Shelf } from './ResumableFetch';
import { unpackArchive } from './unpackArchive';

/** Milliseconds in which the browser must hand out the files of earlier runs. */
const patience = 5000;

export class BrowserFiles implements DeviceFiles {
  private readonly addresses = new Map<string, string>();
  private readonly source: ResumableFetch;

  constructor(
    private readonly files: Map<string, Blob>,
    private readonly store: FileStore | undefined,
    fetch: Fetch,
    shelf?: Shelf,
  ) {
    this.source = new ResumableFetch(fetch, shelf);
  }

  /** Where the browser refuses its database, or says nothing of it, every download fails as "storage". */
  static async open(fetch: Fetch): Promise<BrowserFiles> {
    // If the database answers only after the 5000 milliseconds, its result is ignored and this run
    // goes on without a store.
    const files = await answerWithin(patience, BrowserFiles.openDatabase(fetch));
    if (!files) console.warn('This browser keeps no files');
    return files ?? new BrowserFiles(new Map(), undefined, fetch);
  }

  private static async openDatabase(fetch: Fetch): Promise<BrowserFiles> {
    const store = await DatabaseFileStore.open();
    return new BrowserFiles(await store.readAll(), store, fetch, await openShelf());
  }

  install(archiveUrl: string, folder: string): Download {
    return new BrowserDownload(this.source, archiveUrl, async (archive) => {
      await this.write(unpackArchive(new Uint8Array(await archive.arrayBuffer()), folder));
    });
  }

  save(url: string, path: string): Download {
    return new BrowserDownload(this.source, url, (file) => this.write(new Map([[path, file]])));
  }

  exists(path: string): boolean {
    return this.files.has(path);
  }

  async remove(path: string): Promise<void> {
    // The store comes first: if it fails, the file stays in the map as well, and the two still
    // agree.
    await this.store?.remove(path);
    this.files.delete(path);
    this.forgetAddress(path);
  }

  fileUrl(path: string): string {
    const file = this.files.get(path);
    if (!file) return path;
    // One address serves all requests for a path, because each new object URL would hold the Blob
    // until it is revoked.
    const address = this.addresses.get(path) ?? URL.createObjectURL(file);
    this.addresses.set(path, address);
    return address;
  }

  private async write(contents: Iterable<readonly [path: string, content: BlobPart]>): Promise<void> {
    // Stands outside the try, so an error thrown while the contents are being read is not reported
    // as "storage".
    const files = new Map([...contents].map(([path, content]) => [path, new Blob([content], { type: mediaType(path) })]));
    try {
      if (!this.store) throw new Error('the browser keeps no files');
      await this.store.write(files);
    } catch (error) {
      throw new DownloadError('storage', String(error));
    }
    // Reached only when the store has taken the files. An address made earlier would still lead to
    // the old Blob, so it is dropped here.
    for (const [path, file] of files) {
      this.files.set(path, file);
      this.forgetAddress(path);
    }
  }

  private forgetAddress(path: string): void {
    const address = this.addresses.get(path);
    if (address) URL.revokeObjectURL(address);
    this.addresses.delete(path);
  }
}
