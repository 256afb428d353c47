/*
 * Runs the hint dog through a cycle: a tap while he is ready gives a hint and costs mood, the arc
 * empties, rests, and fills step by step until he is ready again. `_ready` decides what a tap
 * does, `charge` holds how far the arc reaches, and `running` is the one clock task now at work,
 * replaced at each stage. The mood sets the pace of the refill, so every change of mood has to go
 * through `updateDog`. Buying in the dog's shop skips the rest of the wait.
 */
import { Graphics } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { hintTempo } from '../../record/dog';
import { addButton, makeButton } from '../../ui/addButton';
import { pauseSearch, resumeSearch } from '../../ui/pauseSearch';
import { playOnce } from '../../ui/playOnce';
import { firstSceneCounters } from '../firstSceneCounters';
import { type LayoutTable, placedPart } from '../SceneLayout';
import { DogAtBar } from './DogAtBar';

/** The arc over the dog fills from one angle to the other, step by step. */
const arc = { y: 136, radius: 232, from: 4.08, to: 5.35816, step: 0.0045 };
const line = { width: 7, color: 0xffd92e };
const emptyingTime = 290;
const restBeforeRefill = 500;

const dogY = -42;

/** The dog below the scene. When he is ready a tap makes him show the next object; then he needs a rest. */
export class HintDogAutorefill {
  private readonly group: Group;
  private readonly arc = new Graphics();
  /**
   * An object of its own, because the tween needs a property to change. It starts out full, in
   * keeping with `_ready`.
   */
  private readonly charge = { angle: arc.to };
  private dog?: DogAtBar;
  private label?: Label;
  private buyButton?: Picture;
  private help?: Picture;
  private _ready = true;
  private _freezeTime = 0;
  /**
   * Holds back the refill only; emptying and the rest after it go on.
   */
  private isPaused = false;
  /** What the arc is doing: emptying, resting or filling. */
  private running?: Running;

  constructor(private readonly game: Game) {
    const parent = new Group({ x: game.game_width / 2, y: game.game_height, parent: game.hud });
    this.group = parent;
    // The layout table says which parts this bar has, so the dog, the label and the shop button
    // may each be absent.
    const skin = game.cache.table<LayoutTable>('hint_autorefill_json');
    const has = (part: string) => placedPart(skin, part) !== undefined;
    const hint = { sound: null, onPress: () => this.onHintClicked() };
    if (has('line_bg')) new Picture('hint_autorefill_line_bg', { y: -74, anchor: 0.5, parent });
    // Added between the two pictures, so the arc lies over the line and under the dots.
    parent.addChild(this.arc);
    if (has('dots')) new Picture('hint_autorefill_dots', { y: -50, anchor: 0.5, parent });
    if (has('btn_hint')) {
      this.dog = makeButton(game, new DogAtBar(game, { y: dogY, scale: 0.95, parent }), hint);
      this.label = makeButton(game, new Label('Hint', { x: -80, y: dogY, anchor: 0.5, size: 22, parent }), hint);
    }
    if (has('btn_buy')) {
      this.buyButton = addButton(game, 'btn_buy_gui', { x: 74, y: dogY - 1, parent, onPress: () => this.openPetUpgrade() });
    }
    // Needed before the first hint, as it also sets the pace for the refill.
    this.updateDog();
    this.drawArc();
    this.show();
  }

  onHintClicked(): void {
    const { game } = this;
    if (!this._ready) {
      // A repeated tap in quick succession does not bring up the help.
      if (!game.input.isRepeated) this.showHelp();
      return;
    }
    const counters = firstSceneCounters(game);
    if (counters) counters.hint_counter += 1;
    game.fireNormalHint.dispatch(this);
    game.saveGameManager.saveGame();
    this.setReady(false);
    const { config } = game;
    // The cost depends on the mood before the hint, and the mood does not fall below 0.
    // `updateDog` then sets the refill by the new, lower mood.
    config.mood_points = Math.max(0, config.mood_points - hintTempo(config.mood_points).cost);
    this.updateDog();
    this.dog?.bark();
    this.running = game.clock.tween(this.charge, { angle: arc.from }, emptyingTime, {
      onUpdate: () => this.drawArc(),
      onEnd: () => {
        // `running` is handed on from the tween to the rest and then to the refill, so that
        // stopping it ends whichever stage has been reached.
        this.running = game.clock.after(restBeforeRefill, () => this.startFillHint());
      },
    });
  }

