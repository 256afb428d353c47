import { expect, test } from 'vitest';
import { lateRecord, newcomer, openGame } from '.';

test('shows a new player the intro', async () => {
  const player = await openGame();
  expect(player.game.screens.key).toBe('cutscene_intro_video');
});

test('buys the first fountain on a small phone, and keeps it when the phone ends the game', async () => {
  const player = await openGame({ record: newcomer(), screen: 'map_build', kind: 'android', width: 844, height: 390 });
  await player.press('btn_map_shop_animation');
  await player.press('btn_buy_animation');
  await player.press('btn_build_animation');
  await player.until(() => player.sees(/^Great! Collect the butterflies/));
  const { coins, global } = player.game.config;
  await player.restart();
  expect(player.game.config.coins).toBe(coins);
  expect(player.game.config.global.buildings).toHaveLength(global.buildings.length);
});

test('lets a night pass, and is silent meanwhile', async () => {
  const player = await openGame({ record: { ...lateRecord(), energy: 10 }, screen: 'map_build', kind: 'ios' });
  expect(player.hears).not.toEqual([]);
  player.hide();
  expect(player.hears).toEqual([]);
  player.comeBack();
  await player.leave(8 * 3_600_000);
  expect(player.game.config.energy).toBeGreaterThan(100);
});
