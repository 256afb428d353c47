/*
 * Draws each thing as an icon in a square of about 100 units, as a string of SVG shapes laid over
 * one another. Typically a wide stroke in the edge colour comes first, gradient fills then hide
 * its inner half, and highlights end the drawing. Some outlines and finished icons are used again
 * inside others, such as the heart under a paw or the stopwatch between two wings. The constants
 * are set from top to bottom, so a shape or maker that is needed while the module loads must stand
 * above its first use.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { across, area, down, line, round, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { goldShine, solid, type Tone, tones, volume } from '../paint';
import { box, circle, oval, type Point, polygon, spark, starPoints } from '../shapes';
import { icon } from './icon';

/** What the player earns and spends. Each reads at 32 pixels and holds up at 200. */

export const glint = (x: number, y: number, radius: number) => area(spark(x, y, radius), '#ffffff');

/** The soft mirrored window of a glossy thing. */
const gloss = (x: number, y: number, radiusX: number, radiusY: number, angle = -35) =>
  area(oval(x, y, radiusX, radiusY), '#ffffff', `opacity="0.75" transform="rotate(${angle} ${x} ${y})"`);

/** Five round petals around a point, as one outline. */
function petals(x: number, y: number, radius: number): string {
  // The centres lie at 0.56 of the radius and the petals measure 0.44, so together they reach
  // exactly the given radius. At 26 that leaves a hole about 3 wide from the centre, which the
  // coin covers with its middle disc.
  return Array.from({ length: 5 }, (_, at) => {
    const angle = (at / 5) * Math.PI * 2 - Math.PI / 2;
    return circle(x + Math.cos(angle) * radius * 0.56, y + Math.sin(angle) * radius * 0.56, radius * 0.44);
  }).join('');
}

export const coin = icon(() => {
  const { light, base, dark, edge } = tones.gold;
  // The 36 notches stand 10 degrees apart and run from 40 to 44, which keeps them between the
  // inner ring at 37 and the rim at 45.
  const notches = Array.from({ length: 36 }, (_, at) => {
    const angle = (at / 36) * Math.PI * 2;
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    return `M${50 + x * 40},${50 + y * 40}L${50 + x * 44},${50 + y * 44}`;
  }).join('');
  // The dark disc below is larger and 2.5 lower, so it shows mainly at the bottom and gives the
  // coin its thickness. The ring at 37 turns the gradient round, from dark to light, so that the
  // field looks sunken; the dark petals peek out from under the light ones as their shadow.
  return (
    area(circle(50, 52.5, 46.5), edge) +
    area(circle(50, 50, 45), slant(goldShine, light, base, dark)) +
    line(notches, dark, 1.6, 'opacity="0.5"') +
    area(circle(50, 50, 37), slant(dark, base, light)) +
    area(circle(50, 50, 34), round(tones.sun.light, tones.sun.base, mix(base, dark, 0.5))) +
    area(petals(51.2, 52.5, 26), dark) +
    area(petals(49.5, 49.5, 26), slant(goldShine, light, base)) +
    area(circle(50, 50.5, 7.5), dark) +
    area(circle(49.3, 49.5, 6.5), slant(light, base)) +
    line('M13,42A38,38 0 0 1 38,13', '#ffffff', 4, 'opacity="0.9"') +
    glint(78, 22, 13)
  );
});

/** A small stack, where one coin would say too little. */
export const coins = icon(
  () => coin({ x: 66, y: 33, size: 66, rotation: 20 }) + coin({ x: 33, y: 50, size: 66, rotation: -14 }) + coin({ x: 65, y: 67, size: 66 }),
);

