import { expect, it } from 'vitest';
import type { SaveHistory } from '../record';
import { type Choice, chooseSave } from './saveChoice';

const save = (chapter: number, time: number, history?: SaveHistory) => ({ progress: { chapter, level: 1, percent: 0 }, time, history });
const withStars = (stars: number, { run }: { run: string }) => ({ ...save(3, 1, [{ run, saves: 1 }]), stars });
const phone = { run: 'phone', saves: 5 };
const tablet = { run: 'tablet', saves: 2 };

it.each<[Choice, string, ReturnType<typeof save>, ReturnType<typeof save>]>([
  [{ kept: 'local' }, 'goes on from the other', save(1, 9, [phone, tablet]), save(1, 9, [phone])],
  [{ kept: 'server' }, 'goes on from the other, though it is less far', save(2, 9, [phone]), save(1, 1, [phone, tablet])],
  [{ kept: 'local' }, 'is at hand, when neither device was played', save(1, 1, [phone]), save(1, 9, [phone])],
  [{ kept: 'server' }, 'is the only one', save(1, 9, []), save(1, 1, [phone])],
  [{ kept: 'local', lost: 'server' }, 'is further, when both were played', save(2, 1, [phone]), save(1, 9, [tablet])],
  [{ kept: 'local', lost: 'server' }, 'has won more stars, when both have come to the end', withStars(120, phone), withStars(97, tablet)],
  [{ kept: 'server', lost: 'local' }, 'came first, when both were played equally far', save(1, 9, [phone]), save(1, 1, [tablet])],
  [{ kept: 'local' }, 'is further, though older', save(2, 1), save(1, 9)],
  [{ kept: 'server' }, 'is newer and as far', save(1, 1), save(1, 9)],
  [{ kept: 'local' }, 'is newer and as far', save(1, 9), save(1, 1)],
])('takes the save that %j: it %s', (choice, _, local, server) => {
  expect(chooseSave(local, { ...server, isPriority: false })).toEqual(choice);
});

it("leaves it to her where she has chosen the server's without knowing of what she has done here", () => {
  expect(chooseSave(save(2, 9, [phone]), { ...save(1, 9, [tablet]), isPriority: true })).toEqual({ kept: 'askHer' });
  expect(chooseSave(save(2, 9, [phone]), { ...save(1, 9, [phone, tablet]), isPriority: true })).toEqual({ kept: 'server' });
});
