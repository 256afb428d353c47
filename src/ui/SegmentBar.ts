import { NineSliceSprite } from 'pixi.js';
import type { Running } from '../engine/Clock';
import { Group, type Placement } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { Color } from './enums';
import { playOnce } from './playOnce';

interface SegmentBarOptions extends Placement {
  /** Of one segment, in pixels. */
  width: number;
  segments?: number;
  /** "Day 1" and so on over the segments' ends. */
  hasDays?: boolean;
  /** Plays with every new mark. */
  sound?: string;
}

interface Filling {
  /** The first segment that gets its mark before the player's eyes; those before it are marked at once. */
  from?: number;
  /** Sparks at the new marks: at none, at the last or at all of them. */
  bursts?: 'none' | 'last' | 'all';
  /** The segment under way, when nothing of it is filled yet. */
  current?: number;
}

/** A segment is marked when hardly anything of it is missing. */
const nearlyFull = 0.15;
/** The filling's ends are round, so only what lies between them is stretched. */
const ends = { leftWidth: 12, rightWidth: 12 };

/** A bar in equal segments, which begins at its own place and gets a tick for every full one. */
export class SegmentBar extends Group {
  private readonly fill: NineSliceSprite;
  private readonly days: Label[] = [];
  private marked = 0;
  private beat?: Running;

  constructor(
    private readonly game: Game,
    private readonly options: SegmentBarOptions,
  ) {
    const { width, segments = 5, hasDays, sound, ...placement } = options;
    super(placement);
    const texture = game.cache.picture('popup_daily_challenge_progress_bar');
    this.fill = this.addChild(new NineSliceSprite({ texture, ...ends, anchor: { x: 0, y: 0.5 }, width: 0 }));
    if (!hasDays) return;
    for (let day = 1; day <= segments; day += 1) {
      this.days.push(new Label(`Day ${day}`, { x: day * width, y: -32, size: 22, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this }));
    }
  }

  /** Fills so many segments; 2.5 is half of the third. */
  fillTo(filled: number, { from = 1, bursts = 'none', current = Math.ceil(filled) }: Filling = {}): void {
    if (filled <= 0) return;
    this.beat?.stop();
    this.days[current - 1]?.scale.set(1);
    const { clock } = this.game;
    const { width } = this.options;
    while (this.marked < from - 1) this.addMark(1);
    const onUpdate = () => {
      // A slow frame may fill more than one.
      for (let next = this.marked + 1; next <= filled && this.fill.width >= (next - nearlyFull) * width; next += 1) {
        this.popMark();
        if (bursts === 'all' || (bursts === 'last' && next === filled)) this.burst(next, bursts === 'all' ? next / 10 + 0.5 : 0.8);
      }
    };
    const onEnd = () => filled < current && this.pulse(current);
    clock.tween(this.fill, { width: filled * width }, 500 * current, { ease: 'Exponential.Out', onUpdate, onEnd });
  }

  private addMark(scale: number): Picture {
    this.marked += 1;
    const day = this.days[this.marked - 1];
    if (day) day.style.fill = '#51890c';
    return new Picture('popup_daily_challenge_icon_complete', { x: this.marked * this.options.width, anchor: 0.5, scale, parent: this });
  }

  private popMark(): void {
    const { clock, sounds, soundVolume } = this.game;
    const mark = this.addMark(1.5);
    mark.alpha = 0;
    clock.tween(mark, { alpha: 1 }, 400);
    const parts = [mark, this.days[this.marked - 1]];
    parts[1]?.scale.set(0.8);
    for (const part of parts) if (part) clock.tween(part, { scale: { x: 1, y: 1 } }, 400, { ease: 'Elastic.Out' });
    if (this.options.sound) sounds.play(this.options.sound, { volume: soundVolume });
  }

  private burst(segment: number, scale: number): void {
    const holder = new Group({ x: segment * this.options.width, scale, parent: this });
    holder.tint = 0x8fd14f;
    playOnce('popup_daily_challenge_reward_animation', holder, { x: 0, y: 0 }, 20);
  }

  private pulse(day: number): void {
    const label = this.days[day - 1];
    if (!label) return;
    const forever = { ease: 'Bounce.Out', yoyo: true, repeat: Number.POSITIVE_INFINITY } as const;
    this.beat = this.game.clock.tween(label, { scale: { x: 1.3, y: 1.3 } }, 1500, forever);
  }
}
