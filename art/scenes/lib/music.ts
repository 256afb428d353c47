/*
 * Draws instruments and their furniture as strings of vector art. Most shapes are given as shares
 * of a box or of a height, so a piece grows with its measures, while many stroke widths and small
 * offsets stay fixed. Each function first prepares its paths and then joins the painted parts from
 * back to front, which makes the order of the joined parts matter as much as their coordinates.
 * The piano calls on keyboard for its keys, and the stand takes its two pages from sheetMusic.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, times, wobblyBox } from './brush';
import { darker, lighter } from './colour';
import { blend, solid, wallShadow } from './shading';

/** What stands in a room where somebody plays. */
interface Piece extends Area {
  /**
   * May be left out, since each function that takes a Piece puts its own default in while
   * unpacking the argument.
   */
  colour?: string;
}

/**
 * A grand piano from the side on which the audience sits: keys on the left, the lid open towards the viewer.
 * The rim, on which things stand, lies at y + height * 0.56; the strings lie bare just above it.
 */
export function grandPiano({ x, y, width, height, colour = mix(palette.woodDark, palette.rubyDark, 0.35) }: Piece): string {
  // Turns shares of the box into a coordinate pair for a path. Shares above 1 are allowed and
  // reach past the box: at(1.012, 0.57) lies 1.2 per cent of the width beyond the right side.
  const at = (across: number, down: number) => pen`${x + across * width} ${y + down * height}`;
  const lid = `M${at(0.13, 0.5)}L${at(0.16, 0.02)}C${at(0.38, -0.03)} ${at(0.5, 0.02)} ${at(0.6, 0.12)}C${at(0.74, 0.26)} ${at(0.9, 0.2)} ${at(0.985, 0.5)}Z`;
  // Follows the outline of the lid a little further in, leaving a border of plain wood. It serves
  // as the painted surface, the clip for the reflections and the gold edging, so a change to the
  // lid's curve needs the same change here.
  const inner = `M${at(0.155, 0.48)}L${at(0.182, 0.05)}C${at(0.38, 0.005)} ${at(0.49, 0.05)} ${at(0.585, 0.15)}C${at(0.72, 0.29)} ${at(0.87, 0.25)} ${at(0.95, 0.48)}Z`;
  const bed = `M${at(0.12, 0.5)}H${x + width * 0.985}Q${at(1.01, 0.53)} ${at(0.98, 0.56)}H${x + width * 0.11}Z`;
  const strings = times(15, (index) => {
    // Dividing by 14, not 15, lets the last of the 15 strings reach a share of exactly 1. The left
    // ends then run from 0.503 to 0.553 of the height and the right ends from 0.505 to 0.54, just
    // above the rim's top at 0.555.
    const share = index / 14;
    return `M${at(0.17 + share * 0.02, 0.503 + share * 0.05)}L${at(0.93 - share * 0.2, 0.505 + share * 0.035)}`;
  });
  const rim = `M${at(0.1, 0.555)}H${x + width * 0.97}Q${at(1.012, 0.57)} ${at(1, 0.63)}Q${at(0.985, 0.7)} ${at(0.93, 0.7)}H${x + width * 0.1}Z`;
  const gleam = `M${at(0.13, 0.58)}H${x + width * 0.95}`;
  const leg = (share: number, tone: string) => {
    // The leg begins at 0.69 of the height although the rim ends at 0.7; the rim is painted later
    // and hides the joint.
    const [middle, top, foot] = [x + share * width, y + height * 0.69, y + height * 0.96];
    const wide = width * 0.022;
    // The relative steps mirror each other about the middle. With a width of 500, wide is 11: the
    // leg is 33 across at the top, 17.6 under the collar and 13.2 at the foot.
    return solid(
      fill(
        pen`M${middle - wide * 1.5} ${top}h${wide * 3}l${-wide * 0.7} ${height * 0.05}l${-wide * 0.2} ${foot - top - height * 0.05}h${-wide * 1.2}l${-wide * 0.2} ${top - foot + height * 0.05}Z`,
        tone,
      ) + fill(oval(middle, foot, wide * 1.5), palette.goldDark),
    );
  };
  // The toes of the pedals use fixed steps of 10 and 5 units, so they keep their size when the
  // piano is scaled.
  const pedals =
    line(`M${at(0.25, 0.7)}L${at(0.262, 0.9)}M${at(0.31, 0.7)}L${at(0.298, 0.9)}`, palette.goldDark, 3) +
    fill(wobblyBox(x + width * 0.235, y + height * 0.885, width * 0.09, height * 0.035, random(3), 0.5), darker(colour, 0.2)) +
    line(`M${at(0.24, 0.925)}l-10 5M${at(0.262, 0.925)}l-10 5M${at(0.284, 0.925)}l-10 5`, palette.gold, 4);
  // The far leg goes first and in a darker tone, the open lid and strings next, then the near
  // legs, and the rim over the tops of all three. The keys must follow the rim, because they lie
  // on its left end, and the cheek beside them closes the picture.
  return (
    wallShadow(lid) +
    leg(0.6, darker(colour, 0.35)) +
    solid(fill(lid, colour)) +
    blend(inner, mix(colour, palette.gold, 0.42), darker(colour, 0.18)) +
    clipped(
      inner,
      fill(
        dab(x + width * 0.36, y + height * 0.26, height * 0.66, -1.2, 0.12) +
          dab(x + width * 0.46, y + height * 0.3, height * 0.5, -1.2, 0.06),
        '#ffe6b0',
        0.3,
      ),
    ) +
    line(inner, palette.gold, 1.4, 0.6) +
    fill(bed, darker(palette.goldDark, 0.35)) +
    blend(bed, mix(palette.gold, palette.woodLight, 0.3), palette.goldDark) +
    line(strings, '#fff4c8', 0.7, 0.7) +
    line(`M${at(0.62, 0.56)}L${at(0.585, 0.16)}`, darker(colour, 0.2), 4) +
    solid(pedals) +
    leg(0.14, colour) +
    leg(0.9, colour) +
    solid(blend(rim, lighter(colour, 0.2), darker(colour, 0.25))) +
    line(gleam, lighter(colour, 0.6), 2, 0.7) +
    keyboard({ x: x - width * 0.012, y: y + height * 0.52, width: width * 0.15, height: height * 0.18 }, colour) +
    solid(fill(`M${at(0.115, 0.53)}L${at(0.128, 0.36)}Q${at(0.155, 0.33)} ${at(0.16, 0.37)}L${at(0.15, 0.53)}Z`, lighter(colour, 0.08)))
  );
}

