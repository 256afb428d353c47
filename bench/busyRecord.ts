import { defaultRecord, now, type PlayerRecord, rows } from '../src/record';
import { careNeeds } from '../src/record/horses';
import { lateRecord } from '../src/record/samples/lateRecord';
import { seeded } from '../src/record/samples/seeded';
import { startGame } from '../src/record/samples/startGame';
import { scenesPerChapter } from '../src/record/scenesOf';

/** Somebody in the midst of everything: a scene is half through, horses want care, work goes on, letters wait. What, chance decides. */
export function busyRecord(seed: number): PlayerRecord {
  const random = seeded(seed);
  const pick = <Item>(...items: Item[]): Item => items[Math.floor(items.length * random())];
  const record = lateRecord();
  const { global } = record;
  Object.assign(record, {
    coins: pick(30, 900, 40_000),
    diamonds: pick(0, 5, 600),
    energy: pick(0, 20, 300),
    maps: pick(0, 9),
    surprise_boxes: pick(0, 3),
  });

  const fresh = startGame(defaultRecord()).config.global;
  const untouched = rows(fresh.chapters).flatMap((chapter) => rows(chapter.levels));
  const levels = rows(global.chapters).flatMap((chapter) => rows(chapter.levels));
  // Where a chapter ends, most happens.
  const current = pick(5, 11, Math.floor(levels.length * random()));
  for (const [at, level] of levels.entries()) if (at >= current) Object.assign(level, untouched[at]);
  const progress = pick(0, 0.39, 0.59, 0.95);
  Object.assign(levels[current], { locked: false, progress });
  levels[current].clues[0].found = progress > 0.5;
  Object.assign(global, { selected_chapter: current < scenesPerChapter ? 1 : 2, selected_level: (current % scenesPerChapter) + 1 });

  for (const horse of rows(global.horses)) {
    for (const need of careNeeds) horse.progress_2[need] = pick(0, 0.7, 1);
    horse.progress = pick(0.2, 0.9, 1);
  }
  global.receiveGift = pick([], [{ receiveGift: false, horseId: 2 }]);
  // Before the Home, where every visit begins.
  global.buildings = global.buildings.slice(0, 9).map((building, at) => ({ ...building, x: 1950 + 140 * at, y: 1000 }));
  for (const building of global.buildings.slice(1))
    if (random() < 0.3) Object.assign(building, { status: 'in_construction', buildingTime: pick(5, 900, 9000) });
  global.activeMessages = [0, 1, 3, 9].map((index) => ({ index, time: 1000 * now(), read: false, collected: false }));
  for (const game of rows(global.fun_house_games)) game.firstTimeOpen = random() < 0.5;
  return record;
}
