import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import type { Picture } from '../../kit/svg';
import { colours, foliage, shaded } from '../lib/colour';
import { drawnLater, type Frame, painted } from '../lib/picture';
import { birchTree, bush, firTree, type Tones, tuft } from '../lib/plants';

/** Wild growth is deeper in tone than the meadow, so that the player sees at once what is still covered. */
const wild: readonly Tones[] = [foliage.wild, foliage.wild, foliage.ivy, foliage.fir, foliage.summer];

interface Thicket {
  seed: number;
  solid: number; // the growth fills the square from 60, 60 to this corner
  tall: (chance: Random) => string; // what rises above the bushes
  blossom: string;
}

const thickets: Thicket[] = [
  {
    seed: 3,
    solid: 290,
    tall: (chance) => bush({ height: chance.between(58, 70), seed: chance.whole(1, 99), tones: foliage.wild }),
    blossom: mix(palette.ruby, palette.cream, 0.3),
  },
  {
    seed: 5,
    solid: 340,
    tall: (chance) => firTree({ height: chance.between(92, 122), seed: chance.whole(1, 99) }),
    blossom: colours.white,
  },
  {
    seed: 9,
    solid: 340,
    tall: (chance) => birchTree({ height: chance.between(84, 104), seed: chance.whole(1, 99), tones: foliage.summer }),
    blossom: mix(palette.gold, palette.cream, 0.2),
  },
];

/**
 * A thicket over one covered cell. Cells lie 200 apart, so neighbours grow into each other.
 * Large bushes give shapes that read on a phone; their uneven rim hides the square of the cell.
 */
function thicket({ seed, solid, tall, blossom }: Thicket, frame: Frame): string {
  const chance = random(seed);
  const plants: { y: number; art: string }[] = [];
  const place = (x: number, y: number, art: string) =>
    plants.push({ y, art: `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)})">${art}</g>` });
  const shrub = (height: number, fruit?: string) => bush({ height, seed: chance.whole(1, 9999), tones: chance.pick(wild), fruit });

  for (let y = 116; y <= solid + 6; y += 44) {
    for (let x = 84 + ((y - 116) % 88 ? 24 : 0); x <= solid - 10; x += 56) {
      place(x + chance.between(-11, 11), y + chance.between(-10, 10), shrub(chance.between(36, 58)));
    }
  }
  const steps = Math.round((solid - 60) / 38);
  for (let i = 0; i <= steps; i += 1) {
    const along = 66 + ((solid - 72) * i) / steps;
    const out = () => chance.between(-6, 10);
    place(along, 94 - out(), shrub(chance.between(24, 32)));
    place(along, solid + 6 + out() / 2, shrub(chance.between(24, 32)));
    place(70 - out(), along + 28, shrub(chance.between(24, 31)));
    place(solid - 8 + out(), along + 24, shrub(chance.between(24, 29)));
  }
  for (let i = 0; i < 5; i += 1)
    place(90 + ((solid - 150) * (i + chance.next())) / 5, chance.between(160, solid - 12), i % 2 ? shrub(36, blossom) : tall(chance));

  const ground = `<rect x="72" y="84" width="${solid - 84}" height="${solid - 90}" rx="40" fill="${shaded(palette.leafDark, 0.35)}"/>`;
  const fringe = Array.from({ length: 46 }, () =>
    tuft(chance.between(60, solid), solid + chance.between(4, 22), chance.between(8, 18), chance),
  ).join('');
  const body = `${ground}${plants
    .sort((one, other) => one.y - other.y)
    .map(({ art }) => art)
    .join('')}<path d="${fringe}" fill="${foliage.wild[4]}"/>`;
  return painted(body, frame);
}

export const bushland: Record<string, Picture> = Object.fromEntries(
  thickets.map((look, i) => {
    const frame = { width: look.solid + 60, height: look.solid + 60 };
    return [`map_lock_${i + 1}`, drawnLater(frame, () => thicket(look, frame))];
  }),
);
