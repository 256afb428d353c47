/*
 * Plays the ranch's opening through the screen, as a player would, and compares the game's record
 * with what the taps should have changed. The long test goes from the clue to the first gift, and
 * each step needs what the one before it left in the record. The two short ones start from a
 * prepared record and look at a single situation.
 */
import { describe, expect, test } from 'vitest';
import { lateRecord, newcomer, openGame, type Player } from '../../bench';
import { row } from '../record';

/** She has just found the clue that leads here. */
function finder() {
  const record = newcomer('ranch');
  // The first horse costs exactly 100, so the purchase below must leave 0 coins.
  Object.assign(record, { stars: 15, coins: 100 });
  row(record.global.horse_shop, 1).locked = false;
  return record;
}

const yes = 'pop_up_confirm_btn_yes';
const goOn = 'Tap anywhere to continue';
const horse = 'horse_1_front';

const standing = ({ game }: Player) => {
  const { butterflies, coins, global } = game.config;
  const { first_horse_gift, horses, receiveGift } = global;
  return { butterflies, coins, first_horse_gift, horse: horses[1], gifts: receiveGift.length };
};

describe.each([
  ['a mouse on the narrowest screen', { width: 1024, hasTouch: false }],
  ['a finger on the widest screen', { width: 1400, hasTouch: true }],
])('with %s', (_, look) => {
  test('the clue leads to a first horse that eats three apples and brings butterflies from its event', async () => {
    const player = await openGame({ record: finder(), screen: 'ranch', ...look });
    const { global } = player.game.config;
    await player.play(() => player.canPress(yes), goOn);
    expect(global.ranch_walk).toBe(true);
    await player.press(yes);
    await player.press('btn_buy_horse');
    await player.press('mapSB_btn_buy');
    // She leaves before she has heard what comes next.
    await player.visit('ranch');
    await player.play(() => global.open_horse_selection, goOn);
    // The first horse starts at 0.95 and lacks only its meal. One met need adds 0.07, which is
    // capped at 1, so that meal is enough to make it ready.
    expect(standing(player)).toMatchObject({ coins: 0, first_horse_gift: true, horse: { horse_type: 1, progress: 0.95 } });

    await player.press(horse);
    await player.press('ranch_btn_hranenje');
    // The arrow points at what the horse wants: she taps it. Then she taps beside it. The food stays.
    await player.until(() => player.sees('Your horse needs these three foods. Drag them to its mouth!'));
    for (const place of [{ x: 250, y: 200 }, player.targets.find(({ name }) => name === 'horse_selection_bg')!]) {
      await player.drag(place);
      await player.pass(1000);
      expect(player.sees('Feeding')).toBe(true);
    }
    // A tap on the apple gives the horse nothing yet: the hand goes on showing how.
    await player.drag('Apple');
    await player.pass(2000);
    await player.until(() => player.where('walkthrough_hand'));
    // The mouth keeps its distance from the middle of the screen: x is 300 at a width of 1024 and
    // 488 at 1400.
    const { x, y } = { x: look.width / 2 - 212, y: 278 };
    for (let apple = 1; apple <= 3; apple += 1) {
      await player.drag('Apple', { x: look.width / 2, y: 400 }, { x, y });
      await player.pass(500);
      // Three apples give 0.35, 0.7 and then 1, since 1.05 is capped.
      expect(standing(player).horse.progress_2!.pr1).toBeCloseTo(Math.min(1, 0.35 * apple));
    }
    await player.press('horse_care_reward_btn_claim');
    await player.press('btn_start_event');
    await player.press(yes);
    // The first event lasts 0 seconds, so the horse is back with its gift as soon as time next
    // passes.
    await player.until(() => global.receiveGift.length > 0);
    // Read before the gift is taken, so that the 30 butterflies of the first event are all that is
    // counted.
    const { butterflies } = standing(player);
    await player.press('butterfly_building');
    expect(standing(player)).toMatchObject({ butterflies: butterflies + 30, first_horse_gift: false, gifts: 0, horse: { progress: 0 } });
  });
});

test('who comes to upgrade the stable before she has a horse is led to nothing else', async () => {
  const record = newcomer('ranch');
  // The walk is already marked as done although no horse has moved in.
  Object.assign(record.global, { ranch_walk: true, runch_is_open: true, ranch_sketch_found: false });
  const player = await openGame({ record });
  await player.visit('ranch', { open: 'upgrade', building: 'stable' });
  await player.until(() => player.sees('Upgrade Stable'));
});

test('who strokes her horse and lets go too soon hears how it is done', async () => {
  const player = await openGame({ record: lateRecord(), screen: 'ranch' });
  const pet = row(player.game.config.global.horses, 1);
  // Petting has to be an open need again, or there would be nothing to stroke for.
  pet.progress_2!.pr4 = 0;
  await player.press(`horse_${pet.horse_type}_front`);
  await player.press('ranch_btn_galenje');
  // Thirty points that jump between x 480 and 500 make a rub that is too short to fill the bar.
  const rub = Array.from({ length: 30 }, (_, at) => ({ x: 480 + 20 * (at % 2), y: 330 }));
  const hint = 'Hold the hand until the bar is full';
  // The first two short rubs pass without a word, and the hint comes with the third.
  for (const isOver of [false, false, true]) {
    await player.drag(rub[0]!, ...rub);
    await player.pass(500);
    expect(player.sees(hint)).toBe(isOver);
  }
});
