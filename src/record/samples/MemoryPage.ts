import type { PageStorage } from '../Storage';

/** The storage of a page that exists only in memory. */
export class MemoryPage implements PageStorage {
  readonly entries = new Map<string, string>();
  /** Like a storage that is full, or a private window. */
  refuses = false;

  getItem(name: string): string | null {
    return this.entries.get(name) ?? null;
  }

  setItem(name: string, text: string): void {
    if (this.refuses) throw new Error('The quota has been exceeded.');
    this.entries.set(name, text);
  }

  removeItem(name: string): void {
    this.entries.delete(name);
  }
}
