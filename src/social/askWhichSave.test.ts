/*
 * Checks that the question about two saves shows the server's time converted to the player's time
 * zone.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { newcomer, openGame } from '../../bench';
import type { ServerDeviceRecord } from '../sync/ServerDeviceRecord';
import { askWhichSave } from './askWhichSave';

// The time zone belongs to the whole process and would otherwise leak into later tests.
afterEach(() => void vi.unstubAllEnvs());

it("tells by the player's own clock when she has played the other save", async () => {
  // Tokyo is nine hours ahead of UTC, so 21:30 on January 2 becomes 6:30 on January 3: the date
  // has to move too.
  vi.stubEnv('TZ', 'Asia/Tokyo');
  const player = await openGame({ record: newcomer() });
  const save = { chapter: 1, level: 2, percent: 30, last_save: '2027-01-02 21:30:00' } as ServerDeviceRecord;
  askWhichSave(player.game, save, save);
  expect(player.sees(/Last played: Jan 3, 2027, 6:30/)).toBe(true);
});
