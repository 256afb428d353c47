/*
 * Draws keepsakes as strings of SVG markup, built up from back to front. Many outlines are kept in
 * a constant because they are used more than once, for a fill and a clip, or for a part and its
 * mirror image. Metal tubes and cords are mostly a wide dark stroke with a narrower bright one on
 * top. Scratches and punched holes look scattered but come from remainders of the index, so they
 * are the same on every call.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { postcard } from '../../lib/postcards';
import { blend } from '../../lib/shading';
import { shaded } from '../shaded';
import { ebony, pipe } from './winds';

/** What players and listeners have left behind in a hundred years, each thing in a box of 128 by 128. */

/** Greetings from Athens, with the thumb of somebody who cannot leave plum jam alone. */
export function jammedPostcard(): string {
  const jam = '#6f1c42';
  // Centred on 0, 0, because the finished print is moved and turned as a whole at the end.
  const pad = oval(0, 0, 27, 36);
  /** The lines of the skin run over the middle of the thumb like arches. */
  const ridges = times(9, (index) => {
    // Half the width of an arch, from 1.5 to 24.7. The pad is only 13.5 to either side, so from
    // the sixth arch on, at 16, the feet lie outside it and the clipping cuts them off.
    const reach = 1.5 + index * 2.9;
    // The left and right halves use slightly different factors, so the arches are a little
    // lopsided: the smallest stands on -1.5, 5.25 and about 1.6, 6.1.
    return pen`M${-reach} ${reach * 1.5 + 3}C${-reach * 1.3} ${-reach * 1.5} ${reach * 1.2} ${-reach * 1.7} ${reach * 1.05} ${reach * 1.4 + 4}`;
  });
  const print =
    fill(pad, jam, 0.3) +
    clipped(pad, line(ridges, jam, 1.7, 0.85)) +
    fill(oval(-6, 13, 8, 6) + oval(3, 16, 6, 4) + oval(-11, 6, 4), jam, 0.7) +
    fill(dab(-6, 11.5, 4, -0.3, 0.4), '#ffd9e4', 0.8);
  // The two last drops are in the coordinates of the card and not of the print, so they stay where
  // they are if the thumb is moved.
  return postcard('Athens') + placed(print, 97, 49, 17) + fill(oval(113, 72, 4, 5) + oval(82, 70, 2.4), jam, 0.8);
}

/** The brass tag of a cloakroom on its loop of red cord. */
export function cloakroomTag(colour: string = palette.gold): string {
  const plate = 'M64 30C92 30 108 50 108 78C108 106 90 122 64 122C38 122 20 106 20 78C20 50 36 30 64 30Z';
  // The remainder spreads the heights between 60 and 104: the first four scratches start at 60,
  // 77, 94 and 65. Each is 8 long and in turn rises by 3, runs level or falls by 3.
  const scratches = times(9, (index) => pen`M${34 + index * 7} ${60 + ((index * 17) % 46)}l${8} ${-3 + (index % 3) * 3}`);
  // The loop goes behind the plate, and a short piece of the same cord is painted again after the
  // hole, so that it seems to pass through. The number is set twice, the pale one 1.5 to the right
  // and below, which gives the dark one a bright lower edge as if it were stamped.
  return (
    line('M60 42C30 26 34 2 56 2C78 2 92 20 68 42', darker(palette.ruby, 0.35), 7) +
    line('M60 42C30 26 34 2 56 2C78 2 92 20 68 42', palette.ruby, 4.5) +
    shaded(plate, colour, 0.4) +
    line('M64 36C88 36 102 54 102 78C102 102 86 116 64 116C42 116 26 102 26 78C26 54 40 36 64 36Z', darker(colour, 0.45), 2) +
    line('M64 37.500C87 37.500 100.500 54 100.500 78', lighter(colour, 0.7), 1.4, 0.8) +
    fill(oval(64, 45, 11), darker(colour, 0.65)) +
    line('M58 46C48 38 46 20 56 14', palette.ruby, 4.5) +
    line(scratches, lighter(colour, 0.6), 0.8, 0.6) +
    lettering('27', { x: 65.5, y: 84.5, size: 44, colour: lighter(colour, 0.55) }) +
    lettering('27', { x: 64, y: 83, size: 44, colour: darker(colour, 0.68) }) +
    fill(dab(40, 62, 26, -1, 0.2), '#fffbe6', 0.55)
  );
}

