/*
 * Draws the sewing corner: a treadle machine, a button cabinet, opera bills and a basket of cloth
 * bolts, each as one SVG string built from back to front. Large parts are shares of the area
 * given, while small fittings such as the machine's head, the buttonholes and the width of a bolt
 * have fixed sizes, so a very different area changes the proportions. Bills and bolts are drawn at
 * the origin and then moved and turned as a whole. Fixed seeds decide the chance details, apart
 * from a bill, which takes its width as the seed.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, box, dab, fill, line, oval, pen, placed, times, wobblyBox } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { slab, wicker } from '../../lib/furniture';
import { board } from '../../lib/materials';
import { blend, softShadow, solid } from '../../lib/shading';

/** Where the wardrobe mistress still works. */
const iron = '#3d4654';

/** A machine with a treadle at the light of the window, with silk under its needle. Things stand on its table at y + 12. */
export function treadleMachine({ x, y, width, height }: Area): string {
  const [foot, silk] = [y + height, '#e58f9a'];
  // A lean of 1 or -1 makes the two stands mirror each other. The legs end at y + 18 + 0.84 of the
  // height: at the scene's height of 110 that is 110.4, practically on the floor, and since the 18
  // is fixed the fit depends on a height near that.
  const side = (left: number, lean: number) =>
    pen`M${left} ${y + 18}q${lean * 16} ${height * 0.22} ${lean * 4} ${height * 0.4}t${lean * 8} ${height * 0.44}M${left + lean * 20} ${y + 18}q${-lean * 16} ${height * 0.2} ${-lean * 4} ${height * 0.4}t${-lean * 14} ${height * 0.44}M${left - 2} ${y + height * 0.55}h${lean * 22}`;
  const wheel = [x + width * 0.74, y + height * 0.52] as const;
  // The spokes reach 19 across and 21 down, just inside a rim with radii of 23 and 25, and follow
  // its oval.
  const spokes = times(6, (index) => pen`M${wheel[0]} ${wheel[1]}l${Math.cos(index * 1.047) * 19} ${Math.sin(index * 1.047) * 21}`);
  const grille = times(7, (index) => pen`M${x + width * 0.28 + index * 8} ${foot - 20}l-5 12`);
  const [headX, headY] = [x + width * 0.36, y + 3];
  const head = pen`M${headX - 8} ${headY}v-11h15v-23q-11 -2 -13 -14l5 -9h54q9 1 9 12v45Z`;
  // This is the opening under the machine's arm, not the arm. It lies wholly inside the head's
  // outline, and the evenodd rule of their common path turns it into a hole through which the
  // background shows.
  const arm = pen`M${headX + 11} ${headY - 7}h34v-21h-34q-3 10 0 21Z`;
  const fold = pen`M${x + width * 0.14} ${y + 4}Q${x + width * 0.3} ${y - 3} ${x + width * 0.44} ${y + 5}L${x + width * 0.4} ${y + 12}Q${x + width * 0.38} ${y + height * 0.5} ${x + width * 0.3} ${y + height * 0.72}Q${x + width * 0.1} ${y + height * 0.86} ${x - width * 0.02} ${y + height * 0.66}Q${x + width * 0.12} ${y + height * 0.3} ${x + width * 0.14} ${y + 4}Z`;
  // The table top covers the upper ends of the stand and the drawer. The silk has to come last,
  // because it lies over the table and falls across its front edge.
  return (
    softShadow(x + width / 2, foot, width * 1.06, 16) +
    solid(line(side(x + 14, 1) + side(x + width - 14, -1), iron, 4.4)) +
    solid(line(oval(wheel[0], wheel[1], 46, 50), iron, 5) + line(spokes, iron, 2.4)) +
    solid(fill(wobblyBox(x + width * 0.24, foot - 22, width * 0.44, 16, random(2), 0.8), iron) + line(grille, lighter(iron, 0.4), 1.6)) +
    solid(
      board({ x: x + width - 36, y: y + 16, width: 30, height: 20 }, palette.wood, random(4)) +
        fill(oval(x + width - 21, y + 26, 6), palette.gold),
    ) +
    solid(slab({ x, y, width, height: 12 }, mix(palette.wood, palette.goldDark, 0.2), 6, 8)) +
    solid(
      `<path d="${head}${arm}" fill="${darker(iron, 0.35)}" fill-rule="evenodd"/>` +
        fill(oval(headX + 63, headY - 39, 9, 26), darker(iron, 0.1)),
    ) +
    line(pen`M${headX + 8} ${headY - 42}q8 -6 15 0t15 0t13 0M${headX + 52} ${headY - 30}v20`, palette.gold, 1.8) +
    solid(
      fill(box({ x: headX + 27, y: headY - 67, width: 9, height: 11 }), '#e58f9a') +
        fill(box({ x: headX + 25, y: headY - 58, width: 13, height: 2.6 }), palette.woodLight),
    ) +
    line(pen`M${headX + 27} ${headY - 62}L${headX + 2} ${headY - 46}V${headY + 2}`, '#ffd9dc', 1) +
    solid(blend(fold, lighter(silk, 0.34), darker(silk, 0.26), 'right')) +
    line(
      pen`M${x + width * 0.2} ${y + 8}Q${x + width * 0.2} ${y + height * 0.4} ${x + width * 0.06} ${y + height * 0.68}M${x + width * 0.29} ${y + 8}Q${x + width * 0.3} ${y + height * 0.4} ${x + width * 0.18} ${y + height * 0.76}`,
      darker(silk, 0.36),
      2,
      0.5,
    )
  );
}

