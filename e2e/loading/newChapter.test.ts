import { describe, expect, inject, test, vi } from 'vitest';
import type { DeviceKind } from '../../src/platform/AppShell';
import type { StandInNetwork } from '../../src/platform/standIn/StandInNetwork';
import { startServer } from '../../src/sync/samples/startServer';
import { useBrowser } from '../browser';
import { serveAppFiles } from '../platform/serveAppFiles';
import { PlayedDevice } from '../startup/PlayedDevice';

// Each test starts the whole game several times, so two run side by side.
vi.setConfig({ testTimeout: 300_000, maxConcurrency: 2 });

const browser = useBrowser();
const archive = '**/content/chapter3_full.zip';

/** A player who has found the last clue that her device knows. */
async function playerAtTheEnd(kind: DeviceKind = 'android', server = '', shell?: 'device' | 'app'): Promise<PlayedDevice> {
  const context = await browser.newContext();
  await serveAppFiles(context);
  context.setDefaultTimeout(90_000);
  const device = new PlayedDevice(context, inject('address'), server, kind, shell);
  await device.begin();
  await device.reach('cutscene_intro_video');
  await device.page.evaluate(() => {
    const game = window.game!;
    const { config, saveGameManager } = game;
    for (const chapter of config.global.chapters) {
      for (const level of chapter ? chapter.levels : []) {
        if (!level) continue;
        Object.assign(level, { locked: false, completed: true, progress: 1 });
        for (const clue of level.clues) clue.found = true;
      }
    }
    Object.assign(config, { intro_played: true, progress_chapter: 2, progress_scene: 6, progress_percent: 100 });
    Object.assign(config.global, { selected_level: 6, selected_chapter: 2, dog_found: true });
    Object.assign(game, { first_hog_completed: true, is_loading_state: false });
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
    game.downloadPackage = [{ type: 'chapter_full', ...item }];
    game.beforeDownload = 'chapterUnlocked';
    game.screens.start('updateDownloader');
  });

/** How many chapters the player has in scene selection. */
async function chapters(device: PlayedDevice): Promise<number> {
  await device.reach('level_select');
  return device.page.evaluate(() => window.game!.config.global.chapters.length - 1);
}

/** Opens the first scene of the new chapter and gives what is said there first. */
async function openNewScene(device: PlayedDevice): Promise<string> {
  await device.page.evaluate(() => {
    const { config, screens } = window.game!;
    Object.assign(config.global, { selected_chapter: 3, selected_level: 1, selected_scene_to_play: 'chapter3_level1' });
    screens.start('chapter1_level1');
  });
  await device.reach('chapter1_level1');
  return device.page.evaluate(() => {
    const { cache, global } = window.game!;
    const line = global['conversation_chapter3_level1']?.[1];
    return cache.has('chapter3_level1_bg') && cache.has('chapter3_level1_item49') && line ? line.message : 'Something is missing';
  });
}
const firstWords = 'A week on trains and ships! Coat off, shoes off, cake. In that order. The dog may skip the coat.';

describe.concurrent('a new chapter', () => {
  test('comes to a desktop at the next start, and at every later one', async () => {
    const server = await startServer();
    const desktop = await playerAtTheEnd('desktop', server.address);
    for (const start of [1, 2]) {
      await desktop.restart();
      expect([start, await chapters(desktop)]).toEqual([start, 3]);
      expect(await openNewScene(desktop)).toBe(firstWords);
    }
    await server.stop();
  });

  test.each(['device', 'app'] as const)('is downloaded to a phone once, and there from then on (%s)', async (shell) => {
    const phone = await playerAtTheEnd('android', '', shell);
    await fetchChapter(phone);
    expect(await chapters(phone)).toBe(3);
    expect(await openNewScene(phone)).toBe(firstWords);
    await phone.page.context().route(archive, (route) => route.abort());
    await phone.restart();
    expect(await chapters(phone)).toBe(3);
    expect(await openNewScene(phone)).toBe(firstWords);
  });

  test('is taken up where the line broke, also after a restart; until then the player goes on without it', async () => {
    const phone = await playerAtTheEnd();
    const ranges: (string | undefined)[] = [];
    await phone.page.context().route(archive, (route) => {
      ranges.push(route.request().headers()['range']);
      return route.continue();
    });
    await phone.page.evaluate(() => {
      const { files, network } = window.game!.shell;
      const { install } = files;
      files.install = (url, folder) => {
        const download = install.call(files, url, folder);
        download.progress.add((percent) => percent > 30 && (network as StandInNetwork).cut());
        files.install = install;
        return download;
      };
    });
    await fetchChapter(phone);
    await phone.press('pop_up_notification_popup');
    await phone.reach('map_build');
    expect(await phone.page.evaluate(() => window.game!.config.global.chapters.length)).toBe(3);

    await phone.restart();
    await phone.reach('map_build');
    await fetchChapter(phone);
    await phone.reach('updateLoading');
    expect(await chapters(phone)).toBe(3);
    expect(ranges).toEqual([undefined, expect.stringMatching(/^bytes=\d{4,}-$/)]);
  });

  test('that can not be had holds nobody up, and leaves the game as it was', async () => {
    const phone = await playerAtTheEnd();
    const isDown = { status: 502 };
    const answers = [isDown, isDown, { body: 'no archive', contentType: 'application/zip' }];
    await phone.page.context().route(archive, (route) => route.fulfill(answers.shift()));
    await fetchChapter(phone);
    await phone.press('pop_up_notification_popup');
    await phone.reach('map_build');
    // On her way to the scenes she hears no more of it.
    await phone.page.evaluate(() => {
      const game = window.game!;
      game.beforeDownload = 'guiTopMapMobilna';
      game.screens.start('updateDownloader');
    });
    expect([await chapters(phone), answers.length]).toEqual([2, 1]);
    await fetchChapter(phone);
    await phone.press('pop_up_notification_popup');
    await phone.reach('map_build');
    const left = await phone.page.evaluate(() => {
      const { config, shell } = window.game!;
      return [config.global.chapters.length, shell.files.exists('orviaskeepsake/chapter3/configChapters.json')];
    });
    expect(left).toEqual([3, false]);
  });

  test('costs nothing when the app ends on the way to its scene', async () => {
    const phone = await playerAtTheEnd();
    const energy = () => phone.page.evaluate(() => window.game!.config.energy);
    await phone.page.evaluate(() => {
      const { config, saveGameManager } = window.game!;
      config.energy = 400; // so much doesn't grow with time
      config.global.paidPlay = 'energy';
      saveGameManager.saveGame();
    });
    await phone.restart();
    await phone.reach('level_select');
    expect(await energy()).toBe(430);
    await phone.page.evaluate(() => {
      const { config, screens } = window.game!;
      Object.assign(config.global, {
        selected_chapter: 1,
        selected_level: 1,
        selected_scene_to_play: 'chapter1_level1',
        paidPlay: 'energy',
      });
      screens.start('chapter1_level1');
    });
    await phone.reach('chapter1_level1');
    await phone.page.waitForFunction(() => window.game!.config.global.paidPlay === '');
    await phone.restart();
    await phone.reach('level_select');
    expect(await energy()).toBe(430);
  });

  test('survives the end of the page at any moment', async () => {
    const phone = await playerAtTheEnd();
    for (const screen of ['updateDownloader', 'updateLoading'] as const) {
      await fetchChapter(phone);
      await phone.reach(screen);
      await phone.restart();
      await phone.reach('level_select');
    }
    await fetchChapter(phone);
    await phone.reach('updateLoading');
    expect(await chapters(phone)).toBe(3);
    expect(await openNewScene(phone)).toBe(firstWords);
  });
});
