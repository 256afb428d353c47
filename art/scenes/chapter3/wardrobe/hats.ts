/*
 * Draws the things that stand on the shelves, plus masks and a stage swan, as SVG strings around a
 * local origin. A wig is hair laid over a shared wooden head, so the hair shapes fit that head's
 * measures and leave its face open. Apart from onShelf, nothing here knows of the room: onShelf
 * alone takes a finished drawing, finds its place by the wall and scales it to suit the distance.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { box, dab, fill, line, oval, pen, placed, scaled, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, solid } from '../../lib/shading';
import { byTheWall, sizeAt } from './view';

/** Wigs on wooden heads, and what else lives on the hat shelf: each stands on (0, 0) and is about 50 high. */
const head = (tone = '#d8b48a') =>
  solid(fill('M-9 0H9L7 -5H-7Z', palette.woodDark) + blend('M-5 -4H5L6 -13H-6Z', lighter(tone, 0.1), darker(tone, 0.2), 'right')) +
  solid(
    blend('M-11 -30C-11 -42 11 -42 11 -30C12 -20 7 -10 0 -10C-7 -10 -12 -20 -11 -30Z', lighter(tone, 0.25), darker(tone, 0.18), 'right'),
  ) +
  line('M-6 -27q2.500 -2 5 0M1.500 -27q2.500 -2 5 0M0 -25l-1 5h2M-3 -15.500q3 1.500 6 0', darker(tone, 0.45), 1.1, 0.85);

/**
 * The callback gets a share between 0 and 1 and returns one hair. It is run twice: dark hairs at
 * the middle of each step, light ones 0.3 of a step earlier, so each dark hair has a gleam beside
 * it. With 7 hairs the first pair lies at about 0.071 and 0.029.
 */
const strands = (count: number, one: (share: number) => string, colour: string) =>
  line(
    times(count, (index) => one((index + 0.5) / count)),
    darker(colour, 0.4),
    1.1,
    0.55,
  ) +
  line(
    times(count, (index) => one((index + 0.2) / count)),
    lighter(colour, 0.5),
    0.8,
    0.5,
  );

/**
 * The keys are also the kinds that wig accepts, so a new entry here can be asked for at once. An
 * entry draws hair only, around a head whose crown is near y -39 and whose sides are at 11.
 */
const wigs = {
  /** As tall as a cake, and powdered like one. */
  tower: (colour: string) => {
    const hair = 'M-13 -27C-18 -40 -16 -62 0 -64C16 -62 18 -40 13 -27C10 -35 -10 -35 -13 -27Z';
    const curls = (side: number) =>
      [0, 1, 2]
        .map(
          (at) =>
            solid(fill(oval(side * 14, -29 + at * 6.5, 9, 6.4), colour)) +
            line(pen`M${side * 14 - 2} ${-29 + at * 6.5}q2 -2 4 0`, darker(colour, 0.4), 1),
        )
        .join('');
    return (
      solid(blend(hair, lighter(colour, 0.3), darker(colour, 0.2), 'right')) +
      strands(7, (share) => pen`M${-10 + share * 20} -33Q${-14 + share * 28} -48 ${-6 + share * 12} -62`, colour) +
      curls(-1) +
      curls(1)
    );
  },
  braids: (colour: string) => {
    // Every second knot sits 1 further out and takes the other tone, which gives the zigzag of a
    // plait. The seven knots run from y -26 to 10, and the ribbon closes them at 17.
    const plait = (side: number) =>
      times(7, (at) => solid(fill(oval(side * (14 + (at % 2)), -26 + at * 6, 8, 7.4), at % 2 ? colour : lighter(colour, 0.14)))) +
      solid(fill(oval(side * 14, 17, 8, 4), palette.ruby));
    return (
      plait(-1) +
      plait(1) +
      solid(
        blend(
          'M-13 -24C-17 -46 17 -46 13 -24C10 -34 4 -37 0 -38C-4 -37 -10 -34 -13 -24Z',
          lighter(colour, 0.25),
          darker(colour, 0.2),
          'right',
        ),
      ) +
      strands(6, (share) => pen`M0 -42Q${-16 + share * 32} -40 ${-12 + share * 24} -28`, colour)
    );
  },
  curls: (colour: string) => {
    const chance = random(5);
    return times(34, () => {
      // Angles run from half a radian below the left side, over the top, to half a radian below
      // the right, so no curl is centred under the face. Each curl takes its numbers in a fixed
      // order: angle, reach, light or dark, strength.
      const [turn, reach] = [chance.between(-Math.PI - 0.5, 0.5), chance.between(10, 18)];
      const [x, y] = [Math.cos(turn) * reach, -29 + Math.sin(turn) * reach * 0.95];
      const tone = mix(colour, chance.chance(0.5) ? '#ffffff' : '#2a1030', chance.between(0, 0.2));
      return fill(oval(x, y, 8.5), tone) + line(pen`M${x - 2.5} ${y}a2.500 2.500 0 1 1 3 2.500`, darker(tone, 0.4), 1, 0.8);
    });
  },
  judge: (colour: string) => {
    // The rolls move out by 0.9 at each step, from 12 to 16.5, so the wig widens towards the
    // shoulders.
    const rolls = (side: number) =>
      times(6, (at) => solid(fill(oval(side * (12 + at * 0.9), -30 + at * 6, 13, 6.6), at % 2 ? colour : darker(colour, 0.06))));
    return (
      rolls(-1) +
      rolls(1) +
      solid(blend('M-14 -28C-16 -48 16 -48 14 -28C8 -36 -8 -36 -14 -28Z', lighter(colour, 0.3), darker(colour, 0.12), 'right')) +
      line('M0 -43V-34', darker(colour, 0.35), 1.4)
    );
  },
} as const;

