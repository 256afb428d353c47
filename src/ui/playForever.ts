import { Picture, type PictureOptions } from '../engine/Picture';

/** A picture that moves for as long as it is there. */
export const playForever = (strip: string, rate: number, look: PictureOptions): Picture =>
  new Picture(strip, look).play(strip, { rate, loop: true });
