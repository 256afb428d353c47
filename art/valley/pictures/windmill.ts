/*
 * Draws a windmill in two parts: a still picture of the tower, gallery, cap and field, and a
 * separate moving strip with the sails. Both parts use the same frame and the same hub, which is
 * what makes the sails land on the axle. The tower is stacked from the ground up, and pieces join
 * by sharing heights, so a change to one level carries on to those above. The list is also the
 * order of painting, far pieces first.
 */
import type { Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { colours, shaded, sunlit } from '../lib/colour';
import { type Ground, lawn, walkway, weeds } from '../lib/garden';
import { sack, sheaf } from '../lib/harvest';
import { doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture, movingPart } from '../lib/picture';
import { tuft } from '../lib/plants';
import { onGround, onSunnyWall, type Plot, roundness, type Spot, toPicture } from '../lib/projection';
import { ball, corners, disc, drum, post, type Ring, tapered } from '../lib/round';
import { paving } from '../lib/surfaces';
import { dome, moulding, onRoundWall } from '../lib/towers';

/**
 * Shared by the still picture and the strip; separate copies could drift apart and shift the sails
 * off the tower.
 */
const place = { width: 230, height: 330, footprint: [-106, 103, 0, 161, 106, 103, 0, 45] } as const;
const middle = { a: 54, b: 48 };
/**
 * The hub lies 24 in front of the tower's axis, just within the cap's radius of 25, at a height
 * inside the dome, which spans 129 to 158.
 */
const hub: Spot = { a: middle.a, b: middle.b + 24, h: 141 };
const timber = mix(palette.wood, palette.woodLight, 0.5);

function mill({ w, d }: Plot): string {
  // The wall narrows by 0.08 for each unit of height: 31 at the ground, about 27.3 at the gallery.
  // The upper part ends at 49.5 + 79 = 128.5 with a radius of 21, close to the 20.7 this formula
  // gives, so windows sit on the surface at both levels.
  const wall = (up: number): Ring => ({ ...middle, radius: 31 - up * 0.08, base: up });
  const gallery = 46;
  // Only the radius is taken from the window's height. The base goes back to 0 because windowOn
  // already receives up, and the height would otherwise count twice. An x of -5.5 centres the
  // width of 11 on the angle.
  const window = (angle: number, up: number) =>
    onRoundWall({ ...wall(up), base: 0 }, angle, windowOn({ x: -5.5, up, width: 11, height: 15, shutters: palette.teal }));
  // The back half of the railing goes in before the upper tower and the front half after its
  // windows, so the tower stands inside the gallery. The cap's drum, from 126 to 130, hides the
  // seam where the wall ends at 128.5.
  return [
    lawn({ a: 0, b: 0, w, d }),
    disc({ a: middle.a + 20, b: middle.b + 3, radius: 33 }, '#16282a', 'opacity="0.3"'),
    walkway({ a: 38, b: 74, w: 22, d: 28 }, paving(colours.sand, 9), 3),
    tapered(wall(0), gallery, wall(gallery).radius, colours.white),
    moulding({ ...middle, radius: 32 }, 7, palette.stone),
    moulding(wall(gallery - 8), 8, shaded(colours.white, 0.34)),
    onRoundWall(wall(0), 66, doorOn({ x: -9, width: 18, height: 31, arched: true, colour: palette.teal })),
    window(126, 15),
    drum({ ...middle, radius: 39, base: gallery }, 3.5, timber),
    railing({ ...middle, radius: 38, base: gallery + 3 }, false),
    tapered(wall(gallery + 3.5), 79, 21, colours.white),
    window(62, 62),
    window(124, 62),
    window(100, 94),
    railing({ ...middle, radius: 38, base: gallery + 3 }, true),
    drum({ ...middle, radius: 23, base: 126 }, 4, timber),
    dome({ ...middle, radius: 25, base: 129 }, 29, mix(palette.teal, palette.tealDark, 0.4), 11),
    ball({ ...middle, h: 160 }, 2.8, palette.gold),
    axle(),
    wheat({ a: 62, b: 88, w: 38, d: 14 }, 3),
    sheaf({ a: 94, b: 62 }, 30, 2),
    sheaf({ a: 98, b: 76 }, 26, 5),
    sack({ a: 28, b: 88 }, 19, colours.white),
    sack({ a: 16, b: 90 }, 16, colours.white),
    weeds({ a: 6, b: d - 4 }, { a: 30, b: d - 4 }, 3, 6, colours.white),
  ].join('');
}

/** The railing of the gallery, its half behind the tower or the one in front. */
function railing(ring: Ring, front: boolean): string {
  // A post belongs to the front when its a + b exceeds that of the centre; one exactly level with
  // the centre counts as back. Each post thus falls into one of the two calls and is drawn once.
  const posts = corners(ring, 24).filter((spot) => spot.a + spot.b > ring.a + ring.b === front);
  const { x, y } = toPicture({ ...ring, h: (ring.base ?? 0) + 11 });
  const { rx, ry } = roundness(ring.radius);
  // Both arcs run from left to right; the sweep flag picks the lower half of the ellipse for the
  // front and the upper half for the back. The 11 in its height equals the height of the posts.
  const rail = `M${x - rx} ${y}A${rx} ${ry} 0 0 ${front ? 0 : 1} ${x + rx} ${y}`;
  return `${posts.map((spot) => post(spot, 11, 1.6, colours.white)).join('')}<path d="${rail}" fill="none" stroke="${colours.white}" stroke-width="2"/>`;
}

/**
 * Part of the still picture, so a short shaft remains visible behind the turning sails.
 */
function axle(): string {
  const [from, to] = [toPicture({ ...hub, b: hub.b - 5 }), toPicture(hub)];
  return `<path d="M${from.x} ${from.y}L${to.x} ${to.y}" stroke="${shaded(timber, 0.4)}" stroke-width="8" stroke-linecap="round"/>`;
}

/** A field of ripe wheat. */
function wheat({ a, b, w, d }: Ground, seed: number): string {
  const chance = random(seed);
  const gold = mix(palette.gold, palette.paperEdge, 0.25);
  // A row is a diagonal on which a + b is constant, so rows run from far to near and later ones
  // overlap earlier ones. With w = 38 and d = 14 there are floor(52 / 3) = 17 rows.
  const rows = Array.from({ length: Math.floor((w + d) / 3) }, (_, row) => {
    const stalks = Array.from({ length: 7 }, () => {
      // The random draw is the stalk's distance along b, so that side is within bounds from the
      // start and only a needs the check. In row 16 along lies between 34 and 48, and stalks
      // beyond 38 are dropped; near the first corner most fall away likewise.
      const along = row * 3 - chance.between(0, d);
      if (along < 0 || along > w) return '';
      const { x, y } = toPicture({ a: a + along, b: b + row * 3 - along });
      return tuft(x, y, chance.between(11, 15), chance, 4);
    });
    // The stalks of a row share one path and one colour. All draws come from one generator, so an
    // additional draw changes everything after it.
    return `<path d="${stalks.join('')}" fill="${chance.pick([gold, sunlit(gold, 0.35), shaded(gold, 0.16)])}"/>`;
  });
  return onGround({ a, b }, `<rect width="${w}" height="${d}" rx="4" fill="${colours.soil}" opacity="0.7"/>`) + rows.join('');
}

/** The four sails at a moment; a quarter of a turn leads back to the beginning. */
function sails(time: number): string {
  // Distances from the hub to the inner and outer end of the cloth, then the cloth's width.
  const [from, to, width] = [21, 80, 17];
  // Eight laths make seven gaps, hence the division by 7: they go from -21 to -80 and so close the
  // lattice at both ends.
  const laths = Array.from({ length: 8 }, (_, i) => `M0 ${-from - (i * (to - from)) / 7}h${width}`).join('');
  const cloth = `<rect x="1" y="${-to}" width="${width - 1}" height="${to - from}" fill="${colours.white}"/><rect x="1" y="${-to}" width="${width - 1}" height="17" fill="${palette.ruby}"/>`;
  const lattice = `${laths}M${width} ${-from}V${-to}M${width / 2} ${-from}V${-to}`;
  const spar = `M0 -2V${-to - 1}`;
  const sail = `<path d="M2.5 ${-from + 3}h${width}v${from - to}h${-width}z" fill="${palette.night}" opacity="0.25"/>${cloth}<path d="${lattice}" stroke="${timber}" stroke-width="1.2"/><path d="${spar}" stroke="${shaded(timber, 0.35)}" stroke-width="4.6"/><path d="${spar}" stroke="${timber}" stroke-width="3"/>`;
  // At time 0 the sails stand at 0, 90, 180 and 270 degrees; at time 1 each has reached the place
  // of the next, so the picture is the same and the motion can repeat.
  const four = [0, 1, 2, 3].map((i) => `<g transform="rotate(${(i + time) * 90})">${sail}</g>`).join('');
  // The sails turn in their own flat plane first and only then are laid into the wall's slant.
  // Turning them afterwards would swing the slanted drawing itself. The gold boss comes last to
  // cover the point where the spars meet.
  return onSunnyWall(hub, four) + ball({ ...hub, b: hub.b + 2 }, 5.5, palette.gold);
}

export const windmills: Record<string, MapPicture> = { map_build_item7: mapPicture(place, mill) };

export const windmillStrips: Strips = { map_build_item7_animation: movingPart(place, 12, sails) };
