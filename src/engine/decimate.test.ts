/*
 * Checks the order in which decimate destroys display objects, and which properties deepClean
 * spares.
 */
import { expect, it, vi } from 'vitest';
import { decimate, deepClean } from './decimate';

// Static imports run before this statement, so PixiJS is imported dynamically below to find the
// stub in place.
vi.stubGlobal('navigator', { userAgent: 'Node.js' });
const { Container } = await import('pixi.js');

it('destroys the children of an object from the last to the first, with all below them', () => {
  const parent = new Container();
  const children = ['first', 'second', 'third'].map((label) => parent.addChild(new Container({ label })));
  const grandchild = children[1]!.addChild(new Container({ label: 'below' }));
  const gone: string[] = [];
  // The listeners go on before anything is destroyed; the grandchild reports right after its own
  // parent, ahead of "first".
  for (const node of [...children, grandchild]) node.once('destroyed', ({ label }) => gone.push(label));
  decimate(parent.children);
  expect([gone, parent.children, grandchild.destroyed]).toEqual([['third', 'second', 'below', 'first'], [], true]);
  decimate(undefined);
});

it('lets go of all that can be destroyed, but not of the game and the parent', () => {
  const destroy = vi.fn();
  // The game and the parent are spared by name, the title because a string has no destroy. Only
  // the button is destroyed and deleted.
  const holder = { game: { destroy }, parent: { destroy }, button: { destroy }, title: 'Shop' };
  deepClean(holder);
  expect(destroy).toHaveBeenCalledTimes(1);
  expect(Object.keys(holder)).toEqual(['game', 'parent', 'title']);
});
