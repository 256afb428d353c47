import { Texture } from 'pixi.js';
import { Film } from '../engine/Film';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { filmFrame } from '../ui/filmFrame';

/** Shows the film that belongs to a clue, then goes on. The scene stays dark behind it. */
export function playClueFilm(game: Game, film: string, onEnd: () => void): void {
  const { loopSoundManager, world, game_width, game_height } = game;
  const { device, global } = game.config;
  loopSoundManager.stopLoopMusic();
  new Picture(Texture.WHITE, { width: game_width, height: game_height, tint: 0x000000, parent: world });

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
