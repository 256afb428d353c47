/*
 * Paints a summer lake with a paddle steamer and a dock, 700 by 320, and also exports the open
 * water for other paintings. The steamer has its own coordinates, with the keel at y 0, and
 * arrival scales it by 0.98 and sets the keel at y 228. The steam, the shadow and the foam are
 * separate layers in picture coordinates, so they do not follow when the ship is moved. The
 * scenery passes through lit, and shown receives arrival as a function.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, blob, box, dab, fill, line, oval, pen, placed, times } from '../../scenes/lib/brush';
import { darker, lighter } from '../../scenes/lib/colour';
import { bunting } from '../../scenes/lib/garden';
import { door, windowFrame } from '../../scenes/lib/house';
import { slantedLight } from '../../scenes/lib/light';
import { planks, siding } from '../../scenes/lib/materials';
import { object } from '../../scenes/lib/objects';
import { barrel, hills, sky } from '../../scenes/lib/outdoor';
import { flowerBed, foliage, grass } from '../../scenes/lib/plants';
import { blend, blurred, softShadow, solid } from '../../scenes/lib/shading';
import { lit, shine } from './lit';
import { shown } from './painting';

/** The lake on a summer's day: a paddle steamer comes in to the dock. */

const size = { x: 0, y: 0, width: 700, height: 320 };
const white = mix(palette.cream, '#ffffff', 0.5);

/** Open water with the sky in it and light on its waves. */
export function water({ x, y, width, height }: Area, seed = 1): string {
  const chance = random(seed);
  const waves = (count: number, long: number) =>
    times(count, () => {
      // One number sets depth and length, and the power of 0.7 draws the waves towards the front.
      // In a height of 152, near 0.25 lies 58 down instead of 38, and a wave of 46 becomes 29.9
      // long.
      const near = chance.next();
      return dab(x + chance.between(0, width), y + near ** 0.7 * height, long * (0.4 + near), 0, 0.06);
    });
  // The three sets take their numbers from the same chance in this order: long dark waves, shorter
  // ones in the sky's colour, then small white glints on top.
  return (
    blend(box({ x, y, width, height }), mix(palette.sky, palette.water, 0.35), mix(palette.water, palette.tealDark, 0.3)) +
    fill(waves(170, 46), mix(palette.water, palette.tealDark, 0.5), 0.35) +
    fill(waves(120, 34), palette.sky, 0.5) +
    fill(waves(60, 18), '#ffffff', 0.8)
  );
}

