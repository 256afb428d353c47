/*
 * Builds the parlor's furniture as strings of SVG, mostly from blocks whose front, side and top
 * are filled by painter functions. wooden and painted make such painters from a colour or a number
 * of panels and a seed, and block calls for them face by face. The exported measures of dresser,
 * chest, wallBench and wallShelf feed the drawing functions beside them, so moving a piece starts
 * there, though some parts hold their own numbers. The rugs are laid on the floor, while the
 * wheel, cat and basket are drawn about a foot at (0, 0). Joining order is painting order, so far
 * parts come first.
 */
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, box, dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { wicker } from '../../lib/furniture';
import { board } from '../../lib/materials';
import { block, floorShade, laid } from '../../lib/perspective';
import { blend, blurred, shadeDown, solid } from '../../lib/shading';
import { parlor, rightWall } from './house';

/** Painted furniture, as brides brought it: blue, with a bunch of tulips on every door. */
const blue = '#3b6a9c';
const cream = '#f4e4c0';

/**
 * Takes the colour and seed first and returns the painter that block wants. The generator is made
 * inside the painter, so painting a face again starts from the same seed and gives no new grain.
 */
const wooden =
  (colour: string, seed: number) =>
  (area: Area): string =>
    board(area, colour, random(seed));

/** Tulips, leaves and a bow on a field of cream. */
function tulips({ x, y, width, height }: Area): string {
  // The unit is 1 for a field of 40 by 50. A field 55 wide and 64 high gives 51.2 / 40 = 1.28,
  // with the height as the limit, so blossoms do not outgrow a low panel.
  const [middle, unit] = [x + width / 2, Math.min(width, height * 0.8) / 40];
  // The side stems leave the main one at 0.76 of the height and end at 0.46, just above the foot
  // of their blossoms at 0.47, so the joints are covered.
  const stems = pen`M${middle} ${y + height * 0.86}V${y + height * 0.34}M${middle} ${y + height * 0.76}Q${middle - width * 0.26} ${y + height * 0.64} ${middle - width * 0.26} ${y + height * 0.46}M${middle} ${y + height * 0.76}Q${middle + width * 0.26} ${y + height * 0.64} ${middle + width * 0.26} ${y + height * 0.46}`;
  // Scaling happens around the blossom's own foot, before it is placed; scaling afterwards would
  // move it off its stem.
  const tulip = (left: number, top: number, colour: string, size: number) =>
    placed(
      `<g transform="scale(${unit * size})">${fill('M-6 0C-8 -8 -6 -12 -6 -14L-2.500 -10L0 -16L2.500 -10L6 -14C6 -12 8 -8 6 0Q0 5 -6 0Z', colour)}${fill('M-2 1Q-3 -8 0 -14Q3 -8 2 1Z', lighter(colour, 0.35))}</g>`,
      left,
      top,
    );
  // Multiplying both the offset and the turn by the side gives the two halves from one set of
  // numbers.
  const leaves = [-1, 1]
    .map(
      (side) =>
        dab(middle + side * width * 0.12, y + height * 0.62, height * 0.2, side * 0.9, 0.3) +
        dab(middle + side * width * 0.3, y + height * 0.68, height * 0.16, side * -0.6, 0.3),
    )
    .join('');
  // The frame comes last so that it covers the cut edge of the field and whatever reaches it.
  return (
    blend(box({ x, y, width, height }), lighter(cream, 0.3), darker(cream, 0.06)) +
    line(stems, '#3f7a5a', 1.8 * unit) +
    fill(leaves, '#55945a') +
    tulip(middle, y + height * 0.34, palette.ruby, 1) +
    tulip(middle - width * 0.26, y + height * 0.47, '#e0903a', 0.8) +
    tulip(middle + width * 0.26, y + height * 0.47, '#e0903a', 0.8) +
    fill(
      dab(middle - 5 * unit, y + height * 0.87, 11 * unit, 0.3, 0.4) + dab(middle + 5 * unit, y + height * 0.87, 11 * unit, -0.3, 0.4),
      blue,
    ) +
    line(box({ x, y, width, height }), palette.ruby, 1.8)
  );
}

/**
 * Splits a face into equal panels of tulips on a blue board. A column has to be wider than 16 and
 * the face higher than 18, or the inset leaves no field.
 */
