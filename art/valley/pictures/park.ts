/*
 * Draws four garden pieces as SVG text: a vase in bloom, a tree with a round bench, a bird house
 * and a rabbit cut from a hedge. Each function finds the middle for its piece and builds it from
 * the ground up, giving every part the height at which it starts. Those heights are plain numbers
 * that depend on each other, so a change to a lower part has to be carried upwards. Parts are
 * painted in the order listed, and where leaves and flowers share a generator, the order of
 * building also settles their scatter.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { house, solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { grass, lawn, weeds } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { flowers, leafClump, leafyTree } from '../lib/plants';
import { type Plot, roundness, stand, toPicture } from '../lib/projection';
import { spotShadow } from '../lib/props';
import { disc, drum, post, tapered } from '../lib/round';
import { flat, planks, tiles } from '../lib/surfaces';
import { moulding } from '../lib/towers';

const marble = mix(colours.white, palette.stone, 0.22);

/** A great vase in which half a garden is in bloom. */
function flowerVase({ w, d }: Plot): string {
  const [a, b] = [w / 2, d / 2];
  const chance = random(5);
  // The middle of the bouquet as a point in the picture. Leaves and flowers are drawn round it
  // directly, without being stood on a spot.
  const { x, y } = toPicture({ a, b, h: 44 });
  const dome = (count: number, reach: number) =>
    Array.from({ length: count }, () => {
      // The square root spreads flowers evenly over the disc; without it they would crowd in the
      // middle. A draw of 0.25 lands halfway out, and the inner half of the radius holds just a
      // quarter of the area.
      const [angle, out] = [chance.between(0, Math.PI * 2), Math.sqrt(chance.next())];
      // Sideways the flowers reach 29, but up and down only 29 × 0.66 = 19.1, which keeps them
      // within the leaf clump of 30 by 20. They are then sorted so that lower ones overlap higher
      // ones.
      return { x: x + Math.cos(angle) * out * reach, y: y + Math.sin(angle) * out * reach * 0.66 };
    }).sort((one, other) => one.y - other.y);
  // Four strands of ivy hang over the rim, every second one 4 lower. Those on the left are lighter
  // and those on the right darker. They draw from the generator before the bouquet does, though
  // they are painted after its leaves.
  const trailing = [-25, -17, 16, 24].map((side, i) =>
    leafClump({ x: x + side, y: y + 15 + (i % 2) * 4, rx: 5, ry: 8, tones: foliage.ivy, leaf: 4, light: side < 0 ? 0.1 : -0.1 }, chance),
  );
  // The foot narrows from 10 to 6, where the next part starts with radius 6 at height 10. That
  // part widens to 18 and ends at 32, one above the base of the rim, so no gap shows. Five rounds
  // of 11 flowers make 55, and each round gets fresh places.
  return [
    spotShadow({ a, b }, 22),
    solid({ a: a - 12, b: b - 12, w: 24, d: 24, h: 5 }, flat(palette.stone), flat(marble), 3),
    tapered({ a, b, radius: 10, base: 5 }, 5, 6, marble),
    tapered({ a, b, radius: 6, base: 10 }, 22, 18, marble),
    drum({ a, b, radius: 19, base: 31 }, 5, marble, colours.soil),
    moulding({ a, b, radius: 19.2, base: 32.5 }, 2, palette.gold),
    leafClump({ x, y: y + 2, rx: 30, ry: 20, leaf: 6 }, chance),
    ...trailing,
    ...[palette.ruby, colours.white, palette.gold, palette.ruby, colours.white].map((colour) => flowers(dome(11, 29), 3.1, colour)),
  ].join('');
}

