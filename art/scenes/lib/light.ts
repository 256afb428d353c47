import { channels, colourOf } from '../../kit/colour';
import { random } from '../../kit/random';
import { id } from '../../kit/svg';
import { type Area, box, dab, fill, oval } from './brush';
import type { Pixels } from './pixels';
import { blurred, stops } from './shading';

/**
 * The light of a scene is itself a picture, painted over the whole scene: middle grey leaves a colour as it is,
 * darker tones shade it, lighter tones make it glow, and tinted greys tint it. Background and objects are lit by the
 * same picture, each at its own place; that is what makes an object belong where it stands.
 */
export const neutral = '#808080';

/** Light that runs from a sunny upper left corner to a shady lower right one; in a dim room the middle is dim, too. */
export function slantedLight(area: Area, sunny: string, shady: string, middle = neutral): string {
  const key = id('light');
  const colours = stops([
    [0, sunny],
    [0.55, middle],
    [1, shady],
  ]);
  return `<linearGradient id="${key}" x1="0" y1="0" x2="0.8" y2="1">${colours}</linearGradient>${fill(box(area), `url(#${key})`)}`;
}

/** A colour that is strongest in the middle of its gradient and gone at its end. */
export const fadingOut = (colour: string, strength: number) =>
  stops([
    [0, colour, strength],
    [0.45, colour, strength / 2],
    [1, colour, 0],
  ]);

/** A round pool of light or shade: a lamp, a fire, the sun behind a tree, a dim corner. */
export function pool(x: number, y: number, radius: number, colour: string, strength = 0.6, flat = 1): string {
  const key = id('light');
  return `<radialGradient id="${key}">${fadingOut(colour, strength)}</radialGradient>${fill(oval(x, y, radius * 2, radius * 2 * flat), `url(#${key})`)}`;
}

/** The shade or the beam of any shape, with a soft edge. */
export const cast = (path: string, colour: string, opacity = 0.5, blur = 6) => blurred(fill(path, colour, opacity), blur);

/** Spots of sun that fall through leaves. */
export function dapple({ x, y, width, height }: Area, colour: string, opacity = 0.45, seed = 1): string {
  const chance = random(seed);
  const spots = Array.from({ length: Math.round((width * height) / 900) }, () =>
    dab(x + chance.between(0, width), y + chance.between(0, height), chance.between(12, 34), chance.between(-0.3, 0.5), 0.5),
  );
  return cast(spots.join(''), colour, opacity, 2);
}

/** Darkens the corners, so that the eye stays in the picture. */
export function vignette(area: Area, colour = '#3a2440', opacity = 0.55): string {
  const key = id('light');
  const colours = stops([
    [0.62, colour, 0],
    [1, colour, opacity],
  ]);
  return `<radialGradient id="${key}" r="0.72">${colours}</radialGradient>${fill(box(area), `url(#${key})`)}`;
}

/** What a channel becomes under a light: shaded below middle grey, brightened without burning out above it. */
const lit = new Uint8ClampedArray(256 * 256);
for (let light = 0; light < 256; light += 1) {
  for (let value = 0; value < 256; value += 1) {
    const share = value / 255;
    const extra = Math.max(0, light / 128 - 1);
    lit[light * 256 + value] = light <= 128 ? (value * light) / 128 : 255 * (1 - (1 - share) ** (1 + extra) * (1 - extra * 0.1));
  }
}

/** A colour as it looks under a light of one colour. */
export const underLight = (colour: string, light: string) => {
  const shine = channels(light);
  return colourOf(channels(colour).map((value, channel) => lit[shine[channel]! * 256 + value]!));
};

/** Fine unevenness, the same for everything at one place, like paper under paint. */
function grain(x: number, y: number): number {
  let mixed = Math.imul(x, 374761393) ^ Math.imul(y, 668265263);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1274126177);
  return (((mixed ^ (mixed >>> 16)) & 255) / 255 - 0.5) * 7;
}

/** Lights a picture whose upper left pixel lies at (left, top) of the scene. Light is soft: one pixel of it may serve several of the scene's. */
export function illuminate(pixels: Pixels, light: Pixels, density: number, left = 0, top = 0): Pixels {
  const data = new Uint8ClampedArray(pixels.data);
  for (let y = 0; y < pixels.height; y += 1) {
    for (let x = 0; x < pixels.width; x += 1) {
      const at = (y * pixels.width + x) * 4;
      const lightX = Math.min(light.width - 1, Math.max(0, Math.floor((x + left) / density)));
      const lightY = Math.min(light.height - 1, Math.max(0, Math.floor((y + top) / density)));
      const lightAt = (lightY * light.width + lightX) * 4;
      const rough = grain(x + left, y + top);
      for (let channel = 0; channel < 3; channel += 1) {
        data[at + channel] = lit[light.data[lightAt + channel]! * 256 + data[at + channel]!]! + rough;
      }
    }
  }
  return { ...pixels, data };
}
