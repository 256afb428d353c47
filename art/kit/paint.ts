import { id } from './svg';

/** A gradient: put its definition into the drawing and its fill onto the shape. `area` does both. */
export interface Paint {
  def: string;
  fill: string;
}

const stops = (colours: string[]) =>
  colours.map((colour, at) => `<stop offset="${at / (colours.length - 1)}" stop-color="${colour}"/>`).join('');

function straight(colours: string[], x: number, y: number): Paint {
  const key = id('g');
  return { def: `<linearGradient id="${key}" x1="0" y1="0" x2="${x}" y2="${y}">${stops(colours)}</linearGradient>`, fill: `url(#${key})` };
}

/** Colours in even steps from top to bottom. */
export const down = (...colours: string[]) => straight(colours, 0, 1);
/** Colours in even steps from bottom to top. */
export const up = (...colours: string[]) => down(...colours.toReversed());
/** Colours in even steps from left to right. */
export const across = (...colours: string[]) => straight(colours, 1, 0);
/** Colours in even steps from the upper left, where the light comes from, to the lower right. */
export const slant = (...colours: string[]) => straight(colours, 0.8, 1);

/** Colours in even steps outwards from a bright spot in the upper left. */
export function round(...colours: string[]): Paint {
  const key = id('g');
  return {
    def: `<radialGradient id="${key}" cx="0.5" cy="0.5" r="0.62" fx="0.36" fy="0.3">${stops(colours)}</radialGradient>`,
    fill: `url(#${key})`,
  };
}

/** A light that fades to nothing at the edge of the shape it fills. */
export function fading(colour: string, core = 0.15, strength = 1): Paint {
  const key = id('g');
  return {
    def: `<radialGradient id="${key}"><stop offset="${core}" stop-color="${colour}" stop-opacity="${strength}"/><stop offset="${core + (1 - core) * 0.45}" stop-color="${colour}" stop-opacity="${strength * 0.36}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`,
    fill: `url(#${key})`,
  };
}

/** A path, filled with a colour or a gradient. */
export function area(path: string, paint: string | Paint, attributes = ''): string {
  const { def, fill } = typeof paint === 'string' ? { def: '', fill: paint } : paint;
  return `${def}<path d="${path}" fill="${fill}" ${attributes}/>`;
}

/** A line along a path with round ends and corners. */
export function line(path: string, colour: string | Paint, width: number, attributes = ''): string {
  const { def, fill } = typeof colour === 'string' ? { def: '', fill: colour } : colour;
  return `${def}<path d="${path}" fill="none" stroke="${fill}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${attributes}/>`;
}
