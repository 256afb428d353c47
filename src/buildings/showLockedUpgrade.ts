import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { UpgradeName } from '../record';
import { findSpecialBuildingDone, getIsoBuildingVersion } from '../record/specialBuildings';
import { upgradePlan } from '../record/upgradePlan';
import { Color } from '../ui/enums';
import { type Card, showCard } from '../ui/popUps/showCard';
import { resizePicture } from '../ui/resizePic';

/** The room for the building that comes first: the riding ring is wider than any house. */
const besideText = { width: 150, height: 150 };

/** Tells that a special building has to wait for another one, and shows both. */
export function showLockedUpgrade(game: Game, name: UpgradeName, speaker: Card['speaker']): void {
  const { global } = game.config;
  const next = findSpecialBuildingDone(global);
  showCard(game, {
    panel: 'simple_popup_btn',
    speaker,
    title: `Upgrade ${upgradePlan(game.config, name).name}`,
    layout: { panel: 20, title: -143 },
    draw(panel) {
      const place = { anchor: 0.5, parent: panel };
      new Picture(getIsoBuildingVersion(global, name), { ...place, y: -16, scale: 1.1 });
      const first = new Picture(getIsoBuildingVersion(global, next.name), { ...place, x: -160, y: 110, scale: 0.75 });
      resizePicture(first, besideText.width, besideText.height);
      const text = `You need to upgrade\n${next.text} first.`;
      new Label(text, { ...place, x: 60, y: 110, size: 24, fill: Color.ORVIA_BLACK }).fitInto(270, 70);
    },
  });
}
