/*
 * Draws the night view and the furnishings of a study as strings of SVG markup. A function
 * receives a place and a size, works out its main points as shares of that size, and joins fills,
 * lines and shaded groups from back to front, so moving a term changes what covers what.
 * Generators are made within a call, from the seed, the position or a fixed number, so the same
 * arguments give the same shapes. Where a drawing has perspective, as the carpet has, a small
 * local function turns shares into scene points.
 */
import { lettering } from '../../kit/lettering';
import { area, down, round } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, blob, box, dab, fill, line, oval, pen, placed, times, wobblyBox } from './brush';
import { darker, lighter, shadowTone } from './colour';
import { slab } from './furniture';
import { board, planks } from './materials';
import { metal } from './metal';
import { skyline } from './office';
import { blend, blurred, shadeDown, solid } from './shading';

/** The senator's study: a view over the river at night, fish that keep him company, and a desk of the old kind. */
interface Piece extends Area {
  colour?: string;
  seed?: number;
}

/** The town at night behind its river; lamps on the bridge, the moon over it. */
export function nightTown({ x, y, width, height, seed = 1 }: Piece): string {
  const chance = random(seed);
  // The water starts at 0.74 of the height. The skyline's area reaches 0.75 and the bridge spans
  // 0.64 to 0.81, so both overlap the shore and leave no strip of sky there.
  const shore = y + height * 0.74;
  // The stars draw from chance before the ripples do, so a new size changes the number of stars
  // and with it the ripples too.
  const stars = times(Math.round((width * height) / 900), () =>
    oval(x + chance.between(0, width), y + chance.between(0, 0.5) * height, chance.between(0.8, 2.2)),
  );
  const moon = { x: x + width * 0.74, y: y + height * 0.22, size: height * 0.17 };
  const bridgeTop = shore - height * 0.1;
  const span = width / 4;
  // Five arches for four spans: the row starts half a span to the left, and clipped cuts the outer
  // two in half. An arch rises from 0.81 of the height to 0.66, which leaves 0.02 as the deck, and
  // 14 units between arches remain as a pier. They are holes only because they share a path with
  // the bridge box under the evenodd rule.
  const arches = times(
    5,
    (index) =>
      pen`M${x + (index - 0.5) * span + 7} ${shore + height * 0.07}v${-height * 0.05}a${span / 2 - 7} ${height * 0.1} 0 0 1 ${span - 14} 0v${height * 0.05}Z`,
  );
  const lamps = Array.from({ length: 9 }, (_, index) => [x + (index + 0.5) * (width / 9), bridgeTop - height * 0.055] as const);
  const ripples = times(26, () => {
    const depth = chance.between(0.02, 0.24);
    return dab(x + chance.between(0, width), shore + height * depth, chance.between(10, 34), 0, 0.05);
  });
  // The reflections begin 0.09 of the height below the shore, just under the foot of the bridge at
  // 0.07, and shrink from 9 to 6 on the way down.
  const mirrored = lamps
    .map(([lampX]) => times(4, (index) => dab(lampX, shore + height * (0.09 + index * 0.035), 9 - index, 0, 0.2)))
    .join('');
  return clipped(
    box({ x, y, width, height }),
    area(box({ x, y, width, height }), down('#1a2048', '#2f3470', '#6d5590', '#a0688a')) +
      fill(stars, '#fff6dc', 0.9) +
      fill(oval(moon.x, moon.y, moon.size * 2.4), '#dfe6ff', 0.13) +
      area(oval(moon.x, moon.y, moon.size), round('#fffdf0', '#f6ecc8', '#d9c9a0')) +
      fill(
        oval(moon.x - moon.size * 0.16, moon.y + moon.size * 0.1, moon.size * 0.24) +
          oval(moon.x + moon.size * 0.2, moon.y - moon.size * 0.14, moon.size * 0.16),
        '#cdbb90',
        0.5,
      ) +
      skyline({ x, y: y + height * 0.28, width, height: height * 0.47, colour: '#2c2a58', lights: '#ffd98a', seed: seed + 3 }) +
      area(box({ x, y: shore, width, height: height * 0.3 }), down('#4a4478', '#262a58')) +
      `<path d="${box({ x, y: bridgeTop, width, height: height * 0.17 })}${arches}" fill="#3a2f50" fill-rule="evenodd"/>` +
      line(pen`M${x} ${bridgeTop}h${width}`, '#8a78a0', 1.6) +
      fill(ripples, '#8f86b8', 0.5) +
      fill(mirrored, '#ffd98a', 0.6) +
      lamps
        .map(
          ([lampX, lampY]) =>
            line(pen`M${lampX} ${bridgeTop}V${lampY}`, '#2c2440', 1.4) +
            fill(oval(lampX, lampY, 13), '#ffe2a0', 0.3) +
            fill(oval(lampX, lampY, 4.4), '#fff3c4'),
        )
        .join(''),
  );
}

