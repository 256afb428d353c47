import { Film, type FilmOptions } from '../engine/Film';
import type { Game } from '../Game';

/** A film of the story, which begins together with its tune. Who shows it lets the music of the place go on afterwards. */
export function addStoryFilm(game: Game, film: string, { onStart, ...options }: Omit<FilmOptions, 'muted'>): Film {
  const { config, loopSoundManager, sounds } = game;
  const tune = `${film}_tune`;
  sounds.prepare([tune]);
  loopSoundManager.stopLoopMusic();
  const begin = () => {
    loopSoundManager.playLoopMusic(tune);
    onStart?.();
  };
  return new Film(film, { ...options, muted: config.global.is_muted, onStart: begin });
}
