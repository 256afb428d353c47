import type { PointData } from 'pixi.js';
import type { Ease } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import { type Pressable, pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { Color } from '../enums';
import { playForever } from '../playForever';
import { resizePicture } from '../resizePic';
import { celebrate } from './celebrate';
import { PopUpLayer } from './PopUpLayer';
import { addTapHint, catchPresses } from './tapAnywhere';

/** Heights from the middle of the panel, and how much room there is. */
interface CardLayout {
  /** The panel's own place, from the middle of the screen. */
  panel: number;
  title: number;
  picture: number;
  text: number;
  textSize: number;
  button: number;
  /** The width of the texts. */
  wrap: number;
  /** The largest picture. */
  room: { width: number; height: number };
}

export interface Card {
  /** The sheet on which all stands; a parchment when left out. */
  panel?: string;
  /** Covers the screen behind the panel; without one a glow lies there. */
  backdrop?: string;
  /** Another light than the usual one. */
  glow?: string;
  /** Who brings the news and comes in from the side; `x` on the design's 1024 pixels. */
  speaker?: { picture: string; x?: number; isMirrored?: boolean };
  title?: string;
  text?: string;
  picture?: string;
  /** A picture that is the button. A press on it closes the card as well. */
  button?: string;
  /** Runs between the press on the button and the closing. */
  beforeClose?: (close: () => void) => void;
  /** The place of a close button. */
  cross?: PointData;
  /** A tap beside the card does nothing: only its buttons close it. */
  mustPress?: boolean;
  /** Where a panel of one's own has its places. */
  layout?: Partial<CardLayout>;
  /** A construction is finished: with a burst. */
  celebrates?: boolean;
  /** How far from its middle something is painted on the panel that no hand may cover. */
  reach?: number;
  /** Whatever else stands on the panel. */
  draw?: (panel: Group) => void;
  /** The panel has grown: what fills or moves on it can begin. */
  onOpen?: (panel: Group) => void;
  /** So long after the opening the card can't be sent away, and only then tells how to go on: something on it still fills. */
  closesAfter?: number;
}

const plain: CardLayout = {
  panel: 0,
  title: -116,
  picture: -4,
  text: 105,
  textSize: 24,
  button: 149,
  wrap: 440,
  room: { width: 260, height: 152 },
};
/** Words alone have the whole sheet. */
const inWords = { text: 14, textSize: 30 };
const withButton: CardLayout = { ...plain, panel: 20, title: -143, picture: -28, text: 88, button: 152 };

const opening = 800;
/** A tap that was meant for what lay here before doesn't send away a card that nobody has seen yet. */
const unseen = 400;
const closing = 300;
const ease: Ease = 'Exponential.Out';
/** The one pose that comes in from the left. */
const fromLeft = 'character1_2';
/** From the middle of the others to the tips of their fingers. */
const reach = 180;

/** News on a card, and somebody who brings them. `onClose` hears whether the button was pressed. */
export function showCard(game: Game, card: Card, onClose?: (pressed: boolean) => void): void {
  const { clock, sounds, game_width, game_height } = game;
  const layout = { ...(card.button ? withButton : plain), ...(card.picture || card.draw ? {} : inWords), ...card.layout };
  const middle = { x: game_width / 2, y: game_height / 2, anchor: 0.5 };
  const layer = new PopUpLayer(game);
  sounds.play('show_popup_audio');
  const behind = addBackdrop(game, card, layer);
  const panel = new Group({ x: middle.x, y: middle.y + layout.panel, scale: 0, alpha: 0, parent: layer });
  const hand = card.speaker && slideIn(game, card.speaker, layer);
  const hint = card.mustPress || card.cross ? undefined : addTapHint(game, layer);

  fill(panel, card, layout);
  if (card.celebrates) celebrate(game, layer);

  let isClosing = false;
  const close = (pressed: boolean) => {
    if (isClosing) return;
    isClosing = true;
    clock.tween<Group>(panel, { scale: { x: 1.2, y: 1.2 }, alpha: 0 }, closing, { ease });
    if (hint) clock.tween(hint, { y: game_height + 100 }, closing, { ease });
    clock.tween<Group>(layer, { alpha: 0 }, closing);
    layer.close();
    // While it fades it still keeps a second press from what lies behind, such as another button that buys.
    if (answer) pressable(answer).enabled = true;
    clock.after(closing, () => layer.destroy());
    onClose?.(pressed);
  };
  const button = { parent: panel };
  const closers: Pressable[] = [];
  const answer = card.button && addButton(game, card.button, { ...button, y: layout.button });
  if (answer) {
    const press = pressable(answer);
    closers.push(press);
    press.onDown.addOnce(() => (card.beforeClose ? card.beforeClose(() => close(true)) : close(true)));
  }
  if (card.cross) addButton(game, 'btn_cancel', { ...button, ...card.cross, onPress: () => close(false) });
  if (hand !== undefined) stepAside(panel, hand, card.reach);
  if (hint) {
    const press = catchPresses(game, behind);
    closers.push(press);
    clock.after(unseen, () => press.onDown.add(() => close(false)));
  }
  if (card.closesAfter) {
    const ways = [answer || [], hint ?? []].flat();
    for (const press of closers) press.enabled = false;
    for (const way of ways) way.alpha = 0;
    clock.after(opening + card.closesAfter, () => {
      if (isClosing) return;
      for (const press of closers) press.enabled = true;
      for (const way of ways) clock.tween(way, { alpha: 1 }, 300);
    });
  }

  clock.tween(panel, { scale: { x: 1, y: 1 } }, opening, { ease: 'Elastic.Out', onEnd: () => !isClosing && card.onOpen?.(panel) });
  clock.tween(panel, { alpha: 1 }, 300, { ease });
}

function fill(panel: Group, card: Card, { title, picture, text, textSize, wrap, room }: CardLayout): void {
  new Picture(card.panel ?? (card.button ? 'simple_popup_btn' : 'simple_popup'), { anchor: 0.5, parent: panel });
  const written = { fill: Color.ORVIA_BLACK, wrap, anchor: 0.5, parent: panel };
  if (card.title) new Label(card.title, { ...written, y: title, size: 38 }).fitInto(wrap, 80);
  if (card.text) new Label(card.text, { ...written, y: text, size: textSize, lineHeight: textSize + 2 }).fitInto(wrap, 84);
  if (card.picture) {
    resizePicture(new Picture(card.picture, { y: picture, anchor: 0.5, parent: panel }), room.width, room.height);
    playForever('orvias_lens_vadenje', 10, { anchor: 0.5, parent: panel });
  }
  card.draw?.(panel);
}

/** What lies behind the panel: a picture that fills the screen, or a glow with sparks. */
function addBackdrop(game: Game, { backdrop, glow = 'simple_popup_glow' }: Card, parent: Group): Group {
  const { clock, game_width, game_height } = game;
  const group = new Group({ x: game_width / 2, y: game_height / 2, alpha: 0, parent });
  clock.tween(group, { alpha: 1 }, 500);
  if (backdrop) new Picture(backdrop, { anchor: 0.5, width: game_width, height: game_height, parent: group });
  else {
    new Picture(glow, { anchor: 0.5, parent: group });
    playForever('orvias_particles', 10, { anchor: 0.5, scale: { x: 1.8, y: 1.4 }, parent: group });
  }
  return group;
}

/** Somebody comes in; says how far her hand reaches before a card that can still make way. */
function slideIn(
  { cache, clock, game_height: y, game_width, resolution_coef_x: wide }: Game,
  speaker: NonNullable<Card['speaker']>,
  parent: Group,
): number | undefined {
  const { picture, isMirrored } = speaker;
  const [from, usual] = picture === fromLeft ? [-200, 180] : [1224, 848];
  const scale = { x: isMirrored ? -1 : 1, y: 1 };
  const person = new Picture(picture, { x: from * wide, y, anchor: { x: 0.5, y: 1 }, scale, parent });
  if (cache.strips.has(picture)) person.play(picture, { rate: 12, loop: true });
  // On a narrow screen a part of them is out of sight rather than their hands before the words.
  const last = picture === fromLeft ? game_width / 2 - 380 : Math.max(game_width - person.width / 2, 0.86 * game_width);
  const x = Math.min((speaker.x ?? usual) * wide, last);
  clock.tween(person, { x }, 600, { ease });
  return picture === fromLeft ? undefined : x - reach;
}

/** On a narrow screen a card goes to the left until the hand covers none of its words and buttons. */
function stepAside(panel: Group, hand: number, reach = 0): void {
  const [sheet, ...contents] = panel.children;
  const right = Math.max(reach, ...contents.map((part) => part.x + part.scale.x * part.getLocalBounds().right));
  const room = panel.x - sheet.width / 2 - 16;
  panel.x -= Math.max(0, Math.min(room, panel.x + right - hand));
}
