import type { Picture } from '../kit/svg';
import { clipped } from '../kit/svg';
import { box } from './shapes';

/** An animation as frames of one size; time runs from 0 to 1 over the strip. */
export interface Strip {
  width: number;
  height: number;
  frames: number;
  /** A loop's last frame leads back to its first; any other strip ends with the moment 1. */
  loop?: boolean;
  draw: (time: number) => string;
}

/** Free pixels between frames, so that no frame shows the edge of its neighbour when it is scaled. */
const gap = 2;

/** All frames in one sheet, and the table that says where each of them lies. */
export function sheetOf(name: string, { width, height, frames, loop = false, draw }: Strip): { picture: Picture; table: object } {
  const columns = Math.ceil(Math.sqrt((frames * height) / width));
  const rows = Math.ceil(frames / columns);
  const size = { w: columns * (width + gap), h: rows * (height + gap) };
  const places = Array.from({ length: frames }, (_, at) => ({
    x: (at % columns) * (width + gap),
    y: Math.floor(at / columns) * (height + gap),
    time: at / (loop ? frames : frames - 1),
    name: `${name}_${String(at).padStart(2, '0')}`,
  }));
  const frameOf = ({ x, y }: { x: number; y: number }) => ({
    frame: { x, y, w: width, h: height },
    rotated: false,
    trimmed: false,
    spriteSourceSize: { x: 0, y: 0, w: width, h: height },
    sourceSize: { w: width, h: height },
  });
  return {
    picture: {
      width: size.w,
      height: size.h,
      body: places
        .map(({ x, y, time }) => `<g transform="translate(${x} ${y})">${clipped(box(0, 0, width, height), draw(time))}</g>`)
        .join(''),
    },
    table: {
      frames: Object.fromEntries(places.map((place) => [place.name, frameOf(place)])),
      meta: { image: `${name}.png`, format: 'RGBA8888', size, scale: '1' },
    },
  };
}
