/*
 * Draws a police station and a hospital, each as a list of SVG fragments joined in painting order:
 * ground, buildings from back to front, then the things before them. Wall art such as doors,
 * windows and the star is built as flat SVG with its foot at zero and upward as negative y, and is
 * passed to the house or wall helper that places it. The station's parts share two colour
 * constants, and its star serves both the porch and the car. Blocks meet by matching numbers
 * rather than by calculation, so a changed block needs its neighbours checked.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { type Block, blockShadow, canopy, house, type Roof, solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { flowerBed, lawn, walkway } from '../lib/garden';
import { doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { flowers } from '../lib/plants';
import { type Outline, prism } from '../lib/prism';
import { onGround, onSunnyWall, type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { bench, pot } from '../lib/props';
import { ball, post } from '../lib/round';
import { brick, flat, paving, plaster, tiles } from '../lib/surfaces';
import { clippedHedge } from '../lib/topiary';
import { smallCar } from '../lib/vehicles';

/**
 * Used for roof, shutters, doors, lamp posts, cell windows, star and car, so a change here
 * recolours the whole station.
 */
const navy = mix(mix(palette.water, palette.night, 0.55), palette.tealDark, 0.2);
const blueLight = mix(palette.water, palette.sky, 0.2);

function policeStation({ w, d }: Plot): string {
  // Its edges place the neighbours: 8 + 88 = 96 is where the garage starts, and 10 + 62 = 72 is
  // where the porch starts.
  const hall: Block = { a: 8, b: 10, w: 88, d: 62, h: 72 };
  const roof: Roof = { shape: 'hip', rise: 34, cover: tiles(navy) };
  // As high as the hall, so the eaves line up, while the gable's rise of 25 stays below the hall
  // roof's 34. The porch ends at b 72 + 13 = 85, where path and step begin.
  const porch: Block = { a: 32, b: 72, w: 42, d: 13, h: 72 };
  const garage: Block = { a: 96, b: 20, w: 32, d: 46, h: 40 };
  const walls = plaster(mix(colours.plaster, palette.cream, 0.5), 0);
  // Spread into the window calls as shared defaults. The two windows at x 69 clear the shutters
  // again, and that key has to come after the spread to win. The porch covers the hall wall from x
  // 24 to 66, so just 3 units remain beside them.
  const upper = { up: 45, width: 14, height: 18, shutters: navy } as const;
  const lower = { up: 14, width: 14, height: 20, shutters: navy } as const;
  // The mast has its foot at h 40, on top of the garage block, so it comes after the garage. The
  // car comes last because it stands in front of the buildings.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 36, b: 85, w: 34, d: 44 }, paving(colours.white, 10), 3),
    walkway({ a: 78, b: 66, w: 52, d: 63 }, paving(mix(palette.stone, colours.sand, 0.3), 13), 5),
    blockShadow(hall, 16),
    house(hall, {
      walls,
      seed: 3,
      roof,
      sunny:
        windowOn({ x: 5, ...upper }) +
        windowOn({ x: 5, ...lower }) +
        windowOn({ x: 69, ...upper, shutters: undefined }) +
        windowOn({ x: 69, ...lower, shutters: undefined, flowers: palette.ruby }),
      shady: windowOn({ x: 10, ...upper }) + windowOn({ x: 38, ...upper }),
    }),
    blockShadow(garage, 10),
    house(garage, {
      walls: brick(mix(colours.brick, palette.stone, 0.15)),
      seed: 5,
      roof: { shape: 'flat', rise: 0, cover: paving(mix(palette.stone, colours.white, 0.35), 14) },
      sunny: garageDoor(3, 26, 30),
      shady: cellWindow(7, 17) + cellWindow(27, 17),
    }),
    mast({ a: 118, b: 30, h: 40 }),
    house(porch, {
      walls,
      seed: 7,
      roof: { ...roof, shape: 'gable', ridge: 'b', rise: 25, overhang: 3, into: 22 },
      sunny: doorOn({ x: 12, width: 18, height: 34, colour: navy, glazed: true }) + badge(21, 60, 15),
    }),
    solid({ a: 30, b: 85, w: 46, d: 11, h: 3 }, flat(palette.stone), flat(colours.white), 3),
    flowerBed({ a: 8, b: 76, w: 22, d: 10 }, [palette.ruby, colours.white], 4),
    blueLamp({ a: 33, b: 94, h: 3 }),
    blueLamp({ a: 73, b: 94, h: 3 }),
    pot({ a: 28, b: 110 }, 8, colours.white, foliage.summer, palette.gold),
    clippedHedge({ a: 8, b: d - 12, w: 24, d: 7, h: 10 }, 4),
    policeCar({ a: 74, b: 92 }),
  ].join('');
}

