import type { Game } from '../../Game';

/** One piece of the kit in one of its states. */
export interface Exhibit {
  /** Opens it from the keyboard. */
  key: string;
  name: string;
  show(game: Game): void;
}
