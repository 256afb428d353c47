/*
 * Draws an arched bridge across a stream as one string of SVG and enters it under the key of its
 * shop item, with the size and footprint of its picture.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { archedBridge } from '../lib/archedBridge';
import { colours } from '../lib/colour';
import { reeds } from '../lib/enclosure';
import { lawn, weeds } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import type { Plot } from '../lib/projection';
import { laid } from '../lib/props';
import { stream } from '../lib/stream';

const lacquer = mix(palette.ruby, palette.wood, 0.12);

function bridge({ w, d }: Plot): string {
  // Later pieces cover earlier ones, so the stream must come before the bridge. Its water fills a
  // from 24 to 66, which puts the lotus at 46 well inside it.
  return [
    lawn({ a: 0, b: 0, w, d }),
    stream({ a: 24, b: 3, w: 42, d: d - 6 }, 4),
    archedBridge({ a: 5, b: 33 }, { along: 'a', length: 82, width: 25, rise: 19, railing: 17, colour: lacquer }),
    laid({ a: 46, b: d - 18 }, 'lotus', 13),
    reeds({ a: 23, b: d - 18 }, 15, 4),
    weeds({ a: 68, b: d - 20 }, { a: 72, b: d - 8 }, 6, 10, colours.white),
  ].join('');
}

export const bridges: Record<string, MapPicture> = {
  map_shop_group2_item20: mapPicture({ width: 200, height: 130, footprint: [-92, 10, 0, 61, 92, 10, 0, -41] }, bridge),
};
