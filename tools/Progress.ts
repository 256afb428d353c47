/** Tells on one line how far a long step has come; in a log, at every tenth of the way. */
export class Progress {
  private done = 0;
  private told = 0;

  constructor(
    private readonly step: string,
    private readonly total: number,
  ) {}

  /** Says how many are done. */
  advance(): number {
    this.done += 1;
    const text = `${this.step}: ${this.done} of ${this.total}`;
    if (process.stdout.isTTY) process.stdout.write(`\r${text}${this.done === this.total ? '\n' : ''}`);
    else if (this.done === this.total || this.done / this.total >= this.told + 0.1) {
      this.told = this.done / this.total;
      console.log(text);
    }
    return this.done;
  }
}
