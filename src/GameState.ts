import type { Components, Shared } from './Components';
import { State } from './engine/State';
import type { Game, ScreenKey } from './Game';
import type { Wish } from './Wishes';

/** What the rooms tell a screen about its place among the others. */
export interface Scope {
  nextState?: ScreenKey;
  previousState?: ScreenKey;
}

/** A screen of this game. */
export abstract class GameState extends State<Game, Components> {
  constructor(readonly scope: Scope = {}) {
    super();
  }

  /** Opens what the player was led here for. A screen that can be asked while it runs has it. */
  fulfil?(wish: Wish): void;

  /** Adds components that other screens have too. */
  addShared(shared: Shared, ...keys: (keyof Components)[]): this {
    for (const key of keys) {
      const component = shared(key);
      if (component) this.addComponent(key, component);
    }
    return this;
  }
}
