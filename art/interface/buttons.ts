import { mix } from '../kit/colour';
import { lettering, widthOf } from '../kit/lettering';
import { area, down, line, round, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import { sheen } from './effects/light';
import type { Icon } from './icons/icon';
import { goldShine, lifted, type Tone, tones, volume } from './paint';
import { box, circle, oval } from './shapes';

export interface Button {
  width: number;
  height: number;
  /** Teal for the main way on, gold for buying and claiming, ruby for no and delete. */
  tone?: Tone;
  /** One line, or two with a line break between them. */
  text?: string;
  icon?: Icon;
  /** A second icon and a number behind the text: what a tap costs. */
  price?: { icon: Icon; amount: string };
}

/** Free room around a button for its shadow, equal on all sides so that the button stands in the middle of its picture. */
const margin = 4;

/** A wide button: golden rim, a body of one tone with a thick lower lip, the text in cream. */
export function button({ width, height, tone = tones.teal, text, icon, price }: Button): string {
  const [w, h] = [width - 2 * margin, height - 2 * margin];
  const radius = h * 0.36;
  const rim = box(margin, margin, w, h, radius);
  const lip = box(margin + 3.5, margin + 3.5, w - 7, h - 7, radius - 3);
  const face = box(margin + 3.5, margin + 3.5, w - 7, h - 7 - h * 0.09, radius - 3);
  const { gold } = tones;
  return (
    lifted(area(rim, gold.edge), 2) +
    area(box(margin + 1, margin + 1, w - 2, h - 2, radius - 1), slant(goldShine, gold.light, gold.base, gold.dark, gold.base)) +
    area(lip, tone.edge) +
    area(face, down(mix(tone.light, tone.base, 0.25), tone.base, mix(tone.base, tone.dark, 0.7))) +
    volume(face, mix(tone.light, '#ffffff', 0.45), tone.dark, h * 0.07, 0.8) +
    clipped(face, area(oval(width / 2, margin, w * 0.56, h * 0.42), '#ffffff', 'opacity="0.16"')) +
    caption({ width, height, tone, text, icon, price })
  );
}

/** One piece of a button's caption, drawn from its left end. */
interface Piece {
  width: number;
  draw: (left: number) => string;
}

/** The icon, the text and the price in one centred row. The text takes the room that the others leave. */
function caption({ width, height, tone = tones.teal, text, icon, price }: Button): string {
  const y = height * 0.47;
  const gap = height * 0.11;
  const picture = (one: Icon, size: number): Piece => ({ width: size, draw: (left) => one({ x: left + size / 2, y, size }) });
  const words = (lines: string[], size: number): Piece => {
    const longest = Math.max(...lines.map((one) => widthOf(one, size)));
    const letters = { x: 0, size, colour: palette.cream, outline: tone.edge };
    const lineY = (at: number) => y + (at - (lines.length - 1) / 2) * size * 0.98;
    return {
      width: longest,
      draw: (left) => lines.map((one, at) => lettering(one, { ...letters, x: left + longest / 2, y: lineY(at) })).join(''),
    };
  };

  const before = icon ? [picture(icon, height * 0.6)] : [];
  const after = price ? [picture(price.icon, height * 0.56), words([price.amount], height * 0.42)] : [];
  const lines = text?.split('\n') ?? [];
  const fullSize = height * (lines.length > 1 ? 0.33 : 0.5);
  const room = width - height * 0.5 - [...before, ...after].reduce((sum, piece) => sum + piece.width + gap, 0);
  const size = Math.min(fullSize, (fullSize * room) / Math.max(1, ...lines.map((one) => widthOf(one, fullSize))));

  const pieces = [...before, ...(text ? [words(lines, size)] : []), ...after];
  let left = (width - pieces.reduce((sum, piece) => sum + piece.width + gap, -gap)) / 2;
  return pieces
    .map((piece) => {
      const drawn = piece.draw(left);
      left += piece.width + gap;
      return drawn;
    })
    .join('');
}

/** A round button: a golden ring, a disc of one tone and an icon on it. */
export function roundButton(icon: Icon, size: number, tone: Tone = tones.teal, iconShare = 0.65): string {
  const middle = size / 2;
  const radius = middle - margin;
  const { gold } = tones;
  const disc = circle(middle, middle, radius * 0.83);
  return (
    lifted(area(circle(middle, middle, radius), gold.edge), 1.5) +
    area(circle(middle, middle, radius - 1), slant(goldShine, gold.light, gold.base, gold.dark, gold.base)) +
    area(circle(middle, middle, radius * 0.87), tone.edge) +
    area(disc, round(tone.light, tone.base, tone.dark)) +
    volume(disc, mix(tone.light, '#ffffff', 0.4), tone.edge, radius * 0.12, 0.7) +
    icon({ x: middle, y: middle, size: size * iconShare })
  );
}

/** The round button that closes a panel. */
export const closeButton = (size: number) =>
  roundButton(
    ({ x, y, size: arm }) => {
      const reach = arm * 0.27;
      const cross = `M${x - reach},${y - reach}L${x + reach},${y + reach}M${x + reach},${y - reach}L${x - reach},${y + reach}`;
      return line(cross, tones.ruby.edge, arm * 0.3, `transform="translate(0 ${arm * 0.03})"`) + line(cross, palette.cream, arm * 0.2);
    },
    size,
    tones.ruby,
  );

/** A wide button over which a light runs from time to time. Time 1 is time 0 again. */
export function shiningButton(options: Button, time: number): string {
  const { width, height } = options;
  const [w, h] = [width - 2 * margin, height - 2 * margin];
  const pulse = Math.sin(time * Math.PI) ** 2;
  const rim = box(margin, margin, w, h, h * 0.36);
  return (
    (pulse > 0.02 ? line(rim, tones.sun.light, 3 + pulse * 2.5, `opacity="${pulse * 0.8}"`) : '') +
    button(options) +
    sheen(rim, width, height, time * 1.5)
  );
}
