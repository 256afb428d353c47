/*
 * Draws small objects as strings of SVG markup, joined with plus signs, so whatever comes later in
 * an expression is painted over what comes before it. Silhouettes are written out as path data,
 * while repeated parts such as bristles, rays and hatching are computed from an index. Where a
 * colour can be passed in, it tints the main body and its lighter and darker shades are derived
 * from it, while accents keep colours of their own. The functions keep no state and don't call
 * each other, so they can be used in any order.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, shaped } from '../../lib/shading';

/** What belongs to the house and its people, each in a box of 128 by 128. */
const cane = '#c99450';
/**
 * The funnel takes its bowl, handle, rim and dark inside from this one tone, so a change here
 * tints all of it except the pale highlight.
 */
const copper = '#c9764a';

/**
 * Painted from back to front. The beard reaches down to 96 and so hangs over the top of the
 * buckle, which begins at 93; face, eyes, nose and hat follow above it. The hands are 11 wide, the
 * same as the strokes of the sleeves, and sit on their ends at 30 and 98, so sleeves and hands
 * have to be moved together.
 */
export const gnome = () =>
  shaped('M40 104Q36 118 46 120H62V104ZM66 104V120H82Q92 118 88 104Z', palette.woodDark) +
  shaped('M38 66Q64 56 90 66L94 106Q64 114 34 106Z', '#3f6aa8') +
  fill('M34 92Q64 100 94 92V99Q64 107 34 99Z', palette.woodDark) +
  fill('M58 93H70V103H58Z', palette.gold) +
  line('M38 72Q22 82 30 96M90 72Q106 82 98 96', '#3f6aa8', 11) +
  fill(oval(31, 97, 11) + oval(97, 97, 11), '#f0c49a') +
  shaped('M38 44Q34 92 64 96Q94 92 90 44Z', '#fff6e8', 0.1) +
  line('M50 66Q50 82 58 90M64 66V92M78 66Q78 82 70 90', '#d8c8c0', 2) +
  shaped('M42 40H86Q88 60 64 62Q40 60 42 40Z', '#f0c49a', 0.12) +
  fill(oval(54, 47, 5) + oval(74, 47, 5), palette.ink) +
  shaped(oval(64, 53, 13, 11), '#e89a80', 0.2) +
  shaped('M36 42Q40 10 74 2Q70 14 80 24Q90 32 92 42Q64 34 36 42Z', '#d0443f') +
  line('M44 34Q50 16 66 8', lighter('#d0443f', 0.5), 2.4, 0.6);

/** A golden rooster that tells where the wind comes from. */
export const weathervane = (gold: string = palette.gold) =>
  line('M64 52V128', '#4a5560', 5) +
  line('M30 96H98', '#4a5560', 4) +
  fill('M24 96L34 90V102Z', '#4a5560') +
  lettering('N', { x: 104, y: 96, size: 15, colour: '#4a5560' }) +
  shaped(
    'M30 20C20 34 22 50 34 54L50 62Q66 68 80 58Q92 50 92 32L102 28L94 20Q92 10 84 14Q80 26 74 34Q60 44 48 34Q50 18 36 8Q40 24 34 30Q36 16 24 12Q30 22 30 20Z',
    gold,
    0.34,
  ) +
  fill('M80 14Q78 4 84 6Q86 0 90 6Q98 4 94 14Z', palette.ruby) +
  fill('M92 28Q98 36 92 40Q88 36 90 30Z', palette.ruby) +
  fill(oval(89, 20, 4), palette.ink) +
  line('M50 46Q62 54 74 44M46 40Q40 34 42 22', darker(gold, 0.4), 2.4, 0.7);

