/*
 * Draws one marble column from the ground up, layering round discs and drums with a flat shaft
 * that a gradient makes look round. Foot, shaft, head and slab are all measured from the same spot
 * and height.
 */
import { mix } from '../../kit/colour';
import { across } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { colours, shaded, sunlit } from './colour';
import { type Spot, toPicture } from './projection';
import { disc, drum } from './round';

export const marble = mix(colours.white, palette.paperEdge, 0.16);

/** A fluted column of marble with its foot and head. */
export function column(spot: Spot, height: number): string {
  const { x, y } = toPicture(spot);
  const shaft = across(sunlit(marble, 0.4), marble, shaded(marble, 0.12), shaded(marble, 0.42));
  const flutes = [-2.2, -0.2, 1.8].map((at) => `M${x + at} ${y - 5}V${y - height + 6}`).join('');
  // The gradient's definition must be in the output for the fill to work. At height 40 the shaft
  // ends at 36, inside the head that starts at 35, so no gap shows.
  return `${disc({ a: spot.a + 3, b: spot.b, radius: 4, base: spot.h }, palette.night, 'opacity="0.2"')}${drum({ ...spot, radius: 3.7, base: spot.h }, 3, marble)}${shaft.def}<path d="M${x - 4} ${y - 2}L${x - 3.3} ${y - height + 4}h6.6L${x + 4} ${y - 2}q-4 2.4 -8 0z" fill="${shaft.fill}"/><path d="${flutes}" stroke="${shaded(marble, 0.4)}" stroke-width="0.8" opacity="0.6"/>${drum({ ...spot, radius: 3.8, base: (spot.h ?? 0) + height - 5 }, 2.4, marble)}<path d="M${x - 6} ${y - height}h12v3h-12z" fill="${sunlit(marble, 0.3)}"/>`;
}
