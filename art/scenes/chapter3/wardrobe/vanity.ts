/*
 * Draws the make-up corner: mirror, dressing table and stool, each sized from the numbers it is
 * given. The mirror and the table take a box with x and y at its top left corner, while the stool
 * takes the middle of its foot and a width. The mirror calls reflection once for each leaf, with a
 * different seed, so the three do not show the same blurred room. Ivory and the gilt of frame are
 * shared, which makes the pieces look like one set. Parts are joined from back to front, and
 * several joints are hidden by what is painted after them.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, type Point, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { board } from '../../lib/materials';
import { metal } from '../../lib/metal';
import { blend, blurred, shadeDown, solid } from '../../lib/shading';

/** Where a tenor becomes a king: a white and golden table, and a mirror of three leaves among light bulbs. */
const ivory = '#efe2cf';
/**
 * Used for the mirror's edges as well as the table's trimmings, so a change here regilds both.
 */
const frame = mix(palette.gold, palette.goldDark, 0.45);

/** What a leaf of the mirror sees: the room behind us, violet, with lights and costumes out of focus. */
function reflection(path: string, { x, y, width, height }: Area, seed: number): string {
  // Costumes and lights draw from this one generator in turn: five tints first, then three numbers
  // for each light. An extra draw among the costumes would shift the lights as well.
  const chance = random(seed);
  const tints = ['#d982a0', palette.teal, palette.ruby, '#c9b8f0', palette.gold];
  // The centres are a fifth of the width apart and the ovals are width / 4.4, slightly more, so
  // the blurred shapes run together like clothes on a rail. Tints may repeat, since each is picked
  // afresh.
  const costumes = times(5, (index) =>
    fill(oval(x + ((index + 0.5) / 5) * width, y + height * 0.74, width / 4.4, height * 0.5), chance.pick(tints), 0.42),
  );
  // Kept between 5 and 45 per cent of the height, so the centres of the lamps stay above those of
  // the costumes.
  const lights = times(7, () =>
    fill(oval(x + chance.between(0, width), y + chance.between(0.05, 0.45) * height, chance.between(5, 13)), '#ffe9b0', 0.5),
  );
  // Starting point for two slanting gleams on the glass. The second ends at 0.06 + 0.92 + 0.06 =
  // 1.04 widths, a little outside the area.
  const [left, foot] = [x + width * 0.06, y + height];
  // The area is just a box round the leaf; the clip gives the reflection its true outline and
  // trims whatever sticks out. The costumes are blurred by 5 and the lights by 1.4, so the lamps
  // remain the sharper of the two.
  return clipped(
    path,
    blend(path, '#8d7ab8', '#4d3a72') +
      blurred(costumes, 5) +
      blurred(lights, 1.4) +
      fill(pen`M${left} ${foot}L${left + width * 0.6} ${y}h${width * 0.2}L${left + width * 0.26} ${foot}Z`, '#ffffff', 0.16) +
      fill(
        pen`M${left + width * 0.36} ${foot}L${left + width * 0.92} ${y}h${width * 0.06}L${left + width * 0.42} ${foot}Z`,
        '#ffffff',
        0.14,
      ),
  );
}

/** A bulb that burns. */
const bulb = ([x, y]: Point) =>
  blurred(fill(oval(x, y, 24), '#ffd98a', 0.55), 3) +
  solid(metal(oval(x, y, 13))) +
  fill(oval(x, y, 11.4), '#fff3c4') +
  fill(oval(x, y, 7), '#ffffff') +
  line(pen`M${x - 2} ${y + 1}l1 -2.500l1.500 2.500l1 -2.500`, '#f0a040', 0.8);

/**
 * The side leaves are laid down first, then the middle leaf with its broad frame over their inner
 * edges, and last the bulbs. The figures below use the box x 34, y 176, width 240, height 186.
 */
