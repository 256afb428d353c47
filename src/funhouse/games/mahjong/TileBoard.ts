import { Group } from '../../../engine/Group';
import { pressable } from '../../../engine/input/Pressable';
import { Picture } from '../../../engine/Picture';
import type { Game } from '../../../Game';
import type { Layout } from './layouts';
import { faces, type Pair, type Tile } from './MahjongTable';

const tileSize = { width: 64, height: 88 };
/** From one tile to the next: neighbours overlap, and each layer lies a little up and to the right. */
const step = { x: 56, y: 80, layer: 7 };

/** How much tiles may grow. */
const largest = 1.35;

/** Between one layer and the next. */
const dealTime = 80;

/** Draws the tiles that are on the table. */
export class TileBoard extends Group {
  private readonly pictures = new Map<Tile, Picture>();

  constructor(
    private readonly game: Game,
    private readonly layout: Layout,
    tiles: readonly Tile[],
    onPress: (tile: Tile) => void,
  ) {
    super();
    for (const tile of tiles) {
      const { column, row, layer } = tile;
      const place = { x: step.x * column + step.layer * layer, y: step.y * row - step.layer * layer };
      const picture = new Picture(tilePicture(game, tile), { ...place, anchor: 0.5, alpha: 0, parent: this });
      game.clock.tween(picture, { alpha: 1 }, 150, { delay: dealTime * layer });
      pressable(picture).onDown.add(() => onPress(tile));
      this.pictures.set(tile, picture);
    }
    this.fitInto(725, 542);
  }

  show(isLit: (tile: Tile) => boolean): void {
    for (const [tile, picture] of this.pictures) picture.texture = tilePicture(this.game, tile, isLit(tile));
  }

  remove(pair: Pair): void {
    for (const tile of pair) {
      this.pictures.get(tile)?.destroy();
      this.pictures.delete(tile);
    }
  }

  /** All tiles turn over and have new faces. */
  turn(): void {
    const { clock } = this.game;
    for (const [tile, picture] of this.pictures) {
      const rise = () => {
        picture.texture = tilePicture(this.game, tile);
        clock.tween(picture, { scale: { x: 1 } }, 120, { ease: 'Quadratic.Out' });
      };
      clock.tween(picture, { scale: { x: 0 } }, 120, { ease: 'Quadratic.In', onEnd: rise });
    }
  }

  /** Lays what stood in one stack side by side: two in a row, more in two rows. */
  spread(tiles: readonly Tile[]): void {
    const stack = tiles.map((tile) => this.pictures.get(tile)!);
    const [{ x, y }] = stack;
    const perRow = Math.max(2, stack.length / 2);
    const { columns, rows } = this.layout;
    const [left, top] = [Math.min(x, step.x * (columns - perRow)), Math.min(y, step.y * (rows - 2))];
    for (const [at, picture] of stack.entries()) {
      const place = { x: left + tileSize.width * (at % perRow), y: top + tileSize.height * Math.floor(at / perRow) };
      this.game.clock.tween<Picture>(picture, place, 500, { ease: 'Quadratic.InOut' });
    }
  }

  /** In the middle, below the count. Large boards are a little smaller, or they would hide the way out; few tiles are larger. */
  private fitInto(widest: number, highest: number): void {
    const { game_width, game_height } = this.game;
    const { x, y, width, height } = this.getLocalBounds();
    const scale = Math.min(largest, widest / width, highest / height);
    this.scale.set(scale);
    this.position.set(game_width / 2 - scale * (x + width / 2), game_height / 2 + 35 - scale * (y + height / 2));
  }
}

/** The picture of a tile's face, plain or lit. */
export const tilePicture = ({ cache }: Game, { face }: Tile, isLit = false) => cache.strip('modern').frames[isLit ? face + faces : face];
