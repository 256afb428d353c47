/*
 * Hands seenValley saves written by hand, with the global record of a sample, and checks what it
 * keeps. The first test covers a save it understands, the second saves full of wrong types and
 * unknown names, which must all come out as the same bare valley.
 */
import { expect, it } from 'vitest';
import { lateRecord } from '../../record/samples/lateRecord';
import { seenValley } from './seenValley';

const { global } = lateRecord();
/**
 * An empty array in toMatchObject matches only an empty array, so one stray entry fails the test.
 */
const nothing = { bushes: [], tiles: [], buildings: [], ship: undefined, plane: undefined };

it('shows what a friend has built', () => {
  const valley = seenValley(
    {
      versionCode: 15000,
      map_locks: [
        ['-', '1'],
        ['12', '11'],
      ],
      tiles: [{ x: 1, y: 2, item: 'map_shop_group3_item2', id: 2 }],
      buildings: [{ x: 10, y: 20, item: 'map_shop_group2_item1', id: 1, status: 'in_construction' }],
      home_building: { level: 2 },
      special_buildings: [{}, { built: true, timeLeft: 0 }, { built: true, timeLeft: 5 }],
      extra_buildings: { extra_building1: { x: 5, y: 6, level: 3 } },
      horses: [{}, { horse_id: 1, horse_type: 4, mirror_x: 7, mirror_y: 8, on_event: { onEvent: true } }, { horse_id: '', horse_type: '' }],
    },
    global,
  );
  expect(valley).toMatchObject({ width: 6000, home: 2 });
  // '-' has no entry among the cells a visitor can see and drops out; '1' and '11' both turn into
  // '2', and '12' stays.
  expect(valley.bushes.map(({ cell }) => cell)).toEqual(['2', '12', '2']);
  expect(valley.tiles).toEqual([{ x: 1, y: 2, item: 'map_shop_group3_item2' }]);
  expect(valley.buildings).toMatchObject([{ x: 10, y: 20, isSite: true, item: { source: 'map_shop_group2_item1' } }]);
  // Entry 0 of the special buildings is skipped. The first real one has no time left and is
  // completed; the second still has 5 to go and keeps its plain picture.
  expect(valley.landmarks.map(({ picture }) => picture)).toEqual([
    'special_building_1_completed',
    'special_building_2',
    'map_build_extra_building1_level3',
  ]);
  // Being built is enough for the plane, even with time left on its building.
  expect([valley.ship?.picture, valley.plane?.picture]).toEqual(['lake_dock_boat', 'special_building_2_plane']);
  expect(valley.ranch.horses).toEqual([{ type: 4, x: 7, y: 8, isAway: true }]);
});

it('leaves out what it does not know, whatever a save holds', () => {
  const strange = [null, 7, 'x', {}, { x: 1, y: 2 }, { x: Number.NaN, y: 2, item: 'map_build_item1', id: 1 }];
  // These have a proper place and a text as item, so they get past `placed`. The tiles then fail
  // on the start of their name, the buildings on the comparison with their row in the catalogue.
  const unknown = [
    { x: 1, y: 2, item: 'map_build_item1', id: 'constructor' },
    { x: 1, y: 2, item: 'map_build_item1', id: 2 },
    { x: 1, y: 2, item: 'gui_top_btn_help', id: 999 },
  ];
  const saves = [
    {},
    { buildings: [...strange, ...unknown], tiles: [...strange, ...unknown], map_locks: [null, ['13', {}, '__proto__']], horses: strange },
    { buildings: 'x', tiles: null, map_locks: 5, horses: { length: 3 }, special_buildings: 'no', extra_buildings: [], versionCode: {} },
    {
      horses: [{ horse_id: 1, horse_type: 99, mirror_x: 1, mirror_y: 1 }],
      extra_buildings: { extra_building1: null, other: { x: 1, y: 1 } },
    },
  ];
  for (const save of saves) {
    // A level that is no whole number falls back to the lowest, here 0 for the Home; 99 is held to
    // 3, and the missing hippodrome gets 1.
    const valley = seenValley({ ...save, home_building: { level: 'x' }, stable: { level: 99 } }, global);
    expect(valley).toMatchObject({ ...nothing, width: 4000, home: 0, ranch: { stable: 3, hippodrome: 1, horses: [] } });
    // The special buildings are drawn even when the friend hasn't built them; an extra building
    // without a place is not.
    expect(valley.landmarks.map(({ picture }) => picture)).toEqual(['special_building_1', 'special_building_2']);
  }
});
