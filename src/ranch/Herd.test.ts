/*
 * Plays the life of the ranch's horses through Herd and its helpers: buying, feeding, caring,
 * sending to events, taking gifts and selling. Each test works on a new record, changes fields of
 * it directly to reach a situation quickly, and then reads the same record to see what happened.
 * Time is faked, so hours pass in a call of `wait`. The last test plays many days in a row to show
 * that the single rules together lead to the end.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Purse } from '../economy/Purse';
import { type HorseRecord, type PlayerRecord, row, rows } from '../record';
import { defaultRecord } from '../record/defaults/defaultRecord';
import { needsToMeet, openNeeds } from '../record/horses';
import { RecordClock } from '../record/RecordClock';
import { startGame } from '../record/samples/startGame';
import { Herd } from './Herd';
import { untilNextCare } from './horses/care';
import { eventsOf, giftOf, takeGift } from './horses/events';
import { nextNewFood, wantedFoods } from './horses/food';
import { horsePrice, updateHorseShop, worthOf } from './horses/places';

const hour = 3600;
let herd: Herd;
let config: PlayerRecord;
let purse: Purse;
/**
 * One clock serves all tests, so beforeEach has to set it back.
 */
const clock = new RecordClock();
const notificationManager = { scheduleNotification: vi.fn(), cancelNotification: vi.fn() };

/**
 * Moves the faked time on and then lets the clock settle, so that what follows sees a record in
 * which the time has passed.
 */
const wait = (seconds: number) => {
  vi.advanceTimersByTime(1000 * seconds);
  clock.settle();
};

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2027-03-01') });
  config = startGame(defaultRecord()).config;
  Object.assign(config, { stars: 15, coins: 300 });
  Object.assign(config.global, { runch_is_open: true, ranch_walk: true });
  // Done before the new Herd is made, so that what it adds to the clock is not thrown away. The
  // clock then starts at the faked now, in whole seconds.
  clock.passed.dispose();
  clock.takeUp({ save_time: Math.floor(Date.now() / 1000) });
  const saveGameManager = { saveGame: vi.fn() };
  purse = new Purse({ config, saveGameManager });
  // The draw gives 5 coins each time, which is why finished cares below answer with { coins: 5 }.
  const rewards = { draw: () => [{ name: 'coins' as const, value: 5 }] };
  const rest = { notificationManager, purse, saveGameManager, rewards };
  // The cast hides that this is only a part of a game. If Herd comes to use another part of it,
  // that part has to be added here.
  herd = new Herd({ config, recordClock: clock, ...rest } as unknown as ConstructorParameters<typeof Herd>[0]);
});
afterEach(() => void vi.useRealTimers());

/**
 * All four needs met. The tests spread it into a new object for each horse, so that feeding one
 * does not change another.
 */
const cared = { pr1: 1, pr2: 1, pr3: 1, pr4: 1 };

/** A horse that has left its story behind. */
function oldFriend(type = 1): HorseRecord {
  // With first_horse set, the special rules of the first horse no longer apply. The price is added
  // beforehand, so the coins end up as they were.
  config.global.first_horse = true;
  config.coins += horsePrice(config.global, type);
  return herd.buy(type)!;
}