/** A shade tree with a bench all round its trunk. */
function treeBench({ w, d }: Plot): string {
  const [a, b] = [w / 2, d / 2 + 2];
  const wood = mix(palette.woodLight, colours.sand, 0.25);
  // Height 12 is the top of the seat, which starts at 9 and is 3 thick. The legs and the lines
  // between the boards are placed from this point.
  const { x, y } = toPicture({ a, b, h: 12 });
  const spokes = (inner: number, outer: number, from: number, to: number) =>
    Array.from({ length: 25 }, (_, i) => {
      // Both ends of the range are included. Over a full turn the last line falls on the first,
      // which leaves 24 lines, 15 degrees apart.
      const turn = from + ((to - from) * i) / 24;
      // A circle on the ground looks like an ellipse here, so the lines run between two ellipses
      // and not between two circles.
      const [near, far] = [roundness(inner), roundness(outer)];
      return `M${x + near.rx * Math.cos(turn)} ${y + near.ry * Math.sin(turn)}L${x + far.rx * Math.cos(turn)} ${y + far.ry * Math.sin(turn)}`;
    }).join('');
  const back = { a, b, radius: 11, base: 12 };
  // The tree goes in after the seat and before the back rest, so the rest hides the foot of the
  // trunk and seems to go round it. Book and cup come later still, as they lie on the seat in
  // front.
  return [
    lawn({ a: 0, b: 0, w, d }),
    disc({ a: a + 7, b: b + 2, radius: 27 }, '#16282a', 'opacity="0.28"'),
    drum({ a, b, radius: 22 }, 9, shaded(palette.wood, 0.45)),
    ...[-1.2, -0.4, 0.4, 1.2].map((turn) => {
      // Angles count from the nearest point of the seat, with sine for across and cosine for down,
      // so all four legs stand on the visible front side. They begin 3 below the seat's top, its
      // thickness, and are 9 long, the height beneath it.
      const { rx, ry } = roundness(23);
      return `<rect x="${x + rx * Math.sin(turn) - 1.6}" y="${y + 3 + ry * Math.cos(turn)}" width="3.2" height="9" fill="${wood}"/>`;
    }),
    drum({ a, b, radius: 25, base: 9 }, 3, wood, sunlit(wood, 0.2)),
    `<path d="${spokes(11, 25, 0, Math.PI * 2)}" stroke="${shaded(wood, 0.3)}" stroke-width="0.9"/>`,
    stand({ a, b, h: 10 }, leafyTree({ height: 101, seed: 9 })),
    tapered(back, 11, 9, wood, 'none'),
    stand({ a: a + 3, b: b + 18, h: 12 }, noto('open-book', { x: 0, y: -3, size: 12 })),
    stand({ a: a + 13, b: b + 13, h: 12 }, noto('hot-beverage', { x: 0, y: -4, size: 9 })),
    weeds({ a: a - 22, b: b + 24 }, { a: a + 24, b: b + 22 }, 4, 6, palette.gold),
  ].join('');
}

/** A small house for small tenants. */
function birdHouse({ w, d }: Plot): string {
  const [a, b] = [w / 2, d / 2];
  // `up` counts upwards from the foot of the wall. Both walls are 24 wide, so the 12 passed below
  // puts the hole in the middle, with the perch 6.5 beneath it.
  const hole = (x: number, up: number) =>
    `<circle cx="${x}" cy="${-up}" r="4" fill="${colours.white}"/><circle cx="${x}" cy="${-up}" r="3" fill="${shaded(palette.woodDark, 0.5)}"/><path d="M${x - 2.5} ${-up + 6.5}h5" stroke="${palette.woodLight}" stroke-width="1.8" stroke-linecap="round"/>`;
  const chance = random(6);
  // Ivy climbs in steps of 9, changing sides each time, and thins from 6 to 3.6 half-width at the
  // top.
  const climber = [4, 13, 22, 31, 40].map((up, i) =>
    leafClump({ x: i % 2 ? 2.5 : -2.5, y: -up, rx: 6 - i * 0.6, ry: 6, tones: foliage.ivy, leaf: 3.4, light: i % 2 ? -0.05 : 0.1 }, chance),
  );
  const blossoms = Array.from({ length: 13 }, () => ({ x: chance.between(-6, 6), y: -chance.between(2, 42) }));
  // The post is 62 high and so runs through the floor, which lies from 57 to 60; floor and house
  // are painted later and hide its end. The floor reaches 4 past the walls on each side, and the
  // bird sits on that ledge.
  return [
    spotShadow({ a, b }, 11),
    post({ a, b }, 62, 6, palette.woodLight),
    stand({ a, b }, climber.join('') + flowers(blossoms, 1.7, palette.ruby)),
    solid({ a: a - 16, b: b - 16, w: 32, d: 32, h: 3, base: 57 }, flat(palette.woodLight), planks(palette.woodLight), 2),
    house(
      { a: a - 12, b: b - 12, w: 24, d: 24, h: 27, base: 60 },
      {
        walls: planks(mix(palette.gold, colours.white, 0.45), true, 5),
        seed: 3,
        plinth: null,
        roof: { shape: 'gable', ridge: 'b', rise: 18, overhang: 4, cover: tiles(palette.teal, 5) },
        sunny: hole(12, 16),
        shady: hole(12, 11),
      },
    ),
    stand({ a: a - 9, b: b + 15, h: 60 }, noto('bird', { x: 0, y: -5, size: 15 })),
  ].join('');
}

