/*
 * Sends the player to a game while she is in the hall, puts a card in its way, and checks that the
 * game waits until the card is closed.
 */
import { expect, it } from 'vitest';
import { lateRecord, openGame } from '../../bench';
import { go } from '../loading/go';
import { tell } from '../ui/popUps/tell';

it('opens the game that she came for when nothing else is open: over a card its bubbles would stand still', async () => {
  const player = await openGame({ record: lateRecord(), screen: 'funhouse' });
  go(player.game, 'funhouse', { open: 'game', id: 7 });
  await player.pass(800);
  // The hall waits 1000 milliseconds before it asks for its turn. The card comes at 800, so it is
  // already open by then, and at 1800 the game must still be held back.
  tell(player.game, 'News');
  await player.pass(1000);
  expect(player.sees('bubbleshooter_bg')).toBe(false);
  await player.press('News');
  for (const _ of ['ends the lesson in aiming', 'shoots']) await player.press('bubbleshooter_bg');
  await player.until(() => player.hears.includes('bubbleshooter_stick'));
});