const hatbox = (colour: string, width = 46, height = 30) => {
  const body = pen`M${-width / 2} 0V${-height}H${width / 2}V0Q0 5 ${-width / 2} 0Z`;
  // Rounding up makes the stripes reach across any width: 46 / 8 gives 6, starting at -23 and
  // ending with one from 17 to 21. They are 6 longer than the box is high, to cover its curved
  // bottom, and the clip trims the rest.
  const stripes = times(Math.ceil(width / 8), (index) => box({ x: -width / 2 + index * 8, y: -height, width: 4, height: height + 6 }));
  // The lid stands out 2 on each side and reaches 6 down over the body, which hides the body's
  // straight upper edge.
  return (
    solid(blend(body, lighter(colour, 0.2), darker(colour, 0.25), 'right') + clipped(body, fill(stripes, lighter(colour, 0.5), 0.6))) +
    solid(
      blend(
        pen`M${-width / 2 - 2} ${-height + 6}V${-height - 4}Q0 ${-height - 9} ${width / 2 + 2} ${-height - 4}V${-height + 6}Q0 ${-height + 11} ${-width / 2 - 2} ${-height + 6}Z`,
        lighter(colour, 0.35),
        colour,
      ),
    ) +
    line(pen`M0 ${-height - 6}q-9 -9 -12 -2q3 5 12 2q9 -9 12 -2q-3 5 -12 2`, palette.gold, 2)
  );
};

const admiral = (colour = '#34305c') =>
  solid(blend('M-34 -2Q-20 -34 0 -33Q20 -34 34 -2Q0 -14 -34 -2Z', lighter(colour, 0.25), darker(colour, 0.2))) +
  line('M-32 -4Q-20 -32 0 -31Q20 -32 32 -4', palette.gold, 3) +
  solid(fill(oval(8, -19, 12), palette.ruby) + fill(oval(8, -19, 6), palette.goldLight)) +
  solid(
    fill(
      times(5, (index) => dab(-4 + index * 4, -36, 17, -1.9 + index * 0.18, 0.2)),
      '#fffaf0',
    ),
  );

/**
 * These stars rely on an exact remainder: 1.571 % 1.571 is 0, so the upright and level dabs get 7
 * and the slanting ones 4.
 */
const pointed = (colour = '#3f6fa8') =>
  solid(blend('M-17 0L2 -58L19 0Q0 7 -17 0Z', lighter(colour, 0.25), darker(colour, 0.25), 'right')) +
  fill(
    [
      [-5, -12],
      [6, -24],
      [0, -38],
      [9, -8],
    ]
      .map(([x, y]) => [0, 0.785, 1.571, 2.356].map((turn) => dab(x!, y!, turn % 1.571 ? 4 : 7, turn, 0.18)).join(''))
      .join(''),
    palette.goldLight,
  ) +
  solid(fill(oval(2, -58, 7), palette.gold));

/** Puts something on a shelf along the wall. */
export const onShelf = (drawing: string, along: number, up: number, size = 1, before = 14) => {
  // The same distance from the wall goes into the place and into the size. If only one of them
  // changed, the thing would be too large or too small for where it stands.
  const [x, y] = byTheWall(along, up, before);
  return scaled(drawing, x, y, sizeAt(along, before) * size);
};

/**
 * The head must come first, as the hair is painted over its crown.
 */
export const wig = (kind: keyof typeof wigs, colour: string) => head() + wigs[kind](colour);
export const hats = { hatbox, admiral, pointed };

/** A face of plaster with ribbons, that laughs or weeps; 50 wide around (0, 0). */
export function mask(laughs: boolean): string {
  const plaster = '#f6ead6';
  const face = 'M-22 -26Q0 -36 22 -26C26 4 16 26 0 32C-16 26 -26 4 -22 -26Z';
  const turn = laughs ? 1 : -1;
  // The sign turns both curves of an eye over. Laughing puts their control points at y -18 and
  // -11, an arch; weeping puts them at 0 and -7, a drooping eye.
  const eyes = [-10, 10]
    .map((x) => pen`M${x - 6} ${-9}Q${x} ${-9 - turn * 9} ${x + 6} ${-9}Q${x} ${-9 - turn * 2} ${x - 6} ${-9}Z`)
    .join('');
  // T mirrors the curve before it, so only one half of each mouth is written out and the two
  // corners match.
  const mouth = laughs ? 'M-13 6Q0 12 13 6Q10 24 0 24T-13 6Z' : 'M-12 21Q-8 8 0 8T12 21Q0 13 -12 21Z';
  return (
    line('M-22 -20C-34 -10 -24 8 -34 26M22 -20C34 -10 24 8 34 26', laughs ? palette.ruby : '#4f7fc0', 4) +
    solid(blend(face, '#ffffff', darker(plaster, 0.14))) +
    fill(eyes + mouth, '#3a2850') +
    line('M-17 -17q6 -6 13 -2M17 -17q-6 -6 -13 -2M0 -8l-3 9h5', darker(plaster, 0.35), 1.8) +
    fill(oval(-14, 3, 8, 6) + oval(14, 3, 8, 6), palette.ruby, 0.25)
  );
}

