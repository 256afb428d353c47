/*
 * Draws four kinds of large plants as SVG text around a foot at 0, 0, with height going into
 * negative y. Nearly all measures are shares of the tree's height, so one outline serves small and
 * large trees; bamboo keeps fixed widths and takes only its length from the height. Each tree is
 * joined in painting order: the shadow first, then wood and leaves from back to front. One seeded
 * random source runs through a whole tree, so the order in which its parts are built is part of
 * its shape.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { id } from '../../kit/svg';
import { foliage, shaded, sunlit } from './colour';
import { flowers, leafClump, plantShadow, type Tree } from './plants';

/* Trees that are a place of their own. Like every plant they stand with their foot at 0, 0. */

const short = (value: number) => Number(value.toFixed(1));

/**
 * Gives the gradient and the fill that points to it separately, because `def` has to be placed in
 * the picture once while `fill` goes into an attribute. The shading runs from light on the left to
 * dark on the right across the box of the painted shape, so it adapts to any trunk.
 */
function bark(colour: string): { def: string; fill: string } {
  const key = id('bark');
  return {
    def: `<linearGradient id="${key}"><stop offset="0" stop-color="${sunlit(colour, 0.32)}"/><stop offset="0.45" stop-color="${colour}"/><stop offset="1" stop-color="${shaded(colour, 0.5)}"/></linearGradient>`,
    fill: `url(#${key})`,
  };
}

/** An old tree with a mighty trunk, spreading roots and two great boughs; `behind` hangs under its crown. */
export function oldTree({ height: h, seed, tones = foliage.summer, fruit }: Tree, behind = ''): string {
  const chance = random(seed);
  const wood = bark(palette.wood);
  // One closed outline, starting at the tip of the left root: up the trunk, out along the left
  // bough, over the stump in the middle, out along the right bough and down to the right root. The
  // flat top at 0.6 of the height has to stay under the crown.
  const stem = `M${-h * 0.19} ${h * 0.03}Q${-h * 0.08} ${-h * 0.03} ${-h * 0.075} ${-h * 0.2}Q${-h * 0.09} ${-h * 0.34} ${-h * 0.3} ${-h * 0.47}L${-h * 0.26} ${-h * 0.52}Q${-h * 0.08} ${-h * 0.44} ${-h * 0.02} ${-h * 0.4}L${-h * 0.03} ${-h * 0.6}H${h * 0.05}L${h * 0.05} ${-h * 0.4}Q${h * 0.12} ${-h * 0.42} ${h * 0.27} ${-h * 0.54}L${h * 0.32} ${-h * 0.49}Q${h * 0.12} ${-h * 0.34} ${h * 0.085} ${-h * 0.2}Q${h * 0.09} ${-h * 0.03} ${h * 0.2} ${h * 0.02}Q${h * 0.1} ${h * 0.03} ${h * 0.06} ${h * 0.015}Q${h * 0.03} ${h * 0.06} ${-h * 0.03} ${h * 0.04}Q${-h * 0.08} ${h * 0.015} ${-h * 0.19} ${h * 0.03}z`;
  // The grooves alternate between 0.24 and 0.29 of the height, so their upper ends do not form a
  // line.
  const furrows = [-0.045, -0.01, 0.035, 0.06]
    .map((x, i) => `M${short(x * h)} ${short(-h * 0.01)}q${short(h * 0.012)} ${short(-h * 0.12)} 0 ${short(-h * (0.24 + 0.05 * (i % 2)))}`)
    .join('');
  // Takes shares of the height and adds a small sideways shift. Leaves are h / 24 in size but at
  // least 4: a tree of 120 has leaves of 5, and below 96 the lower limit holds.
  const clump = (x: number, y: number, light: number, size: number) =>
    leafClump(
      { x: (x + chance.between(-0.02, 0.02)) * h, y: y * h, rx: h * size, ry: h * size * 0.78, tones, leaf: Math.max(4, h / 24), light },
      chance,
    );
  // These clumps are painted before the trunk and are darker, so they read as the far side of the
  // crown. They are built before `near`, and swapping the two would change both.
  const far = [clump(0.3, -0.6, -0.2, 0.17), clump(-0.3, -0.6, -0.14, 0.17), clump(0, -0.66, -0.2, 0.24)];
  // These are painted after the trunk and hide the ends of the boughs and the top of the stem.
  const near = [
    clump(0.34, -0.64, -0.08, 0.15),
    clump(-0.35, -0.62, 0.02, 0.15),
    clump(0.22, -0.76, -0.02, 0.18),
    clump(-0.2, -0.76, 0.06, 0.18),
    clump(0.05, -0.85, 0.04, 0.17),
    clump(0.1, -0.67, -0.04, 0.14),
    clump(-0.12, -0.68, 0.06, 0.13),
    clump(-0.1, -0.86, 0.12, 0.12),
  ];
  // The square root spreads the places evenly over a circle; without it they would crowd in the
  // middle. The circle is then pressed into an oval 0.42 of the height to each side and 0.2 up and
  // down. The draws come last, so a tree with fruit has the same crown as one without.
  const blossoms = Array.from({ length: 46 }, () => {
    const [angle, reach] = [chance.between(0, Math.PI * 2), Math.sqrt(chance.next())];
    return { x: Math.cos(angle) * reach * h * 0.42, y: -h * 0.74 + Math.sin(angle) * reach * h * 0.2 };
  });
  // `behind` comes after the trunk and before the near leaves, so its upper end disappears into
  // the crown.
  return `${plantShadow(h * 0.4)}${far.join('')}${wood.def}<path d="${stem}" fill="${wood.fill}"/><path d="${furrows}" fill="none" stroke="${shaded(palette.wood, 0.4)}" stroke-width="1.3" opacity="0.7"/>${behind}${near.join('')}${fruit ? flowers(blossoms, h / 90, fruit) : ''}`;
}

