/** Files in the browser's database, by path. */
export interface FileStore {
  readAll(): Promise<Map<string, Blob>>;
  /** All of them are kept, or none. */
  write(files: ReadonlyMap<string, Blob>): Promise<void>;
  remove(path: string): Promise<void>;
}

export class DatabaseFileStore implements FileStore {
  private constructor(private readonly database: IDBDatabase) {}

  static async open(): Promise<DatabaseFileStore> {
    const request = indexedDB.open('device-files', 1);
    // Runs only when the database is created or its version rises. The store has no key path, so
    // each put must pass the path as a separate key.
    request.onupgradeneeded = () => request.result.createObjectStore('files');
    return new DatabaseFileStore(await answer(request));
  }

  async readAll(): Promise<Map<string, Blob>> {
    const files = this.database.transaction('files').objectStore('files');
    // Both requests start in one transaction and both answer in key order, so a path and the blob
    // at the same index belong together.
    const [paths, blobs] = await Promise.all([answer(files.getAllKeys()), answer<Blob[]>(files.getAll())]);
    return new Map(paths.map((path, index) => [String(path), blobs[index]]));
  }

  write(files: ReadonlyMap<string, Blob>): Promise<void> {
    return this.change((store) => {
      for (const [path, file] of files) store.put(file, path);
    });
  }

  remove(path: string): Promise<void> {
    return this.change((store) => store.delete(path));
  }

  /**
   * Settles with the whole transaction, not with single requests, which is what makes write all or
   * nothing. The work must make its requests at once, without awaiting anything: a transaction
   * with none pending commits by itself.
   */
  private change(work: (store: IDBObjectStore) => void): Promise<void> {
    return new Promise((resolve, reject) => {
      const transaction = this.database.transaction('files', 'readwrite');
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
      work(transaction.objectStore('files'));
    });
  }
}

function answer<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
