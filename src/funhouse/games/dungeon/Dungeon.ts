import { Graphics, type PointData, Rectangle } from 'pixi.js';
import { circularOverlap } from '../../../engine/distanceHelpers';
import { Group } from '../../../engine/Group';
import { Picture } from '../../../engine/Picture';
import { centred } from '../../../engine/positions';
import type { Game } from '../../../Game';
import { playOnce } from '../../../ui/playOnce';
import { followFinger } from '../followFinger';
import { PointGame } from '../PointGame';
import { type Cell, columns, rows, StoneBoard } from './StoneBoard';

/** From the middle of one stone to the next. */
const pitch = 80;
/** How near a finger must come to a stone's middle: so near that it can pass between two on its way to a third. */
const reach = 35;
/** The points roll up before the reward comes. */
const pause = 1000;

const placeOf = ({ column, row }: Cell): PointData => ({ x: pitch * column, y: pitch * row });

/** The player links stones of one kind; three or more burst into new ones. */
export class Dungeon extends PointGame {
  readonly board = new StoneBoard(Math.random);
  readonly field: Group;
  private readonly line: Graphics;
  /** Column by column. */
  private readonly pictures: Picture[];

  constructor(game: Game, id: number) {
    super(game, id);
    this.field = new Group({ x: centred(game, 230, 0).x, y: 156, parent: this });
    this.line = this.field.addChild(new Graphics());
    this.pictures = Array.from({ length: columns * rows }, (_, at) => {
      const place = placeOf({ column: Math.floor(at / rows), row: at % rows });
      return new Picture('dungeon1', { x: place.x, y: place.y, anchor: 0.5, parent: this.field });
    });
    followFinger(game, this.field, new Rectangle(-pitch / 2, -pitch / 2, pitch * columns, pitch * rows), {
      onTouch: (at, isFirst) => this.touch(at, isFirst),
      onEnd: () => this.release(),
    });
    this.show();
  }

  protected reshuffle(): void {
    const { board, pictures } = this;
    if (board.isWon) return;
    board.deal();
    this.show();
    for (const [at, picture] of pictures.entries()) this.popUp(picture, 15 * (Math.floor(at / rows) + (at % rows)));
  }

  /** The first touch may fall anywhere on a stone. */
  private touch({ x, y }: PointData, isFirst: boolean): void {
    const { board, game } = this;
    const cell = { column: Math.round(x / pitch), row: Math.round(y / pitch) };
    const middle = placeOf(cell);
    if (board.isWon || (!isFirst && !circularOverlap(middle.x, middle.y, x, y, reach))) return;
    const change = board.enter(cell);
    if (!change) return;
    if (change === 'longer') {
      // The longer the path, the higher it sounds.
      game.sounds.play('tile_click_sound', { rate: 1 + board.path.length / 20 });
      const picture = this.pictureAt(cell);
      picture.scale.set(1.15);
      game.clock.tween<Picture>(picture, { scale: { x: 1, y: 1 } }, 150, { ease: 'Quadratic.Out' });
    }
    this.show();
  }

  private release(): void {
    const { board, count, game } = this;
    const path = board.release();
    this.show();
    if (path.length === 0) return;
    this.markScored();
    for (const cell of path) {
      playOnce('matching_animation', this.field, placeOf(cell), 30);
      this.popUp(this.pictureAt(cell), 0, 1000);
    }
    game.sounds.play('match_sound');
    count.rollTo(board.points);
    if (board.isWon) this.win(pause);
  }

  private popUp(picture: Picture, delay: number, fading = 200): void {
    const { clock } = this.game;
    Object.assign(picture, { alpha: 0 });
    picture.scale.set(0.5);
    clock.tween<Picture>(picture, { alpha: 1 }, fading, { delay });
    clock.tween<Picture>(picture, { scale: { x: 1, y: 1 } }, 300, { delay, ease: 'Back.Out' });
  }

  private pictureAt({ column, row }: Cell): Picture {
    return this.pictures[column * rows + row];
  }

  /** The stones as they are now, lit where the path runs. */
  private show(): void {
    const { board, line, pictures } = this;
    for (const [at, picture] of pictures.entries()) {
      const cell = { column: Math.floor(at / rows), row: at % rows };
      picture.show(`dungeon${board.kindAt(cell)}${board.isInPath(cell) ? '_blink' : ''}`);
    }
    line.clear();
    const [first, ...others] = board.path.map(placeOf);
    if (others.length === 0) return;
    line.moveTo(first.x, first.y);
    for (const { x, y } of others) line.lineTo(x, y);
    line.stroke({ width: 7, color: 'white', cap: 'round', join: 'round' });
  }
}
