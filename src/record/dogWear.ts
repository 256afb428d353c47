import { type GlobalRecord, type PetItemRecord, rows } from './types';

const equipped = (items: PetItemRecord[]) => items.find((item) => item.equipped);

/** What the dog has on, and the toy that lies beside him. */
export const dogWear = ({ pet_upgrade_group2: clothes, pet_upgrade_group3: toys }: GlobalRecord) => ({
  clothing: equipped(rows(clothes)),
  toy: equipped(rows(toys)),
});
