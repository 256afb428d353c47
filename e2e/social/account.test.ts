/*
 * Takes one player on one device through her profile, her letters, a visit to a friend, a
 * purchase, the settings and finally the deletion of her data. The tests share the phone and the
 * server and must run in this order, since each goes on from the screen and the balances that the
 * one before has left. They press what the screen shows and then compare the config with the
 * expected values.
 */
import { afterAll, beforeAll, expect, inject, test, vi } from 'vitest';
import { type RunningServer, startServer } from '../../src/sync/samples/startServer';
import { useBrowser } from '../browser';
import { hurry } from '../hurry';
import { PlayedDevice } from '../startup/PlayedDevice';

vi.setConfig({ testTimeout: 300_000 });

const browser = useBrowser();
let server: RunningServer;
let phone: PlayedDevice;

beforeAll(async () => {
  server = await startServer();
  phone = new PlayedDevice(await browser.newContext(), inject('address'), server.address);
  await phone.begin();
  await phone.reach('cutscene_intro_video');
  await phone.play(1, 1);
  await phone.page.evaluate(() => {
    const { config, screens } = window.game!;
    // The balances start at zero so that the later tests can expect exact sums.
    Object.assign(config, { intro_played: true, energy: 60, coins: 0, diamonds: 0 });
    config.global.dog_found = true;
    screens.start('map_build');
  });
  await phone.reach('map_build');
  // The map is the current screen before it takes input, so the presses have to wait for the end
  // of loading and for the lock to open.
  await phone.page.waitForFunction(() => !window.game!.load.isLoading && !window.game!.input.isLocked);
  await hurry(phone.page);
}, 300_000);
afterAll(async () => {
  await phone.page.close();
  await server.stop();
});

/**
 * Looks the phone up at each call, since it is assigned only in beforeAll.
 */
const press = (picture: string) => phone.press(picture);

const record = () =>
  phone.page.evaluate(() => {
    const { coins, diamonds, facebook_user_id, global } = window.game!.config;
    const { your_name, your_avatar, is_muted, postcard_group } = global;
    const [postcard] = postcard_group.filter((item) => 'source' in item && item.source === 'postcard2_1');
    return { coins, diamonds, facebook_user_id, your_name, your_avatar, is_muted, postcards: (postcard as { copies: number }).copies };
  });

const openSettings = () => phone.page.evaluate(() => window.game!.screen!.getComponent('settings_panel')!.startComponent());

/** Waits until the screen shows a text. */
const find = (text: string) =>
  phone.page.waitForFunction((text) => {
    type Node = { children: readonly Node[]; text?: string };
    // Searches the display tree downwards for a node whose text is exactly this one; part of a
    // longer text does not match.
    const shows = (node: Node): boolean => node.text === text || node.children.some(shows);
    return shows(window.game!.hud);
  }, text);

/** Goes all the way that is to keep her from it. */
async function deleteData(): Promise<void> {
  // The settings must be open already. They stay open after a failed attempt, so the second one
  // starts here directly.
  await press('settings_panel_junk_icon');
  // So it reads when it has waited long enough.
  await press('Delete');
  await press('pop_up_confirm_btn_yes');
}

test('a player changes her name and her picture', async () => {
  await phone.page.evaluate(() => {
    window.game!.config.global.your_name = 'Marta';
    window.game!.show.profile();
  });
  await press('text_field');
  await press('keyboard_key');
  // The name grows from two sources: the key pressed on the screen adds "1" and the real keyboard
  // "b", which makes "Marta1b".
  await phone.page.keyboard.type('b');
  for (const key of ['keyboard_key_done', 'score_box_btn_change_avatar']) await press(key);
  await press('score_box_avatar2');
  await press('btn_cancel2');
  expect(await record()).toMatchObject({ your_name: 'Marta1b', your_avatar: 2 });
});

