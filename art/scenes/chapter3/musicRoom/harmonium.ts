/*
 * Draws the harmonium and an open book of notes in the measures of the hall. Small painters take a
 * flat area and return SVG; `block` gives them the faces of a box to fill and sets these in
 * perspective. The instrument is a pile of such boxes painted in order, later ones covering
 * earlier ones, and `organ` holds the measures that they share.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, box, dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { board } from '../../lib/materials';
import { block, floorShade, laid } from '../../lib/perspective';
import { blend, solid } from '../../lib/shading';
import { hall } from './hall';
import { gilt } from './plaster';

/** Everything is measured in centimetres of the hall and drawn flat; the hall makes it smaller or larger. */
export const walnut = mix(palette.wood, palette.rubyDark, 0.18);

/**
 * Returns a painter, so that a colour and seed can be chosen before the face is known. The random
 * source is made anew on each call, so painting the same area twice starts from the same sequence.
 */
export const wooden =
  (colour: string, seed: number) =>
  (area: Area): string =>
    board(area, colour, random(seed));

/** Wood with a sunk field and a gilded line round it. */
export const framedWood =
  (colour: string, seed: number, inset = 7) =>
  (area: Area): string => {
    // The face must be wider and higher than twice the inset plus 6, or the gilded line inside the
    // field gets a size of zero or less. With an inset of 5, a side 30 deep leaves a field of 20
    // and a gilded box of 14.
    const field = { x: area.x + inset, y: area.y + inset, width: area.width - inset * 2, height: area.height - inset * 2 };
    // Dark on the left and top edges and light on the right and bottom ones is what makes the
    // field look sunk; swapped, it would seem raised.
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
  // Drawn about its own origin so that a `flip` of -1 mirrors it in place, before `placed` moves
  // it to its spot. Alternate curls are mirrored, so neighbours face each other.
  const curl = (at: number, flip: number) =>
    placed(
      `<g transform="scale(${flip} 1)">${line(pen`M0 ${height * 0.34}C${width * 0.1} ${height * 0.3} ${width * 0.12} ${-height * 0.2} ${width * 0.04} ${-height * 0.24}C${-width * 0.02} ${-height * 0.24} ${-width * 0.02} ${height * 0.04} ${width * 0.05} 0`, lighter(walnut, 0.2), 3.4)}${fill(dab(width * 0.09, height * 0.14, height * 0.34, 1, 0.4) + dab(width * 0.03, height * 0.24, height * 0.3, -0.4, 0.4), lighter(walnut, 0.2))}</g>`,
      at,
      y + height / 2,
    );
  return (
    blend(box({ x, y, width, height }), palette.rubyDark, darker(palette.rubyDark, 0.4)) +
    solid(times(4, (index) => curl(x + (index + 0.5) * (width / 4), index % 2 ? -1 : 1))) +
    line(box({ x, y, width, height }), darker(walnut, 0.5), 2.4)
  );
}

/** The keys from above: x to the right, the player at the lower edge. */
function keys({ x, y, width, height }: Area): string {
  // The 29 white keys make four octaves and one closing key.
  const [count, front] = [29, y + height * 0.42];
  const step = (width - 16) / count;
  const area = { x: x + 8, y: front, width: width - 16, height: height * 0.5 };
  // A black key lies over the line between two white ones, from 0.68 to 1.30 of a step, and not at
  // the gaps numbered 2 and 6 of each seven, where a keyboard starting on C has E beside F and B
  // beside C. Of 28 gaps, 8 are left empty and 20 get a black key.
  const sharps = times(count - 1, (index) =>
    [2, 6].includes(index % 7) ? '' : box({ x: area.x + (index + 0.68) * step, y: front, width: step * 0.62, height: area.height * 0.6 }),
  );
  // The dark box is the white area moved back by 3, so only a strip of shadow shows behind the
  // keys. Black keys come last to cover the dividing lines.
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
 * Painted from the back forwards: shade on the floor, lower case, upper case, brackets, keyboard,
 * lid. The heights interlock: the lower case ends at 74, the keyboard fills 74 to 82, the upper
 * case goes on from 82 to 132, and the lid board takes the topmost 5. Changing `shelf` or `lid` in
 * `organ` moves these together.
 */
export function harmonium(): string {
  const { x, width, lid, shelf } = organ;
  // Only the framed wood follows the given area. The stops and fretwork are placed from `organ` in
  // hall coordinates, so this painter fits no other box. The fretwork starts 9 below the lid's
  // height to stay clear of the board that covers the top 5.
  const upperFront = (area: Area) =>
    framedWood(walnut, 12, 5)(area) +
    stopRow({ x: x + 12, y: -shelf - 18, width: width - 24, height: 12 }) +
    fretwork({ x: x + 12, y: -lid + 9, width: 34, height: 18 }) +
    fretwork({ x: x + width - 46, y: -lid + 9, width: 34, height: 18 });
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
  // The bracket starts 2 above the underside of the keyboard, and the keyboard is painted later,
  // so its front edge hides the joint.
  const bracket = (at: number) =>
    solid(fill(pen`M${at} ${-shelf + 6}h10v${-8}q-2 20 -8 30q-6 8 -2 40h-8q-6 -30 2 -44q6 -10 6 -18Z`, lighter(walnut, 0.12)));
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

/** An open book of notes, leaning against what is behind it. */
export function score(x: number, z: number, y: number): string {
  // Only the right-hand page is drawn; a `side` of -1 mirrors it about the spine, notes included.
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
  // The arguments come as x, distance from the far wall, then height above the floor, which is
  // negated because flat drawings count upwards as negative. A book on the lid of the harmonium
  // takes 132 as its last argument. The cover reaches 2 beyond the pages at the sides and 2 below
  // the spine's foot, so it shows as a rim.
  return laid(
    placed(solid(fill('M-31 2V-35H31V2Z', palette.tealDark) + page(-1) + page(1)) + line('M0 0V-35', '#b08f6c', 1.2), x, -y),
    hall.front(z),
  );
}
