/*
 * Draws two buildings beside the road, a filling station and a bus station, each as a list of SVG
 * pieces from back to front. Both start with a lawn over the whole plot and lay tar on it;
 * buildings, poles and vehicles follow at fixed positions, so only the lawn follows the size of
 * the plot. Heights have to fit by hand: what stands on a platform or a roof repeats that height
 * as its own h or base.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { type Block, blockShadow, house, solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { lawn, walkway } from '../lib/garden';
import { doorOn, showcase } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onGround, onShadyWall, onSunnyWall, type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { bench, pot, spotShadow } from '../lib/props';
import { ball, disc, drum, post } from '../lib/round';
import { flat, paving, type Surface } from '../lib/surfaces';
import { chrome, face, hull, sideWindow, smallCar, type Track, underside, wheel, wheelArch, windscreen } from '../lib/vehicles';

const tar = mix(palette.stoneDark, palette.night, 0.3);

/** Tar with small stones in it. */
const asphalt: Surface = (width, height, chance) => {
  // One grain for every 22 square units: a surface of 100 by 96 gets 9600 / 22, rounded to 436. A
  // tiny surface may get none and is then plain tar.
  const grains = Array.from(
    { length: Math.round((width * height) / 22) },
    () => `<circle cx="${chance.between(0, width).toFixed(1)}" cy="${chance.between(0, height).toFixed(1)}" r="0.7"/>`,
  );
  // The places are random, so cutting the list in two mixes light and dark grains evenly. With an
  // odd number the light half gets the one left over.
  const half = Math.floor(grains.length / 2);
  return `<rect width="${width}" height="${height}" fill="${tar}"/><g fill="${sunlit(tar, 0.25)}">${grains.slice(half).join('')}</g><g fill="${shaded(tar, 0.3)}">${grains.slice(0, half).join('')}</g>`;
};

/** A pump of the old days with a ball of milk glass on its head. */
function pump({ a, b }: Spot): string {
  // The body reaches from a - 4 to a + 5, so its middle is a + 0.5, where collar and ball are set.
  // It stands on a plinth 3 high and ends at 3 + 22 = 25, which is the base of the collar.
  const body: Block = { a: a - 4, b: b - 4, w: 9, d: 8, h: 22, base: 3 };
  const dial = `<rect x="1.6" y="-20" width="5.8" height="6" rx="1" fill="${colours.white}"/><path d="M4.5 -15l1.6 -3" stroke="${palette.ruby}" stroke-width="0.9"/><rect x="1.6" y="-11.5" width="5.8" height="8" rx="0.8" fill="${colours.white}" opacity="0.85"/>`;
  // The hose is drawn in picture coordinates, so its start is worked out first: the near corner of
  // the body, 18 above the ground.
  const { x, y } = toPicture({ a: a + 5, b: b + 4, h: 18 });
  return [
    solid({ a: a - 7, b: b - 7, w: 15, d: 14, h: 3 }, flat(palette.stone), flat(colours.white), 1),
    solid(body, flat(palette.ruby), flat(sunlit(palette.ruby, 0.3)), 1),
    onSunnyWall({ a: a - 4, b: b + 4, h: 3 }, dial),
    `<path d="M${x} ${y}q8 4 5 12t-8 -1" fill="none" stroke="${palette.night}" stroke-width="1.5"/>`,
    drum({ a: a + 0.5, b, radius: 2, base: 25 }, 2, palette.gold),
    ball({ a: a + 0.5, b, h: 31 }, 5, colours.white),
    stand({ a: a + 0.5, b, h: 31 }, `<circle cx="-0.4" r="2.3" fill="${palette.ruby}"/>`),
  ].join('');
}

/**
 * Pumps and posts come before the roof, which hides their upper ends where it hangs in front. The
 * tyres are a constant set further down, so this must not run before the module has reached them.
 */
