/*
 * Paints a round fun house with a striped roof, a top hat, a gate and two turrets, and a layer of
 * moving lights to lay over it. The still picture from funHouse and the layer from lights both
 * call bulbs and sign, so each bulb and the wheel keep their places when they start to move. The
 * measures of the roof, gate and door are shared at the top, since several functions place things
 * by them.
 */
import type { Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { fading } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { type Block, house } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { lawn, walkway } from '../lib/garden';
import { doorOn } from '../lib/openings';
import { type MapPicture, mapPicture, movingPart } from '../lib/picture';
import { bush } from '../lib/plants';
import { onSunnyWall, type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { flag, pot } from '../lib/props';
import { ball, corners, disc, drum, pointedRoof, sidedWalls } from '../lib/round';
import { paving, stripes } from '../lib/surfaces';
import { moulding } from '../lib/towers';

const place = { width: 300, height: 310, footprint: [-142, 76, -40, 135, 113, 44, 5, -9] } as const;
const middle: Spot = { a: 51, b: 62 };
/**
 * The base of 66 is where the walls end: they start at 4 on the stone foot and are 62 high.
 */
const eave = { ...middle, radius: 59, base: 66 };
/**
 * Centred on the hall: 20 + 62 / 2 = 51, the a of the middle. Its front wall lies at b = 124.
 */
const gate: Block = { a: 20, b: 100, w: 62, d: 24, h: 62 };
const gable = 24;
/**
 * Must stay centred in the gate, 16 + 30 / 2 = 31, because the bulbs of the arch are placed round
 * half the gate's width and not round this x.
 */
const door = { x: 16, width: 30, height: 43 };

/** The chains of bulbs: round the great roof, along the gable of the gate and round its door. */
function bulbs(): { spot: Spot; size: number }[] {
  const half = gate.w / 2;
  const onGate = (x: number, up: number, out: number) => ({ spot: { a: gate.a + x, b: gate.b + gate.d + out, h: up }, size: 1.9 });
  const round = corners(eave, 26).map((spot) => ({ spot, size: 2.5 }));
  // Heights fall evenly from the ridge: x = 0 gives 61, x = 32 about 84.2 and x = 56 about 65.6.
  const edge = Array.from({ length: 8 }, (_, i) => i * 8).map((x) =>
    onGate(x, gate.h + gable - 1 - (Math.abs(x - half) * gable) / half, 5),
  );
  // Nine bulbs on a half circle, 1.4 outside the door's own radius of 15. It starts on the right
  // at 28 up and passes 44.4 at the top.
  const arch = Array.from({ length: 9 }, (_, i) => (i / 8) * Math.PI).map((turn) =>
    onGate(half + 16.4 * Math.cos(turn), door.height - door.width / 2 + 16.4 * Math.sin(turn), 0.5),
  );
  // A bulb of the great roof stays only if it passes both tests, to the right of -8 in the picture
  // and not too far back. The order of the result matters, since lights takes the phase of each
  // bulb from its index.
  return [...round.filter(({ spot }) => toPicture(spot).x > -8 && spot.a + spot.b > middle.a + middle.b - 18), ...edge, ...arch];
}

/** A wheel of two colours behind a pair of masks. */
function sign(time: number): string {
  // Each string closes the quote of d and leaves that of transform open, for the template below to
  // close. A wedge spans 30 of every 60 degrees, so when time grows by 1 the wheel looks the same
  // again.
  const wedges = Array.from({ length: 6 }, (_, i) => `M0 0L12.7 0A12.7 12.7 0 0 1 11 6.35z" transform="rotate(${(i + time) * 60})`);
  return `<g transform="translate(${gate.w / 2} -59.5)"><circle r="14" fill="${palette.goldDark}"/><circle r="12.7" fill="${palette.cream}"/>${wedges.map((wedge) => `<path d="${wedge}" fill="${palette.ruby}"/>`).join('')}${noto('performing-arts', { x: 0, y: 0, size: 21 })}</g>`;
}

const onGateWall = (art: string) => onSunnyWall({ a: gate.a, b: gate.b + gate.d }, art);

function topHat({ a, b, h = 0 }: Spot): string {
  const silk = mix(palette.night, palette.ruby, 0.14);
  const at = (radius: number, up: number) => ({ a, b, radius, base: h + up });
  // The band is 0.2 wider than the crown and drawn last, so it wraps round it.
  return `${drum(at(15, 0), 2.5, silk)}${drum(at(9, 2.5), 27, silk, shaded(silk, 0.2))}${moulding(at(9.2, 3), 6.5, palette.ruby)}`;
}

/** Velvet that is drawn aside in a round-topped doorway. */
function curtain({ x, width, height }: typeof door): string {
  const half = width / 2;
  // The sign mirrors the cloth. For this door the left half starts at 28 up, meets the other at
  // the top of the arch, 43 up in the middle, and swings back to the edge at about 16.3, leaving
  // the way in open.
  const side = (sign: number, edge: number) =>
    `<path d="M${edge} ${-height + half}q${sign * half * 0.2} ${-half * 0.8} ${sign * half} ${-half}q${-sign * 2} ${height * 0.5} ${-sign * half} ${height * 0.62}z" fill="${palette.ruby}"/><path d="M${edge + sign * 2} ${-height + half}q${sign * 3} 14 0 ${height * 0.4}" fill="none" stroke="${palette.rubyDark}" stroke-width="1.4"/>`;
  return side(1, x) + side(-1, x + width);
}

function turret(a: number): string {
  // At b = 126 a turret stands 2 before the gate's front wall, so only a is left to choose.
  const foot = { a, b: 126, radius: 8 };
  const bands = [14, 32, 50].map((base) => moulding({ ...foot, radius: 8.6, base }, 4, palette.gold));
  return `${drum(foot, 62, palette.teal)}${bands.join('')}${pointedRoof({ ...foot, radius: 12, base: 62 }, 24, 8, [palette.gold, palette.ruby])}${flag({ a, b: 126, h: 84 }, 17, palette.teal)}`;
}

function funHouse({ w, d }: Plot): string {
  const hall = { ...middle, radius: 50, base: 4 };
  // The hat at 126 hides the tip of the roof, which ends at 66 + 66 = 132. One turret is painted
  // before the gate and the other after it, so the gate overlaps the first and not the second.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 30, b: 118, w: 42, d: 33 }, paving(mix(colours.terracotta, colours.sand, 0.5), 9), 2),
    disc({ a: middle.a + 16, b: middle.b + 3, radius: 54 }, '#16282a', 'opacity="0.3"'),
    drum({ ...middle, radius: 54 }, 4, palette.stone),
    sidedWalls(hall, 62, 16, [palette.teal, mix(palette.tealLight, palette.cream, 0.5)]),
    sidedWalls({ ...hall, radius: 51, base: 58 }, 9, 16, [palette.gold]),
    pointedRoof(eave, 66, 16, [palette.ruby, colours.white]),
    topHat({ ...middle, h: 126 }),
    turret(15),
    house(gate, {
      walls: stripes([palette.ruby, mix(palette.ruby, palette.gold, 0.35)], 8),
      seed: 3,
      plinth: null,
      roof: {
        shape: 'gable',
        ridge: 'b',
        rise: gable,
        cover: stripes([palette.gold, palette.goldLight], 7),
        trim: palette.gold,
        overhang: 4,
      },
      sunny: doorOn({ ...door, arched: true, colour: mix(palette.night, palette.ruby, 0.5), frame: palette.gold }) + curtain(door),
    }),
    onGateWall(sign(0)),
    ...bulbs().map(({ spot, size }) => ball(spot, size, palette.goldLight)),
    turret(87),
    pot({ a: 26, b: 142 }, 7, palette.teal, foliage.summer, palette.gold),
    pot({ a: 78, b: 140 }, 7, palette.teal, foliage.summer, palette.gold),
    stand({ a: 93, b: 100 }, noto('balloon', { x: 0, y: -26, size: 24 })),
    stand({ a: 97, b: 92 }, bush({ height: 13, seed: 4, fruit: palette.gold })),
  ].join('');
}

/** Light runs along the bulbs while the wheel turns. */
function lights(time: number): string {
  const glow = fading(palette.goldLight, 0.2, 0.95);
  const lit = bulbs().map(({ spot, size }, i) => {
    // Every third bulb is in step: at time 0 the lights run 1, 0.25, 0.25, 1. The peak moves to
    // higher indices and passes through two full rounds while time grows by 1.
    const light = Math.cos(Math.PI * (i / 3 - time * 2)) ** 2;
    const { x, y } = toPicture(spot);
    // The ball is 0.3 larger than the still one, so it covers it fully even when dim.
    return `${ball(spot, size + 0.3, mix(palette.goldDark, sunlit(palette.goldLight, 0.6), light))}<circle cx="${x}" cy="${y}" r="${size * 3}" fill="${glow.fill}" opacity="${light.toFixed(2)}"/>`;
  });
  // The glow is defined once for all the circles, and their fill finds nothing unless glow.def is
  // part of the output.
  return onGateWall(sign(time)) + glow.def + lit.join('');
}

/**
 * Uses the same place as the still picture below, which keeps the two layers aligned.
 */
export const funHouseStrips: Strips = { map_build_funhouse_animation: movingPart(place, 12, lights) };

export const funHouses: Record<string, MapPicture> = { map_build_funhouse: mapPicture(place, funHouse) };
