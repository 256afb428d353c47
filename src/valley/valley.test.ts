import type { PointData } from 'pixi.js';
import { describe, expect, test } from 'vitest';
import { lateRecord, newcomer, openGame, type Player } from '../../bench';
import { rows } from '../record';
import type { Valley } from './Valley';

const valley = ({ game }: Player) => game.screen as Valley;

describe('the land', () => {
  /** She has five maps, and needs nobody any more who leads her to her first building. */
  async function settler(): Promise<Player> {
    const record = newcomer();
    Object.assign(record, { maps: 5, coins: 100 });
    const place = { x: 3300, y: 1250, index: 99, id: 1, item: 'map_build_item1', special: '', paymentMethod: 'coins' } as const;
    record.global.buildings.push({ ...place, status: 'built', buildingTime: 0, wait_butterflies_to_receive: false });
    return openGame({ record, screen: 'map_build', hasTouch: false });
  }

  test('follows the finger to its edges and no further, and zooms in steps', async () => {
    const player = await settler();
    const { camera } = valley(player).map;
    const { x, y } = camera.centre;
    expect(camera.scale).toBe(0.8);
    player.touch('pointerdown', { x: 600, y: 400 });
    player.touch('pointermove', { x: 520, y: 360 });
    expect(camera.centre.x - x).toBeCloseTo(100);
    expect(camera.centre.y - y).toBeCloseTo(50);
    for (const way of [1, 2, 3, 4, 5, 6, 7, 8]) player.touch('pointermove', { x: way % 2 ? 1100 : 100, y: way % 2 ? 600 : 100 });
    player.touch('pointerup', { x: 100, y: 100 });
    player.wheel({ x: 569, y: 320 }, 100);
    await player.until(() => camera.scale === 0.7);
  });

  test('takes a path and loses a bush, and keeps both when the page is loaded anew', async () => {
    const player = await settler();
    const press = (place: PointData) => player.drag(valley(player).map.camera.toScreen(place));
    /** Brings a place of the map into the middle of the screen and taps it. */
    const tap = (place: PointData) => {
      valley(player).map.camera.show(place, 0.8);
      return press(place);
    };
    const { coins, diamonds, global } = player.game.config;
    const { length: tiles } = global.tiles;
    await tap({ x: 2280, y: 828 });
    await tap({ x: 2242, y: 851 });
    // The new tile can be tapped at once, however hasty that is.
    await press({ x: 2242, y: 851 });
    await tap({ x: 2204, y: 874 });
    expect(global.tiles).toHaveLength(tiles + 2);

    const { camera } = valley(player).map;
    const thicket = { x: 1900, y: 1100 };
    // It comes up from the lower edge: she is to see what she is asked about.
    camera.show({ x: thicket.x, y: 780 }, 0.8);
    await press(thicket);
    await player.until(() => camera.sees(thicket));
    await player.press('map_build_btn_unlock');
    await player.press('pop_up_confirm_btn_yes');
    await player.until(() => player.game.config.maps === 0);
    // What is about to vanish answers no tap any more.
    await press({ x: 1860, y: 1060 });
    expect(player.game.popUps.isOpen).toBe(false);
    expect(player.game.config).toMatchObject({ diamonds: diamonds + 3, coins: coins - 10 });

    await player.reload();
    expect(player.game.config.maps).toBe(0);
    expect(player.game.config.global.tiles).toHaveLength(tiles + 2);
    expect(player.game.config.global.map_locks[5][9]).toBe('-');
  });
});

describe('the doors of its bar', () => {
  /** Somebody who comes with a wish is not greeted with news. */
  async function oldHand(change: (record: ReturnType<typeof lateRecord>) => void): Promise<Player> {
    const record = lateRecord();
    Object.assign(record, { coins: 1000, diamonds: 0, mood_points: 10 });
    change(record);
    const player = await openGame({ record });
    player.game.wish = { open: 'newLand' };
    await player.visit('map_build');
    return player;
  }

  test('lead to the album, where the last stamp of a page brings rubies', async () => {
    const player = await oldHand(({ global }) => {
      // All red stamps but the last are in their places.
      for (const [at, stamp] of rows(global.stamp_group).slice(0, 7).entries())
        Object.assign(stamp, { placed: true, row: Math.floor(at / 4) + 1, column: (at % 4) + 1 });
    });
    const { config, popUps } = player.game;
    await player.press('gui_top_mapmobilna_btn_collection');
    await player.press('btn_collection1');
    await player.pass(1000); // the stamps lay themselves into their tray
    await player.drag({ x: 132, y: 372 }, { x: 500, y: 400 }, { x: 814, y: 428 });
    expect(rows(config.global.stamp_group)[7]).toMatchObject({ placed: true, row: 2, column: 4 });
    await player.press('btn_claim_reward');
    // When the rubies have flown to their counter, the book lies open again, but not under her finger.
    player.touch('pointerdown', { x: 600, y: 400 });
    await player.pass(5000);
    expect(popUps.isOpen).toBe(false);
    player.touch('pointerup', { x: 600, y: 400 });
    await player.until(() => popUps.isOpen);
    await player.play(() => !popUps.isOpen, 'btn_back', 'btn_cancel');
    expect(config.diamonds).toBe(30);
  });

  test('lead to the dog, where she hears of his first collar and can go to it', async () => {
    const player = await oldHand(({ global }) => {
      global.first_dog_collar = true;
      global.walkthrough_petupgrade_cloth.pass = false;
    });
    await player.press('gui_top_mapmobilna_btn_avatar1');
    await player.until(() => player.sees('You can choose this category to buy accessories to your dog.'));
    expect(player.canPress('petUpgrade_btn_group2_off')).toBe(true);
  });

  test('lead to a challenge and from there to the dog, whose meal wins it and cheers him up', async () => {
    const player = await oldHand(() => {});
    const { challengeManager, config, popUps } = player.game;
    const { challenge1, challenge2, challenge3 } = challengeManager.set;
    // One of the others could ask for a treat, too.
    for (const { properties } of [challenge2, challenge3]) properties.method = 'UseHint';
    const icon = { icon_key: 'popup_daily_challenge_DogMoodBar', icon_scale: 1 };
    const properties = { ...icon, method: 'DogMoodBar' as const, description: 'Give Reraza a treat' };
    Object.assign(challenge1, { type: 'dog', completed: false, properties, reward: { diamonds: 1, maps: 1 } });
    const face = () => valley(player).bar.button('gui_top_mapmobilna_btn_avatar')!.texture.label;
    expect(face()).toBe('gui_top_mapmobilna_btn_avatar1');

    // Last time she looked at collars, which are all still locked.
    player.game.dogShopMemory.tab = 1;
    await player.press('gui_top_mapmobilna_btn_challenges');
    await player.press('popup_daily_challenge_btn_goto');
    await player.press('mapSB_btn_buy');
    expect(config.mood_points).toBeGreaterThan(10);
    expect(config.coins).toBeLessThan(1000);
    await player.press('popup_daily_challenge_reward_btn_claim');
    // The card is about to go: another tap must not reach the next treat behind it.
    await player.pass(600);
    await player.drag({ x: 569, y: 535 });
    await player.play(() => !popUps.isOpen, 'btn_cancel');
    expect(config).toMatchObject({ diamonds: 1, daily_challenges: { challenge1: { completed: true } } });
    expect(face()).not.toBe('gui_top_mapmobilna_btn_avatar1');
  });
});
