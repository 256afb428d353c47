/*
 * Draws the furnishings of an entrance hall, from the stairs down to the letters on the floor, as
 * strings of SVG markup. Each function works out its points from the given place and size, joins
 * its parts from back to front and keeps nothing afterwards, so the order of the joined strings
 * decides what hides what. Irregular details come from generators seeded with a position or a
 * number. The stairs and the railing are separate calls that fit together when they get the same
 * area and number of steps, and the cage and its bird share the same proportions.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, times, wobblyBox } from './brush';
import { darker, lighter } from './colour';
import { slab } from './furniture';
import { board } from './materials';
import { blend, shadeDown, solid, wallShadow } from './shading';

/** What stands and hangs in an entrance hall. */
interface Piece extends Area {
  /**
   * Left open because each piece brings its own default, such as wood for the cupboard, cream for
   * the balusters and teal for the coat.
   */
  colour?: string;
}

/**
 * Stairs that rise to the right over a cupboard of open compartments, two steps above each column.
 * The caller fills each compartment; things also stand on the treads, at y + height - (step + 1) * height / steps.
 */
export function stairCupboard({
  x,
  y,
  width,
  height,
  steps = 12,
  colour = palette.wood,
  carpet = palette.ruby,
  contents = () => '',
}: Piece & { steps?: number; carpet?: string; contents?: (compartment: Area, column: number, row: number) => string }): string {
  // One generator serves the boards of the shelves, then the treads, then the large board behind
  // them. Adding a board or changing the order can alter the look of those that come after it.
  const chance = random(x + 3);
  const [wide, tall, ground] = [width / steps, height / steps, y + height];
  // Climbs one riser and one tread at a time, then drops to the ground at the right. With 12 steps
  // in an area of 240 by 240, each step goes up 20 and along 20.
  const outline = `M${x} ${ground}${times(steps, (step) => pen`V${ground - (step + 1) * tall}h${wide}`)}V${ground}Z`;
  // A column takes two steps, so the number of steps should be even.
  const columns = times(steps / 2, (column) => {
    // Measured under the lower of the column's two treads, less 18 for the boards, so that no
    // compartment pushes through the stairs. With risers of 20, column 0 has a room of 2, column 1
    // has 42, column 2 has 82 and column 3 has 122.
    const [left, room] = [x + column * wide * 2, (column * 2 + 1) * tall - 18];
    const rows = Math.floor(room / 56);
    // Where not even one compartment of 56 fits, a drawer front takes its place and the caller's
    // contents are not asked for. With risers of 20 that happens in columns 0 and 1.
    if (!rows) return drawerFront({ x: left + 5, y: ground - tall + 4, width: wide * 2 - 10, height: tall - 14 }, colour);
    return times(rows, (row) => {
      // Sharing the room out again stretches the rows to fill the column: a room of 122 gives two
      // rows of 61.
      const step = room / rows;
      // Rows count from the bottom: row 0 has its floor at ground - 10. The shelf board starts 1
      // above that floor and is painted after the contents, so it covers their lowest edge.
      const inside = { x: left + 6, y: ground - 10 - (row + 1) * step + 7, width: wide * 2 - 12, height: step - 7 };
      return (
        blend(box(inside), darker(colour, 0.72), darker(colour, 0.5)) +
        shadeDown({ ...inside, height: inside.height * 0.5 }, 0.5) +
        contents(inside, column, row) +
        line(pen`M${inside.x} ${inside.y + inside.height}V${inside.y}H${inside.x + inside.width}`, darker(colour, 0.6), 1.8) +
        solid(
          board({ x: inside.x - 3, y: inside.y + inside.height - 1, width: inside.width + 6, height: 7 }, lighter(colour, 0.16), chance),
        )
      );
    });
  });
  const treads = times(steps, (step) => {
    // The top of a tread is the height at which callers place things and at which the railing sets
    // its balusters; the three formulas have to stay alike.
    const [left, top] = [x + step * wide, ground - (step + 1) * tall];
    return (
      solid(board({ x: left - 5, y: top, width: wide + 8, height: 7 }, lighter(colour, 0.2), chance)) +
      fill(pen`M${left + 1} ${top + 0.5}h${wide - 2}v2.500h${2 - wide}Z`, carpet)
    );
  });
  // Only the large board is cut to the outline of the stairs. The compartments and treads follow
  // unclipped, which lets the front edge of each tread stick out by 5.
  return solid(clipped(outline, board({ x, y, width, height }, colour, chance))) + columns + treads;
}

/**
 * Seeded with the drawer's own x, so this board takes nothing from the generator that the
 * cupboard's other boards share.
 */
