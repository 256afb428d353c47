import type { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import { playForever } from '../../ui/playForever';

const rate = 10;
/** Water is drawn small. */
const scale = 3.3;

/** What flows and floats in the valley; its eastern part has a waterfall of its own. */
export function addWater(parent: Group, isWide: boolean): void {
  playForever('animation_map_vodopad', rate, { x: 2919, y: 320, anchor: 0.5, scale, parent });
  if (isWide) playForever('animation_map_nova_voda', rate, { x: 4000, scale, parent });
  playForever('animation_map_voda', rate, { x: 1995, y: 310, anchor: 0.5, scale, parent });
  playForever('animation_map_brod', rate, { x: 2201, y: 360, anchor: 0.5, parent });
  new Picture('animation_map_most', { x: 2977, y: 314, anchor: 0.5, parent });
}
