import { mix } from '../../kit/colour';
import { tenths } from '../../kit/digits';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { id } from '../../kit/svg';
import { colours, foliage, shaded, sunlit, tone } from './colour';

/* Every plant stands with its foot at 0, 0. Put it on the ground with stand(). */

export type Tones = readonly string[];

/** One leaf as a piece of path: a pointed oval that starts at its stem. */
function leafPath(x: number, y: number, length: number, angle: number): string {
  const [dx, dy] = [Math.cos(angle) * length, Math.sin(angle) * length];
  const [sx, sy] = [-dy * 0.55, dx * 0.55];
  return `M${tenths(x)} ${tenths(y)}q${tenths(dx / 2 + sx)} ${tenths(dy / 2 + sy)} ${tenths(dx)} ${tenths(dy)}q${tenths(-dx / 2 - sx)} ${tenths(-dy / 2 - sy)} ${tenths(-dx)} ${tenths(-dy)}z`;
}

const dot = (x: number, y: number, radius: number) =>
  `M${tenths(x - radius)} ${tenths(y)}a${tenths(radius)} ${tenths(radius)} 0 1 0 ${tenths(radius * 2)} 0a${tenths(radius)} ${tenths(radius)} 0 1 0 ${tenths(-radius * 2)} 0z`;

/** Collects pieces of path by tone, so that a whole plant needs only a handful of paths. */
class Layers {
  private readonly paths: string[];
  constructor(private readonly tones: Tones) {
    this.paths = tones.map(() => '');
  }
  /** Light runs from 0 (deepest shade) to 1 (full sun). */
  add(light: number, path: string): void {
    const step = Math.round(light * (this.tones.length - 1));
    this.paths[Math.min(this.tones.length - 1, Math.max(0, step))] += path;
  }
  /** Dark pieces first, light ones on top. */
  toString(): string {
    return this.paths.map((path, i) => (path ? `<path d="${path}" fill="${this.tones[i]}"/>` : '')).join('');
  }
}

interface Clump {
  x: number;
  y: number;
  rx: number;
  ry: number;
  tones?: Tones;
  leaf?: number; // length of a leaf
  light?: number; // shifts the whole clump to the light (above 0) or into the shade (below 0)
}

/** The body under the leaves: light at the upper left, deep shade at the lower right. */
function clumpBody({ x, y, rx, ry }: Clump, light: string, dark: string): string {
  const key = id('c');
  return `<radialGradient id="${key}" cx="0.34" cy="0.2" r="0.85"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient><ellipse cx="${tenths(x)}" cy="${tenths(y)}" rx="${tenths(rx * 0.95)}" ry="${tenths(ry * 0.95)}" fill="url(#${key})"/>`;
}

/** A round mass of leaves, lit from the upper left. Trees, bushes and hedges are all made of these. */
export function leafClump(clump: Clump, chance: Random): string {
  const { x, y, rx, ry, tones = foliage.summer, leaf = 7, light = 0 } = clump;
  const layers = new Layers(tones);
  const count = Math.round((rx * ry * 11) / (leaf * leaf)) + 14;
  for (let i = 0; i < count; i += 1) {
    const angle = chance.between(0, Math.PI * 2);
    const reach = Math.sqrt(chance.next());
    const [u, v] = [Math.cos(angle) * reach, Math.sin(angle) * reach];
    const towardsSun = -0.5 * u - 0.75 * v + 0.3 * Math.sqrt(1 - reach * reach);
    const hang = Math.atan2(v + 0.45, u - 0.1) + chance.between(-0.8, 0.8); // leaves hang outwards and down
    layers.add(
      0.42 + 0.5 * towardsSun + light + chance.between(-0.1, 0.1),
      leafPath(x + u * rx * 0.9, y + v * ry * 0.9 - leaf * 0.3, leaf * chance.between(0.75, 1.25), hang),
    );
  }
  return `${clumpBody(clump, tone(tones, 0.52 + light), tone(tones, 0.05 + light))}${layers}`;
}

/** The soft shade that a plant drops to the lower right. */
export function plantShadow(radius: number): string {
  const key = id('p');
  return `<radialGradient id="${key}"><stop offset="0" stop-color="#16282a" stop-opacity="0.42"/><stop offset="0.6" stop-color="#16282a" stop-opacity="0.26"/><stop offset="1" stop-color="#16282a" stop-opacity="0"/></radialGradient><ellipse cx="${tenths(radius * 0.32)}" cy="${tenths(radius * 0.08)}" rx="${tenths(radius * 1.15)}" ry="${tenths(radius * 0.55)}" fill="url(#${key})"/>`;
}

