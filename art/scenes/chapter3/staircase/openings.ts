/*
 * Draws the courtyard gate, the landing window and the caretaker's door as flat art that the walls
 * take as decoration. The two arched openings work alike: a full arch of stone is painted first,
 * the view is clipped to the smaller arch on top of it, and lines or bars close the edge. The
 * landing window does not know what lies outside and asks a function passed in for it. Shapes
 * mostly follow the given area, but some strokes, joints and margins have fixed sizes.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { climber } from '../../lib/garden';
import { latticeGlass } from '../../lib/glass';
import { bricks, planks, stone } from '../../lib/materials';
import { metal } from '../../lib/metal';
import { sky } from '../../lib/outdoor';
import { foliage } from '../../lib/plants';
import { blend, solid } from '../../lib/shading';

/** Doors and windows, drawn flat, at a hundred units a metre. */
const arched = ({ x, y, width, height }: Area) =>
  pen`M${x} ${y + height}V${y + width / 2}A${width / 2} ${width / 2} 0 0 1 ${x + width} ${y + width / 2}V${y + height}Z`;

/** A ring of dressed stone around an arch. */
function stoneFrame(area: Area, thick: number, colour = '#d8cbb8'): string {
  // The outer arch grows at the sides and the top but not below, so frame and opening stand on the
  // same line. Both curves have the same centre, which keeps the ring equally thick all round. An
  // opening must be at least half as high as it is wide, or its straight sides would run
  // backwards.
  const outer = { x: area.x - thick, y: area.y - thick, width: area.width + thick * 2, height: area.height + thick };
  return (
    solid(fill(`${arched(outer)}`, colour)) + line(arched({ ...area, x: area.x - 2, width: area.width + 4 }), darker(colour, 0.4), 2, 0.7)
  );
}

/** The way to the courtyard: the gate stands open, and noon lies on cobbles, ivy and the yellow house opposite. */
export function courtyardGate(area: Area): string {
  const { x, y, width, height } = area;
  // The courtyard floor begins at 72 per cent of the height. The house wall is sized to end
  // exactly here.
  const ground = y + height * 0.72;
  const chance = random(5);
  // Seven rows of ten stones, with odd rows moved by half a stone. Ten stones at a ninth of the
  // width reach past the right side, and the clip trims them, as it does the foliage.
  const cobbles = times(70, (index) => {
    const row = Math.floor(index / 10);
    return stone(x + ((index % 10) + (row % 2) * 0.5) * (width / 9), ground + 4 + row * 9, width / 9.5, 8, '#c4b8a8', chance, 0.5);
  });
  // Inside the arch the order runs from far to near: sky, house, its window, greenery, ground,
  // cobbles. The thin outline comes after the clip so that its full width shows.
  return (
    stoneFrame(area, 12) +
    clipped(
      arched(area),
      sky({ x, y, width, height: height * 0.4 }) +
        bricks({ x, y: y + height * 0.1, width, height: ground - y - height * 0.1, colour: '#f3d488', brick: 40, course: 30, seed: 4 }) +
        fill(box({ x: x + width * 0.3, y: y + height * 0.26, width: 22, height: 40 }), '#7fa8b8') +
        line(pen`M${x + width * 0.3 + 11} ${y + height * 0.26}v40M${x + width * 0.3} ${y + height * 0.26 + 18}h22`, palette.cream, 3) +
        foliage({ x: x + width * 0.4, y: y + height * 0.14, width: width * 0.7, height: height * 0.34, clumps: 12, leaf: 7, seed: 6 }) +
        climber({ x: x - 4, y: y + height * 0.2, width: 30, height: height * 0.5, flowers: 6, size: 9, seed: 8 }) +
        fill(box({ x, y: ground, width, height: height * 0.3 }), '#8b8090') +
        cobbles,
    ) +
    line(arched(area), '#4a3a4c', 1.6, 0.5)
  );
}

