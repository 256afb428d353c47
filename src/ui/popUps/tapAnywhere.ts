import { type Container, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { type Pressable, pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { Color } from '../enums';

/** Gives a picture in the middle of the screen every press on the screen, however small it is itself, and while it still grows. */
export function catchPresses({ game_width, game_height }: Game, picture: Container): Pressable {
  return pressable(picture, { area: new Rectangle(-game_width, -game_height, 2 * game_width, 2 * game_height) });
}

/** The strip along the bottom edge that tells how to go on. */
export function addTapHint(game: Game, parent: Container, text = 'Tap anywhere to continue'): Group {
  const hint = new Group({ x: game.game_width / 2, y: game.game_height, parent });
  new Picture('transp_bottom', { anchor: { x: 0.5, y: 1 }, parent: hint });
  new Label(text, {
    y: -32,
    size: 22,
    fill: Color.ORVIA_CREAM,
    outline: { color: '#876239', width: 4 },
    anchor: 0.5,
    parent: hint,
  });
  return hint;
}
