import { channels, colourOf, mix } from '../kit/colour';
import { filtered } from '../kit/filter';
import { area, line, slant } from '../kit/paint';
import { palette, shadow } from '../kit/palette';
import { clipped, id } from '../kit/svg';

/** The same colour with more fire: moved away from its own grey. */
export function vivid(colour: string, share: number): string {
  const [red, green, blue] = channels(colour) as [number, number, number];
  const grey = red * 0.3 + green * 0.59 + blue * 0.11;
  return colourOf([red, green, blue].map((value) => value + (value - grey) * share));
}

/** One colour as a lit thing shows it: its light side, its own colour, its shadow side and its edge line. */
export interface Tone {
  light: string;
  base: string;
  dark: string;
  edge: string;
}

/** The tone of any colour of the palette. */
export const toneOf = (colour: string): Tone => ({
  light: mix(colour, palette.cream, 0.45),
  base: colour,
  dark: mix(colour, palette.night, 0.3),
  edge: mix(colour, palette.night, 0.6),
});

/** The glint on polished gold. */
export const goldShine = mix(palette.goldLight, '#ffffff', 0.5);

/** The tones that the interface uses most, tuned by hand. */
export const tones = {
  gold: { light: palette.goldLight, base: palette.gold, dark: palette.goldDark, edge: mix(palette.goldDark, palette.ink, 0.55) },
  /** Gold that shines: for the small things that must catch the eye. */
  sun: {
    light: vivid(mix(palette.goldLight, '#ffffff', 0.4), 0.4),
    base: vivid(mix(palette.goldLight, palette.gold, 0.35), 0.75),
    dark: vivid(mix(palette.gold, palette.goldDark, 0.35), 0.5),
    edge: mix(palette.goldDark, palette.ink, 0.5),
  },
  teal: { light: palette.tealLight, base: palette.teal, dark: palette.tealDark, edge: mix(palette.tealDark, palette.night, 0.42) },
  ruby: {
    light: mix(palette.ruby, palette.cream, 0.36),
    base: palette.ruby,
    dark: palette.rubyDark,
    edge: mix(palette.rubyDark, palette.ink, 0.45),
  },
  leaf: { light: palette.leafLight, base: palette.leaf, dark: palette.leafDark, edge: mix(palette.leafDark, palette.night, 0.45) },
  wood: { light: palette.woodLight, base: palette.wood, dark: palette.woodDark, edge: mix(palette.woodDark, palette.night, 0.5) },
  oak: { light: mix(palette.woodLight, palette.goldLight, 0.35), base: palette.woodLight, dark: palette.wood, edge: palette.woodDark },
  paper: { light: palette.cream, base: palette.paper, dark: palette.paperEdge, edge: palette.wood },
  stone: {
    light: mix(palette.stone, palette.cream, 0.5),
    base: palette.stone,
    dark: palette.stoneDark,
    edge: mix(palette.stoneDark, palette.night, 0.5),
  },
  water: {
    light: palette.sky,
    base: palette.water,
    dark: mix(palette.water, palette.night, 0.45),
    edge: mix(palette.water, palette.night, 0.75),
  },
  /** For what lies outside the game: other devices, other people's networks. */
  blue: {
    light: vivid(mix(palette.water, palette.sky, 0.4), 0.3),
    base: vivid(mix(palette.water, palette.night, 0.32), 0.5),
    dark: vivid(mix(palette.water, palette.night, 0.58), 0.5),
    edge: mix(palette.water, palette.night, 0.82),
  },
  rosy: {
    light: mix(palette.ruby, palette.cream, 0.78),
    base: mix(palette.ruby, palette.cream, 0.42),
    dark: mix(palette.ruby, palette.rubyDark, 0.3),
    edge: palette.rubyDark,
  },
  brick: {
    light: mix(palette.gold, palette.ruby, 0.5),
    base: mix(palette.goldDark, palette.ruby, 0.6),
    dark: mix(palette.rubyDark, palette.wood, 0.4),
    edge: mix(palette.rubyDark, palette.ink, 0.6),
  },
  clay: {
    light: mix(palette.goldLight, palette.ruby, 0.22),
    base: mix(palette.gold, palette.ruby, 0.38),
    dark: mix(palette.goldDark, palette.rubyDark, 0.45),
    edge: mix(palette.rubyDark, palette.ink, 0.5),
  },
  violet: {
    light: vivid(mix(palette.sky, palette.ruby, 0.42), 0.35),
    base: vivid(mix(palette.night, mix(palette.sky, palette.ruby, 0.45), 0.6), 0.7),
    dark: vivid(mix(palette.night, palette.ruby, 0.2), 0.4),
    edge: palette.night,
  },
} satisfies Record<string, Tone>;

