import { clipped } from '../kit/svg';
import type { Area } from '../scenes/lib/brush';
import { goldLine, sunken } from './materials';
import type { View } from './paintings/painting';
import { type Panel, panel, panelMargin } from './panels';
import { box } from './shapes';

/** A picture sunk into its ground, with a golden edge. */
export function inlaid({ x, y, width, height }: Area, view: View, radius = 12): string {
  const path = box(x, y, width, height, radius);
  return clipped(path, view({ x, y, width, height })) + sunken(path, 7) + goldLine(path, 4);
}

/** A panel whose upper part is a picture; below it is room for text and buttons. */
export function picturePanel({ view, viewHeight, ...options }: Panel & { view: View; viewHeight: number }): string {
  const edge = panelMargin + 27;
  return panel({ ...options, content: inlaid({ x: edge, y: edge, width: options.width - 2 * edge, height: viewHeight }, view) });
}
