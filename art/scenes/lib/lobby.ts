/*
 * Paints the parts of an entrance hall as SVG strings: stone walls and mouldings, a corridor in
 * perspective, an arch, a desk and a carpet. Each function works in scene coordinates and layers
 * its strings from back to front, so the order of the terms in a sum is the order of painting.
 * Irregular details come from seeded generators created inside the call, which makes the order of
 * the draws part of the result. The corridor and the arch share one outline formula, so that one
 * can frame the other.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, times } from './brush';
import { darker, lighter, shadowTone } from './colour';
import { depth } from './depth';
import { slab } from './furniture';
import { board, planks } from './materials';
import { metal, rod } from './metal';
import { blend, blurred, shadeDown, shadeRight, solid } from './shading';

/** The grand entrance of an old office building: stone, brass and post. */
interface Piece extends Area {
  /**
   * Where it is left out, the stone pieces fall back to cream and the desk to wood.
   */
  colour?: string;
  /**
   * Read by the marble alone; the desk seeds its generator with its x instead.
   */
  seed?: number;
}

/** Polished stone in slabs, each with its own veins. */
export function marble({ x, y, width, height, colour = palette.cream, seed = 1, slab: size = 120 }: Piece & { slab?: number }): string {
  // All slabs draw from this one sequence, so an extra draw anywhere changes every vein after it.
  const chance = random(seed);
  // At least one slab, and whole slabs that fill the width: 300 at size 120 gives 3 slabs of 100.
  const count = Math.max(1, Math.round(width / size));
  const step = width / count;
  return times(count, (index) => {
    const area = { x: x + index * step, y, width: step, height };
    const tone = chance.chance(0.5) ? lighter(colour, chance.between(0, 0.1)) : darker(colour, chance.between(0, 0.08));
    const vein = () => {
      // A vein may begin outside its slab, up to a fifth beyond the left or upper edge, so that
      // some seem to come in from the side; the clipping cuts off the rest.
      let [left, top] = [area.x + chance.between(-0.2, 1) * step, y + chance.between(-0.2, 0.8) * height];
      const lean = chance.between(0.3, 1.1);
      // Must be taken before the bends, which move left and top as they go.
      const start = pen`M${left} ${top}`;
      // T mirrors the control point of the segment before it, which turns a list of plain points
      // into a flowing curve. The first one has nothing to mirror and comes out straight.
      const bends = times(7, () => {
        const reach = chance.between(9, 20);
        const angle = lean + chance.between(-0.6, 0.6);
        left += Math.cos(angle) * reach;
        top += Math.sin(angle) * reach;
        return pen`T${left} ${top}`;
      });
      return start + bends;
    };
    // Every call draws fresh veins, so the three layers below are different sets and not one set
    // in three colours.
    const veins = (amount: number) => times(amount, vein);
    // Tied to the slab's surface, with a minimum of 2: a slab of 100 by 260 gets 10 veins in each
    // layer.
    const amount = Math.max(2, Math.round((step * height) / 2600));
    // The joints are drawn outside the clipping, light on the left and upper edges and dark on the
    // right, so that neighbouring slabs read as separate.
    return (
      clipped(
        box(area),
        blend(box(area), lighter(tone, 0.14), darker(tone, 0.12)) +
          line(veins(amount), darker(tone, 0.3), 2.6, 0.22) +
          line(veins(amount), darker(tone, 0.45), 0.8, 0.4) +
          line(veins(amount), lighter(tone, 0.7), 1.1, 0.55),
      ) +
      line(pen`M${area.x + 0.7} ${y + height}V${y + 0.7}H${area.x + step}`, lighter(tone, 0.6), 1, 0.6) +
      line(pen`M${area.x + step} ${y}V${y + height}`, darker(tone, 0.45), 1.1, 0.6)
    );
  });
}

/** The moulding under a ceiling, with its row of little blocks. */
export function cornice({ x, y, width, height, colour = palette.cream }: Piece): string {
  // Block and gap together take 1.7 blocks. At height 40 a block is 16.8 wide and the step 28.56,
  // so a width of 300 needs 11 blocks; the last would end at 302.4 and is clipped.
  const block = height * 0.42;
  const blocks = times(Math.ceil(width / (block * 1.7)), (index) =>
    box({ x: x + index * block * 1.7, y: y + height * 0.5, width: block, height: height * 0.3 }),
  );
  // The metal strip ends at 1.04 of the height and the shade reaches down to 1.8, both below the
  // given area. Paint the wall underneath first, or it hides them.
  return (
    blend(box({ x, y, width, height }), lighter(colour, 0.2), darker(colour, 0.16)) +
    fill(box({ x, y: y + height * 0.46, width, height: height * 0.36 }), darker(colour, 0.35)) +
    clipped(box({ x, y, width, height }), fill(blocks, lighter(colour, 0.15))) +
    line(pen`M${x} ${y + height * 0.44}h${width}M${x} ${y + height * 0.84}h${width}`, lighter(colour, 0.5), 1.4, 0.8) +
    metal(box({ x, y: y + height * 0.9, width, height: height * 0.14 })) +
    shadeDown({ x, y: y + height, width, height: height * 0.8 }, 0.3)
  );
}

