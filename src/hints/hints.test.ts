/*
 * Checks which hint a player gets for a given state of her record. Each test starts from the
 * record that `beforeEach` builds anew, changes a few fields and asks `valleyHint` or `ranchHint`.
 * The random source is passed in as a constant wherever a draw matters, so the order of the
 * candidates within a rank decides the result. `noteCard` stands in for a pop-up that was shown or
 * waved away.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { defaultRecord, type PlayerRecord, row, rows } from '../record';
import { needsToMeet } from '../record/horses';
import { startGame } from '../record/samples/startGame';
import { type Hint, noteCard, ranchHint, valleyHint } from './hints';

let config: PlayerRecord;

/**
 * Opens a scene of chapter 1 and completes it. Finishing the next one in turn also moves the
 * standing by which cards come back.
 */
function finish(level: number): void {
  const scene = row(row(config.global.chapters, 1).levels, level);
  Object.assign(scene, { locked: false, progress: 1 });
  for (const clue of scene.clues) clue.found = true;
}

/** A player who has played the first scene to its end and lacks the butterflies for the second. */
beforeEach(() => {
  config = startGame(defaultRecord()).config;
  // The zeros and the mood of 80, above the limit of 20, keep boxes, maps and the dog shop out of
  // the draw. 600 coins pay for the cheapest building, 539 don't.
  Object.assign(config, { coins: 600, stars: 1, energy: 300, butterflies: 0, maps: 0, surprise_boxes: 0, mood_points: 80 });
  finish(1);
  // Without this pass `upgradeHints` returns nothing, whatever materials she has.
  config.global.walkthrough_first_home_upgrade.pass = true;
  // Without this pass `ranchHint` answers 'valley' before it looks at any horse.
  config.global.walkthrough_open_horse_selection.pass = true;
});

/**
 * Both halves are needed: a scene counts as unfinished only with progress below 1 and a clue not
 * yet found.
 */
const unfinished = () => Object.assign(row(row(config.global.chapters, 1).levels, 1), { progress: 0.4, clues: [{ found: false }] });
const stable = (horse: object) => {
  // Horses and ranch rewards are considered in the valley only when the selected chapter is above
  // 1.
  config.global.selected_chapter = 2;
  Object.assign(row(config.global.horses, 1), { horse_id: 1, horse_type: 1, progress: 1, ...horse });
};
/**
 * A building under way takes the building shop out of the hints. With enough coins and a finished
 * scene no candidate is left then, and the result comes from `pastime`.
 */
const building = { status: 'in_construction' };

describe('a player who rests on the valley is pointed at', () => {
  it.each<[string, () => unknown, unknown]>([
    ['the shop, for the butterflies of the next scene', () => {}, { arrow: 'buildingShop' }],
    ['the scenes, when she has them', () => (config.butterflies = 15), { arrow: 'scenes' }],
    ['the scene that she has begun', unfinished, { arrow: 'scenes' }],
    ['energy, when she has none to play on', () => [unfinished(), (config.energy = 29)], { card: 0.1 }],
    ['coins, when she has none to build with', () => (config.coins = 539), { card: 0.2 }],
    ['the scenes while she waits for her building', () => config.global.buildings.push(building as never), { arrow: 'scenes' }],
    [
      "the day's challenges, once there are any",
      () => [config.global.buildings.push(building as never), Object.assign(config, { stars: 22, bricks: 0 })],
      { arrow: 'challenges' },
    ],
    ['the energy that they take', () => [config.global.buildings.push(building as never), (config.energy = 29)], { arrow: 'energy' }],
    [
      'the ranch whose plan she has found, before she plays or builds on',
      () => (config.global.ranch_sketch_found = true),
      { arrow: 'ranch' },
    ],
    ['a box to open', () => [config.global.buildings.push(building as never), (config.surprise_boxes = 1)], { arrow: 'surpriseBox' }],
    ['her maps', () => [config.global.buildings.push(building as never), (config.maps = 5)], { card: 0.3 }],
    [
      'an upgrade before all else',
      () => Object.assign(config, { bricks: 2, wood: 2, tiles: 2, cement: 2, stars: 5, butterflies: 15 }),
      { card: 1, text: 'The Home is ready to build.', building: 'home' },
    ],
    [
      'a reward on the ranch before an upgrade',
      () => [
        stable({}),
        (config.global.butterflies_in_ranch.stable = true),
        Object.assign(config, { bricks: 2, wood: 2, tiles: 2, cement: 2, stars: 5 }),
      ],
      { card: 2.4 },
    ],
    [
      'a horse that is ready for its event',
      () => [stable({}), (config.coins = 179)],
      {
        card: 2.5,
        text: `${row(startGame(defaultRecord()).config.global.horse_shop, 1).name} is ready to go on event.`,
        horse: 1,
        slot: 1,
      },
    ],
  ])('%s', (_, arrange, hint) => {
    arrange();
    // A draw of 0 takes the first candidate of the best rank that has any. That is why the case of
    // the horse event lowers the coins to 179: with 600 the building shop, also of rank 1, would
    // stand before it.
    expect(valleyHint(config, () => 0)).toEqual(hint);
  });
});

