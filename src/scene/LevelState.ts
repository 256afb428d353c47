import { GameState } from '../GameState';

/** The screen of every hidden-object scene; the record's selection tells which one it shows. */
export class LevelState extends GameState {}
