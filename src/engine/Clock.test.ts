/*
 * Drives a Clock by hand with update, so the tests need no real waiting. Callbacks write into a
 * list, a counter or a flag, which then shows what ran.
 */
import { expect, test } from 'vitest';
import { Clock } from './Clock';

test('timers run when they are due, in that order, also after a long frame', () => {
  const clock = new Clock();
  const ran: string[] = [];
  clock.after(250, () => ran.push('once'));
  const beat = clock.every(100, () => {
    ran.push(`beat ${ran.length}`);
    if (ran.length === 4) beat.stop();
  });
  clock.update(90);
  expect(ran).toEqual([]);
  // All is late in this one frame: the beats of 100, 200 and 300 run around the timer of 250, and
  // the fourth entry stops them.
  clock.update(5000);
  expect(ran).toEqual(['beat 0', 'beat 1', 'once', 'beat 3']);
});

test('a tween follows its easing, goes back and ends; one whose target is gone ends silently', () => {
  const clock = new Clock();
  const ball = { x: 0, scale: { x: 1, y: 1 } };
  const gone = { x: 0, destroyed: false };
  let ended = 0;
  const onEnd = () => {
    ended += 1;
  };
  clock.tween(ball, { x: 100, scale: { x: 2 } }, 100, { ease: 'Quadratic.In', yoyo: true, repeat: 1, onEnd });
  clock.tween(gone, { x: 100 }, 100, { onEnd });
  clock.update(50);
  // Half the time, squared, is a quarter of the way: 25 of 100, and 1.25 between 1 and 2.
  expect(ball).toEqual({ x: 25, scale: { x: 1.25, y: 1 } });
  gone.destroyed = true;
  clock.update(50);
  clock.update(100);
  expect(ball.x).toBe(0);
  expect([gone.x, ended]).toEqual([50, 1]);
});

test('a tween that is stopped at its last step does not end', () => {
  const clock = new Clock();
  let ended = false;
  const onEnd = () => {
    ended = true;
  };
  // onUpdate runs before the end is told, so stop takes the tween off the clock in time.
  const tween = clock.tween({ x: 0 }, { x: 100 }, 100, { onUpdate: () => tween.stop(), onEnd });
  clock.update(100);
  expect(ended).toBe(false);
});

test('clearing ends all that runs, also what a running timer has just started', () => {
  const clock = new Clock();
  let runs = 0;
  clock.every(10, () => {
    runs += 1;
    // Due at once, it would still run in this same update if clear did not end it.
    clock.after(0, () => {
      runs += 100;
    });
    clock.clear();
  });
  clock.update(100);
  clock.update(100);
  expect(runs).toBe(1);
});
