/*
 * Sends each sample through a full save and load: savedEntries writes it, the texts move to a
 * fresh page, and a second SaveGameManager reads them there. The token alone is expected to come
 * back empty.
 */
import { expect, test } from 'vitest';
import { defaultRecord } from '../defaults/defaultRecord';
import { SaveGameManager, type SavingFields } from '../SaveGameManager';
import { lateRecord } from './lateRecord';
import { MemoryPage } from './MemoryPage';
import { olderRecord } from './olderRecord';
import { savedEntries } from './savedEntries';

// The makers are passed uncalled, so each case builds its own record.
test.each([
  ['new player', defaultRecord],
  ['player of an older version', olderRecord],
  ['player near the end', lateRecord],
])('the record of a %s comes back whole from the page it was saved on', (_, make) => {
  const record = make();
  const page = new MemoryPage();
  for (const [name, text] of Object.entries(savedEntries(record, 'localhost:5173'))) page.setItem(name, text);
  const game = { config: defaultRecord() } as SavingFields;
  new SaveGameManager(game, { page, host: 'localhost:5173' });
  expect(game.game_storage.get('game_config')).toEqual({ ...record, token: '' });
});