/** A conductor's stick with its handle of cork. */
export const baton = () =>
  shaded('M26 96L124 4L126 7L32 103Z', '#fffaf0', 0.2) +
  shaded('M4 118C0 104 18 88 28 92C40 98 30 122 18 126C10 128 6 126 4 118Z', '#c98f52') +
  fill(oval(14, 108, 3) + oval(22, 100, 3) + oval(20, 114, 2.6), '#8a5a34');

/**
 * Each pair is the place of one cup, and candle and flame are measured from it, so they move along
 * with it. The outer pairs repeat the ends of the arms at 24, 46 and 104, 46 and must be changed
 * together with that path. The candle ends 2 below the top of its cup, which leaves no gap.
 */
export const candelabra = (colour = '#d8d0c8') =>
  pipe('M64 110V44M24 46C24 78 64 66 64 84C64 66 104 78 104 46', 6, colour) +
  shaded('M40 118Q64 104 88 118L92 126H36Z', colour, 0.4) +
  [
    [24, 46],
    [64, 40],
    [104, 46],
  ]
    .map(
      ([x, y]) =>
        shaded(pen`M${x! - 12} ${y! - 4}h24l-5 8h-14Z`, colour, 0.4) +
        shaded(pen`M${x! - 5} ${y! - 30}h10v28h-10Z`, palette.cream, 0.16) +
        fill(pen`M${x} ${y! - 30}c-8 -8 -2 -14 0 -20c2 6 8 12 0 20Z`, '#ffb53c') +
        fill(pen`M${x} ${y! - 31}c-3.500 -4 -1 -7 0 -10c1 3 3.500 6 0 10Z`, '#fff4c0'),
    )
    .join('');

/** A conductor's tailcoat on its hanger. */
export function tailcoat(colour = '#2f2840'): string {
  const body = 'M44 22Q64 34 84 22L104 34L112 96L100 98L94 62L92 74L88 126L70 122L64 80L58 122L40 126L36 74L34 62L28 98L16 96L24 34Z';
  // Shirt and lapels meet in the point 64, 66 and share the edges that lead to it, so the three
  // shapes have to be changed together. The bow tie and the buttons come afterwards, as they lie
  // on the shirt.
  return (
    line('M64 24V12C64 4 76 6 74 0', palette.goldDark, 4) +
    blend(body, lighter(colour, 0.26), colour, 'right') +
    fill('M50 25L64 66L78 25Q64 36 50 25Z', '#fffaf0') +
    fill('M50 25L64 66L48 50L40 30ZM78 25L64 66L80 50L88 30Z', lighter(colour, 0.16)) +
    fill('M56 34L64 38L72 34V43L64 40L56 43Z', '#fffdf6') +
    fill(oval(64, 48, 3) + oval(64, 56, 3), palette.goldLight) +
    line('M36 74L40 120M92 74L88 120M64 68V80', darker(colour, 0.5), 1.6, 0.8) +
    line('M26 40L20 92', lighter(colour, 0.5), 1.6, 0.5)
  );
}

