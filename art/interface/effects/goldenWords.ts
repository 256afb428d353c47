import { mix } from '../../kit/colour';
import { type Arch, archedLettering, widthOf } from '../../kit/lettering';
import { down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { goldShine, lifted, tones } from '../paint';
import { flyingSparks, slowingDown } from './light';

const flat: Arch = { span: 1000, rise: 0 };

interface Words {
  x: number;
  y: number;
  size: number;
  arch: Arch;
}

/** The dark ground that holds the letters together. */
function ground(text: string, { x, y, size, arch }: Words): string {
  const plum = mix(palette.night, palette.rubyDark, 0.35);
  return archedLettering(text, arch, { x, y: y + size * 0.045, size, colour: plum, outline: plum, outlineWidth: size * 0.28 });
}

/** Polished gold with a dark edge below, a light one above, and a line of light across every letter. */
function face(text: string, { x, y, size, arch }: Words): string {
  const { gold } = tones;
  const edge = (colour: string, width: number, lift: number) =>
    archedLettering(text, arch, { x, y: y - size * lift, size, colour, outline: colour, outlineWidth: size * width });
  const polish = down('#fffdf0', goldShine, gold.light, gold.base, mix(gold.dark, gold.base, 0.4), gold.light);
  return edge(gold.dark, 0.11, 0) + edge(gold.light, 0.045, 0.014) + archedLettering(text, arch, { x, y, size, colour: polish });
}

/** A title in gold on a dark ground. */
export const goldenWords = (text: string, words: Words) => lifted(ground(text, words), 6) + face(text, words);

/** The same words written letter by letter, each with a few sparks. At time 1 they stand complete. */
export function writtenInGold(text: string, x: number, y: number, size: number, time: number): string {
  const spacing = size * 0.05;
  const start = x - (widthOf(text, size) + spacing * (text.length - 1)) / 2;
  const letters = [...text].flatMap((letter, at) => {
    const since = (time * 1.3 - (at / text.length) * 0.9) / 0.25;
    const middle = start + widthOf(text.slice(0, at), size) + spacing * at + widthOf(letter, size) / 2;
    return since > 0 ? [{ letter, since, middle }] : [];
  });
  const all = (draw: typeof face) =>
    letters.map(({ letter, since, middle }) => {
      const grown = slowingDown(Math.min(1, since)) * (1 + 0.25 * Math.sin(Math.min(1, since) * Math.PI));
      return `<g transform="translate(${middle} ${y}) scale(${grown})">${draw(letter, { x: 0, y: 0, size, arch: flat })}</g>`;
    });
  const sparks = letters.map(({ since, middle }, at) => (since < 1.6 ? flyingSparks(middle, y, size * 0.75, 7, since / 1.6, at + 3) : ''));
  return [...all(ground), ...all(face), ...sparks].join('');
}
