/*
 * Lets the files of a scene fail with 404 after the player has paid, follows her to the detour and
 * back to scene selection, and then opens the same scene with the files restored.
 */
import { expect, test, vi } from 'vitest';
import { arrival } from '../arrival';
import { useBrowser } from '../browser';
import { Hand } from '../Hand';
import { SceneVisit } from '../scene/SceneVisit';

vi.setConfig({ testTimeout: 300_000 });

const browser = useBrowser();

test('a scene whose files have vanished gives the energy back, and opens when they are there again', async () => {
  const page = await browser.newPage();
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  await SceneVisit.open(page, 1, 1);
  // Set after the first scene has opened, so that one still gets its files.
  await page.route('**/packages/parts/*', (route) => route.fulfill({ status: 404 }));
  await page.route('**/assets/chapter1/**', (route) => route.fulfill({ status: 404 }));
  /** She pays for the second scene, and the curtain closes. */
  const play = () =>
    page.evaluate(() => {
      const { config, screens } = window.game!;
      config.energy = 370; // so much doesn't grow with time
      Object.assign(config.global, { selected_level: 2, selected_scene_to_play: 'chapter1_level2', paidPlay: 'energy' });
      screens.start('chapter1_level1');
    });
  await play();
  await arrival(page, 'detour');
  // The 30 paid for the scene are back: 370 + 30 = 400.
  expect(await page.evaluate(() => window.game!.config.energy)).toBe(400);
  await page.unrouteAll();
  await new Hand(page).press('pop_up_notification_popup');
  await arrival(page, 'level_select');
  await play();
  await arrival(page, 'chapter1_level1');
  // Exactly one error, from the failed try; the second adds none.
  expect(errors).toEqual([expect.stringContaining('The painting of chapter1_level2 lacks')]);
});
