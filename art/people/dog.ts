import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import { darker, lighter } from './colour';
import { type Fur, fur } from './fur';
import { blob, type Point, points, tube } from './geometry';
import { line, shadowOn, shape, solid, spot } from './paint';

/** Reraza, the little terrier. She is built looking to the right and shown mirrored, on the right side of a conversation. */
export const dogSize = { width: 400, height: 440 } as const;

const brown = mix(palette.woodLight, palette.goldDark, 0.3);
const coatColour = darker(brown, 0.12);
const cream = mix(palette.paperEdge, palette.woodLight, 0.1);
const earColour = palette.woodDark;

/** A part of the brown coat; the hairs spread from the root. */
const coat = (outline: string, root: Point, change: Partial<Fur> = {}) =>
  fur(points(outline), { colour: coatColour, root, length: 20, ...change });

const tail = () =>
  solid(
    'medium',
    coat('112 392, 84 372, 66 334, 66 296, 80 280, 94 300, 104 338, 134 366', [110, 380], { length: 22, hang: -0.35, seed: 5 }),
  );

function paw(x: number, seed: number): string {
  const outline = `${x - 24} 426, ${x - 14} 408, ${x + 12} 406, ${x + 26} 420, ${x + 22} 434, ${x - 18} 435`;
  const toes = [-9, 1, 11].map((dx) => `M${x + dx} 433V424`).join('');
  return (
    solid('small', coat(outline, [x, 404], { colour: lighter(coatColour, 0.18), length: 9, hang: 0.5, seed })) +
    line(toes, darker(brown, 0.5), 1.8, 0.7)
  );
}

function frontLeg(x: number, seed: number): string {
  const outline = `${x - 24} 250, ${x - 17} 380, ${x - 17} 422, ${x + 17} 422, ${x + 16} 380, ${x + 24} 250`;
  return solid('medium', coat(outline, [x, 240], { length: 15, hang: 0.85, seed })) + paw(x + 4, seed + 20);
}

const trunk = '182 160, 146 236, 116 304, 98 366, 104 420, 140 434, 220 430, 270 390, 286 320, 282 240, 262 160';
const trunkOutline = blob(points(trunk));

const haunch = () =>
  solid(
    'medium',
    coat('132 326, 98 366, 96 412, 122 432, 178 434, 192 404, 190 366, 168 334', [150, 340], { length: 18, hang: 0.6, seed: 3 }),
  ) + paw(176, 31);

const chest = () =>
  solid(
    'medium',
    coat('204 190, 196 250, 206 300, 232 338, 262 318, 282 270, 278 220, 264 186', [238, 190], {
      colour: cream,
      length: 24,
      hang: 0.8,
      seed: 4,
    }),
  );

function collar(colour: string): string {
  const strap = tube(points('150 204, 196 226, 244 230, 300 200'), [8, 9, 9, 8]);
  const heart = 'M232 256c-9-6-8-12-3.5-11q3 .4 3.5 3q.5-2.6 3.5-3c4.500-1 5.500 5-3.500 11';
  return (
    clipped(trunkOutline, solid('small', shape(strap, colour))) +
    solid('small', `<circle cx="232" cy="248" r="13" fill="${palette.gold}" stroke="${palette.goldDark}" stroke-width="1.6"/>`) +
    `<path d="${heart}" fill="${palette.ruby}"/>`
  );
}

const ear = (outline: string, root: Point, seed: number) =>
  solid('medium', coat(outline, root, { colour: earColour, length: 13, hang: 0.5, seed }));

/** She is built looking to the right; a little smaller than her picture, so that her paws stand in it. */
const lookingLeft = `translate(${dogSize.width - 7} 1) scale(-0.965 0.965)`;

/** What her face says. */
export interface DogFace {
  /** How wide her mouth is open; the tongue shows from 0.5. */
  mouth: number;
  /** How much lower her ears hang than when she is glad. */
  ears: number;
  /** How open her eyes are. */
  eyes: number;
  /** How far her lids and her head hang, 0 to 1. */
  grief?: number;
}

export const dogFaces = {
  sad: { mouth: 0.05, ears: 30, eyes: 0.95, grief: 1 },
  content: { mouth: 0.3, ears: 9, eyes: 1 },
  happy: { mouth: 1, ears: 0, eyes: 1 },
  barking: { mouth: 1.25, ears: -5, eyes: 0.9 },
} satisfies Record<string, DogFace>;

/** It hangs over the outer half of a sad eye. */
const lid = (x: number, y: number, width: number) =>
  `<g transform="translate(${x} ${y}) scale(${width} 1)"><path d="M-23 6C-23 -22 -8 -25 4 -24C16 -24 22 -14 22 -8C8 -12 -8 -8 -23 6Z" fill="${darker(coatColour, 0.12)}"/>${line('M-23 7C-8 -8 8 -12 22 -8', darker(brown, 0.7), 3)}</g>`;

/** A big round eye that looks up, with the light in it. */
const eye = (x: number, y: number, width: number, open: number, grief = 0) =>
  `<g transform="translate(${x} ${y}) rotate(-8) scale(${width} ${open})">
    <ellipse rx="20" ry="21" fill="${darker(brown, 0.7)}"/><ellipse cy="1" rx="17" ry="18" fill="#6b3a1c"/>
    ${spot(0, 10, 27, 17, '#e59a50', 0.95)}<circle cx="2" cy="-3" r="10" fill="#1d0f12"/></g>
  <circle cx="${x + 5}" cy="${y - 9 + grief * 9}" r="5.5" fill="#fff"/><circle cx="${x - 6}" cy="${y + 7}" r="2.5" fill="#fff" opacity="0.8"/>${grief ? lid(x, y, width) : ''}`;

