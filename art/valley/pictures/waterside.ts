/*
 * Draws a lighthouse with a cottage, and a fountain of three tiers whose water also moves. The
 * pictures are strings of SVG layered from back to front, where a larger a + b means nearer to the
 * viewer; several filters rest on that. The fountain is split in two: grandFountain paints the
 * stone and pale sheets of water, while playingWater adds the running dashes and the rings. Both
 * get their lines from streams, middleOf and the tiers, so a change to the tiers moves the still
 * and the moving water together. The lighthouse is a stack in which each base follows from the
 * height below it.
 */
import type { Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { fading } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { type Block, blockShadow, chimney, house } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { lawn, walkway, weeds } from '../lib/garden';
import { doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture, movingPart } from '../lib/picture';
import { bush } from '../lib/plants';
import { type Plot, type Point, type Spot, stand, toPicture } from '../lib/projection';
import { pot, roundWater } from '../lib/props';
import { ball, corners, disc, drum, post, type Ring, tapered } from '../lib/round';
import { paving, plaster } from '../lib/surfaces';
import { dome, moulding } from '../lib/towers';

/** A boulder: a lit top over a warm and a cool side. */
function boulder(spot: Spot, size: number, seed: number): string {
  // The draws are taken in a fixed order: tint, left, right, top, ridge. One seed therefore gives
  // the same rock each time, and a new draw in between would reshape the boulders.
  const chance = random(seed);
  const { x, y } = toPicture(spot);
  const rock = mix(palette.stone, chance.chance(0.5) ? palette.skyWarm : palette.stoneDark, 0.25);
  const [left, right, top] = [size * chance.between(0.85, 1.05), size * chance.between(0.85, 1.05), size * chance.between(0.95, 1.25)];
  // How far the edge between the warm and the cool side is moved from the middle: for a size of
  // 10, from 1.5 to the left to 2 to the right.
  const ridge = size * chance.between(-0.15, 0.2);
  // Points are offsets from the projected spot, with up as negative y. The stroke in the fill's
  // own colour closes the seams between neighbouring faces and rounds the corners, but makes the
  // rock 1 wider all round.
  const face = (points: readonly (readonly [number, number])[], fill: string) =>
    `<path d="M${points.map(([dx, dy]) => `${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}`).join('L')}z" fill="${fill}" stroke="${fill}" stroke-width="2" stroke-linejoin="round"/>`;
  // The three faces share their corners, and all meet at the ridge at -0.46 of the top. A corner
  // that is changed in one face has to change in its neighbours too, or a gap opens.
  return [
    disc({ a: spot.a + size * 0.3, b: spot.b, radius: size * 0.8 }, '#16282a', 'opacity="0.3"'),
    face(
      [
        [-left, -size * 0.1],
        [-left * 0.8, -top * 0.62],
        [ridge, -top * 0.46],
        [ridge + 1, size * 0.42],
        [-left * 0.5, size * 0.3],
      ],
      rock,
    ),
    face(
      [
        [ridge, -top * 0.46],
        [right * 0.82, -top * 0.6],
        [right, -size * 0.05],
        [right * 0.55, size * 0.32],
        [ridge + 1, size * 0.42],
      ],
      shaded(rock, 0.34),
    ),
    face(
      [
        [-left * 0.8, -top * 0.62],
        [-left * 0.2, -top],
        [right * 0.5, -top * 0.94],
        [right * 0.82, -top * 0.6],
        [ridge, -top * 0.46],
      ],
      sunlit(rock, 0.45),
    ),
  ].join('');
}

/** The railing in front of a round gallery. */
function gallery(ring: Ring, height: number, colour: string): string {
  // Keeps the posts on the near half of the ring. The allowance of 1 also keeps those that stand
  // right at the sides, where rounding could otherwise drop one.
  const seen = corners(ring, 20).filter((spot) => spot.a + spot.b > ring.a + ring.b - 1);
  // The corners come in order round the ring, and the near half may begin in the middle of that
  // list. Sorted by x the rail runs from left to right; unsorted it could jump across the gallery.
  const rail = seen
    .map((spot) => toPicture(spot))
    .sort((one, other) => one.x - other.x)
    .map(({ x, y }) => `${x} ${y - height}`)
    .join('L');
  return `${seen.map((spot) => post(spot, height, 1.4, colour)).join('')}<path d="M${rail}" fill="none" stroke="${colour}" stroke-width="2"/>`;
}

function lighthouse({ w, d }: Plot): string {
  const tower = { a: 32, b: 42 };
  const [foot, head] = [23, 13.5];
  const [base, height] = [8, 186];
  // An odd number, so the lowest and the highest band are both ruby.
  const bands = 7;
  // The radius at the lower edge of a band, in even steps from 23 to 13.5; band 3 starts at about
  // 18.9. Each band is given the radius of the next one as its upper end, so the wall has no
  // ledges.
  const radiusAt = (band: number) => foot + ((head - foot) * band) / bands;
  const top = base + height;
  const cottage: Block = { a: 46, b: 26, w: 37, d: 33, h: 31, base: 3 };
  // The spot lies on the tower's axis, so the window is pushed down the picture to reach the front
  // of the wall. The push shrinks as the tower narrows: 20.7 at a height of 66, 15.4 at 172.
  const stairWindow = (up: number, x: number) =>
    stand(
      { ...tower, h: up },
      `<g transform="translate(${x} ${24 - up * 0.05})">${windowOn({ x: -4, up: 0, width: 8, height: 14, arched: true })}</g>`,
    );
  // Has two parts that belong together: the definition must be written into the picture for the
  // fill to show.
  const light = fading('#fffbe0', 0.25, 1);
  const lamp = toPicture({ ...tower, h: top + 19 });
  // The tower goes up from the ground: bands to 194, a deck to 198, the lamp room to 220, then the
  // roof. The glow comes after the room's wall but before its posts and the railing, so that these
  // stand dark before the light. The cottage is nearer than the tower and follows it.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 16, b: 62, w: 24, d: 28 }, paving(colours.sand, 8), 3),
    disc({ a: tower.a + 16, b: tower.b + 2, radius: foot + 8 }, '#16282a', 'opacity="0.3"'),
    boulder({ a: 8, b: 22 }, 13, 3),
    drum({ ...tower, radius: foot + 5 }, base, palette.stone),
    ...Array.from({ length: bands }, (_, band) =>
      tapered(
        { ...tower, radius: radiusAt(band), base: base + (height * band) / bands },
        height / bands,
        radiusAt(band + 1),
        band % 2 ? colours.white : palette.ruby,
      ),
    ),
    stairWindow(66, -6),
    stairWindow(120, 4),
    stairWindow(172, -4),
    drum({ ...tower, radius: head + 6, base: top }, 4, colours.white),
    drum({ ...tower, radius: 10, base: top + 4 }, 22, mix(palette.gold, palette.goldLight, 0.5)),
    `${light.def}<circle cx="${lamp.x}" cy="${lamp.y + 4}" r="17" fill="${light.fill}"/>`,
    ...corners({ ...tower, radius: 10, base: top + 4 }, 8, 0.5)
      .filter((spot) => spot.a + spot.b > tower.a + tower.b)
      .map((spot) => post(spot, 22, 1.6, palette.rubyDark)),
    gallery({ ...tower, radius: head + 5, base: top + 4 }, 9, palette.tealDark),
    drum({ ...tower, radius: 12, base: top + 26 }, 2.5, palette.rubyDark),
    dome({ ...tower, radius: 11, base: top + 28 }, 17, palette.ruby),
    ball({ ...tower, h: top + 47 }, 3.2, palette.gold),
    blockShadow(cottage, 12),
    house(cottage, {
      walls: plaster(colours.white, 0.1),
      seed: 4,
      roof: { shape: 'gable', ridge: 'a', rise: 20, trim: colours.white, overhang: 4 },
      sunny: doorOn({ x: 5, width: 12, height: 23, colour: palette.teal }) + noto('ring-buoy', { x: 27, y: -15, size: 13 }),
      shady: windowOn({ x: 10, up: 9, width: 13, height: 14, shutters: palette.teal, flowers: palette.ruby }),
    }),
    chimney(54, 30, 44, 13, 3),
    stand({ a: 74, b: 76 }, noto('anchor', { x: 0, y: -8, size: 21, rotation: 24 })),
    boulder({ a: 87, b: 34 }, 9, 5),
    boulder({ a: 8, b: 76 }, 12, 8),
    boulder({ a: 17, b: 84 }, 8, 6),
    boulder({ a: 84, b: 82 }, 10, 9),
    stand({ a: 56, b: 84 }, bush({ height: 11, seed: 4, tones: foliage.olive, fruit: colours.white })),
    weeds({ a: 4, b: 84 }, { a: 40, b: 88 }, 4, 7, colours.white),
    weeds({ a: 64, b: 86 }, { a: 88, b: 86 }, 6, 7),
  ].join('');
}

