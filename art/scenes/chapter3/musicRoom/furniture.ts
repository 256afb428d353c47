/*
 * Draws the furnishings and wall ornaments of a hall as SVG markup. A piece is first drawn flat,
 * with height above the floor as negative y, and then laid on an upright plane at some distance or
 * on a level one; boxes take one drawing function for the front, side and top, and each is handed
 * the area of its face. Strings joined later cover earlier ones, so parts are joined from the back
 * to the front and from below upward. The exported measures are read by the drawing functions
 * here, so changing one moves or resizes the piece itself. The stand for notes and the column are
 * returned flat, for the caller to place.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, smooth, times } from '../../lib/brush';
import { books } from '../../lib/clutter';
import { darker, lighter } from '../../lib/colour';
import { board, planks } from '../../lib/materials';
import { metal } from '../../lib/metal';
import { block, floorShade, laid } from '../../lib/perspective';
import { blend, blurred, shadeDown, solid } from '../../lib/shading';
import { hall, moulding, relief } from './hall';

/** Everything is measured in centimetres of the hall and drawn flat; the hall makes it smaller or larger. */
const walnut = mix(palette.wood, palette.rubyDark, 0.18);
const gilt = mix(palette.gold, palette.goldDark, 0.35);

/**
 * Colour and seed are given first and the area later, so the result can be handed to a block as
 * the drawing of one face.
 */
const wooden =
  (colour: string, seed: number) =>
  (area: Area): string =>
    board(area, colour, random(seed));

/** Wood with a sunk field and a gilded line round it. */
const framedWood =
  (colour: string, seed: number, inset = 7) =>
  (area: Area): string => {
    // The field gets its own grain from seed + 1, so one call uses two neighbouring seeds. The
    // inset is taken off twice in width and height, so the face must be larger than twice the
    // inset plus the 6 that the gilded line needs.
    const field = { x: area.x + inset, y: area.y + inset, width: area.width - inset * 2, height: area.height - inset * 2 };
    // The dark line follows the left and upper edges and the light one the lower and right edges.
    // That makes the field look sunk under light from the upper left; swapping them would make it
    // stand out.
    return (
      board(area, colour, random(seed)) +
      board(field, darker(colour, 0.12), random(seed + 1)) +
      line(pen`M${field.x} ${field.y + field.height}V${field.y}H${field.x + field.width}`, darker(colour, 0.55), 2, 0.8) +
      line(pen`M${field.x} ${field.y + field.height}H${field.x + field.width}V${field.y}`, lighter(colour, 0.4), 1.6, 0.8) +
      line(box({ x: field.x + 3, y: field.y + 3, width: field.width - 6, height: field.height - 6 }), gilt, 1, 0.8)
    );
  };

/** Fretwork of curls before red cloth, through which the reeds are heard. */
function fretwork({ x, y, width, height }: Area): string {
  // A curl is drawn round (0, 0) in shares of the panel's size, so a flip of -1 mirrors it on the
  // spot. The same function therefore serves the small panels of 34 by 18 and the wide one of 26
  // high.
  const curl = (at: number, flip: number) =>
    placed(
      `<g transform="scale(${flip} 1)">${line(pen`M0 ${height * 0.34}C${width * 0.1} ${height * 0.3} ${width * 0.12} ${-height * 0.2} ${width * 0.04} ${-height * 0.24}C${-width * 0.02} ${-height * 0.24} ${-width * 0.02} ${height * 0.04} ${width * 0.05} 0`, lighter(walnut, 0.2), 3.4)}${fill(dab(width * 0.09, height * 0.14, height * 0.34, 1, 0.4) + dab(width * 0.03, height * 0.24, height * 0.3, -0.4, 0.4), lighter(walnut, 0.2))}</g>`,
      at,
      y + height / 2,
    );
  // Four curls stand in the middles of four equal parts, and every second one is mirrored, so
  // neighbours form pairs.
  return (
    blend(box({ x, y, width, height }), palette.rubyDark, darker(palette.rubyDark, 0.4)) +
    solid(times(4, (index) => curl(x + (index + 0.5) * (width / 4), index % 2 ? -1 : 1))) +
    line(box({ x, y, width, height }), darker(walnut, 0.5), 2.4)
  );
}

/** The keys from above: x to the right, the player at the lower edge. */
function keys({ x, y, width, height }: Area): string {
  const [count, front] = [29, y + height * 0.42];
  // The wood keeps 8 free at either end. For the harmonium the slab is 184 wide, which gives (184
  // - 16) / 29, about 5.8 for a key.
  const step = (width - 16) / count;
  const area = { x: x + 8, y: front, width: width - 16, height: height * 0.5 };
  // No black key follows the third and the seventh white one of an octave, so of the 28 gaps 8
  // stay empty and 20 are filled. A black key runs from 0.68 to 1.30 steps and so sits across the
  // line between two white ones. The pattern holds only while the first key is a C.
  const sharps = times(count - 1, (index) =>
    [2, 6].includes(index % 7) ? '' : box({ x: area.x + (index + 0.68) * step, y: front, width: step * 0.62, height: area.height * 0.6 }),
  );
  // The dark strip is the same area moved back by 3, and the white keys then cover all but that
  // edge of it. Lines between the keys come before the black keys, which hide their upper ends.
  return (
    board({ x, y, width, height }, walnut, random(4)) +
    fill(box({ ...area, y: front - 3 }), darker(walnut, 0.7)) +
    fill(box(area), '#fff7e2') +
    line(
      times(count - 1, (index) => pen`M${area.x + (index + 1) * step} ${front}v${area.height}`),
      '#a58a70',
      0.9,
    ) +
    fill(sharps, '#2f2032')
  );
}

