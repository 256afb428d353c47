/*
 * Plays the whole game in the state after the story's last chapter, to see that each further star
 * leads the player on to the next thing to build, buy or play. `comeWith` prepares a record and
 * opens the game in the valley, and `winStar` plays one scene and returns. The tests therefore
 * start one star below the count they are about. From there `play` is given a condition to reach
 * and the names of what may be pressed on the way.
 */
import { expect, it, vi } from 'vitest';
import { defaultRecord, lateRecord, openGame, type Player, type PlayerRecord } from '../../bench';
import { atDock } from '../buildings/landmarks/arrivals';
import { row, rows } from '../record';
import { startGame } from '../record/samples/startGame';
import { unlockChapter } from '../record/unlockChapter';
import type { Valley } from '../valley/Valley';

/** What she presses on all that comes up between a play and her valley. */
const onward = [
  'popup_daily_challenge_reward_btn_claim',
  'fivestar_btn_claim',
  'giftbox_closed',
  /^(Tap|Click) anywhere/,
  'popup_to_be_continued',
  'pop_up_end_scene_mobilna_continue_to_map',
] as const;

/** Somebody in her valley who has won all stars of the story and so many more, and has built the first of the great buildings. */
async function comeWith(stars: number, buildings: number, change: (record: PlayerRecord) => void = () => {}): Promise<Player> {
  const record = lateRecord();
  const { global } = record;
  for (const chapter of [1, 2]) unlockChapter(record, chapter);
  // These three come from a newly started game, so that nothing in the late record has been built
  // there yet. The lines below then mark as done just what the test asks for.
  const { stable, hippodrome, special_buildings } = startGame(defaultRecord()).config.global;
  Object.assign(global, { stable, hippodrome, special_buildings });
  // With `buildings` at 3 the steps with an id below 3 are done and the step with id 3 is still to
  // come.
  for (const step of global.special_buildings_upgrades) step.done = step.id < buildings;
  row(special_buildings, 1).built = buildings > 1;
  for (const building of global.buildings) building.wait_butterflies_to_receive = false;
  Object.assign(record, { stars, wood: 300, bricks: 300, tiles: 300, cement: 300, surprise_boxes: 0 });
  // With 999 stars to wait for, the gardener does not turn up in the middle of a test. The first
  // test sets this back to 0 when it is ready for him.
  Object.assign(global, { feedBackShown: true, firstGardenerPopUp: true, gardener: { ...global.gardener, next_appearing_stars: 999 } });
  // Runs last, so a test can override everything set above, but before the game opens with the
  // record.
  change(record);
  const player = await openGame({ record, screen: 'map_build', kind: 'android', width: 844, height: 390 });
  player.game.speedrun_is_enabled = true;
  return player;
}

/** From her valley into a scene and back, with one star more. */
async function winStar(player: Player): Promise<void> {
  const { config, screens } = player.game;
  // The count is copied before the scene, since `config.stars` itself is what the play changes.
  const { stars } = config;
  await player.press('gui_top_mapmobilna_level_select');
  await player.play(() => screens.key === 'chapter1_level1', ...onward, 'scene_select_mobilna_btn_play');
  await player.play(() => screens.key === 'map_build', ...onward);
  expect(config.stars).toBe(stars + 1);
}

/**
 * `onward` is included because other popups may come up before the building can be started.
 */
const start = ['hookPopUp_btn_upgrade', 'pop_up_special_start_construction', ...onward] as const;
const day = 24 * 3_600_000;

// The star won here is number 110, which is also a multiple of five, so the gift comes up on the
// same way back.
it('wins the star that the Lake Dock needs, and a gift for every fifth; a ship brings goods', async () => {
  const player = await comeWith(109, 1);
  await winStar(player);
  await player.play(() => player.sees('panel_special_building'), ...start);
  await player.leave(day);
  // The gardener waits until the ship is there.
  player.game.config.global.gardener.next_appearing_stars = 0;
  await player.play(() => player.sees('lake_dock_boat'), ...onward, 'butterfly_building');
  // Seeing the boat is not enough: the map must also have been moved to where the dock stands.
  const { camera } = (player.game.screen as Valley).map;
  expect(camera.sees(atDock)).toBe(true);
});

it('is led from her valley to the stable when that can grow', async () => {
  const player = await comeWith(194, 2);
  await winStar(player);
  // The value is -1 as long as nothing is being built at the stable.
  await player.play(() => player.game.config.global.stable_in_construction !== -1, ...start);
  expect(player.game.screens.key).toBe('ranch');
  await player.leave(day);
  await player.play(() => player.sees('ranch_stable_2'), ...onward);
});

// The first two horses stay as they are. From the third on they are locked again and their places
// emptied, so that the 230th star has something to unlock.
it('hears what is new in the shops, one after the other, and buys the third horse', async () => {
  const player = await comeWith(229, 3, ({ global }) => {
    for (const horse of rows(global.horse_shop).slice(2)) Object.assign(horse, { locked: true, owned: false });
    for (const place of rows(global.horses).slice(2)) Object.assign(place, { horse_id: '', horse_type: '' });
  });
  // The spy has to be in place before the star is won, because the news is told on the way back to
  // the valley.
  const told = vi.spyOn(player.game.show, 'unlockedItem');
  await winStar(player);
  expect(told.mock.calls.map(([{ name }]) => name)).toEqual(['Bike', 'Belgian Horse']);
  await player.play(() => player.game.screens.key === 'ranch', ...onward, /^special_building_1_more_levels/);
  await player.play(() => player.sees('horse_3_front'), ...onward, 'mapSB_btn_buy', 'btn_buy_horse');
});

// Game 7 is locked again in the late record, so only the 438th star can open it.
it('finds the bubble shooter open in the fun house, and plays it', async () => {
  const player = await comeWith(437, 4, ({ global }) => {
    Object.assign(row(global.fun_house_games, 7), { locked: true, firstTimeOpen: false });
    Object.assign(global.buildings[0], { x: 2700, y: 950 }); // the fun house, beside her Home
  });
  await winStar(player);
  await player.play(() => player.game.screens.key === 'funhouse', ...onward, 'showman_mark');
  await player.press('funhouse_btn_7');
  await player.until(() => player.sees(/^Shoot the bubbles/));
  await player.drag({ x: 700, y: 200 });
  await player.find('bubbleshooter_bg');
});
