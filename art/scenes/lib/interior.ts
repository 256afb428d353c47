/*
 * Builds furniture and fittings as strings of SVG markup, in pixels. Each function works out its
 * measures from the area or the foot point it is given, makes paths from them, and joins the
 * painted parts so that later ones cover earlier ones; the order of a sum is therefore part of the
 * drawing. Where wood grain or leaves vary, one generator is made per call and handed on, so
 * adding or moving a draw changes what the later parts receive. Shelves and picture frames leave
 * their inside to a callback, while the larger pieces are put together from smaller ones, as a
 * clock from its case and pendulum.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped, id } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, smooth, times, wobblyBox } from './brush';
import { vessel } from './clutter';
import { darker, lighter } from './colour';
import { recess, slab } from './furniture';
import { board, bricks } from './materials';
import { limb } from './plants';
import { blend, blurred, solid, stops, wallShadow } from './shading';

/** Furniture and fittings of rooms. */
interface Piece extends Area {
  /**
   * Left out, it falls back on the default of the piece itself, such as wood for shelves and ruby
   * for an armchair.
   */
  colour?: string;
}

/** Open shelves in a frame. The caller fills each compartment; things stand on its lower edge. */
export function bookcase({
  x,
  y,
  width,
  height,
  shelves = 5,
  colour = palette.wood,
  contents = () => '',
}: Piece & { shelves?: number; contents?: (compartment: Area, index: number) => string }): string {
  // The seed comes from x alone, with a different number added in other pieces, so a cupboard at
  // the same x does not start from the same seed.
  const chance = random(x + 1);
  const side = 11;
  // The 26 is 2 less than the top and base boards together, so the last shelf runs 2 pixels under
  // the base board. With a height of 226 and 5 shelves a step is 40: 31 of free space and 9 of
  // wood.
  const step = (height - 26) / shelves;
  const levels = times(shelves, (index) => {
    const compartment = { x: x + side, y: y + 14 + index * step, width: width - side * 2, height: step - 9 };
    // The shelf follows its contents and covers whatever hangs below the lower edge. The next
    // compartment is painted later still, so things too tall for it would cover this shelf.
    return (
      contents(compartment, index) +
      solid(
        board(
          { x: x + side - 2, y: compartment.y + compartment.height, width: width - side * 2 + 4, height: 9 },
          lighter(colour, 0.08),
          chance,
        ),
      )
    );
  });
  // The side posts come after the shelves because each shelf reaches 2 pixels under them at both
  // ends; the other way round, those ends would show on the posts.
  return (
    recess({ x: x + 5, y: y + 8, width: width - 10, height: height - 14 }, colour) +
    levels +
    solid([x, x + width - side].map((left) => board({ x: left, y: y + 6, width: side, height: height - 6 }, colour, chance)).join('')) +
    solid(board({ x: x - 5, y, width: width + 10, height: 14 }, lighter(colour, 0.06), chance)) +
    solid(board({ x: x - 3, y: y + height - 14, width: width + 6, height: 14 }, darker(colour, 0.06), chance))
  );
}

