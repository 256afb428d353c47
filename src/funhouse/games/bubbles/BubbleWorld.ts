import { Signal } from '../../../engine/Signal';
import { pick, type Random } from '../../../record/random';
import { type Ball, BubbleGrid } from './BubbleGrid';

/** The world moves in steps of so many milliseconds, however fast the screen is drawn. */
export const stepTime = 20;
/** Where the cannon turns and holds its ball. */
export const cannonPlace = { x: 323, y: 431 };

const walls = { left: 16, right: 620, top: 16 };
/** A ball that sticks this low ends the play. */
const lowest = 370;
/** Where falling balls are out of sight. */
const floor = 470;
/** Degrees from straight up: a flatter shot would need for ever. */
const widestAngle = 80;
/** Pixels a step: what a tap gives, what a long press gives, and how fast it grows. */
const speed = { least: 5, most: 12.5, growth: 0.5 };
const gravity = 0.75;

interface MovingBall extends Ball {
  velocityX: number;
  velocityY: number;
}

/** The bubbles, the cannon and what flies and falls between them. */
export class BubbleWorld {
  readonly grid: BubbleGrid;
  /** The ball in the cannon; there is none while a shot flies. */
  loaded?: Ball;
  shot?: MovingBall;
  falling: MovingBall[] = [];
  /** Degrees; 0 is straight up, and the right is positive. */
  angle = 0;
  isCharging = false;

  readonly onStick = new Signal<[Ball]>();
  /** So many bubbles of one colour have come together. */
  readonly onMatch = new Signal<[matched: Ball[]]>();
  readonly onEnd = new Signal<[isWon: boolean]>();
  private isOver = false;
  private speed = speed.least;

  constructor(
    level: string,
    private readonly random: Random,
  ) {
    this.grid = new BubbleGrid(level);
    this.load();
  }

  /** All that there are, wherever they are. */
  get balls(): Ball[] {
    return [...this.grid.all, ...this.falling, this.shot ?? this.loaded ?? []].flat();
  }

  /** Those that are on their way, with what they move in a step. */
  get moving(): MovingBall[] {
    return this.shot ? [...this.falling, this.shot] : this.falling;
  }

  /** Turns the cannon towards a point. */
  aim(x: number, y: number): void {
    const angle = (Math.atan2(x - cannonPlace.x, cannonPlace.y - y) * 180) / Math.PI;
    this.angle = Math.max(-widestAngle, Math.min(widestAngle, angle));
  }

  fire(): void {
    const { loaded: ball, angle } = this;
    this.isCharging = false;
    if (!ball || this.isOver) return;
    const direction = (angle * Math.PI) / 180;
    this.shot = Object.assign(ball, { velocityX: this.speed * Math.sin(direction), velocityY: -this.speed * Math.cos(direction) });
    this.loaded = undefined;
  }

  step(): void {
    if (this.isCharging) this.speed = Math.min(speed.most, this.speed + speed.growth);
    for (const ball of this.falling) {
      ball.velocityY += gravity;
      move(ball);
    }
    this.falling = this.falling.filter(({ y }) => y < floor);
    if (this.shot && !fly(this.shot, this.grid)) this.stick(this.shot);
  }

  private load(): void {
    const { colours } = this.grid;
    this.speed = speed.least;
    if (colours.length > 0) this.loaded = { colour: pick(colours, this.random), ...cannonPlace };
  }

  private stick(ball: Ball): void {
    const { grid } = this;
    const cell = grid.add(ball);
    const { y } = ball;
    this.shot = undefined;
    this.onStick.dispatch(ball);
    const matched = grid.takeMatch(cell);
    if (matched.length > 0) this.onMatch.dispatch(matched);
    this.drop([...matched, ...grid.takeLoose()]);
    if (y >= lowest) this.end(false);
    else if (grid.all.length === 0) this.end(true);
    else this.load();
  }

  private drop(balls: Ball[]): void {
    const { random } = this;
    const kick = () => ({
      velocityX: (random() < 0.5 ? -1 : 1) * (1.25 + 2.25 * random()),
      velocityY: -1.25 - 7.25 * random(),
    });
    this.falling.push(...balls.map((ball) => Object.assign(ball, kick())));
  }

  private end(isWon: boolean): void {
    this.isOver = true;
    this.onEnd.dispatch(isWon);
  }
}

function move(ball: MovingBall): void {
  ball.x += ball.velocityX;
  ball.y += ball.velocityY;
}

/** Moves a shot on by one step. False when it has come to the bubbles or to the upper edge. */
export function fly(ball: MovingBall, grid: BubbleGrid): boolean {
  const { left, right, top } = walls;
  if (ball.x < left || ball.x > right) {
    ball.x = 2 * (ball.x < left ? left : right) - ball.x;
    ball.velocityX *= -1;
  }
  if (ball.y < top || grid.touches(ball)) return false;
  move(ball);
  return true;
}
