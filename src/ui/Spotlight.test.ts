/*
 * Checks in a running game that a Spotlight blocks other buttons while its own can be pressed, and
 * ends by itself once that button is lost.
 */
import { beforeAll, expect, it } from 'vitest';
import { lateRecord, openGame, type Player } from '../../bench';
import type { Picture } from '../engine/Picture';
import { addButton } from './addButton';
import { Spotlight } from './Spotlight';

const door = 'funhouse_exit_door';
const lit = 'btn_cancel';

let player: Player;
// One game serves all three cases, so each has to end with the light out and the door free again.
beforeAll(async () => {
  player = await openGame({ record: lateRecord(), screen: 'funhouse' });
});

it.each([
  ['gone', (button: Picture) => button.destroy()],
  ['hidden', (button: Picture) => Object.assign(button, { visible: false })],
  ['off the screen', (button: Picture) => Object.assign(button, { x: -200 })],
])('goes out when what it leaves free is %s, so that it locks nobody in', async (_, lose) => {
  const { game } = player;
  const button = addButton(game, lit, { x: 500, y: 300, parent: game.hud, onPress: () => {} });
  new Spotlight(game, button);
  // Leaves time for the veil to fade in before the presses are tried.
  await player.pass(1000);
  expect([player.canPress(lit), player.canPress(door)]).toEqual([true, false]);
  lose(button);
  await player.pass(100);
  expect(player.canPress(door)).toBe(true);
});
