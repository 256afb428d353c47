/*
 * Draws the airport in two states, a ruin and its restored form, on the same piece of ground. Both
 * take the places of runway, terminal, hangar and tower from shared constants, so the buildings
 * stay where they are when one picture replaces the other. Each state is a list of SVG pieces
 * joined in order, and later pieces cover earlier ones: first the lawn and runway, then the
 * buildings, then small things in front. The hangar has its own drawing function, which both
 * states call with other colours and another front.
 */
import { mix } from '../../kit/colour';
import { line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { type Block, blockShadow, house, type Roof } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { fence, flowerBed, lawn, walkway, weeds } from '../lib/garden';
import { doorOn, ivyOn, signOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush, leafyTree } from '../lib/plants';
import { prism } from '../lib/prism';
import { onGround, onSunnyWall, type Spot, stand, toPicture } from '../lib/projection';
import { barrel, bench, lamp, pot } from '../lib/props';
import { ball, pointedRoof, post, sidedWalls } from '../lib/round';
import { flat, holed, paving, plaster, tiles } from '../lib/surfaces';

/*
 * The Airport. Its runway goes on where that of the valley's ground ends, and the plane stands on it at the left;
 * tower, terminal and hangar look down on it.
 */

const place = { width: 520, height: 300, footprint: [-254, -23, 28, 148, 222, 31, -60, -140] } as const;
/**
 * The runway starts at a, b on the ground and reaches w along a and d along b. Markings, lamps and
 * cracks are measured from it and follow when it moves.
 */
const runway = { a: 8, b: 128, w: 178, d: 68 };
const terminal: Block = { a: 76, b: 42, w: 84, d: 48, h: 40 };
/**
 * Unlike the terminal, the hangar has its front edge at b, and its depth goes back from there. Its
 * shadow therefore starts at b - depth, 98 - 62 = 36.
 */
const hangar = { a: 170, b: 98, w: 78, depth: 62, h: 34 };
/**
 * The middle of the tower. Every ring of its walls and roof is set around this point with its own
 * radius and base.
 */
const tower = { a: 266, b: 66, radius: 15 };
const cab = 78; // height at which the controllers sit

/** The front of a hangar: upright walls under a round roof. */
const vault = Array.from({ length: 13 }, (_, step): [number, number] => {
  // The angle runs from half a turn down to 0, so the points go from left to right: step 0 is at
  // 0, 34, step 6 at the top at 39, 61, and step 12 at 78, 34.
  const angle = Math.PI * (1 - step / 12);
  return [hangar.w / 2 + (hangar.w / 2) * Math.cos(angle), hangar.h + 27 * Math.sin(angle)];
});

/**
 * The outline of the doorway, a smaller copy of the front. With an inset of 7 the sides move to 7
 * and 71, and the heights shrink by 7/52, so the top comes down from 61 to about 53. Heights are
 * negated because y points down in SVG.
 */
const opening = (inset: number) => {
  const top = vault.map(([x, up]) => [inset + (x * (hangar.w - 2 * inset)) / hangar.w, up * (1 - inset / 52)]);
  return `M${inset} 0L${top.map(([x, up]) => `${x!.toFixed(1)} ${(-up!).toFixed(1)}`).join('L')}L${hangar.w - inset} 0z`;
};

function drawHangar(walls: string, roof: string, front: string): string {
  const foot = { a: hangar.a, b: hangar.b };
  // The two feet close the front into 15 points. Edge 0 is the left wall, edges 1 to 12 are the
  // arch and 13 is the right wall, which is what the choice of colour below relies on. With
  // another number of steps in the vault, its limit of 13 has to change too.
  const outline = [[0, 0] as const, ...vault, [hangar.w, 0] as const];
  // The arch without its feet, stroked twice further down: the wide dark line shows as an edge on
  // both sides of the white one.
  const frame = `M${vault.map(([x, up]) => `${x.toFixed(1)} ${(-up).toFixed(1)}`).join('L')}`;
  return (
    blockShadow({ a: hangar.a, b: hangar.b - hangar.depth, w: hangar.w, d: hangar.depth, h: 46 }) +
    prism(foot, outline, { side: 'sunny', depth: hangar.depth, colour: (edge) => (edge > 0 && edge < 13 ? roof : walls), front }) +
    onSunnyWall(foot, line(frame, shaded(colours.white, 0.3), 4.4) + line(frame, colours.white, 3))
  );
}

/** Lamps along both edges of the runway. */
const edgeLamps = (colour: string) =>
  Array.from({ length: 12 }, (_, at) =>
    ball({ a: runway.a + 10 + Math.floor(at / 2) * 32, b: runway.b + (at % 2 ? runway.d + 3 : -3), h: 2 }, 2.4, colour),
  ).join('');

/** A sleeve of cloth that tells pilots where the wind blows. */
const windsock = (spot: Spot, height: number) =>
  post(spot, height, 2, colours.white) +
  stand(
    spot,
    `<path d="M1 ${-height}l26 5v6l-26 3z" fill="${palette.ruby}"/><path d="M7.5 ${1.2 - height}l6.5 1.3v10l-6.5 0.8zM20.5 ${3.8 - height}l6.5 1.2v6l-6.5 0.8z" fill="${colours.white}"/><path d="M1 ${-height}l26 5v1.6l-26 -3z" fill="${sunlit(palette.ruby, 0.5)}"/>`,
  );

/**
 * The airport in full working order.
 */
function restored(): string {
  const asphalt = mix(palette.stone, palette.stoneDark, 0.42);
  const roof: Roof = { shape: 'hip', rise: 24, cover: tiles(colours.terracotta), overhang: 5 };
  const teal = mix(palette.teal, palette.cream, 0.35);
  // Seven bars across the end of the runway, from 9 to 59.4 of its depth of 68, so they stay
  // between the edge lines at 4 and 64. The dashed middle line stops 10 before them.
  const bars = Array.from({ length: 7 }, (_, at) => `M${runway.w - 24} ${9 + at * 8.4}h15`).join('');
  // A thin layer of gold over the dark doorway makes the hangar look lit from within. Tools are
  // added after it, so they stand in that light.
  const inside = `<path d="${opening(7)}" fill="${mix(palette.night, palette.wood, 0.35)}"/><path d="${opening(7)}" fill="${palette.gold}" opacity="0.16"/>`;
  const glass = mix(palette.tealDark, palette.sky, 0.75);
  // Shared by the windows on both walls, so that they line up; each adds its own x.
  const window = { up: 14, width: 15, height: 17 } as const;
  // The tower is stacked from below, and each base has to fit the part under it. The glass goes
  // from 83 to 97, the white ring from 96 to 99, and the roof starts at 99. Since they are
  // reckoned from the cab's height, they move with it. The mast and its ball come last, above the
  // roof.
  return [
    lawn({ a: 6, b: 14, w: 276, d: 184 }),
    walkway(runway, flat(asphalt), 2),
    onGround(
      runway,
      `<path d="M10 ${runway.d / 2}H${runway.w - 34}" stroke="${colours.white}" stroke-width="3.4" stroke-dasharray="15 11"/><path d="${bars}M4 4H${runway.w - 4}M4 ${runway.d - 4}H${runway.w - 4}" stroke="${colours.white}" stroke-width="2.6"/>`,
    ),
    edgeLamps(palette.goldLight),
    stand({ a: 40, b: 94 }, leafyTree({ height: 74, seed: 4 })),
    stand({ a: 62, b: 74 }, bush({ height: 15, seed: 4, fruit: palette.ruby })),
    walkway({ a: 66, b: 90, w: 212, d: 34 }, paving(colours.sand, 11), 3),
    blockShadow(terminal),
    house(terminal, {
      walls: plaster(colours.plaster, 0),
      seed: 3,
      roof,
      sunny:
        windowOn({ x: 7, ...window }) +
        doorOn({ x: 31, width: 22, height: 29, colour: palette.teal, glazed: true }) +
        windowOn({ x: 62, ...window }),
      shady: windowOn({ x: 8, ...window }) + windowOn({ x: 27, ...window }),
    }),
    onSunnyWall({ a: 101, b: 93, h: 36 }, signOn({ x: 0, up: 0, width: 34, height: 20, picture: 'small-airplane' })),
    drawHangar(
      teal,
      mix(colours.terracotta, palette.ruby, 0.15),
      inside +
        noto('gear', { x: 20, y: -9, size: 13 }) +
        noto('toolbox', { x: 57, y: -7, size: 15 }) +
        noto('wheel', { x: 39, y: -8, size: 14 }),
    ),
    blockShadow({ a: tower.a - 12, b: tower.b - 12, w: 24, d: 24, h: 60 }),
    sidedWalls(tower, cab, 8, [colours.plaster]),
    sidedWalls({ ...tower, radius: 15.4, base: 40 }, 7, 8, [palette.ruby]),
    sidedWalls({ ...tower, radius: 20, base: cab }, 5, 8, [colours.white]),
    sidedWalls({ ...tower, radius: 19, base: cab + 5 }, 14, 8, [glass, sunlit(glass, 0.3)]),
    sidedWalls({ ...tower, radius: 20.5, base: cab + 18 }, 3, 8, [colours.white]),
    pointedRoof({ ...tower, radius: 24, base: cab + 21 }, 15, 8, [colours.terracotta]),
    post({ ...tower, h: cab + 34 }, 14, 1.6, palette.stoneDark) + ball({ ...tower, h: cab + 49 }, 2.4, palette.ruby),
    barrel({ a: 254, b: 108 }),
    barrel({ a: 245, b: 114 }),
    bench({ a: 80, b: 96 }, 'sunny', 24),
    pot({ a: 104, b: 104 }, 7, palette.teal, foliage.summer, palette.ruby),
    pot({ a: 134, b: 104 }, 7, palette.teal, foliage.summer, palette.ruby),
    flowerBed({ a: 138, b: 93, w: 24, d: 9 }, [palette.ruby, colours.white], 4),
    lamp({ a: 72, b: 118 }, 46),
    windsock({ a: 208, b: 146 }, 44),
    fence({ a: 204, b: 178 }, 'a', 66, 4),
    weeds({ a: 204, b: 180 }, { a: 270, b: 180 }, 4, 6, colours.white),
  ].join('');
}

/**
 * The same airport in decay. Tree, terminal, hangar and fence keep the places they have in the
 * restored one, so a change of place there is needed here too.
 */
function ruin(): string {
  const grey = mix(palette.wood, palette.stone, 0.45);
  const old = mix(colours.plaster, palette.stone, 0.5);
  const rust = mix(mix(colours.terracotta, palette.stoneDark, 0.45), palette.wood, 0.2);
  // A fixed seed, so the cracks are the same each time the ruin is drawn.
  const chance = random(5);
  // Eleven cracks of three short strokes each, joined into one path. A crack starts at 148 along
  // the runway at the furthest and runs on by at most 25, so it ends before 178, the runway's end.
  const cracks = Array.from({ length: 11 }, () => {
    const [x, y] = [chance.between(8, runway.w - 30), chance.between(4, runway.d - 16)];
    return `M${x} ${y}l${chance.between(4, 9)} ${chance.between(3, 7)}l${chance.between(3, 8)} ${chance.between(-3, 4)}l${chance.between(3, 8)} ${chance.between(2, 8)}`;
  }).join('');
  // Weeds that grow through the runway, so they are drawn after it. Each tuft spreads 14 along a
  // and 5 along b from its point, and the flowers alternate between gold and white.
  const tufts = [
    [28, 148],
    [62, 176],
    [104, 142],
    [136, 170],
    [164, 150],
  ].map(([a, b], at) => weeds({ a: a!, b: b! }, { a: a! + 14, b: b! + 5 }, at, 8, at % 2 ? colours.white : palette.gold));
  const hole = `<path d="${opening(7)}" fill="${mix(palette.night, palette.woodDark, 0.3)}"/>`;
  // A board and its lit upper edge turn around the same point, the middle of that edge, and so
  // stay together. The plank at 10, 34 turns around 39, -34, the middle of the hangar's front; a
  // positive tilt lowers its right end.
  const plank = (x: number, up: number, tilt: number) =>
    `<rect x="${x}" y="${-up}" width="58" height="5.4" rx="1" fill="${grey}" transform="rotate(${tilt} ${x + 29} ${-up})"/><rect x="${x}" y="${-up}" width="58" height="1.3" fill="${sunlit(grey, 0.3)}" transform="rotate(${tilt} ${x + 29} ${-up})"/>`;
  // The tower is rotated as a group around its foot in the picture, so it leans to the right by 5
  // degrees without leaving its place. Its cab sits 4 lower than in the restored tower, and the
  // parts above it are lowered to match.
  const foot = toPicture(tower);
  return [
    lawn({ a: 6, b: 14, w: 276, d: 184 }, mix(palette.leafLight, colours.soil, 0.26), 3),
    walkway(runway, flat(mix(palette.stone, colours.soil, 0.35)), 2),
    onGround(
      runway,
      `<path d="${cracks}" fill="none" stroke="${mix(palette.leafDark, colours.soil, 0.5)}" stroke-width="2.2"/><path d="M10 34H150" stroke="${colours.white}" stroke-width="3" stroke-dasharray="12 30" opacity="0.5"/>`,
    ),
    ...tufts,
    stand({ a: 40, b: 94 }, leafyTree({ height: 68, seed: 4, tones: foliage.olive })),
    blockShadow(terminal),
    house(terminal, {
      walls: plaster(old, 1.4),
      seed: 3,
      roof: { shape: 'hip', rise: 22, cover: holed(tiles(rust), 3), trim: grey, overhang: 5 },
      sunny:
        windowOn({ x: 7, up: 14, width: 15, height: 17, frame: palette.woodDark, boarded: true }) +
        doorOn({ x: 31, width: 22, height: 29, colour: grey, frame: palette.woodDark }) +
        windowOn({ x: 62, up: 14, width: 15, height: 17, frame: palette.woodDark, boarded: true }),
      shady: windowOn({ x: 8, up: 14, width: 15, height: 17, frame: palette.woodDark, boarded: true }) + ivyOn(36, 18, 38, 6),
    }),
    drawHangar(grey, rust, hole + plank(10, 34, 9) + plank(9, 17, -13) + ivyOn(5, 16, 44, 3)),
    `<g transform="rotate(5 ${foot.x} ${foot.y})">${[
      sidedWalls(tower, cab - 4, 8, [old]),
      sidedWalls({ ...tower, radius: 20, base: cab - 4 }, 5, 8, [grey]),
      sidedWalls({ ...tower, radius: 18, base: cab + 1 }, 13, 8, [
        mix(palette.night, palette.stoneDark, 0.35),
        mix(palette.sky, palette.stoneDark, 0.5),
      ]),
      sidedWalls({ ...tower, radius: 19.5, base: cab + 13 }, 3, 8, [grey]),
      pointedRoof({ ...tower, radius: 22, base: cab + 15 }, 11, 8, [rust, shaded(rust, 0.18)]),
    ].join('')}</g>`,
    barrel({ a: 252, b: 110 }),
    weeds({ a: 78, b: 93 }, { a: 160, b: 93 }, 5, 11),
    weeds({ a: 172, b: 101 }, { a: 246, b: 101 }, 6, 11, palette.gold),
    stand({ a: 165, b: 97 }, bush({ height: 17, seed: 5, tones: foliage.olive })),
    stand({ a: 72, b: 98 }, bush({ height: 15, seed: 7, tones: foliage.olive })),
    fence({ a: 204, b: 178 }, 'a', 66, 4, { colour: palette.woodLight, broken: 0.5 }),
  ].join('');
}

/**
 * Both states share one size and footprint, so one can take the other's place on the map without a
 * shift. The drawing functions are handed over uncalled.
 */
export const airports: Record<string, MapPicture> = {
  special_building_2: mapPicture(place, ruin),
  special_building_2_completed: mapPicture(place, restored),
};
