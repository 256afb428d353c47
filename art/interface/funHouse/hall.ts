/*
 * Draws the hall of the fun house and what hangs or stands in it: doors for open and locked games,
 * a shutter, a name board and the way out. The results are strings of SVG markup in which later
 * parts cover earlier ones. The open and the locked door share one booth, which receives the
 * picture for its opening as finished markup and paints shadow, rim and lamps over it. That only
 * fits because booth and filling are measured from the same constants. The shutter, the board and
 * the exit are drawn on their own, from a width and a height.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { across, area, down, fading, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { darkCorners } from '../backdrops';
import { goldLine, planks, sunken } from '../materials';
import { lifted, solid, toneOf, tones, volume } from '../paint';
import { sunnyValley } from '../paintings/sunnyValley';
import { box, circle, oval, type Point, polygon, starPoints } from '../shapes';
import { awning, between, bulbs, garland, stageFloor } from './carnival';

/** The hall of the fun house: its wall, its curtains and its doors. */

const wallTone = toneOf(mix(tones.teal.base, tones.blue.dark, 0.45));

/**
 * The shape is narrower than high: a reach of 26 gives 52 in height and 41.6 in width.
 */
const diamond = (x: number, y: number, reach: number) =>
  polygon(`${x},${y - reach} ${x + reach * 0.8},${y} ${x},${y + reach} ${x - reach * 0.8},${y}`, 2);

/** A painted wooden wall with faded stripes under strings of bulbs. Nothing in it needs to stand at a certain door. */
export function hall(width: number, height: number): string {
  // The floor's height carries the rest of the wall: stripes and joints end there, and the
  // skirting, its diamonds and the rail are measured upwards from it.
  const floor = 590;
  const wall = box(0, 0, width, floor);
  const stripe = 64;
  // Every second stripe is drawn, the wall itself shows as the others. A width of 1280 gives 10
  // stripes, at 0, 128 and so on up to 1152. A fraction in the length is dropped.
  const faded = Array.from({ length: width / stripe / 2 }, (_, at) => box(at * stripe * 2, 0, stripe, floor)).join('');
  const joints = Array.from({ length: width / 32 }, (_, at) => `M${at * 32},0V${floor}`).join('');
  // Each diamond sits in the middle of a stripe's width, the first at 32. Its centre is 36 above
  // the floor, half of the skirting's 72, and its reach of 26 leaves 10 free above and below.
  const panels = Array.from({ length: width / stripe }, (_, at) => diamond((at + 0.5) * stripe, floor - 36, 26)).join('');
  // Five spans of 256 make 1280. Their number does not follow the width.
  const garlands = Array.from({ length: 5 }, (_, at) => garland([at * 256, 74], [at * 256 + 256, 74], 34, 9, 5)).join('');
  // The rail with its shadow line is 11 high. Placed 80 above the floor it overlaps the skirting,
  // which begins at 72, by 3 and so hides the seam.
  const rail = (y: number) =>
    area(box(0, y, width, 8), down(tones.gold.light, tones.gold.dark)) + area(box(0, y + 8, width, 3), wallTone.edge);
  // The planks are laid over the stripes at low opacity, so that their grain runs through both
  // colours. The darkened corners come last and dim awning and garlands as well.
  return (
    area(wall, down(mix(wallTone.base, wallTone.dark, 0.6), wallTone.base)) +
    area(faded, mix(palette.tealLight, palette.cream, 0.3), 'opacity="0.34"') +
    `<g opacity="0.22">${planks(wall, 'down', wallTone, 2)}</g>` +
    line(joints, wallTone.edge, 1.6, 'opacity="0.4"') +
    area(oval(width / 2, 300, width * 0.55, 330), fading(tones.sun.light, 0.05, 0.4)) +
    area(box(0, floor - 72, width, 72), mix(palette.rubyDark, palette.night, 0.2)) +
    area(panels, tones.gold.dark, 'opacity="0.55"') +
    rail(floor - 80) +
    stageFloor(floor, width, height - floor) +
    garlands +
    awning(0, 0, width, 62, 20, [tones.ruby, tones.paper]) +
    darkCorners(width, height, 0.45)
  );
}

/**
 * The frame is kept as edges, with right and bottom as coordinates, while the opening below has a
 * width and a height. Both are centred on x 95, which the ornaments of the booth use as a plain
 * number.
 */
const doorFrame = { x: 5, y: 3, right: 185, bottom: 246 };
const opening = { x: 20, y: 47, width: 150, height: 166 };

