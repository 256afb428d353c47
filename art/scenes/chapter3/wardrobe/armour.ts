/*
 * Draws a suit of armour and, separately, its helmet, in one system of coordinates where heights
 * are negative and x = 0 is the middle of the body. The suit has a collar and a plume but no head,
 * and helmet fills that gap at the same position, so both need the same placement. The halberd,
 * leg and arm are fixed strings built once when the module loads; only the helmet depends on
 * arguments, which move its visor, eyes and lids.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { planks } from '../../lib/materials';
import { metal } from '../../lib/metal';
import { blend, solid } from '../../lib/shading';

/** A suit of armour, 120 wide and 270 high, its foot at (0, 0). It is not as empty as it looks. */
const steel = '#9ba4ba';

const plate = (path: string, colour = steel) => solid(metal(path, colour, 'right')) + line(path, darker(colour, 0.55), 0.9, 0.7);
const rivets = (places: readonly (readonly [number, number])[]) => fill(places.map(([x, y]) => oval(x, y, 3)).join(''), palette.gold);
/**
 * Turns the half about x = 0 and keeps the original too, so a half has to be drawn at its real
 * distance from the middle. Its shading is mirrored with it.
 */
const mirrored = (half: string) => `${half}<g transform="scale(-1 1)">${half}</g>`;

/** Narrow plates that slide over each other. */
const lames = (x: number, y: number, width: number, count: number, step: number) =>
  times(count, (index) =>
    plate(
      pen`M${x - width / 2} ${y + index * step}Q${x} ${y + index * step - 4} ${x + width / 2} ${y + index * step}v${step + 2}Q${x} ${y + (index + 1) * step + 4} ${x - width / 2} ${y + (index + 1) * step + 2}Z`,
    ),
  );

/**
 * Its shaft stands at x from 62 to 66. The suit moves it 13 to the left, to between 49 and 53,
 * where the right-hand gauntlet, painted later, closes over it.
 */
const halberd =
  solid(fill('M62 0H66L65 -268H63Z', palette.wood)) +
  plate('M64 -300L69 -268H59Z') +
  plate('M66 -270Q96 -286 92 -250Q94 -226 66 -238Z') +
  plate('M62 -266L40 -252L62 -244Z') +
  solid(fill('M58 -238H70V-232H58Z', palette.gold)) +
  fill(
    times(5, (index) => dab(58 + index * 3, -222, 20, 1.5 + index * 0.05, 0.14)),
    palette.ruby,
  );

const plume = (colour: string) =>
  [-52, -26, 0, 24]
    .map((lean, index) => {
      const tone = index % 2 ? lighter(colour, 0.18) : colour;
      // All four feathers grow from the same root near (4, -262), and lean moves the tip. Zero
      // puts it at (46, -296) and -52 at (20, -270): the absolute value lowers the outer feathers
      // on either side, which gives the plume its arch.
      const feather = pen`M4 -262C${-lean * 0.1} -296 ${24 + lean * 0.2} ${-322 + Math.abs(lean) * 0.2} ${46 + lean * 0.5} ${-296 + Math.abs(lean) * 0.5}C${36 + lean * 0.3} -286 22 -276 10 -258Z`;
      return solid(
        blend(feather, lighter(tone, 0.3), darker(tone, 0.25)) +
          line(pen`M6 -262Q14 -292 ${40 + lean * 0.45} ${-298 + Math.abs(lean) * 0.5}`, lighter(tone, 0.6), 1.4, 0.8),
      );
    })
    .join('');

/**
 * The plates overlap in the order they are listed: the knee lies over the ends of thigh and shin,
 * and the shoe over the narrow plates at the ankle.
 */
const leg =
  plate('M8 -112H32L30 -66H12Z') +
  plate('M9 -70Q21 -78 33 -70L32 -54Q21 -46 10 -54Z') +
  plate('M12 -56H30L29 -12H14Z') +
  line('M21 -52V-16', lighter(steel, 0.6), 1.6, 0.8) +
  lames(24, -14, 24, 2, 6) +
  plate('M12 -6Q30 -14 44 -2V0H12Z');

/**
 * The elbow plate covers the gap between upper arm and forearm, from -156 to -148, so it must
 * follow the first and precede nothing that should hide it. The cuff likewise covers the end of
 * the forearm at -116.
 */
const arm =
  plate('M30 -204Q48 -206 50 -188L48 -156H34Z') +
  lames(41, -206, 30, 3, 7) +
  plate('M33 -158Q42 -164 50 -158L49 -146Q41 -140 34 -146Z') +
  plate('M35 -148H50L52 -116H38Z') +
  plate('M36 -120H54L57 -106H36Z', lighter(steel, 0.1)) +
  plate('M38 -107H56Q58 -92 50 -88Q40 -86 38 -96Z') +
  line('M43 -106V-92M48 -106V-91M53 -106V-94', darker(steel, 0.5), 1.2, 0.8);