/** The aerial through which the station hears its cars. */
function mast(spot: Spot): string {
  const { x, y } = toPicture(spot);
  // The bars shrink from 14 to 10 to 6 units going down and stay centred on the post. The ball
  // sits at 47, one unit over the top of the 46 high post. A spot without h counts as zero, since
  // adding to undefined would give NaN.
  return `${post(spot, 46, 2, palette.stone)}<path d="M${x - 7} ${y - 40}h14M${x - 5} ${y - 34}h10M${x - 3} ${y - 28}h6" stroke="${palette.stoneDark}" stroke-width="1.4"/>${ball({ ...spot, h: (spot.h ?? 0) + 47 }, 2.2, palette.ruby)}`;
}

/** A sheriff's star on the wall. */
function badge(x: number, up: number, size: number): string {
  // Ten points, 36 degrees apart, alternate between the full radius and 0.46 of it, which makes
  // five tips. Sine for x and negative cosine for y put the first tip straight up. With size 15
  // the path begins at 0.0 -15.0 and goes on to 4.1 -5.6.
  const points = Array.from({ length: 10 }, (_, i) => {
    const [angle, radius] = [(i * Math.PI) / 5, i % 2 ? size * 0.46 : size];
    return `${(Math.sin(angle) * radius).toFixed(1)} ${(-Math.cos(angle) * radius).toFixed(1)}`;
  }).join('L');
  // The discs scale with the size but the outlines do not, so the star of size 4 on the car has
  // relatively heavier lines than the one of size 15 on the porch.
  return `<g transform="translate(${x} ${-up})"><circle r="${size * 1.12}" fill="${navy}"/><path d="M${points}z" fill="${palette.gold}" stroke="${palette.goldDark}" stroke-width="1" stroke-linejoin="round"/><circle r="${size * 0.3}" fill="${palette.goldLight}" stroke="${palette.goldDark}" stroke-width="0.8"/></g>`;
}

/**
 * The white frame reaches 2 units past the sides and the top but stops at the foot of the wall.
 * For the station's call, 3, 26 and 30, it runs from x 1 to 31 on a wall 32 wide, with slats at 6,
 * 12, 18 and 24.
 */
const garageDoor = (x: number, width: number, height: number) =>
  `<rect x="${x - 2}" y="${-height - 2}" width="${width + 4}" height="${height + 2}" fill="${colours.white}"/><rect x="${x}" y="${-height}" width="${width}" height="${height}" fill="${navy}"/><path d="${[0.2, 0.4, 0.6, 0.8].map((share) => `M${x} ${-height * share}h${width}`).join('')}" stroke="${sunlit(navy, 0.3)}" stroke-width="1.2"/>`;

/** The small barred window of a cell. */
const cellWindow = (x: number, up: number) =>
  `<rect x="${x - 1.5}" y="${-up - 12.5}" width="15" height="14" fill="${palette.stone}"/><rect x="${x}" y="${-up - 11}" width="12" height="11" fill="${shaded(navy, 0.5)}"/><path d="M${x + 3} ${-up}v-11M${x + 6} ${-up}v-11M${x + 9} ${-up}v-11" stroke="${palette.stone}" stroke-width="1.3"/>`;

function blueLamp(spot: Spot): string {
  const { x, y } = toPicture(spot);
  // The glow is offset in picture units and the ball through h, so the two stay concentric only
  // while one unit of h equals one picture unit.
  return `${post(spot, 26, 2.6, navy)}<circle cx="${x}" cy="${y - 29}" r="9" fill="${blueLight}" opacity="0.3"/>${ball({ ...spot, h: (spot.h ?? 0) + 29 }, 4.6, blueLight)}`;
}

