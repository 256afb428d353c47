/*
 * Runs a `Sequencer` on a hand-made screen whose components only write to a shared log, so the
 * order of the log is what is checked.
 */
import { expect, it } from 'vitest';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { Sequencer } from './Sequencer';

it('starts one component after another, anew at each visit, and leaves after the last', () => {
  const log: string[] = [];
  const components: Record<string, object> = {
    hog_sets: { startComponent: () => log.push('scene') },
    popup_end_level: { startComponent: () => log.push('rewards') },
    transition: { fadeIn: (key: string) => log.push(`to ${key}`) },
  };
  const screen = { scope: { nextState: 'level_select' }, getComponent: (key: string) => components[key] };
  const game = { screen, onPlaySequence: new Signal<[unknown]>() };
  const sequencer = new Sequencer('hog_sets', 'popup_end_level');
  sequencer.game = game as unknown as Game;

  sequencer.preload();
  game.onPlaySequence.dispatch(undefined);
  sequencer.preload();
  // The first dispatch starts the rewards, and leaving adds one entry. Whatever is dispatched
  // after that must add nothing, because `play` takes itself off the signal when it leaves.
  for (let times = 0; times < 3; times += 1) game.onPlaySequence.dispatch(undefined);
  expect(log).toEqual(['scene', 'rewards', 'scene', 'rewards', 'to level_select']);
});
