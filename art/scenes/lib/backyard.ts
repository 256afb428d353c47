/*
 * Draws yard and garden things as SVG markup, from a wind pump to a dog's bowl. The functions work
 * out outlines from a place and a size, hand them to the brush, material and shading helpers, and
 * return one string whose order decides what lies in front. Two of them build on other parts of
 * the code here: the wind pump sets the wheel on its tower, and the washing line looks up a
 * drawing function by the kind of each laundry entry and gives it a place on the sagging line.
 * Seeds and coordinates feed the generators behind stones, leaves, fruit and boards.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, blob, box, dab, fill, line, oval, type Point, pen, short, smooth, times, wobbly, wobblyBox } from './brush';
import { darker, lighter } from './colour';
import { board, planks, roofTiles, stone } from './materials';
import { greens } from './plants';
import { blend, shadeDown, solid } from './shading';

/** What stands behind the house: where the dog lives, the washing dries and the vegetables grow. */
interface Piece extends Area {
  /**
   * The main colour, from which lighter and darker tones are derived; each function that takes a
   * Piece has its own default.
   */
  colour?: string;
}

/** The wheel of a wind pump; "turned" runs from 0 to 1 over one turn. Its blades leave no gap, so it covers itself while it turns. */
export function windWheel(x: number, y: number, size: number, turned = 0): string {
  const [radius, count] = [size / 2, 16];
  // Each blade fills the sector from its own index to the next, so neighbours share an edge, and
  // the last one closes on the first because index 16 is a full turn. As y grows downwards in SVG,
  // a growing "turned" goes clockwise.
  const blades = times(count, (index) => {
    const at = (blade: number, reach: number) => {
      const angle = (blade / count + turned) * Math.PI * 2;
      return pen`${x + Math.cos(angle) * radius * reach} ${y + Math.sin(angle) * radius * reach}`;
    };
    // Odd blades are cream; of the even ones 2, 6, 10 and 14 are red and 0, 4, 8 and 12 grey. The
    // colours therefore repeat every four blades, and a quarter turn gives the same pattern again.
    const tone = index % 2 ? '#e9dcc4' : index % 4 ? '#c9604e' : '#b8ac9c';
    return (
      fill(`M${at(index, 0.24)}L${at(index, 0.95)}L${at(index + 1, 0.95)}L${at(index + 1, 0.24)}Z`, tone) +
      line(`M${at(index, 0.24)}L${at(index, 0.95)}`, darker(tone, 0.45), 1.5, 0.8)
    );
  });
  // The hub comes last because it covers the inner ends of the blades, which start at 0.24 of the
  // radius.
  return (
    solid(fill(oval(x, y, size), '#9a7c6c') + blades) +
    line(oval(x, y, size * 0.66), palette.stoneDark, 2.4) +
    solid(fill(oval(x, y, size * 0.27), palette.stone) + fill(oval(x, y, size * 0.1), palette.goldDark))
  );
}

/** A wind pump on its tower; (x, y) is the middle of the wheel, "foot" the height where the tower stands. */
export function windPump(x: number, y: number, size: number, foot: number, colour = '#a08c78'): string {
  // Half the spread of the legs at the foot. The legs are straight lines from the wheel's middle,
  // so at any share of the way down they stand that same share of this value from the axis.
  const wide = (foot - y) * 0.2;
  // Each step gives a crossbar and a brace from its left end to the right leg further down. With a
  // tower of 280 the spread is 56; the first bar sits 30 below the wheel's middle and reaches 6 to
  // each side, and its brace ends 75 down and 15 to the right.
  const rungs = times(5, (index) => {
    const [from, to] = [(index + 0.6) / 5.6, (index + 1.5) / 5.6];
    const level = (share: number) => y + (foot - y) * share;
    return pen`M${x - wide * from} ${level(from)}H${x + wide * from}M${x - wide * from} ${level(from)}L${x + wide * Math.min(1, to)} ${level(Math.min(1, to))}`;
  });
  // The wheel has to come last, as it hides the point where legs and vane meet. It gets no turn,
  // so it is drawn at rest.
  return (
    line(`M${x} ${y}L${x - wide} ${foot}M${x} ${y}L${x + wide} ${foot}`, darker(colour, 0.25), 5) +
    line(rungs, darker(colour, 0.15), 2.4) +
    solid(
      fill(
        pen`M${x} ${y - 3}L${x + size * 0.66} ${y - 7}L${x + size * 0.86} ${y - 20}V${y + 18}L${x + size * 0.66} ${y + 5}L${x} ${y + 3}Z`,
        '#c9604e',
      ),
    ) +
    windWheel(x, y, size)
  );
}

