/*
 * Takes one view through centring, zooming and moving, each step starting from the position that
 * the last one left.
 */
import { expect, test } from 'vitest';
import { PanZoom } from './PanZoom';

test('zooming keeps the spot under the finger, and no move shows what lies beyond the edge', () => {
  const group = {
    x: 0,
    y: 0,
    scale: {
      x: 1,
      set(scale: number) {
        this.x = scale;
      },
    },
  };
  const view = new PanZoom(group, { width: 2000, height: 1000 }, { width: 1000, height: 500 });
  view.centreOn({ x: 1000, y: 500 });
  expect([group.x, group.y]).toEqual([-500, -250]);
  view.zoomTo(2, { x: 250, y: 250 });
  expect([group.x, group.y]).toEqual([-1250, -750]);
  view.moveBy(5000, -5000);
  expect([group.x, group.y]).toEqual([0, -1500]);
  view.limits.from = 0.1;
  // The window is half as large as the content, so 0.5 wins over the limit and the wish of 0.1.
  view.zoomTo(0.1, { x: 0, y: 0 });
  expect([view.scale, group.x, group.y]).toEqual([0.5, 0, 0]);
});
