/*
 * Paints backdrops of 440 by 242 for a table of named places. Each place is a function without
 * arguments that joins layers from back to front, mostly from the shared helpers for sky, ground,
 * spectators and rails. The table at the end is the only list: its keys give both the type of the
 * names and the names of the paintings. These pictures do not pass through lit; shadingDefs is put
 * in front of each drawing instead, when the painting is drawn.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped, noto, type Placement } from '../../kit/svg';
import { box, dab, fill, line, oval, pen, times } from '../../scenes/lib/brush';
import { darker, lighter } from '../../scenes/lib/colour';
import { tinted } from '../../scenes/lib/objects';
import { hills, sky } from '../../scenes/lib/outdoor';
import { foliage, grass, greens, meadowFlowers, tree } from '../../scenes/lib/plants';
import { blend, blurred, shadingDefs, softShadow, solid } from '../../scenes/lib/shading';
import { type Painting, paintingNamed } from './painting';

/** Where the events of the horses are held. A horse stands in the middle of each, its hooves 20 above the lower edge. */

export const eventView = { width: 440, height: 242 } as const;
/**
 * The whole picture as an area. Scenes spread it and then override y and height, so the overrides
 * have to come after the spread.
 */
const all = { x: 0, y: 0, ...eventView };
/**
 * Ground begins here by default, while the sky runs on to 6 below it, so the two overlap. A scene
 * that changes one of them has to keep that overlap.
 */
const horizon = 118;

const white = mix(palette.cream, '#ffffff', 0.5);

const grown = (name: string, place: Placement) => solid(tinted(noto(name, place), palette.woodLight, 0.14));

/** Sand, turf or dust with strokes that lie closer in the distance. */
function ground(colour: string, seed = 1, top = horizon): string {
  const chance = random(seed);
  const strokes = (tone: string, count: number) =>
    fill(
      times(count, () => {
        // One number sets both place and length. The power of 1.5 crowds strokes towards the top:
        // with top 118, near 0.25 gives y 133.5 and length 16.5, while near 1 would give y 242 and
        // length 42.
        const near = chance.next();
        return dab(chance.between(-20, 440), top + near ** 1.5 * (242 - top), 8 + near * 34, chance.between(-0.05, 0.05), 0.12);
      }),
      tone,
      0.5,
    );
  // Both calls of strokes draw from the same chance, so the light strokes fall elsewhere than the
  // dark ones. Swapping the calls or changing a count moves the strokes that follow.
  return (
    blend(box({ x: 0, y: top, width: 440, height: 242 - top }), lighter(colour, 0.2), darker(colour, 0.12)) +
    strokes(darker(colour, 0.22), 130) +
    strokes(lighter(colour, 0.4), 110)
  );
}

/** Rows of people, far enough away to be dots, under an awning. */
function crowd(y: number, height: number, colour: string): string {
  const chance = random(4);
  const clothes = [palette.ruby, palette.teal, palette.gold, palette.sky, white, mix(palette.ruby, palette.night, 0.3), palette.leafLight];
  const people = times(190, (at) => {
    // Fills rows of 48 from the back: person 50 stands in row 1 near x 18.8. The 190 people make
    // three full rows and one of 46, and each later row covers the bodies of the row behind it.
    const [x, row] = [(at % 48) * 9.4 + chance.between(-2, 2), Math.floor(at / 48)];
    const top = y + 10 + row * ((height - 16) / 4);
    return fill(oval(x, top + 8, 9, 12), chance.pick(clothes)) + fill(oval(x, top, 6), mix('#c98a62', '#f3cba4', chance.next()));
  });
  // The 23 flaps begin at x -6 and end at 454, so the awning runs past both edges of the picture.
  const flaps = times(23, (at) => fill(pen`M${at * 20 - 6} ${y - 14}h20v14q-10 9 -20 0Z`, at % 2 ? white : colour));
  return fill(box({ x: 0, y: y - 2, width: 440, height }), darker(colour, 0.55)) + people + solid(flaps);
}

