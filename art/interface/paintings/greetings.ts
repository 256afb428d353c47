/*
 * Paints one landscape of 420 by 270 for each destination and lays the same light over all of
 * them. The scene functions return plain scenery, joined from back to front out of the helpers for
 * landmarks, ground and mountains; inSunlight then adds the light and runs it through lit. That
 * happens in the callback given to paintingNamed, so no scene is painted while the module loads.
 * Open water comes from the harbour painting, which exports it.
 */
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { box, dab, fill, line, oval, pen, times } from '../../scenes/lib/brush';
import { darker, lighter } from '../../scenes/lib/colour';
import { tinted } from '../../scenes/lib/objects';
import { skyline } from '../../scenes/lib/office';
import { hills, sky } from '../../scenes/lib/outdoor';
import { foliage, grass, greens, meadowFlowers, tree } from '../../scenes/lib/plants';
import { blend, blurred, softShadow, solid } from '../../scenes/lib/shading';
import { water } from './harbour';
import { lit, shine } from './lit';
import { type Painting, paintingNamed } from './painting';

/** What travellers send home: a painting for each postcard. */

const size = { x: 0, y: 0, width: 420, height: 270 };
const evening = ['#6d5590', '#ee9577', '#ffd28a'];
/**
 * Goes from dark to light and stands in for the greens wherever Japan has leaves: the bushes, the
 * tree and the branches at the top.
 */
const blossoms = ['#6a3a52', '#8d4d6a', '#b96a86', '#dd93a6', '#f0b6c0', '#fbd6d8', '#fff1ec'];

/** Something to see, with its foot on the ground. */
const sight = (name: string, x: number, foot: number, tall: number, mirror = false) =>
  solid(tinted(noto(name, { x, y: foot - tall * 0.46, size: tall, mirror }), palette.woodLight, 0.16));

/** A slope of sand, rock or turf from the left edge to the right one. */
function ground(outline: string, colour: string, seed: number): string {
  // The strokes are not clipped to the outline. They fall between y 190 and 270 over the whole
  // width, so an outline that covers less than this needs later layers on top, as the grass in
  // Bavaria.
  const chance = random(seed);
  const strokes = (tone: string) =>
    fill(
      times(90, () => {
        // The same number sets depth and length, so strokes grow towards the viewer: near 0 gives
        // y 190 and length 10, near 0.5 gives y 230 and length 25.
        const near = chance.next();
        return dab(chance.between(0, 420), 190 + near * 80, 10 + near * 30, chance.between(-0.1, 0.1), 0.12);
      }),
      tone,
      0.4,
    );
  return blend(outline, lighter(colour, 0.25), darker(colour, 0.2)) + strokes(darker(colour, 0.25)) + strokes(lighter(colour, 0.45));
}

/** A mountain: its left side in the sun, and snow down to a part of its height. */
function mountain(x: number, foot: number, width: number, height: number, rock: string, snow: number): string {
  // Seeded by the position, so two mountains at the same x would share the pattern of their ribs,
  // and moving one changes its ribs.
  const chance = random(Math.round(x));
  const [top, half] = [foot - height, width / 2];
  // The factor is -1 for the left face and 1 for the right one and moves only the outer foot. The
  // three points of the crooked ridge are the same in both, so the faces meet without a gap.
  const side = (to: number, colour: string) =>
    fill(
      pen`M${x} ${top}L${x + to * half} ${foot}H${x + half * 0.1}L${x - half * 0.06} ${top + height * 0.6}L${x + half * 0.08} ${top + height * 0.3}Z`,
      colour,
    );
  const ribs = (to: number, colour: string, from: number, until: number) =>
    fill(
      times(46, () => {
        // The face widens towards its foot, and the square root sends more ribs down there: a draw
        // of 0.25 from 0.3 to 1 gives 0.65, not 0.475.
        const down = from + (until - from) * Math.sqrt(chance.next());
        // The sideways share is multiplied by the depth, since at a depth of 0.5 the face is only
        // half as wide as at its foot; without this the upper ribs would hang in the sky.
        return dab(x + to * chance.between(0.08, 0.85) * half * down, top + height * down, 8 + 16 * down, to * 0.95, 0.22);
      }),
      colour,
      0.6,
    );
  // The lower edge of the snow goes from right to left in seven points, which alternate between
  // long and short. With height 140 and snow 0.4 the snow line lies 56 below the top, the long
  // tongues reach 62.7 and the short ones 40.3.
  const tongues = times(7, (at) => pen`L${x + half * snow * (0.86 - at * 0.29)} ${top + height * snow * (at % 2 ? 0.72 : 1.12)}`);
  // The ribs come after the faces and the snow after the ribs, which hides those near the top. The
  // last shape lays shade on the right side of the snow, so it agrees with the darker face below.
  return (
    side(-1, lighter(rock, 0.3)) +
    side(1, darker(rock, 0.12)) +
    ribs(-1, lighter(rock, 0.55), 0.3, 1) +
    ribs(1, darker(rock, 0.32), 0.3, 1) +
    fill(pen`M${x} ${top}L${x + half * snow} ${top + height * snow}${tongues}L${x - half * snow} ${top + height * snow}Z`, '#fffaf0') +
    fill(
      pen`M${x} ${top}L${x + half * snow} ${top + height * snow}L${x + half * snow * 0.5} ${top + height * snow * 0.75}L${x + half * snow * 0.1} ${top + height * snow * 0.9}Z`,
      '#aeb0d8',
      0.8,
    )
  );
}

