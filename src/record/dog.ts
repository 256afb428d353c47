import { type GlobalRecord, type PetItemRecord, rows } from './types';

/** How quickly the dog is ready for the next hint, and what a hint costs him. */
export function hintTempo(mood: number): { refillStep: number; cost: number } {
  if (mood < 20) return { refillStep: 600, cost: 5 };
  if (mood < 80) return { refillStep: 150, cost: 2 };
  return { refillStep: 15, cost: 5 };
}

/** Sad, content or happy: the number of the dog's picture. */
export function moodLevel(mood: number): 1 | 2 | 3 {
  if (mood <= 20) return 1;
  return mood <= 80 ? 2 : 3;
}

const equipped = (items: PetItemRecord[]) => items.find((item) => item.equipped);

/** What the dog has on, and the toy that lies beside him. */
export const dogWear = ({ pet_upgrade_group2: clothes, pet_upgrade_group3: toys }: GlobalRecord) => ({
  clothing: equipped(rows(clothes)),
  toy: equipped(rows(toys)),
});