/** The knobs of the stops, each with its name on a little porcelain plate. */
const stopRow = ({ x, y, width, height }: Area) =>
  times(12, (index) => {
    // Knobs stand in the middles of twelve equal parts, so the row keeps half a part free at both
    // ends.
    const middle = x + (index + 0.5) * (width / 12);
    return (
      fill(oval(middle, y + height / 2, 9), darker(walnut, 0.6)) +
      fill(oval(middle, y + height / 2 - 0.6, 7), '#fff4dc') +
      line(pen`M${middle - 1.6} ${y + height / 2}h3.200`, palette.rubyDark, 0.9)
    );
  });

/** Where the harmonium stands; its lid, on which things stand, lies 132 above the floor. */
export const organ = { x: 214, width: 178, lid: 132, shelf: 82 };

/**
 * The parts meet at the shelf height of 82. The lower case ends at 74, the keyboard slab fills 74
 * to 82, and the upper case starts at 82 but is only 30 deep, so the slab begins at z 30, just
 * before its front. The lid covers 127 to 132, which puts its upper face at the exported height.
 */
export function harmonium(): string {
  const { x, width, lid, shelf } = organ;
  // The panel follows the area it is given, while the knobs and fretwork are placed by hall
  // measures. The two agree because a front face uses the same x and negative heights. The
  // fretwork on the right starts at width - 46, which leaves 12 free as on the left.
  const upperFront = (area: Area) =>
    framedWood(walnut, 12, 5)(area) +
    stopRow({ x: x + 12, y: -shelf - 18, width: width - 24, height: 12 }) +
    fretwork({ x: x + 12, y: -lid + 9, width: 34, height: 18 }) +
    fretwork({ x: x + width - 46, y: -lid + 9, width: 34, height: 18 });
  // The shares place the two pedals: with a width of 178 they begin 64 and 96 from the left edge,
  // and at 22 wide they leave about 10 between them.
  const lowerFront = (area: Area) =>
    framedWood(walnut, 15, 6)(area) +
    fretwork({ x: x + 20, y: -62, width: width - 40, height: 26 }) +
    [0.36, 0.54]
      .map((share) =>
        solid(
          blend(box({ x: x + width * share, y: -22, width: 22, height: 20 }), '#6a4460', darker('#6a4460', 0.4)) +
            line(pen`M${x + width * share + 3} -17h16M${x + width * share + 3} -12h16M${x + width * share + 3} -7h16`, gilt, 1.6),
        ),
      )
      .join('');
  // The upper end of a bracket rises past 74, the underside of the keyboard, so the keyboard has
  // to be painted after it to hide the joint.
  const bracket = (at: number) =>
    solid(fill(pen`M${at} ${-shelf + 6}h10v${-8}q-2 20 -8 30q-6 8 -2 40h-8q-6 -30 2 -44q6 -10 6 -18Z`, lighter(walnut, 0.12)));
  // Joined from the back to the front: shade, lower case, upper case, brackets, keyboard, lid. The
  // brackets stand at z 56, under a slab that reaches forward to 64.
  return (
    floorShade(hall, { x: x + 4, y: 4, width: width + 34, height: 74 }) +
    block(
      hall,
      { x, z: 0, width, height: shelf - 8, depth: 40 },
      { front: lowerFront, side: framedWood(walnut, 18), top: wooden(walnut, 3) },
    ) +
    block(
      hall,
      { x, z: 0, width, height: lid - shelf, depth: 30, y: shelf },
      { front: upperFront, side: framedWood(walnut, 17, 5), top: wooden(lighter(walnut, 0.1), 5) },
    ) +
    solid(laid(bracket(x + 4) + bracket(x + width - 14), hall.front(56))) +
    solid(
      block(
        hall,
        { x: x - 3, z: 30, width: width + 6, height: 8, depth: 34, y: shelf - 8 },
        { front: wooden(lighter(walnut, 0.08), 8), side: wooden(walnut, 9), top: keys },
      ),
    ) +
    solid(
      block(
        hall,
        { x: x - 5, z: 0, width: width + 10, height: 5, depth: 35, y: lid - 5 },
        { front: wooden(lighter(walnut, 0.16), 6), side: wooden(walnut, 7), top: wooden(lighter(walnut, 0.14), 5) },
      ),
    )
  );
}

/** The cabinet for the small instruments; its boards lie at these heights. */
export const cabinet = { x: 640, width: 152, height: 244, depth: 44, boards: [22, 74, 128, 180] };

