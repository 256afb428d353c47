/*
 * Builds stage costumes, props and keepsakes as strings of SVG markup around a middle near (64,
 * 64), for the caller to place and scale. Each function stands alone and keeps no state. Where a
 * colour can be passed in, the lighter and darker tones are worked out from it, so one argument
 * recolours the main parts together. Repeated parts such as feathers, teeth and petals are placed
 * by arithmetic on their index, not by chance. Pieces are painted in the order they are joined, so
 * backs and joints come first and the parts that hide them later.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { box, dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, shaped } from '../../lib/shading';

/** Costumes, properties and small treasures of forty years at the opera, each in a box of 128 by 128. */

/** A dancer's skirt, layer upon layer of tulle, on its hanger. */
export function tutu(colour = '#f2a0b4'): string {
  // One tier of the skirt: 17 strokes fanned around x = 64, where wide sets the spread and y the
  // height. The strokes keep their length of 34 whatever the tier's width.
  const layer = (wide: number, y: number, tone: string) =>
    fill(
      times(17, (index) => {
        // Runs from -0.47 to 0.47 and is 0 for the ninth stroke, so the tier is symmetrical.
        const share = (index + 0.5) / 17 - 0.5;
        // The middle stroke hangs straight down at 1.57 radians. The outer ones turn by almost 1
        // radian and sit 4.7 higher, which rounds the tier. At a width of 124 the first is centred
        // at x = 11.5.
        return dab(64 + share * wide * 0.9, y + 8 - Math.abs(share) * 10, 34, 1.57 - share * 2.1, 0.36);
      }),
      tone,
      0.75,
    );
  // The tiers go from wide, low and dark to narrow, high and pale, so a rim of each lower one
  // still shows. The bodice comes after them and covers their upper ends.
  return (
    line('M64 20V10Q64 2 71 4', '#7c8494', 3) +
    line('M38 32L64 20L90 32', palette.wood, 5) +
    layer(124, 94, darker(colour, 0.16)) +
    layer(116, 86, colour) +
    layer(100, 80, lighter(colour, 0.4)) +
    shaped('M42 34Q46 46 40 74H88Q82 46 86 34L76 44Q64 50 52 44Z', mix(colour, palette.ruby, 0.4), 0.2) +
    line('M64 48V72M54 46L56 72M74 46L72 72', lighter(colour, 0.5), 1.8) +
    line('M40 74H88', palette.gold, 4)
  );
}

/** A feather boa for a third act. */
export function featherBoa(colour = '#8a5ab0'): string {
  // The line the boa hangs along, for a share from 0 to 1. It falls from y = 14 to 114 and swings
  // through 9 radians, almost one and a half waves, with the swing shrinking from 44 to 32.
  const at = (share: number) => [64 + Math.sin(share * 9) * (44 - share * 12), 14 + share * 100] as const;
  const plumes = (tone: string, size: number, shift: number) =>
    fill(
      times(220, (index) => {
        // Dividing by 219, one less than the number of feathers, puts the first and the last
        // exactly on the two ends.
        const [x, y] = at(index / 219);
        // Each feather turns 2.4 radians, about 137.5 degrees, on from the one before, so
        // neighbours never line up in rows. The extra 0.9 sweeps it sideways instead of straight
        // out from the line.
        return dab(x + Math.cos(index * 2.4) * shift, y + Math.sin(index * 2.4) * shift, size, index * 2.4 + 0.9, 0.24);
      }),
      tone,
    );
  // All three coats use the same points and angles. The dark one is longest and lies furthest out,
  // so it stays visible as an edge around the two painted over it.
  return plumes(darker(colour, 0.35), 20, 8) + plumes(colour, 16, 6) + plumes(lighter(colour, 0.4), 8, 5);
}