export const ruby = icon(() => {
  const [bright, pale, base, deep] = [
    mix(palette.ruby, '#ffffff', 0.62),
    mix(palette.ruby, '#ffffff', 0.3),
    palette.ruby,
    palette.rubyDark,
  ];
  // The corners are rounded by 6, but the facets keep sharp ones. Hence the clipping below:
  // without it their tips would stick out at the corners.
  const outline = polygon('26,14 74,14 96,40 50,92 4,40', 6);
  const facet = (colour: string, ...points: Point[]) => area(polygon(points), colour);
  // The facets share their corners along the lines at 14 and 40 and meet at 50,92. A moved corner
  // must be moved in each facet that uses it, or the plain base colour shows through. The tones go
  // from bright at the left to deep at the right.
  return (
    line(outline, tones.ruby.edge, 6.5) +
    clipped(
      outline,
      area(box(0, 0, 100, 100), base) +
        facet(pale, [4, 40], [26, 14], [32, 40]) +
        facet(bright, [26, 14], [50, 14], [32, 40]) +
        facet(pale, [50, 14], [68, 40], [32, 40]) +
        facet(base, [50, 14], [74, 14], [68, 40]) +
        facet(mix(base, deep, 0.45), [74, 14], [96, 40], [68, 40]) +
        facet(mix(base, pale, 0.4), [4, 40], [32, 40], [50, 92]) +
        area(polygon('32,40 68,40 50,92'), down(base, mix(base, deep, 0.55))) +
        facet(deep, [68, 40], [96, 40], [50, 92]) +
        line('M4,40H96', '#ffffff', 1.6, 'opacity="0.55"'),
    ) +
    volume(outline, bright, deep, 3, 0.6) +
    glint(28, 24, 15)
  );
});

/**
 * The base colour is given twice in the fill, so the gradient stays level in the middle of the
 * bolt. The pale streak is drawn wider than the bolt and cut to its outline.
 */
export const energy = icon(() => {
  const path = polygon('60,3 16,55 43,57 33,97 86,40 58,38 76,3', 5);
  const { light, base, dark, edge } = tones.sun;
  return (
    line(path, edge, 8) +
    area(path, down(light, base, base, mix(base, dark, 0.75))) +
    volume(path, '#ffffff', dark, 6) +
    clipped(path, area(polygon('60,0 10,58 30,56 68,10'), '#ffffff', 'opacity="0.4"')) +
    glint(66, 14, 12)
  );
});

export const butterfly = icon(() => {
  const { light, base, dark, edge } = tones.water;
  const upper = 'M50,48C46,24 26,6 10,10C-2,14 2,42 16,52C26,59 42,58 50,50Z';
  const lower = 'M50,52C40,52 20,56 17,70C14,84 28,94 38,88C46,83 50,68 50,54Z';
  // Both edge strokes come before both fills. The fill of the lower wing thus covers the stroke of
  // the upper one where they overlap, and no dark seam is left between them.
  const wing =
    line(upper, edge, 6.5) +
    line(lower, edge, 6.5) +
    area(lower, slant(light, base, dark)) +
    area(upper, slant(mix(light, '#ffffff', 0.4), light, base, dark)) +
    volume(upper, '#ffffff', dark, 5) +
    volume(lower, light, dark, 5) +
    area(oval(22, 27, 8, 6), palette.cream, 'transform="rotate(40 22 27)" opacity="0.95"') +
    area(circle(29, 73, 5), palette.goldLight) +
    line('M48,49C40,38 30,30 22,27M48,50C38,48 28,46 18,42', dark, 1.8, 'opacity="0.6"');
  // The second wing is the first one mirrored by x = 100 - x, so its spot at 22 lands at 78. The
  // body comes last and hides the joint at 50.
  return (
    `<g transform="translate(50 50) rotate(-8) scale(0.94) translate(-50 -50)">${wing}<g transform="translate(100 0) scale(-1 1)">${wing}</g>` +
    line('M49,32C45,20 40,14 35,12M51,32C55,20 60,14 65,12', palette.woodDark, 3) +
    area(oval(50, 54, 5, 23), slant(palette.woodLight, palette.woodDark)) +
    '</g>'
  );
});

/**
 * This outline has rounded tips and serves the full and the empty star, so that a star fits
 * exactly into its hollow.
 */
