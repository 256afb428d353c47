import sharp, { type Sharp } from 'sharp';

/** A picture as plain pixels: red, green, blue and opacity. */
export interface Pixels {
  width: number;
  height: number;
  data: Buffer;
}

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** Free pixels between pictures, so that none shows the edge of its neighbour when it is scaled. */
const gap = 2;

export async function plain(picture: Sharp): Promise<Pixels> {
  const { data, info } = await picture.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  return { width: info.width, height: info.height, data };
}

const toSharp = ({ width, height, data }: Pixels): Sharp => sharp(data, { raw: { width, height, channels: 4 } });

const empty = (width: number, height: number): Pixels => ({ width, height, data: Buffer.alloc(width * height * 4) });

/** Copies a part of one picture to a place in another. */
function copy(from: Pixels, { x, y, w, h }: Box, to: Pixels, left: number, top: number): void {
  for (let row = 0; row < h; row += 1) {
    const start = ((y + row) * from.width + x) * 4;
    from.data.copy(to.data, ((top + row) * to.width + left) * 4, start, start + w * 4);
  }
}

/** The smallest box that holds everything visible in all pictures, so that all frames keep one stand. */
function commonBox(pictures: readonly Pixels[]): Box {
  let [left, top, right, bottom] = [Infinity, Infinity, 0, 0];
  for (const { width, height, data } of pictures) {
    for (let y = 0; y < height; y += 1) {
      for (let x = 0; x < width; x += 1) {
        if (data[(y * width + x) * 4 + 3]! < 3) continue;
        if (x < left) left = x;
        if (x > right) right = x;
        if (y < top) top = y;
        if (y > bottom) bottom = y;
      }
    }
  }
  return left > right ? { x: 0, y: 0, w: 1, h: 1 } : { x: left, y: top, w: right - left + 1, h: bottom - top + 1 };
}

/** Puts the pictures of an animation into one sheet. Steps that show the same picture share its place, so a long calm loop costs nothing. */
export function sheetOf(pictures: readonly Pixels[], order: readonly number[], density = 1): { picture: Sharp; table: string } {
  const box = commonBox(pictures);
  const columns = Math.ceil(Math.sqrt((pictures.length * box.h) / box.w));
  const places = pictures.map((_, at) => ({ x: (at % columns) * (box.w + gap), y: Math.floor(at / columns) * (box.h + gap) }));
  const size = { w: columns * (box.w + gap), h: Math.ceil(pictures.length / columns) * (box.h + gap) };
  const sheet = empty(size.w, size.h);
  for (const [at, { x, y }] of places.entries()) copy(pictures[at]!, box, sheet, x, y);
  const { width: w, height: h } = pictures.at(-1)!;
  const frame = (picture: number) => ({
    frame: { ...places[picture]!, w: box.w, h: box.h },
    rotated: false,
    trimmed: true,
    spriteSourceSize: box,
    sourceSize: { w, h },
  });
  // Names with a leading zero stay in the order in which they are written.
  const frames = Object.fromEntries(order.map((picture, step) => [`0${String(step + 1).padStart(3, '0')}`, frame(picture)]));
  return { picture: toSharp(sheet), table: JSON.stringify({ frames, meta: { size, scale: String(density) } }) };
}

/** A standing figure that takes a breath: what lies above the chest rises, and the body below is drawn out to reach it. */
export async function risen(figure: Pixels, up: number, chest: number): Promise<Pixels> {
  const { width, height } = figure;
  const below = toSharp(figure).extract({ left: 0, top: chest, width, height: height - chest });
  const body = await plain(below.resize(width, height - chest + up, { fit: 'fill' }));
  const breathing = empty(width, height);
  copy(figure, { x: 0, y: up, w: width, h: chest - up }, breathing, 0, 0);
  copy(body, { x: 0, y: 0, w: width, h: body.height }, breathing, 0, chest - up);
  return breathing;
}
