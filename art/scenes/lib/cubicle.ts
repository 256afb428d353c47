/*
 * Draws the furnishings of an office hall, from the window wall and desks down to a hat and two
 * pictures, as strings of SVG markup. A function first works out its rectangles from the area or
 * anchor it is given, then joins the painted parts from back to front, since later markup covers
 * earlier markup. Moving a part in the final sum therefore changes what hides what. Parts with
 * uneven edges or wood grain share one generator per call, and those computed before the sum take
 * their random draws first.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, times, wobblyBox } from './brush';
import { darker, lighter, shadowTone } from './colour';
import { slab } from './furniture';
import { board } from './materials';
import { metal } from './metal';
import { blend, blurred, shadeDown, solid } from './shading';

/** A hall full of small desks under a roof of glass. */
interface Piece extends Area {
  colour?: string;
  seed?: number;
}

/** Tall arched windows between iron columns, side by side like a railway station. */
export function glassHall({
  x,
  y,
  width,
  height,
  view,
  colour = palette.tealDark,
  arches = 4,
}: Piece & { view: string; arches?: number }): string {
  const wide = width / arches;
  // Leaves 10 free on both sides of a bay for the columns. The sides rise straight to 0.4 of a bay
  // width below the top, then two curves meet in the middle. With four bays in a width of 400, the
  // second opening runs from x + 110 to x + 190.
  const arch = (index: number, grow = 0) => {
    const [left, right] = [x + index * wide + 10 - grow, x + (index + 1) * wide - 10 + grow];
    return pen`M${left} ${y + height}V${y + wide * 0.4}Q${left} ${y + 6 - grow} ${(left + right) / 2} ${y + 6 - grow}Q${right} ${y + 6 - grow} ${right} ${y + wide * 0.4}V${y + height}Z`;
  };
  // One path for all openings, used three times: to clip the view, to cut the holes in the wall
  // and to draw the frames.
  const all = times(arches, (index) => arch(index));
  const bars = times(arches, (index) => {
    const [left, middle] = [x + index * wide + 10, x + (index + 0.5) * wide];
    const [span, spring] = [wide - 20, y + wide * 0.4];
    const fan = times(5, (ray) => {
      // Gives 210, 240, 270, 300 and 330 degrees. As y grows downwards, these rays point up into
      // the arch. They are longer than the arch is high, and the clipping trims them.
      const angle = Math.PI + ((ray + 1) / 6) * Math.PI;
      return pen`M${middle} ${spring}L${middle + Math.cos(angle) * span} ${spring + Math.sin(angle) * span}`;
    });
    const uprights = [0.25, 0.5, 0.75].map((share) => pen`M${left + span * share} ${spring}V${y + height}`).join('');
    // Rounded up so that the panes reach the sill. A height of 300 with bays 100 wide leaves 260
    // below the arch, which makes seven bars, the last 228 down.
    const levels = times(Math.ceil((height - wide * 0.4) / 38), (row) => pen`M${left} ${spring + row * 38}h${span}`);
    return fan + uprights + levels + pen`M${middle - span * 0.2} ${spring}a${span * 0.2} ${span * 0.2} 0 0 1 ${span * 0.4} 0`;
  });
  // The view and bars are clipped to the openings. The wall is a rectangle joined with the arches
  // in one path, and the even-odd rule turns the arches into holes. Columns come last to cover the
  // joints; there is one more than there are arches, so both outer edges get one too.
  return (
    clipped(all, view + line(bars, darker(colour, 0.35), 4) + line(bars, lighter(colour, 0.2), 1.8)) +
    solid(`<path d="${box({ x, y, width, height })}${all}" fill="${mix(palette.cream, palette.paperEdge, 0.35)}" fill-rule="evenodd"/>`) +
    line(all, colour, 4) +
    solid(
      times(
        arches + 1,
        (index) =>
          metal(box({ x: x + index * wide - 4, y: y + wide * 0.3, width: 8, height: height - wide * 0.3 }), colour, 'right') +
          metal(box({ x: x + index * wide - 9, y: y + wide * 0.3 - 8, width: 18, height: 9 }), palette.goldDark),
      ),
    )
  );
}