/** The keys seen from the end of the piano, each running to the left. */
function keyboard({ x, y, width, height }: Area, colour: string): string {
  // The upper 42 per cent of the height holds the keys; the rest is the wooden front below them.
  const [right, deep] = [x + width, height * 0.42];
  const rows = 9;
  // Left end of a row: it slides from x + 16 at the back to x + 2 at row 9, which gives the
  // keyboard its slant.
  const edge = (row: number) => [x + 16 - (row / rows) * 14, y + (row / rows) * deep] as const;
  const whites = times(rows, (row) => {
    const [left, top] = edge(row);
    // Each key is 0.6 lower than its row, so the dark backing shows as a gap. This needs deep to
    // be more than 5.4, or the key has no height left.
    return fill(pen`M${left} ${top}H${right}v${deep / rows - 0.6}H${left - 1.4}Z`, '#fff8e6');
  });
  const blacks = times(rows - 1, (row) => {
    // Black keys sit on the border between two white ones. Leaving out rows 2 and 6 keeps six of
    // the eight, at 0, 1, 3, 4, 5 and 7, in uneven groups.
    if (row % 4 === 2) return '';
    const [left, top] = edge(row + 1);
    return fill(pen`M${left + width * 0.34} ${top - 1.5}H${right}v2.600H${left + width * 0.34}Z`, '#2c1f33');
  });
  const front = pen`M${x + 1} ${y + deep}H${right}V${y + height}H${x + 7}Q${x - 1} ${y + height} ${x - 1} ${y + height * 0.72}Z`;
  // The backing runs 2 units past the keys above and below; the front is painted afterwards and
  // covers the lower strip.
  return (
    solid(fill(pen`M${x + 17} ${y - 2}H${right}V${y + deep + 2}H${x}Z`, darker(colour, 0.5)) + whites + blacks) +
    solid(blend(front, lighter(colour, 0.24), darker(colour, 0.2)))
  );
}

