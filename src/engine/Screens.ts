import { attempt } from './attempt';
import { Signal } from './Signal';
import type { Hook } from './State';

/** What can be shown: a `State`. */
export interface Screen {
  game: unknown;
  init(): void;
  /** False when a part of it has failed. */
  run(hook: Hook): boolean;
  shutdown?(): void;
}

/** What the screens need of their surroundings. */
interface Stage {
  /** Throws away what the last screen left: display objects, timers, listeners. */
  clear(): void;
  load: { isLoading: boolean; start(): Promise<void> };
}

type Phase = 'loading' | 'running';

/** Keeps the screens by key and runs one of them. */
export class Screens<Shown extends Screen, Key extends string> {
  /** A screen could not begin. Whoever hears of it leads on to another one. */
  readonly failed = new Signal<[Key]>();
  current?: Shown;
  key?: Key;
  /** The screen to which the way to another one leads first, for instance to fetch what that one needs. */
  wayTo: (key: Key) => Key = (key) => key;
  private next?: Key;
  private phase: Phase = 'running';
  private readonly screens = new Map<Key, Shown>();

  constructor(
    private readonly game: Shown['game'],
    private readonly stage: Stage,
  ) {}

  add(key: Key, screen: Shown): void {
    this.screens.set(key, screen);
  }

  /** Leaves the current screen for another one at the next frame. */
  start(key: Key): void {
    if (!this.screens.has(key)) throw new Error(`No screen is registered as "${key}"`);
    this.next = key;
  }

  /** The current screen is left, or another one has not begun yet. */
  get isChanging(): boolean {
    return this.next !== undefined || this.phase === 'loading';
  }

  /** One frame: change the screen when asked to, then run it. True when all that it needs is there and it begins. */
  update(): boolean {
    this.changeWhenAsked();
    // One that is already left again need not begin.
    if (!this.current || this.next) return false;
    if (this.phase === 'running') this.current.run('update');
    else if (this.stage.load.isLoading) {
      void this.stage.load.start();
      this.current.run('loadUpdate');
    } else {
      this.phase = 'running';
      this.begin('create');
      return true;
    }
    return false;
  }

  private changeWhenAsked(): void {
    const { next } = this;
    this.next = undefined;
    if (next && !attempt(() => this.change(this.wayTo(next)))) this.failed.dispatch(next);
  }

  private change(key: Key): void {
    attempt(() => this.current?.shutdown?.());
    this.stage.clear();
    const screen = this.screens.get(key)!;
    this.current = screen;
    this.key = key;
    this.phase = 'loading';
    screen.game = this.game;
    screen.init();
    this.begin('preload');
  }

  private begin(hook: Hook): void {
    if (!this.current!.run(hook)) this.failed.dispatch(this.key!);
  }
}
