/*
 * Shows how far a scene is solved and animates the way from the old progress to the new one. The
 * constructor draws the old state, fill then moves a single shown number, and the arc, the
 * percentage and the stars all follow from it. After that the last star can be opened, or an extra
 * star added when all were shining before. Stars are numbered from 0 clockwise, with the last one
 * at the top, where the circle closes.
 */
import { type Container, Graphics } from 'pixi.js';
import type { Ease } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import type { ClueRecord } from '../../record';
import { Color } from '../../ui/enums';
import { playOnce } from '../../ui/playOnce';
import { starsAt } from './sceneProgress';

/**
 * The index is the star's number. The places go clockwise from the upper right and end at the top,
 * just as the arc is filled.
 */
const starPlaces = [
  { x: 645.5, y: 244 },
  { x: 589.5, y: 399 },
  { x: 426.5, y: 399 },
  { x: 375.5, y: 244 },
  { x: 512, y: 153 },
] as const;
/** In the middle of each band of the circle. */
const cluePlaces = [
  { x: 603, y: 180 },
  { x: 642, y: 341 },
  { x: 511, y: 427 },
  { x: 381, y: 344 },
  { x: 421, y: 178 },
] as const;
const lastStar = 4;
/** When stars and figure appear, in milliseconds. */
const growth = { delay: 500, time: 500 };
const arcColour = 0x63c132;
/**
 * One six-thousandth, so a whole circle takes six seconds and a fifth of it 1.2 seconds.
 */
const progressPerMillisecond = 0.0025 / 15;

/** The scene's progress as a circle that fills, with a star at the end of every band. */
export class ProgressCircle extends Group {
  private readonly circle: Picture;
  private readonly arc: Graphics;
  private readonly percent: Label;
  private readonly stars: Picture[];
  /** What waits behind the last star. */
  readonly gift?: Picture;
  /**
   * An object and not a bare number, because the clock tweens properties. draw reads the value
   * from here at every step.
   */
  private readonly shown: { progress: number };
  /** How many stars shine. */
  private lit: number;

  constructor(
    private readonly game: Game,
    parent: Group,
    progress: number,
    clues: readonly ClueRecord[],
  ) {
    super({ alpha: 0, parent });
    game.clock.tween<Group>(this, { alpha: 1 }, 200);
    this.shown = { progress };
    this.lit = starsAt(progress);
    this.circle = new Picture('end_of_scene_circle', { ...centred(game, 512, 288), anchor: 0.5, parent: this });
    // Stands on the circle's centre, which lets draw use 0, 0 as the middle of the arc.
    this.arc = this.addChild(new Graphics({ position: this.circle.position }));
    const written = { anchor: 0.5, fill: Color.ORVIA_BROWN, parent: this };
    new Label('Scene Progress', { ...centred(game, 512, 262), size: 26, ...written });
    this.percent = new Label('', { ...centred(game, 512, 305), size: 70, ...written });
    this.growIn(this.percent, 'Exponential.Out');
    // Only clues that are still missing are marked, each in the band where it appears.
    for (const { found, appears_in } of clues) if (!found) this.addClue(appears_in);
    this.stars = starPlaces.map((place, star) => this.growIn(this.add(star < this.lit ? shining(star) : dull(star), place), 'Elastic.Out'));
    // A scene that was complete before this play has no gift left to show, so the field stays
    // undefined.
    if (progress < 1) this.gift = this.growIn(this.add('icon_gift', { x: 511.5, y: 202.5 }), 'Elastic.Out');
    this.draw();
  }

  /** Fills the circle up to the new progress and lights the stars on the way, once they are seen. */
  fill(progress: number, onEnd: () => void): void {
    const { clock } = this.game;
    // Never negative: a play that ends below the shown progress leaves the circle where it is.
    const distance = Math.max(0, progress - this.shown.progress);
    const onUpdate = () => {
      this.draw();
      // A loop, since one update may pass more than one star. The old count is the index of the
      // next dull star: with two lit, star 2 is lit and the count becomes 3.
      while (this.lit < starsAt(this.shown.progress)) this.light(this.lit++);
    };
    // Waits 750 milliseconds, until the stars are half grown. Without any distance both delay and
    // duration are 0. From 0.4 to 0.6 the filling itself takes 1.2 seconds.
    const delay = distance && growth.delay + growth.time / 2;
    clock.tween(this.shown, { progress: this.shown.progress + distance }, distance / progressPerMillisecond, { delay, onUpdate, onEnd });
  }

