/** The objects of one play by their place in the list: which are found, and whose names the player sees. */
export class FindList {
  /** How many are done with. */
  count = 0;
  private readonly found = new Set<number>();

  constructor(
    readonly items: readonly number[],
    /** Names come in order, so those shown are the first ones. */
    private names: number,
  ) {}

  /** Nothing is left to tap, though the last thing may still be in the picture. */
  get isAllFound(): boolean {
    return this.found.size === this.items.length;
  }

  get isComplete(): boolean {
    return this.count === this.items.length;
  }

  /** The places whose objects can be found now. */
  get open(): number[] {
    return [...this.items.keys()].filter((place) => place < this.names && !this.found.has(place));
  }

  find(place: number): void {
    this.found.add(place);
  }

  /** A found object has left the picture; gives the place whose name comes next, if there is one. */
  next(): number | undefined {
    this.count += 1;
    return this.names < this.items.length ? this.names++ : undefined;
  }
}