export function instrumentCabinet(): string {
  const { x, width, height, depth, boards } = cabinet;
  const cream = '#f3e6cd';
  // The left edge doubles as the seed, so the two posts are given different grains.
  const post = (left: number) => board({ x: left, y: -height, width: 12, height }, cream, random(left));
  // The area handed over is not used; all places come from the measures of the cabinet. The top of
  // a board lies at its level: for 74 the board fills 74 down to 67 and its shade 67 down to 47.
  // The rows for the books repeat those levels, followed by the start and the room along the
  // board, so a moved board needs its books moved too. The posts come after the boards and cover 4
  // of each end.
  const front = () =>
    blend(box({ x, y: -height, width, height }), '#8f4a52', '#63304a') +
    fill(
      times(70, (index) => dab(x + ((index * 37) % width), -height + ((index * 61) % height), 16, 1.5, 0.3)),
      '#b8705e',
      0.3,
    ) +
    boards
      .map(
        (level) =>
          shadeDown({ x: x + 10, y: -level + 7, width: width - 20, height: 20 }, 0.5) +
          solid(board({ x: x + 8, y: -level, width: width - 16, height: 7 }, cream, random(level))),
      )
      .join('') +
    shadeDown({ x: x + 10, y: -height + 14, width: width - 20, height: 22 }, 0.5) +
    [
      [22, 64, 18],
      [74, 118, 26],
      [128, 60, 20],
      [180, 66, 60],
    ]
      .map(([level, from, room], index) =>
        books({
          x: x + from!,
          y: -level!,
          width: room!,
          height: 36,
          seed: index + 3,
          colours: ['#7d9a7c', '#c98f52', '#a8505a', '#e3cda0', '#5f6f8f'],
        }),
      )
      .join('') +
    solid(post(x) + post(x + width - 12) + board({ x, y: -16, width, height: 16 }, cream, random(5))) +
    line(pen`M${x + 6} -20V${-height + 20}M${x + width - 6} -20V${-height + 20}`, gilt, 2);
  // The crown sticks out 6 on both sides and rises to 30 above the cabinet in the middle. Its
  // shares mirror each other about one half, 0.3 with 0.7 and 0.36 with 0.64, so change them in
  // pairs.
  const crown = pen`M${x - 6} ${-height + 8}V${-height - 4}H${x + width * 0.3}C${x + width * 0.36} ${-height - 6} ${x + width * 0.4} ${-height - 30} ${x + width / 2} ${-height - 30}C${x + width * 0.6} ${-height - 30} ${x + width * 0.64} ${-height - 6} ${x + width * 0.7} ${-height - 4}H${x + width + 6}V${-height + 8}Z`;
  // The crown is laid 3 in front of the cabinet's face and after the block, so it covers the upper
  // edge. Its outline and the fan of seven leaves go on the same plane, and would slip against it
  // on another.
  return (
    floorShade(hall, { x: x - 20, y: 4, width: width + 40, height: 56 }) +
    block(hall, { x, z: 0, width, height, depth }, { front, side: framedWood(cream, 9, 8), top: wooden(cream, 8) }) +
    solid(laid(blend(crown, lighter(cream, 0.3), darker(cream, 0.12)), hall.front(depth + 3))) +
    laid(
      line(crown, gilt, 2) +
        solid(
          fill(
            times(7, (index) => dab(x + width / 2, -height - 12, 20, -Math.PI / 2 + (index - 3) * 0.4, 0.16)),
            gilt,
          ),
        ),
      hall.front(depth + 3),
    )
  );
}

/** The long bench under the windows; things stand on it 48 above the floor. */
export const seat = { x: 10, z: 54, width: 44, depth: 336, height: 46 };

export function windowBench(): string {
  const silk = '#b9683f';
  // Stripes and tufts are counted from the length, so a longer bench gets more of them instead of
  // stretched ones. A length of 336 gives 24 stripes and 12 tufts, the tufts in the middle of
  // steps of 28.
  const cushion = ({ x, y, width, height }: Area) => {
    const stripes = times(Math.round(height / 14), (index) => box({ x, y: y + index * 14, width, height: 6 }));
    const tufts = times(Math.round(height / 28), (index) => oval(x + width / 2, y + 14 + index * 28, 4, 4));
    return (
      blend(box({ x, y, width, height }), lighter(silk, 0.2), silk, 'right') +
      fill(stripes, '#f0c890', 0.5) +
      fill(tufts, darker(silk, 0.4))
    );
  };
  // Front and side share this drawing, so it may depend only on the area it gets. The seven gilded
  // frames must match the seven planks: each begins at 0.14 of a plank and takes 0.72, which
  // leaves equal margins. The threads are counted by width and hang from the band of silk.
  const fringe = ({ x, y, width, height }: Area) =>
    planks({ x, y, width, height, colour: '#efe0c6', count: 7, seed: 3 }) +
    times(7, (index) =>
      line(box({ x: x + (index + 0.14) * (width / 7), y: y + 16, width: (width / 7) * 0.72, height: height - 24 }), gilt, 1.6),
    ) +
    blend(box({ x, y, width, height: 10 }), silk, darker(silk, 0.3)) +
    line(
      times(Math.round(width / 4), (index) => pen`M${x + index * 4 + 2} ${y + 10}v5`),
      gilt,
      1.6,
    );
  // Seat measures go straight to the block, while the shade repeats its own x and width; keep them
  // in step when the bench is moved sideways.
  return (
    floorShade(hall, { x: 30, y: seat.z + 10, width: 54, height: seat.depth }) +
    solid(block(hall, seat, { front: fringe, side: fringe, top: cushion }))
  );
}

