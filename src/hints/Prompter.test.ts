import { expect, it, vi } from 'vitest';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';

vi.stubGlobal('navigator', { userAgent: 'Node.js' });
/**
 * Loaded only after the navigator is stubbed; a static import would run before it.
 */
const { Prompter } = await import('./Prompter');

it('hints once the player rests, and not while her mouse is on its way to something', () => {
  const hint = vi.fn();
  const active = { x: 0, y: 0 };
  const game = {
    clock: { passed: 1500 },
    input: { active, onDown: new Signal(), onWheel: new Signal() },
    attention: { isFree: () => true },
  } as unknown as Game;
  const prompter = new Prompter(game, 2000, hint);
  // Five updates of 1500 exceed the wait of 2000 by far, so only the movement holds the hint back.
  for (const x of [0, 10, 20, 30, 30]) {
    active.x = x;
    prompter.update();
  }
  expect(hint).not.toHaveBeenCalled();
  prompter.update();
  prompter.update();
  expect(hint).toHaveBeenCalledOnce();
});
