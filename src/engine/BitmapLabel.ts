import { BitmapText } from 'pixi.js';
import { Group, type Placement } from './Group';

export interface BitmapLabelOptions extends Placement {
  size: number;
  anchor?: number | { x: number; y: number };
  tint?: number;
  align?: 'left' | 'center' | 'right';
  wrap?: number;
}

/** Text from a drawn font, with a shadow that follows it when wanted. */
export class BitmapLabel extends Group {
  private readonly front: BitmapText;
  private back?: BitmapText;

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
  }

  /** A copy half the offset to the right of the text and below it. */
  createShadow(offset = 4, tint = 0): void {
    if (this.back) return;
    this.back = this.addChildAt(this.write(this.front.style.fontFamily as string, this.text, tint), 0);
    this.back.position.set(offset / 2);
  }

  removeShadow(): void {
    this.back?.destroy();
    this.back = undefined;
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
