/*
 * Paints the furniture and props of a meeting room as SVG text. Each function turns a position and
 * a size into path data and joins the painted layers into one string, so whatever comes later in
 * the sum lies on top. The functions share no state and do not call one another. Unevenness comes
 * from generators seeded with fixed numbers or with x, and a generator hands out its numbers in
 * turn, so the order of the draws is part of the picture. Pieces described by an area start at its
 * upper left corner; the cup, the chandelier and the urn are placed by their middle.
 */
import { mix } from '../../kit/colour';
import { area, down, round } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, blob, box, dab, fill, line, oval, pen, placed, smooth, times, wobblyBox } from './brush';
import { darker, lighter, shadowTone } from './colour';
import { board, planks } from './materials';
import { metal } from './metal';
import { greens } from './plants';
import { blend, blurred, solid } from './shading';

/** Where important people sit round a table. */
interface Piece extends Area {
  colour?: string;
  seed?: number;
}

/** A great oval table with a leather top; things lie anywhere on the oval that the area describes. */
export function conferenceTable({
  x,
  y,
  width,
  height,
  colour = palette.woodDark,
  leather = palette.tealDark,
}: Piece & { leather?: string }): string {
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  const thick = 17;
  const chance = random(7);
  // The first arc runs from the left tip through the lower half to the right tip, the second
  // returns 17 units further down. Together they make a band under the front half only; the top,
  // painted later, meets its upper edge.
  const edge = pen`M${x} ${middleY}a${width / 2} ${height / 2} 0 0 0 ${width} 0v${thick}a${width / 2} ${height / 2} 0 0 1 ${-width} 0Z`;
  // A leg narrows from 52 to 32 units and ends in a foot 80 wide. It starts above the rim of the
  // oval, so the top hides its upper end. The feet reach y + 1.36 * height + 9: a table of height
  // 100 takes 145 units downwards.
  const legs = [0.2, 0.5, 0.8]
    .map((share) => pen`M${x + width * share - 26} ${middleY + height * 0.3}h52l-10 ${height * 0.56}h24v9h-80v-9h24Z`)
    .join('');
  // The leather covers 0.86 of the width, a reach of 0.43 from the middle. Touches between 0.43
  // and 0.495 therefore keep to the wooden rim.
  const grain = times(90, () => {
    const angle = chance.between(0, Math.PI * 2);
    const reach = chance.between(0.43, 0.495);
    // The angle is the direction of the oval's edge at this spot, so the grain follows the rim. At
    // angle 0, the right tip, it comes to a quarter turn and the touch stands upright.
    return dab(
      middleX + Math.cos(angle) * width * reach,
      middleY + Math.sin(angle) * height * reach,
      chance.between(16, 46),
      Math.atan2(Math.cos(angle) * height, -Math.sin(angle) * width),
      0.06,
    );
  });
  // Painted from the floor up: shadow, legs, edge, wooden top, leather. The oval of the top has to
  // follow the legs and the edge, as it covers the parts of them that run under it.
  return (
    blurred(fill(oval(middleX, y + height * 1.24, width * 0.94, height * 0.7), shadowTone, 0.55), 6) +
    solid(fill(legs, darker(colour, 0.2))) +
    solid(blend(edge, lighter(colour, 0.2), darker(colour, 0.35))) +
    line(pen`M${x + 3} ${middleY + 6}a${width / 2 - 3} ${height / 2} 0 0 0 ${width - 6} 0`, palette.goldDark, 2, 0.9) +
    solid(blend(oval(middleX, middleY, width, height), lighter(colour, 0.26), lighter(colour, 0.08))) +
    fill(grain, lighter(colour, 0.5), 0.4) +
    blend(oval(middleX, middleY, width * 0.86, height * 0.82), lighter(leather, 0.1), darker(leather, 0.1)) +
    line(oval(middleX, middleY, width * 0.84, height * 0.79), palette.gold, 1.8, 0.85) +
    line(oval(middleX, middleY, width * 0.87, height * 0.835), darker(colour, 0.5), 1.6, 0.8)
  );
}

