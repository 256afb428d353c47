import type { Page } from 'playwright-core';
import { expect, inject, test, vi } from 'vitest';
import type { ScreenKey } from '../../src/Game';
import type { LevelRecord } from '../../src/record';
import { useBrowser } from '../browser';
import { hurry } from '../hurry';

vi.setConfig({ testTimeout: 300_000 });

const browser = useBrowser();

const isOpen = (page: Page, screen: ScreenKey) =>
  page.waitForFunction((key) => window.game?.screens?.key === key && !window.game.load.isLoading, screen);

test('a new player hears how it all began and comes into the first scene', async () => {
  const page = await browser.newPage();
  await page.goto(inject('address'));
  await isOpen(page, 'cutscene_intro_video');
  await hurry(page);
  // The title picture, then Next until the last clip is over.
  while ((await page.evaluate(() => window.game!.screens.key)) === 'cutscene_intro_video') {
    await page.mouse.click(569, 200);
    await page.mouse.click(1070, 610);
    await page.waitForTimeout(50);
  }
  await isOpen(page, 'chapter1_level1');
  await page.waitForFunction(() => window.game!.popUps.isOpen && !window.game!.input.isLocked);
  // Four lines are spoken, and the last tap ends them.
  for (let tap = 0; tap < 4; tap += 1) await page.mouse.click(569, 300);
  const talk = await page.evaluate(() => {
    const { config, popUps } = window.game!;
    return { heard: config.global.ch1_lvl1_data?.conversation_counter, isOver: !popUps.isOpen };
  });
  expect(talk).toEqual({ heard: 4, isOver: true });
  await page.close();
});

/** The player comes out of a scene with all that there was to find until here, and with butterflies from her valley. */
const solve = (page: Page, chapter: number, level: number) =>
  page.evaluate(
    ([chapter, level]) => {
      const game = window.game!;
      const { config } = game;
      const { global } = config;
      const scenes = global.chapters.flatMap((one) => (one ? one.levels.slice(1) : [])) as LevelRecord[];
      for (const scene of scenes.slice(0, 6 * (chapter! - 1) + level!)) {
        Object.assign(scene, { progress: 1, completed: true, locked: false });
        for (const clue of scene.clues) clue.found = true;
      }
      Object.assign(config, { butterflies: 30 });
      Object.assign(global, { dog_found: true, selected_chapter: level === 6 ? chapter! + 1 : chapter, selected_level: level });
      game.first_hog_completed = true;
      game.saveGameManager.saveGame();
      game.screens.start('level_select');
    },
    [chapter, level],
  );

const player = (page: Page) =>
  page.evaluate(() => {
    const { butterflies, energy, global } = window.game!.config;
    const open = global.chapters.flatMap((chapter) => (chapter ? chapter.levels : [])).filter((level) => level && !level.locked);
    return { butterflies, energy, open: open.length, place: [global.selected_chapter, global.selected_level] };
  });

test('scene by scene the story leads into its second chapter, whenever the game is closed', async () => {
  const page = await browser.newPage();
  const start = async () => {
    await page.goto(inject('address'));
    await page.waitForFunction(() => ['cutscene_intro_video', 'level_select'].includes(window.game?.screens?.key ?? ''));
    await hurry(page);
  };
  await start();
  for (const [chapter, level, next, price] of [
    [1, 1, [1, 2], 15],
    [1, 6, [2, 1], 20],
    [2, 1, [2, 2], 20],
  ] as const) {
    await solve(page, chapter, level);
    await isOpen(page, 'level_select');
    await page.waitForFunction((left) => window.game!.config.butterflies === left, 30 - price);
    const opened = { open: 6 * (chapter - 1) + level + 1, butterflies: 30 - price, place: next };
    expect(await player(page)).toMatchObject(opened);

    // Closed while the scene still opens before her eyes.
    await start();
    expect(await player(page)).toMatchObject(opened);
    await page.waitForFunction(() => !window.game!.input.isLocked);
    const { energy } = await player(page);
    const button = await page.evaluate((level) => {
      const { cards } = window.game!.screen as unknown as { cards: { card(level: number): { button: { x: number; y: number } } } };
      return cards.card(level).button;
    }, next[1]);
    await page.mouse.click(button.x, button.y);
    await isOpen(page, 'chapter1_level1');
    // Some of it may have come back meanwhile.
    expect(energy - (await player(page)).energy).toBeGreaterThan(25);
    expect((await player(page)).place).toEqual(next);
  }
  await page.close();
});

test('a player without butterflies is led to the valley, and what she earns there opens the next scene', async () => {
  const page = await browser.newPage();
  await page.goto(inject('address'));
  await isOpen(page, 'cutscene_intro_video');
  await hurry(page);
  await solve(page, 1, 4);
  await page.evaluate(() => {
    const { config, screens } = window.game!;
    Object.assign(config, { intro_played: true, butterflies: 0 });
    config.global.temp_new_unlocked_scene = 5;
    // Other news has to wait.
    config.popUpRateUsShown.firstTimeFinishChapter = true;
    screens.start('level_select');
  });
  await isOpen(page, 'level_select');
  const decorate = [569, 487] as const;
  while ((await page.evaluate(() => window.game!.screens.key)) !== 'map_build') {
    await page.mouse.click(...decorate);
    await page.waitForTimeout(100);
  }
  await isOpen(page, 'map_build');
  await page.evaluate(() => {
    const { purse, screens } = window.game!;
    purse.earn({ butterflies: 30 });
    screens.start('level_select');
  });
  await page.waitForFunction(() => window.game!.config.butterflies === 15);
  expect(await player(page)).toMatchObject({ open: 5, place: [1, 5] });
  await page.close();
});
