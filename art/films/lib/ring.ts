import { palette } from '../../kit/palette';
import { fill, line } from '../../scenes/lib/brush';
import { shaped, solid } from '../../scenes/lib/shading';

/** The ring of those who want the valley: a small pyramid of pale stone. The finger runs upwards through (0, 14). */
export const pyramidRing = (): string =>
  line('M-24 14Q0 26 24 14', palette.goldDark, 11) +
  line('M-24 12Q0 24 24 12', palette.goldLight, 4) +
  solid(shaped('M0 -34L30 10H-30Z', '#f3e6c4', 0.3)) +
  fill('M0 -34L8 10H30Z', '#a8977a', 0.75) +
  line('M-20 -4H20M-10 -19H10', '#8a7860', 1.6, 0.7);
