/*
 * Draws two garden ornaments, a heart of roses and a golden star, as SVG text for the map. Each
 * drawing function places its parts on the plot and joins them in paint order, because a later SVG
 * shape covers an earlier one. That is why the ring of low flowers comes in two halves: the rear
 * half goes in before the upright ornament and the front half after it. Leaves and blossoms take
 * their scatter from seeded generators, so the order in which parts are built matters as well as
 * the order in which they are joined.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { lawn } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { flowers, leafClump } from '../lib/plants';
import { type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { disc, drum, type Ring } from '../lib/round';

/* Both ornaments look straight at us, since a heart or a star that follows the ground lines is hard to tell. */

const place = { width: 100, height: 110, footprint: [-46, 26, 0, 51, 46, 26, 0, 1] } as const;
const pink = mix(palette.ruby, palette.cream, 0.5);
const violet = mix(palette.night, palette.sky, 0.52);

/**
 * Keeps coordinates to one decimal, and turning the text back into a number drops a needless
 * ending, so 14.0 is written as 14.
 */
const short = (value: number) => Number(value.toFixed(1));

/** Low flowers along a part of a ring, from one angle to another; 0 looks along `a`, and angles grow towards `b`. */
function wreath(
  { a, b, radius, base = 0 }: Ring,
  [from, to]: readonly [number, number],
  blossoms: readonly string[],
  seed: number,
): string {
  // One generator serves the leaf clumps first and the blossoms second. Adding a clump or swapping
  // the two steps can therefore shift the flowers too.
  const chance = random(seed);
  // About one place for each 3.4 units of arc: half a ring of radius 15 is 47.1 long and gets 14
  // places, and one of radius 17 gets 16.
  const count = Math.round(((to - from) * radius) / 3.4);
  const places = Array.from({ length: count }, (_, i) => {
    // The half step keeps places off both ends of the arc. Where the rear and front halves meet,
    // their clumps then lie one full step apart instead of on top of each other.
    const angle = from + ((to - from) * (i + 0.5)) / count;
    return toPicture({ a: a + Math.cos(angle) * radius, b: b + Math.sin(angle) * radius, h: base });
  });
  // Far clumps are painted first so that near ones overlap them. The sort makes a copy, since the
  // blossoms below still need the places in order of angle.
  const leaves = places
    .toSorted((one, other) => one.y - other.y)
    .map(({ x, y }) => leafClump({ x, y: y - 1.5, rx: 4.4, ry: 3.4, leaf: 3.4 }, chance));
  // Colours take turns along the ring: with 14 places and three colours, the first gets places 0,
  // 3, 6, 9 and 12. Each blossom is lifted by 2.5 to 4.5 so that it sits on top of its leaves.
  const heads = blossoms.map((blossom, nth) =>
    flowers(
      places
        .filter((_, i) => i % blossoms.length === nth)
        .map(({ x, y }) => ({ x: x + chance.between(-1, 1), y: y - chance.between(2.5, 4.5) })),
      1.9,
      blossom,
    ),
  );
  return leaves.join('') + heads.join('');
}

/** The half of a ring behind what stands in its middle, and the half before it. */
const [behind, before] = [
  [Math.PI * 0.75, Math.PI * 1.75],
  [-Math.PI * 0.25, Math.PI * 0.75],
] as const;

/** A point on the outline of a heart that is two units wide, from its dip round to its dip. */
function onHeart(share: number) {
  // Share 0 gives the dip at x 0, up 0.3125; share 0.25 gives the widest point at x 1, up 0.25;
  // share 0.5 gives the tip at x 0, up -1.0625.
  const turn = share * Math.PI * 2;
  return {
    x: Math.sin(turn) ** 3,
    up: (13 * Math.cos(turn) - 5 * Math.cos(2 * turn) - 2 * Math.cos(3 * turn) - Math.cos(4 * turn)) / 16,
  };
}

/** A heart of climbing roses that grows from a round bed. */
function heartArch({ w, d }: Plot): string {
  const chance = random(5);
  // With size 32 the heart is 64 wide. Its tip would lie at -41 + 34 = -7, just above the spot
  // where it stands, as upward is negative here.
  const [size, middle, steps] = [32, 41, 44];
  const places = Array.from({ length: steps }, (_, i) => {
    const { x, up } = onHeart((i + 0.5) / steps);
    return { x: x * size, y: -middle - up * size };
  });
  // Sorted from the bottom up, the other way round from the wreath, so higher clumps overlap the
  // ones below them.
  const leaves = places
    .toSorted((one, other) => other.y - one.y)
    .map(({ x, y }) => leafClump({ x, y, rx: 6, ry: 5.8, leaf: 4.2, tones: foliage.summer }, chance));
  // Takes each place whose index leaves `first` when divided by `every`. The calls below overlap
  // on purpose of their numbers: place 7 gets a pink, a dark and a white rose, which only the
  // random shifts keep apart.
  const roses = (colour: string, radius: number, every: number, first: number) =>
    flowers(
      places
        .filter((_, i) => i % every === first)
        .map(({ x, y }) => ({ x: x + chance.between(-3.2, 2.6), y: y + chance.between(-3.4, 2.4) })),
      radius,
      colour,
    );
  const ring = { a: w / 2, b: d / 2, radius: 15 };
  return [
    lawn({ a: 0, b: 0, w, d }),
    disc({ a: ring.a + 7, b: ring.b + 1, radius: 20 }, '#16282a', 'opacity="0.26"'),
    drum({ ...ring, radius: 17 }, 3, palette.stone, colours.soil),
    wreath({ ...ring, base: 3 }, behind, [colours.white, pink], 2),
    stand(
      ring,
      leaves.join('') +
        roses(palette.ruby, 2.7, 2, 0) +
        roses(pink, 2.5, 2, 1) +
        roses(shaded(palette.ruby, 0.1), 2.2, 5, 2) +
        roses(colours.white, 1.9, 4, 3),
    ),
    wreath({ ...ring, base: 3 }, before, [pink, colours.white, palette.ruby], 4),
  ].join('');
}

