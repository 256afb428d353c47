import { type PointData, Rectangle } from 'pixi.js';
import { Group } from '../../../engine/Group';
import { pressable } from '../../../engine/input/Pressable';
import { Picture } from '../../../engine/Picture';
import { centred } from '../../../engine/positions';
import type { Game } from '../../../Game';
import { playOnce } from '../../../ui/playOnce';
import { followFinger } from '../followFinger';
import { PointGame } from '../PointGame';
import { type Cell, columns, type Gem, GemBoard, rows, swipe } from './GemBoard';

/** From the middle of one gem to the next. */
const pitch = 80;
/** Two gems change places. */
const swapTime = 250;
/** From one clearing to the next, while gems fall. */
const fallTime = 1000;
/** New gems come from here, above the board. */
const topY = -399;

const placeOf = ({ column, row }: Cell): PointData => ({ x: pitch * column, y: -pitch * row });

/** The player swaps neighbours; three gems in a line burst, and others fall after them. */
export class Match3 extends PointGame {
  readonly board = new GemBoard(Math.random);
  readonly field: Group;
  private readonly pictures = new Map<Gem, Picture>();
  /** The gem under the finger, where that was put down, and the gem that makes way. */
  private held?: { gem: Gem; from: PointData; to: PointData; other?: Gem };
  /** Gems change places or fall: the player looks on. */
  private isMoving = false;
  /** How often gems have burst since the player's last swap. */
  private chain = 0;

  constructor(game: Game, id: number) {
    super(game, id);
    this.field = new Group({ x: centred(game, 231, 0).x, y: 480, parent: this });
    const area = new Rectangle(-pitch / 2, pitch / 2 - pitch * rows, pitch * columns, pitch * rows);
    followFinger(game, this.field, area, {
      // A finger that was put down while gems still fell takes hold as soon as they lie.
      onTouch: (at) => (this.held ? this.drag(at) : this.hold(at)),
      onEnd: () => this.release(),
    });
    this.deal();
    // They only wait for the first swap.
    for (const [gem, picture] of this.pictures) {
      if (gem.isMarked) game.clock.tween<Picture>(picture, { rotation: 0.12 }, 400, { yoyo: true, repeat: Number.POSITIVE_INFINITY });
    }
    this.showReshuffle();
  }

  private deal(): void {
    for (const picture of this.pictures.values()) picture.destroy();
    this.pictures.clear();
    for (const gem of this.board.gems) {
      const { column, row } = this.board.placeOf(gem);
      const picture = this.add(gem, placeOf({ column, row }));
      picture.scale.set(0);
      const delay = 25 * (column + rows - row);
      this.game.clock.tween<Picture>(picture, { scale: { x: 1, y: 1 } }, 250, { delay, ease: 'Back.Out' });
    }
  }

  private add(gem: Gem, place: PointData): Picture {
    const picture = new Picture(`match3_item_${gem.kind}`, { x: place.x, y: place.y, anchor: 0.5, parent: this.field });
    this.pictures.set(gem, picture);
    return picture;
  }

  protected reshuffle(): void {
    if (this.isMoving || this.held) return;
    this.board.deal();
    this.deal();
  }

  private hold(at: PointData): void {
    const gem = this.board.at({ column: Math.round(at.x / pitch), row: Math.round(-at.y / pitch) });
    if (!gem || this.isMoving) return;
    this.held = { gem, from: at, to: at };
    const picture = this.pictures.get(gem)!;
    picture.scale.set(1.12);
    this.field.addChild(picture);
    this.game.sounds.play('tile_click_sound');
  }

