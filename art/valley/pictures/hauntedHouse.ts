/*
 * Draws a haunted house with a leaning turret, a bare tree and gravestones, and separately the
 * lights and ghost that move over it. The still picture and the moving part share one size and
 * footprint, the same two blocks and one list of windows, so moving a wall or a pane changes both.
 * The still part is built once from the plot, while the moving part depends only on a time and
 * keeps no state between calls.
 */
import type { Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { type Block, blockShadow, canopy, chimney, dormer, house, type Roof } from '../lib/building';
import { foliage, shaded, sunlit } from '../lib/colour';
import { fence, lawn, walkway, weeds } from '../lib/garden';
import { doorOn, ivyOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture, movingPart } from '../lib/picture';
import { bush, plantShadow } from '../lib/plants';
import { onShadyWall, onSunnyWall, type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { figure } from '../lib/props';
import { pointedRoof } from '../lib/round';
import { holed, paving, planks, tiles } from '../lib/surfaces';

/**
 * Both the picture and its moving part take this frame; if they had different ones, the lights
 * would slip off the house.
 */
const place = { width: 280, height: 320, footprint: [-129, 85, 0, 156, 129, 85, 0, 14] } as const;

const boards = mix(mix(palette.stone, palette.night, 0.34), palette.ruby, 0.09);
const trim = mix(palette.stone, palette.cream, 0.35);
const shingles = mix(palette.night, palette.tealDark, 0.3);

const main: Block = { a: 40, b: 14, w: 80, d: 62, h: 74 };
const steep: Roof = { shape: 'gable', ridge: 'a', rise: 54, cover: holed(tiles(shingles, 6), 2), trim, overhang: 5 };
const turret: Block = { a: 18, b: 56, w: 34, d: 34, h: 122 };

interface Pane {
  x: number;
  up: number;
  width: number;
  height: number;
}

/** The windows in which something stirs, by the wall they are in. */
const stirring: { wall: 'sunny' | 'shady'; of: Block; pane: Pane }[] = [
  { wall: 'sunny', of: turret, pane: { x: 11, up: 88, width: 12, height: 21 } },
  { wall: 'shady', of: turret, pane: { x: 11, up: 88, width: 12, height: 21 } },
  { wall: 'sunny', of: turret, pane: { x: 11, up: 42, width: 12, height: 20 } },
  { wall: 'sunny', of: main, pane: { x: 56, up: 46, width: 12, height: 18 } },
  { wall: 'shady', of: main, pane: { x: 10, up: 14, width: 13, height: 20 } },
  { wall: 'shady', of: main, pane: { x: 38, up: 14, width: 13, height: 20 } },
  { wall: 'shady', of: main, pane: { x: 25, up: 68, width: 12, height: 18 } },
];

/**
 * Blocks are compared by identity, so the list must name the very constants main and turret; a
 * copy with equal numbers would match nothing and leave the wall without these windows.
 */
const windowsOf = (block: Block, wall: 'sunny' | 'shady') =>
  stirring
    .filter((one) => one.of === block && one.wall === wall)
    .map(({ pane }) => windowOn({ ...pane, frame: trim, arched: true, lit: true }))
    .join('');

/**
 * The shadow lies outside the turned group and stays flat on the ground while the stone tilts. The
 * darker copy, 2 to the right, gives the stone its thickness.
 */
const gravestone = (spot: Spot, tilt: number) =>
  stand(
    spot,
    `<ellipse cx="5" cy="0.5" rx="10" ry="4" fill="${palette.night}" opacity="0.3"/><g transform="rotate(${tilt})"><path d="M-4 1v-12a6 6 0 0 1 12 0v12z" fill="${shaded(palette.stone, 0.35)}"/><path d="M-6 1v-12a6 6 0 0 1 12 0v12z" fill="${palette.stone}"/><path d="M-3 -11h6M0 -14v8" stroke="${palette.stoneDark}" stroke-width="1.6"/></g>`,
  );

/** A tree without leaves, its branches bent like fingers. */
function bareTree(spot: Spot): string {
  const bark = mix(palette.woodDark, palette.night, 0.45);
  // Each pair is a path from the foot of the trunk and a stroke width. Branches start on the limb
  // that carries them, so bending a limb means moving its twigs as well.
  const limbs = [
    ['M0 0Q-5 -26 2 -52', 9],
    ['M0 -34Q-14 -52 -28 -54Q-36 -56 -38 -64', 4.6],
    ['M2 -48Q4 -70 -8 -84Q-12 -90 -8 -98', 4.6],
    ['M2 -46Q16 -62 20 -76Q22 -84 30 -86', 4.2],
    ['M-24 -54Q-30 -62 -26 -70', 2.4],
    ['M-6 -80Q-16 -84 -20 -92', 2.4],
    ['M18 -72Q14 -82 17 -90', 2.4],
    ['M0 0Q-8 0 -12 4M0 0Q8 1 12 4', 4],
  ] as const;
  // All the bark is painted before any light, so no limb covers the highlight of another. The
  // light line has a quarter of the width, 2.25 on the trunk of 9.
  return stand(
    spot,
    plantShadow(20) +
      limbs.map(([path, width]) => line(path, bark, width)).join('') +
      limbs.map(([path, width]) => line(path, sunlit(bark, 0.3), width * 0.25, 'transform="translate(-1 0)" opacity="0.6"')).join(''),
  );
}

function hauntedHouse({ w, d }: Plot): string {
  const walls = { walls: planks(boards, false, 5), seed: 4 } as const;
  // Both roofs stand over the middle of the turret, a 35 and b 73. The lower starts on the walls
  // at 122, the narrower one at 133, and 133 + 58 puts the tip at 191; the bat at 122 + 74 = 196
  // hovers just above it. All of them are inside the turned group, so they lean with the walls.
  const peak = { a: turret.a + turret.w / 2, b: turret.b + turret.d / 2, radius: 28, base: turret.h };
  return [
    lawn({ a: 0, b: 0, w, d }, mix(palette.leaf, palette.night, 0.3), 3),
    walkway({ a: 80, b: 88, w: 20, d: 36 }, paving(mix(palette.stone, palette.night, 0.2), 9), 2),
    blockShadow(main, 26),
    house(main, {
      ...walls,
      roof: steep,
      sunny: windowsOf(main, 'sunny') + doorOn({ x: 44, width: 17, height: 32, arched: true, colour: palette.rubyDark, frame: trim }),
      shady: windowsOf(main, 'shady') + ivyOn(56, 12, 62, 9),
    }),
    chimney(100, 24, 100, 26, 3),
    dormer(main, steep, { side: 'sunny', at: 46, down: 20, width: 17 }),
    canopy({ a: 70, b: 76, w: 44, d: 14, h: 38 }, { side: 'sunny', rise: 8, cover: tiles(shingles, 6), posts: trim }),
    blockShadow(turret, 6),
    `<g transform="rotate(-2 ${toPicture(turret).x} ${toPicture(turret).y})">${house(turret, {
      ...walls,
      seed: 8,
      sunny: windowsOf(turret, 'sunny') + ivyOn(8, 14, 34, 5),
      shady: windowsOf(turret, 'shady'),
    })}${pointedRoof(peak, 30, 4, [shingles])}${pointedRoof({ ...peak, radius: 18, base: turret.h + 11 }, 58, 4, [shingles])}${noto('bat', { x: toPicture(peak).x, y: toPicture(peak).y - turret.h - 74, size: 22 })}</g>`,
    bareTree({ a: 12, b: 104 }),
    figure({ a: 70, b: 106 }, 'jack-o-lantern', 19),
    figure({ a: 106, b: 96 }, 'jack-o-lantern', 15),
    gravestone({ a: 42, b: 106 }, -7),
    gravestone({ a: 57, b: 114 }, 5),
    gravestone({ a: 40, b: 118 }, 8),
    stand({ a: 124, b: 88 }, bush({ height: 14, seed: 4, tones: foliage.ivy })),
    weeds({ a: 42, b: 97 }, { a: 66, b: 97 }, 5, 9),
    weeds({ a: 122, b: 18 }, { a: 122, b: 76 }, 6, 9),
    fence({ a: 4, b: d - 4 }, 'a', 66, 4, { colour: palette.stoneDark, broken: 0.25, height: 17 }),
    fence({ a: 102, b: d - 4 }, 'a', 24, 6, { colour: palette.stoneDark, broken: 0.25, height: 17 }),
  ].join('');
}

/** Lights that flicker, and a ghost that looks out from behind the roof. */
function haunting(time: number): string {
  // Time is counted in whole loops. As long as turns is a whole number, time 0 and time 1 give the
  // same value and the movement repeats without a jump.
  const wave = (turns: number, shift: number) => Math.sin((time * turns + shift) * Math.PI * 2);
  const lights = stirring.map(({ wall, of, pane }, at) => {
    const { x, up, width, height } = pane;
    // The weights 0.3 and 0.2 keep glow between 0 and 1. For window 0 at time 0.25 the waves are 1
    // and -1, which gives 0.6. The shifts by place in the list keep the windows from flickering
    // together.
    const glow = 0.5 + 0.3 * wave(1, at * 0.37) + 0.2 * wave(3, at * 0.61);
    const [middle, colour] = [x + width / 2, at % 3 === 1 ? palette.leafLight : palette.gold];
    // The sides rise by height less half the width and the round top adds that half back: 15 + 6 =
    // 21 for a pane 12 wide. The height must therefore be at least half the width.
    const opening = `M${x} ${-up}v${width / 2 - height}a${width / 2} ${width / 2} 0 0 1 ${width} 0v${height - width / 2}z`;
    // Below 0.5 the pane is darkened, above it brightened. The strength grows with the distance
    // from 0.5 and is zero there, so the change of colour does not show; a glow of 0.6 gives 0.13.
    const art =
      area(opening, glow < 0.5 ? palette.night : sunlit(colour, 0.5), `opacity="${Math.abs(glow - 0.5) * 1.3}"`) +
      area(`M${middle - 17} ${-up - height / 2}a17 19 0 1 0 34 0a17 19 0 1 0 -34 0z`, fading(colour, 0.2, 0.75 * glow));
    const foot = { a: of.a + (wall === 'shady' ? of.w : 0), b: of.b + of.d };
    return wall === 'sunny' ? onSunnyWall(foot, art) : onShadyWall(foot, art);
  });
  const { x, y } = toPicture({ a: 116, b: 6, h: 132 });
  // The two waves are a quarter turn apart, so the ghost drifts around a small oval, 4 to each
  // side and 5 up and down.
  const ghost = noto('ghost', { x: x + 4 * wave(1, 0.25), y: y + 5 * wave(1, 0), size: 32 });
  return `${lights.join('')}<g opacity="0.88">${ghost}</g>`;
}

export const hauntedHouses: Record<string, MapPicture> = { map_shop_group4_item2: mapPicture(place, hauntedHouse) };

/**
 * The hold stands after the spread so that it wins over a value of that name from the moving part.
 */
export const hauntedHouseStrips: Strips = { map_shop_group4_item2_animation: { ...movingPart(place, 12, haunting), hold: 2 } };
