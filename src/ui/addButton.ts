import { Picture, type PictureOptions } from '../engine/Picture';
import { pressable } from '../engine/Pressable';
import type { Game } from '../Game';

export interface ButtonOptions extends PictureOptions {
  priority?: number;
  /** The sound of the press; null for none. */
  sound?: string | null;
  onPress: () => void;
}

/** How a button looks while a finger holds it down. */
const held = { scale: 0.94, tint: 0xd9d9d9 };

/** A picture that answers a press at once: it goes down, clicks and does its work. */
export function addButton(game: Game, picture: string, options: ButtonOptions): Picture {
  const { priority, sound = 'button_clicked_audio', onPress, ...look } = options;
  const button = new Picture(picture, { anchor: 0.5, ...look });
  const press = pressable(button, { priority });
  const { x, y } = button.scale;
  const raise = () => {
    button.scale.set(x, y);
    button.tint = look.tint ?? 0xffffff;
  };
  press.onDown.add(() => {
    button.scale.set(x * held.scale, y * held.scale);
    button.tint = held.tint;
    if (sound) game.sounds.play(sound);
    onPress();
  });
  press.onUp.add(raise);
  return button;
}
