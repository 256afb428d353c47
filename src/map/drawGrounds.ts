import { Graphics } from 'pixi.js';
import type { MapView } from './MapView';

/** Marks all ground that is taken now. */
export function drawGrounds({ grounds, layers }: MapView): void {
  const marks = layers.sky.addChild(new Graphics({ alpha: 0.5 }));
  for (const ground of Object.values(grounds).flatMap((kind) => [...kind])) marks.poly([...ground.footprint]).fill(0xff3300);
}
