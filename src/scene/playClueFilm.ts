import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { addStoryFilm } from '../ui/addStoryFilm';
import { addCurtain } from '../ui/curtain';
import { Color } from '../ui/enums';
import { filmFrame } from '../ui/filmFrame';

/** The film has begun to tell its story before anybody is told how to end it. */
const hintDelay = 4000;

/** Shows the film that belongs to a clue, then goes on. The scene stays dark behind it. */
export function playClueFilm(game: Game, film: string, onEnd: () => void): void {
  const { game_height, game_width, loopSoundManager, world } = game;
  const { device, global } = game.config;
  addCurtain(game, world);

  const frame = filmFrame(game);
  const cover = new Group({ parent: world, visible: device !== 'desktop' });
  new Picture(`${film}_thumb`, { ...frame, anchor: 0.5, parent: cover });
  new Label(global.cut_scene_text[film] ?? 'Tap to play', { x: frame.x, y: 288, size: 40, wrap: 1024, anchor: 0.5, parent: cover });

  const finish = () => {
    picture.destroy();
    hint.destroy();
    loopSoundManager.playLoopMusic('loop_scene');
    onEnd();
  };
  const screen = { width: game_width, height: game_height };
  const picture = addStoryFilm(game, film, { ...frame, screen, parent: world, onStart: () => cover.destroy(), onEnd: finish });
  // Only what runs can be ended: the tap before may have been the one that it waited for.
  pressable(picture).onTap.addOnce(finish);
  // At the upper edge: the film's own words stand at the lower one.
  const written = { size: 22, fill: Color.ORVIA_CREAM, outline: { color: '#1b0d1e', width: 4 }, anchor: 0.5 };
  const hint = new Label('Tap anywhere to continue', { ...written, x: game_width / 2, y: 30, visible: false, parent: world });
  game.clock.after(hintDelay, () => {
    if (!hint.destroyed) hint.visible = true;
  });
}