/** A cup of cold coffee on its saucer; y is the table. */
export function coffeeCup({ x, y, size, colour = palette.cream }: { x: number; y: number; size: number; colour?: string }): string {
  // size is the width of the saucer, and the cup follows from it: at size 50 the rim is 34 wide
  // and lies 26 above the table.
  const [half, top] = [size * 0.34, y - size * 0.52];
  const bowl = pen`M${x - half} ${top}C${x - half} ${y - size * 0.1} ${x - half * 0.5} ${y - size * 0.04} ${x} ${y - size * 0.04}C${x + half * 0.5} ${y - size * 0.04} ${x + half} ${y - size * 0.1} ${x + half} ${top}Z`;
  // The handle comes before the bowl, which hides where it joins. The coffee is a smaller oval
  // inside that of the rim, so a light edge of china stays visible round it.
  return solid(
    fill(oval(x, y, size, size * 0.32), lighter(colour, 0.1)) +
      fill(oval(x, y - 1, size * 0.62, size * 0.17), darker(colour, 0.22)) +
      line(
        pen`M${x + half} ${top + size * 0.1}q${size * 0.24} 0 ${size * 0.16} ${size * 0.16}q${-size * 0.06} ${size * 0.1} ${-size * 0.2} ${size * 0.06}`,
        darker(colour, 0.14),
        size * 0.07,
      ) +
      blend(bowl, lighter(colour, 0.2), darker(colour, 0.18), 'right') +
      fill(oval(x, top, half * 2, size * 0.2), lighter(colour, 0.3)) +
      fill(oval(x, top + 0.6, half * 1.7, size * 0.14), '#5b3420') +
      line(pen`M${x - half * 0.9} ${top + size * 0.2}q${half * 0.9} ${size * 0.08} ${half * 1.8} 0`, palette.ruby, 1.2),
  );
}

/** A high chair with buttoned leather; from behind it shows its wooden frame. */
export function boardChair({ x, y, width, height, colour = palette.rubyDark, behind = false }: Piece & { behind?: boolean }): string {
  const [right, middle] = [x + width, x + width / 2];
  // The inset moves the sides and the top inwards but leaves the foot at y + height, so frame and
  // cushion end on one line. The crest is a quadratic curve that climbs only half way to its
  // control point: without an inset it rises 2.5 % of the height above y.
  const outline = (inset: number) =>
    pen`M${x + inset} ${y + height}V${y + height * 0.14}Q${x + inset} ${y + inset} ${x + width * 0.2} ${y + inset}Q${middle} ${y - height * 0.05 + inset} ${right - width * 0.2} ${y + inset}Q${right - inset} ${y + inset} ${right - inset} ${y + height * 0.14}V${y + height}Z`;
  const frame = palette.woodDark;
  const [rows, columns] = [4, 3];
  // Button places as shares of the chair: 0.24, 0.5 and 0.76 across, 0.16, 0.38, 0.6 and 0.82
  // down. Creases and buttons both use them and so stay together.
  const at = (column: number, row: number) => [x + width * (0.24 + column * 0.26), y + height * (0.16 + row * 0.22)] as const;
  // Four short creases leave every button, each half a step long: 0.13 is half of 0.26 and 0.11
  // half of 0.22. Those of neighbouring buttons meet half way and form diamonds, so a change to
  // the steps in at has to be made here too.
  const creases = times(rows * columns, (index) => {
    const [buttonX, buttonY] = at(index % columns, Math.floor(index / columns));
    const [dx, dy] = [width * 0.13, height * 0.11];
    return pen`M${buttonX - dx} ${buttonY - dy}L${buttonX} ${buttonY}L${buttonX + dx} ${buttonY - dy}M${buttonX - dx} ${buttonY + dy}L${buttonX} ${buttonY}L${buttonX + dx} ${buttonY + dy}`;
  });
  const buttons = times(rows * columns, (index) => oval(...at(index % columns, Math.floor(index / columns)), Math.max(3, width * 0.05)));
  const nails = times(
    Math.floor(height / 9),
    (index) => oval(x + 8.5, y + height * 0.16 + index * 9, 3) + oval(right - 8.5, y + height * 0.16 + index * 9, 3),
  );
  // From the front this is the leather itself and also what cuts off its creases. From behind it
  // only bounds the sheen on the planks, and the wider inset shows more of the frame.
  const cushion = outline(behind ? 12 : 7);
  return (
    solid(blend(outline(0), lighter(frame, 0.12), darker(frame, 0.2))) +
    (behind
      ? solid(planks({ x: x + 12, y: y + 14, width: width - 24, height: height - 14, colour: lighter(frame, 0.06), count: 4, seed: x })) +
        clipped(cushion, fill(dab(middle, y + height * 0.4, height * 0.5, 1.3, 0.1), lighter(frame, 0.4), 0.25))
      : solid(blend(cushion, lighter(colour, 0.2), darker(colour, 0.18))) +
        clipped(cushion, line(creases, darker(colour, 0.5), 1.5, 0.6) + fill(buttons, lighter(colour, 0.3))) +
        fill(nails, palette.gold)) +
    solid(fill(oval(x + width * 0.12, y + 2, width * 0.15) + oval(right - width * 0.12, y + 2, width * 0.15), palette.goldDark))
  );
}

