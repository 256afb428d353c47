import { type Placed, screen } from './film';

/** A drawing as pixels whose colours are already weakened by their opacity. */
export interface Sheet {
  width: number;
  height: number;
  /** Pixels a unit of the drawing. */
  density: number;
  data: Uint8Array;
}

/** How much of a cel's colour is added, how much its opacity takes away, and how much its colour leaves. */
const paints = { cover: [1, 1, 0], shine: [1, 0, 0], shade: [0, 1, 1] } as const;

/**
 * Lays a sheet on a picture, softly between the pixels, so that slow movements don't tremble.
 * Films spend most of their making here: the loop does without anything that creates objects.
 */
export function lay(picture: Uint8ClampedArray, density: number, sheet: Sheet, place: Placed): void {
  const { x, y, scale = 1, turn = 0, opacity = 1, paint = 'cover' } = place;
  const { data, width, height } = sheet;
  const [adds, takes, leaves] = paints[paint];
  const size = (scale * density) / sheet.density;
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  const [across, along] = [cos / size, sin / size];
  const [middleX, middleY] = [x * density - 0.5, y * density - 0.5];
  const reachX = ((Math.abs(cos) * width + Math.abs(sin) * height) * size) / 2 + 1;
  const reachY = ((Math.abs(sin) * width + Math.abs(cos) * height) * size) / 2 + 1;
  const pictureWidth = Math.round(screen.width * density);
  const left = Math.max(0, Math.ceil(middleX - reachX));
  const right = Math.min(pictureWidth - 1, Math.floor(middleX + reachX));
  const top = Math.max(0, Math.ceil(middleY - reachY));
  const foot = Math.min(Math.round(screen.height * density) - 1, Math.floor(middleY + reachY));
  const row = width * 4;

  for (let pixelY = top; pixelY <= foot; pixelY += 1) {
    let fromX = (left - middleX) * across + (pixelY - middleY) * along + width / 2 - 0.5;
    let fromY = (pixelY - middleY) * across - (left - middleX) * along + height / 2 - 0.5;
    let at = (pixelY * pictureWidth + left) * 4;
    for (let pixelX = left; pixelX <= right; pixelX += 1, fromX += across, fromY -= along, at += 4) {
      if (fromX < -0.5 || fromY < -0.5 || fromX > width - 0.5 || fromY > height - 0.5) continue;
      const column = fromX < 0 ? 0 : fromX >= width - 1 ? width - 2 : fromX | 0;
      const line = fromY < 0 ? 0 : fromY >= height - 1 ? height - 2 : fromY | 0;
      const from = line * row + column * 4;
      const below = from + row;
      if ((data[from + 3]! | data[from + 7]! | data[below + 3]! | data[below + 7]!) === 0) continue;
      const shareX = fromX < 0 ? 0 : Math.min(1, fromX - column);
      const shareY = fromY < 0 ? 0 : Math.min(1, fromY - line);
      const southEast = shareX * shareY * opacity;
      const northEast = shareX * opacity - southEast;
      const southWest = shareY * opacity - southEast;
      const northWest = opacity - shareX * opacity - southWest;
      const solid = data[from + 3]! * northWest + data[from + 7]! * northEast + data[below + 3]! * southWest + data[below + 7]! * southEast;
      const kept = 1 - (solid * takes) / 255;
      const red = data[from]! * northWest + data[from + 4]! * northEast + data[below]! * southWest + data[below + 4]! * southEast;
      const green = data[from + 1]! * northWest + data[from + 5]! * northEast + data[below + 1]! * southWest + data[below + 5]! * southEast;
      const blue = data[from + 2]! * northWest + data[from + 6]! * northEast + data[below + 2]! * southWest + data[below + 6]! * southEast;
      picture[at] = picture[at]! * (kept + (red * leaves) / 255) + red * adds;
      picture[at + 1] = picture[at + 1]! * (kept + (green * leaves) / 255) + green * adds;
      picture[at + 2] = picture[at + 2]! * (kept + (blue * leaves) / 255) + blue * adds;
    }
  }
}
