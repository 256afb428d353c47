/*
 * Draws a café, a nail salon and a pet shop, each as SVG fragments joined from back to front so
 * that nearer things cover farther ones. Each shop starts from one room block, and awnings, signs
 * and roof pieces are placed with numbers that match its edges. Larger-than-life goods, such as
 * the cup and the polish bottles, are stacked from round shapes around a shared centre. Shop signs
 * and the fish tank are flat wall art with upward as negative y.
 */
import { mix } from '../../kit/colour';
import { down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { animal, climber } from '../lib/animals';
import { type Block, blockShadow, canopy, dormer, house, type Roof, solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { fence, flowerBed, lawn, walkway } from '../lib/garden';
import { doorOn, showcase, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onSunnyWall, type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { parasol, pot, spotShadow } from '../lib/props';
import { disc, drum, post, tapered } from '../lib/round';
import { flat, paving, planks, plaster, stripes, tiles } from '../lib/surfaces';

/* Small shops that show from afar what they sell. */

const pink = mix(palette.ruby, palette.cream, 0.5);
/**
 * Mixed from pink, so it must be declared after it and shifts whenever pink does.
 */
const lilac = mix(palette.night, pink, 0.62);

/** A cup as large as a room, with steam that curls out of it. */
function giantCup({ a, b, h = 0 }: Spot, colour: string): string {
  // Gives each round part the same centre and measures its base from the foot of the cup, so the
  // whole cup can be set on a roof.
  const ring = (radius: number, base: number) => ({ a, b, radius, base: h + base });
  const { x, y } = toPicture({ a, b, h: h + 17 });
  // The middle wisp ends 4 units higher than the outer two. All three start 27 above the foot,
  // just over the coffee at 25.6.
  const steam = [-8, 1, 10].map((dx, i) => `M${x + dx} ${y - 10}q-6 -6 0 -10t0 ${-6 - (i % 2) * 4}`).join('');
  const handle = `M${x + 19} ${y - 5}q16 -2 13 9q-3 9 -17 7`;
  // The handle goes on before the cup, whose wall then hides its ends. It is stroked twice along
  // one path, 6 wide in the dark shade and 3.8 in the cup's colour, which leaves a rim of 1.1 on
  // each side. The coffee discs lie a little below the cup's edge at 2 + 24 = 26.
  return [
    drum(ring(19, 0), 2.4, colours.white),
    `<path d="${handle}" fill="none" stroke="${shaded(colour, 0.35)}" stroke-width="6"/><path d="${handle}" fill="none" stroke="${colour}" stroke-width="3.8"/>`,
    tapered(ring(9.5, 2), 24, 15.5, colour, colours.white),
    disc(ring(13.8, 25.4), palette.woodDark),
    disc(ring(9.5, 25.6), mix(palette.wood, palette.woodLight, 0.5)),
    `<path d="${steam}" fill="none" stroke="${colours.white}" stroke-width="2.6" stroke-linecap="round" opacity="0.75"/>`,
  ].join('');
}

/** A round table with two stools, laid for coffee. */
function bistroTable({ a, b }: Spot): string {
  const stool = (da: number, db: number) => {
    const spot = { a: a + da, b: b + db };
    // The seat starts at 7.5, below the post's end at 8, and so covers it.
    return post(spot, 8, 1.8, palette.tealDark) + drum({ ...spot, radius: 3.4, base: 7.5 }, 1.8, palette.ruby);
  };
  // At 15 the cup rests on the table top, which ends at 13 + 1.8 = 14.8.
  const cup = stand({ a, b, h: 15 }, noto('hot-beverage', { x: 0, y: -3.4, size: 9 }));
  // One stool is painted before the table and the other after it, because the second stands nearer
  // by 10 in b. Any h in the given spot is dropped, so the set stands on the ground.
  return (
    spotShadow({ a, b }, 9) +
    stool(-9, 0) +
    post({ a, b }, 14, 2.4, palette.tealDark) +
    drum({ a, b, radius: 6.4, base: 13 }, 1.8, colours.white) +
    cup +
    stool(1, 10)
  );
}

/** A round board with a golden rim, as art for a wall. */
const roundSign = (x: number, up: number, radius: number, picture: string) =>
  `<g transform="translate(${x} ${-up})"><circle cx="0.8" cy="1.4" r="${radius + 0.8}" fill="${palette.night}" opacity="0.3"/><circle r="${radius}" fill="${palette.gold}"/><circle r="${radius - 1.8}" fill="${colours.white}"/>${picture}</g>`;

function cafe({ w, d }: Plot): string {
  // The awnings hang from this block's edges: the sunny one starts at b 8 + 52 = 60, the shady one
  // at a 8 + 68 = 76.
  const room: Block = { a: 8, b: 8, w: 68, d: 52, h: 56 };
  const cloth = [palette.teal, colours.white];
  const walls = plaster(mix(colours.plaster, palette.gold, 0.14), 0.1);
  // No roof is passed to house; two flat slabs do that work. The white rim juts out 3 units all
  // round and ends at 55 + 5 = 60, and the boards lie just above it at 60.4, ready for the cup.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 4, b: 58, w: 84, d: 31 }, paving(colours.sand, 9), 3),
    blockShadow(room, 18),
    house(room, {
      walls,
      seed: 4,
      sunny:
        showcase({ x: 6, up: 11, width: 33, height: 24, frame: palette.tealDark, goods: ['cupcake', 'shortcake', 'croissant'] }) +
        doorOn({ x: 46, width: 16, height: 33, colour: palette.tealDark, glazed: true }),
      shady: showcase({ x: 8, up: 11, width: 36, height: 24, frame: palette.tealDark, goods: ['teapot', 'birthday-cake'] }),
    }),
    solid({ a: 5, b: 5, w: 74, d: 58, h: 5, base: 55 }, flat(colours.white), flat(palette.stone), 2),
    solid(
      { a: 8, b: 8, w: 68, d: 52, h: 0, base: 60.4 },
      flat(palette.stone),
      planks(mix(palette.woodLight, colours.sand, 0.4), false, 6),
      2,
    ),
    giantCup({ a: 47, b: 37, h: 60 }, palette.ruby),
    canopy({ a: 10, b: 60, w: 64, d: 12, h: 39 }, { side: 'sunny', rise: 7, cover: stripes(cloth), scallops: cloth }),
    canopy({ a: 76, b: 11, w: 11, d: 46, h: 39 }, { side: 'shady', rise: 7, cover: stripes(cloth), scallops: cloth }),
    flowerBed({ a: 80, b: 12, w: 7, d: 40 }, [palette.ruby, colours.white], 4),
    bistroTable({ a: 22, b: 78 }),
    parasol({ a: 48, b: 79 }, 13, 36, cloth),
    bistroTable({ a: 72, b: 76 }),
  ].join('');
}

/** A bottle of nail polish that is higher than a man. */
function polishBottle(spot: Spot, radius: number, height: number, colour: string): string {
  const ring = (size: number, base: number) => ({ ...spot, radius: size, base });
  // The shine on the glass starts from a point a fifth of the way up, so it shifts with the height
  // of the bottle.
  const { x, y } = toPicture({ ...spot, h: height * 0.2 });
  const cap = shaded(palette.stoneDark, 0.62);
  // Glass, collar and cap take 0.42, 0.06 and 0.52 of the height, which add up to one. At height
  // 55 they are 23.1, 3.3 and 28.6. Each part starts where the last one ends, so changing one
  // share means changing the bases above it.
  return [
    spotShadow(spot, radius * 1.2),
    drum(ring(radius, 0), height * 0.42, colour, sunlit(colour, 0.3)),
    `<path d="M${x - radius * 0.85} ${y - 2}v${-height * 0.2}" stroke="${colours.white}" stroke-width="${radius * 0.32}" stroke-linecap="round" opacity="0.75"/>`,
    drum(ring(radius * 0.5, height * 0.42), height * 0.06, palette.gold),
    tapered(ring(radius * 0.52, height * 0.48), height * 0.52, radius * 0.36, cap),
  ].join('');
}

function nailSalon({ w, d }: Plot): string {
  const room: Block = { a: 10, b: 8, w: 62, d: 58, h: 58 };
  // With its ridge along b, the gable faces the sunny side. The round sign needs that: centred at
  // 62 with radius 10.5, it reaches past the top of the 58 high wall.
  const roof: Roof = { shape: 'gable', ridge: 'b', rise: 28, overhang: 4, cover: tiles(mix(palette.teal, palette.tealDark, 0.4)) };
  const cloth = [lilac, colours.white];
  // The three bottles are listed by rising b, 68, 81 and 85, so the nearer ones overlap the
  // farther.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 4, b: 64, w: 84, d: 25 }, paving(mix(colours.sand, pink, 0.25), 9), 3),
    blockShadow(room, 18),
    house(room, {
      walls: plaster(mix(colours.plaster, pink, 0.55), 0),
      seed: 3,
      roof,
      sunny:
        showcase({ x: 6, up: 10, width: 28, height: 26, frame: colours.white, goods: ['nail-polish', 'lipstick'] }) +
        doorOn({ x: 40, width: 15, height: 33, colour: lilac, glazed: true }) +
        roundSign(27, 62, 10.5, noto('cherry-blossom', { x: 0, y: 0, size: 16 })),
      shady:
        windowOn({ x: 8, up: 18, width: 15, height: 22, arched: true, flowers: palette.ruby }) +
        windowOn({ x: 35, up: 18, width: 15, height: 22, arched: true, flowers: palette.ruby }),
    }),
    canopy({ a: 12, b: 66, w: 58, d: 12, h: 41 }, { side: 'sunny', rise: 7, cover: stripes(cloth), scallops: cloth }),
    flowerBed({ a: 76, b: 12, w: 8, d: 48 }, [pink, colours.white], 4),
    polishBottle({ a: 83, b: 68 }, 6, 37, palette.gold),
    polishBottle({ a: 80, b: 81 }, 8.5, 55, palette.ruby),
    polishBottle({ a: 65, b: 85 }, 5.6, 31, lilac),
    pot({ a: 12, b: 82 }, 8, colours.white, foliage.summer, pink),
  ].join('');
}

function petShop({ w, d }: Plot): string {
  const room: Block = { a: 10, b: 8, w: 72, d: 54, h: 54 };
  // Passed to both house and dormer, so the dormer is fitted to the same slope. The ridge lies
  // over b 8 + 27 = 35 at a height of 54 + 36 = 90, and the cat's spot, b 35 and h 98, is chosen
  // from that.
  const roof: Roof = { shape: 'gable', ridge: 'a', rise: 36 };
  const cloth = [palette.gold, colours.white];
  // The rabbits come before the fences, which then stand in front of them. The two fence runs
  // share a corner: the first goes from a 3 over 33 units to 36, where the second begins. The dog
  // is painted after its kennel.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 36, b: 60, w: 54, d: 33 }, paving(colours.sand, 9), 3),
    blockShadow(room, 18),
    house(room, {
      walls: planks(mix(palette.tealLight, palette.cream, 0.35), false, 6),
      seed: 3,
      roof,
      sunny:
        showcase({ x: 6, up: 10, width: 36, height: 25, frame: colours.white, goods: ['rabbit-face', 'cat-face', 'hamster'] }) +
        doorOn({ x: 49, width: 16, height: 33, colour: palette.ruby, glazed: true }),
      shady: aquarium(9, 12) + roundSign(27, 49, 10.5, noto('paw-prints', { x: 0, y: 0, size: 14 })),
    }),
    dormer(room, roof, { side: 'sunny', at: 12, down: 17 }),
    climber({ a: 62, b: 35, h: 98 }, 'black-cat', 22),
    canopy({ a: 12, b: 62, w: 68, d: 12, h: 39 }, { side: 'sunny', rise: 7, cover: stripes(cloth), scallops: cloth }),
    boneSign({ a: 27, b: 64, h: 52 }),
    animal({ a: 14, b: 76 }, 'rabbit', 16),
    animal({ a: 26, b: 82 }, 'rabbit', 14, true),
    fence({ a: 3, b: 92 }, 'a', 33, 2, { height: 11 }),
    fence({ a: 36, b: 92 }, 'b', 22, 2, { height: 11 }),
    kennel({ a: 79, b: 70 }),
    animal({ a: 58, b: 83 }, 'dog', 23),
  ].join('');
}

