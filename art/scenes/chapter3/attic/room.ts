/*
 * Paints the shell of the attic and the parts of its window, as SVG strings that scene.ts stacks.
 * Slope, rafters, low wall and floor share two heights and are joined from back to front in one
 * string, while dormer, flowers and lace stay separate so that the view can be laid between them
 * and the room. Depth comes from pushing points away from one fixed eye point. Grain, stains and
 * boards take their chance from fixed seeds, and a generator is used up in the order of the calls,
 * so reordering them changes the picture.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, type Point, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { slab } from '../../lib/furniture';
import { climber } from '../../lib/garden';
import { board, planks } from '../../lib/materials';
import { floorboards, wallpaper } from '../../lib/room';
import { blend, blurred, shadeDown, solid } from '../../lib/shading';

/** The room under the roof: its slope comes down towards the window and ends on a low wall. */
const paper = mix(palette.teal, '#cfe0cf', 0.62);
const timber = mix(palette.woodDark, palette.wood, 0.45);
/**
 * The dormer's cheeks, ceiling and casements take their tones from this as well as the low wall,
 * so wall and window stay one piece of joinery.
 */
const paint = '#f3e3c6';

/** The eyes are here: whatever runs towards the viewer runs away from this point. */
const eye: Point = [512, 250];
/** A place on the back wall, brought nearer. */
const nearer = ([x, y]: Point, scale: number): Point => [eye[0] + (x - eye[0]) * scale, eye[1] + (y - eye[1]) * scale];
/**
 * The points must go round the outline in order: swapping the last two corners of the dormer's
 * ceiling would cross the shape over itself.
 */
const path = (...points: readonly Point[]) => `M${points.map(([x, y]) => pen`${x} ${y}`).join('L')}Z`;

/**
 * Slope, rafters, wall and floor all meet at these heights. They leave 94 for the wall and 182 for
 * the floor of a picture 576 high.
 */
const [wallTop, floorLine] = [300, 394];

/** One rafter of the slope, between its foot on the wall and the upper edge of the picture. */
function rafter(x: number, seed: number): string {
  // Rafters spread from the middle of the picture: a foot at x 20 gives a top at -137.4, while one
  // at 512 would stand upright.
  const top = 512 + (x - 512) * 1.32;
  // The extra 14 takes the upper end above the picture's edge, so its cut is out of sight.
  const long = Math.hypot(top - x, wallTop + 14);
  // Measured from the upright, hence the sideways distance first: for the foot at 20 it is about
  // -26.6 degrees, a lean to the left.
  const turn = (Math.atan2(top - x, wallTop + 14) * 180) / Math.PI;
  const chance = random(seed);
  const pegs = [0.16, 0.62].map((up) => oval(chance.between(-2, 2), -long * up, 4)).join('');
  // Board and pegs are drawn upright with the foot at the origin and turned together. The 6 below
  // the foot disappear under the low wall, which room() paints later.
  return solid(
    placed(board({ x: -9, y: -long, width: 18, height: long + 6 }, timber, chance) + fill(pegs, darker(timber, 0.6)), x, wallTop, turn),
  );
}

/** Old paper on the slope, with the places where the roof once let the rain in. */
function slope(): string {
  const chance = random(4);
  // The angles lie close to a quarter turn in radians, 1.57, so the stains stretch downwards like
  // running water.
  const stains = times(7, () =>
    dab(chance.between(0, 1024), chance.between(10, 260), chance.between(50, 120), chance.between(1.3, 1.8), 0.3),
  );
  return (
    wallpaper({
      x: 0,
      y: 0,
      width: 1024,
      height: wallTop + 4,
      colour: paper,
      ink: '#fff3d8',
      figure: 'sprig',
      size: 30,
      stripes: false,
      seed: 5,
    }) +
    blurred(fill(stains, '#a98a5c', 0.14), 6) +
    shadeDown({ x: 0, y: 0, width: 1024, height: 90 }, 0.3)
  );
}

