/*
 * Plays a newcomer's first purchase on a small touch screen, from the shop button to the first
 * butterflies. Both tests share openShop and differ in what the finger does next.
 */
import { expect, it } from 'vitest';
import { newcomer, openGame } from '../../bench';

const buy = 'btn_buy_animation';
const butterflies = 'butterfly_building';
const lesson = /Collect the butterflies/;

const openShop = async () => {
  const player = await openGame({ record: newcomer(), screen: 'map_build', kind: 'android', width: 844, height: 390 });
  await player.press('btn_map_shop_animation');
  return player;
};

// The drag starts on the buy button itself and ends 300 to its left. The button must still be
// there to press afterwards.
it('keeps the fountain under the finger that swipes over its button, as one does to see the other cards', async () => {
  const player = await openShop();
  const { x, y } = await player.find(buy);
  await player.drag({ x, y }, { x: x - 100, y }, { x: x - 300, y });
  await player.pass(1000);
  await player.press(buy);
  await player.press('btn_build_animation');
});

// Twenty moves 100 ms apart keep the finger busy for two seconds while the butterflies become due.
it('shows the first butterflies only to a player whose finger rests, and where they are by then', async () => {
  const player = await openShop();
  await player.press(buy);
  await player.press('btn_build_animation');
  await player.pass(200);
  player.touch('pointerdown', { x: 900, y: 300 });
  for (let x = 900; x > 100; x -= 40) {
    player.touch('pointermove', { x, y: 300 });
    await player.pass(100);
  }
  // Holding still isn't enough: the lesson waits for pointerup.
  await player.pass(3000);
  expect(player.sees(lesson)).toBe(false);
  player.touch('pointerup', { x: 100, y: 300 });
  await player.until(() => player.sees(lesson));
  await player.press(butterflies);
  await player.pass(500);
  expect(player.game.config.global.first_butterflies).toBe(true);
  expect(player.sees(lesson)).toBe(false);
});
