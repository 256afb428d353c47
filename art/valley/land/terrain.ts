import sharp from 'sharp';
import { channels, mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { shaded, sunlit } from '../lib/colour';
import type { Point } from '../lib/projection';
import { distanceTo, lake, river, trails, valley } from './chart';
import { drift } from './drift';

/* The lie of the meadow: low swells with a sunny and a shaded side, trodden paths, and bare earth at the water. */

/** Side of one cell of the survey, in map units. */
const cell = 4;
const [columns, rows] = [valley.width / cell, valley.height / cell];

const [broad, fine, ragged, frayed] = [drift(41, 560), drift(43, 250), drift(47, 34), drift(49, 11)];
const soft = (value: number, from: number, to: number) => {
  const share = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return share * share * (3 - 2 * share);
};

/** The ground climbs in gentle steps, as old meadows do. */
function heightAt(x: number, y: number): number {
  const height = (broad(x * 0.72, y * 1.25) * 0.7 + fine(x * 0.72, y * 1.25) * 0.3) * 5;
  const step = Math.floor(height);
  return (step + soft(height - step, 0.2, 0.8)) * 0.75 + height * 0.25;
}

const slopeAt = (x: number, y: number) => Math.min(1, Math.max(-1, (heightAt(x + 7, y + 5) - heightAt(x - 7, y - 5)) * 5));

/** How bare the earth is: 0 grass, 1 nothing grows. */
function barenessAt(x: number, y: number): number {
  const place = { x, y };
  const rough = ragged(x, y) * 0.62 + frayed(x, y) * 0.38;
  const fromTrail = Math.min(...trails.map((trail) => distanceTo(place, trail, false)));
  const trodden = fromTrail < 40 ? soft(rough * 26 + 4 - fromTrail, 0, 9) * (0.72 + 0.28 * soft(fine(x + 700, y), 0.2, 0.5)) : 0;
  const fromShore = Math.min(distanceTo(place, lake), distanceTo(place, river));
  return Math.max(trodden, fromShore < 66 ? soft(rough * 72 - 10 - fromShore, 0, 12) : 0);
}

interface Survey {
  slope: Float32Array;
  bare: Float32Array;
}

let survey: Survey | undefined;
function surveyed(): Survey {
  if (survey) return survey;
  const fill = (at: (x: number, y: number) => number) =>
    Float32Array.from({ length: columns * rows }, (_, i) => at((i % columns) * cell, Math.floor(i / columns) * cell));
  survey = { slope: fill(slopeAt), bare: fill(barenessAt) };
  return survey;
}

const read = (values: Float32Array, { x, y }: Point) =>
  values[Math.min(rows - 1, Math.max(0, Math.round(y / cell))) * columns + Math.min(columns - 1, Math.max(0, Math.round(x / cell)))]!;

export const isBare = (x: number, y: number): boolean => read(surveyed().bare, { x, y }) > 0.35;
/** Where the path ends and the meadow begins. */
export const isVerge = (x: number, y: number): boolean => Math.abs(read(surveyed().bare, { x, y }) - 0.3) < 0.24;
/** How a place lies to the sun in the upper left: 1 faces it, -1 turns away from it. */
export const sunAt = (x: number, y: number): number => read(surveyed().slope, { x, y });

const earth = channels('#dcc48c');
const trodden = channels('#b99a66');
const sun = channels(sunlit(mix(palette.leafLight, palette.goldLight, 0.6), 0.3));
const shade = channels(shaded(mix(palette.leafDark, palette.leaf, 0.35), 0.12));

/** Light, shade and earth as one veil over the washes of the meadow. */
export async function groundVeil(): Promise<string> {
  const { slope, bare } = surveyed();
  const pixels = Buffer.alloc(columns * rows * 4);
  for (let i = 0; i < slope.length; i += 1) {
    const light = slope[i]!;
    const over = Math.abs(light) * (light > 0 ? 0.36 : 0.5);
    const under = bare[i]! * 0.88;
    const alpha = over + under * (1 - over);
    const grain = frayed((i % columns) * 9, Math.floor(i / columns) * 9);
    for (let c = 0; c < 3; c += 1) {
      const ground = earth[c]! + (trodden[c]! - earth[c]!) * grain;
      pixels[i * 4 + c] = alpha ? ((light > 0 ? sun : shade)[c]! * over + ground * under * (1 - over)) / alpha : 0;
    }
    pixels[i * 4 + 3] = alpha * 255;
  }
  const image = await sharp(pixels, { raw: { width: columns, height: rows, channels: 4 } })
    .png()
    .toBuffer();
  return `<image width="${valley.width}" height="${valley.height}" preserveAspectRatio="none" href="data:image/png;base64,${image.toString('base64')}"/>`;
}
