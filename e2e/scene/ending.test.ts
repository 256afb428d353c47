/*
 * Plays the first scene of the first chapter to its end under three conditions: over and over
 * until it is complete, with fixed gifts and an early exit, and with a storage that refuses to
 * save. Each test enters through enterYard, ends a search with solve, and then clicks fixed points
 * of the screen in a polling loop until the game has reached the state it wants. The outcome is
 * read from the live config or from the saved one.
 */
import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import type { ChapterRecord, LevelRecord } from '../../src/record';
import { begin } from '../arrival';
import { useBrowser } from '../browser';
import { hurry } from '../hurry';

// A scene is played until it is complete.
vi.setConfig({ testTimeout: 300_000 });

const browser = useBrowser();

/** Opens the yard for a new player who has heard all that is said before a search. */
async function enterYard(page: Page): Promise<void> {
  await begin(page);
  await page.evaluate(() => {
    const game = window.game!;
    const { global } = game.config;
    Object.assign(global, { selected_chapter: 1, selected_level: 1, selected_scene_to_play: 'chapter1_level1' });
    Object.assign(global.firstLevelConversation, { firstConvPassed: true, secondConvPassed: true });
    ((global.chapters[1] as ChapterRecord).levels[1] as LevelRecord).conversation.passed = true;
    game.screens.start('chapter1_level1');
  });
  await hurry(page);
}

/** Finds six things and, when there is one, the clue. */
async function solve(page: Page): Promise<void> {
  // Until the timer runs, the finds below would go to a scene that is not ready, or to the last
  // play, which is already completed.
  await page.waitForFunction(isSearching);
  await page.evaluate(() => {
    const game = window.game!;
    const scene = game.screen!.getComponent('hog_sets')!;
    for (let find = 0; find < 6; find += 1) game.onItemFound.dispatch();
    // The flags are set before completed() so that they are in place when the scene ends. A scene
    // without a clue leaves them alone.
    if (scene.clue) Object.assign(game.config.global, { some_clue_found: true, dog_found_temp: true });
    scene.completed();
  });
}

/**
 * Playwright sends this function to the page as text, so it may use only window and its own
 * locals. The screen key is checked first because other screens need not have this component.
 */
const isSearching = () => {
  const { screens, screen } = window.game!;
  const scene = screens.key === 'chapter1_level1' && screen!.getComponent('hog_sets');
  return scene && !scene.completedScene && scene.levelTimer.getSeconds() > 0;
};

const record = (page: Page) =>
  page.evaluate(() => {
    const { config } = window.game!;
    const { clues, progress, your_best } = (config.global.chapters[1] as ChapterRecord).levels[1] as LevelRecord;
    return { stars: config.stars, energy: config.energy, progress, your_best, clues: clues.filter(({ found }) => found).length };
  });

test('a new player plays the yard again and again until it is complete', async () => {
  const page = await browser.newPage();
  await enterYard(page);
  let plays = 0;
  for (let before = await record(page); before.progress < 1; plays += 1) {
    await solve(page);
    // The way through pop-ups, gifts and on: the middle of the screen and the button below it.
    const isOver = () => window.game!.screens.key === 'level_select';
    // Two outcomes end the clicking: a new search has begun, or the game has gone to the level
    // selection. Both are asked before each round, so that no click falls into a search that is
    // already running.
    while (!(await page.evaluate(isSearching)) && !(await page.evaluate(isOver))) {
      await page.mouse.click(569, 558);
      await page.mouse.click(569, 382);
      await page.waitForTimeout(50);
    }
    const after = await record(page);
    // A play may add one of three fixed amounts or just what is left: from 0.95 the last play may
    // add 0.05.
    expect([0.25, 0.27, 0.08, 1 - before.progress]).toContainEqual(expect.closeTo(after.progress - before.progress, 5));
    // One star for each full fifth: 0.52 gives floor(2.601), which is 2. The 0.001 keeps a sum
    // such as 0.25 + 0.27 + 0.08 from losing its third star to rounding.
    expect(after.stars).toBe(Math.floor(after.progress * 5 + 0.001));
    expect(after.clues).toBe(after.progress > 0.6 ? 2 : 1);
    // Six finds in a row, each worth more than the one before, and three full bonuses.
    expect(after.your_best).toBe(2550);
    before = after;
  }
  expect(plays).toBeLessThanOrEqual(6);
  // Read from the storage and not from the live config, so that the last star must have been saved
  // too.
  const saved = await page.evaluate(() => window.game!.game_storage.get<{ stars: number }>('game_config')?.stars);
  expect(saved).toBe(5);
  await page.close();
});

test('who leaves as soon as she can keeps all that she was given', async () => {
  const page = await browser.newPage();
  await enterYard(page);
  await page.waitForFunction(isSearching);
  await page.evaluate(() => {
    const game = window.game!;
    Object.assign(game.config, { stars: 40, entered_map_once: true, coins: 100, energy: 300 });
    game.config.global.energy_while_inactive = 0;
    // The draw is fixed so that the sums are known: 100 + 7 coins and 300 + 5 energy give the 107
    // and 305 expected below.
    game.rewards.draw = () => [
      { name: 'coins', value: 7 },
      { name: 'energy', value: 5 },
    ];
    game.show.funHouseReminder = (onClose) => onClose(true);
  });
  await solve(page);
  while ((await page.evaluate(() => window.game!.screens.key)) === 'chapter1_level1') {
    await page.mouse.click(569, 382);
    await page.waitForTimeout(50);
  }
  // The save is read as soon as the screen has changed, so the gifts must have been stored by
  // then.
  const kept = await page.evaluate(() => {
    const saved = window.game!.game_storage.get<{ coins: number; energy: number }>('game_config');
    return [saved?.coins, saved?.energy];
  });
  expect(kept).toEqual([107, 305]);
  await page.close();
});

test('who plays on a device that takes no saves hears of it before she goes on', async () => {
  const page = await browser.newPage();
  await enterYard(page);
  await page.evaluate(() => {
    // Replaced on the prototype, this fails for each storage object of the page, but only after
    // the yard has been entered.
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded.');
    };
  });
  await solve(page);
  const isTold = () => {
    type Node = { children: readonly Node[]; texture?: { label?: string } };
    const shows = (node: Node): boolean => node.texture?.label === 'pop_up_notification_popup' || node.children.some(shows);
    return shows(window.game!.hud);
  };
  while (!(await page.evaluate(isTold))) {
    // Checked in each round, this makes the order count: no new search may begin before the
    // notification has been shown.
    expect(await page.evaluate(isSearching)).toBe(false);
    await page.mouse.click(569, 558);
    await page.waitForTimeout(50);
  }
  await page.mouse.click(569, 320);
  await page.waitForFunction(isSearching);
  await page.close();
});