/**
 * One workplace: three felt walls round a desk with drawers on its right side.
 * Things stand on the desk at y + 66 % of the height; "open" pulls out one of the three drawers.
 */
export function cubicle({
  x,
  y,
  width,
  height,
  colour = palette.teal,
  number,
  open,
  seed = 1,
}: Piece & { number: string; open?: number }): string {
  const chance = random(seed);
  const wood = palette.woodLight;
  const side = width * 0.09;
  // The desk top begins at 62 % and is 8 % deep, so the 66 % line for things is its middle. At a
  // height of 200 it spans 124 to 140, with things at 132.
  const [right, desk, foot] = [x + width, y + height * 0.62, y + height];
  // Ends 8 below the upper edge of the desk, so the desk top painted later overlaps it and no gap
  // shows.
  const back = { x: x + side, y: y + 8, width: width - side * 2, height: desk - y };
  const weave = times(Math.round(back.height / 3.4), (index) => pen`M${back.x + 4} ${back.y + 4 + index * 3.4}h${back.width - 8}`);
  // Takes the outer edge first and the inner one second, so the same code makes both side walls.
  // The inner edge is shorter at top and bottom, which makes the wall recede.
  const wall = (edge: number, inner: number) => {
    const panel = pen`M${edge} ${y}L${inner} ${y + 8}V${desk + 16}L${edge} ${foot}Z`;
    return solid(blend(panel, lighter(colour, 0.1), darker(colour, 0.3))) + line(pen`M${edge} ${y}L${inner} ${y + 8}`, wood, 6);
  };
  const deskTop = { x: x + side * 0.5, y: desk, width: width - side, height: height * 0.08 };
  const front = deskTop.y + deskTop.height + 7;
  // Its right side meets the inner edge of the right wall, and it stops 4 above the floor line.
  const chest = { x: right - side - width * 0.33, y: front, width: width * 0.33, height: foot - front - 4 };
  const fronts = times(3, (index) => {
    // Drawers count from 0 at the top. Without a value for open, none matches and all stay shut.
    const pulled = open === index;
    const tall = (chest.height - 8) / 3;
    // A pulled drawer sits 11 lower, which makes it seem to come forward. The handle is placed
    // from this rectangle and so moves with it.
    const drawer = { x: chest.x + 5, y: chest.y + 4 + index * tall + (pulled ? 11 : 0), width: chest.width - 10, height: tall - 4 };
    const middle = drawer.x + drawer.width / 2;
    // The dark opening begins 3 above the closed position and reaches 2 behind the pulled front.
    // It must be painted before the front, which hides its lower edge.
    return (
      (pulled ? fill(box({ ...drawer, y: drawer.y - 14, height: 16 }), darker(wood, 0.82)) : '') +
      solid(board(drawer, pulled ? lighter(wood, 0.16) : lighter(wood, 0.04), chance)) +
      solid(metal(box({ x: middle - 13, y: drawer.y + drawer.height * 0.34, width: 26, height: 6 }), palette.gold))
    );
  });
  // The desk top follows the walls, the chest and the drawers because it juts out over them. The
  // number comes after its brass plate, or the plate would cover it.
  return (
    blurred(fill(box({ x: x + 4, y: foot - 8, width: width - 4, height: 14 }), shadowTone, 0.45), 2) +
    solid(blend(box(back), lighter(colour, 0.14), darker(colour, 0.1)) + line(weave, darker(colour, 0.35), 0.8, 0.35)) +
    fill(box({ x: back.x, y: front - 6, width: back.width, height: foot - front }), darker(colour, 0.6)) +
    shadeDown({ x: back.x, y: front, width: back.width, height: foot - front }, 0.5) +
    solid(board({ x: back.x - 2, y: y + 3, width: back.width + 4, height: 9 }, wood, chance)) +
    wall(x, x + side) +
    wall(right, right - side) +
    solid(board(chest, darker(wood, 0.1), chance)) +
    fronts +
    solid(board({ x: x + side + 4, y: front, width: 10, height: foot - front - 4 }, wood, chance)) +
    solid(slab(deskTop, lighter(wood, 0.08), 8, side * 0.5)) +
    solid(metal(wobblyBox(x + width / 2 - 19, y - 9, 38, 23, chance, 0.3), palette.gold)) +
    lettering(number, { x: x + width / 2, y: y + 2.5, size: 18, colour: darker(palette.woodDark, 0.2) })
  );
}