/** The little woman comes out for sun, the little man for rain. */
export const weatherHouse = () =>
  shaped('M16 56H112V112H16Z', palette.woodLight) +
  line('M16 68H112M16 80H112M16 92H112', darker(palette.woodLight, 0.3), 1.6, 0.7) +
  fill('M24 112V82A16 16 0 0 1 56 82V112ZM72 112V82A16 16 0 0 1 104 82V112Z', darker(palette.woodDark, 0.4)) +
  shaped('M30 112L35 92H47L52 112Z', '#d0443f') +
  fill(oval(41, 87, 12), '#f0c49a') +
  fill('M33 85Q41 74 49 85Z', palette.gold) +
  shaped('M80 108L82 94H94L96 108Z', '#4a5f8c') +
  fill(oval(88, 90, 10), '#d8a880') +
  shaped('M4 60L64 6L124 60L116 68L64 22L12 68Z', '#b8433f') +
  fill(oval(64, 48, 19), palette.cream) +
  line('M64 48L70 41', palette.rubyDark, 2.6) +
  shaped('M8 110H120V120H8Z', palette.leafDark) +
  fill(
    times(6, (bloom) => oval(18 + bloom * 18.4, 109, 6)),
    '#ffd0d4',
  );

/** It rises over the stage in the first act, on a wire. */
export const tinSun = (gold: string = palette.gold) =>
  times(12, (ray) =>
    placed(
      shaped(
        ray % 2 ? 'M-8 -34Q-12 -46 0 -52Q8 -58 4 -64Q18 -52 8 -34Z' : 'M-9 -34L0 -64L9 -34Z',
        ray % 2 ? darker(gold, 0.14) : gold,
        0.3,
      ),
      64,
      64,
      ray * 30,
    ),
  ) +
  shaped(oval(64, 64, 74), lighter(gold, 0.12), 0.3) +
  line('M44 52Q51 46 58 52M70 52Q77 46 84 52', darker(gold, 0.62), 3.4) +
  fill(oval(51, 58, 8) + oval(77, 58, 8), darker(gold, 0.7)) +
  line('M64 56L60 70H67', darker(gold, 0.45), 2.6) +
  line('M48 78Q64 92 80 78', '#b8433f', 4.4) +
  fill(oval(44, 72, 12, 9) + oval(84, 72, 12, 9), '#e8805a', 0.7);

/** For guests whom the sun wakes too early. */
export const sleepMask = (silk = '#7a5aa8') =>
  line('M8 56Q-4 84 30 96Q64 104 98 96Q132 84 120 56', darker(silk, 0.2), 5) +
  shaped('M64 40C86 26 116 28 122 46C126 70 104 88 86 84Q72 80 64 68Q56 80 42 84C24 88 2 70 6 46C12 28 42 26 64 40Z', silk) +
  line(
    'M64 45C86 32 112 34 117 48C120 66 102 82 88 79Q74 76 64 62Q54 76 40 79C26 82 8 66 11 48C16 34 42 32 64 45Z',
    palette.goldLight,
    2,
    0.9,
  ) +
  line('M24 56Q36 68 48 58M80 58Q92 68 104 56M28 61l-4 6M36 64v7M44 62l4 5M84 62l-4 5M92 64v7M100 61l4 6', palette.cream, 2.8);

/** For heads that get cold at night. */
export function nightcap(colour = '#fbf4ec'): string {
  // Used twice, as the filled shape and as the clip for the stripes, so the two cannot drift
  // apart.
  const cap = 'M18 92C16 50 42 22 72 24C100 26 116 44 118 78Q108 66 100 70Q104 50 86 50Q100 64 102 94Z';
  // The stripes start 16 apart below the cap and end 6 apart near its tip, and the clip trims
  // them. The band and the bobble reach past the cap's outline and therefore stay outside the
  // clip.
  return (
    clipped(
      cap,
      blend(cap, lighter(colour, 0.3), darker(colour, 0.12)) +
        line(
          times(8, (stripe) => pen`M${10 + stripe * 16} 110C${14 + stripe * 14} 60 ${40 + stripe * 9} 30 ${78 + stripe * 6} 20`),
          '#9ab4d4',
          4,
          0.8,
        ),
    ) +
    shaped('M12 88Q60 78 108 90V106Q60 94 14 106Z', colour, 0.14) +
    shaped(oval(114, 84, 22), '#ffffff', 0.2)
  );
}

