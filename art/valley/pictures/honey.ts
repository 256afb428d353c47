/*
 * Builds four honey pictures as SVG markup: a round hut with a straw roof, a group of box hives, a
 * market stand and a tree with hanging hives. Small helpers return finished fragments for a dome
 * of straw, a hive, a jar or a bee, and the scene functions join these in painting order, so later
 * pieces cover earlier ones. The straw dome serves both as the hut's roof and as the body of the
 * little hives. Three mixed colours for straw, honey and lavender are shared throughout, and the
 * table at the end gives each scene its own frame and key.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { id, noto } from '../../kit/svg';
import { climber } from '../lib/animals';
import { blockShadow, canopy, solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { sandyGround } from '../lib/enclosure';
import { lawn, weeds } from '../lib/garden';
import { oldTree } from '../lib/greatTrees';
import { doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush } from '../lib/plants';
import { onShadyWall, onSunnyWall, type Plot, roundness, type Spot, stand, toPicture } from '../lib/projection';
import { pot, spotShadow } from '../lib/props';
import { ball, disc, drum, post, type Ring } from '../lib/round';
import { flat, planks, stripes } from '../lib/surfaces';

/* All about honey. Straw hives, golden combs and a few bees belong to each of these pictures. */

const short = (value: number) => Number(value.toFixed(1));
const straw = mix(palette.gold, palette.paperEdge, 0.45);
const honey = mix(palette.gold, palette.goldDark, 0.45);
const lavender = mix(palette.night, palette.sky, 0.5);

/** Coils of straw that close to a dome, as on an old beehive. */
function strawDome({ a, b, radius, base = 0 }: Ring, height: number, coils: number): string {
  const { x, y } = toPicture({ a, b, h: base });
  // The gradient defined at the end and the fills of the coils must carry the same key, or the
  // straw would lose its colour.
  const key = id('straw');
  // The angle at which a coil begins, from the foot towards the top. With 6 coils it goes from
  // about 3 degrees for the first to 85 for the end of the last, so it never reaches 90 and the
  // topmost coil keeps some breadth.
  const turn = (i: number) => ((i + 0.2) / (coils + 0.6)) * (Math.PI / 2);
  const rings = Array.from({ length: coils }, (_, i) => {
    // A power below 1 makes the dome fuller than a ball: at 45 degrees the radius is still 0.77 of
    // the whole instead of 0.71.
    const { rx, ry } = roundness(radius * Math.cos(turn(i)) ** 0.75);
    const foot = y - height * Math.sin(turn(i));
    // The additional 1 lets each coil reach under the next, which is painted later, so no seam
    // stays open between them.
    const rise = height * (Math.sin(turn(i + 1)) - Math.sin(turn(i))) + 1;
    const ticks = Array.from({ length: 15 }, (_, tick) => {
      // Odd coils are shifted by half a step, so that the stitches alternate as in a bond of
      // bricks. Dividing by 15.5 keeps even the last shifted stitch within the half turn, on the
      // side of the coil that can be seen.
      const angle = ((tick + 0.5 + (i % 2) / 2) / 15.5) * Math.PI;
      return `M${short(x - Math.cos(angle) * rx)} ${short(foot + Math.sin(angle) * ry)}l${short(rise * 0.25)} ${short(-rise * 0.9)}`;
    });
    const [left, right] = [short(x - rx), short(x + rx)];
    // The sweep flag 0 bends this arc downwards, along the front of the coil. It is used twice, as
    // the lower edge of the filled band and as the dark line beneath it.
    const under = `M${left} ${short(foot)}A${rx} ${ry} 0 0 0 ${right} ${short(foot)}`;
    const gleam = `M${short(x - rx * 0.96)} ${short(foot - rise * 0.6)}A${rx} ${ry} 0 0 0 ${short(x + rx * 0.5)} ${short(foot - rise * 0.6 + ry * 0.86)}`;
    return [
      `<path d="${under}v${short(-rise)}A${rx} ${ry} 0 0 0 ${left} ${short(foot - rise)}z" fill="url(#${key})"/>`,
      `<path d="${ticks.join('')}" stroke="${shaded(straw, 0.28)}" stroke-width="0.8" opacity="0.6"/>`,
      `<path d="${under}" fill="none" stroke="${shaded(straw, 0.5)}" stroke-width="1.3" opacity="0.75"/>`,
      `<path d="${gleam}" fill="none" stroke="${sunlit(straw, 0.6)}" stroke-width="1.3" opacity="0.8"/>`,
    ].join('');
  });
  // The light falls from the left: the brightest stop lies at 0.35 and the darkest at the right
  // edge.
  return `<linearGradient id="${key}"><stop offset="0" stop-color="${sunlit(straw, 0.15)}"/><stop offset="0.35" stop-color="${sunlit(straw, 0.3)}"/><stop offset="0.65" stop-color="${straw}"/><stop offset="1" stop-color="${shaded(mix(straw, palette.goldDark, 0.4), 0.4)}"/></linearGradient>${rings.join('')}`;
}

