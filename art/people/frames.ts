import type { Picture } from '../kit/svg';
import { dogSize, drawDog } from './dog';
import { filters } from './paint';
import { type Character, drawPerson, type Moment, type Person, type Pose, size } from './puppet';

const awake: Moment = { breath: 0, eyes: 1 };

/**
 * The order in which the pictures are shown, twelve a second: one calm breath and one blink in four seconds.
 * 0 to 2 are the eyes as they close, 3 to 5 the heights of the breath.
 */
const calmLoop: readonly number[] = (() => {
  const breath = Array.from({ length: 43 }, (_, step) => Math.round(1.5 - 1.5 * Math.cos((step / 43) * 2 * Math.PI)));
  return [0, 0, 1, 2, 1, ...breath.map((height) => (height ? height + 2 : 0))];
})();

/** Drawn finer than the screen's units, because faces are what a player looks at longest. */
const density = 1.5;

/** A pose that breathes and blinks. Only the eyes are drawn anew; for a breath, the finished figure is drawn out. */
export function poseFrames({ person, poses }: Character, pose: number) {
  const wanted = poses[pose];
  if (!wanted) throw new Error(`No pose ${pose}`);
  const pictures = [1, 0.45, 0].map((eyes) => ({ ...size, body: filters + drawPerson(person, wanted, { breath: 0, eyes }) }));
  return {
    pictures,
    order: calmLoop,
    density,
    breath: { chest: 234 + (person.shorter ?? 0), heights: [1, 2, 3].map((up) => up / density) },
  };
}

/** A figure that stands still. */
export const still = (person: Person, pose: Pose): Picture => ({ ...size, body: filters + drawPerson(person, pose, awake) });

/** One wag of the dog's tail, which passes the same places on its way back; it takes two thirds of a second. */
const wag = [0, 0.125, 0.25, 0.625, 0.75];
export const wagLoop: readonly number[] = [0, 1, 2, 1, 0, 3, 4, 3];
export const dogFrames = (): Picture[] => wag.map((swing) => ({ ...dogSize, body: filters + drawDog(swing) }));
