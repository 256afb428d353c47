import { faces, pathOf } from './faces';
import { area, line, type Paint } from './paint';
import { palette } from './palette';

/** The outlines of a text whose baseline starts at a point. */
const outlineOf = (text: string, font: Face, size: number, x: number, y: number) => pathOf(faces[font].getPath(text, x, y, size));

type Face = 'title' | 'hand';

interface Lettering {
  x: number;
  y: number;
  size: number;
  /** "title" for titles, buttons and numbers, "hand" for handwriting. */
  font?: Face;
  colour?: string | Paint;
  /** Colour of the line around the letters; without it the letters have none. */
  outline?: string;
  outlineWidth?: number;
  anchor?: 'start' | 'middle' | 'end';
  /** The text shrinks to this width when it is longer. */
  maxWidth?: number;
}

export const widthOf = (text: string, size: number, font: Face = 'title') => faces[font].getAdvanceWidth(text, size);

/** One line of text, drawn as shapes so that no font is needed later. The point is the middle of its capitals. */
export function lettering(text: string, options: Lettering): string {
  const { x, y, font = 'title', anchor = 'middle', maxWidth = Infinity } = options;
  const size = Math.min(options.size, (options.size * maxWidth) / widthOf(text, options.size, font));
  const width = widthOf(text, size, font);
  const start = x - { start: 0, middle: width / 2, end: width }[anchor];
  return painted(outlineOf(text, font, size, start, y + size * 0.34), size, options);
}

function painted(path: string, size: number, { colour = palette.ink, outline, outlineWidth = size * 0.16 }: Lettering): string {
  const edge = outline
    ? line(path, outline, outlineWidth) + line(path, outline, outlineWidth, `transform="translate(0 ${size * 0.05})"`)
    : '';
  return edge + area(path, colour);
}

/** A shallow arch: how wide it is and how high it rises in its middle. */
export interface Arch {
  span: number;
  rise: number;
}

/** A title whose letters stand on an arch around the given point. */
export function archedLettering(text: string, { span, rise }: Arch, options: Lettering): string {
  const { x, y, font = 'title', maxWidth = Infinity } = options;
  const size = Math.min(options.size, (options.size * maxWidth) / widthOf(text, options.size, font));
  const half = widthOf(text, size, font) / 2;
  const letters = [...text].map((letter, at) => {
    const width = widthOf(letter, size, font);
    const middle = widthOf(text.slice(0, at), size, font) + width / 2 - half;
    const lift = rise * (1 - (middle / (span / 2)) ** 2);
    const tilt = (Math.atan((8 * rise * middle) / span ** 2) * 180) / Math.PI;
    const path = outlineOf(letter, font, size, -width / 2, size * 0.34);
    return `<g transform="translate(${x + middle} ${y - lift}) rotate(${tilt})">${painted(path, size, options)}</g>`;
  });
  return letters.join('');
}

function broken(text: string, width: number, size: number, font?: Face): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const last = lines.at(-1);
    if (last !== undefined && widthOf(`${last} ${word}`, size, font) <= width) lines[lines.length - 1] = `${last} ${word}`;
    else lines.push(word);
  }
  return lines;
}

/** Several lines of text, broken at a width and centred on the point. All lines become about equally long. */
export function paragraph(text: string, options: Lettering & { wrap: number; leading?: number }): string {
  const { wrap, leading = 1.12, ...letters } = options;
  const { size, font } = options;
  let lines = broken(text, wrap, size, font);
  for (let width = wrap - size; ; width -= size) {
    const narrower = broken(text, width, size, font);
    if (narrower.length > lines.length || narrower.some((one) => widthOf(one, size, font) > width)) break;
    lines = narrower;
  }
  const step = size * leading;
  return lines.map((one, at) => lettering(one, { ...letters, y: options.y + (at - (lines.length - 1) / 2) * step })).join('');
}