const starShape = polygon(starPoints(50, 53, 49, 27), 9);

/** A star of any tone: every arm has a lit and a shaded half. */
const starOf = (tone: Tone) =>
  icon(() => {
    // The same sharp points as in the shared outline, which the triangles need because they meet
    // at the centre. Both calls must keep the same numbers, or the shading slips against the
    // outline.
    const points = starPoints(50, 53, 49, 27);
    // Ten triangles, two for each arm, each from the centre to a point and the next one. The
    // remainder leads index 9 back to point 0 and closes the ring; odd ones are lit, even ones
    // shaded.
    const halves = points.map((point, at) =>
      area(polygon([[50, 53], point, points[(at + 1) % 10]!]), at % 2 ? mix(tone.light, tone.base, 0.25) : mix(tone.base, tone.dark, 0.35)),
    );
    return (
      line(starShape, tone.edge, 7) +
      clipped(starShape, halves.join('')) +
      volume(starShape, mix(tone.light, '#ffffff', 0.5), tone.dark, 5) +
      clipped(starShape, area(oval(38, 28, 34, 20), '#ffffff', 'opacity="0.25" transform="rotate(-25 38 28)"'))
    );
  });

/**
 * Called while the module loads, so the maker and its outline have to be defined above.
 */
export const star = starOf(tones.sun);

/** The place where a star will be: a hollow with a golden rim, so its shadow lies at the upper left. */
export const starEmpty = icon(() => {
  const { wood, gold } = tones;
  // The golden strokes are wider than the hollow's own edge and come first, so only their outer
  // halves, 4.5 and 2.75, remain as a rim. The fill then goes from dark to lighter, against the
  // light on the full star.
  return (
    line(starShape, gold.edge, 9) +
    line(starShape, slant(gold.light, gold.base, gold.dark), 5.5) +
    area(starShape, slant(wood.edge, wood.dark, wood.base)) +
    volume(starShape, wood.edge, palette.woodLight, 6, 0.7)
  );
});

export const lock = icon(() => {
  // The body begins at 42 and the shackle ends at 46, so the shackle is drawn first and its ends
  // vanish behind the gold.
  const body = box(16, 42, 68, 52, 14);
  const keyhole = `${circle(50, 62, 7.5)}M46,64L43,81H57L54,64Z`;
  return (
    line('M30,46V30A20,20 0 0 1 70,30V46', tones.stone.edge, 17) +
    line('M30,46V30A20,20 0 0 1 70,30V46', across(tones.stone.light, tones.stone.base, tones.stone.dark), 10) +
    solid(body, tones.gold, { edge: 3, depth: 7 }) +
    area(keyhole, tones.gold.edge)
  );
});

/**
 * Mirrored around x = 50, from 4 to 96. The plain heart and the one with the paw both draw it, so
 * a change here moves the ground under the pad and toes as well.
 */
const heartShape = 'M50,91C20,70 4,52 4,33C4,17 16,8 28,8C38,8 46,14 50,22C54,14 62,8 72,8C84,8 96,17 96,33C96,52 80,70 50,91Z';

export const heart = icon(() => solid(heartShape, tones.ruby, { edge: 3.2, depth: 9 }) + gloss(26, 27, 13, 8) + glint(76, 24, 9));

/** The dog's mood. */
export const moodHeart = icon(() => {
  const pad = 'M50,48C60,48 68,58 68,66C68,74 58,74 50,71C42,74 32,74 32,66C32,58 40,48 50,48Z';
  const white = () => slant('#ffffff', palette.paperEdge);
  // Each toe is turned around its own centre, so the angle doesn't shift its place. The four form
  // mirrored pairs, 28 with 72 and 42 with 58, with opposite angles.
  const toe = (x: number, y: number, angle: number) => area(oval(x, y, 6.3, 8.8), white(), `transform="rotate(${angle} ${x} ${y})"`);
  return (
    solid(heartShape, tones.ruby, { edge: 3.2, depth: 9 }) +
    area(pad, white()) +
    toe(28, 46, -25) +
    toe(42, 34, -8) +
    toe(58, 34, 8) +
    toe(72, 46, 25)
  );
});

