import { filtered } from '../../kit/filter';
import { across, area, down, slant } from '../../kit/paint';
import { id } from '../../kit/svg';
import { type Area, box, fill, oval, placed } from './brush';
import { darker, lighter, shadowTone } from './colour';

/**
 * Filters that give flat shapes a body. They hold sizes in scene pixels, so scenery and objects get the same edges.
 * "volume": darker rim on the lower right, light rim on the upper left, thin edge in a darker tone of the shape's own colour.
 */
export const shadingDefs = `<defs>
<filter id="volume" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB">
  <feGaussianBlur in="SourceAlpha" stdDeviation="2.2" result="soft"/>
  <feOffset in="soft" dx="-3" dy="-3.6" result="towardsLight"/>
  <feComposite in="SourceAlpha" in2="towardsLight" operator="out" result="shadowRim"/>
  <feFlood flood-color="#3a1633" flood-opacity="0.5"/><feComposite in2="shadowRim" operator="in" result="shadow"/>
  <feOffset in="soft" dx="2" dy="2.4" result="awayFromLight"/>
  <feComposite in="SourceAlpha" in2="awayFromLight" operator="out" result="lightRim"/>
  <feFlood flood-color="#fff0c2" flood-opacity="0.5"/><feComposite in2="lightRim" operator="in" result="light"/>
  <feMorphology in="SourceAlpha" operator="erode" radius="0.7" result="inside"/>
  <feComposite in="SourceGraphic" in2="inside" operator="out" result="outerEdge"/>
  <feColorMatrix in="outerEdge" values="0.5 0 0 0 0.04  0 0.45 0 0 0.01  0 0 0.5 0 0.03  0 0 0 0.8 0" result="edge"/>
  <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shadow"/><feMergeNode in="light"/><feMergeNode in="edge"/></feMerge>
</filter>
<filter id="silhouette" x="-20%" y="-20%" width="150%" height="150%" color-interpolation-filters="sRGB">
  <feGaussianBlur in="SourceAlpha" stdDeviation="1.8"/><feColorMatrix values="0 0 0 0 0.16  0 0 0 0 0.06  0 0 0 0 0.19  0 0 0 0.5 0"/>
</filter>
</defs>`;

/** The colours on the way of a gradient: where each lies between 0 and 1, and how opaque it is. */
export const stops = (list: readonly (readonly [place: number, colour: string, opacity?: number])[]) =>
  list.map(([place, colour, opacity = 1]) => `<stop offset="${place}" stop-color="${colour}" stop-opacity="${opacity}"/>`).join('');

/** Fills a path with a run from one colour to another. */
export function blend(path: string, from: string, to: string, direction: 'down' | 'right' = 'down'): string {
  const run = direction === 'down' ? down(from, to) : across(from, to);
  return run.def + fill(path, run.fill);
}

/** Fills a path so that it catches the light on its upper left. */
export const shaped = (path: string, colour: string, depth = 0.28) =>
  area(path, slant(lighter(colour, depth), colour, darker(colour, depth)));

/** Rounds a free-standing thing. */
export const solid = (body: string) => `<g filter="url(#volume)">${body}</g>`;

export const blurred = (body: string, by = 2) => filtered(body, `<feGaussianBlur stdDeviation="${by}"/>`, by * 3);

/** A dark soft patch: where things touch the ground, under eaves, in corners. */
export const softShadow = (x: number, y: number, width: number, height: number, opacity = 0.4) =>
  blurred(fill(oval(x, y, width, height), shadowTone, opacity), height > 40 ? 6 : 2);

/** The shadow on the wall behind something flat that hangs there. */
export const wallShadow = (path: string) => blurred(placed(fill(path, shadowTone, 0.5), 4, 6));

/** A soft dark band that fades away from one side of an area, such as the shade under a roof or behind a wall. */
function fadingShade(area: Area, opacity: number, end: string): string {
  const key = id('g');
  const colours = stops([
    [0, shadowTone, opacity],
    [1, shadowTone, 0],
  ]);
  return `<linearGradient id="${key}" ${end}>${colours}</linearGradient>${fill(box(area), `url(#${key})`)}`;
}
export const shadeDown = (area: Area, opacity = 0.5) => fadingShade(area, opacity, 'x2="0" y2="1"');
export const shadeRight = (area: Area, opacity = 0.5) => fadingShade(area, opacity, 'x2="1" y2="0"');
