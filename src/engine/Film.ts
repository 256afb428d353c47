import { Sprite, Texture, VideoSource } from 'pixi.js';
import { addGlow, type Size } from './addGlow';
import { cache } from './files/AssetCache';
import { type Placement, place } from './Group';

export interface FilmOptions extends Placement {
  width: number;
  height: number;
  /** The whole screen, if the film should fill it: what it leaves free glows in its colours. */
  screen?: Size;
  muted?: boolean;
  /** It begins anew instead of ending. */
  loop?: boolean;
  onStart?: () => void;
  /** The film is over or, unless somebody else hears of that, can't be shown: either way the game goes on. */
  onEnd: () => void;
  onFail?: (reason: string) => void;
}

/**
 * A loaded film inside the canvas, centred on its point. It starts at once, where the browser insists at the next touch.
 * Paused by the device, it goes on when the page is seen again or touched.
 */
export class Film extends Sprite {
  private static readonly shown = new Set<Film>();
  private static areResting = false;
  private readonly attention = new AbortController();
  private readonly video = document.createElement('video');
  private isOver = false;

  /** While the game rests, as for a call, its films do too; then they go on where they were. */
  static rest(areResting: boolean): void {
    Film.areResting = areResting;
    for (const film of Film.shown) {
      if (areResting) film.video.pause();
      else film.start();
    }
  }

  constructor(
    film: string,
    { width, height, screen, muted = false, loop = false, onStart, onEnd, onFail = onEnd, ...placement }: FilmOptions,
  ) {
    super();
    const { video } = this;
    video.playsInline = true;
    video.muted = muted;
    video.loop = loop;
    const source = new VideoSource({ resource: video, autoLoad: false, autoPlay: false });
    this.texture = new Texture({ source });
    this.allowChildren = true;
    this.anchor.set(0.5);
    place(this, placement);
    this.visible = false;

    const finish = (tell: () => void) => {
      if (!this.isOver && !this.destroyed) tell();
      this.isOver = true;
    };
    const fail = () => finish(() => onFail(video.error?.message ?? ''));
    video.addEventListener('ended', () => finish(onEnd), { once: true });
    video.addEventListener('error', fail, { once: true });
    const show = () => {
      if (this.destroyed) return;
      this.setSize(width, height);
      if (screen) addGlow(this, screen);
      this.visible = true;
      onStart?.();
    };
    const showFirst = () => {
      // Drawn before its first frame has come, the film would stay black. Browsers that tell of no frames show it at once.
      if (!('requestVideoFrameCallback' in video)) return show();
      // Firefox would draw nothing any more if the film before were destroyed within this call.
      video.requestVideoFrameCallback(() => setTimeout(show));
    };
    video.addEventListener('playing', showFirst, { once: true });
    const start = () => this.start();
    // A finger's touch counts for browsers only when it is lifted.
    const { signal } = this.attention;
    for (const event of ['pointerdown', 'pointerup']) document.addEventListener(event, start, { signal });
    document.addEventListener('visibilitychange', () => (document.hidden ? video.pause() : start()), { signal });
    Film.shown.add(this);
    video.src = cache.films.get(film) ?? '';
    source.load().then(start, fail);
  }

  private start(): void {
    if (document.hidden || Film.areResting || !this.video.paused || this.isOver || this.destroyed) return;
    this.video.play().catch(() => {}); // refused, it waits for a touch
  }

  override destroy(): void {
    this.attention.abort();
    Film.shown.delete(this);
    if (!this.destroyed) super.destroy({ children: true, texture: true, textureSource: true });
  }
}
