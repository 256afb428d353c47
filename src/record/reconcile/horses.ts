import shelf from '../../../content/ranch/shelf.json';
import type { GlobalRecord, HorseFoodRecord, HorseRecord } from '../types';
import type { HorsesTable } from './BootTables';
import { rowsWithOwn } from './own';

type Ranch = Pick<GlobalRecord, 'horses' | 'horse_shop' | 'foodItemsConf' | 'medicineItemsConf'>;

/** The ranch as the file has it. Its horses, and what is open to the player, are her own. */
export function checkHorses(saved: Partial<Ranch>, file: HorsesTable, stars: number, random: () => number): Ranch {
  const [filler, ...places] = file.horses;
  return {
    horses: [filler, ...places.map((place, at) => standAt(place, saved.horses?.[at + 1] as HorseRecord | undefined))],
    horse_shop: rowsWithOwn(file.horse_shop, saved.horse_shop, ['locked', 'owned']),
    foodItemsConf: openFoods(saved.foodItemsConf ?? [], stars, random),
    medicineItemsConf: shelf.medicines.map((medicine, at) => ({ id: at + 1, ...medicine })),
  };
}

/** The horse stays in its place. Fields that are missing or 0 take their first value. */
function standAt({ x, y, mirror_x, mirror_y, ...free }: HorseRecord, saved?: HorseRecord): HorseRecord {
  const horse = saved ?? free;
  return {
    ...horse,
    ...{ x, y, mirror_x, mirror_y },
    eventsArray: horse.eventsArray || [],
    eventTimeRewards: horse.eventTimeRewards || null,
    needCounter: horse.needCounter || 0,
    eventsRandomize: horse.eventsRandomize || 0,
    goldenEventCounter: horse.goldenEventCounter || 0,
    eventCounter: horse.eventCounter || null,
    updateMainProgress: horse.updateMainProgress || 0.07,
    changedProgres: horse.changedProgres || { changed: false, lastTimeChanged: null },
  };
}

/** The first food is open at once; each further one asks for 6 to 9 stars more, drawn when the player first meets it. */
function openFoods(saved: readonly HorseFoodRecord[], stars: number, random: () => number): HorseFoodRecord[] {
  let last = stars;
  return shelf.foods.map((food, at) => {
    const known = saved[at];
    const starsNeed = known?.starsNeed ?? (at === 0 ? stars : last + Math.round(3 * random() + 6));
    last = starsNeed;
    return { id: at + 1, starsNeed, ...food, locked: known?.locked ?? stars < starsNeed };
  });
}