/** A rabbit cut from a hedge, with a ribbon for Sundays. */
function hedgeRabbit({ w, d }: Plot): string {
  const [a, b] = [w / 2, d / 2];
  const chance = random(8);
  const leaves = (x: number, y: number, rx: number, ry: number, light = 0) =>
    leafClump({ x, y, rx, ry, tones: foliage.wild, leaf: 3, light: light + 0.06 }, chance);
  // The turn is made about the ear's root at height 46, not about its middle. The clump reaches
  // 1.5 below that root, so a leaning ear stays joined to the head.
  const ear = (x: number, lean: number, light: number) =>
    `<g transform="translate(${x} -46) rotate(${lean})">${leaves(0, -11, 4, 12.5, light)}</g>`;
  // Listed from back to front: tail, haunch, body, feet, then one ear before the head and the
  // other after it, and the face and ribbon on top. The clumps draw from one generator in this
  // order, so moving one can change the leaves of those that follow.
  const rabbit = [
    flowers(
      [
        { x: 20, y: -9 },
        { x: 23, y: -12 },
        { x: 22, y: -7 },
        { x: 19, y: -13 },
      ],
      2.6,
      colours.white,
    ),
    leaves(7, -14, 15, 15, -0.08),
    leaves(-1, -19, 12, 17),
    leaves(-9, -4, 7, 4.5, 0.06),
    leaves(7, -3.5, 9, 4.5, -0.05),
    ear(3, 24, -0.1),
    leaves(-5, -39, 12.5, 10.5, 0.05),
    ear(-6, -12, 0.1),
    `<circle cx="-9" cy="-41" r="1.9" fill="${palette.ink}"/><circle cx="-9.6" cy="-41.7" r="0.7" fill="#ffffff"/><circle cx="-16.6" cy="-37.5" r="1.7" fill="${mix(palette.ruby, palette.cream, 0.3)}"/>`,
    `<path d="M-3 -27l-9 -5q-3 5 0 10zM-3 -27l9 -5q3 5 0 10z" fill="${palette.ruby}"/><circle cx="-3" cy="-27" r="2.6" fill="${palette.rubyDark}"/>`,
  ];
  // The rabbit stands at 6, the height of its box. The scaling is done inside `stand`, about the
  // point between its feet, so it shrinks without lifting off.
  return [
    spotShadow({ a, b }, 18),
    solid({ a: a - 12, b: b - 12, w: 24, d: 24, h: 6 }, flat(colours.white), flat(grass), 3),
    stand({ a: a + 2, b: b + 2, h: 6 }, `<g transform="scale(0.93)">${rabbit.join('')}</g>`),
  ].join('');
}

export const park: Record<string, MapPicture> = {
  map_shop_group2_item4: mapPicture({ width: 100, height: 100, footprint: [-46, 21, 0, 46, 46, 21, 0, -4] }, flowerVase),
  map_shop_group2_item22: mapPicture({ width: 150, height: 160, footprint: [-69, 38, 0, 76, 69, 38, 0, 0] }, treeBench),
  map_shop_group2_item23: mapPicture({ width: 80, height: 150, footprint: [-37, 51, 0, 71, 37, 51, 0, 31] }, birdHouse),
  map_shop_group2_item25: mapPicture({ width: 90, height: 100, footprint: [-41, 23, 0, 46, 41, 23, 0, 0] }, hedgeRabbit),
};
