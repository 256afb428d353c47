import type { Artwork } from '../../art/artworks';
import { paragraph } from '../../art/kit/lettering';
import { palette } from '../../art/kit/palette';
import type { Picture } from '../../art/kit/svg';
import type { AssetEntry, SpritesheetEntry } from '../../src/engine/AssetEntry';

const colours = [palette.tealLight, palette.goldLight, palette.leafLight, palette.sky, palette.paperEdge, palette.stone];

const [usualWidth, usualHeight] = [200, 150];

/** A soft plate that bears the name of what is still to be drawn; of an animation, one moment with a mark that runs along its edge. */
function plate(key: string, width: number, height: number, moment?: number): Picture {
  const colour = colours[[...key].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % colours.length]!;
  const words = key.replaceAll('_', ' ');
  const size = Math.max(7, Math.min(26, Math.sqrt((width * height) / words.length) * 0.9));
  const name = paragraph(words, { x: width / 2, y: height / 2, size, wrap: width - 8, maxWidth: width - 6 });
  const mark = moment === undefined ? '' : `<circle cx="${6 + (width - 12) * moment}" cy="6" r="4" fill="${palette.ruby}"/>`;
  const body = `<rect x="1" y="1" width="${width - 2}" height="${height - 2}" rx="${Math.min(12, height / 4)}" fill="${colour}" stroke="${palette.wood}" stroke-width="1.5" opacity="0.8"/>${name}${mark}`;
  return { width, height, body };
}

/** What stands in for a picture or an animation. */
export function placeholder({ key, kind }: AssetEntry): Artwork {
  const moments = kind === 'atlas' ? [0, 1 / 3, 2 / 3, 1] : [undefined];
  const pictures = moments.map((moment) => plate(key, usualWidth, usualHeight, moment));
  return { pictures, order: [...moments.keys()].flatMap((at) => [at, at, at, at, at]) };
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
