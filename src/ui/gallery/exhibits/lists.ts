import { Rectangle } from 'pixi.js';
import { Label } from '../../../engine/Label';
import { Picture } from '../../../engine/Picture';
import type { Game } from '../../../Game';
import { openBalloonShop } from '../../../social/balloonShop';
import { addButton } from '../../addButton';
import { Color } from '../../enums';
import { ScrollList } from '../../scroll/ScrollList';
import type { Exhibit } from '../Exhibit';

const count = (to: number) => Array.from({ length: to }, (_, at) => at + 1);

/** Letters as a mailbox holds them; an accepted one goes. */
function showColumn(game: Game, letters: number): void {
  const { game_width, game_height, hud: parent } = game;
  const window = new Rectangle(game_width / 2 - 390, 100, 780, game_height - 200);
  const makeRow = (letter: number) => {
    const row = new Picture('social_record', { anchor: 0.5 });
    new Label(`Letter ${letter}`, { x: -250, size: 28, fill: Color.ORVIA_BROWN, anchor: { x: 0, y: 0.5 }, parent: row });
    addButton(game, 'btn_accept', { x: 250, parent: row, onTap: () => list.remove(letter) });
    return row;
  };
  const list: ScrollList<number> = new ScrollList(game, { items: count(letters), makeRow, window, step: 113, parent });
}

function showRow(game: Game): void {
  const { game_width, game_height, hud: parent } = game;
  const window = new Rectangle(game_width / 2 - 440, game_height / 2 - 270, 880, 540);
  const makeRow = (friend: number) => {
    const card = new Picture('mapSB_frame', { anchor: 0.5 });
    new Label(`Friend ${friend}`, { y: -195, size: 34, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: card });
    return card;
  };
  new ScrollList(game, { items: count(6), makeRow, window, step: 352, isRow: true, parent });
}

export const lists: readonly Exhibit[] = [
  { key: 't', name: 'store of balloons', show: openBalloonShop },
  { key: 'u', name: 'row of 6 behind a window', show: showRow },
  { key: 'v', name: 'column of 3, which stays', show: (game) => showColumn(game, 3) },
  { key: 'w', name: 'column of 100 letters', show: (game) => showColumn(game, 100) },
];
