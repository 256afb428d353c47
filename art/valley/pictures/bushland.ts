import { palette } from '../../kit/palette';
import type { Picture } from '../../kit/svg';
import { colours, foliage, mix, shaded } from '../lib/colour';
import { type Dice, dice } from '../lib/dice';
import { painted } from '../lib/picture';
import { birchTree, bush, firTree, type Tones, tuft } from '../lib/plants';

/** Wild growth is deeper in tone than the meadow, so that the player sees at once what is still covered. */
const wild: readonly Tones[] = [foliage.wild, foliage.wild, foliage.ivy, foliage.fir, foliage.summer];

interface Thicket {
  seed: number;
  solid: number; // the growth fills the square from 60, 60 to this corner
  tall: (random: Dice) => string; // what rises above the bushes
  blossom: string;
}

const thickets: Thicket[] = [
  {
    seed: 3,
    solid: 290,
    tall: (random) => bush({ height: random.between(58, 70), seed: random.whole(1, 99), tones: foliage.wild }),
    blossom: mix(palette.ruby, palette.cream, 0.3),
  },
  {
    seed: 5,
    solid: 340,
    tall: (random) => firTree({ height: random.between(92, 122), seed: random.whole(1, 99) }),
    blossom: colours.white,
  },
  {
    seed: 9,
    solid: 340,
    tall: (random) => birchTree({ height: random.between(84, 104), seed: random.whole(1, 99), tones: foliage.summer }),
    blossom: mix(palette.gold, palette.cream, 0.2),
  },
];

/**
 * A thicket over one covered cell. Cells lie 200 apart, so neighbours grow into each other.
 * Large bushes give shapes that read on a phone; their uneven rim hides the square of the cell.
 */
function thicket({ seed, solid, tall, blossom }: Thicket): Picture {
  const random = dice(seed);
  const size = solid + 60;
  const plants: { y: number; art: string }[] = [];
  const place = (x: number, y: number, art: string) =>
    plants.push({ y, art: `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)})">${art}</g>` });
  const shrub = (height: number, fruit?: string) => bush({ height, seed: random.whole(1, 9999), tones: random.pick(wild), fruit });

  for (let y = 116; y <= solid + 6; y += 44) {
    for (let x = 84 + ((y - 116) % 88 ? 24 : 0); x <= solid - 10; x += 56) {
      place(x + random.between(-11, 11), y + random.between(-10, 10), shrub(random.between(36, 58)));
    }
  }
  const steps = Math.round((solid - 60) / 38);
  for (let i = 0; i <= steps; i += 1) {
    const along = 66 + ((solid - 72) * i) / steps;
    const out = () => random.between(-6, 10);
    place(along, 94 - out(), shrub(random.between(24, 32)));
    place(along, solid + 6 + out() / 2, shrub(random.between(24, 32)));
    place(70 - out(), along + 28, shrub(random.between(24, 31)));
    place(solid - 8 + out(), along + 24, shrub(random.between(24, 29)));
  }
  for (let i = 0; i < 5; i += 1)
    place(90 + ((solid - 150) * (i + random.next())) / 5, random.between(160, solid - 12), i % 2 ? shrub(36, blossom) : tall(random));

  const ground = `<rect x="72" y="84" width="${solid - 84}" height="${solid - 90}" rx="40" fill="${shaded(palette.leafDark, 0.35)}"/>`;
  const fringe = Array.from({ length: 46 }, () =>
    tuft(random.between(60, solid), solid + random.between(4, 22), random.between(8, 18), random),
  ).join('');
  const body = `${ground}${plants
    .sort((one, other) => one.y - other.y)
    .map(({ art }) => art)
    .join('')}<path d="${fringe}" fill="${foliage.wild[4]}"/>`;
  return { width: size, height: size, body: painted(body, { width: size, height: size }) };
}

export const bushland = Object.fromEntries(thickets.map((look, i) => [`map_lock_${i + 1}`, thicket(look)]));
