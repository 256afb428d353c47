/*
 * Draws a drawer looked into from above, its compartments and the flat things lying in them, as
 * SVG strings. Many loose things are drawn around the point 0,0 and then handed to one helper,
 * which paints a blurred copy of their outline a little to the lower right and the thing itself on
 * top, both with the same turn. Walls, lining, buttons and tins are drawn straight at their place.
 * Wobble, scatter and colour come from seeded generators, so the order of the draws decides the
 * picture, and an extra draw shifts those after it.
 */
import { mix } from '../../kit/colour';
import { area, down, round, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, times, wobblyBox } from './brush';
import { darker, lighter, shadowTone } from './colour';
import { depth } from './depth';
import { board, planks } from './materials';
import { metal } from './metal';
import { blend, blurred, solid } from './shading';

/** A deep drawer looked into from above, and the small flat things that pile up in one. */
interface Piece extends Area {
  colour?: string;
  /**
   * Of the functions that take a Piece, only the felt lining reads this; the others seed from
   * their position or a fixed number.
   */
  seed?: number;
}

/** Turned around its middle, with the shadow it drops on what lies below. */
const lying = (body: string, outline: string, x: number, y: number, turn: number, lift = 4) =>
  placed(blurred(fill(outline, shadowTone, 0.5)), x + lift * 0.7, y + lift, turn) + placed(body, x, y, turn);

/** The four walls of a drawer around its floor; the area is the rim, "sunk" tells how far the floor lies inside it. */
export function deepDrawer({
  x,
  y,
  width,
  height,
  colour = palette.wood,
  rim = 18,
  sunk = 16,
  floor,
}: Piece & { rim?: number; sunk?: number; floor: string }): string {
  const chance = random(5);
  const inner = { x: x + rim, y: y + rim, width: width - rim * 2, height: height - rim * 2 };
  // The floor keeps the proportions of the opening: 400 by 200 with sunk 16 gives a width of 368
  // and a height of 200 - 32 * 200 / 400 = 184.
  const ground = {
    x: inner.x + sunk,
    y: inner.y + sunk,
    width: inner.width - sunk * 2,
    height: inner.height - (sunk * 2 * inner.height) / inner.width,
  };
  const { path } = depth(inner, ground);
  const [right, foot] = [inner.x + inner.width, inner.y + inner.height];
  // The third number of a point is its depth, 0 at the opening and 1 at the floor. The far and
  // left walls are the dark ones, to agree with the shade laid along those two edges below.
  const walls = [
    [path([inner.x, inner.y, 0], [right, inner.y, 0], [right, inner.y, 1], [inner.x, inner.y, 1]), darker(colour, 0.55)],
    [path([inner.x, inner.y, 0], [inner.x, foot, 0], [inner.x, foot, 1], [inner.x, inner.y, 1]), darker(colour, 0.42)],
    [path([right, inner.y, 0], [right, foot, 0], [right, foot, 1], [right, inner.y, 1]), lighter(colour, 0.12)],
    [path([inner.x, foot, 0], [right, foot, 0], [right, foot, 1], [inner.x, foot, 1]), lighter(colour, 0.2)],
  ] as const;
  // The upper and lower boards take the full width and the side boards fit between them, so no
  // corner is painted twice.
  const sides = [
    { x, y, width, height: rim },
    { x, y: y + height - rim, width, height: rim },
    { x, y: y + rim, width: rim, height: inner.height },
    { x: x + width - rim, y: y + rim, width: rim, height: inner.height },
  ];
  const joints = [0, 1, 2, 3, 4]
    .map(
      (index) =>
        box({ x: x + 2, y: y + 4 + index * 5, width: rim - 4, height: 2.4 }) +
        box({ x: x + width - rim + 2, y: y + 4 + index * 5, width: rim - 4, height: 2.4 }),
    )
    .join('');
  // The floor goes down first, because the walls cover what sticks out between floor and opening.
  // The boards come after the blurred shade and hide what spills over the edge of the opening.
  return (
    floor +
    walls.map(([wall, tone]) => fill(wall, tone)).join('') +
    blurred(
      fill(
        box({ x: inner.x, y: inner.y, width: inner.width, height: 40 }) + box({ x: inner.x, y: inner.y, width: 30, height: inner.height }),
        shadowTone,
        0.5,
      ),
      6,
    ) +
    solid(sides.map((side) => board(side, lighter(colour, 0.08), chance)).join('')) +
    fill(joints, darker(colour, 0.4), 0.6)
  );
}

