/*
 * Gives a player coins, stars and a bought horse, then drags an apple to that horse on the ranch
 * by touch. The test passes once the horse's first progress value is 0.35.
 */
import { test } from 'vitest';
import { begin, visit } from '../arrival';
import { useBrowser } from '../browser';
import { Hand } from '../Hand';
import { drawRarely } from '../hurry';

const browser = useBrowser();

test('a finger between the legs of a horse reaches it, and feeds it at its mouth', async () => {
  const page = await browser.newPage({ viewport: { width: 1400, height: 640 }, hasTouch: true });
  const hand = await Hand.on(page, true);
  await begin(page);
  await drawRarely(page);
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
  await hand.stroke(await hand.find('Apple'), { x: 700, y: 400 }, { x: 488, y: 278 });
  // No assertion follows: unless the value becomes exactly 0.35, this wait times out and fails the
  // test.
  await page.waitForFunction(() => window.game!.config.global.horses[1].progress_2!.pr1 === 0.35);
}, 240_000);