/**
 * The mouth is turned about its own centre, 113, 25, so the angle doesn't shift it. The 52 degrees
 * follow the wide end of the horn, which runs from 102, 10 to 126, 40.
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
  // No two holes share an x, since 17 and 60 have no common divisor and there are fewer than 60
  // holes. The eighth, for instance, starts at 93, 73 and is 12 long; lengths go 3, 6, 9, 12 and
  // start again.
  const holes = times(46, (index) => pen`M${34 + ((index * 17) % 60)} ${30 + ((index * 29) % 80)}v${3 + (index % 4) * 3}`);
  // The roll is painted over the upper end of the paper, from 18 to 26, and the holes begin at 30,
  // just below it.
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

/** Curls that a composer wore over his own. */
export function powderedWig(): string {
  const white = '#f1ebe6';
  // Everything but the stroke grows with the size. At 30 the curl is 24 high, and its line sweeps
  // from 9 left of the centre the long way round to a point 6 below it.
  const curl = (x: number, y: number, size: number) =>
    shaded(oval(x, y, size, size * 0.8), white, 0.2) +
    line(pen`M${x - size * 0.3} ${y}a${size * 0.3} ${size * 0.22} 0 1 1 ${size * 0.3} ${size * 0.2}`, '#b9a9b4', 2.4);
  // The curls of a side run from top to bottom and overlap, so each lies over the one above. The
  // right side mirrors the left about 64: 22 and 106, 20 and 108, 24 and 104.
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
 * Built from the bottom up, so that the lid covers the upper edge of the sides. The twelve pearls
 * are a twelfth of a turn apart on an ellipse of 37 by 13, flattened like the lid, which keeps
 * them between the medallion and the rim.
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

export function laurelWreath(): string {
  const leaves = (side: 1 | -1) =>
    times(12, (index) => {
      // Measured from the bottom of the wreath, where a quarter turn points because y grows
      // downwards. The twelve pairs go from 0.3 to 2.665 away from it, so the two branches leave a
      // gap at the top and one at the bottom. The first pair for side 1 sits near 50, 110.
      const angle = Math.PI / 2 + side * (0.3 + index * 0.215);
      const [x, y] = [64 + Math.cos(angle) * 46, 64 + Math.sin(angle) * 48];
      // The direction in which the branch grows, at a right angle to the radius; the sign of the
      // side makes both branches climb from the bottom.
      const along = angle + (side * Math.PI) / 2;
      const tone = index % 2 ? '#5f8f4e' : '#7aa65a';
      // One leaf is 7 outside the branch and leans outwards by 0.5, the other is 7 inside and
      // leans inwards.
      return (
        fill(dab(x + Math.cos(angle) * 7, y + Math.sin(angle) * 7, 27, along + side * -0.5, 0.4), tone) +
        fill(dab(x - Math.cos(angle) * 7, y - Math.sin(angle) * 7, 24, along + side * 0.5, 0.4), lighter(tone, 0.2))
      );
    });
  // Berries follow the leaves on the same ellipse of 46 by 48, and the bow comes last, to close
  // the gap at the bottom.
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
 * The rims are painted after the glass and are 2 wider, so they cover its edge. The bridge from 52
 * to 60 reaches into both rims, which end at 53 and 59; it has to be lengthened if the lenses move
 * apart.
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

/** A gilded child's head between two wings, as they sit on doors and organs. */
export function cherub(colour = mix(palette.gold, palette.goldDark, 0.25)): string {
  // Six feathers, each lower, shorter and turned further than the last: from a length of 50 at 0.5
  // radians to 30 at -0.8.
  const wing = times(6, (index) => dab(26 - index * 2, 74 + index * 5 - 12, 50 - index * 4, 0.5 - index * 0.26, 0.2));
  const plumes =
    shaded(wing, colour, 0.34) +
    line(
      times(5, (index) => pen`M${44} ${78 + index * 2}L${8 + index * 5} ${56 + index * 11}`),
      darker(colour, 0.45),
      1.2,
      0.7,
    );
  // The second wing is the first one mirrored, with x becoming 128 - x, so the roots at 44 land on
  // 84. Both are painted before the head, which is 50 wide and hides them. The eight locks go half
  // a turn over the top, from 37 to 91.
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
 * Each triple is a place and a direction in radians, and gives two leaves 8 to the left and right
 * of it, spread by 0.4 either way. At 1.57 the pair hangs straight down.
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
  // Filled first and then used to clip the barbs, which are drawn too long on purpose: 20 across
  // to one side and 16 down on the other. The shaft is painted afterwards and stays unbroken.
  const vane = 'M34 96C20 66 40 28 108 4C112 44 92 84 50 98Z';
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
