/*
 * Shows the player's name on a button and edits it in place. A press opens the keyboard, whose
 * keys arrive one at a time and change the shown text. The record stays as it is until close,
 * which keeps an allowed name or puts the recorded one back. An existing keyboard marks that
 * editing is under way, so close does nothing without one.
 */
import { Group, type Placement } from '../../engine/Group';
import { Label } from '../../engine/Label';
import type { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { playForever } from '../../ui/playForever';
import { stepDone } from '../../ui/walkthrough/steps';
import { type Key, Keyboard } from './Keyboard';
import { isNameAllowed, longestName } from './playerName';

/** The player's name. It can be typed anew, and is hers when it has passed the filter. */
export class NameField extends Group {
  private readonly text: Label;
  private keyboard?: Keyboard;
  private caret?: Picture;

  constructor(
    private readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    addButton(game, 'text_field', { parent: this, onPress: () => this.open() });
    this.text = new Label('', { size: 46, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this });
    this.write(game.config.global.your_name);
  }

  /** Takes the typed name, or goes back to the one before. */
  close(): void {
    const { game, keyboard, text } = this;
    if (!keyboard) return;
    const { global } = game.config;
    if (isNameAllowed(text.text)) {
      global.your_name = text.text.trim();
      game.saveGameManager.saveGame();
    }
    keyboard.destroy();
    this.caret?.destroy();
    // Cleared before the last write, which would otherwise move a caret that is already destroyed.
    this.caret = undefined;
    this.keyboard = undefined;
    this.write(global.your_name);
  }

  private open(): void {
    const { game } = this;
    stepDone(game, 'profile_panel_name');
    game.config.global.walkthrough_profile_panel_name.pass = true;
    if (this.keyboard) return;
    this.caret = playForever('text_cursor', 1, { anchor: 0.5, parent: this });
    // The same text again, for the sake of the new caret, which write puts in its place.
    this.write(this.text.text);
    // Above all else on the panel.
    const place = { x: game.game_width / 2, y: game.game_height / 2 + 142, parent: this.parent! };
    this.keyboard = new Keyboard(game, place, (key) => this.type(key));
  }

  private type(key: Key): void {
    const typed = this.text.text;
    // Keys with a name are sorted out first. Other keys are added while fewer than 12 characters
    // stand there.
    if (key === 'done') this.close();
    else if (key === 'backspace') this.write(typed.slice(0, -1));
    else if (typed.length < longestName) this.write(typed + key);
  }

  private write(name: string): void {
    this.text.text = name;
    this.text.fitInto(330);
    // The text is centred, so a width of 100 puts the caret at 58.
    if (this.caret) this.caret.x = this.text.width / 2 + 8;
  }
}