const marble = mix(colours.white, palette.stone, 0.2);

/** The tiers of the great fountain: how wide each bowl is, and how high its water stands. */
const tiers = [
  { radius: 44, level: 15 },
  { radius: 24, level: 56 },
  { radius: 12.5, level: 92 },
] as const;

/** Where streams leave a bowl and where they meet the water below; only those in front of the column. */
function streams(middle: Spot, tier: 1 | 2): { from: Point; to: Point }[] {
  // The type leaves out tier 0: the lowest basin has nothing below it to fall into, and an index
  // of -1 would find no tier.
  const [bowl, below] = [tiers[tier], tiers[tier - 1]!];
  const count = tier === 1 ? 16 : 12;
  const rim = corners({ ...middle, radius: bowl.radius, base: bowl.level }, count, 0.5);
  // Uses the same count and the same offset as the rim, so that landing[i] lies straight outwards
  // from rim[i]. The reach of 1.2 keeps the water inside the next bowl: 28.8 of 44 for tier 1, and
  // 15 of 24 for tier 2.
  const landing = corners({ ...middle, radius: bowl.radius * 1.2, base: below.level }, count, 0.5);
  // The margin of half a radius lets in some streams slightly behind the middle, so the curtain
  // closes round the sides. The list that comes back has no holes, and playingWater counts its
  // positions to set each stream's rhythm.
  return rim.flatMap((spot, i) =>
    spot.a + spot.b > middle.a + middle.b - bowl.radius * 0.5 ? [{ from: toPicture(spot), to: toPicture(landing[i]!) }] : [],
  );
}