export const map = icon(() => {
  const sheet = 'M14,20C34,26 62,12 86,18V80C62,74 36,88 14,82Z';
  // An open line that is used twice: as the pale shore, and closed through the upper left corner
  // with V0H0Z as the area of the water. The sheet clips both, since they run past its edges.
  const coast = 'M10,46C24,36 34,52 46,46C60,40 56,26 72,30C88,34 92,20 92,12';
  const { light, base, dark, edge } = {
    light: palette.paper,
    base: palette.paperEdge,
    dark: mix(palette.paperEdge, palette.goldDark, 0.45),
    edge: tones.wood.dark,
  };
  // A roll is 16 high. The one at 8 covers the upper end of the sheet and the one at 76 the lower
  // end, so both have to be drawn after everything on the sheet.
  const roll = (y: number) => {
    const tube = `M12,${y}C34,${y + 6} 62,${y - 8} 88,${y - 2}C96,${y - 2} 96,${y + 14} 88,${y + 14}C62,${y + 8} 34,${y + 22} 12,${y + 16}C3,${y + 15} 3,${y} 12,${y}Z`;
    return line(tube, edge, 5) + area(tube, down(palette.cream, light, base, dark));
  };
  return (
    '<g transform="rotate(-7 50 50)">' +
    line(sheet, edge, 6) +
    area(sheet, slant(light, base, dark)) +
    clipped(sheet, area(`${coast}V0H0Z`, slant(tones.water.light, tones.water.base)) + line(coast, palette.cream, 3)) +
    line('M22,72C30,60 38,68 46,60', palette.rubyDark, 5, 'stroke-dasharray="1 8.5"') +
    line('M55,44L78,66M78,44L55,66', palette.cream, 14) +
    line('M55,44L78,66M78,44L55,66', palette.ruby, 9) +
    roll(8) +
    roll(76) +
    '</g>'
  );
});

/** A block seen from the front, with its top and its right side. */
function block(x: number, y: number, width: number, height: number, depth: number, tone: Tone): string {
  // The depth goes back to the upper right: a depth of 22 shifts the rear edge by 15.4 to the
  // right and 11 up. The block therefore needs that much room beyond its width and height.
  const [right, bottom, back, up] = [x + width, y + height, depth * 0.7, depth * 0.5];
  const front = box(x, y, width, height, 2);
  const top = polygon(`${x},${y} ${x + back},${y - up} ${right + back},${y - up} ${right},${y}`, 2);
  const side = polygon(`${right},${y} ${right + back},${y - up} ${right + back},${bottom - up} ${right},${bottom}`, 2);
  // The three faces are stroked as one path before they are filled, so the dark edge stays around
  // the whole block and not along the inner seams.
  return (
    line(front + top + side, tone.edge, 5) +
    area(top, across(mix(tone.light, '#ffffff', 0.3), tone.light)) +
    area(side, down(tone.dark, tone.edge)) +
    area(front, slant(tone.light, tone.base, mix(tone.base, tone.dark, 0.6))) +
    volume(front, mix(tone.light, '#ffffff', 0.4), tone.dark, 3, 0.6)
  );
}

export const brick = icon(() => {
  const tone = tones.brick;
  // The order matters: the second brick covers part of the first one's side, and the third stands
  // on both. Its foot at 58 lies between the rear edge of their tops at 55 and the front edge at
  // 66.
  return block(4, 66, 38, 22, 22, tone) + block(46, 66, 38, 22, 22, tone) + block(24, 36, 40, 22, 22, tone);
});

