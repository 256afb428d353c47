import type { Container } from 'pixi.js';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import { playOnce } from '../playOnce';

/** The burst of a finished construction, in the middle of the screen. */
export function celebrate(game: Game, parent: Container): void {
  game.sounds.play('map_item_construction_completed_audio');
  playOnce('map_item_construction_completed', parent, centred(game, 512, 298));
}
