import type { GlobalRecord, HorseRecord } from '../types';
import type { HorsesTable } from './BootTables';

type Horses = Pick<GlobalRecord, 'horses' | 'horse_shop'>;

/** The ranch's places stand where the file says. The horses in them, and a shop that the save has, are the player's. */
export function checkHorses(saved: Partial<Horses>, file: HorsesTable): Horses {
  const [filler, ...places] = file.horses;
  return {
    horses: [
      filler,
      ...places.map((place, at) => changeImportantPropertiesOfHorses(saved.horses?.[at + 1] as HorseRecord | undefined, place)),
    ],
    horse_shop: saved.horse_shop ?? file.horse_shop,
  };
}

/** Fields that are missing or 0 take their first value. */
function changeImportantPropertiesOfHorses(saved: HorseRecord | undefined, file: HorseRecord): HorseRecord {
  const horse = saved ?? file;
  const { x, y, mirror_x, mirror_y } = file;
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
