import { mix } from '../kit/colour';
import { archedLettering } from '../kit/lettering';
import { area, down, line, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import { lifted, type Tone, tones, volume } from './paint';

export interface Ribbon {
  /** The middle of the ribbon's band. */
  x: number;
  y: number;
  /** From tip to tip, with the tails. */
  width: number;
  height: number;
  tone?: Tone;
  text?: string;
}

/** How far the band rises in its middle. */
const riseOf = (height: number) => height * 0.14;

/** The band of a ribbon, arched upward. */
export function ribbonBand({ x, y, width, height, tone = tones.teal }: Ribbon): string {
  const [left, right, top, bottom] = [x - width / 2, x + width / 2, y - height / 2, y + height / 2];
  const rise = 2 * riseOf(height);
  const band = `M${left},${top}Q${x},${top - rise} ${right},${top}V${bottom}Q${x},${bottom - rise} ${left},${bottom}Z`;
  return (
    line(band, tone.edge, 3) +
    area(band, down(mix(tone.light, tone.base, 0.3), tone.base, mix(tone.base, tone.dark, 0.75))) +
    volume(band, tone.light, tone.dark, height * 0.1, 0.7)
  );
}

/** Two fine lines along the edges of the same band. */
export function ribbonSeams({ x, y, width, height }: Ribbon, colour: string = palette.goldLight): string {
  const seam = (at: number) => `M${x - width / 2 + 5},${at}Q${x},${at - 2 * riseOf(height)} ${x + width / 2 - 5},${at}`;
  return line(seam(y - height * 0.36) + seam(y + height * 0.36), colour, height * 0.03, 'opacity="0.85"');
}

/** One folded end: the swallow tail points away from the band, whose lower corner is the given point. */
export function ribbonTail(x: number, y: number, length: number, height: number, side: 1 | -1, tone: Tone = tones.teal): string {
  const at = (out: number, below: number) => `${x + side * out},${y + below}`;
  const tail = `M${at(-length * 0.3, -height)}L${at(length, -height * 0.94)}L${at(length * 0.68, -height * 0.42)}L${at(length, height * 0.1)}L${at(-length * 0.3, 0)}Z`;
  return line(tail, tone.edge, 3) + area(tail, down(tone.base, tone.dark)) + volume(tail, tone.light, tone.edge, height * 0.08, 0.5);
}

/** A headline ribbon with its two folded tails and, if given, its title. */
export function ribbon(options: Ribbon): string {
  const { x, y, width, height, tone = tones.teal, text } = options;
  const tailLength = height * 0.62;
  const half = width / 2 - tailLength;
  const drop = height * 0.2;
  const end = (side: 1 | -1) => {
    const corner = x + side * half;
    const fold = `M${corner},${y + height / 2}L${corner - side * tailLength * 0.3},${y + height / 2 + drop}V${y + height / 2 - 4}Z`;
    return ribbonTail(corner, y + height / 2 + drop, tailLength, height, side, tone) + area(fold, slant(tone.dark, tone.edge));
  };
  const title = text
    ? archedLettering(
        text,
        { span: half * 2, rise: riseOf(height) },
        {
          x,
          y: y + height * 0.02,
          size: height * 0.56,
          colour: palette.cream,
          outline: tone.edge,
          outlineWidth: height * 0.07,
          maxWidth: half * 2 - height * 0.5,
        },
      )
    : '';
  const band = { ...options, width: half * 2 };
  return lifted(end(-1) + end(1) + ribbonBand(band)) + ribbonSeams(band) + title;
}
