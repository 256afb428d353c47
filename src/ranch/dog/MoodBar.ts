/*
 * Shows the dog's mood points three ways at once and keeps them current while the purse changes.
 * Each change that brings mood points plays a sound and an animation, then everything is drawn
 * anew from the config. A tap on the panel serves the walkthrough first and otherwise explains
 * what the points are good for.
 */
import { Graphics } from 'pixi.js';
import { Group, type Placement } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { moodLevel } from '../../record/dog';
import type { Goods } from '../../record/goods';
import { makeButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { playOnce } from '../../ui/playOnce';
import { showGuide } from '../../ui/showGuide';
import { offerStep, stepDone } from '../../ui/walkthrough/steps';

const guide = 'The more mood points Reraza has, the faster the hint refills.';
const groove = { x: -87, y: -11 };

/** How the dog feels, as a bar, a word and a number. */
export class MoodBar extends Group {
  private readonly fill: Picture;
  private readonly word: Label;
  private readonly figure: Label;
  private readonly width0: number;

  constructor(
    private readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    const panel = new Picture('petUpgrade_mood_panel', { anchor: 0.5, parent: this });
    this.fill = new Picture('pet_energy_progress_bar', { ...groove, parent: this });
    // The full width, kept as the measure by which show shifts the bar.
    this.width0 = this.fill.width;
    const { width, height } = this.fill;
    // The mask belongs to this group and not to the bar, so it stays in the groove while the bar
    // slides beneath it.
    this.fill.mask = this.addChild(new Graphics().roundRect(groove.x, groove.y, width, height, height / 2).fill(0xffffff));
    const outline = { color: Color.ORVIA_BROWN, width: 4 };
    this.word = new Label('', { x: 15, size: 26, outline, anchor: 0.5, parent: this });
    this.figure = new Label('', { x: -112, size: 22, outline, anchor: 0.5, parent: this });
    makeButton(game, panel, { sound: null, onTap: () => this.explain() });
    game.purse.changed.addUntilGone(this.follow, this);
    this.show();
  }

  private follow({ mood_points }: Goods): void {
    // The purse also reports other goods; those leave the bar silent and untouched.
    if (!mood_points) return;
    this.game.sounds.play('energy_animation_audio');
    playOnce('dog_mood_animation', this, { x: 0, y: 0 }, 15);
    this.show();
  }

  private show(): void {
    const { global, mood_points: mood } = this.game.config;
    // The bar is moved left, not shortened, and the mask hides what leaves the groove. With a
    // width of 200 and 75 of 100 points it shifts by 50, to -137. This fits points from 0 to the
    // maximum.
    this.fill.x = groove.x - this.width0 * (1 - mood / global.max_pet_mood);
    this.word.text = String(global.pet_moods[moodLevel(mood)]);
    this.figure.text = String(mood);
    // Inside the heart.
    this.figure.fitInto(30);
  }

  /**
   * stepDone both closes a step and tells whether it did. A tap that closes the first step offers
   * the second, one that closes the second does nothing more, and any other tap opens the guide.
   */
  private explain(): void {
    if (stepDone(this.game, 'petupgrade_mood')) offerStep(this.game, 'petupgrade_mood_2', this, { angle: 'down' });
    else if (!stepDone(this.game, 'petupgrade_mood_2')) showGuide(this.game, { x: this.x - 115, y: 140 }, guide);
  }
}