export const wood = icon(() => {
  const { light, base, dark, edge } = tones.oak;
  const log = (x: number, y: number) => {
    // The ends of the arc are about 36.8 apart, slightly more than twice the radius of 18. SVG
    // then enlarges the radius to fit, which gives a half circle as the far end of the log.
    const bark = `M${x - 13},${y - 13}L${x + 16},${y - 34}A18,18 0 0 1 ${x + 42},${y - 8}L${x + 13},${y + 13}Z`;
    const rings = [12, 7.5, 3].map((radius) => line(circle(x, y, radius), palette.woodLight, 2)).join('');
    return (
      line(bark + circle(x, y, 18), edge, 5) +
      area(bark, slant(light, base, dark)) +
      line(`M${x + 2},${y - 19}l24,-17M${x + 14},${y - 14}l22,-16M${x + 18},${y - 2}l20,-14`, dark, 2, 'opacity="0.7"') +
      area(circle(x, y, 18), dark) +
      area(circle(x, y, 16), round(palette.cream, mix(palette.paperEdge, light, 0.25), light)) +
      rings
    );
  };
  // The upper log stands midway between the lower two, at 37 between 20 and 54, and comes last so
  // that its cut face lies in front of them.
  return `<g transform="translate(-1 4) scale(0.94)">${log(20, 78)}${log(54, 78)}${log(37, 49)}</g>`;
});

export const tile = icon(() => {
  const tone = tones.clay;
  const shingle = (x: number, y: number) => {
    // A shingle is 32 wide and 39 high: 22 straight and 17 for the half ellipse at its foot.
    const path = `M${x - 16},${y}H${x + 16}V${y + 22}A16,17 0 0 1 ${x - 16},${y + 22}Z`;
    return solid(path, tone, { edge: 2.6, depth: 5 }) + line(`M${x - 7},${y + 5}V${y + 24}`, tone.light, 3, 'opacity="0.7"');
  };
  // Centres any count on 50: three shingles stand at 18, 50 and 82, two at 34 and 66. Neighbouring
  // rows are thus offset by half a shingle.
  const row = (count: number, y: number) => Array.from({ length: count }, (_, at) => shingle(50 + (at - (count - 1) / 2) * 32, y)).join('');
  // Drawn from the bottom up, because each row hangs 15 over the one below: a shingle is 39 high
  // and the rows are only 24 apart.
  return row(3, 56) + row(2, 32) + row(1, 8);
});

export const cement = icon(() => {
  const { stone, wood } = tones;
  const sack =
    'M22,24C16,18 10,12 16,6C28,11 48,11 60,6C66,12 60,18 54,24C68,34 74,52 71,72C72,82 76,86 73,92C66,96 58,93 52,93H24C18,93 10,96 3,92C0,86 4,82 5,72C2,52 8,34 22,24Z';
  const blade = polygon('64,62 96,62 80,99', 7);
  // The coloured band is wider than the sack and is clipped to it, which bends its ends to the
  // outline. The blade follows the handle and covers its last 2 units.
  return (
    solid(sack, { ...stone, light: palette.cream }, { edge: 3.2, depth: 9 }) +
    line('M21,25C32,29 44,29 55,25', wood.light, 5) +
    clipped(sack, area('M0,46C26,52 50,52 80,46V66C50,72 26,72 0,66Z', slant(tones.teal.light, tones.teal.base, tones.teal.dark))) +
    solid(box(75, 30, 10, 34, 5), tones.oak, { edge: 2.8, depth: 3 }) +
    solid(blade, { ...stone, light: '#ffffff', base: stone.light }, { edge: 3, depth: 5 })
  );
});

export const stopwatch = icon(() => {
  const { gold, teal } = tones;
  // One tick at the top is turned around 50,55, the centre of the dial and not of the icon.
  const ticks = [0, 90, 180, 270].map((angle) => line('M50,25V30', palette.ink, 4.5, `transform="rotate(${angle} 50 55)"`)).join('');
  // The knob comes before the case, which hides its foot. The coloured sector goes from the top
  // through 120 degrees, a third of the dial, and ends where the radius of 30 meets 76,70.
  return (
    solid(box(41, -2, 18, 18, 5), gold, { edge: 3, depth: 4 }) +
    solid(circle(50, 55, 43), gold, { edge: 3.6, depth: 9 }) +
    area(circle(50, 55, 33), gold.edge) +
    area(circle(50, 55, 31), round('#ffffff', palette.cream, palette.paperEdge)) +
    area('M50,55V25A30,30 0 0 1 76,70Z', slant(teal.light, teal.base)) +
    ticks +
    line('M50,55V32M50,55L65,64', palette.ink, 6) +
    area(circle(50, 55, 5), palette.ruby)
  );
});

