import { raster } from '../../kit/render';
import { type Cel, type Frame, type Placed, screen } from './film';
import { lay, type Sheet } from './lay';

/** What is shown larger than this is drawn at this size and enlarged: it looks as soft as the film, and takes far less time. */
const finestScale = 1.5;

/** Makes the pictures of a film, at so many pixels a unit. */
export function* develop(frames: readonly Frame[], density: number): Generator<Uint8ClampedArray> {
  const sizes = new Map<Cel, number>();
  for (const { cel, scale = 1 } of frames.flatMap(({ cels, next }) => [...cels, ...(next?.cels ?? [])])) {
    sizes.set(cel, Math.max(scale, sizes.get(cel) ?? 0));
  }
  const sheets = new Map<Cel, Sheet>();
  const sheetOf = (cel: Cel): Sheet => {
    if (!sheets.has(cel)) {
      const finest = Math.min(sizes.get(cel)!, finestScale) * density;
      const { width, height, pixels } = raster(cel, finest);
      sheets.set(cel, { width, height, density: finest, data: pixels });
    }
    return sheets.get(cel)!;
  };
  const compose = (cels: readonly Placed[]) => {
    const picture = new Uint8ClampedArray(Math.round(screen.width * density) * Math.round(screen.height * density) * 4);
    for (const place of cels) if ((place.opacity ?? 1) > 0) lay(picture, density, sheetOf(place.cel), place);
    return picture;
  };
  for (const { cels, next } of frames) {
    const picture = compose(cels);
    const coming = next && compose(next.cels);
    if (coming) for (let at = 0; at < picture.length; at += 1) picture[at] = picture[at]! + (coming[at]! - picture[at]!) * next.share;
    for (let at = 3; at < picture.length; at += 4) picture[at] = 255;
    yield picture;
  }
}
