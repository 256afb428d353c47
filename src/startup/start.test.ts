/*
 * Plays whole starts of the game against a running game server: signing in, going on as a guest,
 * slow or silent servers, a damaged save and the back button. Each test opens devices of its own
 * through newDevice and drives them by pressing named buttons. The helpers signIn and begin take a
 * device through the first question, play makes progress and uploads it, and progress sums up what
 * a device holds. The fields of `line` stand between the game and the server, where a test delays
 * or swallows answers.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { line, openGame, type Player, startServer } from '../../bench';
import { type LevelRecord, row, rows } from '../record';
import type { RunningServer } from '../sync/samples/startServer';

// A busy machine takes its time to start the game server.
vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });

/**
 * One server serves all tests of the file, so what a test uploads is still there for the next.
 */
let server: RunningServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());

let devices = 0;
/**
 * The process id and the counter keep the ids apart, so no device meets the save of another test
 * on the shared server.
 */
const newDevice = () => openGame({ kind: 'android', server, id: `device ${process.pid} ${++devices}` });

/** Signs in to the social network where the start offers it. */
async function signIn(device: Player): Promise<void> {
  await device.restart();
  await device.press('popup_facebook_btn_connect');
}

/** Starts the game and goes on without signing in. */
async function begin(device: Player): Promise<void> {
  await device.restart();
  await device.press('popup_facebook_connect_bg_no_reward');
  await device.reach('assetsLoading');
}

/** Plays to a scene, saves and uploads. */
async function play({ game }: Player, chapter: number, scene: number): Promise<void> {
  const { config, saveGameManager, syncApiManager } = game;
  // Chapter and scene count from 1 here, as they do in the output of `progress`.
  Object.assign(row(row(config.global.chapters, chapter).levels, scene), { progress: 0.6, locked: false });
  Object.assign(config, { progress_chapter: chapter, progress_scene: scene, progress_percent: 60 });
  Object.assign(game, { first_hog_completed: true, is_loading_state: false });
  saveGameManager.saveGame();
  // A device that is already synced uploads by another call than one that stands alone. The upload
  // is awaited, so a second device that starts afterwards can find it.
  await (game.device_synced ? syncApiManager.updateSyncronizedDevice() : syncApiManager.updateDevice());
}

/** The scenes with progress, such as "1.1 1.2 2.1". */
const progress = ({ game }: Player): string => {
  const isBegun = ({ progress }: LevelRecord) => progress > 0;
  return rows(game.config.global.chapters)
    .flatMap(({ levels }, at) => rows(levels).flatMap((level, index) => (isBegun(level) ? [`${at + 1}.${index + 1}`] : [])))
    .join(' ');
};

test('a player who signs in on another device finds her progress there, and goes on on either', async () => {
  const phone = await newDevice();
  await signIn(phone);
  await phone.reach('assetsLoading');
  await play(phone, 1, 1);
  await play(phone, 1, 2);

  const tablet = await newDevice();
  await signIn(tablet);
  await tablet.press('popup_gamesync_btn_server');
  await tablet.press('pop_up_confirm_btn_yes');
  await tablet.reach('assetsLoading');
  expect(progress(tablet)).toBe('1.1 1.2');

  // Before it plays, each device must show what the other one did last: the tablet starts with
  // "1.1 1.2" and adds 1.3, the phone must then show "1.1 1.2 1.3" and adds 1.4, and so on.
  let played = '1.1 1.2';
  for (const [device, scene] of [
    [tablet, 3],
    [phone, 4],
    [tablet, 5],
  ] as const) {
    await device.restart('assetsLoading');
    expect(progress(device)).toBe(played);
    await play(device, 1, scene);
    played += ` 1.${scene}`;
  }
});

test('who signs in on a slow server may go on without waiting for it', async () => {
  const phone = await newDevice();
  // Every answer is held back for 9 seconds. After the 11 seconds below a single one would have
  // come, but not two that are asked for one after the other.
  line.bring = async (answer) => {
    await new Promise((resolve) => setTimeout(resolve, 9000));
    return answer;
  };
  await phone.press('popup_facebook_btn_connect');
  await phone.pass(11_000);
  await phone.press('popup_facebook_connect_bg_no_reward');
  await phone.until(() => phone.game.screens.key !== 'splash', 5000);
});

test('a page that is killed during the start costs nothing', async () => {
  const phone = await newDevice();
  await begin(phone);
  await play(phone, 1, 1);
  await play(phone, 1, 2);
  for (const screen of ['loading', 'splash'] as const) await phone.restart(screen);
  await begin(phone);
  // A second full start shows that the first one has not saved anything poorer over the progress.
  await begin(phone);
  expect(progress(phone)).toBe('1.1 1.2');
});

test('a damaged save of the device gives way to that of the server, and the player hears of it', async () => {
  const phone = await newDevice();
  await begin(phone);
  await play(phone, 1, 1);
  // This still parses as JSON, but its record has next to nothing in it, so the damage must be
  // noticed by content and not by a failed parse.
  phone.kept.storage.setItem(phone.game.game_storage.STORAGE_NAME, '{"game_config":{"global":{}}}');
  await phone.restart();
  await phone.press('popup_facebook_connect_bg_no_reward');
  // The start waits until this notice is closed; without the press the assets would not begin to
  // load.
  await phone.press('pop_up_notification_popup');
  await phone.reach('assetsLoading');
  expect(progress(phone)).toBe('1.1');
});

test('without an answer of any server the game starts with the save of the device', async () => {
  const phone = await newDevice();
  await begin(phone);
  await play(phone, 1, 1);
  // Paths that begin with one of these words never get an answer; others go through as usual.
  line.fault = (path) => (/^\/(device|user|backup|social|notification|report|error)\//.test(path) ? 'silence' : undefined);
  await phone.restart('splash');
  // A promise that never settles: the start has to give up on the social network by its own time
  // limit.
  phone.phone.social.loginStatus = () => new Promise(() => {});
  const asked = Date.now();
  await phone.reach('assetsLoading');
  expect(Date.now() - asked).toBeLessThan(15_000);
  expect(progress(phone)).toBe('1.1');
});

test('the back button of a phone asks whether to leave, whatever else opens, and ends the game', async () => {
  const phone = await newDevice();
  expect(phone.game.popUps.isOpen).toBe(true);
  // Keeps the running game, because `phone.game` is another object once the game has started anew.
  const { game } = phone;
  await phone.back();
  // Opens another pop-up while the question is there; its "no" must still be within reach.
  game.show.feedback();
  await phone.press('pop_up_confirm_btn_no');
  await phone.back();
  await phone.press('pop_up_confirm_btn_yes');
  // Then she starts it again.
  await phone.until(() => phone.game !== game);
});