/** A tree of the savanna: a slim, forked trunk under flat clouds of leaves. */
export function acaciaTree({ height: h, seed, tones = foliage.olive }: Tree): string {
  const chance = random(seed);
  const wood = bark(mix(palette.wood, palette.stone, 0.2));
  // A single outline with three limbs, whose ends at about 0.72, 0.84 and 0.7 of the height must
  // stay within the leaf clouds below.
  const stem = `M${-h * 0.05} ${h * 0.01}Q${-h * 0.02} ${-h * 0.25} ${-h * 0.04} ${-h * 0.4}L${-h * 0.26} ${-h * 0.72}L${-h * 0.21} ${-h * 0.73}L${-h * 0.01} ${-h * 0.5}L${h * 0.03} ${-h * 0.84}L${h * 0.07} ${-h * 0.83}L${h * 0.05} ${-h * 0.5}L${h * 0.24} ${-h * 0.7}L${h * 0.28} ${-h * 0.67}L${h * 0.035} ${-h * 0.36}Q${h * 0.02} ${-h * 0.2} ${h * 0.055} ${h * 0.01}Q0 ${h * 0.03} ${-h * 0.05} ${h * 0.01}z`;
  // Each row holds x, y, light and size as shares of the height, except light, which is a change
  // of tone. A cloud is only 0.38 as high as it is wide, which makes the crown flat. The lower
  // three come first so that the upper two overlap them.
  const crown = [
    [0.27, -0.72, -0.1, 0.2],
    [-0.27, -0.74, 0.02, 0.2],
    [0.04, -0.77, -0.06, 0.24],
    [0.16, -0.87, 0.02, 0.2],
    [-0.1, -0.88, 0.08, 0.2],
  ].map(([x, y, light, size]) =>
    leafClump({ x: x! * h, y: y! * h, rx: size! * h, ry: size! * h * 0.38, tones, leaf: Math.max(3.6, h / 24), light }, chance),
  );
  return `${plantShadow(h * 0.32)}${wood.def}<path d="${stem}" fill="${wood.fill}"/>${crown.join('')}`;
}

/** A stand of bamboo: jointed canes with narrow leaves. */
export function bamboo({ height, seed }: Tree, canes = 6): string {
  const chance = random(seed);
  const green = mix(palette.leaf, palette.leafLight, 0.45);
  const drawn = Array.from({ length: canes }, (_, i) => {
    // Spreads the canes evenly around 0 before the shift: six of them start at -13.75 and end at
    // 13.75.
    const x = (i - (canes - 1) / 2) * 5.5 + chance.between(-1.5, 1.5);
    const foot = chance.between(-4, 3);
    const top = -height * chance.between(0.7, 1);
    // Canes lean away from the middle, the outer ones more, so the stand opens like a fan.
    const lean = x * 0.25 + chance.between(-3, 3);
    // A point on the cane, from 0 at the foot to 1 at the tip. The lean grows with the square of
    // the share, so halfway up only a quarter of it shows and the cane rises nearly straight
    // before it bends. Joints and leaves use the same function and so follow the cane.
    const at = (share: number) => `${short(x + lean * share ** 2)} ${short(foot + (top - foot) * share)}`;
    const tone = chance.pick([green, shaded(green, 0.14), sunlit(green, 0.2)]);
    const joints = [0.15, 0.32, 0.5, 0.68, 0.85].map((share) => `M${at(share)}m-2 0h4`).join('');
    // Called twice below, first for dark and then for light leaves, and each call draws fresh
    // chance, so the two sets hang in different places.
    const leaves = (light: boolean) =>
      Array.from({ length: 7 }, () => {
        // Leaves start at 0.45 of the cane, which leaves the lower part bare.
        const [share, side] = [chance.between(0.45, 1), chance.chance(0.5) ? 1 : -1];
        const length = chance.between(7, 12);
        // The second curve leads exactly back to the start, so the leaf is closed. Light leaves
        // end 1 below their start and stand out almost level; dark ones end 5 below and droop.
        return `M${at(share)}q${short(side * length * 0.5)} ${light ? -5 : -1} ${short(side * length)} ${light ? 1 : 5}q${short(-side * length * 0.6)} ${light ? 2 : 0} ${short(-side * length)} ${light ? -1 : -5}z`;
      }).join('');
    return {
      foot,
      art: `<path d="M${at(0)}Q${at(0.6)} ${at(1)}" fill="none" stroke="${shaded(tone, 0.35)}" stroke-width="3.4"/><path d="M${at(0)}Q${at(0.6)} ${at(1)}" fill="none" stroke="${tone}" stroke-width="2.4" transform="translate(-0.4 0)"/><path d="${joints}" stroke="${sunlit(tone, 0.5)}" stroke-width="1"/><path d="${leaves(false)}" fill="${mix(palette.leafDark, palette.leaf, 0.35)}"/><path d="${leaves(true)}" fill="${mix(palette.leaf, palette.leafLight, 0.6)}"/>`,
    };
  });
  // A larger foot lies lower in the picture and so nearer. Sorting by it puts whole canes with
  // their leaves in front of those behind.
  return (
    plantShadow(canes * 4) +
    drawn
      .sort((one, other) => one.foot - other.foot)
      .map(({ art }) => art)
      .join('')
  );
}

