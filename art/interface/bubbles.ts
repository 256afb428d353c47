import { mix } from '../kit/colour';
import { paragraph } from '../kit/lettering';
import { across, area, line, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import { leaf } from './flowers';
import type { Icon } from './icons/icon';
import { goldLine, paper } from './materials';
import { medallion } from './medallion';
import { lifted, type Tone, tones, volume } from './paint';
import { box } from './shapes';

/** Everything that speaks: the boxes of conversations, the bubbles of tutorials and tips. */

/** A sheet of paper with a coloured edge and a soft shadow, of any outline. */
export function speaking(outline: string, tone: Tone, edge: number): string {
  return (
    lifted(line(outline, tone.edge, edge * 2 + 3)) +
    line(outline, slant(tone.light, tone.base, tone.dark), edge * 2) +
    line(outline, tone.light, edge * 0.5, `transform="translate(${-edge * 0.35} ${-edge * 0.45})" opacity="0.8"`) +
    paper(outline)
  );
}

/**
 * The wide box of a conversation. Its point and its name plate lie on the speaker's side. The picture ends with the screen:
 * the dusk below the box hides the lower ends of those who stand behind it.
 */
export function speechBox(width: number, height: number, side: 'left' | 'right'): string {
  const [x, y, w, h, r] = [16, 34, width - 32, height - 70, 30];
  const mirrored = (value: number) => (side === 'left' ? value : width - value);
  const sweep = side === 'left' ? 1 : 0;
  const [near, far] = [mirrored(x), mirrored(x + w)];
  const step = side === 'left' ? r : -r;
  const arc = (toX: number, toY: number) => `A${r},${r} 0 0 ${sweep} ${toX},${toY}`;
  const outline =
    `M${near},${y + r}${arc(near + step, y)}H${mirrored(128)}Q${mirrored(124)},${y - 8} ${mirrored(100)},${y - 20}Q${mirrored(164)},${y - 17} ${mirrored(190)},${y}` +
    `H${far - step}${arc(far, y + r)}V${y + h - r}${arc(far - step, y + h)}H${near + step}${arc(near, y + h - r)}Z`;
  const plateX = side === 'left' ? width / 2 - 309 : width / 2 + 309;
  const dusk = mix(palette.night, '#000000', 0.5);
  const fade = `${dusk}00`;
  return (
    area(box(0, y + h - r, width, height - y - h + r), across(fade, ...Array(14).fill(dusk), fade)) +
    speaking(outline, tones.gold, 5) +
    line(box(x + 12, y + 11, w - 24, h - 22, 20), tones.gold.dark, 1.2, 'opacity="0.5"') +
    namePlate(plateX, height / 2 + 72, 280, 39)
  );
}

/** A teal plate for a name, with a leaf at each end. */
function namePlate(x: number, y: number, width: number, height: number): string {
  const { teal } = tones;
  const outline = box(x - width / 2, y - height / 2, width, height, height / 2);
  const leaves = (side: 1 | -1) => {
    const end = x + (side * width) / 2 - side * 6;
    const out = side === 1 ? 0 : Math.PI;
    return leaf(end, y, 26, out - 0.5 * side) + leaf(end, y, 26, out + 0.5 * side);
  };
  return (
    leaves(-1) +
    leaves(1) +
    lifted(area(outline, teal.edge), 3) +
    area(outline, slant(teal.light, teal.base, teal.dark)) +
    volume(outline, teal.light, teal.dark, 4) +
    goldLine(outline, 2.6)
  );
}

export interface Bubble {
  width: number;
  height: number;
  /** Colour of the edge: it tells in which part of the game the player is. */
  tone?: Tone;
  /** Who speaks or what it is about; it sits in a ring at the right end. */
  emblem?: Icon;
  /** How much of the ring's width it takes. */
  share?: number;
}

/** A tutorial bubble. Its text stands to the left of the emblem. */
export function tutorialBubble({ width, height, tone = tones.teal, emblem, share }: Bubble): string {
  const outline = box(13, 13, width - 26, height - 28, 24);
  const radius = height * 0.33;
  const [x, y] = [width - radius - 16, height / 2 - 1];
  return speaking(outline, tone, 5) + (emblem ? medallion({ x, y, radius, picture: emblem, share, tone }) : '');
}

/** A tip under a counter, its point at the middle of the upper edge. */
export function tipBubble(width: number, height: number): string {
  const [x, y, w, h, r] = [11, 26, width - 24, height - 40, 20];
  const middle = width / 2;
  const corner = `a${r},${r} 0 0 1`;
  const outline = `M${x + r},${y}H${middle - 16}Q${middle - 5},${y - 4} ${middle},${y - 18}Q${middle + 5},${y - 4} ${middle + 16},${y}H${x + w - r}${corner} ${r},${r}V${y + h - r}${corner} ${-r},${r}H${x + r}${corner} ${-r},${-r}V${y + r}${corner} ${r},${-r}Z`;
  return speaking(outline, tones.gold, 3.5);
}

/** What the dog says: a bubble whose point looks down to her. */
export function dogBubble(width: number, height: number, text: string): string {
  const [x, y, w, h, r] = [11, 8, width - 24, height - 38, 22];
  const middle = width / 2;
  const corner = `a${r},${r} 0 0 1`;
  const outline = `M${x + r},${y}H${x + w - r}${corner} ${r},${r}V${y + h - r}${corner} ${-r},${r}H${middle + 16}Q${middle + 5},${y + h + 4} ${middle},${y + h + 18}Q${middle - 5},${y + h + 4} ${middle - 16},${y + h}H${x + r}${corner} ${-r},${-r}V${y + r}${corner} ${r},${-r}Z`;
  return speaking(outline, tones.gold, 3.5) + paragraph(text, { x: middle, y: y + h / 2, size: 21, wrap: w - 34, font: 'hand' });
}
