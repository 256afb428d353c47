import { type DogFace, drawDogBust } from '../../people/dog';
import { filters } from '../../people/paint';

/** The picture of the dog who looks over the word bar. */
export const dogBar = { width: 124, height: 96 } as const;

/** Smaller than in her shop by so much, and the middle of the whole dog lies so far below that of this picture: the game dresses both alike. */
const scale = 0.385;
const lower = 33;

export const dogAtBar = (face: DogFace, lift = 0): string =>
  `${filters}<g transform="translate(${dogBar.width / 2} ${dogBar.height / 2 + lower}) scale(${scale}) translate(-213 -220)">${drawDogBust(face, lift)}</g>`;