/** A window behind which fish swim. */
function aquarium(x: number, up: number): string {
  // The colour run has two parts, and the definition must be written out along with the fill that
  // refers to it.
  const water = down(mix(palette.sky, colours.white, 0.3), mix(palette.water, palette.tealDark, 0.25));
  // The strands stand in pairs near the two sides, which leaves the middle free for the fish. Each
  // second one is 4 units taller, and they are rooted at 2 up, in the sand.
  const weed = [4, 7, 29, 32].map((at, i) => `M${at} -2q-2 -4 0 -8t0 ${-3 - (i % 2) * 4}`).join('');
  // The white frame shows 2 units around the 36 by 22 pane. Water, sand, weed, fish and bubbles
  // follow in that order, so the bubbles lie in front. Placed at x 9, the pane is centred on 27,
  // half of the wall's 54, right below the round sign.
  return `${water.def}<g transform="translate(${x} ${-up})"><rect x="-2" y="-24" width="40" height="26" rx="1.5" fill="${colours.white}"/><rect y="-22" width="36" height="22" fill="${water.fill}"/><path d="M0 0v-2q9 -2 18 0t18 0v2z" fill="${colours.sand}"/><path d="${weed}" fill="none" stroke="${palette.leaf}" stroke-width="1.8" stroke-linecap="round"/>
${noto('tropical-fish', { x: 13, y: -13, size: 12 })}${noto('blowfish', { x: 25, y: -8, size: 9 })}<g fill="${colours.white}" opacity="0.8"><circle cx="6" cy="-18" r="1.2"/><circle cx="21" cy="-18" r="1"/><circle cx="30" cy="-16" r="1.4"/></g></g>`;
}

