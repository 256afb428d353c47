import sharp, { type Sharp } from 'sharp';

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** Free pixels between pictures, so that none shows the edge of its neighbour when it is scaled. */
const gap = 2;

/** The smallest box that holds everything visible in all pictures, so that all frames keep one stand. */
async function commonBox(pictures: readonly Buffer[]): Promise<{ box: Box; w: number; h: number }> {
  let [left, top, right, bottom, width, height] = [Infinity, Infinity, 0, 0, 0, 0];
  for (const picture of pictures) {
    const { data, info } = await sharp(picture).ensureAlpha().extractChannel(3).raw().toBuffer({ resolveWithObject: true });
    ({ width, height } = info);
    for (let y = 0; y < height; y += 1) {
      for (let x = 0; x < width; x += 1) {
        if (data[y * width + x]! < 3) continue;
        [left, right] = [Math.min(left, x), Math.max(right, x)];
        [top, bottom] = [Math.min(top, y), Math.max(bottom, y)];
      }
    }
  }
  const isEmpty = left > right;
  return { box: isEmpty ? { x: 0, y: 0, w: 1, h: 1 } : { x: left, y: top, w: right - left + 1, h: bottom - top + 1 }, w: width, h: height };
}

/**
 * Puts the pictures of an animation into one sheet. Each order makes a table that lists the steps of one animation;
 * steps that show the same picture share its place, so a long calm loop costs nothing.
 */
export async function sheetOf(
  pictures: readonly Buffer[],
  orders: readonly (readonly number[])[],
  density = 1,
): Promise<{ picture: Sharp; tables: string[] }> {
  const { box, ...sourceSize } = await commonBox(pictures);
  const columns = Math.ceil(Math.sqrt((pictures.length * box.h) / box.w));
  const places = pictures.map((_, at) => ({ x: (at % columns) * (box.w + gap), y: Math.floor(at / columns) * (box.h + gap) }));
  const size = { w: columns * (box.w + gap), h: Math.ceil(pictures.length / columns) * (box.h + gap) };
  const cut = await Promise.all(
    pictures.map(async (picture, at) => ({
      input: await sharp(picture).extract({ left: box.x, top: box.y, width: box.w, height: box.h }).toBuffer(),
      left: places[at]!.x,
      top: places[at]!.y,
    })),
  );
  const picture = sharp({ create: { width: size.w, height: size.h, channels: 4, background: { r: 0, g: 0, b: 0, alpha: 0 } } }).composite(
    cut,
  );
  const frame = (picture: number) => ({
    frame: { ...places[picture]!, w: box.w, h: box.h },
    rotated: false,
    trimmed: true,
    spriteSourceSize: box,
    sourceSize,
  });
  // Names with a leading zero stay in the order in which they are written.
  const tables = orders.map((order) => {
    const frames = Object.fromEntries(order.map((picture, step) => [`0${String(step + 1).padStart(3, '0')}`, frame(picture)]));
    return JSON.stringify({ frames, meta: { size, scale: String(density) } });
  });
  return { picture, tables };
}

/** A standing figure that takes a breath: what lies above the chest rises, and the body below is drawn out to reach it. */
export async function risen(figure: Buffer, up: number, chest: number): Promise<Buffer> {
  const { width, height } = await sharp(figure).metadata();
  const head = await sharp(figure)
    .extract({ left: 0, top: up, width, height: chest - up })
    .png()
    .toBuffer();
  const body = await sharp(figure)
    .extract({ left: 0, top: chest, width, height: height - chest })
    .resize(width, height - chest + up, { fit: 'fill' })
    .png()
    .toBuffer();
  return sharp({ create: { width, height, channels: 4, background: { r: 0, g: 0, b: 0, alpha: 0 } } })
    .composite([
      { input: head, left: 0, top: 0 },
      { input: body, left: 0, top: chest - up },
    ])
    .png()
    .toBuffer();
}
