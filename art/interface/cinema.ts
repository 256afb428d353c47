/*
 * Builds SVG strings for a cinema hall, a reel, a projector and a badge. Each drawing is a chain
 * of layers in which a later string covers an earlier one, so the order of the sum is the order of
 * depth. The hall works in fractions of its area, the projector in fixed coordinates, and the
 * badge scales with its height. The projector and the badge both use the reel drawing, and nothing
 * is kept between calls.
 */
import { mix } from '../kit/colour';
import { area, fading, line, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import type { Area } from '../scenes/lib/brush';
import { curtain } from './cards';
import { leaf } from './flowers';
import { goldLine, planks } from './materials';
import { lifted, solid, type Tone, tones, volume } from './paint';
import { sunnyValley } from './paintings/sunnyValley';
import { box, circle, oval } from './shapes';

/** A small cinema of the old days, seen from its back row. */
export function cinema({ x, y, width, height }: Area): string {
  // With its base set to the dark shade, this gives the seats a deeper red than the drapes, which
  // take the plain ruby tone.
  const red: Tone = { ...tones.ruby, base: tones.ruby.dark };
  // Spans 0.3 to 0.7 of the width, while the drapes end at 0.28 and begin again at 0.72. Its
  // bottom, at 0.12 + 0.52 = 0.64 of the height, is where the first row of seats begins.
  const screen = { x: x + width * 0.3, y: y + height * 0.12, width: width * 0.4, height: height * 0.52 };
  // Every seat stands whole inside the picture.
  const row = (at: number) => {
    const size = height * (0.2 + at * 0.06);
    const top = y + height * (0.64 + at * 0.12);
    // The 4 pixels held back leave at least 2 free at either end, and the odd row gives up one
    // seat. In a picture of 300 x 150 the sizes are 30, 39 and 48, which gives 9, 7 - 1 = 6 and 6
    // seats.
    const count = Math.floor((width - 4) / size) - (at % 2);
    const left = x + (width - count * size) / 2;
    return Array.from({ length: count }, (_, seat) =>
      solid(box(left + seat * size + 2, top, size - 4, y + height - top - 2, size * 0.3), red, { edge: 1.4, depth: 3 }),
    ).join('');
  };
  // A curtain is drawn from 0, 0 and takes no position, so the group moves it into place.
  const drape = (left: number, wide: number) => `<g transform="translate(${left} ${y})">${curtain(wide, height * 0.74, tones.ruby, 5)}</g>`;
  return (
    area(box(x, y, width, height), mix(palette.night, palette.rubyDark, 0.4)) +
    drape(x, width * 0.28) +
    drape(x + width * 0.72, width * 0.28) +
    area(oval(x + width / 2, y + height * 0.4, width * 0.36, height * 0.56), fading('#fff3cf', 0.2, 0.7)) +
    sunnyValley(screen) +
    goldLine(box(screen.x, screen.y, screen.width, screen.height, 3), 3) +
    [0, 1, 2].map(row).join('')
  );
}

/** A film reel from the side. */
export function reel(x: number, y: number, radius: number, turn = 0, tone: Tone = tones.gold): string {
  const holes = Array.from({ length: 5 }, (_, at) => {
    // The quarter turn back puts the first hole at the top, since y grows downwards. The turn is
    // in radians.
    const angle = (at / 5) * Math.PI * 2 - Math.PI / 2 + turn;
    // Holes reach from 0.56 - 0.21 = 0.35 to 0.77 of the radius, clear of both the hub at 0.13 and
    // the rim.
    return circle(x + Math.cos(angle) * radius * 0.56, y + Math.sin(angle) * radius * 0.56, radius * 0.21);
  }).join('');
  return (
    lifted(solid(circle(x, y, radius), tone, { edge: 3, depth: 7 })) + area(holes, tone.edge) + area(circle(x, y, radius * 0.13), tone.edge)
  );
}

/** The projector of the hall on its stand: its lens lies at 200, 300, and the reel that turns hangs at 270, 140. */
export function projector(): string {
  const { stone, gold, oak, sun } = tones;
  const iron: Tone = { light: palette.teal, base: mix(palette.tealDark, palette.night, 0.25), dark: tones.teal.edge, edge: palette.night };
  // Three strokes share one path: the first, 24 wide, shows 3.5 on either side of the second as an
  // outline.
  const arm = (path: string) =>
    line(path, iron.edge, 24) + line(path, slant(iron.light, iron.base), 17) + line(path, iron.light, 3, 'opacity="0.6"');
  const screws = (...places: readonly (readonly [x: number, y: number])[]) =>
    places.map(([x, y]) => solid(circle(x, y, 5), gold, { edge: 1.6, depth: 1.5 })).join('');
  const vents = [0, 1, 2, 3, 4].map((at) => box(64, 262 + at * 13, 42, 6, 3)).join('');
  const stand =
    planks('M136,410H196L206,600H126Z', 'down', oak, 3) +
    volume('M136,410H196L206,600H126Z', oak.light, oak.edge, 12, 0.8) +
    solid(box(92, 596, 148, 60, 10), tones.wood, { edge: 3, depth: 6 }) +
    solid(box(44, 392, 246, 22, 8), tones.wood, { edge: 3, depth: 5 });
  // Arms and film come before the housing that hides their inner ends. The film's lower end at
  // 184, 452 lies 55 from the middle of the lower reel, whose radius is 62, so that reel must
  // follow it. The upper arm ends bare at 270, 140.
  return lifted(
    stand +
      arm('M150,250Q180,168 270,140') +
      arm('M150,350Q196,372 236,470') +
      line('M206,184Q184,226 184,262M184,338Q190,396 184,452', palette.night, 5) +
      solid(box(50, 232, 76, 132, 16), iron, { edge: 3.5, depth: 8 }) +
      solid('M58,232Q64,206 78,206H100Q114,206 118,232Z', iron, { edge: 3, depth: 5 }) +
      area(vents, sun.light) +
      line(vents, iron.edge, 2) +
      solid(box(112, 240, 78, 152, 12), iron, { edge: 3.5, depth: 8 }) +
      goldLine(box(122, 252, 58, 128, 7), 2.4) +
      solid(circle(151, 352, 15), stone, { edge: 2.4, depth: 3 }) +
      screws([132, 262], [170, 262], [132, 370], [170, 370]) +
      solid(box(132, 280, 50, 40, 6), stone, { edge: 2.4, depth: 4 }) +
      solid(box(180, 284, 18, 32, 3), gold, { edge: 2.6, depth: 5 }) +
      solid(box(196, 277, 24, 46, 5), gold, { edge: 2.8, depth: 6 }) +
      area(oval(220, 300, 5, 19), '#fff6d0') +
      reel(236, 470, 62, 0.4, stone),
    6,
  );
}

/** A film reel between two twigs of laurel. */
export function filmBadge(width: number, height: number): string {
  const [x, y, radius] = [width / 2, height / 2 - 3, height * 0.35];
  const laurel = (side: 1 | -1) =>
    Array.from({ length: 7 }, (_, at) => {
      const angle = 1.1 - at * 0.3;
      const [leafX, leafY] = [x + side * Math.cos(angle) * radius * 1.22, y + Math.sin(angle) * radius * 1.22];
      // The left twig mirrors the right, so a direction d becomes pi - d. For the third leaf the
      // angle is 0.5, which gives -0.6 on the right and pi + 0.6 on the left.
      const out = side === 1 ? angle - 1.1 : Math.PI - angle + 1.1;
      return leaf(leafX, leafY, radius * 0.5, out, tones.gold) + leaf(leafX, leafY, radius * 0.42, out + side * 0.75, tones.gold);
    }).join('');
  return lifted(laurel(-1) + laurel(1)) + reel(x, y, radius);
}
