import { BitmapText, Texture } from 'pixi.js';
import { Group, type Placement } from './Group';
import { Picture } from './Picture';

export interface BitmapLabelOptions extends Placement {
  size: number;
  anchor?: number | { x: number; y: number };
  tint?: number;
  align?: 'left' | 'center' | 'right';
  wrap?: number;
}

/** The strip behind a text reaches across the widest screen, and so far above and below the text. */
const strip = { width: 1400, margin: 15 };

/** Text from a drawn font, with a shadow and a dark strip that follow it when wanted. */
export class BitmapLabel extends Group {
  private readonly front: BitmapText;
  private back?: BitmapText;
  private background?: Picture;

  constructor(
    font: string,
    text: string | number,
    private readonly options: BitmapLabelOptions,
  ) {
    const { size: _size, anchor: _anchor, tint, align: _align, wrap: _wrap, ...placement } = options;
    super(placement);
    this.front = this.addChild(this.write(font, String(text), tint ?? 0xffffff));
  }

  get text(): string {
    return this.front.text;
  }

  set text(text: string | number) {
    this.front.text = String(text);
    if (this.back) this.back.text = String(text);
    this.fitBackground();
  }

  /** A copy half the offset to the right of the text and below it. */
  createShadow(offset = 4, tint = 0): void {
    if (this.back) return;
    this.back = this.addChildAt(this.write(this.front.style.fontFamily as string, this.text, tint), this.getChildIndex(this.front));
    this.back.position.set(offset / 2);
  }

  removeShadow(): void {
    this.back?.destroy();
    this.back = undefined;
  }

  createTextBackground(): void {
    if (this.background) return;
    this.background = new Picture(Texture.WHITE, { anchor: 0.5, width: strip.width, tint: 0, alpha: 0.7 });
    this.addChildAt(this.background, 0);
    this.fitBackground();
  }

  /** Above all that its parent holds. */
  bringToTop(): void {
    this.parent?.addChild(this);
  }

  private fitBackground(): void {
    const { background, front } = this;
    if (!background) return;
    const { anchor, width, height } = front;
    background.position.set((0.5 - anchor.x) * width, (0.5 - anchor.y) * height);
    background.height = height + 2 * strip.margin;
  }

  private write(fontFamily: string, text: string, tint: number): BitmapText {
    const { size, anchor = 0, align = 'center', wrap } = this.options;
    const line = new BitmapText({ text, style: { fontFamily, fontSize: size, align, wordWrap: wrap !== undefined, wordWrapWidth: wrap } });
    line.tint = tint;
    if (typeof anchor === 'number') line.anchor.set(anchor);
    else line.anchor.copyFrom(anchor);
    return line;
  }
}
