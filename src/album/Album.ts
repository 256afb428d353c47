import { Group } from '../engine/Group';
import { topModal } from '../engine/input/modals';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import { type CollectionWord, row } from '../record';
import { addButton } from '../ui/addButton';
import { addScenery } from '../ui/addScenery';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { offerStep, stepDone } from '../ui/walkthrough/steps';
import { OpenBook } from './OpenBook';

const shelf: readonly CollectionWord[] = ['stamp', 'postcard', 'coin'];
/** So long a reward is on its way. */
const flight = 2000;
const coverCorner = { x: 112, y: -148 };

/** The player's collections: a shelf with three books, one of which can lie open. */
export class Album extends PopUpLayer {
  private shown?: Group;

  constructor(
    game: Game,
    private readonly onClose: () => void,
    open?: { book: CollectionWord; page: number },
  ) {
    super(game);
    game.popUps.cover(this);
    if (open) this.openBook(open.book, open.page);
    else this.showShelf();
  }

  private showShelf(): void {
    this.shown?.destroy();
    const { game } = this;
    const { global } = game.config;
    const parent = new Group({ parent: this });
    this.shown = parent;
    addScenery(game, 'all_collections_bg', parent);
    const books = shelf.map((book, at) => {
      const place = centred(game, 512 + (at - 1) * 300, 300);
      const cover = addButton(game, `btn_collection${at + 1}`, { ...place, parent, onPress: () => this.openBook(book) });
      // The mark on the album's button goes on to the book that holds what is new.
      if (global.collection_seen === book) new Picture('counter_collection', { ...coverCorner, anchor: 0.5, parent: cover });
      return cover;
    });
    const close = { x: game.game_width - 56, y: 46, parent };
    const cross = addButton(game, 'btn_cancel', { ...close, onPress: () => this.leave() });
    if (row(global.stamp_group, 1).copies > 0) offerStep(game, 'postage_stamps_album', books[0], { angle: 'down' });
    if (global.backToCollection) offerStep(game, 'exit_from_collection', cross, { angle: 'left' });
    global.backToCollection = false;
  }

  private openBook(book: CollectionWord, page = 1): void {
    const { game, onClose } = this;
    stepDone(game, 'postage_stamps_album');
    this.shown?.destroy();
    const onReward = (page: number) => {
      this.leave();
      // The rubies have flown to their counter: the book lies open again where she was, unless she has gone on to something else.
      const reopen = () => new Album(game, onClose, { book, page });
      game.clock.after(flight, () => topModal() || game.attention.ask(reopen));
    };
    this.shown = new OpenBook(game, book, { parent: this, page, onBack: () => this.showShelf(), onReward });
  }

  private leave(): void {
    this.destroy();
    this.onClose();
  }
}
