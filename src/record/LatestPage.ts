import type { StoragePlace } from './Storage';

/** Of all pages that share the player's saves only the one that was opened last may write: the others hold older records. */
export class LatestPage {
  private readonly name: string;
  private readonly id = Math.random().toString(36).slice(2);

  constructor(private readonly place: StoragePlace) {
    this.name = `orvia-latest-page-${place.host}`;
    try {
      place.page?.setItem(this.name, this.id);
    } catch {
      // A page that is full has room again when the mark of the page before is gone.
      place.page?.removeItem(this.name);
    }
  }

  get isThis(): boolean {
    const latest = this.place.page?.getItem(this.name) ?? this.id;
    return latest === this.id;
  }
}
