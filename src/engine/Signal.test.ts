import { expect, test } from 'vitest';
import { Signal } from './Signal';

test('listeners run in order, once for each function and owner', () => {
  const signal = new Signal<[string]>();
  const heard: string[] = [];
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
    signal.dispatch(depth + 1);
  });
  signal.add(removed);
  signal.add((depth) => heard.push(`last ${depth}`));
  signal.dispatch(1);
  expect(heard).toEqual(['first 1', 'last 2', 'late', 'last 1']);
});
