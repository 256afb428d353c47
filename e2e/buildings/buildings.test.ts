/*
 * Plays through buying, placing, finishing, moving and selling buildings in the valley, by
 * pressing what is on the screen and then comparing the player's record before and after. `start`
 * puts a record into the browser's storage and `restart` loads the game from it, ending in the
 * shop. The first test has a page to itself; those of the full valley share one page and one
 * player, and the last sells what the one before it has built, so their order matters.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, inject, test, vi } from 'vitest';
import { endVisit } from '../../src/buildings/landmarks/visits';
import { defaultRecord, type PlayerRecord, row } from '../../src/record';
import { lateRecord } from '../../src/record/samples/lateRecord';
import { savedEntries } from '../../src/record/samples/savedEntries';
import { startGame } from '../../src/record/samples/startGame';
import type { Valley } from '../../src/valley/Valley';
import type { ValleyBar } from '../../src/valley/ValleyBar';
import { arrival } from '../arrival';
import { useBrowser } from '../browser';
import { Hand } from '../Hand';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });

const browser = useBrowser();
let page: Page;
let hand: Hand;

/** Starts the game with a saved record. */
async function start(config: PlayerRecord): Promise<void> {
  page = await browser.newPage();
  hand = new Hand(page);
  // Storage belongs to an address, so a plain file from the same one is opened first: the entries
  // are then in place before the game starts and reads them.
  await page.goto(`${inject('address')}biome.json`);
  await page.evaluate((entries) => Object.assign(localStorage, entries), savedEntries(config, new URL(inject('address')).host));
  await restart();
}

/** As after the end of the app. The player comes to the valley for its shop: then nobody greets her with news. */
async function restart(): Promise<void> {
  // Goes on as soon as the page begins to load; `arrival` does the real waiting.
  await page.goto(inject('address'), { waitUntil: 'commit' });
  // A screen that has not quite begun would take the wish for the shop with it.
  await arrival(page, 'level_select', 'map_build');
  await visitShop();
}

/**
 * Returns without waiting for the valley. The next `press` waits by itself until its picture can
 * be reached.
 */
const visitShop = () =>
  page.evaluate(() => {
    const game = window.game!;
    game.wish = { open: 'shop' };
    game.screens.start('map_build');
  });

async function leaveShop(): Promise<void> {
  // Hints come to a player who rests, as this one does between two presses.
  await page.evaluate(() => void Object.assign(window.game!.screen!, { guide: undefined }));
  await hand.press('btn_cancel');
  // Until the shop is gone it could take the presses meant for the valley.
  await page.waitForFunction(() => !window.game!.popUps.isOpen);
}

/** What the player owns and has built, as it would be found after the end of the app. */
const saved = () =>
  page.evaluate(() => {
    // `last` stands for the newest building: the tests rely on a new one going to the end of the
    // list.
    const { config } = window.game!;
    const { buildings } = config.global;
    return {
      coins: config.coins,
      diamonds: config.diamonds,
      butterflies: config.butterflies,
      count: buildings.length,
      last: buildings.at(-1)!,
    };
  });

test('a new player has her fountain built where she likes, and takes its butterflies', async () => {
  const { config } = startGame(defaultRecord());
  Object.assign(config, { intro_played: true, stars: 6 });
  Object.assign(row(row(config.global.chapters, 1).levels, 1), { progress: 0.5 });
  await start(config);
  await hand.press('btn_buy_animation');
  // The tap and stroke below go to fixed places and wait for nothing, so the fountain must already
  // be in hand.
  await page.waitForFunction(() => (window.game!.screen as Valley).map.selection.current);
  await hand.tap(300, 72); // the flower shop: her fountain stays in hand
  // Moves by 160 and 80 on the screen, which at a zoom of 0.8 is 160 / 0.8 = 200 and 80 / 0.8 =
  // 100 in the valley, as expected below.
  await hand.stroke({ x: 569, y: 320 }, { x: 729, y: 400 });
  await hand.press('btn_build_animation');
  await hand.press('butterfly_building');
  const { coins, butterflies, last } = await saved();
  // Coins are counted as spent and butterflies as gained. `config` is the test's own copy, which
  // the game in the page does not change, so it still holds the values from the start.
  expect([config.coins - coins, butterflies - config.butterflies, last.x - 2216, last.y - 970].map(Math.round)).toEqual([
    540, 18, 200, 100,
  ]);
  await page.close();
});

