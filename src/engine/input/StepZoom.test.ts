/*
 * Builds a map view with a plain object as its input, dispatches wheel and pinch signals by hand
 * and runs updates until they report an end. Only then are scale and position compared, so the
 * tests see settled results and nothing in between.
 */
import type { PointData } from 'pixi.js';
import { expect, it } from 'vitest';
import { Signal } from '../Signal';
import { PanZoom } from './PanZoom';
import type { Pointer } from './Pointer';
import { StepZoom } from './StepZoom';

const frame = 1000 / 60;

function zoomedMap() {
  const scale = {
    x: 1,
    set(value: number) {
      this.x = value;
    },
  };
  const group = { x: 0, y: 0, scale };
  const view = new PanZoom(group, { width: 6000, height: 2000 }, { width: 1000, height: 500 });
  view.limits = { from: 0.5, to: 1.4 };
  const input = {
    fingers: 0,
    maxPointers: 1,
    onDown: new Signal<[Pointer]>(),
    onPinch: new Signal<[number, PointData]>(),
    onWheel: new Signal<[number, Pointer]>(),
  };
  const zoom = new StepZoom(view, input, { scales: [0.5, 0.8, 1.1, 1.4], middle: { x: 500, y: 250 }, isFree: () => true });
  const settle = () => {
    while (zoom.update(frame));
    return view.scale;
  };
  zoom.jumpTo(0.8);
  // Must follow the jump, as centring reckons with the current scale: 500 - 2500 * 0.8 puts the
  // group at x = -1500, clear of the edges.
  view.centreOn({ x: 2500, y: 1000 });
  return { group, input, settle };
}

const finger = {} as Pointer;

it('goes from step to step with the wheel, no further than the last one, and not while a finger is down', () => {
  const { input, settle } = zoomedMap();
  const turn = (pixels: number) => {
    input.onWheel.dispatch(pixels, finger);
    return settle();
  };
  expect([turn(100), turn(100), turn(-100), turn(-100), turn(-100), turn(-100)]).toEqual([0.5, 0.5, 0.8, 1.1, 1.4, 1.4]);
  input.fingers = 1;
  expect(turn(100)).toBe(1.4);
});

it('keeps the ground between two fingers where it is', () => {
  const { group, input, settle } = zoomedMap();
  const between = { x: 200, y: 100 };
  // Undoes the group's shift and scale; at first (200 + 1500) / 0.8 = 2125.
  const ground = () => (between.x - group.x) / group.scale.x;
  const before = ground();
  input.onPinch.dispatch(9, between);
  expect(settle()).toBe(1.1);
  expect(ground()).toBeCloseTo(before);
});
