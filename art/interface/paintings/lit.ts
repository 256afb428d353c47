import { clipped, id } from '../../kit/svg';
import { type Area, box, fill } from '../../scenes/lib/brush';
import { fadingOut } from '../../scenes/lib/light';
import { shadingDefs } from '../../scenes/lib/shading';

/** A piece of painted scenery under its light, drawn with the brushes of the scenes. The light works as it does there: middle grey changes nothing. */
export const lit = (area: Area, scenery: string, light: string) =>
  `${shadingDefs}${clipped(box(area), `<g style="isolation:isolate">${scenery}<g style="mix-blend-mode:hard-light">${light}</g></g>`)}`;

/** A round pool of light or shade that may lie at the edge; it stays inside the area, because the renderer stops at layers that reach far outside. */
export function shine(area: Area, x: number, y: number, radius: number, colour: string, strength = 0.6): string {
  const key = id('light');
  return `<radialGradient id="${key}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${radius}">${fadingOut(colour, strength)}</radialGradient>${fill(box(area), `url(#${key})`)}`;
}