/** A board in the shape of a bone that stands over the awning. */
function boneSign(leftEnd: Spot): string {
  // The two knobs at an end are 8 apart but 10.4 across, so they merge into one shape. Their
  // middle, 15 up, is also the middle of the bar.
  const knobs = [
    [3, 11],
    [3, 19],
    [37, 11],
    [37, 19],
  ].map(([x, up]) => `<circle cx="${x}" cy="${-up!}" r="5.2"/>`);
  // Carries no colour of its own, because it is drawn twice and takes the fill of the group around
  // it.
  const bone = `<rect x="4" y="-19.5" width="32" height="9"/>${knobs.join('')}`;
  // The dark copy is shifted right and up and thickened by its stroke, so it shows behind the
  // white one like the edge of a thick board.
  return onSunnyWall(
    leftEnd,
    `<g transform="translate(1.8 -1.2)" fill="${palette.goldDark}" stroke="${palette.goldDark}" stroke-width="1.6">${bone}</g><g fill="${colours.white}">${bone}</g><path d="M6 -12.4H34" stroke="${palette.paperEdge}" stroke-width="1.8" stroke-linecap="round"/>`,
  );
}

function kennel({ a, b }: Spot): string {
  // The doorway drawn on it suits these measures: 3.5 to 10.5 is centred on the width of 14, and
  // its arch ends at 11.5, just under the wall's 12.
  const hut: Block = { a, b, w: 14, d: 16, h: 12 };
  return house(hut, {
    walls: planks(palette.woodLight, true, 4),
    seed: 2,
    plinth: null,
    roof: { shape: 'gable', ridge: 'b', rise: 8, overhang: 2, cover: planks(palette.ruby, false, 3) },
    sunny: `<path d="M3.5 0v-8a3.5 3.5 0 0 1 7 0v8z" fill="${palette.night}"/>`,
  });
}

/**
 * Each footprint lists four corners as x y pairs, evenly spread about one centre: for the café the
 * centre is 0 35, with corners 92 to either side and 51 above and below.
 */
export const shopfronts: Record<string, MapPicture> = {
  map_shop_group2_item30: mapPicture({ width: 200, height: 180, footprint: [-92, 35, 0, 86, 92, 35, 0, -16] }, cafe),
  map_shop_group2_item35: mapPicture({ width: 200, height: 190, footprint: [-92, 40, 0, 91, 92, 40, 0, -11] }, nailSalon),
  map_shop_group2_item36: mapPicture({ width: 210, height: 200, footprint: [-97, 43, 0, 96, 97, 43, 0, -10] }, petShop),
};