/** A heavy desk with drawers on both sides; things stand on its top, from y to y + deep. */
export function writingDesk({
  x,
  y,
  width,
  height,
  colour = palette.wood,
  leather = palette.tealDark,
  deep = 34,
}: Piece & { leather?: string; deep?: number }): string {
  // Seeded from the position, so moving a desk changes the random draws for its boards.
  const chance = random(x + 4);
  const front = y + deep + 8;
  const tall = height - deep - 8;
  const side = width * 0.27;
  const pedestal = (left: number) => {
    const fronts = times(3, (index) => {
      // Three drawers share the height less 16, with 5 left free below a drawer: at height 190 and
      // deep 34, tall is 148, so they start 44 apart and are 39 high.
      const drawer = { x: left + 9, y: front + 8 + (index * (tall - 16)) / 3, width: side - 18, height: (tall - 16) / 3 - 5 };
      const handleY = drawer.y + drawer.height / 2;
      return (
        solid(board(drawer, lighter(colour, 0.08), chance)) +
        line(
          pen`M${drawer.x + 4} ${drawer.y + 4}h${drawer.width - 8}v${drawer.height - 8}h${8 - drawer.width}Z`,
          darker(colour, 0.5),
          1.2,
          0.7,
        ) +
        solid(
          line(pen`M${drawer.x + drawer.width / 2 - 12} ${handleY - 2}q12 11 24 0`, palette.gold, 3.4) +
            fill(
              oval(drawer.x + drawer.width / 2 - 12, handleY - 2, 6) + oval(drawer.x + drawer.width / 2 + 12, handleY - 2, 6),
              palette.goldDark,
            ),
        )
      );
    });
    return solid(board({ x: left, y: front, width: side, height: tall }, darker(colour, 0.08), chance)) + fronts;
  };
  const inset = 14;
  // The leather is wider in front than at the back, to follow the perspective of the top: on a
  // desk 400 wide it runs from 54 to 346 at the back and from about 36 to 364 in front.
  const pad = pen`M${x + inset + width * 0.1} ${y + 5}H${x + width * 0.9 - inset}L${x + width * 0.92 - inset * 0.3} ${y + deep - 5}H${x + width * 0.08 + inset * 0.3}Z`;
  // The dark recess comes first. The pedestals are moved in by 10, so they overlap its sides and
  // leave no gap.
  return (
    fill(box({ x: x + side, y: front, width: width - side * 2, height: tall }), darker(colour, 0.72)) +
    planks({ x: x + side, y: front, width: width - side * 2, height: tall * 0.66, colour: darker(colour, 0.3), count: 5, seed: 6 }) +
    shadeDown({ x: x + side, y: front, width: width - side * 2, height: tall }, 0.6) +
    pedestal(x + 10) +
    pedestal(x + width - side - 10) +
    solid(slab({ x, y, width, height: deep }, lighter(colour, 0.06), 9, inset)) +
    blend(pad, lighter(leather, 0.12), darker(leather, 0.06)) +
    line(pad, palette.gold, 1.3, 0.9)
  );
}

/** A plate with a name on a desk; y is the desk. */
export const namePlate = (x: number, y: number, text: string, width: number) =>
  solid(
    fill(pen`M${x - width / 2 - 4} ${y}l5 -5h${width - 2}l5 5Z`, palette.woodDark) +
      metal(box({ x: x - width / 2, y: y - 19, width, height: 16 }), palette.gold),
  ) + lettering(text, { x, y: y - 11, size: 11, maxWidth: width - 8, colour: darker(palette.woodDark, 0.3) });

