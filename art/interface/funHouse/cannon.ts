/*
 * Paints the cannon in layers from the tube to the dark hole of the breech, each shape's edge
 * stroke before its fill, so that only the outer half of the stroke stays visible.
 */
import { mix } from '../../kit/colour';
import { across, area, line, round } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { tones } from '../paint';
import { box, circle, oval } from '../shapes';

/** The cannon's tube seen from above, in 74 x 112 units. It turns about the ball that lies in its breech. */
export function cannon(): string {
  const { gold } = tones;
  // Centre of the breech and of the hole for the ball; whoever turns the drawing must turn it
  // about this point, not about the middle of the 74 x 112 units.
  const [x, breech] = [37, 79.5];
  const tube = 'M22,14L17,74H57L52,14Z';
  const metal = () => across(gold.edge, gold.dark, gold.light, '#fffbe0', gold.base, gold.dark, gold.edge);
  return (
    line(tube, gold.edge, 3) +
    area(tube, metal()) +
    line(circle(x, breech, 28), gold.edge, 3) +
    area(circle(x, breech, 28), round('#fffbe0', gold.light, gold.base, gold.dark)) +
    area(box(16, 40, 42, 8, 3), tones.ruby.base) +
    line(box(16, 40, 42, 8, 3), gold.edge, 1.4) +
    line(box(17, 5, 40, 13, 5), gold.edge, 3) +
    area(box(17, 5, 40, 13, 5), metal()) +
    area(oval(x, 7.5, 14, 3.4), mix(palette.night, gold.edge, 0.3)) +
    line(circle(x, breech, 18.6), gold.edge, 3) +
    area(circle(x, breech, 18), mix(palette.night, gold.edge, 0.25))
  );
}
