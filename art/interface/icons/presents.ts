import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, down, line, slant, up } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { goldShine, solid, type Tone, tones } from '../paint';
import { box, circle, polygon } from '../shapes';
import { glint } from './goods';
import { icon } from './icon';

/** Boxes with something in them. */

const presentBody = (paper: Tone, ribbon: Tone) =>
  solid(polygon('14,48 86,48 82,94 18,94', 5), paper, { edge: 3, depth: 6 }) +
  area([circle(25, 66, 3.6), circle(33, 82, 3.6), circle(67, 82, 3.6), circle(75, 66, 3.6)].join(''), paper.light, 'opacity="0.7"') +
  area(box(41, 48, 18, 46), slant(ribbon.light, ribbon.base, ribbon.dark));

/** A box with a lid and a ribbon around it. */
function present(paper: Tone, ribbon: Tone): string {
  const lid = box(8, 36, 84, 18, 5);
  return (
    presentBody(paper, ribbon) +
    area(box(14, 54, 72, 5), paper.edge, 'opacity="0.35"') +
    solid(lid, { ...paper, base: mix(paper.base, paper.light, 0.35) }, { edge: 3, depth: 5 }) +
    area(box(40, 35, 20, 20), slant(ribbon.light, ribbon.base, ribbon.dark))
  );
}

export const gift = icon(() => {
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
    const lid = solid(box(-34, -7, 68, 14, 4), { ...teal, base: mix(teal.base, teal.light, 0.35) }, { edge: 3, depth: 4 });
    const beams = [-34, -17, 0, 17, 34]
      .map((lean) => `M${50 + lean * 0.5},47L${50 + lean * 1.35 - 7},2L${50 + lean * 1.35 + 7},2Z`)
      .join('');
    return (
      `<g transform="translate(76 36) rotate(66)">${lid}${area(box(-8, -7, 15, 14), slant(gold.light, gold.base, gold.dark))}</g>` +
      (chosen ? area(beams, up('#fffbe0', 'rgba(255,214,96,0.75)', 'rgba(255,214,96,0)')) : '') +
      line(inside, teal.edge, 4) +
      area(inside, chosen ? '#fff7c8' : teal.edge) +
      presentBody(teal, gold) +
      (chosen ? glint(26, 40, 6) + glint(62, 28, 8) : '')
    );
  });

/** The seams of quilted velvet. */
const quilted = (outline: string, top: number, bottom: number) => {
  const rows = Array.from(
    { length: 9 },
    (_, at) => `M${at * 18 - 52},${bottom}l${bottom - top},${top - bottom}M${at * 18 - 2},${bottom}l${top - bottom},${top - bottom}`,
  );
  const { light, edge } = tones.ruby;
  return clipped(
    outline,
    line(rows.join(''), edge, 1.8, 'opacity="0.45"') + line(rows.join(''), light, 0.8, 'opacity="0.5" transform="translate(0 1.2)"'),
  );
};

export const surpriseBox = icon(() => {
  const { ruby: red, gold } = tones;
  const body = polygon('12,36 88,36 84,94 16,94', 7);
  const lid = polygon('16,14 84,14 94,38 6,38', 7);
  const corner = (x: number) => solid(box(x, 80, 16, 16, 4), gold, { edge: 2, depth: 3 });
  return (
    solid(body, red, { edge: 3, depth: 7 }) +
    quilted(body, 36, 94) +
    corner(13) +
    corner(71) +
    solid(lid, { ...red, base: mix(red.base, red.light, 0.4) }, { edge: 3, depth: 6 }) +
    solid(box(5, 32, 90, 9, 4), gold, { edge: 2, depth: 3 }) +
    lettering('?', { x: 50, y: 65, size: 60, colour: down(goldShine, gold.base), outline: gold.edge, outlineWidth: 7 }) +
    glint(24, 22, 8)
  );
});

/** The surprise box without its secret: the lid stands open, it is dark inside. */
export const surpriseBoxOpen = icon(() => {
  const { ruby: red, gold } = tones;
  const body = polygon('12,44 88,44 84,94 16,94', 6);
  const corner = (x: number) => solid(box(x, 80, 16, 16, 4), gold, { edge: 2, depth: 3 });
  return (
    solid(polygon('14,30 86,30 94,4 6,4', 7), { ...red, light: red.base, base: red.dark, dark: red.edge }, { edge: 3, depth: 5 }) +
    solid(box(8, 26, 84, 7, 3), gold, { edge: 2, depth: 2 }) +
    area(polygon('13,34 87,34 88,46 12,46', 2), slant(red.edge, palette.night)) +
    solid(body, red, { edge: 3, depth: 7 }) +
    quilted(body, 44, 94) +
    corner(13) +
    corner(71) +
    solid(box(7, 40, 86, 8, 4), gold, { edge: 2, depth: 3 }) +
    lettering('?', { x: 50, y: 69, size: 50, colour: down(goldShine, gold.base), outline: gold.edge, outlineWidth: 6 })
  );
});

/** Three surprise boxes together. */
export const surpriseBoxes = icon(
  () => surpriseBox({ x: 24, y: 66, size: 58 }) + surpriseBox({ x: 76, y: 66, size: 58 }) + surpriseBox({ x: 50, y: 52, size: 72 }),
);
