/*
 * Runs from top to bottom as a script: chooses pictures by the words of the command line, draws
 * them, finds each a place in rows, then pastes them onto one sheet and saves it. Drawing waits
 * until the choice is made, and an empty choice stops the run before anything is written.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { mix } from '../kit/colour';
import { lettering } from '../kit/lettering';
import { palette } from '../kit/palette';
import { png } from '../kit/render';
import type { Picture } from '../kit/svg';
import { pictures, strips } from './pictures';
import { sheetOf } from './strips';

/**
 * Lays pictures at their real size side by side, each with its key: npx tsx art/interface/look.ts btn_cancel simple_popup
 * A word with * at its end stands for all keys that begin with it. The sheet is built/look.png.
 */
const words = process.argv.slice(2);
const isWanted = (key: string) => words.some((word) => (word.endsWith('*') ? key.startsWith(word.slice(0, -1)) : key === word));
const wanted = [
  ...Object.entries(pictures).map(([key, draw]) => [key, draw] as const),
  ...Object.entries(strips).map(([key, strip]) => [key, () => sheetOf(strip)] as const),
].filter(([key]) => isWanted(key));
if (!wanted.length) throw new Error(`No picture is named ${words.join(' or ') || 'so; name some'}`);

const gap = 14;
const label = 18;
const drawn: readonly (readonly [key: string, picture: Picture])[] = wanted.map(([key, draw]) => [key, draw()]);
/**
 * A picture 1500 wide makes the sheet 1528, exactly enough for the row check below to let it
 * stand.
 */
const sheetWidth = Math.max(1400, ...drawn.map(([, { width }]) => width + 2 * gap));

/**
 * The calls below share and move this position, so they depend on running in order.
 */
let [x, y, rowHeight] = [gap, gap, 0];
const placed = drawn.map(([key, picture]) => {
  const room = Math.max(picture.width, 90) + gap;
  // After a row at 14 whose tallest picture is 200, the next starts at 14 + 200 + 18 + 14 = 246.
  if (x + room > sheetWidth) [x, y, rowHeight] = [gap, y + rowHeight + label + gap, 0];
  const place = { key, picture, left: x, top: y };
  x += room;
  rowHeight = Math.max(rowHeight, picture.height);
  return place;
});
const height = y + rowHeight + label + gap;
const labels = placed.map(({ key, picture, left, top }) =>
  lettering(key, { x: left, y: top + picture.height + 10, size: 13, anchor: 'start', maxWidth: Math.max(picture.width, 90) }),
);

const folder = join(import.meta.dirname, '../../built');
mkdirSync(folder, { recursive: true });
// Labels go on last, as one layer the size of the sheet. Sharp takes only whole numbers for sizes
// and offsets, so picture sizes must be whole.
await sharp({ create: { width: sheetWidth, height, channels: 3, background: mix(palette.leafLight, palette.cream, 0.45) } })
  .composite([
    ...(await Promise.all(placed.map(async ({ picture, left, top }) => ({ input: await png(picture), left, top })))),
    { input: await png({ width: sheetWidth, height, body: labels.join('') }), left: 0, top: 0 },
  ])
  .png()
  .toFile(join(folder, 'look.png'));
