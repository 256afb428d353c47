import { type ArmPose, drawArm, type Sleeve } from './arm';
import { type Build, shoulders, type Tailor, tailor } from './body';
import type { Outfit } from './clothes';
import type { Expression } from './expression';
import { drawFace, type Face, headOutline } from './face';
import { along, angleOf, distance, type Point, tube } from './geometry';
import type { Hair } from './hairstyles';
import { shadowOn, shape, solid } from './paint';

/** Everything that stays the same about one person. */
export interface Person {
  facing: 'right' | 'left';
  face: Face;
  build: Build;
  sleeve: Sleeve;
  hair: Hair;
  /** beard, glasses, hat: everything on the head but hair, in head coordinates */
  extras?: string;
  clothes: (sewing: Tailor) => Outfit;
  /** what hangs over the clothes, such as a braid */
  over?: (onHead: (point: Point) => Point) => string;
  /** 0 slender hands, 1 strong ones */
  strength?: number;
  /** the colour of gloves */
  gloves?: string;
  /** how much shorter than the heroine, in pixels; leaves room for a high hat */
  shorter?: number;
}

export interface Pose {
  expression: Expression;
  /** turns the head in degrees: above 0 forward */
  tilt?: number;
  /** leans the whole body in degrees: above 0 forward */
  lean?: number;
  /** lifts the shoulders, in pixels: fright, laughter; below 0 for sorrow */
  shrug?: number;
  near: ArmPose;
  far: ArmPose;
  /** a thing in front of the body and the face, held by the hands of bent arms */
  prop?: string;
}

/** A person with all poses of the story, by number. */
export interface Character {
  number: number;
  person: Person;
  poses: Record<number, Pose>;
}

/** One moment of the loop: how high the chest stands and how far the eyes are open. */
export interface Moment {
  breath: number;
  eyes: number;
}

export const size = { width: 400, height: 540 } as const;
const neck: Point = [196, 206];
const headCentre: Point = [202, 139];
const headScale = 1.1;

/** Finds a point of the tilted head on the picture, for hair that falls from the head to the body. */
const onHead =
  (tilt: number) =>
  ([x, y]: Point): Point => {
    const point: Point = [headCentre[0] + x * headScale, headCentre[1] + y * headScale];
    return along(neck, angleOf(neck, point) + (tilt * Math.PI) / 180, distance(neck, point));
  };

function drawNeck(person: Person, headAbove: string): string {
  const { skin, jaw } = person.face;
  const outline = tube(
    [
      [196, 188],
      [199, 226],
      [202, 275],
    ],
    [19 + jaw * 6, 20 + jaw * 6, 46],
  );
  return solid('medium', shape(outline, skin)) + shadowOn(outline, headAbove);
}

/** Gestures are given for the standard body; broad people reach further. */
const fitted = (arm: ArmPose, { fit }: Tailor): ArmPose => ({ ...arm, wrist: fit(arm.wrist), ...(arm.elbow && { elbow: fit(arm.elbow) }) });

const lifted = ([x, y]: Point, by: number): Point => [x, y - by];

/** A whole figure on its 400 x 540 picture, standing on the lower edge. */
export function drawPerson(person: Person, pose: Pose, { breath, eyes }: Moment): string {
  const { tilt = 0, lean = 0, shrug = 0 } = pose;
  const sewing = tailor(person.build);
  const head = (body: string) =>
    `<g transform="rotate(${tilt} ${neck[0]} ${neck[1]}) translate(${headCentre[0]} ${headCentre[1]}) scale(${headScale})">${body}</g>`;
  const expression = { ...pose.expression, open: pose.expression.open * eyes };
  const arm = (side: 'near' | 'far') =>
    drawArm(
      lifted(sewing.fit(shoulders[side]), shrug - (person.sleeve.width - 22)),
      fitted(pose[side], sewing),
      side === 'near' ? -1 : 1,
      person.sleeve,
      person.gloves ?? person.face.skin,
      person.strength ?? 0,
    );
  const [near, far, outfit] = [arm('near'), arm('far'), person.clothes(sewing)];
  const front = person.hair.front + (person.extras ?? '');
  const figure = `<g transform="translate(0 ${person.shorter ?? 0}) rotate(${lean} 200 480)">
    <g transform="translate(0 ${-breath})">${head(person.hair.back)}</g>
    <g transform="translate(0 540) scale(1 ${1 + breath / 300}) translate(0 -540)">${drawNeck(person, head(`<path d="${headOutline(person.face)}"/>`))}${outfit.body}</g>
    <g transform="translate(0 ${-breath})">${far.under}${near.under}${outfit.collar}
      ${head(drawFace(person.face, expression, person.facing === 'right' ? 1 : -1) + shadowOn(headOutline(person.face), front) + front)}
      ${person.over?.(onHead(tilt)) ?? ''}${pose.prop ?? ''}${far.over}${near.over}</g></g>`;
  return person.facing === 'right' ? figure : `<g transform="translate(${size.width} 0) scale(-1 1)">${figure}</g>`;
}
