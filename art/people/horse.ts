import { kept } from '../kit/kept';
import { numbers } from '../kit/random';
import { clipped, id } from '../kit/svg';
import { darker, lighter } from './colour';
import { blob, type Point, points } from './geometry';
import { type Flow, flow, hanging, lock } from './hair';
import { earsBehind, face, headDetails, skull } from './horseHead';
import { foreleg, hindLeg, type Leg } from './horseLegs';
import { line, shadowOn, shape, solid, spot } from './paint';

/** The horses of the ranch, seen from the side and looking to the left. */
export const horseSize = { width: 560, height: 540 } as const;

export interface Horse {
  coat: string;
  mane: string;
  /** Muzzle and lower legs, where they are darker than the coat. */
  points?: string;
  /** How broad the white down the face is: 0 none, 1 from eye to eye. */
  blaze?: number;
  /** How high the white socks reach, in pixels. */
  socks?: number;
  /** 0 a light riding horse, 1 one that pulls a dray. */
  weight: number;
  /** Long hair over the hooves. */
  feathered?: boolean;
  dappled?: boolean;
}

/** What moves on a horse; a horse without any of it stands still. */
export interface HorsePose {
  eyes?: 'open' | 'half' | 'shut' | 'happy';
  /** How far the lower jaw hangs, 0 to 1. */
  jaw?: number;
  /** Some hay sticks out of its mouth. */
  hay?: boolean;
  /** Degrees by which the head is bowed. */
  nod?: number;
  /** Where the tail swings: -1 over the hind legs, 1 away from them. */
  tail?: number;
  /** How high the near foreleg is lifted, 0 to 1. */
  lift?: number;
  /** How far it is off the ground, 0 to 1: both forelegs are drawn up and the hind legs stretched out behind. */
  leap?: number;
}

/** The breeds of the horse shop, by their number there. */
export const horses: Readonly<Record<number, Horse>> = {
  1: { coat: '#b0603a', mane: '#8a4526', blaze: 0.45, socks: 38, weight: 0.25 },
  2: { coat: '#cbc5c6', mane: '#efe8e2', points: '#8d8690', weight: 0.25, dappled: true },
  3: { coat: '#b97a44', mane: '#f3dcae', blaze: 0.9, socks: 44, weight: 1, feathered: true },
  4: { coat: '#4d4150', mane: '#3a2f3e', blaze: 0.7, socks: 92, weight: 1, feathered: true },
  5: { coat: '#dda24c', mane: '#4a2e26', points: '#5a382c', weight: 0 },
};

/** Shows a drawing fully at one place and not at all at another, so that it grows out of what lies below. */
function melting(art: string, [fromX, fromY]: Point, [toX, toY]: Point): string {
  const key = id('melt');
  return `<linearGradient id="${key}g" gradientUnits="userSpaceOnUse" x1="${fromX}" y1="${fromY}" x2="${toX}" y2="${toY}"><stop offset="0" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#fff"/></linearGradient><mask id="${key}" maskUnits="userSpaceOnUse" x="-100" y="-100" width="800" height="800"><rect x="-100" y="-100" width="800" height="800" fill="url(#${key}g)"/></mask><g mask="url(#${key})">${art}</g>`;
}

/** Neck and trunk: an arched crest, withers, back and croup, then buttock, flank and belly, breast and throat. */
const trunk = blob(
  points(
    '186 70, 212 62, 240 76, 264 104, 282 138, 298 170, 320 187, 354 199, 392 200, 424 191, 454 192, 478 206, 492 232, 494 268, 484 306, 440 322, 404 316, 362 332, 310 341, 262 337, 224 324, 194 300, 181 270, 188 240, 200 212, 202 182, 190 152',
  ),
);

