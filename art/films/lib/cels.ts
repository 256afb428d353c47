import { lit } from '../../interface/paintings/lit';
import { channels } from '../../kit/colour';
import { id } from '../../kit/svg';
import { vignette } from '../../scenes/lib/light';
import { canvas } from '../../scenes/lib/scene';
import { shadingDefs } from '../../scenes/lib/shading';
import { type Cel, type Placed, screen } from './film';
import { again } from './motion';

/** A cel with things drawn by the brushes of the scenes. */
export const painted = (width: number, height: number, body: string): Cel => ({ width, height, body: shadingDefs + body });

/** Left becomes right. */
export const mirrored = (cel: Cel): Cel => ({ ...cel, body: `<g transform="translate(${cel.width} 0) scale(-1 1)">${cel.body}</g>` });

/** A drawing with a hole to look through. */
export function withHole(hole: string, body: string): string {
  const key = id('around');
  return `<clipPath id="${key}"><path d="M-99 -99H2999V1999H-99Z${hole}" clip-rule="evenodd"/></clipPath><g clip-path="url(#${key})">${body}</g>`;
}

/** Shades a drawing as the light of its place does; middle grey changes nothing. */
export function inLight(colour: string, body: string): string {
  const key = id('light');
  const [red, green, blue] = channels(colour).map((value) => (value / 128).toFixed(3));
  return (
    `<filter id="${key}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values="${red} 0 0 0 0 0 ${green} 0 0 0 0 0 ${blue} 0 0 0 0 0 1 0"/></filter>` +
    `<g filter="url(#${key})">${body}</g>`
  );
}

/** A drawing of which only the outline is left, in one colour: nobody sees the light and shade that its filters paint. */
export function silhouette(colour: string, body: string): string {
  const key = id('shadow');
  const [red, green, blue] = channels(colour).map((value) => (value / 255).toFixed(3));
  return (
    `<filter id="${key}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} 0 0 0 1 0"/></filter>` +
    `<g filter="url(#${key})">${body.replace(/ filter="[^"]*"/g, '')}</g>`
  );
}

/** Darkens the corners, so that the eye stays in the picture. */
export const corners = (colour = '#1a0d26', strength = 0.75): Placed => ({
  cel: painted(screen.width, screen.height, vignette(screen, colour, strength)),
  x: screen.width / 2,
  y: screen.height / 2,
});

/** A light that falls on a drawing with see-through places, and only on the drawing. */
export function litCel(width: number, height: number, body: string, light: string): Cel {
  const key = id('mask');
  const sheet = { x: 0, y: 0, width, height };
  return painted(width, height, `<mask id="${key}" mask-type="alpha">${body}</mask><g mask="url(#${key})">${lit(sheet, body, light)}</g>`);
}

/** A place of the game in another light, without the pieces that would be in the way. */
export const place = (scenery: Readonly<Record<string, string>>, light: string, ...without: readonly string[]): Cel =>
  painted(
    canvas.width,
    canvas.height,
    lit(
      canvas,
      Object.entries(scenery)
        .map(([name, piece]) => (without.includes(name) ? '' : piece))
        .join(''),
      light,
    ),
  );

/** Places a cel by the middle of its lower edge; it leans and grows from there. */
export function standing(cel: Cel, x: number, foot: number, scale = 1, turn = 0): Placed {
  const angle = (turn * Math.PI) / 180;
  const half = (cel.height / 2) * scale;
  return { cel, x: x + Math.sin(angle) * half, y: foot - Math.cos(angle) * half, scale, turn };
}

/** Keeps drawings that depend on a step of a movement, so that each is made once. */
export function steps(count: number, draw: (share: number) => Cel): (time: number) => Cel {
  const cels: Cel[] = [];
  return (share) => {
    const step = Math.floor(again(share, 1) * count + 1e-6) % count;
    return (cels[step] ??= draw(step / count));
  };
}