/** A white rail on posts, along the whole picture. */
const rail = (y: number, height: number, colour: string = white) =>
  solid(
    line(
      times(11, (at) => pen`M${at * 44 + 4} ${y}v${height}`),
      colour,
      height * 0.14,
    ) + line(pen`M-10 ${y}H450M-10 ${y + height * 0.45}H450`, colour, height * 0.16),
  );

const open = (clouds: number, seed: number, colours?: readonly string[]) => sky({ ...all, height: horizon + 6, clouds, seed, colours });

/**
 * The spectators' dark backing ends at 74 - 2 + 46 = 118, exactly where the ground starts. The
 * ground is painted after the crowd and cuts off the feet of the front row.
 */
const arena = () =>
  open(2, 7) +
  foliage({ x: -10, y: 52, width: 460, height: 30, clumps: 40, leaf: 5, seed: 3 }) +
  crowd(74, 46, palette.teal) +
  ground(mix(palette.paperEdge, palette.gold, 0.2), 3) +
  rail(112, 18);

/**
 * Two grounds lie over each other: turf from the horizon, then the track from y 152. The flat box
 * starts 2 higher, at 150, and leaves a thin edge in its own colour between them.
 */
const racecourse = () =>
  open(3, 4) +
  hills({ ...all, y: 70, height: 50, seed: 3 }) +
  crowd(78, 40, palette.ruby) +
  ground(mix(palette.leaf, palette.leafLight, 0.4), 5) +
  fill(pen`M0 150H440V242H0Z`, mix(palette.woodLight, palette.paperEdge, 0.5)) +
  ground(mix(palette.woodLight, palette.paperEdge, 0.45), 6, 152) +
  rail(134, 22);

/** A table mountain: steep walls over a slope of rubble. */
function rocks(x: number, y: number, width: number, height: number): string {
  // The seed comes from the position: 140 and 450 for the two rocks of the desert, which gives
  // them different cracks. Moving or widening a rock changes its cracks too.
  const chance = random(Math.round(x + width));
  const colour = mix(palette.goldDark, palette.ruby, 0.34);
  // The wall stands in from the foot of the slope, 14% on the left and 18% on the right. For x 20
  // and width 120 it spans 36.8 to 118.4.
  const [left, right, top] = [x + width * 0.14, x + width * 0.82, y - height];
  const wall = pen`M${left} ${y - height * 0.3}L${left + 5} ${top + 4}L${x + width * 0.4} ${top}H${x + width * 0.6}l5 ${height * 0.1}H${right - 4}L${right} ${y - height * 0.3}Z`;
  const slope = pen`M${x} ${y}L${left - 3} ${y - height * 0.34}H${right + 3}L${x + width} ${y}Z`;
  const layers = times(5, (at) => pen`M${left} ${top + height * (0.16 + at * 0.12)}H${right}`);
  const cracks = times(
    14,
    () => pen`M${chance.between(left, right)} ${top + height * 0.08}l${chance.between(-3, 3)} ${height * chance.between(0.2, 0.6)}`,
  );
  // The slope rises to 34% of the height and the wall comes down to 30%, so the wall, painted
  // second, covers the joint. The clip keeps layers and cracks off the sky beside the sloping
  // sides of the wall.
  return solid(
    blend(slope, lighter(colour, 0.3), darker(colour, 0.08)) +
      blend(wall, lighter(colour, 0.28), darker(colour, 0.28), 'right') +
      clipped(wall, line(layers, darker(colour, 0.3), 2.4, 0.45) + line(cracks, darker(colour, 0.45), 1.8, 0.5)),
  );
}

/**
 * The rocks stand at y 122, and the ground, painted afterwards from 118, buries the lowest 4 of
 * them.
 */
const desert = () =>
  open(1, 3, ['#e8945a', '#f4bd76', palette.skyWarm]) +
  rocks(20, 122, 120, 66) +
  rocks(300, 122, 150, 48) +
  ground(mix(palette.gold, palette.paperEdge, 0.45), 4) +
  grown('cactus', { x: 46, y: 128, size: 66 }) +
  grown('cactus', { x: 396, y: 120, size: 40 });

/**
 * Each triple holds the foot of a stake and its lean: from 40, 138 with lean -12 it ends at 28,
 * 92. The summer greens are mixed with a dull tone one by one, so the hills keep their differences
 * in shade.
 */