const painted =
  (columns: number, seed: number) =>
  (area: Area): string =>
    board(area, blue, random(seed)) +
    times(columns, (index) => {
      const wide = area.width / columns;
      const field = { x: area.x + index * wide + 8, y: area.y + 9, width: wide - 16, height: area.height - 18 };
      // Even panels carry the knob at 0.94 of their width and odd ones at 0.06, so two doors have
      // their knobs side by side: with columns of 71 they lie at 66.74 and 75.26. A single panel
      // gets none.
      return (
        tulips(field) +
        (columns > 1
          ? solid(fill(oval(area.x + (index + (index % 2 ? 0.06 : 0.94)) * wide, area.y + area.height * 0.5, 6), palette.gold))
          : '')
      );
    }) +
    line(box({ x: area.x + 2.5, y: area.y + 2.5, width: area.width - 5, height: area.height - 5 }), lighter(blue, 0.5), 1.4, 0.7);

/** A plate of the blue onion pattern, standing on its edge. */
const plate = (x: number, foot: number, size: number) => {
  // The size is the full width, so half of it lifts the centre until the lower rim rests on the
  // foot line.
  const y = foot - size / 2;
  const ink = '#33589a';
  // Measures are shares of the size, so the pattern keeps its look on plates of 34 and 36. The
  // inner five dabs are a fifth of a turn apart.
  return (
    solid(fill(oval(x, y, size), '#fbfbff')) +
    fill(
      times(12, (index) =>
        dab(
          x + Math.cos((index / 12) * 6.28) * size * 0.39,
          y + Math.sin((index / 12) * 6.28) * size * 0.39,
          size * 0.16,
          (index / 12) * 6.28 + 1.2,
          0.4,
        ),
      ),
      ink,
    ) +
    line(oval(x, y, size * 0.6), ink, size * 0.025) +
    fill(
      [0, 1.26, 2.51, 3.77, 5.03]
        .map((angle) => dab(x + Math.cos(angle) * size * 0.12, y + Math.sin(angle) * size * 0.12, size * 0.2, angle, 0.4))
        .join(''),
      ink,
    )
  );
};

/** The dresser; things stand on its top and on the boards of its rack. */
export const dresser = { x: 8, width: 142, depth: 44, top: 88, boards: [134, 178], height: 222 };

/**
 * Paints the shallow rack first, then the crown, the deeper cupboard and the worktop. The cupboard
 * ends at top - 6 and the worktop fills the last 6, so the rack stands exactly on dresser.top.
 */
