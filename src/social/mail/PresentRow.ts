/*
 * Draws one present as a row that is complete at once from what the present itself tells, and
 * improves the name and the portrait when the social network's profile arrives. The button merely
 * reports a tap through `onAccept`. The owner of the row then drives `isWaiting` and
 * `showAccepted`, which do nothing once the row or its button is gone.
 */
import { Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { addPortrait } from '../friends/addPortrait';
import { isNameAllowed } from '../profile/playerName';
import { type Present, sentText } from './presents';

const size = { width: 768, height: 104 };
const written = { x: 108, fill: Color.ORVIA_BLACK, align: 'left', anchor: { x: 0, y: 0.5 } } as const;
/**
 * The number ends the picture's name, so coins are shown with `friendMap_gifts_panel_gift2`.
 */
const pictures = { freePlays: 0, speedUp: 1, coins: 2 } as const;

/** A friend's present in the mailbox, around its own middle. */
export class PresentRow extends Group {
  private readonly sheet: Picture;
  private readonly headline: Label;
  private face: Group;
  private readonly button: Picture;

  constructor(
    private readonly game: Game,
    { visit, gift, sender }: Present,
    onAccept: () => void,
  ) {
    super();
    const parent = new Picture('social_record', { x: -size.width / 2, y: -size.height / 2, parent: this });
    this.sheet = parent;
    new Label(sentText(visit.visited_at), { ...written, y: 22, size: 18, parent });
    this.headline = new Label('', { ...written, y: 49, size: 24, parent });
    // A name that is not allowed becomes empty, and the headline then reads 'Your friend gave
    // you'.
    this.nameSender(isNameAllowed(sender) ? sender : '');
    new Picture(`friendMap_gifts_panel_gift${pictures[gift.gift.name]}`, { x: 120, y: 79, anchor: 0.5, scale: 0.4, parent });
    new Label(gift.title, { ...written, x: 142, y: 80, size: 22, parent });
    this.face = this.showFace();
    this.button = addButton(game, 'btn_accept', { x: 672, y: 50, parent, onTap: onAccept });
    // The button stands at 50 on the sheet, so an area from -50 to 54 covers the row's whole
    // height of 104.
    pressable(this.button).area = new Rectangle(-92, -50, 184, size.height);
    void this.introduce(String(visit.facebook_id));
  }

  /** The present is the player's. */
  showAccepted(): void {
    if (this.destroyed || this.button.destroyed) return;
    const { x, y } = this.button;
    this.button.destroy();
    new Label('Accepted', { x, y, size: 26, fill: Color.ORVIA_BLACK, anchor: 0.5, parent: this.sheet });
  }

  /**
   * The answer may come after the mailbox was closed, hence the check before the button is
   * touched.
   */
  set isWaiting(isWaiting: boolean) {
    if (this.destroyed || this.button.destroyed) return;
    pressable(this.button).enabled = !isWaiting;
    this.button.alpha = isWaiting ? 0.5 : 1;
  }

  private showFace(picture?: string): Group {
    return addPortrait(picture, { x: 50, y: 48, radius: 36, parent: this.sheet });
  }

  private nameSender(name: string): void {
    this.headline.text = name ? `Your friend ${name} gave you` : 'Your friend gave you';
    // Written from 108 on, the headline ends by 578, just before the button's area begins at 672 -
    // 92 = 580.
    this.headline.fitInto(470);
  }

  /** The social network may know her better. */
  private async introduce(id: string): Promise<void> {
    const friend = await this.game.friends.profile(id);
    // Without a profile the sender's own name and the plain portrait stay.
    if (!friend || this.destroyed) return;
    this.nameSender(friend.firstName);
    if (!friend.picture) return;
    this.face.destroy();
    this.face = this.showFace(friend.picture);
    new Picture('popup_social_icon_fb', { x: 80, y: 78, anchor: 0.5, scale: 0.8, parent: this.sheet });
  }
}