/** A thin board between two compartments, with the shade it throws to its right or below. */
export function divider({ x, y, width, height, colour = palette.wood }: Piece): string {
  const upright = height > width;
  const shade = upright ? { x: x + width, y, width: 22, height } : { x, y: y + height, width, height: 18 };
  // The grain is seeded by x + y, so it changes when the board is moved, and boards at 10,30 and
  // 20,20 share a seed.
  return blurred(fill(box(shade), shadowTone, 0.42), 6) + solid(board({ x, y, width, height }, lighter(colour, 0.14), random(x + y)));
}

/** Velvet or felt that lines a compartment, worn in places. */
export function felt({ x, y, width, height, colour = palette.rubyDark, seed = 1 }: Piece): string {
  const chance = random(seed);
  // Both layers of nap use the one generator: the second call goes on where the first stopped, so
  // dark and light tufts fall in different places.
  const nap = (count: number) =>
    times(count, () =>
      dab(x + chance.between(0, width), y + chance.between(0, height), chance.between(5, 16), chance.between(0.4, 1.2), 0.16),
    );
  // One tuft to 130 square units in each of the two layers: 200 by 130 gives 200 dark and 200
  // light ones.
  const amount = Math.round((width * height) / 130);
  return clipped(
    box({ x, y, width, height }),
    blend(box({ x, y, width, height }), lighter(colour, 0.1), darker(colour, 0.12)) +
      fill(nap(amount), darker(colour, 0.35), 0.3) +
      fill(nap(amount), lighter(colour, 0.3), 0.28),
  );
}

/** A notebook bound in leather, its elastic band round it; x and y are its middle. */
export function notebook({ x, y, width, height, turn = 0, colour = palette.rubyDark }: Piece & { turn?: number }): string {
  const chance = random(x);
  const cover = wobblyBox(-width / 2, -height / 2, width, height, chance, 1);
  // The pages are the same box moved by 3 and 4, so only a strip at the right and the foot stays
  // in sight. The corner pieces take their slant from side * end, which gives diagonal corners the
  // same one. The band is one unit longer than the cover at both ends, as if it went round.
  return lying(
    fill(box({ x: -width / 2 + 3, y: -height / 2 + 4, width, height }), palette.paperEdge) +
      solid(
        area(cover, slant(lighter(colour, 0.24), colour, darker(colour, 0.2))) +
          line(box({ x: -width / 2 + 8, y: -height / 2 + 8, width: width - 16, height: height - 16 }), palette.gold, 1.4, 0.8) +
          fill(box({ x: -width / 2, y: -height / 2, width: width * 0.09, height }), darker(colour, 0.35), 0.7) +
          fill(
            [-1, 1]
              .flatMap((side) => [-1, 1].map((end) => dab((width / 2 - 15) * side, (height / 2 - 15) * end, 12, side * end * 0.8, 0.5)))
              .join(''),
            palette.gold,
            0.9,
          ),
      ) +
      metal(box({ x: width * 0.27, y: -height / 2 - 1, width: 5, height: height + 2 }), darker(colour, 0.3), 'right'),
    cover,
    x,
    y,
    turn,
    5,
  );
}

/** A photograph with a white border that curls a little; x and y are its middle. */
export function print({ x, y, width, height, turn = 0, view }: Area & { turn?: number; view: (inside: Area) => string }): string {
  const paper = wobblyBox(-width / 2, -height / 2, width, height, random(y), 1.4);
  // The view must draw around 0,0, because the move and the turn come later. A print of 112 by 82
  // hands it x -50, y -35, width 100 and height 70.
  const inside = { x: -width / 2 + 6, y: -height / 2 + 6, width: width - 12, height: height - 12 };
  return lying(
    fill(paper, '#fffaf0') +
      clipped(box(inside), view(inside) + fill(box(inside), '#a0683a', 0.22)) +
      line(paper, darker(palette.paperEdge, 0.2), 0.9, 0.7),
    paper,
    x,
    y,
    turn,
    3,
  );
}

