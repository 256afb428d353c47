/*
 * Plays the dog's introduction as a chain of timed steps on the game's clock. He springs up over a
 * veil, barks, sinks again, the veil fades, and a second animation shows him at the bottom. When
 * that one ends, the search resumes, the caller is told and the layer goes.
 */
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { resumeSearch } from '../ui/pauseSearch';
import { playForever } from '../ui/playForever';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';

/** So long the dog stays up and wags. */
const greeting = 1200;

/** Introduces the dog, whom the player has just found: he jumps up and takes his place below the scene. */
export function showDogFound(game: Game, onEnd: () => void): void {
  const { clock, game_width, game_height, sounds } = game;
  sounds.play('show_popup_audio');
  const parent = new PopUpLayer(game);
  const veil = new Picture('transp', { width: Math.max(game_width, 1280), alpha: 0, parent });
  const strip = new Picture('transp_bottom', { x: game_width / 2, y: game_height, anchor: { x: 0.5, y: 1 }, alpha: 0, parent });
  for (const layer of [veil, strip]) clock.tween(layer, { alpha: 1 }, 200);
  // Start and end of the first animation, 220 below the lower edge.
  const below = game_height + 220;
  const dog = playForever('pop_up_dog_found_animation1', 15, { x: game_width / 2, y: below, anchor: 0.5, parent });

  const goOn = () => {
    // Runs once the second animation has ended; until then the layer stays.
    resumeSearch(game);
    sounds.play('button_clicked_audio');
    onEnd();
    parent.destroy();
    game.screen?.getComponent('hog_sets')?.dogHint?.show();
  };
  const arrive = () => {
    const place = { x: game_width / 2 + 5.5, y: game_height - 82, anchor: 0.5, scale: 0.95, parent };
    const arrival = new Picture('pop_up_dog_found_animation2', place);
    arrival.play('pop_up_dog_found_animation2', { rate: 15, onEnd: goOn });
  };
  const uncover = () => {
    dog.destroy();
    for (const layer of [veil, strip]) clock.tween(layer, { alpha: 0 }, 500, { onEnd: () => layer.destroy() });
    clock.after(500, arrive);
  };
  const bark = () => sounds.play('hint_autorefill_barking_normal_audio');
  clock.tween(dog, { y: game_height / 2 }, 450, { ease: 'Back.Out', onEnd: bark });
  // Counted from the call, not from the bark: the rise takes 450 of the 1200 ms, so he stays up
  // for about 750.
  clock.after(greeting, () => clock.tween(dog, { y: below }, 300, { ease: 'Back.In', onEnd: uncover }));
}
