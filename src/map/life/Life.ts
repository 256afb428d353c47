/*
 * Fills the map's layers with moving things once, then drives some of them from `update`. Water,
 * fisherman, birds and ghosts are added and not kept; fog, clouds, rain and waterfalls are held
 * because they need a call for each step.
 */
import type { MapView } from '../MapView';
import { Clouds } from '../sky/Clouds';
import { Fog } from '../sky/Fog';
import { Rain } from '../sky/Rain';
import { wind } from '../sky/Wind';
import { addBirds } from './birds';
import { addFisherman } from './fisherman';
import { addGhosts } from './ghosts';
import { Waterfalls } from './Waterfalls';
import { addWater } from './water';

/** Before the valley was widened it ended here. */
const formerWidth = 4000;

/** All that moves in a valley by itself: water, people, birds and clouds. */
export class Life {
  private readonly clouds: Clouds;
  private readonly fog: Fog;
  private readonly rain?: Rain;
  private readonly waterfalls?: Waterfalls;

  constructor(
    private readonly map: MapView,
    { isHeard }: { isHeard: boolean },
  ) {
    const { camera, game, layers, size } = map;
    addWater(layers.ground, size.width > formerWidth);
    addFisherman(game, layers.ground);
    addBirds(game, layers.sky, size);
    addGhosts(game, layers.sky, size);
    this.fog = new Fog(game, camera);
    // Decided once: if the intensity is 0 here, this Life never has rain.
    if (game.rainIntensity > 0) this.rain = new Rain(game);
    // The clouds hang in the world and not in a layer of the map, so moving the map's root doesn't
    // carry them along.
    this.clouds = game.world.addChild(new Clouds(camera, { x: game.game_width / 2, y: game.game_height / 2 }));
    if (isHeard) this.waterfalls = new Waterfalls(map);
  }

  update(): void {
    const { passed } = this.map.game.clock;
    // The wind is shared by the whole module and moves on before the clouds, by the same time.
    wind.update(passed);
    this.clouds.update(passed);
    this.fog.update();
    this.rain?.update(passed);
    this.waterfalls?.update();
  }
}