/** A slender chair of the orchestra, white and gold, looking at the viewer. */
export function chair(x: number, z: number, y = 0, colour = '#6f8f7c'): string {
  const cream = '#f6ecd6';
  // The back is drawn in the chair's own measures, 0 to 44 across. It ends at 46 above the floor,
  // between the underside of the seat at 42 and its top at 50, so the seat painted later hides the
  // joint.
  const back = pen`M4 -46C0 -70 2 -92 10 -100Q22 -108 34 -100C42 -92 44 -70 40 -46`;
  const lyre = 'M22 -50C8 -58 16 -74 13 -86M22 -50C36 -58 28 -74 31 -86M13 -86h18M19 -54V-86M22 -52V-86M25 -54V-86';
  const leg = (left: number) => pen`M${left} -44h6l-1.500 44h-3Z`;
  // Lays a flat drawing at some depth behind or before the seat, with y lifting it off the floor.
  // Everything of one chair must get the same y, or it comes apart on a platform.
  const put = (drawing: string, depth: number) => laid(placed(drawing, x, -y), hall.front(z + depth));
  // Back legs and back go first at depth 0, then the seat, then the front legs at depth 42, which
  // is the seat's front edge. The lyre is stroked twice, so the darker, wider line stays visible
  // as a rim round the lighter one.
  return (
    floorShade(hall, { x: x + 4, y: z + 4, width: 54, height: 46 }, y) +
    put(
      fill(leg(3) + leg(35), mix(cream, palette.wood, 0.4)) +
        moulding(back, 6, cream) +
        line(lyre, darker(gilt, 0.25), 3) +
        line(lyre, gilt, 1.8),
      0,
    ) +
    solid(
      block(
        hall,
        { x, z, width: 44, depth: 42, height: 8, y: y + 42 },
        {
          // The area's x and y are renamed because x and y already mean the place of the chair
          // here.
          front: ({ x: left, y: top, width, height }) =>
            blend(box({ x: left, y: top, width, height }), cream, mix(cream, palette.wood, 0.25)) +
            line(pen`M${left} ${top + 4}h${width}`, gilt, 1.4),
          side: ({ x: left, y: top, width, height }) => fill(box({ x: left, y: top, width, height }), mix(cream, palette.wood, 0.3)),
          top: (area) => blend(box(area), darker(colour, 0.1), lighter(colour, 0.2)) + line(box(area), cream, 4),
        },
      ),
    ) +
    put(blend(leg(0) + leg(38), lighter(cream, 0.3), mix(cream, palette.wood, 0.3), 'right'), 42)
  );
}

/** A wooden stand whose desk is cut like a lyre, with open notes on it. */
export function notesStand(height = 118, colour = walnut): string {
  // Upward is negative, so the desk is at minus the height and adding moves down from it. At 118
  // the sheets stand on 94 and the ledge lies at 92.
  const desk = -height;
  // A sheet is drawn from its lower left corner and leaned about it, so its foot stays near the
  // ledge at any lean.
  const sheet = (left: number, lean: number) =>
    placed(
      fill('M0 0H21V-27H0Z', '#fff3d8') +
        line(
          times(5, (row) => pen`M2.500 ${-23 + row * 5}h16M2.500 ${-21.8 + row * 5}h16`),
          '#6b5040',
          0.5,
          0.8,
        ) +
        fill(
          times(14, (note) => oval(4 + ((note * 5) % 15), -22.5 + ((note * 7) % 21), 1.7, 1.4)),
          '#3b2417',
        ),
      left,
      desk + 24,
      lean,
    );
  // The foot is at (0, 0) and nothing here is projected. The two ornaments on the pole stay at 44
  // and 64 whatever the height, and since the ledge lies 26 below the top, a height of 90 would
  // already bring it down to the upper one.
  return (
    solid(
      line(pen`M0 ${desk + 26}V-14M0 -16C-8 -14 -14 -8 -20 0M0 -16C8 -14 14 -8 20 0M0 -14V0`, colour, 4.5) +
        fill(oval(0, -44, 9, 12) + oval(0, -64, 7, 7), colour),
    ) +
    solid(
      line(
        pen`M-26 ${desk + 26}C-32 ${desk + 12} -24 ${desk} -28 ${desk - 10}M26 ${desk + 26}C32 ${desk + 12} 24 ${desk} 28 ${desk - 10}M-26 ${desk + 26}H26`,
        lighter(colour, 0.1),
        4,
      ),
    ) +
    solid(sheet(-22, -1.5) + sheet(1, 1.5)) +
    solid(line(pen`M-27 ${desk + 26}h54`, lighter(colour, 0.25), 4))
  );
}

