import { decimate } from '../engine/decimate';
import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import type { Picture } from '../engine/Picture';
import { scaled } from '../engine/positions';
import type { Game } from '../Game';
import type { MapView } from '../map/MapView';
import type { Placeable } from '../map/Placeable';
import { addButton } from '../ui/addButton';
import { ask } from '../ui/popUps/ask';
import { offerStep, stepDone, teach } from '../ui/walkthrough/steps';
import { FunHouse } from './FunHouse';
import { PlacedBuilding } from './PlacedBuilding';

/** Where the two buttons stand on the design's 1024 x 576. */
const slots = { left: 462, right: 563, y: 519 };

/** What can be done with the selected thing on the map, at the lower edge of the screen. */
export class BuildingButtons extends Group {
  constructor(
    private readonly game: Game,
    private readonly map: MapView,
  ) {
    super({ visible: false, parent: game.hud });
    const { changed, dragged } = map.selection;
    changed.add((item) => this.turnTo(item));
    dragged.add((item, isInHand) => !isInHand && this.turnTo(item));
    // What can be done with a building site changes when it is finished.
    game.works.ended.addUntilGone(this.refresh, this);
  }

  /** What would lie behind the buttons comes up with the map. */
  private turnTo(item: Placeable | null): void {
    this.show(item);
    if (!item) return;
    const { camera } = this.map;
    const [buttons, picture] = [this.getBounds(), item.picture.getBounds()];
    const [x, y] = [(picture.left + picture.right) / 2, (picture.top + picture.bottom) / 2];
    if (!buttons.containsPoint(x, Math.min(y, buttons.bottom))) return;
    const { centre, scale } = camera;
    void camera.glideTo({ x: centre.x, y: centre.y + (picture.bottom - buttons.top) / scale });
  }

  private refresh(): void {
    const { current } = this.map.selection;
    if (current?.status === 'built') this.show(current);
  }

  private show(item: Placeable | null): void {
    decimate(this.children);
    this.visible = item !== null;
    if (!item) return;
    const building = item instanceof PlacedBuilding ? item : undefined;
    if (item.status === 'none') {
      this.addBuild(item);
      if (!building?.isFirst) this.add('btn_remove', 'right', () => item.remove());
      return;
    }
    this.add('btn_move', 'left', () => this.map.selection.select(null));
    if (item.status === 'in_construction') return;
    if (item instanceof FunHouse) this.addEntrance(item);
    else if (item.sale) this.add('btn_sell', 'right', () => this.askToSell(item));
  }

  private addBuild(item: Placeable): void {
    // On taken ground it does nothing, but still keeps the finger from what lies behind it.
    const button = this.add('btn_build', 'left', () => item.isFree && item.build());
    // Until it is paid or given back, nothing comes between.
    this.game.attention.hold(button);
    if (!item.isFree) {
      button.alpha = 0.5;
      stepDone(this.game, 'click_on_btn_build');
    } else if (item instanceof PlacedBuilding && item.isFirst) this.pointAt(button);
  }

  /** A new player may move her first building about for as long as she likes; this button waits for her wherever it can stand. */
  private pointAt(button: Picture): void {
    const { game } = this;
    button.play('btn_build_animation', { rate: 20, loop: true });
    teach(game, 'click_on_btn_build', button, { angle: 'right', lasts: true, movesMap: true });
    pressable(button).onTap.addOnce(() => stepDone(game, 'click_on_btn_build'));
  }

  private addEntrance(funHouse: FunHouse): void {
    const button = this.add('btn_enter_funhouse', 'right', () => funHouse.enter());
    offerStep(this.game, 'funhouse_building', button, { angle: 'up' });
  }

  private add(picture: string, slot: 'left' | 'right', onTap: () => void): Picture {
    const place = scaled(this.game, slots[slot], slots.y);
    return addButton(this.game, picture, { ...place, parent: this, onTap });
  }

  /** Yes sells what was asked about, whatever is selected by then. */
  private askToSell(item: Placeable): void {
    const { game } = this;
    // Its butterflies may have been taken since it was selected.
    const { question, goods } = item.sale!;
    ask(game, question, () => {
      const { x, y } = game.input.active;
      game.purse.earn(goods, { from: { x, y }, change: () => item.remove() });
    });
  }
}
