/*
 * Draws the soft and small things of the parlor as strings of SVG. The two rugs are drawn flat in
 * floor coordinates and then laid in perspective through parlor.level(). The cat and the basket
 * are drawn upright about their own foot and still have to be placed, while the geranium moves and
 * scales itself. Later pieces of a string cover earlier ones, so the order of joining runs from
 * back to front. Scatter comes from generators made afresh in each call, so no state passes
 * between drawings.
 */
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, blob, box, dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { wicker } from '../../lib/furniture';
import { laid } from '../../lib/perspective';
import { blend, blurred, solid } from '../../lib/shading';
import { parlor } from './house';

/** A rug braided of old clothes, ring by ring. */
export function braidedRug(x: number, z: number, size: number): string {
  const chance = random(8);
  const tones = ['#b83a4a', '#f0dcb0', '#3b6a9c', '#e0903a', '#6f9a6a', '#8a4a62', '#f0dcb0', '#5f7f9c'];
  // A size of 130 gives 10 rings with reaches 65, 58.5 and so on down to 6.5. Below a size of 6.5
  // the count rounds to 0 and just the shadow is left.
  const rings = Math.round(size / 13);
  return laid(
    blurred(fill(oval(x + 4, z + 5, size + 4), '#2e1530', 0.5), 3) +
      times(rings, (ring) => {
        // Rings go from the outside in, because a smaller disc has to cover the middle of the
        // larger one before it.
        const reach = (size / 2) * (1 - ring / rings);
        const tone = tones[ring % tones.length]!;
        // The floor of six keeps the smallest rings closed: a reach of 6.5 would otherwise get 4
        // strands.
        const count = Math.max(6, Math.round(reach / 1.5));
        const strands = times(count, (index) => {
          const angle = (index / count) * Math.PI * 2;
          return dab(x + Math.cos(angle) * (reach - 3), z + Math.sin(angle) * (reach - 3), 8.5, angle + 0.9, 0.34);
        });
        return fill(oval(x, z, reach * 2), darker(tone, 0.3)) + fill(strands, chance.chance(0.5) ? tone : lighter(tone, 0.14));
      }),
    parlor.level(),
  );
}

/** A runner woven of rags, with its fringe. */
export function ragRunner(area: Area): string {
  const chance = random(21);
  const tones = ['#b83a4a', '#f0dcb0', '#3b6a9c', '#6f9a6a', '#e0903a', '#f0dcb0', '#8a4a62'];
  const step = 7;
  const stripes = times(Math.ceil(area.width / step), (index) => {
    // The sine makes the tones wander instead of marching: stripes 0 to 6 take tones 0, 1, 2, 1,
    // 0, 1, 2. The 14 is twice the seven tones, so it does not alter the pick.
    const tone = tones[Math.floor(index / 2 + Math.sin(index) * 1.4 + 14) % tones.length]!;
    const x = area.x + index * step;
    const knots = times(Math.round(area.height / 9), (at) => dab(x + step / 2, area.y + at * 9 + (index % 2) * 4 + 3, 10, 1.57, 0.3));
    return (
      fill(box({ x, y: area.y, width: step, height: area.height }), darker(tone, 0.24)) +
      fill(knots, chance.chance(0.5) ? tone : lighter(tone, 0.16))
    );
  });
  const fringe = times(
    Math.round(area.height / 5),
    (index) => pen`M${area.x} ${area.y + 2 + index * 5}h-9M${area.x + area.width} ${area.y + 2 + index * 5}h9`,
  );
  return laid(
    blurred(fill(box({ ...area, x: area.x + 3, y: area.y + 4 }), '#2e1530', 0.5), 3) + line(fringe, '#f0dcb0', 1.8) + stripes,
    parlor.level(),
  );
}

