/*
 * Time and chance of the page are made up: hours take seconds, and the same seed repeats exactly.
 */
import { attempt } from '../src/engine/attempt';
import { seeded } from '../src/record/samples/seeded';

interface Timer {
  due: number;
  every?: number;
  run: () => void;
}

const noon = Date.UTC(2026, 2, 5, 12);
const RealDate = Date;
export const realNow = RealDate.now.bind(RealDate);

let now = noon;
/** What `performance.now` counts: time in which the device was awake. */
let awake = 0;
let lastId = 0;
const timers = new Map<number, Timer>();
let frames: ((time: number) => void)[] = [];
/** What takes real time, such as an answer of the game server. */
const outside = new Set<Promise<unknown>>();

class PageDate extends RealDate {
  static override now = () => now;
  constructor(...values: []) {
    super(...((values.length ? values : [now]) as []));
  }
}

const addTimer = (run: () => void, milliseconds = 0, every?: number) => {
  timers.set(++lastId, { due: now + milliseconds, every, run });
  return lastId;
};
const removeTimer = (id: number) => void timers.delete(id);

/** Takes the place of clocks, timers and dice. Not before everything is imported: whoever loads the modules needs real time. */
export function startTime(seed: number, at: number | 'goes on' = noon): void {
  if (at !== 'goes on') now = at;
  Object.assign(globalThis, {
    Date: PageDate,
    setTimeout: (run: () => void, milliseconds?: number) => addTimer(run, milliseconds),
    setInterval: (run: () => void, milliseconds = 0) => addTimer(run, milliseconds, Math.max(1, milliseconds)),
    clearTimeout: removeTimer,
    clearInterval: removeTimer,
  });
  performance.now = () => awake;
  Math.random = seeded(seed);
}

export const requestFrame = (run: (time: number) => void): number => frames.push(run);

export const countTimers = (): number => timers.size;

/** Time waits for it. */
export function waitOutside<Result>(work: Promise<Result>): Promise<Result> {
  outside.add(work);
  const end = () => outside.delete(work);
  work.then(end, end);
  return work;
}

/** What the page has asked for ends with it. */
export function clearTimers(): void {
  timers.clear();
  frames = [];
}

/** The device sleeps. */
export function sleep(milliseconds: number): void {
  now += milliseconds;
}

/** Sets the device's clock. */
export function setClock(to: number): void {
  const change = to - now;
  now = to;
  for (const timer of timers.values()) timer.due += change;
}

/** Moves the page on by one frame. A hidden page draws none. */
export async function runFrame(milliseconds: number, isSeen: boolean): Promise<void> {
  now += milliseconds;
  awake += milliseconds;
  const due = [...timers].filter(([, timer]) => timer.due <= now).sort(([, one], [, other]) => one.due - other.due);
  for (const [id, timer] of due) {
    if (!timers.has(id)) continue; // an earlier one has called it off
    if (timer.every) timer.due = now + timer.every;
    else timers.delete(id);
    attempt(timer.run);
  }
  if (isSeen) for (const run of frames.splice(0)) attempt(() => run(awake));
  // What was promised settles before the next frame.
  await new Promise(setImmediate);
  while (outside.size > 0) {
    await Promise.allSettled(outside);
    await new Promise(setImmediate);
  }
}