export function mirror({ x, y, width, height }: Area): string {
  const [middle, foot] = [x + width / 2, y + height];
  // Half is half the width of the middle leaf, 55.2 here, and shoulder is the height where its
  // straight sides begin to curve, about y 220.6.
  const [half, shoulder] = [width * 0.23, y + height * 0.24];
  const centre = pen`M${middle - half} ${foot}V${shoulder}C${middle - half} ${y + 4} ${middle - half * 0.5} ${y} ${middle} ${y}C${middle + half * 0.5} ${y} ${middle + half} ${y + 4} ${middle + half} ${shoulder}V${foot}Z`;
  // Side is -1 or 1, so one formula gives both leaves. The inner edge lies 11 beyond the middle
  // leaf, and the ivory frame reaches 13 outwards, so it laps over that edge by 2. The outer foot
  // is 10 lower than the inner one, which makes the leaf seem to swing towards us.
  const wing = (side: number) =>
    pen`M${middle + side * (half + 11)} ${foot}V${shoulder - 6}Q${middle + side * width * 0.36} ${y + height * 0.06} ${middle + side * width * 0.5} ${y + height * 0.27}V${foot + 10}Z`;
  // The left box starts at x and the right one beyond the middle leaf; both are 120 - 55.2 - 11 =
  // 53.8 wide.
  const wingArea = (side: number) => ({
    x: side < 0 ? x : middle + half + 11,
    y: y + height * 0.1,
    width: width / 2 - half - 11,
    height: height * 0.95,
  });
  // Thirteen bulbs: four up either side, 5.5 outside the glass and so upon the ivory frame, and
  // five over the arch. For the arch the turn is counted from straight up, so turn 0 gives the top
  // bulb at about y 175.6, close to the upper edge at 176.
  const bulbs: Point[] = [
    ...[0.92, 0.72, 0.52, 0.32].flatMap((down): Point[] => [
      [middle - half - 5.5, y + height * down],
      [middle + half + 5.5, y + height * down],
    ]),
    ...[-0.8, -0.42, 0, 0.42, 0.8].map(
      (turn): Point => [middle + Math.sin(turn) * (half + 10), shoulder - 6 - Math.cos(turn) * height * 0.21],
    ),
  ];
  // The reflection of the middle leaf covers the inner half of the frame strokes, so the gilt line
  // of 4 is drawn a second time on top. The seeds are 3 and 5 for the sides and 9 for the middle.
  return (
    [-1, 1]
      .map(
        (side) =>
          solid(line(wing(side), frame, 11)) +
          reflection(wing(side), wingArea(side), 4 + side) +
          line(wing(side), darker(frame, 0.4), 1.4, 0.7),
      )
      .join('') +
    solid(line(centre, ivory, 26) + line(centre, frame, 4)) +
    reflection(centre, { x: middle - half, y, width: half * 2, height }, 9) +
    line(centre, frame, 4) +
    line(centre, darker(frame, 0.45), 1.2, 0.7) +
    solid(
      fill(
        pen`M${middle - 22} ${y - 10}Q${middle - 10} ${y - 30} ${middle} ${y - 34}Q${middle + 10} ${y - 30} ${middle + 22} ${y - 10}Q${middle} ${y - 18} ${middle - 22} ${y - 10}Z`,
        frame,
      ),
    ) +
    bulbs.map(bulb).join('')
  );
}

