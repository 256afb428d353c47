/*
 * Builds the four shop groups anew from the shipped rows, with a lock that follows from the
 * player's stars. Saved rows are matched by place alone, so a row moved within its file would take
 * over another's seen mark.
 */
import type { Filler, GlobalRecord, Numbered, ShopItemRecord } from '../types';
import type { BuildingRow, BuildingsTable } from './BootTables';

type Catalogue = Pick<GlobalRecord, 'map_shop' | 'map_shop_group2' | 'map_shop_group3' | 'map_shop_group4'>;
type SavedGroup = readonly (Filler | ShopItemRecord)[];

/** The building shop as the file has it. Of what the save says, only which rows the player has seen counts. */
export function checkBuildings(saved: Partial<Catalogue>, file: BuildingsTable, stars: number): Catalogue {
  const item = (row: BuildingRow, id: number, source: string, savedGroup?: SavedGroup | null): ShopItemRecord => {
    const savedRow = savedGroup?.[id] as ShopItemRecord | undefined;
    // Having exactly the stars needed opens the row: 40 against 40 is unlocked. A row that the
    // save lacks counts as unseen.
    return { ...row, id, locked: stars < row.stars_needed, source, seen: savedRow ? savedRow.seen : false };
  };
  const group = (name: 'group2' | 'group3' | 'group4'): Numbered<ShopItemRecord> => {
    const [filler, ...rows] = file[name];
    return [filler, ...rows.map((row, at) => item(row, at + 1, `map_shop_${name}_item${at + 1}`, saved[`map_shop_${name}`]))];
  };
  // The first group has no filler, so its ids start at 0, those of the others at 1.
  return {
    map_shop: file.group1.map((row, id) => item(row, id, row.source ?? `map_build_item${id}`, saved.map_shop)),
    map_shop_group2: group('group2'),
    map_shop_group3: group('group3'),
    map_shop_group4: group('group4'),
  };
}
