/*
 * Draws the small outdoor pictures of the map, from a picnic and swings to a gazebo and a pool, as
 * strings of SVG. Each drawing function gets the size of its plot, places shapes by ground
 * position a, b and height h, and joins them into one string. The order in that string is the
 * order of painting, so as a rule what stands farther back comes first and nearer things cover it.
 * The functions share no changing state; the table at the end ties them to their names and sizes.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { flowerBed, lawn, walkway, weeds } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush, leafyTree } from '../lib/plants';
import { onGround, type Plot, type Spot, slope, stand, toPicture } from '../lib/projection';
import { bench, laid, lamp, parasol, pot, spotShadow, table } from '../lib/props';
import { ball, corners, disc, drum, pointedRoof, post } from '../lib/round';
import { flat, paving } from '../lib/surfaces';

const marble = mix(colours.white, palette.stone, 0.22);

function picnicPlace({ w, d }: Plot): string {
  const seat = (b: number) => table({ a: 10, b, w: 35, d: 8 }, 9);
  // The seat at b 8 comes before the table at b 19 and the one at b 40 after it, so the table
  // covers part of the far seat and the near seat stands in front. The food has to follow the
  // table, or the top would hide it.
  return [
    lawn({ a: 0, b: 0, w, d }),
    seat(8),
    table({ a: 8, b: 19, w: 39, d: 17 }, 17),
    onTop({ a: 19, b: 28, h: 19 }, 'teapot', 15),
    onTop({ a: 33, b: 25, h: 19 }, 'red-apple', 9),
    onTop({ a: 40, b: 31, h: 19 }, 'pie', 13),
    seat(40),
    weeds({ a: 6, b: 50 }, { a: 48, b: 50 }, 3, 5, colours.white),
  ].join('');
}

/** Something from the picture set that stands on a table. */
const onTop = (spot: Spot, name: string, size: number) => stand(spot, noto(name, { x: 0, y: -size * 0.42, size }));

function swings({ w, d }: Plot): string {
  const [left, right] = [
    { a: 8, b: 32 },
    { a: 56, b: 32 },
  ];
  const top = 57;
  const wood = palette.woodLight;
  // The foot moves along b by lean while the head stays at the beam, so -16 and 18 put the feet at
  // b 16 and b 50. The thinner light stroke, 0.8 to the left, leaves a dark edge that makes the
  // pole look round.
  const leg = (spot: { a: number; b: number }, lean: number) => {
    const [foot, head] = [toPicture({ a: spot.a, b: spot.b + lean }), toPicture({ ...spot, h: top })];
    return `<path d="M${foot.x} ${foot.y}L${head.x} ${head.y}" stroke="${shaded(wood, 0.3)}" stroke-width="5" stroke-linecap="round"/><path d="M${foot.x - 0.8} ${foot.y}L${head.x - 0.8} ${head.y}" stroke="${sunlit(wood, 0.15)}" stroke-width="3" stroke-linecap="round"/>`;
  };
  const beam = [toPicture({ ...left, a: left.a - 3, h: top }), toPicture({ ...right, a: right.a + 3, h: top })];
  const swing = (a: number, push: number, colour: string) => {
    // The seat keeps h 15 whatever the push, inside the board that spans 14 to 16.4, so a large
    // push would visibly stretch the ropes.
    const [hook, seat] = [toPicture({ a, b: 32, h: top }), toPicture({ a, b: 32 + push, h: 15 })];
    const other = 11;
    // A step of dx along the a axis also goes dx * slope down the picture; without that the second
    // rope would miss the slanting beam and seat.
    const rope = (dx: number) => `M${hook.x + dx} ${hook.y + dx * slope}L${seat.x + dx} ${seat.y + dx * slope}`;
    return `<path d="${rope(0)}${rope(other)}" stroke="${palette.paperEdge}" stroke-width="1.5"/>${solid({ a: a - 1, b: 29 + push, w: 14, d: 7, h: 2.4, base: 14 }, flat(shaded(colour, 0.15)), flat(colour), 1)}`;
  };
  // The swings hang between the two pairs of legs: those leaning back are painted before them,
  // those leaning forward after. The beam comes later still, to cover the heads of the legs and
  // the hooks.
  return [
    lawn({ a: 0, b: 0, w, d }),
    onGround({ a: 12, b: 18 }, `<rect width="42" height="34" rx="12" fill="${colours.sand}" opacity="0.75"/>`),
    spotShadow({ a: 34, b: 38 }, 22),
    leg(left, -16),
    leg(right, -16),
    swing(16, -3, palette.ruby),
    swing(38, 8, palette.teal),
    leg(left, 18),
    leg(right, 18),
    `<path d="M${beam[0]!.x} ${beam[0]!.y}L${beam[1]!.x} ${beam[1]!.y}" stroke="${shaded(wood, 0.35)}" stroke-width="6" stroke-linecap="round"/><path d="M${beam[0]!.x} ${beam[0]!.y - 1}L${beam[1]!.x} ${beam[1]!.y - 1}" stroke="${sunlit(wood, 0.2)}" stroke-width="3.4" stroke-linecap="round"/>`,
    weeds({ a: 4, b: 60 }, { a: 60, b: 60 }, 3, 6, colours.white),
  ].join('');
}

