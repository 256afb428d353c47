import { parseObject } from '../engine/parseObject';
import { stringifyInParts } from './stringifyInParts';

/** Through the document, the record and its `global`: each field of that is a part. */
const partsDepth = 3;

/** The part of the page's local storage that saving uses. */
export interface PageStorage {
  getItem(name: string): string | null;
  setItem(name: string, text: string): void;
  removeItem(name: string): void;
}

/** Where the game's entries live. */
export interface StoragePlace {
  /** Absent where the browser forbids it: the game then runs without saves. */
  page?: PageStorage;
  /** Name and port of the page's address; part of the entries' names. */
  host: string;
}

/**
 * A small document of keys and values in one entry of the page's storage, read once and held in memory.
 * Values are shared, not copied: what a caller changes in place goes along with the next write.
 */
export class Storage {
  readonly STORAGE_NAME: string;
  /** Where a damaged entry is kept. */
  readonly damagedName: string;
  /** The entry held nothing that could be used. */
  isDamaged = false;
  private readonly page?: PageStorage;
  private _data: Record<string, unknown> = {};

  constructor(
    { page, host }: StoragePlace,
    suffix: string,
    private readonly shouldEncode: boolean,
  ) {
    this.page = page;
    this.STORAGE_NAME = btoa(encodeURIComponent(`orvia${suffix}${host}`));
    this.damagedName = `${this.STORAGE_NAME}-damaged`;
    this.read();
  }

  get<Value>(key: string): Value | null {
    return this.check(key) ? (this._data[key] as Value) : null;
  }

  /** Adds a key that is not there yet. False when it is, or when the page took no text: the new value then waits in memory. */
  set(key: string, value: unknown): boolean {
    if (this.check(key)) return false;
    this._data[key] = value;
    return this._saveData();
  }

  /** Replaces the value of a key that is there. False when it is not, or when the page took no text. */
  update(key: string, value: unknown): boolean {
    if (!this.check(key)) return false;
    this._data[key] = value;
    return this._saveData();
  }

  delete(key: string): boolean {
    if (!this.check(key)) return false;
    delete this._data[key];
    return this._saveData();
  }

  check(key: string): boolean {
    return Object.hasOwn(this._data, key);
  }

  /** Removes the entry and forgets the document. */
  dispose(): void {
    this.clearStorage();
    this._data = {};
  }

  /** Removes the entry from the page; the document stays in memory. */
  clearStorage(): void {
    this.page?.removeItem(this.STORAGE_NAME);
    this.page?.removeItem(this.damagedName);
  }

  /** Starts with an empty document. The old text stays in the page under another name, for whoever can mend it. */
  putAside(): void {
    this.isDamaged = true;
    this._data = {};
    const isKept = this.write(this.damagedName, this.page?.getItem(this.STORAGE_NAME) ?? '');
    if (isKept) this._saveData();
  }

  private read(): void {
    const text = this.page?.getItem(this.STORAGE_NAME) ?? null;
    const document = text === null ? {} : parseObject<Record<string, unknown>>(decode(text));
    if (text === null) this.write(this.STORAGE_NAME, encode('{}'));
    if (document) this._data = document;
    else this.putAside();
  }

  private _saveData(): boolean {
    const text = stringifyInParts(this._data, partsDepth);
    return this.write(this.STORAGE_NAME, this.shouldEncode ? encode(text) : text);
  }

  /** A page that is full or private refuses the text and keeps what it had. */
  private write(name: string, text: string): boolean {
    if (!this.page) return false;
    try {
      this.page.setItem(name, text);
      return true;
    } catch {
      return false;
    }
  }
}

/** Escapes only what Base64 can't take, and the escape sign: a whole record is then a third smaller than with all signs escaped. */
function encode(text: string): string {
  return btoa(text.replace(/%|[^\0-\x7f]+/g, encodeURIComponent));
}

/** Plain JSON starts with a brace, which is no Base64: it comes back as it is. */
function decode(text: string): string {
  try {
    return decodeURIComponent(atob(text));
  } catch {
    return text;
  }
}
