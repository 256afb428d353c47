import type { Picture } from '../kit/svg';

/** A film without sound. */
export interface Film {
  /** Both even. */
  width: number;
  height: number;
  seconds: number;
  /** Pictures a second. */
  rate: number;
  /** The picture at a moment, in seconds. */
  draw(moment: number): Picture['body'];
}

/** The films of the story by the key under which the game loads them. */
export const films: Record<string, Film | undefined> = {};