/** With this the sweep brings luck, one chimney at a time. */
export function chimneyBrush(): string {
  // Stroked twice, dark at 6 and light at 3, which leaves a dark edge on both sides. It begins
  // about 30 from the middle of the brush, within the 36 that the bristles reach, and is painted
  // first, so that its end disappears among them.
  const rope = 'M64 62C84 74 104 64 100 46C96 26 66 24 58 40C50 58 76 70 92 56';
  // Spokes of 36 around the point 44, 84. The step of 0.185 is a full turn divided by 34 (6.283 /
  // 34), so the last one, at 6.105, leaves the same gap to the first as between the others.
  // Another number of bristles needs another step.
  const bristles = times(34, (index) => pen`M44 84l${Math.cos(index * 0.185) * 36} ${Math.sin(index * 0.185) * 36}`);
  return (
    line(rope, '#8a6a3c', 6) +
    line(rope, '#d9b67c', 3, 0.9) +
    line(bristles, '#3a3350', 2.6) +
    line(bristles, '#7a70a0', 0.9, 0.7) +
    shaped(oval(44, 84, 22), '#5a6270', 0.4) +
    shaped(oval(44, 84, 10), palette.gold, 0.4)
  );
}

/** The red enamel plate of a street corner. */
export const streetSign = () =>
  shaped('M4 40Q4 34 10 34H118Q124 34 124 40V90Q124 96 118 96H10Q4 96 4 90Z', '#c43a36', 0.12) +
  line('M9 39H119V91H9Z', '#fff6e3', 2.4) +
  lettering('Karlova', { x: 64, y: 59, size: 24, colour: '#fff6e3', maxWidth: 98 }) +
  lettering('Praha 1', { x: 64, y: 80, size: 13, colour: '#fff6e3' }) +
  fill(oval(15, 65, 4) + oval(113, 65, 4), '#7c8494');

/** A jar of fireflies, the smallest lantern of the evening. */
export const fireflies = () =>
  shaped('M40 18H88V30H40Z', '#9aa4b0') +
  blend('M36 32H92Q100 40 100 52V108Q100 120 88 120H40Q28 120 28 108V52Q28 40 36 32Z', '#a8c8d8', '#6f8fb0', 'right') +
  fill(oval(50, 64, 26) + oval(78, 84, 28) + oval(52, 100, 20) + oval(76, 52, 18), '#ffe88a', 0.45) +
  fill(oval(50, 64, 9) + oval(78, 84, 10) + oval(52, 100, 7) + oval(76, 52, 7), '#fffbd0') +
  fill(dab(52, 62, 12, 0.6, 0.3) + dab(80, 82, 12, -0.5, 0.3) + dab(54, 99, 9, 0.2, 0.3), mix(palette.woodDark, palette.ink, 0.4)) +
  line('M38 50V104', '#ffffff', 4, 0.7);

/** It lies upside down by the organ, for those who like the tune. */
export const bowlerHat = (felt = '#3d3854') =>
  shaped('M4 62Q0 46 22 48H106Q128 46 124 62Q112 78 98 76Q100 112 64 114Q28 112 30 76Q16 78 4 62Z', felt) +
  fill(oval(64, 58, 82, 24), darker(felt, 0.55)) +
  fill(oval(64, 60, 68, 16), '#8a3044') +
  [
    [46, 58],
    [62, 62],
    [78, 57],
    [58, 54],
    [72, 64],
  ]
    .map(([x, y]) => shaped(oval(x!, y!, 16, 9), palette.gold, 0.4))
    .join('') +
  line('M31 80Q64 92 97 80', '#8a3044', 6);

/**
 * The weave is not clipped to the crown, so its end points have to follow by hand if the outline
 * changes. The slanting threads run down to 84 or 86, where the peak, painted afterwards from
 * about 81 downwards, hides their lower ends.
 */
export const flatCap = (tweed = '#8a7a64') =>
  shaped('M10 74C8 40 48 24 80 34C106 42 116 62 112 80Q60 92 10 74Z', tweed) +
  line('M28 40L50 84M52 30L74 86M76 32L92 84M14 58Q60 74 110 66M26 42Q70 54 104 50', lighter(tweed, 0.4), 2, 0.5) +
  shaped('M8 72Q58 88 114 78Q118 92 96 98Q40 104 6 86Q2 76 8 72Z', darker(tweed, 0.3)) +
  fill(oval(72, 33, 10, 7), darker(tweed, 0.3));