/** A page of music. */
export function musicSheet({ x, y, width, height, turn = 0 }: Area & { turn?: number }): string {
  const chance = random(27);
  const paper = wobblyBox(-width / 2, -height / 2, width, height, chance, 1.6);
  const [left, long] = [-width / 2 + 12, width - 24];
  // The margins take 24 and each stave 30: a height of 150 gives 4 staves, one below 54 none, and
  // then no notes either.
  const rows = Math.floor((height - 24) / 30);
  const staves = times(rows, (row) => times(5, (index) => pen`M${left} ${-height / 2 + 18 + row * 30 + index * 3.6}h${long}`));
  // Notes are counted through all staves: at width 154 there are 10 to a row, so index 23 is
  // column 3 of row 2, counting from 0. The random 1 to 14 keeps the heads within a stave, which
  // is 4 * 3.6 = 14.4 high.
  const notes = Array.from({ length: rows * Math.floor(long / 13) }, (_, index) => {
    const across = Math.floor(long / 13);
    return [left + 8 + (index % across) * 13, -height / 2 + 18 + Math.floor(index / across) * 30 + chance.between(1, 14)] as const;
  });
  return lying(
    area(paper, slant('#fff6e0', '#eed8ae')) +
      line(staves, palette.wood, 0.8, 0.8) +
      fill(notes.map(([noteX, noteY]) => dab(noteX, noteY, 6.4, -0.4, 0.55)).join(''), palette.ink, 0.85) +
      line(notes.map(([noteX, noteY]) => pen`M${noteX + 2.6} ${noteY}v-11`).join(''), palette.ink, 1, 0.85),
    paper,
    x,
    y,
    turn,
    3,
  );
}

/** Buttons of all coats that ever lost one. */
export function buttons({ x, y, width, height, count = 30, seed = 1 }: Area & { count?: number; seed?: number }): string {
  const chance = random(seed);
  return times(count, () => {
    // The middles keep 6 per cent away from each edge, but a button may be 22 wide, so in a narrow
    // area some reach over it.
    const [middleX, middleY, size] = [
      x + chance.between(0.06, 0.94) * width,
      y + chance.between(0.06, 0.94) * height,
      chance.between(12, 22),
    ];
    const colour = chance.pick([palette.ruby, palette.teal, palette.gold, palette.cream, palette.woodLight, '#8a78b8', palette.leaf]);
    const holes = [-1, 1]
      .flatMap((side) => [-1, 1].map((end) => oval(middleX + side * size * 0.12, middleY + end * size * 0.12, size * 0.13)))
      .join('');
    return (
      fill(oval(middleX + 2, middleY + 3, size), shadowTone, 0.4) +
      area(oval(middleX, middleY, size), round(lighter(colour, 0.5), colour, darker(colour, 0.3))) +
      line(oval(middleX, middleY, size * 0.68), darker(colour, 0.35), 1, 0.7) +
      fill(holes, darker(colour, 0.65))
    );
  });
}

/** Pencils and pens side by side, not too tidy. */
export function pencilRow({
  x,
  y,
  width,
  height,
  colours = [palette.ruby, palette.gold, palette.tealDark, palette.leafDark, '#6a5a96'],
  seed = 1,
}: Area & { colours?: readonly string[]; seed?: number }): string {
  const chance = random(seed);
  const count = Math.floor(width / 15);
  return times(count, (index) => {
    const colour = chance.pick(colours);
    const long = height * chance.between(0.6, 0.97);
    // The parts are measured from both ends, tip up. At a length of 100 the barrel runs from -38
    // to 40, the metal ring from 38 to 44 and the rubber to 50; the barrel slips 2 under the ring
    // so that no gap shows. It needs a length above 22, hence a row height above about 37.
    const pencil =
      metal(box({ x: -4.5, y: -long / 2 + 12, width: 9, height: long - 22 }), colour, 'right') +
      fill(pen`M-4.5 ${-long / 2 + 12}L0 ${-long / 2}L4.5 ${-long / 2 + 12}Z`, '#ecc898') +
      fill(pen`M-1.6 ${-long / 2 + 4.4}L0 ${-long / 2}L1.6 ${-long / 2 + 4.4}Z`, darker(colour, 0.4)) +
      metal(box({ x: -4.7, y: long / 2 - 12, width: 9.4, height: 6 }), palette.gold, 'right') +
      fill(box({ x: -4.5, y: long / 2 - 6, width: 9, height: 6 }), '#e89a9a');
    return lying(
      solid(pencil),
      box({ x: -4.5, y: -long / 2, width: 9, height: long }),
      x + 8 + index * 15,
      y + height / 2 + chance.between(-0.03, 0.03) * height,
      chance.between(-4, 4),
      3,
    );
  });
}

/** A round tin with a flower on its lid. */
export function lidTin(x: number, y: number, size: number, colour: string = palette.teal): string {
  // 0.785 is about an eighth of a full turn; the same angle places a petal and turns it, so they
  // spread like a flower.
  const petals = times(8, (index) =>
    dab(x + Math.cos(index * 0.785) * size * 0.2, y + Math.sin(index * 0.785) * size * 0.2, size * 0.24, index * 0.785, 0.4),
  );
  return (
    blurred(fill(oval(x + 4, y + 6, size * 1.02), shadowTone, 0.55)) +
    solid(area(oval(x, y, size), round(lighter(colour, 0.3), colour, darker(colour, 0.25)))) +
    line(oval(x, y, size * 0.84), palette.gold, 2.4, 0.9) +
    fill(petals, palette.cream, 0.95) +
    fill(oval(x, y, size * 0.14), palette.gold)
  );
}

