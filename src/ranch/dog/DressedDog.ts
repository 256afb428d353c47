import { Group, type Placement } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { PetItemRecord } from '../../record';
import { moodLevel } from '../../record/dogMood';
import { type DogGroup, dogGroups, itemsOf } from './dogItems';

/** The dog as he feels, with what he wears and plays with. */
export class DressedDog extends Group {
  private readonly dog: Picture;

  constructor(
    private readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    this.dog = new Picture('petUpgrade_mood1', { anchor: 0.5, parent: this });
    this.dress();
  }

  /** A thing that is tried on takes the place of the one that he wears. */
  dress(tried?: { group: DogGroup; item: PetItemRecord }): void {
    const { config } = this.game;
    this.dog.show(`petUpgrade_mood${moodLevel(config.mood_points)}`);
    for (const thing of [...this.dog.children]) thing.destroy();
    for (const group of dogGroups) {
      const item = tried?.group === group ? tried.item : itemsOf(config.global, group).find(({ equipped }) => equipped);
      if (item?.position) new Picture(item.preview, { ...item.position, anchor: 0.5, parent: this.dog });
    }
  }
}