const athens = () =>
  sky({ ...size, height: 190, clouds: 3, seed: 5 }) +
  hills({ x: 0, y: 126, width: 420, height: 90, layers: 2, seed: 8 }) +
  ground('M0 270V208Q70 186 110 170Q210 152 320 168Q360 190 420 200V270Z', '#d6b878', 3) +
  softShadow(216, 172, 190, 16) +
  sight('classical-building', 214, 180, 150) +
  foliage({ x: 60, y: 176, width: 90, height: 34, tones: greens.olive, leaf: 5, seed: 3 }) +
  foliage({ x: 290, y: 178, width: 110, height: 34, tones: greens.olive, leaf: 5, seed: 7 }) +
  tree({ x: 396, y: 262, height: 170, width: 120, tones: greens.olive, leaf: 6, seed: 6 });

/**
 * The grass from y 196 comes after the castle's hill and covers its lower edge. The firs are
 * listed with their foot and size, and the last ones stand in front where they overlap.
 */
const bavaria = () =>
  sky({ ...size, height: 190, colours: ['#6d7fc0', '#c9a0b8', '#ffd9a0'], clouds: 3, seed: 9 }) +
  mountain(90, 190, 250, 140, '#7c7aa6', 0.4) +
  mountain(350, 190, 230, 116, '#8682ac', 0.4) +
  foliage({ x: -20, y: 150, width: 460, height: 50, clumps: 40, tones: greens.blue, leaf: 5, seed: 4 }) +
  ground('M110 214Q140 160 190 150H262Q320 160 340 214Z', '#8d7f78', 4) +
  sight('castle', 224, 170, 150) +
  foliage({ x: 110, y: 156, width: 236, height: 54, clumps: 26, leaf: 5, seed: 5 }) +
  grass({ x: 0, y: 196, width: 420, height: 74, seed: 4 }) +
  [
    [30, 232, 110],
    [74, 246, 88],
    [386, 240, 128],
    [340, 250, 84],
  ]
    .map(([x, y, tall]) => sight('evergreen-tree', x!, y!, tall!))
    .join('');

/**
 * The surf repeats the upper edge of the beach 1 higher, so both curves have to be changed
 * together. The second boat is smaller and its foot is higher up, which puts it further away.
 */
const riviera = () =>
  sky({ ...size, height: 140, clouds: 3, seed: 4 }) +
  hills({ x: 0, y: 88, width: 420, height: 54, layers: 2, seed: 5 }) +
  water({ x: 0, y: 130, width: 420, height: 90 }) +
  sight('sailboat', 250, 172, 96) +
  sight('sailboat', 130, 148, 34, true) +
  ground('M0 270V214Q140 186 260 210T420 206V270Z', '#ecc88c', 5) +
  line('M0 213Q140 185 260 209T420 205', '#ffffff', 4, 0.85) +
  sight('umbrella-on-ground', 318, 250, 84) +
  sight('palm-tree', 56, 262, 216);

/**
 * The water starts at y 164 and covers the lowest 6 of the skyline's area. The island has to
 * follow the water, and the statue, with its foot at 218, the island.
 */
const newYork = () =>
  sky({ ...size, height: 170, clouds: 3, seed: 6 }) +
  skyline({ x: 0, y: 60, width: 420, height: 110, seed: 6, colour: '#7d86ac' }) +
  water({ x: 0, y: 164, width: 420, height: 106 }, 3) +
  blend('M206 226Q230 204 300 204T410 226Q330 240 206 226Z', '#8f8a72', '#5f5e58') +
  sight('statue-of-liberty', 306, 218, 206) +
  sight('ship', 84, 206, 74);

