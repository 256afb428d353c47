import type { Game } from '../../Game';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';

/** The games' own names in the steps that explain them: `walkthrough_first_time_mahjong`. */
export type HowTo = 'match3' | 'mahjong' | 'dungeon' | 'memory' | 'crossWord' | 'bubleShooter';

/** Shows how a game is played until the next tap anywhere, which does nothing else. Gives a way to end it sooner. */
export function showHowTo(game: Game, howTo: HowTo): () => void {
  const walkthrough = game.screen?.getComponent('walkthrough');
  if (!walkthrough || walkthrough.shownStep) return () => {};
  const { game_width: width, game_height: height } = game;
  const layer = new PopUpLayer(game);
  const step = game.config.global[`walkthrough_first_time_${howTo}`];
  step.pass = false;
  const id = `first_time_${howTo}`;
  // It ends with the step: a tap on the words doesn't reach the layer.
  const onEnd = () => layer.destroy();
  walkthrough.show({ x: width / 2, y: height - 300 }, step, id, { angle: 'hide', designCoords: false, hideArrow: true, onEnd });
  return () => {
    if (walkthrough.shownStep === id) walkthrough.hide();
  };
}
