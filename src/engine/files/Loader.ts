import type { AssetEntry } from '../AssetEntry';
import { type AssetCache, cache } from './AssetCache';
import { AssetOpener } from './AssetOpener';
import type { FileSource } from './FileSource';

/** Fetching is so much of the way; the rest is opening what came. */
const fetching = 0.9;

/** How many assets are loaded side by side while nobody waits for them. */
const quietly = 16;

/** Loads assets into the cache. A file that fails is reported and left out, and loading goes on. */
export class Loader {
  private readonly opener: AssetOpener;
  /** What the screen waits for. */
  private wanted = new Map<string, AssetEntry>();
  /** What may come when nothing else is loaded. */
  private readonly later = new Map<string, AssetEntry>();
  /** What follows that, list by list. */
  private turns: (readonly AssetEntry[])[] = [];
  private readonly running = new Map<string, Promise<void>>();
  private readonly failed = new Set<string>();
  private total = 0;
  private loading?: Promise<void>;
  private endLoading = () => {};
  private following?: Promise<void>;

  constructor(
    private readonly source: FileSource,
    private readonly assets: AssetCache = cache,
  ) {
    this.opener = new AssetOpener(source, assets);
  }

  /** The screen waits for assets. */
  get isLoading(): boolean {
    return this.wanted.size > 0;
  }

  /** Assets are still to come in the background. */
  get isFollowing(): boolean {
    return this.later.size > 0 || this.turns.length > 0;
  }

  /** Share of the queued assets that has arrived, 0 to 1. */
  get progress(): number {
    if (this.total === 0) return 1;
    let left = this.wanted.size;
    if (this.source.arrived) for (const entry of this.wanted.values()) left -= this.source.arrived(entry) * fetching;
    return 1 - left / this.total;
  }

  /** Queues assets for the current screen, unless they are cached. */
  add(entries: Iterable<AssetEntry>): void {
    for (const entry of entries) {
      if (this.assets.has(entry.key) || this.wanted.has(entry.key)) continue;
      this.later.delete(entry.key);
      this.wanted.set(entry.key, entry);
      this.total += 1;
    }
  }

  /** Has lists of assets loaded in the background, one after the other, in place of those that were still to follow. */
  follow(lists: readonly (readonly AssetEntry[])[]): void {
    this.turns = lists.filter((list) => list.length > 0);
    void this.addLater([]);
  }

  /** Has assets loaded in the background, for the screens after this one. Settles when they are there, and all that follows. */
  addLater(entries: Iterable<AssetEntry>): Promise<void> {
    this.queue(entries);
    this.following ??= this.loadLater().finally(() => {
      this.following = undefined;
    });
    return this.following;
  }

  /** Loads assets at once, beside the screen. Settles when they are there or have failed. */
  async bring(entries: readonly AssetEntry[]): Promise<void> {
    await Promise.all(entries.filter(({ key }) => !this.assets.has(key)).map((entry) => this.load(entry)));
  }

  /** An asset is still on its way. */
  isComing(key: string): boolean {
    const follows = () => !this.assets.has(key) && this.turns.some((list) => list.some((entry) => entry.key === key));
    return this.wanted.has(key) || this.later.has(key) || follows();
  }

  /** Whether loading would bring any of these assets: they are neither cached nor known to fail. */
  lacks(entries: readonly AssetEntry[]): boolean {
    return entries.some(({ key }) => !this.assets.has(key) && !this.failed.has(key));
  }

  /** What has failed is worth another attempt: the next way to a screen tries again. */
  forgetFailures(): void {
    this.failed.clear();
  }

  /** Loads all that is queued for the screen, also what is queued meanwhile. */
  start(): Promise<void> {
    if (this.loading) return this.loading;
    const loading = new Promise<void>((resolve) => {
      this.endLoading = resolve;
    });
    this.loading = loading;
    void this.loadWanted(this.wanted);
    return loading;
  }

  /** The screen has all that it waits for, or is left: the next one needn't wait for what is still on its way. */
  letGo(): void {
    this.wanted = new Map();
    this.total = 0;
    this.loading = undefined;
    this.endLoading();
  }

  private async loadWanted(wanted: Loader['wanted']): Promise<void> {
    while (wanted.size > 0) {
      const entries = [...wanted.values()];
      const work = async () => {
        for (let entry = entries.shift(); entry; entry = entries.shift()) {
          await this.load(entry);
          wanted.delete(entry.key);
        }
      };
      await Promise.all(Array.from({ length: Math.min(this.source.atOnce, entries.length) }, work));
    }
    if (wanted === this.wanted) this.letGo();
  }

  private queue(entries: Iterable<AssetEntry>): void {
    for (const entry of entries) if (!this.assets.has(entry.key) && !this.wanted.has(entry.key)) this.later.set(entry.key, entry);
  }

  private async loadLater(): Promise<void> {
    const begun = new Set<AssetEntry>();
    const next = () => {
      for (const entry of this.later.values()) if (!begun.has(entry)) return entry;
      return undefined;
    };
    const work = async () => {
      await this.loading; // screens go first
      for (let entry = next(); entry; entry = next()) {
        begun.add(entry);
        await this.load(entry);
        this.later.delete(entry.key);
        begun.delete(entry);
        await this.loading;
      }
    };
    while (this.isFollowing) {
      if (this.later.size === 0) this.queue(this.turns.shift()!);
      await Promise.all(Array.from({ length: quietly }, work));
    }
  }

  private load(entry: AssetEntry): Promise<void> {
    const { key, path } = entry;
    const open = () => this.opener.open(entry);
    const running =
      this.running.get(key) ??
      open()
        .catch((error) => {
          if (!entry.bundle) throw error;
          return open(); // the game's server may just have got new files
        })
        .then(() => void this.failed.delete(key))
        .catch((error) => {
          this.failed.add(key);
          console.warn(`"${key}" could not be loaded from ${path}`, error);
        })
        .finally(() => this.running.delete(key));
    this.running.set(key, running);
    return running;
  }
}