/**
 * The stalk is painted first so that the crown covers its foot. The dark band goes over the crown
 * and reaches below it, which makes the rim.
 */
export const beret = (colour = '#b8324c') =>
  line('M64 24Q62 12 72 10', darker(colour, 0.3), 6) +
  shaped('M8 64C4 36 38 20 66 22C100 22 126 44 120 66C116 84 92 82 64 82C36 82 12 84 8 64Z', colour) +
  shaped('M26 74Q64 84 102 74L98 92Q64 100 30 92Z', darker(colour, 0.3)) +
  line('M28 42Q44 30 64 30', lighter(colour, 0.5), 4, 0.5);

/** One half of a pair. */
export const mitten = (colour = '#4f7aa0') =>
  shaped('M30 92V44Q32 10 62 10Q90 12 90 46V58Q104 40 116 50Q120 60 104 78L90 94Z', colour) +
  line('M40 46l8 -8l8 8l8 -8l8 8l8 -8M40 60l8 -8l8 8l8 -8l8 8l8 -8', palette.cream, 4) +
  fill(
    times(3, (flake) => dab(62, 30, 14, flake * 1.05, 0.2)),
    palette.cream,
  ) +
  shaped('M24 88H96V118H24Z', palette.ruby, 0.2) +
  line(
    times(9, (rib) => pen`M${31 + rib * 7.4} 91V116`),
    darker(palette.ruby, 0.4),
    2.2,
    0.7,
  );

/** What a wardrobe mistress fears most. */
export const moth = (colour = '#e0c9a0') => {
  // Only the right-hand pair of wings is drawn; its inner edge lies just right of x = 64 so that
  // the body can cover it.
  const wing =
    shaped('M66 44C84 16 116 20 122 34C122 58 96 72 68 66Z', colour, 0.2) +
    shaped('M68 64C96 66 108 84 96 100C80 108 68 88 66 72Z', lighter(colour, 0.16), 0.2) +
    line('M76 48Q96 34 114 38M78 58Q96 54 110 52', darker(colour, 0.35), 2.2, 0.7) +
    fill(oval(100, 44, 11), darker(colour, 0.45)) +
    fill(oval(100, 44, 5), palette.cream);
  // The transform turns x into 128 - x, so the spot at 100 appears again at 28. The body spans 56
  // to 72 and must come after both pairs to hide where they meet.
  return (
    line('M60 34Q50 16 38 18M68 34Q78 16 90 18', darker(colour, 0.5), 3) +
    wing +
    `<g transform="translate(128 0) scale(-1 1)">${wing}</g>` +
    shaped('M64 30Q74 36 72 64Q70 92 64 100Q58 92 56 64Q54 36 64 30Z', darker(colour, 0.25)) +
    line('M57 62H71M58 72H70M59 82H69', darker(colour, 0.55), 2)
  );
};

/** An angel of straw and paper for the top of a tree. */
export const angel = () =>
  fill(oval(64, 12, 38, 10), palette.gold) +
  fill(oval(64, 12, 26, 4), '#fff6e3') +
  shaped('M56 50C34 22 6 34 8 58C18 56 16 66 24 66C32 66 32 76 54 70Z', '#ffffff', 0.1) +
  shaped('M72 50C94 22 122 34 120 58C110 56 112 66 104 66C96 66 96 76 74 70Z', '#ffffff', 0.1) +
  line('M20 46Q34 42 50 56M20 56Q36 54 50 62M108 46Q94 42 78 56M108 56Q92 54 78 62', '#d4c4dc', 2) +
  shaped('M54 48H74L94 116Q64 126 34 116Z', '#fff3e2', 0.12) +
  line('M38 108Q64 117 90 108M60 54L50 114M68 54L78 114', palette.gold, 2, 0.9) +
  shaped(oval(64, 34, 26), '#f4cfa8', 0.12) +
  fill('M50 36C48 14 80 14 78 36Q72 24 64 26Q56 24 50 36Z', palette.goldDark) +
  fill(oval(59, 35, 3) + oval(69, 35, 3), palette.ink);