/** Trunk, head and legs as one body: no edge shows where they meet. A heavy horse has more flesh all around. */
function joined(outlines: readonly string[], { coat, weight }: Horse): string {
  const more = weight * 14;
  const part = (outline: string, edge: string, width: number) =>
    `<path d="${outline}" fill="${coat}" stroke="${edge}" stroke-width="${width}" stroke-linejoin="round"/>`;
  const [first, ...others] = outlines;
  const edge = darker(coat, 0.42);
  return part(first!, edge, more + 2.6) + part(others.join(''), edge, 2.6) + part(first!, coat, more) + part(others.join(''), coat, 0);
}

const bowed = (art: string, nod: number) => (nod ? `<g transform="rotate(${-nod} 214 116)">${art}</g>` : art);

/** Light patches with a darker net between them, plainest on barrel and croup. */
const dapples = kept((coat: string): string => {
  const roll = numbers(4);
  const placed: Point[] = [];
  for (let tries = 0; tries < 2400; tries += 1) {
    const [x, y] = [214 + roll() * 280, 190 + roll() * 146];
    if (placed.every((other) => Math.hypot(other[0] - x, (other[1] - y) * 1.15) > 14)) placed.push([x, y]);
  }
  const patch = ([x, y]: Point) => {
    const strength = Math.max(0, 1 - Math.hypot((x - 372) / 158, (y - 250) / 92) ** 3);
    const size = 5 + roll() * 4;
    const around = [0, 1, 2, 3, 4, 5].map((at): Point => {
      const [angle, reach] = [at * 1.05 + roll() * 0.25, size * (0.9 + roll() * 0.25)];
      return [x + Math.cos(angle) * reach * 1.1, y + Math.sin(angle) * reach];
    });
    return `<path d="${blob(around)}" opacity="${(strength * (0.22 + roll() * 0.26)).toFixed(2)}"/>`;
  };
  const key = id('dapple');
  return (
    spot(376, 256, 330, 200, darker(coat, 0.3), 0.55) +
    `<radialGradient id="${key}"><stop offset="0.5" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient><g fill="url(#${key})">${placed.map(patch).join('')}</g>`
  );
});

/** Short hairs that lie from the crest down the neck and from the withers to the croup, and catch the light. */
const hairs = kept((coat: string): string => {
  const roll = numbers(9);
  const tones = [darker(coat, 0.3), lighter(coat, 0.35), lighter(coat, 0.55)];
  const strokes = tones.map((tone) => {
    const paths = Array.from({ length: 330 }, () => {
      const [x, y] = [184 + roll() * 312, 66 + roll() * 276];
      const angle = (x < 290 && y < 220 ? 1.25 : 0.25 + Math.max(0, y - 220) / 190) + (roll() - 0.5) * 0.3;
      const long = 9 + roll() * 11;
      return `M${x.toFixed(1)} ${y.toFixed(1)}q${(Math.cos(angle) * long * 0.5).toFixed(1)} ${(Math.sin(angle) * long * 0.5 - 1).toFixed(1)} ${(Math.cos(angle) * long).toFixed(1)} ${(Math.sin(angle) * long).toFixed(1)}`;
    });
    return line(paths.join(''), tone, 1.2, 0.16);
  });
  return strokes.join('');
});

/** Light and shade where muscles swell and part: shoulder, girth, flank and thigh. */
function muscles(coat: string): string {
  const [hollow, swell] = [darker(coat, 0.35), lighter(coat, 0.5)];
  return `<g transform="rotate(18 300 250)">${spot(306, 252, 34, 150, hollow, 0.4)}</g><g transform="rotate(-20 396 280)">${spot(396, 290, 34, 110, hollow, 0.45)}</g>
    ${spot(330, 336, 260, 60, hollow, 0.55)}${spot(210, 170, 60, 110, hollow, 0.4)}
    ${spot(440, 226, 92, 66, swell, 0.5)}${spot(252, 250, 66, 100, swell, 0.4)}${spot(352, 226, 110, 40, swell, 0.4)}${spot(252, 128, 40, 90, swell, 0.3)}`;
}

