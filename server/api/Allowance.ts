import { Refusal } from './Refusal';

/** Counts what each player or address takes within a period, and refuses her once that is the most. */
export class Allowance {
  private readonly taken = new Map<string, number>();
  private end = 0;

  constructor(
    private readonly most: number,
    private readonly seconds: number,
  ) {}

  /** Below 0 gives back, which is never refused. */
  take(who: string, amount: number): void {
    if (amount >= 0 && this.isUsedUpBy(who)) throw new Refusal(429, 'Too many requests');
    this.count(who, amount);
  }

  isUsedUpBy(who: string): boolean {
    return this.takenBy(who) >= this.most;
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
