/*
 * Paints the grassland as SVG markup in layers: washes of colour, then the ground handed in,
 * strokes, crumbs, blades, long grass and flowers on top. `meadow` waits for the ground veil and
 * passes it in as that second layer. The layers share the slow changes of `drift` and the
 * questions `sunAt`, `isBare` and `isVerge`, which keep light, grass and paths in agreement. Each
 * scattering layer has a random source with its own seed, so adding or reordering draws changes
 * everything that layer places afterwards.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { frozen } from '../../kit/render';
import { colours, shaded, sunlit } from '../lib/colour';
import { flowers, tuft } from '../lib/plants';
import type { Point } from '../lib/projection';
import { trails } from './chart';
import { drift } from './drift';
import { groundVeil, isBare, isVerge, sunAt } from './terrain';

export interface Area {
  width: number;
  height: number;
}

/**
 * The tones shared by the layers, so that grass blends into the washes below it. Inside
 * `grassland` a parameter of the same name hides this record.
 */
const ground = {
  sun: mix(palette.leafLight, palette.goldLight, 0.3),
  light: mix(palette.leaf, palette.leafLight, 0.75),
  middle: mix(palette.leaf, palette.leafLight, 0.42),
  deep: mix(palette.leaf, palette.leafDark, 0.28),
};

/** The washes of colour below everything. They have no fine detail, so they are painted small and stretched. */
function washes({ width, height }: Area): string {
  // A valley of 6000 by 2000 is painted at 1500 by 500, a sixteenth of the area. Frequencies below
  // count in these small units, so 0.006 gives patches about 167 wide here and 667 on the map.
  const shrink = 4;
  const [w, h] = [width / shrink, height / shrink];
  // The matrix turns the red of the noise into opacity, 9 × (red - `from`): with `from` 0.5 it is
  // nothing up to 0.5 and full from about 0.61, so a higher `from` leaves smaller patches. The
  // seed also names the filter, so no two washes may share one.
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
    const sun = sunAt(x, y);
    // With `thick` at 0.5 and no slope to the light, the limit is 0.6; strong sun or strong shade
    // raises it, which thickens the grass on the swells.
    if (chance.next() > thick(x, y) * 1.5 - 0.15 + Math.abs(sun) * 0.7 || isBare(x, y)) continue;
    // An even tone of 0.5 without sun or jitter gives 0.5 × 6 = 3, the light tone; a `sun` of -0.5
    // gives 1.35, so step 1, a deeper one.
    const step = Math.floor((tones(x, y) * 1.5 - 0.25 + sun * 0.55 + chance.between(-0.1, 0.1)) * paths.length);
    const [lean, tall, wide] = [chance.between(-3, 4), chance.between(6, 13), chance.between(2.4, 4.6)];
    // The two curves go up to the tip and back down to the starting height, `wide` further right;
    // `z` closes the foot.
    const stroke = `M${x.toFixed(1)} ${y.toFixed(1)}q${(lean * 0.2).toFixed(1)} ${(-tall * 0.6).toFixed(1)} ${lean.toFixed(1)} ${(-tall).toFixed(1)}q${(wide - lean * 0.4).toFixed(1)} ${(tall * 0.5).toFixed(1)} ${(wide - lean).toFixed(1)} ${tall.toFixed(1)}z`;
    // Low or high tones can step past either end of the row, so the index is held between 0 and 5.
    // Collecting strokes by colour needs six paths instead of one element for each stroke.
    paths[Math.min(paths.length - 1, Math.max(0, step))] += stroke;
  }
  return paths.map((path, i) => `<path d="${path}" fill="${colourRow[i]}" fill-opacity="0.34"/>`).join('');
}

/** Grass in clumps of three tones; it stands thick in some places and thin in others. */
function blades({ width, height }: Area): string {
  const chance = random(21);
  const thick = drift(4, 210);
  const paths = ['', '', ''];
  for (let i = 0; i < (width * height) / 560; i += 1) {
    const [x, y] = [chance.between(0, width), chance.between(0, height)];
    const growth = thick(x, y);
    if (chance.next() > growth * 1.25 - 0.12 || isBare(x, y)) continue;
    paths[chance.whole(0, 2)] += tuft(x, y, chance.between(4, 6) + growth * 5, chance, chance.whole(3, 5));
  }
  const tones = [shaded(ground.deep, 0.06), mix(ground.deep, ground.middle, 0.4), ground.sun];
  return paths.map((path, i) => `<path d="${path}" fill="${tones[i]}" fill-opacity="${i === 2 ? 0.75 : 0.7}"/>`).join('');
}

