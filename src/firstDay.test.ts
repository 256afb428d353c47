import { expect, test } from 'vitest';
import { openGame, type Player } from '../bench';
import { row } from './record';

/** What may come to her at any time is seen to first: a gift of the gardener, a challenge that is won, a question how she likes it. */
const asides = ['popUpGardenerCharacter_btn_claim', 'popup_daily_challenge_reward_btn_claim', 'popup_rateus_btn_no_thanks'];
const told = /^Tap anywhere/;
const prizes = ['fivestar_btn_claim', 'giftbox_closed', 'surprise_gift_bg'];

const isFree = ({ game }: Player) => !game.popUps.isOpen;

function isSearching({ game }: Player): boolean {
  const scene = game.screens.key === 'chapter1_level1' && game.screen!.getComponent('hog_sets');
  return Boolean(scene && !game.popUps.isOpen && !scene.completedScene && scene.levelTimer.getSeconds() > 0);
}

/** A scene takes many plays. This leaves the last one, in which she finds the last clue. */
function skipToLastPlay({ game }: Player, number: number, lastClue: 0 | 1): void {
  const scene = row(row(game.config.global.chapters, 1).levels, number);
  scene.progress = 0.9;
  scene.clues[1 - lastClue].found = true;
  Object.assign(game.config, { stars: 5 * number - 1, bricks: 2, wood: 2, tiles: 2, cement: 2 });
}

test('a new player finds her way through her first day', async () => {
  const player = await openGame();
  const { config } = player.game;
  const { global } = config;
  const isOn = (screen: string) => player.game.screens.key === screen;
  const play = (isReached: () => unknown, ...names: (string | RegExp)[]) => player.play(isReached, ...asides, ...names);

  // She hears how it all began, and finds the dog.
  await play(() => isSearching(player), 'cutscene_intro_thumb', 'cutscene_btn_next', told);
  await player.search();
  await play(() => isOn('map_build'), 'pop_up_end_scene_mobilna_continue_to_map', told);

  // Her first building brings butterflies, and the gardener.
  await play(() => global.buildings[0]?.status === 'built', 'btn_build_animation', 'btn_buy_animation', 'btn_map_shop_animation');
  await play(() => global.firstGardenerPopUp && isFree(player), 'butterfly_building');
  await play(() => isOn('level_select'), 'gui_top_mapmobilna_level_select');

  // Each scene opens the next one; the second brings a stamp, the third a letter.
  for (const [scene, lastClue] of [
    [1, 1],
    [2, 1],
    [3, 0],
    [4, 1],
  ] as const) {
    skipToLastPlay(player, scene, lastClue);
    await play(() => isSearching(player), 'scene_select_mobilna_btn_play', told);
    await player.search();
    await play(() => isOn('level_select'), ...prizes, 'pop_up_end_scene_mobilna_btn_continue', told);
  }

  // In the evening her valley has news for her.
  config.stars = 22;
  await play(() => isOn('map_build'), 'btn_cancel');
  await play(() => global.home_building.level === 1, 'btn_start_construction_animated', 'home_building_animation');
  await play(() => !global.home_building.giftReceive && isFree(player), told, 'butterfly_building');

  await play(() => global.activeMessages[0]?.collected, 'btn_collect', 'message_envelope', 'gui_top_mapmobilna_btn_messages');

  await play(() => global.walkthrough_postage_stamp_1.pass, 'btn_cancel2', 'btn_collection1', 'gui_top_mapmobilna_btn_collection');
  await player.pass(1000);
  await player.drag({ x: 132, y: 372 }, { x: 250, y: 300 }, { x: 347, y: 243 });
  expect(global.stamp_group[1].placed).toBe(true);
  await play(() => isFree(player), told, 'btn_back', 'btn_cancel');

  await play(() => config.diamonds > 200 && isFree(player), 'btn_claim_reward', 'shop_card_btn_buy', 'btn_buy_gui');
  await play(() => config.mood_points > 80, 'mapSB_btn_buy', 'gui_top_mapmobilna_btn_avatar3');
  await play(() => isFree(player), 'btn_cancel');

  // Which challenges she gets is drawn; any can be skipped.
  await play(() => config.daily_challenges?.challenge3.completed, 'pop_up_confirm_btn_yes', 'skip', 'gui_top_mapmobilna_btn_challenges');

  // Whenever she comes back, all is as she left it.
  await player.reload();
  const { daily_challenges, global: kept } = player.game.config;
  expect({
    openScenes: Object.values(row(kept.chapters, 1).levels).filter((scene) => scene && !scene.locked).length,
    buildings: kept.buildings.length,
    home: kept.home_building.level,
    letters: kept.activeMessages.filter(({ collected }) => collected).length,
    stamp: kept.stamp_group[1].placed,
    hasWon: daily_challenges?.challenge3.completed,
  }).toEqual({ openScenes: 5, buildings: 1, home: 1, letters: 1, stamp: true, hasWon: true });
});