/**
 * Shadow and lift grow with the size: a pot of 24 gets a shadow of 7.2 and is raised by 9.12.
 */
const honeyPot = (spot: Spot, size: number) =>
  spotShadow(spot, size * 0.3) + stand(spot, noto('honey-pot', { x: 0, y: -size * 0.38, size }));

/**
 * A mirrored bee gets the opposite sign for its 12, so that the value turns over together with the
 * picture.
 */
const bee = (spot: Spot, size = 12, mirror = false) => climber(spot, 'honeybee', size, mirror ? 12 : -12, mirror);

/** A straw hive on a small stool. */
function skep({ a, b }: Spot, radius: number): string {
  // The entrance lies near the front of the dome, 0.92 of the radius along b, and 4 above the
  // stool's top at 7. It is painted last, over the coils.
  const { x, y } = toPicture({ a, b: b + radius * 0.92, h: 11 });
  return `${spotShadow({ a, b }, radius * 1.2)}${drum({ a, b, radius: radius * 1.2 }, 7, palette.woodLight)}${strawDome({ a, b, radius, base: 7 }, radius * 2.1, 6)}<path d="M${x - 3} ${y}q0 -5.4 3 -5.4t3 5.4z" fill="${palette.ink}"/>`;
}

function beekeepersHut({ w, d }: Plot): string {
  const [a, b, radius] = [42, 36, 29];
  const wall = mix(colours.plaster, palette.goldLight, 0.35);
  const window = { up: 13, width: 11, height: 13, arched: true, frame: palette.wood, flowers: palette.ruby } as const;
  // The factor 0.7 comes close to the cosine of 45 degrees, so this spot lies on the round wall
  // halfway between its two visible sides. For radius 29 it is 28.7 from the centre, and the door
  // can face the viewer there.
  const front: Spot = { a: a + radius * 0.7, b: b + radius * 0.7, h: 4 };
  // The wall reaches from 5 to 47 and the straw roof starts at 40 with a radius of 35, so its
  // eaves hang 7 below the top of the wall and 6 beyond it. The roof therefore has to follow the
  // windows and the door. The dome ends near 90, where the small drum from 88 to 92 closes it and
  // carries the golden ball.
  return [
    lawn({ a: 0, b: 0, w, d }),
    drum({ a: 68, b: 62, radius: 6 }, 2, palette.stone) + drum({ a: 78, b: 70, radius: 5 }, 1.5, palette.stone),
    stand({ a: 10, b: 24 }, bush({ height: 16, seed: 3, fruit: lavender })),
    disc({ a: a + 10, b: b + 2, radius: 35 }, '#16282a', 'opacity="0.3"'),
    drum({ a, b, radius: radius + 2 }, 5, palette.stone),
    drum({ a, b, radius, base: 5 }, 42, wall),
    onSunnyWall({ a: a - 17, b: b + radius * 0.94, h: 5 }, windowOn({ x: 0, ...window })),
    onShadyWall({ a: a + radius * 0.94, b: b - 6, h: 5 }, windowOn({ x: 0, ...window })),
    stand(
      front,
      doorOn({ x: -10, width: 20, height: 31, arched: true, colour: mix(palette.teal, palette.tealDark, 0.2), frame: palette.wood }),
    ),
    stand({ ...front, h: 5 }, `<path d="M-17 -31Q0 -41 17 -31" fill="none" stroke="${palette.night}" stroke-width="6" opacity="0.22"/>`),
    strawDome({ a, b, radius: 35, base: 40 }, 50, 8),
    drum({ a, b, radius: 3.5, base: 88 }, 4, straw),
    ball({ a, b, h: 94 }, 3, palette.gold),
    skep({ a: 76, b: 18 }, 8),
    skep({ a: 80, b: 40 }, 8),
    honeyPot({ a: 14, b: 70 }, 24),
    stand({ a: 42, b: 72 }, bush({ height: 10, seed: 6, fruit: lavender })),
    stand({ a: 30, b: 72 }, bush({ height: 8, seed: 8, fruit: palette.gold })),
    bee({ a: 84, b: 62, h: 14 }, 13),
    bee({ a: 82, b: 40, h: 34 }, 12, true),
    bee({ a: 14, b: 62, h: 30 }, 12, true),
  ].join('');
}

