/*
 * Merges the saved special buildings into the shipped ones, row by row. The shipped row is the
 * base each time, and a small keep function lays the player's fields over it, so names, prices and
 * the like follow the file. A building that the save lacks comes from the file unchanged, as the
 * same object.
 */
import type { GlobalRecord, Numbered, RestoredBuildingRecord, SpecialBuildingRecord } from '../types';
import type { SpecialBuildingsTable } from './BootTables';

type SpecialBuildings = SpecialBuildingsTable['sp_buildings'] & Pick<GlobalRecord, 'special_building_construction'>;

/** Home, ranch and restored buildings as the file has them, with what the player has built and gathered. */
export function checkSpecialBuildings(saved: Partial<SpecialBuildings>, file: SpecialBuildingsTable): SpecialBuildings {
  const { sp_buildings, special_building_construction } = file;
  // The spread comes first, so that a table without a rule of its own below is the file's.
  return {
    ...sp_buildings,
    home_building: keepLevels(saved.home_building, sp_buildings.home_building),
    stable: keepLevels(saved.stable, sp_buildings.stable),
    hippodrome: keepLevels(saved.hippodrome, sp_buildings.hippodrome),
    special_buildings: eachRow(saved.special_buildings, sp_buildings.special_buildings, keepRestoration),
    special_building_more_levels: eachRow(saved.special_building_more_levels, sp_buildings.special_building_more_levels, keepGift),
    special_building_construction,
  };
}

/** Levels that the file has and the save lacks come from the file. */
const extended = <Value>(saved: Value[], file: Value[]): Value[] => [...saved, ...file.slice(saved.length)];

function keepLevels(saved: SpecialBuildingRecord | undefined, file: SpecialBuildingRecord): SpecialBuildingRecord {
  if (!saved) return file;
  // A save without startConstruction counts as one where nobody is building.
  const { level, giftReceive, gift_value, startConstruction = null } = saved;
  // The ranch's buildings have their full times back while nobody works on them.
  const idle = file.name !== 'Home' && startConstruction === null;
  const timeLeft = idle ? file.timeLeft : extended(saved.timeLeft, file.timeLeft);
  // With three saved flags and four in the file, built keeps the three and takes the fourth from
  // the file.
  return { ...file, built: extended(saved.built, file.built), timeLeft, level, giftReceive, gift_value, startConstruction };
}

function eachRow<Row>(
  saved: Numbered<Row> | undefined,
  [filler, ...rows]: Numbered<Row>,
  keep: (saved: Row, file: Row) => Row,
): Numbered<Row> {
  // Row 0 is the filler, so the shipped row at position 0 here belongs to saved row 1. Saved rows
  // beyond the file's last are dropped.
  return [filler, ...rows.map((row, at) => (saved && at + 1 in saved ? keep(saved[at + 1] as Row, row) : row))];
}

const keepRestoration = ({ built, timeLeft, giftReceive }: RestoredBuildingRecord, file: RestoredBuildingRecord) => ({
  ...file,
  built,
  timeLeft,
  giftReceive,
});

const keepGift = ({ giftReceive, gift_value }: SpecialBuildingRecord, file: SpecialBuildingRecord) => ({
  ...file,
  giftReceive,
  gift_value,
});
