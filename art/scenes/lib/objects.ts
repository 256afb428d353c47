import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { dab, fill, line, pen, times, wobbly } from './brush';
import { darker, lighter, mix, shadowTone } from './colour';
import { random } from './random';
import { blend, clipped } from './shading';

/** Art for things to find, each in a box of 128 by 128. Rims and shadows are added when a thing is placed. */

/**
 * An object of the Noto set, its screen colours calmed towards the wood tones of the scenes.
 * A few pictures carry stray scraps far outside their box; they would upset the filters.
 */
export function object(name: string, calm = 0.12): string {
  const outside = (value: string) => Number(value) < -10 || Number(value) > 138;
  const art = noto(name, { x: 64, y: 64, size: 128 }).replace(
    /<path[^>]* d="[Mm](-?[\d.]+)[ ,]?(-?[\d.]+)[^>]*\/>/g,
    (path, x: string, y: string) => (outside(x) || outside(y) ? '' : path),
  );
  return tinted(art, palette.woodLight, calm);
}

const long = (colour: string) =>
  colour.length === 4 ? `#${[...colour.slice(1)].map((digit) => digit + digit).join('')}` : colour.toLowerCase();

/** Pulls all colours of some art towards one colour: to hide it among things of that colour, or to calm a loud one. */
export const tinted = (art: string, colour: string, share = 0.3) =>
  art.replace(/#[0-9a-fA-F]{6}\b|#[0-9a-fA-F]{3}\b/g, (found) => mix(long(found), colour, share));

/** Exchanges single colours of some art. */
export const recoloured = (art: string, colours: Readonly<Record<string, string>>) =>
  art.replace(/#[0-9a-fA-F]{6}\b|#[0-9a-fA-F]{3}\b/g, (found) => colours[long(found)] ?? found);

const shaded = (path: string, colour: string, depth = 0.28) => {
  return blend(path, lighter(colour, depth), darker(colour, depth), 'right');
};

export const brownDog = () => recoloured(object('dog', 0), { '#ffd2b1': '#c08a55', '#d27856': '#8f5a30', '#865b52': '#6b3d22' });

export const wateringCan = (colour: string = palette.teal) =>
  line('M84 46C112 30 124 60 100 84', darker(colour, 0.3), 8) +
  line('M52 46C56 16 88 16 90 46', darker(colour, 0.2), 7) +
  shaded('M48 74L18 40L28 34L56 60Z', colour) +
  shaded('M10 44L30 24L36 32L18 50Z', lighter(colour, 0.15)) +
  shaded('M46 48H96L100 106Q72 116 44 106Z', colour) +
  fill('M46 48Q71 38 96 48Q71 58 46 48Z', darker(colour, 0.5)) +
  line('M45 64Q72 72 97 64M44 96Q72 106 99 96', lighter(colour, 0.45), 3, 0.8);

export function pumpkin(colour = '#e58a2c'): string {
  const rib = (x: number, width: number, tone: string) =>
    shaded(`M${x} 44C${x - width} 40 ${x - width} 112 ${x} 108C${x + width} 112 ${x + width} 40 ${x} 44Z`, tone, 0.2);
  return (
    rib(34, 30, darker(colour, 0.16)) +
    rib(94, 30, darker(colour, 0.2)) +
    rib(48, 28, colour) +
    rib(80, 28, darker(colour, 0.06)) +
    rib(64, 22, lighter(colour, 0.12)) +
    shaded('M58 46Q62 30 52 22L64 18Q72 32 72 46Q64 52 58 46Z', palette.leafDark)
  );
}

export const lantern = (colour: string = palette.tealDark) =>
  line('M36 40C36 6 92 6 92 40', darker(colour, 0.2), 5) +
  shaded('M48 34H80L88 50H40Z', colour) +
  fill('M42 52H86Q94 76 84 98H44Q34 76 42 52Z', '#ffe9a8') +
  fill('M64 60C52 78 56 92 64 94C72 92 76 78 64 60Z', '#f28a2e') +
  fill('M64 72C58 82 60 92 64 92C68 92 70 82 64 72Z', '#fff6c8') +
  line('M42 52Q34 76 44 98M86 52Q94 76 84 98M38 74H90', darker(colour, 0.1), 4) +
  shaded('M40 98H88L92 114H36Z', colour) +
  shaded('M54 24H74V34H54Z', colour);

export const horseshoe = (colour: string = palette.stoneDark) =>
  line('M30 106C8 44 38 18 64 18C90 18 120 44 98 106', colour, 19) +
  line('M30 104C10 46 38 20 64 20C90 20 118 46 98 104', lighter(colour, 0.25), 5, 0.7) +
  fill(
    [
      [25, 84],
      [24, 58],
      [38, 34],
      [64, 20],
      [90, 34],
      [104, 58],
      [103, 84],
    ]
      .map(([x, y]) => dab(x!, y!, 7, 1.2, 0.5))
      .join(''),
    darker(colour, 0.7),
  );

/** A torn scrap of checked cloth with loose threads. */
export function rippedCloth(colour = '#3d5a94'): string {
  const chance = random(5);
  const torn = wobbly(
    [
      [14, 22],
      [40, 12],
      [70, 20],
      [108, 10],
      [116, 34],
      [100, 52],
      [112, 70],
      [92, 84],
      [96, 108],
      [72, 96],
      [56, 118],
      [44, 92],
      [22, 98],
      [30, 70],
      [12, 56],
      [24, 40],
    ],
    chance,
    3,
  );
  const threads = times(16, (index) => {
    const angle = index * 0.42;
    return pen`M${64 + Math.cos(angle) * 42} ${60 + Math.sin(angle) * 40}q${chance.between(-6, 10)} ${chance.between(2, 10)} ${Math.cos(angle) * 16} ${Math.sin(angle) * 16 + 4}`;
  });
  const bars = (tone: string, shift: number, width: number, opacity: number) =>
    line([0, 1, 2, 3, 4].map((index) => `M${index * 26 + shift} 0V128M0 ${index * 26 + shift}H128`).join(''), tone, width, opacity);
  return (
    line(threads, lighter(colour, 0.4), 2) +
    clipped(
      torn,
      fill('M0 0H128V128H0Z', colour) +
        bars(darker(colour, 0.4), 10, 9, 0.6) +
        bars(palette.gold, 22, 3, 0.9) +
        fill(dab(50, 60, 100, 1.2, 0.12) + dab(84, 50, 80, 1.7, 0.1), shadowTone, 0.25),
    )
  );
}

/** A portrait in a standing frame, faded to the browns of an old photograph. */
export function photoOf(person: string, frame: string = palette.goldDark): string {
  const oval = 'M64 24C92 24 98 46 98 66C98 88 86 104 64 104C42 104 30 88 30 66C30 46 36 24 64 24Z';
  const sitter = tinted(noto(person, { x: 64, y: 64, size: 58 }), '#a9794e', 0.55);
  return (
    shaded(
      wobbly(
        [
          [18, 8],
          [110, 8],
          [110, 120],
          [18, 120],
        ],
        random(2),
        1,
      ),
      frame,
      0.35,
    ) +
    line('M25 15H103V113H25Z', lighter(frame, 0.55), 2.5, 0.8) +
    fill('M28 18H100V110H28Z', '#efdcb8') +
    clipped(oval, fill(oval, '#c9a06c') + fill('M30 110C30 84 50 82 64 84C78 82 98 84 98 110Z', '#7a5236') + sitter) +
    line(oval, '#7a5236', 2)
  );
}

/** A postage stamp with its toothed edge and a dove on it. */
export function postageStamp(colour: string = palette.ruby): string {
  const teeth = [...Array(9).keys()].flatMap((index) => [
    [12 + index * 13, 6],
    [12 + index * 13, 122],
    [8, 12 + index * 13],
    [120, 12 + index * 13],
  ]);
  const holes = teeth.map(([x, y]) => `M${x! - 4.5} ${y}a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0 -9 0Z`).join('');
  const paper = `M8 6H120V122H8Z${holes}`;
  const dove = tinted(noto('dove', { x: 62, y: 60, size: 64 }), '#ffe9d8', 0.75);
  return (
    `<path d="${paper}" fill="#fff4dc" fill-rule="evenodd"/>` +
    shaded('M22 20H106V108H22Z', colour, 0.12) +
    line('M28 26H100V102H28Z', '#ffd9c8', 2.5) +
    dove +
    line('M36 94H66M74 94H92', '#ffe9d8', 4)
  );
}

/** A globe on its stand. */
export const globe = () =>
  shaded('M40 112Q64 102 88 112L92 120H36Z', palette.wood) +
  line('M64 100V112', palette.goldDark, 7) +
  line('M92 18A50 50 0 1 1 34 92', palette.goldDark, 6) +
  noto('globe-showing-europe-africa', { x: 62, y: 54, size: 84, rotation: 14 });