/** A doily of lace. */
export function lace(x: number, y: number, size: number, colour: string = palette.cream): string {
  // Neighbours are 0.45 * 0.314 = 0.141 of the size apart but 0.15 wide, so the border closes
  // without gaps.
  const scallops = times(20, (index) =>
    oval(x + Math.cos(index * 0.314) * size * 0.45, y + Math.sin(index * 0.314) * size * 0.45, size * 0.15),
  );
  const holes =
    times(20, (index) => oval(x + Math.cos(index * 0.314) * size * 0.45, y + Math.sin(index * 0.314) * size * 0.45, size * 0.06)) +
    times(14, (index) =>
      dab(x + Math.cos(index * 0.449) * size * 0.3, y + Math.sin(index * 0.449) * size * 0.3, size * 0.13, index * 0.449, 0.35),
    ) +
    times(8, (index) =>
      dab(x + Math.cos(index * 0.785) * size * 0.14, y + Math.sin(index * 0.785) * size * 0.14, size * 0.12, index * 0.785, 0.4),
    );
  // The shadow is moved by writing a transform into the markup. A replace with a plain string
  // changes only the first match, so this counts on fill putting the whole outline into one path.
  return (
    fill(scallops + oval(x, y, size * 0.9), shadowTone, 0.25).replace('<path', '<path transform="translate(2 3)"') +
    fill(scallops + oval(x, y, size * 0.9), colour, 0.95) +
    fill(holes, mix(colour, shadowTone, 0.45), 0.7)
  );
}

/** A cloth folded twice, checked like the senator's handkerchiefs. */
export function foldedCloth({ x, y, width, height, turn = 0, colour = palette.teal }: Piece & { turn?: number }): string {
  const cloth = wobblyBox(-width / 2, -height / 2, width, height, random(x + y), 2);
  // Rounded up so that the stripes reach the far edge: a width of 100 gives 8, the last from 48 to
  // 54, and the clip cuts it.
  const stripes = times(Math.ceil(width / 14), (index) => box({ x: -width / 2 + index * 14, y: -height / 2, width: 6, height }));
  const bands = times(Math.ceil(height / 14), (index) => box({ x: -width / 2, y: -height / 2 + index * 14, width, height: 6 }));
  // Stripes and bands are filled apart, each at 0.4, so where they cross the cover reaches 1 - 0.6
  // * 0.6 = 0.64, which makes the check.
  return lying(
    solid(area(cloth, down('#fffaf0', '#ecdcc0')) + clipped(cloth, fill(stripes, colour, 0.4) + fill(bands, colour, 0.4))) +
      line(
        pen`M${-width / 2 + 2} ${height * 0.02}h${width - 4}M${width * 0.06} ${-height / 2 + 2}v${height * 0.52}`,
        darker(palette.paperEdge, 0.35),
        1.6,
        0.7,
      ),
    cloth,
    x,
    y,
    turn,
    5,
  );
}

/** The desk above the drawer: its edge, the lock plate and the shade underneath. */
export const deskEdge = ({ x, y, width, height, colour = palette.woodDark }: Piece) =>
  blurred(fill(box({ x, y: y + height - 4, width, height: 34 }), shadowTone, 0.6), 6) +
  solid(planks({ x, y, width, height, colour, count: 1, upright: false, seed: 6 })) +
  metal(box({ x, y: y + height - 5, width, height: 3 }), palette.goldDark);