function drawerFront(area: Area, colour: string): string {
  return solid(
    board(area, lighter(colour, 0.14), random(area.x)) + fill(oval(area.x + area.width / 2, area.y + area.height / 2, 6), palette.gold),
  );
}

/** The railing of stairs that rise to the right: a post at their foot, turned balusters and a polished rail. */
export function railing({
  x,
  y,
  width,
  height,
  steps = 12,
  tall = 62,
  colour = palette.cream,
  rail = palette.woodDark,
}: Piece & { steps?: number; tall?: number; rail?: string }): string {
  // The same division as in the cupboard; a different number of steps would set the balusters
  // beside the treads.
  const [wide, rise] = [width / steps, height / steps];
  const balusters = times(steps, (step) => {
    const [middle, foot] = [x + (step + 0.5) * wide, y + height - (step + 1) * rise];
    // The half riser follows the slope of the rail to the middle of the tread. With risers of 20 a
    // baluster ends about 4 below the middle line of the rail, just where the lower edge of its
    // width of 8 runs.
    const top = foot - tall + rise * 0.5;
    return (
      fill(box({ x: middle - 2, y: top, width: 4, height: foot - top }), colour) +
      fill(oval(middle, top + (foot - top) * 0.35, 7, 20) + oval(middle, foot - 10, 7, 9), colour)
    );
  });
  const [left, right] = [pen`${x - 4} ${y + height - tall - rise * 0.2}`, pen`${x + width} ${y - tall - rise * 0.2}`];
  // The post stands on the ground at y + height and reaches from x - 15 to x - 2. The rail begins
  // at x - 4, so the post, painted later, hides its blunt end.
  const post = { x: x - 15, y: y + height - tall - 14, width: 13, height: tall + 14 };
  return (
    solid(balusters) +
    solid(line(`M${left}L${right}`, rail, 8)) +
    line(`M${left}L${right}`, lighter(rail, 0.45), 1.6, 0.8) +
    solid(board(post, rail, random(5)) + fill(wobblyBox(post.x - 3, post.y + 10, 19, 5, random(6), 0.4), lighter(rail, 0.2))) +
    solid(fill(oval(post.x + 6.5, post.y - 6, 19), lighter(rail, 0.12)))
  );
}

/** A bench with a panelled back and a rail of hooks; people take off their boots here. Things stand on the seat at y + height * 0.66. */
export function hallBench({ x, y, width, height, colour = palette.wood, hooks = 5 }: Piece & { hooks?: number }): string {
  const chance = random(x + 2);
  const seat = y + height * 0.62;
  // Six panels share the width, each 1 narrower than its share so that a joint shows between them.
  // They reach 2 below the top of the seat, which is painted over their ends.
  const back = times(6, (index) =>
    board(
      { x: x + 10 + (index * (width - 20)) / 6, y: y + 10, width: (width - 20) / 6 - 1, height: seat - y - 8 },
      darker(colour, 0.08),
      chance,
    ),
  );
  const side = (left: number) => board({ x: left, y: y + 4, width: 11, height: height - 4 }, colour, chance);
  // The hooks spread from x + 20 to x + width - 30 over hooks - 1 gaps, so there must be at least
  // two of them.
  const hook = (left: number) =>
    line(pen`M${left} ${y + 28}v9q0 6 5 6t5 -5`, darker(palette.goldDark, 0.1), 3) +
    fill(oval(left, y + 27, 6) + oval(left + 10, y + 37, 4), palette.gold);
  // The dark space starts 1 below the seat's 13 and ends 1 behind the bottom board. For a height
  // of 200 the seat lies at y + 124 and the space runs from y + 138 to y + 192.
  const under = { x: x + 10, y: seat + 14, width: width - 20, height: y + height - seat - 22 };
  return (
    solid(back) +
    solid(board({ x: x + 6, y: y + 20, width: width - 12, height: 12 }, lighter(colour, 0.16), chance)) +
    solid(times(hooks, (index) => hook(x + 20 + (index * (width - 50)) / (hooks - 1)))) +
    blend(box(under), darker(colour, 0.75), darker(colour, 0.5)) +
    solid(side(x) + side(x + width - 11)) +
    solid(slab({ x: x - 2, y: seat, width: width + 4, height: 13 }, lighter(colour, 0.08), 8, 8)) +
    solid(board({ x: x + 8, y: y + height - 9, width: width - 16, height: 7 }, colour, chance)) +
    solid(board({ x: x - 5, y, width: width + 10, height: 11 }, lighter(colour, 0.1), chance))
  );
}

