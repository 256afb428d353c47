import type { AssetEntry } from '../AssetEntry';

/** Where the files of assets come from on this device. */
export interface FileSource {
  /** How many assets are loaded side by side. */
  readonly atOnce: number;
  /** One of an asset's files, its picture, sound or film. */
  read(entry: AssetEntry, path: string): Promise<Uint8Array<ArrayBuffer>>;
  /** One of an asset's files that holds text. */
  readText(entry: AssetEntry, path: string): Promise<string>;
  /** How much of an asset has arrived, 0 to 1. */
  arrived?(entry: AssetEntry): number;
}
