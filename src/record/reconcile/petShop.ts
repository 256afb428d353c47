import type { GlobalRecord, Numbered, PetItemRecord } from '../types';
import type { PetShopTable } from './BootTables';

type DogShop = Pick<GlobalRecord, 'pet_upgrade_group1' | 'pet_upgrade_group2' | 'pet_upgrade_group3'>;

/** The dog's shop as the file has it, with what the player has bought, put on and seen. */
export function checkPetShop(saved: Partial<DogShop>, file: PetShopTable, stars: number): DogShop {
  const group = (name: keyof PetShopTable): Numbered<PetItemRecord> => {
    const [filler, ...rows] = file[name];
    const savedGroup = saved[`pet_upgrade_${name}`];
    const items = rows.map((row, at) => {
      const { equipped, bought, seen, locked } = (savedGroup?.[at + 1] as PetItemRecord | undefined) ?? { ...row, seen: false };
      // What a clue has opened stays open.
      return { ...row, equipped, bought, seen, locked: row.locked && locked && stars < row.stars_needed };
    });
    return [filler, ...items];
  };
  return { pet_upgrade_group1: group('group1'), pet_upgrade_group2: group('group2'), pet_upgrade_group3: group('group3') };
}