/**
 * The boards start 4 outside the picture and end 4 beyond it, which hides their ends. The skirting
 * goes 1 below the floor line, where the floor then covers it.
 */
const lowWall = () =>
  planks({ x: 0, y: wallTop, width: 1024, height: floorLine - wallTop, colour: paint, count: 44, seed: 7 }) +
  shadeDown({ x: 0, y: wallTop, width: 1024, height: 34 }, 0.5) +
  solid(board({ x: -4, y: floorLine - 12, width: 1032, height: 13 }, lighter(paint, 0.2), random(3))) +
  solid(board({ x: -4, y: wallTop - 6, width: 1032, height: 12 }, timber, random(8)));

/**
 * No rafter stands between 228 and 800, which leaves the middle free for the dormer.
 */
export const room = () =>
  slope() +
  [20, 124, 228, 800, 904, 1010].map((x, index) => rafter(x, index + 2)).join('') +
  lowWall() +
  floorboards({ x: 0, y: floorLine, width: 1024, height: 576 - floorLine, colour: palette.woodLight, count: 24, narrowing: 0.44, seed: 9 });

/** Flower boxes outside, before the first and the last pane. */
export const geraniums = ({ x, y, width, height }: Area) =>
  [x + 4, x + width * 0.76]
    .map((left, index) =>
      climber({
        x: left,
        y,
        width: width * 0.23,
        height,
        flowers: 17,
        size: 9,
        colours: ['#e0475a', '#f28a94', '#fff3dc'],
        seed: 41 + index,
      }),
    )
    .join('');

/** Lace that keeps nothing out but the neighbours' eyes. */
export function laceCurtain({ x, y, width, height }: Area, side: -1 | 1): string {
  const outer = side < 0 ? x : x + width;
  const at = (share: number, down: number) => {
    // Full width at the rail, 0.38 of it at the tie 0.72 of the way down, then about 0.6 at the
    // hem. A curtain 66 wide measures 66, 25 and 40 there.
    const wide = 1 - 0.62 * Math.sin(Math.min(1, down / 0.72) * 1.57) + (down > 0.72 ? (down - 0.72) * 0.8 : 0);
    // A share of 0 is the straight outer edge and 1 the inner one; side decides which way the
    // cloth runs. Dots and hem split this text at its space to get numbers back.
    return pen`${outer - side * share * width * wide} ${y + down * height}`;
  };
  const outline = `M${at(0, 0)}L${at(1, 0)}${times(12, (step) => `L${at(1, (step + 1) / 12)}`)}L${at(0, 1)}Z`;
  const folds = times(7, (fold) => `M${at(fold / 7, 0)}${times(12, (step) => `L${at(fold / 7, (step + 1) / 12)}`)}`);
  // Steps of 0.618 and 0.414, with whole turns dropped, scatter the dots evenly without a
  // generator. Going through at() makes them gather at the tie with the cloth.
  const dots = times(70, (index) => {
    const [left, top] = at(((index * 0.61803) % 1) * 0.94 + 0.03, ((index * 0.41421) % 1) * 0.97)
      .split(' ')
      .map(Number);
    return oval(left!, top!, 3.4);
  });
  const hem = times(13, (step) => {
    const [left, top] = at(1, step / 13 + 0.03)
      .split(' ')
      .map(Number);
    return oval(left!, top!, 10);
  });
  return fill(hem, '#fffaf0', 0.8) + fill(outline, '#fffaf0', 0.56) + line(folds, '#c9a9b8', 2.2, 0.4) + fill(dots, '#ffffff', 0.85);
}

