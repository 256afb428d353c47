/*
 * Composes an evening landscape as SVG markup by joining layers in painting order, so a later
 * string covers an earlier one. `dusk` supplies the layers as separate functions: distance,
 * meadows, foreground flowers and a light layer. Both exported paintings pass the joined layers
 * and the light to `lit`; they differ only in the figures, which stand between meadows and
 * flowers. The lake, clouds and ridges share the waterline `shore`, and the glow, the glitter and
 * the light share the position in `sun`.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { orvia } from '../../people/cast/orvia';
import { drawDog } from '../../people/dog';
import { drawHorse, horses } from '../../people/horse';
import { filters } from '../../people/paint';
import { drawPerson } from '../../people/puppet';
import { blob, box, dab, fill, oval, pen, placed, times } from '../../scenes/lib/brush';
import { cast } from '../../scenes/lib/light';
import { sky } from '../../scenes/lib/outdoor';
import { flowerBed, foliage, grass, greens, meadowFlowers, tree } from '../../scenes/lib/plants';
import { blend, blurred, softShadow } from '../../scenes/lib/shading';
import { house } from './house';
import { lit, shine } from './lit';
import type { Painting } from './painting';

/** The title painting: the valley when the sun goes down, Orvia's house with its lamps lit, she and her dog in front of it. */

const size = { x: 0, y: 0, width: 1280, height: 640 };
const evening = ['#4f3a72', '#a25f8c', '#ee9577', '#ffd28a'];
/**
 * The waterline: the sky ends here, the ridges close just below it and the lake begins at it. The
 * strip of foliage, the sun and the meadows have their own fixed heights and don't follow a
 * change.
 */
const shore = 372;

/** Sunlight on water: short strokes that lie closer and glow more in the sun's own column. */
function lake(sunX: number): string {
  // Strokes and glitter draw from this one generator in turn, so changing the number or order of
  // draws for the strokes also moves the glitter.
  const chance = random(11);
  const water = { x: 0, y: shore, width: size.width, height: 130 };
  const strokes = times(520, () => {
    // The root pushes strokes toward the viewer: a draw of 0.25 becomes 0.5, which puts the stroke
    // at 372 + 65 = 437 with a size of 10 + 22 = 32.
    const near = Math.sqrt(chance.next());
    return dab(chance.between(0, size.width), shore + near * 130, 10 + near * 44, 0, 0.05);
  });
  const glitter = times(260, () => {
    const near = Math.sqrt(chance.next());
    // Multiplying two draws crowds the glitter around `sunX`. The reach widens toward the viewer,
    // from at most 60 at the far shore to 210 at the near edge.
    return dab(sunX + chance.between(-1, 1) * chance.between(20, 60 + near * 150), shore + near * 126, 8 + near * 40, 0, 0.07);
  });
  return blend(box(water), '#f6ae86', '#5c4a86') + fill(strokes, '#8d6a9c', 0.5) + fill(glitter, '#ffe2a6', 0.9);
}

/** Thin clouds that the low sun lights from below. */
function clouds(): string {
  const chance = random(23);
  const bank = (x: number, y: number, width: number, seed: number) => {
    // One layer of a bank. `share` narrows and flattens it; a negative `lift` moves it down,
    // because y grows downward.
    const puff = (share: number, lift: number) =>
      times(14, (index) => {
        const place = index / 13;
        // The sine is 0 at both ends and 1 in the middle, and 0.35 keeps the ends from vanishing.
        // For a width of 420 and a full share that is about 10 at the ends and 40 in the middle,
        // before the random factor.
        const high = width * 0.07 * (0.35 + Math.sin(place * Math.PI)) * chance.between(0.6, 1.2) * share;
        return blob(x + (place - 0.5) * width * share, y - lift - high * 0.3, width * 0.16 * share, high * 1.6, random(seed + index), 0.1);
      });
    // The paler layers are narrower and sit 3 and 6 lower, so the bright colour gathers at the
    // underside.
    return fill(puff(1, 0), '#8a5a8e', 0.55) + fill(puff(0.92, -3), '#f3a48d', 0.6) + fill(puff(0.75, -6), '#ffdcae', 0.55);
  };
  return blurred(
    bank(250, 84, 420, 1) +
      bank(560, 40, 300, 2) +
      bank(900, 96, 460, 3) +
      bank(1180, 44, 360, 4) +
      bank(700, 190, 300, 5) +
      bank(420, 220, 260, 6),
  );
}

/** A ridge against the evening sky, the farther the paler. */
function ridge(y: number, rise: number, colour: string, seed: number): string {
  // The three shares sum to between 0 and 1, so the crest stays between `y - rise` and `y`. The
  // nearest ridge, 372 with a rise of 40, runs between 332 and 372 and never dips under the shore.
  const at = (x: number) => y - rise * (0.5 + 0.3 * Math.sin(x / 170 + seed * 2.1) + 0.2 * Math.sin(x / 61 + seed * 5.3));
  // 65 points at steps of 20 run from 0 to 1280, exactly the painting's width; a wider painting
  // needs more points.
  const points = times(65, (index) => pen`L${index * 20} ${at(index * 20)}`);
  return blend(`M0 ${shore + 2}${points}V${shore + 2}Z`, colour, mix(colour, '#ffc08a', 0.45));
}