describe('the first horse', () => {
  it('costs 100, eats three free apples, is back from its event at once and stays until its gift is taken', () => {
    const { global } = config;
    config.coins = 100;
    const horse = herd.buy(1)!;
    // The 100 coins are spent, and the next horse of the same type already costs 900.
    expect([config.coins, horse.horse_id, horsePrice(global, 1)]).toEqual([0, 1, 900]);
    expect(wantedFoods(config, horse).map(({ item }) => item)).toEqual([1, 1, 1]);
    expect(herd.feed(horse, 1)).toEqual({ share: 0.35 });
    // The app ends and starts again in the middle of the meal.
    expect(wantedFoods(config, horse).map(({ given }) => given)).toEqual([true, false, false]);
    herd.feed(horse, 1);
    expect(herd.feed(horse, 1)).toEqual({ share: 1, reward: { coins: 5 } });
    // The apples cost nothing, so the coins are 0 plus the 5 of the reward.
    expect([config.coins, horse.progress]).toEqual([5, 1]);
    // A ready horse would lose progress in this time; the first one keeps it.
    wait(3 * hour);
    expect(horse.progress).toBe(1);

    herd.send(horse);
    // One second is enough here, while the first ordinary event takes 900.
    wait(1);
    expect(global.receiveGift).toEqual([{ receiveGift: false, horseId: 1 }]);
    expect(giftOf(horse)).toEqual({ butterflies: 30 });
    takeGift(config, horse);
    expect([global.first_horse_gift, global.receiveGift]).toEqual([false, []]);
    // With the gift taken the horse has its ordinary cycle, from 15 minutes up to an hour.
    expect(horse.eventTimeRewards).toMatchObject({ duration: [900, 1800, 2700, 3600], rewards: [17, 25, 31, 38] });
  });
});

describe('events', () => {
  it('come in cycles of four; after the golden one they are longer and better', () => {
    const horse = oldFriend();
    const gifts = [1, 2, 3, 4].map(() => {
      // Skips the care that would otherwise have to come before each event.
      Object.assign(horse, { progress: 1 });
      herd.send(horse);
      expect(horse.on_event.onEvent).toBe(true);
      // Longer than the longest event of the first cycle, which takes 3600 seconds.
      wait(2 * hour);
      const gift = giftOf(horse);
      takeGift(config, horse);
      return gift;
    });
    expect(gifts).toEqual([{ butterflies: 17 }, { butterflies: 25 }, { butterflies: 31 }, { butterflies: 38, diamonds: 3 }]);
    const before = horse.eventsArray.map(({ id }) => id);
    // The visit is what brings the next cycle; the ids are kept from before it to compare.
    herd.visit(horse);
    const after = horse.eventsArray.map(({ id }) => id);
    // Four different events, none of them at the place where it stood in the last cycle.
    expect(new Set(after).size).toBe(4);
    expect(after.some((id, at) => id === before[at])).toBe(false);
    expect(horse.eventTimeRewards?.duration).toEqual([1800, 2700, 3600, 6300]);
    // The golden event now gives 43 butterflies and 4 diamonds instead of 38 and 3, and is locked
    // until its turn.
    expect(eventsOf(config.global, horse)[3]).toMatchObject({ reward: { butterflies: 43, diamonds: 4 }, state: 'locked' });
    expect(horse.updateMainProgress).toBe(0.06);
  });

  it('end once: by time, or by speed-up', () => {
    const horse = oldFriend();
    const returned = vi.fn();
    herd.returned.add(returned);
    config.diamonds = 5;
    horse.progress = 1;
    herd.send(horse);
    // Six diamonds are more than the five there are, so the horse stays away. Two are enough and
    // leave three. The next call finds no horse to call back and takes nothing.
    expect(herd.callBack(horse, { diamonds: 6 })).toBe(false);
    expect(herd.callBack(horse, { diamonds: 2 })).toBe(true);
    expect(herd.callBack(horse, { diamonds: 2 })).toBe(false);
    // The event's own time runs out in this hour. It must not bring the horse back again: one
    // call, one gift and three diamonds are expected.
    wait(hour);
    expect([returned.mock.calls.length, config.global.receiveGift.length, config.diamonds]).toEqual([1, 1, 3]);
  });

  it('wait an hour for a ready horse, but not while another one is away', () => {
    const [one, other] = [oldFriend(1), oldFriend(2)];
    Object.assign(one, { progress: 1 });
    Object.assign(other, { progress: 1 });
    herd.visit(one);
    herd.visit(other);
    herd.send(one);
    // Still 50 seconds short of the 900 that the first event takes, so one horse is away and the
    // other does not count down.
    wait(850);
    expect([other.eventCounter, other.progress]).toEqual([null, 1]);
    wait(2 * hour);
    herd.visit(other);
    // One second past the hour, the horse that was left waiting falls from 1 to 0.8.
    wait(hour + 1);
    expect([other.eventCounter, other.progress]).toEqual([null, 0.8]);
  });
});

