import { type DogFace, dogFaces, drawDogHead } from '../../people/dog';
import { filters } from '../../people/paint';
import type { Icon } from './icon';

/** The head of Orvia's dog, used like an icon. */
export const dogHead =
  (face: DogFace = dogFaces.happy, lift = 0): Icon =>
  ({ x, y, size }) =>
    `${filters}<g transform="translate(${x} ${y}) scale(${size / 200}) translate(-104 -100)">${drawDogHead(face, lift)}</g>`;