/** A cupboard with drawers; a drawer named in "open" stands out and shows its dark inside. */
export function drawers({
  x,
  y,
  width,
  height,
  colour = palette.wood,
  columns = 2,
  rows = 3,
  open = [],
  knob = palette.gold,
}: Piece & { columns?: number; rows?: number; open?: readonly number[]; knob?: string }): string {
  const chance = random(x + 2);
  const top = 14;
  // Space for one drawer, including the gap of 4 that is taken off its front below. The 22 leaves
  // room under the top slab and above the feet.
  const [wide, tall] = [(width - 14) / columns, (height - top - 22) / rows];
  // Drawers are numbered from 0, row by row from the left. With 2 columns, number 3 is the right
  // one in the second row, and this is the number that "open" must hold.
  const fronts = times(columns * rows, (index) => {
    const pulled = open.includes(index);
    // A pulled drawer is drawn 9 pixels lower, which bares the dark strip above it.
    const front = {
      x: x + 9 + (index % columns) * wide,
      y: y + top + 10 + Math.floor(index / columns) * tall + (pulled ? 9 : 0),
      width: wide - 4,
      height: tall - 4,
    };
    // The strip starts 11 above the lowered front, 2 above where the closed front would be, and
    // runs 2 behind the front so that no seam shows.
    const inside = pulled ? fill(box({ ...front, y: front.y - 11, height: 13 }), darker(colour, 0.8)) : '';
    const knobs = [0.28, 0.72].map((share) => fill(oval(front.x + front.width * share, front.y + front.height / 2, 6.8), knob)).join('');
    // Dark lines along the left and top edges and light ones along the bottom and right make the
    // middle of the front look sunken.
    const face =
      board(front, pulled ? lighter(colour, 0.12) : colour, chance) +
      line(pen`M${front.x + 4} ${front.y + front.height - 4}V${front.y + 4}H${front.x + front.width - 4}`, darker(colour, 0.5), 1.3, 0.7) +
      line(pen`M${front.x + 4} ${front.y + front.height - 4}H${front.x + front.width - 4}V${front.y + 4}`, lighter(colour, 0.35), 1.1, 0.6);
    return inside + solid(face) + solid(knobs);
  });
  // The feet start 10 above the bottom and the body ends 8 above it, so the body, painted later,
  // overlaps them by 2.
  const feet = [x + 6, x + width - 18].map((left) => fill(`M${left} ${y + height - 10}h12l-2 10h-8Z`, darker(colour, 0.3))).join('');
  return (
    solid(feet) +
    solid(board({ x: x + 4, y: y + top, width: width - 8, height: height - top - 8 }, darker(colour, 0.18), chance)) +
    fronts +
    solid(slab({ x: x - 3, y, width: width + 6, height: top }, lighter(colour, 0.05), 7, 9))
  );
}

/** One tongue of fire, as a path. */
const flame = (x: number, y: number, width: number, height: number, lean: number) =>
  pen`M${x} ${y}C${x - width * 0.75} ${y - height * 0.2} ${x - width * 0.3} ${y - height * 0.55} ${x + lean} ${y - height}` +
  pen`C${x + width * 0.1} ${y - height * 0.62} ${x + width * 0.8} ${y - height * 0.3} ${x} ${y}Z`;

/** Flames over logs; x is their middle, y the floor they burn on. */
export function fire(x: number, y: number, width: number, height: number): string {
  // One colour of the fire: five tongues joined into a single path, the tall middle one last.
  // "share" shrinks width and height but neither the places nor the foot, so a smaller layer sits
  // inside a larger one. The tongue at -0.32 gets the height 0.55 and leans by -2.4, the middle
  // one gets the full height and leans by 4.
  const layer = (share: number, colour: string, opacity: number) =>
    fill(
      [-0.32, 0.3, -0.1, 0.12, 0]
        .map((place, index) =>
          flame(
            x + place * width,
            y - height * 0.08,
            width * 0.3 * share,
            height * [0.55, 0.6, 0.8, 0.72, 1][index]! * share,
            place * 20 + 4,
          ),
        )
        .join(''),
      colour,
      opacity,
    );
  const log = (fromX: number, fromY: number, toX: number, toY: number, seed: number) =>
    limb(
      [
        [fromX, fromY, 13],
        [(fromX + toX) / 2, (fromY + toY) / 2, 13],
        [toX, toY, 12],
      ],
      palette.wood,
      seed,
    );
  // From back to front: the blurred glow, two crossed logs, then the flames from the largest and
  // reddest to the smallest and palest. Turned round, the large layer would hide the bright core.
  return (
    blurred(fill(oval(x, y - height * 0.3, width * 1.2, height * 1.24), palette.gold, 0.45), 6) +
    log(x - width * 0.42, y - 8, x + width * 0.36, y - 12, 3) +
    log(x + width * 0.44, y - 7, x - width * 0.3, y - 16, 5) +
    layer(1, '#e8642c', 0.92) +
    layer(0.74, palette.gold, 0.95) +
    layer(0.46, '#fff2b0', 0.95)
  );
}

