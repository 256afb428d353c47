/*
 * Lays a letter's date and text on a sheet over a veil, all in a layer of its own, so that
 * destroying the layer removes everything together.
 */
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addVeil } from '../../ui/addVeil';
import { Color } from '../../ui/enums';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { catchPresses } from '../../ui/popUps/tapAnywhere';
import { dayText, type Letter } from './letters';

/** The part within the sheet's frame that is written on. */
const page = { width: 570, height: 388 };

/** Shows a whole letter, until the next press. */
export function showLetter(game: Game, { text, date }: Pick<Letter, 'text' | 'date'>): void {
  const { game_width, game_height, sounds } = game;
  const [x, y] = [game_width / 2, game_height / 2];
  sounds.play('show_popup_audio');
  const parent = new PopUpLayer(game);
  addVeil(game, parent, 0.5);
  const sheet = new Picture('message_pop_message', { x, y, anchor: 0.5, parent });
  const written = { font: 'Kalam', fill: Color.ORVIA_BLACK, parent } as const;
  // The page reaches 285 to each side of the middle: the date ends at its right edge, the text
  // begins at its left.
  new Label(dayText(date), { ...written, x: x + page.width / 2, y: y - 206, size: 24, align: 'right', anchor: { x: 1, y: 0.5 } });
  const place = { x: x - page.width / 2, y: y - 184, align: 'left' } as const;
  // Wrapping limits the lines to 570, and `fitInto` also holds a long letter to the height of 388.
  new Label(text, { ...written, ...place, size: 32, lineHeight: 40, wrap: page.width }).fitInto(page.width, page.height);
  // Listens once, so a second press can't destroy the layer again.
  catchPresses(game, sheet).onDown.addOnce(() => {
    sounds.play('button_clicked_audio');
    parent.destroy();
  });
}