function gasStation({ w, d }: Plot): string {
  const shop: Block = { a: 6, b: 8, w: 42, d: 42, h: 40 };
  // Its underside at 47 clears the shop's roof slab, which ends at 40 + 4 = 44, although the two
  // overlap between a = 46 and 50. The posts are 48 high and so reach 1 into it, which leaves no
  // gap. The red stripes start from the same 47, written out again.
  const roof: Block = { a: 46, b: 12, w: 56, d: 40, h: 7, base: 47 };
  // The middle of the roof, on its top at 47 + 7 = 54. The pole ends at 66 and the disc, centred
  // at 78 with a radius of 15, reaches down to 63, so the two overlap.
  const sign: Spot = { a: 74, b: 32, h: 54 };
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 3, b: 6, w: 100, d: 96 }, asphalt, 3),
    onGround({ a: 10, b: 92 }, `<path d="M0 0H86" stroke="${colours.white}" stroke-width="2.2" stroke-dasharray="9 7" opacity="0.8"/>`),
    blockShadow(shop, 8),
    onGround({ a: 54, b: 14 }, `<rect width="48" height="44" fill="${palette.night}" opacity="0.25"/>`),
    house(shop, {
      walls: flat(mix(colours.white, colours.plaster, 0.3)),
      seed: 3,
      sunny:
        `<rect y="-40" width="42" height="8" fill="${palette.teal}"/>` +
        showcase({ x: 4, up: 8, width: 17, height: 19, frame: palette.teal, goods: ['wrench'] }) +
        doorOn({ x: 25, width: 13, height: 28, colour: palette.ruby, glazed: true }),
      shady: `<rect y="-40" width="42" height="8" fill="${palette.teal}"/>${showcase({ x: 6, up: 9, width: 29, height: 18, frame: palette.teal, goods: ['oil-drum', 'cup-with-straw'] })}`,
    }),
    solid({ a: 4, b: 6, w: 46, d: 46, h: 4, base: 40 }, flat(colours.white), flat(mix(palette.teal, palette.stone, 0.35)), 2),
    post({ a: 98, b: 16 }, 48, 4, colours.white),
    pump({ a: 66, b: 40 }),
    pump({ a: 88, b: 40 }),
    post({ a: 98, b: 48 }, 48, 4, colours.white),
    solid(roof, flat(colours.white), flat(mix(palette.teal, palette.tealLight, 0.3)), 2),
    onSunnyWall({ a: roof.a, b: roof.b + roof.d, h: 47 }, `<rect y="-5" width="${roof.w}" height="3" fill="${palette.ruby}"/>`),
    onShadyWall(
      { a: roof.a + roof.w, b: roof.b + roof.d, h: 47 },
      `<rect y="-5" width="${roof.d}" height="3" fill="${shaded(palette.ruby, 0.2)}"/>`,
    ),
    post(sign, 12, 3, colours.white),
    stand(
      { ...sign, h: 78 },
      `<circle cx="3" cy="-1.4" r="15" fill="${palette.tealDark}"/><circle r="15" fill="${palette.gold}"/><circle r="12.6" fill="${colours.white}"/>${noto('fuel-pump', { x: 0.5, y: 0, size: 17 })}`,
    ),
    smallCar({ a: 44, b: 62 }, mix(palette.gold, palette.goldLight, 0.3)),
    pot({ a: 23, b: 55 }, 5.5, colours.white, foliage.summer, palette.gold),
    tyres({ a: 10, b: 64 }),
  ].join('');
}

/** A pile of tyres. */
const tyres = (spot: Spot) =>
  spotShadow(spot, 8) +
  [0, 1, 2]
    .map((i) => drum({ ...spot, radius: 5.6, base: i * 4 }, 3.6, shaded(palette.stoneDark, 0.55), shaded(palette.stoneDark, 0.4)))
    .join('') +
  disc({ ...spot, radius: 2.8, base: 11.7 }, palette.night);

/** A town bus with a flat nose, 66 long. */
function townBus({ a, b }: Spot): string {
  const track: Track = { a, b, d: 26 };
  // Distances from the rear. Arches and wheels are both made from this list, so they cannot drift
  // apart.
  const wheels = [13, 52];
  // Four panes 10 wide with gaps of 2, the last ending at 49. These points count upwards, unlike
  // the plain SVG beside them, where up is negative. The glass starts at 16 and so stays clear of
  // the teal band, which ends at 13.5.
  const panes = [3, 15, 27, 39].map((x) =>
    sideWindow([
      [x, 16],
      [x, 26, 1.5],
      [x + 10, 26, 1.5],
      [x + 10, 16],
    ]),
  );
  // The wheels come last and lie 0.6 in front of the bus's side, over the arches that belong to
  // the hull. The hull begins 4 above the ground to leave them room.
  return [
    underside(track, 66, 6),
    hull(
      track,
      [
        [0, 4],
        [0, 31, 5],
        [62, 31.5, 5],
        [66, 14],
        [66, 4],
      ],
      {
        colour: colours.white,
        side: `<rect y="-13.5" width="66" height="13.5" fill="${palette.teal}"/><path d="M0 -13.5H66" stroke="${palette.gold}" stroke-width="1.4"/>${panes.join('')}${sideWindow(
          [
            [52, 5],
            [52, 26, 1.5],
            [60.5, 26, 1.5],
            [60.5, 5],
          ],
        )}${wheels.map((x) => wheelArch(x, 6)).join('')}`,
        nose: `<rect y="-13.5" width="26" height="13.5" fill="${shaded(palette.teal, 0.25)}"/>${face(26, 9.4, 2.4)}`,
      },
    ),
    windscreen(track, [66, 14], [62.4, 29]),
    onSunnyWall({ ...track, b: track.b + 26.6 }, wheels.map((x) => wheel(x, 6)).join('')),
  ].join('');
}

