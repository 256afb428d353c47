import { mix } from '../kit/colour';
import { area, fading } from '../kit/paint';
import { palette } from '../kit/palette';
import type { Area } from '../scenes/lib/brush';
import { curtain } from './cards';
import { leaf } from './flowers';
import { goldLine } from './materials';
import { lifted, solid, type Tone, tones } from './paint';
import { sunnyValley } from './paintings/sunnyValley';
import { box, circle, oval } from './shapes';

/** A small cinema of the old days, seen from its back row. */
export function cinema({ x, y, width, height }: Area): string {
  const red: Tone = { ...tones.ruby, base: tones.ruby.dark };
  const screen = { x: x + width * 0.3, y: y + height * 0.12, width: width * 0.4, height: height * 0.52 };
  // Every seat stands whole inside the picture.
  const row = (at: number) => {
    const size = height * (0.2 + at * 0.06);
    const top = y + height * (0.64 + at * 0.12);
    const count = Math.floor((width - 4) / size) - (at % 2);
    const left = x + (width - count * size) / 2;
    return Array.from({ length: count }, (_, seat) =>
      solid(box(left + seat * size + 2, top, size - 4, y + height - top - 2, size * 0.3), red, { edge: 1.4, depth: 3 }),
    ).join('');
  };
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
    const angle = (at / 5) * Math.PI * 2 - Math.PI / 2 + turn;
    return circle(x + Math.cos(angle) * radius * 0.56, y + Math.sin(angle) * radius * 0.56, radius * 0.21);
  }).join('');
  return (
    lifted(solid(circle(x, y, radius), tone, { edge: 3, depth: 7 })) + area(holes, tone.edge) + area(circle(x, y, radius * 0.13), tone.edge)
  );
}

/** A film reel between two twigs of laurel. */
export function filmBadge(width: number, height: number): string {
  const [x, y, radius] = [width / 2, height / 2, height * 0.37];
  const laurel = (side: 1 | -1) =>
    Array.from({ length: 8 }, (_, at) => {
      const angle = 1.25 - at * 0.3;
      const [leafX, leafY] = [x + side * Math.cos(angle) * radius * 1.22, y + Math.sin(angle) * radius * 1.22];
      const out = side === 1 ? angle - 1.1 : Math.PI - angle + 1.1;
      return leaf(leafX, leafY, radius * 0.5, out, tones.gold) + leaf(leafX, leafY, radius * 0.42, out + side * 0.75, tones.gold);
    }).join('');
  return lifted(laurel(-1) + laurel(1)) + reel(x, y, radius);
}
