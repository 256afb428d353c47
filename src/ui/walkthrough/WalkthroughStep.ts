import { Container, type PointData } from 'pixi.js';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import type { WalkthroughKey, WalkthroughStepRecord } from '../../record';
import { defaultOptions, type Settings, type StepOptions } from './StepOptions';
import { StepPicture } from './StepPicture';

/** A step by its record's name without "walkthrough_". */
export type StepName = WalkthroughKey extends `walkthrough_${infer Name}` ? Name : never;

/** Shows the one-time steps of the tutorial, one at a time: an arrow at a target and a bubble that explains it. */
export class WalkthroughStep {
  game!: Game;
  private picture?: StepPicture;
  private id = '';
  private settings: Settings = defaultOptions;

  /** Explains something once in the player's life, as soon as she can see and press it and nothing else is explained. */
  offer(step: StepName, target: Container, options: StepOptions = {}): void {
    const { attention, config } = this.game;
    const record = config.global[`walkthrough_${step}`];
    if (record.pass) return;
    const show = () => {
      if (target.destroyed) return;
      const { x, y } = target.getGlobalPosition();
      this.show({ x, y }, record, step, { ...options, designCoords: false });
    };
    const isReady = () => !this.shownStep && (target.destroyed || this.isInSight(target.getGlobalPosition()));
    attention.ask(show, { place: target, isReady });
  }

  /** A list may have been pushed on meanwhile. */
  private isInSight({ x, y }: PointData): boolean {
    const { game_height, game_width } = this.game;
    return x > 0 && x < game_width && y > 0 && y < game_height;
  }

  /** What the step asked for is done. False when another one or none is shown. */
  done(step: StepName): boolean {
    if (this.shownStep !== step) return false;
    this.hide();
    this.game.saveGameManager.saveGame();
    return true;
  }

  /** The step that is on the screen; empty when there is none. */
  get shownStep(): string {
    return this.picture && !this.picture.destroyed ? this.id : '';
  }

  /** False when the player has seen the step before. A display object as target counts by its own x and y. */
  show(target: PointData, step: WalkthroughStepRecord, id: string, options: StepOptions = {}): boolean {
    const { game } = this;
    if (step.pass) return false;
    this.hide();
    this.settings = { ...defaultOptions, ...options };
    this.id = id;

    const { designCoords, hideTextBg, lasts } = this.settings;
    const isDesignPoint = designCoords && !(target instanceof Container);
    const place = isDesignPoint ? centred(game, target.x, target.y) : { x: target.x, y: target.y };
    const picture = new StepPicture(game, { id, step, target: place, options: this.settings });
    picture.cancelled.add(this.hide, this);
    this.picture = picture;
    if (!lasts) {
      picture.darkPressed.add(this.hide, this);
      // Runs before the pressed control hears of it, which so finds the step gone.
      if (!hideTextBg) game.input.onDown.addUntilGone(() => this.hide(), picture);
    }
    game.sounds.play('walkthrough_audio');
    step.pass = true;
    return true;
  }

  /** Ends the step. It does no harm when none is shown. */
  hide(): void {
    if (!this.shownStep) return;
    this.picture?.destroy();
    this.settings.onEnd();
  }
}
