import { Container, type PointData } from 'pixi.js';
import { Group } from '../../engine/Group';
import { isAbove } from '../../engine/input/drawingOrder';
import { topModal } from '../../engine/input/modals';
import { pressable } from '../../engine/input/Pressable';
import { isShown } from '../../engine/isShown';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import type { WalkthroughKey, WalkthroughStepRecord } from '../../record';
import { addArrow } from '../addArrow';
import { addButton } from '../addButton';
import { addVeil } from '../addVeil';
import { Color } from '../enums';
import { playForever } from '../playForever';
import { bubbleLayout, type Side } from './bubbleLayout';

export interface StepOptions {
  /** The side of the target on which arrow and bubble stand. */
  angle?: Side;
  /** The player is to move the map, which else stands still. */
  movesMap?: boolean;
  /** Covers the screen under the step and catches presses: a picture's key, or true for a plain dark. */
  darkLayer?: string | boolean;
  /** A plain point is one of the 1024 x 576 design; with false one of the screen. */
  designCoords?: boolean;
  hideArrow?: boolean;
  /** No bubble; a press elsewhere then does not end the step. */
  hideTextBg?: boolean;
  /** With false only a forced `hide` ends the step. */
  hideAll?: boolean;
  cancelButton?: boolean;
  /** With false the bubble stands at the record's own `message_bg_possition`. */
  bubbleNextToArrow?: boolean;
  /** How far below its arrow the bubble stands, or above it, where something beside the target must stay in sight. */
  drop?: number;
  /** Whether a press on the screen forces the step to end. */
  hideIt?: boolean;
  /** Mirrors the bubble; its text stays readable. */
  flip?: boolean;
}

/** A step by its record's name without "walkthrough_". */
export type StepName = WalkthroughKey extends `walkthrough_${infer Name}` ? Name : never;

interface Offered {
  step: StepName;
  target: Container;
  options: StepOptions;
}

const defaults: Required<StepOptions> = {
  angle: 'right',
  movesMap: false,
  darkLayer: false,
  designCoords: true,
  hideArrow: false,
  hideTextBg: false,
  hideAll: true,
  cancelButton: false,
  bubbleNextToArrow: true,
  drop: 0,
  hideIt: true,
  flip: false,
};

const bubbleMargin = 8;
const smallestBubble = 0.8;

/** Shows the one-time steps of the tutorial, one at a time: an arrow at a target and a bubble that explains it. */
export class WalkthroughStep {
  game!: Game;
  /** A step ends, and its id; a screen that lit something up for it puts that out again. */
  readonly onHide = new Signal<[id: string]>();
  /** All that the step draws, while one is shown. */
  gr?: Group;
  private id = '';
  private settings = defaults;
  private offered: Offered[] = [];

