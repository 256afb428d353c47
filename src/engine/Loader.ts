import { BitmapFont, bitmapFontXMLStringParser, Cache, ImageSource, Rectangle, Spritesheet, type SpritesheetData, Texture } from 'pixi.js';
import { type AssetCache, cache, type Strip } from './AssetCache';
import type { AssetEntry, AtlasEntry, BitmapFontEntry, SpritesheetEntry } from './AssetEntry';
import { Signal } from './Signal';

/** A desktop package: every file of one bundle by its path, as text or as a data address. */
type Package = Record<string, string>;

/** Where files come from on this device. */
export interface FileSource {
  /** The desktop build ships its files in packages, phones as they are. */
  usesPackages: boolean;
  /** The address under which the page reaches a file of the app or of its data folder. */
  address(path: string): string;
}

const filesAtOnce = 8;

/** Loads assets into the cache. A file that fails is reported once and left out, and loading goes on. */
export class Loader {
  /** A file has arrived or failed: its key, how many are done, and of how many. */
  readonly onFile = new Signal<[key: string, done: number, total: number]>();
  readonly onComplete = new Signal();

  private readonly packages = new Map<string, Promise<Package | undefined>>();
  private waiting: AssetEntry[] = [];
  private known = new Set<string>();
  private done = 0;
  private total = 0;
  private isRunning = false;

  constructor(
    private readonly source: FileSource,
    private readonly assets: AssetCache = cache,
  ) {}

  get isLoading(): boolean {
    return this.isRunning || this.waiting.length > 0;
  }

  /** Share of the queued files that are done, 0 to 1. */
  get progress(): number {
    return this.total ? this.done / this.total : 1;
  }

  /** Queues assets that are neither cached nor queued already. */
  add(entries: Iterable<AssetEntry>): void {
    for (const entry of entries) {
      if (this.known.has(entry.key) || this.assets.has(entry.key)) continue;
      this.known.add(entry.key);
      this.waiting.push(entry);
      this.total += 1;
    }
  }

  /** Loads all that is queued, also what is queued meanwhile. */
  async start(): Promise<void> {
    if (this.isRunning) return;
    this.isRunning = true;
    await Promise.all(Array.from({ length: filesAtOnce }, () => this.work()));
    this.isRunning = false;
    this.known.clear();
    this.done = 0;
    this.total = 0;
    this.onComplete.dispatch();
  }

  /** Fetches a desktop package once; one that failed is fetched again when asked for again. */
  async assetPackage(name: string): Promise<boolean> {
    return (await this.openPackage(name)) !== undefined;
  }

  /** Forgets a package's files; what was taken from it stays cached. */
  releasePackage(name: string): void {
    this.packages.delete(name);
  }

  private async work(): Promise<void> {
    for (let entry = this.waiting.shift(); entry; entry = this.waiting.shift()) {
      try {
        await this.load(entry);
      } catch (error) {
        console.warn(`"${entry.key}" could not be loaded from ${entry.path}`, error);
      }
      this.done += 1;
      this.onFile.dispatch(entry.key, this.done, this.total);
    }
  }

  private async load(entry: AssetEntry): Promise<void> {
    const { key, kind, path } = entry;
    if (kind === 'image') this.assets.pictures.set(key, await this.texture(entry, path, entry.density));
    else if (kind === 'atlas') this.assets.strips.set(key, await this.atlas(entry));
    else if (kind === 'spritesheet') this.assets.strips.set(key, await this.spritesheet(entry));
    else if (kind === 'json') this.assets.tables.set(key, JSON.parse(await this.text(entry, path)));
    else if (kind === 'bitmapFont') await this.bitmapFont(entry);
    else (kind === 'audio' ? this.assets.sounds : this.assets.films).set(key, URL.createObjectURL(await this.blob(entry, path)));
  }

  private async texture(entry: AssetEntry, path: string, resolution = 1): Promise<Texture> {
    const resource = await createImageBitmap(await this.blob(entry, path));
    return new Texture({ source: new ImageSource({ resource, resolution, alphaMode: 'premultiply-alpha-on-upload' }), label: entry.key });
  }

  private async atlas(entry: AtlasEntry): Promise<Strip> {
    const [texture, table] = await Promise.all([this.texture(entry, entry.path), this.text(entry, entry.tablePath)]);
    const data = JSON.parse(table) as SpritesheetData;
    const byName = new Spritesheet({ texture, data }).parseSync();
    return { byName, frames: Object.keys(data.frames).map((name) => byName[name]!) };
  }

  private async spritesheet(entry: SpritesheetEntry): Promise<Strip> {
    const { source } = await this.texture(entry, entry.path);
    const { frameWidth, frameHeight } = entry;
    const columns = Math.floor(source.width / frameWidth);
    const count = columns * Math.floor(source.height / frameHeight);
    const frames = Array.from({ length: count }, (_, n) => {
      const frame = new Rectangle((n % columns) * frameWidth, Math.floor(n / columns) * frameHeight, frameWidth, frameHeight);
      return new Texture({ source, frame });
    });
    return { frames, byName: Object.fromEntries(frames.entries()) };
  }

  private async bitmapFont(entry: BitmapFontEntry): Promise<void> {
    const [texture, xml] = await Promise.all([this.texture(entry, entry.path), this.text(entry, entry.tablePath)]);
    const data = bitmapFontXMLStringParser.parse(xml);
    Cache.set(`${entry.key}-bitmap`, new BitmapFont({ data, textures: [texture] }, entry.path));
    this.assets.fonts.add(entry.key);
  }

  private async blob(entry: AssetEntry, path: string): Promise<Blob> {
    return (await this.fetch(entry, path)).blob();
  }

  private async text(entry: AssetEntry, path: string): Promise<string> {
    if (this.source.usesPackages) return this.member(entry, path);
    return (await this.fetch(entry, path)).text();
  }

  private async fetch(entry: AssetEntry, path: string): Promise<Response> {
    const response = await fetch(this.source.usesPackages ? await this.member(entry, path) : this.source.address(path));
    if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
    return response;
  }

  /** A package is fetched when the first of its files is needed. */
  private async member({ bundle }: AssetEntry, path: string): Promise<string> {
    const files = await this.openPackage(bundle);
    const file = files?.[path];
    if (file === undefined) throw new Error(`Package "${bundle}" lacks it`);
    return file;
  }

  private openPackage(name: string): Promise<Package | undefined> {
    const opened = this.packages.get(name) ?? this.fetchPackage(name);
    this.packages.set(name, opened);
    return opened;
  }

  private async fetchPackage(name: string): Promise<Package | undefined> {
    try {
      const response = await fetch(this.source.address(`packages/${name}.package`));
      if (response.ok) return (await response.json()) as Package;
      console.warn(`Package "${name}" answered ${response.status}`);
    } catch (error) {
      console.warn(`Package "${name}" could not be read`, error);
    }
    this.packages.delete(name);
    return undefined;
  }
}
