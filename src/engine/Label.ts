import { CanvasTextMetrics, Text, type TextStyleOptions } from 'pixi.js';
import { balancedWidth } from './balancedWidth';
import { type Placement, place } from './Group';

export interface LabelOptions extends Placement {
  size?: number;
  /** "Acme" is the game's voice, "Kalam" its handwriting. */
  font?: 'Acme' | 'Kalam';
  fill?: number | string;
  anchor?: number | { x: number; y: number };
  align?: 'left' | 'center' | 'right';
  /** Breaks lines at this width. */
  wrap?: number;
  lineHeight?: number;
  outline?: { color: number | string; width: number };
  shadow?: { color: number | string; distance: number; blur?: number };
}

/** A line or a paragraph of text in one of the game's faces. */
export class Label extends Text {
  /** How long a line of a paragraph may be. */
  private room?: number;

  constructor(text: string | number, options: LabelOptions = {}) {
    const {
      size = 24,
      font = 'Acme',
      fill = 0xffffff,
      anchor = 0,
      align = 'center',
      wrap,
      lineHeight,
      outline,
      shadow,
      ...placement
    } = options;
    const style: TextStyleOptions = { fontFamily: font, fontSize: size, fill, align, lineHeight, padding: 4 };
    if (wrap) Object.assign(style, { wordWrap: true, wordWrapWidth: wrap });
    if (outline) style.stroke = { ...outline, join: 'round' };
    if (shadow) style.dropShadow = { color: shadow.color, distance: shadow.distance, blur: shadow.blur ?? 0, angle: Math.PI / 4, alpha: 1 };
    super({ text: String(text), style });
    if (typeof anchor === 'number') this.anchor.set(anchor);
    else this.anchor.copyFrom(anchor);
    place(this, placement);
    if (wrap) this.breakLines(wrap);
  }

  override get text(): string {
    return super.text;
  }

  override set text(text: string | number) {
    super.text = String(text);
    if (this.room) this.breakLines(this.room);
  }

  /** Makes a text that is too large for its place smaller; a paragraph gets new line breaks. */
  fitInto(width: number, height = Number.POSITIVE_INFINITY): this {
    let scale = 1;
    do {
      this.scale.set(scale);
      if (this.style.wordWrap) this.breakLines(width / scale);
      scale -= 0.05;
    } while ((this.width > width || this.height > height) && scale > 0.3);
    return this;
  }

  private breakLines(room: number): void {
    const { style, text } = this;
    const linesAt = (width: number) => {
      style.wordWrapWidth = width;
      return CanvasTextMetrics.measureText(text, style).lines.length;
    };
    this.room = room;
    style.wordWrapWidth = style.align === 'center' ? balancedWidth(room, linesAt) : room;
  }
}

/** Browsers remember every text that was measured on a canvas for as long as that lives. PixiJS makes a new one for the next text. */
export function forgetMeasuredTexts(): void {
  CanvasTextMetrics['__canvas'] = undefined;
  CanvasTextMetrics['__context'] = undefined;
}
