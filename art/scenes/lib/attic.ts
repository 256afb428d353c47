/*
 * Draws old household things as strings of SVG markup for a larger picture. A function here takes
 * a place and a size, works out its outlines as path text, colours them through the brush,
 * material and shading helpers, and joins the results from back to front, because SVG paints later
 * elements over earlier ones. Large measures are shares of the given size, while small details
 * such as rims and board thicknesses are fixed numbers of units. Irregular edges and scattered
 * parts draw on generators made inside the call from a seed or a coordinate, and nothing is kept
 * here between calls.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, type Point, pen, placed, short, smooth, times, wobblyBox } from './brush';
import { darker, lighter } from './colour';
import { board, roofTiles } from './materials';
import { blend, shadeDown, solid } from './shading';

/** What a family carries up under the roof. */
interface Piece extends Area {
  /**
   * Left out, it falls back to the default of the function that takes the piece.
   */
  colour?: string;
}

/** A doll's house with an open front. Things stand in its rooms on y + height * 0.62 and y + height * 0.96, and under its roof on y + height * 0.3. */
export function dollHouse({ x, y, width, height, colour = palette.cream }: Piece): string {
  const chance = random(x);
  // Rooms, boards and roof are set out from these three values. With y = 0 and height 200 the eave
  // lies at 62 and the middle floor at 126, a little below the levels of 60 and 124 on which
  // things stand, so a change here must move those documented levels too.
  const [eave, middle, floor] = [y + height * 0.31, x + width / 2, y + height * 0.63];
  const papers = ['#d98a8a', '#7fb3a4', '#e5bd6a', '#9a86bc'];
  const rooms = papers.map((paper, index) => {
    // An odd index goes to the right, the first two go upstairs. The left room ends at middle - 3
    // and the right one starts at middle + 3, which leaves exactly the 6 units of the upright
    // board drawn later. With y = 0 and height 200 the upper rooms run from 66 to 125 and the
    // lower ones from 131 to 190.
    const room = {
      x: index % 2 ? middle + 3 : x + 8,
      y: index < 2 ? eave + 4 : floor + 5,
      width: width / 2 - 11,
      height: height * 0.32 - 5,
    };
    // Four rows of seven: dot 9 lands in column 2 of row 1, counted from 0. Columns stretch with
    // the room, but rows keep a step of 11, so the last one sits 38 below the room's top and
    // relies on a room taller than that.
    const dots = times(28, (dot) => oval(room.x + 6 + (dot % 7) * (room.width / 7), room.y + 5 + Math.floor(dot / 7) * 11, 2.6));
    return (
      blend(box(room), lighter(paper, 0.1), darker(paper, 0.12)) +
      fill(dots, lighter(paper, 0.5), 0.6) +
      fill(box({ ...room, y: room.y + room.height - 7, height: 7 }), palette.woodLight) +
      shadeDown({ ...room, height: 16 }, 0.45)
    );
  });
  const gable = pen`M${middle} ${y + 10}L${x + width - 14} ${eave}H${x + 14}Z`;
  // One half of the roof, mirrored by side: -1 is left, 1 is right. It reaches 12 units past the
  // wall and down to eave + 12, and the tiled area that it cuts out below is slightly larger in
  // both directions, so no bare edge shows.
  const slope = (side: number) =>
    pen`M${middle} ${y - 4}L${middle + side * (width / 2 + 12)} ${eave + 3}l${side * -2} 9L${middle} ${y + 13}Z`;
  // The boards come after the rooms because they cover the seams between them, and the roof comes
  // after the boards to cover the top of the gable. The small upright board goes last so that it
  // stands in front of the tiles.
  return (
    solid(fill(pen`M${middle} ${y}L${x + width} ${eave}V${y + height}H${x}V${eave}Z`, colour)) +
    blend(gable, '#8c6a54', '#b58a68') +
    rooms.join('') +
    solid(
      [floor - 1, eave - 2, y + height - 6]
        .map((level) => board({ x: x + 3, y: level, width: width - 6, height: 6 }, lighter(colour, 0.1), chance))
        .join('') + board({ x: middle - 3, y: eave, width: 6, height: height - (eave - y) }, colour, chance),
    ) +
    [-1, 1]
      .map((side) =>
        solid(
          clipped(
            slope(side),
            roofTiles({ x: x - 14, y: y - 6, width: width + 28, height: eave - y + 22, colour: palette.ruby, tile: 11 }),
          ),
        ),
      )
      .join('') +
    solid(board({ x: middle + width * 0.2, y: y + 2, width: 11, height: 24 }, mix(palette.ruby, palette.wood, 0.6), chance))
  );
}

