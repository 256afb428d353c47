import { roundButton } from './buttons';
import type { Icon } from './icons/icon';
import { dimmed, type Tone, tones } from './paint';
import { type Pictures, sized } from './picture';

/** The two looks of the round tabs at the left edge of a shop. */
export const tabs = (name: string, icons: readonly Icon[], tone: Tone = tones.paper): Pictures =>
  Object.fromEntries(
    icons.flatMap((icon, at) => {
      const draw = (size: number) => `<g transform="translate(2 0)">${roundButton(icon, size, tone, 0.66)}</g>`;
      return [
        [`${name}${at + 1}`, sized(116, 112, () => draw(112))],
        [`${name}${at + 1}_off`, sized(116, 112, () => dimmed(draw(112), 0.62))],
      ];
    }),
  );
