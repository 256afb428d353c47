import type { PointData } from 'pixi.js';
import { Group } from '../engine/Group';
import { Signal } from '../engine/Signal';
import type { MapView } from '../map/MapView';
import { row, type UpgradeName } from '../record';
import { isLandmark, landmarkNumbers } from '../record/UpgradeSite';
import { Home } from './home/Home';
import { homePlace } from './home/homePlace';
import { atDock } from './landmarks/arrivals';
import { FlowerShop } from './landmarks/FlowerShop';
import { Landmark } from './landmarks/Landmark';
import { RanchDoor } from './landmarks/RanchDoor';
import { ranchPlace } from './landmarks/RanchPicture';
import { openUpgrade } from './openUpgrade';

/** From where both the lake and the airport are seen, and the airport alone. */
const lookouts = { both: { x: 2700, y: 0 }, airport: { x: 3300, y: 0 } };
/** So much of the map lies between the ship that comes in and the end of the runway. */
const betweenThem = 1750;
const glide = 2500;
/** A ship or a plane has come in. */
const landing = 6000;
/** Longer than the news that greet the player take to come: those have their turn first. */
const settling = 1500;

/** What stands in every valley from the beginning, and grows with the story. */
export class SpecialBuildings {
  /** The player has taken the butterflies of one of them. */
  readonly collected = new Signal();
  readonly home: Home;
  private readonly lakeDock: Landmark;
  private readonly airport: Landmark;

  constructor(private readonly map: MapView) {
    const { config } = map.game;
    this.lakeDock = new Landmark(map, 'lakeDock');
    this.airport = new Landmark(map, 'airport');
    this.home = new Home(map);
    const shops = Object.values(config.global.extra_buildings).map((shop) => new FlowerShop(map, shop));
    new RanchDoor(map);
    for (const { collected } of [this.home, this.lakeDock, this.airport, ...shops]) collected.add(() => this.collected.dispatch());
    for (const landmark of [this.lakeDock, this.airport]) landmark.collected.add(() => this.awaitVisitors(landmark));
    this.awaitVisitors();
  }

  /** A plane comes as soon as the player is free to look, and takes her view with it. */
  get isPlaneDue(): boolean {
    return this.airport.isExpecting;
  }

  /** Shows one of them, and what its next upgrade needs. */
  open(name: UpgradeName): void {
    const { camera, game } = this.map;
    camera.show(this.placeOf(name));
    openUpgrade(game, name);
  }

  placeOf(name: UpgradeName): PointData {
    if (name === 'home') return homePlace;
    return isLandmark(name) ? row(this.map.game.config.global.special_buildings, landmarkNumbers[name]) : ranchPlace;
  }

  /** Ship and plane come once the player is free to look. Who has just taken the butterflies of a new landmark waits for them. */
  private awaitVisitors(landmark?: Landmark): void {
    const { attention, clock } = this.map.game;
    clock.after(landmark ? 0 : settling, () => attention.ask(() => void this.receiveVisitors(landmark)));
  }

  /** A ship sails in by the way, but for the first one; for a plane the player's view goes there, unless she has the airport before her. */
  private async receiveVisitors(landmark?: Landmark): Promise<void> {
    const { airport, lakeDock, map } = this;
    const { attention, clock, hud, input } = map.game;
    const isNew = airport.isExpecting || lakeDock.isExpecting;
    const arrival = new Group({ parent: hud });
    if (isNew) attention.hold(arrival);
    if (landmark === lakeDock && lakeDock.isExpecting) await map.camera.bringIntoView(atDock);
    else if (airport.isExpecting && !landmark) {
      const lock = 'ship and plane arrive';
      input.lock(lock);
      if (lakeDock.isExpecting) map.camera.zoomOutFor(betweenThem);
      await map.camera.glideTo(lakeDock.isExpecting ? lookouts.both : lookouts.airport, glide, 'Linear');
      input.unlock(lock);
    }
    lakeDock.receive();
    airport.receive();
    clock.after(landing, () => arrival.destroy());
  }
}
