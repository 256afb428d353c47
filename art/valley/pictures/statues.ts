/*
 * Draws two statues on pedestals by reusing the puppets made for conversations. The puppet is cut
 * off at the hem of its coat, legs and shoes are drawn separately beneath it, and the whole is
 * scaled down with its feet at the origin. The pedestal function then stacks its parts by height
 * in the middle of the plot and stands the figure on top.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { clipped, noto } from '../../kit/svg';
import { orvia } from '../../people/cast/orvia';
import { senator } from '../../people/cast/senator';
import { expressions as feel } from '../../people/expression';
import { cloth, type Fabric } from '../../people/fabric';
import { type Point, tube } from '../../people/geometry';
import { fistUp, onHip, waving } from '../../people/gestures';
import { filters, solid as rounded, shape } from '../../people/paint';
import { drawPerson, type Person, type Pose } from '../../people/puppet';
import { fabrics, plain } from '../../people/tones';
import { house, solid } from '../lib/building';
import { colours } from '../lib/colour';
import { weeds } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { type Plot, stand } from '../lib/projection';
import { spotShadow } from '../lib/props';
import { flat } from '../lib/surfaces';

/** What is seen of a person from the hem of the coat to the ground; conversations never show it. */
interface Legs {
  /**
   * Counted downwards in the puppet's own coordinates, so a larger number means a longer coat and
   * less leg showing.
   */
  hem: number;
  trousers: Fabric;
  shoes: string;
  width: number;
}

/**
 * The ground under the feet in the puppet's coordinates; both the legs and the scale are measured
 * from it.
 */
const sole = 716;

function leg(x: number, lean: number, { hem, trousers, shoes, width }: Legs): string {
  const ankle: Point = [x + lean, sole - 34];
  const shoe = tube(
    [
      [x + lean - 8, sole - 22],
      [x + lean + 8, sole - 16],
      [x + lean + 30, sole - 10],
    ],
    [20, 18, 13],
  );
  // Starts 24 above the hem so that the coat, painted later, covers the upper end and no gap
  // opens. With a hem of 502 the knee lies at 609 and the ankle at 682.
  const trouserLeg = tube([[x, hem - 24], [x + lean * 0.5, (hem + sole) / 2], ankle], [width, width * 0.8, width * 0.66]);
  return rounded('small', shape(shoe, shoes)) + rounded('medium', cloth(trouserLeg, trousers));
}

/** A whole person, with the feet at 0, 0. */
function figure(person: Person, pose: Pose, legs: Legs, height: number): string {
  // A height of 84 gives a scale of about 0.117. The translation applies first, in puppet units,
  // and brings the point (200, 716) to the origin.
  const scale = height / sole;
  return `${filters}<g transform="scale(${scale}) translate(-200 ${-sole})">${leg(236, 4, legs)}${leg(166, -4, legs)}${clipped(`M-100 -100H500V${legs.hem}H-100z`, drawPerson(person, pose, { breath: 0, eyes: 1 }))}</g>`;
}

/** A pedestal with a golden plate and flowers at its foot. */
function monument({ w, d }: Plot, statue: string, emblem: string, blossom: string): string {
  const marble = mix(colours.white, palette.stone, 0.22);
  const [a, b] = [w / 2, d / 2];
  // Each base continues the part below: slab 0 to 3, block 3 to 15, cap 15 to 17.5. The statue
  // stands at 17, half a unit into the cap, so its feet do not seem to float.
  return [
    spotShadow({ a, b }, 17),
    solid({ a: a - 14, b: b - 14, w: 28, d: 28, h: 3 }, flat(palette.stone), flat(marble), 2),
    house(
      { a: a - 11, b: b - 11, w: 22, d: 22, h: 12, base: 3 },
      {
        walls: flat(marble),
        seed: 3,
        plinth: null,
        eaves: false,
        sunny: `<rect x="5" y="-10.5" width="12" height="9" rx="1" fill="${palette.gold}"/>${noto(emblem, { x: 11, y: -6, size: 8 })}`,
      },
    ),
    solid({ a: a - 12.5, b: b - 12.5, w: 25, d: 25, h: 2.5, base: 15 }, flat(marble), flat(marble), 4),
    spotShadow({ a, b, h: 17.5 }, 7),
    stand({ a, b, h: 17 }, statue),
    weeds({ a: a - 15, b: b + 16 }, { a: a + 14, b: b + 16 }, 3, 6, blossom),
  ].join('');
}

const heroine = (plot: Plot) =>
  monument(
    plot,
    figure(
      orvia.person,
      {
        expression: feel.happy,
        tilt: -3,
        near: onHip.near,
        far: fistUp,
        prop: noto('magnifying-glass-tilted-left', { x: 318, y: 226, size: 120, mirror: true }),
      },
      { hem: 502, trousers: fabrics.jeans, shoes: palette.wood, width: 35 },
      84,
    ),
    'butterfly',
    palette.ruby,
  );

/**
 * Same pedestal and same near arm as the heroine, but a longer coat, so less of the trousers
 * shows, and 88 instead of 84 in height.
 */
const hero = (plot: Plot) =>
  monument(
    plot,
    figure(
      senator,
      { expression: feel.happy, tilt: -3, near: onHip.near, far: waving },
      { hem: 552, trousers: plain(mix(palette.night, palette.stoneDark, 0.4)), shoes: palette.woodDark, width: 38 },
      88,
    ),
    'classical-building',
    palette.gold,
  );

export const statues: Record<string, MapPicture> = {
  map_shop_group2_item14: mapPicture({ width: 70, height: 125, footprint: [-32, 40, 0, 58, 32, 40, 0, 22] }, heroine),
  map_shop_group2_item19: mapPicture({ width: 70, height: 130, footprint: [-32, 43, 0, 61, 32, 43, 0, 25] }, hero),
};
