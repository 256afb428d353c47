/*
 * Draws the stone stairs, railings and gallery of the stairwell as strings of vector shapes, where
 * later shapes paint over earlier ones. The parts meant for one plane are drawn flat at 100 pixels
 * a metre, and surface then bends them into the perspective of the view. The open side of the
 * first flight, its bars and its handrail skip that stage and are projected point by point. Both
 * flights and the landing take their measures from flight, landing and turning, so they meet at
 * the same edges when those change.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, box, dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter, tones } from '../../lib/colour';
import { blend, shadeDown, solid } from '../../lib/shading';
import { glaze, plaster, plastered } from './plaster';
import { around, at, flight, hall, landing, metre, scale, surface, turning } from './view';

/** Stone steps that a hundred and fifty years have worn hollow, and their iron railing. */
const stone = '#d8cab4';
export const iron = '#34474f';

/** Speckled stone. */
function slab({ x, y, width, height }: Area, seed: number, colour = stone): string {
  // One seeded generator serves all the tones, and each speck takes four numbers from it. The same
  // seed therefore gives the same stone at every redraw, while reordering the draws or changing a
  // count moves the later specks. A tread of 155 by 32 gets 71 specks in each tone.
  const chance = random(seed);
  const specks = tones(colour, 4, 0.4).map((tone) =>
    fill(
      times(Math.round((width * height) / 70), () =>
        dab(x + chance.between(0, width), y + chance.between(0, height), chance.between(1.5, 5), chance.between(0, 3), 0.4),
      ),
      tone,
      0.5,
    ),
  );
  return blend(box({ x, y, width, height }), lighter(colour, 0.12), darker(colour, 0.06)) + specks.join('');
}

/**
 * From the open side at -0.6 to the right wall at 0.95 is 1.55 metres, so 155 pixels. The steps
 * and the landing floor share it.
 */
const width = (hall.right - flight.left) * metre;

/** The top of one step, hollow in the middle where the feet go, and the front below it. */
function step(index: number): string {
  // Index 0 is the lowest and nearest step: its top lies 0.16 up and its front stands at 3.95. For
  // index 10 the top is at 1.76, which equals landing, and its back edge at 7.47, which equals
  // turning.
  const [up, deep] = [(index + 1) * flight.rise, flight.near + index * flight.tread];
  const tread = { x: 0, y: 0, width, height: flight.tread * metre };
  const front = { x: 0, y: 0, width, height: flight.rise * metre };
  const worn = dab(width * 0.45, tread.height * 0.7, width * 0.84, 0, 0.13);
  // A quadratic curve reaches only half as far as its control point, so the dip is 2, 2.5 or 3
  // pixels deep. The remainder of index by 3 keeps neighbouring steps from being worn alike.
  const hollow = pen`M${width * 0.1} 0Q${width * 0.46} ${4 + (index % 3)} ${width * 0.84} 0Z`;
  // The tread is laid from its back edge towards us, so y = 0 lies under the next step and takes
  // the shade, and the white line falls on the front edge. The front hangs down from that edge.
  // Treads use seeds 3 to 13 and fronts 30 to 40, so no two slabs of the flight share one.
  return (
    surface(
      slab(tread, index + 3, lighter(stone, 0.2)) +
        fill(worn, '#fff8ea', 0.55) +
        shadeDown({ ...tread, height: tread.height * 0.6 }, 0.4) +
        line(pen`M0 ${tread.height - 1.5}Q${width * 0.46} ${tread.height - 5} ${width} ${tread.height - 1.5}`, '#ffffff', 2.4, 0.8),
      tread,
      [flight.left - 0.04, up, deep + flight.tread],
      [hall.right - flight.left + 0.04, 0, 0],
      [0, 0, -flight.tread],
    ) +
    surface(
      slab(front, index + 30, darker(stone, 0.22)) +
        shadeDown({ ...front, height: 9 }, 0.55) +
        fill(hollow, lighter(stone, 0.5)) +
        line(pen`M${width * 0.1} 0.500Q${width * 0.46} ${4.5 + (index % 3)} ${width * 0.84} 0.500`, darker(stone, 0.4), 1, 0.6),
      front,
      [flight.left, up, deep],
      [hall.right - flight.left, 0, 0],
      [0, -flight.rise, 0],
    )
  );
}