/** Red, warm and known to the whole house. */
export const longJohns = (wool = '#c8404a') =>
  shaped('M30 10H98L104 60L96 122H74L66 56H62L54 122H32L24 60Z', wool, 0.18) +
  fill('M30 8H98V20H30Z', lighter(wool, 0.3)) +
  fill('M32 114H54V123H32ZM74 114H96V123H74Z', lighter(wool, 0.3)) +
  fill(oval(64, 28, 5) + oval(64, 38, 5) + oval(64, 48, 5), palette.cream) +
  shaped('M78 74H94V92H78Z', '#5f7ab0', 0.1) +
  line('M78 74H94V92H78Z', palette.cream, 1.6);

/**
 * The legs come first and start at 100, a little above the lowest edge of the body at 104, so that
 * the body covers their tops. Tail strokes, wing and feather marks are shades of the given colour;
 * legs, comb, wattle and beak stay as they are.
 */
export const hen = (feathers = '#d99a5c') =>
  line('M58 100V118M74 100V118M50 119H66M66 119H82', '#e8a03c', 5) +
  shaped('M8 34Q30 34 44 58Q66 60 80 42Q84 14 98 14Q112 16 110 38Q116 96 72 104Q28 104 20 68Q18 50 8 34Z', feathers) +
  line('M12 42Q26 46 36 62M16 52Q26 56 32 68', darker(feathers, 0.4), 3) +
  shaped('M42 66Q60 58 80 70Q76 92 56 90Q40 86 42 66Z', darker(feathers, 0.14)) +
  line('M50 74Q60 82 72 76M52 82Q60 88 68 84', lighter(feathers, 0.5), 2.6) +
  fill('M88 16Q84 4 92 6Q96 -2 102 6Q110 4 108 16Z', '#d83a42') +
  fill('M108 34Q116 44 108 50Q102 44 106 34Z', '#d83a42') +
  fill('M109 24L123 30L109 34Z', palette.gold) +
  fill(oval(100, 26, 6), palette.ink);

/** He comes over the roofs when the house is asleep, or too busy. */
export const fox = (fur = '#d8703a') =>
  shaped('M30 76C4 74 -2 44 14 28C14 48 28 54 40 60Z', fur) +
  shaped('M14 28C8 34 4 42 6 52L20 48Q14 40 14 28Z', '#fff6e8', 0.1) +
  line('M38 88L34 112M50 88V112M82 84L86 112M92 80L98 112', darker(fur, 0.55), 8) +
  shaped('M30 74Q34 54 58 58H86Q104 60 98 84Q86 94 58 92Q34 94 30 74Z', fur) +
  shaped('M80 62Q78 36 88 22L96 34H106L114 22Q120 38 114 48L126 58Q118 68 104 68Q96 78 80 62Z', lighter(fur, 0.06)) +
  fill('M98 56Q112 52 126 58Q118 68 104 68Q98 66 98 56Z', '#fff6e8') +
  fill(oval(126, 58, 7, 6) + oval(104, 48, 5), palette.ink);

/** A lizard that is any colour it likes. */
export const chameleon = (green = '#8fbf4a') =>
  line('M40 78C10 86 4 54 22 48C36 46 38 64 26 64', darker(green, 0.3), 10) +
  line('M40 78C10 86 4 54 22 48C36 46 38 64 26 64', green, 6.5) +
  line('M50 84L44 104M80 84L86 104', darker(green, 0.3), 8) +
  shaped('M32 76Q44 40 78 44Q90 26 98 34Q122 44 122 62Q108 76 90 74Q84 92 56 90Q36 90 32 76Z', green) +
  line('M52 54L48 84M64 50L62 88M76 50L76 86', '#e8e88a', 4, 0.7) +
  shaped(oval(100, 52, 20), lighter(green, 0.3)) +
  fill(oval(102, 52, 8), palette.ink) +
  line('M104 68Q114 68 121 62', darker(green, 0.5), 2.4);

/**
 * The cup is painted after the nut because its lower edge sags to 63 and so hides the straight top
 * of the nut at 54. The hatching is seven pairs of strokes 12 apart, one leaning each way: the
 * first pair runs from 26, 32 to 20, 56 and from 24, 56 to 32, 30.
 */
