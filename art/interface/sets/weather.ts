/*
 * Draws the cloud, the fog, the raindrop and the green ghost as still pictures. Cloud and fog are
 * heaped up from many soft, half transparent shapes placed by chance, so they have no outline of
 * their own. The raindrop and the ghost's body are fixed paths that fit the sizes in the table.
 */
import { mix } from '../../kit/colour';
import { area, down, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { tones } from '../paint';
import { type Pictures, sized } from '../picture';
import { box, circle, oval } from '../shapes';

/** A cloud seen from above and a little from the side: bright heaps, a soft blue belly, no hard edge. */
function cloud(width: number, height: number): string {
  const chance = random(21);
  const heaps = Array.from({ length: 90 }, () => {
    const out = chance.between(-1, 1);
    // Rise is 1 in the middle of the cloud and 0 at both ends, and it governs height and size
    // alike. At 600 by 340 a heap in the middle has a size of 40 to 80 and lies up to 102 units
    // above the base line at y 204; at the ends it has 17 to 34 and stays on that line.
    const rise = 1 - out * out;
    return {
      x: width / 2 + out * width * 0.35,
      y: height * 0.6 - rise * chance.between(0, 0.3) * height,
      size: chance.between(0.5, 1) * (34 + 46 * rise),
    };
  }).toSorted((one, other) => one.y - other.y);
  // Each layer paints the same heaps again, shifted and scaled, so the layers fit one another. The
  // heaps are sorted by y, which lets the lower ones overlap those behind.
  const heap = (colour: string, dx: number, dy: number, grow: number, strength: number) =>
    heaps.map(({ x, y, size }) => area(circle(x + dx, y + dy, size * grow), fading(colour, 0.05, strength))).join('');
  // The blue layer is pushed down and to the right, the white one up and to the left, as if light
  // came from the upper left.
  return (
    heap(mix(palette.sky, tones.violet.base, 0.12), 6, 18, 1.1, 0.3) +
    heap(mix(palette.sky, '#ffffff', 0.7), 0, 2, 1.05, 0.45) +
    heap('#ffffff', -8, -12, 0.85, 0.6)
  );
}

/** Mist over the whole screen, thicker in some places than in others. */
function mist(width: number, height: number): string {
  const chance = random(4);
  const veil = mix(palette.sky, palette.cream, 0.6);
  // The banks are far wider than high, with radii of 160 to 340 by 40 to 90, and about 16 of the
  // 26 come out white.
  const banks = Array.from({ length: 26 }, () =>
    area(
      oval(chance.between(0, width), chance.between(0, height), chance.between(160, 340), chance.between(40, 90)),
      fading(chance.chance(0.6) ? '#ffffff' : mix(veil, palette.stone, 0.3), 0.1, 0.35),
    ),
  );
  return area(box(0, 0, width, height), veil, 'opacity="0.6"') + banks.join('');
}

/** A ghost that would rather play than haunt. */
function ghost(width: number, height: number): string {
  const { light, base, dark, edge } = tones.leaf;
  const pale = mix(light, '#ffffff', 0.55);
  const sheet =
    'M45,10C68,10 79,28 79,50C79,66 84,76 86,92C82,99 77,97 73,92C70,102 62,105 56,97C52,108 42,109 38,99C31,106 23,102 21,93C15,98 7,97 6,89C11,76 11,66 11,50C11,28 22,10 45,10Z';
  // The arm is drawn around the origin, so it turns about its own middle before it is moved into
  // place. With -28 on the left and 28 on the right both outer ends hang down.
  const arm = (x: number, turn: number) =>
    `<g transform="translate(${x} 66) rotate(${turn})">${area(oval(0, 0, 12, 7), down(pale, mix(light, base, 0.3)))}${line(oval(0, 0, 12, 7), dark, 1.4, 'opacity="0.45"')}</g>`;
  // The opacity of 0.86 belongs to the whole group, so the sheet does not shine through the arms
  // or the face. The glow stays outside the group and is the one part that follows width and
  // height.
  return (
    area(oval(width / 2, height / 2, width * 0.5, height * 0.5), fading(light, 0.2, 0.45)) +
    `<g opacity="0.86">${line(sheet, dark, 3, 'opacity="0.5"')}${area(sheet, down(pale, mix(pale, light, 0.5), base))}` +
    area('M30,20C20,30 18,44 19,58C26,50 26,34 36,20Z', '#ffffff', 'opacity="0.75"') +
    arm(15, -28) +
    arm(75, 28) +
    area(`${oval(35, 44, 6, 8.5)}${oval(57, 44, 6, 8.5)}`, edge) +
    area(`${circle(33, 40, 2.4)}${circle(55, 40, 2.4)}`, '#ffffff') +
    area('M37,59Q46,64 55,59Q54,73 46,73Q38,73 37,59Z', edge) +
    area(oval(46, 70, 4.6, 2.6), tones.rosy.base) +
    area(`${oval(26, 56, 5, 3)}${oval(66, 56, 5, 3)}`, tones.rosy.base, 'opacity="0.5"') +
    '</g>'
  );
}

/** What falls from the sky over the valley, and what drifts there. */
export const weather: Pictures = {
  cloud1: sized(600, 340, cloud),
  fog: sized(1280, 640, mist),
  raindrop: sized(
    64,
    64,
    () =>
      area('M32,4C38,22 50,32 50,44A18,18 0 0 1 14,44C14,32 26,22 32,4Z', down('#ffffff', '#e8f1f6')) + area(oval(25, 44, 4, 8), '#ffffff'),
  ),
  ghost_green: sized(90, 120, ghost),
};
