/*
 * Draws wrapped gifts and a red and gold surprise box, closed and open, as SVG strings on a square
 * of 100 units. Later pieces of a string are painted over earlier ones, so the order of the parts
 * decides what hides what. The closed and the open gift share one body. The surprise box takes its
 * lid, rim and lower part from one set of corner measures, so a change there moves them together;
 * coordinates written out as plain numbers do not follow.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { across, area, down, line, slant, up } from '../../kit/paint';
import { clipped } from '../../kit/svg';
import { goldShine, solid, type Tone, tones, volume } from '../paint';
import { box, circle, type Point, polygon } from '../shapes';
import { glint } from './goods';
import { icon } from './icon';

/** Boxes with something in them. */

const presentBody = (paper: Tone, ribbon: Tone) =>
  solid(polygon('14,48 86,48 82,94 18,94', 5), paper, { edge: 3, depth: 6 }) +
  area([circle(25, 66, 3.6), circle(33, 82, 3.6), circle(67, 82, 3.6), circle(75, 66, 3.6)].join(''), paper.light, 'opacity="0.7"') +
  area(box(41, 48, 18, 46), slant(ribbon.light, ribbon.base, ribbon.dark));

/** A box with a lid and a ribbon around it. */
function present(paper: Tone, ribbon: Tone): string {
  // The lid spans x 8 to 92 and so juts 6 beyond the body on both sides. It ends at y 54, where
  // the faint strip of shadow begins.
  const lid = box(8, 36, 84, 18, 5);
  // The shadow has to come after the body and the ribbon of the lid after the lid, or they would
  // be covered.
  return (
    presentBody(paper, ribbon) +
    area(box(14, 54, 72, 5), paper.edge, 'opacity="0.35"') +
    solid(lid, { ...paper, base: mix(paper.base, paper.light, 0.35) }, { edge: 3, depth: 5 }) +
    area(box(40, 35, 20, 20), slant(ribbon.light, ribbon.base, ribbon.dark))
  );
}

export const gift = icon(() => {
  // One loop of the bow is drawn and then mirrored: x becomes 100 - x, so the end at x 50 stays in
  // place and both loops meet there. The knot comes later and hides the joint.
  const ribbon = tones.gold;
  const loop = 'M50,33C40,10 16,2 12,16C8,30 32,36 50,33Z';
  const bow = solid(loop, ribbon, { edge: 2.8, depth: 5 }) + area('M44,29C36,18 24,14 22,19C21,25 34,30 44,29Z', ribbon.dark);
  return (
    present(tones.teal, ribbon) +
    bow +
    `<g transform="translate(100 0) scale(-1 1)">${bow}</g>` +
    solid(box(42, 22, 16, 16, 6), ribbon, { edge: 2.8, depth: 4 }) +
    glint(22, 44, 7)
  );
});

/** The gift without its lid, which leans behind it. From a gift that was chosen comes light. */
export const openGift = (chosen: boolean) =>
  icon(() => {
    const { teal, gold } = tones;
    const inside = polygon('17,44 83,44 86,50 14,50', 2);
    // The lid is drawn around the point 0,0 so that it turns about its own centre before it is
    // moved to 76,36.
    const lid = solid(box(-34, -7, 68, 14, 4), { ...teal, base: mix(teal.base, teal.light, 0.35) }, { edge: 3, depth: 4 });
    // Beams fan out because the lean counts 0.5 at the foot and 1.35 at the top. For a lean of 34
    // the foot is at x 67 and the upper end runs from 88.9 to 102.9.
    const beams = [-34, -17, 0, 17, 34]
      .map((lean) => `M${50 + lean * 0.5},47L${50 + lean * 1.35 - 7},2L${50 + lean * 1.35 + 7},2Z`)
      .join('');
    // The beams start at y 47, within the opening that is painted after them, so their pointed
    // feet do not show.
    return (
      `<g transform="translate(76 36) rotate(66)">${lid}${area(box(-8, -7, 15, 14), slant(gold.light, gold.base, gold.dark))}</g>` +
      (chosen ? area(beams, up('#fffbe0', 'rgba(255,214,96,0.75)', 'rgba(255,214,96,0)')) : '') +
      line(inside, teal.edge, 4) +
      area(inside, chosen ? '#fff7c8' : teal.edge) +
      presentBody(teal, gold) +
      (chosen ? glint(26, 40, 6) + glint(62, 28, 8) : '')
    );
  });

/** Where the corners of the surprise box lie: its front, and how far its side runs back. */
const chest = { left: 6, right: 73, rim: 43, foot: 93, deep: 20, rise: 9 };

/** The end of the round lid, from its front edge over the top to the back; moved to the left it is any place along the lid. */
const arch = (moved: number, from = 0, to = Math.PI): Point[] =>
  Array.from({ length: 15 }, (_, at) => {
    // Fifteen points make 14 equal steps. With the default angles the curve starts at 76,43,
    // passes 86,13.5 halfway and ends at 96,34, which is deeper by 20 and higher by 9, like the
    // side of the box.
    const angle = from + ((to - from) * at) / 14;
    const { right, rim, deep, rise } = chest;
    return [right + 3 - moved + (deep / 2) * (1 - Math.cos(angle)), rim - (rise / 2) * (1 - Math.cos(angle)) - 25 * Math.sin(angle)];
  });

/** A strip of the lid that runs over it from the front to where it bends out of sight. */
const overLid = (from: number, to: number) => {
  // About 100 degrees is the highest point of the arch, a little past the middle because the back
  // lies higher than the front. The second curve is reversed so that the outline runs round the
  // strip and does not cross itself.
  const top = Math.PI * 0.556;
  return polygon([...arch(from, 0, top), ...arch(to, 0, top).reverse()]);
};

