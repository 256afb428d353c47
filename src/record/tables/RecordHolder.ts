import type { IncompleteRecord } from '../types';

/** The game, as far as the tables need it: it holds the player's record. */
export interface RecordHolder {
  config: IncompleteRecord;
}
