import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { numbers } from '../kit/random';
import { clipped, id } from '../kit/svg';
import { darker, lighter } from './colour';
import { between, blob, type Point, points, walk } from './geometry';
import { type Flow, flow, lock } from './hair';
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

const white = mix(palette.cream, '#ffffff', 0.4);

/** The breeds of the horse shop, by their number there. */
export const horses: Readonly<Record<number, Horse>> = {
  1: { coat: '#b0603a', mane: '#8a4526', blaze: 0.45, socks: 38, weight: 0.25 },
  2: { coat: '#cbc5c6', mane: '#efe8e2', points: '#8d8690', weight: 0.25, dappled: true },
  3: { coat: '#b97a44', mane: '#f3dcae', blaze: 0.9, socks: 44, weight: 1, feathered: true },
  4: { coat: '#4d4150', mane: '#3a2f3e', blaze: 0.7, socks: 92, weight: 1, feathered: true },
  5: { coat: '#dda24c', mane: '#4a2e26', points: '#5a382c', weight: 0 },
};

/** Hair that hangs from a line of roots, in pointed locks that lie over one another. */
function hanging(colour: string, roots: readonly Point[], count: number, fall: (share: number) => Point, seed = 1): string {
  const roll = numbers(seed);
  const places = walk(roots, count + 1);
  return places
    .slice(0, -1)
    .map((root, at) => {
      const next = places[Math.min(count, at + 2)]!;
      const [x, y] = fall(at / (count - 1));
      const tip: Point = [root[0] + x + (roll() - 0.5) * 12, root[1] + y * (0.88 + roll() * 0.2)];
      const edge = ([fromX, fromY]: Point, side: number): Flow => [
        [fromX, fromY],
        [fromX + x * 0.1 + (side * 0.13 + 0.1) * y, fromY + y * 0.32],
        [tip[0] + (side * 0.12 - 0.08) * y, tip[1] - y * 0.34],
        tip,
      ];
      return lock(colour, { edges: [edge(root, -0.6), edge(next, 0.8)], strands: 9, seed: at + 2, shine: [0.12, 0.5] });
    })
    .reverse()
    .join('');
}

const trunk =
  '192 84, 222 88, 256 116, 282 156, 308 186, 352 200, 400 195, 444 191, 480 212, 492 254, 478 306, 410 328, 336 338, 262 330, 206 300, 184 262, 186 212, 186 166, 172 120';

/** The near legs, down their front and up their back; the far ones stand a little before them. */
const legs = {
  fore: points(
    '218 262, 206 306, 213 352, 217 390, 215 410, 219 436, 219 464, 213 484, 208 503, 236 503, 244 484, 241 464, 241 436, 246 410, 248 390, 253 354, 268 312, 274 262',
  ),
  hind: points(
    '410 262, 402 308, 424 344, 444 374, 450 396, 446 412, 446 436, 445 464, 439 484, 433 503, 461 503, 470 484, 469 464, 471 436, 480 410, 482 390, 475 366, 475 340, 482 306, 480 262',
  ),
};

const turned = ([x, y]: Point, [middleX, middleY]: Point, angle: number): Point => {
  const [sine, cosine] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
  return [middleX + (x - middleX) * cosine - (y - middleY) * sine, middleY + (x - middleX) * sine + (y - middleY) * cosine];
};

/** A lifted foreleg swings forward from the shoulder and folds at the knee. */
function bent(lift: number) {
  const [shoulder, forward, fold]: [Point, number, number] = [[240, 286], 30 * lift, -82 * lift];
  const knee = turned([232, 398], shoulder, forward);
  const share = (y: number, from: number, to: number) => Math.min(1, Math.max(0, (y - from) / (to - from)));
  return {
    point: (point: Point) => turned(turned(point, shoulder, forward * share(point[1], 270, 350)), knee, fold * share(point[1], 382, 414)),
    foot: (art: string) =>
      lift ? `<g transform="rotate(${fold} ${knee[0]} ${knee[1]}) rotate(${forward} ${shoulder[0]} ${shoulder[1]})">${art}</g>` : art,
  };
}

