import { Rectangle } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import type { Pointer } from '../../engine/input/Pointer';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { playOnce } from '../../ui/playOnce';
import { carry } from './carry';
import type { HorseFigure } from './HorseFigure';

const tools = {
  pr2: { picture: 'horse_brush', sparks: 'drag_bursh_animation', name: 'brush' },
  pr4: { picture: 'horse_petting_hand', sparks: 'drag_hand_animation', name: 'hand' },
} as const;

const beat = 300;
/** What each beat of brushing or petting adds. */
const gain = 0.15;
/** So many beats the hand may rest. */
const patience = 3;
/** Who has let go so often too early is told what to do. */
const attempts = 3;
/** How far from the horse's middle the tool can be led. */
const leash = { x: 240, y: 210 } as const;

interface StrokeOptions {
  need: 'pr2' | 'pr4';
  horse: HorseFigure;
  parent: Group;
  /** How much of the need is met, from 0 to 1. It counts only when it is whole. */
  onShare: (share: number) => void;
  onDone: () => void;
  /** It was ended, and why. */
  onStopped: (reason: string) => void;
}

/** A brush or a hand that the player leads over the horse. */
export class Stroke extends Group {
  readonly tool: Picture;
  private ticking?: Running;
  private share = 0;
  private still = 0;
  private brokenOff = 0;
  private lastBeat = 0;
  private last = { x: 0, y: 0 };

  constructor(
    private readonly game: Game,
    private readonly options: StrokeOptions,
  ) {
    super({ parent: options.parent });
    const { horse, need } = options;
    const { x, y } = horse.middle;
    this.tool = new Picture(tools[need].picture, { x, y: y - 20, anchor: 0.5, parent: this });
    const area = new Rectangle(x - leash.x, y - leash.y, 2 * leash.x, 2 * leash.y);
    pressable(this, { area }).onDown.add((pointer) => this.begin(pointer));
  }

  private begin(pointer: Pointer): void {
    const { clock } = this.game;
    const { horse } = this.options;
    const { x, y } = horse.middle;
    const between = (value: number, middle: number, far: number) => Math.min(middle + far, Math.max(middle - far, value));
    const within = (place: { x: number; y: number }) => ({ x: between(place.x, x, leash.x), y: between(place.y, y, leash.y) });
    horse.lookUp();
    carry(this.game, this.tool, pointer, { within, onDrop: () => this.letGo() });
    this.last = { x: this.tool.x, y: this.tool.y };
    this.still = 0;
    this.lastBeat = clock.time;
    this.ticking = clock.every(beat, () => this.tick());
  }

  private tick(): void {
    const { clock } = this.game;
    // On a slow device several beats fall into one frame, in which the hand can't move.
    const beats = Math.round((clock.time - this.lastBeat) / beat);
    if (this.destroyed || beats === 0) return;
    this.lastBeat = clock.time;
    const { tool, options } = this;
    const { horse, need, onDone, onShare } = options;
    const { name, sparks } = tools[need];
    const hasMoved = Math.hypot(tool.x - this.last.x, tool.y - this.last.y) > 1;
    this.last = { x: tool.x, y: tool.y };
    if (!hasMoved) {
      this.still += 1;
      if (this.still === patience) this.stop(`You must move the ${name}`);
      return;
    }
    if (!horse.isTouched(tool, 90)) {
      this.stop('You must stay on the body of the horse');
      return;
    }
    playOnce(sparks, this, tool, 60);
    this.share += gain * beats;
    onShare(Math.min(1, this.share));
    if (this.share < 1) return;
    this.ticking?.stop();
    this.destroy();
    onDone();
  }

  private letGo(): void {
    if (this.share > 0) this.brokenOff += 1;
    if (this.brokenOff < attempts) this.end();
    else this.stop(`Hold the ${tools[this.options.need].name} until the bar is full`);
  }

  private stop(reason: string): void {
    this.end();
    this.options.onStopped(reason);
  }

  private end(): void {
    this.ticking?.stop();
    if (this.destroyed) return;
    this.share = 0;
    this.options.onShare(0);
    const { x, y } = this.options.horse.middle;
    this.game.clock.tween(this.tool, { x, y: y - 20 }, 200);
  }
}
