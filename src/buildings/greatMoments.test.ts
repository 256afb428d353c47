import { expect, it } from 'vitest';
import { newcomer, openGame } from '../../bench';
import type { Valley } from '../valley/Valley';

/** She knows her valley, and could improve her Home. */
function homeBuilder() {
  const record = newcomer();
  const { global } = record;
  Object.assign(record, { stars: 20, bricks: 9, wood: 9, tiles: 9, cement: 9, entered_map_once: true });
  Object.assign(global, { first_butterflies: true, first_building_builded: true, firstGardenerPopUp: true });
  global.gardener.next_appearing_stars = 999;
  return record;
}

const news = /It has grown to level 2!/;
const lesson = /Collect the butterflies/;

it('shows a player her new house before anybody explains its butterflies', async () => {
  const player = await openGame({ record: homeBuilder() });
  await player.press('home_building_animation');
  await player.press('btn_start_construction_animated');
  await player.until(() => player.sees('home_building_more_levels_1'));
  await player.pass(1500);
  expect([player.sees(news), player.sees(lesson)]).toEqual([false, false]);
  await player.until(() => player.sees(news));
  await player.pass(3000);
  expect(player.sees(lesson)).toBe(false);
  await player.press(news);
  await player.until(() => player.sees(lesson));
  await player.press('butterfly_building');
});

it('leaves the map where it is when what waits for her is in sight, and points at it', async () => {
  const record = homeBuilder();
  Object.assign(record.global.home_building, { level: 1, giftReceive: true });
  const player = await openGame({ record });
  await player.press(news);
  const { camera } = (player.game.screen as Valley).map;
  const { x, y } = camera.centre;
  await player.press('Butterflies Ready');
  await player.until(() => player.sees('arrow_animation'));
  expect(camera.centre).toEqual({ x, y });
});

it('lets what she has taken arrive before somebody comes by', async () => {
  const record = homeBuilder();
  Object.assign(record.global.home_building, { level: 1, giftReceive: true });
  record.global.firstGardenerPopUp = false;
  const player = await openGame({ record });
  await player.press(news);
  await player.press('Butterflies Ready');
  await player.press('butterfly_building');
  await player.pass(1000);
  expect(player.sees('Surprise Gift')).toBe(false);
  await player.until(() => player.sees('Surprise Gift'));
});
