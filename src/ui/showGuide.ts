import type { PointData } from 'pixi.js';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { Color } from './enums';

/** Tells in a bubble what a counter of the top bar is for. The next press anywhere takes it away. */
export function showGuide(game: Game, { x, y }: PointData, text: string): void {
  game.sounds.play('popup_daily_challenge_card_popin');
  const bubble = new Picture('gui_top_guide_panel', { x, y, anchor: 0.5, parent: game.hud });
  new Label(text, { y: 12, size: 24, fill: Color.ORVIA_BROWN, wrap: 182, lineHeight: 25, anchor: 0.5, parent: bubble }).fitInto(190, 100);
  game.input.onDown.addOnce(() => bubble.destroy());
}
