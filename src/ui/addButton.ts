import type { Container } from 'pixi.js';
import { pressable } from '../engine/input/Pressable';
import { Picture, type PictureOptions } from '../engine/Picture';
import type { Game } from '../Game';

export interface ButtonOptions {
  priority?: number;
  /** The sound of the press; null for none. */
  sound?: string | null;
  /** Runs as soon as a finger touches the button. */
  onPress?: () => void;
  /** Runs when the finger is lifted again: for buttons in a list, where a finger that moves on only scrolls. */
  onTap?: () => void;
}

/** How a button looks while a finger holds it down. */
const held = { scale: 0.94, tint: 0xd9d9d9 };

/** Makes a display object a button: it goes down under the finger, clicks and does its work. */
export function makeButton<Node extends Container>(game: Game, button: Node, options: ButtonOptions): Node {
  const { priority = 0, sound = 'button_clicked_audio', onPress, onTap } = options;
  let raise: (() => void) | undefined;
  const lower = () => {
    const { tint, scale } = button;
    const { x, y } = scale;
    scale.set(x * held.scale, y * held.scale);
    button.tint = held.tint;
    const low = scale.x;
    raise = () => {
      // Its work may have given it another size.
      if (scale.x === low) scale.set(x, y);
      button.tint = tint;
    };
  };
  const act = (work: () => void) => () => {
    if (sound) game.sounds.play(sound);
    work();
  };
  const press = pressable(button, { priority, isButton: true });
  press.onDown.add(() => {
    if (!raise) lower();
  });
  press.onUp.add(() => {
    raise?.();
    raise = undefined;
  });
  if (onPress) press.onDown.add(act(onPress));
  if (onTap) press.onTap.add(act(onTap));
  return button;
}

/** A picture that is a button. */
export function addButton(game: Game, picture: string, options: ButtonOptions & PictureOptions): Picture {
  const { priority, sound, onPress, onTap, ...look } = options;
  return makeButton(game, new Picture(picture, { anchor: 0.5, ...look }), { priority, sound, onPress, onTap });
}
