/*
 * Draws garden things, from climbing plants and bunting to a far cottage, as strings of SVG
 * markup. Parts are joined from back to front, so a shadow or dark backing comes first and
 * whatever should hide a joint comes last. Irregular shapes draw their numbers in turn from a
 * generator seeded by a parameter or by x, so adding or moving a draw changes the later ones too.
 * Small local functions turn shares from 0 to 1 into points, which keeps related outlines
 * together. Climber also fills the hanging basket.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, blob, dab, fill, line, oval, pen, short, times, wobbly } from './brush';
import { darker, lighter, shadowTone } from './colour';
import { board, planks } from './materials';
import { pot } from './outdoor';
import { blossom, foliage, greens, type Leaves } from './plants';
import { blend, softShadow, solid } from './shading';

/** Leaves and blossoms that climb a wall or hang from a rail. */
export function climber({
  x,
  y,
  width,
  height,
  colours = [palette.ruby, '#f08a8f', palette.cream],
  flowers = 12,
  size = 12,
  seed = 1,
  ...leaves
}: Area & Leaves & { colours?: readonly string[]; flowers?: number; size?: number }): string {
  const chance = random(seed);
  // Drawn up before the leaves but joined after them, so the blossoms lie on top. Their centres
  // keep at least 8% away from the edges of the area.
  const heads = times(flowers, () =>
    blossom(
      x + chance.between(0.1, 0.9) * width,
      y + chance.between(0.08, 0.9) * height,
      size * chance.between(0.7, 1.2),
      chance.pick(colours),
      chance,
    ),
  );
  // Long thin areas get more clumps: 200 by 40 gives 22, a square 6. Neither side may be 0. The
  // caller's leaf settings are spread last and so replace the leaf size and clump count given
  // here.
  return (
    foliage({
      x,
      y,
      width,
      height,
      leaf: 6.5,
      seed,
      clumps: Math.round((4 * Math.max(width, height)) / Math.min(width, height)) + 2,
      ...leaves,
    }) + heads
  );
}

/** A flower basket on chains. */
export function hangingBasket({
  x,
  y,
  size,
  colours,
  seed = 1,
}: {
  /**
   * The point where both chains meet; the basket hangs below it.
   */
  x: number;
  y: number;
  /**
   * The scale of the whole: the basket is 0.8 of it wide and its bottom hangs 1.14 of it below y.
   */
  size: number;
  colours?: readonly string[];
  seed?: number;
}): string {
  const rim = y + size * 0.7;
  // The plants come last and reach from above the rim to below it, so they hide the chain ends and
  // much of the basket. When colours is left out, undefined is passed on and climber uses its own
  // default.
  return (
    line(`M${x} ${y}L${x - size * 0.36} ${rim}M${x} ${y}L${x + size * 0.36} ${rim}`, palette.woodDark, 1.4) +
    solid(
      fill(
        `M${x - size * 0.4} ${rim}Q${x - size * 0.34} ${rim + size * 0.42} ${x} ${rim + size * 0.44}Q${x + size * 0.34} ${rim + size * 0.42} ${x + size * 0.4} ${rim}Z`,
        palette.woodLight,
      ),
    ) +
    climber({
      x: x - size * 0.58,
      y: rim - size * 0.36,
      width: size * 1.16,
      height: size * 0.66,
      flowers: 9,
      size: size * 0.24,
      colours,
      seed,
    })
  );
}

/** Little flags on a string. */
export function bunting({
  x,
  y,
  width,
  sag = 16,
  flags = 12,
  colours = [palette.ruby, palette.gold, palette.teal, palette.cream],
}: {
  x: number;
  y: number;
  width: number;
  /**
   * How far the middle of the string hangs below its ends.
   */
  sag?: number;
  flags?: number;
  /**
   * Used in turn from left to right and repeated; must hold at least one colour.
   */
  colours?: readonly string[];
}): string {
  // A sine arc for the flags, close to the curve of the string drawn below; at a quarter of the
  // width it drops 0.71 of the sag, the string 0.75.
  const at = (share: number) => [x + share * width, y + Math.sin(share * Math.PI) * sag] as const;
  // A flag takes the middle 70% of its stretch: with width 240 and 12 flags, 14 of 20 pixels. Its
  // tip hangs 17 below the upper edge.
  const triangles = times(flags, (index) => {
    const [left, top] = at((index + 0.15) / flags);
    const [right, rightTop] = at((index + 0.85) / flags);
    return fill(
      pen`M${left} ${top}L${right} ${rightTop}L${(left + right) / 2 + 1} ${(top + rightTop) / 2 + 17}Z`,
      colours[index % colours.length]!,
    );
  });
  // A quadratic curve reaches only half way to its control point, hence sag * 2. The string is
  // painted over the upper edges of the flags.
  return solid(triangles) + line(`M${x} ${y}Q${x + width / 2} ${y + sag * 2} ${x + width} ${y}`, palette.cream, 1.6);
}

