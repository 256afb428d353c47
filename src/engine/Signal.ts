import { attempt } from './attempt';

type Listener<Args extends unknown[]> = (...args: Args) => void;

interface Binding<Args extends unknown[]> {
  listener: Listener<Args>;
  owner: unknown;
  once: boolean;
}

/** Calls its listeners at once, in the order of their adding. The same function of the same owner is bound only once. */
export class Signal<Args extends unknown[] = []> {
  private bindings: readonly Binding<Args>[] = [];

  add(listener: Listener<Args>, owner?: unknown): void {
    this.bind(listener, owner, false);
  }

  addOnce(listener: Listener<Args>, owner?: unknown): void {
    this.bind(listener, owner, true);
  }

  /** Listens for as long as its owner, a display object, is there. */
  addUntilGone(listener: Listener<Args>, owner: { once(event: 'destroyed', run: () => void): unknown }): void {
    this.add(listener, owner);
    owner.once('destroyed', () => this.remove(listener, owner));
  }

  has(listener: Listener<Args>, owner?: unknown): boolean {
    return this.bindings.some((binding) => binding.listener === listener && binding.owner === owner);
  }

  /** Whether anybody listens. */
  get isHeard(): boolean {
    return this.bindings.length > 0;
  }

  remove(listener: Listener<Args>, owner?: unknown): void {
    this.bindings = this.bindings.filter((binding) => binding.listener !== listener || binding.owner !== owner);
  }

  /** Takes off every listener, or only those of one owner. */
  removeAll(owner?: unknown): void {
    this.bindings = owner === undefined ? [] : this.bindings.filter((binding) => binding.owner !== owner);
  }

  /** Empties the signal; it can be used again. */
  dispose(): void {
    this.bindings = [];
  }

  /** Listeners added meanwhile wait for the next dispatch; those removed meanwhile are no longer called. */
  dispatch(...args: Args): void {
    for (const binding of this.bindings) {
      if (!this.bindings.includes(binding)) continue;
      if (binding.once) this.bindings = this.bindings.filter((other) => other !== binding);
      attempt(() => binding.listener.call(binding.owner, ...args));
    }
  }

  private bind(listener: Listener<Args>, owner: unknown, once: boolean): void {
    if (!this.has(listener, owner)) this.bindings = [...this.bindings, { listener, owner, once }];
  }
}
