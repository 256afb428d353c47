import { mix } from '../kit/colour';
import { area, down, fading } from '../kit/paint';
import { palette } from '../kit/palette';
import { id } from '../kit/svg';
import { wallpaper } from '../scenes/lib/room';
import { curtain } from './cards';
import { goldShine, type Tone, tones } from './paint';
import { box, oval, polygon } from './shapes';

/** Full-screen grounds for the great moments. */

const deep = (tone: Tone) => mix(tone.dark, palette.night, 0.45);

/** Darker towards the edges, so that the eye stays in the middle. */
export function darkCorners(width: number, height: number, strength = 0.75): string {
  const key = id('v');
  return (
    `<radialGradient id="${key}" cx="0.5" cy="0.5" r="0.75"><stop offset="0.35" stop-color="${palette.night}" stop-opacity="0"/><stop offset="1" stop-color="${palette.night}" stop-opacity="${strength}"/></radialGradient>` +
    area(box(0, 0, width, height), `url(#${key})`)
  );
}

/** Broad rays around the middle. */
export function sunburst(width: number, height: number, tone: Tone = tones.violet): string {
  const [x, y, reach] = [width / 2, height / 2, width * 0.62];
  const count = 18;
  const rays = Array.from({ length: count }, (_, at) => {
    const edge = (offset: number) => {
      const angle = ((at + offset) / count) * Math.PI * 2;
      return `${x + Math.cos(angle) * reach},${y + Math.sin(angle) * reach}`;
    };
    return `M${x},${y}L${edge(-0.25)}L${edge(0.25)}Z`;
  });
  return (
    area(box(0, 0, width, height), deep(tone)) +
    area(oval(x, y, width * 0.55, height * 0.75), fading(tone.base, 0.1, 0.95)) +
    area(rays.join(''), fading(tone.light, 0.1, 0.5)) +
    darkCorners(width, height)
  );
}

/** A dark stage; beams from above fall on the given places of its floor. */
export function stage(width: number, height: number, places: readonly number[], floor = height * 0.72): string {
  const tone = tones.violet;
  const beams = places.map((x) => {
    const beam = polygon(`${x - 26},0 ${x + 26},0 ${x + 116},${floor} ${x - 116},${floor}`, 4);
    return (
      area(beam, down('rgba(255,240,200,0.5)', 'rgba(255,240,200,0.16)', 'rgba(255,240,200,0.05)'), 'filter="blur(4px)"') +
      area(oval(x, floor, 130, 30), fading(goldShine, 0.2, 0.75))
    );
  });
  return (
    curtain(width, floor, { light: tone.base, base: mix(tone.dark, palette.night, 0.35), dark: deep(tone), edge: palette.night }, 18) +
    area(box(0, floor - 10, width, height), down(mix(tone.base, palette.night, 0.25), deep(tone))) +
    beams.join('') +
    darkCorners(width, height, 0.6)
  );
}

/** A papered wall in the evening: the quiet ground behind cards. */
export function eveningWall(width: number, height: number): string {
  const colour = mix(palette.night, palette.rubyDark, 0.36);
  const ink = mix(palette.rubyDark, palette.gold, 0.4);
  return wallpaper({ x: 0, y: 0, width, height, colour, ink, size: 64 }) + darkCorners(width, height, 0.8);
}

/** A dim layer with soft light in its middle, through which the game can still be felt. */
export const spotlight = (width: number, height: number): string =>
  area(box(0, 0, width, height), mix(palette.night, tones.blue.edge, 0.35), 'opacity="0.84"') +
  area(oval(width / 2, height / 2, width * 0.42, height * 0.6), fading(tones.violet.light, 0.05, 0.5));
