/*
 * Draws small objects from layers of shaded solids, flat areas and lines on a square of 100 units.
 * Painting order does the work of depth: hidden ends lie under later pieces, and a contour is
 * often a wide dark line under a narrower bright one. Where a shape has two like halves, one is
 * mirrored or written out again with x as 100 - x.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, down, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { rose } from '../flowers';
import { solid, type Tone, tones } from '../paint';
import { box, circle, oval, polygon } from '../shapes';
import { star } from './goods';
import { icon } from './icon';

/** Small coloured things for the round buttons that lead to a place: they stand for it, so they are drawn, not signed. */

const white: Tone = { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: palette.wood };

export const envelope = icon(
  () =>
    solid(box(6, 20, 88, 62, 7), white, { edge: 3, depth: 5 }) +
    line('M9,78L38,52M91,78L62,52', palette.woodLight, 2.5, 'opacity="0.7"') +
    area('M8,24L46,56Q50,59 54,56L92,24L86,20H14Z', slant('#ffffff', palette.paper)) +
    line('M9,24L46,55Q50,58 54,55L91,24', palette.woodLight, 3) +
    solid(circle(50, 56, 12), tones.ruby, { edge: 2, depth: 4 }),
);

export const anchor = icon(() => {
  const { light, base, edge } = tones.blue;
  const iron = `M50,28V88M30,40H70M14,62Q20,89 50,90Q80,89 86,62${circle(50, 17, 10)}`;
  const flukes = polygon('3,66 13,46 28,62', 2) + polygon('97,66 87,46 72,62', 2);
  // Both dark contours are drawn before the bright fills. Otherwise the contour of the flukes
  // would cut across the arms. The iron keeps a border of 3.5, half the difference between 17 and
  // 10.
  return (
    line(iron, edge, 17) +
    line(flukes, edge, 6) +
    line(iron, slant(light, base), 10) +
    area(flukes, slant(light, base)) +
    line('M47,30V84', light, 2.4)
  );
});

/** The cottage of the building shop with its price tag. */
export const cottage = icon(() => {
  const roof = polygon('42,6 84,44 76,52 8,52 0,44', 6);
  const tag = 'M64,62L78,50L98,62V92Q98,96 94,96H68Q64,96 64,92Z';
  // The chimney goes before the roof, whose slope hides its straight foot: at x 73 the roof edge
  // is at y 34, just where the chimney ends. The tag comes last because it overlaps the wall.
  return (
    solid(box(10, 42, 64, 50, 4), white, { edge: 3, depth: 5 }) +
    solid(box(62, 10, 11, 24, 2), tones.brick, { edge: 2.5, depth: 3 }) +
    solid(roof, tones.clay, { edge: 3, depth: 6 }) +
    solid(box(34, 62, 17, 30, 8), tones.teal, { edge: 2, depth: 3 }) +
    solid(box(17, 60, 11, 12, 2), tones.water, { edge: 2, depth: 2 }) +
    solid(tag, tones.sun, { edge: 3, depth: 4 }) +
    area(circle(79, 61, 3.5), tones.sun.edge) +
    line('M74,80H88', tones.sun.edge, 5)
  );
});

export const album = icon(() => {
  const page = 'M50,26C40,16 20,14 6,18V80C20,76 40,78 50,88Z';
  // The middle of this stamp is 74,43, the very point where the rose is set at the end.
  const stamp = solid(polygon('58,28 88,25 90,58 60,61', 2), tones.water, { edge: 2, depth: 4 });
  // The cover is painted first and juts out beneath the pages. The right page is the left one
  // mirrored, with its own run of colours, since mirroring turns the direction of the light as
  // well.
  return (
    solid('M50,30C38,18 18,18 2,24V88C20,84 40,86 50,94C60,86 80,84 98,88V24C82,18 62,18 50,30Z', tones.ruby, { edge: 3, depth: 5 }) +
    area(page, slant('#ffffff', palette.cream, palette.paperEdge)) +
    `<g transform="translate(100 0) scale(-1 1)">${area(page, slant(palette.cream, '#ffffff', palette.paper))}</g>` +
    line('M50,27V87', palette.woodLight, 2.5) +
    stamp +
    line('M14,32L42,36M14,44L42,48M14,56L34,59', palette.woodLight, 3.5, 'opacity="0.75"') +
    rose(74, 43, 13)
  );
});

