import { channels } from '../../kit/colour';
import { type Drawn, drawFrames } from '../../kit/frames';
import { type Cel, type Frame, type Placed, screen } from './film';
import { lay, type Sheet } from './lay';

/** The pixels of a cel in its light. */
function inItsLight({ pixels }: Drawn, { light }: Cel): Int32Array {
  const data = new Int32Array(pixels.buffer, pixels.byteOffset, pixels.length / 4);
  if (!light) return data;
  const shares = channels(light).map((value) => value / 128);
  const lit = new Uint8ClampedArray(pixels);
  for (const [channel, share] of shares.entries()) {
    for (let at = channel; at < lit.length; at += 4) lit[at] = Math.min(lit[at]! * share, lit[at - channel + 3]!);
  }
  return new Int32Array(lit.buffer);
}

/**
 * The cels of a film as pixels. Figures in one light are mostly poses of one: what they share is drawn once. What the
 * camera comes close to is drawn as large as it is laid out and then enlarged: the film is softer anyway.
 */
function sheetsOf(frames: readonly Frame[], density: number): Map<Cel, Sheet> {
  const groups = new Map<string | Cel, { cels: Set<Cel>; largest: number }>();
  for (const { cel, scale = 1 } of frames.flatMap(({ cels, next }) => [...cels, ...(next?.cels ?? [])])) {
    const group = cel.light ? `${cel.light} ${cel.width}` : cel;
    const { cels, largest } = groups.get(group) ?? { cels: new Set(), largest: 0 };
    groups.set(group, { cels: cels.add(cel), largest: Math.max(largest, scale) });
  }
  const sheets = new Map<Cel, Sheet>();
  for (const { cels, largest } of groups.values()) {
    const finest = Math.min(largest, 1) * density;
    const drawings = drawFrames([...cels], finest);
    for (const [at, cel] of [...cels].entries()) {
      const { width, height } = drawings[at]!;
      sheets.set(cel, { width, height, density: finest, data: inItsLight(drawings[at]!, cel) });
    }
  }
  return sheets;
}

const black = 0xff << 24;

/** Makes the pictures of a film, at so many pixels a unit. */
export function* develop(frames: readonly Frame[], density: number): Generator<Uint8Array> {
  const sheets = sheetsOf(frames, density);
  const [width, height] = [Math.round(screen.width * density), Math.round(screen.height * density)];
  const compose = (cels: readonly Placed[]): Sheet => {
    const picture = { width, height, density, data: new Int32Array(width * height).fill(black) };
    for (const place of cels) if ((place.opacity ?? 1) > 0) lay(picture, sheets.get(place.cel)!, place);
    return picture;
  };
  for (const { cels, next } of frames) {
    const picture = compose(cels);
    if (next) lay(picture, compose(next.cels), { x: screen.width / 2, y: screen.height / 2, opacity: next.share });
    yield new Uint8Array(picture.data.buffer);
  }
}
