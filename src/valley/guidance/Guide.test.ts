/*
 * Plays the valley as a player would, with presses, drags and waiting, and checks where the
 * guide's arrow points and when the map moves. Each test takes a settler, whose record it changes
 * before the game opens, and some change the config again afterwards. A drag matters twice: it
 * makes the guide leave the map where it is, and it starts the wait for the next hint anew. Taking
 * butterflies gives the map back to the guide.
 */
import { expect, it, vi } from 'vitest';
import { newcomer, openGame, type Player, type PlayerRecord, wayBetween } from '../../../bench';
import { siteOf } from '../../record/UpgradeSite';
import type { Valley } from '../Valley';

const camera = ({ game }: Player) => (game.screen as Valley).map.camera;
const arrow = 'arrow_animation';

/** Whether the arrow points at this. */
function isShown(player: Player, name: string): boolean {
  const [from, to] = [player.where(arrow), player.where(name)];
  // The arrow stands beside its goal and not on it, so anything nearer than 130 counts. If either
  // is missing, the answer is no.
  return from !== undefined && to !== undefined && Math.hypot(from.x - to.x, from.y - to.y) < 130;
}

/** Her first lessons are over. She has a fountain far in the east, and a reward waits for her as each day. */
async function settler(change: (record: PlayerRecord) => void): Promise<Player> {
  const record = newcomer();
  const { global } = record;
  Object.assign(record, { stars: 20, coins: 3000, energy: 300, entered_map_once: true });
  Object.assign(global, { first_butterflies: true, first_building_builded: true, firstGardenerPopUp: true });
  global.gardener.next_appearing_stars = 999;
  global.walkthrough_first_home_upgrade.pass = true;
  const home = siteOf(global, 'home');
  // The Home goes through its whole upgrade in order, so that it doesn't wait for her and draw the
  // arrow.
  home.start();
  home.finish();
  home.empty();
  const fountain = { index: 99, id: 1, item: 'map_shop_group2_item1', special: '', paymentMethod: 'coins' } as const;
  // Already built and with nothing to gather; tests that need butterflies set the flag on
  // buildings[0].
  global.buildings.push({ ...fountain, x: 3700, y: 1050, status: 'built', buildingTime: 0, wait_butterflies_to_receive: false });
  // Comes last, so a test can overrule all that is set above.
  change(record);
  return openGame({ record });
}

it('leaves the map to a player who has pushed it, and still shows her what to do', async () => {
  const player = await settler((record) => Object.assign(record, { stars: 200, bricks: 200, wood: 200, tiles: 200, cement: 200 }));
  // With today's date the reward of the day no longer waits, and can't be what the arrow shows.
  player.game.config.daily_reward_time = new Date().toDateString();
  await player.press(/The Lake Dock is ready/);
  await player.drag(...wayBetween({ x: 900, y: 450 }, { x: 300, y: 350 }));
  // The numbers are taken out now, to be compared with the centre later.
  const { x, y } = camera(player).centre;
  await player.until(() => player.sees(arrow));
  // Time enough for a camera journey to show, had the arrow begun one.
  await player.pass(2000);
  expect(camera(player).centre).toEqual({ x, y });
});

it('leads from the butterflies that wait to the reward of the day', async () => {
  const player = await settler((record) => {
    record.global.buildings[0].wait_butterflies_to_receive = true;
  });
  await player.press('Butterflies Ready');
  await player.until(() => player.sees(arrow));
  // Gathering ends the guide's hold on the map, so it may travel to a reward out of sight.
  await player.press('butterfly_building');
  const reward = 'gardener_mark';
  await player.until(() => isShown(player, reward));
  // However long she lets it wait.
  await player.pass(90_000);
  // The press takes the arrow away, and it has to come back by itself after the guide's patience.
  await player.drag({ x: 600, y: 600 });
  expect(player.sees(arrow)).toBe(false);
  await player.until(() => isShown(player, reward));
  // Also at the edge of what she sees.
  await player.drag(...wayBetween({ x: 600, y: 450 }, { x: 180, y: 450 }));
  await player.until(() => isShown(player, reward));
});

it.each([
  ['after the other news', false],
  ['when she has gathered what she was led to', true],
])('brings an offer %s', async (_, hasButterflies) => {
  const player = await settler((record) => {
    // Each case has one thing only to begin with: a letter to be told of, or butterflies to
    // gather.
    record.global.first_mailbox = !hasButterflies;
    record.global.buildings[0].wait_butterflies_to_receive = hasButterflies;
  });
  const { show, specialPackageManager } = player.game;
  // Calls onEnd at once, as if she had closed the offer, so the telling can finish.
  const offer = vi.spyOn(show, 'offer').mockImplementation((onEnd) => onEnd?.());
  // An offer is due until it has been shown once.
  Object.assign(specialPackageManager, { isActive: () => true, popupShouldAutoShow: () => offer.mock.calls.length === 0 });
  if (hasButterflies) {
    await player.press('Butterflies Ready');
    await player.pass(3000);
    // Three seconds are well past the guide's arrival time of one, yet the offer still waits for
    // her to gather.
    expect(offer).not.toHaveBeenCalled();
    await player.press('butterfly_building');
  } else {
    await player.until(() => player.sees(/new letter in your mailbox/));
    await player.drag({ x: 600, y: 600 });
  }
  await player.until(() => offer.mock.calls.length > 0);
});

it('shows a player without energy the ranch whose plan she has found, and no scenes that she cannot play', async () => {
  const player = await settler((record) => {
    Object.assign(record.global, { ranch_sketch_found: true, first_time_low_energy: true });
  });
  const { config } = player.game;
  // Energy is taken away after the game has opened, so she is in the valley when it runs out.
  Object.assign(config, { energy: 0, daily_reward_time: new Date().toDateString() });
  await player.until(() => isShown(player, 'runch_exclamation_mark'));
  await player.drag(...wayBetween({ x: 300, y: 450 }, { x: 1000, y: 450 }));
  // Either the arrow or the card will do; what counts is that the arrow doesn't send her to the
  // scenes.
  await player.until(() => player.sees(arrow) || player.sees('Low energy'));
  expect(isShown(player, 'gui_top_mapmobilna_level_select')).toBe(false);
});
