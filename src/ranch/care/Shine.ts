/*
 * Stacks a glow, a shine and endlessly playing particles on one centre, each drawn over the one
 * before; it needs no further calls.
 */
import { Group, type Placement } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import { playForever } from '../../ui/playForever';

/** Light behind the button whose turn it is. */
export class Shine extends Group {
  constructor(place: Placement) {
    super(place);
    const middle = { anchor: 0.5, parent: this };
    new Picture('orvias_glow', middle);
    new Picture('selected_shine', middle);
    playForever('orvias_particles', 20, { ...middle, scale: 0.3 });
  }
}