/** The low platform of the orchestra. */
export const platform = { x: 448, z: 150, width: 420, depth: 150, height: 15 };

export const stage = () =>
  floorShade(hall, { x: platform.x - 6, y: platform.z, width: platform.width, height: platform.depth + 22 }) +
  solid(
    block(hall, platform, {
      front: (area) => board(area, darker(walnut, 0.1), random(3)) + line(pen`M${area.x} ${area.y + 3}h${area.width}`, gilt, 2),
      side: (area) => board(area, darker(walnut, 0.3), random(4)),
      // The area is spread first, so the values after it add to it and would replace a measure of
      // the same name.
      top: (area) => planks({ ...area, colour: mix(palette.woodLight, walnut, 0.35), count: 9, upright: false, seed: 8 }),
    }),
  );

/** A marble column; a bust stands on it. */
export function column(height = 104): string {
  const stone = '#e6d6c0';
  // The shaft widens from 13 to 15 on each side, and the flutes spread by 1.1 towards the foot to
  // follow it. Capital and base come after the shaft and cover its ends. The upper face, where
  // something may stand, is at the full height.
  return solid(
    blend(pen`M-13 ${-height + 12}H13L15 -14H-15Z`, lighter(stone, 0.4), darker(stone, 0.26), 'right') +
      line([-8, -3, 3, 8].map((flute) => pen`M${flute} ${-height + 16}L${flute * 1.1} -16`).join(''), darker(stone, 0.3), 1.6, 0.6) +
      blend(pen`M-20 ${-height}h40v7l-6 6h-28l-6 -6Z`, lighter(stone, 0.4), darker(stone, 0.2), 'right') +
      blend('M-17 -14H17L21 -6V0H-21V-6Z', lighter(stone, 0.3), darker(stone, 0.26), 'right') +
      fill(pen`M-15 ${-height + 12}h30v3h-30Z`, gilt),
  );
}

/** White double doors with gilded fields. */
export function doors(x: number): string {
  const [width, height, cream] = [126, 262, '#f5ead4'];
  // One leaf takes half the width. Its fields run from 248 to 144, 132 to 98 and 86 to 14 above
  // the floor, so 14 stays free at both ends and 12 between them. The last is not measured from
  // the height, so a change of height needs its numbers set anew.
  const leaf = (left: number) => {
    const field = (top: number, tall: number) => {
      const area = { x: left + 11, y: top, width: width / 2 - 22, height: tall };
      return (
        blend(box(area), darker(cream, 0.1), lighter(cream, 0.2)) +
        line(box(area), darker(cream, 0.4), 2.4, 0.7) +
        line(box({ x: area.x + 5, y: area.y + 5, width: area.width - 10, height: area.height - 10 }), gilt, 2)
      );
    };
    return (
      blend(box({ x: left, y: -height, width: width / 2, height }), lighter(cream, 0.25), darker(cream, 0.1)) +
      field(-height + 14, 104) +
      field(-height + 130, 34) +
      field(-86, 72)
    );
  };
  // The plate and the lever are both centred on the given x, which the call below sets 8 to either
  // side of the gap between the leaves.
  const handle = (at: number) => metal(oval(at, -112, 6, 16), gilt) + metal(box({ x: at - 6, y: -114, width: 12, height: 3.6 }), gilt);
  const pediment = pen`M${x - 20} ${-height - 10}h${width + 40}v-9h${-width * 0.26}C${x + width * 0.8} ${-height - 42} ${x + width * 0.2} ${-height - 42} ${x + width * 0.06} ${-height - 19}H${x - 20}Z`;
  // The frame is filled first and reaches 14 past the opening on both sides; x is therefore the
  // left edge of the leaves, not of the whole. Handles and pediment follow the leaves, which would
  // otherwise cover them.
  return laid(
    solid(fill(box({ x: x - 14, y: -height - 12, width: width + 28, height: height + 12 }), '#fbf3e2')) +
      line(pen`M${x - 6} 0V${-height - 5}h${width + 12}V0`, gilt, 2) +
      leaf(x) +
      leaf(x + width / 2) +
      line(pen`M${x + width / 2} ${-height}V0`, darker(cream, 0.6), 1.8) +
      solid(handle(x + width / 2 - 8) + handle(x + width / 2 + 8)) +
      solid(blend(pediment, '#fffaf0', darker(cream, 0.12)) + line(pediment, gilt, 1.6)),
    hall.front(),
  );
}