/** A hive of wooden boxes on feet, with a little roof and a landing board. */
function boxHive({ a, b }: Spot, boxes: number, colour: string): string {
  const [w, d, high] = [18, 16, 10];
  // Feet are 6 high although the boxes begin at 5, so they end inside the lowest box and leave no
  // gap.
  const foot = (i: number, j: number) => post({ a: a + i, b: b + j }, 6, 2.6, palette.woodDark);
  // Boxes are stacked from the bottom, at 5, 15 and 25 when there are three, and every other one
  // is painted lighter to tell them apart.
  const tiers = Array.from({ length: boxes }, (_, i) => {
    const paint = i % 2 ? sunlit(colour, 0.22) : colour;
    return solid({ a, b, w, d, h: high, base: 5 + i * high }, planks(paint, false, 5), flat(sunlit(paint, 0.3)), i + 1);
  });
  // On the wall, up is negative. The grip of the first box has its top at 12 and each further one
  // lies 10 higher, the height of a box, so it keeps the same place on every box.
  const grips = Array.from(
    { length: boxes },
    (_, i) => `<rect x="6" y="${-12 - i * high}" width="6" height="1.8" rx="0.9" fill="${shaded(colour, 0.5)}"/>`,
  ).join('');
  // Sits on the topmost box, at 35 for a hive of three, and juts out by 2 on each side. It is made
  // here but painted last, so that it covers the upper edges.
  const roof = solid(
    { a: a - 2, b: b - 2, w: w + 4, d: d + 4, h: 4, base: 5 + boxes * high },
    flat(palette.stone),
    flat(sunlit(palette.stone, 0.5)),
    1,
  );
  // The entrance spans 5.6 to 8 above the ground, and the landing board before it ends at 5.8, so
  // the bees' way in begins level with the board.
  return [
    blockShadow({ a, b, w, d, h: 14 + boxes * 5 }),
    foot(1, 1) + foot(w - 1, 1) + foot(1, d - 1) + foot(w - 1, d - 1),
    tiers.join(''),
    onSunnyWall({ a, b: b + d }, `${grips}<rect x="4" y="-8" width="10" height="2.4" fill="${palette.ink}"/>`),
    solid({ a: a + 3, b: b + d, w: 12, d: 4, h: 1.2, base: 4.6 }, flat(palette.wood), flat(palette.woodLight), 1),
    roof,
  ].join('');
}

function beehives({ w, d }: Plot): string {
  // The four rows of flowers take these in turn, so the last row is lavender again, like the
  // first. Each row starts 3 further along a and gets one more plant than the row before.
  const blossoms = [lavender, palette.gold, colours.white];
  return [
    lawn({ a: 0, b: 0, w, d }),
    weeds({ a: 3, b: 4 }, { a: 56, b: 4 }, 5, 10, lavender),
    boxHive({ a: 36, b: 5 }, 2, mix(palette.teal, palette.cream, 0.35)),
    boxHive({ a: 20, b: 19 }, 3, mix(palette.gold, palette.cream, 0.2)),
    boxHive({ a: 4, b: 34 }, 2, mix(palette.ruby, palette.cream, 0.45)),
    [38, 43, 48, 53].map((b, i) => weeds({ a: 24 + i * 3, b }, { a: 56, b }, i + 2, 8, blossoms[i % 3]!)).join(''),
    bee({ a: 44, b: 34, h: 20 }, 13),
    bee({ a: 50, b: 48, h: 17 }, 11, true),
    bee({ a: 6, b: 22, h: 22 }, 12, true),
    weeds({ a: 4, b: 57 }, { a: 28, b: 57 }, 3, 8, palette.gold),
  ].join('');
}