/** Where the dog lives: boards, a shingled roof, a round door, and the name above it. Things lie in it at y + height * 0.92. */
export function doghouse({
  x,
  y,
  width,
  height,
  colour = mix(palette.gold, palette.woodLight, 0.35),
  name,
}: Piece & { name: string }): string {
  const chance = random(x);
  const [middle, eave, foot] = [x + width / 2, y + height * 0.46, y + height];
  const front = pen`M${x + width * 0.08} ${foot}V${eave}L${middle} ${y + height * 0.08}L${x + width * 0.92} ${eave}V${foot}Z`;
  const [doorWide, doorTop] = [width * 0.42, y + height * 0.56];
  // The arc's radius is half the door's width, which makes the top an exact half circle. With y =
  // 0 and both width and height 100 the door is 42 wide, the curve begins at 68.6 and its highest
  // point is 47.6, just under the name plate that ends at 45. A much wider house would push the
  // arch up into the plate.
  const door = pen`M${middle - doorWide / 2} ${foot - 8}V${doorTop + doorWide * 0.3}A${doorWide / 2} ${doorWide / 2} 0 0 1 ${middle + doorWide / 2} ${doorTop + doorWide * 0.3}V${foot - 8}Z`;
  const slope = (side: number) =>
    pen`M${middle} ${y - height * 0.03}L${middle + side * width * 0.56} ${eave + height * 0.06}l${side * -4} ${height * 0.075}L${middle} ${y + height * 0.12}Z`;
  const plate = { x: middle - width * 0.2, y: y + height * 0.32, width: width * 0.4, height: height * 0.13 };
  // Wall and shade are clipped to the front because they are drawn as full rectangles, and the
  // cushion is clipped to the door so that it stays inside. The board at the bottom comes last and
  // starts at foot - 9, which hides the door's lower edge at foot - 8.
  return (
    solid(clipped(front, planks({ x, y, width, height, colour, count: 9, seed: 4 }))) +
    clipped(front, shadeDown({ x, y: y + height * 0.1, width, height: height * 0.5 }, 0.12)) +
    fill(door, '#3a2433') +
    clipped(
      door,
      shadeDown({ x, y: doorTop - 10, width, height: height * 0.3 }, 0.6) +
        fill(oval(middle, foot - 6, doorWide * 0.9, 16), '#b5637c') +
        fill(oval(middle, foot - 9, doorWide * 0.7, 9), lighter('#b5637c', 0.25)),
    ) +
    solid(line(door, lighter(colour, 0.35), 6)) +
    [-1, 1]
      .map((side) =>
        solid(
          clipped(
            slope(side),
            roofTiles({
              x: x - 20,
              y: y - 8,
              width: width + 40,
              height: height * 0.68,
              colour: mix(palette.ruby, palette.wood, 0.3),
              tile: 15,
            }),
          ),
        ),
      )
      .join('') +
    solid(fill(wobblyBox(plate.x, plate.y, plate.width, plate.height, chance, 1), palette.cream)) +
    lettering(name, {
      x: middle,
      y: plate.y + plate.height / 2,
      size: plate.height * 0.74,
      colour: palette.rubyDark,
      maxWidth: plate.width - 8,
    }) +
    solid(board({ x: x + width * 0.04, y: foot - 9, width: width * 0.92, height: 10 }, darker(colour, 0.2), chance))
  );
}

