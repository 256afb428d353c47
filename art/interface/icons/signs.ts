/*
 * Builds signs on a square of 100 units from thick cream shapes that are lifted off the button,
 * with details in dark ink or colour laid flat on top. What goes through the lifting gets the
 * shadow; what is added after it does not. A sign of a single outline needs just its path and its
 * holes, while the others put their layers together themselves.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { lifted } from '../paint';
import { box, circle, type Point, polygon } from '../shapes';
import { icon } from './icon';

/** Plain cream signs for coloured buttons: one thick shape each, with a soft shadow below. */

const raised = (body: string) => lifted(body, 5);
/**
 * A function, so the gradient is asked for anew at each use, while the ink below is one colour
 * worked out when the module loads.
 */
const cream = () => slant('#ffffff', palette.cream, palette.paperEdge);
/**
 * Holes are painted, not cut out. They pass for openings as long as the button has a similar dark
 * colour.
 */
const ink = mix(palette.tealDark, palette.night, 0.35);

/** A sign of one outline; holes are drawn in the dark of the button. */
const sign = (path: string, holes = '') => icon(() => raised(area(path, cream())) + area(holes, ink));

/**
 * Eight teeth of four points: foot, tip, tip, foot. The angles grow from point to point, so the
 * outline does not cross itself. A tooth takes 0.48 of the 0.785 radians that it has at its foot,
 * and the rest is the gap. The first tip lies at about 93.4,42.6.
 */
const teeth = Array.from({ length: 8 }, (_, at) => at).flatMap((at): Point[] =>
  [
    [-0.24, 32],
    [-0.17, 44],
    [0.17, 44],
    [0.24, 32],
  ].map(([turn, reach]) => {
    const angle = (at / 8) * Math.PI * 2 + turn!;
    return [50 + Math.cos(angle) * reach!, 50 + Math.sin(angle) * reach!];
  }),
);
export const gear = sign(polygon(teeth, 4), circle(50, 50, 14));

export const question = icon(() => raised(lettering('?', { x: 50, y: 50, size: 108, colour: cream() })));

export const camera = icon(
  () =>
    raised(area(`${box(8, 28, 84, 54, 11)}${box(30, 16, 40, 20, 7)}`, cream())) +
    area(circle(50, 55, 21), ink) +
    area(circle(50, 55, 14), palette.tealLight) +
    area(circle(45, 50, 5), '#ffffff') +
    area(circle(80, 40, 4), palette.ruby),
);

/**
 * The tail begins at y 62, inside the bubble that ends at 70, so the two join without a gap.
 */
export const speech = icon(
  () => raised(area(`${box(8, 16, 84, 54, 18)}M26,62L24,90L52,66Z`, cream())) + line('M27,36H73M27,51H58', ink, 7),
);

export const house = sign(`${polygon('50,8 96,50 4,50', 6)}${box(18, 44, 64, 46, 5)}`, box(40, 58, 20, 32, 4));

export const film = sign(
  box(6, 20, 88, 60, 10),
  `${polygon('42,36 66,50 42,64', 3)}${[28, 44, 60].map((y) => box(12, y, 9, 9, 2) + box(79, y, 9, 9, 2)).join('')}`,
);

export const tick = icon(() => raised(line('M18,54L40,76L82,28', palette.cream, 18)));

export const plus = icon(() => raised(line('M50,20V80M20,50H80', palette.cream, 20)));

/**
 * The handle is drawn first and runs on under the head.
 */
export const hammer = icon(() => raised(line('M34,34L80,84', palette.cream, 14) + area(polygon('8,42 44,6 62,18 26,56', 7), cream())));

export const phone = sign(box(28, 6, 44, 88, 9), `${box(34, 18, 32, 58, 2)}${circle(50, 85, 4)}`);

export const cloud = sign(`${circle(30, 60, 20)}${circle(50, 44, 25)}${circle(72, 58, 20)}${box(28, 50, 46, 30, 12)}`);

export const people = icon(() => {
  // All measures follow from the size of the head. The T curve mirrors the control point of the Q
  // curve before it, which makes both shoulders alike. With size 16 at 50,42 the shoulders reach
  // from x 22.8 to 77.2 and end at y 90.
  const person = (x: number, y: number, size: number) =>
    area(
      `${circle(x, y, size)}M${x - size * 1.7},${y + size * 3}Q${x - size * 1.6},${y + size * 1.2} ${x},${y + size * 1.2}T${x + size * 1.7},${y + size * 3}Z`,
      cream(),
    );
  // The front person is lifted separately, so that a shadow sets it off from the two behind.
  return raised(person(30, 34, 13) + person(70, 34, 13)) + raised(person(50, 42, 16));
});

export const shield = icon(
  () => raised(area('M50,6L88,20V50C88,74 70,88 50,96C30,88 12,74 12,50V20Z', cream())) + line('M32,50L46,64L70,34', ink, 11),
);

export const eye = icon(
  () => raised(area('M4,50Q50,4 96,50Q50,96 4,50Z', cream())) + area(circle(50, 50, 18), ink) + area(circle(44, 44, 6), '#ffffff'),
);

export const info = icon(() => raised(lettering('i', { x: 50, y: 50, size: 108, colour: cream() })));

export const turnBack = icon(() =>
  raised(line('M30,38H58C76,38 84,50 84,62C84,76 74,84 60,84H40', palette.cream, 14) + area(polygon('6,38 38,12 38,64', 5), cream())),
);

export const pencil = icon(() => raised(area(polygon('14,86 20,64 68,16 84,32 36,80', 4), cream())) + area('M14,86L18,72L28,82Z', ink));

export const arrow = icon(() => raised(area(polygon('8,36 50,36 50,12 96,50 50,88 50,64 8,64', 6), cream())));

/** Two arrows that chase each other round a circle. */
export const again = icon(() => {
  const half = (turn: number) =>
    `<g transform="rotate(${turn} 50 50)">${line('M19,46A32,32 0 0 1 70,25', palette.cream, 14)}${area(polygon('94,46 84,4 53,35', 5), cream())}</g>`;
  // Lifting comes after the turning. Inside the turned half the shadow would turn too and lie
  // above its arrow.
  return raised(half(0) + half(180));
});

export const lightBulb = icon(
  () =>
    raised(
      area('M50,4C72,4 86,20 86,39C86,54 72,60 68,74H32C28,60 14,54 14,39C14,20 28,4 50,4Z', cream()) +
        area(`${box(33, 77, 34, 8, 4)}${box(38, 87, 24, 9, 4.5)}`, cream()),
    ) + line('M38,72V50L50,58L62,50V72', ink, 6),
);

/**
 * The arrow is lifted on its own and drawn last, since it starts in the dark doorway and crosses
 * the frame at x 60.
 */
export const wayOut = icon(
  () =>
    raised(area(box(8, 6, 52, 88, 6), cream())) +
    area(box(18, 16, 32, 78, 2), ink) +
    raised(area(polygon('30,42 64,42 64,22 98,52 64,82 64,62 30,62', 5), cream())),
);
