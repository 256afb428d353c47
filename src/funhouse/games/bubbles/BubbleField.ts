/*
 * Keeps one picture for each ball of the world and places it anew on each render. A ball stays the
 * same object from the cannon through its flight into the grid and down again, so it can be the
 * key to its picture all the way. The world moves the balls and sends signals; this side only
 * reads them and adds what is for the eye: growing, nudging and flashes of light.
 */
import { Graphics } from 'pixi.js';
import { Group, type Placement } from '../../../engine/Group';
import { Picture } from '../../../engine/Picture';
import type { Game } from '../../../Game';
import type { Ball } from './BubbleGrid';
import { type BubbleWorld, cannonPlace, stepTime } from './BubbleWorld';
import { Cannon } from './Cannon';

/** Where the bubbles are seen: between the posts and above the counter. */
const view = { width: 640, bottom: 452 };
/** How far, and for how long, the neighbours of a ball that comes to rest give way. */
const nudge = { reach: 70, way: 5, time: 60 };

/** Draws the world of the bubbles, also between its steps, so that it moves smoothly on every screen. */
export class BubbleField extends Group {
  readonly cannon: Cannon;
  /** Falling bubbles disappear behind the posts and the counter. */
  private readonly window = new Group({ parent: this });
  private readonly pictures = new Map<Ball, Picture>();
  private readonly started: number;

  constructor(
    private readonly game: Game,
    private readonly world: BubbleWorld,
    placement: Placement,
  ) {
    super(placement);
    this.started = game.clock.time;
    this.cannon = new Cannon(game, { ...cannonPlace, parent: this });
    // Adding the window a second time moves it behind the cannon in the list of children, so the
    // balls are drawn over the cannon.
    this.addChild(this.window);
    this.window.mask = new Graphics({ parent: this }).rect(0, 0, view.width, view.bottom).fill(0xffffff);
    // The first balls get their pictures here at full size; those that `draw` finds later grow.
    for (const ball of world.balls) this.add(ball);
    world.onStick.add(this.rest, this);
    world.onMatch.add(this.burst, this);
    this.onRender = () => this.draw();
  }

  private draw(): void {
    const { game, pictures, world } = this;
    // The shooter makes no steps under a pop-up, and a running clock would slide the moving balls
    // over the same stretch again and again.
    if (game.popUps.isOpen) return;
    const balls = new Set(world.balls);
    for (const ball of balls) if (!pictures.has(ball)) this.load(ball);
    for (const [ball, picture] of pictures) {
      if (balls.has(ball)) continue;
      picture.destroy();
      pictures.delete(ball);
    }
    // The share of the last step still to be shown: 45 ms after the start it is 1 - 5 / 20 = 0.75,
    // so a ball is drawn three quarters of its velocity behind its place in the world.
    const ahead = 1 - ((game.clock.time - this.started) % stepTime) / stepTime;
    for (const ball of world.moving) {
      pictures.get(ball)!.position.set(ball.x - ahead * ball.velocityX, ball.y - ahead * ball.velocityY);
    }
  }

  private add(ball: Ball): Picture {
    const { colour, x, y } = ball;
    const picture = new Picture(`bubbleshooterball${colour}`, { x, y, anchor: 0.5, parent: this.window });
    this.pictures.set(ball, picture);
    return picture;
  }

  /** The next ball grows in the cannon. */
  private load(ball: Ball): void {
    const picture = this.add(ball);
    picture.scale.set(0);
    this.game.clock.tween(picture, { scale: { x: 1, y: 1 } }, 200, { ease: 'Back.Out' });
  }

  private rest(ball: Ball): void {
    const { clock } = this.game;
    clock.tween<Picture>(this.pictures.get(ball)!, { x: ball.x, y: ball.y }, nudge.time);
    // The signal comes before matches are taken out, so bubbles about to fall are nudged too.
    for (const other of this.world.grid.all) {
      const [x, y] = [other.x - ball.x, other.y - ball.y];
      const distance = Math.hypot(x, y);
      if (distance === 0 || distance > nudge.reach) continue;
      // Makes the push 5 pixels long at any distance: a neighbour 32 to the right gets 5 / 32 of
      // 32.
      const share = nudge.way / distance;
      const goal = { x: other.x + share * x, y: other.y + share * y };
      clock.tween<Picture>(this.pictures.get(other)!, goal, nudge.time, { yoyo: true, repeat: 1 });
    }
  }

  private burst(matched: readonly Ball[]): void {
    for (const { x, y } of matched) {
      const light = new Picture('matching_animation', { x, y, anchor: 0.5, scale: 0.6, parent: this });
      light.play('matching_animation', { rate: 40, onEnd: () => light.destroy() });
    }
  }
}
