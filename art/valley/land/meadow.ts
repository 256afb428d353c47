import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { frozen } from '../../kit/render';
import { colours, shaded, sunlit } from '../lib/colour';
import { flowers, tuft } from '../lib/plants';
import { drift } from './drift';

export interface Area {
  width: number;
  height: number;
}

const ground = {
  sun: mix(palette.leafLight, palette.goldLight, 0.3),
  light: mix(palette.leaf, palette.leafLight, 0.75),
  middle: mix(palette.leaf, palette.leafLight, 0.42),
  deep: mix(palette.leaf, palette.leafDark, 0.28),
};

/** The washes of colour below everything. They have no fine detail, so they are painted small and stretched. */
function washes({ width, height }: Area): string {
  const shrink = 4;
  const [w, h] = [width / shrink, height / shrink];
  const wash = (seed: number, frequency: number, colour: string, from: number, strength = 0.5) =>
    `<filter id="wash${seed}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feTurbulence type="fractalNoise" baseFrequency="${frequency} ${frequency * 1.7}" numOctaves="5" seed="${seed}"/><feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  9 0 0 0 ${-from * 9}" result="where"/><feFlood flood-color="${colour}" flood-opacity="${strength}"/><feComposite in2="where" operator="in"/></filter><rect width="${w}" height="${h}" filter="url(#wash${seed})"/>`;
  const body = [
    `<rect width="${w}" height="${h}" fill="${ground.middle}"/>`,
    wash(3, 0.006, ground.deep, 0.5, 0.42),
    wash(31, 0.012, ground.deep, 0.56, 0.34),
    wash(8, 0.008, ground.light, 0.46, 0.5),
    wash(5, 0.014, ground.sun, 0.54, 0.4),
    wash(15, 0.03, ground.sun, 0.6, 0.3),
    wash(12, 0.035, ground.deep, 0.58, 0.26),
  ].join('');
  return `<g transform="scale(${shrink})">${frozen({ width: w, height: h, body })}</g>`;
}

/**
 * Short upright strokes of the brush. They follow slow changes of tone, so that patches of long grass
 * and of sunlit lawn show edges made of grass and not of mist.
 */
function strokes({ width, height }: Area): string {
  const chance = random(9);
  const [tones, thick] = [drift(11, 130), drift(14, 330)];
  const colourRow = [
    shaded(ground.deep, 0.1),
    ground.deep,
    mix(ground.deep, ground.middle, 0.5),
    ground.light,
    mix(ground.light, ground.sun, 0.6),
    sunlit(ground.sun, 0.2),
  ];
  const paths = colourRow.map(() => '');
  for (let i = 0; i < (width * height) / 130; i += 1) {
    const [x, y] = [chance.between(0, width), chance.between(0, height)];
    if (chance.next() > thick(x, y) * 1.5 - 0.15) continue;
    const step = Math.floor((tones(x, y) * 1.5 - 0.25 + chance.between(-0.1, 0.1)) * paths.length);
    const [lean, tall, wide] = [chance.between(-3, 4), chance.between(6, 13), chance.between(2.4, 4.6)];
    const stroke = `M${x.toFixed(1)} ${y.toFixed(1)}q${(lean * 0.2).toFixed(1)} ${(-tall * 0.6).toFixed(1)} ${lean.toFixed(1)} ${(-tall).toFixed(1)}q${(wide - lean * 0.4).toFixed(1)} ${(tall * 0.5).toFixed(1)} ${(wide - lean).toFixed(1)} ${tall.toFixed(1)}z`;
    paths[Math.min(paths.length - 1, Math.max(0, step))] += stroke;
  }
  return paths.map((path, i) => `<path d="${path}" fill="${colourRow[i]}" opacity="0.34"/>`).join('');
}

/** Grass in clumps of three tones; it stands thick in some places and thin in others. */
function blades({ width, height }: Area): string {
  const chance = random(21);
  const thick = drift(4, 210);
  const paths = ['', '', ''];
  for (let i = 0; i < (width * height) / 560; i += 1) {
    const [x, y] = [chance.between(0, width), chance.between(0, height)];
    const growth = thick(x, y);
    if (chance.next() > growth * 1.25 - 0.12) continue;
    paths[chance.whole(0, 2)] += tuft(x, y, chance.between(4, 6) + growth * 5, chance, chance.whole(3, 5));
  }
  const tones = [shaded(ground.deep, 0.06), mix(ground.deep, ground.middle, 0.4), ground.sun];
  return paths.map((path, i) => `<path d="${path}" fill="${tones[i]}" opacity="${i === 2 ? 0.75 : 0.7}"/>`).join('');
}

/** Wild flowers grow in drifts of one kind. */
function wildFlowers({ width, height }: Area): string {
  const chance = random(77);
  const kinds = [colours.white, palette.gold, mix(palette.ruby, palette.cream, 0.45), mix(palette.night, palette.sky, 0.55), colours.white];
  const places = kinds.map(() => [] as { x: number; y: number }[]);
  for (let i = 0; i < (width * height) / 26000; i += 1) {
    const [x, y, reach] = [chance.between(0, width), chance.between(0, height), chance.between(10, 34)];
    const kind = chance.pick(places);
    for (let head = 0; head < reach / 2.6; head += 1) {
      const angle = chance.between(0, 6.28);
      const far = reach * Math.sqrt(chance.next());
      kind.push({ x: x + Math.cos(angle) * far, y: y + Math.sin(angle) * far * 0.6 });
    }
  }
  const leaves = places
    .flat()
    .map(({ x, y }) => tuft(x, y + 3.5, 6, chance, 3))
    .join('');
  return `<path d="${leaves}" fill="${ground.deep}" opacity="0.8"/>${kinds.map((colour, i) => flowers(places[i]!, 2.2, colour)).join('')}`;
}

export const meadow = (area: Area) => washes(area) + strokes(area) + blades(area) + wildFlowers(area);
