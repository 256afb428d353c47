/*
 * Compares the shop's three lists of buildings with the drawings, and gathers a sentence for each
 * mismatch, so that one failure names them all.
 */
import { expect, it } from 'vitest';
import { buildings } from '../art/valley/pictures';
import { defaultRecord } from '../src/record';
import { startGame } from '../src/record/samples/startGame';

it('lets every building of the shop stand on the ground that it is drawn for', () => {
  const { map_shop, map_shop_group2, map_shop_group4 } = startGame(defaultRecord()).config.global;
  const misplaced = [map_shop, map_shop_group2, map_shop_group4].flat().flatMap((item) => {
    if (!('source' in item)) return [];
    const { name, source, selection, sorty } = item;
    // Both sides are compared as text; a source without a drawing gives "undefined" and counts as
    // misplaced.
    const isPlaced = sorty !== undefined && selection && String(selection) === String(buildings[source]?.footprint);
    return isPlaced ? [] : [`${name} needs the footprint of its drawing as "selection", and a "sorty"`];
  });
  expect(misplaced).toEqual([]);
});
