/*
 * Scatters looping sparkles of random size and speed along an ellipse of the given width and
 * height, centred on the group's own place.
 */
import { Group, type Placement } from '../../engine/Group';
import { playForever } from '../playForever';

const sparkles = 26;

/** Sparkles that twinkle around a panel, behind it. */
export class BackgroundGlitter extends Group {
  constructor(color: number, width: number, height: number, placement: Placement = {}) {
    super(placement);
    for (let at = 0; at < sparkles; at += 1) {
      // Each sparkle is placed at random within its own slice of about 13.8 degrees, so they never
      // all bunch together.
      const angle = (2 * Math.PI * (at + Math.random())) / sparkles;
      const place = { x: (Math.cos(angle) * width) / 2, y: (Math.sin(angle) * height) / 2, scale: 0.4 + 0.6 * Math.random() };
      playForever('orvias_lens_vadenje', 8 + Math.random() * 6, { ...place, anchor: 0.5, tint: color, parent: this });
    }
  }
}
