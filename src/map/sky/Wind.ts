const frame = 1000 / 60;
/** Gusts begin once in so many frames. */
const calm = 5000;
const strongest = 2;
/** At the beginning the air is never still. */
const gentlest = 0.3;
/** How much a gust changes in a millisecond. */
const change = 0.0002;

const oneOrOther = () => (Math.random() < 0.5 ? -1 : 1);

/** Blows now this way and now that. It goes on from screen to screen. */
class Wind {
  /** Below 0 it blows to the left. */
  speed = oneOrOther() * Math.max(gentlest, strongest * Math.random());
  /** 1 when it carries the clouds down the screen, -1 when up. */
  slant = oneOrOther();
  private goal = this.speed;

  update(milliseconds: number): void {
    if (Math.random() * calm < milliseconds / frame) {
      this.slant = oneOrOther();
      this.goal = oneOrOther() * strongest * Math.random();
    }
    const rest = this.goal - this.speed;
    this.speed += Math.sign(rest) * Math.min(Math.abs(rest), change * milliseconds);
  }
}

export const wind = new Wind();
