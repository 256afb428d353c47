import { expect, it } from 'vitest';
import { lateRecord, openGame } from '../../bench';
import { rows } from '../record';
import { unlockChapter } from '../record/unlockChapter';

it('goes on after the last chapter: a play wins the star that the Lake Dock needs, and she is led there', async () => {
  const record = lateRecord();
  const { global } = record;
  for (const chapter of [1, 2]) unlockChapter(record, chapter);
  Object.assign(record, { stars: 109, wood: 125, bricks: 140, tiles: 130, cement: 160, surprise_boxes: 0 });
  for (const ruin of rows(global.special_buildings)) ruin.built = false;
  for (const step of global.special_buildings_upgrades) step.done = step.id < 1;
  for (const building of global.buildings) building.wait_butterflies_to_receive = false;
  Object.assign(global, { feedBackShown: true, firstGardenerPopUp: true, gardener: { ...global.gardener, next_appearing_stars: 999 } });
  const player = await openGame({ record, screen: 'level_select', kind: 'android', width: 844, height: 390 });
  player.game.speedrun_is_enabled = true;
  expect(player.sees(/^Each play wins a star/)).toBe(true);
  await player.play(
    () => player.game.screens.key === 'chapter1_level1',
    /^Tap anywhere/,
    'popup_to_be_continued',
    'scene_select_mobilna_btn_play',
  );
  await player.until(() => player.sees('Scene Progress'), 300_000);
  await player.until(() => player.sees('+1'));
  expect(player.game.config.stars).toBe(110);
  const asides = ['popup_daily_challenge_reward_btn_claim', 'fivestar_btn_claim', /^Tap anywhere/];
  await player.play(() => player.game.screens.key === 'map_build', ...asides, 'pop_up_end_scene_mobilna_continue_to_map');
  await player.play(() => player.sees('pop_up_special_start_construction'), 'hookPopUp_btn_upgrade', ...asides);
});
