import { Rectangle } from 'pixi.js';
import { decimate } from '../../engine/decimate';
import { Group, type Placement } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { dogWear, moodLevel } from '../../record/dog';

/** He is drawn so much smaller than in his shop, where his middle lies so much lower: his clothes are the same pictures. */
const scale = 0.385;
const middle = 33;
const toyPlace = { x: 39, y: 26, scale: 0.5, anchor: 0.5 };

const tired = 0xcdc4bc;

/** The dog as he looks over the word bar: how he feels, what he wears, and his toy. */
export class DogAtBar extends Group {
  private readonly dog: Picture;

  constructor(
    private readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    this.dog = new Picture('hint_autorefill_mood1', { anchor: 0.5, parent: this });
    const { width, height } = this.dog;
    pressable(this, { area: new Rectangle(-width / 2, -height / 2, width, height) });
    this.refresh();
  }

  set isReady(isReady: boolean) {
    this.dog.tint = isReady ? 0xffffff : tired;
  }

  refresh(): void {
    const { dog } = this;
    const { global, mood_points } = this.game.config;
    const { clothing, toy } = dogWear(global);
    dog.show(`hint_autorefill_mood${moodLevel(mood_points)}`);
    decimate(dog.children);
    if (clothing) {
      const { x, y } = clothing.position!;
      new Picture(clothing.preview, { x: x * scale, y: middle + y * scale, scale, anchor: 0.5, parent: dog });
    }
    if (toy) new Picture(toy.preview, { ...toyPlace, parent: dog });
  }

  bark(): void {
    this.game.sounds.play('hint_autorefill_barking_normal_audio');
    this.dog.play('hint_autorefill_barking_normal', { rate: 15, onEnd: () => this.refresh() });
  }
}
