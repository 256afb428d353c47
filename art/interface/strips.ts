import { numberedAnew } from '../kit/numberedAnew';
import { clipped, type Picture } from '../kit/svg';
import { box } from './shapes';

/** An animation as frames of one size; time runs from 0 to 1 over the strip. */
export interface Strip {
  width: number;
  height: number;
  frames: number;
  /** A loop's last frame leads back to its first; any other strip ends with the moment 1. */
  loop?: boolean;
  /** How many steps each frame stays: the game plays some animations faster than they need frames. */
  hold?: number;
  /** Pixels for each unit of the screen. */
  density?: number;
  draw: (time: number) => string;
}

/** The density of light, sparks and rain: they fly past, and soft edges need few pixels. */
export const fleeting = 0.7;

/** Animations by the name under which the game loads them. */
export type Strips = Record<string, Strip>;

/** The frames of an animation as pictures. */
export const framesOf = ({ width, height, frames, loop, draw }: Strip): Picture[] =>
  Array.from({ length: frames }, (_, at) => ({ width, height, body: draw(at / (loop ? frames : frames - 1)) }));

/** The frames that differ, and which of them is shown at each step. */
export function stepsOf(strip: Strip): { pictures: Picture[]; order: number[] } {
  const pictures = new Map<string, Picture>();
  const drawings = framesOf(strip).map((frame) => {
    const drawing = numberedAnew(frame.body);
    if (!pictures.has(drawing)) pictures.set(drawing, frame);
    return drawing;
  });
  const places = [...pictures.keys()];
  const order = drawings.flatMap((drawing) => new Array<number>(strip.hold ?? 1).fill(places.indexOf(drawing)));
  return { pictures: [...pictures.values()], order };
}

/** All frames beside one another, to look at them. */
export function sheetOf(strip: Strip): Picture {
  const { width, height, frames } = strip;
  const columns = Math.ceil(Math.sqrt((frames * height) / width));
  const cells = framesOf(strip).map(
    ({ body }, at) =>
      `<g transform="translate(${(at % columns) * width} ${Math.floor(at / columns) * height})">${clipped(box(0, 0, width, height), body)}</g>`,
  );
  return { width: columns * width, height: Math.ceil(frames / columns) * height, body: cells.join('') };
}
