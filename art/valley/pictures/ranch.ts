/*
 * Builds the valley's picture of the ranch as one string of SVG, and a looping strip of chimney
 * smoke beside it. Positions are mostly given as a and b on the ground; a few paths are written
 * straight in picture coordinates. Nothing sorts the parts by depth: what comes later in a list
 * covers what came before, so the order of the lists is the order from back to front. The gate and
 * the farmhouse are exported because the near view of the ranch draws them too, so a change to
 * either shows in both pictures.
 */
import type { Strip, Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { id } from '../../kit/svg';
import { type Block, blockShadow, canopy, chimney, dormer, house, type Roof } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { pond, railFence, reeds, sandyGround } from '../lib/enclosure';
import { flowerBed, grass, walkway, weeds } from '../lib/garden';
import { hayBale } from '../lib/harvest';
import { doorOn, signOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush, leafyTree, type Tree, tuft } from '../lib/plants';
import { onSunnyWall, pathThrough, type Spot, stand, toPicture } from '../lib/projection';
import { bench, figure, pot } from '../lib/props';
import { post } from '../lib/round';
import { logs, paving } from '../lib/surfaces';

/*
 * The ground of the ranch. Stable and hippodrome are pictures of their own: the left half stays free for them. The land
 * is larger than the picture, whose sides cut off its left and right corners.
 */

const place = { width: 790, height: 560, footprint: [-500, 17, -20, 307, 480, 4, 0, -286] } as const;

/**
 * The corners are joined in this order to make the outline, so a new one has to go between its
 * neighbours.
 */
const land: readonly Spot[] = [
  { a: 22, b: 22 },
  { a: 366, b: 14 },
  { a: 462, b: 120 },
  { a: 462, b: 420 },
  { a: 420, b: 466 },
  { a: 120, b: 466 },
  { a: 14, b: 360 },
];

/** Mown grass on which horses have trodden their ways. */
function ground(): string {
  const soft = id('soft');
  const chance = random(4);
  // The position is drawn before the test, and a tuft outside the middle 700 units draws no
  // height. Any extra call to chance here shifts all the blades after it. A skipped tuft stays in
  // the list as an empty string, which adds nothing to the path.
  const blades = Array.from({ length: 700 }, () => {
    const { x, y } = toPicture({ a: chance.between(20, 455), b: chance.between(20, 455) });
    return Math.abs(x) > 350 ? '' : tuft(x, y, chance.between(3, 5.5), chance, 3);
  });
  // Splits the blades by even and odd place, so that dark and light ones are mixed over the whole
  // meadow while each colour needs only one path.
  const half = (from: number) => blades.filter((_, at) => at % 2 === from).join('');
  // Three separate strokes in picture coordinates, not in a and b. They do not follow when the
  // gate, the farmhouse or the paddock is moved.
  const ways = 'M-224 474Q-186 446 -130 462Q-70 482 -20 466Q74 440 84 372Q90 310 108 258M92 330Q120 350 168 350M96 262Q10 214 -146 236';
  const earth = mix(colours.sand, grass, 0.18);
  // The blur softens only the edge of the land; blades and ways stay sharp. The ways come last to
  // cover the grass, and the stroke of 25 over that of 29 leaves a darker rim of 2 on either side.
  // The opacity sits on the group, so the dark stroke does not shine through the light one.
  return `<filter id="${soft}" x="-5%" y="-5%" width="110%" height="110%"><feGaussianBlur stdDeviation="5"/></filter><g filter="url(#${soft})">${area(pathThrough(land), mix(grass, palette.leafLight, 0.18), 'opacity="0.9"')}</g>
${area(half(0), shaded(grass, 0.14))}${area(half(1), sunlit(grass, 0.3))}<g opacity="0.9">${line(ways, shaded(earth, 0.14), 29)}${line(ways, earth, 25)}</g>`;
}

/** The way in: two posts, a beam and a sign with a horse. */
export function gate(a: number, b: number): string {
  // The posts stand at 0 and 48, so a beam from -5 to 53 juts out by 5 at both ends.
  const beam = `<rect x="-5" y="-57" width="58" height="6" rx="1.5" fill="${shaded(palette.wood, 0.2)}"/><rect x="-5" y="-58" width="58" height="5" rx="1.5" fill="${palette.woodLight}"/><path d="M12 -52v5M36 -52v5" stroke="${palette.stoneDark}" stroke-width="1.4"/>`;
  return (
    post({ a, b }, 56, 6, palette.wood) +
    post({ a: a + 48, b }, 56, 6, palette.wood) +
    onSunnyWall({ a, b }, beam + signOn({ x: 8, up: 30, width: 32, height: 18, picture: 'horse-face' }))
  );
}

/**
 * The walkway, canopy, bench, bed and weeds have ground positions of their own that fit this
 * block: its front wall lies at b = 108 + 58 = 166, its right one at a = 176 + 104 = 280. Whoever
 * moves or resizes the house must move them as well; the dormer is given the block itself.
 */
export function farmhouse(): string {
  const home: Block = { a: 176, b: 108, w: 104, d: 58, h: 46 };
  const roof: Roof = { shape: 'gable', ridge: 'a', rise: 32 };
  const window = { up: 14, width: 14, height: 17, shutters: palette.teal } as const;
  return [
    blockShadow(home),
    house(home, {
      walls: logs(mix(palette.woodLight, palette.wood, 0.25)),
      seed: 4,
      roof,
      sunny:
        windowOn({ x: 14, ...window, flowers: palette.ruby }) +
        doorOn({ x: 46, width: 18, height: 32 }) +
        windowOn({ x: 79, ...window, flowers: palette.ruby }),
      shady: windowOn({ x: 22, ...window }) + windowOn({ x: 23, up: 48, width: 12, height: 13 }),
    }),
    dormer(home, roof, { side: 'sunny', at: 68, down: 16 }),
    chimney(186, 133, 70, 16, 3),
    walkway({ a: 206, b: 166, w: 56, d: 22 }, paving(colours.sand, 9), 2),
    canopy({ a: 212, b: 166, w: 40, d: 16, h: 35 }, { side: 'sunny', rise: 8, cover: logs(palette.wood), posts: colours.white }),
    bench({ a: 260, b: 172 }, 'sunny', 22),
    flowerBed({ a: 178, b: 170, w: 26, d: 10 }, [palette.ruby, colours.white], 3),
    pot({ a: 256, b: 190 }, 7, colours.terracotta, foliage.summer, palette.gold),
    weeds({ a: 282, b: 110 }, { a: 282, b: 164 }, 5, 7, colours.white),
  ].join('');
}

/** A field of its own for one horse, to the right of the hippodrome. */
function paddock(): string {
  // The two far sides of the fence come before the sand and the hay, the two near sides after, so
  // that the near rails pass in front.
  const [a, b, w, d] = [318, 132, 118, 118];
  return [
    railFence({ a, b: b + d }, 'b', d),
    railFence({ a, b }, 'a', w),
    sandyGround({ a: a + 6, b: b + 6, w: w - 12, d: d - 12 }, 4, mix(colours.sand, grass, 0.25)),
    hayBale({ a: a + 12, b: b + 16 }),
    hayBale({ a: a + 12, b: b + 28 }),
    hayBale({ a: a + 13, b: b + 22, h: 8 }),
    railFence({ a, b: b + d }, 'a', w),
    railFence({ a: a + w, b: b + d }, 'b', d),
  ].join('');
}

const tree = (a: number, b: number, look: Tree) => stand({ a, b }, leafyTree(look));

const ranch = () =>
  [
    ground(),
    railFence({ a: 2, b: 362 }, 'b', 320),
    stand({ a: 24, b: 24 }, bush({ height: 17, seed: 4, fruit: colours.white })),
    railFence({ a: 42, b: 2 }, 'a', 320),
    tree(108, 42, { height: 70, seed: 3, fruit: palette.ruby }),
    tree(160, 58, { height: 68, seed: 5, fruit: palette.ruby }),
    tree(330, 30, { height: 84, seed: 4 }),
    tree(34, 378, { height: 66, seed: 6 }),
    farmhouse(),
    tree(402, 62, { height: 76, seed: 8 }),
    paddock(),
    tree(92, 440, { height: 70, seed: 9 }),
    pond({ a: 376, b: 328, w: 72, d: 60 }, 3),
    reeds({ a: 386, b: 334 }, 14, 3),
    figure({ a: 408, b: 362 }, 'duck', 15),
    reeds({ a: 440, b: 380 }, 13, 5),
    stand({ a: 348, b: 432 }, bush({ height: 15, seed: 3, fruit: palette.gold })),
    railFence({ a: 130, b: 474 }, 'a', 120),
    gate(254, 474),
    railFence({ a: 306, b: 474 }, 'a', 86),
    railFence({ a: 468, b: 420 }, 'b', 258),
    stand({ a: 412, b: 462 }, bush({ height: 17, seed: 5, fruit: palette.ruby })),
    stand({ a: 436, b: 444 }, bush({ height: 19, seed: 6 })),
    stand({ a: 456, b: 428 }, bush({ height: 15, seed: 7, fruit: colours.white })),
  ].join('');

export const ranches: Record<string, MapPicture> = { special_building_1_more_levels_0: mapPicture(place, ranch) };

/** Smoke from the farmhouse's chimney. Large and small puffs take turns, so each climbs two places in a loop. */
const smoke: Strip = {
  width: 50,
  height: 80,
  frames: 12,
  loop: true,
  draw: (time) =>
    Array.from({ length: 10 }, (_, puff) => {
      // Ages are a tenth apart and run from 0 to just below 1. Puff 3 at time 0.5 has the age (3 +
      // 1) / 10 = 0.4, and puff 9 has started again at the bottom with 0.
      const age = ((puff + 2 * time) % 10) / 10;
      const [x, y, radius] = [25 + 7 * Math.sin(age * 5) * age + age * 4, 76 - age * 60, (4 + age * 10) * (puff % 2 ? 0.65 : 1.1)];
      // Zero at both ends of the age, so the jump from the top back to the chimney is not seen. A
      // puff is at its strongest at the age of 1/8 and then fades; at 0.4 about 0.66 is left.
      const strength = Math.min(1, age * 8) * (1 - age) ** 0.8;
      return area(
        `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`,
        fading(palette.cream, 0.45, strength),
      );
    }).join(''),
};

export const ranchStrips: Strips = { animation_map_ranch: smoke };