/** A tail that is carried a little and falls in one wave. Swinging, it moves the more the nearer to its tip. */
function tail(colour: string, swing = 0): string {
  const swung = (way: string) =>
    flow(way).map(([x, y], at): Point => [x + swing * [0, 10, 34, 62][at]!, y - Math.abs(swing) * [0, 0, 8, 26][at]!]) as unknown as Flow;
  return solid(
    'medium',
    (
      [
        ['470 202, 548 192, 546 306, 528 424', '468 226, 510 232, 480 336, 528 424'],
        ['472 206, 526 206, 546 330, 504 456', '466 228, 496 250, 462 360, 504 456'],
        ['470 208, 504 220, 514 340, 478 432', '464 224, 478 262, 456 356, 478 432'],
      ] as const
    )
      .map(([outer, inner], at) => lock(colour, { edges: [swung(outer), swung(inner)], strands: 16, seed: at + 1, shine: [0.15, 0.5] }))
      .join(''),
  );
}

/** What a standing horse throws on the ground. */
export const horseShadow =
  spot(340, 518, 400, 40, '#3a2440', 0.6) + spot(222, 522, 130, 20, '#2a1838', 0.6) + spot(446, 522, 130, 20, '#2a1838', 0.6);

const flesh = (horse: Horse, outline: string, more = '') => solid('medium', `<path d="${outline}" fill="${horse.coat}"/>${more}`);

const farLegs = (horse: Horse, leap: number) =>
  [
    { leg: hindLeg(horse, leap * 0.7, 0.2), shift: -44 },
    { leg: foreleg(horse, leap * 0.8, 0.2), shift: -28 },
  ]
    .map(
      ({ leg: { outline, marking, foot }, shift }) =>
        `<g transform="translate(${shift} -7)">${solid('medium', shape(outline, darker(horse.coat, 0.22)) + marking)}${solid('small', foot)}</g>`,
    )
    .join('');

/** Everything but tail and legs; what shall be one body with it is drawn with it. */
function front(horse: Horse, pose: HorsePose, legs: readonly Leg[] = []): string {
  const { coat, mane, dappled } = horse;
  const { nod = 0, jaw = 0 } = pose;
  const head = skull(jaw);
  const flowing = solid(
    'medium',
    hanging(mane, points('204 58, 234 71, 260 98, 281 136, 300 170'), 10, (share) => [8 + share * 18, 138 - share * 54], 2),
  );
  return (
    bowed(earsBehind(horse), nod) +
    solid(
      'large',
      joined([trunk, ...legs.map(({ outline }) => outline)], horse) +
        bowed(shape(head, coat, 2.6), nod) +
        clipped(trunk, muscles(coat) + hairs(coat)),
    ) +
    legs.map(({ outline, marking }) => melting(flesh(horse, outline, marking), [0, 276], [0, 362])).join('') +
    (dappled ? clipped(trunk, dapples(coat)) : '') +
    (legs.length ? solid('small', legs.map(({ foot }) => foot).join('')) : '') +
    bowed(melting(flesh(horse, head, face(horse, jaw)), [222, 96], [176, 112]), nod) +
    shadowOn(trunk, flowing) +
    flowing +
    bowed(headDetails(horse, pose), nod)
  );
}

export function drawHorse(horse: Horse, pose: HorsePose = {}): string {
  const { leap = 0, lift = leap } = pose;
  return tail(horse.mane, pose.tail) + farLegs(horse, leap) + front(horse, pose, [foreleg(horse, lift), hindLeg(horse, leap)]);
}

/** What is seen of a horse that looks out over a door. */
export const drawHorseFront = (horse: Horse) => front(horse, {});

/** Head and neck alone. */
export const drawHorseHead = (horse: Horse) => clipped('M20 -10H340V236Q262 272 200 226V178L130 217Q80 250 20 240Z', drawHorseFront(horse));
