/*
 * Draws the shell of the round room and what is fixed to it. Wall pieces are drawn flat, as if the
 * wall were unrolled, with x along it and y negative upwards, and laid then bends them into the
 * view through wall or ledge. The floor and carpet are drawn as a plan from above and go through
 * floor instead. A costume is not bent: it is drawn upright, then moved to its hook and scaled.
 * Shelves, rail and curtain take their levels from heights, so a change there moves them together.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, scaled, times } from '../../lib/brush';
import { darker, lighter, tones } from '../../lib/colour';
import { board } from '../../lib/materials';
import { metal } from '../../lib/metal';
import { laid } from '../../lib/perspective';
import { blend, shadeDown, softShadow, solid } from '../../lib/shading';
import type { Costume } from './costumes';
import { lace } from './tailoring';
import { byTheWall, floor, ledge, radius, sizeAt, wall } from './view';

/** The round room: striped silk behind the costumes, their rail, a shelf for hats above and one for shoes below. */
const silk = '#6a4a8e';
const wood = mix(palette.wood, palette.rubyDark, 0.25);
/**
 * The ends of the unrolled wall. Rounding up in along means the last piece may run past the right
 * end: steps of 22 over 860 give 40 pieces, the last from 428 to 450.
 */
const [from, to] = [-430, 430];
/**
 * Heights count upwards from the floor, so drawings use them with a minus sign.
 */
export const heights = { shoes: 26, rail: 196, hats: 214, ceiling: 330 };

/** The same piece again and again along the wall, each straight, all together round. */
const along = (step: number, one: (x: number, index: number) => string) =>
  times(Math.ceil((to - from) / step), (index) => one(from + index * step, index));

export const silkWall = () =>
  laid(
    along(22, (x, index) => {
      const tone = index % 2 ? silk : mix(silk, '#8a5a9c', 0.45);
      const lilies = times(9, (row) => {
        // Odd strips are shifted by 19, half the distance between rows, so the lilies of one strip
        // stand between those of the next: -22 and -60 in the first, -41 and -79 in the second.
        const y = -22 - row * 38 - (index % 2) * 19;
        return (
          dab(x + 11, y, 15, Math.PI / 2, 0.34) +
          dab(x + 6, y + 2, 11, 1.05, 0.3) +
          dab(x + 16, y + 2, 11, 2.1, 0.3) +
          dab(x + 11, y + 11, 8, 0, 0.3)
        );
      });
      // Strips are 0.6 wider than their step, and each overlaps the one before, so no gap opens
      // between them once they are bent. The other wall pieces do the same.
      return (
        blend(box({ x, y: -380, width: 22.6, height: 380 }), darker(tone, 0.2), lighter(tone, 0.05)) +
        fill(lilies, index % 2 ? palette.gold : lighter(tone, 0.35), 0.42) +
        line(pen`M${x} -380V0`, palette.gold, 0.9, 0.5)
      );
    }),
    wall(),
  );

/** A board along the whole wall, with its front edge. */
const shelf = (up: number, deep: number) => {
  // The height is the seed, so shelves at different levels get different grain. The top boards
  // take their numbers before the front edge does.
  const chance = random(up);
  // The top lies on the ledge, from the wall out to deep; the front edge stands at that same
  // depth, so the two meet.
  return (
    laid(
      along(36, (x) => board({ x, y: 0, width: 36.6, height: deep }, lighter(wood, 0.16), chance)),
      ledge(up),
    ) +
    laid(
      along(36, (x) => board({ x, y: -up, width: 36.6, height: 5 }, lighter(wood, 0.06), chance)),
      wall(deep),
    )
  );
};

/**
 * A dark front is set back at 14 while the shelf above reaches out to 36, which leaves a shadowed
 * hollow under the boards. It has to be painted before the shelf.
 */
export const shoeShelf = () =>
  laid(
    along(36, (x) => blend(box({ x, y: -heights.shoes, width: 36.6, height: heights.shoes }), darker(wood, 0.75), darker(wood, 0.5))),
    wall(14),
  ) + shelf(heights.shoes, 36);

