import type { Container } from 'pixi.js';
import type { Game } from '../Game';

/** Lets something appear, fast at first. */
export function fadeInTween({ clock }: Game, target: Container, milliseconds = 500): void {
  target.alpha = 0;
  clock.tween(target, { alpha: 1 }, milliseconds, { ease: 'Exponential.Out' });
}
