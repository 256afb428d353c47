/*
 * Draws two peacocks on a lawn, one with its tail spread and one walking with it folded. Both
 * birds are finished SVG text, put together once when the module loads, in coordinates where 0, 0
 * is the ground at their feet. They share the head, the legs and the feather eyes, which are
 * shifted into place for each bird. The last function only sets the birds, their shadows and some
 * weeds on the plot.
 */
import { mix } from '../../kit/colour';
import { across, area, down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { colours, shaded, sunlit } from '../lib/colour';
import { lawn, weeds } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { type Plot, stand } from '../lib/projection';
import { spotShadow } from '../lib/props';

/**
 * These colours and the helpers below are constants read while the birds are built at load time,
 * so they must stay above the first bird.
 */
const blue = mix('#0f5fc0', palette.teal, 0.2);
const green = mix(palette.leafDark, palette.teal, 0.45);

/** The eye of a feather, which points away from the bird. */
const eyeOf = (x: number, y: number, turn: number, size: number) =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(0)}) scale(${size})"><path d="M0 4.500Q-5 0 0 -5.500Q5 0 0 4.500z" fill="${palette.leafLight}"/><ellipse cy="-0.6" rx="2.7" ry="3.3" fill="${palette.gold}"/><ellipse cy="-0.2" rx="1.9" ry="2.3" fill="${palette.tealLight}"/><ellipse cy="0.2" rx="1.2" ry="1.4" fill="${blue}"/></g>`;