/** Candles of milk glass on curved arms, with drops of crystal; x is the middle, y the ceiling. */
export function chandelier({ x, y, width, drop }: { x: number; y: number; width: number; drop: number }): string {
  const ring = y + drop;
  // No lamp hangs in the middle, where the rod is. The outer ones sit a little higher: at share 1
  // the lamp is 16 above the ring, at share 0.22 about 11.
  const lamps = [-1, -0.62, -0.22, 0.22, 0.62, 1].map((share) => [x + (share * width) / 2, ring - 10 + Math.abs(share) * -6] as const);
  // The second control point has the same x as the lamp, so the arm sags below the ring and then
  // enters the lamp straight from below.
  const arms = lamps
    .map(([lampX, lampY]) => pen`M${x} ${ring + 8}C${x + (lampX - x) * 0.5} ${ring + 30} ${lampX} ${ring + 22} ${lampX} ${lampY}`)
    .join('');
  // Dividing by 12 puts the first and last of the 13 drops at the two ends and number 6 exactly in
  // the middle. The middle one hangs 20 below the ring, the outermost 7. A dab lies around its
  // point, so each reaches 6 units above and below that.
  const drops = times(13, (index) => {
    const share = index / 12 - 0.5;
    const top = ring + 20 - Math.abs(share) * 26;
    return dab(x + share * width * 0.94, top, 12, Math.PI / 2, 0.3);
  });
  return (
    solid(
      metal(box({ x: x - 2.5, y, width: 5, height: drop }), palette.goldDark, 'right') +
        metal(oval(x, ring - 14, 22, 16) + oval(x, ring + 6, 30, 22), palette.goldDark),
    ) +
    solid(line(arms, palette.goldDark, 5) + line(arms, palette.goldLight, 1.4)) +
    fill(drops, '#e8f6f4', 0.95) +
    lamps
      .map(
        ([lampX, lampY]) =>
          blurred(fill(oval(lampX, lampY - 14, 54), '#ffe9a8', 0.5), 6) +
          solid(
            metal(box({ x: lampX - 8, y: lampY - 4, width: 16, height: 5 })) +
              fill(
                pen`M${lampX - 6} ${lampY - 4}Q${lampX - 14} ${lampY - 18} ${lampX - 8} ${lampY - 28}H${lampX + 8}Q${lampX + 14} ${lampY - 18} ${lampX + 6} ${lampY - 4}Z`,
                '#fffbe6',
              ),
          ),
      )
      .join('')
  );
}