/** The hat shelf is seen from below: its shade lies on the wall. */
export const hatShelf = () => {
  const chance = random(9);
  // The shade falls 40 down the wall and goes first. Then comes the underside, 30 deep, and last
  // the front edge at that depth, which covers where the underside ends.
  return (
    laid(
      along(30, (x) => shadeDown({ x, y: -heights.hats, width: 30.6, height: 40 }, 0.6)),
      wall(),
    ) +
    laid(
      along(36, (x) => board({ x, y: 0, width: 36.6, height: 30 }, darker(wood, 0.35), chance)),
      ledge(heights.hats),
    ) +
    solid(
      laid(
        along(36, (x) => board({ x, y: -heights.hats - 6, width: 36.6, height: 7 }, lighter(wood, 0.14), chance)),
        wall(30),
      ),
    )
  );
};

/**
 * Shared by the rail and by the hooks, so that costumes hang on the brass and not beside it.
 */
const railBefore = 18;

/** The brass rail for the costumes. */
export const rail = () =>
  solid(
    laid(
      along(20, (x) => metal(box({ x, y: -heights.rail - 2, width: 20.6, height: 4 }), palette.goldDark)),
      wall(railBefore),
    ),
  );

/** A costume on the rail, and the number of its hook above it; where one is missing, its label is left. */
export function hung(costume: Costume | undefined, place: number, number: number): string {
  const [x, y] = byTheWall(place, heights.rail, railBefore);
  // A costume 200 high becomes 148 at this factor, before the distance is reckoned in, so it hangs
  // clear of the floor from a rail at 196.
  const size = sizeAt(place, railBefore) * 0.74;
  // Place divided by radius is the angle around the wall. In the middle the cosine is 1 and the
  // costume keeps its full width; a quarter turn away it keeps 0.7. Only the width shrinks, for
  // the side walls are seen at a slant.
  const turn = Math.cos(place / radius) * 0.3 + 0.7;
  const plate =
    solid(metal(box({ x: -9, y: -27, width: 18, height: 12 }), palette.gold)) +
    lettering(String(number), { x: 0, y: -21, size: 10, colour: '#4a2a20' });
  // A costume is called without a colour and so wears its default. With none given, a bare hanger
  // and a paper label take its place, while the number is still drawn.
  const clothes = costume
    ? softShadow(4, 100, 90, 170, 0.3) + costume()
    : line('M0 10V3C0 -6 9 -5 8 -11C7 -16 -1 -16 -3 -11', '#b8b2c0', 2.6) +
      solid(line('M-28 20Q0 3 28 20M-28 20H28', palette.woodLight, 4.4)) +
      line('M-24 20L-28 28', lace, 1.2) +
      solid(fill('M-48 26H-8V46H-48Z', palette.cream)) +
      lettering('Organ grinder', { x: -28, y: 32.5, size: 6.4, font: 'hand', maxWidth: 36 }) +
      lettering('1 coat, 2 beards', { x: -28, y: 40, size: 6.4, font: 'hand', maxWidth: 36 });
  return scaled(placed(clothes + plate, 0, 11), x, y, size * turn, size);
}

/** A tall window in the silk; the caller paints the town. */
export function turretWindow(area: Area, town: string): string {
  const { x, y, width, height } = area;
  const arch = pen`M${x} ${y + height}V${y + width * 0.4}Q${x} ${y} ${x + width / 2} ${y}T${x + width} ${y + width * 0.4}V${y + height}Z`;
  const bars = pen`M${x + width / 3} ${y}V${y + height}M${x + (width * 2) / 3} ${y}V${y + height}M${x} ${y + height * 0.36}H${x + width}M${x} ${y + height * 0.68}H${x + width}`;
  // The frame is a stroke 15 wide centred on the arch. The view, clipped to the arch, then covers
  // its inner half, so about 7.5 remains outside. The town must be drawn in the same coordinates
  // as the area, as it is clipped but not moved.
  return (
    solid(line(arch, lighter(wood, 0.2), 15)) +
    clipped(
      arch,
      town +
        fill(pen`M${x} ${y + height}L${x + width * 0.7} ${y}h14L${x + 16} ${y + height}Z`, '#ffffff', 0.12) +
        line(bars, darker(wood, 0.3), 5) +
        line(bars, lighter(wood, 0.28), 3.4),
    ) +
    line(arch, darker(wood, 0.4), 1.8, 0.8) +
    solid(board({ x: x - 14, y: y + height - 2, width: width + 28, height: 10 }, lighter(wood, 0.25), random(4)))
  );
}

