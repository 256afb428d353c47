/*
 * Chains three parts of one strip into an endless round: cast plays once, wait loops until the
 * clock ends it, and pullIn plays once and leads back to cast.
 */
import type { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';

const places = {
  left: { x: 2815, y: 531, scale: 1 },
  right: { x: 2777, y: 438, scale: 0.8 },
};
const rate = 10;

/** Stands on one bank or the other, casts his line, waits, and pulls it in. */
export function addFisherman({ clock }: Game, parent: Group): void {
  const side = Math.random() < 0.5 ? 'right' : 'left';
  const strip = `animation_fisherman_${side}`;
  const man = new Picture(strip, { anchor: 0.5, ...places[side], parent });
  const cast = () => man.play(strip, { part: [0, 19], rate, onEnd: wait });
  const pullIn = () => man.play(strip, { part: [30, 58], rate, onEnd: cast });
  const wait = () => {
    man.play(strip, { part: [20, 30], rate, loop: true });
    // A whole number of seconds from 5 to 24: a random 0.5 gives 5 + 10, so 15000 milliseconds.
    clock.after(1000 * (5 + Math.floor(20 * Math.random())), pullIn);
  };
  cast();
}