  /** The gem follows the finger towards a neighbour, which makes way. */
  private drag(at: PointData): void {
    const { board, held } = this;
    if (!held) return;
    held.to = at;
    const [x, y] = [at.x - held.from.x, at.y - held.from.y];
    const isAcross = Math.abs(x) >= Math.abs(y);
    const way = isAcross ? x : y;
    const side = Math.sign(way);
    const { column, row } = board.placeOf(held.gem);
    const other = side === 0 ? undefined : board.at(isAcross ? { column: column + side, row } : { column, row: row - side });
    // At the edge there is nothing to change places with: the gem hardly gives way.
    const shift = side * (other ? Math.min(pitch, Math.abs(way)) : Math.min(10, Math.abs(way) / 5));
    if (held.other && held.other !== other) this.shift(held.other, 0, isAcross);
    if (other) this.shift(other, -shift, isAcross);
    this.shift(held.gem, shift, isAcross);
    held.other = other;
  }

  private shift(gem: Gem, by: number, isAcross: boolean): void {
    const { x, y } = placeOf(this.board.placeOf(gem));
    this.pictures.get(gem)!.position.set(isAcross ? x + by : x, isAcross ? y : y + by);
  }

  private release(): void {
    const { board, held } = this;
    this.held = undefined;
    if (!held) return;
    const { from, gem, to } = held;
    this.pictures.get(gem)!.scale.set(1);
    const way = swipe(to.x - from.x, to.y - from.y);
    const { column, row } = board.placeOf(gem);
    const other = way && board.at({ column: column + way.column, row: row + way.row });
    if (other) this.swap(gem, other);
    else for (const each of [gem, held.other]) if (each) this.move(each, 120);
  }

  private swap(gem: Gem, other: Gem): void {
    const { board } = this;
    const change = (onEnd: () => void) => {
      board.swap(gem, other);
      for (const each of [gem, other]) this.move(each, swapTime);
      this.after(swapTime, onEnd);
    };
    this.isMoving = true;
    this.chain = 0;
    change(() => (board.hasRun ? this.burst() : change(() => this.settle())));
  }

  private move(gem: Gem, milliseconds: number): void {
    const goal = placeOf(this.board.placeOf(gem));
    this.game.clock.tween<Picture>(this.pictures.get(gem)!, goal, milliseconds, { ease: 'Quadratic.Out' });
  }

  /** Clears what lies in a line, again and again until nothing does. */
  private burst(): void {
    const { board, count, game, pictures } = this;
    if (!board.mark()) {
      this.settle();
      return;
    }
    this.showReshuffle();
    for (const [gem, picture] of pictures) {
      if (!gem.isMarked) continue;
      playOnce('matching_animation', this.field, picture, 30);
      picture.destroy();
      pictures.delete(gem);
    }
    // Every further burst sounds a little higher.
    game.sounds.play('match_sound', { volume: 0.65, rate: 1 + this.chain / 12 });
    game.sounds.play('show_popup_audio');
    this.chain += 1;
    board.clear();
    this.markScored();
    count.rollTo(board.points);
    this.fall();
    if (board.isWon) this.win(fallTime);
    else this.after(fallTime, () => this.burst());
  }

  private fall(): void {
    const { board, game, pictures } = this;
    for (const gem of board.gems) {
      const cell = board.placeOf(gem);
      const { y } = placeOf(cell);
      const known = pictures.get(gem);
      if (known?.y === y) continue;
      const picture = known ?? this.add(gem, { x: placeOf(cell).x, y: topY });
      if (!known) picture.alpha = 0;
      const time = 300 + 80 * cell.row;
      const onEnd = () => game.clock.tween<Picture>(picture, { scale: { x: 1.1, y: 0.88 } }, 70, { yoyo: true, repeat: 1 });
      game.clock.tween<Picture>(picture, { y }, time, { ease: 'Exponential.In', onEnd });
      game.clock.tween<Picture>(picture, { alpha: 1 }, time, { ease: 'Exponential.In' });
    }
  }

  private settle(): void {
    this.isMoving = false;
    this.showReshuffle();
  }

  /** It rests while something waits to be cleared. */
  private showReshuffle(): void {
    const { isSettled } = this.board;
    pressable(this.btn_reshuffle).enabled = isSettled;
    this.btn_reshuffle.alpha = isSettled ? 1 : 0.5;
  }
}
