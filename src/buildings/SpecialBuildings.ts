import { Signal } from '../engine/Signal';
import type { UpgradeName } from '../record';
import type { MapView } from '../valley/map/MapView';
import { Home } from './home/Home';
import { homePlace } from './home/HomePicture';
import { FlowerShop } from './landmarks/FlowerShop';
import { openUpgrade } from './openUpgrade';

/** What stands in every valley from the beginning, and grows with the story. */
export class SpecialBuildings {
  /** The player has taken the butterflies of one of them. */
  readonly collected = new Signal();
  readonly home: Home;

  constructor(private readonly map: MapView) {
    this.home = new Home(map);
    const shops = Object.values(map.game.config.global.extra_buildings).map((shop) => new FlowerShop(map, shop));
    for (const { collected } of [this.home, ...shops]) collected.add(() => this.collected.dispatch());
  }

  /** Shows one of them, and what its next upgrade needs. */
  open(name: UpgradeName): void {
    const { camera, game } = this.map;
    camera.show(homePlace, camera.scale);
    openUpgrade(game, name);
  }
}