function trunk(width: number, height: number, colour: string): string {
  const key = id('t');
  const foot = width * 0.85;
  const half = width / 2;
  const bark = [0.2, 0.5, 0.75]
    .map(
      (share) =>
        `M${tenths(half * (share * 2 - 1))} ${tenths(-height * 0.1)}q${tenths(width * 0.1)} ${tenths(-height * 0.4)} 0 ${tenths(-height * 0.8)}`,
    )
    .join('');
  return `<linearGradient id="${key}"><stop offset="0" stop-color="${sunlit(colour, 0.3)}"/><stop offset="0.5" stop-color="${colour}"/><stop offset="1" stop-color="${shaded(colour, 0.5)}"/></linearGradient>
<path d="M${tenths(-foot)} ${tenths(width * 0.12)}Q${tenths(-half)} ${tenths(-height * 0.08)} ${tenths(-half)} ${-height}H${tenths(half)}Q${tenths(half)} ${tenths(-height * 0.08)} ${tenths(foot)} ${tenths(width * 0.12)}Q0 ${tenths(width * 0.42)} ${tenths(-foot)} ${tenths(width * 0.12)}z" fill="url(#${key})"/><path d="${bark}" fill="none" stroke="${shaded(colour, 0.35)}" stroke-width="1" opacity="0.7"/>`;
}

export interface Tree {
  height: number;
  seed: number;
  tones?: Tones;
  fruit?: string; // colour of fruit or blossoms among the leaves
}

/** A broad, round tree: clumps at the back and below lie in the shade of those in front and above. */
export function leafyTree({ height, seed, tones = foliage.summer, fruit }: Tree): string {
  const chance = random(seed);
  const width = height * 0.42;
  const clumps = [
    [0.5, -0.42, -0.12, 0.5],
    [-0.46, -0.44, -0.04, 0.5],
    [0, -0.8, 0.02, 0.54],
    [0.5, -0.62, -0.04, 0.46],
    [-0.52, -0.64, 0.05, 0.44],
    [0.08, -0.42, -0.08, 0.54],
    [-0.22, -0.54, 0.02, 0.46],
    [0.22, -0.7, 0.03, 0.42],
    [-0.18, -0.8, 0.1, 0.36],
  ] as const;
  const crown = clumps.map(([x, y, light, size]) =>
    leafClump(
      {
        x: (x + chance.between(-0.06, 0.06)) * width,
        y: y * height,
        rx: width * size,
        ry: width * size * 0.86,
        tones,
        leaf: height / 19,
        light,
      },
      chance,
    ),
  );
  const hanging = fruit ? fruits(width, height, fruit, chance) : '';
  return `${plantShadow(width * 0.95)}${trunk(height * 0.11, height * 0.4, palette.wood)}${crown.join('')}${hanging}`;
}

function fruits(width: number, height: number, colour: string, chance: Random): string {
  const layers = new Layers([shaded(colour, 0.35), colour, sunlit(colour, 0.45)]);
  for (let i = 0; i < 16; i += 1) {
    const [x, y] = [chance.between(-0.75, 0.75) * width, -height * chance.between(0.34, 0.86)];
    const size = height / 44;
    layers.add(0, dot(x + 0.5, y + 0.7, size));
    layers.add(0.5, dot(x, y, size));
    layers.add(1, dot(x - size * 0.35, y - size * 0.35, size * 0.35));
  }
  return String(layers);
}

/** A fir: tiers of drooping branches, each in the shade of the one above. */
export function firTree({ height, seed, tones = foliage.fir }: Tree): string {
  const chance = random(seed);
  const tiers = Array.from({ length: 6 }, (_, i) => {
    const share = i / 5;
    return firTier(-height * (0.16 + 0.7 * share), height * (0.29 - 0.22 * share), height * 0.2, tones, chance);
  });
  return `${plantShadow(height * 0.3)}${trunk(height * 0.07, height * 0.2, palette.woodDark)}${tiers.join('')}`;
}

function firTier(y: number, width: number, drop: number, tones: Tones, chance: Random): string {
  const layers = new Layers(tones);
  const skirt = `<path d="M0 ${tenths(y - drop)}Q${tenths(-width * 0.5)} ${tenths(y - drop * 0.3)} ${tenths(-width)} ${tenths(y)}Q0 ${tenths(y + drop * 0.5)} ${tenths(width)} ${tenths(y)}Q${tenths(width * 0.5)} ${tenths(y - drop * 0.3)} 0 ${tenths(y - drop)}z" fill="${tones[0]}"/>`;
  for (let i = 0; i < width * 2.6 + 12; i += 1) {
    const side = chance.between(-1, 1);
    const down = Math.sqrt(chance.next());
    const top = y - drop * (1 - down) + (1 - side * side) * drop * 0.22 * down;
    layers.add(
      0.46 - 0.4 * side * down + (down - 0.5) * 0.5 + chance.between(-0.12, 0.12),
      leafPath(side * width * down * 0.95, top - 2, drop * chance.between(0.22, 0.36), Math.PI / 2 - side * 0.9 * down),
    );
  }
  return `${skirt}${layers}`;
}