/** A fireplace of brick or stone with a wooden mantel; things stand on the mantel at y + 10. */
export function fireplace({
  x,
  y,
  width,
  height,
  colour = mix(palette.stone, palette.wood, 0.35),
  mantel = palette.wood,
  burning = true,
}: Piece & { mantel?: string; burning?: boolean }): string {
  // The shares 0.24, 0.52 and again 0.24 keep the opening in the middle. It ends 10 above the
  // bottom, 2 above the hearth slab.
  const opening = { x: x + width * 0.24, y: y + height * 0.36, width: width * 0.52, height: height * 0.64 - 10 };
  const [left, right, sill] = [opening.x, opening.x + opening.width, opening.y + opening.height];
  // The control point lies 20 above the opening and the curve's ends 22 below its top, so the
  // crown of the arch comes to opening.y + 1, halfway between.
  const arch = pen`M${left} ${sill}V${opening.y + 22}Q${(left + right) / 2} ${opening.y - 20} ${right} ${opening.y + 22}V${sill}Z`;
  const middle = x + width / 2;
  // Nine stones follow the arch by a sine. The middle one, index 4, has the share 0.5 and stands
  // upright 9 above the opening; the first sits about 8 below its top and is turned by about -23
  // degrees.
  const keystones = times(9, (index) => {
    const share = (index + 0.5) / 9;
    const left = opening.x - 5 + share * (opening.width + 10);
    const tone = index % 2 ? lighter(colour, 0.2) : darker(colour, 0.08);
    return placed(
      fill(wobblyBox(-7, -11, 13.5, 20, random(index), 0.7), tone),
      left,
      opening.y + 12 - Math.sin(share * Math.PI) * 21,
      (share - 0.5) * 52,
    );
  });
  // The dark inner bricks begin 20 higher than the opening to fill the arch, and both they and the
  // fire are clipped to it, so neither glow nor flames spill over the front. The keystones come
  // after the arch line and cover part of it.
  return (
    solid(bricks({ x: x + 8, y: y + 14, width: width - 16, height: height - 14, colour, brick: 30, course: 15, seed: x })) +
    clipped(
      arch,
      bricks({ ...opening, y: opening.y - 20, height: opening.height + 20, colour: darker(colour, 0.62), brick: 24, course: 11, seed: 4 }) +
        (burning ? fire(middle, opening.y + opening.height, opening.width * 0.8, opening.height * 0.86) : ''),
    ) +
    line(arch, darker(colour, 0.7), 3) +
    solid(keystones) +
    solid(slab({ x: x - 14, y, width: width + 28, height: 12 }, mantel, 12, 10)) +
    solid(slab({ x: x - 18, y: y + height - 8, width: width + 36, height: 16 }, lighter(colour, 0.05), 8, 14))
  );
}