  /** The scene is complete: its last star opens, and makes room for what was in it. */
  openLastStar(onEnd: () => void): void {
    const { clock } = this.game;
    const star = this.stars[lastStar];
    const strip = 'pop_up_end_scene_mobilna_star_animation';
    star.play(strip, { rate: 10, onEnd: () => star.show(shining(lastStar)) });
    // Goes by the clock and not by the end of the strip. The gift is removed first, so that onEnd
    // finds its place empty.
    clock.after(1600, () => {
      this.gift?.destroy();
      onEnd();
    });
  }

  private add(picture: string, { x, y }: { x: number; y: number }): Picture {
    return new Picture(picture, { ...centred(this.game, x, y), anchor: 0.5, parent: this });
  }

  /**
   * Returns the node it was given, so it can be wrapped around the creation of a picture.
   */
  private growIn<Node extends Container>(node: Node, ease: Ease): Node {
    node.scale.set(0);
    this.game.clock.tween<Container>(node, { scale: { x: 1, y: 1 } }, growth.time, { ease, delay: growth.delay });
    return node;
  }

  private addClue(band: number): void {
    // Bands are counted from 1, places from index 0.
    const clue = this.add('scene_select_mobilna_icon_clue', cluePlaces[band - 1]);
    const forever = { delay: 500, yoyo: true, repeat: Number.POSITIVE_INFINITY };
    this.game.clock.tween(clue, { scale: { x: 1.1, y: 1.1 } }, 500, { ease: 'Back.InOut', ...forever });
  }

  /** All five shine already, so the star of this play stands by itself. */
  addStar(): void {
    // Waits a full second, until everything that grows in has its final size.
    this.game.clock.after(growth.delay + growth.time, () => {
      const star = this.add(shining(0), { x: 494, y: 362 });
      new Label('+1', { ...centred(this.game, 535, 362), size: 32, anchor: 0.5, fill: Color.ORVIA_BROWN, parent: this });
      this.burst(star);
    });
  }

  private light(star: number): void {
    this.burst(this.stars[star].show(shining(star)));
  }

  /**
   * Swells to one and a half times the size in 100 milliseconds and settles back to 1 in 200. The
   * second tween starts at the end of the first, as both change the same scale.
   */
  private burst(picture: Picture): void {
    const { clock, sounds } = this.game;
    playOnce('pop_up_end_scene_mobilna_star_animate', this, picture.position);
    sounds.play('pop_up_end_scene_mobilna_star_animate_audio');
    const shrink = () => clock.tween(picture, { scale: { x: 1, y: 1 } }, 200, { ease: 'Exponential.Out' });
    clock.tween(picture, { scale: { x: 1.5, y: 1.5 } }, 100, { ease: 'Exponential.Out', onEnd: shrink });
  }

  private draw(): void {
    const { progress } = this.shown;
    this.percent.text = `${Math.round(100 * progress)}%`;
    // Without this every update would draw one more arc over those before it. At 0 the arc stays
    // cleared and only the text is set.
    this.arc.clear();
    if (progress === 0) return;
    // Angle 0 points to the right, so a quarter turn back starts the arc at the top. At a progress
    // of 0.25 it ends exactly on the right.
    const start = -Math.PI / 2;
    this.arc
      .arc(0, 0, this.circle.width / 2 - 3, start, start + 2 * Math.PI * progress)
      .stroke({ width: 7, color: arcColour, cap: 'round' });
  }
}

const shining = (star: number): string =>
  star === lastStar ? 'pop_up_end_scene_mobilna_large_star' : 'pop_up_end_scene_mobilna_progress_star';
const dull = (star: number): string =>
  star === lastStar ? 'pop_up_end_scene_mobilna_surprise_star' : 'pop_up_end_scene_mobilna_progress_star_locked';
