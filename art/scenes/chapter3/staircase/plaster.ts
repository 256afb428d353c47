/*
 * Supplies the wall finishes that the stairwell shares: aged plaster, a stencilled band, and a
 * dado of glazed tiles with a frieze and a plinth. Each function fills the area it is given and
 * returns its markup, so they are stacked by painting plaster first and the others over it. The
 * finishes with random detail take a seed, which lets walls differ. Patterns are counted up to
 * cover the width, and band and tiles are clipped to trim the surplus.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, blob, box, dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter, tones } from '../../lib/colour';
import { blend, blurred, shadeDown, solid } from '../../lib/shading';

/** What the walls of an old house in Prague are made of: ochre plaster above glazed tiles. */
export const plaster = mix('#f0dfae', palette.cream, 0.3);
/**
 * The tile colour also tints the plaster clouds and is the stencil's default, so changing it
 * alters more than the tiles.
 */
export const glaze = mix(palette.teal, '#4a86a0', 0.4);

/** Old plaster: clouds of older paint, hairline cracks, and the stencilled band that every such house has. */
export function plastered({ x, y, width, height }: Area, seed = 1): string {
  const chance = random(seed);
  // One cloud for every 9000 square units, so 300 by 300 gets ten. They are blurred together as
  // one group, and some may spill over the edge, as nothing clips them here.
  const clouds = blurred(
    times(Math.round((width * height) / 9000), () =>
      fill(
        blob(x + chance.between(0, width), y + chance.between(0, height), chance.between(40, 130), chance.between(30, 90), chance, 0.3),
        chance.pick([lighter(plaster, 0.5), darker(plaster, 0.14), mix(plaster, glaze, 0.2), mix(plaster, '#e0a070', 0.3)]),
        0.4,
      ),
    ),
    9,
  );
  // About one crack for every 90 units of width. Each starts in the upper four fifths and falls in
  // three short strokes, at most 42 units in all.
  const cracks = times(Math.round(width / 90), () => {
    const [left, top] = [x + chance.between(0, width), y + chance.between(0, height * 0.8)];
    return pen`M${left} ${top}l${chance.between(-6, 6)} ${chance.between(6, 16)}l${chance.between(-8, 8)} ${chance.between(6, 14)}l${chance.between(-4, 10)} ${chance.between(6, 12)}`;
  });
  return fill(box({ x, y, width, height }), plaster) + clouds + line(cracks, darker(plaster, 0.4), 0.9, 0.5);
}

/** A stencilled band of leaves and berries. */
export function stencil({ x, y, width, height }: Area, colour = glaze): string {
  // The pattern scales with the height of the band: a band 22 high repeats every 33 units.
  const step = height * 1.5;
  const leaves = times(Math.ceil(width / step), (index) => {
    const [middle, level] = [x + (index + 0.5) * step, y + height / 2];
    // Two leaves lean away from each other, the second turned by half a circle to mirror the
    // first, with an upright one between them.
    return (
      dab(middle - step * 0.24, level - height * 0.1, height * 0.7, -0.6, 0.36) +
      dab(middle + step * 0.24, level - height * 0.1, height * 0.7, 0.6 + Math.PI, 0.36) +
      dab(middle, level + height * 0.04, height * 0.66, Math.PI / 2, 0.34)
    );
  });
  // Berries sit on the borders between repeats. The first one is centred on the left edge, so the
  // clip cuts it in half.
  const berries = times(Math.ceil(width / step), (index) => oval(x + index * step, y + height * 0.62, height * 0.2));
  return clipped(
    box({ x, y, width, height }),
    fill(leaves, colour, 0.75) +
      fill(berries, palette.goldDark, 0.8) +
      line(pen`M${x} ${y + 1.5}h${width}M${x} ${y + height - 1.5}h${width}`, colour, 2.4, 0.75),
  );
}

/** Glazed tiles in staggered rows under a frieze of lilies, as potters made them around 1900. */
export function glazed({ x, y, width, height }: Area, seed = 1): string {
  const chance = random(seed);
  const [wide, tall, frieze] = [22, 11, 24];
  // The field of tiles starts 32 below the top, under frieze and bars, and ends 16 above the
  // bottom, where the plinth begins. The height must therefore be more than 48.
  const field = { x, y: y + frieze + 8, width, height: height - frieze - 24 };
  // Rounded up: a dado 150 high has a field of 102 and gets ten rows, 110 in all. The plinth,
  // painted later, hides the extra 8.
  const rows = Math.ceil(field.height / tall);
  // Odd rows start half a tile to the left, and the one extra column fills the gap this would
  // leave on the right.
  const tiles = times(rows, (row) =>
    times(Math.ceil(width / wide) + 1, (column) => {
      const tone = chance.pick(tones(glaze, 7, 0.22));
      const tile = {
        x: x + (column - (row % 2 ? 0.5 : 0)) * wide + 0.6,
        y: field.y + row * tall + 0.6,
        width: wide - 1.2,
        height: tall - 1.2,
      };
      // A pale stroke of varying strength near the top is the gleam of the glaze, and a dark one
      // marks the lower edge. The gaps of 1.2 between tiles show the dark ground.
      return (
        fill(box(tile), tone) +
        line(pen`M${tile.x + 1.5} ${tile.y + 2}h${tile.width - 4}`, '#ffffff', 1.2, Number(chance.between(0.2, 0.6).toFixed(2))) +
        line(pen`M${tile.x + 1} ${tile.y + tile.height - 0.8}h${tile.width - 2}`, darker(tone, 0.4), 0.9, 0.5)
      );
    }),
  );
  // Square tiles with a flower made of three petals and two leaves; ground and petals alternate
  // with the index. `foot` lies 28 below the top, where the lower bar begins.
  const lilies = times(Math.ceil(width / frieze), (index) => {
    const [middle, foot] = [x + (index + 0.5) * frieze, y + 4 + frieze];
    return (
      fill(box({ x: x + index * frieze + 0.6, y: y + 5, width: frieze - 1.2, height: frieze - 1.2 }), index % 2 ? '#f2e4bb' : '#e9d6a2') +
      fill(dab(middle - 5, foot - 8, 13, -2.2, 0.3) + dab(middle + 5, foot - 8, 13, -0.94, 0.3), palette.leafDark, 0.8) +
      fill(dab(middle, foot - 15, 13, Math.PI / 2, 0.4), index % 2 ? palette.ruby : palette.goldDark) +
      fill(dab(middle - 4, foot - 16, 10, 1.1, 0.34) + dab(middle + 4, foot - 16, 10, 2.04, 0.34), index % 2 ? '#e8828b' : palette.gold)
    );
  });
  const bar = (top: number, thick: number) =>
    solid(blend(box({ x, y: top, width, height: thick }), lighter(glaze, 0.35), darker(glaze, 0.4)));
  // Bars and plinth come after the clipped part, because they cover the seams: one at the top, one
  // between frieze and field, one over the cut bottom row.
  return (
    clipped(
      box({ x, y, width, height }),
      fill(box({ x, y, width, height }), darker(glaze, 0.5)) + tiles + lilies + shadeDown({ ...field, height: 16 }, 0.3),
    ) +
    bar(y, 6) +
    bar(y + frieze + 4, 4) +
    solid(blend(box({ x, y: y + height - 16, width, height: 16 }), '#8b8a98', '#5d5a70'))
  );
}
