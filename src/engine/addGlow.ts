import { BlurFilter, BufferImageSource, Sprite, Texture } from 'pixi.js';

export interface Size {
  width: number;
  height: number;
}

/** The film is so many rims across; the first and the last one melt into the glow. */
const rims = 18;
/** The blur looks a little beyond what is seen. */
const margin = 1.1;

/** Fills what a film leaves free of the screen with its own picture, stretched and blurred. */
export function addGlow(film: Sprite, screen: Size): void {
  const [across, down] = [screen.width / film.width, screen.height / film.height];
  if (Math.max(across, down) < 1.01) return;
  const { texture } = film;
  // Stretched one way only, a horizon goes on where it is.
  const scale = { x: margin * Math.max(across, 1), y: margin * Math.max(down, 1) };
  const glow = new Sprite({ texture, anchor: 0.5, scale });
  glow.filters = [new BlurFilter({ strength: 16, quality: 3, resolution: 0.25 })];
  // One row of points is the whole mask: stretched over the film, its two dark ends become soft.
  const points = new Uint8Array(4 * rims).fill(255).fill(0, 0, 4).fill(0, -4);
  const [width, height] = across > down ? [rims, 1] : [1, rims];
  const mask = new Sprite({ texture: new Texture({ source: new BufferImageSource({ resource: points, width, height }) }), anchor: 0.5 });
  mask.setSize(texture.width, texture.height);
  glow.setMask({ mask, inverse: true });
  film.addChild(glow, mask);
}
