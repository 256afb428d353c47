/*
 * Builds half a curtain from layers: a dark ground, velvet folds of random width, a gold band with
 * fringe, the hem with its beads, and shadows at top and bottom. The order matters, since each
 * layer covers the ones before it.
 */
import { mix } from '../kit/colour';
import { across, area, down } from '../kit/paint';
import { palette } from '../kit/palette';
import { random } from '../kit/random';
import { tones } from './paint';
import { box, circle } from './shapes';

/** The left half of a red velvet curtain; its right edge is the middle of the stage and carries a golden hem. */
export function stageCurtain(width: number, height: number): string {
  const { ruby, gold } = tones;
  const chance = random(8);
  const [deep, dark] = [mix(ruby.edge, palette.night, 0.35), ruby.dark];
  const folds: string[] = [];
  for (let x = -20; x < width - 26; ) {
    const wide = chance.between(34, 62);
    // The last fold is cut off 4 units behind the hem, which is 26 wide and hides its edge. The
    // step below still uses the full width, so the loop always moves on and ends.
    const right = Math.min(width - 22, x + wide);
    const sway = chance.between(-7, 7);
    // Both sides of a fold bend with the same sway. Neighbours sway differently, and the dark
    // ground fills any gap between them.
    const shape = `M${x},0H${right}C${right + sway},${height * 0.35} ${right - sway},${height * 0.7} ${right},${height}H${x}C${x - sway},${height * 0.7} ${x + sway},${height * 0.35} ${x},0Z`;
    folds.push(area(shape, across(deep, dark, ruby.base, ruby.light, ruby.base, dark, deep)));
    x += wide;
  }
  const hem = box(width - 26, 0, 26, height);
  const fringe = Array.from({ length: Math.ceil(width / 9) }, (_, at) => box(at * 9 - 1, height - 34, 7.6, 30, 3)).join('');
  const beads = Array.from({ length: Math.ceil(height / 22) }, (_, at) => circle(width - 13, at * 22 + 8, 4)).join('');
  return (
    area(box(0, 0, width, height), deep) +
    folds.join('') +
    area(box(0, height - 62, width, 24), down(gold.light, gold.base, gold.dark)) +
    area(fringe, down(gold.base, gold.dark, gold.edge)) +
    area(hem, across(gold.edge, gold.dark, gold.light, gold.base, gold.dark)) +
    area(beads, gold.edge, 'opacity="0.75"') +
    area(box(0, 0, width, 150), down('rgba(27,13,30,0.65)', 'rgba(27,13,30,0)')) +
    area(box(0, height - 180, width, 180), down('rgba(27,13,30,0)', 'rgba(27,13,30,0.22)'))
  );
}