/** A dressmaker's figure on its stand, with a measuring tape; x is its middle, y its foot. */
export function dressForm(x: number, y: number, height: number, colour = mix(palette.paperEdge, palette.ruby, 0.22)): string {
  // Both directions scale with the height, so the figure keeps its proportions, and "up" counts
  // from the foot. With height 200, at(0.13, 0.42) is 26 to the right of x and 84 above y.
  const at = (across: number, up: number): Point => [x + across * height, y - up * height];
  // The points go down the left side and back up the right in mirrored pairs, so a change to one
  // needs the same change to its partner.
  const torso = smooth([
    at(-0.03, 0.98),
    at(-0.055, 0.9),
    at(-0.13, 0.86),
    at(-0.135, 0.74),
    at(-0.075, 0.62),
    at(-0.14, 0.48),
    at(-0.13, 0.42),
    at(0.13, 0.42),
    at(0.14, 0.48),
    at(0.075, 0.62),
    at(0.135, 0.74),
    at(0.13, 0.86),
    at(0.055, 0.9),
    at(0.03, 0.98),
  ]);
  // Gives a point as path text with one decimal, for the outlines put together in plain template
  // strings.
  const p = (across: number, up: number) =>
    at(across, up)
      .map((value) => value.toFixed(1))
      .join(' ');
  const legs = [-0.12, 0, 0.12].map((side) => `M${p(0, 0.08)}L${p(side, 0)}`).join('');
  // The pole reaches up to 0.44, just above the hem at 0.42, so the torso painted over it hides
  // its end. At the bottom it stops at 0.06, a little below the point at 0.08 where the three legs
  // meet.
  return (
    solid(fill(box({ x: x - 3, y: y - height * 0.44, width: 6, height: height * 0.38 }), palette.wood) + line(legs, palette.wood, 6)) +
    solid(blend(torso, lighter(colour, 0.25), darker(colour, 0.25), 'right')) +
    line(`M${p(0, 0.92)}L${p(0, 0.43)}M${p(-0.07, 0.62)}Q${p(0, 0.6)} ${p(0.07, 0.62)}`, darker(colour, 0.4), 1.2, 0.6) +
    solid(fill(oval(x, y - height * 0.985, 15, 13), palette.woodDark)) +
    line(`M${p(-0.06, 0.9)}Q${p(-0.1, 0.7)} ${p(-0.05, 0.56)}M${p(0.06, 0.9)}Q${p(0.08, 0.76)} ${p(0.06, 0.66)}`, palette.gold, 4)
  );
}

