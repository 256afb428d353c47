import { Texture } from 'pixi.js';

/** An atlas: one sheet cut into frames, in the order of its table. */
export interface Strip {
  frames: Texture[];
  byName: Record<string, Texture>;
}

/** Everything that was loaded, by its key. Nothing is taken out: what is not drawn takes little room. */
export class AssetCache {
  readonly pictures = new Map<string, Texture>();
  readonly strips = new Map<string, Strip>();
  readonly tables = new Map<string, unknown>();
  readonly sounds = new Map<string, string>();
  readonly films = new Map<string, string>();
  readonly fonts = new Set<string>();
  private readonly missed = new Set<string>();

  has(key: string): boolean {
    return [this.pictures, this.strips, this.tables, this.sounds, this.films, this.fonts].some((store) => store.has(key));
  }

  /** The picture of a key, or of a strip's first frame. A missing one is reported once and shows nothing. */
  picture(key: string): Texture {
    const picture = this.pictures.get(key) ?? this.strips.get(key)?.frames[0];
    if (!picture && !this.missed.has(key)) console.warn(`No picture is loaded under "${key}"`);
    if (!picture) this.missed.add(key);
    return picture ?? Texture.EMPTY;
  }

  /** A still picture is a strip of one frame. */
  strip(key: string): Strip {
    return this.strips.get(key) ?? { frames: [this.picture(key)], byName: {} };
  }

  /** A loaded table. The same object at every call. */
  table<Table>(key: string): Table {
    if (!this.tables.has(key)) throw new Error(`The table "${key}" was not loaded`);
    return this.tables.get(key) as Table;
  }
}

export const cache = new AssetCache();
