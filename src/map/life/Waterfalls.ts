import type { PointData } from 'pixi.js';
import type { Sound } from '../../engine/Sounds';
import type { MapView } from '../MapView';
import { waterfallVolume } from './waterfallVolume';

/** Where they are heard from. */
const places: readonly PointData[] = [
  { x: 3219, y: 120 },
  { x: 4300, y: -200 },
];

const parts = ['close', 'distant'] as const;
type Waterfall = { place: PointData } & { [Part in (typeof parts)[number]]?: Sound };

/** The roar of the valley's waterfalls, which swells as the view comes near. It ends with the screen, as all effects do. */
export class Waterfalls {
  private readonly waterfalls: Waterfall[];

  constructor(private readonly map: MapView) {
    this.waterfalls = places.filter(({ x }) => x < map.size.width).map((place) => ({ place }));
  }

  update(): void {
    const { camera, game } = this.map;
    const { centre, scale } = camera;
    const isHeard = game.sounds.wantsEffects();
    for (const waterfall of this.waterfalls) {
      const distance = scale * Math.hypot(waterfall.place.x - centre.x, waterfall.place.y - centre.y);
      const volume = isHeard ? waterfallVolume(distance, scale) : { close: 0, distant: 0 };
      for (const part of parts) {
        // Who switches the effects on while she is here hears them, too.
        waterfall[part] ??= game.sounds.play(`waterfall_${part}`, { loop: true, volume: 0 });
        if (waterfall[part]) waterfall[part].volume = volume[part];
      }
    }
  }
}
