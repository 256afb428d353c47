/*
 * Plays three of the fun house's small games with real mouse events in a page that is loaded once
 * and shared by the tests. Before each test the game records are set back; `open` then starts a
 * game by its id and keeps it as `window.play`, so that later calls into the page can read its
 * board. The game reports its end through `window.notes`, which `isGone` waits for. A test has to
 * close what it opened, or the setup of the next one throws.
 */
import type { PointData } from 'pixi.js';
import type { Page } from 'playwright-core';
import { beforeAll, beforeEach, expect, inject, test } from 'vitest';
import shipped from '../../content/popUpFunHouseReminder/fun_house_config.json';
import type { BubbleShooter } from '../../src/funhouse/games/bubbles/BubbleShooter';
import type { Mahjong } from '../../src/funhouse/games/mahjong/Mahjong';
import type { FindWords } from '../../src/funhouse/games/words/FindWords';
import { useBrowser } from '../browser';
import { Hand } from '../Hand';

/**
 * The keys serve twice: as the id given to `openGame` and as the index of the game's record in
 * `fun_house_games`.
 */
interface Games {
  3: Mahjong;
  6: FindWords;
  7: BubbleShooter;
}

declare global {
  interface Window {
    modules: typeof import('../../src/loading/sets') & typeof import('../../src/funhouse/games/openGame');
    /** The small game that is open. */
    play?: unknown;
  }
}

const browser = useBrowser();
let page: Page;

beforeAll(async () => {
  page = await browser.newPage();
  await page.goto(`${inject('address')}?gallery`);
  // The setup below adds to the same loader, so it waits until that is idle.
  await page.waitForFunction(() => window.kit && window.game?.cache.has('rubies_buy_card_5') && !window.game.load.isLoading);
  // The imports are put together as text for the browser to run. Inside the template the array
  // joins with a comma, which gives
  // `[import('/src/loading/sets/index.ts'),import('/src/funhouse/games/openGame.ts')]`.
  const modules = ['loading/sets/index.ts', 'funhouse/games/openGame.ts'].map((path) => `import('/src/${path}')`);
  await page.evaluate(`Promise.all([${modules}]).then((modules) => { window.modules = Object.assign({}, ...modules); })`);
  await page.evaluate(() => {
    const { load } = window.game!;
    load.add(window.modules.assetSets.funHouse);
    return load.start();
  });
});

/** The doors are open and the lessons known. */
beforeEach(() =>
  page.evaluate((games) => {
    const { config, popUps } = window.game!;
    // The argument reaches the page as a new copy for each test, so a `played` or
    // `level_completed` left by the test before is gone.
    Object.assign(config.global, { fun_house_games: games });
    for (const game of config.global.fun_house_games!) Object.assign(game, { locked: false, firstTimeOpen: true });
    if (popUps.isOpen) throw new Error('The game before has left something open');
  }, shipped),
);

const open = (id: keyof Games) =>
  page.evaluate((id) => {
    const game = window.game!;
    // Emptied before the game opens, so that `isGone` counts the end of this game and not of an
    // earlier one.
    window.notes = [];
    window.modules.openGame(game, id, () => window.notes.push('gone'));
    window.play = game.hud.children.at(-1);
  }, id);

const record = (id: keyof Games) => page.evaluate((id) => window.game!.config.global.fun_house_games![id], id);
const tap = ({ x, y }: PointData) => page.mouse.click(x, y);
const leave = { x: 92, y: 573 };
const yes = { x: 460, y: 395 };
const isGone = () => page.waitForFunction(() => window.notes.length === 1);

/** The places of two tiles that belong together; none when the table is empty. */
const nextPair = () =>
  page.evaluate(() => {
    const { table, board } = window.play as Mahjong;
    const placeOf = (tile: (typeof table.tiles)[number]) => {
      const { x, y } = board.children[table.tiles.indexOf(tile)].getGlobalPosition();
      return { x, y };
    };
    // With tiles left but no match among them, the table is reshuffled first. An empty table gives
    // undefined, which ends the loop of the caller.
    if (table.matches.length === 0 && table.tiles.length > 0) table.reshuffle();
    return table.matches[0]?.map(placeOf);
  });

test('mahjong is won by taps, and its reward belongs to the player before she claims it', async () => {
  const before = await page.evaluate(() => JSON.stringify(window.game!.config));
  await open(3);
  // The pair is asked for anew after two taps, since taking tiles away changes both the matches
  // and the places in `table.tiles`.
  for (let pair = await nextPair(); pair; pair = await nextPair()) for (const place of pair) await tap(place);
  expect(await record(3)).toMatchObject({ level_completed: 1, played: true });
  expect(await page.evaluate(() => JSON.stringify(window.game!.config))).not.toBe(before);
  await new Hand(page).press('btn_claim_reward');
  await isGone();
});

test('leaving is free before the first points; later it costs the play', async () => {
  await open(3);
  await tap(leave);
  await isGone();
  expect(await record(3)).toMatchObject({ played: false });

  await open(3);
  for (const place of (await nextPair())!) await tap(place);
  await tap(leave);
  // With a pair taken, the first tap only brings up a question: no note has come yet, and the game
  // goes after `yes`.
  expect(await page.evaluate(() => window.notes)).toEqual([]);
  await tap(yes);
  await isGone();
  expect(await record(3)).toMatchObject({ played: true, level_completed: 0 });
});

test('a word is found by one quick stroke', async () => {
  await open(6);
  const { word, from, to } = await page.evaluate(() => {
    const { search, board } = window.play as FindWords;
    const { word, start, step } = search.hinted!;
    const placeOf = (letter: number) => {
      // Letter n lies n steps from the start. With a start at row 2, column 1 and a step of one
      // column, the last letter of a five-letter word is number 4, at row 2, column 5.
      const cell = { row: start.row + letter * step.row, column: start.column + letter * step.column };
      const { x, y } = board.toGlobal(board.placeOf(cell));
      return { x, y };
    };
    return { word, from: placeOf(0), to: placeOf(word.length - 1) };
  });
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  // The mouse jumps from the first letter to the last in one move, so the game hears of no place
  // between them.
  await page.mouse.move(to.x, to.y);
  await page.mouse.up();
  expect(await page.evaluate(() => [...(window.play as FindWords).search.found])).toEqual([word]);
  for (const button of ['findwordsgame_btn_leave', 'pop_up_confirm_btn_yes']) await new Hand(page).press(button);
  await isGone();
});

test('a bubble flies alike at every frame rate', async () => {
  const flights: unknown[] = [];
  for (const frame of [40, 20, 10]) {
    await open(7);
    await page.mouse.click(300, 200); // ends the lesson in aiming
    flights.push(
      await page.evaluate((frame) => {
        const game = window.game!;
        const { world } = window.play as BubbleShooter;
        // The game's own time stands still while the test drives the clock by hand. All of this
        // runs in one go, so no frame of the browser can slip in.
        game.pause();
        const pass = (milliseconds: number) => {
          // 200 ms are 5 steps of 40, 10 of 20 or 20 of 10. Both times given to `pass` can be
          // divided by all three frame lengths, so the flights last equally long.
          for (let time = 0; time < milliseconds; time += frame) game.clock.update(frame);
        };
        world.isCharging = true;
        pass(200);
        world.fire();
        pass(400);
        game.resume();
        return [world.shot!.x, world.shot!.y];
      }, frame),
    );
    await tap(leave);
    await isGone();
  }
  // Compared without tolerance: even a small drift between the frame rates fails.
  expect(flights[1]).toEqual(flights[0]);
  expect(flights[2]).toEqual(flights[0]);
});
