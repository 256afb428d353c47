/*
 * Draws a street organ in fixed coordinates as one string of SVG markup, painted from back to
 * front. The pipes, ornaments and spokes are repeated by index around set centres, and the two
 * wheels come from one helper that scales its strokes with the wheel's size. Only the main colour
 * can be changed from outside, and the shades of lid, case and window recess follow it.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { box, dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, shaped } from '../../lib/shading';

/** A wheel of the cart, with turned spokes. */
const wheel = (x: number, y: number, size: number) =>
  line(oval(x, y, size), darker(palette.wood, 0.35), size * 0.15) +
  line(oval(x, y, size), lighter(palette.wood, 0.2), size * 0.07) +
  line(
    times(8, (spoke) => pen`M${x} ${y}l${Math.cos(spoke * 0.785 + 0.2) * size * 0.46} ${Math.sin(spoke * 0.785 + 0.2) * size * 0.46}`),
    palette.wood,
    size * 0.075,
  ) +
  shaped(oval(x, y, size * 0.26), palette.gold, 0.4);

/** A barrel organ on its cart, in a box of 128 by 128 that holds at three times its size; a card looks out from under its lid. */
export function barrelOrgan(colour = mix(palette.rubyDark, palette.ruby, 0.45)): string {
  const pipes = times(11, (index) => {
    // The outer pipes are 25 tall and the middle one 17, so the tops form a valley. The outer
    // tops, at 35, disappear behind the curtain that is painted later.
    const tall = 17 + Math.abs(index - 5) * 1.6;
    // The step of 5.9 leaves 1.1 between pipes 4.8 wide, and the last ends at 92.8, inside the
    // window that ends at 100. The mouths and the light streaks repeat this step and have to
    // change with it.
    const left = 29 + index * 5.9;
    return pen`M${left} 60V${60 - tall}h4.800V60Z`;
  });
  const mouths = times(11, (index) => pen`M${30 + index * 5.9} 55h2.800l-0.600 3h-1.600Z`);
  // A side of -1 or 1 mirrors the curl about x = 62, the middle of the panel.
  const scroll = (side: number) =>
    pen`M${62 + side * 12} 78C${62 + side * 20} 68 ${62 + side * 34} 70 ${62 + side * 34} 78S${62 + side * 22} 88 ${62 + side * 22} 80`;
  const rose = times(6, (petal) => dab(62 + Math.cos(petal * 1.047) * 5, 79 + Math.sin(petal * 1.047) * 5, 9, petal * 1.047, 0.55));
  // The card is painted before the lid, which then covers its lower part. The curtain is made of
  // whole ovals around y = 33, and the clip removes their upper halves, leaving scallops down to
  // 40.5.
  return (
    // The library card, of which the lid keeps the rest.
    placed(
      shaped('M0 0H24V16H0Z', '#fff3d6', 0.08) +
        line('M3 4H14M3 7.500H21M3 11H18', '#5a6a9a', 1) +
        lettering('27', { x: 19, y: 4, size: 5, colour: palette.rubyDark }),
      84,
      4,
      12,
    ) +
    shaped('M16 28Q16 20 24 20H100Q108 20 108 28L112 34H12Z', lighter(colour, 0.08)) +
    line('M20 25H104', lighter(colour, 0.5), 1.5, 0.7) +
    shaped('M16 34H108V96H16Z', colour, 0.16) +
    fill('M24 36H100V62H24Z', darker(colour, 0.6)) +
    blend(pipes, '#fff0b4', '#c98a2e', 'right') +
    line(
      times(11, (index) => pen`M${30.2 + index * 5.9} 42V54`),
      '#fff9dc',
      0.9,
      0.8,
    ) +
    fill(mouths, '#5a3218') +
    line('M24 36H100V62H24Z', palette.gold, 2.4) +
    line('M20 66H104V92H20Z', palette.gold, 1.8) +
    line(scroll(-1) + scroll(1), palette.goldLight, 2) +
    fill(rose, '#f8c0b8') +
    fill(oval(62, 79, 6), palette.gold) +
    fill(
      times(8, (index) => dab(34 + (index % 4) * 18.6, index < 4 ? 69.5 : 88.5, 6, index, 0.5)),
      '#9cc08a',
      0.9,
    ) +
    // A little curtain with a fringe under the lid.
    clipped(
      'M14 33H110V42H14Z',
      fill(
        times(12, (index) => oval(18 + index * 8, 33, 9.6, 15)),
        palette.tealDark,
      ) +
        line(
          times(12, (index) => oval(18 + index * 8, 33, 9.6, 15)),
          palette.goldLight,
          1.2,
        ),
    ) +
    shaped('M10 96H114V104H10Z', palette.woodDark) +
    // The crank, still warm from a hand.
    line('M108 74H117V58', '#5a6270', 4.6) +
    line('M109 73H116V59', '#c9d0da', 1.3, 0.8) +
    shaped('M114 56H131V64H114Z', palette.woodLight, 0.3) +
    line('M14 99L-3 86', palette.wood, 5) +
    wheel(34, 110, 31) +
    wheel(92, 110, 31) +
    shaped(box({ x: 56, y: 104, width: 7, height: 20 }), palette.woodDark)
  );
}
