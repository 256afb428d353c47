import { paragraph } from '../../kit/lettering';
import { palette } from '../../kit/palette';
import { box, fill } from '../../scenes/lib/brush';
import { painted } from './cels';
import { type Placed, screen } from './film';
import { course } from './motion';

/** Words in handwriting over the lower edge: the film has no voice. */
export function caption(text: string, from: number, to: number): (time: number) => Placed {
  const words = paragraph(text, {
    x: screen.width / 2,
    y: 70,
    size: 44,
    font: 'hand',
    colour: palette.cream,
    outline: '#1d1024',
    outlineWidth: 9,
    wrap: 860,
  });
  const cel = painted(screen.width, 140, words);
  const opacity = course([from, 0], [from + 0.4, 1], [to - 0.4, 1], [to, 0]);
  return (time) => ({ cel, x: screen.width / 2, y: 500, opacity: opacity(time) });
}

/** Until a film runs, its first picture carries a title in white. Therefore films begin dim, and the light comes up. */
export function lightsUp(): (time: number) => Placed {
  const cel = painted(screen.width, screen.height, fill(box(screen), '#120a1c'));
  const opacity = course([0, 0.68], [1, 0]);
  return (time) => ({ cel, x: screen.width / 2, y: screen.height / 2, opacity: opacity(time) });
}