  /** The search waits while the player is in his shop. */
  private openPetUpgrade(): void {
    const { game } = this;
    const counters = firstSceneCounters(game);
    if (counters) counters.pet_upgrade_entered = true;
    // Undone in the callback below, whether or not something was bought.
    pauseSearch(game);
    game.show.dogShop((hasBought) => {
      resumeSearch(game);
      if (hasBought) this.updateDogFromPetUpgrade();
      else this.dog?.refresh(); // he may wear something else now
    });
  }

  /** His mood has changed: he looks the part, and the next refill takes its time from it. */
  updateDog(): void {
    this._freezeTime = hintTempo(this.game.config.mood_points).refillStep;
    this.dog?.refresh();
  }

  updateDogFromPetUpgrade(): void {
    this.updateDog();
    this.autofill();
    this.game.firebase_number_of_feeding += 1;
  }

  /** He is ready at once. */
  autofill(): void {
    // Comes first, or an emptying or refill still under way would go on changing the angle after
    // it was set to full.
    this.running?.stop();
    this.charge.angle = arc.to;
    this.drawArc();
    this.setReady(true);
    for (const shine of ['hint_odozgora_animation', 'hint_odokolu_animation']) playOnce(shine, this.group, { x: 8, y: dogY - 40 }, 15);
  }

  hintPause(): void {
    this.isPaused = true;
  }

  hintResume(): void {
    this.isPaused = false;
  }

  /** Nothing is left to show. */
  disable(): void {
    // Taps on these parts end here, but a refill that is under way goes on.
    for (const part of [this.dog, this.label, this.buyButton]) if (part) pressable(part).enabled = false;
  }

  /** He stays hidden until the player has found him. */
  hideGroup(hide = true): void {
    const { config, first_hog_completed } = this.game;
    const { dog_found, dog_found_temp } = config.global;
    // Asking to show him is not enough. He must have been found for good, or found for now while
    // the first scene is not yet completed.
    this.group.visible = !hide && (dog_found || (dog_found_temp && !first_hog_completed));
  }

  show(): void {
    this.hideGroup(false);
  }

  clearObject(): void {
    // The stages draw into the arc, so they must end before the group with the arc is destroyed.
    this.running?.stop();
    this.group.destroy();
  }

  private startFillHint(): void {
    // The pace is read when the refill begins; a later change of mood counts from the next refill
    // on.
    this.running = this.game.clock.every(this._freezeTime, () => {
      // The clock keeps ticking in a pause, but the ticks add nothing, so the arc goes on from
      // where it stood.
      if (this.isPaused) return;
      this.charge.angle += arc.step;
      // From 4.08 it takes 285 steps of 0.0045 to reach 5.35816. A full refill thus lasts 285
      // times `_freezeTime`.
      if (this.charge.angle >= arc.to) this.autofill();
      else this.drawArc();
    });
  }

  private setReady(isReady: boolean): void {
    this._ready = isReady;
    if (this.label) this.label.alpha = isReady ? 1 : 0.4;
    if (this.dog) this.dog.isReady = isReady;
  }

  private drawArc(): void {
    const { y, radius, from } = arc;
    const { angle } = this.charge;
    this.arc.clear();
    // An empty arc is left out altogether, so only the cleared drawing remains.
    if (angle > from) this.arc.arc(0, y, radius, from, angle).stroke(line);
  }

  private showHelp(): void {
    const { clock, sounds } = this.game;
    // Made at the first need and kept for later.
    this.help ??= new Picture('hint_help', { y: -164, anchor: 0.5, visible: false, parent: this.group });
    const { help } = this;
    // While the help is up, further taps neither restart it nor play its sound again.
    if (help.visible) return;
    help.visible = true;
    help.scale.set(0.8);
    clock.tween(help, { scale: { x: 1, y: 1 } }, 250, { ease: 'Back.Out' });
    sounds.play('walkthrough_audio');
    clock.after(3000, () => {
      help.visible = false;
    });
  }
}
