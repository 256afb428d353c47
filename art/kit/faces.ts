import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype, { type Font, type Path, type PathCommand } from 'opentype.js';

const require = createRequire(import.meta.url);

function load(file: string): Font {
  const bytes = readFileSync(require.resolve(file));
  return opentype.parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength));
}

/** The typefaces of the game: for titles, buttons and numbers, and two strengths of handwriting. */
export const faces = {
  title: load('@fontsource/acme/files/acme-latin-400-normal.woff'),
  hand: load('@fontsource/kalam/files/kalam-latin-700-normal.woff'),
  lightHand: load('@fontsource/kalam/files/kalam-latin-300-normal.woff'),
};

/** Outlines as path data; the library's own conversion fails on some numbers. */
export const pathOf = ({ commands }: Path): string =>
  commands
    .map((command: PathCommand) => {
      const { type, ...values } = command;
      const { x1, y1, x2, y2, x, y } = values as Record<string, number | undefined>;
      return (
        type +
        [x1, y1, x2, y2, x, y]
          .filter((value) => value !== undefined)
          .map((value) => value.toFixed(2))
          .join(' ')
      );
    })
    .join('');
