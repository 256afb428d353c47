import type { Components } from './Components';
import { State } from './engine/State';
import type { Game, ScreenKey } from './Game';

/** What the manifest tells a screen about its place among the others. */
export interface Scope {
  nextState?: ScreenKey;
  previousState?: ScreenKey;
}

/** A screen of this game. */
export abstract class GameState extends State<Game, Components> {
  constructor(readonly scope: Scope = {}) {
    super();
  }

  /** A screen with a map forgets where it was last dragged from. */
  resetMap?(): void;
}
