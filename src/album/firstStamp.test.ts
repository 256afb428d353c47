/*
 * Opens the stamp book with the first stamp waiting and follows the lesson through a tap.
 */
import { expect, test } from 'vitest';
import { newcomer, openGame } from '../../bench';
import { row } from '../record';

test('who taps her first stamp instead of dragging it is shown the way again', async () => {
  const record = newcomer();
  Object.assign(row(record.global.stamp_group, 1), { copies: 1, recieved: true });
  const player = await openGame({ record, screen: 'map_build', width: 844, height: 390 });
  const way = /Drag it to place 1/;
  await player.play(() => player.sees(way), 'btn_collection1', 'walkthrough_btn_cancel', 'gui_top_mapmobilna_btn_collection');
  // Pressed without a drag, the stamp is let go over the tray, which counts as a miss and brings
  // the message.
  await player.press('stamp1_1');
  await player.until(() => player.sees(/^This item belongs to/));
  expect(player.sees(way)).toBe(false);
  await player.press('pop_up_notification_popup');
  await player.until(() => player.sees(way));
});
