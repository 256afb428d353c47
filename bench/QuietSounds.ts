import type { Sound, Sounds } from '../src/engine/Sounds';

/** Each sound takes so long, in milliseconds. */
const length = 1500;

type Options = NonNullable<Parameters<Sounds['play']>[1]>;

class QuietSound implements Pick<Sound, keyof Sound> {
  volume: number;

  constructor(
    readonly key: string,
    readonly options: Options,
    private readonly running: Set<QuietSound>,
  ) {
    this.volume = options.volume ?? 1;
    this.resume();
  }

  get isPlaying(): boolean {
    return this.running.has(this);
  }

  fade(to: number): void {
    this.volume = to;
  }

  resume(): void {
    this.running.add(this);
  }

  pause(): void {
    this.running.delete(this);
  }

  stop(): void {
    this.running.delete(this);
  }
}

/** Takes the place of the game's sounds, and knows what could be heard. */
export class QuietSounds implements Pick<Sounds, keyof Sounds> {
  muted = false;
  private readonly running = new Set<QuietSound>();

  constructor(public wantsEffects: () => boolean) {}

  /** The keys of all that can be heard now. */
  get heard(): string[] {
    return this.muted ? [] : [...this.running].filter(({ volume }) => volume > 0).map(({ key }) => key);
  }

  play(key: string, options: Options = {}): Sound | undefined {
    if (!options.isMusic && !this.wantsEffects()) return undefined;
    const sound = new QuietSound(key, options, this.running);
    const end = () => {
      sound.stop();
      options.onEnd?.();
    };
    if (!options.loop) setTimeout(end, length);
    return sound as unknown as Sound;
  }

  prepare(): void {}

  endLoops(): void {
    for (const sound of this.running) if (sound.options.loop && !sound.options.isMusic) sound.stop();
  }
}
