import { Resvg } from '@resvg/resvg-js';
import { toSvg } from './svg';

interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Noise {
  /** Waves a unit, across and down. */
  frequency: readonly [number, number];
  octaves: number;
  seed: number;
  /** A colour matrix that turns the noise into paint. */
  paint: string;
}

/**
 * What an image of noise is made of: its place and its source. Nothing takes longer to draw, so it is drawn once the
 * whole picture is, and no finer than its waves ask for.
 */
export const noise = ({ x, y, width, height }: Area, { frequency, octaves, seed, paint }: Noise): string =>
  `x="${x}" y="${y}" width="${width}" height="${height}" preserveAspectRatio="none" href="noise:${[x, y, width, height, ...frequency, octaves, seed, paint].join(' ')}"`;

/** Pixels for each wave, and the most for a unit. */
const [finenessOfWaves, finest] = [3, 1.5];

function sheet(wish: string): string {
  const [x, y, width, height, across, down, octaves, seed, ...paint] = wish.split(' ').map(Number);
  const pixels = (size: number, frequency: number) => Math.ceil(size * Math.min(finest, frequency * 2 ** (octaves - 1) * finenessOfWaves));
  const size = { width: pixels(width, across), height: pixels(height, down) };
  const area = `x="${x}" y="${y}" width="${width}" height="${height}"`;
  const body = `<filter id="noise" filterUnits="userSpaceOnUse" ${area} color-interpolation-filters="sRGB"><feTurbulence type="fractalNoise" baseFrequency="${across} ${down}" numOctaves="${octaves}" seed="${seed}"/><feColorMatrix values="${paint.join(' ')}"/></filter><g transform="scale(${size.width / width} ${size.height / height}) translate(${-x} ${-y})"><rect ${area} filter="url(#noise)"/></g>`;
  return `data:image/png;base64,${new Resvg(toSvg({ ...size, body }), { font: { loadSystemFonts: false } }).render().asPng().toString('base64')}`;
}

/** Fills in the noise that a drawing asks for. */
export const withNoise = (svg: string): string => svg.replace(/noise:([^"]+)/g, (_, wish: string) => sheet(wish));
