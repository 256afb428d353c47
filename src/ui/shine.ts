import type { Container, PointData } from 'pixi.js';
import { Group } from '../engine/Group';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { playForever } from './playForever';
import { playOnce } from './playOnce';

/** The light is at its brightest, and all is over. */
const peak = 450;
const end = 2600;
/** Milliseconds after the peak, and where from the middle, for something as large as a house. */
const bursts = [
  { after: 0, x: 0, y: -20, scale: 1.7 },
  { after: 450, x: -110, y: -60, scale: 1 },
  { after: 800, x: 105, y: -80, scale: 1.1 },
  { after: 1200, x: 10, y: -120, scale: 1.2 },
] as const;
/** As large as a house. */
const usual = 320;

export interface Shine {
  /** Changes how it looks, while the light hides that. */
  reveal?: () => void;
  onEnd?: () => void;
}

/** Light and sparks around something that has just become better. Until they are over, nothing else comes before the player. */
export function shine(game: Game, thing: Container, { reveal, onEnd }: Shine = {}): void {
  const { attention, clock, hud, sounds } = game;
  const holder = thing.parent!;
  const { x, y, width, height } = thing.getLocalBounds();
  const middle: PointData = holder.toLocal({ x: x + width / 2, y: y + height / 2 }, thing);
  const size = Math.max(0.5, Math.min(1.3, width / usual));
  const place = { ...middle, scale: size };
  const behind = new Group(place);
  const before = new Group({ ...place, parent: holder });
  holder.addChildAt(behind, holder.getChildIndex(thing));
  const show = new Group({ parent: hud });
  attention.hold(show);

  const rays = new Picture('popup_rays', { anchor: 0.5, scale: 0, alpha: 0.9, parent: behind });
  const glow = new Picture('suprise_highlight', { anchor: 0.5, scale: 0, parent: behind });
  const flash = new Picture('suprise_highlight', { anchor: 0.5, scale: 0, alpha: 0, parent: before });
  for (const light of [rays, glow, flash]) light.blendMode = 'add';
  clock.tween(glow, { scale: { x: 2.2, y: 1.8 } }, end / 2, { ease: 'Exponential.Out' });
  clock.tween(flash, { alpha: 1, scale: { x: 1.5, y: 1.4 } }, peak, { ease: 'Cubic.In' });
  const later = (milliseconds: number, run: () => void) => clock.after(milliseconds, () => before.destroyed || run());
  clock.after(peak, () => reveal?.());
  later(peak, () => {
    sounds.play('map_item_construction_completed_audio');
    clock.tween(flash, { alpha: 0 }, 700, { ease: 'Cubic.Out' });
    clock.tween(rays, { rotation: 0.5 }, end - peak);
    clock.tween(rays, { scale: { x: 0.75, y: 0.75 } }, 900, { ease: 'Exponential.Out' });
    playForever('orvias_particles', 10, { anchor: 0.5, scale: 1.9, parent: before });
    if (!thing.destroyed) jump(game, thing);
  });
  for (const { after, scale, ...at } of bursts) {
    later(peak + after, () => playOnce('map_item_construction_completed', new Group({ ...at, scale, parent: before }), { x: 0, y: 0 }));
  }
  for (const light of [behind, before]) clock.tween<Group>(light, { alpha: 0 }, 500, { delay: end - 500 });
  clock.after(end, () => {
    for (const part of [behind, before, show]) part.destroy();
    onEnd?.();
  });
}

/** It stands up with a little leap. */
function jump({ clock }: Game, thing: Container): void {
  const { x, y } = thing.scale;
  thing.scale.set(0.86 * x, 0.86 * y);
  clock.tween(thing, { scale: { x, y } }, 900, { ease: 'Elastic.Out' });
}
