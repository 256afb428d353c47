import { decimate } from '../../engine/decimate';
import { Group, type Placement } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { PetItemRecord } from '../../record';
import { dogWear, moodLevel } from '../../record/dog';
import type { DogGroup } from './dogItems';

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
    decimate(this.dog.children);
    const { clothing, toy } = dogWear(config.global);
    for (const item of [tried?.group === 2 ? tried.item : clothing, tried?.group === 3 ? tried.item : toy]) {
      if (item?.position) new Picture(item.preview, { ...item.position, anchor: 0.5, parent: this.dog });
    }
  }
}
