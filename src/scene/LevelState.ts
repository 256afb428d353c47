import { GameState } from '../GameState';

/** The screen of every hidden-object scene; the record's selection tells which one it shows. */
export class LevelState extends GameState {
  override shutdown(): void {
    this.getComponent('hog_sets')?.shutdown();
    this.getComponent('popup_end_level')?.shutdown();
  }
}