const basicTree = ({ w, d }: Plot) =>
  stand({ a: w / 2, b: d / 2 }, leafyTree({ height: 106, seed: 12 })) +
  weeds({ a: w / 2 - 7, b: d / 2 + 7 }, { a: w / 2 + 9, b: d / 2 + 7 }, 2, 7, colours.white);

const cherryTree = ({ w, d }: Plot) =>
  stand({ a: w / 2, b: d / 2 }, leafyTree({ height: 114, seed: 4, tones: foliage.blossom })) +
  weeds({ a: w / 2 - 9, b: d / 2 + 9 }, { a: w / 2 + 12, b: d / 2 + 9 }, 5, 7, mix(palette.ruby, palette.cream, 0.7));

const streetLamp = ({ w, d }: Plot) =>
  lamp({ a: w / 2, b: d / 2 }, 92) + weeds({ a: w / 2 - 5, b: d / 2 + 5 }, { a: w / 2 + 7, b: d / 2 + 5 }, 2, 5);

function gazebo({ w, d }: Plot): string {
  const [a, b] = [w / 2, d / 2 - 3];
  const ring = (radius: number, base = 0) => ({ a, b, radius, base });
  // Sorting by a + b puts the far pillars first. The first four are painted before the bench and
  // the last four after the railing, so the bench stands inside the ring and the near pillars
  // cover the ends of the rails.
  const pillars = corners(ring(33, 9), 8, 0.5).sort((one, other) => one.a + one.b - other.a - other.b);
  const pillar = (spot: { a: number; b: number }) => post({ ...spot, h: 9 }, 52, 3.8, colours.white);
  // Heights build on each other: the drums of 4 and 5 make a floor at 9, and the bench, pillars
  // and railing start there. The upper roof begins at 93, below the lower one's tip at 59 + 40 =
  // 99, so no gap shows. Changing one height means moving everything above it.
  return [
    lawn({ a: 0, b: 0, w, d }),
    disc({ a: a + 9, b: b + 2, radius: 41 }, '#16282a', 'opacity="0.26"'),
    drum(ring(40), 4, palette.stone),
    drum(ring(37, 4), 5, marble, mix(palette.woodLight, colours.sand, 0.5)),
    pillars.slice(0, 4).map(pillar).join(''),
    bench({ a: a - 14, b: b - 22, h: 9 }, 'sunny', 28, colours.white),
    railing(ring(33, 9)),
    pillars.slice(4).map(pillar).join(''),
    pointedRoof(ring(44, 59), 40, 8, [palette.teal]),
    pointedRoof(ring(13, 93), 17, 8, [palette.teal]),
    ball({ a, b, h: 112 }, 3, palette.gold),
    solid({ a: a - 9, b: d - 12, w: 18, d: 8, h: 4 }, flat(palette.stone), flat(marble), 3),
    pot({ a: a - 18, b: d - 8 }, 6, colours.terracotta, foliage.summer, palette.ruby),
    pot({ a: a + 19, b: d - 9 }, 6, colours.terracotta, foliage.summer, palette.ruby),
  ].join('');
}

/** A low railing between the front pillars; the entrance on the sunny side stays open. */
function railing(ring: { a: number; b: number; radius: number; base: number }): string {
  const places = corners(ring, 8, 0.5);
  // Number 7 joins the last corner to corner 0 through the remainder, so the three stretches 7-0,
  // 0-1 and 1-2 form one unbroken run.
  return [0, 1, 7]
    .map((i) => {
      const [from, to] = [toPicture(places[i]!), toPicture(places[(i + 1) % 8]!)];
      // The half step puts the bars at 0.1, 0.3, 0.5, 0.7 and 0.9 of a stretch, so none falls on a
      // pillar.
      const bars = Array.from(
        { length: 5 },
        (_, k) => `M${from.x + ((to.x - from.x) * (k + 0.5)) / 5} ${from.y + ((to.y - from.y) * (k + 0.5)) / 5}v-12`,
      ).join('');
      return `<path d="M${from.x} ${from.y - 12}L${to.x} ${to.y - 12}M${from.x} ${from.y - 2}L${to.x} ${to.y - 2}" stroke="${colours.white}" stroke-width="2.4"/><path d="${bars}" stroke="${shaded(colours.white, 0.1)}" stroke-width="1.5"/>`;
    })
    .join('');
}