  preload(): void {
    this.offered = [];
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
    this.settings = { ...defaults, ...options };
    this.id = id;

    const { designCoords, hideTextBg } = this.settings;
    const isDesignPoint = designCoords && !(target instanceof Container);
    this.draw(step, id, isDesignPoint ? centred(game, target.x, target.y) : { x: target.x, y: target.y });
    if (!hideTextBg) game.input.onDown.addUntilGone(() => this.onPress(), this.gr!);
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

  private draw(step: WalkthroughStepRecord, id: string, target: PointData): void {
    const { game } = this;
    const { angle, hideArrow } = this.settings;
    const parent = new Group({ alpha: 0, parent: game.hud });
    this.gr = parent;
    if (!this.settings.movesMap) game.popUps.holdMap(parent);
    game.clock.tween(parent, { alpha: 1 }, 200);
    if (id === 'postage_stamp_1') this.addStampPlace(parent);
    this.addDarkLayer(parent);
    const bubble = this.addBubble(step, id, target, parent);
    if (step.char_position) this.addCharacter(step.char_position.key, bubble);
    if (id === 'zoom_map') this.addZoomHint(parent);
    else if (!hideArrow) {
      addArrow(target, angle === 'hide' ? 'left' : angle, parent);
    }
  }

  /** Whoever explains the step stands behind its bubble, so that no hand covers the text, and looks out beside it. */
  private addCharacter(key: string, bubble: Picture): void {
    const { game } = this;
    const x = Math.max(centred(game, 824, 0).x, bubble.x + bubble.width / 2 + 70);
    const character = playForever(key, 12, { x, y: game.game_height, anchor: { x: 0.5, y: 1 } });
    bubble.parent?.addChildAt(character, bubble.parent.getChildIndex(bubble));
  }

  private addBubble(step: WalkthroughStepRecord, id: string, target: PointData, parent: Group): Picture {
    const { game } = this;
    const { angle, bubbleNextToArrow, cancelButton, drop, flip, hideTextBg } = this.settings;
    const { picture, x, y, text, image } = bubbleLayout({ step, id, target, angle, bubbleNextToArrow, game });
    const mirror = { x: flip ? -1 : 1, y: 1 };
    const bubble = new Picture(picture, { x, y: y + drop, anchor: 0.5, scale: mirror, alpha: hideTextBg ? 0 : 1, parent });
    this.keepOnScreen(bubble);
    if (image) new Picture(image.key, { x: image.x, y: image.y, anchor: 0.5, parent: image.isInside ? bubble : parent });
    const style = { size: 28, fill: Color.ORVIA_BROWN, lineHeight: 29, anchor: 0.5 };
    // Below a picture there is room for two lines.
    const label = new Label(step.message ?? '', { ...style, ...text, parent: bubble }).fitInto(text.wrap, image ? 62 : 96);
    label.scale.x *= mirror.x;
    if (cancelButton) {
      const cancel = () => this.hide(true);
      addButton(game, 'walkthrough_btn_cancel', { x: -204, y: -54, priority: 131, parent: bubble, onPress: cancel });
    }
    return bubble;
  }

  /** On a narrow screen a bubble beside its arrow is smaller before it is cut or covers the arrow. */
  private keepOnScreen(bubble: Picture): void {
    const { game_width } = this.game;
    const half = bubble.width / 2;
    const left = Math.max(bubbleMargin, bubble.x - half);
    const right = Math.min(game_width - bubbleMargin, bubble.x + half);
    const shrink = Math.min(1, Math.max(smallestBubble, (right - left) / bubble.width));
    bubble.scale.set(bubble.scale.x * shrink, bubble.scale.y * shrink);
    const free = bubbleMargin + half * shrink;
    bubble.x = Math.min(game_width - free, Math.max(free, (left + right) / 2));
  }

  private addDarkLayer(parent: Group): void {
    const { game } = this;
    const { darkLayer } = this.settings;
    if (!darkLayer) return;
    const { game_width: width, game_height: height } = game;
    const [layer, alpha] =
      darkLayer === true ? [addVeil(game, parent, 0), 0.6] : [new Picture(darkLayer, { width, height, alpha: 0, parent }), 1];
    game.clock.tween(layer, { alpha }, 500);
    pressable(layer, { priority: 130 }).onDown.add(this.onPress, this);
  }

  /** Blinks in the album where the first stamp belongs. */
  private addStampPlace(parent: Group): void {
    const marker = new Picture('stamp_place_1', { ...centred(this.game, 290, 211), anchor: 0.5, alpha: 0, parent });
    const { clock } = this.game;
    clock.after(400, () => clock.tween(marker, { alpha: 1 }, 400, { yoyo: true, repeat: Number.POSITIVE_INFINITY }));
  }

  /** Two fingers on phones, the mouse's wheel on desktop. */
  private addZoomHint(parent: Group): void {
    const { game } = this;
    const { clock, game_height } = game;
    if (game.config.device !== 'desktop') {
      playForever('zoom_walk', 10, { x: centred(game, 600, 0).x, y: game_height - 156, anchor: 0.5, parent });
      return;
    }
    const place = { x: centred(game, 487.5, 0).x, y: game_height - 136, anchor: 0.5, parent };
    const wheel = new Picture('walkthrough_mouse_scroll', place);
    const grow = () => clock.tween(wheel, { scale: { x: 1, y: 1 } }, 300, { delay: 100 });
    clock.tween(wheel, { scale: { x: 0, y: 0 } }, 300, { onEnd: grow });
  }
}
