/*
 * Downloads a third chapter to a player who has finished the first two, then restarts the app with
 * the download blocked and expects the same chapter again. `playerAtTheEnd` prepares and saves her
 * game, `fetchChapter` starts the download, and `chapters` and `openNewScene` check the result,
 * before the restart and after it.
 */
import { expect, inject, test, vi } from 'vitest';
import { useBrowser } from '../browser';
import { serveAppFiles } from '../platform/serveAppFiles';
import { PlayedDevice } from '../startup/PlayedDevice';

vi.setConfig({ testTimeout: 300_000 });

const browser = useBrowser();

/** A player who has found the last clue that her device knows. */
async function playerAtTheEnd(): Promise<PlayedDevice> {
  const context = await browser.newContext();
  await serveAppFiles(context);
  context.setDefaultTimeout(90_000);
  const device = new PlayedDevice(context, inject('address'), '', 'android', 'app');
  await device.begin();
  await device.reach('cutscene_intro_video');
  await device.page.evaluate(() => {
    const game = window.game!;
    const { config, saveGameManager } = game;
    for (const chapter of config.global.chapters) {
      // Chapters and levels count from 1 and their lists have gaps, so empty entries are passed
      // over.
      for (const level of chapter ? chapter.levels : []) {
        if (!level) continue;
        Object.assign(level, { locked: false, completed: true, progress: 1 });
        for (const clue of level.clues) clue.found = true;
      }
    }
    Object.assign(config, { intro_played: true, progress_chapter: 2, progress_scene: 6, progress_percent: 100 });
    Object.assign(config.global, { selected_level: 6, selected_chapter: 2, dog_found: true });
    Object.assign(game, { first_hog_completed: true, is_loading_state: false });
    // Saved at once, because `restart` later has to find this state on the device.
    saveGameManager.saveGame();
  });
  return device;
}

/** Asks for the chapter as the end of a scene does. */
const fetchChapter = ({ page }: PlayedDevice) =>
  page.evaluate(() => {
    const game = window.game!;
    const fileName = 'chapter3_full.zip';
    const item = { url: `content/${fileName}`, file: 'orviaskeepsake', fileName, fileExtension: 'zip' as const, chapter: 3 };
    // The package and the step it belongs to must be set before the screen starts that works
    // through them.
    game.downloadPackage = [{ type: 'chapter_full', ...item }];
    game.beforeDownload = 'chapterUnlocked';
    game.screens.start('updateDownloader');
  });

/** How many chapters the player has in scene selection. */
async function chapters(device: PlayedDevice): Promise<number> {
  await device.reach('level_select');
  // Entry 0 holds no chapter: a list of 4 means 3 chapters.
  return device.page.evaluate(() => window.game!.config.global.chapters.length - 1);
}

/** Opens the first scene of the new chapter and gives what is said there first. */
async function openNewScene(device: PlayedDevice): Promise<string> {
  await device.page.evaluate(() => {
    const { config, screens } = window.game!;
    // The screen is called `chapter1_level1` for this scene too; the selection set here decides
    // what it shows.
    Object.assign(config.global, { selected_chapter: 3, selected_level: 1, selected_scene_to_play: 'chapter3_level1' });
    screens.start('chapter1_level1');
  });
  await device.reach('chapter1_level1');
  return device.page.evaluate(() => {
    const { cache, global } = window.game!;
    const line = global['conversation_chapter3_level1']?.[1];
    // Two pictures and the first line must be there. Otherwise this text comes back and the
    // comparison with `firstWords` fails.
    return cache.has('chapter3_level1_bg') && cache.has('chapter3_level1_item49') && line ? line.message : 'Something is missing';
  });
}
const firstWords = 'A week on trains and ships! Coat off, shoes off, cake. In that order. The dog may skip the coat.';

test('a new chapter is downloaded to the app once, and there from then on', async () => {
  const phone = await playerAtTheEnd();
  await fetchChapter(phone);
  expect(await chapters(phone)).toBe(3);
  expect(await openNewScene(phone)).toBe(firstWords);
  // From here the archive can't be fetched again, so what shows after the restart has to come from
  // the device.
  await phone.page.context().route('**/content/chapter3_full.zip', (route) => route.abort());
  await phone.restart();
  expect(await chapters(phone)).toBe(3);
  expect(await openNewScene(phone)).toBe(firstWords);
});