/** A piece of washing on the line, from its pegs down; each takes the room it is given. */
const washing = {
  // The folds and the stripe near the hem run past the cloth and are clipped to its outline, so
  // they follow its crooked edges.
  sheet: ({ x, y, width, height }: Area, colour: string) => {
    const shape = pen`M${x} ${y}Q${x + width / 2} ${y + 5} ${x + width} ${y}L${x + width + 4} ${y + height}Q${x + width * 0.75} ${y + height - 7} ${x + width / 2} ${y + height}Q${x + width * 0.25} ${y + height + 6} ${x + 3} ${y + height - 3}Z`;
    const folds = [0.2, 0.45, 0.7, 0.88].map((share) => dab(x + width * share, y + height * 0.5, height * 0.95, 1.5, 0.05)).join('');
    return (
      blend(shape, lighter(colour, 0.25), darker(colour, 0.08)) +
      clipped(shape, fill(folds, darker(colour, 0.35), 0.4) + line(pen`M${x} ${y + height - 14}h${width + 8}`, palette.ruby, 3, 0.6))
    );
  },
  shirt: ({ x, y, width, height }: Area, colour: string) => {
    // Shares from -0.08 to 1.08 are used, so the sleeves stick out beyond the given width and
    // neighbours on the line need some room between them.
    const at = (across: number, down: number) => pen`${x + across * width} ${y + down * height}`;
    const shape = `M${at(0.2, 1)}L${at(0.22, 0.42)}L${at(0.04, 0.66)}L${at(-0.08, 0.52)}L${at(0.16, 0.04)}Q${at(0.5, 0.14)} ${at(0.84, 0.04)}L${at(1.08, 0.52)}L${at(0.96, 0.66)}L${at(0.78, 0.42)}L${at(0.8, 1)}Q${at(0.5, 0.94)} ${at(0.2, 1)}Z`;
    return (
      blend(shape, lighter(colour, 0.22), darker(colour, 0.12)) +
      line(`M${at(0.5, 0.12)}V${y + height * 0.95}`, darker(colour, 0.4), 1.4, 0.6) +
      line(`M${at(0.36, 0.08)}L${at(0.5, 0.24)}L${at(0.64, 0.08)}`, darker(colour, 0.35), 2, 0.7)
    );
  },
  trousers: ({ x, y, width, height }: Area, colour: string) => {
    const at = (across: number, down: number) => pen`${x + across * width} ${y + down * height}`;
    return (
      blend(
        `M${at(0.08, 0)}H${x + width * 0.92}L${at(1, 1)}H${x + width * 0.6}L${at(0.5, 0.36)}L${at(0.4, 1)}H${x}Z`,
        lighter(colour, 0.18),
        darker(colour, 0.15),
      ) + line(`M${at(0.1, 0.08)}H${x + width * 0.9}M${at(0.5, 0.08)}V${y + height * 0.34}`, darker(colour, 0.4), 1.4, 0.6)
    );
  },
} as const;

/**
 * The kinds come from the keys of the table above, so a new drawing function there can be used
 * here at once and a misspelt kind fails to compile.
 */
export interface Laundry {
  kind: keyof typeof washing;
  /** Where it hangs on the line, from 0 to 1. */
  place: number;
  /**
   * Size of the piece in units, not shares of the line; the height is measured from the line down.
   */
  width: number;
  height: number;
  colour: string;
}