/** A travel trunk with its lid thrown back and clothes that hang over the rim. Things look out over y + height * 0.56. */
export function openTrunk({ x, y, width, height, colour = mix(palette.tealDark, palette.wood, 0.5) }: Piece): string {
  const chance = random(x + 1);
  // Lid, opening, body and clothes all hang on this line. The front takes the remaining 0.44 of
  // the height, which is why the straps have that length and the two rows of boards take 0.22
  // each.
  const rim = y + height * 0.56;
  const lid = pen`M${x + 8} ${rim - 4}L${x + 2} ${y + 10}Q${x + width / 2} ${y - 8} ${x + width - 2} ${y + 10}L${x + width - 8} ${rim - 4}Z`;
  const lining = pen`M${x + 18} ${rim - 6}L${x + 13} ${y + 18}Q${x + width / 2} ${y + 2} ${x + width - 13} ${y + 18}L${x + width - 18} ${rim - 6}Z`;
  // Nine stripes have eight gaps, so they spread evenly from x + 16 to x + width - 16. They are
  // drawn straight and longer than needed, and the lining's outline trims them.
  const stripes = times(9, (index) => pen`M${x + 16 + index * ((width - 32) / 8)} ${y}v${height * 0.6}`);
  // A garment starts 9 units above the rim, inside the dark opening, and falls about "long" below
  // it with a wavy hem. With height 200 the two used below hang some 40 and 56 units over a front
  // of 88.
  const cloth = (left: number, wide: number, long: number, tone: string) =>
    solid(
      blend(
        pen`M${left} ${rim - 9}Q${left + wide / 2} ${rim - 17} ${left + wide} ${rim - 9}L${left + wide - 3} ${rim + long}Q${left + wide * 0.6} ${rim + long + 7} ${left + wide * 0.4} ${rim + long - 2}Q${left + wide * 0.2} ${rim + long + 6} ${left + 3} ${rim + long - 4}Z`,
        lighter(tone, 0.2),
        darker(tone, 0.2),
      ) + line(pen`M${left + wide * 0.35} ${rim - 8}v${long}M${left + wide * 0.7} ${rim - 8}v${long + 4}`, darker(tone, 0.4), 1.6, 0.6),
    );
  const body = [0, 1]
    .map((row) => board({ x, y: rim + 2 + row * height * 0.22, width, height: height * 0.22 - 1 }, colour, chance))
    .join('');
  const straps = [0.16, 0.8].map((share) => box({ x: x + width * share, y: rim, width: 10, height: height * 0.44 })).join('');
  // The clothes must stay last, since they lie across both the dark opening and the boards of the
  // front.
  return (
    solid(fill(lid, darker(colour, 0.12))) +
    clipped(lining, fill(lining, mix(palette.ruby, palette.paperEdge, 0.6)) + line(stripes, palette.cream, 4, 0.5)) +
    fill(pen`M${x + 4} ${rim - 7}H${x + width - 4}V${rim + 4}H${x + 4}Z`, darker(colour, 0.75)) +
    solid(
      body +
        fill(straps, palette.woodDark) +
        fill([x, x + width - 13].map((left) => box({ x: left, y: y + height - 13, width: 13, height: 13 })).join(''), palette.goldDark),
    ) +
    cloth(x + width * 0.3, width * 0.22, height * 0.2, '#8a7ab8') +
    cloth(x + width * 0.56, width * 0.18, height * 0.28, palette.gold)
  );
}

/** Dried flowers and herbs, bound and hung up by their stems; (x, y) is the string. */
export function driedBunch(
  x: number,
  y: number,
  size: number,
  colours: readonly string[] = ['#b98ab0', '#d9b0a0', '#8d9a62'],
  seed = 1,
): string {
  const chance = random(seed);
  // Dividing by 13 lets the 14 stems span the whole fan, from 0.36 of the size on the left to 0.36
  // on the right.
  const stems = times(
    14,
    (index) => pen`M${x} ${y + size * 0.24}L${x + (index / 13 - 0.5) * size * 0.72} ${y + size * chance.between(0.72, 0.98)}`,
  );
  const heads = times(60, () => {
    // One number sets both the place and the tilt. A head right of the middle gets an angle below
    // a quarter turn and so points down and outwards, as the stems do; at 0 it points straight
    // down.
    const side = chance.between(-0.42, 0.42);
    return fill(dab(x + side * size, y + size * chance.between(0.55, 1.02), size * 0.16, Math.PI / 2 - side, 0.45), chance.pick(colours));
  });
  return (
    line(pen`M${x} ${y}v${size * 0.3}`, palette.woodDark, 1.6) +
    solid(line(stems, '#8d8a55', 1.6) + heads) +
    fill(oval(x, y + size * 0.28, 9, 6), palette.ruby)
  );
}

/** Old canvases in their frames, leaning on each other with only the first one to be seen; y is the floor. */
export function leaningPictures({ x, y, width, height, view }: Area & { view: string }): string {
  // Runs from the hindmost to the front one. A shift of 20 moves a frame 20 to the right and 12
  // up, so its edges show behind the next.
  const frames = [20, 10, 0].map((shift, index) => {
    const area = { x: x + shift, y: y - height - shift * 0.6, width, height };
    // Goes by position with the shifts above, so the two lists must stay equally long.
    const tone = [palette.woodDark, palette.wood, palette.goldDark][index]!;
    return solid(
      fill(wobblyBox(area.x, area.y, width, height, random(index + 2), 0.8), tone) +
        line(box({ x: area.x + 3, y: area.y + 3, width: width - 6, height: height - 6 }), lighter(tone, 0.4), 1.2, 0.7),
    );
  });
  // The view is cut to the front frame, 9 units in from its edge, but not moved or scaled. It has
  // to be drawn in the same coordinates as the area.
  return frames.join('') + clipped(box({ x: x + 9, y: y - height + 9, width: width - 18, height: height - 18 }), view);
}

