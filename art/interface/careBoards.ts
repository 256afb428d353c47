import { mix } from '../kit/colour';
import { area, down, line, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import { darkWood } from './boards';
import { speaking } from './bubbles';
import type { Icon } from './icons/icon';
import { goldLine, paper, planks, sunken, woodFrame } from './materials';
import { goldShine, lifted, type Tone, tones, volume } from './paint';
import { box, circle } from './shapes';

/** The furniture of the screen on which a horse is cared for. */

/** How far the board with the horse's value, wins and needs hangs down. */
const headerHeight = 66;

export const header = (width: number): string => {
  const board = box(-20, -20, width + 40, headerHeight + 20);
  return lifted(area(board, darkWood.edge), 6) + planks(board, 'right', darkWood, 3) + goldLine(`M-20,${headerHeight}H${width + 20}`, 4);
};

/** The wall at a screen edge, under the header; its inner edge is a golden moulding. */
export function sideWall(width: number, height: number, inner: 'left' | 'right'): string {
  const edge = inner === 'right' ? width - 10 : 10;
  const board = inner === 'right' ? box(0, 0, edge, height) : box(edge, 0, width - edge, height);
  const joints = [1, 2, 3].map((at) => `M${(width * at) / 4},0V${height}`).join('');
  return (
    lifted(area(board, darkWood.edge), 8) +
    clipped(board, planks(board, 'down', darkWood, 3) + line(joints, darkWood.edge, 2.5) + header(width)) +
    goldLine(`M${edge},${headerHeight}V${height + 20}`, 5)
  );
}

/** An empty groove for a bar that is plain from end to end. The point is its middle. */
function barGroove(x: number, y: number, width = 89, height = 14): string {
  const outline = box(x - width / 2, y - height / 2, width, height, 4);
  return (
    line(outline, tones.gold.edge, 4) +
    line(outline, tones.gold.base, 2) +
    area(outline, down(palette.woodDark, palette.wood)) +
    sunken(outline, 2.4, 0.8)
  );
}

/** Such a bar: the same at every place of its length. */
export const plainBar = (width: number, height: number): string =>
  area(box(0, 0, width, height), down(tones.leaf.light, palette.leaf, mix(palette.leaf, palette.leafDark, 0.7))) +
  area(box(0, height * 0.14, width, height * 0.24), '#ffffff', 'opacity="0.45"');

/** A button with what it does on paper, and a groove that shows how far that is done. */
export function careButton(width: number, height: number, icon: Icon): string {
  const rim = box(5, 4, width - 10, height - 9, 18);
  const face = box(9, 8, width - 18, height - 17, 14);
  return (
    lifted(area(rim, tones.gold.edge), 3) +
    area(box(6, 5, width - 12, height - 11, 17), slant(goldShine, tones.gold.light, tones.gold.base, tones.gold.dark, tones.gold.base)) +
    paper(face) +
    volume(face, '#ffffff', tones.wood.light, 4, 0.6) +
    icon({ x: width / 2, y: height / 2 - 11, size: 62 }) +
    barGroove(width / 2, height / 2 + 32)
  );
}

/** The frame of an event: its title on top, its picture, and a groove below. All three lie on the frame's middle line. */
export function eventFrame(width: number, height: number, tone: Tone, gilded = false): string {
  const [x, y] = [width / 2, height / 2];
  const outline = box(4, 4, width - 8, height - 9, 14);
  const view = box(x - 55, y - 31.2, 110, 60.4, 3);
  const strip = box(x - width / 2 + 14, y - 54, width - 28, 19, 8);
  return (
    lifted(area(outline, tone.edge), 3) +
    area(outline, slant('#ffffff', tone.light, tone.base, tone.dark, tone.base)) +
    volume(outline, '#ffffff', tone.edge, 4, 0.7) +
    paper(strip) +
    line(strip, tone.edge, 1.4) +
    area(view, palette.woodDark) +
    line(view, tone.edge, 4) +
    line(view, tone.light, 1.6) +
    barGroove(x, y + 41) +
    (gilded
      ? [20, width - 20]
          .map((left) => area(circle(left, y + 41, 4), tones.ruby.base) + line(circle(left, y + 41, 4), tone.edge, 1.4))
          .join('')
      : '')
  );
}

/** The shelf of foods and medicines: a place for its title, and a wide window between two arrows. */
export function shelf(width: number, height: number): string {
  const window = box(width / 2 - 143, height - 138, 286, 150, 10);
  const title = box(width / 2 - 92, 10, 184, 32, 14);
  const board = box(6, 6, width - 12, height + 30, 22);
  return (
    lifted(area(board, darkWood.edge), 5) +
    `<g>${woodFrame(6, 6, width - 12, height + 30, 16, 22)}</g>` +
    planks(box(20, 20, width - 40, height + 10, 10), 'right', tones.wood, 4) +
    area(window, slant(darkWood.edge, darkWood.dark)) +
    sunken(window, 7, 0.8) +
    goldLine(window, 3) +
    lifted(area(title, tones.gold.edge), 2) +
    paper(title) +
    goldLine(title, 2.6)
  );
}

/** A card for one food: its name above, its price below, and between them room for its picture. */
export function wareCard(width: number, height: number): string {
  const sheet = box(5, 4, width - 10, height - 10, 13);
  const name = `M5,30V17A13,13 0 0 1 18,4H${width - 18}A13,13 0 0 1 ${width - 5},17V30Z`;
  return (
    lifted(area(sheet, tones.gold.edge), 3) +
    paper(sheet) +
    area(name, down(tones.teal.light, tones.teal.base), 'opacity="0.4"') +
    line(`M18,${height - 31}H${width - 18}`, tones.gold.dark, 1.4, 'opacity="0.7"') +
    goldLine(sheet, 2.8)
  );
}

/** Three places for the foods that a horse asks for, 54 pixels apart. */
export function wishes(width: number, height: number): string {
  const board = box(5, 4, width - 11, height - 11, 20);
  const places = [-54, 0, 54].map((below) => circle(width / 2, height / 2 + below, 25)).join('');
  return (
    lifted(area(board, tones.wood.edge), 4) +
    planks(board, 'down', tones.oak) +
    volume(board, tones.oak.light, tones.wood.edge, 4) +
    area(places, slant(palette.paperEdge, palette.cream)) +
    sunken(places, 4, 0.5) +
    goldLine(places, 2)
  );
}

/** A bubble whose point looks to the right, to the event that it tells about. */
export function bubbleToTheRight(width: number, height: number): string {
  const [left, top, right, bottom, r] = [10, 9, width - 24, height - 14, 18];
  const middle = height / 2 - 2;
  const corner = `a${r},${r} 0 0 1`;
  return speaking(
    `M${left + r},${top}H${right - r}${corner} ${r},${r}V${middle - 13}Q${right + 3},${middle - 4} ${right + 15},${middle}Q${right + 3},${middle + 4} ${right},${middle + 13}V${bottom - r}${corner} ${-r},${r}H${left + r}${corner} ${-r},${-r}V${top + r}${corner} ${r},${-r}Z`,
    tones.gold,
    3,
  );
}

/** A tiny bubble that stands on the end of a bar. */
export function percentBubble(width: number, height: number): string {
  const [right, bottom, middle] = [width - 4, height - 10, width / 2];
  const outline = `M11,3H${right - 7}a7,7 0 0 1 7,7V${bottom - 7}a7,7 0 0 1 -7,7H${middle + 5}L${middle},${height - 3}L${middle - 5},${bottom}H11a7,7 0 0 1 -7,-7V10a7,7 0 0 1 7,-7Z`;
  return (
    line(outline, tones.gold.edge, 3.4) +
    area(outline, slant('#ffffff', palette.cream, palette.paperEdge)) +
    line(outline, tones.gold.base, 1.4)
  );
}
