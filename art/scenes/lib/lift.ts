/*
 * Draws a lift as strings of SVG markup, where later strings are painted over earlier ones. The
 * dial comes in two layers: a housing, and a face with the needle that can be redrawn alone at the
 * same place. The cabin is a box in perspective, clipped to its area, and two folding gates and a
 * rod are laid over it. Nothing is kept between calls, so the arguments alone decide the picture.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { type Area, box, fill, line, oval, pen, placed, times } from './brush';
import { darker, lighter } from './colour';
import { depth } from './depth';
import { planks } from './materials';
import { metal, rod } from './metal';
import { blend, blurred, solid } from './shading';

/**
 * The point (x, y) is the middle of the flat lower edge, and width is the full diameter.
 */
interface Dial {
  x: number;
  y: number;
  width: number;
  /** Where the needle points: -1 is the ground floor, 1 the attic. */
  turn?: number;
}

/**
 * The arc runs from the left end over the top to the right end, and Z closes it along the base. A
 * width of 60 with share 0.88 gives a radius of 26.4.
 */
const halfDisc = ({ x, y, width }: Dial, share: number) => {
  const reach = (width / 2) * share;
  return pen`M${x - reach} ${y}A${reach} ${reach} 0 0 1 ${x + reach} ${y}Z`;
};

/** The face of a lift's dial and its needle: the part that moves. */
export function dialFace(dial: Dial): string {
  const { x, y, width, turn = -0.4 } = dial;
  const radius = width / 2;
  // Each numeral sits in the middle of one of seven equal sectors, hence the added half. Angles
  // run from -π to 0, because y grows downwards and a negative sine lies above the base; index 3
  // gives -π/2, so the 4 stands at the top.
  const floors = times(7, (index) => {
    const angle = -Math.PI + ((index + 0.5) / 7) * Math.PI;
    const [markX, markY] = [x + Math.cos(angle) * radius * 0.7, y + Math.sin(angle) * radius * 0.7];
    return lettering(String(index + 1), { x: markX, y: markY, size: radius * 0.26, colour: palette.woodDark });
  });
  // Eight ticks bound the seven sectors, with the first and last on the flat edge.
  const ticks = times(8, (index) => {
    const angle = -Math.PI + (index / 7) * Math.PI;
    const at = (share: number) => pen`${x + Math.cos(angle) * radius * share} ${y + Math.sin(angle) * radius * share}`;
    return `M${at(0.55)}L${at(0.84)}`;
  });
  // Drawn around the origin and pointing up, so that it turns about its own foot when it is placed
  // on the dial.
  const needle = pen`M${-radius * 0.06} 0L0 ${-radius * 0.66}L${radius * 0.06} 0L0 ${radius * 0.1}Z`;
  return (
    blend(halfDisc(dial, 0.88), '#fff6dc', '#e9cfa0') +
    line(ticks, palette.goldDark, 1, 0.7) +
    floors +
    fill(halfDisc(dial, 0.44), mix(palette.tealDark, palette.teal, 0.3)) +
    line(halfDisc(dial, 0.44), palette.gold, 1.6) +
    solid(placed(fill(needle, palette.ruby), x, y - 2, turn * 77)) +
    solid(metal(oval(x, y - 2, radius * 0.26)))
  );
}

/** The half dial over a lift that tells where the cabin is. */
export const liftDial = (dial: Dial) => solid(metal(halfDisc(dial, 1)) + fill(halfDisc(dial, 0.88), palette.cream)) + dialFace(dial);

/** A folding gate of brass bars, drawn shut over the area; the closer the bars, the more it is folded. */
function foldingGate({ x, y, width, height, step = 13 }: Area & { step?: number }): string {
  // Rounding to whole fields makes the bars end flush with the area: width 40 and step 6 give 7
  // fields of about 5.7.
  const count = Math.max(1, Math.round(width / step));
  const wide = width / count;
  const rise = Math.max(18, wide * 2.2);
  const lattice = times(count, (index) =>
    times(Math.floor(height / rise), (row) => {
      const [left, top] = [x + index * wide, y + row * rise];
      return pen`M${left} ${top}l${wide} ${rise}M${left + wide} ${top}l${-wide} ${rise}`;
    }),
  );
  // One bar more than there are fields closes both sides; the 1.4 centres each bar on its field's
  // border.
  const bars = times(count + 1, (index) => metal(box({ x: x + index * wide - 1.4, y, width: 2.8, height }), palette.goldDark, 'right'));
  return line(lattice, darker(palette.goldDark, 0.45), 2.4) + line(lattice, palette.gold, 1.2) + solid(bars);
}

/** A lift with its gate half open; the caller draws what stands in the cabin between back and gate. */
export function lift({ x, y, width, height, inside = '' }: Area & { inside?: string }): string {
  const room = depth({ x, y, width, height }, { x: x + width * 0.13, y: y + height * 0.09, width: width * 0.74, height: height * 0.8 });
  const [right, foot] = [x + width, y + height];
  const panelling = mix(palette.wood, palette.rubyDark, 0.35);
  // These are the same numbers that the perspective above gets as its far end. Change both
  // together, or the side walls no longer meet the back wall.
  const back = { x: x + width * 0.13, y: y + height * 0.09, width: width * 0.74, height: height * 0.8 };
  const mirror = { x: back.x + back.width * 0.2, y: back.y + 14, width: back.width * 0.6, height: back.height * 0.38 };
  const lampX = x + width / 2;
  return (
    clipped(
      box({ x, y, width, height }),
      fill(box({ x, y, width, height }), darker(panelling, 0.4)) +
        planks({ ...back, colour: panelling, count: 5, seed: 4 }) +
        fill(room.path([x, y, 0], [right, y, 0], [right, y, 1], [x, y, 1]), lighter(panelling, 0.2)) +
        blend(room.path([x, y, 0], [x, y, 1], [x, foot, 1], [x, foot, 0]), lighter(panelling, 0.05), darker(panelling, 0.3)) +
        blend(
          room.path([right, y, 0], [right, y, 1], [right, foot, 1], [right, foot, 0]),
          darker(panelling, 0.05),
          darker(panelling, 0.45),
        ) +
        fill(room.path([x, foot, 0], [right, foot, 0], [right, foot, 1], [x, foot, 1]), palette.rubyDark) +
        solid(metal(box({ x: mirror.x - 4, y: mirror.y - 4, width: mirror.width + 8, height: mirror.height + 8 }))) +
        blend(box(mirror), '#e4ecd8', '#8fb3a8') +
        fill(
          pen`M${mirror.x + 6} ${mirror.y + mirror.height}L${mirror.x + mirror.width * 0.5} ${mirror.y}h${mirror.width * 0.2}L${mirror.x + mirror.width * 0.4} ${mirror.y + mirror.height}Z`,
          '#ffffff',
          0.35,
        ) +
        blurred(fill(oval(lampX, y + 14, width * 0.9, 60), '#ffe9a8', 0.55), 6) +
        solid(fill(oval(lampX, y + 8, 30, 14), '#fff6cf') + metal(box({ x: lampX - 17, y, width: 34, height: 4 }))) +
        inside,
    ) +
    foldingGate({ x: x + 2, y: y + 2, width: width * 0.2, height: height - 4, step: 6 }) +
    foldingGate({ x: x + width * 0.86, y: y + 2, width: width * 0.13, height: height - 4, step: 4.5 }) +
    rod({ x, y: y + 1, width, height: 4 })
  );
}
