/*
 * Builds the bare room as strings of SVG: ceiling, floor, three walls and the window. Patterns are
 * first drawn flat in room units, with up as negative y, and then laid on a plane of parlor that
 * gives them their perspective. rolled, border and wainscot stack into wall, which shell calls
 * with a different range and seed for each of three sides. shell is filled while the module loads,
 * so the constants its functions read, such as opening, niche and vault, have to stand above it.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { board } from '../../lib/materials';
import { hours, oldTown } from '../../lib/oldTown';
import { laid, type Plane, room } from '../../lib/perspective';
import { blend, shadeDown, solid } from '../../lib/shading';

/** A low room of an old house: a painted ceiling of beams, ochre walls with a rolled pattern, a window deep in the wall. */
export const parlor = room({ corner: [176, 372], horizon: 196, eye: 190, turn: -9 });

/**
 * Width, depth and height of the room. The counts in ceiling and floor are written out to suit
 * them: 17 rows of 31 make 527 for a depth of 520, and 15 planks of 44 make 660 for a width of
 * 650. A larger room needs higher counts there.
 */
const [wide, deep, high] = [650, 520, 288];
const ochre = '#dd9f4e';
const pine = mix(palette.woodLight, palette.wood, 0.4);
const lime = '#f6e6c6';
const blue = '#33589a';

/** The wall on the right; flat drawings on it run from the corner towards the viewer. */
export const rightWall: Plane = (along, y) => parlor.at(wide, -y, along);

/** Distemper put on with a patterned roller, as whole streets had it: leaves on stems between dotted lines. */
function rolled({ x, y, width, height }: Area, seed: number): string {
  const chance = random(seed);
  const step = 38;
  // Rounded up so that the pattern reaches past the far edges, where the clip cuts it. The back
  // wall, 650 by 288, gets 18 columns and 10 rows.
  const [columns, rows] = [Math.ceil(width / step), Math.ceil(height / 30)];
  const leaves = times(columns * rows, (index) => {
    // The index runs along a row before it goes down, and each column hangs 9 lower than the one
    // before. Index 19 on the back wall is column 1, row 1, so its sprig sits 57 to the right and
    // 39 down.
    const [left, top] = [x + ((index % columns) + 0.5) * step, y + Math.floor(index / columns) * 30 + (index % columns) * 9];
    return (
      dab(left - 5, top, 14, -0.9, 0.34) +
      dab(left + 5, top + 8, 14, -2.2, 0.34) +
      dab(left, top + 18, 7, 1.57, 0.5) +
      oval(left, top - 8, 4)
    );
  });
  const stems = times(columns, (column) => pen`M${x + (column + 0.5) * step} ${y}v${height}`);
  // Dots stand on the column edges, half a step from the stems, so a dotted line divides two rows
  // of leaves.
  const dots = times(columns * Math.ceil(height / 8), (index) =>
    oval(x + (index % columns) * step, y + Math.floor(index / columns) * 8, 2.6),
  );
  // Both sets of brush marks draw from the same generator, so the light ones land in other places
  // than the dark ones, and a changed number of dark ones moves the light ones too.
  const strokes = (count: number) =>
    times(count, () => dab(x + chance.next() * width, y + chance.next() * height, chance.between(14, 50), chance.between(1, 2.1), 0.24));
  const area = box({ x, y, width, height });
  // One dark stroke for every 900 square units: 650 by 288 gives 208 of them, and half as many
  // light ones.
  const amount = Math.round((width * height) / 900);
  return clipped(
    area,
    blend(area, lighter(ochre, 0.1), darker(ochre, 0.1)) +
      line(stems, '#c0642f', 1.2, 0.55) +
      fill(leaves, '#c0642f', 0.62) +
      fill(dots, lime, 0.7) +
      fill(strokes(amount), darker(ochre, 0.4), 0.12) +
      fill(strokes(amount / 2), lighter(ochre, 0.6), 0.13),
  );
}