/**
 * The mark is finished SVG and is laid over the page as it is. The red head is a plain box cut to
 * the rounded page, so it shows from y 14 to 38, and the free space below has its middle at y 66.
 */
const calendarPage = (mark: string) =>
  icon(
    () =>
      solid(box(10, 14, 80, 80, 10), white, { edge: 3, depth: 6 }) +
      clipped(box(10, 14, 80, 80, 10), area(box(0, 0, 100, 38), down(tones.ruby.light, tones.ruby.base, tones.ruby.dark))) +
      line('M30,8V24M70,8V24', tones.gold.edge, 12) +
      line('M30,8V24M70,8V24', tones.gold.light, 6.5) +
      mark,
  );

/** A calendar page with a tick: the day's challenges. */
export const calendar = calendarPage(line('M28,64L44,80L74,50', tones.teal.edge, 17) + line('M28,64L44,80L74,50', tones.teal.base, 11));

/**
 * The number is centred at y 66, the middle of the space under the red head. Whatever number is
 * passed gets printed; there is no check that such a day exists.
 */
export const calendarDay = (day: number) => calendarPage(lettering(String(day), { x: 50, y: 66, size: 50, colour: tones.teal.dark }));

/** A picture under a magnifying glass: the way to the scenes. */
export const scenes = icon(() => {
  const { wood, gold, water, leaf } = tones;
  const picture = box(4, 10, 70, 60, 5);
  // The handle starts about 21 from the centre of the glass, inside its radius of 25, so the rim
  // drawn later covers that end. The landscape is larger than the picture and is clipped to the
  // space within the frame.
  return (
    solid(picture, gold, { edge: 3, depth: 5 }) +
    clipped(
      box(11, 17, 56, 46, 2),
      area(box(0, 0, 100, 100), down(water.light, palette.skyWarm)) +
        area('M0,56C20,34 36,50 50,42C62,34 74,46 80,50V70H0Z', slant(leaf.light, leaf.base)) +
        area(circle(56, 28, 6), tones.sun.base),
    ) +
    line('M74,76L92,93', wood.edge, 16) +
    line('M74,76L92,93', wood.light, 9) +
    solid(circle(60, 60, 25), gold, { edge: 3, depth: 4 }) +
    area(circle(60, 60, 17.5), slant('#ffffff', water.light, mix(water.light, water.base, 0.5))) +
    star({ x: 60, y: 59, size: 25 })
  );
});

/** A fountain for the decorations: water that rises and falls on both sides into a wide basin. */
export const fountain = icon(() => {
  const { stone, water } = tones;
  const basin = 'M2,66H98Q95,94 70,94H30Q5,94 2,66Z';
  // Left half of the jets: an outer and an inner arc. The line below repeats it with x as 100 - x,
  // so a change here has to be made there too.
  const half = 'M50,66V14C44,2 22,4 15,30Q11,46 12,64M50,30C46,20 34,22 31,40Q29,52 30,64';
  const falling = `${half}${'M50,66V14C56,2 78,4 85,30Q89,46 88,64M50,30C54,20 66,22 69,40Q71,52 70,64'}`;
  // The jets end at y 64, within the pool, and the white foam drawn last hides their ends. All
  // jets form one path, so each of the three strokes is finished for the whole fountain before the
  // next, and no dark contour lies over a bright jet.
  return (
    solid(basin, { ...stone, light: palette.cream }, { edge: 3.4, depth: 7 }) +
    line(oval(50, 66, 47, 9), stone.edge, 4) +
    area(oval(50, 66, 46, 8.5), slant(water.light, water.base, water.dark)) +
    line(falling, water.edge, 12) +
    line(falling, water.base, 7.5) +
    line(falling, '#e8f7ff', 3) +
    area([oval(12, 66, 7, 3), oval(30, 68, 6, 3), oval(70, 68, 6, 3), oval(88, 66, 7, 3)].join(''), '#ffffff', 'opacity="0.9"')
  );
});

