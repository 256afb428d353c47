import shipped from '../../../content/popUpFunHouseReminder/fun_house_config.json';
import type { FunHouseGameRecord, Numbered } from '../types';
import { rowsWithOwn } from './own';

/** The fun house's games as they ship, with the player's state in them. */
export const checkFunHouseGames = (saved?: readonly object[] | null): Numbered<FunHouseGameRecord> =>
  rowsWithOwn(structuredClone(shipped) as Numbered<FunHouseGameRecord>, saved, [
    ...(['locked', 'played', 'startTimer'] as const),
    ...(['firstTimeOpen', 'level_completed'] as const),
  ]);
