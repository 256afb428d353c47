import type { HogSets } from './HogSets';

/** What follows the last object: the clue, its conversation and film, and what they unlock. */
export class SceneStory {
  constructor(private readonly scene: HogSets) {}

  /** The stage is at rest: clock stopped, zoom at 1, bars hidden, `onLevelCompleted` told. It ends with one `onPlaySequence`. */
  begin(): void {
    this.scene.game.onPlaySequence.dispatch(this.scene);
  }

  /** A clue was found while nobody knows the dog's hint yet. */
  showDogFound(): void {}
}
