/*
 * Draws the wind instruments as SVG strings, layer upon layer. The brass ones share pipe, which
 * strokes one path three times for shade, colour and light, while wood and leather are modelled
 * with the imported shaded. Rows of holes, reeds and folds are computed from an index, and parts
 * drawn around their own origin are brought into place with placed. Calls share no state; the one
 * constant exported here, ebony, is also read by strings.ts.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { shaded } from '../shaded';

/** What is blown, each thing in a box of 128 by 128. */

/** A bent pipe of brass: its shade, its colour and the light along it. */
export const pipe = (path: string, width: number, colour: string = palette.gold) =>
  line(path, darker(colour, 0.5), width + 2) +
  line(path, colour, width) +
  placed(line(path, lighter(colour, 0.75), width * 0.28, 0.9), -width * 0.14, -width * 0.16);

/**
 * At width 6.5, pipe lays a shade of 8.5 under the brass and a light of 1.82 over it, moved about
 * 1 up and left. The bell's ovals turn as one group, and the pearls are painted last to lie on the
 * tubes.
 */
export const frenchHorn = () =>
  pipe('M26 18L40 34', 4) +
  pipe('M58 24A36 36 0 1 1 40 34C60 22 92 34 90 62A28 28 0 1 1 46 40', 6.5) +
  pipe('M48 48H76M46 58H78M48 68H74', 4.5) +
  shaded('M70 80C84 84 86 74 92 62L122 96C116 112 100 122 80 118C84 106 80 98 70 94Z', palette.gold, 0.35) +
  `<g transform="rotate(-42 102 104)">${shaded(oval(102, 106, 54, 25), darker(palette.gold, 0.1), 0.35)}${fill(oval(102, 107, 40, 16), darker(palette.goldDark, 0.5))}</g>` +
  shaded('M19 12L25 9L32 20L26 24Z', palette.stone) +
  fill(oval(56, 46, 9) + oval(66, 46, 9) + oval(76, 47, 9), palette.cream);

/**
 * The mouth, 74 wide, reaches from 11 to 85 and so hides the upper edge of the flare, which runs
 * from 14 to 82. The valves are 8 high at a spacing of 12, leaving gaps of 4.
 */
export const tuba = () =>
  pipe('M92 40V96C92 122 40 124 38 98V60C38 42 62 42 62 60V92C62 104 78 104 78 92V46', 11) +
  shaded('M36 66C28 48 32 40 14 16H82C62 38 64 48 58 64Z', palette.gold, 0.4) +
  shaded(oval(48, 15, 74, 20), palette.gold, 0.4) +
  fill(oval(48, 15, 58, 13), darker(palette.goldDark, 0.5)) +
  pipe('M92 42C92 30 108 32 116 28', 5) +
  shaded('M112 22L122 20V34L112 33Z', palette.stone) +
  [72, 84, 96].map((y) => shaded(pen`M66 ${y}h26v8h-26Z`, palette.goldLight, 0.4) + fill(oval(98, y + 4, 8, 9), palette.cream)).join('');

/**
 * The pipes go in before the bag, which covers their feet; the chanter goes in after it and hangs
 * in front.
 */
