interface Asset {
  /** The name under which the loaded asset is found in the cache. */
  key: string;
  /** The package that holds the file in the desktop build; empty where the path is an address of its own. */
  bundle: string;
  /** The file as the phone app loads it, and its name inside the package. */
  path: string;
}

export interface ImageEntry extends Asset {
  kind: 'image';
  /** Pixels of the file for each unit of the screen; when left out, the file tells. */
  density?: number;
}

export interface AudioEntry extends Asset {
  kind: 'audio';
}

export interface JsonEntry extends Asset {
  kind: 'json';
}

export interface VideoEntry extends Asset {
  kind: 'video';
}

/** An animation: one picture of all frames, and the table that says where each of them lies and at which density. */
export interface AtlasEntry extends Asset {
  kind: 'atlas';
  tablePath: string;
}

/** A picture of all letters, and their places as XML. */
export interface BitmapFontEntry extends Asset {
  kind: 'bitmapFont';
  tablePath: string;
}

/** A picture cut into frames of one size, row by row. */
export interface SpritesheetEntry extends Asset {
  kind: 'spritesheet';
  /** In units of the screen. */
  frameWidth: number;
  frameHeight: number;
  /** As that of an image. */
  density?: number;
}

/** One asset of the game: everything the loader, the packer and the asset build need to know about it. */
export type AssetEntry = ImageEntry | AudioEntry | JsonEntry | VideoEntry | AtlasEntry | BitmapFontEntry | SpritesheetEntry;
