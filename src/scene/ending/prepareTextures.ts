import type { Game } from '../../Game';

/** The large pictures of the celebration, as they follow each other. */
const pictures = [
  'pop_up_end_scene_mobilna_explosion_animate',
  'pop_up_end_scene_mobilna_counter_animate',
  'mapSB_bg',
  'pop_up_end_scene_mobilna_bg',
  'pop_up_end_scene_mobilna_star_animate',
  'pop_up_end_scene_confetti',
  'pop_up_end_scene_lens',
];

/** Hands them to the graphics card, one a frame, so that none comes late to its own appearance. */
export function prepareTextures(game: Game, [next, ...others] = pictures): void {
  if (!next) return;
  game.textures.prepare(game.cache.picture(next));
  game.clock.after(50, () => prepareTextures(game, others));
}