describe('care', () => {
  it('of one horse leaves the others waiting as long as before', () => {
    const [one, other] = [oldFriend(1), oldFriend(2)];
    Object.assign(other, { progress_2: { ...cared }, stars_counter: 16 });
    // Only the stroking is open, and one stroke fills it from 0.45, so the whole care is finished.
    Object.assign(one, { progress_2: { ...cared, pr2: 0.45 } });
    expect(herd.stroke(one, 'pr2')).toEqual({ share: 1, reward: { coins: 5 } });
    // The next care of this horse is due at 17 stars, the 15 of now plus 2; the other keeps its
    // 16.
    expect([one.stars_counter, other.stars_counter, untilNextCare(config, one)]).toEqual([17, 16, 2]);
  });

  it('begins anew with the stars', () => {
    const horse = oldFriend();
    Object.assign(horse, { progress_2: { ...cared }, stars_counter: 17 });
    // With 15 stars the 17 of the counter are not reached, so nothing opens. At exactly 17 two of
    // the four needs do.
    herd.greet();
    expect(openNeeds(horse)).toEqual([]);
    config.stars = 17;
    herd.greet();
    expect(openNeeds(horse)).toEqual(['pr1', 'pr4']);
  });

  it('takes the price of a food with the food, and asks for open foods', () => {
    const horse = oldFriend();
    // The first two foods need no stars and the others 100, with only the first one open. So there
    // is exactly one new food to tell of, and none after it.
    config.global.foodItemsConf.forEach((food, at) => Object.assign(food, { starsNeed: at < 2 ? 0 : 100, locked: at > 0 }));
    expect(nextNewFood(config)?.name).toBe('Carrot');
    config.global.newHorseFoodItemPopUpForShow!.shown = true;
    expect(nextNewFood(config)).toBeUndefined();

    // The first carrot is a present.
    expect(wantedFoods(config, horse).map(({ item }) => item)).toEqual([2, 1, 1]);
    // The carrot is free, so the 33 coins pay for the first apple, which leaves 1. That is too
    // little for the second: feeding gives undefined, and the share stays at 0.7.
    config.coins = 33;
    expect(herd.feed(horse, 2)).toEqual({ share: 0.35 });
    expect(herd.feed(horse, 1)).toEqual({ share: 0.7 });
    expect(config.coins).toBe(1);
    expect(herd.feed(horse, 1)).toBeUndefined();
    expect(horse.progress_2.pr1).toBe(0.7);
  });

  // With the 15 stars of beforeEach, 18 are three away and near enough, while 19 are four away and
  // too far. The third case has the near food again, but with 2 events behind the horse instead of
  // 3 the golden one is not next.
  it.each([
    ['a few stars away', 18, 3, 2],
    ['far away', 19, 3, 1],
    ['not asked for by other events', 18, 2, 1],
  ])('asks before the golden event for the next new food too; it is %s', (_, starsNeed, events, asked) => {
    const { global } = config;
    const horse = oldFriend();
    global.foodItemsConf.forEach((food, at) => Object.assign(food, { starsNeed: at ? starsNeed : 0, locked: at > 0 }));
    Object.assign(horse, { events, progress_2: { ...cared, pr1: 0 } });
    // Takes the place of the random number and picks the last food of the choice, so the new food
    // is asked for whenever it is in the choice at all.
    const last = () => 0.99;
    expect(wantedFoods(config, horse, last).map(({ item }) => item)).toEqual([asked, asked, asked]);
    // Until the stars are won nothing can be done for it, and nobody sends the player there.
    expect(needsToMeet(config, horse)).toEqual(asked === 1 ? ['pr1'] : []);
    config.stars = starsNeed;
    expect(needsToMeet(config, horse)).toEqual(['pr1']);
  });
});