/** A lyre between laurel branches, cast in plaster. */
export function lyreRelief(x: number, y: number, size: number): string {
  const plaster = '#fbf2e0';
  // Only the right half is made; it is drawn a second time mirrored. With a size of 100 the leaves
  // climb from about (19, 46) near the bottom to (34, -37) near the top, an outer and a smaller
  // inner leaf at each step.
  const branch = times(11, (index) => {
    const angle = 0.4 + index * 0.2;
    const [left, top] = [Math.sin(angle) * size * 0.5, Math.cos(angle) * size * 0.5];
    return dab(left, top, size * 0.2, -angle + 0.6, 0.36) + dab(left * 0.9, top * 0.9, size * 0.16, -angle - 0.7, 0.36);
  });
  const frame = smooth([
    [0, -size * 0.62],
    [size * 0.5, -size * 0.5],
    [size * 0.62, 0],
    [size * 0.5, size * 0.5],
    [0, size * 0.62],
    [-size * 0.5, size * 0.5],
    [-size * 0.62, 0],
    [-size * 0.5, -size * 0.5],
  ]);
  const body = pen`M${-size * 0.12} ${size * 0.26}C${-size * 0.42} ${size * 0.1} ${-size * 0.1} ${-size * 0.1} ${-size * 0.24} ${-size * 0.34}M${size * 0.12} ${size * 0.26}C${size * 0.42} ${size * 0.1} ${size * 0.1} ${-size * 0.1} ${size * 0.24} ${-size * 0.34}M${-size * 0.22} ${-size * 0.24}H${size * 0.22}M${-size * 0.16} ${size * 0.28}H${size * 0.16}`;
  // The strings reach from the crossbar at -0.24 to just above the foot at 0.28. They are painted
  // before the body, so its thick moulding hides their upper ends.
  const strings = [-0.08, -0.03, 0.03, 0.08].map((share) => pen`M${share * size} ${size * 0.26}V${-size * 0.24}`).join('');
  return laid(
    placed(
      clipped(frame, blend(frame, '#86a88c', '#9fc0a2')) +
        moulding(frame, 6, plaster) +
        line(frame, gilt, 1.6) +
        relief(branch, plaster) +
        `<g transform="scale(-1 1)">${relief(branch, plaster)}</g>` +
        line(strings, gilt, 1.4) +
        moulding(body, size * 0.07, plaster),
      x,
      y,
    ),
    hall.front(),
  );
}

/** A worn carpet with a garland round its middle. */
export function carpet(area: Area): string {
  const [rose, cream, sage] = ['#a8505a', '#f0dcb8', '#7d9a7c'];
  // Rings are whole boxes, not frames: a smaller one painted later leaves a border of the
  // difference. From 5, 8, 27 and 29 come borders of 3, 19 and 2, and so the order from outside
  // inward must stay.
  const ring = (inset: number) =>
    box({ x: area.x + inset, y: area.y + inset, width: area.width - inset * 2, height: area.height - inset * 2 });
  const [middleX, middleY] = [area.x + area.width / 2, area.y + area.height / 2];
  // Sets marks along the four sides at an even distance. The step is only a wish: a side of 266
  // with a step of 15 gets 18 parts of about 14.8, so the marks end exactly in the corners. The
  // upper and lower rows include the corners and the sides leave them out, so none is drawn twice.
  // A carpet under 86 wide would round the inner row to no parts and divide by zero.
  const around = (inset: number, step: number, one: (x: number, y: number, along: number) => string) => {
    const [wide, tall] = [area.width - inset * 2, area.height - inset * 2];
    const [columns, rows] = [Math.round(wide / step), Math.round(tall / step)];
    return (
      times(
        columns + 1,
        (index) =>
          one(area.x + inset + (index * wide) / columns, area.y + inset, 0) +
          one(area.x + inset + (index * wide) / columns, area.y + area.height - inset, 0),
      ) +
      times(
        rows - 1,
        (index) =>
          one(area.x + inset, area.y + inset + ((index + 1) * tall) / rows, 1.57) +
          one(area.x + area.width - inset, area.y + inset + ((index + 1) * tall) / rows, 1.57),
      )
    );
  };
  // The turn is added to the angle of the place, so the leaves keep the same tilt to the curve all
  // the way round. Two calls with one path but other sizes and turns lay rose leaves over cream
  // ones.
  const garland = (wide: number, tall: number, size: number, turn: number) =>
    times(26, (index) => {
      const angle = (index / 26) * Math.PI * 2;
      return dab(middleX + Math.cos(angle) * wide, middleY + Math.sin(angle) * tall, size, angle + turn, 0.4);
    });
  // One generator feeds all the worn spots, so an extra draw in the loop would move the spots that
  // follow.
  const chance = random(5);
  const wear = times(70, () =>
    dab(area.x + chance.next() * area.width, area.y + chance.next() * area.height, chance.between(10, 40), 0, 0.12),
  );
  const fringe = times(
    Math.round(area.height / 4),
    (index) => pen`M${area.x} ${area.y + 2 + index * 4}h-8M${area.x + area.width} ${area.y + 2 + index * 4}h8`,
  );
  // The shade lies 3 and 4 off the carpet and comes first. The wear comes last, faint enough to
  // dull the pattern without hiding it.
  return laid(
    blurred(fill(box({ ...area, x: area.x + 3, y: area.y + 4 }), '#2e1530', 0.5), 3) +
      line(fringe, cream, 1.6) +
      fill(ring(0), darker(rose, 0.25)) +
      fill(ring(5), cream) +
      fill(ring(8), darker(sage, 0.25)) +
      fill(
        around(17, 15, (x, y, along) => dab(x, y, 12, along + 0.7, 0.4) + dab(x, y, 12, along - 0.7, 0.4)),
        cream,
      ) +
      fill(ring(27), cream) +
      fill(ring(29), rose) +
      fill(
        around(38, 20, (x, y, along) => dab(x, y, 13, along, 0.3)),
        lighter(rose, 0.4),
        0.8,
      ) +
      fill(oval(middleX, middleY, area.width * 0.56, area.height * 0.56), cream) +
      fill(oval(middleX, middleY, area.width * 0.54, area.height * 0.54), sage) +
      fill(garland(area.width * 0.22, area.height * 0.22, 18, 1.2), cream) +
      fill(garland(area.width * 0.22, area.height * 0.22, 10, 0.3), rose) +
      fill(garland(area.width * 0.1, area.height * 0.1, 16, 0), cream) +
      fill(wear, cream, 0.16),
    hall.level(),
  );
}

