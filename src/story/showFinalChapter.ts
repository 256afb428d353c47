/*
 * Lays a layer with one picture over the game and removes it at the first press. Everything drawn
 * here has that layer as its parent, so destroying it is the whole clean-up.
 */
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { catchPresses } from '../ui/popUps/tapAnywhere';

/** The player has seen all of the story that there is. */
export function showFinalChapter(game: Game): void {
  game.sounds.play('show_popup_audio');
  const parent = new PopUpLayer(game);
  new Picture('transp', { width: game.game_width, height: game.game_height, parent });
  const picture = new Picture('popup_to_be_continued', { ...centred(game, 512, 288), anchor: 0.5, parent });
  catchPresses(game, picture).onDown.addOnce(() => parent.destroy());
}
