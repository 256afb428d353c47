const tapsPerCheck = 3;

/** Notices when a player taps about blindly. */
export class Haste {
  private taps = 0;
  /** The full second of the play in which the last check was made. */
  private second = 0;

  /** Counts a wrong tap at so many milliseconds of the play; true when it ends a quick burst. */
  isHasty(time: number): boolean {
    this.taps += 1;
    if (this.taps < tapsPerCheck) return false;
    const second = Math.floor(time / 1000);
    const isQuick = second - this.second <= 1;
    this.taps = 0;
    this.second = second;
    return isQuick;
  }
}
