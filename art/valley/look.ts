import sharp, { type OverlayOptions } from 'sharp';
import { framesOf } from '../interface/strips';
import { bake, type MapPicture } from './lib/picture';
import { buildingStrips, buildings } from './pictures';

/*
 * Shows buildings on the meadow, to judge them where they will stand: `npx tsx look.ts home` draws every building
 * with that word in its key into out/look-home.png, at twice its size, with its footprint when `footprint` is added.
 * A building that moves is shown at three moments. It also tells where a drawing is cut off by its frame. It needs out/map.jpg (make.ts draws it).
 */

const [word = '', extra] = process.argv.slice(2);
const out = `${import.meta.dirname}/out`;
const width = 820;

/** The strongest colour on each side of the frame; anything but a faint shadow there is cut off. */
async function cutSides(pixels: Buffer): Promise<string[]> {
  const { data, info } = await sharp(pixels).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const alpha = (x: number, y: number) => data[(y * info.width + x) * 4 + 3]!;
  const [columns, rows] = [Array.from({ length: info.width }, (_, x) => x), Array.from({ length: info.height }, (_, y) => y)];
  const sides = {
    top: columns.map((x) => alpha(x, 0)),
    bottom: columns.map((x) => alpha(x, info.height - 1)),
    left: rows.map((y) => alpha(0, y)),
    right: rows.map((y) => alpha(info.width - 1, y)),
  };
  return Object.entries(sides)
    .filter(([, values]) => Math.max(...values) > 40)
    .map(([side]) => side);
}

const footprintOf = ({ width: w, height: h, footprint }: MapPicture) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}"><polygon points="${footprint.map((value, i) => value + (i % 2 ? h : w) / 2).join(' ')}" fill="#f20" fill-opacity="0.2" stroke="#f20"/></svg>`,
  );

/** What lies over a building at three moments; over most of them there is nothing. */
async function moments(key: string): Promise<(Buffer | undefined)[]> {
  const strip = buildingStrips[`${key}_animation`];
  if (!strip) return [undefined];
  const frames = framesOf(strip);
  return Promise.all(
    [0, 1, 2].map((third) =>
      bake(frames[Math.floor((third * frames.length) / 3)]!)
        .png()
        .toBuffer(),
    ),
  );
}

const layers: OverlayOptions[] = [];
let [left, top, tallest] = [10, 10, 0];
for (const [key, picture] of Object.entries(buildings)) {
  if (!key.includes(word)) continue;
  const input = await bake(picture).png().toBuffer();
  const cut = await cutSides(input);
  if (cut.length) console.log(`${key} is cut off at the ${cut.join(' and ')}`);
  for (const moving of await moments(key)) {
    if (left + picture.width > width) [left, top, tallest] = [10, top + tallest + 10, 0];
    layers.push({ input, left, top });
    if (moving) layers.push({ input: moving, left, top });
    if (extra) layers.push({ input: footprintOf(picture), left, top });
    [left, tallest] = [left + picture.width + 10, Math.max(tallest, picture.height)];
  }
}
const height = top + tallest + 10;
const meadow = await sharp(`${out}/map.jpg`)
  .extract({ left: 900, top: 600, width, height: Math.min(1400, height) })
  .resize(width, height, { fit: 'fill' })
  .composite(layers)
  .png()
  .toBuffer();
await sharp(meadow)
  .resize(width * 2)
  .toFile(`${out}/look-${word || 'all'}.png`);
