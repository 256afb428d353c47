/*
 * Draws small forgotten things as SVG strings, painting each from back to front. The helpers dab,
 * oval and pen yield path data, which can be joined and then painted in one go by fill, line or
 * blend; that is why many parts are gathered before a single call. The local shaded runs a blend
 * from a lighter to a darker tone of one colour, with depth setting the contrast. Repeated parts
 * such as leaves, holes and curls get their places by arithmetic on an index, so the same
 * arguments give the same drawing.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend } from '../../lib/shading';

/** What players and listeners have forgotten over a hundred years, each thing in a box of 128 by 128. */

const shaded = (path: string, colour: string, depth = 0.28) => blend(path, lighter(colour, depth), darker(colour, depth), 'right');
/**
 * winds.ts holds a tone of the same name and value; changing one does not change the other.
 */
const ebony = '#3a2c46';

/**
 * The frame is drawn 11 wide in a dark tone and again 8 wide, which leaves a dark rim of 1.5 on
 * either side. The cords come before the disc so that it covers their lower ends.
 */
export const gong = (colour: string = palette.gold) =>
  line('M14 122V16H114V122', darker(palette.rubyDark, 0.4), 11) +
  line('M14 122V16H114V122', mix(palette.rubyDark, palette.ruby, 0.4), 8) +
  shaded('M2 116H28V124H2ZM100 116H126V124H100ZM4 10H124V20H4Z', palette.rubyDark) +
  line('M42 18L46 36M86 18L82 36', '#f0dcb0', 2.4) +
  shaded(oval(64, 70, 82), colour, 0.44) +
  line([70, 56, 40].map((size) => oval(64, 70, size)).join(''), darker(colour, 0.35), 1.6, 0.7) +
  fill(dab(46, 50, 36, -0.8, 0.2) + dab(84, 90, 28, -0.8, 0.14), '#fffbe0', 0.7) +
  shaded(oval(64, 70, 24), lighter(colour, 0.15), 0.4);

/**
 * Both drums come from one recipe and differ in place, width and colour; their height is fixed in
 * the paths.
 */
export function bongos(): string {
  // Here x is the drum's middle and size its width at the top.
  const drum = (x: number, size: number, colour: string) => {
    // A size of 66 gives a half of 33, so the drum at x = 36 reaches from 3 to 69 at the head and
    // narrows to about 11 to 61 at the foot.
    const half = size / 2;
    // The skin goes on last. It is 2 narrower than the drum and the rim 4 wider, so 3 units of rim
    // show at each side.
    return (
      shaded(
        pen`M${x - half} 36Q${x - half * 1.14} 80 ${x - half * 0.76} 112H${x + half * 0.76}Q${x + half * 1.14} 80 ${x + half} 36Z`,
        colour,
        0.34,
      ) +
      line([-0.7, -0.25, 0.25, 0.7].map((share) => pen`M${x + share * half} 46V104`).join(''), palette.stone, 2.4) +
      shaded(pen`M${x - half * 0.84} 104H${x + half * 0.84}V113H${x - half * 0.84}Z`, palette.stoneDark) +
      shaded(oval(x, 37, size + 4, size * 0.4), palette.stone, 0.4) +
      blend(oval(x, 34, size - 2, size * 0.33), '#fff6e2', '#e2c8a0')
    );
  };
  // The left drum ends at 69 and the right one begins at 65. Drawn second, the larger one stands
  // in front.
  return drum(92, 54, '#c0582e') + drum(36, 66, '#d97a34');
}

/**
 * The mouth turns about 113 25, the centre of both its ovals, so it tilts without leaving its
 * place. The cone is painted after the tube and hides where the tube ends.
 */
