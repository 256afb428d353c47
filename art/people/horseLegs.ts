/*
 * Turns a table of paired points into the outline, marking and foot of one leg. The leg is widened
 * for the horse's weight in its standing position, and a bend then moves it. Outline points are
 * turned one by one, by an amount that grows down the leg, while marking and foot are drawn
 * standing and rotated as a whole. Both ways must end in the same rotation near the ground, or the
 * hoof would part from the leg.
 */
import { mix } from '../kit/colour';
import { clipped, id } from '../kit/svg';
import { darker } from './colour';
import { between, blob, type Point, points } from './geometry';
import { hanging } from './hair';
import type { Horse } from './horse';
import { line, shape, solid } from './paint';

/** A leg is given by pairs of points, its front and its back, from the trunk to the hoof: elbow, knee, cannon, fetlock, pastern. */
const ways = {
  fore: {
    front: points('226 280, 212 312, 213 346, 219 378, 216 396, 219 414, 224 430, 224 456, 218 470, 217 484, 208 504'),
    back: points('284 280, 277 310, 262 346, 252 378, 253 396, 249 414, 245 430, 246 456, 252 471, 243 486, 239 507'),
  },
  hind: {
    front: points('408 262, 396 304, 412 340, 434 370, 444 394, 447 412, 447 430, 447 456, 441 470, 439 484, 430 504'),
    back: points('476 258, 489 300, 482 342, 475 368, 488 389, 479 412, 470 430, 469 456, 475 471, 465 486, 461 507'),
  },
};

/**
 * A positive angle turns clockwise on screen, as SVG's rotate does: at 90 degrees, a point 10 to
 * the right of the middle lands 10 below it.
 */
const turned = ([x, y]: Point, [middleX, middleY]: Point, angle: number): Point => {
  const [sine, cosine] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
  return [middleX + (x - middleX) * cosine - (y - middleY) * sine, middleY + (x - middleX) * sine + (y - middleY) * cosine];
};

/** How a leg is moved: its points one by one, and its foot as a whole. */
interface Bend {
  point: (point: Point) => Point;
  foot: (art: string) => string;
}

/** A lifted foreleg swings forward from the shoulder and folds at the knee. */
function bent(lift: number): Bend {
  // At lift 1 the leg swings 30 degrees towards the head and the part below the knee folds back by
  // 82, which leaves the hoof turned by -52.
  const [shoulder, forward, fold]: [Point, number, number] = [[240, 286], 30 * lift, -82 * lift];
  const knee = turned([234, 396], shoulder, forward);
  // Rises from 0 to 1 between two heights and stays flat outside them. At y 310 the shoulder swing
  // is half done, 15 degrees at full lift, so the leg bends smoothly out of the trunk.
  const share = (y: number, from: number, to: number) => Math.min(1, Math.max(0, (y - from) / (to - from)));
  return {
    // Both shares use the height in the standing leg, not the turned one. The shoulder comes
    // first, because the knee used as the second centre has already been swung forward.
    point: (point) => turned(turned(point, shoulder, forward * share(point[1], 270, 350)), knee, fold * share(point[1], 382, 414)),
    // SVG applies the rightmost rotation first, so this too is shoulder, then knee. From y 414
    // down both shares are 1, and foot and outline agree.
    foot: (art) =>
      lift ? `<g transform="rotate(${fold} ${knee[0]} ${knee[1]}) rotate(${forward} ${shoulder[0]} ${shoulder[1]})">${art}</g>` : art,
  };
}

/** A hind leg that pushes off. */
function stretched(leap: number): Bend {
  const [hip, back]: [Point, number] = [[446, 290], -34 * leap];
  // Points down to y 270 stay put, which keeps the thigh on the trunk; from y 340 on they take the
  // full turn, like the foot.
  return {
    point: (point) => turned(point, hip, back * Math.min(1, Math.max(0, (point[1] - 270) / 70))),
    foot: (art) => (leap ? `<g transform="rotate(${back} ${hip[0]} ${hip[1]})">${art}</g>` : art),
  };
}

/**
 * The pieces are kept apart because the caller fuses the outline with the trunk and lays marking
 * and foot over it later.
 */
export interface Leg {
  /** The part that has the colour of the coat. */
  outline: string;
  /** Sock or dark stocking, to be drawn on it. */
  marking: string;
  /** Hoof and the hair over it. */
  foot: string;
}

function leg({ coat, points: dark, socks = 0, weight, feathered }: Horse, kind: keyof typeof ways, bend: Bend, shade: number): Leg {
  const wide = 1 + weight * 0.26;
  const { front, back } = ways[kind];
  // Moves a point away from the middle of its pair before bending. With weight 1, the pair at x
  // 224 and 246 becomes about 221 and 249. Front and back therefore need equally many points in
  // matching order.
  const broad = (point: Point, other: Point) => bend.point(between(between(point, other, 0.5), point, wide));
  // Down the front and up the back gives one closed loop. The back is reversed only after pairing,
  // so that its indexes still match the front.
  const outline = blob([
    ...front.map((point, at) => broad(point, back[at]!)),
    ...back.map((point, at) => broad(point, front[at]!)).reverse(),
  ]);
  const [x] = between(front.at(-1)!, back.at(-1)!, 0.5);
  const toned = (colour: string) => darker(colour, shade);
  // Fills a band wider than the leg down to y 530, so it has to be clipped. Socks of 38 start at
  // about y 462.
  const below = (top: number, fill: string) =>
    `<path d="M${x - 30} ${top + 5}Q${x + 8} ${top - 5} ${x + 50} ${top + 3}V530H${x - 30}Z" fill="${fill}"/>`;
  const stocking = (colour: string) => {
    const key = id('stocking');
    // The band begins at about y 360, where the gradient is still fully transparent, so its upper
    // edge does not show.
    return `<linearGradient id="${key}" gradientUnits="userSpaceOnUse" x1="0" y1="366" x2="0" y2="420"><stop offset="0" stop-color="${colour}" stop-opacity="0"/><stop offset="1" stop-color="${colour}"/></linearGradient>${below(360, `url(#${key})`)}`;
  };
  const horn = toned(mix(coat, '#6b564a', 0.75));
  const hoof = `M${x - 15 * wide} 499Q${x} 496 ${x + 15 * wide} 505L${x + 18 * wide} 527Q${x - 6} 530 ${x - 27 * wide} 527Z`;
  const ankle: Point[] = [
    [x - 11 * wide, 474],
    [x + 10, 464],
    [x + 27 * wide, 470],
  ];
  // The marking is rotated inside the clip, because the outline is already bent; a clip within the
  // rotation would be turned twice. White socks lie over a dark stocking.
  return {
    outline,
    marking: clipped(outline, bend.foot((dark ? stocking(toned(dark)) : '') + (socks ? below(500 - socks, toned('#fffaf0')) : ''))),
    foot: bend.foot(
      shape(hoof, horn) +
        line(`M${x - 15 * wide} 500Q${x} 498 ${x + 14 * wide} 506`, darker(horn, 0.4), 2.4, 0.6) +
        (feathered
          ? solid(
              'small',
              hanging(toned('#fffaf0'), ankle, 7, (share) => [share * 16 - 16, 47], 5),
            )
          : ''),
    ),
  };
}

export const foreleg = (horse: Horse, lift: number, shade = 0) => leg(horse, 'fore', bent(lift), shade);
export const hindLeg = (horse: Horse, leap: number, shade = 0) => leg(horse, 'hind', stretched(leap), shade);