/** An open book of notes, leaning against what is behind it. */
export function score(x: number, z: number, y: number): string {
  // One page is drawn to the right of the fold and mirrored for the left. The steps of 7 within 22
  // and 11 within 30 repeat at different lengths, so no two of the 24 notes share a spot.
  const page = (side: 1 | -1) =>
    `<g transform="scale(${side} 1)">${
      blend('M0 0Q14 -4 29 0V-36Q14 -40 0 -35Z', '#fffaf0', '#ead3ac', 'right') +
      line(
        times(5, (row) => times(4, (stave) => pen`M3 ${-31 + row * 6.4 + stave * 1.1}q11 -2.500 23 -0.500`)),
        '#7a5c48',
        0.4,
        0.8,
      ) +
      fill(
        times(24, (note) => oval(4 + ((note * 7) % 22), -31 + ((note * 11) % 30), 1.9, 1.5)),
        '#3b2417',
      )
    }</g>`;
  // The cover comes first and the fold last, since both pages meet at x = 0 and would hide a line
  // drawn before them.
  return laid(
    placed(solid(fill('M-31 2V-35H31V2Z', palette.tealDark) + page(-1) + page(1)) + line('M0 0V-35', '#b08f6c', 1.2), x, -y),
    hall.front(z),
  );
}

/** Notes that a draught has taken from a stand and laid on the floor. */
export function looseSheet(x: number, z: number, turn: number, y = 0): string {
  const staves = times(5, (stave) => times(4, (row) => pen`M-11 ${-15 + stave * 7 + row * 1.1}h22`));
  const notes = times(26, (note) => oval(-10 + ((note * 7) % 21), -14.5 + Math.floor(note / 5) * 7 + ((note * 3) % 4), 1.9, 1.6));
  const page = 'M-14 -19L13 -20L14 18L-13 20Z';
  // On a level plane the second coordinate is the depth, so z takes the place of a height and the
  // turn spins the sheet on the floor. Give y to lay it on something higher.
  return laid(
    placed(
      placed(fill(page, '#2e1530', 0.4), 1.5, 2) +
        blend(page, '#fffaf0', '#ecd8b4', 'right') +
        line(staves, '#7a5c48', 0.4, 0.8) +
        fill(notes, '#3b2417'),
      x,
      z,
      turn,
    ),
    hall.level(y),
  );
}

/** Ribbons and leaves of plaster that hang from a gilded rosette. */
export function festoon(x: number, y: number): string {
  // The leaves hang in pairs 7 apart and shrink from 13 to 7.4, so the string tapers. The angles
  // 0.9 and 2.2 are close to mirror images of each other.
  const leaves = times(
    9,
    (index) => dab(-4, 8 + index * 7, 13 - index * 0.7, 0.9, 0.42) + dab(4, 8 + index * 7, 13 - index * 0.7, 2.2, 0.42),
  );
  return laid(
    placed(
      relief(leaves) + moulding('M0 0C-14 -12 -18 4 -6 4M0 0C14 -12 18 4 6 4M0 2L-7 16M0 2L7 16', 2.6) + solid(fill(oval(0, 0, 8), gilt)),
      x,
      y,
    ),
    hall.front(),
  );
}

/** Where the conductor stands, with its little carpet; things lie on it. */
export const podium = { x: 548, z: 322, width: 84, depth: 62, height: 18 };

export const conductorsPodium = () =>
  floorShade(hall, { x: podium.x - 4, y: podium.z, width: podium.width + 14, height: podium.depth + 12 }) +
  solid(
    block(hall, podium, {
      front: framedWood(walnut, 31, 3),
      side: framedWood(walnut, 32, 3),
      // The cloth keeps 5 of wood free round it. The remainders wrap the flecks round at its own
      // width and height, which holds the start of each fleck inside it when the podium changes
      // size.
      top: (area) => {
        const cloth = { x: area.x + 5, y: area.y + 5, width: area.width - 10, height: area.height - 10 };
        const weave = times(60, (index) =>
          dab(cloth.x + ((index * 23) % cloth.width), cloth.y + ((index * 17) % cloth.height), 12, 0, 0.14),
        );
        return (
          board(area, walnut, random(33)) +
          blend(box(cloth), '#b0505a', '#8f3a4c') +
          fill(weave, '#d98a80', 0.5) +
          line(box({ x: cloth.x + 4, y: cloth.y + 4, width: cloth.width - 8, height: cloth.height - 8 }), gilt, 2)
        );
      },
    }),
  );

