import { attempt } from './attempt';

/** One piece of a screen. It may have any of the hooks; its screen calls them after its own. */
export interface Component {
  preload?(): void;
  loadUpdate?(): void;
  create?(): void;
  update?(): void;
}

export type Hook = keyof Component;

/** A screen: made once, started many times. `Components` names what can be asked for by key. */
export abstract class State<Game, Components extends object> implements Component {
  game!: Game;
  private readonly components = new Map<keyof Components, Component>();
  private readonly list: Component[] = [];

  addComponent<Key extends keyof Components>(key: Key, component: Components[Key] & Component): this {
    this.components.set(key, component);
    this.list.push(component);
    return this;
  }

  /** The component registered last under a key; null on a screen that has none. */
  getComponent<Key extends keyof Components>(key: Key): Components[Key] | null {
    return (this.components.get(key) as Components[Key] | undefined) ?? null;
  }

  /** Runs at each start of the screen, before its preload. */
  init(): void {
    for (const component of this.list) (component as { game?: Game }).game = this.game;
  }

  preload?(): void;
  loadUpdate?(): void;
  create?(): void;
  update?(): void;
  /** The screen is left; its display objects go after this. */
  shutdown?(): void;

  /**
   * Calls a hook of the screen, then of its components in the order of their adding. False when one of them has failed:
   * a screen that runs goes on with the others, one that begins stops there.
   */
  run(hook: Hook): boolean {
    const pieces: Component[] = [this, ...this.list];
    const call = (piece: Component) => attempt(() => piece[hook]?.());
    return hook === 'preload' || hook === 'create' ? pieces.every(call) : pieces.map(call).every(Boolean);
  }
}