/**
 * The middle mountain is painted last of the three, so its slopes cover the inner flanks of the
 * others.
 */
const rockies = () =>
  sky({ ...size, height: 180, clouds: 3, seed: 12 }) +
  mountain(60, 186, 230, 106, '#8a8fb4', 0.45) +
  mountain(360, 186, 260, 124, '#8489b0', 0.45) +
  mountain(214, 190, 300, 164, '#7a7ca6', 0.42) +
  foliage({ x: -20, y: 158, width: 460, height: 42, clumps: 46, tones: greens.blue, leaf: 5, seed: 6 }) +
  ground('M0 270V194Q120 184 230 194T420 190V270Z', '#c2a860', 6) +
  meadowFlowers({ x: 0, y: 210, width: 420, height: 56, flowers: 30, seed: 2 }) +
  softShadow(318, 246, 130, 14) +
  sight('bison', 316, 256, 118, true);

const egypt = () => {
  const pyramid = (x: number, foot: number, width: number) =>
    fill(pen`M${x} ${foot}L${x + width * 0.42} ${foot - width * 0.6}L${x + width * 0.6} ${foot + 6}Z`, '#f3cf86') +
    fill(pen`M${x + width * 0.42} ${foot - width * 0.6}L${x + width} ${foot}L${x + width * 0.6} ${foot + 6}Z`, '#a8704a') +
    line(
      times(
        9,
        (at) =>
          pen`M${x + width * 0.042 * at} ${foot - width * 0.06 * at}L${x + width * (0.6 - 0.018 * at)} ${foot + 6 - (width * 0.6 + 6) * 0.1 * at}`,
      ),
      '#c08a52',
      1.2,
      0.5,
    );
  // The small pyramid comes first because the large one stands in front of it. The second dune is
  // painted after both and hides part of their feet, while the camel and the palm stand on top of
  // it.
  return (
    sky({ ...size, height: 190, colours: evening, clouds: 2, seed: 7 }) +
    blurred(fill(oval(96, 120, 110), '#fff0b8', 0.5), 6) +
    fill(oval(96, 120, 52), '#fff3c8') +
    ground('M0 270V178Q120 166 220 176T420 172V270Z', '#e0a860', 8) +
    pyramid(238, 182, 150) +
    pyramid(130, 194, 190) +
    ground('M0 270V214Q100 190 210 212T420 206V270Z', '#d99a58', 9) +
    softShadow(268, 244, 90, 10) +
    sight('camel', 264, 254, 96) +
    sight('palm-tree', 372, 258, 176, true)
  );
};

/**
 * The last foliage starts at y -34, above the picture, so only the lower part of it hangs into
 * view.
 */
const japan = () =>
  sky({ ...size, height: 190, colours: ['#7fb0dc', '#c4d6ec', '#ffe3cf'], clouds: 2, seed: 3 }) +
  mountain(96, 196, 290, 120, '#7f8cba', 0.44) +
  foliage({ x: -20, y: 166, width: 460, height: 40, clumps: 40, tones: greens.blue, leaf: 5, seed: 4 }) +
  grass({ x: 0, y: 194, width: 420, height: 76, seed: 7 }) +
  sight('japanese-castle', 262, 212, 180) +
  foliage({ x: 150, y: 186, width: 230, height: 34, clumps: 18, tones: blossoms, leaf: 5, seed: 5 }) +
  tree({ x: 396, y: 264, height: 190, width: 130, tones: blossoms, leaf: 6, seed: 4 }) +
  foliage({ x: -50, y: -34, width: 150, height: 90, clumps: 14, tones: blossoms, leaf: 7, seed: 8 });

/** The same afternoon light falls on all of them. */
const inSunlight = (scenery: string) =>
  lit(
    size,
    scenery,
    fill(box(size), '#858084') +
      shine(size, 70, 20, 280, '#ffe6ae', 0.5) +
      shine(size, 420, 270, 200, '#3a2450', 0.45) +
      shine(size, 0, 270, 200, '#3a2450', 0.55),
  );

/**
 * The keys are the place names by which a postcard finds its painting, and they also go into the
 * painting's name, so renaming one changes both.
 */
const scenery = {
  Athens: athens,
  Bavaria: bavaria,
  Riviera: riviera,
  'New York': newYork,
  'The Rockies': rockies,
  Egypt: egypt,
  Japan: japan,
};

export const greetings = Object.fromEntries(
  Object.entries(scenery).map(([place, draw]) => [place, paintingNamed(`greetings from ${place}`, size, () => inSunlight(draw()))]),
) as Record<keyof typeof scenery, Painting>;
