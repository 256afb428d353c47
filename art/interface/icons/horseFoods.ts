/*
 * Draws foods and medicines as icons and gathers them in two lists, in which the position of an
 * entry is what other code goes by. Small helpers for stems, leaves, gloss and cubes are shared by
 * several foods, and the red cross by the medicines. Parts that grow out of a fruit are drawn
 * before it, so that the body covers their lower ends. Some icons open a group in one string and
 * close it in a later one, so the two tags must be kept in balance.
 */
import { mix } from '../../kit/colour';
import { area, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { solid, type Tone, toneOf, tones, vivid, volume } from '../paint';
import { box, circle, oval, polygon } from '../shapes';
import { icon } from './icon';

/** What the horses eat, in the order in which their foods are unlocked. */

const gloss = (x: number, y: number, width: number, height: number, angle = -35) =>
  area(oval(x, y, width, height), '#ffffff', `opacity="0.65" transform="rotate(${angle} ${x} ${y})"`);

/**
 * The darker stroke is 4 wider than the light one on top and so leaves an edge of 2 on either
 * side.
 */
const stem = (path: string, width = 6) => line(path, tones.wood.edge, width + 4) + line(path, tones.wood.light, width);

/** A leaf with its vein, from its stalk at the given point. */
const leaf = (x: number, y: number, length: number, angle: number) => {
  // The curves scale with the length, and the stalk lies at the origin of the group. The angle
  // therefore turns the leaf around its stalk: 0 points right and -90 straight up.
  const half = length / 2;
  return `<g transform="translate(${x} ${y}) rotate(${angle})">${solid(`M0,0C${half * 0.4},${-half * 0.8} ${half * 1.4},${-half * 0.8} ${length},0C${half * 1.4},${half * 0.7} ${half * 0.4},${half * 0.7} 0,0Z`, tones.leaf, { edge: 2.6, depth: 4 })}${line(`M${length * 0.12},0H${length * 0.8}`, tones.leaf.dark, 2, 'opacity="0.7"')}</g>`;
};

/**
 * These tones are mixed from the palette, so they follow when a palette colour changes. The pill
 * bottle uses the base of this one as well.
 */
const orange = toneOf(vivid(mix(palette.gold, palette.ruby, 0.36), 0.35));
const plumTone = toneOf(vivid(mix(palette.night, palette.ruby, 0.5), 0.25));
const beetTone = toneOf(vivid(mix(palette.rubyDark, palette.ruby, 0.3), 0.2));

const apple = icon(
  () =>
    stem('M50,30C49,20 52,12 57,6') +
    leaf(54, 20, 38, -22) +
    solid('M50,29C40,19 11,19 8,50C6,76 27,97 40,96C45,96 47,93 50,93C53,93 55,96 60,96C73,97 94,76 92,50C89,19 60,19 50,29Z', tones.ruby, {
      edge: 3,
      depth: 9,
    }) +
    line('M38,33Q50,41 62,33', tones.ruby.edge, 4, 'opacity="0.55"') +
    gloss(27, 46, 12, 8),
);

const carrot = icon(
  () =>
    `<g transform="translate(-1 8) scale(0.9)">${leaf(68, 32, 40, -78)}${leaf(70, 32, 42, -14)}${leaf(68, 32, 44, -46)}` +
    solid('M40,32C50,18 74,26 74,44C72,62 36,88 14,96C6,98 2,94 5,87C12,66 28,46 40,32Z', orange, { edge: 3, depth: 8 }) +
    line('M40,42L52,50M58,58L66,62M28,58L38,66M38,78L44,80M18,74L25,79', orange.edge, 3, 'opacity="0.6"') +
    gloss(54, 34, 10, 5) +
    '</g>',
);

const water = icon(() => {
  // Used for the edge and for the water surface. Its radii of 40 and 12 are repeated in the arc at
  // the top of the bucket, which follows the front half of this oval; change them together or a
  // gap opens.
  const rim = oval(50, 36, 40, 12);
  // The handle comes first and passes behind the bucket; the rim comes after the bucket and covers
  // its upper edge.
  return (
    line('M12,36C16,-8 84,-8 88,36', tones.stone.edge, 9) +
    line('M12,36C16,-8 84,-8 88,36', tones.stone.light, 4.5) +
    solid('M10,36A40,12 0 0 0 90,36L79,86Q77,95 50,95Q23,95 21,86Z', tones.blue, { edge: 3, depth: 8 }) +
    line('M15,56Q50,72 85,56', tones.blue.light, 3.5, 'opacity="0.8"') +
    line(rim, tones.blue.edge, 7) +
    area(rim, slant('#ffffff', tones.water.light, tones.water.base)) +
    line('M26,36Q36,31 46,36T66,36', '#ffffff', 3, 'opacity="0.9"')
  );
});

const pear = icon(
  () =>
    stem('M53,20C52,12 56,6 62,3') +
    leaf(55, 14, 34, 4) +
    solid(
      'M52,14C66,14 67,30 72,44C86,55 92,74 79,88C68,99 34,99 23,88C9,74 16,55 31,44C36,30 38,14 52,14Z',
      { light: tones.sun.light, base: mix(palette.leafLight, palette.gold, 0.35), dark: palette.leaf, edge: tones.leaf.edge },
      { edge: 3, depth: 9 },
    ) +
    gloss(36, 56, 12, 7, -55),
);

/** A block in the corner view, its upper corner at the given point. */
function cube(x: number, y: number, size: number, tone: Tone): string {
  // Half is the reach to either side as well as the height of the side faces, and up is the slope
  // of the top. At a size of 46 they are 23 and 12.88, so the cube is 46 wide and 48.76 high.
  const [half, up] = [size * 0.5, size * 0.28];
  const top = `${x},${y} ${x + half},${y + up} ${x},${y + 2 * up} ${x - half},${y + up}`;
  const left = `${x - half},${y + up} ${x},${y + 2 * up} ${x},${y + 2 * up + half} ${x - half},${y + up + half}`;
  const right = `${x + half},${y + up} ${x},${y + 2 * up} ${x},${y + 2 * up + half} ${x + half},${y + up + half}`;
  // Goes round the six outer corners and leaves out the inner one at y + 2 * up, where the three
  // faces meet. Its corners are rounded, so the sharp faces are clipped to it.
  const outline = polygon(
    `${x},${y} ${x + half},${y + up} ${x + half},${y + up + half} ${x},${y + 2 * up + half} ${x - half},${y + up + half} ${x - half},${y + up}`,
    4,
  );
  return (
    line(outline, tone.edge, 6) +
    area(outline, tone.base) +
    clipped(
      outline,
      area(polygon(top), slant('#ffffff', tone.light)) +
        area(polygon(left), slant(tone.light, tone.base)) +
        area(polygon(right), slant(tone.base, tone.dark)),
    ) +
    volume(outline, '#ffffff', tone.dark, 2, 0.5)
  );
}

const sugar = icon(() => {
  const brown = toneOf(mix(palette.woodLight, palette.gold, 0.3));
  const grains = [
    [20, 58],
    [28, 70],
    [70, 62],
    [78, 74],
    [44, 22],
    [56, 28],
    [48, 34],
    [36, 80],
    [64, 80],
  ] as const;
  // The lower cubes reach from 4 to 50 and from 50 to 96, so they just touch. The third is drawn
  // over that joint, and the grains come last because their places are given for the finished
  // pile.
  return (
    cube(27, 42, 46, brown) +
    cube(73, 42, 46, brown) +
    cube(50, 8, 46, brown) +
    area(grains.map(([x, y]) => circle(x, y, 1.8)).join(''), '#ffffff', 'opacity="0.8"')
  );
});

const cucumber = icon(() => {
  const body = 'M8,76C2,62 22,32 48,16C66,5 88,2 94,14C99,28 76,52 56,68C36,84 14,92 8,76Z';
  // The fruit is darker than the leaves: the usual leaf colour becomes its light, and the darker
  // ones move up in the same way.
  const green = { ...tones.leaf, light: palette.leaf, base: palette.leafDark, dark: mix(palette.leafDark, palette.night, 0.3) };
  // Six seeds lie 60 degrees apart at a distance of 9 from the centre, well inside the flesh at
  // 17.5. The angles are in degrees and have to be converted for the sine and cosine.
  const slice = (x: number, y: number) =>
    solid(circle(x, y, 21), green, { edge: 2.6, depth: 2 }) +
    area(circle(x, y, 17.5), slant('#f6ffd8', palette.leafLight)) +
    area(
      [0, 60, 120, 180, 240, 300]
        .map((angle) => oval(x + Math.cos((angle * Math.PI) / 180) * 9, y + Math.sin((angle * Math.PI) / 180) * 9, 2.6, 1.8))
        .join(''),
      palette.cream,
    );
  return (
    solid(body, green, { edge: 3, depth: 8 }) +
    line('M20,70C32,50 52,34 78,20M30,76C44,62 64,46 86,24', palette.leafLight, 3, 'opacity="0.55"') +
    slice(72, 74)
  );
});

const beetRoot = icon(
  () =>
    leaf(46, 36, 38, -118) +
    leaf(54, 36, 38, -62) +
    leaf(50, 36, 40, -90) +
    line('M50,38V16M46,38L36,18M54,38L64,18', tones.ruby.base, 4) +
    solid('M50,36C76,30 92,46 88,62C84,80 64,84 56,90C52,94 52,98 47,101C47,96 47,93 43,90C34,84 16,80 12,62C8,46 24,30 50,36Z', beetTone, {
      edge: 3,
      depth: 9,
    }) +
    line('M30,72Q50,80 70,72M36,80Q50,86 64,80', beetTone.edge, 2.4, 'opacity="0.5"') +
    gloss(30, 52, 11, 7),
);

const hay = icon(() => {
  const colours = [tones.gold.dark, tones.gold.base, tones.sun.light, mix(palette.gold, palette.paperEdge, 0.4)];
  // The scatter is computed from the index and not drawn at random, so the bale looks the same
  // each time.
  const stalks = Array.from({ length: 46 }, (_, at) => {
    // Since 17 and 46 share no factor, each of the 46 places from -0.5 to 0.5 is taken once, but
    // in a jumbled order, so neighbours overlap irregularly. Index 1 gets 17 / 45 - 0.5, about
    // -0.12. A new count needs a matching divisor and a factor that still shares none with it.
    const [share, order] = [((at * 17) % 46) / 45 - 0.5, at % 4];
    // The spread is 92 at the top and 74 at the foot, with a shift of up to 4 and 3 either way.
    // The curves below are drawn in to 24 at the middle, where the band ties them. Index 1 thus
    // starts about 8 left of the centre and ends about 7 left of it.
    const [top, foot] = [share * 92 + ((at * 7) % 9) - 4, share * 74 + ((at * 5) % 7) - 3];
    return line(
      `M${50 + top},${8 + Math.abs(share) * 26 + ((at * 11) % 10)}Q${50 + share * 24},52 ${50 + foot},${94 - ((at * 3) % 8)}`,
      colours[order]!,
      3.6,
    );
  }).join('');
  // A dark bale shape below the stalks, so that the gaps between them don't show the background.
  const ground = 'M8,20Q50,-6 92,20Q60,54 86,94Q50,102 14,94Q40,54 8,20Z';
  return (
    line(ground, tones.gold.edge, 7) +
    area(ground, tones.gold.dark) +
    stalks +
    solid(box(30, 47, 40, 13, 5), tones.ruby, { edge: 2.6, depth: 4 })
  );
});

const salt = icon(() => {
  const rose: Tone = {
    light: '#ffffff',
    base: mix(palette.cream, palette.ruby, 0.12),
    dark: mix(palette.paperEdge, palette.ruby, 0.34),
    edge: mix(palette.rubyDark, palette.wood, 0.5),
  };
  // The hole at 50,35 lies near the middle of the cube's upper face, which is at about 36. The
  // cord starts inside the hole and so has to be drawn after it.
  return (
    cube(50, 12, 86, rose) +
    area(oval(50, 35, 12, 6.5), rose.edge) +
    line('M50,34C44,16 58,10 50,-2', tones.wood.edge, 8) +
    line('M50,34C44,16 58,10 50,-2', tones.oak.light, 4.5) +
    line('M20,56L26,64M34,74L40,70M66,66L72,74M80,50L76,58', '#ffffff', 3, 'opacity="0.8"')
  );
});

const plums = icon(() => {
  // The plum is drawn around 0,0, so it turns around its own centre before it is moved to its
  // place.
  const plum = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${solid('M0,-29C22,-31 29,-10 26,6C23,24 10,31 0,31C-10,31 -23,24 -26,6C-29,-10 -22,-31 0,-29Z', plumTone, { edge: 3, depth: 7 })}${line('M2,-26Q-12,0 2,28', plumTone.edge, 3, 'opacity="0.6"')}${gloss(-13, -9, 7, 4.5, -60)}</g>`;
  // Both stems end at 56,10, where the leaf hides the joint, and the plums cover their lower ends.
  return (
    stem('M32,42C36,24 46,14 56,10', 4) + stem('M70,48C68,30 62,18 56,10', 4) + leaf(56, 11, 40, 8) + plum(70, 67, -8) + plum(31, 62, 8)
  );
});

const okra = icon(() => {
  // The cap is drawn after the pod and overlaps its upper edge, so the two look joined.
  const pod = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${solid('M-13,-30Q0,-36 13,-30C17,-4 8,34 0,52C-8,34 -17,-4 -13,-30Z', { ...tones.leaf, base: mix(palette.leaf, palette.leafLight, 0.4) }, { edge: 2.8, depth: 6 })}${line('M-4,-28Q-6,6 -1,40M5,-28Q7,6 1,40', tones.leaf.dark, 2.4, 'opacity="0.6"')}${solid('M-14,-28Q0,-22 14,-28Q12,-40 4,-42V-52H-4V-42Q-12,-40 -14,-28Z', tones.leaf, { edge: 2.6, depth: 3 })}</g>`;
  return pod(28, 52, 14) + pod(74, 52, -14) + pod(51, 50, 0);
});

const watermelon = icon(() => {
  // The inset shrinks the sides and the curve, but the cut stays at 34. The layers with 0, 7 and
  // 11 therefore show the rind along the curve and not along the cut. The width of 92 - 2 * inset
  // is twice the horizontal radius, which keeps the curve half an ellipse.
  const slice = (inset: number) => `M${4 + inset},34H${96 - inset}A${46 - inset},${54 - inset} 0 0 1 ${4 + inset},34Z`;
  const seeds = [
    [30, 46],
    [50, 44],
    [70, 46],
    [40, 60],
    [60, 60],
    [50, 73],
  ] as const;
  return (
    `<g transform="rotate(-12 50 50)">${solid(slice(0), { ...tones.leaf, light: palette.leaf, base: palette.leafDark }, { edge: 3, depth: 5 })}` +
    area(slice(7), palette.cream) +
    area(slice(11), slant(tones.ruby.light, vivid(palette.ruby, 0.2), palette.ruby)) +
    area(seeds.map(([x, y]) => oval(x, y, 2.6, 4.2)).join(''), palette.ink) +
    line('M20,38H44', '#ffffff', 3.4, 'opacity="0.7"') +
    '</g>'
  );
});

/**
 * Add new foods at the end: an entry put in earlier shifts all that follow, and the picture of
 * apple and carrot takes entries 0 and 1 by number.
 */
export const horseFoods = [apple, carrot, water, pear, sugar, cucumber, beetRoot, hay, salt, plums, okra, watermelon];

const glass: Tone = { light: '#ffffff', base: tones.water.light, dark: tones.water.base, edge: tones.water.edge };
const white: Tone = { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: tones.wood.dark };

/**
 * Reach is half the length of an arm pair: 14 gives bars 28 long and about 11.5 thick. The flat
 * line ends are set as a style, which takes precedence over an attribute; round ends would make
 * the cross longer than its reach.
 */
export const redCross = (x: number, y: number, reach: number) =>
  line(`M${x - reach},${y}H${x + reach}M${x},${y - reach}V${y + reach}`, palette.ruby, reach * 0.82, 'style="stroke-linecap:butt"');

/**
 * Drawn upright, from the plunger at -18 to the needle at 116, which is more than the square
 * holds. The group then shrinks it to 0.9 and turns it by 45 degrees, so the needle points to the
 * lower left.
 */
const syringe = icon(
  () =>
    `<g transform="translate(46 55) rotate(45) scale(0.9) translate(-50 -50)">${line('M50,92V116', tones.stone.edge, 5)}${line('M50,92V115', '#ffffff', 2)}` +
    solid(box(46, -12, 8, 40, 2), tones.stone, { edge: 2.6, depth: 2 }) +
    solid(box(34, -18, 32, 9, 4), tones.teal, { edge: 2.8, depth: 3 }) +
    solid(`${box(35, 18, 30, 66, 6)}M43,82H57L54,94H46Z`, glass, { edge: 3, depth: 4 }) +
    area(box(38, 42, 24, 38, 4), slant(tones.rosy.base, tones.ruby.base)) +
    line('M56,30H64M56,42H64M56,54H64M56,66H64', tones.water.edge, 2.4) +
    line('M42,26V72', '#ffffff', 4, 'opacity="0.8"') +
    solid(box(27, 15, 46, 8, 4), tones.teal, { edge: 2.8, depth: 3 }) +
    '</g>',
);

const pills = icon(() => {
  // The pill is a white capsule of 26 x 14 with its right half painted over; the arc ends at 13,
  // level with the capsule's end.
  const pill = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${solid(box(-13, -7, 26, 14, 7), white, { edge: 2.6, depth: 3 })}${area('M0,-7H6A7,7 0 0 1 6,7H0Z', tones.ruby.base)}</g>`;
  // The cap overlaps the bottle by 2, from 26 to 28, and so comes after it. The cross stands at
  // 49,58, the centre of the label, and the loose pills lie in front of everything.
  return (
    solid(box(22, 26, 54, 68, 11), { ...tones.clay, base: orange.base }, { edge: 3, depth: 7 }) +
    solid(box(17, 4, 64, 24, 6), white, { edge: 3, depth: 5 }) +
    line('M27,9V23M38,9V23M49,9V23M60,9V23M71,9V23', palette.paperEdge, 3) +
    area(box(22, 42, 54, 32), palette.cream) +
    redCross(49, 58, 11) +
    pill(22, 92, 18) +
    pill(82, 88, -24)
  );
});

/**
 * The jar comes first, then its opening, then the cream that rises out of it. The cross with a
 * reach of 8 stays inside the round label of 14.
 */
const ointment = icon(
  () =>
    solid('M10,52H90V82Q90,95 76,95H24Q10,95 10,82Z', tones.teal, { edge: 3, depth: 7 }) +
    line(oval(50, 50, 41, 12), tones.teal.edge, 6) +
    area(oval(50, 50, 41, 12), slant('#ffffff', palette.cream, palette.paperEdge)) +
    solid('M22,48C24,34 40,36 42,26C44,16 58,14 56,24C70,24 66,36 76,40C82,44 80,50 76,52Q50,60 26,52Z', white, { edge: 2.4, depth: 5 }) +
    area(circle(50, 76, 14), palette.cream) +
    redCross(50, 76, 8),
);

/**
 * Read by position like the foods, so keep the order when adding to it.
 */
export const horseMedicines = [syringe, pills, ointment];
