/*
 * Plays the arrival of chapter 3 from end to end, for a player who has finished chapter 2. A
 * desktop gets it at a restart, a phone through an archive that fetchChapter queues before it
 * enters the download screen. playerAtTheEnd comes first in each test, since it opens the game and
 * saves the finished record that later restarts read. Some tests then break the line through
 * line.fault, setOnline or a wrapped install. The number of chapters in the record shows whether
 * the new one was merged.
 */
import { expect, test, vi } from 'vitest';
import { line, openGame, type Player, setOnline, startServer } from '../../bench';
import conversations from '../../content/chapter3/configConversations.json';
import { rows } from '../record';
import type { RunningServer } from '../sync/samples/startServer';

// A busy machine takes its time to start the game server.
vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });

const offer = 'popup_facebook_connect_bg_no_reward';
const failure = 'pop_up_notification_popup';
const archive = '/content/chapter3_full.zip';

/** Starts the game; on a phone she goes on without signing in. */
async function start(player: Player): Promise<void> {
  await player.restart();
  if (player.game.screens.key === 'splash') await player.press(offer);
  await player.arrive();
}

/** She has found all clues that her device knows of. */
function findAll({ game }: Player): void {
  for (const level of rows(game.config.global.chapters).flatMap((chapter) => rows(chapter.levels))) {
    Object.assign(level, { locked: false, completed: true, progress: 1 });
    for (const clue of level.clues) clue.found = true;
  }
  // Without this save a restart would read a record in which the clues are not yet found.
  game.saveGameManager.saveGame();
}

/** A player who has found the last clue that her device knows. */
async function playerAtTheEnd(kind: 'android' | 'desktop' = 'android', server?: RunningServer): Promise<Player> {
  const player = await openGame({ kind, server });
  await start(player);
  const { game } = player;
  const { config } = game;
  Object.assign(config, { intro_played: true, progress_chapter: 2, progress_scene: 6, progress_percent: 100 });
  Object.assign(config.global, { selected_level: 6, selected_chapter: 2, dog_found: true });
  Object.assign(game, { first_hog_completed: true, is_loading_state: false });
  findAll(player);
  return player;
}

/** Asks for the chapter as the end of a scene does. */
function fetchChapter({ game }: Player): void {
  const fileName = 'chapter3_full.zip';
  const item = { url: `content/${fileName}`, file: 'orviaskeepsake', fileName, fileExtension: 'zip' as const, chapter: 3 };
  // The queue is replaced, not added to, so an item left by a failed attempt is not there twice.
  // The chapter number must be set: finishItem passes tables on to be merged only for a released
  // chapter.
  game.downloadPackage = [{ type: 'chapter_full', ...item }];
  // After success this reason leads to level_select. When the download is given up,
  // leaveWithoutDownload changes it and the map opens instead.
  game.beforeDownload = 'chapterUnlocked';
  game.screens.start('updateDownloader');
}

/** How many chapters the player has in scene selection. */
async function chapters(player: Player): Promise<number> {
  await player.reach('level_select');
  return rows(player.game.config.global.chapters).length;
}

/** Opens the first scene of the new chapter and gives what is said there first. */
async function openNewScene(player: Player): Promise<string> {
  const { cache, config, global, screens } = player.game;
  Object.assign(config.global, { selected_chapter: 3, selected_level: 1, selected_scene_to_play: 'chapter3_level1' });
  screens.start('chapter1_level1');
  await player.reach('chapter1_level1');
  await player.arrive();
  // Index 0 of a conversation is an empty entry, so the first line spoken is at 1.
  const words = global['conversation_chapter3_level1']?.[1];
  // The words come from the tables and the pictures from the scene files, so this tells a chapter
  // that is complete from one that has arrived in part.
  return cache.has('chapter3_level1_bg') && cache.has('chapter3_level1_item49') && words ? words.message : 'Something is missing';
}
const [, { message: firstWords }] = conversations.conversation_chapter3_level1 as ['', { message: string }];

test('comes to a desktop at the next start, and at every later one', async () => {
  const server = await startServer();
  const desktop = await playerAtTheEnd('desktop', server);
  // The second round matters because conversations are not saved with the record: the chapter is
  // known by then, but its words have to be read again.
  for (const time of [1, 2]) {
    await desktop.restart();
    expect([time, await chapters(desktop)]).toEqual([time, 3]);
    expect(await openNewScene(desktop)).toBe(firstWords);
  }
  await server.stop();
});

test('comes also while the operators say nothing; and where there is none, nobody is bothered with it', async () => {
  const server = await startServer();
  const desktop = await playerAtTheEnd('desktop', server);
  // The notifications come back as a valid but empty list. Other paths yield undefined here and
  // get no altered answer.
  line.fault = (path) => (path === '/notification/read/all' ? { text: '{"status":"OK","data":[]}' } : undefined);
  await desktop.restart();
  expect(await chapters(desktop)).toBe(3);
  // This time chapter 3 is finished as well, so she stands at the end again with nothing further
  // to fetch, and the count has to stay at 3.
  findAll(desktop);
  await desktop.restart();
  expect(await chapters(desktop)).toBe(3);
  await desktop.until(() => desktop.sees('popup_to_be_continued'));
  await server.stop();
});

