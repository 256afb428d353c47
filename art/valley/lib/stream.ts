/*
 * Draws a stream as SVG text in a frame of its own, with the longer side along x, and turns it
 * only when it is laid on the ground. One seeded source of chance serves the bank, the light and
 * the stones in that order, so an extra draw changes what follows it. Time takes no part in the
 * draws, so shore and stones hold still while the light moves.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { colours, shaded, sunlit } from './colour';
import { bank, smooth } from './enclosure';
import { type Ground, grass } from './garden';
import { onGround, stand } from './projection';

const short = (value: number) => Number(value.toFixed(1));

/** A short stream with stones on its bank. Its light drifts along the longer side; time runs from 0 to 1 and begins anew. */
export function stream({ a, b, w, d }: Ground, seed: number, time = 0): string {
  const chance = random(seed);
  const alongA = w > d;
  const [length, width] = alongA ? [w, d] : [d, w];
  const edge = bank({ w: length, d: width }, 0, chance);
  const shore = smooth(edge);
  const [row, gap] = [7, 26];
  // Each row begins up to one gap left of the shore. A length of 100 gives 4 + 2 = 6 dashes, and
  // at time 1 each stands where its neighbour stood at 0.
  const light = Array.from({ length: Math.floor(width / row) }, (_, i) => {
    const start = chance.between(-gap, 0);
    return Array.from(
      { length: Math.ceil(length / gap) + 2 },
      (_, j) => `M${short(start + (j + time) * gap)} ${short((i + 0.6) * row)}q4.5 -2 9 0`,
    );
  });
  const deep = mix(palette.water, palette.teal, 0.3);
  const water = `<path d="${shore}" fill="${deep}"/><path d="${shore}" fill="none" stroke="${shaded(deep, 0.35)}" stroke-width="7" opacity="0.45"/><path d="${shore}" transform="translate(${short(length * 0.22)} ${short(width * 0.22)}) scale(0.6)" fill="${mix(palette.water, palette.tealLight, 0.4)}" opacity="0.7"/><path d="${light.flat().join('')}" fill="none" stroke="#ffffff" stroke-width="1.5" stroke-linecap="round" opacity="0.75"/>`;
  const stones = edge.flatMap((from, i) => {
    const to = edge[(i + 1) % edge.length]!;
    return [0.35, 0.6].map((share) => {
      const [x, y] = [from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share];
      const stone = pebble(chance.between(2.4, 4.8), chance.between(-0.15, 0.2));
      return chance.chance(0.7) ? stand({ a: a + (alongA ? x : y), b: b + (alongA ? y : x) }, stone) : '';
    });
  });
  // Both strokes straddle the shore and the water then hides their inner halves, which leaves 3 of
  // sand and 1.25 of dark rim outside.
  const sand = `<path d="${shore}" fill="none" stroke="${shaded(grass, 0.3)}" stroke-width="8.5"/><path d="${shore}" fill="none" stroke="${colours.sand}" stroke-width="6"/>`;
  // The matrix swaps x and y when the stream runs along b. The stones are placed outside this
  // group, so they make the same swap themselves.
  return onGround({ a, b }, `<g transform="${alongA ? '' : 'matrix(0 1 1 0 0 0)'}">${sand}${clipped(shore, water)}</g>`) + stones.join('');
}

function pebble(size: number, light: number): string {
  const colour = light > 0 ? sunlit(palette.stone, light) : shaded(palette.stone, -light);
  return `<ellipse cx="${short(size * 0.25)}" cy="${short(size * 0.15)}" rx="${short(size * 1.1)}" ry="${short(size * 0.75)}" fill="${shaded(colour, 0.5)}"/><ellipse rx="${short(size)}" ry="${short(size * 0.7)}" cy="${short(-size * 0.2)}" fill="${colour}"/><ellipse cx="${short(-size * 0.3)}" cy="${short(-size * 0.45)}" rx="${short(size * 0.45)}" ry="${short(size * 0.22)}" fill="${sunlit(colour, 0.55)}"/>`;
}
