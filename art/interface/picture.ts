import { area } from '../kit/paint';
import { palette } from '../kit/palette';
import { noto, type Picture } from '../kit/svg';
import { counter } from './bars';
import { type Button, button, roundButton } from './buttons';
import type { Icon } from './icons/icon';
import { rounded, type Tone, tones } from './paint';
import type { Painting } from './paintings/painting';
import { panel, panelMargin } from './panels';
import { box } from './shapes';

/** Pictures by the name under which the game loads them. */
export type Pictures = Record<string, () => Picture>;

export const sized = (width: number, height: number, draw: (width: number, height: number) => string) => (): Picture => ({
  width,
  height,
  body: draw(width, height),
});

/** A painting at its own size. */
export const whole = ({ width, height, draw }: Painting) => sized(width, height, draw);

/** A wide button as a picture. */
export const labelled = (width: number, height: number, options: Omit<Button, 'width' | 'height'>) =>
  sized(width, height, () => button({ width, height, ...options }));

/** An icon that fills its picture. */
export const alone = (width: number, height: number, icon: Icon) =>
  sized(width, height, () => icon({ x: width / 2, y: height / 2, size: Math.min(width, height) }));

export const roundOf = (width: number, height: number, icon: Icon, tone: Tone = tones.teal, share = 0.65) =>
  sized(width, height, () => {
    const size = Math.min(width, height);
    return `<g transform="translate(${(width - size) / 2} ${(height - size) / 2})">${roundButton(icon, size, tone, share)}</g>`;
  });

/** A counter plate in a pop-up; the game writes the number. */
export const stock = (icon: Icon) => sized(124, 46, (width, height) => counter(width, height, icon));

/** A button on which the game writes the price at the right. */
export const payWith = (icon: Icon, tone: Tone) =>
  sized(200, 64, (width, height) => button({ width, height, tone }) + icon({ x: 52, y: height * 0.47, size: 42 }));

/** A picture of the Noto set, used like an icon: its flat colours are rounded like everything else. */
export const object =
  (name: string): Icon =>
  ({ x, y, size, rotation = 0, mirror = false }) =>
    `<g transform="translate(${x} ${y}) rotate(${rotation}) scale(${mirror ? -size : size} ${size}) scale(${1 / 128})">${rounded(noto(name, { x: 0, y: 0, size: 128 }))}</g>`;

/** A picture in the middle of a dark veil that covers the widest screen. The size is that of what stands on the veil. */
export const onVeil = (width: number, height: number, draw: (width: number, height: number) => string) =>
  sized(
    1400,
    640,
    (screenWidth, screenHeight) =>
      `${area(box(0, 0, screenWidth, screenHeight), palette.night, 'opacity="0.6"')}<g transform="translate(${(screenWidth - width) / 2} ${(screenHeight - height) / 2})">${draw(width, height)}</g>`,
  );

/** An empty panel on a veil. The size is that of the visible frame. */
export const veiledPanel = (frameWidth: number, frameHeight: number) =>
  onVeil(frameWidth + 2 * panelMargin, frameHeight + 2 * panelMargin, (width, height) => panel({ width, height, flowerSize: 88 }));