/** A globe as tall as a child, in a wooden stand; y is the floor. */
export function floorGlobe({ x, y, height }: { x: number; y: number; height: number }): string {
  const chance = random(17);
  const size = height * 0.62;
  // Puts the top of the ball at y - height, with only the knob above it. At height 100 the ball is
  // 62 across, its centre 69 above the floor and its underside 38.
  const middle = y - height + size / 2;
  // Offsets of up to 0.42 in both directions can lie outside the round ball, so the lands depend
  // on the clipping below.
  const lands = times(9, () =>
    blob(
      x + chance.between(-0.42, 0.42) * size,
      middle + chance.between(-0.42, 0.42) * size,
      size * chance.between(0.16, 0.4),
      size * chance.between(0.12, 0.3),
      chance,
      0.35,
      11,
    ),
  );
  const legs = [-1, -0.2, 1]
    .map(
      (side) =>
        pen`M${x + side * size * 0.5} ${middle + size * 0.12}Q${x + side * size * 0.56} ${y - height * 0.16} ${x + side * size * 0.42} ${y}`,
    )
    .join('');
  return (
    solid(line(legs, palette.woodDark, 6.5) + line(pen`M${x - size * 0.4} ${y - height * 0.16}H${x + size * 0.4}`, palette.wood, 5)) +
    area(oval(x, middle, size), round('#f6e7bf', '#d9c08a', '#8f7a58')) +
    clipped(
      oval(x, middle, size),
      fill(lands, '#9a8a4a', 0.8) +
        line(
          [-0.5, 0, 0.5]
            .map((bend) => pen`M${x} ${middle - size / 2}Q${x + bend * size * 1.3} ${middle} ${x} ${middle + size / 2}`)
            .join('') +
            [-0.25, 0, 0.25].map((up) => pen`M${x - size / 2} ${middle + up * size}q${size / 2} ${size * 0.08} ${size} 0`).join(''),
          '#a58450',
          0.9,
          0.7,
        ),
    ) +
    solid(line(oval(x, middle, size), palette.goldDark, 2)) +
    solid(
      metal(
        pen`M${x - size * 0.58} ${middle + size * 0.06}q${size * 0.58} ${size * 0.24} ${size * 1.16} 0v${size * 0.09}q${-size * 0.58} ${size * 0.24} ${-size * 1.16} 0Z`,
        palette.woodLight,
      ),
    ) +
    solid(fill(oval(x, middle - size * 0.52, size * 0.1), palette.gold))
  );
}

/** A narrow door that stands ajar; warm light and the edge of a shelf show in the gap. */
export function doorAjar({ x, y, width, height, colour = palette.wood, frame = palette.woodDark }: Piece & { frame?: string }): string {
  const gap = width * 0.24;
  // The free edge on the left sits 6 lower than the right one at head and foot, which gives the
  // slant of an open door. The strip left of it stays uncovered and shows the light and the
  // shelves.
  const leaf = pen`M${x + gap} ${y + 6}L${x + width} ${y}V${y + height}L${x + gap} ${y + height + 6}Z`;
  const panels = [0.08, 0.54]
    .map(
      (top) =>
        pen`M${x + gap + width * 0.13} ${y + height * top + 6}L${x + width * 0.87} ${y + height * top + 3}V${y + height * (top + 0.36)}L${x + gap + width * 0.13} ${y + height * (top + 0.36) + 3}Z`,
    )
    .join('');
  return (
    solid(fill(box({ x: x - 9, y: y - 10, width: width + 18, height: height + 10 }), frame)) +
    area(box({ x, y, width, height }), down('#ffe3a0', '#e0a860', '#8a5a40')) +
    line(
      times(4, (index) => pen`M${x} ${y + height * (0.2 + index * 0.19)}h${gap}`),
      palette.woodDark,
      4,
    ) +
    blurred(fill(leaf, shadowTone, 0.5)) +
    solid(blend(leaf, lighter(colour, 0.1), darker(colour, 0.14), 'right')) +
    fill(panels, darker(colour, 0.16)) +
    line(panels, darker(colour, 0.5), 1.5, 0.8) +
    solid(fill(oval(x + gap + 7, y + height * 0.52, 8), palette.gold))
  );
}

