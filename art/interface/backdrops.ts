/*
 * Paints full-screen backgrounds as SVG strings for a given width and height. Each function joins
 * its layers in painting order, so a later piece covers an earlier one, and moving a line changes
 * what lies in front. Several grounds finish with darkCorners or lay it under their last
 * trimmings, and both curtained scenes draw one side and mirror it for the other.
 */
import { mix } from '../kit/colour';
import { across, area, down, fading, line } from '../kit/paint';
import { palette } from '../kit/palette';
import { random } from '../kit/random';
import { clipped, id } from '../kit/svg';
import { wallpaper } from '../scenes/lib/room';
import { curtain } from './cards';
import { awning, between, bulbs, sideCurtain, stageFloor } from './funHouse/carnival';
import { goldShine, lifted, type Tone, tones } from './paint';
import { shown } from './paintings/painting';
import { quietEvening } from './paintings/valleyAtDusk';
import { box, oval, polygon } from './shapes';

/** Full-screen grounds for the great moments. */

const deep = (tone: Tone) => mix(tone.dark, palette.night, 0.45);

/** Darker towards the edges, so that the eye stays in the middle. */
export function darkCorners(width: number, height: number, strength = 0.75): string {
  // Ties the gradient to the area that refers to it, so both must use this same key. The gradient
  // is measured in shares of the box and therefore stretches with it. At the default strength the
  // middle of a side gets an opacity of about 0.37 and a corner about 0.68.
  const key = id('v');
  return (
    `<radialGradient id="${key}" cx="0.5" cy="0.5" r="0.75"><stop offset="0.35" stop-color="${palette.night}" stop-opacity="0"/><stop offset="1" stop-color="${palette.night}" stop-opacity="${strength}"/></radialGradient>` +
    area(box(0, 0, width, height), `url(#${key})`)
  );
}

