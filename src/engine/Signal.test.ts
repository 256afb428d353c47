/*
 * Checks which listeners a `Signal` calls, and in what order, when they are added twice, changed
 * during a dispatch or tied to an object that goes.
 */
import { EventEmitter } from 'node:events';
import { expect, test, vi } from 'vitest';
import { Signal } from './Signal';

test('listeners run in order, once for each function and owner', () => {
  const signal = new Signal<[string]>();
  const heard: string[] = [];
  // No arrow function, since `this` has to be the owner given to `add`.
  const listen = function (this: unknown, word: string) {
    heard.push(`${this ?? 'nobody'}: ${word}`);
  };
  signal.add(listen, 'one');
  signal.add(listen, 'two');
  signal.add(listen, 'one');
  signal.addOnce(listen);
  signal.dispatch('hello');
  signal.remove(listen, 'one');
  signal.dispatch('bye');
  expect(heard).toEqual(['one: hello', 'two: hello', 'nobody: hello', 'two: bye']);
});

test('a listener may dispatch, add and remove while the signal is dispatched', () => {
  const signal = new Signal<[number]>();
  const heard: string[] = [];
  const late = () => heard.push('late');
  const removed = () => heard.push('removed');
  signal.addOnce((depth) => {
    heard.push(`first ${depth}`);
    signal.remove(removed);
    signal.add(late);
    // The once-listener must be gone before it is called, or this would recurse endlessly. The
    // inner dispatch reaches `late`; the outer one, already under way, skips both `late` and
    // `removed`.
    signal.dispatch(depth + 1);
  });
  signal.add(removed);
  signal.add((depth) => heard.push(`last ${depth}`));
  signal.dispatch(1);
  expect(heard).toEqual(['first 1', 'last 2', 'late', 'last 1']);
});

test('a display object that is gone hears nothing more', () => {
  const signal = new Signal();
  // Emitting `destroyed` is all the signal needs from a display object here.
  const node = new EventEmitter();
  const hear = vi.fn();
  signal.addUntilGone(hear, node);
  signal.dispatch();
  node.emit('destroyed');
  signal.dispatch();
  expect(hear).toHaveBeenCalledOnce();
  expect(signal.isHeard).toBe(false);
});