/** The first flight, from its landing down to the floor, and its open side. */
export function firstFlight(): string {
  const { left, near, tread, rise, steps } = flight;
  // Each step adds an upright strip that reaches down to the floor, from 0.16 high at the first to
  // 1.76 at the last. Together they close the open side of the flight.
  const side = times(steps, (index) => {
    const [deep, up] = [near + index * tread, (index + 1) * rise];
    return around([left, up, deep], [left, up, deep + tread], [left, 0, deep + tread], [left, 0, deep]);
  });
  // The farthest step comes first, so that nearer ones paint over it. The dark side lies beneath
  // them all.
  return solid(fill(side, darker(stone, 0.42))) + times(steps, (index) => step(steps - 1 - index));
}

/** Where the first flight ends and turns: a floor of stone before the window. */
export const landingFloor = () => {
  // The depth from turning at 7.47 to the back wall at 8.5 gives 103 pixels. The drawing starts at
  // the back wall and comes forward, so the shade in its top 40 pixels lies along that wall.
  const area = { x: 0, y: 0, width, height: (hall.back - turning) * metre };
  return surface(
    slab(area, 12, lighter(stone, 0.1)) + shadeDown({ ...area, height: 40 }, 0.4),
    area,
    [flight.left, landing, hall.back],
    [hall.right - flight.left, 0, 0],
    [0, 0, turning - hall.back],
  );
};

/** One panel of the railing between two bars: a scroll with a leaf and a flower. */
const scrolls = (x: number, y: number, wide: number, tall: number) =>
  line(
    pen`M${x + wide * 0.5} ${y + tall}C${x} ${y + tall * 0.7} ${x + wide} ${y + tall * 0.5} ${x + wide * 0.5} ${y + tall * 0.3}` +
      pen`q${-wide * 0.3} ${-tall * 0.1} ${-wide * 0.22} ${tall * 0.07}M${x + wide * 0.5} ${y + tall * 0.3}q${wide * 0.3} ${-tall * 0.12} ${wide * 0.24} ${tall * 0.05}`,
    iron,
    2.6,
  ) + fill(oval(x + wide * 0.5, y + tall * 0.2, 6), palette.goldDark);

/** The second flight rises to the left, seen from its side: steps, the white vault under them, and the railing. */
export function secondFlight(): string {
  const count = 10;
  const [wide, rise] = [30, flight.rise * metre];
  const run = count * wide;
  // Here y is height above the floor times -100, so the area spans 4.6 down to 1 metre. The 20
  // pixels beyond run leave room for the handrail, which starts 10 past the first step.
  const area = { x: 0, y: -460, width: run + 20, height: 360 };
  const foot = -landing * metre;
  // The front foot of a step in flat pixels, hiding the imported at inside this function. Index 0
  // gives (300, -176), the height of the landing, and index 10 gives (0, -336), the top of the
  // flight.
  const at = (index: number) => [run - index * wide, foot - index * rise] as const;
  const profile = times(count, (index) => {
    const [x, y] = at(index);
    return pen`V${y - rise}H${x - wide}`;
  });
  const [endX, endY] = at(count);
  // The outline climbs the steps leftwards, drops 26 at the top, and the closing Z draws the
  // straight sloping underside back to the start.
  const body = pen`M${run} ${foot + 18}V${foot}${profile}V${endY + 26}Z`;
  const treads = times(count, (index) => {
    const [x, y] = at(index);
    return solid(blend(box({ x: x - wide - 3, y: y - rise - 1, width: wide + 6, height: 7 }), lighter(stone, 0.3), darker(stone, 0.1)));
  });
  const rail = 92;
  // Two bars for each step: one in the middle of its tread and one at its front edge. The second
  // starts 8 pixels lower, because the handrail falls by half a rise over half a step.
  const bars = times(count, (index) => {
    const [x, y] = at(index);
    const [left, top] = [x - wide / 2, y - rise];
    return (
      fill(box({ x: left - 1.6, y: top - rail + 8, width: 3.2, height: rail - 8 }), iron) +
      fill(box({ x: x - 1.2, y: top - rail + 16, width: 2.4, height: rail - 4 }), iron) +
      scrolls(left + 1, top - rail + 20, wide / 2 - 2, rail - 34) +
      scrolls(x + 1 - wide, top - rail + 28, wide / 2 - 2, rail - 34)
    );
  });
  // This line runs 90 pixels above the slope of the steps. It is painted after the bars, and its 8
  // pixels of width cover their upper ends.
  const hand = pen`M${run + 10} ${foot - rail + 2}L${endX} ${endY - rail + 2}`;
  return surface(
    solid(blend(body, lighter(plaster, 0.3), darker(plaster, 0.1))) +
      line(pen`M${run} ${foot + 12}L${endX} ${endY + 20}`, darker(plaster, 0.3), 1.6, 0.7) +
      treads +
      solid(bars) +
      solid(line(hand, palette.wood, 8)) +
      line(hand, lighter(palette.woodLight, 0.4), 1.8, 0.8),
    area,
    [flight.left - run / metre, -area.y / metre, turning],
    [area.width / metre, 0, 0],
    [0, -area.height / metre, 0],
  );
}