/** A pair of shoes side by side: boots to the knee, or slippers with a buckle. */
export function pair(colour: string, boots = false): string {
  const shoe = boots
    ? solid(blend('M-9 0V-34H4V-11Q16 -9 17 0Z', lighter(colour, 0.3), darker(colour, 0.25), 'right')) +
      line('M-9 -30H4', palette.gold, 2.6)
    : solid(
        blend('M-10 0V-13Q-4 -9 3 -12Q18 -8 18 0Z', lighter(colour, 0.3), darker(colour, 0.2), 'right') +
          fill('M-10 0V-3H-5V0Z', darker(colour, 0.4)),
      ) + solid(fill(box({ x: 0, y: -13, width: 7, height: 6 }), palette.gold));
  // The farther shoe is drawn first, 3 higher, so that the nearer one overlaps it.
  return placed(shoe, 9, -3) + placed(shoe, -8, 0);
}

/** The swan that draws a knight onto the stage: stuffed, patched, and on wheels. It is 170 wide, its wheels at y = 0. */
export function swan(): string {
  const chance = random(8);
  const white = '#fbf4ea';
  const body = 'M-62 -30C-70 -66 -34 -78 -6 -70C20 -88 62 -96 84 -84C78 -66 70 -40 44 -24C10 -10 -44 -10 -62 -30Z';
  const neck = 'M-50 -44C-74 -70 -64 -96 -52 -108C-42 -120 -50 -132 -60 -126';
  // Twelve feathers to a row; 46 of them fill three rows and leave 10 in the fourth. Each row
  // starts 3 further left, has shorter feathers, and climbs by 1.1 per column along the slope of
  // the back. Index 14 is row 1, column 2: x is -3, y is -56.2 and the length 17.5, before the
  // random tilt.
  const feathers = times(46, (index) => {
    const [row, column] = [Math.floor(index / 12), index % 12];
    return dab(-16 + column * 8 - row * 3, -66 + row * 12 + column * -1.1, 19 - row * 1.5, -0.42 + chance.between(-0.1, 0.1), 0.2);
  });
  // A wheel 19 wide around y -9 touches the ground at about 0, so the swan can be placed by its
  // wheels.
  const wheel = (x: number) =>
    solid(fill(oval(x, -9, 19), palette.ruby) + fill(oval(x, -9, 12), palette.goldLight) + fill(oval(x, -9, 5), palette.woodDark));
  // The neck is a single stroke 19 thick, and the body comes after it to cover its blunt lower
  // end. White feathers go over the grey ones and leave these as shadows. The patch is painted
  // before its stitches, and the crown is tilted to sit on the head.
  return (
    solid(fill('M-58 -22H56V-13H-58Z', palette.woodLight)) +
    wheel(-42) +
    wheel(40) +
    solid(line(neck, white, 19)) +
    solid(blend('M-66 -140C-50 -146 -40 -134 -46 -122C-52 -114 -66 -114 -70 -124Q-72 -134 -66 -140Z', white, darker(white, 0.1))) +
    fill('M-68 -134L-88 -124L-86 -119L-66 -120Z', '#ee8a3a') +
    fill('M-70 -134L-64 -134L-66 -127Z', '#3a2a40') +
    fill(oval(-55, -132, 4.4), '#3a2a40') +
    solid(blend(body, '#ffffff', darker(white, 0.2))) +
    fill(feathers, darker(white, 0.22), 0.5) +
    fill(
      times(30, (index) => dab(-20 + (index % 10) * 9, -64 + Math.floor(index / 10) * 14 - (index % 10), 15, -0.44, 0.14)),
      '#ffffff',
      0.9,
    ) +
    line('M-30 -26C0 -30 40 -40 70 -68', darker(white, 0.3), 1.8, 0.6) +
    solid(fill('M-40 -40l16 -4l3 14l-16 4Z', '#b6c8e8')) +
    line('M-41 -38l3 -1M-38 -28l3 -1M-25 -42l2 4M-22 -33l2 4M-34 -41l1 3M-31 -27l1 3', '#5a4a7a', 1.4) +
    solid(placed(fill('M-12 0L-15 -15L-7 -8L0 -18L7 -8L15 -15L12 0Z', palette.gold), -58, -138, -12)) +
    line('M-52 -74Q-40 -64 -44 -52', palette.gold, 3.4)
  );
}
