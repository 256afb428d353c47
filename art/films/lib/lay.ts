import type { Placed } from './film';

/** A drawing as pixels, one number each, whose colours are already weakened by their opacity. */
export interface Sheet {
  width: number;
  height: number;
  /** Pixels a unit of the drawing. */
  density: number;
  data: Int32Array;
}

/*
 * Films spend most of their making here, so a pixel is reckoned in two pairs of channels: red and blue, green and opacity.
 * Between the two of a pair there is room to multiply both at once. Shares are counted in 256ths.
 */
const pair = 0xff00ff;
const half = 0x800080;
const share = (value: number) => value + ((value + 127) >> 8); // 255 is the whole
const weakened = (channels: number, by: number) => ((Math.imul(channels, by) + half) >>> 8) & pair;

/** Light on light; what grows brighter than white stays white. */
function added(one: number, other: number): number {
  const sum = one + other;
  const over = sum & 0x1000100;
  return (sum | (over - (over >>> 8))) & pair;
}

/** What each channel keeps under the same channel of a shade. */
const shaded = (channels: number, shade: number, kept: number) =>
  weakened(channels & 255, kept + share(shade & 255)) | (weakened(channels >>> 16, kept + share(shade >>> 16)) << 16);

/** Lays a sheet on a picture, softly between the pixels, so that slow movements don't tremble. */
export function lay(picture: Sheet, sheet: Sheet, { x, y, scale = 1, turn = 0, opacity = 1, paint = 'cover' }: Omit<Placed, 'cel'>): void {
  const { density } = picture;
  const { data, width, height } = sheet;
  const size = (scale * density) / sheet.density;
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  const [middleX, middleY] = [x * density - 0.5, y * density - 0.5];
  const reachX = ((Math.abs(cos) * width + Math.abs(sin) * height) * size) / 2 + 1;
  const reachY = ((Math.abs(sin) * width + Math.abs(cos) * height) * size) / 2 + 1;
  const left = Math.max(0, Math.ceil(middleX - reachX));
  const right = Math.min(picture.width - 1, Math.floor(middleX + reachX));
  const top = Math.max(0, Math.ceil(middleY - reachY));
  const foot = Math.min(picture.height - 1, Math.floor(middleY + reachY));
  const strength = Math.round(opacity * 256);

  // Places on the sheet are counted in 65536ths of a pixel.
  const fixed = (value: number) => Math.round(value * 65536) | 0;
  const [across, along, edge] = [fixed(cos / size), fixed(sin / size), fixed(0.5)];
  const [lastX, lastY] = [fixed(width - 1) - 1, fixed(height - 1) - 1];
  for (let pixelY = top; pixelY <= foot; pixelY += 1) {
    let fromX = fixed(((left - middleX) * cos + (pixelY - middleY) * sin) / size + width / 2 - 0.5);
    let fromY = fixed(((pixelY - middleY) * cos - (left - middleX) * sin) / size + height / 2 - 0.5);
    const end = pixelY * picture.width + right;
    for (let at = end - right + left; at <= end; at += 1, fromX = (fromX + across) | 0, fromY = (fromY - along) | 0) {
      if (fromX < -edge || fromY < -edge || fromX > lastX + edge || fromY > lastY + edge) continue;
      const column = Math.min(lastX, Math.max(0, fromX));
      const line = Math.min(lastY, Math.max(0, fromY));
      const from = Math.imul(line >> 16, width) + (column >> 16);
      const northWest = data[from]!;
      const northEast = data[from + 1]!;
      const southWest = data[from + width]!;
      const southEast = data[from + width + 1]!;
      if ((northWest | northEast | southWest | southEast) === 0) continue;
      const east = Math.imul((column >> 8) & 255, strength);
      const south = (line >> 8) & 255;
      const ofSouthEast = Math.imul(east, south) >> 16;
      const ofSouthWest = (Math.imul(south, strength) >> 8) - ofSouthEast;
      const ofNorthEast = (east >> 8) - ofSouthEast;
      const ofNorthWest = strength - ofNorthEast - ofSouthWest - ofSouthEast;
      const redBlue =
        ((Math.imul(northWest & pair, ofNorthWest) +
          Math.imul(northEast & pair, ofNorthEast) +
          Math.imul(southWest & pair, ofSouthWest) +
          Math.imul(southEast & pair, ofSouthEast) +
          half) >>>
          8) &
        pair;
      const greenSolid =
        ((Math.imul((northWest >>> 8) & pair, ofNorthWest) +
          Math.imul((northEast >>> 8) & pair, ofNorthEast) +
          Math.imul((southWest >>> 8) & pair, ofSouthWest) +
          Math.imul((southEast >>> 8) & pair, ofSouthEast) +
          half) >>>
          8) &
        pair;
      const kept = paint === 'shine' ? 256 : 256 - share(greenSolid >>> 16);
      if (kept === 0 && paint === 'cover') {
        picture.data[at] = redBlue | (greenSolid << 8);
        continue;
      }
      const below = picture.data[at]!;
      picture.data[at] =
        paint === 'shade'
          ? shaded(below & pair, redBlue, kept) | (shaded((below >>> 8) & pair, greenSolid, kept) << 8)
          : added(weakened(below & pair, kept), redBlue) | (added(weakened((below >>> 8) & pair, kept), greenSolid) << 8);
    }
  }
}
