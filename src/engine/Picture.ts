import { Sprite, type Texture } from 'pixi.js';
import { cache } from './files/AssetCache';
import { type Placement, place } from './Group';
import { type StripOptions, StripPlayer } from './StripPlayer';

export interface PictureOptions extends Placement {
  /** 0 to 1 from the upper left corner; one number serves both directions. */
  anchor?: number | { x: number; y: number };
  width?: number;
  height?: number;
  tint?: number;
}

/** A loaded picture on the screen. It can hold children, which follow it and go with it. */
export class Picture extends Sprite {
  private player?: StripPlayer;

  constructor(picture: string | Texture, { anchor = 0, width, height, tint, ...placement }: PictureOptions = {}) {
    super(typeof picture === 'string' ? cache.picture(picture) : picture);
    this.allowChildren = true;
    if (typeof anchor === 'number') this.anchor.set(anchor);
    else this.anchor.copyFrom(anchor);
    place(this, placement);
    if (width !== undefined) this.width = width;
    if (height !== undefined) this.height = height;
    if (tint !== undefined) this.tint = tint;
  }

  /** Shows another picture and ends a running strip. */
  show(picture: string | Texture): this {
    this.stop();
    this.texture = typeof picture === 'string' ? cache.picture(picture) : picture;
    return this;
  }

  /** Plays the frames of an atlas in the order of its table, all or only a part of them. */
  play(strip: string, { part = [], ...options }: StripOptions & { part?: readonly [first?: number, last?: number] }): this {
    this.stop();
    const [first = 0, last = Number.POSITIVE_INFINITY] = part;
    this.player = new StripPlayer(this, cache.strip(strip).frames.slice(first, last + 1), options);
    return this;
  }

  /** Ends a running strip at the frame it shows. */
  stop(): void {
    this.player?.end();
    this.player = undefined;
  }

  override destroy(): void {
    if (this.destroyed) return;
    this.stop();
    super.destroy({ children: true });
  }
}
