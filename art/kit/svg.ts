import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** One finished picture: its size in pixels and its drawing. */
export interface Picture {
  width: number;
  height: number;
  body: string;
}

const require = createRequire(import.meta.url);
const icons: { width?: number; height?: number; icons: Record<string, { body: string; width?: number; height?: number }> } = JSON.parse(
  readFileSync(require.resolve('@iconify-json/noto/icons.json'), 'latin1'), // it has no other letters, and is read in half the time
);

let counter = 0;
/** A fresh id, so that gradients and clips of different parts never collide in one drawing. */
export const id = (name = 'i') => `${name}${(counter += 1)}`;

/** Shows a drawing only inside a path. */
export function clipped(path: string, body: string): string {
  const key = id('clip');
  return `<clipPath id="${key}"><path d="${path}"/></clipPath><g clip-path="url(#${key})">${body}</g>`;
}

export interface Placement {
  x: number;
  y: number;
  size: number;
  rotation?: number;
  mirror?: boolean;
}

/** An object of the Noto picture set, centred on a point. */
export function noto(name: string, { x, y, size, rotation = 0, mirror = false }: Placement): string {
  const icon = icons.icons[name];
  if (!icon) throw new Error(`No Noto picture is named "${name}"`);
  const width = icon.width ?? icons.width ?? 128;
  const key = id('n');
  const body = icon.body
    .replace(/\bid="/g, `id="${key}-`)
    .replace(/url\(#/g, `url(#${key}-`)
    .replace(/href="#/g, `href="#${key}-`);
  const scale = size / width;
  return `<g transform="translate(${x} ${y}) rotate(${rotation}) scale(${mirror ? -scale : scale} ${scale}) translate(${-width / 2} ${-width / 2})">${body}</g>`;
}

export function toSvg({ width, height, body }: Picture): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;
}