/** A board on two ropes. */
export function swing({ x, y, width, height }: Area): string {
  // The ropes end at y + height, which is where the seat hangs.
  const ropes = `M${x + 5} ${y}V${y + height}M${x + width - 5} ${y}V${y + height}`;
  // The same ropes twice, wide and dark, then narrow and light, which leaves a dark edge on both
  // sides. The board starts 2 above the rope ends and covers them.
  return (
    line(ropes, darker(palette.goldDark, 0.4), 3.4) +
    line(ropes, palette.goldLight, 1.6, 0.8) +
    solid(board({ x: x - 4, y: y + height - 2, width: width + 8, height: 9 }, palette.woodLight, random(x)))
  );
}

/** Split logs, stacked with their cut ends to the front. */
export function woodpile({ x, y, width, height, log = 17, seed = 1 }: Area & { log?: number; seed?: number }): string {
  const chance = random(seed);
  // Rows lie closer than a log is thick, since logs sink into the gaps of the row below. A pile of
  // 120 by 60 with logs of 17 gets 4 rows and 7 columns.
  const rows = Math.floor(height / (log * 0.86));
  const columns = Math.floor(width / log);
  // Counts rows from the ground upwards; odd rows are shifted by 0.4 of a log.
  const ends = times(rows * columns, (index) => {
    const row = Math.floor(index / columns);
    const middleX = x + log * ((index % columns) + (row % 2 ? 0.9 : 0.5));
    const middleY = y + height - log * 0.86 * (row + 0.55);
    // Leaves out a log that would stick out too far on the right. At width 120 the last log of an
    // odd row has its centre at 117.3, beyond the limit of 114.9. Leaving here takes no numbers
    // from the generator.
    if (middleX > x + width - log * 0.3) return '';
    const size = log * chance.between(0.88, 1.06);
    const tone = chance.pick([palette.goldLight, lighter(palette.woodLight, 0.45), lighter(palette.woodLight, 0.25)]);
    // Bark, cut face and year rings share one centre and size and differ only in their share of
    // it.
    const ring = (share: number) => blob(middleX, middleY, size * share, size * share, chance, 0.06);
    return (
      fill(ring(1), darker(palette.wood, 0.3)) +
      fill(ring(0.82), mix(tone, palette.woodLight, 0.35)) +
      line(ring(0.55) + ring(0.28), palette.wood, 0.9, 0.6)
    );
  });
  // The dark backing shows through the gaps between logs. If the area is narrower than one log, it
  // is all that is drawn.
  return solid(fill(`M${x} ${y + 6}h${width}v${height - 6}h${-width}Z`, darker(palette.woodDark, 0.5)) + ends);
}

/** A cloth spread on the ground or a table, checked in two colours, narrower at its far side. */
export function blanket({
  x,
  y,
  width,
  height,
  colour = palette.ruby,
  lean = 40,
  checks = 9,
}: Area & { colour?: string; lean?: number; checks?: number }): string {
  const chance = random(x);
  // Maps a share of the width and a depth (0 far, 1 near) to a point. With width 200 and lean 40
  // the far edge runs from x + 40 to x + 160, the near edge over the full 200.
  const corner = (share: number, down: number) =>
    [x + lean * (1 - down) + share * (width - lean * 2 * (1 - down)), y + down * height] as const;
  // The middle points lie a little outside the far and near edges, so these bow gently instead of
  // running straight.
  const outline = wobbly([corner(0, 0), corner(0.5, -0.02), corner(1, 0), corner(1, 1), corner(0.5, 1.03), corner(0, 1)], chance, 2.5);
  // The stripes go through corner and so draw together towards the far side like the cloth itself.
  // Each fills the middle half of its share.
  const stripes = times(checks, (index) => {
    const [left, right] = [(index + 0.25) / checks, (index + 0.75) / checks];
    return `M${corner(left, 0).map(short).join(' ')}L${corner(right, 0).map(short).join(' ')}L${corner(right, 1).map(short).join(' ')}L${corner(left, 1).map(short).join(' ')}Z`;
  });
  // Picks a row count that makes the checks a little flatter than wide, and at least 3: 200 by 90
  // with 9 checks gives 5 rows.
  const rows = Math.max(3, Math.round((checks * height) / width / 0.8));
  // The bands ignore the lean and span the full width; the clip to the outline trims them.
  const bands = times(rows, (index) => pen`M${x} ${y + ((index + 0.25) / rows) * height}h${width}v${(height / rows) * 0.5}h${-width}Z`);
  const folds = times(7, () =>
    dab(
      x + chance.between(0.15, 0.85) * width,
      y + chance.between(0.1, 0.9) * height,
      chance.between(30, 90),
      chance.between(-0.5, 0.5),
      0.1,
    ),
  );
  // The shadow lies beneath the cloth. Stripes and bands are both half transparent, so the colour
  // is strongest where they cross, which makes the check pattern.
  return (
    softShadow(x + width / 2 + 4, y + height - 2, width * 1.02, 16, 0.35) +
    solid(
      fill(outline, lighter(palette.cream, 0.2)) +
        clipped(outline, fill(stripes, colour, 0.55) + fill(bands, colour, 0.55) + fill(folds, shadowTone, 0.14)),
    )
  );
}

