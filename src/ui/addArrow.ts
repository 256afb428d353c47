import type { Container, PointData } from 'pixi.js';
import type { Picture } from '../engine/Picture';
import { playForever } from './playForever';

/** How far its tip stays away from the target, and how it is turned there, by the side on which it lies. */
const places = {
  left: { x: -30, y: 0, turns: 0 },
  up: { x: 0, y: -30, turns: 0.25 },
  right: { x: 30, y: 0, turns: 0.5 },
  down: { x: 0, y: 30, turns: 0.75 },
} as const;
export type ArrowSide = keyof typeof places;

/** The arrow that shows the player where to go on. */
export function addArrow({ x, y }: PointData, side: ArrowSide, parent: Container): Picture {
  const { turns, ...gap } = places[side];
  const place = { x: x + gap.x, y: y + gap.y, rotation: turns * 2 * Math.PI, anchor: { x: 1, y: 0.5 } };
  return playForever('arrow_animation', 15, { ...place, parent });
}
