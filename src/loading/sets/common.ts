import type { AssetEntry } from '../../engine/AssetEntry';
import type { DeviceKind } from '../../platform/AppShell';
import { decoratePrompt, moreTips, theme } from './boot';
import { type BuildingShop, buildings, buildingThumbnails, type ExtraBuildings, extraBuildingThumbnails } from './buildings';
import { characterPoses, heroineAtFirst, heroineLater, heroineSoon, shipped } from './characters';
import { folder } from './folder';
import { genericPopUps } from './genericPopUps';
import { popUps, popUpsDuringPlay } from './popUps';
import { dogShop, shops } from './shops';
import { sounds } from './sounds';
import { topBar } from './topBar';
import { walkthrough, walkthroughPictures } from './walkthrough';

/** What the very first scene needs of the common set. */
export const commonAtFirst = (device: DeviceKind): AssetEntry[] => [
  ...folder('game', 'assets/bitmapFonts', { fonts: ['Acme'] }),
  ...topBar,
  ...heroineAtFirst,
  ...walkthrough,
  ...popUpsDuringPlay,
  ...sounds(device),
];

/** What she meets in it while she searches. */
export const commonSoon: readonly AssetEntry[] = [...heroineSoon, ...dogShop];

/** What turns up when the player has seen more of the game. */
export const commonLater = (shop: BuildingShop, extra: ExtraBuildings): AssetEntry[] => [
  ...theme,
  ...decoratePrompt,
  ...moreTips,
  ...popUps,
  ...genericPopUps,
  ...shops,
  ...walkthroughPictures,
  ...buildings(shop),
  ...buildingThumbnails(shop),
  ...extraBuildingThumbnails(extra),
  ...heroineLater,
  ...characterPoses(shipped, 29, [0]),
];

/** What every area uses. It is loaded once. */
export const common = (device: DeviceKind, shop: BuildingShop, extra: ExtraBuildings): AssetEntry[] => [
  ...commonAtFirst(device),
  ...commonSoon,
  ...commonLater(shop, extra),
];
