/*
 * Plays the end of a scene through the running game, by presses, drags and passing time, and
 * checks what the player sees and what is stored. Each test enters the yard with `enterYard`, ends
 * the search with `solve` and then taps through the pop-ups with `goOn` until what it waits for is
 * there. The search itself is shortened: finds are dispatched and the scene is completed by a
 * call. The record behind the game is prepared and read directly.
 */
import { expect, test } from 'vitest';
import { openGame, type Player, wayBetween } from '../../../bench';
import { row } from '../../record';

const yard = ({ game }: Player) => row(row(game.config.global.chapters, 1).levels, 1);

/** The yard, for a new player who has heard all that is said before a search. */
async function enterYard(): Promise<Player> {
  const player = await openGame();
  const { global } = player.game.config;
  Object.assign(global, { selected_chapter: 1, selected_level: 1, selected_scene_to_play: 'chapter1_level1' });
  Object.assign(global.firstLevelConversation, { firstConvPassed: true, secondConvPassed: true });
  yard(player).conversation.passed = true;
  await player.visit('chapter1_level1');
  return player;
}

function isSearching({ game }: Player): boolean {
  // The component is asked for only on the scene's own screen; elsewhere the answer is false.
  const scene = game.screens.key === 'chapter1_level1' ? game.screen!.getComponent('hog_sets') : undefined;
  return Boolean(scene && !scene.completedScene && scene.levelTimer.getSeconds() > 0);
}

/** Finds six things and, when there is one, the clue. */
async function solve(player: Player): Promise<void> {
  await player.until(() => isSearching(player));
  const { game } = player;
  const scene = game.screen!.getComponent('hog_sets')!;
  for (let find = 0; find < 6; find += 1) game.onItemFound.dispatch();
  // `finishPlay` reads both flags when it enters the play, so they must be set before `completed`.
  if (scene.clue) Object.assign(game.config.global, { some_clue_found: true, dog_found_temp: true });
  scene.completed();
}

const record = (player: Player) => {
  const { config } = player.game;
  const { clues, progress, your_best } = yard(player);
  return { stars: config.stars, progress, your_best, clues: clues.filter(({ found }) => found).length };
};

const prize = 'popup_daily_challenge_reward_btn_claim';

/** The way through pop-ups, gifts and on: the middle of the screen and the button below it. */
async function goOn(player: Player, ...heights: readonly number[]): Promise<void> {
  if (player.canPress(prize)) await player.press(prize);
  for (const y of heights) await player.drag({ x: 569, y });
  await player.pass(500); // hasty taps count as one
}

test('a new player plays the yard again and again until it is complete', async () => {
  const player = await enterYard();
  let plays = 0;
  for (let before = record(player); before.progress < 1; plays += 1) {
    await solve(player);
    while (!isSearching(player) && player.game.screens.key !== 'level_select') await goOn(player, 558, 382);
    const after = record(player);
    // A play adds 0.25 or 0.27, or 0.08, or just what is missing to 1. Differences of fractions
    // are seldom exact, hence the comparison to five decimals.
    expect([0.25, 0.27, 0.08, 1 - before.progress]).toContainEqual(expect.closeTo(after.progress - before.progress, 5));
    // Each fifth of progress is a star: 0.58 gives floor(2.901) = 2. The 0.001 saves a product
    // that falls just short of a whole number.
    expect(after.stars).toBe(Math.floor(after.progress * 5 + 0.001));
    expect(after.clues).toBe(after.progress > 0.6 ? 2 : 1);
    // Six finds in a row, each worth more than the one before, and three full bonuses.
    expect(after.your_best).toBe(2550);
    before = after;
  }
  expect(plays).toBeLessThanOrEqual(6);
  // Read from storage and not from the live record, so this shows that the five stars were saved.
  expect(player.game.game_storage.get<{ stars: number }>('game_config')?.stars).toBe(5);
});

test('who leaves as soon as she can keeps all that she was given', async () => {
  const player = await enterYard();
  await player.until(() => isSearching(player));
  const { game } = player;
  Object.assign(game.config, { stars: 40, entered_map_once: true, coins: 100, energy: 300 });
  game.config.global.energy_while_inactive = 0;
  game.rewards.draw = () => [
    { name: 'coins', value: 7 },
    { name: 'energy', value: 5 },
  ];
  game.show.funHouseReminder = (onClose) => onClose(true);
  await solve(player);
  // The star that she gets here may win a challenge.
  const won = { coins: 0, energy: 0 };
  // Counts what comes in while the prize button is in sight, so that a challenge won on the way
  // does not upset the expected sums of 107 and 305. A change without coins or energy adds 0.
  game.purse.changed.add(({ coins = 0, energy = 0 }) => {
    if (!player.sees(prize)) return;
    won.coins += coins;
    won.energy += energy;
  });
  while (game.screens.key === 'chapter1_level1') await goOn(player, 382);
  const saved = game.game_storage.get<{ coins: number; energy: number }>('game_config');
  expect([saved?.coins, saved?.energy]).toEqual([107 + won.coins, 305 + won.energy]);
});

test('at the end of a scene she looks at the other players, and buys energy', async () => {
  const player = await enterYard();
  Object.assign(player.game.config, { entered_map_once: true });
  await solve(player);
  while (!player.sees('Leaderboard') || !player.canPress(/_(play|find_next_clue)$/)) await goOn(player, 558);
  await player.pass(2000);
  // A function, since her place has to be read anew after the drag.
  const herself = () => player.where(player.game.config.global.your_name)!;
  const { x, y } = herself();
  await player.drag(...wayBetween({ x, y }, { x, y: y + 100 }));
  expect(herself().y).toBeGreaterThan(y + 50);
  await player.press('btn_buy_gui');
  await player.until(() => player.sees('shop_card_btn_buy'));
});

test('who plays on a device that takes no saves hears of it before she goes on', async () => {
  const player = await enterYard();
  player.kept.storage.refuses = true;
  await solve(player);
  while (!player.sees('pop_up_notification_popup')) {
    // The notice has to come before the next search starts, so each round checks that none is
    // running.
    expect(isSearching(player)).toBe(false);
    await goOn(player, 558);
  }
  await player.press('pop_up_notification_popup');
  await player.until(() => isSearching(player));
});
