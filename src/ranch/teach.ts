import type { Container } from 'pixi.js';
import type { Game } from '../Game';
import type { StepOptions } from '../ui/walkthrough/StepOptions';
import { offerStep } from '../ui/walkthrough/steps';
import type { StepName } from '../ui/walkthrough/WalkthroughStep';

/** Explains what the story waits for, again at every visit until it is done. */
export function teach(game: Game, step: StepName, target: Container, options?: StepOptions): void {
  game.config.global[`walkthrough_${step}`].pass = false;
  offerStep(game, step, target, options);
}
