import { Rectangle } from 'pixi.js';
import { Group } from '../../../engine/Group';
import { Label } from '../../../engine/Label';
import { Picture } from '../../../engine/Picture';
import type { Game } from '../../../Game';
import { addButton } from '../../addButton';
import { Color, Orientation } from '../../enums';
import { CardDrag } from '../../scroll/CardDrag';
import { Slider } from '../../scroll/Slider';
import type { Exhibit } from '../Exhibit';

const numbered = (count: number, make: (at: number) => Picture) => Array.from({ length: count }, (_, at) => make(at));

function addCard(game: Game, name: string, parent: Group): Picture {
  const card = new Picture('mapSB_frame', { anchor: 0.5, parent });
  new Label(name, { y: -202, size: 34, fill: '#fff6e3', anchor: 0.5, parent: card });
  const mark = () => new Label('+', { x: 100, y: 200, size: 34, fill: Color.ORVIA_PURPLE, anchor: 0.5, parent: card });
  addButton(game, 'mapSB_btn_buy', { y: 200, priority: 123, parent: card, onTap: mark });
  return card;
}

function showRow(game: Game, count: number, mask?: Rectangle): void {
  const { game_width, game_height } = game;
  const parent = new Group({ x: game_width / 2, y: game_height / 2, parent: game.hud });
  const slider = new Slider(
    game,
    numbered(count, (at) => addCard(game, `Card ${at + 1}`, parent)),
    parent,
    mask,
  );
  slider.makeSlider(mask ? mask.x + 160 : -350, 0);
  const { slider_group, boundsRectangle } = slider;
  const offsets = { leftCushionTweenOffset: -game_width / 2, rightCushionTweenOffset: 150 };
  new CardDrag(game, slider_group, { orientation: Orientation.VERTICAL, boundsRectangle, ...offsets });
}

/** Cards that grow in the middle of the screen, as in the building shop. */
function showShop(game: Game): void {
  const { game_width, game_height } = game;
  const slider = new Group({ x: game_width / 2, y: game_height / 2, parent: game.hud });
  const step = 290;
  for (let at = 0; at < 20; at += 1) addCard(game, `House ${at + 1}`, slider).x = at * step;
  const boundsRectangle = new Rectangle(-19 * step, 0, 22 * step, game_height);
  const rightCushionTweenOffset = game_width / 2 - 200;
  new CardDrag(game, slider, {
    orientation: Orientation.VERTICAL,
    boundsRectangle,
    shouldScaleCards: true,
    rightCushionTweenOffset,
  }).cardFirstCalled();
}

/** A hundred rows, as many as a mailbox may ever hold. */
function showColumn(game: Game): void {
  const { game_width } = game;
  const slider = new Group({ x: game_width / 2, y: 145, parent: game.hud });
  const step = 113;
  for (let at = 0; at < 100; at += 1) {
    const row = new Picture('social_record', { y: at * step, anchor: 0.5, parent: slider });
    new Label(`Letter ${at + 1}`, { x: -250, size: 28, fill: Color.ORVIA_BROWN, anchor: { x: 0, y: 0.5 }, parent: row });
    new Label('From a good friend', { x: 0, size: 22, fill: Color.ORVIA_BROWN, anchor: { x: 0, y: 0.5 }, parent: row });
  }
  const length = 99 * step;
  const boundsRectangle = new Rectangle(0, 450 - length, game_width, length);
  new CardDrag(game, slider, { orientation: Orientation.HORIZONTAL, boundsRectangle }).cardFirstCalled();
}

export const lists: readonly Exhibit[] = [
  { key: 't', name: 'row of cards that grow', show: showShop },
  { key: 'u', name: 'row of 6 behind a window', show: (game) => showRow(game, 6, new Rectangle(-350, -270, 700, 540)) },
  { key: 'v', name: 'row of 3, which stays', show: (game) => showRow(game, 3) },
  { key: 'w', name: 'column of 100 letters', show: showColumn },
];