function policeCar(spot: Spot): string {
  // The panel runs from 20 to 35.6 and from 4.4 to 16.4 up, so its middle is 27.8 and 10.4, the
  // very place given to the star.
  const star = `<rect x="20" y="-16.4" width="15.6" height="12" fill="${colours.white}"/>${badge(27.8, 10.4, 4)}`;
  // Panel and lights go on after the car and are offset from the same spot, so they move with it.
  // The red light ends at b + 13, where the blue one begins; the blue is nearer and is painted
  // second.
  return [
    smallCar(spot, navy),
    onSunnyWall({ a: spot.a, b: spot.b + 27.2 }, star),
    solid({ a: spot.a + 19, b: spot.b + 5, w: 5, d: 8, h: 3.6, base: 30.5 }, flat(palette.ruby), flat(sunlit(palette.ruby, 0.4)), 1),
    solid({ a: spot.a + 19, b: spot.b + 13, w: 5, d: 8, h: 3.6, base: 30.5 }, flat(blueLight), flat(sunlit(blueLight, 0.4)), 1),
  ].join('');
}

function hospital({ w, d }: Plot): string {
  const roof: Roof = { shape: 'hip', rise: 26, cover: tiles(mix(palette.teal, palette.tealDark, 0.3)) };
  const left: Block = { a: 6, b: 22, w: 42, d: 50, h: 66 };
  // Overlaps the left wing by 2 units (46 against 6 + 42 = 48) and is painted after it, which
  // hides the joint. That is also why the left wing gets no shady wall art.
  const centre: Block = { a: 46, b: 12, w: 56, d: 70, h: 100 };
  // Takes everything but position and width from the left wing, so both wings keep the same height
  // and front line. It begins at 102, exactly where the centre ends.
  const right: Block = { ...left, a: 102, w: 34 };
  const walls = plaster(mix(colours.plaster, colours.white, 0.45), 0);
  // Makes one window for each pairing of place and floor. In the centre, places 6, 21.5 and 37
  // leave 6 units at either end of the 56 wide wall. The centre's shady wall has windows only at
  // 80, above the 66 high walls of the right wing.
  const rows = (places: readonly number[], floors: readonly number[]) =>
    floors.flatMap((up) => places.map((x) => windowOn({ x, up, width: 13, height: 18, frame: colours.white }))).join('');
  // The width is passed by hand and must match the wall it crosses: the block's w on the sunny
  // side, its d on the shady side. Bands are joined before the windows, so a window would cover a
  // band.
  const bands = (width: number, floors: readonly number[]) =>
    floors.map((up) => `<path d="M0 ${-up}H${width}" stroke="${mix(palette.tealLight, colours.white, 0.3)}" stroke-width="3"/>`).join('');
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 54, b: 82, w: 40, d: 56 }, paving(mix(colours.sand, colours.white, 0.4), 11), 3),
    blockShadow(left),
    house(left, { walls, seed: 3, roof, sunny: bands(42, [36]) + rows([6, 24], [12, 42]) }),
    blockShadow(centre, 30),
    house(centre, {
      walls,
      seed: 4,
      roof: { shape: 'flat', rise: 0, cover: paving(mix(palette.stone, colours.white, 0.5), 14), trim: palette.teal },
      sunny: bands(56, [46, 76]) + doorOn({ x: 16, width: 24, height: 32, glazed: true }) + rows([6, 21.5, 37], [52, 80]),
      shady: bands(70, [46, 76]) + rows([8, 29, 50], [80]),
    }),
    house(right, { walls, seed: 5, roof, sunny: bands(34, [36]) + rows([10], [12, 42]), shady: bands(50, [36]) + rows([7, 29], [12, 42]) }),
    helipad({ a: 72, b: 42, h: 100 }, 21),
    heartSign({ a: 75, b: 82, h: 122 }, 21),
    canopy({ a: 56, b: 82, w: 36, d: 17, h: 35 }, { side: 'sunny', rise: 5, cover: flat(palette.teal), posts: colours.white }),
    heartBed({ a: 26, b: 108 }, 15),
    clippedHedge({ a: 8, b: 78, w: 34, d: 8, h: 10 }, 4),
    clippedHedge({ a: 8, b: d - 12, w: 40, d: 8, h: 10 }, 5),
    flowerBed({ a: 104, b: 75, w: 30, d: 8 }, [palette.gold, colours.white], 5),
    bench({ a: 104, b: 96 }, 'sunny', 28, colours.white),
    clippedHedge({ a: 100, b: d - 12, w: 36, d: 8, h: 10 }, 6),
  ].join('');
}

