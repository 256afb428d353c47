import type { Container } from 'pixi.js';
import type { Game } from '../../Game';
import type { StepOptions } from './StepOptions';
import type { StepName } from './WalkthroughStep';

/** Explains something once in the player's life: when she can see and press it, and nothing else is explained. */
export function offerStep(game: Game, step: StepName, target: Container, options?: StepOptions): void {
  game.screen?.getComponent('walkthrough')?.offer(step, target, options);
}

/** Explains what the player can't do without, again and again until she does it. */
export function teach(game: Game, step: StepName, target: Container, options?: StepOptions): void {
  game.config.global[`walkthrough_${step}`].pass = false;
  offerStep(game, step, target, options);
}

/** The player has done what the step asked for. False when that one isn't shown. */
export const stepDone = (game: Game, step: StepName): boolean => game.screen?.getComponent('walkthrough')?.done(step) ?? false;