/** A line between two posts with the washing on it; the posts stand on y + height. */
export function washingLine({ x, y, width, height, laundry, sag = 14 }: Area & { laundry: readonly Laundry[]; sag?: number }): string {
  // Must stay in step with the curve drawn below. That curve's control point lies twice the sag
  // down, which brings its middle down by exactly the sag. With y = 0 and a sag of 14 the line is
  // at 25 in the middle and this gives 26; a quarter of the way along they are 21.5 and about
  // 21.9.
  const at = (share: number) => y + 12 + Math.sin(share * Math.PI) * sag;
  const posts = [x, x + width]
    .map(
      (left) =>
        board({ x: left - 4, y, width: 9, height }, palette.wood, random(left)) +
        board({ x: left - 17, y: y + 7, width: 35, height: 7 }, palette.woodLight, random(left + 1)),
    )
    .join('');
  // What remains after kind, place and colour is just the width and height that the drawing
  // function needs.
  const hung = laundry.map(({ kind, place, colour, ...size }) => {
    // "place" marks the middle of the piece, hence half its width is taken off: on a line of 400 a
    // piece 60 wide at 0.5 starts at 170. A place of 0 or 1 would put half of it beyond the post.
    const left = x + place * width - size.width / 2;
    const top = at(place);
    const pegs = [0.12, 0.88].map((share) => box({ x: left + size.width * share - 2, y: top - 5, width: 4, height: 11 })).join('');
    return solid(washing[kind]({ x: left, y: top, ...size }, colour)) + solid(fill(pegs, palette.gold));
  });
  return (
    solid(posts) +
    line(pen`M${x} ${y + 11}Q${x + width / 2} ${y + 11 + sag * 2} ${x + width} ${y + 11}`, palette.paper, 1.8) +
    hung.join('')
  );
}

/** A wall of field stones without mortar, mossy on its crown. */
export function fieldWall({
  x,
  y,
  width,
  height,
  colour = mix(palette.stone, palette.woodLight, 0.3),
  seed = 1,
}: Piece & { seed?: number }): string {
  const chance = random(seed);
  // About 15 units to a row, but at least two, so that a low wall still shows courses: height 60
  // gives four rows of 15, height 20 two rows of 10.
  const rows = Math.max(2, Math.round(height / 15));
  const tall = height / rows;
  const stones = times(rows, (row) => {
    // Starting up to 16 units before x shifts the joints from row to row.
    let [course, left] = ['', x - chance.between(0, 16)];
    // Ends because a stone is at least 18 wide. The step of 0.97 makes neighbours overlap a
    // little. The last stone is not cut off, so the wall's ends are ragged and may pass x + width
    // by up to one stone.
    while (left < x + width) {
      const wide = chance.between(18, 36);
      course += stone(left + wide / 2, y + (row + 0.5) * tall, wide, tall * chance.between(0.95, 1.15), colour, chance, 0.5);
      left += wide * 0.97;
    }
    return course;
  });
  const moss = times(Math.round(width / 6), () =>
    dab(x + chance.between(0, width), y + chance.between(-4, 5), chance.between(6, 14), chance.between(-0.4, 0.4), 0.4),
  );
  // The dark box behind the stones shows through between them as the shadow in the joints.
  return solid(fill(box({ x, y: y + 4, width, height: height - 4 }), darker(colour, 0.6)) + stones) + fill(moss, greens.olive[3], 0.85);
}

