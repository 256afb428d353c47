/*
 * Counts a score up on the screen, part by part, and hands over to `onEnd` when the total has
 * settled. The constructor lays out the labels and starts part 0; from there `count` chains a
 * tween, a pause and the next part, all through the game's clock. `points.shown` carries the sum
 * from part to part, and `counting` holds whichever step is under way. A tap cuts that chain and
 * goes straight to the full sum, so both ways end in `finish`, which destroys the passing texts.
 */
import type { Running } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import type { Sound } from '../../engine/Sounds';
import type { Game } from '../../Game';
import { Color } from '../../ui/enums';
import { playOnce } from '../../ui/playOnce';

/** A part of the score, as it is called and counted. */
export type ScorePart = readonly [title: string, points: number];

/**
 * At 5.25 points a millisecond, a part of 1050 points takes 200 ms.
 */
const pointsPerMillisecond = 42 / 8;
const pause = 600;
/** Where the total stays for the rest of the pop-up. */
const restingPlace = { x: 183, y: 107 };

/** Counts the score up, part by part. A tap skips to the total. */
export class ScoreCount extends Group {
  private readonly total: Label;
  private readonly title: Label;
  private readonly value: Label;
  /** All that goes when counting is over. */
  private readonly texts = new Group({ parent: this });
  private readonly sparks = new Group({ parent: this });
  private readonly skipLayer: Picture;
  private readonly points = { shown: 0 };
  /**
   * The tween of a part or the pause after it, so a tap can stop either.
   */
  private counting?: Running;
  private counterAudio?: Sound;

  constructor(
    private readonly game: Game,
    parent: Group,
    private readonly parts: readonly ScorePart[],
    private readonly onEnd: () => void,
  ) {
    super({ parent });
    const { game_width, game_height } = game;
    const text = (size: number, x: number, y: number, holder: Group = this.texts) =>
      new Label('', { ...centred(game, x, y), size, anchor: 0.5, outline: { color: '#4a2a12', width: size / 10 }, parent: holder });
    text(26, 512, 226).text = 'Total';
    this.title = text(26, 512, 369);
    this.value = text(40, 512, 410);
    const hint = { x: game_width / 2, y: game_height - 10, anchor: { x: 0.5, y: 1 }, size: 20, wrap: 500, parent: this.texts };
    new Label('Click anywhere to skip', hint);
    playOnce('pop_up_end_scene_mobilna_explosion_animate', this.sparks, centred(game, 512, 275), 15);
    // Its parent is the group itself and not `texts`, so it outlives `finish`.
    this.total = text(70, 512, 288, this);
    this.total.style.fill = '#ffdf6b';

    this.skipLayer = new Picture('transp', { width: game_width, height: game_height, alpha: 0, parent: this.texts });
    pressable(this.skipLayer, { priority: 150 }).onDown.addOnce(this.skip, this);
    game.sounds.play('pop_up_end_scene_mobilna_explosion_audio');
    // `count` reads its part without a check, so `parts` needs at least one entry.
    this.count(0);
  }

  private count(part: number): void {
    const { game, parts, points } = this;
    const [title, value] = parts[part];
    this.title.text = title;
    this.value.text = value;
    this.counterAudio = game.sounds.play('pop_up_end_scene_mobilna_counter_audio', { volume: game.soundVolume });
    // Parts of 500 and 250 run from 0 to 500, then from 500 to 750.
    const target = points.shown + value;
    this.counting = game.clock.tween(points, { shown: target }, value / pointsPerMillisecond, {
      onUpdate: () => this.showTotal(),
      onEnd: () => {
        this.counterAudio?.stop();
        game.sounds.play('pop_up_end_scene_mobilna_counter_end_audio');
        playOnce('pop_up_end_scene_mobilna_counter_animate', this.sparks, this.total, 15);
        this.counting = game.clock.after(pause, () => (part + 1 < parts.length ? this.count(part + 1) : this.finish()));
      },
    });
  }

  private skip(): void {
    // Otherwise the pending step would count on or call `finish` a second time.
    this.counting?.stop();
    this.counterAudio?.stop();
    // Summed afresh from all parts, so the result is the same whenever the tap comes.
    this.points.shown = this.parts.reduce((sum, [, value]) => sum + value, 0);
    this.showTotal();
    this.finish();
  }

  private showTotal(): void {
    // The tween passes through fractions: 127.9 is shown as 127.
    this.total.text = Math.floor(this.points.shown);
  }

  private finish(): void {
    this.texts.destroy();
    const { game, total } = this;
    game.clock.tween(total, { ...centred(game, restingPlace.x, restingPlace.y), scale: { x: 0.6, y: 0.6 } }, 500, {
      onEnd: () => {
        Object.assign(total.style, { fill: Color.ORVIA_BROWN, stroke: null });
        this.onEnd();
      },
    });
  }
}
