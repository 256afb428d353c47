/*
 * Draws a drive-in cinema with parked cars, a kiosk and a big screen, and a moving film for that
 * screen. The film comes from nightTrain, which shown clips, lets flicker and lays on the screen's
 * wall. The still picture uses shown at time 0 and the strip uses the same function over time,
 * both in one frame, so the moving film falls exactly on the still one. One turn of time has to
 * end as it began, which is why the speeds in nightTrain are whole numbers of repeats.
 */
import type { Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { area, down, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped, noto } from '../../kit/svg';
import { type Block, blockShadow, canopy, house, solid } from '../lib/building';
import { colours, foliage, sunlit } from '../lib/colour';
import { hedge, lawn, walkway } from '../lib/garden';
import { showcase } from '../lib/openings';
import { type MapPicture, mapPicture, movingPart } from '../lib/picture';
import { onGround, onShadyWall, onSunnyWall, type Plot, type Spot, stand } from '../lib/projection';
import { pot } from '../lib/props';
import { ball, post } from '../lib/round';
import { flat, stripes } from '../lib/surfaces';
import { chrome, hull, sideWindow, type Track, underside, wheel, wheelArch, windscreen } from '../lib/vehicles';

const place = { width: 340, height: 260, footprint: [-156, 40, 0, 126, 156, 40, 0, -46] } as const;
const screen: Block = { a: 10, b: 22, w: 6, d: 120, h: 70, base: 13 };
const frame = 5;
/**
 * The film keeps 5 clear of the screen's edge all round, which leaves 110 by 60. Its drawing
 * starts at 0, 0 in the lower left corner, with up as negative.
 */
const film = { width: screen.d - 2 * frame, height: screen.h - 2 * frame };

/** A night train in front of the evening sun. One turn of time is one pole that passes and two turns of the wheels. */
function nightTrain(time: number): string {
  const { width, height } = film;
  const dark = mix(palette.night, palette.ruby, 0.12);
  const ground = -11;
  const sky = down(mix(palette.rubyDark, palette.ruby, 0.6), mix(palette.ruby, palette.gold, 0.6), palette.goldLight);
  const hills = `M0 ${ground}V-22Q12 -34 26 -24T52 -22T80 -27T${width} -20V${ground}z`;
  // Poles are 37 apart and shift left by that much in one turn, so each ends where its neighbour
  // began. The fourth starts at 119, out of sight beyond the width of 110, and comes in to 82.
  const poles = [0, 1, 2, 3].map((i) => `M${(i - time) * 37 + 8} ${ground}v-27m-5 3.5h10`).join('');
  // After each shift of 8 the remainder sends the sleepers back, which can't be seen because they
  // are all alike. The last one starts at 120, so the width stays covered during a shift.
  const sleepers = Array.from({ length: 16 }, (_, i) => `M${(i - ((time * 4) % 1)) * 8} ${ground + 3}h4`).join('');
  const smoke = Array.from({ length: 7 }, (_, i) => {
    // When the remainder wraps round, each puff takes the place of the next, so the trail has no
    // break. Over its life a puff drifts from 78 to about 4, growing and fading; the square root
    // below makes it rise fastest at first.
    const age = (i + ((time * 2) % 1)) / 7;
    return `<circle cx="${78 - age * 74}" cy="${-39 - Math.sqrt(age) * 13}" r="${2.6 + age * 8}" fill="${palette.cream}" opacity="${0.9 - age * 0.75}"/>`;
  }).join('');
  const turn = time * Math.PI * 4;
  const wheels = [50, 61, 72].map((x) => `<circle cx="${x}" cy="${ground - 4.4}" r="4.4"/>`).join('');
  // The rod's end circles the centre of the first wheel. Its length of 22 is the distance from the
  // wheel at 50 to the one at 72, so both ends move alike and the rod stays level.
  const [rodX, rodY] = [Math.cos(turn) * 2.4, Math.sin(turn) * 2.4];
  const engine = `M41 ${ground - 6}V-34H39V-37H56V-34H55V-29H76V-38H74V-41H82V-38H80V-29Q85 -28 85 -22V-17L91 ${ground}H83L81 ${ground - 5}z`;
  const wagon = (x: number) =>
    `<path d="M${x} ${ground - 3}v-18q14 -4 28 0v18z"/><circle cx="${x + 6}" cy="${ground - 3}" r="3"/><circle cx="${x + 22}" cy="${ground - 3}" r="3"/><path d="M${x + 27} ${ground - 6}h5v2h-5z"/>`;
  const windows = [-14, -5, 4, 16, 25].map((x) => `M${x - 2} ${ground - 12}h5.4v-6h-5.4z`).join('');
  return [
    area(`M0 0V${-height}H${width}V0z`, sky),
    `<circle cx="${width * 0.52}" cy="-30" r="17" fill="${palette.cream}" opacity="0.9"/>`,
    area(hills, mix(palette.rubyDark, palette.night, 0.25), 'opacity="0.7"'),
    smoke,
    line(poles, mix(palette.rubyDark, palette.night, 0.6), 1.4),
    area(`M0 0V${ground}H${width}V0z`, dark),
    line(sleepers, mix(palette.gold, palette.rubyDark, 0.5), 1.2),
    `<g fill="${dark}">${wagon(-22)}${wagon(9)}<path d="${engine}"/>${wheels}</g>`,
    area(`${windows}M45 -31h6.4v6h-6.4z`, palette.goldLight),
    line(`M${50 + rodX} ${ground - 4.4 + rodY}h22`, palette.goldLight, 1.3),
    `<circle cx="85" cy="-25" r="2" fill="${palette.cream}"/>`,
  ].join('');
}

/** What the screen shows at a moment; the light of an old projector flickers. */
function shown(time: number): string {
  const { width, height } = film;
  // The opacity swings between 0 and 0.1, five times in one turn, and is back at its first value
  // at time 1.
  const flicker = 0.05 + 0.05 * Math.cos(time * Math.PI * 10);
  // The film's lower left corner lies 5 in from the near end of the screen and 5 above its base.
  // Clipping cuts off what is drawn past the edges, such as part of the wagon at -22.
  return onShadyWall(
    { a: screen.a + screen.w, b: screen.b + screen.d - frame, h: screen.base! + frame },
    clipped(`M0 0V${-height}H${width}V0z`, nightTrain(time) + area(`M0 0V${-height}H${width}V0z`, palette.cream, `opacity="${flicker}"`)),
  );
}

/** A car whose driver looks to the upper left, so that we see its tail. */
function parkedCar({ a, b }: Spot, colour: string, roof: string = colours.white): string {
  const track: Track = { a: 0, b: 0, d: 27 };
  const cabin: Track = { a: 0, b: 2.2, d: 22.6 };
  const wheels = [12, 44];
  const arches = wheels.map((x) => wheelArch(x, 6)).join('');
  const lamp = (x: number) =>
    `<circle cx="${x}" cy="-12" r="2.9" fill="${chrome}"/><circle cx="${x}" cy="-12" r="2.1" fill="${palette.ruby}"/>`;
  // The car looks away from us, so its tail goes into the hull's nose slot. The lamps at 4.4 and
  // 22.6 lie equally far from the edges of the body, which is 27 wide.
  const tail = `${lamp(4.4)}${lamp(22.6)}<rect x="9.5" y="-13.5" width="8" height="4" rx="0.8" fill="${palette.cream}"/><rect x="0.5" y="-7" width="26" height="2.6" rx="1.2" fill="${chrome}"/>`;
  const art = [
    underside(track, 56, 6),
    hull(
      track,
      [
        [0, 4],
        [1, 15.5, 7],
        [26, 18, 3],
        [56, 17.5, 6],
        [56, 4],
      ],
      {
        colour,
        side: `<path d="M1 -10.5H55" stroke="${chrome}" stroke-width="1.1"/>${arches}<rect y="-5.4" width="56" height="1.6" fill="${chrome}"/>${arches}`,
        nose: tail,
      },
    ),
    hull(
      cabin,
      [
        [15.5, 16.5],
        [26, 30.5, 5],
        [46, 30, 6],
        [52, 16.5],
      ],
      {
        colour: roof,
        side:
          sideWindow([
            [20, 18],
            [27, 27.4, 2],
            [36, 27.4],
            [36, 18],
          ]) +
          sideWindow([
            [38, 18],
            [38, 27.4],
            [45, 27.4, 3],
            [48, 18],
          ]),
      },
    ),
    windscreen(cabin, [52, 16.5], [46.6, 29]),
    onSunnyWall({ a: 0, b: 27.6 }, wheels.map((x) => wheel(x, 6)).join('')),
  ].join('');
  // The car is drawn at the origin in its own units and then shrunk as a whole: 56 by 27 becomes
  // about 41 by 20, which fits a bay 44 long and 31 wide.
  return stand({ a, b }, `<g transform="scale(0.74)">${art}</g>`);
}

function kiosk(a: number, b: number): string {
  const room: Block = { a, b, w: 34, d: 30, h: 36 };
  const cloth = [palette.ruby, colours.white];
  // The big popcorn comes last and stands on the middle of the flat roof: 17 and 15 are half of
  // the room's 34 by 30, and 36 is its height.
  return [
    blockShadow(room, 12),
    house(room, {
      walls: stripes(cloth, 5),
      seed: 2,
      plinth: flat(palette.teal),
      eaves: false,
      roof: { shape: 'flat', rise: 0, cover: flat(colours.white), trim: palette.gold },
      sunny: showcase({ x: 5, up: 12, width: 24, height: 14, frame: palette.teal, goods: ['hot-dog', 'cup-with-straw'] }),
    }),
    canopy(
      { a: a + 1, b: b + 30, w: 32, d: 9, h: 28 },
      { side: 'sunny', rise: 5, cover: stripes([palette.teal, colours.white], 6), scallops: [palette.teal, colours.white] },
    ),
    stand({ a: a + 17, b: b + 15, h: 36 }, noto('popcorn', { x: 0, y: -17, size: 40 })),
  ].join('');
}

function driveIn({ w, d }: Plot): string {
  const gravel = mix(colours.sand, palette.stone, 0.6);
  // Five lines make four bays, from b 22 to 146, and cars stand 6 past a line, as at 28 and 59.
  // The second row begins at 53, because the kiosk and its canopy reach to 51.
  const bays = Array.from({ length: 5 }, (_, i) => `M0 ${i * 31}h44`).join('');
  // Nine bulbs, 14 apart, run from b 26 to 138. That leaves 4 at each end of the screen, whose top
  // is at 83.
  const bulb = (i: number) => ball({ a: screen.a + 3, b: screen.b + 4 + i * 14, h: screen.base! + screen.h + 2.4 }, 2.5, palette.goldLight);
  // Legs reach 4 above the lower edge of the screen. They must be drawn before it, so that it
  // covers their tops.
  const leg = (b: number) => post({ a: screen.a + 3, b }, screen.base! + 4, 5, palette.tealDark);
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 8, b: 8, w: w - 15, d: d - 15 }, flat(gravel), 3),
    onGround({ a: 40, b: 22 }, `<path d="${bays}" stroke="${colours.white}" stroke-width="2" opacity="0.75"/>`),
    onGround({ a: 96, b: 53 }, `<path d="M0 0h44M0 31h44M0 62h44M0 93h44" stroke="${colours.white}" stroke-width="2" opacity="0.75"/>`),
    hedge({ a: 7, b: 20, w: 7, d: 126, h: 12 }, 4),
    leg(32),
    leg(82),
    leg(132),
    solid(screen, flat(palette.teal), flat(sunlit(palette.teal, 0.4)), 1),
    ...Array.from({ length: 9 }, (_, i) => bulb(i)),
    shown(0),
    kiosk(110, 12),
    parkedCar({ a: 42, b: 28 }, palette.gold),
    parkedCar({ a: 42, b: 59 }, palette.ruby),
    parkedCar({ a: 42, b: 90 }, mix(palette.tealLight, palette.cream, 0.2)),
    parkedCar({ a: 98, b: 59 }, palette.teal),
    parkedCar({ a: 98, b: 121 }, mix(palette.ruby, palette.cream, 0.5)),
    pot({ a: w - 12, b: 14 }, 8, palette.teal, foliage.summer, palette.ruby),
  ].join('');
}

export const driveInStrips: Strips = { map_build_item13_animation: movingPart(place, 12, shown) };

export const driveInCinema: Record<string, MapPicture> = { map_build_item13: mapPicture(place, driveIn) };