export function plateDresser(): string {
  const { x, width, depth, top, boards, height } = dresser;
  // The rack is drawn in by 5 on both sides, which makes it 132 wide, starting at 13.
  const [left, wide] = [x + 5, width - 10];
  // Heights are negative here: the board at 178 is drawn at -178. Planks come first, then plates,
  // boards and posts. The large plate reaches from -137 up to -173, so its top edge slips behind
  // the upper board, which ends at -172. The x values come from left and not from the area, so
  // this painter fits this one block.
  const rack = (area: Area) =>
    times(8, (index) =>
      board({ x: left + (index * wide) / 8, y: area.y, width: wide / 8 - 0.6, height: area.height }, darker(blue, 0.42), random(index + 2)),
    ) +
    [0.2, 0.5, 0.8].map((share) => plate(left + share * wide, -boards[1]! - 3, 34)).join('') +
    plate(left + 0.82 * wide, -boards[0]! - 3, 36) +
    shadeDown({ ...area, height: 26 }, 0.5) +
    boards
      .map(
        (level) =>
          shadeDown({ x: left, y: -level + 6, width: wide, height: 16 }, 0.4) +
          solid(board({ x: left, y: -level, width: wide, height: 6 }, lighter(blue, 0.12), random(level))),
      )
      .join('') +
    solid(
      board({ x: left, y: area.y, width: 8, height: area.height }, blue, random(4)) +
        board({ x: left + wide - 8, y: area.y, width: 8, height: area.height }, blue, random(5)),
    );
  // The moulding juts out 6 at both ends and swells in the middle; the control point lies 30 above
  // the rack, but the curve itself rises 24, to a height of 246.
  const crown = pen`M${left - 6} ${-height + 6}V${-height - 6}Q${left + wide * 0.25} ${-height - 4} ${left + wide * 0.36} ${-height - 18}Q${left + wide / 2} ${-height - 30} ${left + wide * 0.64} ${-height - 18}Q${left + wide * 0.75} ${-height - 4} ${left + wide + 6} ${-height - 6}V${-height + 6}Z`;
  // The crown is laid at 27, 3 beyond the rack's depth of 24, so it stands out in front of the
  // plates.
  return (
    floorShade(parlor, { x, y: 6, width: width + 14, height: depth + 10 }) +
    block(
      parlor,
      { x: left, z: 0, width: wide, depth: 24, y: top, height: height - top },
      { front: rack, side: wooden(darker(blue, 0.1), 6), top: wooden(blue, 7) },
    ) +
    solid(
      laid(
        blend(crown, lighter(blue, 0.2), darker(blue, 0.1)) +
          fill(
            dab(left + wide * 0.44, -height - 8, 16, 0.5, 0.4) +
              dab(left + wide * 0.56, -height - 8, 16, -0.5, 0.4) +
              oval(left + wide / 2, -height - 12, 9),
            palette.ruby,
          ) +
          line(pen`M${left - 4} ${-height + 2}h${wide + 8}`, cream, 1.6),
        parlor.front(27),
      ),
    ) +
    block(parlor, { x, z: 0, width, depth, height: top - 6 }, { front: painted(2, 8), side: painted(1, 9), top: wooden(blue, 3) }) +
    solid(
      block(
        parlor,
        { x: x - 4, z: 0, width: width + 8, depth: depth + 4, y: top - 6, height: 6 },
        { front: wooden('#a8703f', 4), side: wooden('#a8703f', 5), top: wooden('#b98350', 6) },
      ),
    )
  );
}

/** A bride's chest along the wall on the left. */
export const chest = { x: 2, z: 176, width: 50, depth: 150, height: 54 };

/**
 * The body of 46 and the lid of 8 add up to chest.height, which is not read here, so a change of
 * height has to be made in these numbers too. The lid is 4 larger in width and depth to form a
 * lip. Three panels go on the long side and one on the narrow front.
 */
export const bridesChest = () =>
  floorShade(parlor, { x: chest.x, y: chest.z - 4, width: chest.width + 12, height: chest.depth + 12 }) +
  block(parlor, { ...chest, height: 46 }, { front: painted(1, 12), side: painted(3, 13), top: wooden(blue, 14) }) +
  solid(
    block(
      parlor,
      { ...chest, width: chest.width + 4, depth: chest.depth + 4, y: 46, height: 8 },
      { front: wooden(lighter(blue, 0.12), 15), side: wooden(lighter(blue, 0.12), 16), top: wooden(lighter(blue, 0.2), 17) },
    ),
  );

/** A bench along the wall on the right, under a cushion of stripes. */
export const wallBench = { x: 598, z: 190, width: 52, depth: 236, height: 50 };

/**
 * Seat and cushion are stacked by plain numbers: 34 + 7 = 41 and 41 + 9 = 50, the height given in
 * wallBench. The feet are 36 high and so reach 2 into the seat, which is painted over them.
 */
