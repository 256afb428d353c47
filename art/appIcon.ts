import { portrait } from './interface/icons/portraits';
import { locket } from './interface/logo';
import { lifted } from './interface/paint';
import { box, circle } from './interface/shapes';
import { area, line, round } from './kit/paint';
import type { Picture } from './kit/svg';
import { clipped } from './kit/svg';
import { orvia } from './people/cast/orvia';

const size = 512;
const whole = box(0, 0, size, size);
const picture = (body: string): Picture => ({ width: size, height: size, body });

/** The evening sky behind her. */
const ground = () => area(whole, round('#ffe9b0', '#f0a06a', '#8b4a7c'));

/** Orvia and her keepsake, around the middle of the picture. `share` is how much of its width they may take. */
function subject(share: number): string {
  const at = (place: number) => size / 2 + (place - 0.5) * size * share;
  return (
    clipped(whole, portrait(orvia.person)({ x: at(0.5), y: at(0.57), size: size * share * 0.86 })) +
    lifted(locket({ x: at(0.79), y: at(0.79), size: size * share * 0.33 }), 6 * share)
  );
}

export const appIcon = () => picture(ground() + subject(1));

/** Android cuts icons to a shape of the phone's own, which shows two thirds of each layer. */
export const iconLayers = { ground: () => picture(ground()), subject: () => picture(subject(0.6)) };

/** The locket as Android shows it in its status line: white, and clear around. */
export const noticeIcon = () =>
  picture(line(circle(256, 276, 190), '#ffffff', 44) + line(circle(256, 52, 30), '#ffffff', 24) + area(heart, '#ffffff'));

const heart =
  'M256,384C186,334 158,298 158,258C158,224 184,204 210,204C232,204 248,218 256,238C264,218 280,204 302,204C328,204 354,224 354,258C354,298 326,334 256,384Z';
