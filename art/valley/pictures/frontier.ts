/*
 * Paints a sheriff's office in the style of a frontier town, with a porch, a tall false front and
 * a horse waiting at a rail. The helpers each return a string of SVG, and sheriffsOffice stacks
 * them from back to front. Pieces for a wall take x along the wall and a height above the ground,
 * which they turn into a negative y. The horse and the star are drawn round their own origin and
 * then moved or scaled into place.
 */
import { mix } from '../../kit/colour';
import { area, down, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped, noto } from '../../kit/svg';
import { type Block, blockShadow, canopy, house, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { lawn, walkway, weeds } from '../lib/garden';
import { doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onSunnyWall, type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { barrel, bench, spotShadow } from '../lib/props';
import { post } from '../lib/round';
import { flat, planks, tiles } from '../lib/surfaces';

/** The wooden front that makes a small house look like a large one; its top is stepped. */
function falseFront({ a, b, w, h }: Block, colour: string, art: string): string {
  // Both the width of a shoulder and its drop. With w 72 and h 86 the shoulders lie at 77 and the
  // inner corners at 86; the curve pulls towards 99 and so peaks halfway, at 92.5.
  const step = 9;
  const outline = `M0 0V${-h + step}H${step}V${-h}Q${w / 2} ${-h - 13} ${w - step} ${-h}V${-h + step}H${w}V0z`;
  // Cuts from the first V up to the last one, dropping the closing V0z. The white trim thus runs
  // up the left side and along the top, but not down the right side or along the ground. It relies
  // on the outline starting with M0 0 and ending with that V.
  const top = outline.slice(outline.indexOf('V'), outline.lastIndexOf('V'));
  // The boards need 14 more than h to fill the crown, which rises 6.5 above it; the clipping
  // removes the rest. Here the painter made by planks is called directly, while solid and house
  // are handed theirs uncalled.
  const boards = `<g transform="translate(0 ${-h - 14})">${planks(colour, false, 6)(w, h + 14, random(3))}</g>`;
  const light = `<path d="${outline}" fill="${palette.goldLight}" opacity="0.14"/>`;
  // Two dark copies, shifted back by 2.4 and 1.2, give the front its thickness. They must come
  // first, the deeper one before the other.
  return [
    onSunnyWall({ a: a + 2.4, b: b - 2.4 }, `<path d="${outline}" fill="${shaded(colour, 0.5)}"/>`),
    onSunnyWall({ a: a + 1.2, b: b - 1.2 }, `<path d="${outline}" fill="${shaded(colour, 0.5)}"/>`),
    onSunnyWall(
      { a, b },
      `${clipped(outline, boards + art + light)}<path d="M0 0${top}" fill="none" stroke="${shaded(colours.white, 0.3)}" stroke-width="4.4" stroke-linejoin="round"/><path d="M0 0${top}" fill="none" stroke="${colours.white}" stroke-width="3" stroke-linejoin="round"/>`,
    ),
  ].join('');
}

/** The star of a sheriff, with a ball on each of its tips. */
function sheriffStar(x: number, up: number, size: number): string {
  // Ten points, 36 degrees apart, begin at the top and alternate between the full size and 0.44 of
  // it. For size 13 the first is 0, -13 and the second 3.4, -4.6.
  const tips = Array.from({ length: 10 }, (_, i) => {
    const [angle, reach] = [(i * Math.PI) / 5, i % 2 ? size * 0.44 : size];
    return { x: Number((Math.sin(angle) * reach).toFixed(1)), y: Number((-Math.cos(angle) * reach).toFixed(1)) };
  });
  const star = `M${tips.map((tip) => `${tip.x} ${tip.y}`).join('L')}z`;
  // Each facet is a triangle from the centre to two neighbouring points; light and dark in turn
  // make the star look raised. The remainder by 10 joins the last point to the first.
  const facets = tips.map((tip, i) => {
    const next = tips[(i + 1) % 10]!;
    return `<path d="M0 0L${tip.x} ${tip.y}L${next.x} ${next.y}z" fill="${i % 2 ? sunlit(palette.gold, 0.5) : mix(palette.gold, palette.goldDark, 0.4)}"/>`;
  });
  // Even points are the outer ones, so five balls result. At size 13 they reach 13 + 1.95 = 14.95,
  // just within the teal disc of 15.08.
  const balls = tips.filter((_, i) => i % 2 === 0).map((tip) => `<circle cx="${tip.x}" cy="${tip.y}" r="${size * 0.15}"/>`);
  return `<g transform="translate(${x} ${-up})"><circle cx="0.8" cy="1.2" r="${size * 1.34}" fill="${palette.night}" opacity="0.35"/><circle r="${size * 1.3}" fill="${colours.white}"/><circle r="${size * 1.16}" fill="${palette.tealDark}"/><path d="${star}" fill="${palette.gold}" stroke="${palette.goldDark}" stroke-width="1.4" stroke-linejoin="round"/>${facets.join('')}<g fill="${palette.goldLight}" stroke="${palette.goldDark}" stroke-width="0.8">${balls.join('')}</g></g>`;
}

/** A window with iron bars. */
const cell = (x: number, up: number) =>
  `<rect x="${x - 2}" y="${-up - 16}" width="21" height="18" fill="${palette.stone}"/><rect x="${x}" y="${-up - 14}" width="17" height="14" fill="${shaded(palette.woodDark, 0.6)}"/><path d="M${x + 3.4} ${-up}v-14m3.4 14v-14m3.4 14v-14m3.4 14v-14" stroke="${palette.stone}" stroke-width="1.5"/>`;

/** The picture of somebody who is looked for. */
const wanted = (x: number, up: number) =>
  `<g transform="rotate(-3 ${x} ${-up})"><rect x="${x}" y="${-up - 13}" width="10" height="13" fill="${palette.paper}"/>${noto('raccoon', { x: x + 5, y: -up - 7.4, size: 8 })}<path d="M${x + 2} ${-up - 1.6}h6" stroke="${palette.ink}" stroke-width="0.9"/></g>`;

function sheriffsOffice({ w, d }: Plot): string {
  // The roof peaks at 46 + 22 = 68, lower than the shoulders of the false front at 77, which
  // therefore rises above it.
  const room: Block = { a: 14, b: 8, w: 68, d: 58, h: 46 };
  const wood = mix(palette.woodLight, palette.wood, 0.2);
  // The base of 4 is the height of the plank floor on which the porch stands.
  const porch: Block = { a: 12, b: 67, w: 72, d: 19, h: 36, base: 4 };
  // The false front stands at b = 67, 1 before the wall of the room, so it has to follow the
  // house. Its d of 0 has no effect, as falseFront reads only a, b, w and h. Bench and canopy come
  // later because they are nearer.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 6, b: 84, w: 94, d: 19 }, flat(mix(colours.sand, palette.woodLight, 0.25)), 3),
    blockShadow(room, 24),
    house(room, {
      walls: planks(wood, false, 6),
      seed: 3,
      roof: { shape: 'gable', ridge: 'b', rise: 22, cover: tiles(colours.slate), overhang: 4 },
      shady: cell(10, 17) + cell(37, 17),
    }),
    solid({ a: 12, b: 66, w: 72, d: 21, h: 4 }, flat(shaded(palette.wood, 0.1)), planks(palette.woodLight, true, 5), 2),
    falseFront(
      { a: 12, b: 67, w: 72, d: 0, h: 86 },
      mix(palette.ruby, palette.wood, 0.35),
      windowOn({ x: 9, up: 15, width: 14, height: 17 }) +
        doorOn({ x: 30, width: 15, height: 33, colour: palette.tealDark, glazed: true }) +
        wanted(53, 18) +
        sheriffStar(36, 70, 13),
    ),
    bench({ a: 16, b: 68, h: 4 }, 'sunny', 22),
    canopy(porch, { side: 'sunny', rise: 7, cover: tiles(colours.slate, 6), posts: colours.white }),
    barrel({ a: 92, b: 60 }),
    barrel({ a: 92, b: 74 }),
    rail({ a: 36, b: 97 }, 24),
    saddledHorse({ a: 84, b: 94 }, 43),
    weeds({ a: 8, b: 103 }, { a: 50, b: 103 }, 4, 6, palette.gold),
  ].join('');
}

/** A horse that stands and waits, with its head to the left. */
function saddledHorse(spot: Spot, size: number): string {
  const coat = mix(palette.woodLight, palette.gold, 0.5);
  const [dark, hair] = [shaded(coat, 0.35), colours.white];
  const body =
    'M-44 -73Q-52 -75 -50 -82Q-46 -92 -37 -97L-34 -105L-29 -97Q-18 -90 -13 -74Q-6 -66 6 -67Q22 -71 32 -65Q43 -56 41 -41Q38 -32 37 -24L38 -3L39 0H30L29 -22Q26 -33 19 -36Q2 -30 -11 -35L-13 -20L-12 0H-21L-22 -30Q-30 -42 -28 -57Q-29 -68 -33 -75Q-38 -72 -44 -73z';
  const farLegs = 'M-8 -40L-7 0H-1L0 -40zM16 -42L19 -22L20 0H26L27 -42z';
  const coatPaint = down(sunlit(coat, 0.3), coat, shaded(coat, 0.22));
  // The far legs and the tail lie under the body; mane, saddle cloth, saddle and bridle go over it
  // in that order.
  const art = [
    area(farLegs, dark),
    line('M39 -60Q52 -54 47 -24', hair, 7),
    area(body, coatPaint),
    line('M-32 -99Q-18 -92 -13 -77', hair, 6),
    line('M-37 -97Q-42 -93 -42 -88', hair, 4),
    area('M-21 -5h9v5h-9zM30 -5h9v5h-9z', palette.woodDark),
    area('M-7 -68Q6 -62 20 -69L22 -48Q7 -42 -7 -48z', palette.ruby),
    area('M-5 -70Q0 -62 8 -64Q15 -64 18 -73Q22 -62 17 -57Q6 -53 -3 -57z', palette.woodDark),
    line('M6 -56v15', palette.woodDark, 2.4),
    line('M-48 -80L-30 -88M-45 -74L-38 -93M-46 -77Q-56 -60 -66 -52', palette.woodDark, 1.8),
    `<circle cx="-40" cy="-87" r="2.4" fill="${palette.ink}"/><circle cx="-40.6" cy="-87.8" r="0.8" fill="${colours.white}"/>`,
  ];
  // The horse is drawn with its hooves at y = 0 and its ears at about -105, so scaling keeps it on
  // the ground: size 43 makes it about 45 high.
  return spotShadow(spot, size * 0.24) + stand(spot, `<g transform="scale(${size / 100})">${art.join('')}</g>`);
}

/** The rail to which riders tie their horses. */
function rail({ a, b }: Spot, length: number): string {
  // The beam is drawn directly in the picture, so both ends are projected first, at 15, which is 1
  // below the tops of the posts. It then runs 2 past each end.
  const [from, to] = [toPicture({ a, b, h: 15 }), toPicture({ a: a + length, b, h: 15 })];
  const beam = `M${from.x - 2} ${from.y - 1.2}L${to.x + 2} ${to.y + 1.2}`;
  return `${post({ a, b }, 16, 3, palette.wood)}${post({ a: a + length, b }, 16, 3, palette.wood)}<path d="${beam}" stroke="${shaded(palette.wood, 0.3)}" stroke-width="4" stroke-linecap="round"/><path d="${beam}" stroke="${palette.woodLight}" stroke-width="2.4" stroke-linecap="round"/>`;
}

export const frontier: Record<string, MapPicture> = {
  map_shop_group2_item38: mapPicture({ width: 230, height: 200, footprint: [-106, 38, 0, 96, 106, 38, 0, -20] }, sheriffsOffice),
};
