/*
 * Draws an open-air stage whose shell is built from many flat arches set one behind another. One
 * Shell value describes the mouth, and both the shell and its golden frame are drawn from it so
 * that they fit exactly. They are separate steps because the piano and the drum have to be painted
 * after the inside of the shell and before the frame. What stands further forward on the deck
 * follows after the frame.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { type Block, blockShadow, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { flowerBed, lawn, walkway, weeds } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onShadyWall, onSunnyWall, type Plot, pathThrough, type Spot, stand } from '../lib/projection';
import { bench } from '../lib/props';
import { ball, post } from '../lib/round';
import { flat, paving, planks } from '../lib/surfaces';

/* The stage for concerts in the open: a shell of arches throws the sound towards the listeners. */

const short = (value: number) => Number(value.toFixed(1));

/**
 * Measures are in ground units. The arch grows to the right and up from the left foot, and depth
 * counts towards smaller b.
 */
interface Shell {
  left: Spot; // the left foot of its mouth
  width: number;
  height: number;
  depth: number; // how far it reaches back
}

/** A round arch as seen from the front, its left foot at 0, 0. */
const archOf = (width: number, height: number, inset = 0) =>
  `M${inset} 0V${short(-height * 0.32)}C${inset} ${short(-height + inset)} ${short(width * 0.2)} ${-height + inset} ${width / 2} ${-height + inset}C${short(width * 0.8)} ${-height + inset} ${width - inset} ${short(-height + inset)} ${width - inset} ${short(-height * 0.32)}V0z`;

/** The outside of the shell, its ribs inside, and golden bulbs round its mouth. */
function shell({ left, width, height, depth }: Shell, tones: readonly string[]): string {
  // Filled arches 2 apart, painted from the far end forwards, merge into one curved outside. A
  // depth of 34 gives 17 of them. Array.from passes only the item and its index, so the third
  // parameter takes its default and serves as a local name for the count.
  const back = Array.from({ length: Math.round(depth / 2) }, (_, i, all = Math.round(depth / 2)) => {
    const away = depth - (i * depth) / all;
    // The square makes the shell narrow slowly near the mouth and faster at the back: halfway in
    // the share is 0.945, at the far end 0.78.
    const share = 1 - (away / depth) ** 2 * 0.22;
    const fill = shaded(tones[0]!, 0.34 - 0.1 * (i / all));
    return onSunnyWall(
      { ...left, a: left.a + (width * (1 - share)) / 2, b: left.b - away },
      `<path d="${archOf(width * share, height * share)}" fill="${fill}"/>`,
    );
  });
  // These run the other way, from the mouth inwards. We look into the shell here, so each smaller
  // arch further back has to be painted over the larger one before it. The shares go 1, 0.885,
  // 0.77, 0.655 and 0.54.
  const ribs = Array.from({ length: 5 }, (_, i) => {
    const share = 1 - i * 0.115;
    const spot = { ...left, a: left.a + (width * (1 - share)) / 2, b: left.b - (i * depth) / 5.5 };
    // Tones take turns and get darker with depth. The list must hold at least one, or the lookup
    // gives undefined.
    const fill = shaded(tones[i % tones.length]!, i * 0.035);
    const arch = archOf(width * share, height * share);
    return onSunnyWall(
      spot,
      `<path d="${arch}" fill="${fill}"/><path d="${arch}" fill="none" stroke="${sunlit(fill, 0.5)}" stroke-width="1.2"/>`,
    );
  });
  // The share of the fifth rib, 0.54. It and the 5.5 below repeat the numbers of the ribs, and the
  // floor misses the foot of the last rib if only one place is changed.
  const inner = 1 - 4 * 0.115;
  // The corners go round the outline, not across it. With the stage's own shell the back edge runs
  // from a = 29.3 to 74.7 at b = 19.3.
  const floor = [
    left,
    { ...left, a: left.a + width },
    { ...left, a: left.a + (width * (1 + inner)) / 2, b: left.b - (4 * depth) / 5.5 },
    { ...left, a: left.a + (width * (1 - inner)) / 2, b: left.b - (4 * depth) / 5.5 },
  ];
  return `${back.join('')}${ribs.join('')}<path d="${pathThrough(floor)}" fill="${mix(palette.woodLight, colours.sand, 0.35)}"/><path d="${pathThrough(floor)}" fill="${palette.night}" opacity="0.16"/>`;
}

/** The golden frame of the mouth with its bulbs. */
function mouth({ left, width, height }: Shell): string {
  // Without its closing z the arch is not stroked along the floor. This relies on archOf putting
  // that letter last.
  const frame = archOf(width, height).slice(0, -1);
  // The three strokes lie on one line, each thinner than the one before, so the wider ones show as
  // edges. The last has dashes of length 0 with round caps, which come out as dots 2.6 wide, one
  // every 6.5 along the frame: the bulbs.
  return onSunnyWall(
    left,
    `<path d="${frame}" fill="none" stroke="${palette.goldDark}" stroke-width="6"/><path d="${frame}" fill="none" stroke="${palette.gold}" stroke-width="4.4"/><path d="${frame}" fill="none" stroke="${palette.cream}" stroke-width="2.6" stroke-linecap="round" stroke-dasharray="0 6.5"/>`,
  );
}