/**
 * The darker disc, shifted a little to the upper right, gives the sign its thickness.
 */
const stopSign = `<circle cx="1.4" cy="-0.8" r="8.4" fill="${palette.tealDark}"/><circle r="8.4" fill="${colours.white}"/><circle r="7" fill="${palette.teal}"/>${noto('oncoming-bus', { x: 0, y: 0, size: 10.5 })}`;

/**
 * The far posts and the glass come first, then the bench, the near posts and the shelter's roof,
 * and the bus last, since it stops in front of them all.
 */
function busStation({ w, d }: Plot): string {
  // Everything on the platform carries h: 3 to match its height. The tar begins at b = 40, 1 under
  // the platform's edge at 3 + 38 = 41, so no lawn shows between them.
  const platform: Block = { a: 3, b: 3, w: 77, d: 38, h: 3 };
  // The glass hangs between 3 and 24 above the platform, with a bar in the middle. The gleam does
  // not stretch with the width: it always takes the stretch from 4 to 22.
  const glass = (width: number) =>
    `<rect y="-24" width="${width}" height="21" fill="${palette.sky}" opacity="0.5"/><path d="M4 -5l13 -18h5l-13 18z" fill="${colours.white}" opacity="0.5"/><path d="M0 -24H${width}M0 -3H${width}M${width / 2} -3V-24" stroke="${palette.tealDark}" stroke-width="1.6"/>`;
  // The roof reaches 4 beyond the posts on all sides: from 10 to 64 along a, with posts at 14 and
  // 60. It is written in numbers of its own and has to be changed along with this. Posts end at 3
  // + 26 = 29, 1 above the roof's underside.
  const shelter = { a: 14, b: 13, w: 46 };
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 3, b: 40, w: 77, d: 40 }, asphalt, 3),
    solid(platform, flat(palette.stone), paving(colours.sand, 8), 2),
    onGround({ a: 6, b: 77 }, `<path d="M0 0H72" stroke="${colours.white}" stroke-width="1.8" stroke-dasharray="8 6" opacity="0.8"/>`),
    post({ a: shelter.a, b: shelter.b, h: 3 }, 26, 2.6, palette.tealDark),
    onSunnyWall({ a: shelter.a, b: shelter.b, h: 3 }, glass(shelter.w)),
    post({ a: shelter.a + shelter.w, b: shelter.b, h: 3 }, 26, 2.6, palette.tealDark),
    bench({ a: 20, b: 16, h: 3 }, 'sunny', 32, palette.woodLight),
    post({ a: shelter.a, b: 28, h: 3 }, 26, 2.6, palette.tealDark),
    post({ a: shelter.a + shelter.w, b: 28, h: 3 }, 26, 2.6, palette.tealDark),
    solid({ a: 10, b: 9, w: 54, d: 23, h: 3.5, base: 28 }, flat(palette.ruby), flat(mix(palette.ruby, palette.cream, 0.25)), 3),
    post({ a: 71, b: 32, h: 3 }, 28, 2.4, chrome),
    stand({ a: 71, b: 32, h: 36 }, stopSign),
    pot({ a: 71, b: 12 }, 6, colours.terracotta, foliage.summer, palette.gold),
    townBus({ a: 8, b: 50 }),
  ].join('');
}

export const roadside: Record<string, MapPicture> = {
  map_shop_group2_item28: mapPicture({ width: 230, height: 180, footprint: [-106, 28, 0, 86, 106, 28, 0, -30] }, gasStation),
  map_shop_group2_item33: mapPicture({ width: 180, height: 130, footprint: [-83, 15, 0, 61, 83, 15, 0, -31] }, busStation),
};
