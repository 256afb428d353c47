import type { PointData } from 'pixi.js';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { moved } from '../map/footprint';
import type { MapView } from '../map/MapView';
import { Placeable } from '../map/Placeable';
import type { PlacedBuildingRecord, PlacedTileRecord } from '../record';
import { BuildingButtons } from './BuildingButtons';
import { isFirstFountain, isFunHouse, rowOf, tabOf } from './catalogue';
import { besidePath, dropPoint, freePlace, hides, signHides, signsOverlap } from './dropPoint';
import { FunHouse } from './FunHouse';
import { type Choice, PlacedBuilding, signOver } from './PlacedBuilding';
import { noteFirstBuilding, placedBuildings } from './placed';
import { SelectionMarker } from './SelectionMarker';
import { BuildingShop, type ShopGoal } from './shop/BuildingShop';
import { flyToMap, type Seen } from './shop/flyToMap';

/** How long a new building asks to be dragged before it says whether it can stay. */
const reading = 1500;

/** How much of the screen's lower edge its buttons cover. */
const buttons = 120;

/** The tiles of the shop are laid by others. */
interface PathsFromShop {
  /** The place of a tile that comes down near this point. */
  placeAt(point: PointData): PointData;
  offer(tile: Pick<PlacedTileRecord, 'item' | 'name' | 'price' | 'id'>, place: PointData): void;
}

/** All buildings from the shop on the player's map, and what she does with them. */
export class PlacedBuildings {
  /** The player has taken the butterflies of a building. */
  readonly collected = new Signal<[PlacedBuilding]>();
  private readonly views = new Set<PlacedBuilding>();

  constructor(
    private readonly game: Game,
    private readonly map: MapView,
    private readonly paths: PathsFromShop,
  ) {
    const { global } = game.config;
    if (global.first_butterflies && !global.first_building_builded) noteFirstBuilding(global);
    for (const building of placedBuildings(global)) this.restore(building);
    new BuildingButtons(game, map);
    new SelectionMarker(game, map);
    map.selection.changed.add(this.onSelect, this);
    map.selection.dragged.add((item, isInHand) => item instanceof PlacedBuilding && item.advise(isInHand));
    game.works.ended.addUntilGone((_work, how) => this.refresh(how), map.root);
  }

  /** Opens the building shop, and puts down on the map what is taken there. */
  openShop(goal?: ShopGoal): void {
    this.map.selection.select(null);
    new BuildingShop(this.game, { goal, onTaken: (choice, seen) => this.bring(choice, seen) });
  }

  private bring({ tab, item }: Choice, seen: Seen): void {
    const { game, map, paths } = this;
    const { id, name, price, source } = item;
    const inView = dropPoint(map.camera.centre);
    if (tab === 3) {
      const place = paths.placeAt(inView);
      void map.camera.glideTo(place);
      flyToMap(game, map.camera, seen, place, source, () => paths.offer({ id, name, price, item: source }, place));
      return;
    }
    const hasPlace = isFunHouse(item) || isFirstFountain(game.config.global, item);
    const isFree = (spot: PointData) =>
      map.isFree('buildings', { footprint: moved(item.selection ?? [], spot), centre: { x: spot.x, y: spot.y + (item.sorty ?? 0) } });
    const standing = map.layers.buildings.children.filter((node) => node instanceof Placeable);
    const lowest = map.size.height - buttons / map.camera.scale - game.cache.picture(source).height / 2;
    const isClear = (spot: PointData) => {
      const own = signOver(item, spot);
      if (spot.y > lowest) return false;
      return !standing.some((other) => {
        const sign = other instanceof PlacedBuilding ? other.sign : undefined;
        return hides(other, spot) || signHides(own, other) || (sign && signsOverlap(sign, own));
      });
    };
    const place = freePlace(hasPlace ? besidePath : inView, isFree, isClear);
    void map.camera.glideTo(place);
    flyToMap(game, map.camera, seen, place, source, () => {
      const building = this.make({ tab, item }, place);
      building.check();
      map.selection.select(building);
      game.clock.after(reading, () => building.advise(false));
    });
  }

  /** Wherever a save says that it stands, the player can reach it. One whose row the shop no longer has can't be drawn. */
  private restore(building: PlacedBuildingRecord): void {
    const item = rowOf(this.game.config.global, building);
    if (!item) return;
    const { width, height } = this.map.size;
    building.x = Math.min(Math.max(building.x, 0), width);
    building.y = Math.min(Math.max(building.y, 0), height);
    const view = this.make({ tab: tabOf(building), item }, building, building);
    if (building.wait_butterflies_to_receive) view.celebrate(() => this.collected.dispatch(view));
  }

  private make(choice: Choice, place: PointData, record?: PlacedBuildingRecord): PlacedBuilding {
    const building = new (isFunHouse(choice.item) ? FunHouse : PlacedBuilding)(this.map, choice, place, record);
    building.show();
    this.views.add(building);
    building.once('destroyed', () => this.views.delete(building));
    return building;
  }

  /** Shows the buildings that have been finished. */
  private refresh(how: 'regular' | 'speed_up'): void {
    for (const building of this.views) {
      if (!building.isOutdated) continue;
      building.logEnd(how);
      building.unveil(() => this.collected.dispatch(building));
    }
  }

  private onSelect(now: Placeable | null, before: Placeable | null): void {
    if (!(before instanceof PlacedBuilding) || before.status !== 'none' || before.destroyed) return;
    // Nobody loses her first building by a tap beside it: only another one from the shop takes its place.
    if (before.isFirst && now?.status !== 'none') {
      this.map.selection.select(before);
      before.advise(false);
    } else before.remove();
  }
}
