import type { PointData } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import { moved } from '../../map/footprint';
import type { MapView } from '../../map/MapView';
import type { Placeable } from '../../map/Placeable';
import { PathTile, type TileKind } from './PathTile';
import { dropPoint, freeCell, neighbours, tileFootprint } from './pathGrid';

const groundOf = (place: PointData) => ({ footprint: moved(tileFootprint, place) });

/** The paths of the valley. A tile that is tapped offers to go on in all four directions. */
export class Paths {
  private offers?: Group;

  constructor(private readonly map: MapView) {
    for (const tile of map.game.config.global.tiles) new PathTile(map, tile, tile, tile);
    map.selection.changed.add((now) => this.showNeighbours(now));
    map.selection.dragged.add((item, isInHand) => this.showNeighbours(isInHand ? null : item));
  }

  /** Where a tile from the shop comes down when this point is in the middle of the screen. */
  placeAt(point: PointData): PointData {
    const start = dropPoint(point, this.map.camera.scale);
    // Under a building it could not be reached any more.
    return freeCell(start, (cell) => this.isFree(cell) && this.map.isFree('buildings', groundOf(cell)));
  }

  private isFree(place: PointData): boolean {
    return this.map.isFree('paths', groundOf(place));
  }

  /** Puts a tile from the shop on the map. The player pays when she builds it. */
  offer(tile: TileKind, place: PointData): void {
    const item = new PathTile(this.map, tile, place);
    item.check();
    this.map.selection.select(item);
  }

  private showNeighbours(item: Placeable | null): void {
    this.offers?.destroy();
    this.offers = undefined;
    if (!(item instanceof PathTile) || item.status === 'none') return;
    const { layers } = this.map;
    this.offers = new Group({ parent: layers.placing });
    new Picture('tile_selected', { x: item.x, y: item.y, anchor: 0.5, parent: this.offers });
    neighbours(item).forEach((place, at) => {
      if (!this.isFree(place)) return;
      const look = { ...place, anchor: 0.5, parent: this.offers };
      const ghost = new Picture(item.tile.item, { ...look, alpha: 0.4 });
      new Picture(`neighbor_arrow${at + 1}`, look);
      this.map.onTap(ghost, () => this.lay(item.tile, place), { priority: 102 });
    });
  }

  private lay(tile: TileKind, place: PointData): void {
    this.map.selection.select(null);
    const next = new PathTile(this.map, tile, place);
    next.build();
    if (next.status === 'none') next.destroy();
  }
}
