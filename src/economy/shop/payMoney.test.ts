/*
 * Plays through the shops of an opened game to see that the free pack is asked for, spent once for
 * all shops, and back the next day. The steps build on each other: a refusal, a purchase, a vain
 * try in another shop, then a new day.
 */
import { expect, test } from 'vitest';
import { lateRecord, openGame } from '../../../bench';

test('one pack a day is free; the others tell when the next one comes', async () => {
  const player = await openGame({ record: lateRecord(), screen: 'map_build' });
  const { config, popUps, show } = player.game;
  const putAwayAll = async () => {
    await player.pass(3000);
    await player.play(() => !popUps.isOpen, 'btn_claim_reward', 'Tap anywhere to continue', 'btn_ok', 'btn_cancel');
  };
  // Ends soon after the tap on the card, so the test answers the question itself.
  const buy = async (open: () => void) => {
    await putAwayAll();
    open();
    await player.press('shop_card_btn_buy');
    await player.pass(1000);
  };
  const yes = 'pop_up_confirm_btn_yes';
  const { coins, diamonds } = config;
  await buy(show.coinShop);
  await player.press('pop_up_confirm_btn_no');
  expect(config.coins).toBe(coins);
  await player.press('shop_card_btn_buy');
  await player.press(yes);
  const rich = config.coins;
  expect(rich).toBeGreaterThan(coins);

  await buy(show.rubyShop);
  expect(player.sees(/^Free in \d/)).toBe(true);
  expect(player.sees(/next one comes in/)).toBe(true);
  expect(config.diamonds).toBe(diamonds);

  // The day ends while the shop is open.
  await putAwayAll();
  show.coinShop();
  // The pack comes back at the turn of the day, not a full day after the last one.
  await player.leave(24 * 3_600_000);
  expect(player.sees('Free')).toBe(true);
  await player.press('shop_card_btn_buy');
  await player.press(yes);
  expect(config.coins).toBeGreaterThan(rich);
});