/**
 * Painted from back to front. The breastplate comes after the arms and overlaps the shoulders, the
 * skirt of four narrow plates hides the tops of the legs at -112, and the belt covers the seam
 * between breastplate and skirt.
 */
export const armour = () =>
  planks({ x: -56, y: -4, width: 126, height: 18, colour: palette.woodDark, count: 1, upright: false, seed: 4 }) +
  `<g transform="translate(-13 0)">${halberd}</g>` +
  mirrored(leg) +
  mirrored(arm) +
  plate('M-30 -206Q0 -218 30 -206L32 -170L24 -136H-24L-32 -170Z', lighter(steel, 0.05)) +
  line('M0 -208V-138', lighter(steel, 0.7), 2, 0.9) +
  line('M-26 -196Q0 -184 26 -196M-24 -146Q0 -138 24 -146', palette.gold, 2.4) +
  rivets([
    [-24, -190],
    [24, -190],
    [-20, -150],
    [20, -150],
  ]) +
  lames(0, -138, 52, 4, 7) +
  solid(fill('M-27 -140H27V-133H-27Z', palette.woodDark) + metal(oval(0, -136.5, 11))) +
  plate('M-17 -220Q0 -228 17 -220L15 -208Q0 -200 -15 -208Z') +
  plume(mix(palette.ruby, '#e0482e', 0.2));

/** The helmet alone, its visor open by a share from 0 to 1, and where somebody's eyes look: -1 is left, 1 right. */
export function helmet(open: number, look: number, lids = 0): string {
  // The opening in the helmet. It is filled dark first and then clips the face, so the corners
  // that the oval of skin does not reach stay in shadow.
  const face = 'M-17 -246H17V-226Q0 -214 -17 -226Z';
  const skin = '#d9a27c';
  // A look of 1 moves iris and pupil 2.6 to the right. The lid starts at -244 and is 2 high at
  // lids 0, barely touching the eye, but 11 at lids 1, which covers it down to -233. It is clipped
  // to the eye, so it cannot spill onto the cheek.
  const eye = (x: number) =>
    fill(oval(x, -238, 11, 9), '#fffaf0') +
    fill(oval(x + look * 2.6, -238, 6), '#4a7fb8') +
    fill(oval(x + look * 2.6, -238, 3), '#2a1a30') +
    clipped(oval(x, -238, 12, 10), fill(pen`M${x - 7} -244h14v${2 + lids * 9}h-14Z`, darker(skin, 0.12))) +
    (lids ? line(pen`M${x - 5} -236q5 3 10 0`, '#5a3a34', 1.6) : '') +
    line(pen`M${x - 6} ${-245 - open}q6 -3 12 0`, '#3a2a30', 2.4);
  // An open visor rises by up to 17 and shrinks to 0.65 of its height, as if tilted away from us.
  // The term with 248 in the transform makes it shrink towards y = -248 instead of 0. Fully open,
  // its lower tip goes from -212 to about -242, which clears most of the eyes.
  const [lift, squeeze] = [open * -17, 1 - open * 0.35];
  const visor = 'M-21 -249Q0 -256 21 -249L19 -228L0 -212L-19 -228Z';
  const slits = times(4, (index) => pen`M${-13 + index * 7} -226l2 7`);
  // The visor has to follow the face to hide it when shut. The two round bolts come last, at -247,
  // next to the line about which the visor shrinks, so they look like its hinges.
  return (
    plate('M-21 -262Q-20 -280 0 -281Q20 -280 21 -262V-228Q14 -214 0 -212Q-14 -214 -21 -228Z') +
    fill(face, '#2c2038') +
    clipped(face, fill(oval(0, -232, 36, 40), skin) + fill(dab(0, -231, 12, 1.57, 0.26), lighter(skin, 0.25)) + eye(-8) + eye(8)) +
    `<g transform="translate(0 ${lift - 248 * (1 - squeeze)}) scale(1 ${squeeze})">${
      plate(visor, lighter(steel, 0.08)) +
      line('M-16 -240H-2.500M2.500 -240H16', '#241a30', 3.6) +
      line(slits, '#241a30', 1.6) +
      line('M0 -251V-214', lighter(steel, 0.7), 1.6, 0.9)
    }</g>` +
    line('M-2 -281Q0 -262 0 -252', palette.gold, 2.4) +
    solid(metal(oval(-21, -247, 9)) + metal(oval(21, -247, 9)))
  );
}
