import { funHouseGames } from '../funHousePlans';
import { type FunHouseGameRecord, type Numbered, rows } from '../types';
import { rowsWithOwn } from './own';

const own = ['locked', 'played', 'startTimer', 'firstTimeOpen', 'level_completed'] as const;

/** The fun house's games as they ship, with the player's state in them. */
export function checkFunHouseGames(saved?: readonly object[] | null): Numbered<FunHouseGameRecord> {
  const games = rows(funHouseGames).map(({ plan: _, ...game }): FunHouseGameRecord => structuredClone(game));
  return rowsWithOwn([{}, ...games], saved, own);
}