/** The open case of a cello, seen from above: plush in the shape of what is missing. */
export function celloCase(x: number, z: number, turn: number): string {
  // The outline is listed from the top down the right side and back up the left, so a change on
  // one side needs its mirror on the other. The scale makes the shade, the shell and the lining
  // from the same points; 1.1 against 0.96 leaves the leather rim.
  const shape = (scale: number) =>
    smooth(
      [
        [0, -78],
        [12, -70],
        [13, -34],
        [32, -22],
        [34, -4],
        [24, 12],
        [38, 30],
        [38, 56],
        [20, 72],
        [-20, 72],
        [-38, 56],
        [-38, 30],
        [-24, 12],
        [-34, -4],
        [-32, -22],
        [-13, -34],
        [-12, -70],
      ].map(([across, along]) => [across! * scale, along! * scale] as const),
    );
  const [leather, plush] = ['#5a3a48', '#7f8f5a'];
  const rivets = times(22, (index) => {
    const angle = (index / 22) * Math.PI * 2;
    return oval(Math.cos(angle) * 37, 18 + Math.sin(angle) * 56, 2.6);
  });
  // Two sets of slanting lines cross to make the quilting. They start and end well outside the
  // lining and rely on the clip to its outline.
  const quilting = times(17, (index) => pen`M${index * 14 - 150} -90l160 170M${index * 14 - 70} -90l-160 170`);
  // The wall is a stack of five outlines at heights 0 to 8.8, closed by the leather at 11. The
  // plush lies at 10, a little below the rim, yet has to be painted after it, because the leather
  // is a full shape and would cover it.
  return (
    laid(placed(blurred(fill(shape(1.12), '#2e1530', 0.5), 3), x + 5, z + 6, turn), hall.level()) +
    solid(
      times(5, (level) => laid(placed(fill(shape(1.1), darker(leather, 0.3)), x, z, turn), hall.level(level * 2.2))) +
        laid(placed(fill(shape(1.1), leather) + fill(rivets, gilt), x, z, turn), hall.level(11)),
    ) +
    laid(
      placed(
        blend(shape(0.96), darker(plush, 0.42), plush) +
          clipped(
            shape(0.96),
            line(quilting, darker(plush, 0.45), 1.6, 0.6) + placed(line(quilting, lighter(plush, 0.4), 1, 0.5), 1, 1.4),
          ) +
          line(shape(0.96), darker(plush, 0.6), 2),
        x,
        z,
        turn,
      ),
      hall.level(10),
    )
  );
}

/** Bound scores in a pile, as the library sent them. */
export function scorePile(x: number, z: number): string {
  const covers = ['#7a3f48', '#3f6a64', '#a9773a', '#56507a', '#8a4a34'];
  return (
    floorShade(hall, { x: x - 4, y: z, width: 66, height: 52 }) +
    covers
      .map((colour, index) => {
        // Shift and back hold one number for each of the five covers. Another cover needs an entry
        // in both, since the exclamation mark only quiets the compiler and a lacking number would
        // turn the place into NaN.
        const [shift, back] = [[0, 4, -3, 5, 1][index]!, [0, 3, 1, -2, 4][index]!];
        // Front and side share this drawing. The dark box is the binding and the pale one the
        // paper, set in by 1.6 above and below, so a book of 10 shows 6.8 of pages.
        const pages = ({ x: left, y: top, width, height }: Area) =>
          fill(box({ x: left, y: top, width, height }), darker(colour, 0.2)) +
          fill(box({ x: left + 1, y: top + 1.6, width: width - 2, height: height - 3.2 }), '#f0dfbc') +
          line(pen`M${left + 2} ${top + height * 0.4}h${width - 4}M${left + 2} ${top + height * 0.65}h${width - 4}`, '#bfa27c', 0.7);
        const cover = (area: Area) =>
          blend(box(area), lighter(colour, 0.2), colour) +
          line(box({ x: area.x + 4, y: area.y + 4, width: area.width - 8, height: area.height - 8 }), gilt, 1.6) +
          fill(oval(area.x + area.width / 2, area.y + area.height / 2, 14, 10), gilt, 0.8);
        // Books are 10 high and start at index * 10, so they rest on one another and the pile
        // reaches 50. They are joined from the bottom up, which lets an upper book hide most of
        // the cover below it.
        return solid(
          block(
            hall,
            { x: x + shift, z: z + back, width: 54, depth: 42, y: index * 10, height: 10 },
            { front: pages, side: pages, top: cover },
          ),
        );
      })
      .join('')
  );
}