/** A ladder that rolls along a rail in front of books. */
export function libraryLadder({ x, y, width, height, lean = 26, colour = palette.woodLight }: Piece & { lean?: number }): string {
  // Side 0 and 1 are the two rails; up runs from 0 at the floor to 1 at the top. The lean moves a
  // point to the right in proportion, by 13 halfway up when lean is 26.
  const at = (side: number, up: number) => pen`${x + lean * up + side * width} ${y + height * (1 - up)}`;
  // The rungs lie between about 0.06 and 0.91 of the way up, so the rails stick out at both ends.
  const rungs = times(9, (index) => `M${at(0, (index + 0.6) / 9.4)}L${at(1, (index + 0.6) / 9.4)}`);
  const rails = `M${at(0, 0)}L${at(0, 1)}M${at(1, 0)}L${at(1, 1)}`;
  return (
    solid(line(rungs, lighter(colour, 0.1), 5) + line(rails, colour, 7) + line(rails, lighter(colour, 0.45), 1.4, 0.7)) +
    solid(metal(oval(x + 2, y + height, 11) + oval(x + width + 2, y + height, 11), palette.goldDark))
  );
}

/** A big fish on a board, caught long ago. */
export function trophyFish({ x, y, width, height }: Area): string {
  const chance = random(5);
  const middle = y + height / 2;
  // Runs from the mouth on the left along the back to the root of the tail at 0.78 of the width,
  // around the notched tail and back along the belly. It serves both as the painted body and as
  // the clip for the scales.
  const shape = pen`M${x + width * 0.16} ${middle}C${x + width * 0.3} ${y + height * 0.14} ${x + width * 0.62} ${y + height * 0.1} ${x + width * 0.78} ${middle - 3}L${x + width * 0.92} ${y + height * 0.2}Q${x + width * 0.86} ${middle} ${x + width * 0.93} ${y + height * 0.8}L${x + width * 0.78} ${middle + 4}C${x + width * 0.6} ${y + height * 0.86} ${x + width * 0.3} ${y + height * 0.84} ${x + width * 0.16} ${middle}Z`;
  const scales = times(40, () => dab(x + width * chance.between(0.32, 0.76), y + height * chance.between(0.3, 0.7), 7, 1.4, 0.35));
  return (
    solid(
      placed(fill(oval(0, 0, width, height), palette.woodDark), x + width / 2, middle) +
        line(oval(x + width / 2, middle, width - 9, height - 9), palette.goldDark, 1.6),
    ) +
    solid(
      area(shape, down('#5f8f90', '#8fb8a8', '#e8d8b8')) +
        fill(pen`M${x + width * 0.42} ${y + height * 0.2}l${width * 0.1} ${-height * 0.12}l${width * 0.1} ${height * 0.15}Z`, '#4f7f84'),
    ) +
    clipped(shape, fill(scales, '#3f6f78', 0.4)) +
    fill(oval(x + width * 0.25, middle - 4, 7), '#fff6dc') +
    fill(oval(x + width * 0.25, middle - 4, 3.6), palette.ink) +
    line(pen`M${x + width * 0.33} ${middle - height * 0.18}q5 ${height * 0.18} 0 ${height * 0.34}`, '#3f6f78', 1.6) +
    metal(wobblyBox(x + width / 2 - 14, y + height - 11, 28, 7, chance, 0.3), palette.gold)
  );
}

