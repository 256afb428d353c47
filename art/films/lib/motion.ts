import { type Placed, screen } from './film';

/** Starts and ends gently. */
const eased = (share: number) => {
  const inside = Math.min(1, Math.max(0, share));
  return inside * inside * (3 - 2 * inside);
};

/** A value that goes gently from one moment to the next; before the first and after the last it rests. */
export function course(...moments: readonly (readonly [time: number, value: number])[]): (time: number) => number {
  return (time) => {
    const next = moments.findIndex(([at]) => at > time);
    if (next <= 0) return moments.at(next)![1];
    const [[start, from], [end, to]] = [moments[next - 1]!, moments[next]!];
    return from + (to - from) * eased((time - start) / (end - start));
  };
}

/** A value that swings around zero. */
export const swing = (time: number, period: number, reach = 1, start = 0) => Math.sin((time / period + start) * Math.PI * 2) * reach;

/** How much of a period has passed, from 0 to 1; then it begins anew. */
export const again = (time: number, period: number) => (((time / period) % 1) + 1) % 1;

/** Where the camera looks, and how near it goes. */
export interface Camera {
  x: number;
  y: number;
  zoom: number;
}

/** What lies at one distance: 1 moves with the camera, 0 is as far away as the stars, above 1 passes close to the lens. */
export interface Plane {
  near: number;
  cels: readonly Placed[];
}

/** Planes behind each other as a camera sees them that moves through them. */
export function seen({ x, y, zoom }: Camera, planes: readonly Plane[]): Placed[] {
  const [middleX, middleY] = [screen.width / 2, screen.height / 2];
  return planes.flatMap(({ near, cels }) => {
    const size = 1 + (zoom - 1) * near;
    return cels.map((placed) => ({
      ...placed,
      x: middleX + (placed.x - middleX - (x - middleX) * near) * size,
      y: middleY + (placed.y - middleY - (y - middleY) * near) * size,
      scale: (placed.scale ?? 1) * size,
    }));
  });
}