/** A cabinet of small drawers for index cards, each with its brass label. */
export function cardCabinet({
  x,
  y,
  width,
  height,
  columns = 4,
  rows = 6,
  colour = palette.wood,
  open = [],
  seed = 1,
}: Piece & { columns?: number; rows?: number; open?: readonly number[] }): string {
  const chance = random(seed);
  // The subtracted 10 and 18 leave room for the frame and the top board. A cabinet 210 by 198 with
  // the default grid has cells of 50 by 30.
  const [wide, tall] = [(width - 10) / columns, (height - 18) / rows];
  // Counts along each row from the upper left: with four columns, drawer 9 is the second in the
  // third row. Numbers in open beyond the last drawer have no effect.
  const fronts = times(columns * rows, (index) => {
    const pulled = open.includes(index);
    const drawer = {
      x: x + 6 + (index % columns) * wide,
      y: y + 10 + Math.floor(index / columns) * tall + (pulled ? 6 : 0),
      width: wide - 2.5,
      height: tall - 2.5,
    };
    // The cards start 8 above the front and step down by 1.5, each covering part of the one
    // behind. The last ends 2 below the front's upper edge, so the front has to be painted
    // afterwards to hold them in.
    const cards = pulled
      ? fill(box({ ...drawer, y: drawer.y - 9, height: 11 }), darker(colour, 0.8)) +
        times(5, (card) =>
          fill(
            wobblyBox(drawer.x + 3, drawer.y - 8 + card * 1.5, drawer.width - 6, 4, chance, 0.5),
            card % 2 ? palette.cream : palette.paperEdge,
          ),
        )
      : '';
    return (
      cards +
      board(drawer, pulled ? lighter(colour, 0.14) : colour, chance) +
      fill(
        box({
          x: drawer.x + drawer.width * 0.28,
          y: drawer.y + drawer.height * 0.2,
          width: drawer.width * 0.44,
          height: drawer.height * 0.32,
        }),
        palette.cream,
        0.9,
      ) +
      metal(oval(drawer.x + drawer.width / 2, drawer.y + drawer.height * 0.72, 6), palette.gold)
    );
  });
  // The top board overhangs by 4 on both sides and covers the upper edge of the carcass.
  return (
    solid(board({ x, y: y + 4, width, height: height - 4 }, darker(colour, 0.3), chance)) +
    solid(fronts) +
    solid(board({ x: x - 4, y, width: width + 8, height: 9 }, lighter(colour, 0.1), chance))
  );
}

/** Sheets in a heap, never quite straight; y is the table. */
export function paperStack({
  x,
  y,
  width,
  count = 9,
  seed = 1,
}: {
  x: number;
  y: number;
  width: number;
  count?: number;
  seed?: number;
}): string {
  const chance = random(seed);
  return solid(
    times(count, (index) => {
      const shift = chance.between(-4, 4);
      // Sheets rise by 3 but are 3.2 thick, so the small overlap closes the gaps. Nine sheets make
      // a heap about 27 high.
      return fill(
        wobblyBox(x + shift, y - (index + 1) * 3, width, 3.2, chance, 0.5),
        chance.pick([palette.cream, palette.paper, '#fffaf0', palette.paperEdge]),
      );
    }),
  );
}