describe('a player with a full valley', () => {
  beforeAll(async () => {
    const player = lateRecord();
    // A plane that comes would take the view with it.
    endVisit(player, 'airport');
    await start(player);
    await leaveShop();
  });
  afterAll(() => page.close());

  test('opens a door of the bar also where a building stands behind it', async () => {
    const door = await page.evaluate(() => {
      const { game_height, game_width, screen } = window.game!;
      const { x, y } = (screen!.getComponent('gui_top') as ValleyBar).button('gui_top_mapmobilna_btn_buildings_shop')!;
      const building = window.game!.config.global.buildings[60];
      // Chooses the view so that the building lies exactly behind the door. With a width of 1138
      // and a door at x = 1049, the centre is (569 - 1049) / 0.8 = 600 to the left of the
      // building, which then appears at 569 + 600 * 0.8 = 1049.
      const centre = { x: building.x + (game_width / 2 - x) / 0.8, y: building.y + (game_height / 2 - y) / 0.8 };
      (screen as Valley).map.camera.show(centre, 0.8);
      return { x, y };
    });
    // Taps the bare place instead of looking for the picture, so whatever lies on top there gets
    // the touch.
    await hand.tap(door.x, door.y);
    await page.waitForFunction(() => window.game!.popUps.isOpen);
    await leaveShop();
  });

  test('builds, closes the game in the middle, and finishes for rubies', async () => {
    const before = await saved();
    await page.evaluate(() => {
      const { buildings, map } = window.game!.screen as Valley;
      // The new building starts in the middle of the view, hence the 1200 and 800 expected of it
      // below.
      map.camera.show({ x: 1200, y: 800 }, 0.8);
      buildings.openShop({ tab: 1, row: 5, isTaken: true });
    });
    await hand.press('You can build here'); // and chooses nothing that stands behind
    await hand.press('btn_build');
    const site = await saved();
    expect(site).toMatchObject({
      coins: before.coins - 2880,
      count: before.count + 1,
      last: { status: 'in_construction', x: 1200, y: 800 },
    });

    await restart();
    await leaveShop();
    // The restart has neither charged her again nor finished the building.
    expect(await saved()).toMatchObject({ coins: site.coins, last: { status: 'in_construction' } });
    await page.evaluate(() => (window.game!.screen as Valley).map.camera.show({ x: 1200, y: 800 }, 0.8));
    // Nothing is finished while it is held over another building.
    await hand.tap(569, 320);
    // The middle of the 1138 by 640 window is (569, 320), where the view has just put the site.
    // The stroke takes it 270 down, or 270 / 0.8 = 337.5 in the valley.
    await hand.stroke({ x: 569, y: 320 }, { x: 569, y: 590 });
    await hand.press('fastBuild_button');
    expect(await page.evaluate(() => window.game!.popUps.isOpen)).toBe(false);
    await hand.press('btn_move');
    await hand.press('fastBuild_button');
    await hand.press('btn_use_rubies');
    await hand.press('pop_up_confirm_btn_yes');
    await hand.press('butterfly_building');
    expect(await saved()).toMatchObject({ diamonds: before.diamonds - 108, last: { status: 'built', wait_butterflies_to_receive: false } });
  });

  test('sells what she was asked about for half its price, and moves nothing onto another building', async () => {
    // Starting the valley anew drops whatever the test before had selected or open.
    await visitShop();
    await leaveShop();
    const before = await saved();
    const spot = await page.evaluate(() => {
      const { map } = window.game!.screen as Valley;
      map.camera.show({ x: 1200, y: 800 }, 0.8);
      // Asks the camera for the place on the screen, since both clicks and the stroke need it in
      // those measures.
      const { x, y } = map.camera.toScreen({ x: 1200, y: 800 });
      return { x, y };
    });
    await page.mouse.click(spot.x, spot.y);
    await hand.stroke(spot, { x: spot.x, y: spot.y + 270 });
    await hand.press('btn_move');
    // The stroke ended on another building, so the old place still holds.
    expect((await saved()).last).toMatchObject({ x: 1200, y: 800 });

    await page.mouse.click(spot.x, spot.y);
    await hand.press('btn_sell');
    await hand.press('pop_up_confirm_btn_yes');
    // Half of the 2880 paid in the test before is 1440; the rubies spent on finishing do not
    // count.
    expect(await saved()).toMatchObject({ coins: before.coins + 1440, count: before.count - 1 });
  });
});