/** A cabinet for buttons: each drawer wears one of its own. Things stand on it at y + 8. */
export function buttonCabinet({ x, y, width, height, columns = 5, rows = 3 }: Area & { columns?: number; rows?: number }): string {
  // One generator serves the drawers and then the body. The drawers are worked out first although
  // they are painted over the body, so another number of drawers also changes what the body is
  // given.
  const chance = random(11);
  const colour = mix(palette.leafDark, palette.stone, 0.4);
  // At 168 by 92, a drawer gets 31.2 by about 22.7. Drawer 7 is column 2 of row 1, so it starts
  // 68.4 from the left and about 38.7 from the top.
  const [wide, tall] = [(width - 12) / columns, (height - 24) / rows];
  const fronts = times(columns * rows, (index) => {
    const [left, top] = [x + 6 + (index % columns) * wide, y + 16 + Math.floor(index / columns) * tall];
    const button = chance.pick(['#e9b552', '#d0574e', '#fff3dc', '#4f7aa0', '#7a6aa6', '#2f9c8c']);
    // A button takes 0.56 of the drawer's height, here about 12.7, and stops growing at 13.
    const [middle, level, size] = [left + wide / 2, top + tall / 2, Math.min(tall * 0.56, 13)];
    return (
      solid(board({ x: left + 1.5, y: top + 1.5, width: wide - 3, height: tall - 3 }, lighter(colour, 0.12), chance)) +
      solid(fill(oval(middle, level, size), button)) +
      fill([-1, 1].map((side) => oval(middle + side * 2, level, 2)).join(''), darker(button, 0.6))
    );
  });
  return (
    softShadow(x + width / 2, y + height, width * 1.08, 14) +
    solid(
      board({ x, y: y + 8, width, height: height - 12 }, darker(colour, 0.22), chance) +
        fill(
          [x + 3, x + width - 13].map((left) => box({ x: left, y: y + height - 6, width: 10, height: 7 })).join(''),
          darker(colour, 0.5),
        ),
    ) +
    fronts +
    solid(slab({ x: x - 4, y, width: width + 8, height: 10 }, colour, 5, 7))
  );
}

/** A bill of the opera, pinned to the slope. */
export function playbill(x: number, y: number, width: number, turn: number, colour: string, draw: (size: number) => string): string {
  const height = width * 1.42;
  // Four strokes stand for print. The second list is twice the first, which centres them: at width
  // 40 the first stroke starts at 8 and is 24 long, ending 8 from the other edge. Change both
  // lists together.
  const lines = times(
    4,
    (index) =>
      pen`M${width * (0.5 - [0.3, 0.24, 0.32, 0.2][index]!)} ${height * (0.72 + index * 0.065)}h${width * [0.6, 0.48, 0.64, 0.4][index]!}`,
  );
  // The corner of the sheet is the origin, so x and y place that corner. The picture is told only
  // the width and should keep to a square of that size, since the print starts at about 1.02 of
  // the width.
  return placed(
    solid(
      blend(wobblyBox(0, 0, width, height, random(width), 0.9), lighter(colour, 0.4), colour) +
        line(box({ x: 3, y: 3, width: width - 6, height: height - 6 }), darker(colour, 0.5), 1, 0.7),
    ) +
      draw(width) +
      line(lines, darker(colour, 0.7), 1.7, 0.75) +
      fill(oval(width / 2, 3, 4.4), palette.ruby),
    x,
    y,
    turn,
  );
}