/** An enamel lamp on a long rod, as in a workshop. */
export function enamelLamp({
  x,
  y,
  drop,
  size = 46,
  colour = palette.teal,
}: {
  x: number;
  y: number;
  /**
   * Measured to the lower edge of the shade, not to the end of the rod. It must exceed 0.3 of the
   * size, 13.8 for the default, or the rod gets a negative height.
   */
  drop: number;
  size?: number;
  colour?: string;
}): string {
  const hem = y + drop;
  const shade = pen`M${x - size * 0.12} ${hem - size * 0.42}h${size * 0.24}C${x + size * 0.2} ${hem - size * 0.2} ${x + size * 0.46} ${hem - size * 0.22} ${x + size / 2} ${hem}H${x - size / 2}C${x - size * 0.46} ${hem - size * 0.22} ${x - size * 0.2} ${hem - size * 0.2} ${x - size * 0.12} ${hem - size * 0.42}Z`;
  // The rod runs 0.12 of the size into the shade, which is painted over its end. The shade also
  // hides the upper part of the light, leaving a glow below the hem.
  return (
    solid(metal(box({ x: x - 1.5, y, width: 3, height: drop - size * 0.3 }), palette.goldDark, 'right')) +
    fill(oval(x, hem + 1, size * 0.42, size * 0.2), '#fff6cf') +
    solid(
      blend(shade, lighter(colour, 0.25), darker(colour, 0.2), 'right') +
        fill(pen`M${x - size / 2} ${hem - 2}h${size}v3.4h${-size}Z`, palette.cream),
    )
  );
}

/** A fisherman's hat with flies in its band, hanging on a pin. */
export function fishingHat(x: number, y: number, size: number, colour = '#a89a5c'): string {
  // The anchor is the top of the crown, where the hat hangs, and everything else is measured down
  // from there.
  const crown = pen`M${x - size * 0.3} ${y + size * 0.36}C${x - size * 0.32} ${y - size * 0.04} ${x - size * 0.14} ${y} ${x} ${y}C${x + size * 0.14} ${y} ${x + size * 0.32} ${y - size * 0.04} ${x + size * 0.3} ${y + size * 0.36}Z`;
  const brim = pen`M${x - size * 0.32} ${y + size * 0.3}Q${x - size * 0.46} ${y + size * 0.46} ${x - size * 0.52} ${y + size * 0.52}Q${x} ${y + size * 0.66} ${x + size * 0.52} ${y + size * 0.52}Q${x + size * 0.46} ${y + size * 0.46} ${x + size * 0.32} ${y + size * 0.3}Q${x} ${y + size * 0.42} ${x - size * 0.32} ${y + size * 0.3}Z`;
  // Both edges sag to look wrapped round the head. In the middle the lower one reaches 0.41 of the
  // size, below the crown's end at 0.36, so the band has to be painted after the brim.
  const band = pen`M${x - size * 0.31} ${y + size * 0.26}Q${x} ${y + size * 0.38} ${x + size * 0.31} ${y + size * 0.26}v${size * 0.09}Q${x} ${y + size * 0.47} ${x - size * 0.31} ${y + size * 0.35}Z`;
  const fly = (left: number, tone: string) =>
    fill(dab(left, y + size * 0.3, size * 0.2, -1.1, 0.3), tone) +
    fill(oval(left - size * 0.03, y + size * 0.38, size * 0.07), palette.ruby);
  return (
    solid(blend(crown, lighter(colour, 0.25), darker(colour, 0.2), 'right')) +
    solid(blend(brim, lighter(colour, 0.2), darker(colour, 0.12))) +
    fill(band, darker(palette.tealDark, 0.1)) +
    fly(x - size * 0.16, palette.gold) +
    fly(x + size * 0.04, palette.cream) +
    fly(x + size * 0.2, '#e0704a')
  );
}