/** A flat fluted column with a gilded head. */
export function pilaster({ x, y, width, height, colour = palette.cream }: Piece): string {
  // Head and foot follow the width, so a taller column just gets a longer shaft. The height has to
  // exceed 1.15 times the width plus 12, or the flutes get a negative height.
  const [head, foot] = [width * 0.55, width * 0.6];
  const flutes = times(4, (index) =>
    box({ x: x + width * (0.17 + index * 0.185), y: y + head + 6, width: width * 0.09, height: height - head - foot - 12 }),
  );
  const curls = [0.14, 0.86]
    .map(
      (share) =>
        line(oval(x + width * share, y + head * 0.5, head * 0.42), palette.goldDark, 2.4) +
        fill(oval(x + width * share, y + head * 0.5, 4), palette.goldDark),
    )
    .join('');
  return (
    solid(blend(box({ x: x + width * 0.08, y, width: width * 0.84, height }), lighter(colour, 0.2), darker(colour, 0.14), 'right')) +
    fill(flutes, darker(colour, 0.28), 0.6) +
    solid(
      fill(box({ x: x - 2, y, width: width + 4, height: head * 0.28 }), colour) +
        fill(box({ x: x + 1, y: y + head * 0.28, width: width - 2, height: head * 0.5 }), lighter(colour, 0.1)) +
        metal(box({ x: x + 1, y: y + head * 0.84, width: width - 2, height: 4 })),
    ) +
    curls +
    solid(
      fill(
        box({ x: x - 1, y: y + height - foot, width: width + 2, height: foot * 0.4 }) +
          box({ x: x - 4, y: y + height - foot * 0.6, width: width + 8, height: foot * 0.6 }),
        colour,
      ),
    )
  );
}