export const speedUp = icon(() => {
  const wing = 'M34,56C20,58 4,50 2,30C10,34 14,34 18,34C14,30 12,26 12,20C24,24 36,34 38,48Z';
  const feathers = solid(
    wing,
    { light: '#ffffff', base: palette.cream, dark: palette.sky, edge: tones.water.dark },
    { edge: 2.5, depth: 5 },
  );
  // The right wing is the left one mirrored, and the stopwatch comes last so that its case hides
  // the roots of both.
  return `${feathers}<g transform="translate(100 0) scale(-1 1)">${feathers}</g>${stopwatch({ x: 50, y: 57, size: 83 })}`;
});

export const freePlay = icon(() => {
  const { gold, teal } = tones;
  // The corners turn outwards and the notches inwards, which depends on the sweep flag: 1 for the
  // corners, 0 for the two arcs from 40 to 60. With 1 the notches would become bumps.
  const ticket =
    'M10,26H90A5,5 0 0 1 95,31V40A10,10 0 0 0 95,60V69A5,5 0 0 1 90,74H10A5,5 0 0 1 5,69V60A10,10 0 0 0 5,40V31A5,5 0 0 1 10,26Z';
  return (
    `<g transform="rotate(12 50 50)">${solid(ticket, { ...gold, light: gold.base, base: gold.dark }, { edge: 3, depth: 4 })}</g>` +
    '<g transform="rotate(-14 50 50)">' +
    solid(ticket, { ...gold, light: goldShine }, { edge: 3, depth: 5 }) +
    line('M22,32V68M78,32V68', gold.edge, 2.4, 'stroke-dasharray="1 6" opacity="0.8"') +
    solid(circle(50, 50, 17), teal, { edge: 2.2, depth: 4 }) +
    area(polygon('44,40 61,50 44,60', 3), palette.cream) +
    '</g>'
  );
});

/** A clue that is still to be found. */
export const clue = icon(() => {
  const { gold, oak, water } = tones;
  // The handle starts at 64,64, inside the lens ring, and is drawn first, so the ring covers its
  // beginning. The golden sleeve reaches to 72 and shows just outside the ring.
  return (
    line('M64,64L88,88', oak.edge, 20) +
    line('M64,64L88,88', slant(oak.light, oak.dark), 13) +
    line('M66,66L72,72', gold.base, 13) +
    solid(circle(42, 42, 38), gold, { edge: 3, depth: 6 }) +
    area(circle(42, 42, 29), gold.edge) +
    area(circle(42, 42, 27), round('#ffffff', water.light, mix(water.light, water.base, 0.7))) +
    lettering('?', { x: 42, y: 42, size: 48, colour: palette.rubyDark }) +
    line('M21,38A22,22 0 0 1 36,21', '#ffffff', 4.5, 'opacity="0.9"')
  );
});

/** A bone and a heart: the dog feels better. */
export const moodPoints = icon(() => {
  // The large-arc flag makes each arc take the long way round, which turns the short steps between
  // its ends into the four knobs of the bone.
  const bone = solid(
    'M22,52A11,11 0 1 1 34,40L68,40A11,11 0 1 1 80,52A11,11 0 1 1 68,64L34,64A11,11 0 1 1 22,52Z',
    { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: palette.wood },
    { edge: 3, depth: 5 },
  );
  return `<g transform="translate(0 16) rotate(-18 50 50)">${bone}</g>${moodHeart({ x: 52, y: 40, size: 66 })}`;
});
