import type { Group } from '../engine/Group';
import type { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { playForever } from './playForever';

/** Orvia herself, who has something to tell. */
export const addOrvia = ({ game_height: y }: Game, x: number, parent: Group, alpha = 1): Picture =>
  playForever('character1_2', 12, { x, y, anchor: { x: 0.5, y: 1 }, alpha, parent });
