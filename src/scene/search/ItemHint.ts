/*
 * Draws a glowing trail over the hud from one point to another and lets its end flash up.
 * startAnimation lays out the curve and sets two timers on the game clock, one for the flash and
 * one for the end of the trail. In between, update has to run frame by frame, since it alone
 * draws. Zooming stays locked from the start until the flash has played out, as the end point is
 * fixed on the screen and wouldn't follow the scene.
 */
import { Graphics, type PointData } from 'pixi.js';
import { Picture } from '../../engine/Picture';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { glowingPart, ribbon, trailArrives, trailCurve, trailEnds } from './hintTrail';

/** From its soft glow to its bright middle. */
const layers = [
  { color: 0xffff00, alpha: 0.2, width: 30 },
  { color: 0xffff00, alpha: 0.8, width: 15 },
  { color: 0xffffef, alpha: 0.8, width: 7.5 },
];

/** A glowing trail from the dog to what he has found. */
export class ItemHint {
  /** The trail has run out. */
  readonly finished = new Signal();
  isRunning = false;
  private readonly trail = new Graphics();
  private readonly destination: Picture;
  private curve: PointData[] = [];
  private started = 0;

  constructor(private readonly game: Game) {
    game.hud.addChild(this.trail);
    this.destination = new Picture('hint_animation', { anchor: 0.5, visible: false, parent: game.hud });
  }

  startAnimation(start: PointData, end: PointData): void {
    const { game, trail, destination } = this;
    game.canZoom = false;
    // Adding them again lifts both above whatever else the hud holds by now, with the flash over
    // the trail.
    game.hud.addChild(trail, destination);
    destination.position.copyFrom(end);
    this.curve = trailCurve(start, end, game.game_width / 2);
    this.started = game.clock.time;
    this.isRunning = true;
    game.clock.after(trailArrives, () => this.flash());
    game.clock.after(trailEnds, () => this.finish());
  }

  update(): void {
    if (!this.isRunning) return;
    const glowing = glowingPart(this.curve, this.game.clock.time - this.started);
    this.trail.clear();
    // Fewer than three points span no area, so the trail stays blank, already cleared of the last
    // frame.
    if (glowing.length < 3) return;
    for (const { width, ...fill } of layers) this.trail.poly(ribbon(glowing, width)).fill(fill);
  }

  private flash(): void {
    const { game, destination } = this;
    game.sounds.play('hint_normal_audio');
    destination.visible = true;
    destination.play('hint_animation', {
      rate: 20,
      onEnd: () => {
        destination.visible = false;
        game.canZoom = true;
      },
    });
  }

  private finish(): void {
    this.isRunning = false;
    this.trail.clear();
    this.finished.dispatch();
  }
}