/** Places on and close to the trodden paths, so many on each unit of their length. */
function besideTrails(chance: Random, density: number): Point[] {
  return trails.flatMap((trail) =>
    trail.slice(1).flatMap((to, i) => {
      const from = trail[i]!;
      // `Array.from` drops the fraction of the length: a stretch of 111.8 units at density 0.9
      // gives 100 places.
      return Array.from({ length: Math.hypot(to.x - from.x, to.y - from.y) * density }, () => {
        const share = chance.next();
        return {
          x: from.x + (to.x - from.x) * share + chance.between(-34, 34),
          y: from.y + (to.y - from.y) * share + chance.between(-30, 30),
        };
      });
    }),
  );
}

/** Crumbs of earth and small stones on the paths. */
function crumbs(): string {
  const chance = random(35);
  const tones = ['#8a6b45', '#f0deaf', palette.stone];
  const paths = tones.map(() => '');
  for (const { x, y } of besideTrails(chance, 0.9)) {
    // The scatter reaches up to 34 units sideways, so some places miss the path and are dropped.
    if (!isBare(x, y)) continue;
    const long = chance.between(2, 6);
    paths[chance.whole(0, 2)] +=
      `M${x.toFixed(1)} ${y.toFixed(1)}q${(long / 2).toFixed(1)} ${(-long * 0.4).toFixed(1)} ${long.toFixed(1)} 0q${(-long / 2).toFixed(1)} ${(long * 0.4).toFixed(1)} ${(-long).toFixed(1)} 0z`;
  }
  return paths.map((path, i) => `<path d="${path}" fill="${tones[i]}" fill-opacity="0.6"/>`).join('');
}

/** Long grass in belts on the shaded side of the swells and along the paths: dark at the root, light at the tips. */
function longGrass({ width, height }: Area): string {
  const chance = random(33);
  const tufts: { x: number; y: number; tall: number }[] = [];
  for (let i = 0; i < (width * height) / 90; i += 1) {
    const [x, y] = [chance.between(0, width), chance.between(0, height)];
    const shelter = Math.max(0, -sunAt(x, y));
    // Nothing grows here until the shelter passes 0.35; at 1 the limit is 0.455.
    if (chance.next() < (shelter - 0.35) * 0.7 && !isBare(x, y)) tufts.push({ x, y, tall: 6 + shelter * 8 });
  }
  for (const place of besideTrails(chance, 5)) if (isVerge(place.x, place.y)) tufts.push({ ...place, tall: chance.between(4, 9) });
  tufts.sort((one, other) => one.y - other.y);
  const layer = (drop: number, share: number) => tufts.map(({ x, y, tall }) => tuft(x, y + drop, tall * share, chance, 4)).join('');
  return `<path d="${layer(2, 1)}" fill="${shaded(ground.deep, 0.16)}" fill-opacity="0.5"/><path d="${layer(0, 0.95)}" fill="${ground.deep}" fill-opacity="0.8"/><path d="${layer(-1, 0.7)}" fill="${ground.light}" fill-opacity="0.55"/>`;
}

/** Wild flowers grow in drifts of one kind, thick in the middle, with a few strays of another. */
function wildFlowers({ width, height }: Area): string {
  const chance = random(77);
  // White stands twice, which gives it two of the five lists a drift can pick.
  const kinds = [colours.white, palette.gold, mix(palette.ruby, palette.cream, 0.45), mix(palette.night, palette.sky, 0.55), colours.white];
  const places = kinds.map(() => [] as { x: number; y: number }[]);
  for (let i = 0; i < (width * height) / 52000; i += 1) {
    const [x, y, reach] = [chance.between(0, width), chance.between(0, height), chance.between(16, 90)];
    const [kind, strays] = [chance.pick(places), chance.pick(places)];
    const lean = chance.between(-0.25, 0.45);
    for (let head = 0; head < reach * 0.7; head += 1) {
      const angle = chance.between(0, 6.28);
      // The power 0.8 crowds the heads towards the middle more than an even spread would: a draw
      // of 0.5 with reach 50 lands at about 29. The height is then pressed to 0.34, as ground seen
      // at a slant.
      const far = reach * chance.next() ** 0.8;
      const [dx, dy] = [Math.cos(angle) * far, Math.sin(angle) * far * 0.34];
      const place = { x: x + dx, y: y + dy + dx * lean };
      if (!isBare(place.x, place.y)) (chance.chance(0.12) ? strays : kind).push(place);
    }
  }
  const leaves = places
    .flat()
    .map(({ x, y }) => tuft(x, y + 3.5, 6, chance, 3))
    .join('');
  return `<path d="${leaves}" fill="${ground.deep}" fill-opacity="0.8"/>${kinds.map((colour, i) => flowers(places[i]!, 2.2, colour)).join('')}`;
}

/** Grass and flowers; `ground` lies under the blades. */
export const grassland = (area: Area, ground = '') =>
  washes(area) + ground + strokes(area) + crumbs() + blades(area) + longGrass(area) + wildFlowers(area);

/** The valley's own, with its swells and paths. */
export const meadow = async (area: Area) => grassland(area, await groundVeil());
