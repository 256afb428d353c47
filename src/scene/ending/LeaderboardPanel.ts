import { Graphics, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { pressable } from '../../engine/Pressable';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import { Color, Orientation } from '../../ui/enums';
import { CardDrag } from '../../ui/scroll/CardDrag';
import type { LeaderboardEntry } from './leaderboard';

const rowHeight = 67;
const view = { x: 712, y: 150, width: 310, height: 335 };
/** The arrow of a new best stands outside its row. */
const arrowSpace = 30;
const otherLook: { plate: string; fill: string } = { plate: 'leaderboard_panel_record', fill: Color.ORVIA_BROWN };
/** How far the list can be pulled past its ends. */
const slack = 100;

/** The board of the best players, scrolled to the real one. */
export class LeaderboardPanel extends Group {
  private readonly list: Group;
  private readonly top: number;

  /** With `hasRisen` the player's row celebrates a new best. */
  constructor(
    private readonly game: Game,
    parent: Group,
    entries: readonly LeaderboardEntry[],
    private readonly hasRisen: boolean,
  ) {
    super({ parent });
    const { x, y } = centred(game, view.x, view.y);
    this.top = y;
    const title = { ...centred(game, 863.5, 109), size: 30, outline: { color: '#1d5550', width: 5 }, anchor: 0.5, parent: this };
    new Label('Leaderboard', title);
    this.list = new Group({ x, y, parent: this });
    this.list.mask = this.addChild(new Graphics().rect(x - arrowSpace, y, view.width + arrowSpace, view.height).fill(0xffffff));
    for (const [place, entry] of entries.entries()) this.addRow(entry, place);
    this.letScroll(entries.length);
    this.hideFarRows();
    this.scrollTo(entries.findIndex(({ is_you }) => is_you));
  }

  private addRow(entry: LeaderboardEntry, place: number): void {
    const { plate, fill } = entry.is_you ? this.ownLook(place) : otherLook;
    const row = new Picture(plate, { y: place * rowHeight, parent: this.list });
    const written = { anchor: 0.5, fill, parent: row };
    new Label(place + 1, { x: 22, y: 32, size: 26, ...written });
    new Picture(`leaderboard_panel_avatar${entry.avatar_id}`, { x: 69, y: 33, anchor: 0.5, parent: row });
    new Label(entry.fullname, { x: 190, y: 19, size: 24, ...written }).fitInto(190);
    new Label(entry.points, { x: 190, y: 46, size: 30, ...written });
    if (entry.is_you && this.hasRisen) this.addArrow(row);
  }

  private ownLook(place: number): typeof otherLook {
    if (place === 0) return { plate: 'leaderboard_panel_your_first', fill: Color.ORVIA_BROWN };
    if (this.hasRisen) return { plate: 'leaderboard_panel_your_highscore', fill: '#ffffff' };
    return { plate: 'leaderboard_panel_your_record', fill: Color.ORVIA_BROWN };
  }

  private addArrow(row: Picture): void {
    const arrow = new Picture('leaderboard_arrow', { x: -14, y: 38, anchor: 0.5, parent: row });
    this.game.clock.tween(arrow, { y: 26 }, 500, { ease: 'Back.InOut', delay: 500, yoyo: true, repeat: Number.POSITIVE_INFINITY });
  }

  private letScroll(rows: number): void {
    const { list, top } = this;
    const lowest = top + view.height - rows * rowHeight;
    // A player near the end of the board stands at the top of the view all the same.
    const end = top - rows * rowHeight;
    pressable(list, { priority: 120, area: new Rectangle(0, 0, view.width, rows * rowHeight) });
    new CardDrag(this.game, list, {
      orientation: Orientation.HORIZONTAL,
      boundsRectangle: new Rectangle(0, end, 0, top + slack - end),
      topCushionTweenOffset: top - 145,
      bottomCushionTweenOffset: lowest - 50 - end,
      onMove: () => this.hideFarRows(),
    });
  }

  private scrollTo(place: number): void {
    if (place === 0) return;
    const onUpdate = () => this.hideFarRows();
    this.game.clock.tween(this.list, { y: this.top - place * rowHeight }, 1000, { ease: 'Cubic.InOut', onUpdate });
  }

  private hideFarRows(): void {
    const scrolled = this.top - this.list.y;
    for (const row of this.list.children) row.visible = row.y + rowHeight > scrolled && row.y < scrolled + view.height;
  }
}
