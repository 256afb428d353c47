/*
 * Places a button below the screen's lower edge, lets it fade in and spring to just below the
 * middle, and passes its tap to enterCinema, which opens the room or tells what must be finished
 * first.
 */
import type { Picture, PictureOptions } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { enterCinema } from './enterCinema';

/** The door to the memory room rises among the scenes of a chapter. */
export function addMemoryDoor(game: Game, chapter: number, placement: PictureOptions): Picture {
  const onTap = () => enterCinema(game, chapter);
  // y and alpha follow the spread, so a caller's values for them have no effect.
  const door = addButton(game, 'memory_room_curtains_card', { ...placement, y: game.game_height + 130, alpha: 0, onTap });
  game.clock.tween(door, { alpha: 1 }, 300, { delay: 500 });
  game.clock.tween(door, { y: game.game_height / 2 + 30 }, 800, { delay: 500, ease: 'Elastic.Out' });
  return door;
}