/** A tile of a paved way, seen as it lies in the valley. */
export const pathTile = icon(() => {
  const { stone } = tones;
  const tile = polygon('50,18 98,47 50,76 2,47', 4);
  const stones = ['50,22 70,34 50,46 30,34', '74,36 94,47 74,59 54,47', '26,36 46,47 26,59 6,47', '50,49 70,60 50,72 30,60'];
  // From below upwards: the wooden edge that shows under the tile, the tile, and four stones. The
  // tile uses the darker shades of the stone tone, so that the gaps between the stones look like
  // joints.
  return (
    solid(polygon('2,47 50,76 98,47 98,58 50,87 2,58', 3), { ...tones.wood, light: palette.wood }, { edge: 3, depth: 3 }) +
    solid(tile, { ...stone, light: stone.base, base: stone.dark }, { edge: 3, depth: 2 }) +
    stones.map((one) => solid(polygon(one, 4), { ...stone, light: palette.cream }, { edge: 0.8, depth: 3 })).join('')
  );
});

/** For what is rare. */
export const crown = icon(() => {
  const { sun, ruby, blue } = tones;
  const jewel = (x: number, tone: Tone) => solid(circle(x, 76, 6), tone, { edge: 1.8, depth: 2 });
  // The balls come after the body and cover its three points. The line at y 66 stays clear of the
  // jewels, which begin at y 70.
  return (
    solid(polygon('6,28 28,50 50,12 72,50 94,28 86,86 14,86', 4), sun, { edge: 3.4, depth: 7 }) +
    [
      [6, 26],
      [50, 11],
      [94, 26],
    ]
      .map(([x, y]) => solid(circle(x!, y!, 7), sun, { edge: 3, depth: 3 }))
      .join('') +
    line('M15,66H85', sun.edge, 2) +
    jewel(30, blue) +
    jewel(50, ruby) +
    jewel(70, blue)
  );
});

/** A purse, open and nearly empty. */
export const purse = icon(() => {
  const { oak, gold } = tones;
  // The dark oval is the inside of the purse. The front sags to y 46.5 in the middle and leaves
  // the upper part of the oval in view, framed by the golden hoop.
  return (
    area(oval(50, 36, 36, 13), tones.wood.edge) +
    solid('M12,36C20,50 80,50 88,36C100,58 98,88 78,94H22C2,88 0,58 12,36Z', oak, { edge: 3.4, depth: 8 }) +
    line('M14,36C22,49 78,49 86,36', gold.edge, 9) +
    line('M14,36C22,49 78,49 86,36', slant(gold.light, gold.base), 5) +
    line('M14,36C18,8 82,8 86,36', gold.edge, 8) +
    line('M14,36C18,8 82,8 86,36', slant(gold.light, gold.base, gold.dark), 4.5) +
    solid(circle(44, 12, 6), gold, { edge: 2.4, depth: 3 }) +
    solid(circle(57, 12, 6), gold, { edge: 2.4, depth: 3 })
  );
});

/** The gate of the ranch with its horseshoe. */
export const ranchGate = icon(() => {
  const { oak, stone } = tones;
  const rail = (y: number) => solid(box(2, y, 96, 8, 3), oak, { edge: 2.4, depth: 3 });
  // Rails go first, so that they pass behind the posts, and the beam goes over the tops of the
  // posts. The horseshoe's outer edge reaches y 24, exactly the underside of the beam, so it hangs
  // from it; moving one means moving the other.
  return (
    rail(58) +
    rail(74) +
    solid(box(8, 14, 11, 82, 3), oak, { edge: 2.8, depth: 4 }) +
    solid(box(81, 14, 11, 82, 3), oak, { edge: 2.8, depth: 4 }) +
    solid(box(0, 8, 100, 16, 5), oak, { edge: 2.8, depth: 5 }) +
    line('M40,46C34,24 66,24 60,46', stone.edge, 11) +
    line('M40,46C34,24 66,24 60,46', slant(stone.light, stone.base), 6.5)
  );
});