/** A jar of honey with a lid of cloth. */
function jar(spot: Spot, cloth: string, size = 3.6): string {
  // Heights count from the spot itself, or from the ground when it has no h. On a counter of 16, a
  // jar of size 3.6 holds honey from 16 to 23.2 and the cloth begins there, slightly broader than
  // the glass.
  const at = (radius: number, up: number) => ({ ...spot, radius, base: (spot.h ?? 0) + up });
  return drum(at(size, 0), size * 2, honey) + drum(at(size * 1.08, size * 2), size * 0.55, cloth, sunlit(cloth, 0.3));
}

function honeyStand({ w, d }: Plot): string {
  const cloth = [palette.gold, colours.white];
  const lids = [palette.ruby, palette.teal, colours.white];
  // The value of from shifts the lids: 0 gives ruby, teal, white, ruby and 2 gives white, ruby,
  // teal, white. The two rows thus never show the same colour at the same place.
  const jars = (b: number, h: number, from: number) =>
    Array.from({ length: 4 }, (_, i) => jar({ a: 15 + i * 10, b, h }, lids[(i + from) % 3]!)).join('');
  // Five cells in two rows. Cells are 9 wide, and the lower row is moved by half of that and down
  // by 7.8, which is a straight side of 5.2 plus a slope of 2.6, so neighbours share their edges.
  const comb = `<g fill="${palette.goldLight}" stroke="${palette.goldDark}" stroke-width="1.2">${[
    [0, 0],
    [9, 0],
    [18, 0],
    [4.5, 7.8],
    [13.5, 7.8],
  ]
    .map(([x, y]) => `<path d="M${x! + 8} ${-13 + y!}l4.5 2.6v5.2l-4.5 2.6l-4.5 -2.6v-5.2z"/>`)
    .join('')}</g>`;
  // The counter is 16 high and reaches from b 36 to 48; hence the jars stand at h 16 on b 39 and
  // 45, the rear row first, and the comb is fixed to the front at 48. The canopy comes after them
  // and covers what lies behind its cloth.
  return [
    lawn({ a: 0, b: 0, w, d }),
    sandyGround({ a: 4, b: 8, w: w - 8, d: d - 10 }, 4),
    blockShadow({ a: 10, b: 20, w: 44, d: 26, h: 30 }),
    solid({ a: 10, b: 20, w: 44, d: 6, h: 27 }, planks(palette.wood, true, 5), planks(palette.woodLight, false, 5), 2),
    solid({ a: 10, b: 36, w: 44, d: 12, h: 16 }, planks(palette.woodLight, true, 6), planks(sunlit(palette.woodLight, 0.3), false, 5), 3),
    onSunnyWall({ a: 17, b: 48, h: 1 }, comb),
    jars(39, 16, 0),
    jars(45, 16, 2),
    post({ a: 8, b: 20 }, 55, 2.8, colours.white) + post({ a: 56, b: 20 }, 55, 2.8, colours.white),
    canopy(
      { a: 6, b: 19, w: 52, d: 24, h: 46 },
      { side: 'sunny', rise: 11, cover: stripes(cloth, 7), scallops: cloth, posts: colours.white },
    ),
    honeyPot({ a: 8, b: 57 }, 25),
    pot({ a: 54, b: 54 }, 6, colours.terracotta, foliage.summer, lavender),
    bee({ a: 34, b: 54, h: 34 }, 12),
    bee({ a: 60, b: 36, h: 30 }, 12, true),
  ].join('');
}

