/*
 * Plays the daily challenges on sample records, with a real purse and the game's own table but
 * without a screen. `play` builds a manager around a record and keeps every save, and `deed` makes
 * a report that fits a given challenge. The tests follow ten sets from drawing to payment, look
 * into the save that closes a day, take goals away from a running challenge, and check which
 * challenges are offered in which state. Record, manager and saves are shared, and are set up anew
 * before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import tables from '../../content/boot/daily_challenges.json';
import { Purse } from '../economy/Purse';
import type { Game } from '../Game';
import { type ChallengeRecord, type ChallengesConfig, defaultRecord, type PlayerRecord, row } from '../record';
import { challengesOf } from '../record/dailyChallenges';
import { lateRecord } from '../record/samples/lateRecord';
import { startGame } from '../record/samples/startGame';
import { Challenges } from './Challenges';
import type { Facts } from './countFacts';
import { pause } from './drawSet';
import { offers } from './offers';

/** What a player does for a challenge, as the rooms report it. */
function deed({ properties }: ChallengeRecord): Facts {
  const { building_id: id, building_group: group, name, horse_id, need_type_id, game_id } = properties;
  // Many kinds of deed are reported at once, with ids taken from the challenge itself, so a test
  // needn't know which method it has drawn.
  return {
    ...{ items_found_counter: 12, scene_played_counter: 1, hint_used_counter: 1, clue_found: true, win_star: true, five_stars: true },
    ...{ scene_unlocked: true, bushland_cleaned: true, surprise_box_opened: true, dog_item_bought: true, sentSocialGift: true },
    building_build: { id, group },
    special_building_built: name ?? false,
    horse_need_finished: { horse_id: horse_id ?? '', need_type_id: need_type_id ?? '' },
    funhouse_game_id: game_id ?? null,
  };
}

let config: PlayerRecord;
let manager: Challenges;
/**
 * Kept as text, because the record itself goes on changing after each save.
 */
const saves: string[] = [];

function play(record: PlayerRecord): void {
  config = record;
  const game = {
    config,
    cache: { table: () => tables as unknown as ChallengesConfig },
    notificationManager: { cancelNotification() {}, scheduleNotification() {} },
    saveGameManager: { saveGame: () => saves.push(JSON.stringify(config)) },
  } as unknown as Game;
  // The purse takes the game that will hold it, so it is put in afterwards, and before the manager
  // is made.
  game.purse = new Purse(game);
  manager = new Challenges(game);
}

beforeEach(() => {
  saves.length = 0;
  play(startGame(defaultRecord()).config);
  // Vitest runs the returned function after the test, so a mocked `Math.random` doesn't reach the
  // next one.
  return () => void vi.restoreAllMocks();
});

it.each([
  ['new', () => startGame(defaultRecord()).config],
  ['late', () => lateRecord()],
])('a %s player can do ten sets, and is paid for each challenge, day and week once', (_, makeRecord) => {
  play(makeRecord());
  for (let day = 0; day < 10; day += 1) {
    const { set } = manager;
    // The day runs from 1 to 5 and starts again: the sixth set, with `day` at 5, expects 5 % 5 + 1
    // = 1.
    expect(set.current_day).toBe((day % 5) + 1);
    // Noted before any deed is counted, so that the differences below are just what this set has
    // paid.
    const { coins, energy, diamonds, maps } = config;
    const rewards = [
      ...challengesOf(config.daily_challenges).map(({ reward }) => reward),
      set.daily_reward,
      ...(set.current_day === 5 ? [set.weekly_reward] : []),
    ];
    const sum = (kind: 'coins' | 'energy' | 'diamonds' | 'maps') => rewards.reduce((all, reward) => all + (reward[kind] ?? 0), 0);
    // Some goals may need more than one report. Those that come after a challenge is completed
    // must not pay again, which the exact sums below would show.
    for (let times = 0; times < 3; times += 1)
      for (const challenge of challengesOf(config.daily_challenges)) manager.count(deed(challenge));
    expect(challengesOf(config.daily_challenges).every(({ completed }) => completed)).toBe(true);
    const paid = [config.coins - coins, config.energy - energy, config.diamonds - diamonds, config.maps - maps];
    expect(paid).toEqual([sum('coins'), sum('energy'), sum('diamonds'), sum('maps')]);
    // One second before the pause is over the same set must still be there; the next second brings
    // another.
    manager.passTime(pause - 1);
    expect(manager.set).toBe(set);
    manager.passTime(1);
    expect(manager.set).not.toBe(set);
    // After a sudden end she finds the same ones again.
    expect(JSON.parse(saves.at(-1)!).daily_challenges).toEqual(manager.set);
  }
});

