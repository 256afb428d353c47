import { type Part, partsOf } from './parts';
import { raster } from './render';
import type { Picture } from './svg';

/** A drawing as the renderer makes it: its colours are weakened by their opacity. */
export interface Drawn {
  width: number;
  height: number;
  pixels: Uint8Array;
}

/** Counts how many different values stand with each key. */
function variety(pairs: readonly (readonly [string, string])[]): Map<string, number> {
  const values = new Map<string, Set<string>>();
  for (const [key, value] of pairs) values.set(key, (values.get(key) ?? new Set()).add(value));
  return new Map([...values].map(([key, { size }]) => [key, size]));
}

/** The parts of each frame in layers: those that follow one another wherever they are seen share one. */
function layersOf(frames: readonly Part[][]): Part[][][] {
  const looks = frames.map((parts) => ['', ...parts.map(({ look }) => look), '']);
  const neighbours = looks.flatMap((row) => row.slice(1).map((look, at) => [row[at]!, look] as const));
  const followers = variety(neighbours);
  const leaders = variety(neighbours.map(([one, next]) => [next, one]));
  return frames.map((parts) => {
    const layers: Part[][] = [];
    for (const [at, part] of parts.entries()) {
      const before = parts[at - 1];
      if (before && followers.get(before.look) === 1 && leaders.get(part.look) === 1) layers.at(-1)!.push(part);
      else layers.push([part]);
    }
    return layers;
  });
}

/** Lays drawings of one size over one another. */
function stacked([lowest, ...others]: readonly Drawn[]): Drawn {
  const pixels = new Uint8Array(lowest!.pixels);
  const whole = new Uint32Array(pixels.buffer);
  for (const { pixels: above } of others) {
    const wholeAbove = new Uint32Array(above.buffer, above.byteOffset, whole.length);
    for (let at = 0; at < whole.length; at += 1) {
      const pixel = wholeAbove[at]!;
      if (pixel === 0) continue;
      const share = 1 - (pixel >>> 24) / 255;
      if (share === 0) whole[at] = pixel;
      else
        for (let channel = at * 4; channel < at * 4 + 4; channel += 1) pixels[channel] = above[channel]! + pixels[channel]! * share + 0.5;
    }
  }
  return { ...lowest!, pixels };
}

/** The pictures of an animation. What stays the same in several of them is drawn once. */
export function drawFrames(pictures: readonly Picture[], density: number): Drawn[] {
  if (pictures.length === 1 || pictures.some(({ body }) => body.includes('mix-blend-mode')))
    return pictures.map((picture) => raster(picture, density));
  const drawn = new Map<string, Drawn>();
  const draw = (parts: readonly Part[], picture: Picture): Drawn => {
    const look = parts.map((part) => part.look).join('');
    if (!drawn.has(look)) {
      const body = [...new Set(parts.flatMap(({ definitions }) => definitions)), ...parts.map(({ element }) => element)].join('');
      const { width, height, pixels } = raster({ ...picture, body }, density);
      drawn.set(look, { width, height, pixels });
    }
    return drawn.get(look)!;
  };
  const frames = layersOf(pictures.map(({ body }) => partsOf(body)));
  return frames.map((layers, at) =>
    layers.length ? stacked(layers.map((parts) => draw(parts, pictures[at]!))) : raster(pictures[at]!, density),
  );
}