/** A sawn-off trunk to sit on or to stand things on. */
export function stump({ x, y, width, height }: Area): string {
  const chance = random(x);
  // The cut face is an oval 30% of the height, centred at y + top / 2; the trunk sides start at
  // that centre line.
  const top = height * 0.3;
  const middle = x + width / 2;
  const [right, ground, flare] = [x + width, y + height, y + height * 0.8];
  // Not a path of its own: it continues the body from the left flare, under the ground line and up
  // to the right flare, so its first curve needs the point before it.
  const roots = pen`Q${x - 12} ${ground} ${x - 16} ${ground}Q${middle} ${ground + 8} ${right + 16} ${ground}Q${right + 10} ${ground} ${right + 3} ${flare}`;
  const body = pen`M${x} ${y + top / 2}L${x - 3} ${flare}${roots}L${right} ${y + top / 2}Z`;
  const bark = times(22, () =>
    dab(
      x + chance.between(0, 1) * width,
      y + chance.between(0.3, 0.95) * height,
      chance.between(10, 22),
      Math.PI / 2 + chance.between(-0.1, 0.1),
      0.13,
    ),
  );
  // A fresh generator with a fixed seed for each ring gives them the same irregularities, so they
  // nest like year rings. With the shared one, each would wobble in its own way.
  const ring = (share: number) => blob(middle, y + top / 2, width * share, top * share, random(5), 0.04);
  // The face is slightly wider than the trunk and painted after the bark, so it covers strokes
  // that reach too high.
  return (
    solid(fill(body, palette.wood) + fill(bark, darker(palette.woodDark, 0.3), 0.7)) +
    solid(fill(ring(1.02), lighter(palette.woodLight, 0.35))) +
    line(ring(0.75) + ring(0.5) + ring(0.24), palette.wood, 1, 0.7)
  );
}

/** A wooden wheelbarrow with flowers or earth in it. */
export function wheelbarrow({ x, y, width, height, colour = palette.teal }: Area & { colour?: string }): string {
  const rim = y + height * 0.36;
  const wheelX = x + width * 0.17;
  const wheelY = y + height * 0.83;
  // The radius. With the centre at 0.83 of the height, the wheel just touches the foot of the
  // area.
  const wheel = height * 0.17;
  const tray = `M${x + width * 0.06} ${rim}H${x + width * 0.74}L${x + width * 0.62} ${y + height * 0.72}H${x + width * 0.24}Z`;
  // Four lines through the hub, about 45 degrees apart, give eight spokes.
  const spokes = [0, 1, 2, 3]
    .map(
      (turn) =>
        pen`M${wheelX - Math.cos(turn * 0.785) * wheel} ${wheelY - Math.sin(turn * 0.785) * wheel}L${wheelX + Math.cos(turn * 0.785) * wheel} ${wheelY + Math.sin(turn * 0.785) * wheel}`,
    )
    .join('');
  // The handle starts at the hub, and wheel and tray are painted over it. The planks cover more
  // than the tray and are cut to its slanted sides; the bright rim goes on after the clip so that
  // it can stick out.
  return (
    solid(line(`M${wheelX} ${wheelY}L${x + width} ${rim + height * 0.06}`, palette.woodLight, 6)) +
    solid(line(oval(wheelX, wheelY, wheel * 2), palette.stoneDark, 4.5) + line(spokes, palette.wood, 2.4)) +
    solid(
      line(
        `M${x + width * 0.6} ${y + height * 0.64}L${x + width * 0.66} ${y + height * 0.98}M${x + width * 0.5} ${y + height * 0.7}L${x + width * 0.53} ${y + height * 0.96}`,
        palette.woodLight,
        5.5,
      ),
    ) +
    solid(
      clipped(tray, planks({ x, y: rim, width: width * 0.8, height: height * 0.4, colour, count: 3, upright: false, seed: x })) +
        line(`M${x + width * 0.05} ${rim}H${x + width * 0.75}`, lighter(colour, 0.3), 5),
    )
  );
}