/** A hive that hangs from a bough, with honey at its mouth. */
function hangingHive(x: number, y: number, size: number): string {
  // The breadth of each band as a share of the size, from the top down; the third is the widest
  // and gives the hive its belly.
  const bands = [0.55, 0.85, 1, 0.92, 0.68, 0.38];
  const comb = bands.map((share, i) => {
    // Bands lie 0.2 of the size apart but are 0.32 high, so they overlap into one body. A hive of
    // 32 steps down by 6.4 from band to band.
    const [half, top] = [(size * share) / 2, y + i * size * 0.2];
    return `<ellipse cx="${x}" cy="${short(top)}" rx="${short(half)}" ry="${short(size * 0.16)}" fill="${i % 2 ? honey : mix(honey, palette.goldLight, 0.4)}"/><path d="M${short(x - half * 0.8)} ${short(top + size * 0.03)}q${short(half * 0.7)} ${short(size * 0.11)} ${short(half * 1.5)} 0" fill="none" stroke="${shaded(honey, 0.35)}" stroke-width="1"/><path d="M${short(x - half * 0.8)} ${short(top - size * 0.05)}q${short(half * 0.3)} ${short(size * -0.05)} ${short(half * 0.7)} ${short(-size * 0.05)}" fill="none" stroke="${sunlit(honey, 0.7)}" stroke-width="1.2"/>`;
  });
  // The stalk is painted first and ends at the middle of the top band, which hides its end. The
  // dark mouth comes last, a little left of the centre.
  return `<path d="M${x} ${y - size * 0.4}v${size * 0.4}" stroke="${palette.woodDark}" stroke-width="3"/>${comb.join('')}<ellipse cx="${x - size * 0.05}" cy="${short(y + size * 0.55)}" rx="${short(size * 0.13)}" ry="${short(size * 0.11)}" fill="${palette.ink}"/>`;
}

function honeyTree({ w, d }: Plot): string {
  const gold = mix(palette.gold, palette.goldLight, 0.2);
  // Layered from the back: the wooden rim, the dark opening within it, the honey that runs out
  // over the lower edge, then its gleam and the golden streaks.
  const hollow = `<path d="M-10 -42Q-11 -58 0 -60Q11 -58 10 -42Q8 -34 0 -34Q-8 -34 -10 -42z" fill="${palette.woodDark}"/><path d="M-7.5 -42Q-8 -55 0 -57Q8 -55 7.5 -42Q6 -37 0 -37Q-6 -37 -7.5 -42z" fill="${palette.ink}"/><path d="M-8 -45q8 5 16 0l1.5 6v13q-2 3 -4 0v-7q-1.5 -2 -3 0v34h-4.4v-30q-1.5 -2 -3 0v4q-2 3 -4 0v-14z" fill="${honey}"/><path d="M-8 -45q8 5 16 0l1 3q-8 5 -17.5 0z" fill="${palette.goldLight}"/><path d="M-6 -38v6M0 -38v30M7 -39v9" stroke="${gold}" stroke-width="1.5" stroke-linecap="round"/>`;
  // The middle of the plot, whatever its size. The tree stands here and the honey pot 9 further
  // along both axes, before the trunk; the bees and weeds have fixed places.
  const spot = { a: w / 2, b: d / 2 };
  return [
    lawn({ a: 0, b: 0, w, d }),
    stand(spot, oldTree({ height: 140, seed: 9, fruit: colours.white }, hollow + hangingHive(-41, -60, 32) + hangingHive(40, -66, 26))),
    honeyPot({ a: spot.a + 9, b: spot.b + 9 }, 27),
    bee({ a: 60, b: 20, h: 46 }, 14),
    bee({ a: 18, b: 44, h: 22 }, 14, true),
    bee({ a: 52, b: 56, h: 44 }, 13, true),
    bee({ a: 66, b: 50, h: 30 }, 12),
    weeds({ a: 20, b: 60 }, { a: 52, b: 66 }, 3, 9, palette.gold),
  ].join('');
}

/**
 * Each scene has its own frame and footprint, unlike stages that replace one another, so one can
 * be resized without touching the rest.
 */
export const honeyFarm: Record<string, MapPicture> = {
  map_shop_group2_item41: mapPicture({ width: 190, height: 180, footprint: [-87, 38, 0, 86, 87, 38, 0, -10] }, beekeepersHut),
  map_shop_group2_item42: mapPicture({ width: 130, height: 100, footprint: [-60, 13, 0, 46, 60, 13, 0, -20] }, beehives),
  map_shop_group2_item43: mapPicture({ width: 140, height: 130, footprint: [-64, 26, 0, 61, 64, 26, 0, -9] }, honeyStand),
  map_shop_group2_item44: mapPicture({ width: 170, height: 200, footprint: [-78, 53, 0, 96, 78, 53, 0, 10] }, honeyTree),
};
