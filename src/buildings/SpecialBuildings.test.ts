/*
 * Opens the map with a ship and a plane both still to come, and checks on each of the extreme
 * devices that the view keeps them whole while they arrive.
 */
import type { Container, Sprite } from 'pixi.js';
import { expect, it } from 'vitest';
import { extremes, lateRecord, openGame, type Player } from '../../bench';
import { rows } from '../record';

/** Whether all of a picture is on the screen. */
function isWhole({ game }: Player, key: string): boolean {
  const all = (node: Container): Container[] => [node, ...node.children.flatMap(all)];
  // The first node with this texture counts; if there is none, the test stops here with an error.
  const { left, right, top, bottom } = all(game.world)
    .find((node) => (node as Sprite).texture?.label === key)!
    .getBounds();
  return left > 0 && right < game.game_width && top > 0 && bottom < game.game_height;
}

it.each(extremes)('shows a ship and a plane that arrive together as a whole, with $name', async (device) => {
  const record = lateRecord();
  const { airportConfig, lakeDockConfig, special_buildings } = record.global;
  for (const building of rows(special_buildings)) building.giftReceive = false;
  for (const schedule of [airportConfig, lakeDockConfig]) Object.assign(schedule, { firstSeen: false, showPopUp: false });
  const player = await openGame({ record, screen: 'map_build', ...device });
  await player.play(() => player.hears.includes('plane_sound'), 'Tap anywhere to continue');
  for (let second = 1; second <= 7; second += 1) {
    await player.pass(1000);
    // The second is compared along with the results, so that a failure names the moment.
    expect([second, isWhole(player, 'lake_dock_boat'), isWhole(player, 'special_building_2_plane')]).toEqual([second, true, true]);
  }
});
