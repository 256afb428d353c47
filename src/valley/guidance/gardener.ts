import type { PlayerRecord } from '../../record';
import type { Goods } from '../../record/goods';
import { hasFreePlays } from '../../record/hasFreePlays';
import type { Random } from '../../record/random';

const enoughButterflies = 30;
const enoughEnergy = 75;
const enoughMaps = 2;
const welcome: Goods = { butterflies: 30 };

/** She comes first when the player has taken her first butterflies, and again every few stars. */
export const gardenerIsDue = ({ global, stars }: PlayerRecord): boolean =>
  global.first_butterflies && (!global.firstGardenerPopUp || stars >= global.gardener.next_appearing_stars);

/** The less there is, the more she gives. */
const amount = (have: number, enough: number, [much, some, little]: readonly [number, number, number]): number =>
  have <= enough / 4 ? much : have <= enough / 2 ? some : little;

/** What the player lacks. */
export function gardenersGift({ butterflies, energy, global, maps }: PlayerRecord, random: Random): Goods {
  if (!global.firstGardenerPopUp) return welcome;
  const gifts: Goods[] = [];
  if (butterflies < enoughButterflies) gifts.push({ butterflies: amount(butterflies, enoughButterflies, [12, 9, 4]) });
  if (energy < enoughEnergy && !hasFreePlays(global)) gifts.push({ energy: amount(energy, enoughEnergy, [35, 26, 12]) });
  return gifts[Math.floor(random() * gifts.length)] ?? (maps <= enoughMaps ? { maps: 1 } : { butterflies: 2 });
}

/** Notes her visit and when she comes again. */
export function noteVisit({ global, stars }: PlayerRecord, random: Random): void {
  global.firstGardenerPopUp = true;
  global.gardener.next_appearing_stars = stars + 2 + Math.floor(4 * random());
}
