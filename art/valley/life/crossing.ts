import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import type { Picture } from '../../kit/svg';
import { archedBridge } from '../lib/archedBridge';
import { colours } from '../lib/colour';
import { painted } from '../lib/picture';

const size = { width: 190, height: 110 };

/** The bridge over the stream below the small waterfall. Its ends rest on both banks of the painted map. */
export const crossing: Picture = {
  ...size,
  body: painted(
    `<g transform="translate(122 24)">${archedBridge(
      { a: 0, b: 0 },
      { along: 'b', length: 92, width: 25, rise: 15, railing: 13, colour: mix(palette.woodLight, colours.sand, 0.15) },
    )}</g>`,
    size,
  ),
};
