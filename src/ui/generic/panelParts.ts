import { type Container, FillGradient, Graphics } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Picture, type PictureOptions } from '../../engine/Picture';

/** The parts of a generated panel. Each is drawn around the panel's middle. */

interface Size {
  width: number;
  height: number;
}

const sides = [-1, 1] as const;

/** Both sides of the panel get the same picture, the right one mirrored. */
function pair(picture: string, parent: Container, { x = 0, scale = 1, ...place }: PictureOptions & { scale?: number }): Picture[] {
  return sides.map((side) => new Picture(picture, { ...place, x: side * x, scale: { x: -side * scale, y: scale }, parent }));
}

const paper = new FillGradient({
  type: 'radial',
  center: { x: 0.46, y: 0.42 },
  innerRadius: 0,
  outerCenter: { x: 0.46, y: 0.42 },
  outerRadius: 0.75,
  colorStops: [
    { offset: 0, color: '#fff6e3' },
    { offset: 0.6, color: '#fbeed3' },
    { offset: 1, color: '#e9cfa0' },
  ],
});

export function addSheet(parent: Container, { width, height }: Size): void {
  parent.addChild(new Graphics().roundRect(-width / 2, -height / 2, width, height, 9).fill(paper));
}

/** A calmer place on the sheet for what lies on it. */
export function addInsidePanel(parent: Container, { width, height }: Size): void {
  const inside = new Graphics().roundRect(-width / 2 + 10, -height / 2 + 67.5, width - 20, height - 135, 20);
  parent.addChild(inside.fill({ color: '#b57c4a', alpha: 0.14 }));
}

/** The sheet is darker from here to its lower edge. */
export function addLowerPart(parent: Container, { width, height }: Size, y: number): void {
  parent.addChild(new Graphics().rect(-width / 2, y, width, height / 2 - y).fill({ color: '#b57c4a', alpha: 0.14 }));
}

/** How much of each side a corner of the border takes, and how far the border reaches beyond the sheet. */
const corner = { size: 30, beyond: 8 };

export function addBorder(parent: Container, { width, height }: Size): void {
  const x = width / 2;
  const y = height / 2;
  const taken = 2 * (corner.size - corner.beyond);
  for (const side of sides) {
    new Picture('border_top', { y: side * y, anchor: 0.5, width: width - taken, parent });
    new Picture('border_side', { x: side * x, anchor: 0.5, height: height - taken, parent });
  }
  const outer = x + corner.beyond;
  for (const [picture, cornerY, anchorY] of [
    ['border_corner_top', -y - corner.beyond, 0],
    ['border_corner_bottom', y + corner.beyond, 1],
  ] as const) {
    pair(picture, parent, { x: outer, y: cornerY, anchor: { x: 0, y: anchorY } });
  }
}

/** A golden line across the sheet, with a curl at each end. */
export function addStroke(parent: Container, { width }: Size, y: number): void {
  const line = new Picture('panel_stroke', { y, anchor: 0.5, width: width - 53, parent });
  pair('panel_curve_left', parent, { x: line.width / 2 - 2, y: y + 7, anchor: { x: 1, y: 1 } });
}

export interface Flowers {
  topFlowersScale?: number;
  bottomFlowersScale?: number;
  hasBottomFlowers?: boolean;
  hasCancelButton?: boolean;
}

export function addFlowers(
  parent: Container,
  { width, height }: Size,
  { topFlowersScale = 1, bottomFlowersScale = 1, hasBottomFlowers = true, hasCancelButton = false }: Flowers,
): void {
  const x = width / 2;
  const y = height / 2;
  const [, right] = pair('flower_top_left', parent, { x: x + 12, y: -y - 16, scale: topFlowersScale });
  if (hasCancelButton) {
    // The close button takes the place of the flowers on the right, on a rim of gold.
    right.destroy();
    new Picture('close_button_padding', { x: x + 3, y: -y + 2, anchor: 0.5, scale: 1.15, parent });
  }
  if (hasBottomFlowers) pair('flower_bottom_left', parent, { x: x - 10, y: y - 10, anchor: 0.5, scale: bottomFlowersScale });
}

/** Garlands along the upper edge: one that fills it, two, or two with a third between them. */
export function addVines(parent: Container, { width, height }: Size): void {
  const vines = new Group({ y: 6 - height / 2, parent });
  const add = (x: number, anchorX: number) => new Picture('vines', { x, anchor: { x: anchorX, y: 1 }, parent: vines });
  const middle = add(0, 0.5);
  const natural = middle.width;
  if (width <= 1.25 * natural) {
    middle.scale.set(width / natural);
    return;
  }
  const outer = [add(-width / 2, 0), add(width / 2, 1)];
  if (width >= 1.8 * natural) return;
  middle.destroy();
  for (const vine of outer) vine.scale.set(width / 1.8 / natural);
}
