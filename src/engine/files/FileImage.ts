import { ImageSource } from 'pixi.js';

/** The picture of a texture together with its file, from which it can be unpacked beside the running game. */
export class FileImage extends ImageSource {
  constructor(
    resource: HTMLImageElement,
    resolution: number,
    readonly file: Blob,
  ) {
    super({ resource, resolution });
  }
}
