import { type Random, shuffle } from '../../../record/random';

const pairs = 6;
const pointsPerPair = 10;

/** Twelve cards face down, two of each picture. */
export class CardTable {
  /** The picture of each card, from 1 on. */
  readonly faces: readonly number[];
  readonly found = new Set<number>();
  /** The cards of the player's current try. */
  tried: readonly number[] = [];
  points = 0;
  /** Pairs found without a miss between them. */
  private combo = 0;

  constructor(random: Random) {
    this.faces = shuffle(
      Array.from({ length: 2 * pairs }, (_, card) => 1 + Math.floor(card / 2)),
      random,
    );
  }

  get isWon(): boolean {
    return this.found.size === this.faces.length;
  }

  /** False for a card that can't be turned up now. */
  turn(card: number): boolean {
    const { found, tried } = this;
    if (tried.length === 2 || tried.includes(card) || found.has(card)) return false;
    this.tried = [...tried, card];
    return true;
  }

  /** Both cards of a try lie open: whether they are a pair. One that is stays open. */
  judge(): boolean {
    const [one, other] = this.tried;
    const isPair = this.faces[one] === this.faces[other];
    this.combo = isPair ? this.combo + 1 : 0;
    this.points += pointsPerPair * this.combo;
    if (!isPair) return false;
    for (const card of this.tried) this.found.add(card);
    this.tried = [];
    return true;
  }

  /** After a miss both cards lie face down again. */
  turnBack(): void {
    this.tried = [];
  }
}