/** Ground of any outline, covered with grass. */
const meadow = (outline: string, y: number, height: number, seed: number, tones: readonly string[] = greens.summer, scale = 1) =>
  clipped(
    outline,
    `<g transform="translate(0 ${y}) scale(${scale})">${grass({ x: 0, y: 0, width: size.width / scale, height: height / scale, seed, tones })}</g>`,
  );

/**
 * The inner translate brings the point 290, 522 of the drawing to the origin, so scaling and
 * mirroring leave that point at `x` and `foot`.
 */
const horse = (breed: number, x: number, foot: number, scale: number, mirror = false) =>
  softShadow(x, foot, 300 * scale, 8) +
  placed(`<g transform="scale(${mirror ? -scale : scale} ${scale}) translate(-290 -522)">${drawHorse(horses[breed]!)}</g>`, x, foot);

const sun = { x: 640, y: 322 };

/** The valley without anybody in it, from back to front, and the light on all of it. */
export const dusk = {
  size,
  // `height` must follow the spread, or the full 640 would replace the shore. The sky's own clouds
  // are set to 0 because `clouds` paints them.
  distance: () =>
    sky({ ...size, height: shore, colours: evening, clouds: 0 }) +
    clouds() +
    blurred(fill(oval(sun.x, sun.y, 84), '#fff4cf')) +
    ridge(350, 96, '#b87896', 1) +
    ridge(362, 66, '#96628e', 2.3) +
    ridge(372, 40, '#6f4f80', 4) +
    foliage({ x: -20, y: 346, width: 600, height: 34, clumps: 46, leaf: 4, tones: greens.dusk, seed: 31 }) +
    lake(sun.x),
  meadows() {
    const hill = 'M700 470Q800 372 960 330Q1100 296 1280 330V640H640Z';
    const bank = 'M0 452Q260 424 520 470Q760 512 1010 478Q1160 458 1280 470V640H0Z';
    const path = 'M1004 330Q1010 372 940 400T770 510L850 510Q930 436 990 410T1030 330Z';
    // The near bank must come after the hill and the path. Its edge lies at about 493 around x
    // 762, so it hides the path's end at 510 and the hill below 520, where the hill's grass stops.
    return (
      meadow(hill, 300, 220, 5, greens.olive, 0.6) +
      fill(path, '#d8b48a') +
      fill(path, '#a97f62', 0.35) +
      filters +
      horse(1, 1068, 408, 0.12) +
      horse(5, 1126, 424, 0.135, true) +
      tree({ x: 880, y: 372, height: 130, seed: 4, tones: greens.olive }) +
      tree({ x: 1222, y: 352, height: 190, seed: 5, tones: greens.summer }) +
      softShadow(1050, 330, 260, 20, 0.5) +
      placed(`<g transform="scale(0.86)">${house()}</g>`, 930, 178) +
      foliage({ x: 908, y: 312, width: 78, height: 30, clumps: 6, leaf: 5, seed: 9 }) +
      foliage({ x: 1016, y: 312, width: 160, height: 32, clumps: 9, leaf: 5, seed: 10 }) +
      tree({ x: 96, y: 476, height: 420, width: 380, seed: 7, tones: greens.olive }) +
      meadow(bank, 424, 216, 3) +
      meadowFlowers({ x: 380, y: 470, width: 560, height: 120, flowers: 60, seed: 5 })
    );
  },
  flowers() {
    // Shared by both beds. They start at -30 and 1090 and are 230 wide, so they overhang the
    // painting by 30 on the left and 40 on the right.
    const bed = { y: 500, width: 230, height: 170, flowers: 26, size: 24, leaf: 13 };
    return (
      flowerBed({ ...bed, x: -30, seed: 15, colours: [palette.ruby, '#c9a4dc', palette.cream] }) +
      flowerBed({ ...bed, x: 1090, seed: 18, colours: [palette.gold, '#c9a4dc', palette.cream] })
    );
  },
  // A grey ground comes first, then the warm glow at the sun, the dark foreground and a dark glow
  // in the four corners, which the nested arrays produce.
  light: () =>
    fill(box(size), '#80707c') +
    shine(size, sun.x, sun.y, 640, '#ffca78', 0.7) +
    cast('M0 560Q640 500 1280 560V700H0Z', '#2c1c48', 0.75, 20) +
    [0, 1280].flatMap((x) => [0, 640].map((y) => shine(size, x, y, 330, '#2c1c48', 0.7))).join(''),
};

function titlePainting(): string {
  const people =
    filters +
    `<g transform="translate(64 84) scale(1.05)">${drawPerson(orvia.person, orvia.poses[1]!, { breath: 0, eyes: 1 })}</g>` +
    `<g transform="translate(905 396) scale(0.56)">${drawDog(0)}</g>`;
  // The figures go after the meadows and before the flowers, so the beds can overlap them but the
  // ground can't.
  return lit(size, dusk.distance() + dusk.meadows() + people + dusk.flowers(), dusk.light());
}

export const valleyAtDusk: Painting = { width: size.width, height: size.height, draw: titlePainting };

/** The same evening with nobody about, for what lies in front of it. */
export const quietEvening: Painting = {
  width: size.width,
  height: size.height,
  draw: function quietEvening() {
    return lit(size, dusk.distance() + dusk.meadows() + dusk.flowers(), dusk.light());
  },
};