/** A knotted carpet seen from its near side; lean is how much narrower the far edge is on each side. */
export function knottedCarpet({
  x,
  y,
  width,
  height,
  colour = palette.rubyDark,
  second = '#2f3a66',
  edge = palette.goldDark,
  lean = 70,
}: Piece & { second?: string; edge?: string; lean?: number }): string {
  // Turns shares of the carpet into scene points: across from left to right, down from the far
  // edge to the near one. The power squeezes the far part, so down 0.5 lies at about 0.435 of the
  // height. With width 600 and lean 70 the carpet is 460 wide at the far edge, about 521 at that
  // point and 600 in front. Layers, flowers and fringe go through here and so share one
  // perspective.
  const at = (across: number, down: number) => {
    const near = down ** 1.2;
    return [x + lean * (1 - near) + across * (width - lean * 2 * (1 - near)), y + near * height] as const;
  };
  const layer = (inset: number) => {
    // Turns a share of the width into a share of the depth, halved for the flat view: at 600 by
    // 150 an inset of 0.084 gives 0.084 * 4 * 0.5 = 0.168. It must stay below 0.5, or the far and
    // near edges cross.
    const deep = inset * (width / height) * 0.5;
    const corners = [at(inset, deep), at(1 - inset, deep), at(1 - inset, 1 - deep), at(inset, 1 - deep)];
    return `M${corners.map(([left, top]) => pen`${left} ${top}`).join('L')}Z`;
  };
  const flower = (across: number, down: number, size: number, petals = 6) => {
    const [left, top] = at(across, down);
    const big = size * (0.6 + down * 0.4);
    return times(petals, (petal) => {
      // Petals sit on an oval about half as high as it is wide. Their direction is flattened in a
      // similar way so that they still point outward: 60 degrees becomes about 41.
      const angle = (petal / petals) * Math.PI * 2;
      return dab(
        left + Math.cos(angle) * big * 0.5,
        top + Math.sin(angle) * big * 0.26,
        big * 0.7,
        Math.atan2(Math.sin(angle) * 0.5, Math.cos(angle)),
        0.4,
      );
    });
  };
  // Uses the same deep as layer, which keeps a row parallel to the bands. The insets passed in lie
  // midway between two layers, 0.045 between 0.012 and 0.078 and 0.105 between 0.084 and 0.126, so
  // they have to change together.
  const along = (inset: number, count: number, size: number) => {
    const deep = inset * (width / height) * 0.5;
    // The sides get a quarter as many flowers, 8 for a count of 30, but no fewer than 3.
    const rows = Math.max(3, Math.round(count / 4));
    return (
      times(
        count,
        (index) =>
          flower(inset + ((index + 0.5) / count) * (1 - inset * 2), deep, size, 4) +
          flower(inset + ((index + 0.5) / count) * (1 - inset * 2), 1 - deep, size, 4),
      ) +
      times(
        rows,
        (index) =>
          flower(inset, deep + ((index + 0.5) / rows) * (1 - deep * 2), size, 4) +
          flower(1 - inset, deep + ((index + 0.5) / rows) * (1 - deep * 2), size, 4),
      )
    );
  };
  // The middle in perspective, which lies above half the height, so the medallions and the rosette
  // around it match the layers.
  const [middleX, middleY] = at(0.5, 0.5);
  const medallion = (share: number) => oval(middleX, middleY, width * share, height * share * 0.95);
  const vines = times(26, (index) => flower(0.17 + ((index * 0.381) % 1) * 0.66, 0.24 + ((index * 0.618) % 1) * 0.54, 15, 5));
  const fringe = times(60, (index) => {
    const [left, top] = at((index + 0.5) / 60, 1);
    return pen`M${left} ${top}v5`;
  });
  // A layer covers the inside of the one before and leaves its border. A row of flowers has to
  // come after the band it lies on and before the next smaller layer, which trims petals that
  // reach too far in.
  return (
    blurred(placed(fill(layer(0), shadowTone, 0.5), 2, 4)) +
    line(fringe, palette.cream, 1.6, 0.7) +
    solid(fill(layer(0), darker(edge, 0.15))) +
    fill(layer(0.012), second) +
    fill(along(0.045, 30, 15), edge, 0.9) +
    fill(layer(0.078), palette.cream, 0.75) +
    fill(layer(0.084), colour) +
    fill(along(0.105, 24, 9), palette.goldLight, 0.6) +
    fill(layer(0.126), darker(edge, 0.1)) +
    fill(layer(0.131), lighter(colour, 0.05)) +
    fill(vines, lighter(colour, 0.3), 0.6) +
    fill(medallion(0.44), edge) +
    fill(medallion(0.425), second) +
    fill(
      times(18, (index) =>
        dab(
          middleX + Math.cos((index / 18) * Math.PI * 2) * width * 0.175,
          middleY + Math.sin((index / 18) * Math.PI * 2) * height * 0.165,
          22,
          (index / 18) * Math.PI * 2,
          0.3,
        ),
      ),
      palette.goldLight,
      0.7,
    ) +
    fill(medallion(0.24), colour) +
    fill(flower(0.5, 0.5, 62, 10), edge, 0.9) +
    fill(flower(0.5, 0.5, 26, 6), palette.cream, 0.8)
  );
}