/** The valley as the map makers see it, with a red ring round the land that everybody wants. */
export function valleyMap({ x, y, width, height }: Area): string {
  // Woods, peaks and houses draw from this one generator in that order. Another number of woods
  // would also change the heights of the peaks and the places of the houses.
  const chance = random(12);
  const place = (left: number, top: number) => [x + left * width, y + top * height] as const;
  const woods = times(16, () => {
    const [left, top] = place(chance.between(0.04, 0.96), chance.between(0.2, 0.95));
    return blob(left, top, chance.between(14, 40), chance.between(8, 20), chance, 0.25);
  });
  // The feet step through 0.2, 0.25 and 0.3 of the height in turn, so the range does not stand in
  // a straight row. A peak is at most 0.2 tall and thus stays below the upper edge. Each is a
  // light triangle, a darker right flank and a cap of snow, in this order.
  const peaks = times(11, (index) => {
    const [left, foot] = place(0.04 + index * 0.09, 0.2 + (index % 3) * 0.05);
    const tall = height * chance.between(0.12, 0.2);
    return (
      fill(pen`M${left - tall * 0.7} ${foot}L${left} ${foot - tall}L${left + tall * 0.7} ${foot}Z`, '#b49a78') +
      fill(pen`M${left} ${foot - tall}L${left + tall * 0.7} ${foot}H${left + tall * 0.1}l${-tall * 0.16} ${-tall * 0.4}Z`, '#8a7260') +
      fill(
        pen`M${left} ${foot - tall}l${tall * 0.24} ${tall * 0.34}l${-tall * 0.12} ${-tall * 0.06}l${-tall * 0.1} ${tall * 0.12}l${-tall * 0.12} ${-tall * 0.1}l${-tall * 0.14} ${tall * 0.04}Z`,
        '#fffaf0',
      )
    );
  });
  // Unlike place, which returns numbers to calculate with, this returns finished pairs of text for
  // a path.
  const at = (list: readonly (readonly [number, number])[]) => list.map(([left, top]) => pen`${x + left * width} ${y + top * height}`);
  const [a, b, c, d] = at([
    [0.3, 0.2],
    [0.24, 0.5],
    [0.62, 0.5],
    [0.52, 1],
  ]);
  // The river starts at the first point and ends at the last, on the lower edge of the map. The
  // two between only pull the curve and do not lie on it; the road is built the same way, from the
  // left edge to the right.
  const river = `M${a}C${b} ${c} ${d}`;
  const [e, f, g, h] = at([
    [0, 0.74],
    [0.3, 0.6],
    [0.6, 0.9],
    [1, 0.54],
  ]);
  const road = `M${e}C${f} ${g} ${h}`;
  // The point is the lower left corner of a house 7 wide and 7.5 tall, roof included.
  const houses = times(9, () => {
    const [left, top] = place(chance.between(0.08, 0.92), chance.between(0.36, 0.9));
    return pen`M${left} ${top}v-4l3.5 -3.5l3.5 3.5v4Z`;
  });
  const [ranchX, ranchY] = place(0.56, 0.52);
  // The pairs are inferred as plain lists of numbers, whose entries a strict compiler may count as
  // missing; the exclamation marks rest on both numbers being written out here.
  const pins = [
    [0.14, 0.42],
    [0.84, 0.36],
    [0.78, 0.8],
    [0.2, 0.86],
  ].map(([left, top]) => place(left!, top!));
  // Clipping to the sheet cuts off woods and peaks that reach over its sides. The road is written
  // out by hand because line knows no dashes. Ring, threads and pins come last so that the fold
  // lines do not cross them.
  return clipped(
    box({ x, y, width, height }),
    blend(box({ x, y, width, height }), '#f4e4be', '#dcc28e') +
      fill(woods, greens.olive[4], 0.55) +
      peaks +
      line(river, '#6f9fb4', 6, 0.9) +
      line(river, '#a9cdd6', 2.4, 0.9) +
      `<path d="${road}" fill="none" stroke="${palette.wood}" stroke-width="2" stroke-dasharray="5 4"/>` +
      fill(houses, palette.ruby, 0.85) +
      line(
        [0.25, 0.5, 0.75].map((share) => pen`M${x + share * width} ${y}v${height}M${x} ${y + share * height}h${width}`).join(''),
        '#a98a58',
        0.7,
        0.5,
      ) +
      fill(pen`M${ranchX - 9} ${ranchY + 6}L${ranchX} ${ranchY - 9}L${ranchX + 9} ${ranchY + 6}Z`, palette.goldDark) +
      line(oval(ranchX, ranchY, 34, 30), '#d8203f', 3.4) +
      line(pins.map(([left, top]) => pen`M${ranchX} ${ranchY}L${left} ${top}`).join(''), '#d8203f', 1.1, 0.8) +
      solid(fill(pins.map(([left, top]) => oval(left, top, 6.5)).join(''), palette.ruby)),
  );
}

