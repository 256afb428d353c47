import type { Container } from 'pixi.js';
import type { Game } from '../../Game';

/** Lets what was drawn for its place on the screen spring open from the middle. */
export function springOpen({ clock, game_width, game_height }: Game, popUp: Container): void {
  const middle = { x: game_width / 2, y: game_height / 2 };
  popUp.pivot.copyFrom(middle);
  popUp.position.copyFrom(middle);
  popUp.scale.set(0.9);
  popUp.alpha = 0;
  clock.tween(popUp, { scale: { x: 1, y: 1 } }, 250, { ease: 'Back.Out' });
  clock.tween(popUp, { alpha: 1 }, 120);
}
