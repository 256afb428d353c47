/*
 * Lays the fixed controls over a friend's valley, all filled from her snapshot: a plate with name,
 * face and stars, a help button, the gifts panel and the way home. Going home closes the gifts
 * first and then calls the given leave, which decides what leaving means.
 */
import type { Container, PointData } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { scaled } from '../../engine/positions';
import type { Game } from '../../Game';
import type { FriendValleySnapshot } from '../../sync/FriendValleySnapshot';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { addPhoto } from '../../ui/topBar/addPhoto';
import { openHelp } from '../../ui/topBar/helpButtons';
import { cut } from './cut';
import { GiftsPanel } from './GiftsPanel';

const longestName = 15;
/**
 * The faces are numbered from 0 to 8.
 */
const avatars = 9;

/** Tells whose valley this is, takes gifts for her, and leads home. */
export function addOverlay(game: Game, friend: FriendValleySnapshot, leave: () => void): void {
  const parent = new Group({ parent: game.hud });
  const middle = { anchor: 0.5, parent };
  new Picture('friendMap_username_panel', { x: 225, y: 70, ...middle });
  // Only the first word is shown, so Ada Hill reads Ada; a long one is cut and then fitted to the
  // plate.
  const [firstName] = friend.name.split(' ');
  new Label(cut(firstName, longestName), { x: 234, y: 70, fill: Color.ORVIA_CREAM, ...middle }).fitInto(190);
  addFace(game, friend.avatar, { x: 60, y: 58 }, parent);
  if (!friend.bot) new Picture('friendMap_icon_facebook', { x: 109, y: 70, ...middle });
  new Picture('gui_top_stars_panel', { x: 60, y: 98, ...middle });
  // A missing, unreadable or negative number gives 0, and 12.7 gives 12.
  const stars = Math.max(0, Math.floor(Number(friend.stars) || 0));
  new Label(stars, { x: 74, y: 99, size: 20, fill: Color.ORVIA_BROWN, ...middle }).fitInto(44);

  addButton(game, 'gui_top_btn_help', { x: scaled(game, 990, 0).x, y: 55, parent, onPress: () => openHelp(game, 'valley') });
  // The panel hangs itself into the hud, not into this group.
  const gifts = new GiftsPanel(game, friend);
  const goHome = () => {
    gifts.close();
    leave();
  };
  addButton(game, 'friendMap_back_to_valley', { ...scaled(game, 61, 519), parent, onPress: goHome });
}

/** One of the game's own faces by its number, or the friend's picture from the social network. */
function addFace({ cache }: Game, avatar: string | number, place: PointData, parent: Container): void {
  const look = { ...place, anchor: 0.5, parent };
  // Text counts only as the key of a loaded picture. Otherwise a whole number from 0 to 8 picks
  // its face, and the rest get face 0: 12 does, and so does a 3 written as text.
  if (typeof avatar !== 'string' || !cache.has(avatar)) {
    const isKnown = Number.isInteger(avatar) && Number(avatar) >= 0 && Number(avatar) < avatars;
    new Picture(`gui_top_mapmobilna_btn_profile${isKnown ? avatar : 0}`, look);
    return;
  }
  addPhoto(avatar, new Picture('gui_top_mapmobilna_btn_profilefb', look));
}
