import { type Area, type Point, pen } from './brush';

/** Where a room seen from its open side grows smaller: corridors, closets, boxes. */
export interface Depth {
  /** A point given in pixels of the front, moved so far (0 to 1) towards the back. */
  at(x: number, y: number, far: number): Point;
  /** The path through such points. */
  path(...corners: readonly (readonly [x: number, y: number, far: number])[]): string;
  /** How large things are at that distance. */
  scale(far: number): number;
}

export function depth(front: Area, back: Area): Depth {
  const smallest = back.width / front.width;
  const [vanishX, vanishY] = [(back.x - front.x * smallest) / (1 - smallest), (back.y - front.y * smallest) / (1 - smallest)];
  const scale = (far: number) => 1 / (1 + far * (1 / smallest - 1));
  const at = (x: number, y: number, far: number): Point => [vanishX + (x - vanishX) * scale(far), vanishY + (y - vanishY) * scale(far)];
  return {
    at,
    scale,
    path: (...corners) =>
      `M${corners
        .map((corner) => {
          const [x, y] = at(...corner);
          return pen`${x} ${y}`;
        })
        .join('L')}Z`,
  };
}
