/*
 * Opens a layer that shows each bought part on a circle with its text above, then offers a button
 * to claim. Nothing is given here: buy.ts has booked the goods before, and onEnd runs only after
 * Claim has taken the layer away.
 */
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { addVeil } from '../../ui/addVeil';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { resizePicture } from '../../ui/resizePic';
import type { Part } from './packs';

const step = 350;

/** What the player has just bought, side by side. */
export function showThanks(game: Game, parts: readonly Part[], onEnd: () => void): void {
  const { cache, clock, game_width, game_height, sounds } = game;
  const parent = new PopUpLayer(game);
  const [x, y] = [game_width / 2, game_height / 2];
  sounds.play('show_surprise_audio');
  addVeil(game, parent, 0.72);
  const written = { anchor: 0.5, shadow: { color: '#000000', distance: 2, blur: 10 }, parent };
  new Label('Thank you for your purchase!', { ...written, x, y: y - 253, size: 55 }).fitInto(game_width - 60);
  if (parts.length === 1) new Picture('popup_rays', { x, y, anchor: 0.5, parent });
  // Parts stand 350 apart until the screen is too narrow: three on a width of 1000 get 320 each,
  // and their circles shrink to 320/350.
  const room = Math.min(step, (game_width - 40) / parts.length);
  for (const [at, { text, picture }] of parts.entries()) {
    // Counted from the middle: two parts stand half a room left and right of it.
    const place = { x: x + room * (at - (parts.length - 1) / 2), y: y + 10, anchor: 0.5, parent };
    const circle = new Picture('popup_clue_found_bg', { ...place, scale: Math.min(1, room / step) });
    new Label(text, { ...written, ...place, y: y - 175, size: 40 }).fitInto(parts.length === 1 ? game_width - 60 : room - 10);
    const thing = new Picture(cache.has(`${picture}_thumbnail`) ? `${picture}_thumbnail` : picture, place);
    resizePicture(thing, circle.width - 110, circle.height - 130);
    // The fitted scale must be read before it is set to zero, as the tween grows back to it.
    const size = thing.scale.x;
    thing.scale.set(0);
    clock.tween(thing, { scale: { x: size, y: size } }, 500, { ease: 'Elastic.Out' });
  }
  const claim = () => {
    parent.destroy();
    onEnd();
  };
  clock.after(500, () => addButton(game, 'btn_claim_reward', { x, y: game_height - 88, parent, onPress: claim }));
}
