/*
 * Checks how far Marks shifts a name through its pivot, with a stub camera at scale 1 whose free
 * area spans 100 to 1000 across and 80 to 530 down.
 */
import { expect, it, vi } from 'vitest';
import { Signal } from '../engine/Signal';
import type { MapCamera } from './MapCamera';
import { Marks } from './Marks';

vi.stubGlobal('navigator', { userAgent: 'Node.js' });
/**
 * A static import would be hoisted above the stub, so pixi.js is loaded here.
 */
const { Container, Rectangle } = await import('pixi.js');

it('keeps a mark clear of the bars for as long as its thing can be seen, and leaves one alone that is hidden', () => {
  const beyond = ({ y }: { y: number }) => Math.max(0, y - 640);
  const camera = { changed: new Signal(), free: new Rectangle(100, 80, 900, 450), scale: 1, beyond };
  const marks = new Marks(camera as unknown as MapCamera, new Container());
  const parent = new Container();
  const name = new Container({ parent, x: 500, y: 300, visible: false, boundsArea: new Rectangle(-50, -10, 100, 20) });
  // Negating a pivot of 0 gives -0, which toEqual tells from 0; Math.abs evens that out.
  const moved = () => [-name.pivot.x, -name.pivot.y].map(Math.abs);
  marks.add(name);
  expect(moved()).toEqual([0, 0]);

  name.visible = true;
  name.position.set(120, 70);
  camera.changed.dispatch();
  expect(moved()).toEqual([30, 20]);

  // Further from the buttons at the lower edge, which have marks of their own.
  name.position.set(500, 530);
  camera.changed.dispatch();
  // The name ends at 540, 50 below the limit of 530 - 40.
  expect(moved()).toEqual([0, 50]);

  // It goes with what it belongs to, and doesn't jump.
  const shifts = [640, 690, 740].map((y) => {
    parent.y = y;
    name.y = 540 - y;
    camera.changed.dispatch();
    return moved()[1];
  });
  // On the screen the name stays at 540, 60 too low; its parent is 0, 50 and 100 beyond the edge,
  // so shares of 1, 0.5 and 0 of that remain.
  expect(shifts).toEqual([60, 30, 0]);
});