/** The booth of one game: a wide plain lintel for a plate, and an opening for the poster. */
function booth(lit: boolean, inside: string): string {
  // The top of the frame is a curve whose control point lies at y - 6. As such a curve goes only
  // halfway to it from its ends at y + 6, the crown touches y itself, here 3.
  const { x, y, right, bottom } = doorFrame;
  const frame = `M${x},${bottom}V${y + 26}Q${x},${y + 6} ${x + 20},${y + 6}Q${(x + right) / 2},${y - 6} ${right - 20},${y + 6}Q${right},${y + 6} ${right},${y + 26}V${bottom}Z`;
  const hole = box(opening.x, opening.y, opening.width, opening.height, 6);
  const tone = lit ? tones.ruby : toneOf(mix(tones.ruby.dark, palette.stoneDark, 0.45));
  const sign = box(x + 17, y + 14, right - x - 34, 26, 8);
  // The lamps run down the posts, in the middle between the frame's edge at 5 and the opening at
  // 20; 177.4 mirrors 12.6 around 95.
  const lamps: Point[] = [...between([12.6, 62], [12.6, 204], 7), ...between([177.4, 62], [177.4, 204], 7)];
  const foot = box(x + 17, bottom - 27, right - x - 34, 20, 6);
  // Lit or not, the shapes are the same and only colours, rim and lamps differ, so both doors can
  // take each other's place. The filling has to come after the planks, which cover the opening
  // too, and before the shadow and the rim. The middle one of the five stars is larger because its
  // index 0 counts as false.
  return (
    lifted(line(frame, tone.edge, 4), 3) +
    planks(frame, 'down', tone, 4) +
    volume(frame, tone.light, tone.edge, 5, 0.6) +
    area(sign, slant(tone.dark, mix(tone.dark, tone.edge, 0.6))) +
    line(sign, lit ? tones.gold.base : tones.gold.dark, 2) +
    area(
      [-2, -1, 0, 1, 2].map((at) => polygon(starPoints(95 + at * 27, y + 27.5, at ? 7 : 9, at ? 3.4 : 4.4), 1)).join(''),
      lit ? tones.sun.base : tones.gold.dark,
    ) +
    inside +
    sunken(hole, 7, 0.7) +
    (lit ? goldLine(hole, 3) : line(hole, tones.gold.dark, 3)) +
    area(foot, slant(tone.dark, mix(tone.dark, tone.edge, 0.6))) +
    line(foot, lit ? tones.gold.base : tones.gold.dark, 1.6) +
    area([-2, -1, 0, 1, 2].map((at) => diamond(95 + at * 27, bottom - 17, 6)).join(''), lit ? tones.gold.base : tones.gold.dark) +
    bulbs(lamps, 3.8, lit)
  );
}

/**
 * This is the path of the opening, equal to the hole in the booth. Inside that function the same
 * name means its parameter, which is finished markup and not a path.
 */
const inside = box(opening.x, opening.y, opening.width, opening.height, 6);

/**
 * The glow reaches from 5 to 185 across and is wider than the opening, hence the clip; without it
 * the light would lie on the posts.
 */
export const openDoor = () =>
  booth(
    true,
    area(inside, down(mix(palette.night, tones.gold.edge, 0.55), palette.night)) +
      clipped(inside, area(oval(95, 120, 90, 100), fading(tones.sun.base, 0.1, 0.75))),
  );

/** A chain of oval links between two points. */
function chain([fromX, fromY]: Point, [toX, toY]: Point): string {
  // Links are set about 9 apart. The chain from 18,96 to 172,176 is 173.5 long and gets 19 of
  // them. Points closer than 4.5 give no link at all.
  const links = Math.round(Math.hypot(toX - fromX, toY - fromY) / 9);
  // SVG turns in degrees, while the arc tangent gives radians. For the same chain the angle is
  // about 27.5.
  const angle = (Math.atan2(toY - fromY, toX - fromX) * 180) / Math.PI;
  return Array.from({ length: links }, (_, at) => {
    // The half step puts each link in the middle of its share of the way, so the chain keeps equal
    // distances from both ends.
    const [x, y] = [fromX + ((at + 0.5) / links) * (toX - fromX), fromY + ((at + 0.5) / links) * (toY - fromY)];
    // Broad and narrow links take turns, as if every second one were seen from its edge. At 12.8
    // long they overlap their neighbours.
    const link = oval(0, 0, 6.4, at % 2 ? 1.8 : 3.8);
    return `<g transform="translate(${x} ${y}) rotate(${angle})">${line(link, tones.stone.edge, 4.6)}${line(link, tones.stone.light, 2.4)}</g>`;
  }).join('');
}

export function lockedDoor(): string {
  // The board turns around its own middle, and the nail heads are in the same group so that they
  // turn with it. It spans 10 to 180, wider than the opening from 20 to 170, and therefore rests
  // on the posts.
  const board = (y: number, turn: number) =>
    `<g transform="rotate(${turn} 95 ${y})">${lifted(planks(box(10, y - 12, 170, 24, 3), 'right', tones.wood, y) + line(box(10, y - 12, 170, 24, 3), tones.wood.edge, 2), 3)}${area(`${circle(20, y, 3)}${circle(170, y, 3)}`, tones.stone.light)}</g>`;
  return (
    booth(false, area(inside, down(palette.night, mix(palette.night, palette.woodDark, 0.35)))) +
    board(74, -7) +
    board(192, 6) +
    chain([18, 96], [172, 176]) +
    chain([172, 96], [18, 176])
  );
}

