/*
 * Turns two lists of icons, foods and medicines, into pictures of one common size.
 */
import { horseFoods, horseMedicines } from '../icons/horseFoods';
import type { Icon } from '../icons/icon';
import { lifted } from '../paint';
import { type Pictures, sized } from '../picture';

/**
 * Numbers start at 1 in list order; the icon sits 1 above the middle.
 */
const numbered = (name: string, icons: readonly Icon[]): Pictures =>
  Object.fromEntries(
    icons.map((icon, at) => [
      `${name}_${at + 1}`,
      sized(80, 80, (width, height) => lifted(icon({ x: width / 2, y: height / 2 - 1, size: 74 }), 2)),
    ]),
  );

/** What horses are fed and healed with. */
export const foods: Pictures = { ...numbered('horse_food', horseFoods), ...numbered('horse_medicine', horseMedicines) };