/** A hind leg that pushes off. */
function stretched(leap: number) {
  const [hip, back]: [Point, number] = [[446, 290], -34 * leap];
  return {
    point: (point: Point) => turned(point, hip, back * Math.min(1, Math.max(0, (point[1] - 270) / 70))),
    foot: (art: string) => (leap ? `<g transform="rotate(${back} ${hip[0]} ${hip[1]})">${art}</g>` : art),
  };
}

interface Leg {
  /** The part that has the colour of the coat. */
  outline: string;
  /** Hoof, sock and hair, drawn over it. */
  foot: string;
}

function leg(
  { coat, points: dark, socks = 0, weight, feathered }: Horse,
  way: readonly Point[],
  bend: ReturnType<typeof bent>,
  shade = 0,
): Leg {
  const wide = 1 + weight * 0.24;
  const outline = blob(way.map((point, at) => bend.point(between(between(point, way[way.length - 1 - at]!, 0.5), point, wide))));
  const [x, y] = between(way[way.length / 2 - 1]!, way[way.length / 2]!, 0.5);
  const toned = (colour: string) => darker(colour, shade);
  const below = (top: number, fill: string) =>
    `<path d="M${x - 24} ${top + 6}Q${x + 10} ${top - 4} ${x + 44} ${top + 6}V530H${x - 24}Z" fill="${fill}"/>`;
  const stocking = (colour: string) => {
    const key = id('stocking');
    return `<linearGradient id="${key}" gradientUnits="userSpaceOnUse" x1="0" y1="376" x2="0" y2="424"><stop offset="0" stop-color="${colour}" stop-opacity="0"/><stop offset="1" stop-color="${colour}"/></linearGradient>${below(370, `url(#${key})`)}`;
  };
  const hoof = `M${x - 13 * wide} ${y - 5}Q${x} ${y - 10} ${x + 13 * wide} ${y - 5}L${x + 16 * wide} 525H${x - 21 * wide}Z`;
  const ankle: Point[] = [
    [x - 10, 470],
    [x + 8, 462],
    [x + 28, 468],
  ];
  return {
    outline,
    foot:
      clipped(outline, bend.foot((dark ? stocking(toned(dark)) : '') + (socks ? below(500 - socks, toned(white)) : ''))) +
      bend.foot(
        shape(hoof, toned(mix(coat, '#6b564a', 0.75))) +
          (feathered
            ? solid(
                'small',
                hanging(toned(white), ankle, 6, (share) => [share * 18 - 14, 46], 5),
              )
            : ''),
      ),
  };
}

/** The trunk and its near legs as one body: no edge shows where they meet. A heavy horse has more flesh all around. */
function joined(trunk: string, legs: string, { coat, weight }: Horse): string {
  const more = weight * 16;
  const part = (outline: string, edge: string, width: number) =>
    `<path d="${outline}" fill="${coat}" stroke="${edge}" stroke-width="${width}" stroke-linejoin="round"/>`;
  const edge = darker(coat, 0.38);
  return part(trunk, edge, more + 2.4) + part(legs, edge, 2.4) + part(trunk, coat, more) + part(legs, coat, 0);
}

function body(horse: Horse, { leap = 0, lift = leap }: HorsePose): string {
  const { coat, dappled } = horse;
  const torso = blob(points(trunk));
  const [fore, hind] = [leg(horse, legs.fore, bent(lift)), leg(horse, legs.hind, stretched(leap))];
  const far = [
    [leg(horse, legs.hind, stretched(leap * 0.7), 0.2), -44],
    [leg(horse, legs.fore, bent(leap * 0.8), 0.2), -26],
  ] as const;
  const roll = numbers(4);
  const dapples = Array.from({ length: 130 }, () =>
    spot(250 + roll() * 240, 196 + roll() * 130, 13 + roll() * 9, 11 + roll() * 7, '#ffffff', 0.42),
  );
  const [hollow, swell] = [darker(coat, 0.35), lighter(coat, 0.5)];
  const muscles = `<g transform="rotate(14 300 260)">${spot(304, 262, 36, 130, hollow, 0.3)}${spot(196, 286, 30, 90, hollow, 0.25)}</g>
    <g transform="rotate(-16 400 270)">${spot(398, 276, 40, 130, hollow, 0.35)}</g>
    ${spot(440, 234, 90, 70, swell, 0.4)}${spot(236, 236, 60, 96, swell, 0.3)}${spot(348, 232, 90, 44, swell, 0.3)}`;
  return (
    far
      .map(
        ([{ outline, foot }, shift]) =>
          `<g transform="translate(${shift} -7)">${solid('medium', shape(outline, darker(coat, 0.2)) + foot)}</g>`,
      )
      .join('') +
    solid(
      'large',
      joined(torso, fore.outline + hind.outline, horse) + (dappled ? clipped(torso, dapples.join('')) : '') + clipped(torso, muscles),
    ) +
    solid('small', fore.foot + hind.foot)
  );
}

/** The outline of the head; the chin sinks with the jaw. */
const skull = (jaw = 0) =>
  blob(
    points(
      `196 76, 178 68, 158 78, 140 102, 116 134, 90 162, 72 180, 64 198, ${70 + jaw * 2} ${212 + jaw * 6}, ${86 + jaw * 2} ${219 + jaw * 11}, 102 ${212 + jaw * 9}, 122 ${200 + jaw * 4}, 152 194, 186 180, 208 150, 212 112`,
    ),
  );

function eye(coat: string, look: NonNullable<HorsePose['eyes']>): string {
  const dark = darker(coat, 0.75);
  const lid = (path: string) => line(path, dark, 3.4) + line(path.replace(/^M(\S+) (\S+).*/, 'M$1 $2l-7 -3M$1 $2l-6 3'), dark, 2);
  if (look === 'happy') return spot(158, 124, 40, 36, darker(coat, 0.2), 0.4) + lid('M143 130Q150 114 161 115Q171 117 174 127');
  if (look === 'shut') return spot(158, 124, 40, 36, darker(coat, 0.2), 0.4) + lid('M143 124Q150 137 161 136Q171 134 174 123');
  const half = `M128 100H190V129Q160 122 128 118Z`;
  const ball = `<g transform="translate(158 124) rotate(-14)">
    <ellipse rx="13.500" ry="14.500" fill="${dark}"/><ellipse cx="-.5" cy="1" rx="11" ry="12" fill="#5a2f1a"/>
    ${spot(-1, 7, 18, 12, '#d98b4a', 0.9)}<ellipse cx="-2" cy="-.5" rx="6.500" ry="8" fill="#1d0f12"/></g>
    <circle cx="152" cy="118" r="4.200" fill="#fff"/><circle cx="163" cy="130" r="1.900" fill="#fff" opacity=".8"/>`;
  if (look === 'half')
    return (
      ball +
      clipped('M142 124a16 16 0 1 0 32 0a16 16 0 1 0 -32 0Z', `<path d="${half}" fill="${darker(coat, 0.12)}"/>`) +
      lid('M142 119Q158 121 174 127')
    );
  return `${ball}${line('M143 122Q144 108 159 108Q170 109 174 120', dark, 3.4)}${line('M144 119L136 117M146 114L139 110', dark, 2)}`;
}

/** Three stalks that go up and down with the jaw. */
const hayInMouth = (jaw: number) =>
  ['M80 208Q58 214 34 206', 'M80 209Q60 222 40 228', 'M82 210Q66 226 54 240']
    .map(
      (path, at) =>
        `<g transform="rotate(${jaw * (at - 3) * 3} 80 208)">${line(path, darker('#e8c46a', 0.35), 4)}${line(path, at % 2 ? '#f3d98c' : '#e8c46a', 2.6)}</g>`,
    )
    .join('');

function ear(way: string, coat: string): string {
  const outline = blob(points(way));
  const [tip] = points(way).sort((a, b) => a[1] - b[1]);
  return solid('small', shape(outline, coat) + clipped(outline, spot(tip![0] - 2, tip![1] + 26, 14, 44, darker(coat, 0.45), 0.85)));
}

/** Its head, to be drawn over the body and over anything that it looks across. */
export function drawHorseHead(
  { coat, mane, points: dark, blaze = 0 }: Horse,
  { eyes = 'open', jaw = 0, hay, nod = 0 }: HorsePose = {},
): string {
  const outline = skull(jaw);
  const edge = darker(dark ?? coat, 0.5);
  const stripe = `M176 64Q150 78 ${140 + blaze * 8} 108Q${118 + blaze * 10} 142 ${92 + blaze * 12} 170Q80 186 66 ${190 + blaze * 12}L40 190L120 90Z`;
  const drawing =
    ear('172 76, 160 58, 160 36, 168 24, 182 40, 188 66', darker(coat, 0.15)) +
    solid(
      'medium',
      shape(outline, coat) +
        clipped(
          outline,
          spot(84, 204, 96, 74, dark ?? darker(coat, 0.3), dark ? 1 : 0.5) +
            (blaze ? `<path d="${stripe}" fill="${white}"/>${spot(76, 206, 44, 34, '#f0b8a8', 0.8)}` : '') +
            spot(182, 158, 64, 60, lighter(coat, 0.5), 0.35),
        ),
    ) +
    line('M198 92Q214 130 196 164Q184 184 158 190', darker(coat, 0.35), 3, 0.25) +
    `<path d="M74 190Q76 180 86 180Q90 186 84 193Q78 197 74 190Z" fill="${edge}"/>` +
    (hay ? hayInMouth(jaw) : '') +
    line(`M70 207Q88 ${210 + jaw * 7} 104 ${198 + jaw * 3}Q109 193 108 188`, edge, 2.4 + jaw, 0.9) +
    eye(coat, eyes) +
    ear('184 82, 180 58, 186 34, 198 20, 208 42, 206 72', coat) +
    solid(
      'small',
      hanging(mane, points('196 62, 184 64, 174 70'), 3, (share) => [-34 - share * 12, 46 - share * 8], 3),
    );
  return nod ? bowed(drawing, nod) : drawing;
}

const bowed = (art: string, nod: number) => `<g transform="rotate(${-nod} 200 116)">${art}</g>`;

/** A tail that is carried a little and falls in one wave. Swinging, it moves the more the nearer to its tip. */
function tail(colour: string, swing = 0): string {
  const swung = (way: string) =>
    flow(way).map(([x, y], at): Point => [x + swing * [0, 10, 34, 62][at]!, y - Math.abs(swing) * [0, 0, 8, 26][at]!]) as unknown as Flow;
  return solid(
    'medium',
    (
      [
        ['474 200, 540 204, 540 300, 520 420', '470 222, 506 236, 476 330, 520 420'],
        ['474 204, 520 214, 536 320, 500 446', '468 224, 492 250, 462 350, 500 446'],
        ['472 206, 500 224, 506 330, 474 420', '466 220, 474 262, 456 350, 474 420'],
      ] as const
    )
      .map(([outer, inner], at) => lock(colour, { edges: [swung(outer), swung(inner)], strands: 14, seed: at + 1, shine: [0.15, 0.5] }))
      .join(''),
  );
}

export function drawHorseBody(horse: Horse, pose: HorsePose = {}): string {
  const { nod = 0, tail: swing } = pose;
  const crest = points('202 70, 230 86, 262 118, 286 156, 306 186');
  const flowing = solid(
    'medium',
    hanging(horse.mane, crest, 8, (share) => [22 + share * 4, 124 - share * 50], 2),
  );
  const shade = bowed(`<path d="${skull()}"/>`, nod);
  return tail(horse.mane, swing) + body(horse, pose) + shadowOn(blob(points(trunk)), shade + flowing) + flowing;
}

export const drawHorse = (horse: Horse, pose?: HorsePose): string => drawHorseBody(horse, pose) + drawHorseHead(horse, pose);