export const earTrumpet = () =>
  line('M20 104C8 92 14 74 30 70L62 56', darker(palette.goldDark, 0.4), 10) +
  line('M20 104C8 92 14 74 30 70L62 56', palette.gold, 7) +
  shaded('M56 50L102 10Q122 16 126 40L64 64Z', palette.gold, 0.44) +
  `<g transform="rotate(52 113 25)">${shaded(oval(113, 25, 42, 17), palette.goldLight, 0.36)}${fill(oval(113, 25, 32, 10), darker(palette.goldDark, 0.6))}</g>` +
  shaded('M14 100L27 96L30 110L18 114Z', ebony) +
  line('M68 50L104 18', '#fffbe0', 2.6, 0.7);

/** Music for a piano that plays by itself, punched into paper. */
export function pianoRoll(): string {
  // The remainders scatter the holes without chance: hole 5 starts at x = 34 + 25 and y = 30 + 65
  // and is 6 long. Since 17 and 60 share no factor, the 46 holes stand in 46 different columns.
  const holes = times(46, (index) => pen`M${34 + ((index * 17) % 60)} ${30 + ((index * 29) % 80)}v${3 + (index % 4) * 3}`);
  // The roller follows paper and holes because it covers the sheet's upper edge; its red caps then
  // cover the roller's ends.
  return (
    blend('M30 18H98V116Q64 126 30 116Z', '#fff8e4', '#e8cfa0') +
    line(holes, '#7a5238', 2.6) +
    shaded('M24 6H104V26H24Z', '#f0dcb4', 0.3) +
    line('M26 12H102M26 20H102', '#c9a878', 1.2, 0.7) +
    shaded('M14 2H26V30H14ZM102 2H114V30H102Z', palette.rubyDark) +
    shaded('M4 11H15V21H4ZM113 11H124V21H113Z', ebony) +
    fill('M46 114H82L64 128Z', palette.ruby)
  );
}

/**
 * The pale inner line repeats the body's outline about 4 units further in, from -4 to 66 instead
 * of -8 to 70. Reshape both together.
 */
export const ukulele = (colour = '#d99a4c') =>
  placed(
    shaded('M-8 -66H8L7 -48H-7Z', darker(colour, 0.35)) +
      line('M-13 -61H13M-13 -53H13', palette.cream, 3.4) +
      shaded('M-4.500 -50H4.500V2H-4.500Z', ebony) +
      shaded(
        'M0 -8C20 -10 22 8 16 18C14 24 30 28 30 46C30 64 16 70 0 70C-16 70 -30 64 -30 46C-30 28 -14 24 -16 18C-22 8 -20 -10 0 -8Z',
        colour,
      ) +
      line(
        'M0 -4C16 -6 18 8 12 18C10 26 26 30 26 46C26 60 14 66 0 66C-14 66 -26 60 -26 46C-26 30 -10 26 -12 18C-18 8 -16 -6 0 -4Z',
        '#fff0c8',
        1.6,
        0.8,
      ) +
      fill(oval(0, 26, 18), darker(colour, 0.7)) +
      shaded('M-4.500 -12H4.500V14H-4.500Z', ebony) +
      fill('M-12 50H12V55H-12Z', ebony) +
      line('M-2.600 -50V52M0 -50V52M2.600 -50V52', '#fff6dc', 0.9, 0.9),
    64,
    62,
    -34,
  );

