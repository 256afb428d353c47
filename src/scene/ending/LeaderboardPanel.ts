import { Graphics, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import { CardDrag } from '../../ui/scroll/CardDrag';
import { LeaderboardRow } from './LeaderboardRow';
import type { LeaderboardEntry } from './leaderboard';

const rowHeight = 67;
const rowsInView = 5;
const view = { x: 712, y: 150, width: 310, height: rowsInView * rowHeight };
/** The arrow of a new best stands outside its row. */
const arrowSpace = 30;

/** The board of the best players, scrolled to the real one. */
export class LeaderboardPanel extends Group {
  private readonly list: Group;
  private readonly drag: CardDrag;
  private readonly top: number;
  private readonly rows = new Map<number, LeaderboardRow>();

  /** With `hasRisen` the player's row celebrates a new best. */
  constructor(
    private readonly game: Game,
    parent: Group,
    private readonly entries: readonly LeaderboardEntry[],
    private readonly hasRisen: boolean,
  ) {
    super({ parent });
    const { x, y } = centred(game, view.x, view.y);
    this.top = y;
    this.list = new Group({ x, y, parent: this });
    this.list.mask = this.addChild(new Graphics().rect(x - arrowSpace, y, view.width + arrowSpace, view.height).fill(0xffffff));
    this.drag = this.makeScrollable();
    // The first rows come one after the other: many new texts at once would hold the game up.
    let place = 0;
    game.clock.every(50, () => this.addRow(place++), rowsInView);
    this.showAround(entries.findIndex(({ is_you }) => is_you));
  }

  private addRow(place: number): void {
    const entry = this.entries[place];
    if (!entry || this.rows.has(place)) return;
    const row = new LeaderboardRow(this.game, entry, place + 1, this.hasRisen && entry.is_you === true);
    row.y = place * rowHeight;
    this.list.addChild(row);
    this.rows.set(place, row);
  }

  private makeScrollable(): CardDrag {
    const { entries, list, top } = this;
    const length = entries.length * rowHeight;
    pressable(list, { area: new Rectangle(0, 0, view.width, length) });
    return new CardDrag(this.game, list, { axis: 'y', first: top, last: top + view.height - length, onMove: () => this.showRows() });
  }

  /** Brings a player to the middle of the board, as far as there are others above and below. */
  private showAround(place: number): void {
    const first = Math.min(place - Math.floor(rowsInView / 2), this.entries.length - rowsInView);
    if (first > 0) this.game.clock.after(250, () => this.drag.glideTo(this.top - first * rowHeight, 1000));
  }

  /** Only what is in view is drawn. */
  private showRows(): void {
    const scrolled = (this.top - this.list.y) / rowHeight;
    const isInView = (place: number) => place > scrolled - 1 && place < scrolled + view.height / rowHeight;
    for (const [place] of this.entries.entries()) if (isInView(place)) this.addRow(place);
    for (const [place, row] of this.rows) row.visible = isInView(place);
  }
}
