/*
 * Draws the goods as icons in a square of about 100 units, each built from flat shapes painted
 * from back to front. What comes later hides the ends and seams of what came before, so the order
 * of the joined strings is part of the drawing. Water, soup and food share one bowl, which takes
 * its content as a string and puts its front wall over it. Bone colours return in several goods,
 * and the collar is a function of its tone, so one drawing serves many colours.
 */
import { mix } from '../../kit/colour';
import { area, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { solid, type Tone, tones } from '../paint';
import { box, circle, oval, polygon } from '../shapes';
import { icon } from './icon';

/** What the dog's shop sells. */

const bone: Tone = { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: palette.wood };

/** A bowl with a paw on it; what is in it looks over its rim. */
const bowl = (content: string, tone: Tone = tones.teal) =>
  line(oval(50, 50, 45, 12), tone.edge, 6) +
  area(oval(50, 50, 45, 12), slant(tone.dark, tone.edge)) +
  content +
  solid('M4,52A46,12 0 0 0 96,52L88,84Q86,92 76,92H24Q14,92 12,84Z', tone, { edge: 3, depth: 6 }) +
  area(
    `${oval(50, 78, 7, 5.5)}${circle(41, 70, 2.8)}${circle(47, 66, 2.8)}${circle(54, 66, 2.8)}${circle(60, 70, 2.8)}`,
    palette.cream,
    'opacity="0.9"',
  );

/**
 * The surface is 5 units narrower at each side than the bowl's opening, which leaves a strip of
 * the dark inside visible around it.
 */
export const water = icon(() => bowl(area(oval(50, 51, 40, 9.5), slant('#ffffff', tones.water.light, tones.water.base)), tones.blue));
export const soup = icon(() => {
  const bits = [
    [28, 50, tones.clay.base],
    [44, 47, tones.leaf.light],
    [60, 53, tones.clay.light],
    [74, 49, tones.leaf.base],
    [50, 54, tones.sun.base],
  ] as const;
  // Each wisp swings 8 to the left and then to the right, and ends above its start. It begins at y
  // = 36 and is drawn before the bowl, whose back rim reaches up to 35 and so hides its foot.
  const steam = [34, 52, 70].map((x) => `M${x},36C${x - 8},28 ${x + 8},20 ${x},10`).join('');
  return (
    line(steam, '#ffffff', 4, 'opacity="0.75"') +
    bowl(
      area(oval(50, 51, 40, 9.5), slant(tones.sun.light, tones.gold.base)) +
        bits.map(([x, y, colour]) => area(circle(x, y, 4), colour)).join(''),
      tones.ruby,
    )
  );
});

export const food = icon(() => {
  // Centres the row on x = 50: four pieces stand at 34.25, 44.75, 55.25 and 65.75. Steps of 10.5
  // are less than a piece's width of 14, so they overlap, and every second one lies 2 lower to
  // look heaped.
  const row = (y: number, count: number) =>
    Array.from({ length: count }, (_, at) =>
      solid(circle(50 + (at - (count - 1) / 2) * 10.5, y + (at % 2) * 2, 7), tones.oak, { edge: 1.6, depth: 2 }),
    ).join('');
  // From back to front: the longer, lower rows are painted over the shorter ones behind them.
  const kibble = [row(33, 4), row(40, 6), row(48, 8)];
  return bowl(kibble.join(''));
});

export const can = icon(() => {
  const { stone, ruby } = tones;
  const body = 'M16,20V82A34,10 0 0 0 84,82V20Z';
  // The label runs from 0 to 100 and is cut to the body's sides at 16 and 84. The lid must follow
  // the body, whose top is a straight line that the oval covers.
  return (
    solid(body, { ...stone, light: '#ffffff' }, { edge: 3, depth: 6 }) +
    clipped(body, area('M0,32C30,42 70,42 100,32V74C70,84 30,84 0,74Z', slant(ruby.light, ruby.base, ruby.dark))) +
    solid('M35,58A7,7 0 1 1 42,51L58,51A7,7 0 1 1 65,58A7,7 0 1 1 58,65L42,65A7,7 0 1 1 35,58Z', bone, { edge: 1.6, depth: 2 }) +
    solid(oval(50, 20, 34, 10), { ...stone, light: '#ffffff' }, { edge: 3, depth: 3 }) +
    line(oval(50, 20, 25, 6.5), stone.dark, 2) +
    line('M50,20L62,12', stone.edge, 4.5) +
    line('M50,20L62,12', stone.light, 2.4)
  );
});

export const sandwich = icon(() => {
  // Only the first bend has a control point; each T mirrors the one before, so the edge goes down
  // and up in turn. The curve reaches half of wave, so 9 gives a swing of 4.5.
  const layer = (y: number, colour: string, edge: string, wave: number) => {
    const path = `M4,${y}Q16,${y + wave} 28,${y}T52,${y}T76,${y}T97,${y}V${y + 9}H4Z`;
    return line(path, edge, 4) + area(path, colour);
  };
  const crust = mix(palette.goldDark, palette.wood, 0.3);
  const bread: Tone = { light: palette.cream, base: mix(palette.goldLight, palette.paperEdge, 0.5), dark: palette.gold, edge: crust };
  // Stacked from the bottom up. The fillings are 9 high at steps of 8, so they overlap by 1 and no
  // gap shows between them, and the upper bread comes last.
  return (
    solid(box(4, 72, 92, 18, 8), bread, { edge: 3, depth: 4 }) +
    layer(66, tones.leaf.light, tones.leaf.edge, 9) +
    layer(58, tones.rosy.base, tones.rosy.edge, 2) +
    layer(50, tones.sun.base, tones.gold.edge, 7) +
    solid('M4,50C2,24 24,14 50,14S98,24 96,50Z', bread, { edge: 3, depth: 6 }) +
    area(
      [
        [30, 30],
        [48, 24],
        [66, 30],
        [56, 38],
        [38, 40],
        [76, 40],
      ]
        .map(([x, y]) => oval(x!, y!, 3, 2))
        .join(''),
      crust,
      'opacity="0.7"',
    )
  );
});

export const salami = icon(() => {
  const meat: Tone = {
    light: tones.ruby.light,
    base: mix(palette.ruby, palette.wood, 0.35),
    dark: palette.rubyDark,
    edge: tones.ruby.edge,
  };
  // The spots are offsets from the middle of the slice. The farthest reaches about 8.6 + 2.5 =
  // 11.1, well within the radius of 17.
  const slice = (x: number, y: number) =>
    solid(circle(x, y, 17), meat, { edge: 2.6, depth: 3 }) +
    area(
      [
        [-6, -5],
        [5, -7],
        [7, 5],
        [-4, 7],
        [0, 0],
      ]
        .map(([dx, dy]) => circle(x + dx!, y + dy!, 2.5))
        .join(''),
      palette.cream,
      'opacity="0.85"',
    );
  // The slices lie outside the turned group, so they stay level and cover the sausage. Their
  // middles are 28 apart at a radius of 17, so the second overlaps the first.
  return (
    `<g transform="rotate(-28 50 50)">${solid(box(10, 26, 78, 32, 16), meat, { edge: 3, depth: 7 })}${line('M30,28V56M48,28V56M66,28V56', palette.cream, 2.6, 'opacity="0.8"')}${solid('M86,36L98,30V54L86,48Z', bone, { edge: 2.4, depth: 2 })}</g>` +
    slice(40, 80) +
    slice(68, 82)
  );
});

export const chickenLeg = icon(() => {
  const roast: Tone = { light: palette.gold, base: mix(palette.goldDark, palette.wood, 0.25), dark: palette.wood, edge: tones.wood.edge };
  // Drawn upright and then turned as a whole. The bone comes first, because its shaft begins at y
  // = 58 and the meat, reaching down to 66, has to hide that end.
  return (
    `<g transform="rotate(38 50 50)">` +
    solid('M43,58H57V86C66,84 68,96 58,98C54,99 52,97 50,95C48,97 46,99 42,98C32,96 34,84 43,86Z', bone, { edge: 3, depth: 3 }) +
    solid('M50,-4C76,-4 84,22 78,42C74,56 62,66 50,66C38,66 26,56 22,42C16,22 24,-4 50,-4Z', roast, { edge: 3.2, depth: 9 }) +
    area(oval(38, 18, 7, 13), '#ffffff', 'opacity="0.35" transform="rotate(20 38 18)"') +
    '</g>'
  );
});

/** A collar with its buckle and a golden heart. */
export const collarOf = (tone: Tone) =>
  icon(() => {
    const heart = 'M50,96C40,88 36,84 36,78C36,73 40,71 43,71C46,71 49,73 50,76C51,73 54,71 57,71C60,71 64,73 64,78C64,84 60,88 50,96Z';
    // The strokes of 20 and 14 on one oval leave an edge of 3 on both sides. Buckle and heart
    // follow, so that they lie on the band, whose lowest part spans y = 60 to 80 while the heart
    // starts at 71.
    return (
      line(oval(50, 44, 42, 26), tone.edge, 20) +
      line(oval(50, 44, 42, 26), slant(tone.light, tone.base, tone.dark), 14) +
      line(oval(50, 42, 42, 26), tone.light, 2, 'stroke-dasharray="5 5" opacity="0.8"') +
      solid(box(12, 48, 18, 24, 4), tones.gold, { edge: 2.4, depth: 3 }) +
      area(box(17, 54, 8, 12, 2), tone.base) +
      solid(heart, tones.sun, { edge: 2.6, depth: 3 })
    );
  });

export const scarf = icon(() => {
  const { ruby } = tones;
  const cloth = polygon('6,30 94,30 50,94', 10);
  const dots = [
    [28, 42],
    [46, 40],
    [64, 42],
    [38, 56],
    [56, 56],
    [48, 72],
  ]
    .map(([x, y]) => circle(x!, y!, 4))
    .join('');
  // The band across the top comes last and hides where the two corners of the knot meet the cloth
  // at y = 30. The highest dot ends at 36, just where the band does.
  return (
    solid('M6,30L-2,14L20,22ZM94,30L102,14L80,22Z', ruby, { edge: 3, depth: 3 }) +
    solid(cloth, ruby, { edge: 3, depth: 7 }) +
    area(dots, palette.cream) +
    solid(box(4, 20, 92, 16, 8), ruby, { edge: 3, depth: 4 })
  );
});

/**
 * The bone is first moved so that its middle, 50,52, lies at zero; it therefore turns about
 * itself, and x and y say where that middle ends up.
 */
const oneBone = (turn: number, x: number, y: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) translate(-50 -52)">${solid('M18,52A11,11 0 1 1 30,40L70,40A11,11 0 1 1 82,52A11,11 0 1 1 70,64L30,64A11,11 0 1 1 18,52Z', bone, { edge: 3, depth: 5 })}</g>`;
export const bones = icon(() => oneBone(34, 50, 54) + oneBone(-30, 50, 50));

export const ball = icon(() => {
  const { sun, teal } = tones;
  const round = circle(50, 50, 46);
  // The stripes start and end outside the ball, so the clip gives them its round border. Strokes
  // of 12 and 7 leave an edge of 2.5 along each side.
  return (
    solid(round, teal, { edge: 3, depth: 9 }) +
    clipped(
      round,
      line('M-6,34C30,54 70,54 106,34M-6,78C30,58 70,58 106,78', sun.edge, 12) +
        line('M-6,34C30,54 70,54 106,34M-6,78C30,58 70,58 106,78', sun.base, 7),
    ) +
    area(oval(34, 24, 12, 7), '#ffffff', 'opacity="0.7" transform="rotate(-30 34 24)"')
  );
});

export const chewToy = icon(() => {
  const { ruby, blue, sun } = tones;
  // Three strokes on one path: the edge, the body 3 units narrower on each side, and a light mark
  // every 11.1 units for the twist.
  const rope = (from: string, tone: Tone) =>
    line(from, tone.edge, 19) +
    line(from, slant(tone.light, tone.base, tone.dark), 13) +
    line(from, tone.light, 6, 'stroke-dasharray="0.1 11" opacity="0.8"');
  // Both beads have their middles almost on the curve, so they look threaded on it; moving the
  // rope means moving them. The loose strands start at its two ends, 10,84 and 92,16.
  return (
    rope('M10,84C30,60 60,58 92,16', blue) +
    solid(circle(30, 66, 15), ruby, { edge: 3, depth: 5 }) +
    solid(circle(74, 36, 15), sun, { edge: 3, depth: 5 }) +
    line('M10,84L2,92M10,84L4,80M10,84L14,94M92,16L98,8M92,16L88,6M92,16L100,18', blue.edge, 5)
  );
});