/** Two friends with the same hat and a very small fish. */
export const anglers = ({ x, y, width, height }: Area) => {
  const man = (left: number, tall: number, skin: string, coat: string, hair: string) => {
    // A larger share lifts the head: 0.24 puts it at 36 % of the height, 0.3 at 30 %. Face, collar
    // and hat hang on this level, while the coat always runs down to the lower edge.
    const head = y + height * (0.6 - tall);
    const eye = (side: number) => oval(left + side * width * 0.035, head + height * 0.06, width * 0.016, height * 0.035);
    return (
      fill(
        pen`M${left - width * 0.19} ${y + height}V${head + height * 0.28}Q${left} ${head + height * 0.1} ${left + width * 0.19} ${head + height * 0.28}V${y + height}Z`,
        coat,
      ) +
      fill(
        pen`M${left - width * 0.05} ${head + height * 0.18}L${left} ${head + height * 0.34}L${left + width * 0.05} ${head + height * 0.18}Z`,
        palette.cream,
      ) +
      fill(oval(left, head + height * 0.08, width * 0.18, height * 0.27), skin) +
      fill(
        pen`M${left - width * 0.09} ${head + height * 0.1}q${width * 0.09} ${height * 0.2} ${width * 0.18} 0q0 ${height * 0.14} ${-width * 0.09} ${height * 0.14}t${-width * 0.09} ${-height * 0.14}Z`,
        hair,
      ) +
      fill(eye(-1) + eye(1), palette.ink) +
      line(
        pen`M${left - width * 0.035} ${head + height * 0.13}q${width * 0.035} ${height * 0.05} ${width * 0.07} 0`,
        '#ffffff',
        Math.max(0.8, width * 0.014),
      ) +
      fill(
        pen`M${left - width * 0.16} ${head + height * 0.01}q${width * 0.16} ${-height * 0.09} ${width * 0.32} 0l${-width * 0.06} ${-height * 0.04}q${-width * 0.01} ${-height * 0.12} ${-width * 0.1} ${-height * 0.12}t${-width * 0.1} ${height * 0.12}Z`,
        '#a89a5c',
      ) +
      line(
        pen`M${left - width * 0.1} ${head - height * 0.035}q${width * 0.1} ${-height * 0.05} ${width * 0.2} 0`,
        palette.tealDark,
        Math.max(1, width * 0.02),
      )
    );
  };
  // Sky, hills and water come first, then the men at 30 % and 70 % of the width. The line and fish
  // go in the gap between them.
  return (
    fill(box({ x, y, width, height }), '#b9d8dc') +
    fill(
      pen`M${x} ${y + height * 0.56}q${width * 0.25} ${-height * 0.2} ${width * 0.5} ${-height * 0.04}t${width * 0.5} ${-height * 0.02}v${height * 0.2}h${-width}Z`,
      '#8fae7c',
    ) +
    fill(box({ x, y: y + height * 0.62, width, height: height * 0.38 }), '#6f9fb0') +
    man(x + width * 0.3, 0.24, '#e2ad88', '#7a5236', '#d8cfc2') +
    man(x + width * 0.7, 0.3, '#d89c78', '#3f5a6a', '#5a3a28') +
    line(pen`M${x + width * 0.5} ${y + height * 0.42}v${height * 0.2}`, palette.cream, 0.9) +
    placed(
      fill(dab(0, 0, width * 0.13, 1.5, 0.4) + pen`M-2 ${width * 0.05}l2 ${width * 0.04}h-5Z`, '#eef4f4'),
      x + width * 0.5,
      y + height * 0.68,
    )
  );
};

/** Somebody's success, drawn with a thick red pen. */
export function climbingChart({ x, y, width, height }: Area): string {
  // A fixed seed, so the paper's uneven edge does not depend on the caller.
  const chance = random(2);
  const sheet = wobblyBox(x, y, width, height, chance, 1);
  // Top and height always add up to 0.88 of the sheet, the level of the axis: 0.78 + 0.10 for the
  // first bar, 0.38 + 0.50 for the last. A bar fills two thirds of its step, and the rest is the
  // gap.
  const bars = times(6, (index) =>
    box({
      x: x + 9 + (index * (width - 18)) / 6,
      y: y + height * (0.78 - index * 0.08),
      width: (width - 18) / 9,
      height: height * (0.1 + index * 0.08),
    }),
  );
  return (
    solid(fill(sheet, '#fffaf0')) +
    fill(bars, palette.teal, 0.8) +
    line(pen`M${x + 8} ${y + 7}V${y + height * 0.88}H${x + width - 7}`, palette.ink, 1.4) +
    line(
      pen`M${x + 10} ${y + height * 0.7}L${x + width * 0.36} ${y + height * 0.5}L${x + width * 0.5} ${y + height * 0.58}L${x + width * 0.86} ${y + height * 0.16}m-9 -1l9 1l-2 9`,
      palette.ruby,
      3,
    ) +
    solid(fill(oval(x + width / 2, y + 1, 6), palette.ruby))
  );
}