/** Three rows of feathers round the root of the tail. */
function fan(): string {
  // The longest row is painted first, so that each shorter row covers the stems of the one behind
  // it.
  const rows = [
    { reach: 37, count: 15, size: 1.25 },
    { reach: 28.5, count: 12, size: 1.1 },
    { reach: 19.5, count: 9, size: 0.9 },
  ];
  // Degrees to each side of upright, so the fan opens to 216 degrees and its outer feathers droop
  // below the root.
  const spread = 108;
  return rows
    .map(({ reach, count, size }, row) => {
      const feathers = Array.from({ length: count }, (_, i) => {
        // Runs evenly from -108 to 108: of 15 feathers, number 0 points to -108, number 7 straight
        // up and number 14 to 108. A row needs at least two feathers, since one would divide by
        // zero.
        const turn = ((i / (count - 1)) * 2 - 1) * spread;
        // Upright is 0 and angles grow clockwise, hence sine for across and minus cosine for down.
        // At 108 degrees and reach 37 a tip lies at 35.2, 11.4; with the root at -14 that is still
        // 2.6 above the ground.
        const [x, y] = [Math.sin((turn * Math.PI) / 180), -Math.cos((turn * Math.PI) / 180)];
        return { turn, x: x * reach, y: y * reach };
      });
      const tone = mix(green, palette.leaf, row * 0.18);
      // All feathers of a row form one path, so each stroke is laid on the whole row before the
      // next begins.
      const quills = feathers.map(({ x, y }) => `M0 0L${x.toFixed(1)} ${y.toFixed(1)}`).join('');
      const vane = (width: number, colour: string) =>
        `<path d="${quills}" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;
      // A wide dark stroke, a narrower one in the row's tone and a thin light one make edge, vane
      // and quill. Close to the root the middle stroke hides the dark edges, which show only where
      // the feathers part. The eyes come last, turned the same way as their feathers.
      return (
        vane(9.5, shaded(tone, 0.3)) +
        vane(7.5, tone) +
        vane(0.8, sunlit(tone, 0.4)) +
        feathers.map(({ x, y, turn }) => eyeOf(x, y, turn, size)).join('')
      );
    })
    .join('');
}

/** Head and crest, looking to the left; its neck begins at 0, 0. */
const head = `<path d="M0 -2l-3.5 -7M0.5 -2l-0.5 -8M1 -2l2.5 -7" stroke="${shaded(blue, 0.2)}" stroke-width="0.9"/><g fill="${palette.tealLight}"><circle cx="-3.5" cy="-9" r="1.4"/><circle cy="-10.2" r="1.4"/><circle cx="3.5" cy="-9" r="1.4"/></g>
<path d="M-3 -0.500l-5 2l5 1.500z" fill="${palette.goldDark}"/><circle r="4" fill="${blue}"/><path d="M-3.4 0.200q1.6 -3 4.4 -1.600q-1 2.8 -4.4 1.600z" fill="${colours.white}"/><circle cx="-1.2" cy="-0.3" r="0.9" fill="${palette.ink}"/>`;

/**
 * One foot ends at -0.5 and the other at 0.5, so the first seems to stand a little farther back.
 */
const legs = (x: number) =>
  `<path d="M${x - 3} -10V-0.500h-3M${x + 3} -10V0.500h-3" fill="none" stroke="${palette.goldDark}" stroke-width="1.5" stroke-linejoin="round"/>`;

/**
 * The fan comes first because the bird stands in front of its own tail. The head is set at -38,
 * just over the end of the neck at -37, and covers the join.
 */
const proud = `<g transform="translate(0 -14)">${fan()}</g>${legs(0)}${area('M0 -7Q-9 -9 -8 -18Q-7 -25 -3.5 -29Q-2 -33 -2.5 -37H3.500Q4.5 -30 6.5 -25Q10 -18 8 -12Q6 -7 0 -7z', across(sunlit(blue, 0.35), blue, shaded(blue, 0.35)))}
<path d="M-5 -12q3 2.5 6 0M-4 -17q3 2.5 6 0M-3 -22q2.5 2 5 0" fill="none" stroke="${palette.tealLight}" stroke-width="1" opacity="0.8"/><g transform="translate(0 -38)">${head}</g>`;

const train = 'M2 -14Q18 -17 32 -7Q40 -2 43 3Q28 6 14 -1Q4 -5 2 -14z';
/**
 * The body follows the train to cover its root, and the wing then lies over both. All six eyes
 * turn by 110 degrees, which points them to the right and 20 degrees downwards, along the train.
 * The head sits at -7.5, the middle of a neck that ends between -10 and -5.
 */
const strolling = `${legs(-2)}${area(train, down(mix(green, palette.leafLight, 0.3), shaded(green, 0.25)))}
${[
  [12, -9],
  [20, -7],
  [17, -3],
  [28, -4],
  [25, 0.5],
  [35, 0.5],
]
  .map(([x, y]) => eyeOf(x!, y!, 110, 0.75))
  .join('')}
${area('M-9 -12Q-11 -20 -10 -27H-5Q-4 -21 2 -18Q9 -15 7 -9Q2 -4 -4 -6Q-8 -8 -9 -12z', across(sunlit(blue, 0.35), blue, shaded(blue, 0.3)))}
<path d="M-1 -15Q9 -16 13 -8Q4 -6 -1 -10z" fill="${palette.woodLight}"/><path d="M1 -12.500Q8 -13 11 -8.5" fill="none" stroke="${palette.cream}" stroke-width="1"/><g transform="translate(-7.5 -29)">${head}</g>`;

/**
 * The walking bird stands farther along both `a` and `b`, so it is nearer and is painted last. The
 * weeds go between the birds, in front of the first and behind the second.
 */
function pair({ w, d }: Plot): string {
  const [first, second] = [
    { a: w / 2 - 10, b: d / 2 + 1 },
    { a: w / 2 + 20, b: d / 2 + 9 },
  ];
  return [
    lawn({ a: 0, b: 0, w, d }),
    spotShadow(first, 13),
    stand(first, proud),
    weeds({ a: first.a - 16, b: first.b + 14 }, { a: first.a, b: first.b + 22 }, 3, 6, colours.white),
    spotShadow(second, 9),
    stand(second, strolling),
  ].join('');
}

export const peacocks: Record<string, MapPicture> = {
  map_shop_group2_item5: mapPicture({ width: 120, height: 100, footprint: [-55, 16, 0, 46, 55, 16, 0, -14] }, pair),
};