/** A round stool that screws up and down; things stand on it at y + height * 0.16. */
export function pianoStool({ x, y, width, height, colour = palette.rubyDark, wood = palette.wood }: Piece & { wood?: string }): string {
  const middle = x + width / 2;
  // All heights of the cushion are measured in this unit. With a height of 100 it is 30, and the
  // oval top reaches from y to y + 25.2.
  const pad = height * 0.3;
  const legs = [-1, 1]
    .map(
      (side) =>
        pen`M${middle} ${y + height * 0.58}Q${middle + side * width * 0.3} ${y + height * 0.66} ${middle + side * width * 0.4} ${y + height * 0.98}`,
    )
    .join('');
  // The 16 studs start and end 4 units inside the cushion. The sine is 0 at both ends and nearly 1
  // in the middle, so the row sinks from 0.9 to about 1.22 pads and follows the curved lower edge.
  return (
    solid(
      line(legs, wood, 7) +
        line(pen`M${middle} ${y + pad}V${y + height * 0.66}`, darker(wood, 0.1), 9) +
        line(pen`M${middle} ${y + height * 0.6}V${y + height}`, darker(wood, 0.2), 6),
    ) +
    solid(
      blend(
        pen`M${x} ${y + pad * 0.4}V${y + pad * 0.8}Q${middle} ${y + pad * 1.5} ${x + width} ${y + pad * 0.8}V${y + pad * 0.4}Z`,
        lighter(colour, 0.1),
        darker(colour, 0.25),
      ) + fill(oval(middle, y + pad * 0.42, width, pad * 0.84), lighter(colour, 0.2)),
    ) +
    fill(
      times(16, (index) => oval(x + 4 + index * ((width - 8) / 15), y + pad * (0.9 + Math.sin((index / 15) * Math.PI) * 0.32), 3)),
      palette.gold,
    )
  );
}

/** Lines of notes on a sheet of paper, turned a little. */
export function sheetMusic(x: number, y: number, width: number, height: number, turn = 0, seed = 1): string {
  const chance = random(seed);
  // Even a very low sheet gets two staves; a height of 50 gives round(3.85), which is 4.
  const staves = Math.max(2, Math.round(height / 13));
  const music = times(staves, (stave) => {
    // Coordinates count from the centre of the sheet, so that the turn happens around it. At a
    // height of 50 the four staves start at -19, -8.5, 2 and 12.5.
    const top = -height / 2 + 6 + stave * ((height - 8) / staves);
    return (
      line(
        times(4, (row) => pen`M${-width / 2 + 4} ${top + row * 1.9}h${width - 8}`),
        palette.ink,
        0.6,
        0.5,
      ) +
      times(Math.round(width / 7), (note) => {
        // Notes are counted at one per 7 units but set 6.4 apart, which leaves room at the right:
        // on a width of 70 the ten notes run from -28 to 29.6.
        const [noteX, noteY] = [-width / 2 + 7 + note * 6.4, top + chance.between(0, 6)];
        return fill(oval(noteX, noteY, 3, 2.4), palette.ink, 0.85) + line(pen`M${noteX + 1.3} ${noteY}v${-5}`, palette.ink, 0.8, 0.85);
      })
    );
  });
  // The notes have already taken their numbers from chance when the paper's edge takes its own;
  // swapping the two would change both.
  return solid(placed(fill(wobblyBox(-width / 2, -height / 2, width, height, chance, 0.6), palette.paper) + music, x, y, turn));
}

/** A brass stand with open notes; y is its foot. */
export function musicStand({ x, y, height, colour = palette.goldDark }: { x: number; y: number; height: number; colour?: string }): string {
  // At a height of 200 the desk lies 156 above the foot and wide is 88. The two pages are then 44
  // across each and meet at x, and the ledge painted last holds their lower edges.
  const [wide, desk] = [height * 0.44, y - height * 0.78];
  return (
    solid(
      line(
        pen`M${x} ${desk}V${y - height * 0.12}M${x} ${y - height * 0.14}L${x - wide * 0.42} ${y}M${x} ${y - height * 0.14}L${x + wide * 0.42} ${y}M${x} ${y - height * 0.14}V${y - 2}`,
        colour,
        4,
      ),
    ) +
    solid(
      line(
        pen`M${x - wide * 0.5} ${desk - height * 0.18}L${x - wide * 0.54} ${desk + 8}H${x + wide * 0.54}L${x + wide * 0.5} ${desk - height * 0.18}`,
        colour,
        3.4,
      ),
    ) +
    sheetMusic(x - wide * 0.25, desk - height * 0.07, wide * 0.5, height * 0.28, -2, 3) +
    sheetMusic(x + wide * 0.25, desk - height * 0.07, wide * 0.5, height * 0.28, 2, 5) +
    solid(line(pen`M${x - wide * 0.56} ${desk + 9}h${wide * 1.12}`, lighter(colour, 0.2), 5))
  );
}

