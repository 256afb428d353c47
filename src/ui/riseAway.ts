import type { Container } from 'pixi.js';
import type { Game } from '../Game';

/** What tells of something won rises from its place, stays a moment and fades. */
export function riseAway({ clock }: Game, sign: Container, stay = 1000): void {
  clock.tween(sign, { y: sign.y - 50 }, 1000, { ease: 'Exponential.Out' });
  clock.tween(sign, { alpha: 0 }, 500, { delay: stay, onEnd: () => sign.destroy() });
}
