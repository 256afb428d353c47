/*
 * Carries one path tile from offer to built: without a record it waits on the placing layer, with
 * one it lies on the paths layer. Building pays, files the record among the global tiles and moves
 * the tile over; removing takes that record out again, and a move writes the new place into it.
 * The tile holds the very object that stands in the global list, so changing it here changes what
 * gets saved.
 */
import type { PointData } from 'pixi.js';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { MapView } from '../../map/MapView';
import { Placeable } from '../../map/Placeable';
import type { PlacedTileRecord } from '../../record';
import { tell } from '../../ui/popUps/tell';
import { grid, tileFootprint } from './pathGrid';

/** What the shop tells of a tile, and what the record keeps of one that lies. */
export type TileKind = Pick<PlacedTileRecord, 'item' | 'name' | 'price' | 'id'>;

/** One tile of a path, or one from the shop that still looks for its place. */
export class PathTile extends Placeable {
  readonly title: string;
  readonly price: number;

  constructor(
    map: MapView,
    readonly tile: TileKind,
    place: PointData,
    private record?: PlacedTileRecord,
  ) {
    const layer = record ? map.layers.paths : map.layers.placing;
    super(map, tile.item, { x: place.x, y: place.y, footprint: tileFootprint, grid, kind: 'paths', layer });
    this.title = tile.name;
    this.price = tile.price;
    // Who lays a path taps each new tile at once to go on from it.
    pressable(this.picture, { isHarmless: true });
  }

  get status(): 'none' | 'built' {
    return this.record ? 'built' : 'none';
  }

  override build(): void {
    const { game, layers, selection } = this.map;
    const { global } = game.config;
    // A second build, or a place that the check refuses, ends here before a coin is spent.
    if (this.record || !this.check()) return;
    const { item, name, price, id } = this.tile;
    const record: PlacedTileRecord = { index: global.build_index, item, name, price, x: this.x, y: this.y, status: 'built', id };
    // The record took its index before this callback raises the counter: with a counter of 12 this
    // tile keeps 12 and the next one gets 13.
    const isPaid = game.purse.pay({ coins: price }, () => {
      global.build_index += 1;
      global.tiles.push(record);
    });
    if (!isPaid) {
      tell(game, global.no_coins_text);
      return;
    }
    // This has to come before the selection is cleared, because deselected lets a tile without a
    // record vanish.
    this.record = record;
    selection.select(null);
    layers.paths.addChild(this);
    game.sounds.play('show_surprise_audio');
    const puff = new Picture('map_tile_puff_animation', { x: this.x + 8, y: this.y - 20, scale: 2, anchor: 0.5, parent: layers.placing });
    puff.play('map_tile_puff_animation', { rate: 20, onEnd: () => puff.destroy() });
    game.challengeManager.did({ building_build: { id, group: 3 } });
  }

  override remove(): void {
    const { game, selection } = this.map;
    const { global } = game.config;
    const { record } = this;
    if (record) {
      this.record = undefined;
      // Compares the objects themselves, so another tile with the same values stays.
      global.tiles = global.tiles.filter((tile) => tile !== record);
      game.saveGameManager.saveGame();
    }
    game.sounds.play('locked_audio');
    // With its record gone, a selected tile vanishes by way of deselected; only one that isn't
    // selected has to be told here.
    if (selection.current === this) selection.select(null);
    else this.vanish();
  }

  override deselected(): void {
    super.deselected();
    if (!this.record) this.vanish();
  }

  protected override settled(): void {
    if (!this.record) return;
    Object.assign(this.record, this.spot);
    this.map.game.saveGameManager.saveGame();
  }
}
