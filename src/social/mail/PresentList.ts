/*
 * Fills the mailbox's window with whichever of four things the constructor picks: a plea to
 * update, a plea to connect, a line that nothing has come, or scrolling rows of presents. A press
 * in a row runs the private `accept`, which has the imported function of the same name ask the
 * server and change the record, and then shows the outcome on the row and in a message. The player
 * may close the mailbox while the server is being asked, so what follows the wait has to cope with
 * a list that is already destroyed.
 */
import type { Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { unread } from '../../record/mail';
import { settings } from '../../settings';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { tell } from '../../ui/popUps/tell';
import { resizePicture } from '../../ui/resizePic';
import { ScrollList } from '../../ui/scroll/ScrollList';
import { connect } from '../connect';
import { PresentRow } from './PresentRow';
import { accept, isUnderWay, type Present, presentsOf } from './presents';

/** So many are listed at first, and at most. */
const shown = { first: 10, most: 50 };
const step = 109;
/**
 * The keys are the answers of the imported `accept` other than 'received', so each failure finds
 * its text by the answer itself.
 */
const explanations = {
  'received before': 'The visit has already been accepted.',
  'No connection': 'Please connect your device to the internet.',
  refused: 'Sorry, something went wrong. Please try again later.',
} as const;
const pictures = { freePlays: 'icon_energized_big', speedUp: 'icon_speedups_big', coins: 'popup_buy_coins_few' } as const;

/** What friends of the social network have sent, or what keeps the player from it. */
export class PresentList extends Group {
  /** One answer of the server at a time. */
  private isWaiting = false;

  constructor(
    private readonly game: Game,
    parent: Group,
    private readonly window: Rectangle,
  ) {
    super({ parent });
    const { config, serverNotificationManager, shell } = game;
    const presents = presentsOf(config);
    // The order of the cases matters: the plea to update hides even presents that are already in
    // the record. Without `shell.social` there is nothing to connect to, so a player without an id
    // goes on to the presents.
    if (shell.device.kind !== 'desktop' && serverNotificationManager.isStoreVersionHigher()) {
      this.say('Please download the latest updates to \nsee your social records.');
      this.offer('btn_update_purple', () => void shell.openPage(settings.store_pages[shell.device.kind]));
    } else if (!config.facebook_user_id && shell.social) {
      this.say('Connect to Facebook to send and receive \ngifts from friends');
      this.offer('settings_panel_btn_connect', () => connect(game, () => game.refreshSocialVisits.dispatch()));
    } else if (presents.length === 0) this.say('No new visits');
    else this.list(presents);
  }

  /** A message, below what friends can send. */
  private say(text: string): void {
    const { x, y, width } = this.window;
    // The three gifts stand 130 apart around the middle: in a window 780 wide, at 260, 390 and 520
    // from its left edge.
    for (const at of [0, 1, 2]) {
      const gift = { x: x + width / 2 + 130 * (at - 1), y: y + 106, anchor: 0.5, parent: this };
      resizePicture(new Picture(`friendMap_gifts_panel_gift${at}`, gift), 96, 84);
    }
    new Label(text, { x: x + width / 2, y: y + 195, size: 24, fill: Color.ORVIA_BLACK, anchor: 0.5, parent: this });
  }

  private offer(picture: string, onPress: () => void): void {
    const { x, y, width } = this.window;
    addButton(this.game, picture, { x: x + width / 2, y: y + 277, parent: this, onPress });
  }

  private list(presents: readonly Present[]): void {
    const { game, window } = this;
    const makeRow = (present: Present) => {
      const row = new PresentRow(game, present, () => void this.accept(present, row));
      // An earlier mailbox may still be asking for this present, so its new row starts out dimmed.
      row.isWaiting = isUnderWay(present);
      return row;
    };
    const more = { after: shown.first, text: 'Tap to show more..', width: 748, height: 84 };
    new ScrollList(game, { items: presents.slice(0, shown.most), makeRow, window, step, more, parent: this });
  }

  /** The present is the player's as soon as the server says so, whether she still looks or not. */
  private async accept(present: Present, row: PresentRow): Promise<void> {
    const { game } = this;
    // A press on another row is dropped while an answer is awaited, although only the pressed row
    // is dimmed.
    if (this.isWaiting) return;
    this.isWaiting = true;
    row.isWaiting = true;
    const answer = await accept(game, present);
    this.isWaiting = false;
    row.isWaiting = false;
    const explain = () => {
      if (answer === 'received') {
        const { title, gift } = present.gift;
        const things = [{ name: `You've got ${title}`, picture: pictures[gift.name] }];
        game.show.reward({ title: 'Congratulations!', things }, { onClaim: () => {} });
      } else tell(game, explanations[answer]);
    };
    if (!this.destroyed) explain();
    else {
      // She has closed the mailbox, and may look at a new one.
      game.attention.ask(explain);
      // A mailbox opened meanwhile listens to this signal and builds its list or its count anew
      // from the changed record.
      game.refreshSocialVisits.dispatch();
    }
    // After these two answers the present stays in the record and its button works again.
    // Otherwise the visit has left the record, so the count of unread mail is sent out anew.
    if (answer === 'No connection' || answer === 'refused') return;
    game.updateNotification.dispatch(unread(game.config));
    row.showAccepted();
  }
}
