/*
 * Builds the painted dresser, the chest and a stitched cloth. wooden and painted take their
 * settings first and return a function that fills an area, and block calls such functions for the
 * front, side and top of a box in parlor's perspective. painted lays out panels and has tulips
 * fill them, while the dresser's rack is a front painter of its own with plates and jars. Pieces
 * are joined from back to front. sampler stands apart: it draws flat into the area it is given,
 * and the caller decides where it is laid.
 */
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, box, dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { vessels } from '../../lib/clutter';
import { darker, lighter } from '../../lib/colour';
import { board } from '../../lib/materials';
import { block, floorShade, laid } from '../../lib/perspective';
import { blend, blurred, shadeDown, solid } from '../../lib/shading';
import { parlor } from './house';

/** Painted furniture, as brides brought it: blue, with a bunch of tulips on every door. */
export const blue = '#3b6a9c';

export const cream = '#f4e4c0';

/**
 * Gives a painter for one face of a box. The generator is made afresh from the seed at every call,
 * so a face doesn't depend on what was drawn before it.
 */
export const wooden =
  (colour: string, seed: number) =>
  (area: Area): string =>
    board(area, colour, random(seed));

/** Tulips, leaves and a bow on a field of cream. */
function tulips({ x, y, width, height }: Area): string {
  // The unit scales blooms, bow and stem width by the tighter side of the field, so they keep
  // their shape on a wide or a narrow panel. A field of 55 by 64 gives 51.2 / 40, which is 1.28.
  const [middle, unit] = [x + width / 2, Math.min(width, height * 0.8) / 40];
  const stems = pen`M${middle} ${y + height * 0.86}V${y + height * 0.34}M${middle} ${y + height * 0.76}Q${middle - width * 0.26} ${y + height * 0.64} ${middle - width * 0.26} ${y + height * 0.46}M${middle} ${y + height * 0.76}Q${middle + width * 0.26} ${y + height * 0.64} ${middle + width * 0.26} ${y + height * 0.46}`;
  // A bloom is drawn with its base at 0, 0 and rises 16 above it. The scale is applied inside
  // placed, so it enlarges the flower about its base and leaves the place on the stem alone.
  const tulip = (left: number, top: number, colour: string, size: number) =>
    placed(
      `<g transform="scale(${unit * size})">${fill('M-6 0C-8 -8 -6 -12 -6 -14L-2.500 -10L0 -16L2.500 -10L6 -14C6 -12 8 -8 6 0Q0 5 -6 0Z', colour)}${fill('M-2 1Q-3 -8 0 -14Q3 -8 2 1Z', lighter(colour, 0.35))}</g>`,
      left,
      top,
    );
  const leaves = [-1, 1]
    .map(
      (side) =>
        dab(middle + side * width * 0.12, y + height * 0.62, height * 0.2, side * 0.9, 0.3) +
        dab(middle + side * width * 0.3, y + height * 0.68, height * 0.16, side * -0.6, 0.3),
    )
    .join('');
  // The stems run up to the bases of the three blooms, so they are painted before them. The bow
  // comes after the stems, as it ties them together near the foot.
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

const painted =
  (columns: number, seed: number) =>
  (area: Area): string =>
    board(area, blue, random(seed)) +
    times(columns, (index) => {
      // Shares the face into equal columns with a margin of 8 at the sides and 9 above and below.
      // Two doors on a front of 142 by 82 are 71 wide, with fields of 55 by 64.
      const wide = area.width / columns;
      const field = { x: area.x + index * wide + 8, y: area.y + 9, width: wide - 16, height: area.height - 18 };
      // Even doors have the knob at their right edge and odd ones at their left, so a pair has
      // both knobs at the middle: at 66.7 and 75.3 on a front of 142. A single panel gets none.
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
  // The size is the plate's full width, so half of it above the foot is the centre. Everything
  // painted on the plate is a share of the size, and it can be drawn at any scale.
  const y = foot - size / 2;
  const ink = '#33589a';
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

export function plateDresser(): string {
  // Heights are counted up from the floor and turned negative where they are used in a flat
  // drawing. The first of the boards is the lower one, and the rack relies on there being two.
  const { x, width, depth, top, boards, height } = dresser;
  const [left, wide] = [x + 5, width - 10];
  // Ignores the area for its plates and boards and places them by the dresser's own measures, so
  // it suits no other box. The boards come after the plates: the upper one covers -178 to -172,
  // and the lower plates, 36 high, reach up to -173, so its edge laps over their rims.
  const rack = (area: Area) =>
    times(8, (index) =>
      board({ x: left + (index * wide) / 8, y: area.y, width: wide / 8 - 0.6, height: area.height }, darker(blue, 0.42), random(index + 2)),
    ) +
    [0.2, 0.5, 0.8].map((share) => plate(left + share * wide, -boards[1]! - 3, 34)).join('') +
    [0.18, 0.5, 0.82].map((share) => plate(left + share * wide, -boards[0]! - 3, 36)).join('') +
    vessels({
      x: left + 10,
      y: -top,
      width: wide - 20,
      height: 36,
      seed: 12,
      kinds: ['jar', 'tin'],
      colours: ['#b8574a', '#e0b060', '#7d9a83', '#f0e2c8'],
    }) +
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
  // The outline is symmetrical about the middle of the rack and stands 6 out beyond it at both
  // ends. It is laid on a plane at 27, which is 3 in front of the rack's face at 24.
  const crown = pen`M${left - 6} ${-height + 6}V${-height - 6}Q${left + wide * 0.25} ${-height - 4} ${left + wide * 0.36} ${-height - 18}Q${left + wide / 2} ${-height - 30} ${left + wide * 0.64} ${-height - 18}Q${left + wide * 0.75} ${-height - 4} ${left + wide + 6} ${-height - 6}V${-height + 6}Z`;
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
 * The box is 46 high and the lid 8, which together make the 54 given in chest. Both numbers are
 * written out here, so a new height in chest has to be carried over by hand. The lid is 4 wider
 * and deeper than the box, to stand out over it.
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

/** A cloth stitched in blue, as it hangs over the stove or the chest of every cook, with her wish for all who eat. */
export function sampler({ x, y, width, height }: Area): string {
  const [linen, thread] = ['#fff4e2', '#33589a'];
  // Scallops along the lower edge. The count is rounded and the width divided by it, so they come
  // out even: a cloth 100 wide gets 11, about 9.1 apart. Being 10 wide, they overlap, and the
  // cloth painted later hides their upper halves.
  const edge = times(Math.round(width / 9), (index) => oval(x + (index + 0.5) * (width / Math.round(width / 9)), y + height, 10, 9));
  // Written as a tag of its own to give the thread its dashes, 4 long with gaps of 2.
  const stitch = (path: string, wide = 2) =>
    `<path d="${path}" fill="none" stroke="${thread}" stroke-width="${wide}" stroke-dasharray="4 2"/>`;
  // The pot and the flowers keep a fixed size and take their place from the area, while the
  // lettering grows with the height and is held to 0.8 of the width. A much smaller cloth would
  // crowd the motifs.
  const [middle, foot] = [x + width / 2, y + height * 0.84];
  const pot = pen`M${middle - 18} ${foot - 18}h36q2 19 -18 19t-18 -19ZM${middle - 24} ${foot - 18}h48M${middle - 7} ${foot - 23}q-5 -4 0 -8M${middle + 7} ${foot - 23}q5 -4 0 -8`;
  const flower = (left: number) =>
    fill(
      [0, 1.26, 2.51, 3.77, 5.03].map((angle) => dab(left + Math.cos(angle) * 6, foot - 18 + Math.sin(angle) * 6, 10, angle, 0.5)).join(''),
      thread,
    ) + stitch(pen`M${left} ${foot - 10}v12M${left} ${foot - 4}q-8 0 -10 -7M${left} ${foot - 4}q8 0 10 -7`);
  // The blurred shadow goes first, 3 to the right and 5 down, so the cloth seems to hang a little
  // off the wall. Edge, linen and stitches follow in that order.
  return (
    blurred(fill(box({ x: x + 3, y: y + 5, width, height }), '#2e1530', 0.45), 3) +
    fill(edge, linen) +
    blend(box({ x, y, width, height }), lighter(linen, 0.4), darker(linen, 0.1)) +
    stitch(box({ x: x + 5, y: y + 5, width: width - 10, height: height - 10 })) +
    lettering('Doma je doma', {
      x: middle,
      y: y + height * 0.23,
      size: height * 0.2,
      font: 'hand',
      colour: thread,
      maxWidth: width * 0.8,
    }) +
    stitch(pot) +
    flower(x + width * 0.2) +
    flower(x + width * 0.8)
  );
}