test('each letter gives what it brings, once', async () => {
  for (const letter of [0, 2, 3]) {
    await phone.page.evaluate((index) => {
      const { config, show } = window.game!;
      // Each round replaces the whole list with one uncollected letter, so btn_collect can only
      // mean that one.
      config.global.activeMessages = [{ index, time: 1, read: true, collected: false }];
      show.mailbox();
    }, letter);
    await press('btn_collect');
    await press('btn_cancel2');
    // The next mailbox opens only when this one has gone; otherwise a press could hit the old
    // pop-up.
    await phone.page.waitForFunction(() => !window.game!.popUps.isOpen);
  }
  expect(await record()).toMatchObject({ coins: 500, diamonds: 10, postcards: 1 });
});

test('a player visits a valley, sends a gift there and comes home', async () => {
  await phone.page.evaluate(() => window.game!.show.friends(() => {}));
  await press('popup_social_btn_visit');
  await phone.reach('friendMap');
  await phone.page.waitForFunction(() => !window.game!.input.isLocked);
  await press('friendMap_gifts_panel_click');
  await press('friendMap_gifts_panel_send');
  await press('btn_claim_reward');
  // The 10 diamonds from the letters have become 12, while the coins are still 500.
  expect(await record()).toMatchObject({ coins: 500, diamonds: 12 });
  await press('friendMap_back_to_valley');
  await phone.reach('map_build');
  await phone.page.waitForFunction(() => !window.game!.input.isLocked);
});

test('a player flies with the balloon that she has bought and chosen', async () => {
  await phone.page.evaluate(() => {
    const { config, show } = window.game!;
    // The balloon costs 300, which leaves the 10 diamonds checked below.
    config.diamonds = 310;
    show.friends(() => {});
  });
  for (const picture of ['gui_top_mapmobilna_btn_social_store', 'mapSB_btn_buy', 'pop_up_confirm_btn_yes']) await press(picture);
  await press('pop_up_notification_popup');
  await press('Choose');
  await phone.page.waitForFunction(() => window.game!.config.social?.balloon === 'balloon_body_blue');
  expect((await record()).diamonds).toBe(10);
  // Two windows are open on top of each other, and each press closes one.
  for (const _ of ['shop', 'friends']) await press('btn_cancel');
});

test('a player switches the sounds off', async () => {
  await openSettings();
  await press('Sounds');
  await press('btn_cancel2');
  expect(await record()).toMatchObject({ is_muted: true });
});

test('a player signs in and out, and hears that her data stays when the server does not answer', async () => {
  await openSettings();
  await press('settings_panel_btn_connect');
  await press('popup_facebook_btn_connect');
  // This is an element of the page and not a picture of the game, so it is found by its role.
  await phone.page.getByRole('button', { name: 'Robin Hartwell' }).click();
  await find('Connected as Robin');
  expect(await record()).toMatchObject({ facebook_user_id: '90001' });
  await press('settings_panel_btn_logout');
  await press('pop_up_confirm_btn_yes');
  await phone.page.waitForFunction(() => window.game!.config.facebook_user_id === '');

  await phone.page.evaluate(() => {
    const { fetch } = window;
    window.fetch = () => Promise.reject(new TypeError('Offline'));
    // The real fetch is kept in a function on window, because a later evaluate shares no variables
    // with this one.
    Object.assign(window, { connect: () => Object.assign(window, { fetch }) });
  });
  await deleteData();
  await find('Data was not successfuly deleted');
  // A failed deletion must leave the local data alone too: the 500 coins from the letters are
  // still there.
  expect(await record()).toMatchObject({ coins: 500 });
  await press('pop_up_notification_popup');

  await phone.page.evaluate(() => (window as unknown as { connect(): void }).connect());
  await deleteData();
  await find('Data successfuly deleted!');
  await phone.restart();
  await phone.reach('splash');
  // The restart loads the game anew from what is stored, so coins or progress that had survived on
  // the device or on the server would show here.
  expect((await record()).coins).not.toBe(500);
  expect(await phone.progress()).toBe('');
});
