import type { Picture } from '../../kit/svg';

/** All films are laid out on a picture of this size. */
export const screen = { x: 0, y: 0, width: 1024, height: 576 } as const;

/** A drawing on a transparent sheet. It becomes pixels once and is then moved about. */
export interface Cel extends Picture {
  /** The colour of the light that falls on it; middle grey changes nothing. */
  light?: string;
}

/** A cel on the picture, at one moment. */
export interface Placed {
  cel: Cel;
  /** Where its middle lies. */
  x: number;
  y: number;
  scale?: number;
  /** Degrees, with the clock. */
  turn?: number;
  opacity?: number;
  /** How it joins what lies below: it covers it, it shines on it or it shades it. */
  paint?: 'cover' | 'shine' | 'shade';
}

/** What one camera sees until the film cuts to the next one. */
export interface Shot {
  seconds: number;
  /** In its last seconds the next shot comes in; that one runs already. After the last shot it grows dark. */
  fade?: number;
  /** The cels from back to front. */
  draw(time: number): readonly Placed[];
}

/** A short film without sound. */
export interface Film {
  shots: readonly Shot[];
  /** After the last shot comes the first one again. */
  loop?: boolean;
  /** How much the encoder may leave out, where it differs from most films: calm and bright ones show it sooner. */
  coarseness?: number;
}

/** Pictures a second: enough for painted things, and half the size of a smooth film. */
export const rate = 12;

/** One picture of a film: what one shot shows, and how much of the next one lies over it. */
export interface Frame {
  cels: readonly Placed[];
  next?: { cels: readonly Placed[]; share: number };
}

function framesOfShot({ seconds, fade = 0, draw }: Shot, next: Shot | undefined): Frame[] {
  return Array.from({ length: Math.round(seconds * rate) }, (_, at) => {
    const time = at / rate;
    const share = fade && (time - seconds + fade) / fade;
    return { cels: draw(time), ...(share > 0 && { next: { cels: next?.draw(time - seconds) ?? [], share } }) };
  });
}

export const framesOf = ({ shots, loop = false }: Film): Frame[] =>
  shots.flatMap((shot, at) => framesOfShot(shot, shots[at + 1] ?? (loop ? shots[0] : undefined)));

/** The picture that stands for the film until it runs: its first one. */
export const stillOf = ({ shots }: Film): Frame => ({ cels: shots[0]!.draw(0) });