/** The lower part of the surprise box, seen from its right. */
function chestBody(): string {
  const { ruby: red, gold } = tones;
  const { left, right, rim, foot, deep, rise } = chest;
  const front = box(left, rim, right - left, foot - rim, 3);
  const side = polygon(`${right},${rim} ${right + deep},${rim - rise} ${right + deep},${foot - rise - 2} ${right},${foot}`, 1.5);
  // Diagonals start 16 apart, from x -26 on, so that they also fill the left corner; what runs
  // past the front is clipped away. Their length of 50 equals foot minus rim and must change with
  // it.
  const seams = [-2, -1, 0, 1, 2, 3, 4, 5, 6].map((at) => `M${left + at * 16},${foot}l50,-50M${left + at * 16},${rim}l50,50`).join('');
  const strip = (x: number) => box(x, rim, 9, foot - rim, 2);
  const backStrip = polygon(
    `${right + deep - 6},${rim - rise + 3} ${right + deep},${rim - rise} ${right + deep},${foot - rise - 2} ${right + deep - 6},${foot - rise + 1}`,
  );
  // The wide dark line comes first: the fills cover its inner half, and about 3 units remain as a
  // contour around front and side together.
  return (
    line(front + side, red.edge, 6) +
    area(side, across(mix(red.dark, red.edge, 0.25), red.edge)) +
    area(backStrip, down(gold.dark, gold.edge)) +
    area(front, slant(mix(red.light, red.base, 0.5), red.base, mix(red.base, red.dark, 0.75))) +
    clipped(
      front,
      line(seams, red.edge, 1.5, 'opacity="0.32"') + line(seams, red.light, 0.7, 'opacity="0.45" transform="translate(0 1.1)"'),
    ) +
    volume(front, red.light, red.edge, 4, 0.5) +
    area(strip(left) + strip(right - 9), across(gold.light, gold.base, gold.dark)) +
    line(`M${left + 9},${rim}V${foot}M${right - 9},${rim}V${foot}`, gold.edge, 1.4) +
    lettering('?', {
      x: (left + right) / 2,
      y: (rim + foot) / 2 + 2.5,
      size: 48,
      colour: down(goldShine, gold.base),
      outline: gold.edge,
      outlineWidth: 6,
    })
  );
}

/** The golden rim between the two halves, around the corner. */
function chestRim(y: number): string {
  // The rim stands out 3 on the left and right, so its front runs from x 3 to 76, and 76 is also
  // where the arch of the lid begins.
  const { left, right, deep, rise } = chest;
  const { light, base, dark, edge } = tones.gold;
  const front = box(left - 3, y, right - left + 6, 8, 2);
  const side = polygon(`${right + 3},${y} ${right + deep + 3},${y - rise} ${right + deep + 3},${y - rise + 8} ${right + 3},${y + 8}`, 1);
  return line(front + side, edge, 3.4) + area(side, across(dark, edge)) + area(front, down(goldShine, light, base, dark));
}

export const surpriseBox = icon(() => {
  const { ruby: red, gold } = tones;
  // The lid is as wide as the rim, 73 units. The second band therefore lies between 60 and 69, as
  // far from its end as the first is from the other.
  const wide = chest.right - chest.left + 6;
  const [lid, end] = [overLid(0, wide), polygon(arch(0))];
  const bands = [
    [4, 13],
    [wide - 13, wide - 4],
  ].map(([from, to]) => overLid(from!, to!));
  // The rim is drawn after the lid and covers y 39 to 47, which hides the seam at y 43 between lid
  // and lower part.
  return (
    chestBody() +
    line(lid + end, red.edge, 6) +
    area(end, slant(mix(red.dark, red.edge, 0.2), red.edge)) +
    line(polygon(arch(0)), gold.dark, 2.4) +
    area(lid, down(mix(red.light, '#ffffff', 0.35), red.light, red.base, mix(red.base, red.dark, 0.7))) +
    area(bands.join(''), down(goldShine, gold.light, gold.base, gold.dark)) +
    line(bands.join(''), gold.edge, 1.2) +
    chestRim(39) +
    glint(31, 25, 9)
  );
});

/** The surprise box without its secret: the lid stands open, and light comes out. */
export const surpriseBoxOpen = icon(() => {
  const { ruby: red, gold } = tones;
  const { left, right, deep, rise } = chest;
  // The back edge of the opening lies at y 30: the front edge at 39 less the rise of the side.
  const back = 39 - rise;
  const lid = polygon(`${left + deep - 3},${back} ${right + deep + 3},${back} ${right + deep + 6},6 ${left + deep},6`, 7);
  const mouth = polygon(`${left},39 ${right},39 ${right + deep},${back} ${left + deep},${back}`, 1);
  const shine = polygon(`${left + 16},39 ${right - 2},39 ${right + deep},8 ${left + deep + 6},8`);
  // Lid and opening lie behind the box and are painted before it; the shine comes last, so that it
  // falls over the rim and the raised lid.
  return (
    line(lid, red.edge, 6) +
    line(lid, slant(gold.light, gold.base, gold.dark), 3.4) +
    area(lid, down(red.edge, red.dark, mix(red.base, red.dark, 0.5))) +
    line(mouth, red.edge, 5) +
    area(mouth, down(gold.dark, tones.sun.light, '#fffbe0')) +
    chestBody() +
    chestRim(39) +
    area(shine, up('rgba(255,240,170,0.85)', 'rgba(255,214,96,0.3)', 'rgba(255,214,96,0)'))
  );
});

/** Three surprise boxes together. */
export const surpriseBoxes = icon(
  () => surpriseBox({ x: 24, y: 66, size: 58 }) + surpriseBox({ x: 76, y: 66, size: 58 }) + surpriseBox({ x: 50, y: 52, size: 72 }),
);