/** Used postage stamps, soaked off their letters. */
export function stamps({ x, y, width, height, count = 9, seed = 1 }: Area & { count?: number; seed?: number }): string {
  const chance = random(seed);
  return times(count, (index) => {
    const colour = chance.pick([palette.ruby, palette.tealDark, palette.goldDark, '#5a6a9a', palette.leafDark, '#8a5a8a']);
    const [wide, tall] = chance.chance(0.5) ? [22, 27] : [28, 22];
    const edge = box({ x: -wide / 2, y: -tall / 2, width: wide, height: tall });
    const picture = [
      fill(dab(-3, 0, 14, 0.6, 0.4) + dab(4, 0, 14, 2.5, 0.4), '#fff0d8', 0.9),
      fill(pen`M${-wide * 0.3} ${tall * 0.26}L0 ${-tall * 0.22}L${wide * 0.3} ${tall * 0.26}Z`, '#fff0d8', 0.8),
      fill(oval(0, 0, wide * 0.4), '#fff0d8', 0.85),
    ][index % 3]!;
    // The dashed stroke lies half outside the edge. The fill painted after it hides the inner
    // half, and the 1.5 left over looks like perforation.
    const teeth = `<path d="${edge}" fill="none" stroke="#fff8ea" stroke-width="3" stroke-dasharray="2 1.7"/>`;
    const body =
      teeth +
      fill(edge, '#fff8ea') +
      fill(box({ x: -wide / 2 + 3, y: -tall / 2 + 3, width: wide - 6, height: tall - 6 }), colour) +
      picture;
    // Across, the stamps are spread evenly: 9 on a width of 180 stand at 10, 30 and so on to 170.
    // Their height and turn are random.
    return lying(body, edge, x + ((index + 0.5) / count) * width, y + chance.between(0.1, 0.9) * height, chance.between(-40, 40), 2);
  });
}

/** Ferns and leaves that were pressed between pages; x and y are the foot of the stem. */
export function pressedFern(x: number, y: number, length: number, turn: number, colour = '#8a8a4a'): string {
  // Drawn upwards from the foot at 0,0, so that the turn pivots there. For a length of 100 the
  // leaves climb from 12 to 92 while their size shrinks from 30 to 7.5.
  const leaves = times(11, (index) => {
    const up = -length * (0.12 + index * 0.08);
    const size = length * 0.3 * (1 - index * 0.075);
    return dab(-size * 0.42, up - size * 0.16, size, 0.5, 0.2) + dab(size * 0.42, up - size * 0.16, size, -0.5, 0.2);
  });
  const stem = line(pen`M0 0Q${length * 0.04} ${-length * 0.5} 0 ${-length}`, darker(colour, 0.2), 1.8);
  // The shift is added to the place, not to the drawing, so the shadow falls to the same side
  // whatever the turn.
  return placed(fill(leaves, shadowTone, 0.3), x + 2, y + 3, turn) + placed(stem + fill(leaves, colour), x, y, turn);
}

/** Prague over its river: towers, red roofs and the old bridge. */
export function prague({ x, y, width, height }: Area): string {
  const chance = random(11);
  const shore = y + height * 0.66;
  const roofs = times(14, (index) => {
    const [left, wide, tall] = [x + (index / 14) * width - 3, width / 11, height * chance.between(0.1, 0.2)];
    return (
      fill(box({ x: left, y: shore - tall, width: wide, height: tall }), index % 2 ? '#f0dcb4' : '#e4c498') +
      fill(pen`M${left - 1} ${shore - tall}l${wide / 2 + 1} ${-height * 0.08}l${wide / 2 + 1} ${height * 0.08}Z`, '#c8603f')
    );
  });
  // Place and height are shares of the picture, the breadth is in units. With its spire of 0.2 the
  // tallest tower ends at 0.66 - 0.44 - 0.2 = 0.02 of the height, just under the top edge.
  const tower = (share: number, tall: number, wide: number) => {
    const [middle, top] = [x + share * width, shore - tall * height];
    return (
      fill(box({ x: middle - wide / 2, y: top, width: wide, height: tall * height }), '#7a6478') +
      fill(pen`M${middle - wide * 0.62} ${top}L${middle} ${top - height * 0.2}L${middle + wide * 0.62} ${top}Z`, '#4a4560')
    );
  };
  const span = width / 6;
  const arches = times(
    6,
    (index) =>
      pen`M${x + index * span + 3} ${shore + height * 0.16}v${-height * 0.02}a${span / 2 - 3} ${height * 0.07} 0 0 1 ${span - 6} 0v${height * 0.02}Z`,
  );
  // The order sets the distance: three towers stand behind the houses, the one at 0.82 in front.
  // Bridge and arches share one path, and the even-odd rule turns the arches into holes that show
  // the water. The clip cuts the water, which runs on to 1.06 of the height.
  return clipped(
    box({ x, y, width, height }),
    area(box({ x, y, width, height }), down('#f4b890', '#ffe2ac', '#fff0cc')) +
      tower(0.46, 0.4, width * 0.05) +
      tower(0.54, 0.44, width * 0.05) +
      tower(0.2, 0.32, width * 0.045) +
      roofs +
      tower(0.82, 0.36, width * 0.07) +
      fill(box({ x, y: shore, width, height: height * 0.4 }), '#8fb4b8') +
      `<path d="${box({ x, y: shore, width, height: height * 0.16 })}${arches}" fill="#a88a6c" fill-rule="evenodd"/>`,
  );
}