/** Open above, so that the luck stays in. */
export const horseshoe = icon(() => {
  const { gold } = tones;
  const iron = 'M17,10C6,44 12,92 50,94C88,92 94,44 83,10L67,13C76,44 70,74 50,75C30,74 24,44 33,13Z';
  const groove = 'M23,22C16,48 20,84 50,85C80,84 84,48 77,22';
  // Dashes of 0.1 with gaps of 12.5 make a row of points for the nail holes. With round line ends
  // each is a dot as wide as the line, 3.4.
  return solid(iron, gold, { edge: 3, depth: 6 }) + line(groove, gold.edge, 3.4, 'stroke-dasharray="0.1 12.5"');
});

/** The red balloon that brings the player to her friends. */
export const balloon = icon(() => {
  const { oak, ruby, sun, wood } = tones;
  const outline = 'M50,-2C76,-2 92,18 90,40C88,58 70,70 62,78H38C30,70 12,58 10,40C8,18 24,-2 50,-2Z';
  const gore = 'M50,-2C62,14 64,52 56,78H44C36,52 38,14 50,-2Z';
  const outerGores = 'M22,2C8,30 18,56 38,78H28C4,60 -2,30 16,4ZM78,2C92,30 82,56 62,78H72C96,60 102,30 84,4Z';
  // The ropes run from the lower corners of the balloon to y 88, and the basket drawn last begins
  // at 86 and hides their ends. The coloured strips are clipped to the outline, so their own edges
  // may run outside it.
  return (
    line('M38,78L41,88M62,78L59,88', wood.edge, 2.6) +
    solid(outline, ruby, { edge: 3, depth: 9 }) +
    clipped(outline, area(gore, slant(sun.light, sun.base, sun.dark)) + area(outerGores, sun.base, 'opacity="0.85"')) +
    line('M14,52Q50,70 86,52', ruby.edge, 2, 'opacity="0.5"') +
    solid(box(38, 86, 24, 16, 4), oak, { edge: 2.6, depth: 4 })
  );
});

export const hourglass = icon(() => {
  const { gold, sun, water } = tones;
  const glass = 'M24,14H76C76,36 58,42 55,50C58,58 76,64 76,86H24C24,64 42,58 45,50C42,42 24,36 24,14Z';
  // The sand has straight sides wider than the glass; clipping gives it the curve of the walls.
  // The thin line runs from y 48 to 64 and so joins the upper heap to the lower, which starts at
  // 62.
  return (
    solid(glass, { ...water, light: '#ffffff', base: water.light }, { edge: 3, depth: 5 }) +
    clipped(glass, area('M20,26H80L52,48H48ZM50,62L80,90H20Z', slant(sun.light, sun.base, sun.dark))) +
    line('M50,48V64', sun.base, 3) +
    solid(box(14, 4, 72, 12, 5), gold, { edge: 3, depth: 4 }) +
    solid(box(14, 84, 72, 12, 5), gold, { edge: 3, depth: 4 })
  );
});

/** A list on which things are ticked off. */
export const checklist = icon(() => {
  // A tick is placed from the height of its row: for 34 it runs through 22,34 and 29,41 to 40,26.
  // Rows are 20 apart and a tick is 15 high, so neighbours do not touch.
  const rows = [34, 54, 74].map(
    (y) => line(`M48,${y}H78`, palette.woodLight, 5) + line(`M22,${y}L29,${y + 7}L40,${y - 8}`, tones.leaf.base, 6),
  );
  return (
    solid(box(10, 8, 80, 88, 9), white, { edge: 3, depth: 5 }) +
    solid(box(32, 0, 36, 16, 6), tones.gold, { edge: 2.6, depth: 4 }) +
    rows.join('')
  );
});