test('is downloaded to a phone once, and there from then on', async () => {
  const phone = await playerAtTheEnd();
  fetchChapter(phone);
  expect(await chapters(phone)).toBe(3);
  expect(await openNewScene(phone)).toBe(firstWords);
  // From here on the archive can't be had, so the chapter is there after the restart only if the
  // phone uses what it has already installed.
  line.fault = (path) => (path === archive ? 404 : undefined);
  await start(phone);
  expect(await chapters(phone)).toBe(3);
  expect(await openNewScene(phone)).toBe(firstWords);
});

test('is taken up where the line broke, also after a restart; until then the player goes on without it', async () => {
  const phone = await playerAtTheEnd();
  const { files } = phone.game.shell;
  const { install } = files;
  // install was taken off its object, so it is called with files as its this. The wrapper returns
  // the same download, and the game can follow it as usual.
  files.install = (url, folder) => {
    const download = install.call(files, url, folder);
    // Past 30 percent the connection goes, which leaves a part of the archive to continue from.
    download.progress.add((percent) => percent > 30 && setOnline(false));
    return download;
  };
  fetchChapter(phone);
  await phone.press(failure);
  await phone.reach('map_build');
  expect(rows(phone.game.config.global.chapters)).toHaveLength(2);
  phone.hide(); // as a page does that is closed

  setOnline(true);
  await start(phone);
  await phone.reach('map_build');
  fetchChapter(phone);
  await phone.reach('updateLoading');
  expect(await chapters(phone)).toBe(3);
  const ranges = line.asked.filter(({ path }) => path === archive).map(({ range }) => range);
  // The first request asks for the whole archive and has no range. The second begins at an offset
  // of at least four digits and is open at the end, such as bytes=5000-, which proves that the
  // part already fetched was kept. Two entries also mean that the restart itself asked for
  // nothing.
  expect(ranges).toEqual([undefined, expect.stringMatching(/^bytes=\d{4,}-$/)]);
});

test('that can not be had holds nobody up, and leaves the game as it was', async () => {
  const phone = await playerAtTheEnd();
  // Each attempt takes one answer: two server errors, then a reply that succeeds but holds no
  // archive.
  const answers = [502, 502, { text: 'no archive' }];
  line.fault = (path) => (path === archive ? answers.shift() : undefined);
  fetchChapter(phone);
  await phone.press(failure);
  await phone.reach('map_build');
  // On her way to the scenes she hears no more of it.
  phone.game.beforeDownload = 'guiTopMapMobilna';
  phone.game.screens.start('updateDownloader');
  // The array is filled from left to right, so answers.length is read after level_select is
  // reached. Of three answers one is left, which shows that the download was tried again on the
  // way, though no popup had to be pressed.
  expect([await chapters(phone), answers.length]).toEqual([2, 1]);
  fetchChapter(phone);
  await phone.press(failure);
  await phone.reach('map_build');
  const { config, shell } = phone.game;
  // The reply without an archive must leave neither a chapter in the record nor its tables in the
  // folder, where a later start could take them for installed ones.
  expect([rows(config.global.chapters).length, shell.files.exists('orviaskeepsake/chapter3/configChapters.json')]).toEqual([2, false]);
});

test('costs nothing when the app ends on the way to its scene', async () => {
  const phone = await playerAtTheEnd();
  const { config, saveGameManager } = phone.game;
  config.energy = 400; // so much doesn't grow with time
  // The save now says that a play was paid for whose scene had not begun.
  config.global.paidPlay = 'energy';
  saveGameManager.saveGame();
  await start(phone);
  await phone.reach('level_select');
  // The play is given back at the start: 400 and the 30 it cost make 430.
  expect(phone.game.config.energy).toBe(430);
  const scene = { selected_chapter: 1, selected_level: 1, selected_scene_to_play: 'chapter1_level1', paidPlay: 'energy' };
  Object.assign(phone.game.config.global, scene);
  await phone.visit('chapter1_level1');
  // Once the scene has begun the payment is used up and the mark is cleared. Restarting before
  // that would bring another refund, and the energy would not stay at 430.
  await phone.until(() => phone.game.config.global.paidPlay === '');
  await start(phone);
  await phone.reach('level_select');
  expect(phone.game.config.energy).toBe(430);
});

test('survives the end of the page at any moment', async () => {
  const phone = await playerAtTheEnd();
  // The restart comes once while the archive is being fetched and once while its tables are being
  // merged. After either one she must still get to scene selection.
  for (const screen of ['updateDownloader', 'updateLoading'] as const) {
    fetchChapter(phone);
    await phone.reach(screen);
    await start(phone);
    await phone.reach('level_select');
  }
  fetchChapter(phone);
  await phone.reach('updateLoading');
  // mergeChapter writes to the slot of the chapter's own number, so interrupted and repeated
  // attempts still leave 3 chapters and no duplicate.
  expect(await chapters(phone)).toBe(3);
  expect(await openNewScene(phone)).toBe(firstWords);
});
