import type { Strip } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { colours, shaded, sunlit } from '../lib/colour';
import { painted } from '../lib/picture';

/* Reraza before her home, seen from afar: she waits and wags, and at times she runs a round. */

const coat = mix(palette.woodLight, palette.goldDark, 0.3);
const ears = palette.woodDark;
const white = mix(colours.white, coat, 0.12);

interface Moment {
  /** -1 to 1: from side to side. */
  wag: number;
  /** How far the legs are apart in the run, -1 to 1; at rest she stands. */
  stride?: number;
  /** Degrees. */
  nod?: number;
}

const leg = (x: number, swing: number, colour: string) => {
  const way = `M${x},-11Q${x + swing * 3},-6 ${x + swing * 7},${-1.5 - Math.abs(swing) * 1.5}h-1.500`;
  return line(way, shaded(colour, 0.4), 5) + line(way, colour, 3.8);
};

const outlined = (path: string, colour: string) => line(path, shaded(colour, 0.45), 1.4) + area(path, colour);

/** She looks to the left; her feet stand around 0, 0. */
function dog({ wag, stride = 0, nod = 0 }: Moment): string {
  const far = shaded(coat, 0.22);
  return (
    leg(-6, -stride, far) +
    leg(8, stride, far) +
    `<g transform="translate(11 -17) rotate(${(wag * 17 - 9).toFixed(1)})">${outlined('M-2,2C2,-2 4,-8 9,-11C12,-9 9,-1 3,4Z', coat)}</g>` +
    outlined('M-11,-20C-6,-23 6,-22 11,-19C15,-16 14,-9 10,-8C4,-6 -5,-6 -10,-8C-14,-11 -14,-17 -11,-20Z', coat) +
    area('M-11,-19C-7,-16 -6,-10 -9,-7.500C-14,-10 -14,-16 -11,-19Z', white) +
    area('M-4,-21C3,-22 9,-20 11,-17C5,-18 0,-18 -5,-18Z', sunlit(coat, 0.45)) +
    leg(-8, stride, coat) +
    leg(10, -stride, coat) +
    line('M-13,-17Q-9,-15 -5,-19', palette.ruby, 2.8) +
    `<g transform="rotate(${nod.toFixed(1)} -10 -20)">` +
    outlined(
      'M-17,-31C-12,-35 -5,-33 -4,-27C-3,-21 -7,-17 -12,-18C-15,-18 -18,-18 -20,-20C-23,-21 -23,-25 -20,-26C-19,-27 -18,-29 -17,-31Z',
      coat,
    ) +
    area('M-17,-25C-14,-23 -13,-19 -15,-18C-18,-18 -22,-20 -22.500,-22C-22,-25 -19,-26 -17,-25Z', white) +
    `<circle cx="-21.700" cy="-23.800" r="1.800" fill="${palette.night}"/><circle cx="-15" cy="-27.500" r="1.500" fill="${palette.night}"/><circle cx="-15.500" cy="-28" r="0.5" fill="#fff"/>` +
    outlined('M-10,-33C-5,-36 -1,-32 -2,-25C-5,-22 -8,-25 -9,-29Z', ears) +
    '</g>'
  );
}

const shadow = `<ellipse cx="2" cy="0" rx="16" ry="4.500" fill="${palette.night}" opacity="0.28"/>`;

const waiting = { width: 52, height: 48 };
const running = { width: 101, height: 60 };
/** Where she stands in the smaller picture; the larger one reaches further to the left and up. */
const place = { x: 27, y: 41 };

export const dogWaits: Strip = {
  ...waiting,
  frames: 16,
  loop: true,
  draw: (time) =>
    painted(
      `<g transform="translate(${place.x} ${place.y})">${shadow}${dog({ wag: Math.sin(time * Math.PI * 8), nod: 5 * Math.sin(time * Math.PI * 2) })}</g>`,
      waiting,
    ),
};

export const dogRuns: Strip = {
  ...running,
  frames: 24,
  draw: (time) => {
    const around = (time * time * (3 - 2 * time) * 0.6 + time * 0.4) * Math.PI * 2;
    const x = place.x + 49 - 24 * (1 - Math.cos(around));
    const y = place.y + 12 - Math.max(10 * -Math.sin(around), -1.5 * Math.sin(around));
    const pace = Math.sin(time * Math.PI);
    // She turns at the far end and once more when she is back.
    const facing =
      time < 0.42
        ? 1
        : time < 0.54
          ? Math.cos(((time - 0.42) / 0.12) * Math.PI)
          : time < 0.88
            ? -1
            : -Math.cos(((time - 0.88) / 0.12) * Math.PI);
    const wide = Math.sign(facing || 1) * Math.max(0.4, Math.abs(facing));
    const stride = Math.sin(time * Math.PI * 12) * Math.min(1, pace * 2.5);
    return painted(
      `<g transform="translate(${x.toFixed(2)} ${y.toFixed(2)})">${shadow}<g transform="translate(0 ${(-2.4 * Math.abs(stride)).toFixed(2)}) scale(${wide.toFixed(3)} 1)">${dog({ wag: Math.sin(time * Math.PI * 8), stride })}</g></g>`,
      running,
    );
  },
};
