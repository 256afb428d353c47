import { lit } from '../../interface/paintings/lit';
import { channels } from '../../kit/colour';
import { id } from '../../kit/svg';
import { filters } from '../../people/paint';
import { drawPerson, type Person, type Pose, size } from '../../people/puppet';
import { neutral, vignette } from '../../scenes/lib/light';
import { canvas } from '../../scenes/lib/scene';
import { shadingDefs } from '../../scenes/lib/shading';
import { type Cel, type Placed, rate, screen } from './film';

/** A cel with things drawn by the brushes of the scenes. */
export const painted = (width: number, height: number, body: string): Cel => ({ width, height, body: shadingDefs + body });

/** Shades a drawing as the light of its place does; middle grey changes nothing. */
export function inLight(colour: string, body: string): string {
  const key = id('light');
  const [red, green, blue] = channels(colour).map((value) => (value / 128).toFixed(3));
  return (
    `<filter id="${key}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values="${red} 0 0 0 0 0 ${green} 0 0 0 0 0 ${blue} 0 0 0 0 0 1 0"/></filter>` +
    `<g filter="url(#${key})">${body}</g>`
  );
}

/** A drawing of which only the outline is left, in one colour. */
export function silhouette(colour: string, body: string): string {
  const key = id('shadow');
  const [red, green, blue] = channels(colour).map((value) => (value / 255).toFixed(3));
  return (
    `<filter id="${key}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} 0 0 0 1 0"/></filter>` +
    `<g filter="url(#${key})">${body}</g>`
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

/** Draws somebody in any pose; every pose is drawn once. */
export function actor(person: Person, light = neutral): (pose: Pose, eyes?: number) => Cel {
  const cels = new Map<string, Cel>();
  return (pose, eyes = 1) => {
    const key = JSON.stringify([pose, eyes]);
    if (!cels.has(key)) cels.set(key, { ...size, body: filters + inLight(light, drawPerson(person, pose, { breath: 0, eyes })) });
    return cels.get(key)!;
  };
}

/** How far eyes are open that blink at the given moments. */
export function blinking(time: number, ...moments: readonly number[]): number {
  const since = time - (moments.findLast((at) => at <= time) ?? -1);
  return [0.45, 0, 0.45][Math.floor(since * rate + 1e-6)] ?? 1;
}

/** A pose whose mouth speaks: it opens and closes about as fast as words come. */
export function speaking(pose: Pose, time: number): Pose {
  const { expression } = pose;
  const open = [0, 12, 6, 12, 0, 6, 12, 0, 6][Math.floor(time * 6) % 9]!;
  return { ...pose, expression: { ...expression, mouth: { ...expression.mouth, open, teeth: open > 4 ? 'upper' : 'none' } } };
}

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
    const step = Math.floor((((share % 1) + 1) % 1) * count + 1e-6) % count;
    return (cels[step] ??= draw(step / count));
  };
}
