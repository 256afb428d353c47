import { frozen } from '../../kit/render';
import { id } from '../../kit/svg';
import { type Area, box, fill } from '../../scenes/lib/brush';

/** A painting of its own size, to be shown whole or in part inside other pictures. */
export interface Painting {
  width: number;
  height: number;
  draw: () => string;
}

/** One of several paintings that are drawn in the same way: pixels are kept by the name of the drawing, so each gets one of its own. */
export function paintingNamed(name: string, { width, height }: { width: number; height: number }, draw: () => string): Painting {
  const named = { [name]: () => draw() };
  return { width, height, draw: named[name]! };
}

/** Draws something that fills the given area. */
export type View = (area: Area) => string;

const ready = new Map<string, string>();

/** The most pixels that a picture has for each unit. */
const finest = 1.5;

/** Paintings become pixels once for each size in which they are needed; sizes double from one to the next. */
function pixelsOf({ width, height, draw }: Painting, scale: number): string {
  const density = finest * 2 ** Math.max(-3, Math.min(0, Math.ceil(Math.log2(scale))));
  const key = `${draw.name} ${density}`;
  const image = ready.get(key) ?? frozen({ width, height, body: draw() }, density);
  ready.set(key, image);
  return image;
}

/** Shows a painting: the part of a given width around a point, or as much as fits. */
export const shown =
  (painting: Painting, part: { x: number; y: number; width: number } = { x: painting.width / 2, y: painting.height / 2, width: 0 }): View =>
  ({ x, y, width, height }) => {
    const scale = part.width ? width / part.width : Math.max(width / painting.width, height / painting.height);
    const key = id('view');
    const place = `translate(${x + width / 2} ${y + height / 2}) scale(${scale}) translate(${-part.x} ${-part.y})`;
    // A pattern, because the renderer loses clipped images that reach far outside.
    return (
      `<pattern id="${key}" patternUnits="userSpaceOnUse" width="${painting.width}" height="${painting.height}" patternTransform="${place}">${pixelsOf(painting, scale)}</pattern>` +
      fill(box({ x, y, width, height }), `url(#${key})`)
    );
  };