/**
 * The bend has the x of the landing and the y of the rim, so water leaves the bowl level and
 * arrives falling straight down.
 */
const fall = ({ from, to }: { from: Point; to: Point }) => `M${from.x} ${from.y}Q${to.x} ${from.y} ${to.x} ${to.y}`;

function bowl(middle: Spot, tier: 1 | 2): string {
  const { radius, level } = tiers[tier];
  const from = tiers[tier - 1]!.level;
  // Turns a share of the climb from the water below to this bowl's own water into a height. For
  // tier 1, which climbs from 15 to 56, a share of 0.2 gives 23.2 and 0.6 gives 39.6.
  const at = (share: number) => from + (level - from) * share;
  // Built upwards: foot, stem, gold ring, then the bowl, which flares from 0.3 of its radius to
  // the whole of it. The lip starts 3 below the level and is 3.6 high, so the water at level + 0.6
  // lies flush with its edge.
  return [
    tapered({ ...middle, radius: radius * 0.36, base: from }, at(0.2) - from, radius * 0.2, marble),
    drum({ ...middle, radius: radius * 0.2, base: at(0.2) }, at(0.6) - at(0.2), marble),
    drum({ ...middle, radius: radius * 0.26, base: at(0.56) }, 2.5, palette.gold),
    tapered({ ...middle, radius: radius * 0.3, base: at(0.62) }, level - 3 - at(0.62), radius, marble),
    drum({ ...middle, radius: radius + 0.6, base: level - 3 }, 3.6, marble),
    roundWater({ ...middle, radius: radius - 2, base: level + 0.6 }),
  ].join('');
}

/**
 * Shared by the picture and its strip; with different measurements the moving water would not fall
 * on the painted streams.
 */
const grandFountainPlace = { width: 260, height: 230, footprint: [-120, 45, 0, 111, 120, 45, 0, -21] } as const;
const middleOf = ({ w, d }: Plot): Spot => ({ a: w / 2, b: d / 2 });