export function stripedBench(): string {
  // The remainder of 6 used below is the length of this list; adding a colour means changing both
  // places.
  const stripes = ['#b83a4a', cream, '#3b6a9c', cream, '#e0903a', cream];
  // Stripes lie 9 apart but are 9.4 wide, so no hairline shows between neighbours.
  const cushion = ({ x, y, width, height }: Area) =>
    times(Math.ceil(height / 9), (index) => fill(box({ x, y: y + index * 9, width, height: 9.4 }), stripes[index % 6]!)) +
    shadeDown({ x, y, width, height: height * 0.4 }, 0.2);
  // Colours are counted from the far end, against the order on top of the cushion: at a width of
  // 236 there are 27 stripes, the first takes colour 26 % 6 = 2 and the last takes colour 0.
  const edge = ({ x, y, width, height }: Area) =>
    times(Math.ceil(width / 9), (index) =>
      fill(box({ x: x + index * 9, y, width: 9.4, height }), darker(stripes[(Math.ceil(width / 9) - 1 - index) % 6]!, 0.24)),
    );
  const wood = '#a8703f';
  // The three feet stand at 200, 306 and 410, and the last ends at 419, within the bench's stretch
  // from 190 to 426. They do not follow wallBench when it moves.
  const foot = (z: number) =>
    block(
      parlor,
      { x: 602, z, width: 44, depth: 9, height: 36 },
      { front: wooden(darker(wood, 0.2), 3), side: wooden(wood, 4), top: wooden(wood, 5) },
    );
  // From the floor upwards: shade, feet, seat and cushion, so that a higher part hides the joint
  // with the one below.
  return (
    floorShade(parlor, { x: wallBench.x - 14, y: wallBench.z, width: 60, height: wallBench.depth }) +
    solid(foot(200) + foot(306) + foot(410)) +
    solid(block(parlor, { ...wallBench, y: 34, height: 7 }, { front: wooden(wood, 6), side: wooden(wood, 7), top: wooden(wood, 8) })) +
    solid(block(parlor, { ...wallBench, x: wallBench.x + 2, y: 41, height: 9 }, { front: edge, side: edge, top: cushion }))
  );
}

/** A rug braided of old clothes, ring by ring. */
export function braidedRug(x: number, z: number, size: number): string {
  // One draw is taken per ring further down, so an extra draw would change the tones of the rings
  // after it.
  const chance = random(8);
  const tones = ['#b83a4a', '#f0dcb0', '#3b6a9c', '#e0903a', '#6f9a6a', '#8a4a62', '#f0dcb0', '#5f7f9c'];
  // A size of 100 gives 8 rings, one for each tone; from the ninth ring on the list starts again.
  const rings = Math.round(size / 13);
  return laid(
    blurred(fill(oval(x + 4, z + 5, size + 4), '#2e1530', 0.5), 3) +
      times(rings, (ring) => {
        // The ring number stays below the count, so the reach never gets to 0; with 8 rings of a
        // size of 100 the last one still measures 6.25.
        const reach = (size / 2) * (1 - ring / rings);
        const tone = tones[ring % tones.length]!;
        // Strands thin out with the reach, which keeps their spacing nearly even: 33 for a reach
        // of 50, and no fewer than 6.
        const count = Math.max(6, Math.round(reach / 1.5));
        const strands = times(count, (index) => {
          const angle = (index / count) * Math.PI * 2;
          // Strands sit 3 inside the edge and lean 0.9 radians off the spoke, which gives the
          // slant of a braid.
          return dab(x + Math.cos(angle) * (reach - 3), z + Math.sin(angle) * (reach - 3), 8.5, angle + 0.9, 0.34);
        });
        return fill(oval(x, z, reach * 2), darker(tone, 0.3)) + fill(strands, chance.chance(0.5) ? tone : lighter(tone, 0.14));
      }),
    parlor.level(),
  );
}

/** A spinning wheel with flax on its distaff, its foot at (0, 0). */
export function spinningWheel(): string {
  const wood = '#9c5f34';
  // The hub lies at (22, -48) and 66 is the full width, so the rim's lowest point is at -15, clear
  // of the floor.
  const [x, y, size] = [22, -48, 66];
  const spokes = times(12, (index) => {
    const angle = (index / 12) * Math.PI * 2;
    // Spokes start 6 from the centre, where the hub of width 13 painted later hides their ends,
    // and run to the middle of the rim.
    return pen`M${x + Math.cos(angle) * 6} ${y + Math.sin(angle) * 6}L${x + (Math.cos(angle) * size) / 2} ${y + (Math.sin(angle) * size) / 2}`;
  });
  // Sines and remainders stand in for chance, so the tuft comes out the same without a generator.
  // The strands hang nearly upright between -84 and -111.2, close to the top of the distaff at
  // -112.
  const flax = times(34, (index) =>
    dab(-38 + Math.sin(index * 2.4) * 6.5, -84 - (index % 9) * 3.4, 22, 1.57 + Math.sin(index * 1.7) * 0.22, 0.16),
  );
  // The cords to the bobbin start on the rim and are drawn before the wheel, which hides their
  // ends.
  return (
    solid(line('M-36 -26L-46 0M-14 -24L-6 0M34 -16L44 0M10 -20L6 0', darker(wood, 0.15), 5)) +
    solid(line('M-46 -30L50 -14', wood, 9)) +
    solid(line('M-38 -28V-112', wood, 4.5)) +
    fill(oval(-38, -97, 21, 44), '#c9a662') +
    fill(flax, '#f2dca4') +
    line('M-48 -100Q-38 -95 -28 -100M-48 -90Q-38 -85 -28 -90', palette.ruby, 2.6) +
    line(pen`M${x - size * 0.36} ${y - size * 0.36}L-24 -58M${x + 4} ${y + size / 2}L-22 -50`, cream, 1) +
    solid(line(oval(x, y, size), lighter(wood, 0.1), 7) + line(spokes, wood, 2.6)) +
    line(oval(x, y, size + 3), lighter(wood, 0.5), 1.2, 0.8) +
    solid(fill(oval(x, y, 13), lighter(wood, 0.2)) + line(pen`M${x} ${y}L30 -12`, darker(wood, 0.2), 4)) +
    solid(line('M-24 -34V-62M-32 -54H-16', wood, 4) + fill(oval(-24, -54, 13, 9), cream))
  );
}

