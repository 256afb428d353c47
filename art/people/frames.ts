import type { Picture } from '../kit/svg';
import { dogSize, drawDog } from './dog';
import { filters } from './paint';
import { type Character, drawPerson, type Moment, type Person, type Pose, size } from './puppet';

/** The six pictures of every pose: four heights of the breath, then the blink with half and quite closed eyes. */
const moments: readonly Moment[] = [
  ...[0, 0.7, 1.3, 2].map((breath) => ({ breath, eyes: 1 })),
  { breath: 0, eyes: 0.45 },
  { breath: 0, eyes: 0 },
];

/**
 * The order in which the pictures are shown, twelve a second. Six pictures in a row would pant and blink every half a second,
 * so each one is shown several times: one calm breath and one blink in four seconds, at no cost in the sheet.
 */
export const calmLoop: readonly number[] = (() => {
  const breath = Array.from({ length: 43 }, (_, step) => Math.round(1.5 - 1.5 * Math.cos((step / 43) * 2 * Math.PI)));
  return [0, 0, 4, 5, 4, ...breath];
})();

/** The pictures of a pose: six of 400 x 540 on one stand. */
export function poseFrames({ person, poses }: Character, pose: number): Picture[] {
  const wanted = poses[pose];
  if (!wanted) throw new Error(`No pose ${pose}`);
  return moments.map((moment) => ({ ...size, body: filters + drawPerson(person, wanted, moment) }));
}

/** A figure that stands still. */
export const still = (person: Person, pose: Pose): Picture => ({ ...size, body: filters + drawPerson(person, pose, moments[0]!) });

/** One wag of the dog's tail in eight pictures; shown one after the other it takes two thirds of a second. */
export const wagLoop: readonly number[] = [0, 1, 2, 3, 4, 5, 6, 7];
export const dogFrames = (): Picture[] => wagLoop.map((step) => ({ ...dogSize, body: filters + drawDog(step / wagLoop.length) }));
