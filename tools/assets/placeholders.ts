import type { Artwork } from '../../art/artworks';
import { paragraph } from '../../art/kit/lettering';
import { palette } from '../../art/kit/palette';
import type { Picture } from '../../art/kit/svg';
import sizes from '../../art/sizes.json';
import type { AssetEntry, SpritesheetEntry } from '../../src/engine/AssetEntry';

const colours = [palette.tealLight, palette.goldLight, palette.leafLight, palette.sky, palette.paperEdge, palette.stone];

const expected: Record<string, readonly number[] | undefined> = sizes;

/** A soft plate that bears the name of what is still to be drawn; of an animation, one moment with a mark that runs along its edge. */
function plate(key: string, width: number, height: number, moment?: number, opacity = 0.8): Picture {
  const colour = colours[[...key].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % colours.length]!;
  const words = key.replaceAll('_', ' ');
  const size = Math.max(7, Math.min(26, Math.sqrt((width * height) / words.length) * 0.9));
  const name = paragraph(words, { x: width / 2, y: height / 2, size, wrap: width - 8, maxWidth: width - 6 });
  const mark = moment === undefined ? '' : `<circle cx="${6 + (width - 12) * moment}" cy="6" r="4" fill="${palette.ruby}"/>`;
  const body = `<rect x="1" y="1" width="${width - 2}" height="${height - 2}" rx="${Math.min(12, height / 4)}" fill="${colour}" stroke="${palette.wood}" stroke-width="1.5" opacity="${opacity}"/>${name}${mark}`;
  return { width, height, body };
}

/** What stands in for a picture or an animation, at the size that the layout expects. What covers the screen lets it shine through. */
export function placeholder({ key, path }: AssetEntry): Artwork {
  const [width = 100, height = 100, frames] = expected[key] ?? [];
  const opacity = path.endsWith('.jpg') ? 1 : width * height > 500_000 ? 0.3 : 0.8;
  if (!frames) return { pictures: [plate(key, width, height, undefined, opacity)] };
  const pictures = [0, 1, 2, 3].map((at) => plate(key, width, height, at / 3, opacity));
  return { pictures, order: Array.from({ length: frames }, (_, step) => Math.floor((step / frames) * pictures.length)) };
}

/** Numbered plates in place of the frames of a sheet. */
export function placeholderSheet({ frameWidth: width, frameHeight: height }: SpritesheetEntry): Artwork {
  const [columns, rows] = [8, 6];
  const plates = Array.from({ length: columns * rows }, (_, at) => {
    const place = `translate(${(at % columns) * width} ${Math.floor(at / columns) * height})`;
    return `<g transform="${place}">${plate(String(at), width, height).body}</g>`;
  });
  return { pictures: [{ width: width * columns, height: height * rows, body: plates.join('') }] };
}