it('the save that marks a set as done holds its rewards', () => {
  const { set } = manager;
  const { coins } = config;
  for (const _ of [1, 2, 3]) for (const challenge of challengesOf(config.daily_challenges)) manager.count(deed(challenge));
  // The first save with the mark is taken. If the coins were added only after it, a sudden end in
  // between would lose them for good.
  const done = saves.map((save) => JSON.parse(save) as PlayerRecord).find((save) => save.daily_challenges!.daily_claimed)!;
  const rewards = [...challengesOf(config.daily_challenges).map(({ reward }) => reward), set.daily_reward];
  expect(done.coins - coins).toBe(rewards.reduce((sum, reward) => sum + (reward.coins ?? 0), 0));
});

it('a challenge whose goal is gone gives way to another one', () => {
  const { set } = manager;
  // A goal for a horse that the new player doesn't have yet.
  const sold = {
    ...set.challenge2,
    properties: { ...set.challenge2.properties, method: 'HorseNeeds' as const, horse_id: 2, need_type_id: 1 },
  };
  set.challenge2 = sold;
  // Reading `set` exchanges the challenge inside the same set object, which is why the old
  // reference can put `sold` back below.
  expect(manager.set.challenge2.properties.method).not.toBe('HorseNeeds');
  set.challenge2 = sold;
  Object.assign(row(config.global.horses, 1), { horse_id: 1, horse_type: 2 });
  // Compared by identity: a challenge whose goal exists must be left untouched.
  expect(manager.set.challenge2).toBe(sold);
  // What the horse has had already it wants again only after many stars.
  row(config.global.horses, 1).progress_2.pr1 = 1;
  expect(manager.set.challenge2.properties.method).not.toBe('HorseNeeds');
});

it('counts from when the board beckons, also before the player has looked at it', () => {
  // Without a set, `count` has to draw one first and then count the same report for it.
  Object.assign(config, { stars: 22, surprise_boxes: 3, daily_challenges: null });
  // A fixed number makes the draw the same in each run.
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  manager.count({ surprise_box_opened: true, bushland_cleaned: true, dog_item_bought: true, scene_unlocked: true, clue_found: true });
  expect(challengesOf(config.daily_challenges).some(({ completed }) => completed)).toBe(true);
});

it('what the player could do now goes before what can always be done', () => {
  Object.assign(config, { surprise_boxes: 1, maps: 5, mood_points: 10, coins: 500 });
  // `manager.set` is read first, so that the challenges are there for the record just changed; the
  // check behind it decides the result.
  expect(manager.set && challengesOf(config.daily_challenges).every(({ need_check }) => need_check)).toBe(true);
});

it('asks for the fun house only while the shop has it', () => {
  // With no coins or diamonds no other building is offered, so only the flag makes the difference
  // between the two answers.
  Object.assign(config, { stars: 40, coins: 0, diamonds: 0 });
  config.global.walkthrough_click_on_btn_build.pass = true;
  expect(offers.BuyBuilding!(config, Math.random)).toBeUndefined();
  config.global.map_shop_fun_house = true;
  // Building 0 of group 1 is the row that `itemsIn` leaves out of the shop while the flag is
  // unset.
  expect(offers.BuyBuilding!(config, Math.random)).toMatchObject({ building_group: 1, building_id: 0 });
});
