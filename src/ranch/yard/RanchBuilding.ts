/*
 * Shows a ranch building at its current level and opens its upgrade when tapped. The level lives
 * in the global record; the upgrade marks report a change, and the picture is then chosen anew
 * from that record.
 */
import { openUpgrade } from '../../buildings/openUpgrade';
import { UpgradeMarks } from '../../buildings/UpgradeMarks';
import type { WaitingGift } from '../../buildings/WaitingGift';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';

/**
 * `at` counts from the middle of the yard, which is the parent; `panel` and `gift` go to marks
 * that hang in the building itself.
 */
const places = {
  stable: { at: { x: -171, y: -162 }, panel: { x: -80, y: 14 }, gift: { x: -151, y: -26 } },
  hippodrome: { at: { x: -73, y: 50 }, panel: { x: -105, y: -134 }, gift: { x: -111, y: -104 } },
} as const;

/** Stable or hippodrome, which grow level by level. */
export class RanchBuilding extends Group {
  private readonly marks: UpgradeMarks;

  constructor(game: Game, building: keyof typeof places, parent: Group) {
    const { at, panel, gift } = places[building];
    super({ ...at, parent });
    // A function, so that each call reads the level of that moment: a stable at level 2 gives
    // `ranch_stable_2`.
    const picture = () => `ranch_${building}_${game.config.global[building].level}`;
    const look = new Picture(picture(), { anchor: 0.5, parent: this });
    // The upgrade opens under the same key that names the building in the record and in its
    // pictures.
    pressable(look, { exact: true }).onTap.add(() => openUpgrade(game, building));
    this.marks = new UpgradeMarks(game, building, { parent: this, picture: look, panel, gift, onChange: () => look.show(picture()) });
  }

  /** The butterflies of its last upgrade, until the player takes them. */
  get gift(): WaitingGift | undefined {
    return this.marks.gift;
  }
}