/** A golden star, each beam with a bright and a dark side. Its middle lies at 0, 0. */
function goldenStar(radius: number): string {
  // Ten corners, clockwise from the top; even ones are tips and odd ones the notches between them.
  // For radius 28 the first two are 0, -28 and 7.7, -10.6.
  const ring = Array.from({ length: 10 }, (_, i) => {
    const angle = (i / 10) * Math.PI * 2 - Math.PI / 2;
    const reach = i % 2 ? radius * 0.47 : radius;
    return { x: short(Math.cos(angle) * reach), y: short(Math.sin(angle) * reach) };
  });
  const outline = `M${ring.map(({ x, y }) => `${x} ${y}`).join('L')}z`;
  const facets = ring.map(({ x, y }, i) => {
    const next = ring[(i + 1) % 10]!;
    // Compares the outward side of the edge with a light from the upper left, giving about -1 to
    // 1. The edge right of the top tip gets -0.42 and turns dark; the one left of it gets 0.95 and
    // turns bright. This relies on the corners running clockwise.
    const light = ((y - next.y) * 0.75 + (next.x - x) * 0.66) / Math.hypot(next.x - x, next.y - y);
    const fill = light > 0 ? sunlit(palette.gold, light * 0.7) : mix(palette.gold, palette.goldDark, -light * 1.1);
    return `<path d="M0 0L${x} ${y}L${next.x} ${next.y}z" fill="${fill}" stroke="${fill}" stroke-width="0.4"/>`;
  });
  // The wide round stroke makes the slab a little larger than the facets, so it shows as a rim
  // around them.
  const slab = (fill: string) => `<path d="${outline}" fill="${fill}" stroke="${fill}" stroke-width="2.4" stroke-linejoin="round"/>`;
  // Dark copies give the star its thickness, from the farthest at 4, -2 to the nearest at 1, -0.5.
  // The bright slab must follow them to cover all but their right edges.
  const depth = [4, 3, 2, 1].map((step) => `<g transform="translate(${step} ${-step * 0.5})">${slab(shaded(palette.goldDark, 0.28))}</g>`);
  return depth.join('') + slab(palette.goldLight) + facets.join('');
}

/**
 * Stacks marble drums under the star. Each base is the top of the drum beneath: 3 + 4 = 7, then 7
 * + 12 = 19. Whoever changes one height must move the parts above it, the star's middle at 46
 * included.
 */
function starOrnament({ w, d }: Plot): string {
  const ring = (radius: number, base = 0): Ring => ({ a: w / 2, b: d / 2, radius, base });
  const marble = mix(colours.white, palette.stone, 0.2);
  // A sparkle with four points. Each curve runs from one point to the next with its control near
  // the middle, which makes the sides hollow. The position counts from the star's middle.
  const gleam = (x: number, y: number, size: number) =>
    `<path d="M${x} ${y - size}q${size * 0.14} ${size * 0.86} ${size} ${size}q${-size * 0.86} ${size * 0.14} ${-size} ${size}q${-size * 0.14} ${-size * 0.86} ${-size} ${-size}q${size * 0.86} ${-size * 0.14} ${size} ${-size}z" fill="${colours.white}"/>`;
  const middle: Spot = { a: w / 2, b: d / 2, h: 46 };
  return [
    lawn({ a: 0, b: 0, w, d }),
    disc({ ...ring(21), a: w / 2 + 5, b: d / 2 + 1 }, '#16282a', 'opacity="0.26"'),
    drum(ring(20), 3, palette.stone, colours.soil),
    wreath(ring(17, 3), behind, [colours.white, violet], 2),
    drum(ring(10.5, 3), 4, marble),
    drum(ring(7, 7), 12, marble),
    drum(ring(11, 19), 3.5, marble),
    stand(middle, goldenStar(28) + gleam(-10, -8, 6) + gleam(-20, -11, 3)),
    wreath(ring(17, 3), before, [violet, colours.white], 4),
  ].join('');
}

export const ornaments: Record<string, MapPicture> = {
  map_shop_group2_item26: mapPicture(place, heartArch),
  map_shop_group2_item27: mapPicture(place, starOrnament),
};