/** A palm: a leaning, ringed trunk under a crown of feathered fronds. */
export function palmTree({ height: h, seed }: Tree): string {
  const chance = random(seed);
  const wood = bark(mix(palette.woodLight, palette.stone, 0.25));
  // Where the trunk ends. The trunk, the rings and the group that carries the crown use these two
  // values, so they stay joined when one is changed.
  const [lean, top] = [h * 0.1, -h * 0.74];
  // Rings run from about 0.08 to 0.91 of the trunk and shift sideways with the square of the
  // share, as the trunk bends. Each sags by a curve, which makes the trunk look round.
  const rings = Array.from({ length: 8 }, (_, i) => {
    const share = (i + 0.7) / 8.5;
    return `M${short(lean * share ** 2 - h * 0.03)} ${short(top * share)}q${short(h * 0.03)} ${short(h * 0.02)} ${short(h * 0.06)} 0`;
  });
  // Negative angles point upwards, since y grows downwards. The order is the painting order: the
  // first four fronds lie at the back and get the dark tone below, and -62 ends on top.
  const fronds = [-176, -136, -4, -44, 164, 16, -156, -24, -118, -62].map((degrees, i) => {
    const angle = ((degrees + chance.between(-6, 6)) / 180) * Math.PI;
    const length = h * chance.between(0.36, 0.42);
    const [dx, dy] = [Math.cos(angle) * length, Math.sin(angle) * length * 0.62];
    // The middle line of a frond, from 0 at the trunk to 1 at the tip. The first part rises faster
    // than a straight line, and the last term pulls the tip down by 0.2 of the height. At the half
    // it has gone 0.725 of `dy` and sunk by about 0.04 of the height.
    const spine = (share: number) => [dx * share, dy * share * (1.9 - 0.9 * share) + h * 0.2 * share ** 2.4] as const;
    const count = 8;
    const upper = Array.from({ length: count + 1 }, (_, at) => `${short(spine(at / count)[0])} ${short(spine(at / count)[1] - 1.2)}`);
    // These points run back from the tip to the trunk, so they continue the upper edge and close
    // the shape without crossing it. Long and short ones alternate and cut the lower edge into
    // feathers.
    const teeth = Array.from({ length: count * 2 }, (_, at) => {
      const share = 1 - (at + 0.5) / (count * 2);
      const [x, y] = spine(share);
      // The sine makes the feathers longest near the middle of the frond and short at both ends.
      const reach = h * 0.18 * Math.sin((0.12 + share * 0.8) * Math.PI) * (at % 2 ? 0.45 : 1);
      return `${short(x + (at % 2 ? 0 : dx * 0.05))} ${short(y + reach)}`;
    });
    const tone = i < 4 ? shaded(palette.leafDark, 0.15) : mix(palette.leafDark, palette.leaf, i % 2 ? 0.2 : 0.6);
    return `<path d="M${upper.join('L')}L${teeth.join('L')}z" fill="${tone}"/><path d="M${upper.join('L')}" fill="none" stroke="${sunlit(tone, 0.25)}" stroke-width="1"/>`;
  });
  // Rings lie over the trunk, and the crown comes last to cover its upper end. Fronds and nuts are
  // drawn around 0, 0, and the group moves them to the top of the trunk.
  return `${plantShadow(h * 0.24)}${wood.def}<path d="M${short(-h * 0.045)} 1Q0 ${short(top * 0.5)} ${short(lean - h * 0.022)} ${short(top)}h${short(h * 0.044)}Q${short(h * 0.06)} ${short(top * 0.5)} ${short(h * 0.045)} 1Q0 ${short(h * 0.02)} ${short(-h * 0.045)} 1z" fill="${wood.fill}"/><path d="${rings.join('')}" fill="none" stroke="${shaded(palette.wood, 0.25)}" stroke-width="1.1"/><g transform="translate(${short(lean)} ${short(top)})">${fronds.join('')}<circle cx="-2" cy="3" r="${short(h * 0.025)}" fill="${palette.wood}"/><circle cx="3" cy="4" r="${short(h * 0.025)}" fill="${palette.woodDark}"/></g>`;
}
