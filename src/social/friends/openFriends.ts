/*
 * Opens a card with a row of friends to scroll through. The panel appears at once with a waiting
 * label, and the row replaces it when the neighbours have arrived. Where the player can still
 * connect to the social network, a card for that leads the row; when `connect` calls back, the row
 * is dropped and the same loading runs again. A friend's button hands over to `visit`.
 */
import { type Container, Rectangle } from 'pixi.js';
import type { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { showCard } from '../../ui/popUps/showCard';
import { ScrollList } from '../../ui/scroll/ScrollList';
import { openBalloonShop } from '../balloonShop';
import { connect } from '../connect';
import { addPortrait } from './addPortrait';
import { cut } from './cut';
import { type Neighbour, neighbours } from './neighbours';
import { visit } from './visit';

/** From the middle of the panel: what of the row of friends can be seen. */
const shelf = new Rectangle(-272, -32, 545, 250);
/** The card after the third peeks in. */
const step = 168;
/**
 * Counted without the dots: a name of 40 letters is cut to 34 and drawn with 37 characters.
 */
const longestName = 34;
/** So many cards come in one after the other. */
const greeting = 5;
const faceScale = 0.57;

/** Shows whose valleys can be visited. `onEnd` hears when the player stays in her own. */
export function openFriends(game: Game, onEnd: () => void): void {
  const look = { panel: 'popup_social_popup', backdrop: 'bg_feedback2', speaker: { picture: 'character1_2', x: 124 } };
  const draw = (panel: Group) => {
    const shop = { x: 206, y: -172, parent: panel, onTap: () => openBalloonShop(game) };
    addButton(game, 'gui_top_mapmobilna_btn_social_store', shop);
    void showFriends(game, panel);
  };
  showCard(game, { ...look, layout: { panel: 18 }, cross: { x: 264, y: -246 }, mustPress: true, draw }, onEnd);
}

async function showFriends(game: Game, panel: Group): Promise<void> {
  const { config, shell } = game;
  const wait = new Label('Loading friends...', { y: 90, fill: Color.ORVIA_GOLD, anchor: 0.5, parent: panel });
  // A desktop player counts as signed in, as in `neighbours`, so she is never asked to connect.
  const canConnect = shell.device.kind !== 'desktop' && Boolean(shell.social) && !config.facebook_user_id;
  const items: (Neighbour | 'connect')[] = await neighbours(game);
  // The panel may have been destroyed while the friends were loading, and nothing can be added to
  // it then.
  if (panel.destroyed) return;
  wait.destroy();
  if (canConnect) items.unshift('connect');
  // `list` is assigned only further down. That is fine here, because this runs after a tap on a
  // finished card; `makeRow` must not touch `list`, as the list may call it while it is still
  // being built.
  const onConnected = () => {
    list.destroy();
    void showFriends(game, panel);
  };
  const makeRow = (item: Neighbour | 'connect') => {
    const card = item === 'connect' ? connectCard(game, () => connect(game, onConnected)) : friendCard(game, item);
    // The place in the row is found by identity, so the connect card, when there is one, is 0 and
    // takes one of the five entrances.
    const at = items.indexOf(item);
    if (at < greeting) popIn(game, card, at);
    return card;
  };
  const list = new ScrollList(game, { items, makeRow, window: shelf, step, isRow: true, parent: panel });
}

function friendCard(game: Game, friend: Neighbour): Picture {
  const card = new Picture('popup_social_panel', { anchor: 0.5 });
  addPortrait(friend.picture, { y: -60, radius: 50, parent: card });
  if (friend.socialId) new Picture('popup_social_icon_fb', { x: 37, y: -23, anchor: 0.5, parent: card });
  new Label(cut(friend.name, longestName), nameLook(card)).fitInto(150, 56);
  addButton(game, 'popup_social_btn_visit', { y: 92, parent: card, onTap: () => visit(game, friend) });
  return card;
}

function connectCard(game: Game, onTap: () => void): Picture {
  const card = new Picture('popup_social_panel', { anchor: 0.5 });
  new Picture('facebook_icon_circle', { y: -60, scale: faceScale, anchor: 0.5, parent: card });
  new Label('Connect and \nsend gifts', { ...nameLook(card), fill: '#2b5fa8' });
  addButton(game, 'btn_connect_small', { y: 92, parent: card, onTap });
  return card;
}

const nameLook = (parent: Container) => ({ y: 31, size: 20, lineHeight: 20, wrap: 150, fill: Color.ORVIA_BROWN, anchor: 0.5, parent });

/**
 * Each card starts unseen and half as large again, then fades in and shrinks to its size. The
 * delay equals the length of the tween, so one card starts as the one before it ends: card 0 at
 * once, card 4 after 1200.
 */
function popIn({ clock, sounds }: Game, card: Picture, at: number): void {
  const delay = 300 * at;
  card.alpha = 0;
  card.scale.set(1.5);
  clock.tween(card, { alpha: 1 }, 300, { delay });
  clock.tween<Picture>(card, { scale: { x: 1, y: 1 } }, 300, { delay, ease: 'Elastic.Out' });
  // The row can be gone before the card's turn comes, for instance after connecting; a destroyed
  // card makes no sound.
  clock.after(delay, () => !card.destroyed && sounds.play('popup_daily_challenge_card_popin'));
}
