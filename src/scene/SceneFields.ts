import { Signal } from '../engine/Signal';
import type { HogSets } from './HogSets';

/** What a running scene tells the rest of the game. The signals last for the whole run. */
export class SceneFields {
  readonly onItemFound = new Signal();
  readonly onClueFound = new Signal();
  /** Every object is found; the bars around the scene go. */
  readonly onLevelCompleted = new Signal<[scene: HogSets]>();
  /** False while something covers the scene: its pictures are then not drawn and take no taps. */
  readonly hogExistSignal = new Signal<[exists: boolean]>();
  /** A component is done; the sequencer starts the next one. */
  readonly onPlaySequence = new Signal<[sender: unknown]>();

  /** The band of the scene's progress, 0 to 4, in which this play began. */
  current_star = 0;
  /** False while the trail of a hint runs. */
  canZoom = true;
  /** The running daily challenge to find objects, as the top bar counts it up. */
  task_hidden_objects = { active: false, found: 0, needed: 0 };

  // For the event that tells how a scene was played
  firebase_time = '';
  firebase_dog_mood = 0;
  firebase_number_of_feeding = 0;
}
