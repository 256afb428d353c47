/*
 * Shows a thicket's price with a button that calls onClear, while a dark copy of the bush pulses
 * beneath. The price follows the purse, and whether she can pay is left to the callback.
 */
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Bush } from '../../map/Bush';
import type { MapView } from '../../map/MapView';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';

const shade = 0x3b5c1e;
const middle = { x: 126, y: 116 };

/** Stands on a thicket that can be cleared and tells what that costs. */
export class ClearingPanel extends Picture {
  private readonly shroud: Picture;

  constructor(map: MapView, bush: Bush, onClear: () => void) {
    const { camera, game, layers } = map;
    super('map_lock_popup', { x: bush.x + middle.x + 1, y: bush.y + middle.y - 9, parent: layers.marks });
    // The position now names this point of the panel, hence the middle added above: a bush at 400,
    // 300 puts it at 527, 407.
    this.pivot.copyFrom(middle);
    map.marks.add(this);
    this.shroud = new Picture(bush.texture, { x: bush.x, y: bush.y, tint: shade, alpha: 0 });
    layers.marks.addChildAt(this.shroud, 0);
    game.clock.tween(this.shroud, { alpha: 0.7 }, 1000, { yoyo: true, repeat: Number.POSITIVE_INFINITY });
    game.sounds.play('popup_daily_challenge_card_popin');

    const { config, purse } = game;
    const price = () => `${config.maps}/${config.global.map_locks_cost}`;
    const written = { fill: Color.ORVIA_BLACK, anchor: 0.5, parent: this };
    new Label('Requirements', { ...written, x: 126, y: 62, size: 26 }).fitInto(200);
    new Picture('map_build_icon_map', { x: 92, y: 115, anchor: 0.5, parent: this });
    const cost = new Label(price(), { ...written, x: 165, y: 115, size: 30 });
    purse.changed.addUntilGone(() => {
      cost.text = price();
    }, this);
    addButton(game, 'map_build_btn_unlock', { x: 126, y: 184, priority: 102, label: 'unlock', parent: this, onTap: onClear });
    // Above the bush's priority of 1, so taps on the panel stay with it, and below the button's
    // 102, so the button still gets its own.
    pressable(this, { priority: 101 });

    void camera.bringIntoView(bush.middle, 600);
  }

  override destroy(): void {
    // A second call would destroy the shroud twice. The shroud isn't a child of the panel and has
    // to be removed separately.
    if (this.destroyed) return;
    this.shroud.destroy();
    super.destroy();
  }
}
