/*
 * Takes a player with 20 energy through three ways of getting it back: an advert, an hour in the
 * background, and an hour in which the game itself was ended. Each stage builds on the energy the
 * one before has left, so their order matters. Hours pass by shifting the page's clock, not by
 * waiting.
 */
import { expect, inject, test, vi } from 'vitest';
import type { ChapterRecord } from '../../src/record';
import { useBrowser } from '../browser';
import { PlayedDevice } from '../startup/PlayedDevice';

vi.setConfig({ testTimeout: 300_000 });

const browser = useBrowser();

test('a player without energy gets it back for an advert and with time, wherever she leaves the game', async () => {
  const context = await browser.newContext();
  context.setDefaultTimeout(90_000);
  // The phone's clock goes on while she is elsewhere.
  await context.addInitScript(() => {
    // The bound original has to be kept first, or the new function would call itself without end.
    // Before any hours are stored, Number(null) gives 0 and the clock is right.
    const now = Date.now.bind(Date);
    Date.now = () => now() + Number(localStorage.getItem('hours elsewhere')) * 3_600_000;
  });
  const phone = new PlayedDevice(context, inject('address'), inject('address'));
  const spendHours = (hours: number) => phone.page.evaluate((hours) => localStorage.setItem('hours elsewhere', String(hours)), hours);
  const leave = () => phone.page.evaluate(() => (window.game!.shell.app as unknown as { goToBackground(): void }).goToBackground());
  /** In steps of ten: some points come while the test runs. */
  const energy = () => phone.page.evaluate(() => Math.floor(window.game!.config.energy / 10) * 10);

  await phone.begin();
  await phone.reach('cutscene_intro_video');
  await phone.page.evaluate(() => {
    const game = window.game!;
    const { config } = game;
    Object.assign((config.global.chapters[1] as ChapterRecord).levels[1], { progress: 0.5 });
    Object.assign(config.global, { dog_found: true, time_leaving_game: Math.floor(Date.now() / 1000) });
    config.energy = 20;
    game.first_hog_completed = true;
    game.assetsPackage = 'scene_select';
    game.screens.start('assetsLoading');
  });
  await phone.reach('level_select');
  await phone.page.waitForFunction(() => window.game!.screen!.getComponent('gui_top')?.energy_bar && !window.game!.input.isLocked);
  const playButton = [450, 565] as const;
  await phone.page.mouse.click(...playButton);
  await phone.press('btn_watch_ad_animated');
  await phone.page.getByRole('button', { name: 'Continue' }).click();
  await phone.press('btn_claim_reward');
  await expect.poll(energy).toBe(90);

  await leave();
  await spendHours(1);
  await phone.page.getByRole('button', { name: 'Back to the game' }).click();
  expect(await energy()).toBe(150);

  // The system ends the game while it is in the background.
  await leave();
  // The stored hours count from the start and are not added up: 2 after 1 is one more hour. Local
  // storage outlives the restart, so 150 becomes 210, again 60 for the hour.
  await spendHours(2);
  await phone.restart();
  await phone.reach('level_select');
  expect(await energy()).toBe(210);
  await context.close();
});
