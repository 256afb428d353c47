import { type PointData, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import { design } from '../../engine/positions';
import type { Game } from '../../Game';
import type { HorseRecord } from '../../record';

const rate = 9;
/** So often it stands still before it moves something. */
const calm = 5;

const moves = { eyes: ['head', 'tail', 'leg'], eating: ['tail', 'leg'] } as const;
type Mood = keyof typeof moves;

/** All five stand alike: their mouth, from the middle of the picture. */
const mouth = { x: -192, y: -62 };

/** How far around its middle a hand or some food reaches it. */
const reach = { mouth: [85, 85], head: [75, 85], body: [150, 95] } as const;

/** The horse from near, as large as life. It blinks, chews, stamps and looks up at who cares for it. */
export class HorseFigure extends Group {
  private readonly body: Picture;
  private readonly key: `horse_${1 | 2 | 3 | 4 | 5}`;
  private mood: Mood = 'eyes';
  private lastMove = '';
  private sound = 2;

  constructor(
    private readonly game: Game,
    { horse_type }: HorseRecord,
    parent: Group,
  ) {
    super({ parent });
    this.key = `horse_${Number(horse_type) as 1 | 2 | 3 | 4 | 5}`;
    const place = game.config.global.horse_selection_horse_eating[this.key];
    this.body = new Picture(this.strip('eyes'), { ...this.onScreen(place), anchor: 0.5, scale: 0.95, parent: this });
    pressable(this.body, { exact: true }).onTap.add(() => this.lookUp());
    this.stand();
  }

  /** What of it can be stroked, brushed and fed. */
  get areas(): Rectangle[] {
    const { body_petting, head_petting } = this.game.config.global.horse_bounds_position[this.key];
    const around = (middle: PointData, [x, y]: readonly [number, number]) => new Rectangle(middle.x - x, middle.y - y, 2 * x, 2 * y);
    return [
      around(this.mouth, reach.mouth),
      around(this.onScreen(head_petting), reach.head),
      around(this.onScreen(body_petting), reach.body),
    ];
  }

  get mouth(): PointData {
    return { x: this.body.x + mouth.x, y: this.body.y + mouth.y };
  }

  get middle(): PointData {
    return { x: this.body.x, y: this.body.y };
  }

  /** Whether something of this size would touch it at this place. */
  isTouched({ x, y }: PointData, size = 60): boolean {
    const thing = new Rectangle(x - size / 2, y - size / 2, size, size);
    return this.areas.some((area) => area.intersects(thing));
  }

  chew(): void {
    this.mood = 'eating';
    this.stand();
  }

  rest(): void {
    if (this.mood === 'eyes') return;
    this.mood = 'eyes';
    this.stand();
  }

  /** It has seen what the player holds. */
  lookUp(): void {
    this.rest();
    this.body.play(this.strip('eyes', 'head'), { rate: 1.5 * rate, onEnd: () => this.stand() });
  }

  /** It likes what was done. */
  neigh(): void {
    const { clock, sounds } = this.game;
    this.sound = 3 - this.sound;
    sounds.play(`horse_sound_${this.sound}`);
    const { y } = this.body;
    clock.tween(this.body, { y: y - 10 }, 160, { ease: 'Quadratic.Out', yoyo: true, repeat: 1 });
  }

  /** A horse fills much of the memory; only the one that is seen stays there. */
  override destroy(): void {
    if (this.destroyed) return;
    super.destroy();
    const strips = (['eyes', 'eating'] as const).flatMap((mood) => [
      this.strip(mood),
      ...moves[mood].map((move) => this.strip(mood, move)),
    ]);
    this.game.textures.release(strips);
  }

  private stand(times = calm): void {
    const { mood } = this;
    if (times > 0) {
      this.body.play(this.strip(mood), { rate, onEnd: () => this.stand(times - 1) });
      return;
    }
    const others = moves[mood].filter((move) => move !== this.lastMove);
    this.lastMove = others[Math.floor(others.length * Math.random())];
    this.body.play(this.strip(mood, this.lastMove), { rate, onEnd: () => this.stand() });
  }

  private strip(mood: Mood, move?: string): string {
    const strip = `horse_${mood}_${this.key.slice(-1)}`;
    return move ? `${strip}_${move}` : strip;
  }

  /** The table counts from the design's left edge, and heights from the top of the screen. */
  private onScreen({ x, y }: PointData): PointData {
    return { x: x + (this.game.game_width - design.width) / 2, y };
  }
}