const battlefield = () =>
  open(5, 8, ['#5f5a78', '#a8808a', '#e0a878']) +
  hills({ ...all, y: 84, height: 44, seed: 6, haze: '#a8808a', tones: greens.summer.map((tone) => mix(tone, '#6a5a5c', 0.5)) }) +
  ground(mix(palette.wood, palette.leafDark, 0.35), 7) +
  [
    [40, 138, -12],
    [96, 126, 8],
    [372, 130, 10],
    [416, 142, -8],
  ]
    .map(([x, y, lean]) => solid(line(pen`M${x!} ${y!}l${lean!} -46`, palette.woodDark, 5)))
    .join('') +
  grown('triangular-flag', { x: 384, y: 74, size: 62 }) +
  line('M34 108Q70 122 100 96M372 100Q396 116 414 110', palette.stoneDark, 2);

/**
 * The sun is a full disc from y 73 to 135, and the sea painted over it from 112 makes it set. The
 * sand starts at 150 although the water goes on to 156; the white surf at about 151 follows that
 * seam.
 */
const shore = () =>
  open(3, 5, ['#8f6aa8', '#e88a8a', '#ffd08a']) +
  solid(fill(oval(312, 104, 62), '#fff0b8')) +
  blend(box({ x: 0, y: 112, width: 440, height: 44 }), '#e89a8e', mix(palette.water, palette.night, 0.2)) +
  line('M270 118h84M284 125h60M262 133h96M290 141h50', '#fff0b8', 3, 0.8) +
  ground('#e6bd8c', 4, 150) +
  line('M0 151Q60 144 120 151T240 151T360 151T480 151', white, 4, 0.9) +
  grown('palm-tree', { x: 52, y: 96, size: 128 });

/** A photographer's room: a sheet of paper that runs from the wall over the floor, and two lamps. */
const studio = (colour: string) => () => {
  // The side moves the bright face 4 towards the middle of the room. For x 32 and side 1 the case
  // spans 6 to 58 and the face 16 to 56, so the wider dark edge is on the outside.
  const lamp = (x: number, side: 1 | -1) =>
    line(pen`M${x} 70V196M${x} 160l-16 40M${x} 160l16 40`, palette.night, 4) +
    solid(fill(pen`M${x - 26} 30h52v46h-52Z`, palette.night) + fill(pen`M${x - 20 + side * 4} 35h40v36h-40Z`, '#fff6d8'));
  // Wall and floor are one outline with one blend, which is why no line shows where the paper
  // bends.
  return (
    fill(box(all), mix(palette.night, palette.stoneDark, 0.4)) +
    solid(blend('M62 0H378V150Q382 196 410 242H30Q58 196 62 150Z', lighter(colour, 0.4), colour)) +
    blurred(fill(oval(220, 100, 210, 150), '#ffffff', 0.3), 20) +
    softShadow(220, 222, 260, 24, 0.3) +
    lamp(32, 1) +
    lamp(408, -1)
  );
};

/**
 * studio returns a drawing function. The paper's colour is therefore mixed once, when the module
 * loads, and the room is only drawn when that function is called.
 */
const rosyStudio = studio(mix(palette.ruby, palette.cream, 0.55));
const tealStudio = studio(mix(palette.teal, palette.cream, 0.35));
const violetStudio = studio(mix(mix(palette.night, palette.ruby, 0.4), palette.sky, 0.4));

/** A far mountain with snow on its top. */
function peak(x: number, height: number, width: number): string {
  // The foot lies 6 below the horizon, where the trees and grass painted later hide its straight
  // lower edge.
  const [top, foot] = [horizon - height, horizon + 6];
  const rock = mix(palette.sky, palette.night, 0.42);
  // The snow is a chain of relative steps that has to stay on the rock. At 36% of the height the
  // flank is 18% of the width from the middle, and the first step ends at 17%, just inside.
  return (
    fill(pen`M${x} ${top}L${x + width / 2} ${foot}H${x - width / 2}Z`, rock) +
    fill(pen`M${x} ${top}L${x + width / 2} ${foot}H${x + width * 0.1}L${x + width * 0.04} ${top + height * 0.5}Z`, darker(rock, 0.25)) +
    fill(
      pen`M${x} ${top}l${width * 0.17} ${height * 0.36}l${-width * 0.08} ${-height * 0.06}l${-width * 0.07} ${height * 0.12}l${-width * 0.08} ${-height * 0.1}l${-width * 0.1} ${height * 0.04}Z`,
      white,
    )
  );
}

