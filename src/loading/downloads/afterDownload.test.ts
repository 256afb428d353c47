/*
 * Checks which screen follows when downloads end or are given up, and what changes on the game on
 * the way. The game here is a plain object whose screens.start only writes the key to next, so a
 * test reads next to learn where the player was sent. beforeEach builds it anew, because goOn,
 * refundPlay and wayToScenes all write to the game or its record.
 */
import { beforeEach, expect, it } from 'vitest';
import type { Game } from '../../Game';
import { type BeforeDownload, defaultRecord } from '../../record';
import { go } from '../go';
import { leaveDownloads, leaveWithoutDownload } from './afterDownload';

let game: Game;
let next: string;
const ask = (beforeDownload: BeforeDownload) => Object.assign(game, { beforeDownload });

beforeEach(() => {
  const screens = { start: (screen: string) => (next = screen) };
  const fields = { config: defaultRecord(), configsQueue: [], downloadPackage: ['left'] };
  game = { ...fields, allowOffline: false, screens } as unknown as Game;
});

it.each([
  ['splash', 'assetsLoading'],
  ['playScene', 'chapter1_level1'],
  ['chapterCompleted', 'map_build'],
  ['chapterUnlocked', 'level_select'],
  ['memoryRoom', 'memoryRoom'],
] as const)('downloads that "%s" has asked for lead to %s, new tables first', (beforeDownload, screen) => {
  // The first call finds a table waiting, so beforeDownload has to survive it: UpdateLoading calls
  // goOn later and needs it to choose the screen. goOn then clears it.
  ask(beforeDownload);
  game.configsQueue = [{ chapter: 3, type: 'chapter_full' }];
  leaveDownloads(game);
  expect([next, game.beforeDownload]).toEqual(['updateLoading', beforeDownload]);
  game.configsQueue = [];
  leaveDownloads(game);
  expect([next, game.beforeDownload]).toEqual([screen, '']);
});

it.each([
  ['energy', { energy: 30, counter: 0 }],
  ['free play', { energy: 0, counter: 1 }],
] as const)('a play that can not begin gives back the %s that it has cost', (paidPlay, expected) => {
  ask('playScene');
  // The default record ends at chapter 2, with an empty entry at index 0, so chapters.length is 3.
  // goOn takes Math.min(3, 3 - 1), which gives 2.
  game.config.global.selected_chapter = 3;
  const { energy, global } = game.config;
  global.freePlays = { buyed: false, counter: 0, rewarded: false };
  global.paidPlay = paidPlay;
  // playScene is not among the reasons that open anyway, so it turns into chapterCompleted and
  // leads to the map. The queue keeps its entry for a later try.
  leaveWithoutDownload(game);
  expect({ energy: game.config.energy - energy, counter: global.freePlays.counter }).toEqual(expected);
  expect([next, game.downloadPackage, global.selected_chapter]).toEqual(['map_build', ['left'], 2]);
});

it.each([
  ['waits for them', ['left'], true, 'updateDownloader', 'guiTopMapMobilna'],
  ['is open without a connection', ['left'], false, 'level_select', ''],
  ['is open when all is there', [], true, 'level_select', ''],
] as const)('after downloads that failed the way to the scenes %s', (_, downloadPackage, online, screen, beforeDownload) => {
  Object.assign(game, { beforeDownload: '', downloadPackage, shell: { network: { online } } });
  game.config.device = 'android';
  go(game, 'level_select');
  expect([next, game.beforeDownload]).toEqual([screen, beforeDownload]);
});

it('a start without its downloads opens the game', () => {
  ask('splash');
  leaveWithoutDownload(game);
  expect([next, game.allowOffline]).toEqual(['assetsLoading', true]);
});