/** Jugs on a board on the right wall, and cloths on the hooks under it. */
export const wallShelf = { from: 96, to: 300, height: 166 };

/**
 * Draws the board, its hooks and one cloth. What hangs on the wall goes through rightWall first;
 * the board's top and front edge follow, because they stand out from the wall and must cover it.
 */
export function jugShelf(): string {
  const { from, to, height } = wallShelf;
  const wood = '#a8703f';
  const depth = 24;
  // On this wall x runs along the depth of the room, from 96 to 300, and y is the height turned
  // negative.
  const along = { x: from, y: -height, width: to - from, height: 7 };
  const towel = (x: number, stripe: string) => {
    // The upper edge sags between its corners and the foot bulges a little, so the cloth looks
    // hung and not pasted.
    const cloth = pen`M${x - 13} ${-height + 14}Q${x} ${-height + 20} ${x + 13} ${-height + 14}L${x + 15} ${-height + 68}Q${x} ${-height + 74} ${x - 15} ${-height + 68}Z`;
    return solid(
      blend(cloth, '#fffaf0', '#e3d0b4', 'right') +
        line(
          pen`M${x - 14} ${-height + 56}q14 5 29 0M${x - 14} ${-height + 61}q14 5 29 0M${x - 14} ${-height + 50}q14 5 28 0`,
          stripe,
          2.4,
        ) +
        line(pen`M${x - 5} ${-height + 18}v48M${x + 6} ${-height + 18}v48`, '#cdb79a', 1.2, 0.7),
    );
  };
  // Six hooks stand 34 apart from 112 to 282. The second is at 146, the very place of the cloth at
  // from + 50, so the two have to move together.
  const hooks = times(6, (index) => pen`M${from + 16 + index * 34} ${-height + 12}v6q4 4 6 0`);
  // The front edge needs its own mapping: the drawn x becomes the depth, the drawn y turned
  // positive becomes the height, and the distance across the room stays at 650 - 24 = 626.
  return (
    laid(
      blurred(fill(box({ ...along, y: -height + 8, height: 22 }), '#2e1530', 0.4), 3) +
        board({ ...along, y: -height + 7, height: 12 }, darker(wood, 0.1), random(6)) +
        line(hooks, palette.goldDark, 2.4) +
        towel(from + 50, palette.ruby),
      rightWall,
    ) +
    solid(
      laid(board({ x: 650 - depth, y: from, width: depth, height: to - from }, lighter(wood, 0.12), random(7)), parlor.level(height + 6)) +
        laid(board(along, wood, random(8)), (left, y) => parlor.at(650 - depth, -y, left)),
    )
  );
}