/** Rolled-up carpets that lean in a corner; (x, y) is their foot. */
export function carpetRolls(x: number, y: number, height: number): string {
  return [
    [palette.rubyDark, palette.gold, -7, 1],
    [palette.tealDark, palette.cream, 1, 0.84],
    ['#7a5a8c', palette.goldLight, 9, 0.93],
  ]
    .map(([colour, band, lean, tall], index) => {
      // The rows mix text and numbers, so TypeScript sees each entry as either, and the casts pick
      // the right one. With height 200 the rolls are 200, 168 and 186 long.
      const [wide, long] = [24, height * (tall as number)];
      // Drawn around its own foot at (0, 0), with negative y going up, so that it can be set down
      // and leaned in one step afterwards.
      const roll =
        blend(
          `M${-wide / 2} ${-long}H${wide / 2}V0H${-wide / 2}Z`,
          lighter(colour as string, 0.2),
          darker(colour as string, 0.35),
          'right',
        ) +
        fill(
          [0.1, 0.16, 0.84, 0.9].map((share) => box({ x: -wide / 2, y: -long * share - 3, width: wide, height: 4 })).join(''),
          band as string,
          0.85,
        ) +
        fill(oval(0, -long, wide, 9), lighter(colour as string, 0.25)) +
        line(oval(0, -long, wide * 0.6, 5) + oval(0, -long, wide * 0.25, 2), darker(colour as string, 0.4), 1.2);
      // The feet stand 22 apart while a roll is 24 wide, so neighbours overlap slightly and the
      // later one lies in front.
      return solid(placed(roll, x + (index - 1) * 22, y, lean as number));
    })
    .join('');
}

/** Suitcases on top of each other, the largest at the bottom; y is the floor. Things stand on the pile at y - height. */
export function suitcases({
  x,
  y,
  width,
  height,
  colours = [mix(palette.wood, palette.ruby, 0.25), '#4f7a86', palette.goldDark],
}: Area & { colours?: readonly string[] }): string {
  // The pile is shared out evenly, so its top stays at y - height however many colours are given.
  // An empty list draws nothing.
  const tall = height / colours.length;
  return colours
    .map((colour, index) => {
      // Each case loses a sixth of the full width against the one below, so a list must stay under
      // seven to leave the top one some width. With width 120 the three cases are 120, 100 and 80
      // wide.
      const inset = (index * width) / 12;
      // The factors 1.4 and 0.8 push the cases off centre in turn, for an untidy pile: with width
      // 120 they start at 0, 14 and 16 from x.
      const area = { x: x + inset * (index % 2 ? 1.4 : 0.8), y: y - (index + 1) * tall, width: width - inset * 2, height: tall - 1 };
      const straps = [0.2, 0.74].map((share) => box({ x: area.x + area.width * share, y: area.y, width: 8, height: area.height })).join('');
      const [middle, grip] = [area.x + area.width / 2, area.y + area.height * 0.45];
      const stickers = index === 1 ? fill(wobblyBox(area.x + area.width * 0.06, area.y + 6, 14, 10, random(4), 0.8), palette.gold) : '';
      return (
        solid(
          blend(wobblyBox(area.x, area.y, area.width, area.height, random(index + 3), 1), lighter(colour, 0.18), darker(colour, 0.2)) +
            line(pen`M${area.x + 2} ${area.y + area.height * 0.28}h${area.width - 4}`, darker(colour, 0.5), 1.4, 0.8) +
            fill(straps, darker(colour, 0.45)),
        ) +
        solid(line(pen`M${middle - 10} ${grip}q10 9 20 0`, palette.woodDark, 4)) +
        stickers
      );
    })
    .join('');
}