/** Tufts above the eyes; the inner end stands higher, which begs for a walk. */
function eyebrow(x: number, y: number, inner: 1 | -1, seed: number): string {
  const outline = `${x - 13 * inner} ${y + 7}, ${x - 2 * inner} ${y - 2}, ${x + 12 * inner} ${y - 5}, ${x + 3 * inner} ${y + 3}`;
  return solid('small', coat(outline, [x - 6 * inner, y + 12], { colour: lighter(coatColour, 0.35), length: 9, hang: 0, seed }));
}

function muzzle(open: number): string {
  const mouth = 'M240 152C252 168 284 166 304 146C306 172 290 194 268 194C250 192 240 174 240 152Z';
  const tongue = blob(points('254 180, 272 168, 292 170, 292 200, 258 204'));
  const snout = '232 132, 252 116, 284 108, 308 116, 312 138, 294 156, 262 168, 234 156';
  const nose = blob(points('280 108, 296 97, 316 102, 320 115, 307 128, 289 123'));
  const jaw = `<path d="${mouth}" fill="#6d1c2e" stroke="${darker(cream, 0.6)}" stroke-width="2"/>`;
  return `<g transform="translate(0 150) scale(1 ${open}) translate(0 -150)">${jaw}${open < 0.5 ? '' : clipped(mouth, shape(tongue, '#f0808a'))}</g>
    ${solid('medium', coat(snout, [292, 112], { colour: cream, length: 15, hang: 0.3, seed: 8 }))}
    ${line('M298 130C298 142 290 150 276 154', darker(cream, 0.55), 2.6, 0.8)}
    ${solid('small', shape(nose, '#3a2226'))}${spot(298, 106, 16, 9, '#fff', 0.85)}`;
}

function head(lift: number, { mouth, ears, eyes, grief = 0 }: DogFace): string {
  const lowered = (body: string) => `<g transform="translate(0 ${ears})">${body}</g>`;
  const skull = '158 122, 168 78, 206 52, 250 56, 280 84, 288 124, 266 164, 222 186, 180 172';
  return `<g transform="translate(0 4) rotate(${-6 - lift + grief * 9} 210 190)">
    ${lowered(ear('240 62, 252 24, 272 16, 292 40, 300 70, 280 72, 262 66', [262, 30], 7))}
    ${solid('medium', coat(skull, [214, 96], { length: 19, hang: 0.3, seed: 6 }))}
    ${lowered(ear('178 74, 160 34, 142 22, 122 50, 114 92, 130 104, 150 92, 174 96', [152, 36], 9))}
    ${muzzle(mouth)}${eye(218, 114, 1, eyes, grief)}${eye(270, 102, 0.8, eyes, grief)}${eyebrow(212, 85, 1, 10)}${eyebrow(272, 74, -1, 11)}</g>`;
}

const torso = () => solid('large', coat(trunk, [220, 180], { length: 24, hang: 0.6, seed: 2 }));
const neck = () => chest() + shadowOn(trunkOutline, '<ellipse cx="226" cy="186" rx="62" ry="24"/>') + collar(palette.ruby);

/** One moment of the wagging; the swing runs from 0 to 1 and starts again. */
export function drawDog(swing: number, face: DogFace = dogFaces.happy): string {
  const wave = Math.sin(swing * 2 * Math.PI);
  return `<g transform="${lookingLeft}">
    <g transform="rotate(${wave * 17} 116 388)">${tail()}</g>
    <g transform="rotate(${wave * 0.6} 200 440)">${torso()}${frontLeg(266, 11)}${frontLeg(220, 12)}${haunch()}${neck()}
      ${head(Math.abs(wave) * 1.5, face)}</g></g>`;
}

/** Her head and neck, in the places of the whole dog: for where her legs are out of sight. */
export const drawDogBust = (face: DogFace, lift = 0): string => `<g transform="${lookingLeft}">${torso()}${neck()}${head(lift, face)}</g>`;

/** Only her head, looking to the left, in a square of 200 around its middle. */
export const drawDogHead = (face: DogFace, lift = 0): string => `<g transform="translate(316 -6) scale(-1 1)">${head(lift, face)}</g>`;

/** What she may wear, in the places of the drawing of the whole dog. */
export const dogCollar = (colour: string): string => `<g transform="${lookingLeft}">${collar(colour)}</g>`;
export function dogScarf(colour: string): string {
  const cloth = blob(points('146 198, 196 222, 246 226, 304 196, 300 222, 262 262, 226 306, 200 262, 156 226'));
  const dots = points('176 222, 204 240, 236 246, 268 232, 222 270, 246 272, 228 292').map(
    ([x, y]) => `<circle cx="${x}" cy="${y}" r="4" fill="${palette.cream}"/>`,
  );
  const knot = blob(points('276 196, 300 190, 312 204, 298 218, 280 214'));
  return `<g transform="${lookingLeft}">${solid('medium', shape(cloth, colour))}${dots.join('')}${solid('small', shape(knot, colour))}</g>`;
}