/** A runner woven of rags, with its fringe. */
export function ragRunner(area: Area): string {
  // Stripes take their draws from left to right, one apiece, so widening the runner keeps the
  // choices of the stripes already there.
  const chance = random(21);
  const tones = ['#b83a4a', '#f0dcb0', '#3b6a9c', '#6f9a6a', '#e0903a', '#f0dcb0', '#8a4a62'];
  const step = 7;
  // Rounding up leaves no bare strip: a width of 100 takes 15 stripes, which cover 105, and a
  // multiple of 7 ends flush.
  const stripes = times(Math.ceil(area.width / step), (index) => {
    const tone = tones[Math.floor(index / 2 + Math.sin(index) * 1.4 + 14) % tones.length]!;
    const x = area.x + index * step;
    // Odd stripes have their knots 4 lower, nearly half the spacing of 9, so the rows interlock
    // like weaving.
    const knots = times(Math.round(area.height / 9), (at) => dab(x + step / 2, area.y + at * 9 + (index % 2) * 4 + 3, 10, 1.57, 0.3));
    return (
      fill(box({ x, y: area.y, width: step, height: area.height }), darker(tone, 0.24)) +
      fill(knots, chance.chance(0.5) ? tone : lighter(tone, 0.16))
    );
  });
  // One path draws a thread at both ends, 9 long, at every fifth unit of the height.
  const fringe = times(
    Math.round(area.height / 5),
    (index) => pen`M${area.x} ${area.y + 2 + index * 5}h-9M${area.x + area.width} ${area.y + 2 + index * 5}h9`,
  );
  // The fringe lies under the stripes, so its roots at the left edge vanish beneath the weave.
  return laid(
    blurred(fill(box({ ...area, x: area.x + 3, y: area.y + 4 }), '#2e1530', 0.5), 3) + line(fringe, '#f0dcb0', 1.8) + stripes,
    parlor.level(),
  );
}

/** A tabby that has slept through everything, her foot at (0, 0). */
export function sleepingCat(colour = '#d98f4a'): string {
  const stripes = times(7, (index) => pen`M${-16 + index * 7} ${-30 + Math.abs(index - 3) * 1.6}q4 6 1 13`);
  // The ears are drawn before the round head, which covers their base; inner ears and face follow
  // on top. The coat tones derive from the one colour, while nose, muzzle and whiskers stay fixed.
  return (
    solid(blend('M-34 -6C-36 -22 -14 -32 6 -31C28 -30 40 -18 38 -6Q34 1 0 1Q-30 1 -34 -6Z', lighter(colour, 0.2), darker(colour, 0.2))) +
    line(stripes, darker(colour, 0.35), 3, 0.8) +
    solid(line('M36 -8C40 4 14 3 -8 0', darker(colour, 0.08), 8)) +
    line('M30 -1l2 5M20 -1l1 5M10 -2l0 5', darker(colour, 0.35), 2.4, 0.8) +
    solid(
      fill('M-40 -18L-41 -31L-30 -25L-22 -25L-12 -31L-13 -18Z', colour) + blend(oval(-26, -13, 31, 25), lighter(colour, 0.26), colour),
    ) +
    fill('M-38 -24L-38 -29L-33 -25ZM-14 -24L-14 -29L-19 -25Z', '#e8a09a') +
    fill(oval(-26, -7, 16, 10), '#fff0d8') +
    line('M-35 -13q3 3 6 0M-23 -13q3 3 6 0M-26 -9v2M-29 -6q3 2 6 0', '#5a2f28', 1.4) +
    fill('M-28 -10.500H-24L-26 -8.500Z', '#c0605a') +
    line('M-38 -8h-8M-38 -5l-7 2M-14 -8h8M-14 -5l7 2', '#fff6e6', 0.8, 0.8)
  );
}

/** A basket of plums for the next cake, its foot at (0, 0). */
export function plumBasket(): string {
  // Two draws are taken for a plum, x before y; swapping them would rearrange the whole heap.
  const chance = random(6);
  const plums = times(24, (index) => {
    const [x, y] = [chance.between(-30, 30), -30 - chance.between(0, 12) + Math.abs((index % 9) - 4)];
    return (
      fill(oval(x, y, 15, 17), '#4a2858') +
      fill(oval(x - 1, y - 1, 12, 14), '#7a4688') +
      fill(dab(x - 3, y - 4, 7, 1.2, 0.34), '#c9a8dc', 0.9)
    );
  });
  // The handle goes behind the plums and the wicker in front, so the fruit seems to lie inside.
  return solid(line('M-36 -28C-34 -78 34 -78 36 -28', '#a8703f', 5)) + plums + wicker({ x: -40, y: -28, width: 80, height: 30 });
}
