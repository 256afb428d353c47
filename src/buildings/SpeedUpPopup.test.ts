/*
 * Checks that an open speed-up popup keeps its price in step with the construction.
 */
import { expect, it } from 'vitest';
import { newcomer, openGame } from '../../bench';
import { SpeedUpPopup } from './SpeedUpPopup';
import type { Work } from './Works';

it('asks in the morning for what is left of the work, and not for the evening before', async () => {
  const player = await openGame({ record: newcomer(), screen: 'map_build' });
  const work: Work = { id: 1, name: 'Castle', deed: 'construction', timeLeft: 100_000, finish() {} };
  player.game.works.addSite(() => [work]);
  new SpeedUpPopup(player.game, work);
  expect(player.sees('200')).toBe(true);
  // Ten hours take 36,000 seconds off the 100,000, so about 64,000 are left to pay for.
  await player.leave(10 * 3_600_000);
  await player.press('btn_use_rubies');
  expect(player.sees(/for 12\d rubies/)).toBe(true);
});
