import type { Component } from '../engine/State';
import type { Game } from '../Game';

/** A component that waits for its turn. It asks for the next one by `onPlaySequence`. */
export interface InSequence {
  startComponent(): void;
}

type SequenceKey = 'hog_sets' | 'popup_end_level';

/** Starts components of the screen one after another. */
export class Sequencer implements Component {
  game!: Game;
  private readonly argum: readonly SequenceKey[];
  private sequence: InSequence[] = [];
  private playhead = 0;

  constructor(...keys: SequenceKey[]) {
    this.argum = keys;
  }

  preload(): void {
    const { screen, onPlaySequence } = this.game;
    this.playhead = 0;
    this.sequence = this.argum.flatMap((key) => screen?.getComponent(key) ?? []);
    onPlaySequence.add(this.play, this);
    this.play();
  }

  /** Starts the next component; after the last one the screen goes on to its `nextState`. */
  play(): void {
    const next = this.sequence[this.playhead];
    if (next) {
      this.playhead += 1;
      next.startComponent();
      return;
    }
    const { screen, onPlaySequence } = this.game;
    onPlaySequence.remove(this.play, this);
    if (screen?.scope.nextState) screen.getComponent('transition')?.fadeIn(screen.scope.nextState);
  }
}
