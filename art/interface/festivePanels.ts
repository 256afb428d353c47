/*
 * Composes three large reward pictures as SVG markup from the panels, ribbons, bars and flowers of
 * the other modules. Two of them build their content first, hand it to the panel and lay the
 * ribbon over the panel's upper edge last. The third paints a round frame from nested strokes on
 * one circle. Positions are partly shares of the size and partly fixed units, so a very different
 * size needs a look at both.
 */
import { area, fading, line, slant } from '../kit/paint';
import { sunburst } from './backdrops';
import { energyCapsule, filling, goldenCapsule } from './bars';
import { fiveStars } from './effects/endOfScene';
import { sparkles } from './effects/light';
import { daisy, leaf, rose } from './flowers';
import { energy, freePlay, starEmpty } from './icons/goods';
import { goldLine, paper } from './materials';
import { goldShine, lifted, tones } from './paint';
import { panel, panelMargin } from './panels';
import { inlaid } from './picturePanel';
import { ribbon } from './ribbons';
import { circle, oval } from './shapes';

/** Panels for the great rewards. */

/** All five stars of a scene are won: their hollows, and a stage below them for three gifts. */
export function fiveStarPanel(width: number, height: number): string {
  const [x, top, wide, high] = [24, 38, width - 48, height - 72];
  const view = { x: panelMargin + 17, y: panelMargin + 17, width: wide - 2 * (panelMargin + 17), height: high - 2 * (panelMargin + 17) };
  // Inside this callback, area is the rectangle handed in and hides the painting function of the
  // same name.
  const stage = inlaid(view, (area) => `<g transform="translate(${area.x} ${area.y})">${sunburst(area.width, area.height)}</g>`, 14);
  // The hollows take their places from the list of the end of the scene, shifted so that x 260
  // falls on the middle of the width. They are drawn outside the panel's group and therefore count
  // from the whole picture's corner.
  const stars = fiveStars
    .map(({ x: starX, y, size }) => starEmpty({ x: starX + width / 2 - 260, y: y + height / 2 - 66 - 100, size }))
    .join('');
  return (
    `<g transform="translate(${x} ${top})">${panel({ width: wide, height: high, content: stage, flowers: ['bottomLeft', 'bottomRight'], flowerSize: 110 })}</g>` +
    stars +
    ribbon({ x: width / 2, y: 52, width: width * 0.84, height: 66, text: 'Scene Completed!', tone: tones.ruby })
  );
}

/** The energy bar, drawn large and full, on a panel with room for a text above and below. */
export function refillPanel(width: number, height: number, energized: boolean): string {
  const [barWidth, barHeight] = [294, 50];
  const capsule = energized
    ? goldenCapsule(barWidth, barHeight, freePlay) +
      [74, 114, 154, 194, 234].map((x) => energy({ x, y: barHeight / 2 - 1, size: 27 })).join('')
    : `${energyCapsule(barWidth, barHeight, energy)}<g transform="translate(${barWidth / 2 - 94} ${barHeight / 2 - 14})">${filling(206, 28, tones.sun)}</g>`;
  const y = height / 2 + 14;
  // Transforms work from right to left: the capsule is first moved so that its point 151,25 lies
  // at the origin, then enlarged, then set in place. Scaling first would enlarge the shift as
  // well.
  const bar =
    area(oval(width / 2, y, 290, 74), fading(tones.sun.base, 0.2, 0.7)) +
    `<g transform="translate(${width / 2} ${y}) scale(1.62) translate(${-barWidth / 2 - 4} ${-barHeight / 2})">${capsule}</g>` +
    sparkles([width / 2 - 250, y - 44, 15], [width / 2 + 226, y - 40, 19], [width / 2 + 250, y + 34, 11], [width / 2 - 140, y + 52, 9]);
  const title = ribbon({ x: width / 2, y: 34, width: 360, height: 50, text: energized ? 'Free Plays' : 'Free Energy' });
  return panel({ width, height, content: bar, flowers: ['bottomLeft', 'bottomRight'], flowerSize: 104 }) + title;
}

/** The light disc in its ornate ring that shows a found clue or a reward. */
export function rewardDisc(size: number): string {
  // Only the middle follows the size; the ring keeps its radius of 150. The leaf tips reach about
  // 180 to either side, so the picture needs a size above 360.
  const middle = size / 2;
  const radius = 150;
  const { gold, oak, teal } = tones;
  const ring = circle(middle, middle, radius);
  const beads = Array.from({ length: 48 }, (_, at) => {
    const angle = (at / 48) * Math.PI * 2;
    return circle(middle + Math.cos(angle) * (radius + 1), middle + Math.sin(angle) * (radius + 1), 2.4);
  }).join('');
  // The left sprig is mirrored through its angles (half a turn minus the right one's) rather than
  // by a transform, which would also flip the light on its leaves.
  const sprig = (side: 1 | -1) => {
    const [x, y] = [middle + side * (radius + 2), middle];
    const out = side === 1 ? 0 : Math.PI;
    return (
      [-1.35, -0.95, 1.35, 0.95].map((turn) => leaf(x, y, 52, out + turn * side * 1.05)).join('') +
      rose(x, y, 21) +
      [-30, 30].map((below) => daisy(x - side * 3, y + below, 10)).join('')
    );
  };
  // Each narrower stroke leaves a rim of the wider one below it: 22 under 14 shows 4 units of oak
  // on both sides. The last golden line covers the seam where the paper meets the ring.
  return (
    lifted(line(ring, gold.edge, 25), 5) +
    line(ring, slant(oak.light, oak.base, oak.dark), 22) +
    line(ring, gold.edge, 14) +
    line(ring, slant(teal.light, teal.base, teal.dark), 11.5) +
    area(beads, goldShine) +
    goldLine(circle(middle, middle, radius + 12), 4) +
    paper(circle(middle, middle, radius - 10)) +
    area(circle(middle, middle, radius - 12), fading('#ffffff', 0.1, 0.75)) +
    goldLine(circle(middle, middle, radius - 10), 5) +
    lifted(sprig(1) + sprig(-1), 3)
  );
}
