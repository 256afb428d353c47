/*
 * Paints an open basket from back to front: lid, quilted lining, scarves, wickerwork, then the
 * silks and the label that hang over its front. Nearly all of it is measured from the rim, which
 * divides the area into lid and basket. One random sequence serves the scarves first and the folds
 * of the two drapes after them, so that order fixes how they look.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { wicker } from '../../lib/furniture';
import { metal } from '../../lib/metal';
import { blend, solid } from '../../lib/shading';

/** The basket in which an opera travels, open, with silk over its edge. Things look out of it at y + 44 % of the height. */
export function hamper({ x, y, width, height }: Area): string {
  const [rim, right] = [y + height * 0.44, x + width];
  const chance = random(6);
  const lining = '#b0486a';
  const cane = '#c99a62';
  const lid = pen`M${x + 6} ${rim}L${x + 22} ${y + 4}Q${x + width / 2} ${y - 6} ${right - 6} ${y + 4}L${right - 4} ${rim}Z`;
  const quilt = times(
    7,
    (index) =>
      pen`M${x + 14 + (index * width) / 7} ${rim}L${x + 44 + (index * width) / 7} ${y + 4}M${x + 44 + (index * width) / 7} ${rim}L${x + 14 + (index * width) / 7} ${y + 4}`,
  );
  // The hem is cut unevenly, at 1, 0.8, 1.12 and 0.84 of long, so the silk reaches a little lower
  // than asked: 26 becomes about 29 below the rim.
  const drape = (from: number, wide: number, long: number, colour: string) => {
    const path = pen`M${from} ${rim - 9}Q${from + wide / 2} ${rim - 22} ${from + wide} ${rim - 8}L${from + wide - 4} ${rim + long}L${from + wide * 0.66} ${rim + long * 0.8}L${from + wide * 0.4} ${rim + long * 1.12}L${from + 3} ${rim + long * 0.84}Z`;
    // Each fold ends straight below its start; only its middle sways, by the random pull of up to
    // 4.
    const folds = times(
      5,
      (index) => pen`M${from + (index + 0.6) * (wide / 5)} ${rim - 12}q${chance.between(-4, 4)} ${long * 0.5} 0 ${long}`,
    );
    return solid(
      blend(path, lighter(colour, 0.25), darker(colour, 0.15)) +
        line(folds, darker(colour, 0.45), 2, 0.5) +
        line(folds, lighter(colour, 0.5), 0.8, 0.5),
    );
  };
  // Nine scarves are spread evenly from 20 inside the left edge to 20 inside the right. They are
  // centred just above the rim, and the wicker, painted later, hides their lower part.
  const scarves = times(9, (index) => dab(x + 20 + (index * (width - 40)) / 8, rim - 2, 46, chance.between(-0.5, 0.5), 0.34));
  return (
    solid(fill(lid, cane)) +
    blend(
      pen`M${x + 14} ${rim}L${x + 28} ${y + 11}Q${x + width / 2} ${y + 2} ${right - 13} ${y + 11}L${right - 12} ${rim}Z`,
      darker(lining, 0.05),
      darker(lining, 0.4),
    ) +
    line(quilt, lighter(lining, 0.25), 1.2, 0.3) +
    fill(scarves, mix(palette.teal, '#5a4a9a', 0.4)) +
    wicker({ x, y: rim, width, height: y + height - rim }) +
    drape(x + width * 0.08, width * 0.26, height * 0.26, palette.gold) +
    drape(x + width * 0.62, width * 0.2, height * 0.2, '#5fa89c') +
    solid(fill(pen`M${x + width * 0.38} ${rim + height * 0.2}h${width * 0.22}v${height * 0.17}h${-width * 0.22}Z`, palette.cream)) +
    lettering('OPERA', { x: x + width * 0.49, y: rim + height * 0.285, size: 13, colour: palette.rubyDark, maxWidth: width * 0.18 }) +
    solid(metal(oval(x + width * 0.3, rim + height * 0.44, 8)) + metal(oval(x + width * 0.68, rim + height * 0.44, 8)))
  );
}