/** A thing that lies a few pixels above its ground: its soft shadow falls to the lower right. */
export function lifted(body: string, height: number = shadow.dy): string {
  const [dx, blur] = [height * (shadow.dx / shadow.dy), height * (shadow.blur / shadow.dy)].map((length) => Math.round(length * 100) / 100);
  const drop = `<feDropShadow dx="${dx}" dy="${height}" stdDeviation="${blur}" flood-color="#1b0d12" flood-opacity="${shadow.opacity}"/>`;
  return filtered(body, drop, height * 3.5);
}

/** A line whose edges fade: lines of growing width on one another, because a real blur takes the renderer many times as long. */
export function softLine(path: string, colour: string, width: number, blur: number, strength: number): string {
  const count = Math.ceil(blur * 3) + 1;
  const lines = Array.from({ length: count }, (_, at) => {
    const spread = 1.6 * (1 - (2 * at + 1) / count);
    const opacity = 1 - (1 - (strength * (at + 1)) / count) / (1 - (strength * at) / count);
    return line(path, colour, width + 2 * blur * spread, `stroke-opacity="${opacity.toFixed(3)}"`);
  });
  return lines.join('');
}

/** The round look of a flat shape: a light rim at its upper left, a shadow at its lower right, both inside the shape. */
export function volume(path: string, light: string, dark: string, depth: number, strength = 0.75): string {
  const rim = (colour: string, width: number, shift: number) =>
    `<g transform="translate(${shift} ${shift * 1.2})">${softLine(path, colour, width * 2, width * 0.25, strength)}</g>`;
  return clipped(path, rim(dark, depth, -depth * 0.6) + rim(light, depth * 0.45, depth * 0.2));
}

/** A solid thing of one colour: darker edge line, lit from the upper left, with a round rim. */
export function solid(path: string, tone: Tone, { edge = 3, depth = 5 } = {}): string {
  return line(path, tone.edge, edge * 2) + area(path, slant(tone.light, tone.base, tone.dark)) + volume(path, tone.light, tone.dark, depth);
}

/** The round look of a drawing in many colours, about 128 units large: light and shadow at its rims, and an edge in its own colours. */
export function rounded(body: string): string {
  const key = id('round');
  const rim = (name: string, shift: number, colour: string, opacity: number) =>
    `<feOffset in="soft" dx="${shift}" dy="${shift * 1.2}"/><feComposite in="SourceAlpha" operator="out" result="${name}-rim"/>` +
    `<feFlood flood-color="${colour}" flood-opacity="${opacity}"/><feComposite in2="${name}-rim" operator="in" result="${name}"/>`;
  return (
    `<filter id="${key}" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB"><feGaussianBlur in="SourceAlpha" stdDeviation="4" result="soft"/>` +
    rim('shadow', -5, palette.night, 0.55) +
    rim('light', 3, palette.cream, 0.6) +
    '<feMorphology in="SourceAlpha" operator="dilate" radius="1.6"/><feGaussianBlur stdDeviation="0.5" result="outline"/>' +
    `<feFlood flood-color="${mix(palette.ink, palette.wood, 0.25)}" flood-opacity="0.9"/><feComposite in2="outline" operator="in" result="edge"/>` +
    `<feMerge><feMergeNode in="edge"/><feMergeNode in="SourceGraphic"/><feMergeNode in="shadow"/><feMergeNode in="light"/></feMerge></filter><g filter="url(#${key})">${body}</g>`
  );
}

/** The same drawing without its light: what was not won, not chosen or is not open yet. */
export function dimmed(body: string, brightness = 0.5): string {
  const key = id('dim');
  return `<filter id="${key}" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values="0.35"/><feComponentTransfer><feFuncR type="linear" slope="${brightness}"/><feFuncG type="linear" slope="${brightness}"/><feFuncB type="linear" slope="${brightness * 1.12}"/></feComponentTransfer></filter><g filter="url(#${key})">${body}</g>`;
}

/** A drawing with a hole through which the game shows. */
export function pierced(body: string, hole: string, width: number, height: number): string {
  const key = id('hole');
  return `<mask id="${key}" maskUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}"><path d="M0,0H${width}V${height}H0Z" fill="#fff"/><path d="${hole}" fill="#000"/></mask><g mask="url(#${key})">${body}</g>`;
}
