import { Refusal } from './Refusal';

/** Counts what each player or address asks for within a period, and refuses what goes beyond the most. */
export class Allowance {
  private readonly taken = new Map<string, number>();
  private end = 0;

  constructor(
    private readonly most: number,
    private readonly seconds: number,
  ) {}

  take(who: string): void {
    const now = performance.now();
    if (now >= this.end) {
      this.taken.clear();
      this.end = now + this.seconds * 1000;
    }
    const taken = this.taken.get(who) ?? 0;
    if (taken >= this.most) throw new Refusal(429, 'Too many requests');
    this.taken.set(who, taken + 1);
  }
}