/** The railing beside the first flight, whose bars stand one on each step. */
export function firstRailing(): string {
  const { left, near, tread, rise, steps } = flight;
  const bars = times(steps, (index) => {
    const place = steps - 1 - index;
    // The bar stands in the middle of its tread: place 0 gives a depth of 4.11 and a height of
    // 0.16. Counting place down from 10 paints the far bars first.
    const [deep, up] = [near + (place + 0.5) * tread, (place + 1) * rise];
    const [x, foot] = at([left + 0.05, up, deep]);
    // Only the foot is projected; the height, thickness and ornaments are shares of the pixels a
    // metre takes at that depth. Bars thus shrink into the distance but stay upright in the
    // picture.
    const size = scale([left, up, deep]);
    const top = foot - size * 0.86;
    return (
      fill(box({ x: x - size * 0.012, y: top, width: size * 0.024, height: foot - top }), iron) +
      fill(oval(x, foot - size * 0.03, size * 0.07, size * 0.05) + oval(x, top + size * 0.3, size * 0.06, size * 0.09), iron) +
      fill(oval(x, top + size * 0.3, size * 0.035), palette.gold)
    );
  });
  // A strip 0.08 wide, climbing from 1.06 at the bottom to 2.66 at the turning. The bars stand
  // 0.05 in from the side, so within its width.
  const hand = around(
    [left, rise + 0.9, near + 0.1],
    [left + 0.08, rise + 0.9, near + 0.1],
    [left + 0.08, landing + 0.9, turning],
    [left, landing + 0.9, turning],
  );
  return solid(bars) + solid(fill(hand, palette.wood));
}

/** The gallery of the first floor, along the left wall above our heads. */
export function gallery(): string {
  const [inner, up] = [-2.45, 3.45];
  const near = 1.6;
  // In this drawing x runs into the depth and y from the left wall to the open edge, which makes
  // it 587 by 115 pixels.
  const underside = { x: 0, y: 0, width: (turning - near) * metre, height: (inner - hall.left) * metre };
  const edge = { x: 0, y: 0, width: underside.width, height: 26 };
  // Only whole panels are set: 587 / 98 rounds down to 5, the last ending at 482. Inside, inner
  // means the sunken field of a panel and hides the outer number of that name.
  const stucco = times(Math.floor(underside.width / 98), (index) => {
    const panel = { x: index * 98 + 10, y: 12, width: 80, height: underside.height - 24 };
    const [x, y] = [panel.x + 40, underside.height / 2];
    const inner = { x: panel.x + 7, y: panel.y + 7, width: panel.width - 14, height: panel.height - 14 };
    // Eight petals, each turned by 0.785, about an eighth of a circle in radians, with their
    // centres 11 pixels from the middle.
    const petals = times(8, (petal) => dab(x + Math.cos(petal * 0.785) * 11, y + Math.sin(petal * 0.785) * 11, 20, petal * 0.785, 0.3));
    return (
      fill(box(panel), darker(plaster, 0.2)) +
      blend(box(inner), mix(plaster, glaze, 0.3), mix(plaster, glaze, 0.14)) +
      line(box(panel), lighter(plaster, 0.6), 2.4) +
      line(box(inner), darker(plaster, 0.4), 1.6, 0.7) +
      solid(fill(petals, lighter(plaster, 0.5)) + fill(oval(x, y, 11), palette.goldDark))
    );
  });
  // The edge starts 0.26 above the underside and drops by the same amount, so the two surfaces
  // meet in one line at inner. Its flat height of 26 has to change together with that 0.26.
  return (
    surface(plastered(underside, 14) + stucco, underside, [hall.left, up, near], [0, 0, turning - near], [inner - hall.left, 0, 0]) +
    surface(
      blend(box(edge), lighter(plaster, 0.4), darker(plaster, 0.2)) +
        line(pen`M0 8h${edge.width}M0 18h${edge.width}`, darker(plaster, 0.35), 1.6),
      edge,
      [inner, up + 0.26, near],
      [0, 0, turning - near],
      [0, -0.26, 0],
    )
  );
}
