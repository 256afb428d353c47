import { Texture } from 'pixi.js';
import { Film } from '../engine/Film';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';

/** Films are not drawn wider than this: on longer screens the sides stay black. */
const widest = 1160;

/** Shows the film that belongs to a clue, then goes on. The scene stays dark behind it. */
export function playClueFilm(game: Game, film: string, onEnd: () => void): void {
  const { loopSoundManager, world, game_width, game_height } = game;
  const { device, global } = game.config;
  loopSoundManager.stopLoopMusic();
  new Picture(Texture.WHITE, { width: game_width, height: game_height, tint: 0x000000, parent: world });

  const width = Math.min(game_width, widest);
  const middle = { x: game_width / 2, y: game_height / 2 };
  const size = { width, height: (width * 576) / 1024 };
  const cover = new Group({ parent: world, visible: device !== 'desktop' });
  new Picture(`${film}_thumb`, { ...middle, ...size, anchor: 0.5, parent: cover });
  new Label(global.cut_scene_text[film] ?? 'Tap to play', { x: middle.x, y: 288, size: 40, wrap: 1024, anchor: 0.5, parent: cover });

  const picture = new Film(film, {
    ...middle,
    ...size,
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