function grandFountain(plot: Plot): string {
  const { w, d } = plot;
  const middle = middleOf(plot);
  // Four wider than the water of the lowest tier, which leaves a rim of marble round it.
  const basin = { ...middle, radius: tiers[0].radius + 4 };
  const sheets = (tier: 1 | 2) =>
    `<path d="${streams(middle, tier).map(fall).join('')}" fill="none" stroke="${mix(palette.sky, '#ffffff', 0.55)}" stroke-width="${tier === 1 ? 4 : 3}" stroke-linecap="round" opacity="0.7"/>`;
  // Eight pedestals just outside the basin, each marked as before or behind it. The middle has an
  // a + b of (w + d) / 2, which equals w on a square plot, so the comparison relies on w and d
  // being the same.
  const pedestals = corners({ ...basin, radius: basin.radius + 1 }, 8, 0.5).map((spot) => ({
    front: spot.a + spot.b > w,
    art: drum({ ...spot, radius: 4.4 }, 20, marble) + ball({ ...spot, h: 24 }, 4.6, palette.gold),
  }));
  const urn = (a: number, b: number, blossom: string) => pot({ a, b }, 11, marble, foliage.summer, blossom);
  const swan = (spot: Spot, mirror: boolean) => stand({ ...spot, h: tiers[0].level }, noto('swan', { x: 0, y: -6, size: 20, mirror }));
  // The far pedestals come before the basin and the near ones after the swan, so the fountain
  // hides the former and is overlapped by the latter. Each bowl is followed by its own sheets,
  // which fall over its stem and into the water painted earlier.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 7, b: 7, w: w - 14, d: d - 14 }, paving(mix(colours.sand, colours.white, 0.45), 11), 4),
    urn(15, 15, palette.ruby),
    disc({ a: middle.a + 7, b: middle.b + 2, radius: basin.radius + 2 }, '#16282a', 'opacity="0.26"'),
    ...pedestals.filter(({ front }) => !front).map(({ art }) => art),
    drum(basin, 16, marble),
    moulding({ ...basin, base: 6 }, 3, palette.gold),
    roundWater({ ...middle, radius: tiers[0].radius, base: tiers[0].level }),
    bowl(middle, 1),
    sheets(1),
    bowl(middle, 2),
    sheets(2),
    drum({ ...middle, radius: 3, base: tiers[2].level }, 9, marble),
    stand({ ...middle, h: tiers[2].level + 7 }, noto('lotus', { x: 0, y: -7, size: 25 })),
    swan({ a: middle.a - 4, b: middle.b + 37 }, true),
    ...pedestals.filter(({ front }) => front).map(({ art }) => art),
    urn(w - 14, 15, palette.gold),
    urn(15, d - 14, palette.gold),
    urn(w - 15, d - 15, palette.ruby),
  ].join('');
}

/** Water that runs down the streams, and the rings it makes where it lands. */
function playingWater(time: number, plot: Plot): string {
  const middle = middleOf(plot);
  // One dash and one gap make a pattern of 15, the distance after which the stream looks the same
  // again.
  const [dash, gap] = [6, 9];
  return ([1, 2] as const)
    .flatMap((tier) =>
      streams(middle, tier).map((stream, i) => {
        // Stream 1 at time 0.25 has (1 + 0.37) % 1 = 0.37 of a pattern, or 5.55. The factor 4 is
        // whole, so at time 1 the dashes are back where they began; a broken factor would make the
        // loop jump. The 0.37 sets neighbours apart.
        const run = ((time * 4 + i * 0.37) % 1) * (dash + gap);
        // Goes from 0 to 1 twice in a unit of time and drives both size and fading. At 0.82 a ring
        // is 6.92 wide to each side and its opacity is down to 0.16, so it has nearly gone before
        // it starts again small.
        const spread = (time * 2 + i * 0.41) % 1;
        const { x, y } = stream.to;
        // The offset is negative because that moves dashes from the start of the path to its end,
        // here from the rim down to the water.
        return [
          `<ellipse cx="${x}" cy="${y}" rx="${2 + spread * 6}" ry="${1.2 + spread * 3.6}" fill="none" stroke="#ffffff" stroke-width="1.4" opacity="${(1 - spread) * 0.9}"/>`,
          `<path d="${fall(stream)}" fill="none" stroke="#ffffff" stroke-width="${tier === 1 ? 2.6 : 2}" stroke-linecap="round" stroke-dasharray="${dash} ${gap}" stroke-dashoffset="${-run}" opacity="0.9"/>`,
        ].join('');
      }),
    )
    .join('');
}

export const watersideStrips: Strips = {
  map_build_item14_animation: movingPart(grandFountainPlace, 10, playingWater),
};

export const waterside: Record<string, MapPicture> = {
  map_build_item12: mapPicture({ width: 200, height: 360, footprint: [-92, 125, 0, 176, 92, 125, 0, 74] }, lighthouse),
  map_build_item14: mapPicture(grandFountainPlace, grandFountain),
};