/** The painted border under the ceiling: hearts and tulips on lime. */
function border(x: number, width: number): string {
  const step = 46;
  // The heart sits in the middle of its step and the blue dots half a step further on, between two
  // hearts. The centre line is 30 below the ceiling, in a lime band 48 high.
  const motifs = times(Math.ceil(width / step), (index) => {
    const [middle, y] = [x + (index + 0.5) * step, -high + 30];
    return (
      fill(
        pen`M${middle} ${y + 9}C${middle - 15} ${y - 2} ${middle - 8} ${y - 13} ${middle} ${y - 5}C${middle + 8} ${y - 13} ${middle + 15} ${y - 2} ${middle} ${y + 9}Z`,
        palette.ruby,
      ) +
      fill(
        [-1, 1]
          .map((side) => dab(middle + side * 16, y + 2, 15, side * 0.7, 0.3) + dab(middle + side * 15, y - 6, 10, side * -0.7, 0.3))
          .join(''),
        '#3f7a5a',
      ) +
      fill(oval(middle + step / 2, y, 6) + oval(middle + step / 2, y - 9, 3.4) + oval(middle + step / 2, y + 9, 3.4), blue)
    );
  });
  // The band has to go down first, as it would hide the motifs. The shade comes last so that it
  // darkens the paint as well as the lime.
  return (
    fill(box({ x, y: -high, width, height: 48 }), lime) +
    motifs +
    line(pen`M${x} ${-high + 48}h${width}M${x} ${-high + 12}h${width}`, palette.ruby, 2.4) +
    line(pen`M${x} ${-high + 52}h${width}`, blue, 1.6) +
    shadeDown({ x, y: -high, width, height: 40 }, 0.45)
  );
}

/** Boards up to the height of a chair, painted long ago and worn at the edges. */
function wainscot(x: number, width: number, seed: number): string {
  const colour = '#7d9a83';
  // The count is rounded and the width then divided by it, so the boards fill the wall exactly:
  // 650 gives 38 boards of about 17.1. Each is drawn 1 narrower than its share, and the dark
  // ground shows through as the joint.
  const count = Math.round(width / 17);
  const chance = random(seed);
  const boards = times(count, (index) =>
    board({ x: x + (index * width) / count + 0.5, y: -84, width: width / count - 1, height: 84 }, colour, chance),
  );
  const worn = times(Math.round(width / 5), () =>
    dab(x + chance.next() * width, -chance.next() * 70 - 4, chance.between(4, 12), 1.57, 0.2),
  );
  // The rail and the skirting come after the wear, so they cover the ends of the boards and any
  // worn marks that reach them.
  return (
    fill(box({ x, y: -84, width, height: 84 }), darker(colour, 0.5)) +
    boards +
    fill(worn, pine, 0.4) +
    solid(board({ x, y: -90, width, height: 10 }, lighter(colour, 0.2), chance)) +
    solid(board({ x, y: -14, width, height: 14 }, darker(colour, 0.08), chance))
  );
}

/**
 * The order matters: the rolled pattern fills the full height, and the border and the boards are
 * painted over its top and foot. The boards take the next seed, so they don't repeat the draws of
 * the pattern above them.
 */
const wall = (x: number, width: number, seed: number) =>
  rolled({ x, y: -high, width, height: high }, seed) + border(x, width) + wainscot(x, width, seed + 1);

/** One beam of the ceiling, with the flowers that a painter left on it. */
function beam(x: number): string {
  const [width, drop] = [20, 17];
  const wood = '#7a4a2c';
  const flower = (across: number, along: number, size: number) =>
    fill(dab(across - size * 0.3, along, size, 1.1, 0.3) + dab(across + size * 0.3, along, size, 2, 0.3), '#7fae78') +
    fill(oval(across, along - size * 0.7, size * 0.66, size * 0.8), '#e2605c') +
    fill(oval(across, along - size * 0.7, size * 0.26), '#f4cf7a');
  // A beam shows one flank, the one turned to the viewer. For the beam at 2, a viewer standing
  // beyond 22 sees the flank at 22; otherwise the one at 2 is drawn.
  const flank = parlor.viewer.x > x + width ? x + width : x;
  // The flank hangs from the ceiling at 288 down to 271, and the underside is laid at that lower
  // level, after the flank, so that its painted edge closes the corner. Thirteen flowers 40 apart
  // end at 506, within the depth of 520.
  return (
    laid(
      board({ x: -deep, y: -high, width: deep, height: drop }, darker(wood, 0.2), random(x + 9)) +
        line(pen`M${-deep} ${-high + drop - 3}h${deep}`, '#e0b46a', 1.6, 0.8),
      parlor.side(flank),
    ) +
    laid(
      board({ x, y: 0, width, height: deep }, wood, random(x + 8)) +
        line(pen`M${x + 2} 0v${deep}M${x + width - 2} 0v${deep}`, '#e0b46a', 1.5, 0.85) +
        times(13, (index) => flower(x + width / 2, 26 + index * 40, 11)),
      parlor.level(high - drop),
    )
  );
}

