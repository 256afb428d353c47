/*
 * Checks chooseSave by a table of single cases, by a save that was chosen on another device, and
 * by a seeded simulation of three devices that share one kept save. In the simulation each
 * building is one deed, so a real loss can be counted and compared with the one that chooseSave
 * names. A round notes the deeds, chooses, copies the winner's buildings to the device and then
 * joins the histories.
 */
import { expect, it } from 'vitest';
import { defaultRecord, goOnFrom, overlook, type PlayerRecord, type SaveHistory } from '../record';
import { seeded } from '../record/samples/seeded';
import { startGame } from '../record/samples/startGame';
import { noteDeeds } from '../record/saveHistory';
import { type Choice, chooseSave } from './saveChoice';

const save = (chapter: number, save_time: number, save_history?: SaveHistory) => ({
  chapter,
  level: 1,
  percent: 0,
  save_time,
  save_history,
});
const withStars = (stars: number, { run }: { run: string }) => ({ ...save(3, 1, [{ run, saves: 1 }]), stars });
const phone = { run: 'phone', saves: 5 };
const tablet = { run: 'tablet', saves: 2 };

// The columns are the expected choice, the end of the title, the local save and the server's. In
// the seventh row neither history includes the other, and chapter, level, percent and stars tie.
// isFurther then returns true for a server's save with a history, so that one is kept and the
// local one is lost.
it.each<[Choice, string, ReturnType<typeof save>, ReturnType<typeof save>]>([
  [{ kept: 'local' }, 'goes on from the other', save(1, 9, [phone, tablet]), save(1, 9, [phone])],
  [{ kept: 'server' }, 'goes on from the other, though it is less far', save(2, 9, [phone]), save(1, 1, [phone, tablet])],
  [{ kept: 'local' }, 'is at hand, when neither device was played', save(1, 1, [phone]), save(1, 9, [phone])],
  [{ kept: 'server' }, 'is the only one', save(1, 9, []), save(1, 1, [phone])],
  [{ kept: 'local', lost: 'server' }, 'is further, when both were played', save(2, 1, [phone]), save(1, 9, [tablet])],
  [{ kept: 'local', lost: 'server' }, 'has won more stars, when both have come to the end', withStars(120, phone), withStars(97, tablet)],
  [{ kept: 'server', lost: 'local' }, 'came first, when both were played equally far', save(1, 9, [phone]), save(1, 1, [tablet])],
  [{ kept: 'local' }, 'is further, though older', save(2, 1), save(1, 9)],
  [{ kept: 'server' }, 'is newer and as far', save(1, 1), save(1, 9)],
  [{ kept: 'local' }, 'is newer and as far', save(1, 9), save(1, 1)],
])('takes the save that %j: it %s', (choice, _, local, server) => {
  expect(chooseSave(local, server)).toEqual(choice);
});

it("leaves it to her where she has chosen the server's without knowing of what she has done here", () => {
  expect(chooseSave(save(2, 9, [phone]), { ...save(1, 9, [tablet]), is_priority: true })).toEqual({ kept: 'askHer' });
  // The server's history holds the phone's saves as well, so chooseSave returns before it looks at
  // is_priority.
  expect(chooseSave(save(2, 9, [phone]), { ...save(1, 9, [phone, tablet]), is_priority: true })).toEqual({ kept: 'server' });
});

const newRecord = startGame(defaultRecord()).config;

/** What she does on a device are buildings with a number. */
const copy = (record: PlayerRecord) => ({ ...record, global: { ...record.global, buildings: [...record.global.buildings] } });

function newDevice(): PlayerRecord {
  const record = { ...copy(newRecord), save_history: [] };
  overlook(record);
  return record;
}

const deedsOf = ({ global }: PlayerRecord) => global.buildings.map(({ x }) => x);
/**
 * Chapter, level and percent are alike everywhere, so the number of buildings alone decides who is
 * further.
 */
const standing = (record: PlayerRecord) => ({ ...save(1, 1, record.save_history), stars: record.global.buildings.length });

it('loses nothing between three devices without a word, and has no word for nothing', () => {
  for (let seed = 1; seed <= 300; seed++) {
    const random = seeded(seed);
    const devices = [newDevice(), newDevice(), newDevice()];
    // Deeds already reported as lost. Another device may still hold one of them, and it must not
    // count twice.
    const told = new Set<number>();
    let kept = newDevice();
    for (let deed = 1; deed < 60; deed++) {
      const device = devices[Math.floor(3 * random())];
      if (random() < 0.4) device.global.buildings.push({ x: deed } as (typeof device.global.buildings)[number]);
      noteDeeds(device);
      const hasLine = random() < 0.5;
      if (!hasLine) continue;

      const choice = chooseSave(standing(device), standing(kept));
      const [winner, loser] = choice.kept === 'local' ? [device, kept] : [kept, device];
      const gone = deedsOf(loser).filter((deed) => !deedsOf(winner).includes(deed) && !told.has(deed));
      expect([seed, deed, choice.lost !== undefined]).toEqual([seed, deed, gone.length > 0]);
      for (const deed of gone) told.add(deed);
      // Taken before the device is rewritten below, since the loser can be the device itself.
      const history = loser.save_history;
      device.global.buildings = [...winner.global.buildings];
      overlook(device);
      goOnFrom(device, winner.save_history, history);
      // A copy, as the device goes on building and the kept save must not grow with it.
      kept = copy(device);
    }
  }
});
