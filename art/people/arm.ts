import { clipped, id } from '../kit/svg';
import { darker } from './colour';
import { cloth, type Fabric } from './fabric';
import { along, angleOf, at, band, between, curve, degrees, distance, type Point, tube } from './geometry';
import { type HandShape, hand } from './hands';
import { line, solid } from './paint';

/** One arm of a pose: say where the wrist is and what the hand does; the elbow finds its own place. */
export interface ArmPose {
  wrist: Point;
  /** none: it is tucked under the other arm */
  hand?: HandShape;
  /** the direction of the fingers in degrees: 0 forward, -90 up */
  turn: number;
  /** shows the hand from its other side */
  flip?: boolean;
  /** only needed when the arm comes towards us and looks shorter */
  elbow?: Point;
}

export interface Sleeve {
  fabric: Fabric;
  /** the end of the sleeve */
  cuff: Fabric;
  width: number;
}

const upperArm = 84;
const foreArm = 78;
const handScale = 1.1;

/** Of the two places an elbow can have, the one that hangs lower and further out. */
function findElbow(shoulder: Point, wrist: Point, outward: 1 | -1): Point {
  const reach = Math.min(distance(shoulder, wrist), upperArm + foreArm - 1);
  const bend = Math.acos((upperArm ** 2 + reach ** 2 - foreArm ** 2) / (2 * upperArm * reach));
  const places = [bend, -bend].map((angle) => along(shoulder, angleOf(shoulder, wrist) + angle, upperArm));
  const ease = ([x, y]: Point) => y + outward * x * 0.5;
  return ease(places[0]!) > ease(places[1]!) ? places[0]! : places[1]!;
}

/** The upper piece of a sleeve, without edge and shade where it grows out of the shoulder. */
function rooted(outline: string, fabric: Fabric, angle: number, [x, y]: Point, outward: 1 | -1, width: number): string {
  const root = `M${x - outward * width * 0.7 - width} ${y + 4}a${width} ${width} 0 1 0 ${width * 2} 0a${width} ${width} 0 1 0 ${-width * 2} 0Z`;
  const key = id('edge');
  return (
    clipped(outline, solid('medium', `<path d="${root}" fill="${fabric.colour}"/>${cloth(outline, fabric, angle, 0)}`)) +
    `<clipPath id="${key}"><path d="M-200 -200H800V900H-200Z${root}" clip-rule="evenodd"/></clipPath>
    <path d="${outline}" clip-path="url(#${key})" fill="none" stroke="${darker(fabric.colour, 0.4)}" stroke-width="1.2"/>`
  );
}

/** Short folds on the inner side of the elbow. */
function elbowFolds(shoulder: Point, elbow: Point, wrist: Point, { fabric, width }: Sleeve): string {
  const inward = angleOf(elbow, between(along(elbow, angleOf(elbow, shoulder), 50), along(elbow, angleOf(elbow, wrist), 50), 0.5));
  return [-0.75, 0, 0.75]
    .map((turn) =>
      line(
        curve([
          along(elbow, inward + turn, width * 0.74),
          along(elbow, inward + turn * 1.5, width * 0.42),
          along(elbow, inward + turn * 2.6, width * 0.3),
        ]),
        darker(fabric.colour, 0.4),
        1.8,
        0.45,
      ),
    )
    .join('');
}

/**
 * An arm in two layers: `under` lies below the collar and hanging hair, `over` in front of everything.
 * Only a sharply bent arm has its lower half in front, because only then it crosses the body or the face.
 */
export function drawArm(
  shoulder: Point,
  pose: ArmPose,
  outward: 1 | -1,
  sleeve: Sleeve,
  skin: string,
  strength: number,
): { under: string; over: string } {
  const { fabric, cuff, width } = sleeve;
  const elbow = pose.elbow ?? findElbow(shoulder, pose.wrist, outward);
  const upper = angleOf(shoulder, elbow);
  const fore = angleOf(elbow, pose.wrist);
  const fold = Math.abs(Math.atan2(Math.sin(fore - upper), Math.cos(fore - upper)));
  const end = along(pose.wrist, fore, -width * 0.6);
  const radii = [width, width * 0.78, width * 0.62] as const;
  const weaveAngle = degrees(fore) - 90;
  const hem = solid('small', cloth(band(along(pose.wrist, fore, -11), along(pose.wrist, fore, 2), width * 0.72), cuff, weaveAngle));
  const held = pose.hand
    ? `<g transform="translate(${at(pose.wrist)}) rotate(${pose.turn}) scale(${handScale} ${pose.flip ? -handScale : handScale})">${hand(pose.hand, skin, strength)}</g>`
    : '';
  if (fold < 1.45)
    return {
      under:
        held +
        rooted(tube([shoulder, elbow, end], radii), fabric, weaveAngle, shoulder, outward, width) +
        elbowFolds(shoulder, elbow, pose.wrist, sleeve) +
        hem,
      over: '',
    };
  return {
    under: rooted(tube([shoulder, elbow], [radii[0], radii[1]]), fabric, degrees(upper) - 90, shoulder, outward, width),
    over: held + solid('medium', cloth(tube([elbow, end], [radii[1], radii[2]]), fabric, weaveAngle)) + hem,
  };
}
