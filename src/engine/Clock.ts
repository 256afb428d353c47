import { Easing, Tween } from '@tweenjs/tween.js';
import { attempt } from './attempt';

type Curves = Omit<typeof Easing, 'generatePow'>;
/** A family of easings, such as "Exponential", and its side: "In", "Out" or "InOut". */
type EaseFamily = keyof Curves;
type EaseSide = 'In' | 'Out' | 'InOut';
export type Ease = 'Linear' | `${Exclude<EaseFamily, 'Linear'>}.${EaseSide}`;

/** The numbers of a display object that can move, one level deep (position, scale). */
type Goal<Target> = {
  [Key in keyof Target as Target[Key] extends number | { x: number; y: number } ? Key : never]?: Target[Key] extends number
    ? number
    : { x?: number; y?: number };
};

interface TweenOptions {
  ease?: Ease;
  delay?: number;
  yoyo?: boolean;
  /** How often it runs again after the first time. */
  repeat?: number;
  onUpdate?: () => void;
  onEnd?: () => void;
}

/** Something that was started on a clock and can be called off. */
export interface Running {
  stop(): unknown;
}

/** Runs once, as soon as something is so. */
interface Wait extends Running {
  isOver: boolean;
  isSo: () => boolean;
  run: () => void;
}

interface Timer extends Running {
  due: number;
  every: number;
  left: number;
  run: () => void;
}

function curve(ease: Ease): (share: number) => number {
  if (ease === 'Linear') return Easing.Linear.None;
  const [family, side] = ease.split('.') as [Exclude<EaseFamily, 'Linear'>, EaseSide];
  return Easing[family][side];
}

/** Engine time: it stands still while the game is paused, and what runs on it ends with the screen. */
export class Clock {
  /** Milliseconds that the game has run. */
  time = 0;
  /** Milliseconds that the last frame took. */
  passed = 0;
  private timers: Timer[] = [];
  private waits: Wait[] = [];
  private readonly tweens = new Map<Tween, object>();

  after(milliseconds: number, run: () => void): Running {
    return this.every(milliseconds, run, 1);
  }

  every(milliseconds: number, run: () => void, times = Number.POSITIVE_INFINITY): Running {
    const timer: Timer = {
      due: this.time + milliseconds,
      every: Math.max(1, milliseconds),
      left: times,
      run,
      stop: () => {
        timer.left = 0;
      },
    };
    this.timers.push(timer);
    return timer;
  }

  /** Runs once, at the end of the first frame in which this is so. Those who wait for the same have their turns in the order of asking. */
  when(isSo: () => boolean, run: () => void): Running {
    const wait: Wait = {
      isOver: false,
      isSo,
      run,
      stop: () => {
        wait.isOver = true;
      },
    };
    this.waits.push(wait);
    return wait;
  }

  /** Moves numbers of a target to new values. It ends quietly when the target is destroyed. */
  tween<Target extends object>(target: Target, goal: Goal<Target>, milliseconds: number, options: TweenOptions = {}): Running {
    const { ease = 'Linear', delay = 0, yoyo = false, repeat = 0, onUpdate, onEnd } = options;
    const tween: Tween = new Tween(target as Record<string, unknown>)
      .to(goal, milliseconds)
      .easing(curve(ease))
      .delay(delay)
      .yoyo(yoyo)
      .repeat(repeat);
    if (onUpdate) tween.onUpdate(() => attempt(onUpdate));
    // One that was stopped by its own last step has no end.
    if (onEnd) tween.onComplete(() => void (this.tweens.has(tween) && attempt(onEnd)));
    this.tweens.set(tween.start(this.time), target);
    return { stop: () => this.tweens.delete(tween) };
  }

  /** Moves time on; late timers run in the order in which they were due. */
  update(milliseconds: number): void {
    this.passed = milliseconds;
    this.time += milliseconds;
    for (let timer = this.next(); timer; timer = this.next()) {
      timer.left -= 1;
      timer.due += timer.every;
      attempt(timer.run);
    }
    this.timers = this.timers.filter(({ left }) => left > 0);
    for (const [tween, target] of this.tweens) {
      const gone = 'destroyed' in target && target.destroyed;
      if (gone || !tween.update(this.time)) this.tweens.delete(tween);
    }
    for (const wait of [...this.waits]) {
      attempt(() => {
        if (wait.isOver || !wait.isSo()) return;
        wait.stop();
        wait.run();
      });
    }
    this.waits = this.waits.filter(({ isOver }) => !isOver);
  }

  /** Ends all that runs. */
  clear(): void {
    for (const running of [...this.timers, ...this.waits]) running.stop();
    this.timers = [];
    this.waits = [];
    this.tweens.clear();
  }

  private next(): Timer | undefined {
    let first: Timer | undefined;
    for (const timer of this.timers) if (timer.left > 0 && timer.due <= this.time && !(first && first.due <= timer.due)) first = timer;
    return first;
  }
}
