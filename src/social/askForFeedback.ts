/*
 * Opens a pop-up with two ways out, and both leave their mark on the same count of refusals in the
 * global record. Refusing adds one to it; writing sets it straight to its limit, saves, and opens
 * the form. Either way the pop-up is gone first.
 */
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { addButton } from '../ui/addButton';
import { addOrvia } from '../ui/addOrvia';
import { addScenery } from '../ui/addScenery';
import { Color } from '../ui/enums';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { canReach, openFeedback } from '../ui/topBar/helpButtons';

/** Above the number of refusals after which nobody asks again. */
const answered = 3;

/** Asks the player to write to the makers of the game. */
export function askForFeedback(game: Game): void {
  const { config, game_width, game_height, sounds } = game;
  const { global } = config;
  game.rateUsPopUp = false;
  sounds.play('show_popup_audio');

  const parent = new PopUpLayer(game);
  const x = game_width / 2;
  const y = game_height / 2;
  addScenery(game, 'bg_feedback2', parent);
  addOrvia(game, x - 304, parent);
  new Picture('popup_feedback2', { x, y: y + 16, anchor: 0.5, parent });
  const text = `Dear ${global.your_name}, your feedback is very important to us to improve our game.`;
  new Label(text, { x, y: y - 7, size: 24, fill: Color.ORVIA_BLACK, wrap: 384, anchor: 0.5, parent });

  const write = () => {
    parent.destroy();
    // When the form can't be reached nothing is noted, so this attempt counts neither as an answer
    // nor as a refusal.
    if (!canReach(game, 'Feedback form')) return;
    // Whoever has written is treated like one who refused often enough: a count of 1 jumps to 3
    // here, where a refusal would make it 2.
    Object.assign(global, { feedBackOpened: true, feedBackClicked: true, feedBackPopUpCanceled: answered });
    game.saveGameManager.saveGame();
    void openFeedback(game);
  };
  const refuse = () => {
    global.feedBackPopUpCanceled += 1;
    parent.destroy();
  };
  addButton(game, 'popup_rateus_btn_write_us', { x, y: y + 69, parent, onPress: write });
  addButton(game, 'popup_rateus_btn_no_thanks', { x, y: y + 125, parent, onPress: refuse });
}
