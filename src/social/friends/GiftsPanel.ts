/*
 * Lets the player send gifts to a friend from a panel that slides between a closed and an open
 * position. Each gift has a card, which is either ready to send or faded until tomorrow. While the
 * panel is closed and a gift is left, an arrow points to it after a pause, and presses on the
 * screen start that pause again. A gift that is sent closes the panel, counts for the challenges
 * and shows the reward.
 */
import { rewardText } from '../../economy/Reward';
import type { Running } from '../../engine/Clock';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { FriendGift } from '../../record';
import { canBeSent, hasGifts } from '../../record/friendGifts';
import type { FriendValleySnapshot } from '../../sync/FriendValleySnapshot';
import { addArrow } from '../../ui/addArrow';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { tell } from '../../ui/popUps/tell';
import { sendGift } from './sendGift';

/** How far below the screen it ends while only its upper edge is seen. */
const closed = 204;
/**
 * From the middle of one card to the next.
 */
const gap = 165;
/** The player has looked around for so long without finding it. */
const hesitation = 2500;

/** Slides up from the lower edge with what the player can leave in a friend's valley today. */
export class GiftsPanel extends Picture {
  private isOpen = false;
  /** One gift at a time. */
  private isSending = false;
  private readonly arrows: Picture[];
  private pointer?: Picture;
  /**
   * What is to be stopped before the arrow may be planned again: first the timer, later the turn
   * that attention gives.
   */
  private pointing?: Running;

  constructor(
    private readonly game: Game,
    private readonly friend: FriendValleySnapshot,
  ) {
    const { friendsGifts, game_height, game_width, hud, input } = game;
    super('friendMap_gifts_panel', { x: game_width / 2, y: game_height + closed, anchor: { x: 0.5, y: 1 }, parent: hud });
    pressable(this);
    // Nearly invisible, it lies over the upper edge as the place to tap; its higher priority puts
    // it before the panel itself.
    const handle = new Picture('friendMap_gifts_panel_click', { y: -265, alpha: 0.01, anchor: { x: 0.5, y: 0 }, parent: this });
    pressable(handle, { priority: 1 }).onDown.add(() => this.toggle());
    const look = { y: -236, rotation: Math.PI, anchor: 0.5, parent: this };
    this.arrows = [-229, 229].map((x) => new Picture('friendMap_gifts_panel_arrow', { x, ...look }));
    // The second card is in the middle: three gifts stand at -165, 0 and 165.
    for (const [at, gift] of friendsGifts.entries()) this.addCard(gift, gap * (at - 1));
    input.onDown.add(() => this.point());
    this.point();
  }

  /**
   * The state flips first, since the height, the arrows and point() all go by it. Closed, the
   * lower edge rests 204 below the screen; open, 1 below.
   */
  toggle(): void {
    const { clock, game_height } = this.game;
    this.isOpen = !this.isOpen;
    clock.tween<Picture>(this, { y: game_height + (this.isOpen ? 1 : closed) }, 500, { ease: 'Exponential.Out' });
    for (const arrow of this.arrows) arrow.rotation = this.isOpen ? 0 : Math.PI;
    this.point();
  }

  /**
   * Does nothing on a closed panel, where toggle() alone would open it.
   */
  close(): void {
    if (this.isOpen) this.toggle();
  }

  /** Shows the player the way to the gifts when she does nothing for a while. */
  private point(): void {
    // Clears the earlier timer and arrow before anything else, so there is at most one of each,
    // and opening the panel takes the arrow away.
    const { attention, clock, config, game_height, game_width, hud } = this.game;
    this.pointing?.stop();
    this.pointer?.destroy();
    this.pointer = undefined;
    if (this.isOpen || !hasGifts(config)) return;
    const show = () => {
      this.pointer = addArrow({ x: game_width / 2, y: game_height - 60 }, 'up', hud);
    };
    this.pointing = clock.after(hesitation, () => {
      this.pointing = attention.ask(show);
    });
  }

  private addCard(gift: FriendGift, x: number): void {
    const { game } = this;
    const card = new Picture('friendMap_gifts_panel_card', { x, y: -105, anchor: 0.5, parent: this });
    const look = { anchor: 0.5, parent: card };
    const written = { ...look, size: 20, fill: Color.ORVIA_BROWN };
    const { name, value, add_text } = gift.reward;
    const price = new Label(`Get ${value}${add_text}`, { ...written, y: 69 }).fitInto(96);
    const icon = new Picture(`friendMap_gifts_reward_${name}`, { ...look, y: 69 });
    // Centres price and icon as one row with a gap of 3. With a price 60 wide and an icon 30 wide,
    // the price sits at -16.5 and the icon at 31.5, so the row runs from -46.5 to 46.5. The price
    // must have been fitted before, as its width counts.
    price.x = -(icon.width + 3) / 2;
    icon.x = (price.width + 3) / 2;
    const parts = [
      new Picture(`friendMap_gifts_panel_gift${gift.id}`, { ...look, y: -49 }),
      new Label(gift.title, { ...written, y: 3 }).fitInto(126),
      price,
      icon,
    ];
    const fade = () => {
      for (const part of parts) part.alpha = 0.2;
      new Label('Available\ntomorrow', { ...written, y: 36, lineHeight: 20 });
    };
    // A gift without an entry in the record counts as not to be sent, like one already sent today.
    if (!game.config.friendsGifts.some((entry) => entry.id === gift.id && canBeSent(entry))) {
      fade();
      return;
    }
    const send = async () => {
      // The flag belongs to the panel, so while one gift is on its way the buttons of the other
      // cards do nothing either.
      if (this.isSending) return;
      this.isSending = true;
      button.alpha = 0.5;
      const isSent = await sendGift(game, this.friend, gift);
      this.isSending = false;
      // The panel may have been destroyed during the wait, and then its card must not be touched.
      if (isSent && !this.destroyed) {
        button.destroy();
        fade();
      }
      this.answer(gift, isSent);
      // After a failure the button is still there and gets its full colour back for another try.
      if (!button.destroyed) button.alpha = 1;
    };
    const button = addButton(game, 'friendMap_gifts_panel_send', { ...look, y: 35, onPress: () => void send() });
  }

  /** The player may have left meanwhile: then the deed counts, and nothing is shown. */
  private answer({ title, reward }: FriendGift, isSent: boolean): void {
    const { challengeManager, show } = this.game;
    if (this.destroyed) {
      if (isSent) challengeManager.count({ sentSocialGift: true });
      return;
    }
    if (!isSent) {
      tell(this.game, 'Cannot send gift due to an error. Check your internet connection.');
      return;
    }
    this.close();
    const card = { title: `You successfully gifted ${title} to ${this.friend.name}`, reward, text: `Reward: ${rewardText(reward)}` };
    // The arrow's pause begins again once the reward is claimed, as other gifts may be left.
    challengeManager.did({ sentSocialGift: true }, () => show.reward(card, { onClaim: () => this.point() }));
  }
}