/** Curls that a composer wore over his own. */
export function powderedWig(): string {
  const white = '#f1ebe6';
  // The stroke starts left of the centre and takes the long way round. At size 30 it begins 9 to
  // the left and ends 6 below the centre, inside the oval.
  const curl = (x: number, y: number, size: number) =>
    shaded(oval(x, y, size, size * 0.8), white, 0.2) +
    line(pen`M${x - size * 0.3} ${y}a${size * 0.3} ${size * 0.22} 0 1 1 ${size * 0.3} ${size * 0.2}`, '#b9a9b4', 2.4);
  // The curls mirror each other about x = 64, so the two x values of a pair add up to 128. On each
  // side they run from top to bottom, and a lower curl overlaps the one above it. Each row needs
  // its three numbers, as the exclamation marks skip the check.
  return (
    shaded('M18 70C8 20 44 4 64 4C84 4 120 20 110 70L98 92L88 60Q64 44 40 60L30 92Z', white, 0.24) +
    line('M40 20Q30 36 30 56M56 10Q44 30 46 50M72 10Q84 30 82 50M88 20Q98 36 98 56', '#c9bcc4', 2.4, 0.8) +
    [
      [22, 66, 30],
      [20, 86, 28],
      [24, 104, 24],
      [106, 66, 30],
      [108, 86, 28],
      [104, 104, 24],
    ]
      .map(([x, y, size]) => curl(x!, y!, size!))
      .join('') +
    fill(dab(98, 118, 22, 0.5, 0.42) + dab(114, 118, 22, 2.6, 0.42), '#33385a')
  );
}

/**
 * The step 0.524 is close to a twelfth of a full turn, so twelve beads close the ring. Its radii,
 * 37 and 13, keep it between the pale medallion and the edge of the lid.
 */
export const snuffbox = (colour = '#3f6f9c') =>
  shaded('M8 62H120V92Q64 116 8 92Z', palette.gold, 0.4) +
  shaded('M12 66H116V86Q64 108 12 86Z', colour) +
  shaded(oval(64, 60, 116, 44), palette.gold, 0.4) +
  blend(oval(64, 58, 102, 36), lighter(colour, 0.3), colour) +
  fill(oval(64, 58, 46, 24), '#fff4e4') +
  fill(dab(56, 58, 16, 0.8, 0.4) + dab(72, 58, 16, -0.8, 0.4), palette.leafDark) +
  fill(oval(64, 56, 12, 10), palette.ruby) +
  fill(
    times(12, (index) => oval(64 + Math.cos(index * 0.524) * 37, 58 + Math.sin(index * 0.524) * 13, 4)),
    palette.goldLight,
  );

/**
 * The stick bends away from the straight hair: halfway along it passes 62.5 53.5, about 21 above
 * the hair.
 */
export const violinBow = () =>
  line('M8 112Q60 46 122 10', '#6a3422', 5) +
  line('M8 111Q60 45 122 9', '#c9784a', 1.8, 0.9) +
  line('M16 118L124 18', '#fff6e4', 4) +
  shaded('M6 106L18 100L28 112L16 122Z', ebony) +
  fill(oval(17, 111, 5), '#e8e4ec') +
  shaded('M118 6L126 4L127 20L121 20Z', ebony) +
  line('M28 93L34 98M32 88L38 93', '#d8d0d8', 2.4);

/**
 * Two branches rise from the foot, one for each sign of side, and stop short of each other at the
 * top.
 */
export function laurelWreath(): string {
  const leaves = (side: 1 | -1) =>
    times(12, (index) => {
      // With y pointing down, a quarter turn is the foot of the wreath. The twelfth leaf stands
      // 0.3 + 11 * 0.215 = 2.665 from there, less than half a turn, which keeps the top open.
      const angle = Math.PI / 2 + side * (0.3 + index * 0.215);
      // For side 1 the first leaf lands near 50 110, on the left, because the cosine is already
      // negative there.
      const [x, y] = [64 + Math.cos(angle) * 46, 64 + Math.sin(angle) * 48];
      // A quarter turn from the radius points along the branch, away from the foot on both sides.
      const along = angle + (side * Math.PI) / 2;
      const tone = index % 2 ? '#5f8f4e' : '#7aa65a';
      // Each step sets a pair: the outer leaf 7 beyond the branch and tilted outwards, the inner
      // one 7 within it and tilted inwards.
      return (
        fill(dab(x + Math.cos(angle) * 7, y + Math.sin(angle) * 7, 27, along + side * -0.5, 0.4), tone) +
        fill(dab(x - Math.cos(angle) * 7, y - Math.sin(angle) * 7, 24, along + side * 0.5, 0.4), lighter(tone, 0.2))
      );
    });
  // The berries use the same centre and radii as the leaves, so a change there has to be made here
  // too. The gold ribbon comes last, over the foot where the branches begin.
  return (
    leaves(1) +
    leaves(-1) +
    fill(
      [0.2, 0.9, 2.2, 2.9, 3.7, 5.7].map((angle) => oval(64 + Math.cos(angle) * 46, 64 + Math.sin(angle) * 48, 6)).join(''),
      palette.ruby,
    ) +
    shaded('M58 106L40 128H52L64 112L76 128H88L70 106Z', palette.gold) +
    shaded(oval(64, 108, 16, 13), palette.goldLight)
  );
}

