import sharp from 'sharp';
import { raster } from '../../kit/render';
import type { Area } from './brush';
import { shadingDefs } from './shading';

/** A drawn picture: red, green, blue and opacity of every pixel. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint8ClampedArray;
}

/** Draws the part of a drawing that lies in the area, at so many pixels a unit. */
export function draw(body: string, { x, y, width, height }: Area, density = 1): Pixels {
  const image = raster({ width, height, body: `${shadingDefs}<g transform="translate(${-x} ${-y})">${body}</g>` }, density);
  return { width: image.width, height: image.height, data: unmultiplied(image.pixels) };
}

/** The renderer gives colours already weakened by their opacity; painting on them needs the full colours. */
export function unmultiplied(source: Uint8Array): Uint8ClampedArray {
  const data = new Uint8ClampedArray(source.buffer, source.byteOffset, source.length);
  for (let at = 0; at < data.length; at += 4) {
    const opacity = data[at + 3]!;
    if (opacity === 0 || opacity === 255) continue;
    for (let channel = 0; channel < 3; channel += 1) data[at + channel] = (data[at + channel]! * 255) / opacity;
  }
  return data;
}

/** The smallest area, in pixels, that holds everything more opaque than the limit. */
export function bounds({ width, height, data }: Pixels, limit = 24): Area | undefined {
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) {
      if (data[(y * width + x) * 4 + 3]! <= limit) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y);
    }
  }
  return right < 0 ? undefined : { x: left, y: top, width: right - left + 1, height: bottom - top + 1 };
}

/** Cuts out an area, given in pixels; where it reaches beyond the picture it is empty. */
export function cut({ width, height, data }: Pixels, area: Area): Pixels {
  const piece = new Uint8ClampedArray(area.width * area.height * 4);
  const [left, right] = [Math.max(0, area.x), Math.min(width, area.x + area.width)];
  for (let y = Math.max(0, area.y); y < Math.min(height, area.y + area.height) && left < right; y += 1) {
    piece.set(data.subarray((y * width + left) * 4, (y * width + right) * 4), ((y - area.y) * area.width + left - area.x) * 4);
  }
  return { width: area.width, height: area.height, data: piece };
}

export const picture = ({ width, height, data }: Pixels) => sharp(Buffer.from(data.buffer), { raw: { width, height, channels: 4 } });
