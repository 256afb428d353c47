import type { AssetEntry } from '../../engine/AssetEntry';
import type { DeviceKind } from '../../platform/AppShell';
import { type BuildingShop, buildings, buildingThumbnails, type ExtraBuildings, extraBuildingThumbnails } from './buildings';
import { characterPoses, heroine, shipped } from './characters';
import { folder } from './folder';
import { genericPopUps } from './genericPopUps';
import { popUps } from './popUps';
import { shops } from './shops';
import { sounds } from './sounds';
import { topBar } from './topBar';
import { walkthrough } from './walkthrough';

/** What every area uses. It is loaded once, with the first of them. */
export const common = (device: DeviceKind, shop: BuildingShop, extra: ExtraBuildings): AssetEntry[] => [
  ...buildingThumbnails(shop),
  ...buildings(shop),
  ...folder('game', 'assets/bitmapFonts', { fonts: ['Acme'] }),
  ...heroine,
  ...characterPoses(shipped, 29, [0]),
  ...extraBuildingThumbnails(extra),
  ...topBar,
  ...popUps,
  ...shops,
  ...walkthrough,
  ...sounds(device),
  ...genericPopUps,
];
