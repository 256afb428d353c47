/*
 * Plays a whole game from the bench through two stories. In one, energy comes back by an advert
 * and by hours away, with the game kept alive or ended. In the other, goods are in the record at
 * once but reach the screen only when they are dispatched.
 */
import { expect, test } from 'vitest';
import { newcomer, openGame } from '../../bench';
import type { Goods } from '../record/goods';

const hour = 3_600_000;

test('a player without energy gets it back for an advert and with time, wherever she leaves the game', async () => {
  const phone = await openGame({ record: newcomer(), screen: 'level_select', kind: 'android' });
  phone.game.config.energy = 20;
  /** In steps of ten: some points come while she plays. */
  const energy = () => Math.floor(phone.game.config.energy / 10) * 10;
  await phone.press('scene_select_mobilna_btn_play');
  await phone.press('btn_watch_ad_animated');
  await phone.press('btn_claim_reward');
  await phone.until(() => energy() === 90);

  // An hour brings sixty points, one a minute, so 90 becomes 150 here and 210 after the restart.
  // Both stay below the full bar, where the gain would be cut off.
  await phone.leave(hour);
  expect(energy()).toBe(150);

  // The system ends the game while it is in the background.
  phone.hide();
  phone.sleep(hour);
  await phone.restart();
  await phone.reach('level_select');
  expect(energy()).toBe(210);
});

test('sees her goods come when she hears of them, and not before', async () => {
  const player = await openGame({ record: newcomer(), screen: 'map_build' });
  const { purse } = player.game;
  // The two seconds give the screen time to change if it wrongly would; it must still show 300
  // before the dispatch.
  const earn = async (goods: Goods) => {
    purse.earn(goods, { isSecret: true });
    await player.pass(2000);
    expect(player.sees('300')).toBe(true);
    purse.changed.dispatch(goods);
  };
  await earn({ freePlays: 1 });
  expect(player.sees('1 play left')).toBe(true);
  // The free play is spent, so that the next `earn` finds 300 on the screen again.
  purse.pay({ freePlays: 1 });
  await earn({ energy: 40 });
  expect(player.sees('340')).toBe(true);

  // Of two rewards the first is told of.
  const { coins } = player.game.config;
  // Both amounts are in the record now, 70 in all. The screen must follow the news and show 20
  // more first, not 70.
  for (const amount of [20, 50]) purse.earn({ coins: amount }, { isSecret: true });
  purse.changed.dispatch({ coins: 20 });
  await player.until(() => player.sees(String(coins + 20)));
  purse.changed.dispatch({ coins: 50 });
  await player.until(() => player.sees(String(coins + 70)));
});
