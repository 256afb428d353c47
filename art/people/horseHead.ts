/*
 * Draws the parts of a horse's head as SVG strings, all in the coordinates of the whole standing
 * horse. The caller layers them from back to front: the ear behind, the skull outline, the face
 * painted on it, and last the eyes, forelock and near ear. No nod is applied here; the caller
 * turns the layers about one common point. The same jaw value has to reach outline, face and
 * details, because the face is clipped to the outline and the mouth and hay move with the chin.
 */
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

/**
 * Happy and shut eyes return early as lid strokes over a soft shade, without an eyeball. Open and
 * half-shut eyes share the layered drawing at the end and differ only in the lid and the upper
 * lash line.
 */
function eye(coat: string, look: NonNullable<HorsePose['eyes']>): string {
  const dark = darker(coat, 0.78);
  const shutEye = (near: string, far: string, lash: string) =>
    spot(174, 126, 46, 40, darker(coat, 0.2), 0.4) + line(near, dark, 3.6) + line(far, dark, 3) + line(lash, dark, 2.2);
  // Since y grows downward, the happy near lid bows up, from y 131 towards 114, while the shut one
  // bows down, from 123 towards 137.
  if (look === 'happy') return shutEye('M158 131Q164 114 176 115Q187 118 190 130', 'M128 117Q133 108 139 117', 'M190 130l8 2M187 124l8 -1');
  if (look === 'shut') return shutEye('M158 123Q164 137 176 137Q187 134 190 122', 'M128 114Q133 121 139 116', 'M188 128l8 4M182 134l6 6');
  const near = 'M153 128C152 110 163 102 175 103C188 104 196 114 195 128C194 141 184 147 173 146C162 145 154 139 153 128Z';
  const far = 'M124 107Q129 98 137 101Q143 107 141 118Q138 129 130 129Q122 121 124 107Z';
  // One path holds the lids of both eyes, the near one from x 146 to 204 and the far one from 118
  // to 146. It is drawn inside each eye's clip, which cuts off the other eye's lid.
  const lid =
    look === 'half' ? `<path d="M146 92H204V121Q176 110 146 119ZM118 94H146V110Q132 104 118 109Z" fill="${darker(coat, 0.12)}"/>` : '';
  // Every measure is a share of size. At 21.5 the near iris reaches from about y 101 to 149,
  // slightly more than the eye's opening, so it relies on the clip around it.
  const iris = (x: number, y: number, size: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 1.12}" fill="#4a2312"/>${spot(x, y + size * 0.55, size * 1.7, size * 1.2, '#f0a85a', 0.95)}
     <ellipse cx="${x}" cy="${y - size * 0.06}" rx="${size * 0.52}" ry="${size * 0.64}" fill="#170a0d"/><circle cx="${x - size * 0.36}" cy="${y - size * 0.42}" r="${size * 0.32}" fill="#fff"/><circle cx="${x + size * 0.4}" cy="${y + size * 0.46}" r="${size * 0.14}" fill="#fff" opacity=".9"/>`;
  return (
    // The far eye looks around the edge of the brow.
    clipped(far, `<path d="${far}" fill="#f6e9dc"/>${iris(132, 115, 13)}${lid}`) +
    line(look === 'half' ? 'M123 110Q132 104 142 110' : 'M123 108Q129 96 138 100Q143 104 143 112', dark, 3.4) +
    spot(174, 126, 66, 62, darker(coat, 0.3), 0.35) +
    clipped(near, `<path d="${near}" fill="#f6e9dc"/>${iris(174, 125, 21.5)}${lid}`) +
    line(look === 'half' ? 'M152 120Q176 109 196 122' : 'M152 126C151 109 163 101 175 101C189 102 197 113 196 127', dark, 4.2) +
    line('M157 138Q171 150 189 139', dark, 1.6, 0.6) +
    line('M194 116Q201 115 206 109M191 109Q198 106 201 99', dark, 2.6)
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
  // The smallest y is the highest point: 202 8 for the near ear, which centres its dark hollow at
  // 200 36. Sorting reorders the list in place, but the outline string is already built in the
  // given order.
  const [tip] = points(way).sort((a, b) => a[1] - b[1]);
  return solid('small', shape(outline, coat) + clipped(outline, spot(tip![0] - 2, tip![1] + 28, 15, 50, darker(coat, 0.45), 0.9)));
}

export const earsBehind = ({ coat }: Horse) => ear('158 70, 148 50, 150 28, 158 14, 172 32, 176 62', darker(coat, 0.12));

/** Markings, nose and mouth, to be drawn on the skull. */
export function face({ coat, points: dark, blaze = 0 }: Horse, jaw: number): string {
  // Blaze pushes the two long sides apart while the top and the left muzzle corner stay fixed: the
  // lower right corner lies at x 84 for 0 and at 96 for 1. Even at 0 the path has some width, so
  // it must be left out rather than drawn.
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