export const acorn = () =>
  shaped('M26 54Q30 110 64 124Q98 110 102 54Z', '#b8803c', 0.36) +
  shaped('M18 56Q16 24 64 22Q112 24 110 56Q64 70 18 56Z', '#7a5a34') +
  line(
    times(7, (index) => pen`M${26 + index * 12} 32l-6 24M${24 + index * 12} 56l8 -26`),
    lighter('#7a5a34', 0.3),
    2,
    0.6,
  ) +
  line('M64 24Q62 10 72 4', '#7a5a34', 7);

/**
 * The rim is 108 wide around 64, so it ends at 10 and 118, exactly at the upper corners of the
 * bowl, and its lower edge at 47 covers the bowl's curved top, which dips to 46. The handle is
 * painted first and comes out from behind.
 */
export const funnel = () =>
  line('M112 32Q126 36 116 50', darker(copper, 0.3), 5) +
  shaped('M10 34Q64 58 118 34L76 86L70 124H60L54 86Z', copper, 0.36) +
  shaped(oval(64, 34, 108, 26), lighter(copper, 0.16), 0.2) +
  fill(oval(64, 36, 88, 17), darker(copper, 0.6)) +
  line('M30 54L56 84', '#ffe0c8', 4, 0.7);

/** Left behind by the mason who promised to come back in spring. */
export const trowel = () =>
  shaped('M8 120L16 62Q42 50 66 72Q64 104 8 120Z', '#b8c0cc', 0.4) +
  line('M14 114Q40 92 54 70', '#ffffff', 3, 0.7) +
  line('M56 70L66 50L80 54', '#7c8698', 7) +
  shaped('M74 60L108 12Q120 8 124 18L90 66Q80 70 74 60Z', palette.woodLight) +
  line('M88 46L100 54', darker(palette.woodLight, 0.4), 3);

/** It knows the hour only as long as the sun shines. */
export const sundial = () =>
  shaped('M10 14Q64 -4 118 14V96Q64 128 10 96Z', '#f0dcae', 0.16) +
  line('M16 19Q64 3 112 19V92Q64 121 16 92Z', '#b8583c', 3) +
  line(
    times(9, (ray) => {
      // In radians, with y growing downwards, so the rays fan out below the centre. They run from
      // 0.26 to 2.884, which leaves the same 0.26 up to half a turn; the fifth ray, at 1.572,
      // points straight down.
      const angle = 0.26 + ray * 0.328;
      // The rays begin on a circle of 22 but end on an ellipse of 48 by 58, because the plate is
      // taller below the centre than it is wide. The middle ray goes from 64, 58 to 64, 94, and 48
      // sideways keeps the outer ones within the border at 112.
      return pen`M${64 + Math.cos(angle) * 22} ${36 + Math.sin(angle) * 22}L${64 + Math.cos(angle) * 48} ${36 + Math.sin(angle) * 58}`;
    }),
    '#8a5a3c',
    2.4,
  ) +
  fill(
    times(12, (ray) => dab(64 + Math.cos(ray * 0.524) * 16, 36 + Math.sin(ray * 0.524) * 16, 13, ray * 0.524, 0.3)),
    palette.gold,
  ) +
  shaped(oval(64, 36, 22), palette.gold, 0.3) +
  shaped('M62 34H68L88 84L84 86Z', '#4a5560');

/** A pair of old skis that winter it out on the gallery. */
export const skis = () =>
  [-1, 1]
    .map(
      (side) =>
        `<g transform="translate(64 64) rotate(${side * 8}) translate(${side * 10} 0)">` +
        shaped('M-6 -52Q-7 -64 2 -66Q8 -64 6 -52V62H-6Z', side < 0 ? cane : lighter(cane, 0.1)) +
        fill('M-6 -42H6V-34H-6Z', '#c8404a') +
        shaped('M-8 2H8V18H-8Z', '#4a3a3c') +
        '</g>',
    )
    .join('');
