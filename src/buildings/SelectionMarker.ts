import { Rectangle } from 'pixi.js';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { MapView } from '../map/MapView';
import type { Placeable } from '../map/Placeable';
import { Color } from '../ui/enums';
import { playForever } from '../ui/playForever';

/** From a path tile to the four beside it, in the order of their arrows' pictures. A tile that looks for its place moves by them. */
const neighbours = [
  [-39, -27],
  [39, -27],
  [39, 27],
  [-39, 27],
];

/** Shows what is selected on the map: its name above, and light or arrows on the ground. */
export class SelectionMarker {
  private readonly label: Group;
  private readonly name: Label;
  private readonly glow: Picture;
  private readonly arrows: Group;

  constructor(
    private readonly game: Game,
    private readonly map: MapView,
  ) {
    const { layers, selection } = map;
    this.label = new Group({ visible: false, parent: layers.placing });
    new Picture('name_frame', { anchor: 0.5, parent: this.label });
    this.name = new Label('', { size: 22, fill: Color.ORVIA_CREAM, anchor: 0.5, parent: this.label });
    map.marks.add(this.label);
    this.glow = playForever('building_selection', 6, { anchor: 0.5, visible: false, parent: layers.bushland });
    this.arrows = new Group({ visible: false, parent: layers.placing });
    for (const [at, [x, y]] of neighbours.entries()) {
      const arrow = new Picture(`neighbor_arrow${at + 1}`, { x, y, anchor: 0.5, parent: this.arrows });
      // Small as it is, all the ground on its side belongs to it: a tap beside it would throw the tile away.
      const move = () => map.selection.current?.step(Math.sign(x), Math.sign(y));
      map.onTap(arrow, move, { priority: 103, exact: false }).area = new Rectangle(x > 0 ? -20 : -70, y > 0 ? -14 : -48, 90, 62);
    }

    selection.changed.add((item) => {
      if (item) this.game.sounds.play('popup_daily_challenge_card_popin');
      this.mark(item);
    });
    selection.dragged.add((item, isInHand) => this.mark(isInHand ? null : item));
  }

  private mark(item: Placeable | null): void {
    const isPath = item?.kind === 'paths';
    this.glow.visible = Boolean(item) && !isPath;
    this.arrows.visible = isPath && item?.status === 'none';
    this.label.visible = item?.labelY !== undefined && (isPath || item.status === 'built');
    if (!item) return;
    const { x, y, depth, glowScale, labelY = 0 } = item;
    this.name.text = item.title;
    this.name.fitInto(220, 30);
    this.label.position.set(x, y + labelY);
    this.arrows.position.set(x, y);
    this.glow.position.set(x, y + 18 + (depth || 18));
    this.glow.scale.set(glowScale);
    this.map.marks.arrange();
  }
}
