import { Film } from '../engine/Film';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { addCurtain } from '../ui/curtain';
import { filmFrame } from '../ui/filmFrame';

/** Shows the film that belongs to a clue, then goes on. The scene stays dark behind it. */
export function playClueFilm(game: Game, film: string, onEnd: () => void): void {
  const { loopSoundManager, world } = game;
  const { device, global } = game.config;
  loopSoundManager.stopLoopMusic();
  addCurtain(game, world);

  const frame = filmFrame(game);
  const cover = new Group({ parent: world, visible: device !== 'desktop' });
  new Picture(`${film}_thumb`, { ...frame, anchor: 0.5, parent: cover });
  new Label(global.cut_scene_text[film] ?? 'Tap to play', { x: frame.x, y: 288, size: 40, wrap: 1024, anchor: 0.5, parent: cover });

  const picture = new Film(film, {
    ...frame,
    muted: global.is_muted,
    parent: world,
    onStart: () => cover.destroy(),
    onEnd: () => {
      picture.destroy();
      loopSoundManager.playLoopMusic('loop_scene');
      onEnd();
    },
  });
}