/** A long corridor behind an arch: doors on both sides, lamps, and a bright window far away. */
export function corridor({
  x,
  y,
  width,
  height,
  colour = palette.cream,
  door = palette.tealDark,
  view,
}: Piece & { door?: string; view: (area: Area) => string }): string {
  // The far end of the corridor, centred sideways. In the room's points the third number is the
  // depth, 0 at the front and 1 at this wall.
  const back = { x: x + width * 0.36, y: y + height * 0.3, width: width * 0.28, height: height * 0.36 };
  const room = depth({ x, y, width, height }, back);
  const [right, foot] = [x + width, y + height];
  // The window inside the far wall; the caller's view gets this area in scene coordinates and is
  // clipped to it.
  const panes = { x: back.x + back.width * 0.18, y: back.y + back.height * 0.1, width: back.width * 0.64, height: back.height * 0.62 };
  // Serves both walls: edge is the x of the left or the right one, and the perspective does the
  // rest.
  const side = (edge: number) =>
    times(4, (index) => {
      // Doors take 0.13 of the depth and start every 0.25, so the last spans 0.79 to 0.92 and its
      // frame still ends before the back wall.
      const [near, far] = [0.04 + index * 0.25, 0.17 + index * 0.25];
      const top = y + height * 0.3;
      const leaf = room.path([edge, top, near], [edge, top, far], [edge, foot, far], [edge, foot, near]);
      const frame = room.path(
        [edge, top - 9, near - 0.02],
        [edge, top - 9, far + 0.02],
        [edge, foot, far + 0.02],
        [edge, foot, near - 0.02],
      );
      const glass = room.path(
        [edge, top + height * 0.06, near + 0.025],
        [edge, top + height * 0.06, far - 0.025],
        [edge, top + height * 0.3, far - 0.025],
        [edge, top + height * 0.3, near + 0.025],
      );
      return fill(frame, lighter(colour, 0.3)) + fill(leaf, door) + fill(glass, '#ffe6a6', 0.9);
    });
  const tiles = times(9 * 6, (index) => {
    const [column, row] = [index % 6, Math.floor(index / 6)];
    // Leaves out every second tile, so that the pale floor painted beneath shows through as the
    // other colour of the chequerboard.
    if ((column + row) % 2) return '';
    const [left, wide] = [x + (column / 6) * width, width / 6];
    return room.path([left, foot, row / 9], [left + wide, foot, row / 9], [left + wide, foot, (row + 1) / 9], [left, foot, (row + 1) / 9]);
  });
  const lamps = times(4, (index) => {
    const far = 0.12 + index * 0.25;
    const [lampX, lampY] = room.at(x + width / 2, y + height * 0.1, far);
    // Lamps shrink with depth by the room's own scale, like the walls around them.
    const size = 17 * room.scale(far);
    return fill(oval(lampX, lampY, size * 2.6), '#fff0b8', 0.35) + fill(oval(lampX, lampY, size), '#fffbe2');
  });
  const dado = (edge: number) => room.path([edge, y + height * 0.66, 0], [edge, y + height * 0.66, 1], [edge, foot, 1], [edge, foot, 0]);
  return clipped(
    pen`M${x} ${foot}V${y + width * 0.42}Q${x} ${y} ${x + width / 2} ${y}Q${right} ${y} ${right} ${y + width * 0.42}V${foot}Z`,
    fill(box({ x, y, width, height }), lighter(colour, 0.25)) +
      blend(room.path([x, y, 0], [x, y, 1], [x, foot, 1], [x, foot, 0]), lighter(colour, 0.12), darker(colour, 0.06)) +
      blend(room.path([right, y, 0], [right, y, 1], [right, foot, 1], [right, foot, 0]), darker(colour, 0.04), darker(colour, 0.2)) +
      fill(dado(x) + dado(right), mix(palette.teal, colour, 0.45), 0.7) +
      fill(room.path([x, foot, 0], [right, foot, 0], [right, foot, 1], [x, foot, 1]), lighter(palette.cream, 0.1)) +
      fill(tiles, mix(palette.tealDark, palette.stoneDark, 0.4), 0.85) +
      side(x) +
      side(right) +
      fill(box(back), colour) +
      clipped(box(panes), view(panes)) +
      line(
        pen`${box(panes)}M${panes.x + panes.width / 2} ${panes.y}v${panes.height}M${panes.x} ${panes.y + panes.height * 0.4}h${panes.width}`,
        lighter(palette.cream, 0.3),
        2,
      ) +
      blurred(fill(oval(panes.x + panes.width / 2, panes.y + panes.height * 0.5, panes.width * 2.4, panes.height * 2), '#fff3cc', 0.5), 6) +
      lamps +
      shadeRight({ x, y, width: width * 0.16, height }, 0.35),
  );
}

/** An arch of stone around an opening. */
export function archway({ x, y, width, height, colour = palette.cream, frame = 16 }: Piece & { frame?: number }): string {
  // Grow pushes the sides and the top outwards, while the foot and the height where the curve
  // begins stay put. With 0 it is exactly the outline that clips a corridor of the same area.
  const arch = (grow: number) => {
    const [left, right, top, foot] = [x - grow, x + width + grow, y - grow, y + height];
    const shoulder = y + width * 0.42;
    return pen`M${left} ${foot}V${shoulder}Q${left} ${top} ${x + width / 2} ${top}Q${right} ${top} ${right} ${shoulder}V${foot}Z`;
  };
  const middle = x + width / 2;
  // Two outlines in one path with the even-odd rule fill just the band between them, so whatever
  // was painted in the opening before stays visible.
  return (
    blurred(
      `<path d="${arch(frame)}${arch(0)}" fill="${darker(colour, 0.5)}" fill-opacity="0.35" fill-rule="evenodd" transform="translate(4 5)"/>`,
    ) +
    solid(`<path d="${arch(frame)}${arch(0)}" fill="${colour}" fill-rule="evenodd"/>`) +
    line(arch(frame * 0.5), darker(colour, 0.35), 1.4, 0.7) +
    line(arch(3), palette.goldDark, 2.2) +
    solid(fill(pen`M${middle - 12} ${y - frame - 7}h24l-5 ${frame + 14}h-14Z`, lighter(colour, 0.2)))
  );
}