/** A tabby that has slept through everything, her foot at (0, 0). */
export function sleepingCat(colour = '#d98f4a'): string {
  // The middle stripe starts highest, at -30, and the outer two at -25.2, which follows the curve
  // of the back.
  const stripes = times(7, (index) => pen`M${-16 + index * 7} ${-30 + Math.abs(index - 3) * 1.6}q4 6 1 13`);
  return (
    solid(blend('M-34 -6C-36 -22 -14 -32 6 -31C28 -30 40 -18 38 -6Q34 1 0 1Q-30 1 -34 -6Z', lighter(colour, 0.2), darker(colour, 0.2))) +
    line(stripes, darker(colour, 0.35), 3, 0.8) +
    solid(line('M36 -8C40 4 14 3 -8 0', darker(colour, 0.08), 8)) +
    line('M30 -1l2 5M20 -1l1 5M10 -2l0 5', darker(colour, 0.35), 2.4, 0.8) +
    solid(
      fill('M-40 -18L-41 -31L-30 -25L-22 -25L-12 -31L-13 -18Z', colour) + blend(oval(-26, -13, 31, 25), lighter(colour, 0.26), colour),
    ) +
    fill('M-38 -24L-38 -29L-33 -25ZM-14 -24L-14 -29L-19 -25Z', '#e8a09a') +
    fill(oval(-26, -7, 16, 10), '#fff0d8') +
    line('M-35 -13q3 3 6 0M-23 -13q3 3 6 0M-26 -9v2M-29 -6q3 2 6 0', '#5a2f28', 1.4) +
    fill('M-28 -10.500H-24L-26 -8.500Z', '#c0605a') +
    line('M-38 -8h-8M-38 -5l-7 2M-14 -8h8M-14 -5l7 2', '#fff6e6', 0.8, 0.8)
  );
}

/** A basket of plums for the next cake, its foot at (0, 0). */
export function plumBasket(): string {
  const chance = random(6);
  const plums = times(24, (index) => {
    // Heights fall between -42 and -26, so the heap reaches down behind the rim of the basket at
    // -28, which is painted last.
    const [x, y] = [chance.between(-30, 30), -30 - chance.between(0, 12) + Math.abs((index % 9) - 4)];
    return (
      fill(oval(x, y, 15, 17), '#4a2858') +
      fill(oval(x - 1, y - 1, 12, 14), '#7a4688') +
      fill(dab(x - 3, y - 4, 7, 1.2, 0.34), '#c9a8dc', 0.9)
    );
  });
  return solid(line('M-36 -28C-34 -78 34 -78 36 -28', '#a8703f', 5)) + plums + wicker({ x: -40, y: -28, width: 80, height: 30 });
}

/** Geraniums in a pot, as they stand on every sill of the street. */
export function geranium(x: number, y: number, size: number, colour: string = palette.ruby): string {
  // The seed is the rounded x alone, so pots at different places differ, while y, size and colour
  // leave the seed as it is.
  const chance = random(Math.round(x));
  const leaves = times(15, () =>
    fill(blob(chance.between(-16, 16), chance.between(-34, -18), 13, 11, chance, 0.16), chance.pick(['#3f7a4a', '#55945a', '#2f6440'])),
  );
  // The remainder staggers the heads at -42, -49, -44, -51 and -46. Stems start at 0.4 of the
  // head's offset, so they gather towards the pot.
  const heads = times(5, (index) => {
    const [left, top] = [-16 + index * 8, -42 - ((index * 7) % 12)];
    return (
      line(pen`M${left * 0.4} -24Q${left} -30 ${left} ${top}`, '#4f8a50', 1.4) +
      fill(
        times(9, (petal) => oval(left + Math.cos(petal * 2.4) * 4.6, top + Math.sin(petal * 2.4) * 3.8, 4.6)),
        index % 2 ? colour : lighter(colour, 0.2),
      )
    );
  });
  // The pot stands on (x, y) and has its drawn measure at a size of 50.
  return `<g transform="translate(${x} ${y}) scale(${size / 50})">${
    solid(blend('M-11 -17H11L8 0H-8Z', '#d98a58', '#9c5236', 'right') + fill('M-13 -20H13V-15H-13Z', '#cf7c4c')) + solid(leaves) + heads
  }</g>`;
}
