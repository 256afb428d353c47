import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { foliage } from '../lib/colour';
import { birchTree, bush, firTree, leafyTree } from '../lib/plants';
import { drift } from './drift';
import type { Scenery } from './rock';

/** A small set of trees that the forest repeats, so that a thousand trees cost no more than these. */
const kinds = {
  leafy: [
    leafyTree({ height: 118, seed: 1 }),
    leafyTree({ height: 122, seed: 14, tones: foliage.wild }),
    leafyTree({ height: 104, seed: 2, tones: foliage.olive }),
    leafyTree({ height: 128, seed: 3, tones: foliage.wild }),
    leafyTree({ height: 96, seed: 4, tones: foliage.birch }),
    birchTree({ height: 124, seed: 5 }),
  ],
  fir: [
    firTree({ height: 138, seed: 6 }),
    firTree({ height: 118, seed: 7 }),
    firTree({ height: 150, seed: 8 }),
    firTree({ height: 96, seed: 9 }),
  ],
  low: [
    bush({ height: 26, seed: 10 }),
    bush({ height: 20, seed: 11, tones: foliage.olive }),
    bush({ height: 30, seed: 12, tones: foliage.wild }),
    bush({ height: 22, seed: 13, fruit: mix(palette.ruby, palette.cream, 0.4) }),
  ],
} as const;

type Kind = keyof typeof kinds;

export const forestPaints = Object.entries(kinds)
  .flatMap(([kind, trees]) => trees.map((art, i) => `<g id="${kind}${i}">${art}</g>`))
  .join('');

/** One tree or bush of the set; `lift` is the height of the ground it stands on. */
export const plant = (kind: Kind, number: number, x: number, y: number, lift = 0): Scenery => ({
  y,
  art: `<use href="#${kind}${number}" x="${Math.round(x)}" y="${Math.round(y - lift)}"/>`,
});

export interface Wood {
  from: { x: number; y: number };
  to: { x: number; y: number };
  seed: number;
  /** How thickly things grow at a place: 0 nothing, up to about 0.3 bushes only, up to 1 forest. */
  growthAt: (x: number, y: number) => number;
  liftAt?: (x: number, y: number) => number; // height of the ground
}

/** Trees stand in a loose grid; firs keep together, and bushes grow where the wood thins out. */
export function wood({ from, to, seed, growthAt, liftAt = () => 0 }: Wood): Scenery[] {
  const chance = random(seed);
  const firs = drift(seed + 1, 260);
  const scenery: Scenery[] = [];
  for (let y = from.y; y < to.y; y += 27) {
    for (let x = from.x + ((y / 27) % 2) * 25; x < to.x; x += 50) {
      const [px, py] = [x + chance.between(-17, 17), y + chance.between(-10, 10)];
      const growth = growthAt(px, py);
      const lot = chance.next();
      if (growth <= 0 || lot > growth + 0.12) continue;
      const kind: Kind = growth < 0.34 ? 'low' : firs(px, py) + chance.between(-0.12, 0.12) > 0.52 ? 'fir' : 'leafy';
      scenery.push(plant(kind, chance.whole(0, kinds[kind].length - 1), px, py, liftAt(px, py)));
    }
  }
  return scenery;
}