/** A double door padded with leather, so that nobody hears what is said behind it; the light there shows through its gaps. */
export function paddedDoor({
  x,
  y,
  width,
  height,
  colour = palette.tealDark,
  frame = palette.woodDark,
  light = '#ffeeb4',
}: Piece & { frame?: string; light?: string }): string {
  // Two leaves and a gap of 2 fill the width: at width 100 each leaf is 49 wide and the second
  // starts at 51.
  const leaf = width / 2 - 1;
  const one = (left: number) => {
    // The rows are as near to 26 units as whole rows allow: a door 272 high gets 10 of exactly 26.
    // The height has to be at least 13, or rounding leaves no row to divide by.
    const [columns, rows] = [3, Math.round(height / 26)];
    const [wide, tall] = [(leaf - 12) / columns, (height - 12) / rows];
    // From every point one seam runs down to the right and one to the left, each to a point of the
    // next row, which gives diamonds. Seams from the border run over the edge and are clipped to
    // the pad. The studs repeat the same grid and must change with it.
    const quilt = times((columns + 1) * (rows + 1), (index) => {
      const [seamX, seamY] = [left + 6 + (index % (columns + 1)) * wide, y + 6 + Math.floor(index / (columns + 1)) * tall];
      return pen`M${seamX} ${seamY}l${wide} ${tall}M${seamX} ${seamY}l${-wide} ${tall}`;
    });
    const studs = times((columns + 1) * (rows + 1), (index) =>
      oval(left + 6 + (index % (columns + 1)) * wide, y + 6 + Math.floor(index / (columns + 1)) * tall, 3.4),
    );
    const pad = box({ x: left + 3, y: y + 3, width: leaf - 6, height: height - 3 });
    return (
      solid(blend(pad, lighter(colour, 0.16), darker(colour, 0.2), 'right')) +
      clipped(pad, placed(line(quilt, lighter(colour, 0.35), 1.4, 0.6), 1, 1.2) + line(quilt, darker(colour, 0.5), 1.8, 0.7)) +
      fill(studs, palette.gold)
    );
  };
  const knob = (left: number) =>
    solid(
      metal(box({ x: left - 3, y: y + height * 0.46, width: 6, height: 34 }), palette.gold, 'right') +
        metal(oval(left, y + height * 0.46, 9) + oval(left, y + height * 0.46 + 34, 9), palette.gold),
    );
  // The light is painted over the leaves, not behind them. Its upright strip is 4 wide and covers
  // the gap of 2 and one unit of each leaf.
  return (
    solid(
      board({ x: x - 13, y: y - 16, width: width + 26, height: 18 }, lighter(frame, 0.1), random(2)) +
        board({ x: x - 11, y, width: 12, height }, frame, random(3)) +
        board({ x: x + width - 1, y, width: 12, height }, frame, random(4)),
    ) +
    fill(box({ x, y, width, height }), darker(colour, 0.7)) +
    one(x) +
    one(x + leaf + 2) +
    fill(box({ x: x + leaf - 1, y: y + 2, width: 4, height: height - 2 }), light) +
    fill(box({ x, y: y + height - 3, width, height: 3 }), light) +
    knob(x + leaf - 9) +
    knob(x + leaf + 13)
  );
}