/** A slim tree with a pale trunk, for rows and corners. */
export function birchTree({ height, seed, tones = foliage.birch }: Tree): string {
  const chance = random(seed);
  const width = height * 0.21;
  const crown = Array.from({ length: 9 }, (_, i) => {
    const up = i / 8;
    const size = Math.sin(Math.PI * (0.22 + up * 0.68));
    const side = (i % 2 ? 0.4 : -0.4) * size;
    return leafClump(
      {
        x: side * width,
        y: -height * (0.34 + up * 0.56),
        rx: width * (0.35 + size * 0.42),
        ry: height * 0.12,
        tones,
        leaf: height / 24,
        light: up * 0.1 - 0.05 - side * 0.1,
      },
      chance,
    );
  });
  const marks = [0.08, 0.16, 0.23].map((share, i) => `M${i % 2 ? 0 : -2} ${tenths(-height * share)}h2.6`).join('');
  return `${plantShadow(width * 1.2)}${trunk(height * 0.055, height * 0.4, mix(palette.cream, palette.stone, 0.3))}<path d="${marks}" stroke="${palette.ink}" stroke-width="1.4" opacity="0.6"/>${crown.join('')}`;
}

/** A bush; blossoms of one colour make it a rose or lilac bush. */
export function bush({ height, seed, tones = foliage.summer, fruit }: Tree): string {
  const chance = random(seed);
  const clumps = [
    [0.08, -0.3, -0.34, 0.9],
    [0.62, -0.42, -0.18, 0.58],
    [-0.6, -0.46, -0.02, 0.58],
    [0.1, -0.5, -0.1, 0.6],
    [-0.08, -0.74, 0.1, 0.62],
  ] as const;
  const body = clumps.map(([x, y, light, size]) =>
    leafClump(
      { x: x * height, y: y * height, rx: height * size, ry: height * size * 0.72, tones, leaf: Math.max(3.4, height / 7), light },
      chance,
    ),
  );
  const blossoms = fruit
    ? flowers(
        Array.from({ length: Math.round(height * 0.8) }, () => ({
          x: chance.between(-1, 1) * height,
          y: -height * chance.between(0.15, 1.05),
        })),
        Math.max(1.4, height / 16),
        fruit,
      )
    : '';
  return `${plantShadow(height * 1.15)}${body.join('')}${blossoms}`;
}

/** Flower heads of one colour at many places: five petals round a golden heart. */
export function flowers(places: readonly { x: number; y: number }[], size: number, colour: string): string {
  const layers = new Layers([shaded(colour, 0.32), colour, sunlit(colour, 0.5)]);
  let hearts = '';
  for (const { x, y } of places) {
    layers.add(0, dot(x + size * 0.25, y + size * 0.5, size * 1.2));
    for (let petal = 0; petal < 5; petal += 1) {
      const angle = (petal / 5) * Math.PI * 2 - 1.6;
      layers.add(
        petal === 0 || petal === 4 ? 1 : 0.5,
        dot(x + Math.cos(angle) * size * 0.75, y + Math.sin(angle) * size * 0.65, size * 0.62),
      );
    }
    hearts += dot(x, y, size * 0.42);
  }
  return `${layers}<path d="${hearts}" fill="${colour === colours.white ? palette.gold : palette.goldLight}"/>`;
}

/** Blades of grass that spread from one foot. */
export function tuft(x: number, y: number, height: number, chance: Random, blades = 5): string {
  return Array.from({ length: blades }, (_, i) => {
    const lean = ((i + 0.5) / blades - 0.5) * 1.7 + chance.between(-0.2, 0.2);
    const [dx, dy] = [lean * height * 0.6, -height * chance.between(0.7, 1.1) * (1 - Math.abs(lean) * 0.35)];
    const foot = x + lean * height * 0.22;
    return `M${tenths(foot - 0.9)} ${tenths(y)}q${tenths(dx * 0.2)} ${tenths(dy * 0.7)} ${tenths(dx)} ${tenths(dy)}q${tenths(-dx * 0.5 + 1)} ${tenths(-dy * 0.4)} ${tenths(-dx + 1.8)} ${tenths(-dy)}z`;
  }).join('');
}
