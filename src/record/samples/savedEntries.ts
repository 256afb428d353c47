import { SaveGameManager, type SavingFields } from '../SaveGameManager';
import type { PlayerRecord } from '../types';
import { MemoryPage } from './MemoryPage';

/** What a page of this host holds once the record is saved. Put it into a browser's local storage to play on from there. */
export function savedEntries(config: PlayerRecord, host: string): Record<string, string> {
  const page = new MemoryPage();
  new SaveGameManager({ config, recordClock: {} } as SavingFields, { page, host }).setGameConfig();
  return Object.fromEntries(page.entries);
}
