/*
 * Plays building in the valley as a player would, with presses and drags, and compares what the
 * record holds before and after. The newcomer's test opens a game of its own. The tests of the
 * full valley share one player and depend on their order: one builds at `site`, the next selects
 * that building, and the last sells it.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { lateRecord, newcomer, openGame, type Player } from '../../bench';
import type { PlayerRecord } from '../record';
import type { Valley } from '../valley/Valley';
import { endVisit } from './landmarks/visits';

/** She comes to the valley for its shop: then nobody greets her with news. */
async function visitShop(player: Player): Promise<void> {
  player.game.wish = { open: 'shop' };
  await player.visit('map_build');
}

async function enterShop(record: PlayerRecord): Promise<Player> {
  const player = await openGame({ record, hasTouch: false });
  await visitShop(player);
  return player;
}

async function leaveShop(player: Player): Promise<void> {
  await player.press('btn_cancel');
  // Nobody shows her meanwhile what she could do.
  Object.assign(valley(player), { guide: undefined });
}

/**
 * Looked up at every call, because the screen is a new one after a restart. It holds only while
 * she is in the valley.
 */
const valley = ({ game }: Player) => game.screen as Valley;

const canBuild = 'You can build here';

/** What the player owns and has built, as it would be found after the end of the app. */
const standing = ({ game }: Player) => {
  // The last building is copied, so a state taken earlier keeps its values when the record changes
  // later. There must be at least one building.
  const { coins, diamonds, butterflies, global } = game.config;
  return { coins, diamonds, butterflies, count: global.buildings.length, last: { ...global.buildings.at(-1)! } };
};

test('a new player has her fountain built where she likes, and takes its butterflies', async () => {
  const player = await enterShop(newcomer());
  const before = standing(player);
  await player.press('btn_buy_animation');
  await player.until(() => valley(player).map.selection.current);
  await player.drag({ x: 300, y: 72 }); // the flower shop: her fountain stays in hand
  await player.drag({ x: 569, y: 320 }, { x: 729, y: 400 });
  await player.press('btn_build_animation');
  await player.press('butterfly_building');
  const { coins, butterflies, last } = standing(player);
  // The drag goes 160 to the right and 80 down on the screen. At a scale of 0.8 that is 160 / 0.8
  // = 200 and 80 / 0.8 = 100 on the map, counted from (2216, 970).
  const change = [before.coins - coins, butterflies - before.butterflies, last.x - 2216, last.y - 970];
  expect(change.map(Math.round)).toEqual([540, 18, 200, 100]);
});

describe('a player with a full valley', () => {
  let player: Player;
  const site = { x: 1200, y: 800 };

  beforeAll(async () => {
    const record = lateRecord();
    // A plane that comes would take the view with it.
    endVisit(record, 'airport');
    player = await enterShop(record);
    await leaveShop(player);
  });

  test('opens a door of the bar also where a building stands behind it', async () => {
    const { game_height, game_width, config, popUps } = player.game;
    const { bar, map } = valley(player);
    const { x, y } = bar.button('gui_top_mapmobilna_btn_buildings_shop')!;
    const building = config.global.buildings[60];
    // Moves the view until the building lies right behind the button. If the button is 80 left of
    // the middle, the camera looks 80 / 0.8 = 100 to the right of the building, which then appears
    // 80 left of the middle too.
    map.camera.show({ x: building.x + (game_width / 2 - x) / 0.8, y: building.y + (game_height / 2 - y) / 0.8 }, 0.8);
    await player.drag({ x, y });
    expect(popUps.isOpen).toBe(true);
    await leaveShop(player);
  });

  test('builds, closes the game in the middle, and finishes for rubies', async () => {
    const before = standing(player);
    valley(player).map.camera.show(site, 0.8);
    valley(player).buildings.openShop({ tab: 1, row: 5, isTaken: true });
    await player.until(() => player.sees(canBuild));
    await player.drag(player.where(canBuild)!); // and chooses nothing that stands behind
    await player.press('btn_build');
    const begun = standing(player);
    // The price is gone as soon as the construction begins, and the new building is the last in
    // the list, which `standing` relies on.
    expect(begun).toMatchObject({ coins: before.coins - 2880, count: before.count + 1, last: { status: 'in_construction', ...site } });

    await player.restart();
    await visitShop(player);
    await leaveShop(player);
    // Coins are compared with those after the purchase: opening the game again must neither charge
    // nor refund it.
    expect(standing(player)).toMatchObject({ coins: begun.coins, last: { status: 'in_construction' } });
    valley(player).map.camera.show(site, 0.8);
    // Nothing is finished while it is held over another building.
    await player.drag({ x: 569, y: 320 });
    // The first touch selects the building, this one carries it 270 down the screen. While it is
    // held there, the button must open no pop-up; after `btn_move` the same button does.
    await player.drag({ x: 569, y: 320 }, { x: 569, y: 590 });
    await player.press('fastBuild_button');
    expect(player.game.popUps.isOpen).toBe(false);
    await player.press('btn_move');
    await player.press('fastBuild_button');
    await player.press('btn_use_rubies');
    await player.press('pop_up_confirm_btn_yes');
    await player.press('butterfly_building');
    const built = { status: 'built', wait_butterflies_to_receive: false };
    expect(standing(player)).toMatchObject({ diamonds: before.diamonds - 108, last: built });
  });

  test('sees what she selects above its buttons, also at the lower edge of the screen', async () => {
    const { map } = valley(player);
    map.selection.select(null);
    // The view is centred 300 above the building, which puts it 300 * 0.8 = 240 below the middle
    // of the screen, down where the buttons are.
    map.camera.show({ x: site.x, y: site.y - 300 }, 0.8);
    await player.drag(map.camera.toScreen(site));
    // Screen y grows downwards, so a smaller bottom means that the picture ends above the button.
    await player.until(() => map.selection.current!.picture.getBounds().bottom < player.where('btn_move')!.y);
  });

  test('sells what she was asked about for half its price, and moves nothing onto another building', async () => {
    await visitShop(player);
    await leaveShop(player);
    const before = standing(player);
    const { camera } = valley(player).map;
    camera.show(site, 0.8);
    const spot = camera.toScreen(site);
    await player.drag(spot);
    await player.drag(spot, { x: spot.x, y: spot.y + 270 });
    await player.press('btn_move');
    // Pressing `btn_move` over the other building must leave the recorded place as it was.
    expect(standing(player).last).toMatchObject(site);

    await player.drag(camera.toScreen(site));
    // Her finger slips a little on the button.
    await player.push('btn_sell', 30);
    await player.press('pop_up_confirm_btn_yes');
    // Half of the 2880 paid when it was built in the test before: 1440.
    expect(standing(player)).toMatchObject({ coins: before.coins + 1440, count: before.count - 1 });
  });
});
