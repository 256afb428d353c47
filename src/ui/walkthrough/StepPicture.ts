/*
 * Builds what a tutorial step shows from its constructor and afterwards only reports presses. The
 * dark comes first, then the bubble, then the arrow, so that later parts lie on top. The character
 * is slipped in behind the bubble once that has its final place, since its own place depends on
 * it. The two signals end nothing by themselves: whoever listens must destroy the picture, as
 * WalkthroughStep does in `hide`.
 */
import { type PointData, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import type { WalkthroughStepRecord } from '../../record';
import { addArrow } from '../addArrow';
import { addButton } from '../addButton';
import { addVeil } from '../addVeil';
import { Color } from '../enums';
import { playForever } from '../playForever';
import { drawDark, Spotlight } from '../Spotlight';
import { bubbleLayout } from './bubbleLayout';
import type { Settings } from './StepOptions';

const bubbleMargin = 8;
/**
 * Below this scale a bubble shrinks no further and is pushed aside instead.
 */
const smallestBubble = 0.8;

interface StepToDraw {
  id: string;
  step: WalkthroughStepRecord;
  /** The point of the screen that it is about. */
  target: PointData;
  options: Settings;
}

/** All that a step of the tutorial draws: a bubble that explains something, an arrow at it, and what else some steps show. */
export class StepPicture extends Group {
  /**
   * Comes from the dark layer or from a press that misses the spotlight. WalkthroughStep doesn't
   * listen to it for a step that lasts.
   */
  readonly darkPressed = new Signal();
  /**
   * Comes from the cross or the end of the spotlight, and ends even a step that lasts.
   */
  readonly cancelled = new Signal();

  constructor(
    private readonly game: Game,
    private readonly shown: StepToDraw,
  ) {
    super({ alpha: 0, parent: game.hud });
    const { id, step, target, options } = shown;
    const { angle, darkLayer, hideArrow, lit, movesMap, only } = options;
    game.attention.hold(this);
    if (!movesMap) game.popUps.holdMap(this);
    game.clock.tween<Group>(this, { alpha: 1 }, 200);
    if (id === 'postage_stamp_1') this.addStampPlace();
    if (darkLayer) this.addDarkLayer();
    if (only) {
      const light = new Spotlight(game, only, lit, this);
      light.missed.add(() => this.darkPressed.dispatch());
      // Without this a bubble could stay behind after its light is gone.
      light.once('destroyed', () => this.cancelled.dispatch());
    }
    const bubble = this.addBubble();
    if (step.char_position) this.addCharacter(step.char_position.key, bubble);
    // The zoom hint takes the arrow's place whatever `hideArrow` says.
    if (id === 'zoom_map') this.addZoomHint();
    else if (!hideArrow) addArrow(target, angle === 'hide' ? 'left' : angle, this);
  }

  /** Whoever explains the step stands behind its bubble, so that no hand covers the text, and looks out beside it. */
  private addCharacter(key: string, bubble: Picture): void {
    const { game } = this;
    // At least 70 beyond the bubble's right edge: a bubble at x 700 that is 400 wide ends at 900,
    // which puts the character at 970 or further right.
    const x = Math.max(centred(game, 824, 0).x, bubble.x + bubble.width / 2 + 70);
    const character = playForever(key, 12, { x, y: game.game_height, anchor: { x: 0.5, y: 1 } });
    // Taking over the bubble's index puts the character directly beneath it but still above the
    // dark.
    this.addChildAt(character, this.getChildIndex(bubble));
  }

  private addBubble(): Picture {
    const { game } = this;
    const { id, step, target, options } = this.shown;
    const { angle, bubbleNextToArrow, cancelButton, drop, flip, hideTextBg } = options;
    const { picture, x, y, text, image } = bubbleLayout({ step, id, target, angle, bubbleNextToArrow, game });
    const mirror = { x: flip ? -1 : 1, y: 1 };
    // With `hideTextBg` the bubble is only transparent, not left out, because the character still
    // takes its place from it.
    const bubble = new Picture(picture, { x, y: y + drop, anchor: 0.5, scale: mirror, alpha: hideTextBg ? 0 : 1, parent: this });
    this.keepOnScreen(bubble);
    // A press on its words must not open what lies behind them.
    if (!hideTextBg) pressable(bubble);
    if (image) new Picture(image.key, { x: image.x, y: image.y, anchor: 0.5, parent: image.isInside ? bubble : this });
    const style = { size: 28, fill: Color.ORVIA_BROWN, lineHeight: 29, anchor: 0.5 };
    // Below a picture there is room for two lines.
    const label = new Label(step.message ?? '', { ...style, ...text, parent: bubble }).fitInto(text.wrap, image ? 62 : 96);
    // Multiplied rather than set, to keep any scale the fitting gave. In a flipped bubble -1 times
    // -1 is 1, so the words read normally.
    label.scale.x *= mirror.x;
    if (cancelButton) {
      const onPress = () => this.cancelled.dispatch();
      // One above the dark layer's 130, so that the cross gets the press first.
      addButton(game, 'walkthrough_btn_cancel', { x: -204, y: -54, priority: 131, parent: bubble, onPress });
    }
    return bubble;
  }

  /** On a narrow screen a bubble beside its arrow is smaller before it is cut or covers the arrow. */
  private keepOnScreen(bubble: Picture): void {
    // On a screen 800 wide, a bubble 400 wide at x 700 has 292 in sight, from 500 to 792. That
    // asks for a scale of 0.73, which is raised to 0.8. Its half is now 160, so x may be 632 at
    // most, and the middle of the visible part, 646, is pulled back to that.
    const { game_width, game_height } = this.game;
    const half = bubble.width / 2;
    const left = Math.max(bubbleMargin, bubble.x - half);
    const right = Math.min(game_width - bubbleMargin, bubble.x + half);
    const shrink = Math.min(1, Math.max(smallestBubble, (right - left) / bubble.width));
    // Multiplying keeps the minus sign of a flipped bubble.
    bubble.scale.set(bubble.scale.x * shrink, bubble.scale.y * shrink);
    const free = bubbleMargin + half * shrink;
    bubble.x = Math.min(game_width - free, Math.max(free, (left + right) / 2));
    // Read after the scaling, so this is already the smaller height; `half` above is the old one
    // and needs `shrink`.
    const freeAbove = bubbleMargin + bubble.height / 2;
    bubble.y = Math.min(game_height - freeAbove, Math.max(freeAbove, bubble.y));
  }

  private addDarkLayer(): void {
    const { game, shown } = this;
    const { lit } = shown.options;
    const layer = new Group({ alpha: 0, parent: this });
    if (lit) layer.addChild(drawDark(game, lit));
    else addVeil(game, layer, 0.6);
    game.clock.tween<Group>(layer, { alpha: 1 }, 500);
    // The whole screen takes presses, even where `lit` leaves the layer bright.
    const area = new Rectangle(0, 0, game.game_width, game.game_height);
    pressable(layer, { priority: 130, area }).onDown.add(() => this.darkPressed.dispatch());
  }

  /** Blinks in the album where the first stamp belongs. */
  private addStampPlace(): void {
    const marker = new Picture('stamp_place_1', { ...centred(this.game, 283, 201.5), anchor: 0.5, alpha: 0, parent: this });
    const { clock } = this.game;
    // Unseen for 400 ms; each blink then takes 800, half of it fading in and half fading out.
    clock.after(400, () => clock.tween(marker, { alpha: 1 }, 400, { yoyo: true, repeat: Number.POSITIVE_INFINITY }));
  }

  /** Two fingers on glass, else the mouse's wheel. */
  private addZoomHint(): void {
    const { game } = this;
    const { clock, game_height, shell } = game;
    if (shell.device.hasTouch) {
      playForever('zoom_walk', 10, { x: centred(game, 600, 0).x, y: game_height - 156, anchor: 0.5, parent: this });
      return;
    }
    const place = { x: centred(game, 487.5, 0).x, y: game_height - 136, anchor: 0.5, parent: this };
    const wheel = new Picture('walkthrough_mouse_scroll', place);
    const grow = () => clock.tween(wheel, { scale: { x: 1, y: 1 } }, 300, { delay: 100 });
    // Plays once: 300 ms to nothing, a pause of 100, and 300 back to full size.
    clock.tween(wheel, { scale: { x: 0, y: 0 } }, 300, { onEnd: grow });
  }
}
