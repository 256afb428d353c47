import { clipped } from '../kit/svg';
import { darker, lighter } from './colour';
import { blob, points } from './geometry';
import { hanging } from './hair';
import type { Horse, HorsePose } from './horse';
import { line, shape, solid, spot } from './paint';

/** The head is turned a little to the viewer: brow and nose are seen from the front, the cheek from the side. */

/** Its outline; the chin sinks with the jaw. */
export const skull = (jaw = 0) =>
  blob(
    points(
      `182 58, 158 62, 138 78, 127 98, 125 114, 112 136, 92 160, 74 178, 62 194, 60 208, ${68 + jaw} ${219 + jaw * 5}, ${84 + jaw * 2} ${228 + jaw * 11}, ${102 + jaw} ${226 + jaw * 10}, 120 ${212 + jaw * 4}, 146 200, 176 188, 202 168, 214 138, 212 102, 202 74`,
    ),
  );

function eye(coat: string, look: NonNullable<HorsePose['eyes']>): string {
  const dark = darker(coat, 0.78);
  const lashes = line('M189 118L198 114M187 112L195 106', dark, 2.4);
  const shutEye = (near: string, far: string, lash: string) =>
    spot(174, 126, 46, 40, darker(coat, 0.2), 0.4) + line(near, dark, 3.6) + line(far, dark, 3) + line(lash, dark, 2.2);
  if (look === 'happy') return shutEye('M158 131Q164 114 176 115Q187 118 190 130', 'M128 117Q133 108 139 117', 'M190 130l8 2M187 124l8 -1');
  if (look === 'shut') return shutEye('M158 123Q164 137 176 137Q187 134 190 122', 'M128 114Q133 121 139 116', 'M188 128l8 4M182 134l6 6');
  const near = 'M158 126C158 112 167 106 176 107C186 108 191 116 190 126C189 136 181 141 173 140C164 139 158 134 158 126Z';
  const lid = look === 'half' ? `<path d="M150 100H200V125Q176 118 150 123Z" fill="${darker(coat, 0.12)}"/>` : '';
  return (
    // The far eye looks around the edge of the brow.
    `<path d="M127 104Q140 102 139 116Q137 127 128 125Q124 114 127 104Z" fill="#1d0f12"/><circle cx="131" cy="110" r="2.400" fill="#fff"/>${line('M125 104Q134 99 140 109', dark, 3)}` +
    spot(174, 124, 56, 52, darker(coat, 0.3), 0.35) +
    clipped(
      near,
      `<path d="${near}" fill="#5a2f1a"/>${spot(173, 134, 32, 20, '#e09a52', 0.95)}<ellipse cx="172" cy="122" rx="9" ry="11" fill="#1d0f12"/>
       <circle cx="167" cy="116" r="5" fill="#fff"/><circle cx="181" cy="131" r="2.300" fill="#fff" opacity=".85"/>${lid}`,
    ) +
    line(look === 'half' ? 'M157 123Q176 117 191 125' : 'M157 124C157 110 167 105 176 105C187 106 192 115 191 125', dark, 3.8) +
    line('M160 135Q172 144 187 135', dark, 1.6, 0.7) +
    lashes
  );
}

/** Three stalks that go up and down with the jaw. */
const hayInMouth = (jaw: number) =>
  ['M82 216Q58 220 36 210', 'M82 217Q62 230 42 236', 'M84 218Q68 236 58 250']
    .map(
      (path, at) =>
        `<g transform="rotate(${jaw * (at - 3) * 3} 82 216)">${line(path, darker('#e8c46a', 0.35), 4)}${line(path, at % 2 ? '#f3d98c' : '#e8c46a', 2.6)}</g>`,
    )
    .join('');

function ear(way: string, coat: string): string {
  const outline = blob(points(way));
  const [tip] = points(way).sort((a, b) => a[1] - b[1]);
  return solid('small', shape(outline, coat) + clipped(outline, spot(tip![0] - 2, tip![1] + 28, 15, 50, darker(coat, 0.45), 0.9)));
}

export const earsBehind = ({ coat }: Horse) => ear('158 70, 148 50, 150 28, 158 14, 172 32, 176 62', darker(coat, 0.12));

/** Markings, nose and mouth, to be drawn on the skull. */
export function face({ coat, points: dark, blaze = 0 }: Horse, jaw: number): string {
  const stripe = `M164 56Q${146 - blaze * 8} 84 ${143 - blaze * 5} 112Q${122 - blaze * 4} 146 ${84 - blaze * 4} 182Q62 200 66 216L${84 + blaze * 12} 214Q${100 + blaze * 14} 178 ${136 + blaze * 7} 144Q${152 + blaze * 7} 118 ${158 + blaze * 4} 92Q170 74 178 56Z`;
  const nose = darker(dark ?? coat, 0.5);
  return (
    clipped(
      skull(jaw),
      spot(84, 210, 104, 84, dark ?? darker(coat, 0.3), dark ? 1 : 0.45) +
        (blaze
          ? `<path d="${stripe}" fill="#fffaf0"/>${spot(76, 212, 50, 40, '#f0b8a8', 0.8)}`
          : spot(132, 140, 30, 90, lighter(coat, 0.5), 0.4)) +
        spot(190, 158, 60, 60, lighter(coat, 0.5), 0.4),
    ) +
    `<path d="M86 196Q90 186 100 188Q104 195 96 201Q88 205 86 196Z" fill="${nose}"/><path d="M66 196Q68 189 73 189Q75 195 71 200Q66 202 66 196Z" fill="${nose}"/>` +
    line(`M66 212Q84 ${221 + jaw * 6} 106 ${211 + jaw * 3}Q116 205 116 198`, nose, 2.6 + jaw, 0.9)
  );
}

/** What stands out of the head: eyes, the near ear, the lock over the brow and what it eats. */
export const headDetails = ({ coat, mane }: Horse, { eyes = 'open', jaw = 0, hay }: HorsePose) =>
  (hay ? hayInMouth(jaw) : '') +
  eye(coat, eyes) +
  solid(
    'small',
    hanging(mane, points('206 62, 188 55, 166 58'), 5, (share) => [-26 - share * 8, 64 - share * 10], 3),
  ) +
  ear('184 76, 180 50, 188 26, 202 8, 212 32, 210 66', coat);