it('shows a player who wants no cards the way by arrows', () => {
  config.coins = 179;
  expect(valleyHint(config, () => 0)).toEqual({ card: 0.2 });
  // With cards refused, the arrow or upgrade that `told` adds beside each card is what remains.
  const isNoCard = (hint: Hint) => !('card' in hint);
  expect(valleyHint(config, () => 0, isNoCard)).toEqual({ arrow: 'coins' });
  Object.assign(config, { bricks: 2, wood: 2, tiles: 2, cement: 2, stars: 5 });
  expect(valleyHint(config, () => 0, isNoCard)).toEqual({ upgrade: 'home' });
});

it('a card that was waved away comes back when the story has gone on, that of an upgrade twice at most', () => {
  config.coins = 0;
  const isOffered = () => JSON.stringify(valleyHint(config, () => 0)) === '{"card":0.2}';
  expect(isOffered()).toBe(true);
  // Stores the refusal with the present level, 1, so `told` leaves the card out until that level
  // changes.
  noteCard(config, 0.2, true);
  expect(isOffered()).toBe(false);
  finish(2);
  // The level is now 2, so the small card is offered again. Asking also changes the record:
  // `isOffered` sets `canceled` back to 0.
  expect(isOffered()).toBe(true);

  Object.assign(config, { bricks: 2, wood: 2, tiles: 2, cement: 2, stars: 5 });
  // Each round finishes a scene, asks, refuses the card and asks again. Refusals of card 1 aren't
  // reset, since its number is above 0.3: the count goes from 0 to 1 to 2, and at 2 the third
  // round gets only the building.
  const told = [3, 4, 5].map((level) => {
    finish(level);
    const hint = valleyHint(config, () => 0);
    noteCard(config, 1, true);
    return [hint, valleyHint(config, () => 0)];
  });
  const card = expect.objectContaining({ card: 1 });
  const building = { upgrade: 'home' };
  expect(told).toEqual([
    [card, building],
    [card, building],
    [building, building],
  ]);
});

it('tells of a horse that wants care once, also who goes there at once, and then only points at the ranch', () => {
  // Only `pr1` is at 0, so the horse has a single wish and the card of care is due.
  stable({ progress: 0.5, progress_2: { pr1: 0, pr2: 1, pr3: 1, pr4: 1 } });
  config.coins = 179;
  expect(valleyHint(config, () => 0)).toMatchObject({ card: 2.3 });
  noteCard(config, 2.3, false);
  // The coin card has to be noted too: its rank 2 would otherwise go before the arrows of rank 3.
  noteCard(config, 0.2, false);
  // Two arrows of rank 3 are left, coins and then ranch; floor(0.99 × 2) = 1 draws the second.
  expect(valleyHint(config, () => 0.99)).toEqual({ arrow: 'ranch' });
});

it('on the ranch a horse with a gift goes before one that wants care, and the valley is what remains', () => {
  expect(ranchHint(config)).toBe('valley');
  stable({ progress: 0.5, progress_2: { pr1: 0, pr2: 1, pr3: 1, pr4: 1 } });
  // Care has rank 3 on the ranch and a gift rank 1, so the gift added next wins whatever is drawn.
  expect(ranchHint(config)).toEqual({ horse: 1, hasGift: false });
  config.global.receiveGift.push({ receiveGift: true, horseId: 1 });
  expect(ranchHint(config)).toEqual({ horse: 1, hasGift: true });
  // Its needs are forgotten with the gift: no challenge and no card in the valley asks for them.
  expect(needsToMeet(config, row(config.global.horses, 1))).toEqual([]);
  expect(rows(config.global.horses)).toHaveLength(4);
});
