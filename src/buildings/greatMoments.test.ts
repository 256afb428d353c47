/*
 * Plays the moments when several things want the player's attention at once: a finished house, its
 * news, the butterfly lesson, visitors and a selection on the map. Each test starts from
 * homeBuilder's record, changes what matters to it, and then checks the order in which things
 * appear. Absence is checked after a fixed time, presence by waiting for it.
 */
import { describe, expect, it } from 'vitest';
import { newcomer, openGame, type Player } from '../../bench';
import { siteOf } from '../record/UpgradeSite';
import type { Valley } from '../valley/Valley';
import { homePlace } from './home/homePlace';

/** She knows her valley, and could improve her Home. */
function homeBuilder() {
  const record = newcomer();
  const { global } = record;
  Object.assign(record, { stars: 20, bricks: 9, wood: 9, tiles: 9, cement: 9, entered_map_once: true });
  // These flags count the first lessons and visits as done, so that they don't come between the
  // steps of a test. A test that needs one sets it back.
  Object.assign(global, { first_butterflies: true, first_building_builded: true, firstGardenerPopUp: true });
  // Far above the 20 stars she has here.
  global.gardener.next_appearing_stars = 999;
  return record;
}

/**
 * The record counts levels from 0: the house with level 1 is the one this news calls level 2.
 */
const news = /It has grown to level 2!/;
const lesson = /Collect the butterflies/;

it('shows a player her new house before anybody explains its butterflies', async () => {
  const player = await openGame({ record: homeBuilder() });
  await player.press('home_building_animation');
  await player.press('btn_start_construction_animated');
  await player.until(() => player.sees('home_building_more_levels_1'));
  await player.pass(1500);
  // The new house has been in view for 1.5 seconds, and still nothing may cover it.
  expect([player.sees(news), player.sees(lesson)]).toEqual([false, false]);
  await player.until(() => player.sees(news));
  // The news stays open and unread for three seconds; the lesson has to wait until it is pressed
  // away.
  await player.pass(3000);
  expect(player.sees(lesson)).toBe(false);
  await player.press(news);
  await player.until(() => player.sees(lesson));
  await player.press('butterfly_building');
});

// Looking 220 below the Home's place moves the house up on the screen, where there is little room
// above the butterflies for an arrow.
it('covers no butterflies with what explains them, though the house stands at the upper edge', async () => {
  const player = await openGame({ record: homeBuilder() });
  const { camera } = (player.game.screen as Valley).map;
  camera.show({ x: homePlace.x, y: homePlace.y + 220 });
  await player.press('home_building_animation');
  await player.press('btn_start_construction_animated');
  await player.until(() => player.sees(news));
  await player.press(news);
  await player.until(() => player.sees(lesson));
  await player.pass(500);
  // More than 60 must lie between the two, whether the arrow ends up above or below.
  expect(Math.abs(player.where('butterfly_building')!.y - player.where('arrow_animation')!.y)).toBeGreaterThan(60);
});

it('leaves the map where it is when what waits for her is in sight, and points at it', async () => {
  const record = homeBuilder();
  // The house is finished and its butterflies wait from the start, so no building time has to
  // pass.
  Object.assign(record.global.home_building, { level: 1, giftReceive: true });
  const player = await openGame({ record });
  await player.press(news);
  const { camera } = (player.game.screen as Valley).map;
  // The numbers are taken out before the press; keeping the centre object itself could let the
  // expected value move along with the camera.
  const { x, y } = camera.centre;
  await player.press('Butterflies Ready');
  await player.until(() => player.sees('arrow_animation'));
  expect(camera.centre).toEqual({ x, y });
});

it('lets what she has taken arrive before somebody comes by', async () => {
  const record = homeBuilder();
  Object.assign(record.global.home_building, { level: 1, giftReceive: true });
  // homeBuilder marks this visit as done. Here it must be open again, or no Surprise Gift would be
  // due.
  record.global.firstGardenerPopUp = false;
  const player = await openGame({ record });
  await player.press(news);
  await player.press('Butterflies Ready');
  await player.press('butterfly_building');
  // One second after the butterflies are taken the visitor must still hold back, but he does come
  // in the end.
  await player.pass(1000);
  expect(player.sees('Surprise Gift')).toBe(false);
  await player.until(() => player.sees('Surprise Gift'));
});

it('opens the fun house before its showman invites her in', async () => {
  const record = homeBuilder();
  Object.assign(record, { stars: 45, coins: 9000, bricks: 0 });
  record.global.map_shop_fun_house = true;
  const player = await openGame({ record });
  // Row 0 of the first tab is the fun house.
  await player.visit('map_build', { open: 'shop', goal: { tab: 1, row: 0, isTaken: true } });
  await player.press('btn_build');
  await player.play(() => player.sees(/Step right in/), 'Butterflies Ready');
  // The building must be on the map by the time the invitation is read, not merely paid for.
  expect(player.sees('map_build_funhouse')).toBe(true);
});

describe('while something on the map is selected', () => {
  const fountain = { x: 2400, y: 1050, index: 99, id: 1, item: 'map_shop_group2_item1', special: '', paymentMethod: 'coins' } as const;

  /** Her Home is finished in some seconds. */
  async function openValley(): Promise<Player> {
    const record = homeBuilder();
    const { global } = record;
    record.bricks = 0;
    // Put into the record before the game opens, as a finished building without butterflies, so
    // that nothing but the Home has news.
    global.buildings.push({ ...fountain, status: 'built', buildingTime: 0, wait_butterflies_to_receive: false });
    const player = await openGame({ record });
    await player.pass(1500); // she has nothing else to hear of
    const home = siteOf(player.game.config.global, 'home');
    home.start();
    // Eight seconds leave the test time to select something or take it in hand before the Home is
    // finished.
    home.timeLeft = 8;
    return player;
  }

  it('shows her all the same what has become of her Home', async () => {
    const player = await openValley();
    await player.press(fountain.item);
    // The sell button serves as the sign of a selection: it can be pressed while the fountain is
    // selected, and no longer once the news has been pressed.
    expect(player.canPress('btn_sell')).toBe(true);
    await player.press(news);
    expect(player.canPress('btn_sell')).toBe(false);
  });

  it('leaves in her hand what she has not paid yet, and tells her when it stands', async () => {
    const player = await openValley();
    await player.visit('map_build', { open: 'shop', goal: { tab: 2, row: 1, isTaken: true } });
    await player.find('btn_build');
    // Nine seconds outlast the eight that the Home needs, so it is finished while the unpaid
    // building is still in her hand.
    await player.pass(9000);
    expect(player.sees(news)).toBe(false);
    await player.press('btn_build');
    await player.until(() => player.sees(news));
    // The fountain from the record and the one just paid for: the news did not cost her the
    // purchase.
    expect(player.game.config.global.buildings).toHaveLength(2);
  });
});