function swimmingPool({ w, d }: Plot): string {
  // The basin ends at w - 28 and d - 38. Its white rim reaches 4 farther, to d - 34, which leaves
  // room for the loungers from d - 33 onwards.
  const basin = { a: 26, b: 24, w: w - 54, d: d - 62 };
  const tone = mix(palette.water, palette.tealLight, 0.55);
  const chance = random(4);
  const light = Array.from({ length: 34 }, () => `M${chance.between(0, basin.w)} ${chance.between(0, basin.d)}q5 -4 10 0t10 0`).join('');
  // The second rectangle starts 5 in from the left and top, so a paler strip stays visible along
  // those two edges and gives the basin depth.
  const water = `<rect width="${basin.w}" height="${basin.d}" fill="${mix(colours.white, tone, 0.4)}"/><rect x="5" y="5" width="${basin.w - 5}" height="${basin.d - 5}" fill="${tone}"/><path d="${light}" fill="none" stroke="#ffffff" stroke-width="1.6" opacity="0.55"/>`;
  const lounger = (a: number, cloth: string) =>
    solid({ a, b: d - 30, w: 11, d: 21, h: 4, base: 3 }, flat(shaded(colours.white, 0.15)), flat(cloth), 1) +
    solid({ a, b: d - 33, w: 11, d: 5, h: 9, base: 3 }, flat(cloth), flat(sunlit(cloth, 0.4)), 1);
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 8, b: 8, w: w - 16, d: d - 16 }, paving(mix(colours.sand, colours.white, 0.4), 12), 4),
    onGround({ a: basin.a - 4, b: basin.b - 4 }, `<rect width="${basin.w + 8}" height="${basin.d + 8}" rx="4" fill="${colours.white}"/>`),
    onGround(basin, water),
    laid({ a: 60, b: 52 }, 'ring-buoy', 24),
    ladder(basin.a + basin.w - 16, basin.b),
    lounger(34, palette.teal),
    lounger(52, palette.ruby),
    parasol({ a: 72, b: d - 20 }, 17, 42, [palette.ruby, colours.white]),
    lounger(86, palette.teal),
    pot({ a: 14, b: 16 }, 9, colours.terracotta, foliage.birch),
    pot({ a: w - 13, b: 15 }, 9, colours.terracotta, foliage.summer, palette.gold),
    stand({ a: w - 12, b: d - 24 }, bush({ height: 15, seed: 5, fruit: mix(palette.ruby, palette.cream, 0.4) })),
    flowerBed({ a: 10, b: 34, w: 10, d: 60 }, [palette.gold, colours.white], 4),
  ].join('');
}

function ladder(a: number, b: number): string {
  const { x, y } = toPicture({ a, b });
  return `<path d="M${x} ${y + 6}v-12q0 -5 -5 -3M${x + 9} ${y + 11}v-12q0 -5 -5 -3" fill="none" stroke="${palette.stoneDark}" stroke-width="2.6"/><path d="M${x - 0.5} ${y + 6}v-12q0 -5 -5 -3M${x + 8.5} ${y + 11}v-12q0 -5 -5 -3" fill="none" stroke="#ffffff" stroke-width="1.2"/>`;
}

/**
 * A footprint holds four x, y pairs: the left, near, right and far corners of the plot. The near
 * corner lies 4 above the lower edge, measured from the middle of the picture, as in 90 / 2 - 4 =
 * 41, so a new height shifts all four y values. The table must stay below the tree and lamp
 * constants, which it reads as it is built.
 */
export const garden: Record<string, MapPicture> = {
  map_shop_group2_item2: mapPicture({ width: 120, height: 90, footprint: [-55, 11, 0, 41, 55, 11, 0, -19] }, picnicPlace),
  map_shop_group2_item3: mapPicture({ width: 140, height: 120, footprint: [-64, 21, 0, 56, 64, 21, 0, -14] }, swings),
  map_shop_group2_item7: mapPicture({ width: 50, height: 130, footprint: [-23, 48, 0, 61, 23, 48, 0, 35] }, streetLamp),
  map_shop_group2_item9: mapPicture({ width: 150, height: 170, footprint: [-69, 43, 0, 81, 69, 43, 0, 5] }, cherryTree),
  map_shop_group2_item13: mapPicture({ width: 120, height: 150, footprint: [-55, 41, 0, 71, 55, 41, 0, 11] }, basicTree),
  map_build_item1: mapPicture({ width: 190, height: 190, footprint: [-87, 43, 0, 91, 87, 43, 0, -5] }, gazebo),
  map_build_item2: mapPicture({ width: 300, height: 200, footprint: [-138, 20, 0, 96, 138, 20, 0, -56] }, swimmingPool),
};
