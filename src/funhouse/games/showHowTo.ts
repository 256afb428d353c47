import type { Game } from '../../Game';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';

/** Shows how a game is played until the next tap anywhere, which does nothing else. Gives a way to end it sooner. */
export function showHowTo(game: Game, step: string): () => void {
  const walkthrough = game.screen?.getComponent('walkthrough');
  if (!walkthrough || walkthrough.shownStep) return () => {};
  const { game_width: width, game_height: height } = game;
  const layer = new PopUpLayer(game);
  const lesson = game.config.global[`walkthrough_first_time_${step}`];
  lesson.pass = false;
  const id = `first_time_${step}`;
  // It ends with the step: a tap on the words doesn't reach the layer.
  const onEnd = () => layer.destroy();
  walkthrough.show({ x: width / 2, y: height - 300 }, lesson, id, { angle: 'hide', designCoords: false, hideArrow: true, onEnd });
  return () => {
    if (walkthrough.shownStep === id) walkthrough.hide();
  };
}