function ceiling(): string {
  const boards = times(17, (index) => board({ x: 0, y: index * 31, width: wide, height: 30 }, '#a8733f', random(index + 4)));
  // Eight sprigs to a board, in step with the beams. Beams start at 2 and are 20 wide and 82
  // apart, which leaves a bay from 22 to 84, and the first sprig at 52 falls near its middle. The
  // rows keep the 31 of the boards.
  const vines = times(8 * 17, (index) => {
    const [x, y] = [52 + (index % 8) * 82, 16 + Math.floor(index / 8) * 31];
    return dab(x - 12, y, 16, 0.4, 0.3) + dab(x + 12, y, 16, -0.4, 0.3) + oval(x, y, 7);
  });
  // Beams go on after the boards because they hang in front of them. The dark ground under the
  // boards shows in the gaps of 1.
  return (
    laid(fill(box({ x: 0, y: 0, width: wide, height: deep }), '#4a2c20') + boards + fill(vines, '#f0dcae', 0.75), parlor.level(high)) +
    times(8, (index) => beam(2 + index * 82))
  );
}

/** Scrubbed boards, as wide as the trees were. */
function floor(): string {
  const chance = random(12);
  // Two lengths make up a plank, with the joint at a drawn depth. A joint at 200 gives one board
  // from 0 to 200 and one from 201, with a pair of nails 7 before the joint and another 8 behind
  // it.
  const planks = times(15, (index) => {
    const x = index * 44;
    const joint = chance.between(80, 420);
    return (
      board({ x, y: 0, width: 43, height: joint }, '#c08a55', chance) +
      board({ x, y: joint + 1, width: 43, height: deep - joint }, '#b98350', chance) +
      fill(oval(x + 6, joint - 7, 3) + oval(x + 37, joint - 7, 3) + oval(x + 6, joint + 8, 3) + oval(x + 37, joint + 8, 3), '#5a3826')
    );
  });
  return laid(fill(box({ x: 0, y: 0, width: wide, height: deep }), '#5a3826') + planks, parlor.level());
}

/** The window in the back wall; things stand on its sill, deep in the niche. */
const opening = { x: 168, y: 78, width: 226, height: 154 };
/**
 * Depth of the recess behind the face of the wall. The frame, the jambs and the sill all use it as
 * a negative distance, so they move back together when it changes.
 */
const niche = 42;

/**
 * The arched outline of the opening, whose y is the height of the sill above the floor. A negative
 * inset makes it larger: vault(-4) runs from 164 to 398 with its foot at -74, where vault() runs
 * from 168 to 394 with its foot at -78. The curve rises half as far as its control point, so the
 * plain arch peaks at -225, 19 above the springing.
 */
const vault = (inset = 0) => {
  const { x, y, width, height } = opening;
  const [left, right, sill, spring] = [x + inset, x + width - inset, -y - inset, -y - height + 26];
  return pen`M${left} ${sill}V${spring}Q${(left + right) / 2} ${spring - 38 + inset * 2} ${right} ${spring}V${sill}Z`;
};