/** The machine that kept the meeting awake; y is the table it stands on. */
export function coffeeUrn({ x, y, height }: { x: number; y: number; height: number }): string {
  const wide = height * 0.46;
  const top = y - height;
  // The curve passes through the middles of the sides, not through these corners, so the urn is
  // slimmer than the numbers say. At height 100 the widest corner is 25.8 from the middle, the
  // belly just under 24.
  const bodyShape = smooth([
    [x - wide * 0.42, top + height * 0.24],
    [x + wide * 0.42, top + height * 0.24],
    [x + wide * 0.56, top + height * 0.52],
    [x + wide * 0.34, top + height * 0.82],
    [x - wide * 0.34, top + height * 0.82],
    [x - wide * 0.56, top + height * 0.52],
  ]);
  // The stem goes first, as its upper end reaches into the body. The lid's curve climbs only to
  // 0.12 of the height below top, and its knob spans about 0.03 to 0.13, so the two touch.
  return (
    solid(
      metal(box({ x: x - wide * 0.16, y: y - height * 0.22, width: wide * 0.32, height: height * 0.2 }), palette.goldDark, 'right') +
        metal(box({ x: x - wide * 0.42, y: y - height * 0.06, width: wide * 0.84, height: height * 0.06 })),
    ) +
    solid(
      line(
        pen`M${x - wide * 0.46} ${top + height * 0.36}q${-wide * 0.34} 4 ${-wide * 0.12} ${height * 0.2}M${x + wide * 0.46} ${top + height * 0.36}q${wide * 0.34} 4 ${wide * 0.12} ${height * 0.2}`,
        palette.goldDark,
        4,
      ),
    ) +
    solid(metal(bodyShape, palette.gold, 'right')) +
    solid(
      metal(
        pen`M${x - wide * 0.38} ${top + height * 0.26}Q${x} ${top - height * 0.02} ${x + wide * 0.38} ${top + height * 0.26}Z`,
        palette.gold,
        'right',
      ) + area(oval(x, top + height * 0.08, wide * 0.22), round('#fff', palette.woodLight, palette.woodDark)),
    ) +
    solid(
      metal(box({ x: x - 4, y: y - height * 0.32, width: 8, height: 12 }), palette.goldDark, 'right') +
        fill(oval(x, y - height * 0.33, 9, 6), palette.ruby),
    )
  );
}

