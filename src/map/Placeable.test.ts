/*
 * Runs a Placeable through select, drag and deselect with a real Selection and a stub map, then
 * lets the finger go late.
 */
import { expect, it, vi } from 'vitest';
import { Pointer } from '../engine/input/Pointer';
import { pressable } from '../engine/input/Pressable';
import type { MapView } from './MapView';
import { Selection } from './Selection';

vi.stubGlobal('navigator', { userAgent: 'Node.js' });
vi.spyOn(console, 'warn').mockReturnValue();
const { Group } = await import('../engine/Group');
const { Placeable } = await import('./Placeable');

class Bench extends Placeable {
  readonly title = 'Bench';
  readonly price = 10;
  readonly status = 'built';
  build(): void {}
  remove(): void {}
}

it('is put down when it is deselected in the hand, so that the map can be moved again', () => {
  const selection = new Selection();
  const map = {
    camera: { isHeld: false },
    layers: { buildings: new Group(), placing: new Group() },
    size: { width: 6000, height: 2000 },
    selection,
    // No obstacles means that every place is free, so the bench keeps the spot where it comes
    // down.
    obstacles: () => [],
    occupy() {},
    onTap: pressable,
  } as unknown as MapView;
  const bench = new Bench(map, 'bench', { x: 100, y: 100, footprint: [] });
  const buttons: unknown[] = [];
  selection.changed.add((item) => buttons.push(item));
  // Only a put-down is recorded here, so the list ends with the bench or with the latest
  // selection.
  selection.dragged.add((item, isInHand) => isInHand || buttons.push(item));
  selection.select(bench);
  const finger = new Pointer(1);
  pressable(bench.picture).onDragStart.dispatch(finger);
  bench.x = 300;
  expect(map.camera.isHeld).toBe(true);

  // Deselecting puts the bench down first, which records it, and only then does `changed` add
  // null.
  selection.select(null);
  expect([map.camera.isHeld, bench.spot]).toEqual([false, { x: 300, y: 100 }]);
  // The bench has left the hand already, so this must not dispatch `dragged` again: that would put
  // the bench after null.
  pressable(bench.picture).onUp.dispatch(finger, true);
  expect(buttons.at(-1)).toBe(null);
});
