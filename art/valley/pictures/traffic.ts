/*
 * Draws five vehicles as SVG text, each placed from the middle of its plot. Ambulance, bus and
 * touring car follow one path: a track fixes place and depth, hull stretches a side outline across
 * it, and the wheels go on a plane just outside the body. Outlines count heights upwards from the
 * road, whereas raw SVG paths on the same wall use negative y for up. Later strings cover earlier
 * ones, so the order of each list decides what hides what.
 */
import { mix } from '../../kit/colour';
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped, noto } from '../../kit/svg';
import { solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { type MapPicture, mapPicture } from '../lib/picture';
import { flowers } from '../lib/plants';
import { onSunnyWall, type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { ball } from '../lib/round';
import { flat, planks } from '../lib/surfaces';
import {
  type Corner,
  chrome,
  face,
  hull,
  sideWindow,
  smallCar,
  type Track,
  underside,
  wheel,
  wheelArch,
  windscreen,
} from '../lib/vehicles';

/**
 * smallCar brings its own body, so only the starting corner is worked out here, 26 and 11 short of
 * the plot's middle.
 */
const car = ({ w, d }: Plot) => smallCar({ a: w / 2 - 26, b: d / 2 - 11 }, palette.teal);

/**
 * The outline pairs a distance along the body with a height. The windscreen repeats two of its
 * corners, [47, 16.5] and [40, 26.5], so a new slope must be entered in both places. The wheels
 * lie at b + 26.6, 0.6 outside the depth of 26, and follow the hull to stand in front of their
 * arches.
 */
function ambulance({ w, d }: Plot): string {
  // The body is 58 long and 26 deep, so its middle comes out 3 past the plot's middle on both
  // axes: -26 + 29 and -10 + 13.
  const track: Track = { a: w / 2 - 26, b: d / 2 - 10, d: 26 };
  // Read by the arches in the hull and by the wheels outside it, which keeps them in line.
  const wheels = [11, 45];
  // The faint glow goes first so that the solid ball sits on top of it. At 33 the lamp stands just
  // above the roof line of 31 to 31.5.
  const lamp = (b: number, colour: string) => {
    const spot = { a: track.a + 33, b: track.b + b, h: 33 };
    return stand(spot, `<circle r="7" fill="${sunlit(colour, 0.4)}" opacity="0.35"/>`) + ball(spot, 2.8, colour);
  };
  // The white bars are 8.8 long and cross at 17, -20, the centre of the red disc: -24.4 + 4.4
  // gives -20.
  const cross = `<circle cx="17" cy="-20" r="6.6" fill="${palette.ruby}"/><path d="M17 -24.4v8.8M12.6 -20h8.8" stroke="${colours.white}" stroke-width="3"/>`;
  return [
    underside(track, 58, 6),
    hull(
      track,
      [
        [0, 4],
        [0, 31, 4],
        [34, 31.5, 3],
        [36.5, 26.5],
        [40, 26.5, 2],
        [47, 16.5],
        [57, 14.5, 5],
        [58, 4],
      ],
      {
        colour: colours.white,
        side: `<rect y="-12" width="58" height="3.6" fill="${palette.ruby}"/><rect y="-7.6" width="58" height="1.2" fill="${palette.teal}"/>${cross}<path d="M34 -3V-26M46 -3V-16" stroke="${palette.stoneDark}" stroke-width="0.8" opacity="0.7"/>${sideWindow(
          [
            [35.6, 16],
            [35.6, 24.6],
            [39.6, 24.6, 1],
            [45, 16],
          ],
        )}${wheels.map((x) => wheelArch(x, 6)).join('')}`,
        nose: face(26, 10.4, 2.5),
      },
    ),
    windscreen(track, [47, 16.5], [40, 26.5]),
    onSunnyWall({ ...track, b: track.b + 26.6 }, wheels.map((x) => wheel(x, 6)).join('')),
    lamp(6, palette.ruby),
    lamp(19, mix(palette.water, palette.night, 0.1)),
  ].join('');
}

/** A window of a bus with somebody who looks out. */
const passenger = (x: number, up: number, name: string) => {
  // This frame and the clip path below describe the same opening of 8.4 by 9, once with heights
  // counted up and once with y negated, so they must change together.
  const frame: Corner[] = [
    [x, up],
    [x, up + 9, 1.5],
    [x + 8.4, up + 9, 1.5],
    [x + 8.4, up],
  ];
  // The face lies over the window and is cut to the opening, so none of it shows on the bodywork.
  // For x 3 and up 20 the clip runs from y -20 to -29 and the face is put at 7.2, -23.
  return sideWindow(frame) + clipped(`M${x} ${-up}v-9h8.4v9z`, noto(name, { x: x + 4.2, y: -up - 3, size: 8.4 }));
};

/**
 * Windows start 10.6 apart and are 8.4 wide, which leaves 2.2 between them. The fifth ends at
 * 53.8, short of the front slope that begins at 57; a sixth would run past it. The stop sign
 * shares the wheels' plane, 0.6 outside the body, and so covers the side.
 */
function schoolBus({ w, d }: Plot): string {
  const track: Track = { a: w / 2 - 37, b: d / 2 - 12, d: 28 };
  const wheels = [13, 62];
  const yellow = mix(palette.gold, palette.goldLight, 0.12);
  // One window is made for each name, counted from the rear, so the length of this list sets the
  // number of windows.
  const children = [
    'girl-light-skin-tone',
    'boy-medium-dark-skin-tone',
    'child-medium-light-skin-tone',
    'girl-medium-skin-tone',
    'dog-face',
  ];
  const lamp = (b: number) => ball({ a: track.a + 59, b: track.b + b, h: 34 }, 1.9, palette.ruby);
  return [
    underside(track, 76, 6.5),
    hull(
      track,
      [
        [0, 4],
        [0, 34, 5],
        [57, 35, 4],
        [61, 20],
        [74.5, 17, 5],
        [76, 4],
      ],
      {
        colour: yellow,
        side: `<path d="M0 -17.4H61M0 -11H76" stroke="${palette.ink}" stroke-width="1.5"/>${children.map((name, i) => passenger(3 + i * 10.6, 20, name)).join('')}<path d="M60.5 -4V-20" stroke="${shaded(yellow, 0.35)}" stroke-width="0.8"/>${wheels.map((x) => wheelArch(x, 6.5)).join('')}`,
        nose: face(28, 11.6, 2.8),
      },
    ),
    windscreen(track, [61, 20], [57.6, 33.6]),
    onSunnyWall(
      { ...track, b: track.b + 28.6 },
      wheels.map((x) => wheel(x, 6.5, yellow)).join('') + noto('stop-sign', { x: 51, y: -14, size: 9 }),
    ),
    lamp(5),
    lamp(22),
  ].join('');
}

/** A touring car of the old days: a long bonnet between swung mudguards. */
function luxuryCar({ w, d }: Plot): string {
  // The parts are layered along b from far to near: mudguard 0 to 7, body 5.5 to 22.5, mudguard 21
  // to 28, wheels at 28.6. The overlaps of 1.5 leave no gap between them.
  const track: Track = { a: w / 2 - 31, b: d / 2 - 12, d: 28 };
  const wine = mix(palette.rubyDark, palette.ruby, 0.25);
  const gold = palette.gold;
  // At 15 deep on a body of 17, the cabin steps in by 1 on both sides.
  const cabin: Track = { ...track, b: track.b + 6.5, d: 15 };
  // Serves both sides of the car. It sinks to 4.5 between 19 and 37, and the gold line on the near
  // side, 4.6 high from 19 to 38, follows that low stretch.
  const mudguard: Corner[] = [
    [-2, 4],
    [0, 14, 6],
    [12, 15, 6],
    [19, 4.5, 5],
    [37, 4.5, 5],
    [44, 16, 7],
    [56, 15, 7],
    [63, 6],
    [62, 4],
  ];
  const wheels = [8, 52];
  // The far lamp is painted before the body, which can then cover it, and the near one at the very
  // end. Their b of 4 and 24.5 falls about in the middle of each mudguard.
  const lamp = (b: number) => ball({ a: track.a + 59, b: track.b + b, h: 16 }, 3.2, palette.goldLight);
  // Four bars at 4.2, 6.5, 8.8 and 11.1, inside the dark field of the grille, which runs from 3.3
  // to 13.7.
  const slats = Array.from({ length: 4 }, (_, i) => `M${4.2 + i * 2.3} -5V-17`).join('');
  return [
    underside({ ...track, b: track.b + 1 }, 61, 6),
    hull({ ...track, d: 7 }, mudguard, { colour: wine }),
    lamp(4),
    hull(
      { ...track, b: track.b + 5.5, d: 17 },
      [
        [0, 5],
        [1, 17, 7],
        [32, 18.5],
        [57, 18, 2],
        [57.5, 5],
      ],
      {
        colour: mix(colours.white, palette.goldLight, 0.25),
        side: `<path d="M0 -14.6H57" stroke="${gold}" stroke-width="1.3"/><path d="M37 -12.5V-6M40 -12.5V-6M43 -12.5V-6M34 -5V-18" stroke="${palette.stoneDark}" stroke-width="0.8" opacity="0.7"/>`,
        nose: `<rect x="2" y="-19" width="13" height="16" rx="3" fill="${gold}"/><rect x="3.3" y="-17.6" width="10.4" height="13.4" rx="2" fill="${palette.night}"/><path d="${slats}" stroke="${chrome}" stroke-width="1"/>`,
      },
    ),
    ball({ a: track.a + 56, b: track.b + 14, h: 20 }, 1.9, gold),
    hull(
      cabin,
      [
        [5, 17.5],
        [7, 29.5, 6],
        [27, 30, 4],
        [33, 18.5],
      ],
      {
        colour: wine,
        side:
          sideWindow([
            [8.4, 19.4],
            [9.6, 27, 3],
            [16.6, 27],
            [16.6, 19.4],
          ]) +
          sideWindow([
            [18.6, 19.4],
            [18.6, 27],
            [26, 27, 1.5],
            [29.4, 19.4],
          ]),
      },
    ),
    windscreen(cabin, [33, 18.5], [27.6, 29.4], 1.5),
    hull({ ...track, b: track.b + 21, d: 7 }, mudguard, { colour: wine, side: wheels.map((x) => wheelArch(x, 6)).join('') }),
    onSunnyWall(
      { ...track, b: track.b + 28.6 },
      `<path d="M19 -4.6H38" stroke="${gold}" stroke-width="1.6"/>${wheels.map((x) => wheel(x, 6.4, gold, shaded(colours.white, 0.05))).join('')}`,
    ),
    lamp(24.5),
  ].join('');
}

/**
 * Wheels and frame lie on one upright plane through at; handlebar and basket reach across it, the
 * bar from b - 6 to b + 6. The shadow is painted first and the flowers last, so that nothing
 * covers them.
 */
function bike({ w, d }: Plot): string {
  const at: Spot = { a: w / 2 - 20, b: d / 2 + 3 };
  const frame = palette.ruby;
  const [rear, front] = [9, 34];
  // Four lines through the hub, 45 degrees apart, give eight spokes. The hub lies 9 up and the
  // tyre reaches 8.2 plus half its stroke of 2, so it just meets the road.
  const tyre = (x: number) => {
    const spokes = [0, 45, 90, 135].map((turn) => `<path d="M-8 0H8" transform="rotate(${turn})"/>`).join('');
    return `<g transform="translate(${x} -9)"><g stroke="${colours.white}" stroke-width="0.7">${spokes}</g><circle r="8.2" fill="none" stroke="${shaded(palette.stoneDark, 0.6)}" stroke-width="2"/><circle r="7" fill="none" stroke="${colours.white}" stroke-width="0.7"/></g>`;
  };
  // The basket is 8 deep and starts 4 before the plane, so it hangs evenly over it. Here h is the
  // height of its floor; the box spreads this spot and afterwards sets h to its own 6.5, so the
  // order of those fields matters.
  const basket: Spot = { a: at.a + 33, b: at.b - 4, h: 17 };
  // The middle of the basket at 24, half a unit above its rim of 17 + 6.5. Blossoms are offset
  // from here in picture units, not along the ground.
  const { x, y } = toPicture({ ...basket, a: basket.a + 5, b: basket.b + 4, h: 24 });
  const blossoms = (colour: string, places: readonly (readonly [number, number])[]) =>
    flowers(
      places.map(([dx, dy]) => ({ x: x + dx, y: y + dy })),
      1.7,
      colour,
    );
  // The frame is stroked twice along the same path, 2.8 dark and then 1.9 bright, which leaves a
  // dark edge of 0.45 on both sides. The two paths must stay alike.
  return [
    `<path d="M${toPicture(at).x + 3} ${toPicture(at).y + 2}l42 25l10 -5l-42 -25z" fill="#16282a" opacity="0.26"/>`,
    onSunnyWall(
      at,
      tyre(rear) +
        tyre(front) +
        line(`M${rear} -9L15 -20L29 -19L19 -9H${rear}M15 -20L19 -9M${front} -9L28.6 -23`, shaded(frame, 0.3), 2.8) +
        line(`M${rear} -9L15 -20L29 -19L19 -9H${rear}M15 -20L19 -9M${front} -9L28.6 -23`, frame, 1.9) +
        area('M10.4 -24q5 -2 10 0q-1 2.6 -5 2.6q-4 0.4 -5 -2.6z', palette.woodDark) +
        `<circle cx="19" cy="-9" r="2.2" fill="${chrome}"/>`,
    ),
    `<path d="M${toPicture({ a: at.a + 28, b: at.b - 6, h: 25 }).x} ${toPicture({ a: at.a + 28, b: at.b - 6, h: 25 }).y}L${toPicture({ a: at.a + 28, b: at.b + 6, h: 25 }).x} ${toPicture({ a: at.a + 28, b: at.b + 6, h: 25 }).y}" stroke="${palette.stoneDark}" stroke-width="1.8" stroke-linecap="round"/>`,
    solid({ ...basket, w: 10, d: 8, h: 6.5, base: 17 }, planks(palette.woodLight, false, 2.2), flat(palette.leafDark), 2),
    blossoms(palette.gold, [
      [-4, -1],
      [3, 1],
    ]),
    blossoms(colours.white, [
      [0, -3],
      [5, -2],
    ]),
    blossoms(palette.ruby, [[-1, 1]]),
  ].join('');
}

/**
 * The painters take only their place from the plot: other values of w and d shift a vehicle but do
 * not scale it.
 */
export const traffic: Record<string, MapPicture> = {
  map_shop_group2_item31: mapPicture({ width: 120, height: 90, footprint: [-55, 11, 0, 41, 55, 11, 0, -19] }, ambulance),
  map_shop_group2_item32: mapPicture({ width: 70, height: 55, footprint: [-32, 6, 0, 24, 32, 6, 0, -12] }, bike),
  map_shop_group2_item34: mapPicture({ width: 110, height: 80, footprint: [-51, 8, 0, 36, 51, 8, 0, -20] }, car),
  map_shop_group2_item37: mapPicture({ width: 150, height: 110, footprint: [-69, 13, 0, 51, 69, 13, 0, -25] }, schoolBus),
  map_shop_group2_item39: mapPicture({ width: 120, height: 85, footprint: [-55, 8, 0, 38, 55, 8, 0, -22] }, luxuryCar),
};
