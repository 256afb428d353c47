interface Point {
  x: number;
  y: number;
}

/** Enough for a smooth curve, and few enough for the graphics card to draw it along with all the rest. */
const samples = 60;
/** The pace of the trail, in sixtieths of a second. */
const samplesPerFrame = 2;
const life = 15;
const frame = 1000 / 60;

/** Milliseconds until the trail reaches its target, and until it is gone. */
export const trailArrives = 37 * frame;
export const trailEnds = 45 * frame;

/** A curve that swings out to both sides on its way; `middle` is the middle of the screen. */
export function trailCurve(start: Point, end: Point, middle: number): Point[] {
  const swing = end.x < middle ? -100 : 100;
  const halfway = { x: (start.x + end.x) / 2, y: (start.y + end.y) / 2 };
  const bends = [
    { x: halfway.x + swing, y: halfway.y + 100 },
    { x: halfway.x - swing, y: halfway.y - 100 },
  ] as const;
  const along = (t: number, axis: 'x' | 'y') =>
    (1 - t) ** 3 * start[axis] + 3 * (1 - t) ** 2 * t * bends[0][axis] + 3 * (1 - t) * t ** 2 * bends[1][axis] + t ** 3 * end[axis];
  return Array.from({ length: samples }, (_, k) => {
    const t = (k + 1) / samples;
    return { x: along(t, 'x'), y: along(t, 'y') };
  });
}

/** The part of the curve that glows so many milliseconds after the start. */
export function glowingPart(curve: readonly Point[], time: number): Point[] {
  const head = (time / frame) * samplesPerFrame;
  return curve.slice(Math.max(0, Math.floor(head - life * samplesPerFrame)), Math.floor(head));
}

/** The outline of a band along the points that is `width` wide in its middle and thin at both ends. */
export function ribbon(points: readonly Point[], width: number): Point[] {
  const last = points.length - 1;
  const edge = (side: number) =>
    points.map((point, n) => {
      const from = points[Math.max(0, n - 1)];
      const to = points[Math.min(last, n + 1)];
      const length = Math.hypot(to.x - from.x, to.y - from.y) || 1;
      const reach = (side * width * Math.min(n, last - n)) / last;
      return { x: point.x - ((to.y - from.y) / length) * reach, y: point.y + ((to.x - from.x) / length) * reach };
    });
  return [...edge(1), ...edge(-1).reverse()];
}
