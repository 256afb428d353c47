import type { Components, Shared } from './Components';
import type { Component } from './engine/State';
import type { Game, RoomFields, ScreenKey } from './Game';
import type { GameState } from './GameState';
import type { Shows } from './Shows';

/** What one room brings into the game. Its file `room.ts` also adds the types of its fields, components and shows to the common ones. */
export interface Room {
  screens?: { readonly [Key in ScreenKey]?: (shared: Shared) => GameState };
  /** Components that screens of other rooms have too: these name them by key. */
  components?: { readonly [Key in keyof Components]?: () => Components[Key] & Component };
  /** What the room hangs on the game object when that is made. */
  fields?(game: Game): Partial<RoomFields>;
  /** What the room shows on the screens of the others: `game.show.conversation(...)`. */
  shows?(game: Game): Partial<Shows>;
}