/** A padded armchair from the front; give it more seats and it is a sofa. */
export function armchair({
  x,
  y,
  width,
  height,
  colour = palette.ruby,
  seats = 1,
  figure = true,
}: Piece & { seats?: number; figure?: boolean }): string {
  const chance = random(x + 5);
  // The limit of 42 keeps the arms of a wide sofa from growing with it: at a width of 300 they
  // would otherwise be 60.
  const arm = Math.min(width * 0.2, 42);
  const seat = y + height * 0.56;
  const foot = y + height * 0.93;
  // The outline of the back rises 3.5 hundredths of the height above y, so leave a little room
  // over the area. Its lower ends go 20 below the seat line, where the parts painted later hide
  // them.
  const back = smooth([
    [x + arm * 0.3, seat + 20],
    [x + arm * 0.2, y + height * 0.2],
    [x + arm * 0.8, y],
    [x + width / 2, y - height * 0.035],
    [x + width - arm * 0.8, y],
    [x + width - arm * 0.2, y + height * 0.2],
    [x + width - arm * 0.3, seat + 20],
  ]);
  // Takes the left edge of one arm, so the same outline serves both sides; the right one is called
  // with x + width - arm.
  const armRest = (left: number) =>
    smooth([
      [left - 2, seat - height * 0.12],
      [left + arm / 2, seat - height * 0.2],
      [left + arm + 2, seat - height * 0.12],
      [left + arm, seat + 10],
      [left + arm, foot],
      [left + arm / 2, foot + 3],
      [left, foot],
      [left, seat + 10],
    ]);
  // One flower for about 620 square pixels: a chair of 120 by 140 gets 27. They are strewn over
  // the whole chair once, and each piece of cloth then shows its own part of them.
  const flowers = figure
    ? times(Math.round((width * height) / 620), () => {
        const [flowerX, flowerY] = [x + chance.between(0.08, 0.92) * width, y + chance.between(0.05, 0.85) * height];
        // Five petals around a centre, 1.25 radians apart, which is close to a fifth of a turn.
        return [0, 1.25, 2.5, 3.75, 5]
          .map((angle) => dab(flowerX + Math.cos(angle) * 2.6, flowerY + Math.sin(angle) * 2.6, 5, angle, 0.45))
          .join('');
      })
    : '';
  // Shades one padded part and, if wanted, lays the flowers over it, clipped to its outline. Each
  // call writes the full set of flowers into the markup again, so a long sofa with many seats
  // becomes a long string.
  const cloth = (path: string, tone: string) => {
    return solid(
      blend(path, lighter(tone, 0.16), darker(tone, 0.24)) + (figure ? clipped(path, fill(flowers, lighter(tone, 0.45), 0.4)) : ''),
    );
  };
  // The 8 lets the row of cushions reach 4 under each arm. At a width of 150 with one seat the
  // arms are 30 wide and the cushion goes from x + 26 to x + 124.
  const seatWidth = (width - arm * 2 + 8) / seats;
  const cushions = times(seats, (index) =>
    cloth(
      smooth([
        [x + arm - 4 + index * seatWidth, seat + 2],
        [x + arm - 4 + (index + 0.5) * seatWidth, seat - 5],
        [x + arm - 4 + (index + 1) * seatWidth, seat + 2],
        [x + arm - 4 + (index + 1) * seatWidth, seat + height * 0.15],
        [x + arm - 4 + (index + 0.5) * seatWidth, seat + height * 0.17],
        [x + arm - 4 + index * seatWidth, seat + height * 0.15],
      ]),
      lighter(colour, 0.1),
    ),
  );
  // Three buttons for each seat, within the middle 66 hundredths of the width. For one seat they
  // come to 0.28, 0.5 and 0.72 of it.
  const buttons = times(3 * seats, (index) =>
    fill(oval(x + width * (0.5 + ((index + 0.5) / (3 * seats) - 0.5) * 0.66), y + height * 0.24, 5.2), darker(colour, 0.4)),
  );
  const legs = [x + arm * 0.3, x + width - arm * 0.3 - 9]
    .map((left) => fill(`M${left} ${foot - 4}h10l-2 ${height * 0.08}h-6Z`, palette.woodDark))
    .join('');
  // The arms come last to hide the outer edges of the cushions. The dark front starts at a tenth
  // of the height below the seat, above the lower edge of the cushions, so no gap opens between
  // them.
  return (
    solid(legs) +
    cloth(back, darker(colour, 0.05)) +
    solid(buttons) +
    fill(
      box({ x: x + arm * 0.6, y: seat + height * 0.1, width: width - arm * 1.2, height: foot - seat - height * 0.1 }),
      darker(colour, 0.35),
    ) +
    cushions +
    cloth(armRest(x), colour) +
    cloth(armRest(x + width - arm), colour)
  );
}

/** A soft square cushion, turned a little. */
export function cushion(x: number, y: number, size: number, colour: string, turn = 0): string {
  const half = size / 2;
  // Drawn around 0, 0, so that it turns about its own middle when it is placed at x, y. The sides
  // are drawn in and the corners stand out: at a size of 100 the corners lie 56 from the middle
  // each way, the right side only 47.
  const shape = smooth(
    [
      [-half, -half],
      [0, -half * 0.82],
      [half, -half],
      [half * 0.84, 0],
      [half, half],
      [0, half * 0.84],
      [-half, half],
      [-half * 0.84, 0],
    ].map(([left, top]) => [left! * 1.12, top! * 1.12] as const),
  );
  // A grid of three by three around the middle; index 5 gives column 1 and row 0, the dab to the
  // right of the centre.
  const pattern = times(9, (index) =>
    dab(((index % 3) - 1) * size * 0.26, (Math.floor(index / 3) - 1) * size * 0.26, size * 0.16, 0.8, 0.45),
  );
  return solid(placed(fill(shape, colour) + fill(pattern, lighter(colour, 0.5), 0.6), x, y, turn));
}

