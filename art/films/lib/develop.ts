import { type Canvas, createCanvas, ImageData, type SKRSContext2D } from '@napi-rs/canvas';
import { channels } from '../../kit/colour';
import { type Drawn, drawFrames } from '../../kit/frames';
import { unmultiplied } from '../../scenes/lib/pixels';
import { type Cel, type Frame, type Placed, screen } from './film';

/** A cel as pixels, so many a unit of its drawing. */
interface Sheet {
  pixels: Canvas;
  density: number;
}

/** The pixels of a cel in its light. */
function inItsLight({ width, height, pixels }: Drawn, { light }: Cel): Canvas {
  const data = unmultiplied(pixels);
  for (const [channel, value] of light ? channels(light).entries() : []) {
    for (let at = channel; at < data.length; at += 4) data[at] = (data[at]! * value) / 128;
  }
  const canvas = createCanvas(width, height);
  canvas.getContext('2d').putImageData(new ImageData(data, width, height), 0, 0);
  return canvas;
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
    for (const [at, cel] of [...cels].entries()) sheets.set(cel, { pixels: inItsLight(drawings[at]!, cel), density: finest });
  }
  return sheets;
}

const paints = { cover: 'source-over', shine: 'lighter', shade: 'multiply' } as const;

/** Makes the pictures of a film, at so many pixels a unit. */
export function* develop(frames: readonly Frame[], density: number): Generator<Uint8ClampedArray> {
  const sheets = sheetsOf(frames, density);
  const paper = (): SKRSContext2D => createCanvas(Math.round(screen.width * density), Math.round(screen.height * density)).getContext('2d');
  const [picture, nextPicture] = [paper(), paper()];

  const lay = (on: SKRSContext2D, sheet: Sheet, { x, y, scale = 1, turn = 0, opacity = 1, paint = 'cover' }: Omit<Placed, 'cel'>) => {
    const size = (scale * density) / sheet.density;
    on.setTransform(size, 0, 0, size, x * density, y * density);
    on.rotate((turn * Math.PI) / 180);
    on.globalAlpha = opacity;
    on.globalCompositeOperation = paints[paint];
    on.drawImage(sheet.pixels, -sheet.pixels.width / 2, -sheet.pixels.height / 2);
  };
  const compose = (on: SKRSContext2D, cels: readonly Placed[]) => {
    on.reset();
    on.fillRect(0, 0, on.canvas.width, on.canvas.height);
    for (const place of cels) if ((place.opacity ?? 1) > 0) lay(on, sheets.get(place.cel)!, place);
  };

  for (const { cels, next } of frames) {
    compose(picture, cels);
    if (next) {
      compose(nextPicture, next.cels);
      lay(picture, { pixels: nextPicture.canvas, density }, { x: screen.width / 2, y: screen.height / 2, opacity: next.share });
    }
    yield picture.getImageData(0, 0, picture.canvas.width, picture.canvas.height).data;
  }
}