/** Where helicopters land. */
const helipad = (spot: Spot, radius: number) =>
  onGround(
    spot,
    `<circle r="${radius}" fill="${mix(palette.teal, palette.stone, 0.3)}"/><circle r="${radius * 0.8}" fill="none" stroke="${colours.white}" stroke-width="2.4"/><path d="M${-radius * 0.45} 0h${radius * 0.9}M0 ${-radius * 0.45}v${radius * 0.9}" stroke="${colours.white}" stroke-width="5"/>`,
  );

/** A heart with a cross in it, standing on the roof. */
function heartSign(middle: Spot, size: number): string {
  // Runs once round the well-known heart curve, starting at the bottom tip. The 49th point falls
  // on the first again and closes the outline.
  const heart: Outline = Array.from({ length: 49 }, (_, i) => {
    const angle = Math.PI + (i / 48) * 2 * Math.PI;
    const up = 13 * Math.cos(angle) - 5 * Math.cos(2 * angle) - 2 * Math.cos(3 * angle) - Math.cos(4 * angle);
    // Dividing by 16 makes the heart reach exactly one size to each side. The tip lies at 17/16 of
    // the size below the middle, 22.3 for size 21, so a middle at h 122 sets it on the roof at
    // 100.
    return [size * Math.sin(angle) ** 3, (size * up) / 16] as const;
  });
  return prism(middle, heart, {
    side: 'sunny',
    depth: 6,
    colour: palette.ruby,
    front: `<path d="M0 ${-size * 0.62}V${size * 0.42}M${-size * 0.52} ${-size * 0.1}H${size * 0.52}" stroke="${colours.white}" stroke-width="${size * 0.32}"/>`,
  });
}

/** Flowers planted in the shape of a heart. */
function heartBed(middle: Spot, size: number): string {
  const chance = random(3);
  // Negative inside a heart about 1.14 units in reach, with y pointing up; points on the edge are
  // left out. The centre gives −1 and is inside, while x 0, y 1.16 gives a positive value and is
  // outside.
  const inside = (x: number, y: number) => (x * x + y * y - 1) ** 3 - x * x * y ** 3 < 0;
  // The grid reaches 5 / 4.3 = 1.16 each way, just past the heart. Points are tested before they
  // are jittered, so the jitter cannot change which ones are planted. Rows run from the top down,
  // and the final minus turns y to the picture's direction. Scaling by 1.3 across but 0.85 down
  // flattens the bed.
  const places = Array.from({ length: 11 * 11 }, (_, i) => ({ x: ((i % 11) - 5) / 4.3, y: (5 - Math.floor(i / 11)) / 4.3 }))
    .filter(({ x, y }) => inside(x, y))
    .map(({ x, y }) => ({ x: x * size * 1.3 + chance.between(-1, 1), y: -y * size * 0.85 + chance.between(-0.7, 0.7) }));
  const leaves = places.map(({ x, y }) => `<circle cx="${x.toFixed(1)}" cy="${(y + 1.5).toFixed(1)}" r="4.2"/>`).join('');
  // The leaves form one group beneath the flowers, so no leaf covers a neighbouring bloom.
  return stand(middle, `<g fill="${palette.leafDark}">${leaves}</g>${flowers(places, 1.8, palette.ruby)}`);
}

/**
 * Stays last because helpers such as garageDoor and helipad are constants, which must exist by the
 * time a picture is drawn.
 */
export const services: Record<string, MapPicture> = {
  map_build_item10: mapPicture({ width: 310, height: 290, footprint: [-143, 62, 0, 141, 143, 62, 0, -17] }, hospital),
  map_build_item8: mapPicture({ width: 290, height: 260, footprint: [-133, 53, 0, 126, 133, 53, 0, -20] }, policeStation),
};
