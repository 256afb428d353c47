import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { frozen } from '../../kit/render';
import { id, noto } from '../../kit/svg';
import { type Tone, tones } from '../paint';
import { circle } from '../shapes';
import { type Icon, icon } from './icon';

/** Coins from far away or long ago: a drawing is struck into metal. What is bright in the drawing stands high on the coin. */

const size = 200;
const middle = size / 2;

/** Where the light comes from the upper left and what it leaves in the shade, as a layer of hard light over the metal. */
const relief = (key: string) =>
  `<filter id="${key}" filterUnits="userSpaceOnUse" x="0" y="0" width="${size}" height="${size}" color-interpolation-filters="sRGB">
<feColorMatrix in="SourceGraphic" values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  0.25 0.4 0.05 0.3 0"/><feGaussianBlur stdDeviation="1.1" result="fine"/>
<feGaussianBlur in="SourceAlpha" stdDeviation="5" result="round"/>
<feComposite in="fine" in2="round" operator="arithmetic" k2="0.6" k3="0.32"/>
<feDiffuseLighting surfaceScale="15" diffuseConstant="0.73" lighting-color="#fff"><feDistantLight azimuth="232" elevation="44"/></feDiffuseLighting>
<feColorMatrix values="0.78 0 0 0 0.13  0 0.8 0 0 0.1  0 0 0.78 0 0.13  0 0 0 1 0"/></filter>`;

const around = (count: number, draw: (at: number) => string) =>
  Array.from({ length: count }, (_, at) => `<g transform="rotate(${(at * 360) / count - 90} ${middle} ${middle})">${draw(at)}</g>`).join(
    '',
  );

const struck = new Map<string, string>();

/** The light on its relief takes time to compute, so a coin is drawn once. */
function disc(name: string, legend: string, tone: Tone): string {
  const known = struck.get(name + legend);
  if (known) return known;
  const key = id('relief');
  const drawing =
    `<path d="${circle(middle, middle, 97)}${circle(middle, middle, 90)}" fill="#fff" fill-rule="evenodd"/>` +
    around(64, () => area(circle(middle, 15, 2), '#fff')) +
    around(legend.length, (at) => lettering(legend[at]!, { x: middle, y: 27, size: 17, colour: '#fff' })) +
    noto(name, { x: middle, y: middle, size: 106 });
  const body =
    area(circle(middle, middle, 97), slant(tone.light, tone.base, tone.dark)) +
    `<clipPath id="${key}-edge"><path d="${circle(middle, middle, 97)}"/></clipPath>` +
    `<g style="mix-blend-mode:hard-light" clip-path="url(#${key}-edge)">${relief(key)}<g filter="url(#${key})">${drawing}</g></g>`;
  const image = frozen({ width: size, height: size, body: `<g style="isolation:isolate">${body}</g>` }, 1.5);
  struck.set(name + legend, image);
  return image;
}

const metal =
  (legend: string, tone: Tone) =>
  (name: string): Icon =>
    icon(() => `${area(circle(50, 50, 50), tone.edge)}<g transform="scale(${100 / size})">${disc(name, legend, tone)}</g>`);

const { clay, stone, gold } = tones;
const bronze: Tone = { ...clay, base: mix(clay.base, palette.wood, 0.3), dark: mix(clay.dark, palette.woodDark, 0.35) };
const silver: Tone = {
  light: mix(palette.stone, '#ffffff', 0.85),
  base: mix(palette.stone, '#f4f6ff', 0.55),
  dark: mix(palette.stone, palette.night, 0.2),
  edge: stone.edge,
};

export const bronzeCoin = metal('ATHENS · OLYMPIA · ', bronze);
export const silverCoin = metal('REX · DEI · GRATIA · ', silver);
export const goldCoin = metal('LIBERTY · UNION · ', gold);
