/*
 * Plays two scenes of the game by touch: feeding a horse on the ranch, and finding things in a
 * yard before zooming in on it. Both tests share one page that has been taken through the start of
 * the game, and each sets up the player's record it needs before visiting its scene.
 */
import type { PointData } from 'pixi.js';
import type { Page } from 'playwright-core';
import { beforeAll, expect, test, vi } from 'vitest';
import { lateRecord } from '../src/record/samples/lateRecord';
import { begin, visit } from './arrival';
import { useBrowser } from './browser';
import { Hand } from './Hand';
import { SceneVisit } from './SceneVisit';

// On a busy machine it takes long; each wait has its own end.
vi.setConfig({ testTimeout: 240_000, hookTimeout: 240_000 });

const browser = useBrowser();
let page: Page;
let hand: Hand;

beforeAll(async () => {
  page = await browser.newPage({ viewport: { width: 1400, height: 640 }, hasTouch: true });
  hand = await Hand.on(page, true);
  await begin(page);
});

test('a finger between the legs of a horse reaches it, and feeds it at its mouth', async () => {
  await page.evaluate(() => {
    const { config, herd } = window.game!;
    Object.assign(config, { stars: 15, coins: 100 });
    Object.assign(config.global, { ranch_walk: true, open_horse_selection: true });
    herd.buy(1);
  });
  await visit(page, 'ranch');
  // The ground there belongs to the hippodrome.
  await hand.tap(563, 447);
  await hand.press('ranch_btn_hranenje');
  // Carries the apple by way of (700, 400) to the mouth of the horse in a single touch; the
  // feeding shows in the record as progress of exactly 0.35.
  await hand.stroke(await hand.find('Apple'), { x: 700, y: 400 }, { x: 488, y: 278 });
  await page.waitForFunction(() => window.game!.config.global.horses[1].progress_2!.pr1 === 0.35);
});

test('a finger finds things where they are drawn, and two fingers bring them nearer', async () => {
  // She knows the yard well.
  const record = lateRecord();
  Object.assign(record.global, { selected_chapter: 1, selected_level: 1, selected_scene_to_play: 'chapter1_level1' });
  await page.evaluate((record) => {
    window.game!.config = record;
  }, record);
  await visit(page, 'chapter1_level1');
  const scene = new SceneVisit(page);
  // The names are read anew each time, as a found thing leaves the list. Waiting for the counter
  // keeps the next tap from coming too early.
  for (const count of [1, 2, 3]) {
    const [name] = await scene.names();
    await hand.tap(...(await scene.lookFor(name)));
    await page.waitForFunction((count) => window.game!.screen!.getComponent('hog_sets')!.objects_counter === count, count);
  }
  const glass = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: PointData[]) =>
    glass.send('Input.dispatchTouchEvent', { type, touchPoints });
  // The gap counts from the middle to each finger: 50 puts them at 450 and 550, and 200 at 300 and
  // 700, so the distance grows from 100 to 400.
  const apart = (gap: number) => [500 - gap, 500 + gap].map((x) => ({ x, y: 300 }));
  await touch('touchStart', ...apart(50));
  for (const gap of [100, 150, 200]) await touch('touchMove', ...apart(gap));
  await touch('touchEnd');
  await page.waitForFunction(() => window.game!.world.children[0]!.scale.x > 1);
  // Neither the three taps nor the two fingers of the pinch may count as a miss.
  expect(await page.evaluate(() => window.game!.scoreManager.failed_clicks)).toBe(0);
});