/** Flat drawings for the bills: a swan on a lake at night, a mask, a rose. */
export const billArt = {
  // Night, moon and swan are all shares of the size. The swan's relative curves add up to nothing,
  // so the outline comes back to its start; a change in one must be made good in another.
  swan: (size: number) =>
    fill(oval(size / 2, size * 0.42, size * 0.62), '#3d5a94') +
    fill(oval(size * 0.62, size * 0.26, size * 0.16), '#fff3cf') +
    fill(
      pen`M${size * 0.28} ${size * 0.56}q${size * 0.2} ${size * 0.12} ${size * 0.44} ${-size * 0.04}q${-size * 0.08} ${-size * 0.16} ${-size * 0.24} ${-size * 0.08}q${-size * 0.12} ${-size * 0.04} ${-size * 0.08} ${-size * 0.16}l${-size * 0.08} 0q${-size * 0.04} ${size * 0.16} ${-size * 0.04} ${size * 0.28}Z`,
      '#ffffff',
    ),
  rose: (size: number) =>
    line(pen`M${size * 0.5} ${size * 0.4}q${size * 0.06} ${size * 0.3} ${-size * 0.06} ${size * 0.5}`, palette.leafDark, 2) +
    fill(dab(size * 0.62, size * 0.7, size * 0.26, -0.5, 0.4), palette.leafDark) +
    fill(
      times(6, (petal) =>
        dab(
          size * 0.5 + Math.cos(petal * 1.05) * size * 0.1,
          size * 0.34 + Math.sin(petal * 1.05) * size * 0.1,
          size * 0.28,
          petal * 1.05 + 1,
          0.6,
        ),
      ),
      palette.ruby,
    ) +
    fill(oval(size * 0.5, size * 0.34, size * 0.14), palette.rubyDark),
};

/** Bolts of cloth for costumes that nobody has ordered yet, standing in a tall basket; y is the floor. */
export function clothBolts({ x, y, width, height }: Area): string {
  const chance = random(14);
  const tints = ['#7a4a8c', '#e0a03a', '#2f7f86', '#c0435a', '#e8d3ae', '#48608f', '#8fae6a'];
  const bolts = tints
    .map((tone, index) => {
      // Mixes the order of the bolts: the places come out as 0, 3, 6, 2, 5, 1, 4, each used once,
      // because 3 and 7 have no common divisor. With 6 or 9 tints, bolts would share a place.
      const share = (index * 3) % tints.length;
      // Later bolts are painted in front, so the last three are shorter and leave the others
      // visible: at height 190 about 103 to 144 against 129 to 171.
      const tall = height * chance.between(0.68, 0.9) - (index > 3 ? height * 0.14 : 0);
      const roll =
        blend(pen`M-11 ${-tall}h22V0h-22Z`, lighter(tone, 0.26), darker(tone, 0.3), 'right') +
        line(
          times(3, (turn) => pen`M${-7 + turn * 6} ${-tall + 4}v${tall * 0.6}`),
          darker(tone, 0.3),
          1,
          0.4,
        ) +
        fill(
          times(index % 2 ? 9 : 0, (dot) => oval(-6 + (dot % 3) * 6, -tall + 14 + Math.floor(dot / 3) * 12, 3)),
          lighter(tone, 0.6),
          0.9,
        ) +
        fill(oval(0, -tall, 22, 9), lighter(tone, 0.3)) +
        line(oval(0, -tall, 13, 5) + oval(0, -tall, 5, 2), darker(tone, 0.35), 1.2);
      // The margin of 14 leaves room for half a roll, which is 11. The middle place stands almost
      // upright, and the outer ones lean outwards by 6 degrees, give or take 1.5.
      return solid(
        placed(roll, x + 14 + (share / (tints.length - 1)) * (width - 28), y - height * 0.12, (share - 3) * 2 + chance.between(-1.5, 1.5)),
      );
    })
    .join('');
  // The basket goes over the bolts, whose feet hang 0.12 of the height above the floor and are
  // hidden behind its 0.42.
  return (
    softShadow(x + width / 2 + 4, y, width * 1.1, 18, 0.5) +
    bolts +
    wicker({ x, y: y - height * 0.42, width, height: height * 0.42, colour: mix(palette.woodLight, palette.goldDark, 0.2) })
  );
}