/** A paddle steamer from its side, 300 long, its keel at y 0; it sails to the right. */
function steamer(): string {
  // Serves as the shape of the hull and as the clip for the red bottom and the teal band, which
  // are both drawn wider than the ship.
  const hull = 'M6 -46Q60 -36 150 -36Q240 -36 304 -58Q296 -22 270 0H34Q12 -14 6 -46Z';
  const room = (x: number, y: number, width: number, height: number) => siding({ x, y, width, height, colour: white, step: height });
  // All windows of a row are one path. Ten of them, 17 apart from x 70, end at 70 + 9 * 17 + 10 =
  // 233, within the cabin that ends at 240.
  const windows = (x: number, y: number, count: number, step: number, wide: number, tall: number) =>
    times(count, (at) => pen`M${x + at * step} ${y}h${wide}v${tall}h${-wide}Z`);
  const glass = mix(palette.tealDark, palette.sky, 0.35);
  const deck = (x: number, y: number, width: number) => solid(fill(box({ x, y, width, height: 6 }), palette.teal));
  // The y is the foot of the rail, which stands 12 high. Posts come every 12, and one is added for
  // the start: a width of 48 gets 5 posts, and 40 gets 4, the last of them at 36.
  const rail = (x: number, y: number, width: number) =>
    line(
      pen`M${x} ${y - 12}h${width}M${x} ${y - 6}h${width}` + times(Math.round(width / 12) + 1, (at) => pen`M${x + at * 12} ${y}v-12`),
      palette.gold,
      1.3,
    );
  // The funnel narrows by 3 on each side over its 62 of height, and the bands follow this: at y
  // -142, 46 above the foot, the edge has moved in by 2.2. The foot itself disappears behind the
  // cabin painted later.
  const funnel = (x: number) =>
    solid(
      blend(pen`M${x} -96L${x + 3} -158h20L${x + 26} -96Z`, lighter(palette.ruby, 0.2), palette.rubyDark, 'right') +
        fill(pen`M${x + 2.2} -142h21.600l.4 9h-22.400Z`, palette.gold) +
        fill(pen`M${x + 2.6} -151h20.800l-.4 -11h-20Z`, palette.night),
    );
  // Seven spokes, 30 degrees apart, cover only the upper half of the wheel, as the sine is
  // subtracted from y. They run from 9 to 34 around 152, -12 and stay within the housing, whose
  // radius is 40.
  const spokes = times(7, (at) => {
    const angle = (at / 6) * Math.PI;
    return pen`M${152 - Math.cos(angle) * 9} ${-12 - Math.sin(angle) * 9}L${152 - Math.cos(angle) * 34} ${-12 - Math.sin(angle) * 34}`;
  });
  return (
    rail(22, -44, 40) +
    solid(room(60, -72, 180, 34)) +
    fill(windows(70, -64, 10, 17, 10, 15), glass) +
    deck(50, -76, 200) +
    funnel(112) +
    solid(room(92, -100, 100, 24)) +
    fill(windows(100, -95, 6, 15, 9, 11), glass) +
    deck(84, -104, 116) +
    solid(room(158, -126, 32, 22)) +
    fill(windows(162, -122, 2, 13, 10, 10), glass) +
    deck(152, -130, 44) +
    rail(200, -76, 48) +
    rail(52, -76, 38) +
    solid(
      blend(hull, white, darker(white, 0.12)) +
        clipped(hull, fill('M0 -12H310V4H0Z', palette.ruby) + line('M4 -42Q60 -32 150 -32Q240 -32 306 -54', palette.teal, 6)),
    ) +
    solid(fill('M112 -12a40 40 0 0 1 80 0Z', palette.teal) + line('M112 -12a40 40 0 0 1 80 0Z', palette.gold, 3)) +
    line(spokes, palette.goldLight, 2.4) +
    fill(oval(152, -13, 14), palette.gold) +
    fill(times(3, (at) => oval(44 + at * 20, -24, 8)) + times(4, (at) => oval(212 + at * 18, -24, 8)), palette.gold) +
    fill(times(3, (at) => oval(44 + at * 20, -24, 5)) + times(4, (at) => oval(212 + at * 18, -24, 5)), glass) +
    line('M286 -54V-104M20 -44V-92', palette.wood, 2.4) +
    fill('M20 -92q-9 -5 -17 1t-16 0v15q8 5 16 0t17 0Z', palette.ruby) +
    line('M124 -158Q200 -120 286 -104', palette.woodLight, 1) +
    times(11, (at) => {
      // The half step keeps pennants off both ends of the rope: the shares go from 0.045 to 0.955.
      const share = (at + 0.5) / 11;
      // This follows the rope's curve without measuring it. The formula for y matches the curve
      // closely, and x is taken as even steps, a few units off at most: share 0.5 gives 205,
      // -125.5. A change to the rope needs new numbers here.
      const [x, y] = [124 + share * 162, -158 + share * 76 * (1 - share * 0.29)];
      return fill(pen`M${x - 4} ${y}h8l-4 9Z`, [palette.ruby, palette.gold, palette.teal, white][at % 4]!);
    })
  );
}