/** Broad rays around the middle. */
export function sunburst(width: number, height: number, tone: Tone = tones.violet): string {
  // The rays must end outside the picture: at 1024 by 576 the reach is about 635, while a corner
  // lies about 587 from the middle. A height above roughly 0.73 of the width would bring their
  // ends into view.
  const [x, y, reach] = [width / 2, height / 2, width * 0.62];
  const count = 18;
  // One step is 20 degrees and a ray takes a quarter step to either side, which gives 10 degrees
  // of ray and 10 of gap. The first points right, from -5 to 5 degrees.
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

/** Velvet in folds of many widths that sway a little. */
function velvet(width: number, height: number, tone: Tone): string {
  const chance = random(12);
  const folds: string[] = [];
  // The header has no step because each fold moves x to its own right edge. Folds therefore meet
  // without gaps at top and bottom, and the last one reaches or passes the full width.
  for (let x = -20; x < width; ) {
    const right = x + chance.between(40, 84);
    const sway = chance.between(-8, 8);
    // Both sides bend by the same sway, but the neighbour has its own, so their edges can part
    // half way down. The box in the edge tone, painted first, then shows as a dark crease.
    const fold = `M${x},0H${right}C${right + sway},${height * 0.35} ${right - sway},${height * 0.7} ${right},${height}H${x}C${x - sway},${height * 0.7} ${x + sway},${height * 0.35} ${x},0Z`;
    folds.push(area(fold, across(tone.edge, tone.dark, tone.base, tone.light, tone.base, tone.dark, tone.edge)));
    x = right;
  }
  return area(box(0, 0, width, height), tone.edge) + folds.join('');
}

/** A small theatre; beams from above fall on the places where something stands, at this height. */
export function stage(width: number, height: number, places: readonly number[], foot: number): string {
  const { violet, ruby, gold } = tones;
  const floor = foot - 56;
  const cloth: Tone = { light: mix(violet.base, violet.dark, 0.35), base: violet.dark, dark: deep(violet), edge: palette.night };
  // Each beam widens from 68 at the top to 300 at the foot. They are joined in after the floor, so
  // that they light it, and before the side curtains, which hang in front. With no places there
  // are simply no beams.
  const beams = places.map((x) => {
    const beam = polygon(`${x - 34},0 ${x + 34},0 ${x + 150},${foot} ${x - 150},${foot}`, 4);
    return (
      area(beam, down('rgba(255,236,190,0.42)', 'rgba(255,236,190,0.2)', 'rgba(255,236,190,0.04)'), 'filter="blur(9px)"') +
      area(oval(x, foot, 176, 44), fading(goldShine, 0.15, 0.8))
    );
  });
  return (
    velvet(width, floor, cloth) +
    area(box(0, floor - 60, width, 60), down('rgba(27,13,30,0)', 'rgba(27,13,30,0.6)')) +
    stageFloor(floor, width, height - floor, { ...tones.wood, light: mix(palette.wood, palette.ruby, 0.2) }) +
    area(box(0, floor, width, height - floor), violet.dark, 'opacity="0.28"') +
    beams.join('') +
    sideCurtain(150, height) +
    `<g transform="translate(${width} 0) scale(-1 1)">${sideCurtain(150, height)}</g>` +
    awning(0, -14, width, 70, 16, [ruby, { ...ruby, light: ruby.base, base: ruby.dark }]) +
    darkCorners(width, height, 0.55) +
    area(box(0, height - 30, width, 30), down(gold.base, gold.dark, gold.edge)) +
    line(`M0,${height - 30}H${width}`, gold.edge, 2) +
    bulbs(between([20, height - 15], [width - 20, height - 15], 32), 6)
  );
}

/** The valley in the evening, out of focus: the quiet ground behind cards. */
export function eveningOutside(width: number, height: number): string {
  // The filter works only inside the picture's own rectangle, so the blurred copy thins out along
  // the borders. The sharp copy painted beneath it fills those borders.
  const key = id('far');
  const all = { x: -20, y: -20, width: width + 40, height: height + 40 };
  return (
    `<filter id="${key}" filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}"><feGaussianBlur stdDeviation="2.4"/></filter>` +
    shown(quietEvening)(all) +
    `<g filter="url(#${key})">${shown(quietEvening)(all)}</g>` +
    area(box(0, 0, width, height), palette.night, 'opacity="0.34"') +
    darkCorners(width, height, 0.6)
  );
}

/** A room behind curtains that stand ajar: dim, with the evening in its window and a lamp that somebody has left on. */
export function roomAjar(width: number, height: number): string {
  const middle = width / 2;
  const wall = mix(palette.night, palette.rubyDark, 0.4);
  // Two panes at 46 and 8 left of the middle leave a border of 6 at each side of the 84 wide frame
  // and a bar of 4 between them.
  const pane = (x: number) => area(box(x, 70, 34, 84, 3), down('#6a5a9a', '#e09a86'));
  const room =
    wallpaper({ x: 0, y: 0, width, height: 236, colour: wall, ink: mix(palette.rubyDark, palette.gold, 0.35), size: 44 }) +
    area(box(0, 232, width, height), down(mix(palette.woodDark, palette.night, 0.3), mix(palette.woodDark, palette.night, 0.7))) +
    area(box(middle - 52, 62, 84, 100, 5), palette.woodDark) +
    pane(middle - 46) +
    pane(middle - 8) +
    area(oval(middle + 44, 190, 96, 84), fading('#ffd98a', 0.05, 0.75)) +
    area(polygon(`${middle + 30},170 ${middle + 58},170 ${middle + 68},196 ${middle + 20},196`, 3), '#f3c878') +
    area(box(middle + 42, 196, 5, 26), palette.woodDark) +
    area(
      box(middle - 6, 222, 92, 9, 3) + box(middle + 4, 230, 7, 60) + box(middle + 70, 230, 7, 60),
      mix(palette.woodDark, palette.night, 0.3),
    );
  // The left curtain passes the middle by 8 at the top, so it overlaps its mirror image by 16
  // there. At the tie, 222 down, it is drawn back by 96, which opens a gap of 192 onto the room.
  const drape = `M0,0H${middle + 8}C${middle - 4},96 ${middle - 44},170 ${middle - 96},222Q${middle - 78},290 ${middle - 86},${height}H0Z`;
  const half =
    lifted(clipped(drape, curtain(width / 2 + 10, height, tones.violet, 6)), 5) +
    line(`M0,230Q40,240 ${middle - 92},220`, tones.gold.base, 9);
  return `${room}${half}<g transform="translate(${width} 0) scale(-1 1)">${half}</g>`;
}

/** A dim layer with soft light in its middle, through which the game can still be felt. */
export const spotlight = (width: number, height: number): string =>
  area(box(0, 0, width, height), mix(palette.night, tones.blue.edge, 0.35), 'opacity="0.84"') +
  area(oval(width / 2, height / 2, width * 0.42, height * 0.6), fading(tones.violet.light, 0.05, 0.5));
