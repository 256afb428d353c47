import { rasterBeside } from '../../kit/render';
import { type Cel, type Frame, type Placed, screen } from './film';
import { lay, type Sheet } from './lay';

/** What is shown larger than this is drawn at this size and enlarged: it looks as soft as the film, and takes far less time. */
const finestScale = 1.2;

/** The cels of a film as pixels; several are drawn at the same time. */
async function sheetsOf(frames: readonly Frame[], density: number): Promise<Map<Cel, Sheet>> {
  const sizes = new Map<Cel, number>();
  for (const { cel, scale = 1 } of frames.flatMap(({ cels, next }) => [...cels, ...(next?.cels ?? [])])) {
    sizes.set(cel, Math.max(scale, sizes.get(cel) ?? 0));
  }
  const draw = async ([cel, size]: [Cel, number]): Promise<[Cel, Sheet]> => {
    const finest = Math.min(size, finestScale) * density;
    const { width, height, pixels } = await rasterBeside(cel, finest);
    return [cel, { width, height, density: finest, data: pixels }];
  };
  return new Map(await Promise.all([...sizes].map(draw)));
}

/** Makes the pictures of a film, at so many pixels a unit. */
export async function develop(frames: readonly Frame[], density: number): Promise<Generator<Uint8ClampedArray>> {
  return composed(frames, density, await sheetsOf(frames, density));
}

function* composed(frames: readonly Frame[], density: number, sheets: Map<Cel, Sheet>): Generator<Uint8ClampedArray> {
  const compose = (cels: readonly Placed[]) => {
    const picture = new Uint8ClampedArray(Math.round(screen.width * density) * Math.round(screen.height * density) * 4);
    for (const place of cels) if ((place.opacity ?? 1) > 0) lay(picture, density, sheets.get(place.cel)!, place);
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
