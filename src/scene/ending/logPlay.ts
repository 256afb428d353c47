/*
 * Sends one completion event per call, named after the scene, with the purse and dog figures of
 * that moment.
 */
import type { Game } from '../../Game';

/** Tells the analytics, where there are any, how a play went. */
export function logPlay(game: Game, progress: number, hints: number): void {
  const { config, shell } = game;
  const { butterflies, coins, diamonds, global } = config;
  shell.analytics?.log(`${global.selected_scene_to_play}_completed`, {
    scene: global.selected_scene_to_play,
    progress: `${Math.round(100 * progress)}%`,
    time: game.firebase_time,
    hints,
    dog_autorefill: game.firebase_dog_mood,
    coins,
    butterflies,
    rubies: diamonds,
    number_of_dog_feeding: game.firebase_number_of_feeding,
  });
  // Reset only after the event has read it, so that the next event counts feedings from zero.
  game.firebase_number_of_feeding = 0;
}