/** Nothing of the floor is drawn behind the viewer. */
const nearest = 150;

/** Oak in rings, as the floor of a turret wants it. */
export function turretFloor(): string {
  const chance = random(14);
  // Angle 0 points away from the viewer, because the cosine is taken negative and y grows towards
  // the front.
  const at = (angle: number, reach: number) => pen`${Math.sin(angle) * reach} ${-Math.cos(angle) * reach}`;
  const rings = [300, 236, 176, 120, 72, 30, 4];
  const oak = mix(palette.woodLight, palette.wood, 0.35);
  // Each ring lies between one radius and the next, so the seven radii make six rings, and the
  // table of counts needs one entry for each.
  const boards = rings.slice(0, -1).map((outer, ring) => {
    const inner = rings[ring + 1]!;
    const count = [64, 52, 40, 28, 18, 10][ring]!;
    return times(count, (index) => {
      const [start, end] = [(index / count) * Math.PI * 2, ((index + 1) / count) * Math.PI * 2];
      // A board is left out when the middle of its outer end lies beyond nearest. In the outer
      // ring, 300, that is any board more than 120 degrees from straight ahead; rings of 120 and
      // less stay whole. Boards left out draw no random numbers.
      if (-Math.cos((start + end) / 2) * outer > nearest) return '';
      const tone = chance.pick(tones(oak, 7, 0.2));
      // The grain keeps away from the joints: within 15 to 85 percent of the board's angle, and
      // short of both ends.
      const grain = times(3, () => {
        const angle = start + (end - start) * chance.between(0.15, 0.85);
        return `M${at(angle, inner + 6)}L${at(angle, outer - 8)}`;
      });
      return (
        fill(`M${at(start, inner)}L${at(start, outer)}L${at(end, outer)}L${at(end, inner)}Z`, tone) +
        line(grain, darker(tone, 0.35), 0.9, 0.45) +
        line(`M${at(start, inner)}L${at(start, outer)}L${at(end, outer)}`, darker(oak, 0.55), 1.2, 0.7) +
        line(`M${at(start + 0.012, inner + 2)}L${at(start + 0.012, outer - 2)}`, lighter(tone, 0.5), 0.9, 0.5)
      );
    });
  });
  // Dark oak lies under all the boards and shows wherever their straight ends do not quite meet.
  return laid(fill(box({ x: -330, y: -300, width: 660, height: 300 + nearest }), darker(oak, 0.5)) + boards.join(''), floor);
}

/** A round carpet like the night sky of a stage. */
export function starCarpet(): string {
  const [middle, reach] = [-118, 92];
  const night = '#3b3a78';
  // A ray is two triangles that share the line from centre to tip, one darker and one lighter, so
  // it looks folded. They are widest at 0.42 of the length.
  const ray = (index: number, long: number, colour: string) => {
    const angle = (index / 16) * Math.PI * 2;
    const at = (turn: number, far: number) => pen`${Math.sin(turn) * far} ${middle - Math.cos(turn) * far}`;
    return (
      fill(`M${at(angle, long)}L${at(angle + 0.2, long * 0.42)}L${at(angle, 0)}Z`, darker(colour, 0.28)) +
      fill(`M${at(angle, long)}L${at(angle - 0.2, long * 0.42)}L${at(angle, 0)}Z`, lighter(colour, 0.15))
    );
  };
  // The stars sit at 0.84 of the radius, midway between the gold circles at 0.72 and 0.97. The
  // half step keeps them off the line straight ahead.
  const stars = times(24, (index) => {
    const angle = ((index + 0.5) / 24) * Math.PI * 2;
    const [x, y] = [Math.sin(angle) * reach * 0.84, middle - Math.cos(angle) * reach * 0.84];
    return [0, 0.785, 1.571, 2.356].map((turn) => dab(x, y, turn % 1.571 ? 5 : index % 2 ? 12 : 8, turn, 0.2)).join('');
  });
  const fringe = times(120, (index) => {
    const angle = (index / 120) * Math.PI * 2;
    return pen`M${Math.sin(angle) * reach} ${middle - Math.cos(angle) * reach}L${Math.sin(angle) * (reach + 6)} ${middle - Math.cos(angle) * (reach + 6)}`;
  });
  // Short rays fill the odd sixteenths and the long ones follow on top. The long reach 0.66 of the
  // radius and so stay inside the inner circle.
  return laid(
    line(fringe, palette.paperEdge, 1.8) +
      fill(oval(0, middle, reach * 2), night) +
      line(oval(0, middle, reach * 1.94), palette.gold, 3) +
      line(oval(0, middle, reach * 1.44), palette.gold, 1.6) +
      fill(stars, palette.goldLight) +
      times(8, (index) => ray(index * 2 + 1, reach * 0.5, '#b86a4a')) +
      times(8, (index) => ray(index * 2, reach * 0.66, index % 2 ? '#d99a4a' : palette.goldLight)),
    floor,
  );
}

