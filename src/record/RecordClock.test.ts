/*
 * Checks which seconds the record clock reports, on a faked system time. Each test gets a new
 * clock and collects in `passed` what it announces, so both the amounts and the number of reports
 * are compared.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { RecordClock } from './RecordClock';

const start = 1_800_000_000;
let clock: RecordClock;
let passed: number[];

beforeEach(() => {
  vi.useFakeTimers({ now: 1000 * start });
  passed = [];
  clock = new RecordClock();
  clock.passed.add((seconds) => passed.push(seconds));
  // Vitest runs the returned function after each test, which gives the real timers back.
  return () => void vi.useRealTimers();
});

const wait = (seconds: number) => vi.setSystemTime(Date.now() + 1000 * seconds);

it('tells the whole absence at once and then what passes, and nothing twice', () => {
  clock.settle();
  clock.takeUp({ save_time: start - 3600 });
  expect([passed, clock.away]).toEqual([[3600], 3600]);
  wait(1);
  clock.settle();
  clock.settle();
  wait(600);
  clock.comeBack();
  expect([passed, clock.away]).toEqual([[3600, 1, 600], 600]);
});

it('gives a new player the time in which her energy becomes full', () => {
  clock.takeUp({});
  expect(passed).toEqual([6000]);
});

// The save lies an hour ahead, then the time jumps back another hour; neither is reported, and the
// 5 seconds after that count as usual.
it('a clock that was set back neither gives nor takes', () => {
  clock.takeUp({ save_time: start + 3600 });
  wait(-3600);
  clock.settle();
  wait(5);
  clock.settle();
  expect([passed, clock.away]).toEqual([[5], 0]);
});
