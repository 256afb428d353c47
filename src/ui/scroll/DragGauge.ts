/** A fling goes on with what the finger did in this time before it lifted. */
const memory = 190;

/** Measures how far a finger has lately moved in one direction. */
export class DragGauge {
  private path: { position: number; time: number }[] = [];
  /** -1 or 1; 0 until the finger moves. */
  private direction = 0;

  start(position: number, now: number): void {
    this.path = [{ position, time: now }];
    this.direction = 0;
  }

  update(position: number, now: number): void {
    const step = Math.sign(position - (this.path.at(-1)?.position ?? position));
    const turns = step !== 0 && step === -this.direction;
    this.path = turns ? [] : this.path.filter(({ time }) => now - time <= memory);
    this.path.push({ position, time: now });
    this.direction = step || this.direction;
  }

  /** What counts for a fling when the finger lifts here. */
  travelled(position: number, now: number): number {
    const first = this.path.find(({ time }) => now - time <= memory);
    return first ? position - first.position : 0;
  }
}
