/*
 * Prints stamps in layers: toothed paper, a coloured field, and an arched window that holds the
 * same picture twice, once as a pale tint and once as lines of ink. The finished sheet of 200 by
 * 250 is rendered at the first showing, kept by the icon and scaled into its square.
 */
import { channels, mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, down, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { frozen } from '../../kit/render';
import { clipped, id, noto } from '../../kit/svg';
import { hills, sky } from '../../scenes/lib/outdoor';
import { shadingDefs, solid } from '../../scenes/lib/shading';
import type { Tone } from '../paint';
import { water } from '../paintings/harbour';
import { box, circle } from '../shapes';
import { type Icon, icon } from './icon';

/** Postage stamps: engraved in one ink and tinted by hand. */

const sheet = { width: 200, height: 250 };
const view = { x: 20, y: 20, width: 160, height: 200 };
const window = 'M32,202V96A68,60 0 0 1 168,96V202Z';

const settings = {
  // Sky and ground overlap, here from y 130 to 170, so that no gap opens between them. The fixed
  // seeds stay the same for all stamps.
  land: () => sky({ ...view, height: 150, clouds: 2, seed: 3 }) + hills({ ...view, y: 130, height: 90, layers: 2, seed: 4 }),
  sea: () => sky({ ...view, height: 130, clouds: 2, seed: 3 }) + water({ ...view, y: 140, height: 80 }),
};

/** Cuts a drawing into lines of ink that swell where it is dark. */
function engraved(drawing: string, ink: string): string {
  // Half-clear rings, 3.4 apart around a far centre, lie over the grey picture, and the last
  // filter turns the sum v into an ink opacity of 2.7 - 5v. A middle grey of 0.5 gives v from 0.25
  // to 0.5: full ink where the ring is darkest, fading to a trace. Black is nearly solid, and
  // white keeps a faint hairline.
  const key = id('engraved');
  const filter = (name: string, matrix: string) =>
    `<filter id="${key}-${name}" filterUnits="userSpaceOnUse" x="0" y="0" width="${sheet.width}" height="${sheet.height}" color-interpolation-filters="sRGB"><feColorMatrix values="${matrix}"/></filter>`;
  // The weights add up to 1, so white stays white. All three channels become equal, which is why
  // the cut may read red alone.
  const grey = '0.33 0.5 0.17 0 0 ';
  const inked = channels(ink).map((value) => `0 0 0 0 ${value / 255}`);
  return (
    filter('grey', `${grey.repeat(3)} 0 0 0 1 0`) +
    filter('cut', `${inked.join(' ')} -5 0 0 0 2.7`) +
    `<radialGradient id="${key}" gradientUnits="userSpaceOnUse" cx="100" cy="-400" r="1.7" spreadMethod="reflect"><stop stop-color="#000"/><stop offset="1" stop-color="#fff"/></radialGradient>` +
    `<g filter="url(#${key}-cut)"><g filter="url(#${key}-grey)">${drawing}</g><path d="${box(20, 20, 160, 200)}" fill="url(#${key})" opacity="0.5"/></g>`
  );
}

/** Paper with a toothed edge. */
function perforated(body: string): string {
  const { width, height } = sheet;
  // Half a step of offset keeps the corners whole: on the width the first tooth sits at 9.1 and
  // bites from 4.1 to 14.1.
  const along = (count: number, length: number) => Array.from({ length: count }, (_, at) => ((at + 0.5) * length) / count);
  const teeth = [
    ...along(11, width).flatMap((x) => [circle(x, 0, 5), circle(x, height, 5)]),
    ...along(14, height).flatMap((y) => [circle(0, y, 5), circle(width, y, 5)]),
  ];
  const key = id('teeth');
  return `<mask id="${key}"><path d="${box(0, 0, width, height)}" fill="#fff"/><path d="${teeth.join('')}" fill="#000"/></mask><g mask="url(#${key})">${body}</g>`;
}

function print({ name, setting, value, from = 'POSTAGE' }: Motif, tone: Tone): string {
  const ink = mix(tone.dark, tone.edge, 0.45);
  // Built once and used twice below, as tint and as engraving, so that colour and lines match.
  const drawing = settings[setting]() + solid(noto(name, { x: 100, y: 120, size: 118 }));
  const price = (x: number) =>
    area(circle(x, 36, 15), palette.cream) +
    line(circle(x, 36, 15), ink, 1.4) +
    lettering(String(value), { x, y: 36, size: 20, maxWidth: 22, colour: ink });
  return (
    shadingDefs +
    perforated(
      area(box(0, 0, sheet.width, sheet.height), down('#fffaf0', mix(palette.cream, palette.paperEdge, 0.35))) +
        area(box(14, 14, 172, 222, 3), slant(tone.base, tone.dark)) +
        line(box(18.5, 18.5, 163, 213, 2), mix(tone.light, '#ffffff', 0.3), 1.4) +
        clipped(window, `${area(window, palette.cream)}<g opacity="0.62">${drawing}</g>${engraved(drawing, ink)}`) +
        line(window, palette.cream, 3) +
        line(window, ink, 1) +
        lettering(from, { x: 100, y: 217, size: 19, colour: palette.cream }) +
        price(34) +
        price(166),
    )
  );
}

export interface Motif {
  /**
   * Picks the picture through noto; it is not printed as text.
   */
  name: string;
  /** What lies behind it. */
  setting: keyof typeof settings;
  value: number;
  /** The city that it comes from. */
  from?: string;
}

export function stamp(motif: Motif, tone: Tone): Icon {
  // Belongs to one call of stamp. Empty means not yet drawn, so a caller should keep the icon and
  // not make it anew each time.
  let image = '';
  return icon(() => {
    image ||= frozen({ ...sheet, body: print(motif, tone) }, 2);
    // At 0.35 the sheet measures 70 by 87.5, and the offsets centre it in the square of 100.
    return `<g transform="translate(15 6.2) scale(0.35)">${image}</g>`;
  });
}
