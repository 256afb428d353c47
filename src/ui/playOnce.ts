import type { Container } from 'pixi.js';
import { Picture } from '../engine/Picture';

/** Plays an effect over what is there; it goes when its last frame was shown. */
export function playOnce(strip: string, parent: Container, place: { x: number; y: number }, rate = 30): void {
  const effect = new Picture(strip, { ...place, anchor: 0.5, parent });
  effect.play(strip, { rate, onEnd: () => effect.destroy() });
}
