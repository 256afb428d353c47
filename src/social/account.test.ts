/*
 * Plays through what a player does with her account, in one running game against one started
 * server: her profile, the mailbox, a friend's valley, the balloon shop, the sounds, signing in
 * and out, and deleting her data. The tests share that server and that phone and build on each
 * other: the coins and diamonds that one leaves are what a later one counts from. So they need to
 * run in the order written, with the deletion, which replaces the game, at the end.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { line, openGame, type Player, startServer } from '../../bench';
import { row, rows } from '../record';
import type { RunningServer } from '../sync/samples/startServer';

// A busy machine takes its time to start the game server.
vi.setConfig({ hookTimeout: 300_000 });

let server: RunningServer;
let phone: Player;

beforeAll(async () => {
  server = await startServer();
  phone = await openGame({ kind: 'android', server });
  await phone.press('popup_facebook_connect_bg_no_reward');
  await phone.reach('cutscene_intro_video');
  const { config, saveGameManager, syncApiManager } = phone.game;
  // Gives her some progress to lose: the last test checks that it is 0 in every level once the
  // data has been deleted.
  Object.assign(row(row(config.global.chapters, 1).levels, 1), { progress: 0.6, locked: false });
  Object.assign(config, { intro_played: true, energy: 60, coins: 0, diamonds: 0, progress_chapter: 1, progress_scene: 1 });
  config.global.dog_found = true;
  saveGameManager.saveGame();
  await syncApiManager.updateDevice();
  await phone.visit('map_build');
});
afterAll(() => server.stop());

/**
 * Reads the game at each call instead of keeping it, as the phone gets another one when the data
 * is deleted.
 */
const openSettings = () => phone.game.screen!.getComponent('settings_panel')!.startComponent();

/** Goes all the way that is to keep her from it. */
async function deleteData(): Promise<void> {
  await phone.press('settings_panel_junk_icon');
  // So it reads when it has waited long enough.
  await phone.press('Delete');
  await phone.press('pop_up_confirm_btn_yes');
}

test('a player changes her name and her picture', async () => {
  const { game } = phone;
  game.config.global.your_name = 'Marta';
  game.show.profile();
  await phone.press('text_field');
  // The key on the screen adds the 1 and the keydown event after it the b, so Marta1b proves that
  // both ways of typing reach the same field.
  await phone.press('keyboard_key');
  window.dispatchEvent(Object.assign(new Event('keydown'), { key: 'b' }));
  for (const key of ['keyboard_key_done', 'score_box_btn_change_avatar', 'score_box_avatar2', 'btn_cancel2']) await phone.press(key);
  expect(game.config.global).toMatchObject({ your_name: 'Marta1b', your_avatar: 2 });
});

test('each letter gives what it brings, once', async () => {
  const { config, popUps, show } = phone.game;
  // Each letter lies alone in the mailbox, so the one button to collect can only mean this letter.
  for (const index of [0, 2, 3]) {
    config.global.activeMessages = [{ index, time: 1, read: true, collected: false }];
    show.mailbox();
    await phone.press('btn_collect');
    await phone.press('btn_cancel2');
    // The next letter is put in only after the mailbox has closed, or it would open over the old
    // one.
    await phone.until(() => !popUps.isOpen);
  }
  // Both purses began at 0, so this is the sum of the three letters, and one that paid twice would
  // overshoot it.
  expect(config).toMatchObject({ coins: 500, diamonds: 10 });
  expect(rows(config.global.postcard_group).find(({ source }) => source === 'postcard2_1')).toMatchObject({ copies: 1 });
});

test('a player visits a valley, sends a gift there and comes home', async () => {
  phone.game.show.friends(() => {});
  await phone.press('popup_social_btn_visit');
  await phone.reach('friendMap');
  for (const key of ['friendMap_gifts_panel_click', 'friendMap_gifts_panel_send', 'btn_claim_reward']) await phone.press(key);
  // The letters left 10 diamonds; the gift sent here brings the other 2 and no coins.
  expect(phone.game.config).toMatchObject({ coins: 500, diamonds: 12 });
  await phone.press('friendMap_back_to_valley');
  await phone.reach('map_build');
});

test('a player flies with the balloon that she has bought and chosen', async () => {
  const { config, show } = phone.game;
  // The balloon costs 300, so 310 leaves the 10 expected below.
  config.diamonds = 310;
  show.friends(() => {});
  for (const key of ['gui_top_mapmobilna_btn_social_store', 'mapSB_btn_buy', 'pop_up_confirm_btn_yes']) await phone.press(key);
  await phone.press('pop_up_notification_popup');
  await phone.press('Choose');
  await phone.until(() => config.social?.balloon === 'balloon_body_blue');
  expect(config.diamonds).toBe(10);
  // The shop lies over the list of friends and both close by the same button, so it is pressed
  // twice.
  for (const _ of ['shop', 'friends']) await phone.press('btn_cancel');
});

test('a player switches the sounds off', async () => {
  openSettings();
  await phone.press('Sounds');
  await phone.press('btn_cancel2');
  expect(phone.game.config.global.is_muted).toBe(true);
});

test('a player signs in and out, and hears that her data stays when the server does not answer', async () => {
  const { game } = phone;
  openSettings();
  await phone.press('settings_panel_btn_connect');
  await phone.press('popup_facebook_btn_connect');
  await phone.until(() => phone.sees('Connected as Robin'));
  expect(game.config.facebook_user_id).toBe('90001');
  await phone.press('settings_panel_btn_logout');
  await phone.press('pop_up_confirm_btn_yes');
  await phone.until(() => game.config.facebook_user_id === '');

  // Without an answer from the server nothing may be lost on the phone either, so she still has
  // her 500 coins.
  line.isOnline = false;
  await deleteData();
  await phone.until(() => phone.sees('Data was not successfuly deleted'));
  expect(game.config.coins).toBe(500);
  await phone.press('pop_up_notification_popup');

  line.isOnline = true;
  await deleteData();
  await phone.until(() => phone.sees('Data successfuly deleted!'));
  // A deletion that succeeds ends in another game object; what follows must read phone.game, since
  // the old one still holds the old record.
  await phone.until(() => phone.game !== game);
  expect(phone.game.config.coins).not.toBe(500);
  expect(
    rows(phone.game.config.global.chapters)
      .flatMap(({ levels }) => rows(levels))
      .every(({ progress }) => progress === 0),
  ).toBe(true);
});