it('sells a horse for what it has won, and takes it back at its price', () => {
  const horse = oldFriend();
  Object.assign(horse, { second_event: 2 });
  expect(worthOf(config.global, horse)).toBe(900);
  config.coins = 0;
  // A gift still waiting for this horse, to show that the sale removes it.
  config.global.receiveGift = [{ receiveGift: false, horseId: 1 }];
  herd.sell(horse);
  updateHorseShop(config);
  // The coins are exactly the worth found above, the place is empty again, and the shop offers the
  // type anew.
  expect([config.coins, horse.horse_type, config.global.receiveGift, row(config.global.horse_shop, 1).owned]).toEqual([900, '', [], false]);
  expect(herd.buy(2)).toBeUndefined();
  for (const type of [1, 2, 3, 4]) oldFriend(type);
  config.coins = 5000;
  // With four horses there the fifth is refused, and the refusal costs nothing although 5000 coins
  // are at hand.
  expect([herd.buy(5), config.coins]).toEqual([undefined, 5000]);
});

it('leads in the course of months, with a restart every day, to the golden event of a fourth horse', () => {
  let butterflies = 0;
  let day = 0;
  const fourth = () => rows(config.global.horses)[3];
  // The limit of 1000 days only keeps a ranch that gets stuck from looping forever; the end of the
  // test checks that it was not reached.
  for (; fourth().goldenEventCounter === 0 && day < 1000; day += 1) {
    // The way through JSON stands for saving and starting again, so whatever JSON cannot hold
    // would be lost here. The result is copied into the same config object, because the herd and
    // the purse hold on to that one.
    Object.assign(config, startGame(JSON.parse(JSON.stringify(config))).config);
    // Has to be read after the restart, which replaces it; the one of the day before is no longer
    // part of the record.
    const { global } = config;
    Object.assign(config, { stars: config.stars + 2, coins: 5000 });
    herd.greet();
    updateHorseShop(config);
    // Gives the number of the first horse that can be bought, counted from 1. findIndex answers -1
    // when there is none, which becomes 0 and skips the purchase.
    const next = rows(config.global.horse_shop).findIndex(({ locked, owned }) => !locked && !owned) + 1;
    if (next) herd.buy(next);
    // Marks each new food as shown until none is left, as the player would by closing its card.
    while (nextNewFood(config)) config.global.newHorseFoodItemPopUpForShow!.shown = true;
    for (const horse of rows(config.global.horses).filter(({ horse_type }) => horse_type !== '')) {
      herd.visit(horse);
      for (const need of openNeeds(horse)) {
        // Before a golden event a horse may ask for a food that is still locked. That one is left
        // out, and the horse waits for a later day.
        const isOpen = (food: number | null) => !global.foodItemsConf[food! - 1].locked;
        const missing = need === 'pr1' ? wantedFoods(config, horse).filter(({ given }) => !given) : [];
        if (need === 'pr1') for (const { item } of missing) isOpen(item) && herd.feed(horse, item!);
        else if (need === 'pr3') herd.heal(horse, 10);
        else herd.stroke(horse, need);
      }
      // After all that can be done today, no horse may still send the player to it, not even one
      // that waits for a locked food.
      expect(needsToMeet(config, horse)).toEqual([]);
      if (horse.progress < 1) continue;
      herd.send(horse);
      wait(8 * hour);
      // Added up before the gift is taken, since takeGift clears it from the horse.
      butterflies += giftOf(horse).butterflies!;
      purse.earn(giftOf(horse), { change: () => takeGift(config, horse) });
    }
    wait(12 * hour);
    expect(global.receiveGift).toEqual([]);
  }
  // The four horses were bought in the order of the shop and stand in their places in that order.
  expect([day < 1000, rows(config.global.horses).map(({ horse_type }) => horse_type)]).toEqual([true, [1, 2, 3, 4]]);
  // The purse must have grown by exactly the gifts counted by hand: none lost in a restart, none
  // paid twice.
  expect(config.butterflies - startGame(defaultRecord()).config.butterflies).toBe(butterflies);
});
