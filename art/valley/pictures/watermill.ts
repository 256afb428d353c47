/*
 * Draws a mill beside a stream as one string of SVG, and its moving part a second time for an
 * animation. Places are given as a and b on the ground plus a height h, which toPicture and the
 * lib helpers turn into picture coordinates. Nothing sorts by depth: what is joined later covers
 * what came before. What depends on time goes through atTheWater, which the still picture calls at
 * time 0 and the strip takes as a function. The mill, the race and the wheel are placed by
 * constants that must agree with one another.
 */
import type { Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped, noto } from '../../kit/svg';
import { type Block, blockShadow, dormer, house, type Roof } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { reeds } from '../lib/enclosure';
import { lawn, weeds } from '../lib/garden';
import { doorOn, ivyOn, timberFrame, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture, movingPart } from '../lib/picture';
import { type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { figure } from '../lib/props';
import { stream } from '../lib/stream';
import { plaster, stone, tiles } from '../lib/surfaces';

const place = { width: 220, height: 220, footprint: [-101, 50, 0, 106, 101, 50, 0, -6] } as const;
/**
 * The mill reaches from b 4 to 52, the wheel stands from b 59 to 71, and the race runs from b 56
 * to 98, so the wheel hangs clear of the wall and over the water.
 */
const mill: Block = { a: 18, b: 4, w: 70, d: 48, h: 74 };
const race = { a: 3, b: 56, w: 95, d: 42 };

/** The wheel stands upright before the sunny wall: a ring of buckets between two rims. */
const wheel = { a: 46, b: 59, h: 27, radius: 32, depth: 12, buckets: 12 };

function millWheel(time: number): string {
  const { a, b, h, radius, depth, buckets } = wheel;
  const wood = mix(palette.wood, palette.woodLight, 0.4);
  // Turn 0 is the top of the wheel and a quarter turn lies at a + reach. Depth counts from the
  // wall side outwards, 0 to 12. With the hub at 27 and a radius of 32, the lowest point is at h
  // -5, under the water line.
  const spot = (turn: number, reach: number, deep: number): Spot => ({
    a: a + Math.sin(turn) * reach,
    b: b + deep,
    h: h + Math.cos(turn) * reach,
  });
  // Leaves the path open, so closed shapes add their own z. Each piece starts with an absolute M,
  // which lets pieces be joined in one path.
  const line = (spots: readonly Spot[]) =>
    `M${spots
      .map((one) => toPicture(one))
      .map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`)
      .join('L')}`;
  // A time of 1 moves the wheel on by two buckets, 60 degrees, and not by one: the spokes sit on
  // every second bucket, so only then does the wheel look as it did at time 0 and the loop close.
  const turns = Array.from({ length: buckets }, (_, i) => ((i + 2 * time) / buckets) * Math.PI * 2);
  const circle = (reach: number, deep: number) =>
    `${line(Array.from({ length: 48 }, (_, i) => spot((i / 48) * Math.PI * 2, reach, deep)))}z`;
  // The two circles run the same way, so without evenodd the hole inside 0.78 of the radius would
  // be filled.
  const rim = (deep: number, colour: string) =>
    `<path d="${circle(radius, deep)}${circle(radius * 0.78, deep)}" fill="${colour}" fill-rule="evenodd"/>`;
  // The weight stays between 0 and 1; at the top it is 0.5 + 0.5 * sin(0.5), about 0.74. It
  // follows the present angle, so the light stays in place while the buckets pass through it.
  const lit = (turn: number) => mix(shaded(wood, 0.3), sunlit(wood, 0.28), 0.5 - 0.5 * Math.sin(turn - 0.5)); // the upper left is in the sun
  const bucket = (turn: number) => {
    const slat = [0, 0.18, 0.36].map((step) => spot(turn + step, radius, 0));
    // Goes back in reverse order, so that the outline runs round the slat and does not cross
    // itself. A slat spans 0.36 of the 0.52 radians between buckets, which leaves a gap.
    const near = [0.36, 0.18, 0].map((step) => spot(turn + step, radius, depth));
    const board = [spot(turn, radius * 0.78, 0), spot(turn, radius, 0), spot(turn, radius, depth), spot(turn, radius * 0.78, depth)];
    return `<path d="${line([...slat, ...near])}z" fill="${lit(turn)}"/><path d="${line(board)}z" fill="${shaded(lit(turn), 0.2)}"/>`;
  };
  // Chosen by index and not by angle, so the six spokes travel with their buckets. They end at 0.8
  // of the radius, just past the inner edge of the near rim, which is painted later and hides
  // their tips.
  const spokes = turns
    .filter((_, i) => i % 2 === 0)
    .map((turn) => line([spot(turn, 0, depth), spot(turn, radius * 0.8, depth)]))
    .join('');
  // Four dark discs, a little wider than the rims, give the wheel its thickness and a dark edge.
  // They are filled, so the wheel is not seen through, and they must come first.
  const hull = [0, 4, 8, depth].map((deep) => `<path d="${circle(radius * 1.02, deep)}" fill="${shaded(wood, 0.5)}"/>`).join('');
  const hub = toPicture({ a, b: b + depth, h });
  return [
    hull,
    rim(0, shaded(wood, 0.35)),
    turns.map(bucket).join(''),
    `<path d="${spokes}" stroke="${shaded(wood, 0.3)}" stroke-width="4.4"/><path d="${spokes}" stroke="${sunlit(wood, 0.15)}" stroke-width="2.6"/>`,
    rim(depth, wood),
    `<path d="${circle(radius, depth)}" fill="none" stroke="${sunlit(wood, 0.5)}" stroke-width="1.2"/><path d="${circle(radius * 0.78, depth)}" fill="none" stroke="${shaded(wood, 0.4)}" stroke-width="1"/>`,
    `<circle cx="${hub.x}" cy="${hub.y}" r="5" fill="${shaded(wood, 0.25)}"/><circle cx="${hub.x - 0.6}" cy="${hub.y - 0.6}" r="3.2" fill="${palette.stone}"/>`,
  ].join('');
}

/** Foam where the wheel dips into the water. */
function foam(time: number): string {
  // The seed is fixed and the generator is made anew on each call, so the flecks keep their places
  // from one moment to the next. Each takes three draws, and a further draw would move the ones
  // after it.
  const chance = random(4);
  return Array.from({ length: 13 }, (_, i) => {
    const { x, y } = toPicture({ a: wheel.a + chance.between(-20, 22), b: wheel.b + wheel.depth + chance.between(-1, 4) });
    // The size swings between 0.65 and 1.35 times its drawn value. The shift of i / 5 keeps
    // neighbours out of step, and a whole unit of time brings each back to its start.
    const size = chance.between(2, 3.6) * (1 + 0.35 * Math.sin((time + i / 5) * Math.PI * 2));
    return `<ellipse cx="${x.toFixed(1)}" cy="${(y + 1).toFixed(1)}" rx="${size.toFixed(1)}" ry="${(size * 0.6).toFixed(1)}" fill="${i % 3 ? '#ffffff' : palette.sky}"/>`;
  }).join('');
}

/** Everything at the water: it moves, or stands before what moves. */
const atTheWater = (time: number) =>
  [
    stream(race, 5, time),
    millWheel(time),
    foam(time),
    stand({ a: 82, b: 82 }, clipped('M-12 -20H12V0H-12z', noto('duck', { x: 0, y: -4.4 - Math.sin(time * Math.PI * 2) * 0.8, size: 17 }))),
    reeds({ a: 16, b: 91 }, 14, 3),
    weeds({ a: 66, b: 98 }, { a: 84, b: 97 }, 8, 9, palette.gold),
  ].join('');

function watermill({ w, d }: Plot): string {
  const roof: Roof = { shape: 'gable', ridge: 'a', rise: 32, cover: tiles(colours.terracotta) };
  const base = { ...mill, h: 34 };
  // Starts where the stone storey ends: 34 of stone and 40 of plaster make up the 74 of the whole
  // mill, which the shadow and the dormer still use.
  const upper = { ...mill, h: mill.h - 34, base: 34 };
  return [
    lawn({ a: 0, b: 0, w, d }),
    blockShadow(mill, 12),
    house(base, {
      walls: stone(mix(palette.stone, colours.sand, 0.4)),
      seed: 3,
      eaves: false,
      shady: doorOn({ x: 9, width: 14, height: 27, colour: palette.teal, arched: true }) + ivyOn(42, 12, 30, 3),
    }),
    house(upper, {
      walls: plaster(),
      seed: 4,
      plinth: null,
      roof,
      sunny: timberFrame(mill.w, upper.h) + windowOn({ x: 50, up: 8, width: 11, height: 14 }),
      shady: timberFrame(mill.d, upper.h) + windowOn({ x: 17, up: 9, width: 14, height: 16, flowers: palette.ruby }),
    }),
    dormer(mill, roof, { side: 'sunny', at: 26, down: 13 }),
    atTheWater(0),
    figure({ a: 96, b: 52 }, 'basket', 13),
  ].join('');
}

export const watermills: Record<string, MapPicture> = { map_shop_group2_item18: mapPicture(place, watermill) };
/**
 * Takes the same place as the still picture, so that the moving water and wheel fall exactly on
 * the ones painted there.
 */
export const watermillStrips: Strips = { map_shop_group2_item18_animation: movingPart(place, 12, atTheWater) };