/** A reception desk with a stone top and a brass rail for tired feet; things stand at y + depth. */
export function counter({
  x,
  y,
  width,
  height,
  colour = palette.wood,
  top = palette.leafDark,
  deep = 20,
}: Piece & { top?: string; deep?: number }): string {
  // Seeding with x gives desks at different places different panels; it also means that moving a
  // desk sideways changes its grain.
  const chance = random(x);
  const face = { x: x + 10, y: y + deep + 8, width: width - 20, height: height - deep - 8 };
  // A width of 396 leaves a face of 376 and so 4 panels at steps of 94, each 74 wide after its
  // margins. A face narrower than 46 rounds to no panels.
  const count = Math.round(face.width / 92);
  const step = face.width / count;
  const panels = times(count, (index) => {
    // The panel ends 32 above the floor, which leaves room for the rail at 26 and the skirting of
    // 16.
    const panel = { x: face.x + index * step + 10, y: face.y + 14, width: step - 20, height: face.height - 46 };
    const middle = { x: panel.x + panel.width / 2, y: panel.y + panel.height / 2 };
    const ornament = times(8, (leaf) => {
      // Eight leaves in a ring, the long ones on the axes and the short ones between them.
      const angle = (leaf / 8) * Math.PI * 2;
      return dab(middle.x + Math.cos(angle) * 9, middle.y + Math.sin(angle) * 9, leaf % 2 ? 11 : 17, angle, 0.4);
    });
    return (
      board(panel, darker(colour, 0.14), chance) +
      line(pen`M${panel.x} ${panel.y + panel.height}V${panel.y}H${panel.x + panel.width}`, darker(colour, 0.55), 2.2, 0.8) +
      line(pen`M${panel.x} ${panel.y + panel.height}H${panel.x + panel.width}V${panel.y}`, lighter(colour, 0.4), 1.6, 0.7) +
      fill(ornament, palette.goldDark, 0.9) +
      fill(oval(middle.x, middle.y, 7), palette.gold)
    );
  });
  return (
    solid(planks({ ...face, colour, count: 1, upright: false, seed: 3 }) + panels) +
    shadeDown({ ...face, height: 16 }, 0.55) +
    solid(fill(box({ x: x + 6, y: y + height - 16, width: width - 12, height: 16 }), darker(colour, 0.4))) +
    rod({ x: x + 14, y: y + height - 26, width: width - 28, height: 5 }) +
    solid(slab({ x, y, width, height: deep }, top, 9, 10)) +
    metal(box({ x: x + 2, y: y + deep + 8, width: width - 4, height: 2.6 }))
  );
}

/** A carpet that runs from a door towards the viewer; the ends are given as middle and width. */
export function runner({
  from: [fromX, fromY, fromWidth],
  to: [toX, toY, toWidth],
  colour = palette.rubyDark,
  edge = palette.gold,
}: {
  /**
   * Middle x, then y, then width of the far end.
   */
  from: readonly [number, number, number];
  /**
   * The same three values for the end near the viewer.
   */
  to: readonly [number, number, number];
  colour?: string;
  edge?: string;
}): string {
  const at = (share: number, down: number) => {
    // The power crowds equal steps towards the far end, as perspective does: halfway down the
    // pattern is only 0.35 of the way along. Position and width use the same value, which keeps
    // the carpet's edges straight.
    const near = down ** 1.5;
    return [
      fromX + (toX - fromX) * near + (share - 0.5) * (fromWidth + (toWidth - fromWidth) * near),
      fromY + (toY - fromY) * near,
    ] as const;
  };
  // Shares run from 0 at the left edge to 1 at the right; values slightly outside make the shadow
  // wider than the carpet.
  const strip = (left: number, right: number) =>
    `M${[at(left, 0), at(right, 0), at(right, 1), at(left, 1)].map(([x, y]) => pen`${x} ${y}`).join('L')}Z`;
  const figures = (share: number, count: number, size: number, turn: number) =>
    times(count, (index) => {
      const down = (index + 0.5) / count;
      const [x, y] = at(share, down);
      // Figures grow towards the viewer: with 9 of size 44, the first is about 21 and the last
      // about 43.
      const big = size * (0.45 + 0.55 * down);
      return dab(x, y, big, turn, 0.3) + dab(x, y, big, -turn, 0.3);
    });
  // The edge colour covers the whole carpet first, and the field on top leaves 2% of it free on
  // each side as a border.
  return (
    blurred(placed(fill(strip(-0.01, 1.01), shadowTone, 0.45), 3, 3)) +
    solid(fill(strip(0, 1), darker(edge, 0.2))) +
    fill(strip(0.02, 0.98), colour) +
    fill(strip(0.07, 0.1) + strip(0.9, 0.93), edge, 0.9) +
    fill(strip(0.13, 0.145) + strip(0.855, 0.87), palette.cream, 0.7) +
    fill(figures(0.5, 9, 44, 0.5), lighter(colour, 0.3), 0.55) +
    fill(figures(0.5, 9, 20, 0.9), edge, 0.8) +
    fill(figures(0.26, 16, 16, 0.6) + figures(0.74, 16, 16, 0.6), edge, 0.5)
  );
}
