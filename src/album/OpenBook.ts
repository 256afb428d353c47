/*
 * Shows one page of a collection and lets items be dragged from a tray into numbered slots. The
 * records in the game's config hold what lies where, and the pictures follow them. Letting go of
 * an item runs `drop` on its record, asks `pageReward` whether the page is full, and then `layOut`
 * places the pictures anew. Turning a page goes through the same `layOut`. The caller's `onBack`
 * and `onReward` take over when the player leaves or claims a reward.
 */
import { rewardPicture } from '../economy/Reward';
import { Group } from '../engine/Group';
import { type Pressable, pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import type { CollectionItemRecord, CollectionPageRewardRecord, CollectionWord } from '../record';
import { addButton } from '../ui/addButton';
import { addScenery } from '../ui/addScenery';
import { Color } from '../ui/enums';
import { tell } from '../ui/popUps/tell';
import { showHand } from '../ui/showHand';
import { offerStep, stepDone, teach } from '../ui/walkthrough/steps';
import { drop, grids, itemsOf, pageReward, placedOn, type Slot, trayOf } from './book';

interface BookOptions {
  parent: Group;
  onBack: () => void;
  page: number;
  /** A page is full, and its reward has been shown. */
  onReward: (page: number) => void;
}

const tray = { x: 83, y: 340, step: 20, room: 120 };
/** The page covers their left part: their words stand in the middle of the rest. */
const tabs = { x: 880, words: 870, y: 136, apart: 150, leansOut: 12 };

/** An open book of the album: its page with numbered slots, three tabs, and the tray with what waits for its place. */
export class OpenBook extends Group {
  private page: number;
  private readonly back: Picture;
  private readonly strip: Picture;
  private readonly labels: Label[];
  private readonly tabPresses: Pressable[];
  private readonly items = new Group();
  /**
   * One picture for each record, made when it is first needed and kept while the book is open, so
   * its handlers are attached only once.
   */
  private readonly pictures = new Map<CollectionItemRecord, Picture>();
  private demo?: Group;

  constructor(
    private readonly game: Game,
    private readonly book: CollectionWord,
    private readonly options: BookOptions,
  ) {
    super({ parent: options.parent });
    this.page = options.page;
    const { global } = game.config;
    if (global.collection_seen === book) global.collection_seen = '';
    for (const item of itemsOf(global, book)) item.recieved = item.copies > 0;
    game.sounds.play('show_popup_audio');
    const at = (x: number, y: number) => ({ ...centred(game, x, y), anchor: 0.5, parent: this });
    addScenery(game, 'pages_bg', this);
    new Picture('book_page', at(520, 292));
    this.strip = new Picture('collection_tab_1', at(tabs.x, 286));
    new Picture('pages_panel', at(tray.x, 366));
    this.labels = grids[book].pages.map((page, tab) => {
      const place = at(tabs.x, tabs.y + tab * tabs.apart);
      return new Label(page, { ...place, size: 24, fill: Color.ORVIA_CREAM, rotation: Math.PI / 2 });
    });
    // The press areas take their places before `showPage` moves the labels, so they stay in one
    // column while the open page's word leans out.
    this.tabPresses = this.labels.map(({ x, y }, tab) => {
      const press = pressable(new Picture('over_btn', { x, y, anchor: 0.5, alpha: 0, parent: this }));
      press.onDown.add(() => this.turnTo(tab + 1));
      return press;
    });
    this.addSlots();
    this.addChild(this.items);
    this.back = addButton(game, 'btn_back', { ...at(tray.x, 100), onPress: () => this.leave() });
    this.showPage();
    this.teach();
  }

  private addSlots(): void {
    const { rows: high, columns } = grids[this.book];
    for (let number = 0; number < high * columns; number += 1) {
      // Slots are filled row by row: with four columns, number 5 gives row 2, column 2, and its
      // label reads 6.
      const place = this.placeOf({ row: Math.floor(number / columns) + 1, column: (number % columns) + 1 });
      const slot = new Picture(`${this.book}_slot`, { ...place, anchor: 0.5, parent: this });
      new Label(number + 1, { size: 40, fill: Color.ORVIA_BROWN, alpha: 0.5, anchor: 0.5, parent: slot });
    }
  }

  private placeOf({ row: high, column }: Slot) {
    const { x, y, across, down } = grids[this.book];
    return centred(this.game, x + across * (column - 1), y + down * (high - 1));
  }

  private turnTo(page: number): void {
    this.page = page;
    this.game.sounds.play('collection_page_turn_audio');
    this.showPage();
  }

  private showPage(): void {
    const { game, page } = this;
    this.strip.show(`collection_tab_${page}`);
    for (const [at, label] of this.labels.entries()) {
      const isOpen = at + 1 === page;
      label.x = centred(game, tabs.words, 0).x + (isOpen ? tabs.leansOut : 0);
      label.alpha = isOpen ? 1 : 0.7;
      this.tabPresses[at].enabled = !isOpen;
    }
    this.layOut();
  }

  /** Everything where it belongs: placed items on their page, the others in the tray, of which only the first can be taken. */
  private layOut(): void {
    const { book, game, page } = this;
    const { global } = game.config;
    // Waiting items show on every page. Placed ones of other pages are hidden, not destroyed, and
    // come back when their page is opened.
    for (const [item, picture] of this.pictures) picture.visible = !item.placed || item.group === page;
    for (const item of placedOn(global, book, page)) {
      const picture = this.pictureOf(item);
      // A placed item that was let go beside the slots jumps back here, since a miss leaves its
      // row and column as they were.
      Object.assign(picture, this.placeOf(item));
      picture.scale.set(1);
      pressable(picture).enabled = true;
    }
    const waiting = trayOf(global, book);
    // Up to six items lie 20 apart; more are squeezed into 120, so 12 items lie 10 apart. An empty
    // tray divides by zero, which gives Infinity, and the minimum is still 20.
    const step = Math.min(tray.step, tray.room / waiting.length);
    // Goes from last to first because each `addChild` puts its picture on top, and the first item,
    // the one that can be taken, must end there.
    for (const [at, item] of [...waiting.entries()].reverse()) {
      const picture = this.pictureOf(item);
      this.items.addChild(picture);
      picture.scale.set(grids[book].trayScale);
      pressable(picture).enabled = at === 0;
      game.clock.tween(picture, centred(game, tray.x, tray.y + at * step), 300, { delay: at * 50 });
    }
  }

  private pictureOf(item: CollectionItemRecord): Picture {
    const known = this.pictures.get(item);
    if (known) return known;
    const picture = new Picture(item.source, { ...centred(this.game, tray.x, tray.y), anchor: 0.5, parent: this.items });
    this.pictures.set(item, picture);
    const press = pressable(picture);
    press.drag = {};
    press.onDown.add(() => {
      this.demo?.destroy();
      stepDone(this.game, 'postage_stamp_1');
      // Postcards lie in the tray at half size, so a press brings the picture to the top and to
      // the size it has on the page.
      this.items.addChild(picture);
      picture.scale.set(1);
    });
    press.onUp.add(() => this.letGo(item, picture));
    return picture;
  }

  private letGo(item: CollectionItemRecord, picture: Picture): void {
    const { book, game, page } = this;
    const { global } = game.config;
    // Read before `drop`, which sets `placed` itself.
    const wasPlaced = item.placed;
    const result = drop(global, book, page, item, this.slotUnder(picture));
    const reward = pageReward(global, book, page);
    if (reward) {
      // Marked before the card is shown: `pageReward` passes over a reward already received, so
      // moving items on a full page pays nothing more.
      reward.recieved = true;
      game.purse.earn({ diamonds: reward.amount }, { isSecret: true });
    } else game.saveGameManager.saveGame();
    this.layOut();
    // A full page's card takes the place of the praise. A swap or an occupied slot passes without
    // a word; only an item from the tray that missed is told where it belongs.
    if (reward) this.showReward(reward);
    else if (result === 'placed') this.praiseTheFirst();
    else if (!wasPlaced && result !== 'occupied') {
      tell(game, `This item belongs to ${item.collection} collection.`, () => this.teach());
    }
  }

  /** The slot that lies nearest to the middle of a picture, where that is over one at all. */
  private slotUnder({ x, y }: Picture): Slot | undefined {
    const { x: left, y: top, across, down, rows: high, columns } = grids[this.book];
    const first = centred(this.game, left, top);
    // Rounding picks the nearest slot: for stamps, 100 right of and 60 below the first slot gives
    // 0.63 and 0.31, so row 1, column 2. The tray lies 200 to the left, which gives column 0 and
    // thus no slot.
    const slot = { row: Math.round((y - first.y) / down) + 1, column: Math.round((x - first.x) / across) + 1 };
    const isThere = slot.row >= 1 && slot.row <= high && slot.column >= 1 && slot.column <= columns;
    return isThere ? slot : undefined;
  }

  /** The rubies are hers; they fly into the valley's bar when she has put the album away. */
  private showReward({ amount, collection }: CollectionPageRewardRecord): void {
    const { game_width, game_height, purse, show } = this.game;
    const card = {
      title: `Congratulations! You have collected ${collection}`,
      things: [{ name: `You will earn ${amount} Rubies`, picture: rewardPicture({ name: 'diamonds', value: amount }) }],
    };
    // The rubies were already earned in `letGo`. `onReward` closes the album first, and the
    // dispatch then announces the amount from the middle of the screen.
    const onClaim = () => {
      this.options.onReward(this.page);
      purse.changed.dispatch({ diamonds: amount }, { x: game_width / 2, y: game_height / 2 });
    };
    show.reward(card, { onClaim });
  }

  /** Shows the way to the first stamp's place, until it lies there. */
  private teach(): void {
    const { game } = this;
    const { global } = game.config;
    const [first] = itemsOf(global, 'stamp');
    // Runs when the book opens and again after a message about a miss, so it stops by itself in
    // other books, without the stamp, or once that is placed.
    if (this.book !== 'stamp' || !first.copies || first.placed) return;
    // Lower down, so that it doesn't cover the hand that shows the way.
    teach(game, 'postage_stamp_1', this.pictureOf(first), { angle: 'right', drop: 100 });
    this.demo = showHand(game, first.source, {
      from: centred(game, tray.x, tray.y),
      to: this.placeOf({ row: 1, column: 1 }),
      parent: this,
    });
  }

  private praiseTheFirst(): void {
    const { game, back } = this;
    const { global } = game.config;
    const step = global.walkthrough_postage_stamp_1_complete;
    // Later drops into free slots also report 'placed', even when an item only moves about its
    // page; this keeps the praise to the first.
    if (step.pass) return;
    step.pass = true;
    global.firstCollectionItemPlaced = true;
    // The shelf reads this when the book is put back, offers the step at its own way out, and
    // clears it. It stays false for a player who has already passed the back button's step.
    global.backToCollection = !global.walkthrough_collection_back_btn.pass;
    game.saveGameManager.saveGame();
    const text = "Congratulations! You've put your first item in the collection album.";
    tell(game, text, () => offerStep(game, 'collection_back_btn', back, { angle: 'right' }), { celebrates: true });
  }

  private leave(): void {
    stepDone(this.game, 'collection_back_btn');
    this.options.onBack();
  }
}
