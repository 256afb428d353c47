import type { PointData } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import { design } from '../../engine/positions';
import type { Game } from '../../Game';
import type { SceneKey } from '../../record';
import { playForever } from '../../ui/playForever';
import { type LayoutTable, placedPart } from '../SceneLayout';

const pulseTime = 850;
const natural = { x: 1, y: 1 };

const middle = { x: design.width / 2, y: design.height / 2 };

/** The picture of a scene with all that lies in it. Its things stand on a background of 1024 x 576 that fills the screen. */
export class SceneStage {
  /** What zooms and scrolls. */
  readonly group: Group;
  readonly background: Picture;
  private readonly things = new Map<number, Picture>();
  private readonly layout: LayoutTable;
  /** The thing that a hint makes pulse. */
  private pulsing?: Picture;
  private pulse?: Running;

  constructor(
    private readonly game: Game,
    private readonly scene: SceneKey,
    items: readonly number[],
  ) {
    const { game_width: width, game_height: height, world, cache } = game;
    // Nobody can find what is not to be seen.
    const missing = [`${scene}_bg`, ...items.map((item) => `${scene}_item${item}`)].filter((key) => !cache.has(key));
    if (missing.length > 0) throw new Error(`The painting of ${scene} lacks ${missing}`);
    this.layout = cache.table(`${scene}_items_positions`);
    this.group = new Group({ parent: world });
    this.background = new Picture(`${scene}_bg`, { width, height, parent: this.group });
    const { animations, [`animation_${scene}` as const]: extras } = game.config.global;
    const [x, y] = extras?.animation ?? [];
    if (animations && x !== undefined && y !== undefined) this.animate(`animation_${scene}`, { x, y }, 15);
    for (const item of [...items].reverse()) this.place(item);
    if (animations && extras?.particles) this.animate('animation_particles', middle, 45);
    if (animations && extras?.rain) this.animate('animation_rain', middle, 10);
  }

  /** A thing that lies in the picture. */
  thing(item: number): Picture {
    const thing = this.things.get(item);
    if (!thing) throw new Error(`${this.scene} shows no item ${item}`);
    return thing;
  }

  label(item: number): string {
    return this.part(item).label ?? '';
  }

  /** What was found comes forward for a moment before it is gone. */
  remove(item: number): void {
    const thing = this.thing(item);
    this.things.delete(item);
    this.background.addChild(thing);
    const { x, y } = thing.scale;
    const goal = { alpha: 0, scale: { x: 1.3 * x, y: 1.3 * y } };
    this.game.clock.tween(thing, goal, 300, { ease: 'Quadratic.Out', onEnd: () => thing.destroy() });
  }

  /** Draws the eye to a thing, until it is calmed. */
  pulsate(item: number): void {
    const thing = this.things.get(item);
    if (!thing || thing === this.pulsing) return; // found meanwhile, or at it already
    this.calm();
    this.pulsing = thing;
    const options = { ease: 'Elastic.Out', delay: 50, yoyo: true, repeat: Number.POSITIVE_INFINITY } as const;
    this.pulse = this.game.clock.tween(thing, { scale: { x: 1.14, y: 1.14 } }, pulseTime, options);
  }

  calm(): void {
    const { pulsing } = this;
    this.pulse?.stop();
    this.pulse = pulsing && this.game.clock.tween(pulsing, { scale: natural }, pulseTime, { ease: 'Elastic.Out' });
    this.pulsing = undefined;
  }

  /** A found thing comes forward, then flies to a point of the screen and grows small. */
  flyTo(item: number, { x, y }: PointData, onEnd: () => void): void {
    const thing = this.thing(item);
    this.pulse?.stop();
    this.background.addChild(thing);
    thing.scale.set(1.5);
    const options = { ease: 'Circular.In', delay: 450, onEnd } as const;
    this.game.clock.tween(thing, { ...this.background.toLocal({ x, y }), scale: { x: 0.6, y: 0.6 } }, 800, options);
  }

  private part(item: number) {
    const part = placedPart(this.layout, `item${item}`);
    if (!part) throw new Error(`The layout of ${this.scene} has no item ${item}`);
    return part;
  }

  private place(item: number): void {
    const { x, y } = this.part(item);
    this.things.set(item, new Picture(`${this.scene}_item${item}`, { x, y: -y, anchor: 0.5, parent: this.background }));
  }

  private animate(key: string, place: { x: number; y: number }, rate: number): void {
    if (this.game.cache.has(key)) playForever(key, rate, { ...place, anchor: 0.5, parent: this.background });
  }
}