/** A lamp with a cloth shade; y is its foot. On a floor lamp the stand is long and thin. */
export function lamp({
  x,
  y,
  height,
  shade = palette.goldLight,
  foot = palette.tealDark,
  stand = false,
}: {
  x: number;
  y: number;
  height: number;
  shade?: string;
  /**
   * Colours the vase of a table lamp only; a floor lamp has a golden stand whatever is given here.
   */
  foot?: string;
  stand?: boolean;
}): string {
  // The height of the shade; the stand gets the rest. A table lamp 100 high has a shade 46 high
  // and 55.2 wide over a vase of 54.
  const tall = stand ? height * 0.22 : height * 0.46;
  const wide = tall * (stand ? 1.15 : 1.2);
  const top = y - height;
  // The fill finds its gradient by id in the whole document, so each lamp needs its own; with a
  // shared one, lamps of different shades could take the same colours.
  const key = id('g');
  const glow = `<radialGradient id="${key}" cy="0.7">${stops([
    [0, '#fffbe0'],
    [0.6, shade],
    [1, darker(shade, 0.25)],
  ])}</radialGradient>`;
  const hem = top + tall;
  const cone = pen`M${x - wide * 0.28} ${top}H${x + wide * 0.28}L${x + wide / 2} ${hem}Q${x} ${top + tall * 1.12} ${x - wide / 2} ${hem}Z`;
  // The upper spread of 0.56 is that of the cone's top edge, so the outer two ribs lie exactly on
  // its slanting sides. Change both together.
  const ribs = [-0.5, -0.17, 0.17, 0.5].map((share) => pen`M${x + share * wide * 0.56} ${top}L${x + share * wide} ${top + tall}`).join('');
  const base = stand
    ? solid(fill(box({ x: x - 2.5, y: top + tall, width: 5, height: height - tall - 4 }), palette.goldDark)) +
      solid(fill(oval(x, y - 3, wide * 0.68, 12), palette.goldDark))
    : vessel({ x, y, width: tall * 0.72, height: height - tall, profile: 'vase', colour: foot });
  // The shade follows the stand because its hem sags in the middle and so covers the point where
  // the stand begins.
  return (
    glow +
    base +
    solid(fill(cone, `url(#${key})`) + line(ribs, darker(shade, 0.4), 1, 0.5)) +
    line(pen`M${x - wide / 2} ${top + tall}Q${x} ${top + tall * 1.12} ${x + wide / 2} ${top + tall}`, palette.goldDark, 2.4)
  );
}

/** A picture in a gilded frame; the picture is drawn by the caller in the area it is given. */
export function framed({
  x,
  y,
  width,
  height,
  colour = palette.goldDark,
  view,
  frame = 9,
}: Piece & { view: (inside: Area) => string; frame?: number }): string {
  const inside = { x: x + frame, y: y + frame, width: width - frame * 2, height: height - frame * 2 };
  // Two outlines in one path. The inner one runs down, right and up, against the clock, and stays
  // open under the usual fill rule only as long as the outer box runs the other way.
  const ring = `${box({ x, y, width, height })}M${inside.x} ${inside.y}v${inside.height}h${inside.width}v${-inside.height}Z`;
  // Beads about 9 pixels apart, always an even number: 100 by 80 gives 40 beads on a way round of
  // 360.
  const count = Math.floor((width + height) / 9) * 2;
  const beads = times(count, (index) => {
    const along = (index / count) * (width + height) * 2;
    const half = frame / 2;
    // Walks with the clock from the top left corner along the middle of the frame: top, right,
    // bottom, left. At 100 by 80 a bead at 150 is on the right, 50 down; one at 300 is on the
    // left, at 60.
    const [beadX, beadY] =
      along < width
        ? [along, half]
        : along < width + height
          ? [width - half, along - width]
          : along < width * 2 + height
            ? [width * 2 + height - along, height - half]
            : [half, (width + height) * 2 - along];
    return dab(x + beadX, y + beadY, 4, 0.8, 0.5);
  });
  // The frame comes after the picture and covers its cut edge.
  return (
    wallShadow(box({ x, y, width, height })) +
    clipped(box(inside), view(inside)) +
    solid(fill(ring, colour) + fill(beads, lighter(colour, 0.55), 0.8))
  );
}

