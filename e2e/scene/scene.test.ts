/*
 * Taps three things of a nearly finished scene where they are drawn, then spreads two fingers and
 * checks that the picture has grown and that no touch counted as a miss.
 */
import type { PointData } from 'pixi.js';
import { expect, test } from 'vitest';
import { useBrowser } from '../browser';
import { SceneVisit } from './SceneVisit';

const browser = useBrowser();

test('a finger finds things where they are drawn, and two fingers bring them nearer', async () => {
  const page = await browser.newPage({ hasTouch: true });
  const visit = await SceneVisit.open(page);
  for (const count of [1, 2, 3]) {
    const [name] = await visit.names();
    await page.touchscreen.tap(...(await visit.lookFor(name)));
    await page.waitForFunction((count) => window.game!.screen!.getComponent('hog_sets')!.objects_counter === count, count);
  }
  // Playwright's touchscreen only taps with one finger, so the pinch goes through the DevTools
  // protocol.
  const glass = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: PointData[]) =>
    glass.send('Input.dispatchTouchEvent', { type, touchPoints });
  // A gap of 50 puts the fingers at x 450 and 550; 200 puts them at 300 and 700.
  const apart = (gap: number) => [500 - gap, 500 + gap].map((x) => ({ x, y: 300 }));
  await touch('touchStart', ...apart(50));
  for (const gap of [100, 150, 200]) await touch('touchMove', ...apart(gap));
  await touch('touchEnd');
  await page.waitForFunction(() => window.game!.world.children[0]!.scale.x > 1);
  expect(await page.evaluate(() => window.game!.scoreManager.failed_clicks)).toBe(0);
});