export function bagpipes(): string {
  // One outline does three jobs: it is filled, it clips the tartan, and it is drawn again as an
  // edge over the cut ends of the stripes.
  const bag = 'M22 74C18 50 50 48 74 56C100 64 116 80 108 98C98 118 40 116 28 98C22 90 24 82 22 74Z';
  // Each step adds one upright and one level stripe, at x = 17 * index - 4 and y = 44 + 12 *
  // index. They may run past the bag, since the clip trims them.
  const tartan = times(8, (index) => `M${index * 17 - 4} 40V124M10 ${44 + index * 12}H120`);
  // A pipe stands on its own origin and rises by tall, so lean tilts it from the foot. At a height
  // of 56 the cream rings sit at -56 and -28.
  const drone = (x: number, lean: number, tall: number) =>
    placed(
      shaded(pen`M-4 0V${-tall}H4V0Z`, '#4a2c38') + fill(pen`M-6.500 ${-tall}h13v7h-13ZM-6 ${-tall * 0.5}h12v5h-12Z`, palette.cream),
      x,
      64,
      lean,
    );
  // The same tartan is stroked twice, broad green and then thin gold, so the gold runs down the
  // middle of each stripe.
  return (
    drone(44, -16, 56) +
    drone(58, -2, 62) +
    drone(72, 12, 50) +
    shaded(bag, palette.ruby) +
    clipped(bag, line(tartan, '#2c5a4c', 6, 0.6) + line(tartan, palette.gold, 1.5, 0.9)) +
    line(bag, darker(palette.ruby, 0.5), 1.6) +
    placed(
      shaded('M-4 0H4L6 34H-6Z', '#4a2c38') +
        fill(
          times(4, (hole) => oval(0, 7 + hole * 6, 2.6)),
          palette.cream,
        ),
      34,
      98,
      14,
    ) +
    line('M106 84C118 78 116 60 108 54', '#4a2c38', 6) +
    line('M24 72q-8 4 -12 14M26 68q-10 0 -16 8', palette.gold, 3)
  );
}

/**
 * The binding follows the loop because it has to lie across the finished reeds.
 */
export const panpipes = (colour = '#d9ac62') =>
  times(8, (index) => {
    // The first reed is 108 long at x = 10, the last 45 at x = 108. Reeds 12 wide at a spacing of
    // 14 leave 2 between them.
    const [x, tall] = [10 + index * 14, 108 - index * 9];
    // The ring of the cane is a share of the length, so it climbs with the shorter reeds; on the
    // first it lies near y = 98.
    return (
      shaded(pen`M${x} 16h12v${tall}q-6 5 -12 0Z`, colour, 0.36) +
      fill(oval(x + 6, 16, 12, 5), darker(colour, 0.65)) +
      line(pen`M${x} ${20 + tall * 0.72}h12`, darker(colour, 0.35), 1.4, 0.7)
    );
  }) +
  shaded('M6 36L124 32V44L6 50Z', palette.rubyDark) +
  line('M8 40L122 36M8 46L122 41', palette.gold, 1.8);

/**
 * Drawn upright around x = 64 rather than around zero, so shift and turn belong together: another
 * angle needs another shift to keep the instrument in its box.
 */
export const clarinet = () =>
  placed(
    shaded('M60 -18H68L69 -4H59Z', '#2b2033', 0.5) +
      shaded('M57 -4H71V114L80 134H48L57 114Z', '#3a2c46', 0.5) +
      line('M57 2H71M57 40H71M57 74H71M57 112H71M49 132H79', palette.stone, 3.4) +
      fill([14, 24, 50, 60, 84, 96].map((y) => oval(64, y, 7.4)).join(''), '#f2ece4') +
      line('M72 12V34M72 48V66M56 52V70M72 80V104M56 84V100', '#e6ded4', 2.6) +
      line('M60 -2V110', '#ffffff', 1.6, 0.4),
    60,
    -22,
    42,
  );

/**
 * The petals of a flower are a fifth of a turn apart. Each angle gives both a petal's place, 5
 * from the centre, and its direction, so they point outwards; the first petal at x = 18 sits at 23
 * 78.
 */
export const ocarina = (colour = '#3f7fa6') =>
  shaded('M4 70C8 44 44 34 78 42L86 22L102 28L98 50C118 58 126 72 120 84C104 108 10 104 4 70Z', colour, 0.36) +
  fill(
    [30, 48, 66, 84].map((x, index) => oval(x, 64 + (index % 2) * 5, 9)).join('') + oval(40, 84, 7) + oval(76, 86, 7),
    darker(colour, 0.7),
  ) +
  line('M14 60Q40 44 74 50', lighter(colour, 0.6), 3, 0.7) +
  fill(
    [18, 104, 58]
      .map((x) =>
        [0, 1.26, 2.51, 3.77, 5.03].map((angle) => dab(x + Math.cos(angle) * 5, 78 + Math.sin(angle) * 5, 7, angle, 0.5)).join(''),
      )
      .join(''),
    palette.cream,
  );