/** A rolled-down shutter with its sign: in place of the poster of a game that is locked. */
export function closedShutter(width: number, height: number): string {
  // The lower hem is made of eight scallops of 16, drawn from right to left, 128 in all. They end
  // exactly at the left edge of 6 when the width is 140. The four pairs of bands take the same
  // 128, so both counts have to change with another width.
  const cloth = `M6,12H${width - 6}V${height - 20}${Array.from({ length: 8 }, () => `q-8,13 -16,0`).join('')}Z`;
  const bands = Array.from({ length: 4 }, (_, at) => box(6 + at * 32, 0, 16, height)).join('');
  // The two cords run to 30 beside and 34 above this centre, which is 45.3 away and thus at the
  // rim of the disc with its radius of 45. The disc is painted after them and covers their ends.
  const [x, y] = [width / 2, height / 2 + 4];
  const disc = circle(x, y, 45);
  return (
    lifted(
      area(cloth, down(palette.paperEdge, palette.paper, palette.paperEdge)) +
        clipped(
          cloth,
          area(bands, mix(palette.rubyDark, palette.stone, 0.3)) +
            area(box(0, 0, width, 44), down('rgba(43,27,58,0.55)', 'rgba(43,27,58,0)')),
        ) +
        line(cloth, tones.wood.edge, 2),
      3,
    ) +
    solid(box(2, 4, width - 4, 13, 6), tones.oak, { edge: 2, depth: 3 }) +
    line(`M${x - 22},18L${x - 30},${y - 34}M${x + 22},18L${x + 30},${y - 34}`, tones.wood.edge, 2.4) +
    lifted(solid(disc, tones.ruby, { edge: 3, depth: 6 }), 3) +
    line(circle(x, y, 38), palette.cream, 2.4) +
    lettering('Closed', { x, y, size: 25, colour: palette.cream, outline: tones.ruby.edge, maxWidth: 68 })
  );
}

/** A hanging wooden sign over a door, without a text. */
export function doorPlate(width: number, height: number): string {
  // The board ends 6 before the right edge and 8 before the lower one, which leaves room for its
  // shadow. The two studs lie 9 inside its sides, hence 14 and width - 15.
  const board = box(5, 5, width - 11, height - 13, 13);
  return (
    lifted(area(board, tones.wood.edge), 4) +
    planks(board, 'right', tones.wood, 6) +
    sunken(board, 3, 0.5) +
    goldLine(board, 3) +
    area(`${circle(14, 14, 2.6)}${circle(width - 15, 14, 2.6)}`, tones.gold.light)
  );
}

/** A door that stands ajar, with daylight behind it and its sign alight. */
export function exitDoor(width: number, height: number): string {
  const frame = box(12, 48, width - 24, height - 52, 8);
  // The valley is painted with the same four numbers, so that it fills this gap exactly; they have
  // to change together.
  const gap = box(28, 62, width - 56, height - 70, 3);
  // The leaf hangs at the right side of the gap and its free edge is 64 further left. That edge
  // starts 14 lower and ends 5 lower than the hinge side, and this slant makes the door look open.
  // The panels slope the same way, and the knob sits 8 from the free edge.
  const leaf = `M${width - 28},62L${width - 92},76V${height - 4}L${width - 28},${height - 9}Z`;
  const panel = (top: number, bottom: number) =>
    `M${width - 38},${top}L${width - 82},${top + 8}V${bottom - 2}L${width - 38},${bottom - 4}Z`;
  const sign = box(36, 5, width - 72, 38, 10);
  return (
    lifted(area(frame, tones.oak.edge), 3) +
    planks(frame, 'down', tones.oak, 2) +
    volume(frame, tones.oak.light, tones.wood.edge, 4, 0.7) +
    sunnyValley({ x: 28, y: 62, width: width - 56, height: height - 70 }) +
    area(gap, fading(palette.skyWarm, 0.1, 0.5)) +
    sunken(gap, 4, 0.5) +
    lifted(
      area(leaf, across(tones.teal.dark, tones.teal.base, tones.teal.light)) +
        line(leaf, tones.teal.edge, 2.4) +
        area(panel(84, 142) + panel(154, height - 22), tones.teal.dark, 'opacity="0.75"') +
        line(panel(84, 142) + panel(154, height - 22), tones.gold.base, 1.8),
      3,
    ) +
    solid(circle(width - 84, 156, 5), tones.gold, { edge: 1.6, depth: 2 }) +
    area(oval(width / 2, 24, 84, 24), fading(tones.sun.base, 0.3, 0.6)) +
    lifted(area(sign, tones.leaf.edge), 3) +
    area(sign, slant(tones.leaf.base, tones.leaf.dark)) +
    goldLine(sign, 3) +
    lettering('EXIT', { x: width / 2, y: 24.5, size: 29, colour: '#ffffff', outline: tones.leaf.edge })
  );
}