/**
 * The higher peak comes first, so the lower one stands before it. Subtracting 0.46 of the size
 * puts trees of different sizes on the same foot at y 140: size 120 gets y 84.8.
 */
const trail = () =>
  open(2, 6) +
  peak(300, 96, 190) +
  peak(190, 66, 150) +
  foliage({ x: -10, y: 92, width: 460, height: 34, clumps: 44, leaf: 5, tones: greens.summer, seed: 9 }) +
  grass({ ...all, y: horizon, height: 124, seed: 4 }) +
  fill('M180 122Q260 150 120 190T60 250H330Q250 200 300 170T214 122Z', mix(palette.woodLight, palette.paperEdge, 0.5), 0.9) +
  [
    [34, 120],
    [82, 96],
    [402, 130],
    [362, 84],
  ]
    .map(([x, size]) => grown('evergreen-tree', { x: x!, y: 140 - size! * 0.46, size: size! }))
    .join('');

const park = () =>
  open(3, 7) +
  hills({ ...all, y: 66, height: 60, seed: 5 }) +
  grass({ ...all, y: horizon - 6, height: 130, seed: 6 }) +
  tree({ x: 62, y: 146, height: 130, seed: 6 }) +
  tree({ x: 396, y: 136, height: 104, seed: 3 }) +
  meadowFlowers({ x: 0, y: 150, width: 440, height: 90, flowers: 40, seed: 5 });

/**
 * The remainder picks the outer palms: at 0 and 3 gives the tall ones of 128, at 1 and 2 the small
 * ones of 96. The two on the right are mirrored.
 */
const boulevard = () =>
  open(1, 5, ['#5a6ab0', '#d88aa0', '#ffcf8c']) +
  hills({ ...all, y: 74, height: 50, seed: 4, haze: '#d8a0a0' }) +
  ground(mix(palette.ruby, palette.rubyDark, 0.3), 4) +
  [30, 104, 340, 414].map((x, at) => grown('palm-tree', { x, y: at % 3 ? 74 : 66, size: at % 3 ? 96 : 128, mirror: at > 1 })).join('') +
  line('M-10 126H450', palette.gold, 5);

/**
 * The carpet widens from 60 at y 120 to 220 at the lower edge, which makes the depth. The golden
 * lines repeat its two sides and must change with them.
 */
const palace = () =>
  open(3, 9) +
  grown('castle', { x: 220, y: 66, size: 150 }) +
  foliage({ x: -10, y: 100, width: 460, height: 30, clumps: 44, leaf: 5, seed: 4 }) +
  grass({ ...all, y: horizon, height: 124, seed: 3 }) +
  fill('M190 120H250L330 242H110Z', mix(palette.ruby, palette.rubyDark, 0.2)) +
  line('M190 120L110 242M250 120L330 242', palette.gold, 5);

/**
 * A new place needs only an entry here; its key becomes part of the type and of the exported
 * record.
 */
const scenery = {
  arena,
  racecourse,
  desert,
  battlefield,
  shore,
  rosyStudio,
  tealStudio,
  violetStudio,
  trail,
  park,
  boulevard,
  palace,
};

/**
 * Taken from the keys of the table, so a name without a drawing does not compile.
 */
export type EventPlace = keyof typeof scenery;

/**
 * The drawing runs inside the callback, not while this record is built. Object.fromEntries loses
 * the exact keys, and the cast brings them back.
 */
export const eventPlaces = Object.fromEntries(
  Object.entries(scenery).map(([name, draw]) => [name, paintingNamed(`event ${name}`, eventView, () => shadingDefs + draw())]),
) as Record<EventPlace, Painting>;
