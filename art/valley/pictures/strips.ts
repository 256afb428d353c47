import type { Strips } from '../../interface/strips';
import { carouselStrips } from './carousel';
import { driveInStrips } from './driveIn';
import { festivalStrips } from './festival';
import { funHouseStrips } from './funHouse';
import { hauntedHouseStrips } from './hauntedHouse';
import { ranchStrips } from './ranch';
import { santasSleighStrips } from './santasSleigh';
import { waterStrips } from './water';
import { watermillStrips } from './watermill';
import { watersideStrips } from './waterside';
import { windmillStrips } from './windmill';

/** What moves on the buildings of the valley, by the key under which the game lays it over them. */
export const buildingStrips: Strips = {
  ...hauntedHouseStrips,
  ...ranchStrips,
  ...festivalStrips,
  ...santasSleighStrips,
  ...driveInStrips,
  ...funHouseStrips,
  ...carouselStrips,
  ...waterStrips,
  ...watermillStrips,
  ...watersideStrips,
  ...windmillStrips,
};
