const frame = 1000 / 60;
/** Fingers that part by no more than this in a frame only tremble. */
const slack = 4;

/** Tells from two fingers whether to zoom in or out. */
export class Pinch {
  /** The fingers have zoomed, so that none of them taps when it is lifted. */
  hasZoomed = false;
  private growth = 0;
  private time = 0;

  begin(): void {
    this.hasZoomed = false;
    this.growth = 0;
  }

  /** The distance between the fingers has grown by so many pixels. */
  grow(pixels: number): void {
    this.growth += pixels;
  }

  /** 1 to zoom in by a step, -1 to zoom out, 0 for neither; on quick screens too it counts sixtieths of a second. */
  step(milliseconds: number): number {
    this.time += milliseconds;
    if (this.time < frame - 1) return 0;
    const direction = Math.abs(this.growth) > slack ? Math.sign(this.growth) : 0;
    this.time = 0;
    this.growth = 0;
    if (direction) this.hasZoomed = true;
    return direction;
  }
}