/** Things stand on it at y + 12. */
export function dressingTable({ x, y, width, height }: Area): string {
  // Spent on the wooden top alone; the rest of the table has no chance in it.
  const chance = random(5);
  // Right is a place on the canvas, but apron is a depth counted down from y: a table 144 high has
  // an apron of about 49.
  const [right, apron] = [x + width, height * 0.34];
  // Side is 1 for the left leg and -1 for the right, so the 20 of its upper width is measured
  // inwards from either corner. The foot ends 3 outside that corner, which gives the leg its
  // outward kick.
  const leg = (left: number, side: number) =>
    solid(
      blend(
        pen`M${left} ${y + apron}h${side * 20}C${left + side * 22} ${y + height * 0.62} ${left + side * 2} ${y + height * 0.7} ${left + side * 9} ${y + height}h${-side * 12}C${left - side * 6} ${y + height * 0.7} ${left + side * 4} ${y + height * 0.6} ${left} ${y + apron}Z`,
        lighter(ivory, 0.3),
        darker(ivory, 0.25),
        'right',
      ),
    );
  const drawer = (index: number) => {
    // With width 262 a drawer is 75.3 wide. Three of them and two gaps of 3 fill 232, which leaves
    // 15 free at both ends.
    const wide = (width - 36) / 3;
    // The face starts below the table top and ends at y + apron + 4, where the lower edge of the
    // apron starts at the sides.
    const face = { x: x + 15 + index * (wide + 3), y: y + 21, width: wide, height: apron - 17 };
    // Five leaves from 22 to 78 per cent of the drawer's width. The sine lowers the middle leaf by
    // 3 and the outer ones hardly at all, and the leaves tilt from -0.8 to 0.8.
    const garland = times(5, (leaf) =>
      dab(face.x + wide * (0.22 + leaf * 0.14), face.y + face.height * 0.54 + Math.sin(leaf * 0.78) * 3, 9, leaf * 0.4 - 0.8, 0.3),
    );
    // The knob comes after the garland and sits over its middle leaf.
    return (
      solid(fill(box(face), lighter(ivory, 0.2))) +
      line(box({ x: face.x + 3, y: face.y + 3, width: face.width - 6, height: face.height - 6 }), frame, 1.6) +
      fill(garland, frame, 0.7) +
      solid(metal(oval(face.x + wide / 2, face.y + face.height / 2, 8)))
    );
  };
  // The apron is painted over the tops of the legs, overlapping them by about 4 at the corners, so
  // no seam shows. The top comes last: it juts out 5 at either side and its gilt edge starts at y
  // + 12, the line on which things stand.
  return (
    shadeDown({ x: x + 14, y: y + apron, width: width - 28, height: height * 0.5 }, 0.6) +
    leg(x + 8, 1) +
    leg(right - 8, -1) +
    solid(
      fill(
        pen`M${x + 6} ${y + 12}H${right - 6}V${y + apron + 4}Q${x + width * 0.75} ${y + apron + 2} ${x + width / 2} ${y + apron + 14}Q${x + width * 0.25} ${y + apron + 2} ${x + 6} ${y + apron + 4}Z`,
        ivory,
      ),
    ) +
    line(
      pen`M${x + 8} ${y + apron + 4}Q${x + width * 0.25} ${y + apron + 2} ${x + width / 2} ${y + apron + 14}T${right - 8} ${y + apron + 4}`,
      frame,
      2.4,
    ) +
    [0, 1, 2].map(drawer).join('') +
    solid(
      board({ x: x - 5, y, width: width + 10, height: 15 }, lighter(ivory, 0.3), chance) +
        fill(box({ x: x - 5, y: y + 12, width: width + 10, height: 3.4 }), frame),
    )
  );
}

/** A round stool with a skirt of fringes. */
export function stool(x: number, y: number, width: number, colour = mix(palette.ruby, '#8a3a7a', 0.4)): string {
  // The height follows from the width, so a stool 92 wide is about 66 high. Everything below is
  // measured upwards from y, the floor.
  const height = width * 0.72;
  // Threads stand 4 apart, beginning 2 inside the left edge. A width of 92 gives 23 threads, the
  // last one 2 short of the right edge.
  const fringe = times(Math.round(width / 4), (index) => pen`M${x - width / 2 + 2 + index * 4} ${y - height * 0.6}v${width * 0.17}`);
  // The sign of the share makes the legs splay outwards, by about 4 at the foot, and they narrow
  // from 8 to 7 on the way down.
  const legs = [-0.34, 0.34]
    .map((share) => pen`M${x + share * width - 4} ${y - height * 0.5}h8l${share * 12} ${height * 0.5}h-7Z`)
    .join('');
  const seat = pen`M${x - width / 2} ${y - height * 0.62}V${y - height * 0.82}Q${x} ${y - height * 1.14} ${x + width / 2} ${y - height * 0.82}V${y - height * 0.62}Q${x} ${y - height * 0.44} ${x - width / 2} ${y - height * 0.62}Z`;
  // The fringe follows the legs and the seat, so it falls in front of both. The gold braid then
  // runs along the seat's lower edge, across the threads.
  return (
    solid(fill(legs, ivory)) +
    solid(blend(seat, lighter(colour, 0.3), darker(colour, 0.25))) +
    line(fringe, palette.gold, 2) +
    solid(
      line(pen`M${x - width / 2} ${y - height * 0.62}Q${x} ${y - height * 0.44} ${x + width / 2} ${y - height * 0.62}`, palette.gold, 3.4),
    ) +
    fill(oval(x, y - height * 0.88, 6, 4), darker(colour, 0.4))
  );
}