/** Pots of different plants in a row, as on a sill or a bench. */
export function potRow({
  x,
  y,
  width,
  size = 26,
  seed = 1,
  plants = [greens.summer, greens.blue, greens.olive],
}: {
  x: number;
  /**
   * The line the pots stand on; everything is drawn above it.
   */
  y: number;
  width: number;
  size?: number;
  seed?: number;
  plants?: readonly (readonly string[])[];
}): string {
  const chance = random(seed);
  // Leaves about 15% of the size as space: width 150 and size 26 give 5 pots. A width under half
  // such a step gives none.
  const count = Math.round(width / (size * 1.15));
  return times(count, (index) => {
    const big = size * chance.between(0.8, 1.1);
    const left = x + (index / count) * width;
    // The leaves end at half of big above y while the pot is 0.62 high, so they overlap its rim
    // and must come after it. The seed differs from pot to pot, so neighbours don't grow alike.
    return (
      pot({ x: left + big * 0.14, y: y - big * 0.62, width: big * 0.72, height: big * 0.62 }) +
      foliage({
        x: left,
        y: y - big * 1.35,
        width: big,
        height: big * 0.85,
        leaf: 5,
        clumps: 4,
        seed: seed * 10 + index,
        tones: chance.pick(plants),
      })
    );
  });
}

/** A nesting box for birds. */
export function birdhouse({
  x,
  y,
  width,
  height,
  colour = palette.gold,
  roof = palette.ruby,
}: Area & { colour?: string; roof?: string }): string {
  const middle = x + width / 2;
  // The roof line runs over the full width while the walls take only the middle 72%, so it forms
  // the eaves. It comes after the walls to hide their upper edge.
  return (
    solid(
      blend(
        `M${x + width * 0.14} ${y + height * 0.35}L${middle} ${y + height * 0.08}L${x + width * 0.86} ${y + height * 0.35}V${y + height}H${x + width * 0.14}Z`,
        lighter(colour, 0.2),
        darker(colour, 0.2),
        'right',
      ),
    ) +
    fill(oval(middle, y + height * 0.52, width * 0.28), darker(palette.woodDark, 0.5)) +
    solid(line(`M${x} ${y + height * 0.44}L${middle} ${y + height * 0.04}L${x + width} ${y + height * 0.44}`, roof, 6)) +
    line(`M${middle} ${y + height * 0.74}v5`, palette.woodDark, 3)
  );
}

/** A cottage far away in the fields. */
export function farCottage(x: number, y: number, size: number, air: string = palette.skyWarm): string {
  // Pulls a colour towards the air, which makes the house look distant; the air should suit the
  // sky behind it.
  const hazy = (colour: string) => mix(colour, air, 0.35);
  const windows = [0.2, 0.62]
    .map((share) => `M${x + size * share} ${y - size * 0.3}h${size * 0.16}v${size * 0.16}h${-size * 0.16}Z`)
    .join('');
  // Here y is the ground and the house rises 0.95 of its size above it. The chimney comes first so
  // that the roof hides its foot, and the roof comes after the wall, which it overhangs by a tenth
  // on both sides.
  return (
    fill(`M${x + size * 0.74} ${y - size * 0.95}h${size * 0.14}v${size * 0.4}h${-size * 0.14}Z`, hazy(palette.wood)) +
    fill(`M${x} ${y}V${y - size * 0.42}H${x + size}V${y}Z`, hazy(palette.cream)) +
    fill(
      `M${x - size * 0.1} ${y - size * 0.38}L${x + size * 0.2} ${y - size * 0.82}H${x + size * 0.8}L${x + size * 1.1} ${y - size * 0.38}Z`,
      hazy(mix(palette.ruby, palette.wood, 0.4)),
    ) +
    fill(windows, hazy(palette.woodDark))
  );
}