/**
 * Rim and opening on top share the centre 67 34; widths of 34 and 22 leave 6 of gold at each side.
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
 * The handle is drawn first so that the right frame covers its upper end. The frames leave a gap
 * from 53 to 59, which the small bridge from 52 to 60 closes.
 */
export const lorgnette = () =>
  line('M84 62L118 122', darker(palette.goldDark, 0.3), 7) +
  line('M84 62L118 122', palette.gold, 4.4) +
  [30, 82]
    .map(
      (x) =>
        fill(oval(x, 42, 44), '#cfe4ee', 0.8) +
        fill(dab(x - 8, 34, 20, -0.8, 0.3), '#ffffff', 0.9) +
        line(oval(x, 42, 46), darker(palette.goldDark, 0.3), 7) +
        line(oval(x, 42, 46), palette.gold, 4.4),
    )
    .join('') +
  line('M52 38Q56 32 60 38', palette.gold, 5) +
  fill(oval(119, 123, 9), palette.ruby);

/**
 * The block is shaded at 0.36 against the cloth's default 0.28, so it shows the stronger contrast.
 */
export const rosin = () =>
  shaded('M6 76Q24 54 64 56Q108 54 122 78L104 112Q64 122 22 110Z', '#4f6a9c') +
  line('M16 80Q60 66 112 82M24 104Q64 92 102 106', '#8fa6cc', 2, 0.7) +
  shaded('M34 44L62 30L98 42V76L66 90L34 78Z', '#d9862c', 0.36) +
  blend('M34 44L62 30L98 42L68 56Z', '#ffd98a', '#f0a848') +
  fill('M34 44L68 56L66 90L34 78Z', '#c06a20', 0.6) +
  line('M46 46Q62 40 82 44M48 50Q64 45 80 49', '#fff4d0', 2.4, 0.9);

/**
 * The outline mirrors about x = 64: paired x values such as 12 and 116 add up to 128.
 */
export const plectrum = () =>
  shaded('M64 118C40 96 12 54 14 32C18 8 110 8 114 32C116 54 88 96 64 118Z', '#a8562c', 0.4) +
  fill(dab(42, 40, 30, 0.4, 0.4) + dab(82, 34, 26, -0.5, 0.4) + dab(70, 72, 28, 1.2, 0.4), '#f0b45a', 0.8) +
  fill(dab(40, 26, 34, -0.2, 0.2), '#fff4dc', 0.7);

