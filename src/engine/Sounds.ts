import { Howl, Howler } from 'howler';
import { cache } from './files/AssetCache';

interface SoundOptions {
  /** 0 to 1. */
  volume?: number;
  loop?: boolean;
  /** How much faster than it was recorded, and so higher. */
  rate?: number;
  /** Where it begins, in seconds. */
  from?: number;
  /** Music has a switch of its own; whoever plays it asks for that. */
  isMusic?: boolean;
  onEnd?: () => void;
}

/** Equal effects that begin within so many milliseconds are one: many at once are only loud. */
const together = 50;

/** One sound that is playing. */
export class Sound {
  constructor(
    readonly key: string,
    private readonly howl: Howl,
    private readonly id: number,
  ) {}

  get isPlaying(): boolean {
    return this.howl.playing(this.id);
  }

  get volume(): number {
    return this.howl.volume(this.id) as number;
  }

  set volume(volume: number) {
    this.howl.volume(volume, this.id);
  }

  fade(to: number, milliseconds: number): void {
    this.howl.fade(this.volume, to, milliseconds, this.id);
  }

  pause(): void {
    this.howl.pause(this.id);
  }

  resume(): void {
    if (!this.isPlaying) this.howl.play(this.id);
  }

  stop(): void {
    this.howl.stop(this.id);
  }
}

/** Plays loaded sounds; one key can sound several times at once. */
export class Sounds {
  /** Whether the player wants to hear effects. */
  wantsEffects = () => true;
  private readonly howls = new Map<string, Howl>();
  /** Effects that sound until they are stopped. */
  private readonly loops = new Set<Sound>();
  private latest?: { sound: Sound; begin: number };

  /** Silences all that will sound, and holds what sounds where it is: the tune of a film has to go on with the film. */
  set muted(muted: boolean) {
    Howler.mute(muted);
    // An iPhone that was called leaves all sound switched off by itself.
    void (muted ? Howler.ctx?.suspend() : Howler.ctx?.resume());
  }

  /** Starts a sound; one that was not loaded stays silent, and so do effects that are not wanted. */
  play(key: string, { volume = 1, loop = false, rate = 1, from = 0, isMusic = false, onEnd }: SoundOptions = {}): Sound | undefined {
    if (!isMusic && !this.wantsEffects()) return undefined;
    const isPlain = !isMusic && !loop && !onEnd && rate === 1;
    const begin = performance.now();
    if (isPlain && this.latest?.sound.key === key && begin - this.latest.begin < together) return this.latest.sound;
    const howl = this.open(key, volume);
    if (!howl) return undefined;
    const id = howl.play();
    howl.volume(volume, id);
    howl.loop(loop, id);
    if (rate !== 1) howl.rate(rate, id);
    if (from) howl.seek(from, id);
    if (onEnd) howl.once('end', onEnd, id);
    const sound = new Sound(key, howl, id);
    if (loop && !isMusic) this.loops.add(sound);
    if (isPlain) this.latest = { sound, begin };
    return sound;
  }

  /** Nobody stops a running effect of a screen that has ended. */
  endLoops(): void {
    for (const sound of this.loops) sound.stop();
    this.loops.clear();
  }

  /** Unpacks sounds that are to answer at once. */
  prepare(keys: readonly string[]): void {
    for (const key of keys) this.open(key);
  }

  /** One that is still being unpacked begins at its first volume: any other reaches it only after it has begun. */
  private open(key: string, volume = 1): Howl | undefined {
    const opened = this.howls.get(key);
    if (opened) return opened;
    const address = cache.sounds.get(key);
    if (!address) return undefined;
    const howl = new Howl({ src: [address], format: ['mp3'], volume });
    this.howls.set(key, howl);
    return howl;
  }
}
