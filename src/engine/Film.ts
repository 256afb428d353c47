import { Sprite, Texture, VideoSource } from 'pixi.js';
import { cache } from './files/AssetCache';
import { type Placement, place } from './Group';

interface FilmOptions extends Placement {
  width: number;
  height: number;
  muted?: boolean;
  /** It begins anew instead of ending. */
  loop?: boolean;
  onStart?: () => void;
  /** The film is over or, unless somebody else hears of that, can't be shown: either way the game goes on. */
  onEnd: () => void;
  onFail?: (reason: string) => void;
}

/** A loaded film inside the canvas, centred on its point. It starts at once, where the browser insists at the next touch. */
export class Film extends Sprite {
  constructor(film: string, { width, height, muted = false, loop = false, onStart, onEnd, onFail = onEnd, ...placement }: FilmOptions) {
    const video = document.createElement('video');
    video.playsInline = true;
    video.muted = muted;
    video.loop = loop;
    const source = new VideoSource({ resource: video, autoLoad: false, autoPlay: false });
    super(new Texture({ source }));
    this.anchor.set(0.5);
    place(this, placement);
    this.visible = false;

    let isOver = false;
    const finish = (tell: () => void) => {
      if (!isOver && !this.destroyed) tell();
      isOver = true;
    };
    const fail = () => finish(() => onFail(video.error?.message ?? ''));
    video.addEventListener('ended', () => finish(onEnd), { once: true });
    video.addEventListener('error', fail, { once: true });
    const show = () => {
      if (this.destroyed) return;
      this.setSize(width, height);
      this.visible = true;
      onStart?.();
    };
    // Drawn before its first frame has come, the film would stay black.
    video.addEventListener('playing', () => video.requestVideoFrameCallback(show), { once: true });
    const start = () => {
      video.play().catch((error: DOMException) => {
        if (error.name === 'NotAllowedError') document.addEventListener('pointerdown', start, { once: true });
      });
    };
    video.src = cache.films.get(film) ?? '';
    source.load().then(start, fail);
  }

  override destroy(): void {
    if (!this.destroyed) super.destroy({ children: true, texture: true, textureSource: true });
  }
}
