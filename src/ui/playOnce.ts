import type { Container, PointData } from 'pixi.js';
import { Picture } from '../engine/Picture';

/** Plays an effect over what is there; it goes when its last frame was shown. */
export function playOnce(strip: string, parent: Container, { x, y }: PointData, rate = 30): void {
  const effect = new Picture(strip, { x, y, anchor: 0.5, parent });
  effect.play(strip, { rate, onEnd: () => effect.destroy() });
}
