/*
 * Starts two silent endless loops, a close and a distant one, for each waterfall that lies on the
 * map, and sets their volumes anew at every update. The loops go on, even when they can't be
 * heard, until end stops them.
 */
import type { PointData } from 'pixi.js';
import type { Sound } from '../../engine/Sounds';
import type { MapView } from '../map/MapView';
import { waterfallVolume } from './waterfallVolume';

/** Where they are heard from. */
const places: readonly PointData[] = [
  { x: 3219, y: 120 },
  { x: 4300, y: -200 },
];

/** The roar of the valley's waterfalls, which swells as the view comes near. */
export class Waterfalls {
  private readonly sounds: { place: PointData; close?: Sound; distant?: Sound }[];

  constructor(private readonly map: MapView) {
    const start = (key: string) => map.game.sounds.play(key, { loop: true, volume: 0 });
    // On a map 4300 wide the second place is left out, since its x must be smaller than the width,
    // and its loops never start.
    this.sounds = places
      .filter(({ x }) => x < map.size.width)
      .map((place) => ({ place, distant: start('waterfall_distant'), close: start('waterfall_close') }));
  }

  update(): void {
    const { camera, game } = this.map;
    const { scale } = camera;
    const isHeard = game.sounds.wantsEffects();
    const centre = camera.centre;
    for (const { place, close, distant } of this.sounds) {
      // Measured as it appears on the screen: 500 units of the map count as 400 at a scale of 0.8.
      const distance = scale * Math.hypot(place.x - centre.x, place.y - centre.y);
      const volume = isHeard ? waterfallVolume(distance, scale) : { close: 0, distant: 0 };
      if (close) close.volume = volume.close;
      if (distant) distant.volume = volume.distant;
    }
  }

  end(): void {
    for (const { close, distant } of this.sounds) {
      close?.stop();
      distant?.stop();
    }
  }
}
