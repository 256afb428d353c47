import { Container, type PointData } from 'pixi.js';
import type { Group } from '../../engine/Group';
import { isAbove } from '../../engine/input/drawingOrder';
import { topModal } from '../../engine/input/modals';
import { isShown } from '../../engine/isShown';
import { centred } from '../../engine/positions';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import type { WalkthroughKey, WalkthroughStepRecord } from '../../record';
import { defaultOptions, type StepOptions } from './StepOptions';
import { StepPicture } from './StepPicture';

/** A step by its record's name without "walkthrough_". */
export type StepName = WalkthroughKey extends `walkthrough_${infer Name}` ? Name : never;

interface Offered {
  step: StepName;
  target: Container;
  options: StepOptions;
}

/** Shows the one-time steps of the tutorial, one at a time: an arrow at a target and a bubble that explains it. */
export class WalkthroughStep {
  game!: Game;
  /** A step ends, and its id; a screen that lit something up for it puts that out again. */
  readonly onHide = new Signal<[id: string]>();
  /** All that the step draws, while one is shown. */
  gr?: Group;
  private id = '';
  private settings = defaultOptions;
  private offered: Offered[] = [];

  preload(): void {
    this.offered = [];
    this.onHide.dispose();
  }

  /** Shows the first offered step whose turn has come. */
  update(): void {
    const { game, shownStep } = this;
    if (this.offered.length === 0 || shownStep || game.input.isLocked) return;
    this.offered = this.offered.filter(({ target }) => !target.destroyed);
    const modal = topModal();
    const next = this.offered.find(({ target }) => isShown(target) && !(modal && !isAbove(target, modal)));
    if (!next) return;
    this.offered = this.offered.filter((other) => other !== next);
    const { step, target, options } = next;
    const { x, y } = target.getGlobalPosition();
    this.show({ x, y }, game.config.global[`walkthrough_${step}`], step, { ...options, designCoords: false });
  }

  /** Explains something once in the player's life, as soon as she can see and press it and nothing else is explained. */
  offer(step: StepName, target: Container, options: StepOptions = {}): void {
    if (!this.game.config.global[`walkthrough_${step}`].pass) this.offered.push({ step, target, options });
  }

  /** What the step asked for is done. False when another one or none is shown. */
  done(step: StepName): boolean {
    if (this.shownStep !== step) return false;
    this.hide(true);
    this.game.saveGameManager.saveGame();
    return true;
  }

  /** The step that is on the screen; empty when there is none. */
  get shownStep(): string {
    return this.gr && !this.gr.destroyed ? this.id : '';
  }

  /** False when the player has seen the step before. A display object as target counts by its own x and y. */
  show(target: PointData, step: WalkthroughStepRecord, id: string, options: StepOptions = {}): boolean {
    const { game } = this;
    if (step.pass) return false;
    this.clearObject();
    this.settings = { ...defaultOptions, ...options };
    this.id = id;

    const { designCoords, hideTextBg } = this.settings;
    const isDesignPoint = designCoords && !(target instanceof Container);
    const place = isDesignPoint ? centred(game, target.x, target.y) : { x: target.x, y: target.y };
    const picture = new StepPicture(game, { id, step, target: place, options: this.settings });
    picture.darkPressed.add(this.onPress, this);
    picture.cancelled.add(() => this.hide(true));
    this.gr = picture;
    if (!hideTextBg) game.input.onDown.addUntilGone(() => this.onPress(), picture);
    game.sounds.play('walkthrough_audio');
    step.pass = true;
    return true;
  }

  /** Ends the step; some last until they are forced to. It does no harm when none is shown. */
  hide(force = false): void {
    if (!force && this.isLasting) return;
    this.onHide.dispatch(this.shownStep);
    this.clearObject();
  }

  clearObject(): void {
    this.gr?.destroy();
    this.gr = undefined;
  }

  /** It ends only when it is forced to. */
  private get isLasting(): boolean {
    const { game, settings, shownStep } = this;
    const waitsForBuilding = shownStep === 'walk_click_on_build_btn' && !game.config.global.first_building_builded;
    return !settings.hideAll || shownStep === 'map_shop_icon' || waitsForBuilding;
  }

  /** Runs before the pressed control hears of it, which so finds the step gone. */
  private onPress(): void {
    this.hide(this.settings.hideIt);
  }
}
