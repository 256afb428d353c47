import type { Component } from '../engine/State';
import type { Game } from '../Game';
import type { ClueRecord } from '../record';
import { SceneStory } from './SceneStory';
import type { InSequence } from './Sequencer';

/** A bar beside the scene that makes room for what covers it. */
export interface SceneBar {
  hideGroup(hide?: boolean): void;
}

/** The hidden-object scene itself: what to find, the picture, taps, hints and the end of the play. */
export class HogSets implements Component, InSequence {
  game!: Game;
  /** The word bar; gone once the scene has ended. */
  bottomGui?: SceneBar;
  dogHint?: SceneBar;
  /** The clue that can be found in this play. */
  clue?: ClueRecord;
  objects_counter = 0;
  number_of_objects_for_taking = 0;
  completedScene = false;
  private story!: SceneStory;

  preload(): void {
    this.story = new SceneStory(this);
  }

  startComponent(): void {}

  create(): void {}

  update(): void {}

  shutdown(): void {}

  timerPause(): void {}

  timerResume(): void {}

  /** Hides or shows the top bar, the word bar and the dog hint together. */
  visibleGUI(hide: boolean): void {
    for (const bar of [this.bottomGui, this.dogHint]) bar?.hideGroup(hide);
  }

  /** Everything is found: the stage comes to rest, then the story has its turn. */
  completed(): void {
    if (this.completedScene) return;
    this.completedScene = true;
    this.game.onLevelCompleted.dispatch(this);
    this.story.begin();
  }
}
