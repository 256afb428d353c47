import { Refusal } from './Refusal';

/** Counts what each player or address takes within a period, and refuses her once that is the most. */
export class Allowance {
  private readonly taken = new Map<string, number>();
  private end = 0;

  constructor(
    private readonly most: number,
    private readonly seconds: number,
  ) {}

  take(who: string, amount = 1): void {
    if (this.takenBy(who) >= this.most) throw new Refusal(429, 'Too many requests');
    this.count(who, amount);
  }

  /** For what can only be refused the next time. */
  count(who: string, amount: number): void {
    this.taken.set(who, this.takenBy(who) + amount);
  }

  private takenBy(who: string): number {
    const now = performance.now();
    if (now >= this.end) {
      this.taken.clear();
      this.end = now + this.seconds * 1000;
    }
    return this.taken.get(who) ?? 0;
  }
}
