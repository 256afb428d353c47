import { expect, test, vi } from 'vitest';
import { lateRecord, newcomer, openGame, startServer } from '.';

// A busy machine takes its time to start the game server.
vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });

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

test('brings a player her game on another device', async () => {
  const server = await startServer();
  const phone = await openGame({ record: lateRecord(), kind: 'android', server, id: 'phone' });
  await phone.press('popup_facebook_btn_connect');
  await phone.until(() => phone.game.screens.key === 'map_build');
  const tablet = await openGame({ kind: 'android', server, id: 'tablet' });
  await tablet.press('popup_facebook_btn_connect');
  await tablet.press('popup_gamesync_btn_server');
  await tablet.press('pop_up_confirm_btn_yes');
  await tablet.until(() => tablet.game.screens.key === 'map_build');
  expect(tablet.game.config.stars).toBe(phone.game.config.stars);
  await server.stop();
});
