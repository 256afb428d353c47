import type { Sprite } from 'pixi.js';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { rows } from '../../src/record';
import { lateRecord } from '../../src/record/samples/lateRecord';
import type { ValleyBar } from '../../src/valley/ValleyBar';
import { arrival, begin } from '../arrival';
import { useBrowser } from '../browser';
import { hurry } from '../hurry';
import { Player } from '../Player';

vi.setConfig({ testTimeout: 240_000, hookTimeout: 240_000 });

const browser = useBrowser();
let page: Page;
let hand: Player;

beforeAll(async () => {
  const record = lateRecord();
  Object.assign(record, { coins: 1000, diamonds: 0, mood_points: 10 });
  // All red stamps but the last are in their places.
  for (const [at, stamp] of rows(record.global.stamp_group).slice(0, 7).entries())
    Object.assign(stamp, { placed: true, row: Math.floor(at / 4) + 1, column: (at % 4) + 1 });
  page = await browser.newPage();
  hand = new Player(page);
  await begin(page);
  await page.evaluate((record) => {
    const game = window.game!;
    game.config = record;
    game.first_hog_completed = true;
    // Whoever comes with a wish is not greeted with news.
    game.wish = { open: 'newLand' };
    game.screens.start('map_build');
  }, record);
  await arrival(page, 'map_build');
  // Nor is she shown what to do while she rests.
  await page.evaluate(() => void Object.assign(window.game!.screen!, { guide: undefined }));
  await hurry(page);
});
afterAll(() => page.close());

/** Presses a door until it opens: the curtain may still hold her hand. */
async function open(door: string): Promise<void> {
  while (!(await page.evaluate(() => window.game!.popUps.isOpen))) await hand.press(door);
}

const isFree = () => !window.game!.popUps.isOpen;

const player = () => page.evaluate(() => window.game!.config);

test('the last stamp of a page brings rubies', async () => {
  await open('gui_top_mapmobilna_btn_collection');
  await hand.press('btn_collection1');
  // The stamps have yet to lay themselves into their tray.
  const isPlaced = () => window.game!.config.global.stamp_group[8].placed;
  while (!(await page.evaluate(isPlaced))) await hand.stroke({ x: 132, y: 372 }, { x: 500, y: 400 }, { x: 814, y: 428 });
  await hand.until(isFree, 'btn_claim_reward');
  // When the rubies have flown to their counter, the book lies open again.
  await page.waitForFunction(() => window.game!.popUps.isOpen);
  await hand.until(isFree, 'btn_back', 'btn_cancel');
  const { diamonds, global } = await player();
  expect(diamonds).toBe(30);
  expect(rows(global.stamp_group)[7]).toMatchObject({ placed: true, row: 2, column: 4 });
});

test('a challenge leads to the dog, whose meal wins it and cheers him up', async () => {
  await page.evaluate(() => {
    const { challenge1, challenge2, challenge3 } = window.game!.challengeManager.set;
    // One of the others could ask for a treat, too.
    for (const { properties } of [challenge2, challenge3]) properties.method = 'UseHint';
    const icon = { icon_key: 'popup_daily_challenge_DogMoodBar', icon_scale: 1 };
    const properties = { ...icon, method: 'DogMoodBar' as const, description: 'Give Reraza a treat' };
    Object.assign(challenge1, { type: 'dog', completed: false, properties, reward: { diamonds: 1, maps: 1 } });
  });
  await open('gui_top_mapmobilna_btn_challenges');
  await hand.press('popup_daily_challenge_btn_goto');
  await hand.until(() => window.game!.config.mood_points > 10, 'mapSB_btn_buy');
  await hand.until(isFree, 'btn_cancel');
  const { coins, daily_challenges, diamonds, mood_points } = await player();
  expect({ coins: coins < 1000, diamonds, isDone: daily_challenges?.challenge1.completed }).toEqual({
    coins: true,
    diamonds: 31,
    isDone: true,
  });
  expect(mood_points).toBeGreaterThan(10);
  const face = await page.evaluate(() => {
    const bar = window.game!.screen!.getComponent('gui_top') as ValleyBar;
    return (bar.button('gui_top_mapmobilna_btn_avatar') as Sprite | undefined)?.texture.label;
  });
  expect(face).not.toBe('gui_top_mapmobilna_btn_avatar1');
});