/** A coat on its hook, with lapels, a belt and hanging sleeves; x is its middle, y its top. */
export function hangingCoat({ x, y, width, height, colour = palette.tealDark }: Piece): string {
  // Across counts from the coat's middle, so a change of sign mirrors a point; sleeves and lapels
  // use this to make both sides from one path.
  const at = (across: number, down: number) => pen`${x + across * width} ${y + down * height}`;
  const sleeve = (side: number) =>
    pen`M${at(side * 0.22, 0.06)}Q${at(side * 0.44, 0.1)} ${at(side * 0.47, 0.3)}L${at(side * 0.52, 0.68)}L${at(side * 0.34, 0.7)}L${at(side * 0.28, 0.3)}Z`;
  const body = pen`M${at(-0.1, 0)}Q${at(-0.3, 0.03)} ${at(-0.36, 0.14)}L${at(-0.31, 0.46)}L${at(-0.43, 1)}Q${at(0, 1.04)} ${at(0.43, 0.99)}L${at(0.31, 0.46)}L${at(0.36, 0.14)}Q${at(0.3, 0.03)} ${at(0.1, 0)}Z`;
  const lapel = (side: number) =>
    pen`M${at(side * 0.1, -0.01)}L${at(side * 0.24, 0.07)}L${at(side * 0.19, 0.13)}L${at(side * 0.23, 0.16)}L${at(side * 0.02, 0.36)}L${at(0, 0.1)}Z`;
  // The folds fan out towards the hem: the one at -0.24 starts at -0.19 under the belt and ends at
  // -0.29.
  const folds = [-0.24, -0.1, 0.14, 0.27].map((share) => pen`M${at(share * 0.8, 0.52)}L${at(share * 1.2, 0.96)}`).join('');
  const belt = pen`M${at(-0.32, 0.43)}L${at(0.32, 0.43)}L${at(0.32, 0.49)}L${at(-0.32, 0.49)}Z`;
  // The sleeves go under the body so that the shoulders cover their tops; the belt and lapels go
  // over the folds and the front seam, and the buttons come last.
  return (
    wallShadow(body) +
    solid(fill(sleeve(-1), darker(colour, 0.12)) + fill(sleeve(1), darker(colour, 0.2))) +
    solid(blend(body, lighter(colour, 0.14), darker(colour, 0.16)) + line(folds, darker(colour, 0.5), 2, 0.5)) +
    line(pen`M${at(0.02, 0.34)}L${at(0.02, 0.99)}`, darker(colour, 0.55), 1.4, 0.8) +
    solid(fill(belt, darker(colour, 0.25)) + fill(lapel(-1) + lapel(1), lighter(colour, 0.2))) +
    fill([0.4, 0.56, 0.66].map((share) => oval(x - width * 0.06, y + height * share, 3.6)).join(''), palette.gold)
  );
}

/** The wires of a cage, from its ring over the dome down to its floor. */
function cageWires({ x, y, width, height }: Area): string {
  const middle = x + width / 2;
  // These shares are repeated in birdCage; changing them in one place would pull the wires away
  // from the dome and the floor.
  const [ring, rim, floor] = [y + height * 0.1, y + height * 0.46, y + height * 0.88];
  const wires = times(9, (index) => {
    // Equal angles round half a circle crowd the wires towards the sides, which makes the cage
    // look round. For a width of 80 they stand 40, 37, 28, 15 and 0 from the middle, and the same
    // on the other side.
    const side = middle + (Math.cos((index / 8) * Math.PI) * width) / 2;
    return pen`M${middle} ${ring}Q${side} ${ring + 4} ${side} ${rim}V${floor}`;
  });
  // The same wires twice: the wide dark stroke is left showing as an edge along the narrow gold
  // one.
  return line(wires, darker(palette.goldDark, 0.45), 2.2) + line(wires, palette.gold, 1.2);
}

/** The bird of a cage on its swing, behind the wires; "song" from 0 to 1 swells its breast and opens its beak. */
export function cagedBird(cage: Area, song = 0): string {
  const [middle, perch] = [cage.x + cage.width / 2, cage.y + cage.height * 0.66];
  // The wires near the bird are drawn again over it, so it stays behind them even when it is laid
  // on a finished cage. At full song the beak reaches 22 to the left and the tail 27.5 to the
  // right, within the box's 24 and 30.
  const around = box({ x: middle - 24, y: perch - 34, width: 54, height: 38 });
  return placed(canary(song), middle, perch - 1) + clipped(around, cageWires(cage));
}

