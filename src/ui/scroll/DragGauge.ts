/** A fling goes on with what the finger did in this time before it lifted. */
const memory = 190;

/** Measures how far a finger has lately moved in one direction. */
export class DragGauge {
  private from = 0;
  private since = 0;
  private last = 0;
  /** -1, 1, or 0 while the finger rests. */
  private direction = 0;

  start(position: number, now: number): void {
    this.from = position;
    this.last = position;
    this.since = now;
    this.direction = 0;
  }

  update(position: number, now: number): void {
    if (now - this.since > memory) {
      this.from = position;
      this.since = now;
      this.direction = 0;
    }
    const step = Math.sign(position - this.last);
    if (this.direction && step !== this.direction) {
      this.from = position;
      this.direction = 0;
    } else this.direction = step;
    this.last = position;
  }

  /** What counts for a fling when the finger lifts here. */
  travelled(position: number, now: number): number {
    return now - this.since > memory ? 0 : position - this.from;
  }
}
