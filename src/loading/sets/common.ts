import type { AssetEntry } from '../../engine/AssetEntry';
import { bootAgain, decoratePrompt, moreTips, theme } from './boot';
import { type BuildingShop, buildings, buildingThumbnails, type ExtraBuildings, extraBuildingThumbnails } from './buildings';
import { celebrations } from './celebrations';
import { characterPoses, heroineAtFirst, heroineLater, heroineSoon, shipped } from './characters';
import { folder } from './folder';
import { genericPopUps } from './genericPopUps';
import { clueFound, popUps, popUpsDuringPlay } from './popUps';
import { hintRefill } from './sceneInterface';
import { dogShop, shops } from './shops';
import { sceneTune, searchSounds, waterfall } from './sounds';
import { topBar } from './topBar';
import { walkthrough, walkthroughPictures } from './walkthrough';

/** What the very first scene needs of the common set. */
export const commonAtFirst: readonly AssetEntry[] = [
  ...folder('game', 'assets/bitmapFonts', { fonts: ['Acme'] }),
  ...bootAgain,
  ...topBar,
  ...heroineAtFirst,
  ...walkthrough,
  ...popUpsDuringPlay,
  ...searchSounds,
];

/** What she hears and sees when she has found it all. */
export const commonSoon: readonly AssetEntry[] = [...clueFound, ...heroineSoon, ...celebrations];

/** What turns up when the player has seen more of the game. */
export const commonLater = (shop: BuildingShop, extra: ExtraBuildings): AssetEntry[] => [
  ...dogShop,
  ...hintRefill,
  ...waterfall,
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
export const common = (shop: BuildingShop, extra: ExtraBuildings): AssetEntry[] => [
  ...commonAtFirst,
  ...sceneTune,
  ...commonSoon,
  ...commonLater(shop, extra),
];
