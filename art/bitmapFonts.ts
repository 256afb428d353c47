import { faces, pathOf } from './kit/faces';
import type { Picture } from './kit/svg';

/** A typeface made from one of the game's faces. */
interface Cut {
  face: keyof typeof faces;
  /** Width of the letters, 1 as they are. */
  width?: number;
  /** Leans to the right, in degrees. */
  slant?: number;
  /** Added to every stroke, as a share of the size. */
  weight?: number;
  /** Room between letters, as a share of the size. */
  spacing?: number;
  /** Small letters are drawn as capitals of this height. */
  smallCapitals?: number;
  /** Only the contour is drawn, so that what is behind shines through. */
  hollow?: boolean;
}

const cuts = {
  Acme: { face: 'title' },
  ChiTown: { face: 'title', width: 0.66, weight: 0.05, spacing: 0.02 },
  Grado: { face: 'title', width: 1.1, weight: 0.02, smallCapitals: 0.78, slant: 6 },
  Grenadier: { face: 'title', width: 0.62, spacing: 0.03 },
  Rochester: { face: 'hand', slant: 12, width: 0.92, weight: 0.012 },
  RitzyRemix: { face: 'title', width: 0.72, smallCapitals: 0.72, spacing: 0.05, weight: 0.015 },
} satisfies Record<string, Cut>;

export type BitmapFontName = keyof typeof cuts;

/** Pixels of a letter's height. The posters write large. */
const sizeOf = (name: BitmapFontName) => (name === 'Acme' ? 48 : 96);

/** Everything printable in western Europe, and the marks that texts are set with. */
const letters = [...Array(0x17f).keys()]
  .filter((code) => (code >= 0x20 && code < 0x7f) || (code >= 0xa0 && code <= 0xff))
  .map((code) => String.fromCharCode(code))
  .concat([...'–—‘’“”…']);

interface Letter {
  code: number;
  path: string;
  advance: number;
  box: { x: number; y: number; width: number; height: number };
}

function letterOf(letter: string, { face, width = 1, slant = 0, smallCapitals, spacing = 0 }: Cut, size: number, edge: number): Letter {
  const capital = letter.toUpperCase();
  const isSmall = smallCapitals !== undefined && capital !== letter && capital.length === 1;
  const scale = isSmall ? smallCapitals : 1;
  const font = faces[face];
  const path = font.getPath(isSmall ? capital : letter, 0, 0, size * scale);
  const lean = Math.tan((slant * Math.PI) / 180);
  for (const command of path.commands) {
    const points = command as unknown as Record<string, number>;
    for (const at of ['', '1', '2']) {
      if (points[`x${at}`] !== undefined) points[`x${at}`] = points[`x${at}`]! * width - points[`y${at}`]! * lean;
    }
  }
  const { x1, y1, x2, y2 } = path.getBoundingBox();
  const [left, top] = [Math.floor(x1 - edge), Math.floor(y1 - edge)];
  return {
    code: letter.codePointAt(0)!,
    path: pathOf(path),
    advance: font.getAdvanceWidth(isSmall ? capital : letter, size * scale) * width + size * spacing + edge,
    box: { x: left, y: top, width: Math.ceil(x2 + edge) - left, height: Math.ceil(y2 + edge) - top },
  };
}

/** White letters in one sheet, and the description that bitmap fonts come with. */
export function bitmapFont(name: BitmapFontName, file: string): { picture: Picture; xml: string } {
  const cut: Cut = cuts[name];
  const size = sizeOf(name);
  const stroke = (cut.weight ?? 0) * size + (cut.hollow ? size * 0.03 : 0);
  const drawn = letters.map((letter) => letterOf(letter, cut, size, stroke / 2));
  const sheetWidth = size * 12;
  const gap = 2;
  let [x, y, rowHeight] = [0, 0, 0];
  const placed = drawn.map((letter) => {
    const { width, height } = letter.box;
    if (x + width > sheetWidth) [x, y, rowHeight] = [0, y + rowHeight + gap, 0];
    const place = { ...letter, x, y };
    x += width + gap;
    rowHeight = Math.max(rowHeight, height);
    return place;
  });
  const height = y + rowHeight;
  const fill = cut.hollow ? 'fill="none"' : 'fill="#fff"';
  const body = `<g ${fill} stroke="#fff" stroke-width="${stroke}" stroke-linejoin="round">${placed
    .map(({ path, box, x, y }) => `<path transform="translate(${x - box.x} ${y - box.y})" d="${path}"/>`)
    .join('')}</g>`;
  const { ascender, descender, unitsPerEm } = faces[cut.face];
  const base = Math.round((ascender / unitsPerEm) * size);
  const lineHeight = Math.round(((ascender - descender) / unitsPerEm) * size);
  const chars = placed.map(
    ({ code, advance, box, x, y }) =>
      `<char id="${code}" x="${x}" y="${y}" width="${box.width}" height="${box.height}" xoffset="${box.x}" yoffset="${base + box.y}" xadvance="${Math.round(advance)}" page="0" chnl="15"/>`,
  );
  const xml = `<?xml version="1.0"?>
<font>
<info face="${name}" size="${size}"/>
<common lineHeight="${lineHeight}" base="${base}" scaleW="${sheetWidth}" scaleH="${height}" pages="1"/>
<pages><page id="0" file="${file}"/></pages>
<chars count="${chars.length}">
${chars.join('\n')}
</chars>
</font>
`;
  return { picture: { width: sheetWidth, height, body }, xml };
}