/** Steam that the wind carries back. */
function steam(x: number, y: number): string {
  const chance = random(8);
  // Each puff lies 13 further left and 4 higher than the last and is larger, from 13 wide to 48,
  // so the cloud spreads behind the ship.
  const puffs = times(8, (at) => blob(x - at * 13, y - at * 4 + chance.between(-3, 3), 13 + at * 5, 11 + at * 4, chance, 0.12));
  // The same puffs are painted twice; the lighter copy is moved up by 4, so the darker one shows
  // along the lower side.
  return blurred(fill(puffs, '#a99db4', 0.8) + placed(fill(puffs, '#e9dfe8', 0.9), -1, -4));
}

/** The boathouse and its pier; the boards lie at y 236. */
function dock(): string {
  const wall = mix(palette.teal, palette.cream, 0.35);
  const boards = { x: 440, y: 236, width: 262, height: 14 };
  // The posts start at y 240, behind the boards that cover 236 to 250, and for this they have to
  // be painted first.
  const posts = times(6, (at) => pen`M${450 + at * 48} 240h10v46h-10Z`);
  const roof = 'M548 146L626 92L706 146Z';
  // The transforms of the anchor work from right to left: its point 64, 64 moves to the origin, is
  // scaled there and then lands at 626, 130 in the gable. In another order the scale would shift
  // it as well.
  return (
    fill(posts, darker(palette.wood, 0.25)) +
    solid(siding({ x: 560, y: 144, width: 140, height: 94, colour: wall, step: 9 })) +
    solid(clipped(roof, siding({ x: 548, y: 90, width: 160, height: 60, colour: lighter(wall, 0.2), step: 9 }))) +
    solid(line('M542 150L626 90L712 150', white, 8)) +
    `<g transform="translate(626 130) scale(0.22) translate(-64 -64)">${object('anchor')}</g>` +
    windowFrame({
      x: 576,
      y: 172,
      width: 32,
      height: 36,
      view: fill(box({ x: 576, y: 172, width: 32, height: 36 }), '#ffe09a'),
      frame: 4,
      rows: 2,
    }) +
    door({ x: 632, y: 168, width: 42, height: 68, colour: palette.wood }) +
    solid(planks({ ...boards, colour: palette.woodLight, count: 2, upright: false })) +
    solid(fill('M450 240h10v-84h-10Z', palette.wood)) +
    barrel({ x: 524, y: 204, width: 24, height: 34 }) +
    barrel({ x: 500, y: 208, width: 22, height: 30 })
  );
}

function arrival(): string {
  const shore = 168;
  // The steam comes before the ship and begins near the funnel's mouth, which lies at about 218,
  // 73 after scaling. The foam follows the ship, because it has to cover the keel along y 228. The
  // grass is clipped to a curved bank, so the water stays visible beside it.
  return lit(
    size,
    sky({ ...size, height: shore + 6, clouds: 3, seed: 9 }) +
      hills({ x: 0, y: 104, width: 700, height: 66, seed: 6 }) +
      foliage({ x: -20, y: shore - 22, width: 740, height: 26, clumps: 50, leaf: 4, seed: 4 }) +
      water({ x: 0, y: shore, width: 700, height: 152 }, 4) +
      steam(214, 62) +
      softShadow(246, 236, 330, 20, 0.4) +
      placed(`<g transform="scale(0.98)">${steamer()}</g>`, 96, 228) +
      fill(
        times(14, (at) => dab(110 + at * 21, 228 + (at % 3), 40, 0, 0.08)),
        '#ffffff',
        0.85,
      ) +
      dock() +
      bunting({ x: 456, y: 162, width: 100 }) +
      clipped('M0 276Q120 268 210 292T300 320H0Z', grass({ x: 0, y: 264, width: 310, height: 60, seed: 4 })) +
      flowerBed({ x: -20, y: 276, width: 190, height: 60, flowers: 22, size: 13, leaf: 6, seed: 5 }),
    slantedLight(size, '#b0a088', '#787080') + shine(size, 60, 0, 420, '#ffe0a0', 0.5),
  );
}

/** The harbour, cut to fill an area. */
export const harbour = shown({ width: size.width, height: size.height, draw: arrival });
