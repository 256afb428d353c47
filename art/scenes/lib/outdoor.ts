/*
 * Draws outdoor scenery as SVG strings, from skies and hills to fences, paths and garden vessels,
 * each placed by coordinates the caller gives. Within a function the pieces are joined from back
 * to front, and the nearer ones cover the joints of those behind. Irregular details come from a
 * random generator made inside the call, seeded by a parameter, by the position or by a fixed
 * number. Because its numbers are used up in order, a new draw in the middle changes what follows
 * it. Hills build their trees through wood, and a potted bush is a pot with foliage over it.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped, id } from '../../kit/svg';
import { type Area, blob, box, dab, fill, line, oval, pen, placed, times, wobbly, wobblyBox } from './brush';
import { darker, lighter } from './colour';
import { board, planks, stone } from './materials';
import { foliage, greens } from './plants';
import { blend, blurred, solid } from './shading';

/** The sky with heaped late-summer clouds; the colours run from the top to the horizon. */
export function sky({
  x,
  y,
  width,
  height,
  colours = [mix(palette.sky, '#5c9fd0', 0.4), palette.sky, palette.skyWarm],
  clouds = 4,
  seed = 1,
}: Area & { colours?: readonly string[]; clouds?: number; seed?: number }): string {
  const chance = random(seed);
  // The fill below refers to the gradient by this id. Ids are shared by a whole SVG document, so
  // two skies with the same one could end up with the same colours.
  const key = id('g');
  // Spreads the colours evenly: three of them land at 0, 0.5 and 1. At least two are needed, since
  // one alone would divide zero by zero, and the cloud shadows also read the second colour.
  const stops = colours.map((colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`).join('');
  const horizon = colours.at(-1)!;
  const cloud = () => {
    const wide = chance.between(0.25, 0.45) * width;
    const left = x + chance.between(-0.1, 0.8) * width;
    const base = y + chance.between(0.25, 0.75) * height;
    // Nine overlapping puffs make one cloud, small at the ends and swelling in the middle along
    // half a sine wave. With a width of 100, the end puffs are 13.5 in size and the middle one
    // between 28.5 and 43.5. Larger puffs are also lifted further above the base.
    const puffs = Array.from({ length: 9 }, (_, index) => {
      const place = index / 8;
      const size = wide * 0.3 * (0.45 + Math.sin(place * Math.PI) * chance.between(0.5, 1));
      return [left + place * wide, base - size * 0.3, size] as const;
    });
    // Paints the same nine puffs again, shifted and scaled. The positions are shared between the
    // layers, but blob is handed the generator for each puff.
    const layer = (shiftX: number, shiftY: number, share: number, colour: string, opacity: number) =>
      fill(
        puffs.map(([puffX, puffY, size]) => blob(puffX + shiftX, puffY + shiftY, size * share, size * 0.75 * share, chance)).join(''),
        colour,
        opacity,
      );
    // From back to front: a slightly larger shadow moved down by 3, the body, and a smaller,
    // whiter layer moved up and left for the light. In another order the shadow would cover the
    // lit part.
    return (
      layer(0, 3, 1.1, mix(colours[1]!, '#a080b0', 0.4), 0.5) +
      layer(0, 0, 1, mix('#ffffff', horizon, 0.5), 0.85) +
      layer(-3, -4, 0.72, mix('#ffffff', horizon, 0.15), 0.8)
    );
  };
  return (
    `<linearGradient id="${key}" x2="0" y2="1">${stops}</linearGradient>` +
    fill(box({ x, y, width, height }), `url(#${key})`) +
    blurred(times(clouds, cloud))
  );
}

/** Rolling hills behind each other, hazy in the distance, with woods and hedges on them. */
export function hills({
  x,
  y,
  width,
  height,
  layers = 3,
  haze = mix(palette.sky, palette.skyWarm, 0.5),
  tones: colours = greens.summer,
  seed = 1,
}: Area & { layers?: number; haze?: string; tones?: readonly string[]; seed?: number }): string {
  const chance = random(seed);
  const ridges = Array.from({ length: layers }, (_, layer) => {
    // Runs from far to near and ends at exactly 1: three layers give 1/3, 2/3 and 1. Both the
    // strength of the colour and the height of the trees depend on it.
    const near = (layer + 1) / layers;
    // The added 0.6 keeps room under the front ridge. With three layers and a height of 360 the
    // ridges start at 0, 100 and 200, which leaves 160 for the nearest hill.
    const top = y + (height * layer) / (layers + 0.6);
    // The outline, the furrows and the trees all ask this one function for the height of the
    // ground, so they stay together when the wave is changed. The layer number shifts the wave,
    // which keeps the ridges from running parallel.
    const crest = (share: number) => top + Math.sin(share * 4 + layer * 2.2 + seed) * height * 0.09;
    // With three layers the share of the hill colour is 0.45, 0.65 and 0.85, so the far hills sink
    // into the haze. The fifth tone is read here, so a custom list needs at least five.
    const colour = mix(haze, colours[4]!, 0.25 + near * 0.6);
    const points = times(13, (index) => pen`L${x + (index / 12) * width} ${crest(index / 12)}`);
    // Seven furrows start just below the ridge and fan out: index 3 ends straight below its start,
    // lower indexes end to the left and higher ones to the right.
    const furrows = times(7, (index) => {
      const share = 0.15 + index * 0.05 + layer * 0.12;
      return pen`M${x + share * width} ${crest(share) + 4}q${width * 0.05} ${height * 0.1} ${width * 0.02 * (index - 3)} ${height * 0.3}`;
    });
    return (
      blend(`M${x} ${y + height}${points}V${y + height}Z`, lighter(colour, 0.25), darker(colour, 0.14)) +
      line(furrows, darker(colour, 0.2), 1.4, 0.35) +
      times(5, (index) => {
        // Gives each of the five woods its own fifth of the width, with a margin of 0.1 at both
        // ends, so they are spread out and their centres cannot coincide.
        const share = (index + chance.between(0.1, 0.9)) / 5;
        const tall = height * (0.06 + near * 0.09) * chance.between(0.8, 1.3);
        // The seed is built from digits so that neighbouring woods differ: seed 2, layer 1 and
        // index 3 give 213. The foot is set below the ridge, so the trees stand on the slope
        // instead of balancing on its edge.
        return wood(
          x + share * width,
          crest(share) + chance.between(tall * 0.3, height * 0.16),
          tall * chance.between(1.8, 4.5),
          tall,
          mix(colour, haze, 0.3),
          colours,
          seed * 100 + layer * 10 + index,
        );
      })
    );
  });
  // The highest trees may rise above the first ridge, but nothing spills over the sides.
  return clipped(box({ x, y: y - height, width, height: height * 2 }), ridges.join(''));
}

/** A far wood or hedgerow: the leaves are tiny and take on the colour of the air. */
function wood(x: number, y: number, width: number, height: number, air: string, colours: readonly string[], seed: number): string {
  // Mixes five of the tones almost halfway into the colour of the air, which lowers the contrast
  // between leaves as distance does.
  const hazy = colours.slice(1, 6).map((colour) => mix(colour, air, 0.45));
  // The caller gives the middle of the foot, while foliage wants the upper left corner. Wider
  // woods get more clumps: 90 by 30 gives 3 times 3, so 9, and a narrow one still gets 3.
  return foliage({
    x: x - width / 2,
    y: y - height,
    width,
    height,
    tones: hazy,
    leaf: 2.6 + height * 0.06,
    clumps: Math.max(3, Math.round(width / height) * 3),
    seed,
  });
}

/** A white garden fence. */
export function picketFence({
  x,
  y,
  width,
  height,
  picket = 13,
  gap = 7,
  colour = palette.cream,
  seed = 1,
}: Area & { picket?: number; gap?: number; colour?: string; seed?: number }): string {
  const chance = random(seed);
  const rails = [0.32, 0.74].map((share) => board({ x, y: y + height * share, width, height: 7 }, darker(colour, 0.14), chance)).join('');
  // Only whole pickets are set: a width of 205 at 13 plus 7 gives 10, and the last one ends near
  // 193. The rails still run the full width, so a little of them can stand out at the right.
  const count = Math.floor(width / (picket + gap));
  const pickets = Array.from({ length: count }, (_, index) => {
    const left = x + index * (picket + gap) + chance.between(-0.8, 0.8);
    // Only the top moves up or down. The feet all stay at y + height, so the fence keeps a level
    // line on the ground.
    const top = y + chance.between(-2, 2);
    const tone = darker(colour, chance.between(0, 0.12));
    return (
      fill(
        wobbly(
          [
            [left, top + 9],
            [left + picket / 2, top],
            [left + picket, top + 9],
            [left + picket, y + height],
            [left, y + height],
          ],
          chance,
          0.5,
        ),
        tone,
      ) +
      line(
        pen`M${left + picket * 0.6} ${top + 16}v${height * 0.3}M${left + picket * 0.35} ${top + height * 0.6}v${height * 0.25}`,
        darker(tone, 0.4),
        0.8,
        0.4,
      )
    );
  });
  return solid(rails) + solid(pickets.join(''));
}

/** Flagstones in the grass that come nearer: from a narrow far end to a wide near one. */
export function stonePath({
  from,
  to,
  colour = palette.stone,
  seed = 1,
  rows = 6,
}: {
  /**
   * The far end: the middle of the path, its height on the page and its width there. The near end
   * must lie lower down, because the depth of each row is the difference between the two heights.
   */
  from: readonly [x: number, y: number, width: number];
  to: readonly [x: number, y: number, width: number];
  colour?: string;
  seed?: number;
  rows?: number;
}): string {
  const chance = random(seed);
  const at = (share: number, index: 0 | 1 | 2) => from[index] + (to[index] - from[index]) * share;
  let stones = '';
  let tufts = '';
  for (let row = 0; row < rows; row += 1) {
    // The power makes the rows grow deeper as they come nearer. With six rows the first takes
    // about 7 percent of the length and the last about 23, where equal steps would look like a
    // flat wall.
    const [start, end] = [(row / rows) ** 1.45, ((row + 1) / rows) ** 1.45];
    const middle = (start + end) / 2;
    const [middleY, tall, wide] = [at(middle, 1), at(end, 1) - at(start, 1), at(middle, 2)];
    // Rows of four and three stones alternate, so the joints do not line up from one row to the
    // next.
    const count = row % 2 ? 3 : 4;
    // The inner cuts are moved at random, but the first and last are not, since their index
    // divides evenly by the count. With four stones the cuts are 0, about 0.25, 0.5 and 0.75, each
    // up to 0.045 off, and then 1.
    const cuts = Array.from({ length: count + 1 }, (_, index) => (index + (index % count ? chance.between(-0.18, 0.18) : 0)) / count);
    for (let index = 0; index < cuts.length - 1; index += 1) {
      const [left, right] = [cuts[index]!, cuts[index + 1]!];
      const stoneX = at(middle, 0) + ((left + right) / 2 - 0.5) * wide + chance.between(-6, 6);
      stones += stone(
        stoneX,
        middleY,
        (right - left) * wide * chance.between(0.86, 0.97),
        tall * chance.between(0.76, 0.92),
        colour,
        chance,
        0.42,
      );
      // Sixteen blades grow along the near edge of each stone. The angle is around minus a quarter
      // turn because y grows downwards in SVG, so negative means up.
      tufts += times(16, () =>
        dab(
          stoneX + chance.between(-0.56, 0.56) * (right - left) * wide,
          middleY + tall * chance.between(0.42, 0.56),
          5 + tall * 0.28,
          -Math.PI / 2 + chance.between(-0.5, 0.5),
          0.16,
        ),
      );
    }
  }
  // The grass is painted over the stones to soften their lower edges. The same blades are then
  // repeated in another tone, moved by 2 and 1, which makes the tufts look thicker without new
  // random numbers.
  return stones + fill(tufts, greens.summer[3], 0.9) + placed(fill(tufts, greens.summer[5], 0.45), 2, 1);
}

/** A stone bird bath with a little fountain head. */
export function fountain({ x, y, width, height, colour = palette.stone }: Area & { colour?: string }): string {
  const middle = x + width / 2;
  const rim = y + height * 0.42;
  const basin =
    pen`M${x} ${rim}Q${x + width * 0.06} ${rim + height * 0.2} ${middle - width * 0.13} ${rim + height * 0.25}` +
    pen`H${middle + width * 0.13}Q${x + width * 0.94} ${rim + height * 0.2} ${x + width} ${rim}Z`;
  const stem =
    pen`M${middle - width * 0.1} ${rim + height * 0.2}Q${middle - width * 0.04} ${rim + height * 0.34} ${middle - width * 0.12} ${y + height * 0.88}` +
    pen`H${middle + width * 0.12}Q${middle + width * 0.04} ${rim + height * 0.34} ${middle + width * 0.1} ${rim + height * 0.2}Z`;
  const top = `M${middle - width * 0.04} ${rim}L${middle - width * 0.03} ${y + height * 0.16}H${middle + width * 0.03}L${middle + width * 0.04} ${rim}Z`;
  const bowl = `M${middle - width * 0.2} ${y + height * 0.14}Q${middle} ${y + height * 0.3} ${middle + width * 0.2} ${y + height * 0.14}Z`;
  // Two arcs on each side. With a width of 200, the reach of 0.3 leaves the head 33 from the
  // middle and lands 66 away at the rim, well inside the water, which is 88 wide to each side.
  const jets = [-0.3, -0.17, 0.17, 0.3]
    .map(
      (reach) =>
        `M${middle + width * reach * 0.55} ${y + height * 0.15}Q${middle + width * reach} ${y + height * 0.16} ${middle + width * reach * 1.1} ${rim}`,
    )
    .join('');
  // The stem goes first so that the basin hides its upper end. The head follows the water because
  // it rises out of it, and the jets come last to fall in front of both.
  return (
    solid(
      fill(stem, colour) +
        fill(wobblyBox(middle - width * 0.2, y + height * 0.87, width * 0.4, height * 0.13, random(4), 1), darker(colour, 0.08)),
    ) +
    solid(fill(basin, colour)) +
    solid(fill(oval(middle, rim, width, height * 0.15), lighter(colour, 0.2))) +
    blend(oval(middle, rim + 1, width * 0.88, height * 0.1), lighter(palette.water, 0.4), palette.water) +
    solid(
      fill(top, colour) +
        fill(bowl, lighter(colour, 0.1)) +
        fill(oval(middle, y + height * 0.14, width * 0.4, height * 0.06), lighter(palette.water, 0.3)),
    ) +
    line(jets, '#ffffff', 1.6, 0.6) +
    line(`M${middle - width * 0.34} ${rim + 2}q8 3 18 0M${middle + width * 0.08} ${rim + 3}q10 3 20 0`, '#ffffff', 1.2, 0.7)
  );
}

/** A barrel, open with something inside or closed with a lid to stand things on. */
export function barrel({
  x,
  y,
  width,
  height,
  colour = palette.wood,
  top = 'lid',
}: Area & { colour?: string; top?: 'lid' | 'water' }): string {
  // The position serves as the seed, so barrels at different x need no seed of their own, but
  // moving one can change its grain.
  const chance = random(x);
  const middle = x + width / 2;
  const lip = height * 0.1;
  // This is how far the control points lie outside the sides. A quadratic curve goes only halfway
  // to its control point, so each side really swells by half of it.
  const bulge = width * 0.09;
  const [right, upper, lower] = [x + width, y + lip, y + height - lip];
  const body = pen`M${x} ${upper}Q${x - bulge} ${y + height / 2} ${x} ${lower}Q${middle} ${y + height + lip} ${right} ${lower}Q${right + bulge} ${y + height / 2} ${right} ${upper}Z`;
  // The middle stave is straight and the others bow outwards more the nearer they are to the side.
  // The middle one is also longest, by 0.8 of the lip, to follow the rounded foot.
  const staves = times(7, (index) => {
    const share = (index + 0.5) / 7;
    const curve = (share - 0.5) * 2 * bulge;
    return pen`M${x + share * width} ${y + lip}q${curve * 2} ${height / 2 - lip} 0 ${height - lip * 2 + (0.5 - Math.abs(share - 0.5)) * lip * 1.6}`;
  });
  const hoop = (share: number) => {
    // Hoops nearer the middle are wider, as the barrel is. At a width of 100 the shares 0.26 and
    // 0.74 both give about 108.4.
    const wide = width + bulge * 2 * (1 - Math.abs(share - 0.5) * 2) * 0.9;
    return (
      line(pen`M${middle - wide / 2} ${y + height * share}q${wide / 2} ${lip * 1.5} ${wide} 0`, darker(palette.stoneDark, 0.25), 5.5) +
      line(
        pen`M${middle - wide / 2 + 3} ${y + height * share - 1}q${wide / 2 - 3} ${lip * 1.5} ${wide * 0.6} ${lip * 0.6}`,
        lighter(palette.stone, 0.2),
        1.2,
        0.7,
      )
    );
  };
  // Both fillings are narrower than the opening, so a ring of the light oval painted before them
  // stays visible as the rim. The lid's planks are rectangles and need the clip to become round.
  const inside =
    top === 'water'
      ? fill(oval(middle, y + lip + 2, width - 10, (lip - 2) * 2), mix(palette.water, palette.tealDark, 0.5))
      : clipped(
          `M${x + 4} ${y + lip}a${width / 2 - 4} ${lip - 1.5} 0 1 0 ${width - 8} 0a${width / 2 - 4} ${lip - 1.5} 0 1 0 ${8 - width} 0Z`,
          planks({ x, y, width, height: lip * 2, colour: lighter(colour, 0.15), count: 5, seed: 4 }),
        );
  return (
    solid(
      fill(body, colour) +
        board({ x: x + width * 0.2, y: y + lip, width: width * 0.2, height: height - lip * 2 }, lighter(colour, 0.1), chance) +
        line(staves, darker(colour, 0.5), 1.5, 0.8) +
        hoop(0.26) +
        hoop(0.74),
    ) +
    solid(fill(oval(middle, y + lip, width, lip * 2), lighter(colour, 0.1))) +
    inside
  );
}

/** A slatted wooden crate, seen a little from above; things in it look out over y + depth. */
export function crate({
  x,
  y,
  width,
  height,
  colour = palette.woodLight,
  depth = 12,
  seed = 1,
}: Area & { colour?: string; depth?: number; seed?: number }): string {
  const chance = random(seed);
  const inside = fill(`M${x + 8} ${y}H${x + width - 8}L${x + width} ${y + depth}V${y + height}H${x}V${y + depth}Z`, darker(colour, 0.75));
  const rim =
    fill(`M${x + 8} ${y}H${x + width - 8}v4H${x + 8}Z`, darker(colour, 0.2)) +
    fill(`M${x + 8} ${y}l-8 ${depth}h6l6 ${-depth}Z`, lighter(colour, 0.1)) +
    fill(`M${x + width - 8} ${y}l8 ${depth}h-6l-6 ${-depth}Z`, darker(colour, 0.1));
  // Each slat is 3 lower than its share of the front, which leaves gaps onto the dark inside. A
  // height of 72 with a depth of 12 gives slats 17 high, 20 apart.
  const slats = [0, 1, 2]
    .map((index) =>
      board({ x, y: y + depth + (index * (height - depth)) / 3 + 1, width, height: (height - depth) / 3 - 3 }, colour, chance),
    )
    .join('');
  const ends = [x, x + width - 9]
    .map((left) => board({ x: left, y: y + depth, width: 9, height: height - depth }, darker(colour, 0.1), chance))
    .join('');
  return solid(inside + rim + slats + ends);
}

/** A clay pot; what grows in it is drawn by the caller above its rim. */
export function pot({ x, y, width, height, colour = mix(palette.goldDark, palette.ruby, 0.35) }: Area & { colour?: string }): string {
  const rim = height * 0.24;
  const body = `M${x + width * 0.08} ${y + rim}H${x + width * 0.92}L${x + width * 0.78} ${y + height}Q${x + width / 2} ${y + height * 1.05} ${x + width * 0.22} ${y + height}Z`;
  // The body is drawn first, then a dark strip as the shadow under the rim, and then the rim
  // itself, which is wider than the body by 8 percent on each side.
  return (
    solid(blend(body, lighter(colour, 0.25), darker(colour, 0.3), 'right')) +
    fill(`M${x + width * 0.08} ${y + rim}H${x + width * 0.92}l-1 ${height * 0.08}H${x + width * 0.09}Z`, darker(colour, 0.6), 0.5) +
    solid(blend(wobblyBox(x, y, width, rim, random(x + y), 0.5), lighter(colour, 0.25), darker(colour, 0.3), 'right')) +
    fill(
      [0.3, 0.5, 0.65]
        .map((share, index) => dab(x + width * (0.25 + index * 0.2), y + height * (0.4 + share * 0.4), width * 0.18, 0.3, 0.3))
        .join(''),
      lighter(colour, 0.5),
      0.25,
    )
  );
}

/** A pot with a bushy plant in it. */
export function pottedBush({
  x,
  y,
  width,
  height,
  tones: colours,
  colour,
  seed = 1,
}: Area & { tones?: readonly string[]; colour?: string; seed?: number }): string {
  // Pot and leaves together are taller than the area, so they overlap: at a height of 100 the pot
  // starts at 58 and the foliage area ends at 70. The leaves are painted later and can hang over
  // the rim. A colour left out arrives in pot as undefined, which brings in its clay default.
  const potHeight = height * 0.42;
  return (
    pot({ x: x + width * 0.16, y: y + height - potHeight, width: width * 0.68, height: potHeight, colour }) +
    foliage({ x, y, width, height: height * 0.7, tones: colours, leaf: 6.5, clumps: 7, seed })
  );
}
