import { mix } from '../../kit/colour';
import { area, down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { colours, shaded, sunlit } from './colour';
import { onShadyWall, onSunnyWall, pathThrough, type Spot } from './projection';

/*
 * Vehicles drive along `a`, to the lower right: we see their left side in the sun and their nose in the shade.
 * A hull is a side view drawn out over the width, so that bonnets, windscreens and roofs bend as they should.
 */

/** A corner of a side view: its distance from the tail, its height, and how far it is rounded off. */
export type Corner = readonly [x: number, up: number, round?: number];

const short = (value: number) => Number(value.toFixed(2));

/** A side view as a line of many points; it runs from the foot of the tail over the top to the foot of the nose. */
function bent(corners: readonly Corner[]): [number, number][] {
  return corners.flatMap(([x, up, round = 0], i): [number, number][] => {
    const [before, after] = [corners[i - 1], corners[i + 1]];
    if (!round || !before || !after) return [[x, up]];
    const towards = ([toX, toUp]: Corner) => {
      const share = Math.min(0.5, round / Math.hypot(toX - x, toUp - up));
      return [x + (toX - x) * share, up + (toUp - up) * share] as const;
    };
    const [start, end] = [towards(before), towards(after)];
    return Array.from({ length: 6 }, (_, step) => {
      const t = step / 5;
      const [first, middle, last] = [(1 - t) ** 2, 2 * t * (1 - t), t * t];
      return [first * start[0] + middle * x + last * end[0], first * start[1] + middle * up + last * end[1]];
    });
  });
}

/** Where a vehicle, or a part of one, stands: the back corner of its tail, and its width. */
export interface Track extends Spot {
  d: number;
}

interface HullLook {
  colour: string;
  side?: string; // art on the side, drawn flat: x from the tail, upwards negative
  nose?: string; // art on the front, drawn flat: x from the corner next to the sunny side
}

export function hull({ a, b, d, h = 0 }: Track, corners: readonly Corner[], { colour, side = '', nose = '' }: HullLook): string {
  const line = bent(corners);
  const strips = line.slice(1).map(([x, up], i) => {
    const [fromX, fromUp] = line[i]!;
    const length = Math.hypot(x - fromX, up - fromUp) || 1;
    const [forward, upward] = [(fromUp - up) / length, (x - fromX) / length];
    if (forward + 1.2 * upward <= 0.02) return { x, art: '' };
    const light = 0.36 * upward - 0.4 * forward;
    const fill = light > 0 ? sunlit(colour, light) : shaded(colour, -light);
    const far = { a: a + fromX, b, h: h + fromUp };
    const next = { a: a + x, b, h: h + up };
    const path = pathThrough([far, next, { ...next, b: b + d }, { ...far, b: b + d }]);
    return { x: x + fromX, art: `<path d="${path}" fill="${fill}" stroke="${fill}" stroke-width="0.6"/>` };
  });
  const outline = `M${line.map(([x, up]) => `${short(x)} ${short(-up)}`).join('L')}z`;
  const edge = outline.slice(0, -1);
  const face = area(outline, down(sunlit(colour, 0.2), colour, shaded(colour, 0.14)));
  const rim = `<path d="${edge}" fill="none" stroke="${sunlit(colour, 0.6)}" stroke-width="1" opacity="0.8"/>`;
  return [
    ...strips.sort((one, other) => one.x - other.x).map(({ art }) => art),
    onShadyWall({ a: a + Math.max(...line.map(([x]) => x)), b: b + d, h }, nose),
    onSunnyWall({ a, b: b + d, h }, face + clipped(outline, side) + rim),
  ].join('');
}

const glass = { light: mix(palette.sky, palette.cream, 0.35), dark: mix(palette.tealDark, palette.sky, 0.45) };

/** A window in the side of a vehicle, told by its corners. */
export function sideWindow(corners: readonly Corner[]): string {
  const line = bent(corners);
  const path = `M${line.map(([x, up]) => `${short(x)} ${short(-up)}`).join('L')}z`;
  const [left, top] = [Math.min(...line.map(([x]) => x)), Math.max(...line.map(([, up]) => up))];
  const gleam = `<path d="M${left + 1} ${-top + 9}l7 -10h3.4l-9 13z" fill="${colours.white}" opacity="0.55"/>`;
  return (
    area(path, down(glass.dark, glass.light), `stroke="${palette.night}" stroke-opacity="0.35" stroke-width="0.8"`) + clipped(path, gleam)
  );
}

/** The glass in a slope that rises from the bonnet to the roof; `frame` is left free at all sides. */
export function windscreen({ a, b, d, h = 0 }: Track, [footX, foot]: Corner, [topX, top]: Corner, frame = 2): string {
  const at = (share: number, across: number): Spot => ({
    a: a + footX + (topX - footX) * share,
    b: b + across,
    h: h + foot + (top - foot) * share,
  });
  const [low, high] = [0.1, 0.88];
  const quad = (from: number, to: number) => pathThrough([at(low, to), at(high, to), at(high, from), at(low, from)]);
  const gleam = pathThrough([at(low, d * 0.72), at(high, d * 0.5), at(high, d * 0.34), at(low, d * 0.56)]);
  return (
    area(quad(frame, d - frame), down(shaded(glass.dark, 0.1), mix(glass.dark, glass.light, 0.7))) +
    area(gleam, colours.white, 'opacity="0.35"')
  );
}

/** A wheel in its arch, as art for the side of a vehicle. */
export function wheel(x: number, radius: number, hub: string = colours.white, tyre: string = shaded(palette.stoneDark, 0.62)): string {
  return `<g transform="translate(${x} ${-radius})"><circle r="${radius}" fill="${tyre}"/><circle r="${short(radius * 0.94)}" fill="none" stroke="${sunlit(tyre, 0.22)}" stroke-width="0.8"/><circle r="${short(radius * 0.58)}" fill="${shaded(hub, 0.22)}"/><circle cx="-0.3" cy="-0.3" r="${short(radius * 0.48)}" fill="${hub}"/><circle r="${short(radius * 0.18)}" fill="${shaded(hub, 0.35)}"/></g>`;
}

/** The dark room round a wheel. */
export const wheelArch = (x: number, radius: number) =>
  `<circle cx="${x}" cy="${-radius}" r="${radius + 1.6}" fill="${shaded(palette.stoneDark, 0.8)}"/>`;

/** All that touches the ground: the shade under a vehicle and the tyres that show below its nose. */
export function underside({ a, b, d }: Track, length: number, radius: number): string {
  const tyre = (across: number) =>
    onShadyWall(
      { a: a + length - 2.5, b: b + d - across },
      `<rect y="-7" width="5" height="7" rx="1.4" fill="${shaded(palette.stoneDark, 0.68)}"/>`,
    );
  const shade = (grow: number, opacity: number) =>
    `<path d="${pathThrough([
      { a: a - grow, b: b - grow },
      { a: a + length + 4 + grow, b: b - grow },
      { a: a + length + 4 + grow, b: b + d + grow },
      { a: a - grow, b: b + d + grow },
    ])}" fill="#16282a" opacity="${opacity}" stroke="#16282a" stroke-width="3" stroke-linejoin="round"/>`;
  const chassis = onShadyWall(
    { a: a + length - 3, b: b + d },
    `<rect y="-${radius}" width="${d}" height="${radius - 2.5}" fill="${palette.night}"/>`,
  );
  return shade(1, 0.16) + shade(-1.5, 0.3) + chassis + tyre(1) + tyre(d - 6);
}

export const chrome = mix(colours.white, palette.stone, 0.35);

/** Round lamps, a grille and a bumper, as art for a nose of this width. */
export function face(width: number, up: number, lamp = 2.7): string {
  const eye = (x: number) =>
    `<circle cx="${x}" cy="${-up}" r="${lamp + 0.9}" fill="${chrome}"/><circle cx="${x}" cy="${-up}" r="${lamp}" fill="${palette.goldLight}"/><circle cx="${x - 0.8}" cy="${-up - 0.8}" r="${lamp * 0.4}" fill="${colours.white}"/>`;
  const grille = `<rect x="${width / 2 - 4.5}" y="${-up - 1.5}" width="9" height="4.4" rx="1.6" fill="${shaded(palette.stoneDark, 0.5)}"/><path d="M${width / 2 - 4} ${-up + 0.7}h8" stroke="${chrome}" stroke-width="0.9"/>`;
  return `${eye(4.6)}${eye(width - 4.6)}${grille}<rect x="0.5" y="${-up + 5}" width="${width - 1}" height="2.6" rx="1.2" fill="${chrome}"/>`;
}

/** A small friendly car, 56 long. */
export function smallCar({ a, b, h }: Spot, colour: string, roof: string = colours.white): string {
  const track: Track = { a, b, h, d: 27 };
  const cabin: Track = { a, b: b + 2.2, h, d: 22.6 };
  const wheels = [12, 44];
  const arches = wheels.map((x) => wheelArch(x, 6)).join('');
  return [
    underside(track, 56, 6),
    hull(
      track,
      [
        [0, 4],
        [0, 17, 5],
        [30, 18, 3],
        [55, 15.5, 7],
        [56, 4],
      ],
      {
        colour,
        side: `<path d="M1 -10.5H55" stroke="${chrome}" stroke-width="1.1"/><path d="M19.5 -4V-17M36 -4V-17" stroke="${shaded(colour, 0.35)}" stroke-width="0.8"/><path d="M31 -13.4h3.4" stroke="${chrome}" stroke-width="1.3"/>${arches}<rect y="-5.4" width="56" height="1.6" fill="${chrome}"/>${arches}`,
        nose: face(27, 11),
      },
    ),
    hull(
      cabin,
      [
        [4, 16.5],
        [9, 30, 6],
        [30, 30.5, 5],
        [40.5, 16.5],
      ],
      {
        colour: roof,
        side:
          sideWindow([
            [8.2, 18],
            [11.2, 27.4, 3],
            [19.4, 27.4],
            [19.4, 18],
          ]) +
          sideWindow([
            [21.6, 18],
            [21.6, 27.4],
            [29.4, 27.4, 2],
            [36, 18],
          ]),
      },
    ),
    windscreen(cabin, [40.5, 16.5], [31.5, 29.5]),
    onSunnyWall({ a, b: b + 27.6, h }, wheels.map((x) => wheel(x, 6)).join('')),
  ].join('');
}