/** A raised bed with rows of cabbages, or lettuce, or what the colours make of them. */
export function vegetableBed({
  x,
  y,
  width,
  height,
  colour = palette.woodLight,
  heads = 5,
  tones = greens.blue,
  seed = 1,
}: Piece & { heads?: number; tones?: readonly string[]; seed?: number }): string {
  const chance = random(seed);
  // The front board's height. The soil ends where it starts, at 0.64 of the height, and the crumbs
  // stop at 0.6 to stay on the soil.
  const edge = height * 0.36;
  const soil = wobbly(
    [
      [x + 10, y],
      [x + width - 10, y],
      [x + width, y + height - edge],
      [x, y + height - edge],
    ],
    chance,
    1.5,
  );
  const crumbs = times(Math.round(width / 2), () =>
    dab(
      x + chance.between(0.04, 0.96) * width,
      y + chance.between(0.05, 0.6) * height,
      chance.between(3, 8),
      chance.between(-0.5, 0.5),
      0.4,
    ),
  );
  const cabbage = (left: number, top: number, size: number) => {
    // Leaves stand evenly around the middle, with the circle pressed to 0.6 of its height because
    // the bed is seen at a slant. The extra 0.3 turns each leaf a little off the straight line
    // outwards.
    const ring = (count: number, reach: number, leaf: number, tone: string, turn: number) =>
      fill(
        times(count, (index) => {
          const angle = turn + (index / count) * Math.PI * 2;
          return dab(left + Math.cos(angle) * size * reach, top + Math.sin(angle) * size * reach * 0.6, size * leaf, angle + 0.3, 0.5);
        }),
        tone,
      );
    // From the outer leaves to the heart, so the smaller rings lie on top. Entries 2 to 5 of the
    // tones are used, so a list passed in needs at least six.
    return solid(
      ring(9, 0.38, 0.52, tones[2]!, 0) +
        ring(8, 0.28, 0.46, tones[3]!, 0.4) +
        ring(7, 0.18, 0.36, tones[4]!, 0.2) +
        fill(blob(left, top, size * 0.34, size * 0.28, chance), tones[5]!),
    );
  };
  // The back row is smaller and shifted by 0.22 of a step, so its heads show between those in
  // front. With 5 heads on a width of 210 the step is 40: the back row starts at 28.8 with heads
  // of about 31, the front row at 20 with heads of about 36.
  const rows = [0.16, 0.46].map((level, row) =>
    times(heads, (index) =>
      cabbage(x + ((index + (row ? 0.5 : 0.72)) / (heads + 0.25)) * width, y + level * height, (width / heads) * (row ? 0.86 : 0.74)),
    ),
  );
  return (
    fill(soil, '#6b4632') +
    fill(crumbs, '#8a5f42') +
    rows.join('') +
    solid(
      board({ x: x - 2, y: y + height - edge, width: width + 4, height: edge }, colour, chance) +
        [x - 4, x + width - 5]
          .map((left) => board({ x: left, y: y + height - edge - 4, width: 9, height: edge + 8 }, darker(colour, 0.15), chance))
          .join(''),
    )
  );
}

/** A scarecrow in a cast-off jacket, with a sack for its head; x is its post, y its foot. */
export function scarecrow(x: number, y: number, height: number, colour = '#8a6a9c'): string {
  const at = (across: number, up: number): Point => [x + across * height, y - up * height];
  const p = (across: number, up: number) => at(across, up).map(short).join(' ');
  // Nine stalks fan out by 0.64 radians to both sides of the angle. Pi points left, 0 right and
  // half of pi down, as y grows downwards.
  const straw = (across: number, up: number, angle: number) =>
    fill(
      times(9, (index) => dab(...at(across, up), height * 0.14, angle + (index - 4) * 0.16, 0.12)),
      palette.gold,
    );
  const jacket = `M${p(-0.1, 0.74)}L${p(-0.36, 0.68)}L${p(-0.36, 0.57)}L${p(-0.13, 0.58)}L${p(-0.17, 0.26)}L${p(-0.05, 0.28)}L${p(0.02, 0.25)}L${p(0.17, 0.28)}L${p(0.13, 0.58)}L${p(0.36, 0.56)}L${p(0.36, 0.67)}L${p(0.1, 0.74)}Z`;
  const head = smooth([at(-0.1, 0.92), at(0, 0.96), at(0.1, 0.92), at(0.105, 0.8), at(0.03, 0.74), at(-0.04, 0.74), at(-0.105, 0.8)]);
  // The straw goes before the jacket so that the cloth lies over it at cuffs and hem, and the head
  // goes after it to cover the collar. The crosses for the eyes have a fixed size of 4 units,
  // while the rest of the face scales with the height.
  return (
    solid(fill(box({ x: x - 4, y: y - height * 0.76, width: 8, height: height * 0.76 }), palette.wood)) +
    straw(-0.38, 0.62, Math.PI) +
    straw(0.38, 0.61, 0) +
    straw(0, 0.25, Math.PI / 2) +
    solid(
      blend(jacket, lighter(colour, 0.2), darker(colour, 0.2)) +
        line(`M${p(0, 0.72)}L${p(0, 0.28)}`, darker(colour, 0.5), 1.8) +
        fill(wobblyBox(x - height * 0.1, y - height * 0.46, height * 0.08, height * 0.08, random(3), 1), palette.gold),
    ) +
    solid(fill(head, '#dcc396')) +
    line(
      `M${p(-0.055, 0.865)}l4 4m0 -4l-4 4M${p(0.035, 0.865)}l4 4m0 -4l-4 4M${p(-0.05, 0.8)}Q${p(0, 0.77)} ${p(0.055, 0.8)}`,
      palette.ink,
      1.8,
    )
  );
}

