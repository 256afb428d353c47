import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { HorseRecord } from '../../record';
import { wantedFoods } from '../horses/food';

const step = 54;

/** The three foods that the horse asks for. */
export class Meal extends Group {
  private readonly foods: ReturnType<typeof wantedFoods>;
  private readonly ticks: Picture[];

  constructor({ config }: Game, horse: HorseRecord, parent: Group) {
    super({ x: 250, y: 200, parent });
    this.foods = wantedFoods(config, horse);
    // Whoever taps what is only shown here must not lose her shelf by it.
    pressable(new Picture('required_items_panel', { anchor: 0.5, parent: this }));
    this.ticks = this.foods.map(({ item }, at) => {
      const y = step * (at - 1);
      new Picture(`horse_food_${item}`, { y, anchor: 0.5, scale: 0.6, parent: this });
      return new Picture('care_progress_bar_completed', { x: 18, y: y - 10, anchor: 0.5, scale: 0.8, parent: this });
    });
    this.refresh();
  }

  /** What it wants now. */
  get next(): number | undefined {
    return this.foods.find(({ given }) => !given)?.item ?? undefined;
  }

  refresh(): void {
    this.ticks.forEach((tick, at) => {
      tick.visible = this.foods[at].given;
    });
  }
}