/** A brass cage on a chain with a yellow bird on its swing. */
export function birdCage(cage: Area): string {
  const { x, y, width, height } = cage;
  const middle = x + width / 2;
  // The cast tells TypeScript that four shares give four numbers, since map alone promises just a
  // list. The shares and the names must keep the same order.
  const [ring, rim, floor, perch] = [0.1, 0.46, 0.88, 0.66].map((share) => y + height * share) as [number, number, number, number];
  const dome = pen`M${x} ${rim}C${x} ${ring + 6} ${middle - width * 0.24} ${ring} ${middle} ${ring}C${middle + width * 0.24} ${ring} ${x + width} ${ring + 6} ${x + width} ${rim}`;
  const brass = palette.goldDark;
  return (
    line(pen`M${middle} ${y - 30}V${ring}`, darker(brass, 0.3), 2) +
    fill(`${dome}V${floor}H${x}Z`, palette.cream, 0.22) +
    line(pen`M${middle} ${ring + 6}L${middle - 13} ${perch}M${middle} ${ring + 6}L${middle + 13} ${perch}`, darker(brass, 0.2), 1.4) +
    line(pen`M${middle - 16} ${perch}h32`, palette.woodDark, 3.4) +
    cageWires(cage) +
    cagedBird(cage) +
    solid(line(pen`M${x} ${rim}h${width}`, brass, 3.6)) +
    solid(fill(pen`M${x - 3} ${floor - 4}h${width + 6}l-5 ${height * 0.1}h${4 - width}Z`, brass)) +
    solid(fill(oval(middle, ring - 3, 11), palette.gold))
  );
}

/** A little yellow bird that sits on (0, 0) and looks to the left. */
function canary(song: number): string {
  // The lift moves the tips of the beak apart: at song 0 both lie at -16, at song 1 the upper one
  // is at -22 and the lower one at -13.
  const lift = song * 3;
  const body =
    fill(pen`M10 -6L25 ${5 - song * 4}L21 ${8 - song * 3}L7 0Z`, darker(palette.gold, 0.15)) +
    blend('M-13 -22C-4 -30 6 -24 7 -16C15 -10 14 0 4 1C-6 2 -13 -4 -13 -14Z', mix(palette.goldLight, '#ffe14a', 0.5), palette.gold);
  const beak = pen`M-12 ${-20 - lift}L-20 ${-16 - lift * 2}L-12 -17ZM-12 -17L-19 ${-16 + lift}L-12 -14Z`;
  // Scaling works from (0, 0), the point where the bird sits, so it swells by up to a tenth
  // without leaving its perch.
  return (
    `<g transform="scale(${1 + song * 0.1})">${solid(body)}` +
    fill('M0 -13C10 -12 14 -4 15 1C8 2 0 -2 0 -13Z', darker(palette.gold, 0.18)) +
    fill(beak, '#e8782c') +
    `${fill(oval(-7, -19, 3.4), palette.ink)}</g>`
  );
}

/** A looking glass in an oval gilded frame; it catches the light of the window. */
export function ovalMirror(x: number, y: number, width: number, height: number, colour: string = palette.goldDark): string {
  const glass = oval(x, y, width * 0.8, height * 0.84);
  // The beads run along 0.45 and 0.46 of the size, between the glass at 0.4 and 0.42 and the outer
  // edge at 0.5. The added quarter turn lays each along the rim.
  const beads = times(28, (index) => {
    const angle = (index / 28) * Math.PI * 2;
    return dab(x + Math.cos(angle) * width * 0.45, y + Math.sin(angle) * height * 0.46, 5, angle + 1.57, 0.5);
  });
  const gleam = [-0.16, 0.02].map(
    (share) =>
      pen`M${x + width * share - 14} ${y + height * 0.34}L${x + width * share + 14} ${y - height * 0.4}h7L${x + width * share - 7} ${y + height * 0.4}Z`,
  );
  return (
    wallShadow(oval(x, y, width, height)) +
    solid(fill(oval(x, y, width, height), colour) + fill(beads, lighter(colour, 0.5), 0.9)) +
    clipped(glass, blend(glass, '#cfe4e2', '#8fa9b4') + fill(gleam.join(''), '#ffffff', 0.45)) +
    line(glass, darker(colour, 0.45), 2) +
    solid(fill(pen`M${x - 12} ${y - height / 2 + 3}q2 -13 12 -14q10 1 12 14Z`, lighter(colour, 0.1)))
  );
}

