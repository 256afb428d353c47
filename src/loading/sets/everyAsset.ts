/*
 * Joins the asset lists of the separate areas into one flat list for a kind of device. Fixed lists
 * are spread in as they are, while others are worked out from the tables and chapter numbers
 * passed in. The sign-in pictures join only for iOS. Nothing is loaded here and repeated entries
 * are not removed.
 */
import type { AssetEntry } from '../../engine/AssetEntry';
import type { DeviceKind } from '../../platform/AppShell';
import { boot, bootOnIos, splash } from './boot';
import type { BuildingShop, ExtraBuildings } from './buildings';
import { chapterPart } from './chapters';
import { characterPoses, dog, lastPoses } from './characters';
import { common } from './common';
import { funHouse } from './funHouse';
import { intro } from './intro';
import { map } from './map';
import { memoryRoom } from './memoryRoom';
import { ranch } from './ranch';
import { sceneInterface } from './sceneInterface';
import { sceneSelect } from './sceneSelect';

export interface Shipped {
  shop: BuildingShop;
  /**
   * Goes both to the common set and to the map, so a change in its levels can alter either list.
   */
  extraBuildings: ExtraBuildings;
  /**
   * Chapter numbers, not a count; an empty list adds no chapter assets.
   */
  chapters: readonly number[];
}

/** Everything that a kind of device may ever load; what is downloaded later lies in packages of its own. */
export const everyAsset = (device: DeviceKind, { shop, extraBuildings, chapters }: Shipped): AssetEntry[] => [
  ...splash,
  ...boot,
  ...(device === 'ios' ? bootOnIos : []),
  ...common(device, shop, extraBuildings),
  ...sceneInterface,
  ...sceneSelect,
  ...intro(),
  ...dog,
  ...map(extraBuildings),
  ...ranch,
  ...funHouse,
  ...memoryRoom(device),
  ...chapters.flatMap((chapter) => (['_full', '_z1', '_z2'] as const).flatMap((part) => chapterPart('assets', chapter, part))),
  ...Object.entries(lastPoses).flatMap(([character, last]) =>
    characterPoses({ root: 'assets', bundle: `character${character}` }, Number(character), [...Array(last + 1).keys()]),
  ),
];