/** The tall window of the landing, with coloured glass round clear panes. */
export function landingWindow(area: Area, view: (area: Area) => string): string {
  const { x, y, width, height } = area;
  // Width of the coloured margin at the sides. For a window 122 wide it is about 17, which leaves
  // about 88 for the clear panes.
  const border = width * 0.14;
  // The clear part begins where the arch starts to curve, half the width down, so its square
  // corners stay inside the opening.
  const clear = { x: x + border, y: y + width * 0.5, width: width - border * 2, height: height - width * 0.5 - 6 };
  const cream = '#f1ead8';
  // Bars at one third and two thirds of the width; the crossbar added below makes six panes.
  const bars = times(2, (index) => pen`M${clear.x + ((index + 1) * clear.width) / 3} ${clear.y}v${clear.height}`);
  // The view is painted over the leaded glass, so colour remains only round the clear part. Each
  // bar is drawn twice, dark and then cream and slightly narrower: 5.4 under 4 leaves a dark edge
  // of 0.7 on either side. The sill comes last and covers the foot of the frame.
  return (
    stoneFrame(area, 11) +
    clipped(
      arched(area),
      latticeGlass({ ...area, seed: 12 }) +
        view(clear) +
        fill(
          pen`M${clear.x} ${clear.y + clear.height}L${clear.x + clear.width * 0.6} ${clear.y}h16L${clear.x + 20} ${clear.y + clear.height}Z`,
          '#ffffff',
          0.14,
        ),
    ) +
    line(bars + pen`M${clear.x} ${clear.y + clear.height * 0.5}h${clear.width}`, darker(cream, 0.3), 5.4) +
    line(bars + pen`M${clear.x} ${clear.y + clear.height * 0.5}h${clear.width}`, cream, 4) +
    line(box(clear), darker(cream, 0.35), 6) +
    line(box(clear), cream, 4.4) +
    line(arched(area), darker(cream, 0.3), 8) +
    line(arched(area), cream, 6) +
    solid(blend(box({ x: x - 14, y: y + height - 2, width: width + 28, height: 11 }), '#efe6d6', '#b8ab9c'))
  );
}

/** The caretaker's door, a light behind its frosted glass. */
export function caretakersDoor({ x, y, width, height }: Area): string {
  const green = mix(palette.leafDark, '#2c4a44', 0.45);
  // Glass takes the upper 42 per cent below a margin of 22, and the wooden panel runs from 60 to
  // 93 per cent. The name plate sits between them.
  const glass = { x: x + 14, y: y + 22, width: width - 28, height: height * 0.42 };
  const panel = { x: x + 14, y: y + height * 0.6, width: width - 28, height: height * 0.33 };
  // From the wall outwards: stone surround, ledge, door, glass, fittings. The thin coat of green
  // mutes the planks without hiding them. The frosted waves have fixed steps of 15 and a height of
  // 80, which suits the 68 by 90 pane of a door 96 by 214; they do not stretch with a larger one.
  // The plate overlaps the lower edge of that pane, so it has to come after it. Its letters may
  // use 6 units less than its width.
  return (
    solid(fill(box({ x: x - 13, y: y - 22, width: width + 26, height: height + 22 }), '#d8cbb8')) +
    solid(fill(box({ x: x - 18, y: y - 26, width: width + 36, height: 9 }), '#e8dccb')) +
    solid(planks({ x, y, width, height, colour: green, count: 4, seed: 3 }) + fill(box({ x, y, width, height }), green, 0.6)) +
    blend(box(glass), '#fff0bc', '#f0c274') +
    line(
      times(5, (index) => pen`M${glass.x + 6 + index * 15} ${glass.y + 6}q7 20 0 40t0 40`),
      '#ffffff',
      2,
      0.6,
    ) +
    solid(line(box(glass), darker(green, 0.2), 5)) +
    line(pen`M${glass.x} ${glass.y + glass.height * 0.6}h${glass.width}`, darker(green, 0.2), 5) +
    line(box(panel), darker(green, 0.55), 3) +
    line(pen`M${panel.x} ${panel.y + panel.height}h${panel.width}V${panel.y}`, lighter(green, 0.4), 1.8) +
    solid(metal(oval(x + 9, y + height * 0.55, 8))) +
    solid(fill(box({ x: x + 18, y: y + height * 0.5, width: width - 36, height: 13 }), '#ffffff')) +
    lettering('DOMOVNÍK', { x: x + width / 2, y: y + height * 0.5 + 6.5, size: 10, colour: '#2f5fa8', maxWidth: width - 42 })
  );
}
