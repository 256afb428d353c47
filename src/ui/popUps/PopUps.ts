import type { Container } from 'pixi.js';
import type { InputRouter } from '../../engine/input/InputRouter';
import { Signal } from '../../engine/Signal';

/** Knows which pop-ups are open and whether the map behind them may move. What is gone from the screen holds nothing any more. */
export class PopUps {
  /** One more has opened. */
  readonly opened = new Signal();
  private readonly open = new Set<Container>();
  private readonly holders = new Set<Container>();
  private readonly covers = new Set<Container>();
  private fingersBefore = 2;

  constructor(private readonly game: { readonly input: Pick<InputRouter, 'maxPointers'>; readonly world: Container }) {}

  get isOpen(): boolean {
    return this.open.size > 0;
  }

  get isMapFree(): boolean {
    return !this.isOpen && this.holders.size === 0;
  }

  /** While it is open only one finger counts, so that nobody pinches what lies behind it. */
  add(popUp: Container): void {
    const { input } = this.game;
    if (!this.isOpen) this.fingersBefore = input.maxPointers;
    input.maxPointers = 1;
    this.open.add(popUp);
    popUp.once('destroyed', () => this.remove(popUp));
    this.opened.dispatch();
  }

  /** For a pop-up that is closed but still fades. */
  remove(popUp: Container): void {
    const { input, world } = this.game;
    if (this.open.delete(popUp) && !this.isOpen) input.maxPointers = this.fingersBefore;
    if (this.covers.delete(popUp)) world.visible = this.covers.size === 0;
  }

  /** This open pop-up fills the screen: what lies behind is not drawn until it is closed. */
  cover(popUp: Container): void {
    this.covers.add(popUp);
    this.game.world.visible = false;
  }

  /** The map stands still for as long as this is on the screen. */
  holdMap(holder: Container): void {
    this.holders.add(holder);
    holder.once('destroyed', () => this.holders.delete(holder));
  }
}
