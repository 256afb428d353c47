/*
 * Checks which of several pressables findPressed picks when all of them cover the same spot. The
 * squares are equal and the pointer is inside each, so only priority and the container they stand
 * in can decide.
 */
import { expect, it, vi } from 'vitest';

// PixiJS asks for the browser's name as soon as it is loaded.
vi.stubGlobal('navigator', { userAgent: 'Node.js' });
/**
 * Static imports would run before the stub above, so these modules are loaded dynamically after
 * it.
 */
const { Container, Rectangle } = await import('pixi.js');
const { findPressed } = await import('./hitTest');
const { Pointer } = await import('./Pointer');
const { pressable } = await import('./Pressable');

it('presses what lies in front of the world before what stands in it, unless that is raised above a veil', () => {
  // The label matters: isShown accepts only what hangs below a container labelled 'stage', and
  // without it nothing here could be pressed.
  const stage = new Container({ label: 'stage' });
  const [world, front] = [stage.addChild(new Container()), stage.addChild(new Container())];
  const add = (parent: typeof stage, priority: number) =>
    pressable(parent.addChild(new Container()), { priority, area: new Rectangle(0, 0, 100, 100) });
  const [door, building] = [add(front, 0), add(world, 101)];
  const finger = Object.assign(new Pointer(0), { x: 50, y: 50 });
  // Priority 101 is not above 110, so the building stays on the level of the world and loses to
  // the door in front, though the door has priority 0.
  expect(findPressed([building, door], finger, front)).toBe(door);
  const veil = add(front, 130);
  // Now 131 and the veil's 130 are both above 110 and share the highest level, where the larger
  // priority wins.
  building.priority = 131;
  expect(findPressed([building, door, veil], finger, front)).toBe(building);
});