/**
 * The two tubes meet at x = 12, and the foot is painted after them to close both. The keys sit on
 * the tubes' middle lines, x = 5 and x = 18.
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

/** A gilded child's head between two wings, as they sit on doors and organs. */
export function cherub(colour = mix(palette.gold, palette.goldDark, 0.25)): string {
  // From first to last the feathers shorten from 50 to 30 while their turn runs from 0.5 to -0.8,
  // which opens the fan.
  const wing = times(6, (index) => dab(26 - index * 2, 74 + index * 5 - 12, 50 - index * 4, 0.5 - index * 0.26, 0.2));
  // Kept as one string because it is used twice, once as it is and once mirrored.
  const plumes =
    shaded(wing, colour, 0.34) +
    line(
      times(5, (index) => pen`M${44} ${78 + index * 2}L${8 + index * 5} ${56 + index * 11}`),
      darker(colour, 0.45),
      1.2,
      0.7,
    );
  // The transform sends x to 128 - x, so a feather at 26 reappears at 102. The eight locks span
  // about half a turn over the head, since 7 * 0.45 is nearly pi; the face then covers their inner
  // halves.
  return (
    plumes +
    `<g transform="translate(128 0) scale(-1 1)">${plumes}</g>` +
    fill(
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map((index) => oval(64 + Math.cos(Math.PI + index * 0.45) * 27, 52 + Math.sin(Math.PI + index * 0.45) * 27, 19))
        .join(''),
      darker(colour, 0.16),
    ) +
    shaded(oval(64, 60, 50, 54), lighter(colour, 0.14), 0.36) +
    line('M50 56q5 -4 9 0M69 56q5 -4 9 0M64 58l-2 9h5M55 74q9 7 18 0', darker(colour, 0.6), 2.4) +
    fill(oval(48, 67, 10, 8) + oval(80, 67, 10, 8), '#f0a070', 0.45)
  );
}

/**
 * Each row is a pair of leaves, set 8 to either side and opened by 0.4 each way: the first row
 * gives turns of 2.4 at x = 22 and 1.6 at x = 38.
 */
export const mistletoe = () =>
  line('M64 8V34M64 30Q40 50 30 84M64 30Q88 50 98 84M64 30V96', '#7a9a4e', 4) +
  [
    [30, 86, 2],
    [98, 86, 1.1],
    [64, 100, 1.57],
    [40, 54, 2.8],
    [88, 54, 0.3],
    [52, 78, 2.5],
    [76, 78, 0.6],
  ]
    .map(
      ([x, y, angle]) =>
        fill(dab(x! - 8, y!, 36, angle! + 0.4, 0.28), '#8fb05a') + fill(dab(x! + 8, y!, 36, angle! - 0.4, 0.28), '#74994a'),
    )
    .join('') +
  fill(oval(42, 70, 13) + oval(86, 70, 13) + oval(64, 60, 13) + oval(56, 92, 12) + oval(74, 94, 12), '#fffdf2') +
  fill(oval(39, 67, 4) + oval(83, 67, 4) + oval(61, 57, 4), '#d8e0c0') +
  fill(dab(52, 14, 24, 0.5, 0.4) + dab(76, 14, 24, -0.5, 0.4) + oval(64, 14, 10), palette.ruby);

export function quill(): string {
  // Serves as both the painted feather and the mask for its barbs, so the two cannot drift apart.
  const vane = 'M34 96C20 66 40 28 108 4C112 44 92 84 50 98Z';
  // The barbs overshoot the feather's edge and are cut by the clip. The shaft stays outside the
  // clip because it runs on below the vane to the nib.
  return (
    blend(vane, '#ffffff', '#cfc4d4') +
    clipped(
      vane,
      line(
        times(13, (index) => pen`M${44 + index * 5.4} ${88 - index * 6.4}l-20 -10M${44 + index * 5.4} ${88 - index * 6.4}l6 16`),
        '#b0a2b8',
        1.4,
        0.8,
      ),
    ) +
    line('M12 124L38 92Q70 50 106 8', '#e0cfa8', 4) +
    fill('M8 127L18 112L22 118Z', ebony)
  );
}

/** What makes a trumpet whisper. */
export const trumpetMute = () =>
  shaded('M44 8H84L112 112Q64 126 16 112Z', palette.ruby, 0.36) +
  fill('M36 38H92L97 56Q64 64 31 56ZM24 84H104L108 100Q64 112 20 100Z', '#fff4e0') +
  shaded(oval(64, 9, 40, 12), '#d9a566', 0.36) +
  line('M48 20L30 100', '#ffd9dc', 4, 0.6);
