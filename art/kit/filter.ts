import { extentOf } from './render';
import { id } from './svg';

/**
 * Sends a drawing through a filter whose region ends `reach` beyond it. The renderer works on all of the region, so it
 * must not be much larger than what is seen. Lines reach beyond a drawing's extent, too.
 */
export function filtered(body: string, steps: string, reach: number): string {
  const extent = extentOf({ width: 1, height: 1, body });
  if (!extent) return body;
  const [key, room] = [id('filter'), reach + 12];
  const [x, y, width, height] = [extent.x - room, extent.y - room, extent.width + 2 * room, extent.height + 2 * room].map(Math.round);
  return (
    `<filter id="${key}" filterUnits="userSpaceOnUse" x="${x}" y="${y}" width="${width}" height="${height}" color-interpolation-filters="sRGB">` +
    `${steps}</filter><g filter="url(#${key})">${body}</g>`
  );
}
