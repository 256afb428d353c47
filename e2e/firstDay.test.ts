import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import type { ChapterRecord, LevelRecord } from '../src/record';
import { arrival, begin } from './arrival';
import { useBrowser } from './browser';
import { drawRarely, hurry } from './hurry';
import { Player } from './Player';

// On a busy machine a whole day takes long; each of its waits has its own end.
vi.setConfig({ testTimeout: 600_000 });

const browser = useBrowser();

/** Lies under whatever a tap anywhere puts away. */
const told = 'transp_bottom';
const prizes = ['fivestar_btn_claim', 'giftbox_closed', 'surprise_gift_bg'];

const isInValley = () => window.game!.screens.key === 'map_build';
const choosesScene = () => window.game!.screens.key === 'level_select';
const isFree = () => !window.game!.popUps.isOpen;
const isSearching = () => {
  const { popUps, screens, screen } = window.game!;
  const scene = screens.key === 'chapter1_level1' && screen!.getComponent('hog_sets');
  return scene && !popUps.isOpen && !scene.completedScene && scene.levelTimer.getSeconds() > 0;
};

/** A scene takes many plays. This leaves the last one, in which she finds the last clue. */
const skipToLastPlay = (page: Page, number: number, lastClue: 0 | 1) =>
  page.evaluate(
    ([number, lastClue]) => {
      const { config } = window.game!;
      const scene = (config.global.chapters[1] as ChapterRecord).levels[number] as LevelRecord;
      scene.progress = 0.9;
      scene.clues[1 - lastClue]!.found = true;
      Object.assign(config, { stars: 5 * number - 1, bricks: 2, wood: 2, tiles: 2, cement: 2 });
    },
    [number, lastClue] as const,
  );

test('a new player finds her way through her first day', async () => {
  const page = await browser.newPage();
  const player = new Player(page);
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  await begin(page);
  await hurry(page, 8);
  await drawRarely(page);

  // She hears how it all began, and finds the dog.
  await player.until(isSearching, 'cutscene_intro_thumb', 'cutscene_btn_next', told);
  await player.search();
  await player.until(isInValley, 'pop_up_end_scene_mobilna_continue_to_map', told);

  // Her first building brings butterflies, and the gardener.
  const hasFountain = () => window.game!.config.global.buildings[0]?.status === 'built';
  await player.until(hasFountain, 'btn_build_animation', 'btn_buy_animation', 'btn_map_shop_animation');
  const hasGift = () => window.game!.config.global.firstGardenerPopUp && !window.game!.popUps.isOpen;
  await player.until(hasGift, 'butterfly_building');
  await player.until(choosesScene, 'gui_top_mapmobilna_level_select');

  // Each scene opens the next one; the second brings a stamp, the third a letter.
  for (const [scene, lastClue] of [
    [1, 1],
    [2, 1],
    [3, 0],
    [4, 1],
  ] as const) {
    await skipToLastPlay(page, scene, lastClue);
    await player.until(isSearching, 'scene_select_mobilna_btn_play', told);
    await player.search();
    await player.until(choosesScene, ...prizes, 'pop_up_end_scene_mobilna_btn_continue', told);
  }

  // In the evening her valley has news for her.
  await page.evaluate(() => void (window.game!.config.stars = 22));
  await player.until(isInValley, 'btn_cancel');
  const hasHome = () => window.game!.config.global.home_building.level === 1;
  await player.until(hasHome, 'btn_start_construction_animated', 'home_building_animation');
  const hasButterflies = () => !window.game!.config.global.home_building.giftReceive && !window.game!.popUps.isOpen;
  await player.until(hasButterflies, told, 'butterfly_building');

  const hasLetter = () => window.game!.config.global.activeMessages[0]?.collected;
  await player.until(hasLetter, 'btn_collect', 'message_envelope', 'gui_top_mapmobilna_btn_messages');

  const seesHerStamp = () => window.game!.config.global.walkthrough_postage_stamp_1.pass;
  await player.until(seesHerStamp, 'btn_cancel2', 'btn_collection1', 'gui_top_mapmobilna_btn_collection');
  const isPlaced = () => window.game!.config.global.stamp_group[1].placed;
  while (!(await page.evaluate(isPlaced))) await player.stroke({ x: 132, y: 372 }, { x: 250, y: 300 }, { x: 347, y: 243 });
  await player.until(isFree, told, 'btn_back', 'btn_cancel');

  const hasRubies = () => window.game!.config.diamonds > 200 && !window.game!.popUps.isOpen;
  await player.until(hasRubies, 'btn_claim_reward', 'shop_card_btn_buy', 'btn_buy_gui');
  const hasFedDog = () => window.game!.config.mood_points > 80;
  await player.until(hasFedDog, 'mapSB_btn_buy', 'gui_top_mapmobilna_btn_avatar3');
  await player.until(isFree, 'btn_cancel');

  // Which challenges she gets is drawn; any can be skipped.
  const hasWon = () => window.game!.config.daily_challenges?.challenge3.completed;
  await player.until(hasWon, 'pop_up_confirm_btn_yes', 'skip', 'gui_top_mapmobilna_btn_challenges');

  // Whenever she comes back, all is as she left it.
  await page.reload();
  await arrival(page, 'map_build', 'level_select');
  const day = await page.evaluate(() => {
    const { daily_challenges, global } = window.game!.config;
    const { activeMessages, buildings, chapters, home_building, stamp_group } = global;
    const openScenes = chapters[1].levels.filter((scene) => scene && !scene.locked).length;
    const letters = activeMessages.filter(({ collected }) => collected).length;
    const hasWon = daily_challenges?.challenge3.completed;
    return { openScenes, buildings: buildings.length, home: home_building.level, letters, stamp: stamp_group[1].placed, hasWon };
  });
  expect(day).toEqual({ openScenes: 5, buildings: 1, home: 1, letters: 1, stamp: true, hasWon: true });
  expect(errors).toEqual([]);
  await page.close();
});
