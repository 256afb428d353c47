import { expect, it } from 'vitest';
import type { SaveHistory } from '../record';
import { chooseSave } from './saveChoice';

const save = (chapter: number, time: number, history?: SaveHistory) => ({ progress: { chapter, level: 1, percent: 0 }, time, history });
const withStars = (stars: number, { run }: { run: string }) => ({ ...save(3, 1, [{ run, saves: 1 }]), stars });
const phone = { run: 'phone', saves: 5 };
const tablet = { run: 'tablet', saves: 2 };

it.each<['local' | 'server', string, ReturnType<typeof save>, ReturnType<typeof save>]>([
  ['local', 'goes on from the other', save(1, 9, [phone, tablet]), save(1, 9, [phone])],
  ['server', 'goes on from the other, though it is less far', save(2, 9, [phone]), save(1, 1, [phone, tablet])],
  ['local', 'is further, when both went on', save(2, 1, [phone]), save(1, 9, [tablet])],
  ['local', 'has won more stars, when both have come to the end', withStars(120, phone), withStars(97, tablet)],
  ['server', 'came first, when both went on equally far', save(1, 9, [phone]), save(1, 1, [tablet])],
  ['local', 'is further, though older', save(2, 1), save(1, 9)],
  ['server', 'is newer and as far', save(1, 1), save(1, 9)],
  ['local', 'is newer and as far', save(1, 9), save(1, 1)],
])('takes the %s save that %s', (choice, _, local, server) => {
  expect(chooseSave(local, { ...server, isPriority: false })).toBe(choice);
  expect(chooseSave(local, { ...server, isPriority: true })).toBe('server');
});