/** Six sides of red leather with a bellows between: the accordion's little brother. */
export const concertina = () =>
  times(7, (index) =>
    shaded(
      pen`M${34 + index * 8.5} ${24 + (index % 2) * 5}h8.500V${104 - (index % 2) * 5}h-8.500Z`,
      index % 2 ? palette.cream : palette.ruby,
      0.24,
    ),
  ) +
  [10, 94]
    .map(
      (x, index) =>
        shaded(pen`M${x} 34L${x + 12} 14H${x + 24}V114H${x + 12}L${x} 94Z`.replace(/^/, ''), mix(palette.wood, palette.rubyDark, 0.4)) +
        fill(
          times(8, (at) => oval(x + 9 + (at % 2) * 8, 40 + Math.floor(at / 2) * 14 + index, 5.5)),
          palette.goldLight,
        ),
    )
    .join('');

/**
 * Exported for the necks and fittings in strings.ts. The clarinet writes the same value out itself
 * and would not follow a change here.
 */
export const ebony = '#3a2c46';

/**
 * The colour given tints the body, its open end and the light along it; the collar on top stays
 * gold.
 */
export const kazoo = (colour: string = palette.teal) =>
  shaded('M4 58Q2 70 10 76L90 88L124 82Q128 66 122 52L88 44Z', colour, 0.4) +
  fill(oval(122, 67, 10, 28), darker(colour, 0.6)) +
  shaded('M52 34H82V48H52Z', palette.gold, 0.4) +
  shaded(oval(67, 34, 34, 12), palette.goldLight, 0.4) +
  fill(oval(67, 34, 22, 7), darker(palette.goldDark, 0.4)) +
  line('M14 62L86 50', lighter(colour, 0.7), 3, 0.7);

/** The part of a horn that its player carries in a waistcoat pocket. */
export const mouthpiece = () =>
  shaded('M26 12H102L86 48L74 58V112Q64 118 54 112V58L42 48Z', palette.stone, 0.5) +
  shaded(oval(64, 13, 80, 22), '#e4dee0', 0.4) +
  fill(oval(64, 13, 58, 13), '#5a4c58') +
  line('M46 28L54 46M58 62V106', '#ffffff', 3.4, 0.8) +
  line('M54 62H74M54 70H74', darker(palette.stoneDark, 0.2), 2);

/**
 * The metal bands reach a unit past the wood they clasp: two cross the long tube, one the short
 * tube, and the lowest both. The bent crook starts at 18 -20, the top of the short tube.
 */
export const bassoon = () =>
  placed(
    shaded('M-3 -62L2 -78H14L9 -58Z', '#fff0d4') +
      shaded('M-2 -64H12V60H-2Z', '#8a3a28', 0.36) +
      shaded('M12 -20H24V62H12Z', '#a84a30', 0.36) +
      shaded('M-5 56H27V72Q10 80 -5 72Z', '#6a2a22') +
      line('M-3 -40H13M-3 4H13M11 30H25M-4 57H26', palette.stone, 3.4) +
      line('M18 -20C18 -42 34 -44 40 -30L46 -16', darker(palette.stoneDark, 0.2), 3.6) +
      fill([-26, -12, 16, 40].map((y) => oval(5, y, 6.4)).join('') + [-8, 8, 44].map((y) => oval(18, y, 6.4)).join(''), '#e9e2e6') +
      line('M1 -58V54', '#ffd9c0', 1.6, 0.5),
    54,
    66,
    14,
  );

/** What makes a trumpet whisper. */
export const trumpetMute = () =>
  shaded('M44 8H84L112 112Q64 126 16 112Z', palette.ruby, 0.36) +
  fill('M36 38H92L97 56Q64 64 31 56ZM24 84H104L108 100Q64 112 20 100Z', '#fff4e0') +
  shaded(oval(64, 9, 40, 12), '#d9a566', 0.36) +
  line('M48 20L30 100', '#ffd9dc', 4, 0.6);