/** The pendulum of a wall clock in its dark window; "swing" says how many pixels it hangs aside. The area is that of the clock. */
export function pendulum({ x, y, width, height, colour = palette.wood, swing = 4 }: Piece & { swing?: number }): string {
  const middle = x + width / 2;
  // Tied to the dial in wallClock, whose centre at 0.52 and radius of 0.34 of the width add up to
  // 0.86. Move the dial and this has to follow.
  const top = y + width * 0.86 + 8;
  const window = { x: x + width * 0.24, y: top, width: width * 0.52, height: y + height - 14 - top };
  // The bob rises slightly the farther it hangs to either side, hence the absolute value: a swing
  // of 4 puts it at 0.652 of the window's height.
  const [bobX, bobY] = [middle + swing, top + window.height * (0.66 - Math.abs(swing) * 0.002)];
  return (
    fill(box(window), darker(colour, 0.75)) +
    line(box(window), palette.goldDark, 2) +
    line(pen`M${middle} ${top}L${bobX} ${bobY - 2}`, palette.gold, 2) +
    solid(fill(oval(bobX, bobY, width * 0.22), palette.gold))
  );
}

/** A wall clock in a wooden case with a pendulum behind glass. */
export function wallClock({ x, y, width, height, colour = palette.wood }: Piece): string {
  const middle = x + width / 2;
  const radius = width * 0.34;
  const dial = y + width * 0.52;
  const marks = times(12, (hour) => {
    const angle = (hour / 12) * Math.PI * 2;
    // Every third mark starts farther in and so is longer. Angle 0 points right, at three o'clock,
    // which does no harm because the long marks fall on the quarters either way.
    const reach = hour % 3 ? 0.8 : 0.7;
    return pen`M${middle + Math.cos(angle) * radius * reach} ${dial + Math.sin(angle) * radius * reach}L${middle + Math.cos(angle) * radius * 0.9} ${dial + Math.sin(angle) * radius * 0.9}`;
  });
  const [shoulder, foot] = [y + width * 0.42, y + height * 0.94];
  // Begins with a curve and no starting point, so it fits only where the path has just reached the
  // left shoulder, as in the body below.
  const gable = pen`Q${x + width * 0.1} ${y + width * 0.2} ${middle} ${y}Q${x + width * 0.9} ${y + width * 0.2} ${x + width} ${shoulder}`;
  const body = pen`M${x} ${foot}V${shoulder}${gable}V${foot}L${middle} ${y + height}Z`;
  // The pendulum's window needs the case behind it, and the dial comes after both, so that a large
  // clock's golden ring lies over the window's upper edge.
  return (
    wallShadow(body) +
    solid(fill(body, colour) + board({ x: x + 4, y: y + width * 0.45, width: width - 8, height: height * 0.6 }, colour, random(3))) +
    pendulum({ x, y, width, height, colour }) +
    solid(fill(oval(middle, dial, radius * 2.28), palette.goldDark)) +
    fill(oval(middle, dial, radius * 2), palette.cream) +
    line(marks, palette.ink, 1.8) +
    line(pen`M${middle} ${dial}l${-radius * 0.4} ${-radius * 0.3}M${middle} ${dial}l${radius * 0.2} ${-radius * 0.68}`, palette.ink, 2.4) +
    solid(fill(oval(middle, y + 7, 10), palette.gold))
  );
}

/** An old travel trunk with straps. */
export function trunk({ x, y, width, height, colour = mix(palette.wood, palette.ruby, 0.2) }: Piece): string {
  const chance = random(x + 8);
  const lid = height * 0.36;
  // Two boards fill the part below the lid, each with 2 pixels left free above it, where the dark
  // box behind shows as a joint. At a height of 100 they start at 38 and 70 and are 30 high.
  const slats = [0, 1]
    .map((index) => board({ x, y: y + lid + 2 + index * (height - lid) * 0.5, width, height: (height - lid) * 0.5 - 2 }, colour, chance))
    .join('');
  const top = `M${x} ${y + lid}V${y + lid * 0.5}Q${x} ${y} ${x + width * 0.06} ${y}H${x + width * 0.94}Q${x + width} ${y} ${x + width} ${y + lid * 0.5}V${y + lid}Z`;
  const straps = [0.2, 0.74].map((share) => box({ x: x + width * share, y: y - 1, width: 10, height: height + 1 })).join('');
  const corners = [x, x + width - 12].map((left) => box({ x: left, y: y + height - 12, width: 12, height: 12 })).join('');
  // Straps go over lid and slats, then the fittings over those. The lock plate straddles the
  // joint, 5 above it and 11 below, and takes its wobble from the generator after the slats have
  // drawn from it.
  return (
    solid(fill(box({ x, y: y + lid, width, height: height - lid }), darker(colour, 0.5)) + slats) +
    solid(fill(top, lighter(colour, 0.08)) + line(`M${x + 4} ${y + lid * 0.5}H${x + width - 4}`, darker(colour, 0.4), 1.2, 0.7)) +
    solid(fill(straps, palette.woodDark)) +
    solid(fill(corners, palette.goldDark) + fill(wobblyBox(x + width / 2 - 9, y + lid - 5, 18, 16, chance, 0.5), palette.gold)) +
    fill(oval(x + width / 2, y + lid + 4, 4.8), palette.ink)
  );
}

