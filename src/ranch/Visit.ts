import type { Game } from '../Game';
import type { GoodsBar } from '../ui/topBar/GoodsBar';
import type { Yard } from './yard/Yard';

/** The player on the ranch, and what can be pointed at there. */
export interface Visit {
  readonly game: Game;
  readonly yard: Yard;
  readonly bar: GoodsBar;
}