/** The velvet that hangs from the ceiling like the curtain of a stage, with its tassels. */
export function pelmet(colour = mix(palette.rubyDark, '#5a2a6a', 0.35)): string {
  const step = 43;
  return solid(
    laid(
      along(step, (x) => {
        const top = -400;
        // The sides of a scallop end 14 above this line and its curve dips 4 below it, to y -300.
        const hem = -heights.ceiling + 26;
        const scallop = pen`M${x} ${top}H${x + step + 0.5}V${hem - 14}Q${x + step / 2} ${hem + 22} ${x} ${hem - 14}Z`;
        const folds = times(5, (index) => pen`M${x + (index + 0.5) * (step / 5)} ${top}V${hem - 6}`);
        // Scallops are painted from left to right, and each has its tassel on its left edge, where
        // it covers the joint with the one before.
        return (
          blend(scallop, darker(colour, 0.3), lighter(colour, 0.14)) +
          clipped(scallop, line(folds, darker(colour, 0.5), 3, 0.5) + line(folds, lighter(colour, 0.4), 1, 0.4)) +
          line(pen`M${x + step} ${hem - 14}Q${x + step / 2} ${hem + 22} ${x} ${hem - 14}`, palette.gold, 3.4) +
          fill(pen`M${x - 3} ${hem - 14}h6l2 20h-10Z`, palette.gold) +
          fill(oval(x, hem - 14, 8), palette.goldLight)
        );
      }),
      wall(20),
    ),
  );
}

/** The bill of an evening that was sold out. */
export function operaBill(x: number, title: string, colour: string): string {
  const [y, width, height] = [-300, 50, 62];
  const rows = times(3, (row) => pen`M${x + 10 + row * 3} ${y + height - 16 + row * 4}H${x + width - 10 - row * 3}`);
  // The nine rays fan over the upper half only, from -3.14 to about 0. The pale band painted after
  // the disc covers its lower half, so a sun seems to rise behind it.
  const rays = times(9, (index) =>
    dab(x + width / 2 + Math.cos(index * 0.39 - 3.14) * 13, y + 40 + Math.sin(index * 0.39 - 3.14) * 13, 11, index * 0.39, 0.2),
  );
  return (
    solid(fill(box({ x: x - 4, y: y - 4, width: width + 8, height: height + 8 }), palette.goldDark)) +
    blend(box({ x, y, width, height }), '#f8ecd0', '#e6cf9f') +
    fill(box({ x: x + 4, y: y + 18, width: width - 8, height: 24 }), colour) +
    fill(rays, palette.goldLight) +
    fill(oval(x + width / 2, y + 42, 16, 16), palette.goldLight) +
    fill(box({ x: x + 4, y: y + 42, width: width - 8, height: 9 }), '#f2e0b8') +
    lettering(title, { x: x + width / 2, y: y + 10, size: 11, colour: '#5a2438', maxWidth: width - 8 }) +
    line(rows, '#5a3a3a', 1.4, 0.7)
  );
}