/** Hives in a row on a bench, each a stack of painted boxes. */
export function beehives({
  x,
  y,
  width,
  height,
  colours = ['#e8b8a0', '#f0dfa8', '#a9cdbf'],
}: Area & { colours?: readonly string[] }): string {
  // Each hive gets an equal slot with 3 units free on both sides: a width of 180 and three colours
  // give slots of 60 and hives of 54. An empty list leaves the bench bare.
  const wide = width / colours.length;
  const hives = colours.map((colour, index) => {
    const left = x + index * wide + 3;
    const inside = wide - 6;
    // The levels are scaled by 0.86 so that the boxes sit almost edge to edge above the bench.
    // With y = 0 and height 100 they start at 17.2, 41.3 and 65.4, the last ends at 89.4, and the
    // bench begins at 90. The lid comes later and covers the top box's upper edge.
    return solid(
      [0.2, 0.48, 0.76]
        .map((level) =>
          board({ x: left, y: y + height * level * 0.86, width: inside, height: height * 0.24 }, colour, random(index + level * 10)),
        )
        .join('') +
        board({ x: left - 4, y: y + height * 0.06, width: inside + 8, height: height * 0.12 }, palette.stone, random(index)) +
        fill(pen`M${left + inside * 0.25} ${y + height * 0.8}h${inside * 0.5}v5h${-inside * 0.5}Z`, palette.woodDark),
    );
  });
  return (
    hives.join('') +
    solid(
      board({ x: x - 6, y: y + height * 0.9, width: width + 12, height: 8 }, palette.wood, random(9)) +
        [x + 4, x + width - 12]
          .map((left) => board({ x: left, y: y + height * 0.9 + 6, width: 8, height: height * 0.16 }, palette.woodDark, random(8)))
          .join(''),
    )
  );
}

/** Round fruit that hangs in a crown or fills a crate. */
export function fruitIn(
  { x, y, width, height }: Area,
  count: number,
  { colour = palette.ruby as string, size = 10, seed = 1 } = {},
): string {
  const chance = random(seed);
  return times(count, (index) => {
    // Every fruit keeps to its own slot, which spreads them over the width without clumps: with 4
    // fruits on 100 units the second has its middle between 30 and 45. Fruits may still overlap
    // when they are larger than a slot.
    const left = x + ((index + chance.between(0.2, 0.8)) / count) * width;
    const top = y + chance.between(0.1, 0.9) * height;
    const round = size * chance.between(0.85, 1.15);
    return solid(fill(oval(left, top, round), colour)) + fill(dab(left + 1, top - round * 0.6, round * 0.7, -0.6, 0.4), palette.leafLight);
  });
}

/** A bowl for the dog, with its name on it. */
export const dogBowl = (x: number, y: number, width: number, colour: string = palette.teal) =>
  solid(
    blend(
      pen`M${x - width * 0.4} ${y - width * 0.28}L${x - width / 2} ${y}H${x + width / 2}L${x + width * 0.4} ${y - width * 0.28}Z`,
      lighter(colour, 0.25),
      darker(colour, 0.2),
    ) + fill(oval(x, y - width * 0.28, width * 0.8, width * 0.16), darker(colour, 0.4)),
  ) + fill(oval(x, y - width * 0.27, width * 0.62, width * 0.09), '#8fd0e4');
