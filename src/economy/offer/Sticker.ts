/*
 * Builds a tilted badge with one or two lines of text, all in the constructor: a base picture, a
 * tinted one above it, then labels scaled to fit.
 */
import { Group, type Placement } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { StickerRecord } from '../../record';

const tilt = -Math.PI / 18;

/** A few words stuck onto an offer, slightly askew. Without words there is nothing to see. */
export class Sticker extends Group {
  constructor({ background_color = 0xff0000, text_color = 0xffffff, primary_text, secondary_text }: StickerRecord, placement: Placement) {
    // The placement may override the scale but not the tilt, which comes after the spread.
    super({ scale: 0.75, ...placement, rotation: tilt });
    if (!primary_text) return;
    const middle = { anchor: 0.5, parent: this };
    new Picture('blank_sticker_base', middle);
    const { width } = new Picture('blank_sticker_white', { ...middle, tint: background_color });
    const lines = secondary_text ? [primary_text, secondary_text] : [primary_text];
    for (const [at, text] of lines.entries()) {
      // Two lines sit at y -25 and 25, a single one at 0.
      const line = new Label(text, { ...middle, y: 50 * at - 25 * (lines.length - 1), size: 55, fill: text_color });
      line.scale.set((width - (secondary_text ? 80 : 60)) / line.width);
      // Text stretched to the width may be too tall, so its height stops at 60.
      line.scale.set(Math.min(line.scale.x, 60 / (line.height / line.scale.y)));
    }
  }
}