/** A house plant with large leaves in a pot; y is its foot. */
export function houseplant({
  x,
  y,
  width,
  height,
  pot = palette.teal,
  leafColour = palette.leafDark,
  seed = 1,
}: Piece & { pot?: string; leafColour?: string; seed?: number }): string {
  const chance = random(seed);
  const rim = y - height * 0.26;
  // Seventeen stems fan out over 2.9 radians around straight up, index 8 being the middle one.
  // Those near the horizontal are shortened by up to a quarter. Sorting puts the highest tips
  // first, so lower leaves are painted in front.
  const leaves = Array.from({ length: 17 }, (_, index) => {
    const angle = -Math.PI / 2 + (index / 16 - 0.5) * 2.9 + chance.between(-0.12, 0.12);
    const reach = height * chance.between(0.34, 0.66) * (1 - Math.abs(Math.cos(angle)) * 0.25);
    return {
      tipX: x + (Math.cos(angle) * reach * width) / height / 0.9,
      tipY: rim + Math.sin(angle) * reach,
      angle,
      size: height * chance.between(0.2, 0.3),
    };
  }).sort((first, second) => first.tipY - second.tipY);
  const drawn = leaves
    .map(({ tipX, tipY, angle, size }) => {
      // Picked after the sorting, so tones are dealt out from the top leaf down.
      const tone = chance.pick([darker(leafColour, 0.25), leafColour, lighter(leafColour, 0.16), lighter(leafColour, 0.3)]);
      // Turns the leaf 0.35 radians farther than its stem, with the sign chosen by side, so that
      // leaves on the left and on the right both tip downwards.
      const droop = angle + (Math.cos(angle) > 0 ? 0.35 : -0.35);
      return (
        line(pen`M${x} ${rim}Q${(x + tipX) / 2} ${tipY} ${tipX} ${tipY}`, darker(leafColour, 0.3), 1.8) +
        fill(dab(tipX, tipY, size, droop, 0.34), tone) +
        line(
          pen`M${tipX - Math.cos(droop) * size * 0.45} ${tipY - Math.sin(droop) * size * 0.45}L${tipX + Math.cos(droop) * size * 0.45} ${tipY + Math.sin(droop) * size * 0.45}`,
          lighter(tone, 0.4),
          1,
          0.8,
        )
      );
    })
    .join('');
  return vessel({ x, y, width: height * 0.34, height: height * 0.28, profile: 'tin', colour: pot }) + solid(drawn);
}

/** A painted plate on the wall. */
export function wallPlate(x: number, y: number, size: number, colour: string = palette.teal): string {
  const disc = (share: number, tone: string) => fill(oval(x, y, size * share), tone);
  // Petals on the rim, given a quarter turn so that they lie along it. On a plate of 100 they are
  // centred 37 from the middle, between the inner disc at 28 and the edge at 50.
  const petals = times(10, (index) => {
    const angle = (index / 10) * Math.PI * 2;
    return dab(x + Math.cos(angle) * size * 0.37, y + Math.sin(angle) * size * 0.37, size * 0.16, angle + 1.57, 0.45);
  });
  const flower = [0, 1.26, 2.51, 3.77, 5.03]
    .map((angle) => dab(x + Math.cos(angle) * size * 0.1, y + Math.sin(angle) * size * 0.1, size * 0.18, angle, 0.5))
    .join('');
  // The inner disc has to precede the flower, which lies wholly on it and would otherwise be
  // hidden.
  return (
    wallShadow(oval(x, y, size)) +
    solid(disc(1, palette.cream) + fill(petals, colour)) +
    disc(0.56, darker(palette.cream, 0.08)) +
    fill(flower, colour) +
    disc(0.08, palette.gold)
  );
}