/** The wide dormer: the area is that of its window, through which the view is seen. Things stand on its sill at y + height + 8. */
export function dormer(area: Area): string {
  const { x, y, width, height } = area;
  const [left, right, foot] = [x, x + width, y + height];
  // With the window of scene.ts, the upper left corner 300, 66 comes forward to about 238.5, 12.6.
  const near = 1.29;
  const [leftTop, rightTop] = [nearer([left, y], near), nearer([right, y], near)];
  // A triangle from the sill to the window's corner and on to the nearer corner. The board lines
  // run past it and are clipped; those starting above the eye's height of 250 climb towards the
  // viewer, those below it sink.
  const cheek = (side: Point, top: Point, seed: number) => {
    const chance = random(seed);
    const shape = path([side[0], foot + 4], side, top);
    const boards = times(9, (index) => {
      const from = y + ((index + 0.5) / 9) * height;
      const [toX, toY] = nearer([side[0], from], near);
      return pen`M${side[0]} ${from}L${toX} ${toY}`;
    });
    return (
      blend(shape, lighter(paint, chance.between(0.1, 0.2)), darker(paint, 0.14), 'right') +
      clipped(shape, line(boards, darker(paint, 0.36), 1.3, 0.7) + line(boards, '#fffaf0', 0.8, 0.6))
    );
  };
  const ceiling = path([left, y], [right, y], rightTop, leftTop);
  const seams = times(13, (index) => {
    const from: Point = [left + (index / 12) * width, y];
    const to = nearer(from, near);
    return pen`M${from[0]} ${from[1]}L${to[0]} ${to[1]}`;
  });
  const edge = (from: Point, to: Point, seed: number) => {
    const [across, down] = [to[0] - from[0], to[1] - from[1]];
    const long = Math.hypot(across, down);
    // The beam is drawn lying flat from the origin and then turned. It is 6 longer at either end,
    // so that beams meeting at a corner overlap.
    return placed(
      board({ x: -6, y: -6, width: long + 12, height: 14 }, timber, random(seed)),
      ...from,
      (Math.atan2(down, across) * 180) / Math.PI,
    );
  };
  const casement = (index: number) => {
    const pane = { x: x + 7 + index * ((width - 8) / 4), y: y + 8, width: (width - 8) / 4 - 6, height: height - 14 };
    const bars = box({ ...pane, y: pane.y + pane.height * 0.3, height: 4.5 });
    const ring = `${box({ x: pane.x - 4, y: pane.y - 4, width: pane.width + 8, height: pane.height + 8 })}M${pane.x + 3} ${pane.y + 3}v${pane.height - 6}h${pane.width - 6}v${6 - pane.height}Z`;
    const gleam = pen`M${pane.x + 8} ${pane.y + pane.height * 0.7}L${pane.x + pane.width * 0.6} ${pane.y + 6}h14L${pane.x + 20} ${pane.y + pane.height * 0.74}Z`;
    // Panes 0 and 2 carry a handle on their right edge, so the four casements close in pairs.
    return (
      clipped(box(pane), fill(gleam, '#ffffff', 0.16)) +
      solid(fill(ring + bars, lighter(paint, 0.3))) +
      (index % 2
        ? ''
        : solid(fill(box({ x: pane.x + pane.width - 2, y: pane.y + pane.height * 0.56, width: 5, height: 15 }), palette.gold)))
    );
  };
  // Ceiling and cheeks go over the casements, the timber then hides the seams between those
  // surfaces, and the sill comes last to cover the feet of all of them.
  return (
    times(4, casement) +
    blend(ceiling, darker(paint, 0.12), lighter(paint, 0.05)) +
    line(seams, darker(paint, 0.36), 1.2, 0.6) +
    cheek([left, y], leftTop, 3) +
    cheek([right, y], rightTop, 6) +
    solid(edge([left - 2, foot], leftTop, 4) + edge([right + 2, foot], rightTop, 5) + edge(leftTop, rightTop, 6)) +
    solid(slab({ x: left - 12, y: foot - 3, width: width + 24, height: 13 }, lighter(paint, 0.1), 8, 10))
  );
}