/**
 * The right row of teeth sits 2.9 lower than the left, half of the 5.8 step, so the two interlock
 * between x = 62 and 66. The last tooth is at y = 121.1, just inside the tapes, which end at 124.
 */
export const zipper = (colour = '#4f7aa0') =>
  shaped('M44 4H60V124H44ZM68 4H84V124H68Z', colour, 0.16) +
  line(
    times(20, (index) => pen`M58 ${8 + index * 5.8}h8M62 ${10.9 + index * 5.8}h8`),
    palette.gold,
    2.6,
  ) +
  shaped('M54 40H74L78 60H50Z', '#c9ced8', 0.4) +
  shaped('M58 58H70L73 84Q64 90 55 84Z', '#c9ced8', 0.4) +
  fill(box({ x: 61, y: 66, width: 6, height: 11 }), '#5a6172');

/** For the shepherds of a pastoral, who never had a sheep. */
export const crook = (wood = mix(palette.wood, palette.goldDark, 0.2)) =>
  line('M56 152V-4C56 -34 96 -34 94 -6Q90 8 80 2', darker(wood, 0.45), 10) +
  line('M56 152V-4C56 -34 96 -34 94 -6Q90 8 80 2', wood, 6.4) +
  line('M54.500 148V-2C56 -24 76 -32 86 -20', lighter(wood, 0.5), 1.6, 0.8) +
  line('M52 34Q60 40 60 46M52 44Q60 50 60 56', '#d0443f', 4);

/** A wreath of straw and cornflowers from last summer. */
export const wreath = () =>
  line(oval(64, 66, 84), darker(palette.goldDark, 0.2), 20) +
  fill(
    times(70, (index) => {
      // 70 steps of 0.0898 make 6.286, one full turn, so a different number of straws needs a
      // different step.
      const angle = index * 0.0898;
      // The straws lie at radii 38, 42 and 46 in turn, within the thick ring around 42. A straw
      // along the ring would need angle + 1.57; the further 0.33 lets its ends stick out.
      return dab(
        64 + Math.cos(angle) * (42 + (index % 3) * 4 - 4),
        66 + Math.sin(angle) * (42 + (index % 3) * 4 - 4),
        22,
        angle + 1.9,
        0.14,
      );
    }),
    palette.goldLight,
  ) +
  times(7, (bloom) => {
    // Seven steps of 0.9 make 6.3, again one turn, and the petals below use the same step.
    const [x, y] = [64 + Math.cos(bloom * 0.9) * 42, 66 + Math.sin(bloom * 0.9) * 42];
    return (
      fill(
        times(7, (petal) => dab(x + Math.cos(petal * 0.9) * 6, y + Math.sin(petal * 0.9) * 6, 11, petal * 0.9, 0.5)),
        bloom % 2 ? '#d0443f' : '#4a6fc0',
      ) + fill(oval(x, y, 6), bloom % 2 ? palette.ink : '#e8ecff')
    );
  });

/** From an opera about the Golden West; it has arrested nobody since. */
export function sheriffBadge(gold: string = palette.gold): string {
  const corners = Array.from({ length: 12 }, (_, corner) => {
    // Twelve corners 30 degrees apart, starting at the top: even ones reach 54 and odd ones 33,
    // which gives a star of six points. Corner 0 lands on (64, 10).
    const [angle, reach] = [corner * 0.5236 - Math.PI / 2, corner % 2 ? 33 : 54];
    return [64 + Math.cos(angle) * reach, 64 + Math.sin(angle) * reach] as const;
  });
  // Picks the outer corners by the same even count that set their reach, so both tests must change
  // together.
  const tips = corners.filter((_, corner) => corner % 2 === 0);
  return (
    shaped(`M${corners.map(([x, y]) => pen`${x} ${y}`).join('L')}Z`, gold, 0.36) +
    tips.map(([x, y]) => shaped(oval(x, y, 16), lighter(gold, 0.2), 0.36)).join('') +
    line(oval(64, 64, 54), darker(gold, 0.45), 2.4) +
    lettering('Sheriff', { x: 64, y: 64, size: 17, colour: darker(gold, 0.7), maxWidth: 48 })
  );
}