/** A grand piano, its lid up, with the keys towards the lower left. */
function piano({ a, b, h = 0 }: Spot): string {
  const black = mix(palette.night, palette.ink, 0.35);
  const leg = (i: number, j: number) => post({ a: a + i, b: b + j, h }, 8, 2, black);
  // The first two corners lie on top of the body, at h + 8 + 8 = h + 16, and the other two are 17
  // higher and 4 further back, which tilts the lid open.
  const lid = [
    { a: a + 1, b: b + 1, h: h + 16 },
    { a: a + 25, b: b + 1, h: h + 16 },
    { a: a + 22, b: b - 3, h: h + 33 },
    { a: a + 5, b: b - 3, h: h + 33 },
  ];
  // The lid is painted before the body, so the body covers its lower edge. The keyboard is 5 high
  // on legs of 8, and the seven black keys are therefore drawn at h + 13, on its upper face.
  return [
    leg(2, 2) + leg(24, 2) + leg(2, 16) + leg(24, 16),
    `<path d="${pathThrough(lid)}" fill="${sunlit(black, 0.14)}" stroke="${sunlit(black, 0.4)}" stroke-width="0.9"/>`,
    solid({ a, b, w: 26, d: 14, h: 8, base: h + 8 }, flat(black), flat(mix(palette.gold, palette.wood, 0.5)), 1),
    solid({ a, b: b + 14, w: 26, d: 5, h: 5, base: h + 8 }, flat(black), flat(colours.white), 1),
    onSunnyWall(
      { a: a + 1, b: b + 16, h: h + 13 },
      `<path d="M2 0v1.6M5 0v1.6M8 0v1.6M11 0v1.6M14 0v1.6M17 0v1.6M20 0v1.6" stroke="${black}" stroke-width="1.5"/>`,
    ),
  ].join('');
}

/** A loudspeaker box. */
function speaker({ a, b, h = 0 }: Spot): string {
  const box = mix(palette.night, palette.stoneDark, 0.3);
  const cones = `<g transform="translate(5.5 0)"><circle cy="-6" r="4" fill="${shaded(box, 0.5)}"/><circle cy="-6" r="2" fill="${palette.stone}"/><circle cy="-14.5" r="2.7" fill="${shaded(box, 0.5)}"/><circle cy="-14.5" r="1.2" fill="${palette.stone}"/></g>`;
  // The cones are shifted by 5.5, half the width of the box, and drawn at b + 9, the plane of its
  // front.
  return solid({ a, b, w: 11, d: 9, h: 19, base: h }, flat(box), flat(sunlit(box, 0.3)), 1) + onSunnyWall({ a, b: b + 9, h }, cones);
}

function musicStage({ w, d }: Plot): string {
  // The deck top at 13 is the h of what stands on it, written out in each call below, so a new
  // height has to be changed there too.
  const deck: Block = { a: 6, b: 6, w: 92, d: 58, h: 13 };
  // From 10 to 94 the mouth is centred on the deck, which runs from 6 to 98, and a depth of 34
  // from b = 44 ends at 10, still on the boards.
  const opening: Shell = { left: { a: 10, b: 44, h: 13 }, width: 84, height: 72, depth: 34 };
  // Twelve pieces of 7.67 make 92.04, the width of the deck. They begin at -13, the edge of the
  // deck, with ruby first and then white by turns.
  const valance = Array.from(
    { length: 12 },
    (_, i) => `<path d="M${short(i * 7.67)} -13h7.67v4q-3.8 5 -7.67 0z" fill="${i % 2 ? colours.white : palette.ruby}"/>`,
  ).join('');
  const floor = mix(palette.woodLight, colours.sand, 0.35);
  // The two wooden steps go down from 13 to 8 to 4 and come after the cloth along the deck, which
  // they partly cover. The shadow is given a height of 40 because the deck alone, at 13, would
  // cast far less than the shell on it.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 10, b: 66, w: 88, d: 36 }, paving(colours.sand, 11), 3),
    blockShadow({ ...deck, h: 40 }),
    solid(deck, planks(palette.wood, true, 7), planks(floor, false, 6), 3),
    onSunnyWall({ a: 6, b: 64 }, valance),
    onShadyWall({ a: 98, b: 64 }, `<path d="M0 -12.4H58" stroke="${palette.gold}" stroke-width="1.8"/>`),
    shell(opening, [mix(palette.teal, palette.cream, 0.25), mix(palette.cream, palette.tealLight, 0.16)]),
    piano({ a: 34, b: 24, h: 13 }),
    stand({ a: 72, b: 34, h: 13 }, noto('drum', { x: 0, y: -10, size: 25 })),
    mouth(opening),
    speaker({ a: 9, b: 50, h: 13 }),
    speaker({ a: 84, b: 50, h: 13 }),
    stand({ a: 30, b: 54, h: 13 }, noto('violin', { x: 0, y: -11, size: 23 })),
    stand({ a: 66, b: 54, h: 13 }, noto('saxophone', { x: 0, y: -11, size: 23 })),
    post({ a: 50, b: 58, h: 13 }, 21, 1.6, palette.stoneDark) + ball({ a: 50, b: 58, h: 36 }, 2.8, palette.stoneDark),
    solid({ a: 42, b: 64, w: 18, d: 5, h: 8 }, flat(palette.wood), flat(floor), 2),
    solid({ a: 42, b: 69, w: 18, d: 5, h: 4 }, flat(palette.wood), flat(floor), 2),
    bench({ a: 12, b: 82 }, 'sunny', 28, colours.white),
    bench({ a: 64, b: 82 }, 'sunny', 28, colours.white),
    flowerBed({ a: 99, b: 12, w: 7, d: 50 }, [palette.ruby, palette.gold], 4),
    weeds({ a: 10, b: d - 3 }, { a: w - 8, b: d - 3 }, 6, 6, colours.white),
  ].join('');
}

export const musicStages: Record<string, MapPicture> = {
  map_shop_group2_item50: mapPicture({ width: 230, height: 190, footprint: [-106, 33, 0, 91, 106, 33, 0, -25] }, musicStage),
};
