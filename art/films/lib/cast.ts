import { senatorsHat } from '../../people/cast/senator';
import { type DogFace, dogFaces, dogSize, drawDog } from '../../people/dog';
import { filters } from '../../people/paint';
import { drawPerson, type Person, type Pose, size } from '../../people/puppet';
import { neutral } from '../../scenes/lib/light';
import { silhouette } from './cels';
import { type Cel, rate } from './film';

/** Draws somebody in any pose; every pose is drawn once. */
export function actor(person: Person, light = neutral): (pose: Pose, eyes?: number) => Cel {
  const cels = new Map<string, Cel>();
  return (pose, eyes = 1) => {
    const key = JSON.stringify([pose, eyes]);
    if (!cels.has(key)) cels.set(key, { ...size, light, body: filters + drawPerson(person, pose, { breath: 0, eyes }) });
    return cels.get(key)!;
  };
}

/** How far eyes are open that blink at the given moments. */
export function blinking(time: number, ...moments: readonly number[]): number {
  const since = time - (moments.findLast((at) => at <= time) ?? -1);
  return [0.45, 0, 0.45][Math.floor(since * rate + 1e-6)] ?? 1;
}

/** A pose whose mouth speaks: it opens and closes about as fast as words come. */
export function speaking(pose: Pose, time: number): Pose {
  const { expression } = pose;
  const open = [0, 12, 6, 12, 0, 6, 12, 0, 6][Math.floor(time * 6) % 9]!;
  return { ...pose, expression: { ...expression, mouth: { ...expression.mouth, open, teeth: open > 4 ? 'upper' : 'none' } } };
}

/** The outline of somebody whom nobody should recognise. */
export const shadowOf = (person: Person, pose: Pose, colour: string): Cel => ({
  ...size,
  body: filters + silhouette(colour, drawPerson(person, pose, { breath: 0, eyes: 1 })),
});

/** Reraza looks to the left; the swing of her tail runs from 0 to 1. */
export const reraza = (light: string, face: DogFace = dogFaces.happy, swing = 0.2): Cel => ({
  ...dogSize,
  light,
  body: filters + drawDog(swing, face),
});

/** Father's hat without Father. */
export const lonelyHat = (light: string): Cel => ({
  width: 260,
  height: 180,
  light,
  body: `${filters}<g transform="translate(128 160)">${senatorsHat}</g>`,
});