/** Rain on the panes: drops that hang, and the tracks of those that ran. */
function rain({ x, y, width, height }: Area): string {
  const chance = random(7);
  // A track begins in the upper four fifths of the pane, bends a little to one side and ends
  // straight below its start.
  const tracks = times(
    46,
    () =>
      pen`M${x + chance.next() * width} ${y + chance.next() * height * 0.8}q${chance.between(-2, 2)} ${chance.between(6, 14)} 0 ${chance.between(16, 42)}`,
  );
  const drops = (size: number) =>
    times(70, () =>
      oval(x + chance.next() * width, y + chance.next() * height, size * chance.between(0.6, 1.2), size * chance.between(0.8, 1.7)),
    );
  // The second call draws fresh positions, so the small dark drops are drops of their own and not
  // the shadows of the pale ones.
  return line(tracks, '#dbe6ff', 1, 0.5) + fill(drops(2.2), '#eef4ff', 0.7) + fill(drops(1.3), '#1f2a5c', 0.4);
}

function window(): string {
  const { x, y, width, height } = opening;
  // The clip is needed in the coordinates of the finished picture, so the outline is laid as a
  // path element and its d attribute is read back out. This relies on laid keeping double quotes
  // round the attribute; without a match the module fails to load.
  const path = /d="([^"]*)"/.exec(laid(`<path d="${vault()}"/>`, parlor.front()))![1]!;
  // Two corners of the opening as they fall in the picture, taken 16 above its height to leave
  // room for the arch. The view grows a little beyond them so that no gap shows inside the clip.
  // Town and rain are drawn straight into that rectangle and are not laid.
  const [[left, top], [right, foot]] = [parlor.at(x, y + height + 16, 0), parlor.at(x + width, y, 0)];
  const view = { x: left - 8, y: top - 4, width: right - left + 16, height: foot - top + 10 };
  const white = '#efe6d8';
  const frame = { x: x + 9, y: -y - height - 8, width: width - 18, height: height + 8 };
  const bars = pen`M${x + width / 2} ${frame.y}V${-y}M${frame.x} ${-y - 96}h${frame.width}`;
  const thin =
    [0.25, 0.75].map((share) => pen`M${frame.x + frame.width * share} ${frame.y}V${-y}`).join('') +
    pen`M${frame.x} ${-y - 46}h${frame.width}`;
  // A side of the niche: a strip from -42 to 0, where the flat x is read as depth, so it joins the
  // frame at the back to the face of the wall. The caller picks the shade, which makes the right
  // side darker.
  const jamb = (at: number, shade: number) =>
    laid(
      blend(
        box({ x: -niche, y: -y - height - 30, width: niche, height: height + 30 }),
        darker(lime, shade),
        darker(lime, shade + 0.2),
        'right',
      ),
      (along, level) => parlor.at(at, -level, along),
    );
  // Painted from far to near: town, rain, glazing bars, jambs, sill. All of these stay inside the
  // arch. The lime and blue surround is outside the clip, since it lies on the wall, 2 in front of
  // its face.
  return (
    clipped(
      path,
      oldTown({ ...view, hour: hours.dusk, castle: 0.56, towers: [0.9, 0.2], domes: [0.36], unit: view.height * 1.02, seed: 5 }) +
        rain(view) +
        laid(
          line(thin, darker(white, 0.4), 5) +
            line(thin, white, 3) +
            line(bars, darker(white, 0.4), 10) +
            line(bars, white, 7.5) +
            line(box(frame), white, 9),
          parlor.front(-niche),
        ) +
        jamb(x, 0.05) +
        jamb(x + width, 0.25) +
        laid(board({ x, y: -niche, width, height: niche + 2 }, '#f0e2c8', random(4)), parlor.level(y)),
    ) +
    laid(
      solid(line(vault(-4), lime, 9)) +
        line(vault(-9), blue, 2) +
        solid(board({ x: x - 12, y: -y - 3, width: width + 24, height: 9 }, '#f4e8d0', random(6))),
      parlor.front(2),
    )
  );
}

/**
 * Finished drawings, made once and reused. The left wall is drawn from -520 to 0 and the right one
 * from 0 to 520, because their planes count depth in opposite directions. The back wall is painted
 * whole, with no hole in it, so the window has to be drawn over it.
 */
export const shell = {
  ceiling: ceiling(),
  floor: floor(),
  leftWall: laid(wall(-deep, deep, 5), parlor.side()),
  rightWall: laid(wall(0, deep, 6), rightWall),
  backWall: laid(wall(0, wide, 3), parlor.front()),
  window: window(),
};
