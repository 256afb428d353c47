import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { none } from '../../record/none';
import { type LayoutTable, placedPart } from '../SceneLayout';

/** Where names stand, from the middle of the screen. */
const slots = [-401, -214, 214, 401];
const aboveEdge = 22;
const slotSize = { width: 172, height: 38 };

const dimmed = 0.4;

/** The strip below the scene that names what is to be found. */
export class GuiBottomSets {
  private readonly popup_group: Group;
  /** The names on the bar, by their place in the list. */
  private readonly gui_items = new Map<number, Label>();
  private readonly fading = new Set<Label>();
  private gui_clue_item?: Picture;

  constructor(
    private readonly game: Game,
    private readonly names: readonly string[],
  ) {
    const parent = new Group({ x: game.game_width / 2, y: game.game_height, parent: game.hud });
    this.popup_group = parent;
    const skin = game.cache.table<LayoutTable>('gui_bottom');
    if (placedPart(skin, 'gui_bottom')) {
      // It takes presses, so that a tap on a name is no wrong tap in the picture behind it.
      pressable(new Picture('gui_bottom_bg', { anchor: { x: 0.5, y: 1 }, parent }));
    }
    if (game.config.global.temp_clue_item_index !== none) {
      const y = 17 - aboveEdge - game.config.global.game_font_y;
      this.gui_clue_item = new Picture('gui_clue_item_bg', { x: slots[0], y, anchor: 0.5, parent });
    }
    for (const [slot, x] of slots.entries()) {
      if (names[slot] && placedPart(skin, `item${slot}`)) this.write(slot, x);
    }
  }

  /** The name of a found object makes room for the next one. */
  showNextItem(found: number, next: number): void {
    const x = this.gui_items.get(found)?.x;
    this.hideItem(found);
    if (x === undefined) return;
    const text = this.write(next, x);
    text.alpha = 0;
    this.fade(text, 1, 400);
  }

  hideItem(found: number): void {
    const { global } = this.game.config;
    this.gui_items.get(found)?.destroy();
    this.gui_items.delete(found);
    if (found !== 0 || global.temp_clue_item_index === none) return;
    global.temp_clue_item_index = none;
    this.gui_clue_item?.destroy();
  }

  getItemLocation(place: number): Label | undefined {
    return this.gui_items.get(place);
  }

  /** Names whose object lies outside the view fade; one that is fading already is left alone. */
  dim(isInView: (place: number) => boolean): void {
    for (const [place, text] of this.gui_items) {
      const alpha = isInView(place) ? 1 : dimmed;
      if (text.alpha !== alpha && !this.fading.has(text)) this.fade(text, alpha, 100);
    }
  }

  hideGroup(hide = true): void {
    this.popup_group.visible = !hide;
  }

  clearObject(): void {
    this.popup_group.destroy();
  }

  private write(place: number, x: number): Label {
    const name = this.names[place];
    const scale = name.length > 10 && name.includes(' ') ? 0.8 : 1;
    const look = { size: 30, wrap: 204, lineHeight: 28, anchor: 0.5, scale };
    const text = new Label(name, { ...look, x, y: -aboveEdge, parent: this.popup_group });
    if (text.width > slotSize.width || text.height > slotSize.height) text.fitInto(slotSize.width, slotSize.height);
    this.gui_items.set(place, text);
    return text;
  }

  private fade(text: Label, alpha: number, milliseconds: number): void {
    this.fading.add(text);
    this.game.clock.tween(text, { alpha }, milliseconds, { onEnd: () => this.fading.delete(text) });
  }
}
