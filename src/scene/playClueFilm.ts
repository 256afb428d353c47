import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { addStoryFilm } from '../ui/addStoryFilm';
import { addCurtain } from '../ui/curtain';
import { Color } from '../ui/enums';
import { filmFrame } from '../ui/filmFrame';

/** So long a tap doesn't end a film: she may still be tapping through the talk before it. */
const untouched = 4000;

/** Shows the film that belongs to a clue, then goes on. The scene stays dark behind it. */
export function playClueFilm(game: Game, film: string, onEnd: () => void): void {
  const { game_height, game_width, loopSoundManager, world } = game;
  const { device, global } = game.config;
  addCurtain(game, world);

  const stage = new Group({ parent: world });
  const frame = filmFrame(game);
  const cover = new Group({ parent: stage, visible: device !== 'desktop' });
  new Picture(`${film}_thumb`, { ...frame, anchor: 0.5, parent: cover });
  new Label(global.cut_scene_text[film] ?? 'Tap to play', { x: frame.x, y: 288, size: 40, wrap: 1024, anchor: 0.5, parent: cover });

  const finish = () => {
    stage.destroy();
    loopSoundManager.playLoopMusic('loop_scene');
    onEnd();
  };
  const letSkip = () => {
    if (picture.destroyed) return;
    // At the upper edge: the film's own words stand at the lower one.
    const written = { size: 22, fill: Color.ORVIA_CREAM, outline: { color: '#1b0d1e', width: 4 }, anchor: 0.5 };
    new Label('Tap anywhere to skip', { ...written, x: game_width / 2, y: 30, parent: stage });
    pressable(picture).onTap.addOnce(finish);
  };
  const onStart = () => {
    cover.destroy();
    game.clock.after(untouched, letSkip);
  };
  const screen = { width: game_width, height: game_height };
  const picture = addStoryFilm(game, film, { ...frame, screen, parent: stage, onStart, onEnd: finish });
}