/** An armchair under a dust sheet. Things lie on its seat at y + height * 0.56. */
export function sheetedChair({ x, y, width, height, colour = '#efe6dc' }: Piece): string {
  // Shares below 0 or above 1 are allowed, and the sheet uses them to spill a little over the area
  // at the top, the sides and the floor.
  const at = (across: number, down: number): Point => [x + across * width, y + down * height];
  const back = smooth([at(0.14, 0.2), at(0.2, 0.02), at(0.5, -0.03), at(0.8, 0.02), at(0.86, 0.2), at(0.88, 0.6), at(0.12, 0.6)]);
  // The dip at (0.5, 0.56) is the seat on which things lie; the points at 0.36 on both sides are
  // the arms.
  const seat = smooth([
    at(0.02, 0.42),
    at(0.2, 0.36),
    at(0.26, 0.52),
    at(0.5, 0.56),
    at(0.74, 0.52),
    at(0.8, 0.36),
    at(0.98, 0.42),
    at(1.02, 0.8),
    at(1.04, 1),
    at(0.8, 0.96),
    at(0.6, 1.01),
    at(0.4, 0.96),
    at(0.2, 1.01),
    at(-0.04, 0.98),
    at(-0.02, 0.8),
  ]);
  const p = (across: number, down: number) => at(across, down).map(short).join(' ');
  // The folds start drawn together to 0.86 of their spread and fan out downwards: the one at 0.08
  // starts at about 0.14 across and ends at 0.08.
  const folds = [0.08, 0.2, 0.36, 0.52, 0.66, 0.82, 0.93]
    .map((share) => `M${p(0.5 + (share - 0.5) * 0.86, 0.6)}Q${p(share - 0.02, 0.8)} ${p(share, 0.97)}`)
    .join('');
  return (
    solid(
      blend(back, lighter(colour, 0.3), darker(colour, 0.14)) +
        line(
          `M${p(0.36, 0.08)}Q${p(0.32, 0.3)} ${p(0.36, 0.5)}M${p(0.62, 0.06)}Q${p(0.68, 0.26)} ${p(0.62, 0.5)}`,
          darker(colour, 0.3),
          2,
          0.5,
        ),
    ) + solid(blend(seat, lighter(colour, 0.35), darker(colour, 0.18)) + line(folds, darker(colour, 0.34), 2.2, 0.5))
  );
}

/** A tall looking glass that tilts in its frame; the area reaches down to its feet. */
export function standingMirror({ x, y, width, height, colour = palette.wood }: Piece): string {
  // glassY is the centre of the glass, not its top. With y = 0 and height 200 the glass is 164
  // tall around 88, so it runs from 6 to 170 and stays clear of the crossbar at 176.
  const [middle, glassY, tall] = [x + width / 2, y + height * 0.44, height * 0.82];
  const glass = oval(middle, glassY, width * 0.7, tall);
  const gleam = [-0.12, 0.04].map(
    (share) =>
      pen`M${middle + width * share - 16} ${glassY + tall * 0.36}L${middle + width * share + 14} ${glassY - tall * 0.4}h8L${middle + width * share - 8} ${glassY + tall * 0.42}Z`,
  );
  const posts = [x, x + width - 7].map((left) => box({ x: left, y: y + height * 0.2, width: 7, height: height * 0.76 })).join('');
  const feet = [x + 3, x + width - 4]
    .map(
      (left) =>
        pen`M${left - 16} ${y + height}Q${left - 8} ${y + height * 0.92} ${left} ${y + height * 0.93}Q${left + 8} ${y + height * 0.92} ${left + 16} ${y + height}Z`,
    )
    .join('');
  // The frame is a full oval, and the glass painted over it leaves only a rim to be seen. The
  // gleams run past the glass and are clipped to it. The gold knobs go last, as they sit on top of
  // posts and frame, the lower pair level with the middle of the glass.
  return (
    solid(fill(posts + feet + box({ x: x + 4, y: y + height * 0.88, width: width - 8, height: 6 }), colour)) +
    solid(fill(oval(middle, glassY, width * 0.82, tall * 1.08), lighter(colour, 0.12))) +
    clipped(glass, blend(glass, '#d6dcd4', '#8e94a8') + fill(gleam.join(''), '#ffffff', 0.4)) +
    line(glass, darker(colour, 0.5), 1.8) +
    solid(
      fill(
        oval(x + 3.5, y + height * 0.2, 11) +
          oval(x + width - 3.5, y + height * 0.2, 11) +
          oval(x + 8, glassY, 8) +
          oval(x + width - 8, glassY, 8),
        palette.gold,
      ),
    )
  );
}