/** Letters on the floor under the slot of the door, as the postman lets them fall. */
export function fallenLetters({ x, y, width, height, seed = 1 }: Area & { seed?: number }): string {
  const chance = random(seed);
  // Letters are spaced evenly along the width, at 20, 60, 100, 140 and 180 of 200; tone, height
  // and tilt are drawn from the generator, in that order for each letter.
  return times(5, (index) => {
    const tone = chance.pick([palette.paper, palette.cream, '#dfe7ea', palette.paperEdge]);
    const letter =
      fill('M-16 -8L14 -10L17 7L-14 9Z', tone) +
      line('M-15 -7L2 2L14 -9', darker(tone, 0.35), 1.2, 0.8) +
      fill('M7 1l6 -0.500l0.500 4.500l-6 0.500Z', index % 2 ? palette.ruby : palette.teal, 0.8);
    return solid(placed(letter, x + ((index + 0.5) / 5) * width, y + chance.between(0, 1) * height, chance.between(-28, 28)));
  });
}

/** A long low stool with a padded seat; things stand on it at y + 8 and under it. */
export function longStool({ x, y, width, height, colour = palette.rubyDark, wood = palette.wood }: Piece & { wood?: string }): string {
  const seat = height * 0.42;
  // Each leg's curves go down and back up by the same amounts, so the path closes on its start.
  // The board of the seat is painted afterwards and covers the tops of the legs.
  const legs = [x + 8, x + width - 18]
    .map(
      (left) => pen`M${left} ${y + seat - 4}h11q-3 ${height * 0.25} 0 ${height * 0.5}q-5 6 -11 0q3 ${-height * 0.25} 0 ${-height * 0.5}Z`,
    )
    .join('');
  const pad = pen`M${x + 4} ${y + 4}Q${x + width / 2} ${y - 5} ${x + width - 4} ${y + 4}Q${x + width + 4} ${y + seat * 0.5} ${x + width - 2} ${y + seat - 6}H${x + 2}Q${x - 4} ${y + seat * 0.5} ${x + 4} ${y + 4}Z`;
  const buttons = times(6, (index) => oval(x + ((index + 0.5) / 6) * width, y + seat * 0.4, 4));
  return (
    solid(fill(legs, wood)) +
    solid(board({ x, y: y + seat - 8, width, height: 9 }, lighter(wood, 0.1), random(x))) +
    solid(blend(pad, lighter(colour, 0.24), darker(colour, 0.2)) + fill(buttons, darker(colour, 0.4)))
  );
}

/** A tall stone jar by the door with walking sticks in it; y is its foot. */
export function stickStand(x: number, y: number, height: number, colour = mix(palette.teal, palette.stone, 0.4)): string {
  const [wide, jar] = [height * 0.3, height * 0.5];
  // Each row holds a place across the jar, a height, a lean and a tone. Marking it as constant
  // keeps numbers and colours apart for TypeScript when the rows are unpacked.
  const sticks = [
    [-0.3, 0.94, -7, palette.woodDark],
    [0.05, 1, 2, palette.woodLight],
    [0.32, 0.9, 9, palette.wood],
  ] as const;
  const canes = sticks
    .map(([share, tall, lean, tone]) => {
      // The sticks start well below the jar's mouth; the body and the dark mouth, painted later,
      // cover their lower ends.
      const [foot, top] = [x + share * wide * 0.7, y - height * tall];
      return line(pen`M${foot} ${y - jar * 0.6}L${foot + lean} ${top + 8}q1 -9 9 -8q6 2 4 9`, tone, 4);
    })
    .join('');
  const body = pen`M${x - wide * 0.5} ${y - jar}L${x - wide * 0.42} ${y - 3}Q${x} ${y + 4} ${x + wide * 0.42} ${y - 3}L${x + wide * 0.5} ${y - jar}Z`;
  const waves = [0.3, 0.62].map((share) => pen`M${x - wide * 0.46} ${y - jar * share}q${wide * 0.46} 7 ${wide * 0.92} 0`).join('');
  return (
    solid(canes) +
    solid(blend(body, lighter(colour, 0.3), darker(colour, 0.3), 'right') + line(waves, lighter(colour, 0.55), 2.6, 0.8)) +
    fill(oval(x, y - jar, wide, wide * 0.28), darker(colour, 0.6)) +
    solid(line(pen`M${x - wide / 2} ${y - jar}q${wide / 2} ${wide * 0.26} ${wide} 0`, lighter(colour, 0.3), 4))
  );
}

/** A brass lyre: the sign of the room where somebody plays. */
export const brassLyre = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 40})">${solid(
    line('M-9 12C-22 2 -6 -8 -14 -19M9 12C22 2 6 -8 14 -19', palette.gold, 4) +
      line('M-12 -12H12M-9 12H9M0 12V19', palette.gold, 3.4) +
      line('M-4 -12V12M0 -12V12M4 -12V12', palette.goldLight, 1.2),
  )}</g>`;
