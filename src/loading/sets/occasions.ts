import type { AssetEntry } from '../../engine/AssetEntry';
import type { DeviceKind } from '../../platform/AppShell';
import { boot, bootAgain, bootOnIos, eventShop, splash, theme } from './boot';
import type { BuildingShop, ExtraBuildings } from './buildings';
import { chapterPart, type ToldChapter } from './chapters';
import { characterPoses, dog } from './characters';
import { commonAtFirst, commonLater, commonSoon } from './common';
import { funHouse } from './funHouse';
import { intro, introClips, introTitle } from './intro';
import { map } from './map';
import { memoryRoom } from './memoryRoom';
import { ranch } from './ranch';
import { sceneEnd, sceneInterface, weather } from './sceneInterface';
import { sceneSelect } from './sceneSelect';
import { sceneTune } from './sounds';

export interface Shipped {
  shop: BuildingShop;
  extraBuildings: ExtraBuildings;
  chapters: readonly ToldChapter[];
  /** Those who only appear in conversations, with the poses that are seen there. */
  speakers: ReadonlyMap<number, readonly number[]>;
}

/**
 * Everything that a kind of device may ever load, in lists of what is needed together.
 * What is downloaded later lies in packages of its own.
 */
export const occasions = (device: DeviceKind, { shop, extraBuildings, chapters, speakers }: Shipped): (readonly AssetEntry[])[] => [
  [...splash, ...boot, ...(device === 'ios' ? bootOnIos : [])],
  bootAgain,
  introTitle(),
  ...introClips(),
  commonAtFirst,
  [...sceneInterface, ...dog],
  sceneTune,
  commonSoon,
  sceneEnd,
  theme,
  commonLater(shop, extraBuildings),
  weather('particles'),
  weather('rain'),
  sceneSelect,
  map(extraBuildings),
  eventShop,
  ranch,
  funHouse,
  intro('memoryRoom'),
  memoryRoom,
  ...chapters.flatMap((chapter) => (['_full', '_z1', '_z2'] as const).flatMap((part) => chapterPart('assets', chapter, part))),
  // A scene needs only the poses in which they speak there.
  ...[...speakers].flatMap(([character, poses]) =>
    poses.map((pose) => characterPoses({ root: 'assets', bundle: `character${character}` }, character, [pose])),
  ),
];