/** An open case with a plush bed in the shape of the instrument that is missing. Things lie in it, the lid stands behind. */
export function violinCase({ x, y, width, height, colour = '#3d3450', plush = palette.ruby }: Piece & { plush?: string }): string {
  const lidTop = y;
  const bed = y + height * 0.5;
  // Outline of the lid, used for shell and lining alike. The inset draws in the sides and the top
  // but leaves the bottom edge at top + tall, so both end on the hinge line.
  const shape = (top: number, tall: number, inset: number) =>
    pen`M${x + inset} ${top + tall}Q${x + inset - 4} ${top + inset * 0.5} ${x + width * 0.2} ${top + inset * 0.6}L${x + width * 0.55} ${top + inset * 0.8}Q${x + width * 0.7} ${top + tall * 0.34} ${x + width * 0.9} ${top + tall * 0.36}Q${x + width - inset} ${top + tall * 0.4} ${x + width - inset} ${top + tall}Z`;
  const tray = pen`M${x + 4} ${bed}H${x + width - 4}L${x + width} ${y + height * 0.72}V${y + height}H${x}V${y + height * 0.72}Z`;
  const inside = pen`M${x + 10} ${bed + 2}H${x + width - 10}L${x + width - 6} ${y + height * 0.72}H${x + 6}Z`;
  // The two ovals overlap between 0.38 and 0.46 of the width and merge into one hollow with a
  // broad and a narrow end.
  const hollow = fill(
    oval(x + width * 0.28, y + height * 0.61, width * 0.36, height * 0.15) +
      oval(x + width * 0.5, y + height * 0.61, width * 0.24, height * 0.11),
    darker(plush, 0.35),
  );
  const front = { x, y: y + height * 0.72, width, height: height * 0.28 };
  // The lid comes first because it stands behind. The front panel covers the tray from 0.72 of the
  // height down, and its clasps start 3 units above the panel to bridge the seam.
  return (
    solid(fill(shape(lidTop, height * 0.5, 0), colour)) +
    blend(shape(lidTop, height * 0.5, 8), lighter(plush, 0.15), darker(plush, 0.25)) +
    solid(fill(tray, darker(colour, 0.2))) +
    blend(inside, darker(plush, 0.1), lighter(plush, 0.12)) +
    hollow +
    solid(
      fill(box(front), colour) +
        fill([0.28, 0.72].map((share) => box({ x: x + width * share - 5, y: front.y - 3, width: 10, height: 12 })).join(''), palette.gold),
    ) +
    line(pen`M${x + width * 0.42} ${front.y + 10}q${width * 0.08} 12 ${width * 0.16} 0`, lighter(colour, 0.3), 4)
  );
}

/** A gilded harp, its strings towards the left; y is its foot. */
export function concertHarp(x: number, y: number, height: number, colour = mix(palette.gold, palette.goldDark, 0.5)): string {
  // Both directions are scaled by the height alone, with up counted from the foot and across from
  // x. At a height of 400, at(0.5, 0.72) is 90 to the right and 288 up.
  const at = (across: number, up: number) => pen`${x + across * height * 0.45} ${y - up * height}`;
  const neck = `M${at(-0.46, 0.95)}C${at(-0.2, 1.02)} ${at(-0.1, 0.74)} ${at(0.16, 0.76)}S${at(0.42, 0.86)} ${at(0.5, 0.72)}`;
  const strings = times(17, (index) => {
    const share = index / 16;
    // The sine stops growing at two thirds of the way, where Math.min caps it, so the tops fall
    // from 0.93 to 0.78 and then rise to 0.79. With the rising lower ends the strings shorten from
    // 0.81 to 0.17 of the height.
    const top = [-0.36 + share * 0.74, 0.93 - Math.sin(Math.min(1, share * 1.5) * 1.57) * 0.17 + share * 0.03] as const;
    return `M${at(...top)}L${at(-0.28 + share * 0.7, 0.12 + share * 0.5)}`;
  });
  // Strings precede the column, soundboard and neck, which therefore lie over them. Of the three
  // rings only the one at 0.98 passes the test for the larger size.
  return (
    solid(fill(`M${at(-0.5, 0.07)}H${x + height * 0.14}L${at(0.36, 0)}L${at(-0.56, 0)}Z`, darker(colour, 0.15))) +
    line(strings, '#fff2cc', 1, 0.75) +
    solid(fill(box({ x: x - height * 0.209, y: y - height * 0.94, width: 9, height: height * 0.88 }), colour)) +
    solid(line(`M${at(-0.36, 0.08)}L${at(0.5, 0.74)}`, lighter(colour, 0.08), 13)) +
    solid(line(neck, lighter(colour, 0.15), 11)) +
    line(neck, lighter(colour, 0.6), 1.6, 0.8) +
    solid(
      fill(
        [0.98, 0.86, 0.14].map((up) => oval(x - height * 0.189, y - up * height, up > 0.9 ? 20 : 17, up > 0.9 ? 15 : 8)).join(''),
        lighter(colour, 0.2),
      ),
    )
  );
}