/** A tall cupboard with glass doors; the caller fills each shelf, things stand on its lower edge. */
export function vitrine({
  x,
  y,
  width,
  height,
  colour = palette.woodDark,
  shelves = 3,
  contents = () => '',
}: Piece & { shelves?: number; contents?: (shelf: Area, index: number) => string }): string {
  // The seed comes from x, so the wood depends on where the cupboard stands.
  const chance = random(x + 2);
  const inside = { x: x + 9, y: y + 16, width: width - 18, height: height * 0.68 };
  const step = inside.height / shelves;
  // contents gets the free space of one shelf, counted from the top, and returns finished SVG that
  // is not clipped. The board follows it directly below. At height 300 with 3 shelves a step is
  // 68: 63 for the things, 4 for the board, 1 left over.
  const levels = times(shelves, (index) => {
    const shelf = { x: inside.x + 3, y: inside.y + index * step, width: inside.width - 6, height: step - 5 };
    return (
      contents(shelf, index) + metal(box({ x: inside.x, y: shelf.y + shelf.height, width: inside.width, height: 4 }), palette.woodLight)
    );
  });
  // The subtraction makes the lower doors end 16 above the floor at any height, clear of the
  // plinth. At height 300 they are 54 high; the cupboard has to be taller than about 131 for
  // anything to remain.
  const door = { x: x + 9, y: inside.y + inside.height + 10, width: width - 18, height: height - inside.height - 42 };
  // Both boxes of the frame run the same way round, so only the even-odd rule leaves the window
  // open; otherwise the frame would cover the shelves. It follows the shelves and hides what
  // sticks out just past the glass.
  return (
    solid(board({ x, y: y + 6, width, height: height - 6 }, colour, chance)) +
    area(box(inside), down(mix(colour, palette.gold, 0.35), darker(colour, 0.5))) +
    levels +
    line(pen`M${x + width / 2} ${inside.y}v${inside.height}`, lighter(colour, 0.1), 5) +
    solid(
      `<path d="${box({ x: inside.x - 4, y: inside.y - 4, width: inside.width + 8, height: inside.height + 8 })}${box(inside)}" fill="${lighter(colour, 0.1)}" fill-rule="evenodd"/>`,
    ) +
    fill(
      pen`M${inside.x + 6} ${inside.y + inside.height}L${inside.x + inside.width * 0.3} ${inside.y}h12L${inside.x + 22} ${inside.y + inside.height}Z`,
      '#ffffff',
      0.16,
    ) +
    solid(
      planks({ ...door, colour: lighter(colour, 0.05), count: 2, seed: x }) +
        fill(oval(x + width / 2 - 7, door.y + door.height / 2, 5) + oval(x + width / 2 + 7, door.y + door.height / 2, 5), palette.gold),
    ) +
    solid(
      board({ x: x - 5, y, width: width + 10, height: 12 }, lighter(colour, 0.12), chance) +
        fill(wobblyBox(x - 3, y + height - 12, width + 6, 12, chance, 0.5), darker(colour, 0.2)),
    )
  );
}

/** A plan spread on a table, held down at its corners: a mine under a mountain. */
export function blueprint({ x, y, width, height }: Area): string {
  const lean = width * 0.07;
  // Turns shares of the sheet into places on the table. The far edge is drawn in by lean on both
  // sides, the near edge keeps the full width: at width 100 the top runs from 7 to 93, the bottom
  // from 0 to 100. Everything on the plan goes through here and so lies in the same perspective.
  const at = (across: number, down: number) =>
    pen`${x + lean * (1 - down) + across * (width - lean * 2 * (1 - down))} ${y + down * height}`;
  // The line stays open; shapes that need closing add their own Z.
  const path = (list: readonly (readonly [number, number])[]) => `M${list.map(([across, down]) => at(across, down)).join('L')}`;
  const sheet = `${path([
    [0, 0],
    [1, 0.04],
    [0.99, 1],
    [0.01, 0.97],
  ])}Z`;
  const grid =
    times(9, (index) =>
      path([
        [(index + 1) / 10, 0],
        [(index + 1) / 10, 1],
      ]),
    ) +
    times(4, (index) =>
      path([
        [0, (index + 1) / 5],
        [1, (index + 1) / 5],
      ]),
    );
  // Left open at the foot, because the ground line among the shafts runs along the same level,
  // 0.8.
  const mountain = path([
    [0.08, 0.8],
    [0.3, 0.2],
    [0.38, 0.36],
    [0.5, 0.1],
    [0.74, 0.8],
  ]);
  const shafts =
    path([
      [0.5, 0.8],
      [0.5, 0.5],
      [0.3, 0.5],
    ]) +
    path([
      [0.5, 0.64],
      [0.64, 0.64],
    ]) +
    path([
      [0.08, 0.8],
      [0.94, 0.8],
    ]);
  const sign = `${path([
    [0.82, 0.42],
    [0.88, 0.18],
    [0.94, 0.42],
  ])}Z`;
  return (
    blurred(placed(fill(sheet, shadowTone, 0.5), 2, 3)) +
    solid(fill(sheet, '#3f6f9c')) +
    line(grid, '#8fb6d4', 0.6, 0.5) +
    line(mountain + shafts + sign, '#eaf4fa', 1.6, 0.9)
  );
}
