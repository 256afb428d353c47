/*
 * Builds a friend's valley from the snapshot in game.friendMap and keeps its map and its life
 * moving. The way home leads through the balloon: the overlay makes it rise, and its visit goes to
 * map_build.
 */
import { GameState } from '../../GameState';
import { go } from '../../loading/go';
import { Balloon } from '../../map/life/Balloon';
import { Life } from '../../map/life/Life';
import { MapView } from '../../map/MapView';
import { addOverlay } from './addOverlay';
import { drawValley } from './drawValley';
import { seenValley } from './seenValley';

/** The valley of a friend: to be looked at, and to leave presents in. */
export class FriendValley extends GameState {
  private map!: MapView;
  private life?: Life;

  override create(): void {
    const { game } = this;
    const { config } = game;
    // Whoever opens this state must have set friendMap before; it isn't checked here.
    const friend = game.friendMap!;
    game.isVisitingNeighbor = true;
    // The width comes from the friend's valley, the height from the visitor's own record.
    const valley = seenValley(friend, config.global);
    this.map = new MapView(game, { width: valley.width, height: config.global.map_height });
    this.life = new Life(this.map, { isHeard: false });
    drawValley(this.map, valley);
    const balloon = new Balloon(this.map, { hasGifts: () => false, visit: () => go(game, 'map_build'), farewell: 1500 });
    balloon.land({ haste: true });
    addOverlay(game, friend, () => balloon.rise());
  }

  override update(): void {
    this.map.update();
    this.life?.update();
  }
}
