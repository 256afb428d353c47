import { type GlobalRecord, type PetItemRecord, type PlayerRecord, row, rows } from '../../record';

/** Food, wear, toys. */
export type DogGroup = 1 | 2 | 3;
export const dogGroups: readonly DogGroup[] = [1, 2, 3];

export const itemsOf = (global: GlobalRecord, group: DogGroup): PetItemRecord[] => rows(global[`pet_upgrade_group${group}`]);

/** Stars open a thing, and for some a clue does so sooner. */
export const isOpen = ({ global, stars }: PlayerRecord, item: PetItemRecord): boolean =>
  !item.locked || stars >= item.stars_needed || (item === itemsOf(global, 2)[0] && isCollarFound(global));

/** Older saves have the first collar locked although its clue was found. */
function isCollarFound({ chapters }: GlobalRecord): boolean {
  const third = rows(chapters).at(2);
  return third !== undefined && row(third.levels, 1).clues[1].found;
}

/** What could be bought since the player last looked. */
export const newsIn = (config: PlayerRecord, group: DogGroup): PetItemRecord[] =>
  itemsOf(config.global, group).filter((item) => !item.seen && isOpen(config, item));

/** He wears one thing and plays with one toy at a time. */
export function equip(global: GlobalRecord, group: DogGroup, id: number): void {
  for (const item of itemsOf(global, group)) item.equipped = item.id === id;
}

/** What was bought: food is eaten at once, all else is his and worn. */
export function takeItem({ global }: PlayerRecord, group: DogGroup, id: number): void {
  if (group === 1) return;
  row(global[`pet_upgrade_group${group}`], id).bought = true;
  equip(global, group, id);
}
