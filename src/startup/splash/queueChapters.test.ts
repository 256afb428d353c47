/*
 * Follows `queueChapters` over several starts and over a server that answers late. `start` builds
 * a phone around a given record and queues its chapters at once, so a second call with the saved
 * record plays the next launch. The first test also runs `correctChapters`, which brings the
 * server's progress into the record.
 */
import { expect, it, vi } from 'vitest';
import { PageTimers } from '../../engine/PageTimers';
import type { Game } from '../../Game';
import { correctChapters } from '../../loading/correctChapters';
import { type ChapterRecord, type PlayerRecord, row, type SavedChapters } from '../../record';
import { writeChapters } from '../../record/chapterProgress';
import { startGame } from '../../record/samples/startGame';
import { TestDevice } from '../../sync/samples/TestDevice';
import { queueChapters } from './queueChapters';

/** A phone that has started with a record, up to its first area. */
function start(config: PlayerRecord, notices: object = { isRead: true }): Game {
  // The phone holds chapters 1 and 2, and 3 is the last one released.
  const { game } = new TestDevice({ address: '' });
  startGame(config);
  const phone = Object.assign(game, {
    ...{ config, serverNotificationManager: notices, lastReleasedChapter: 3 },
    ...{
      downloadPackage: [],
      configsQueue: [],
      downloadedChapters: ['', { z2: true }, { z2: true }],
      api_chapters_loaded: false,
      pageTimers: new PageTimers(),
    },
  }) as unknown as Game;
  queueChapters(phone);
  return phone;
}

const progressOf = ({ config }: Game, chapter: number) => row(row(config.global.chapters, chapter).levels, 1).progress;

it('keeps what another device has played in a chapter that takes several starts to come', () => {
  const { config } = new TestDevice({ address: '' }).game;
  startGame(config);
  // Chapter 3 is a copy of 2 with progress 0.4 and stands only in the synchronized chapters. The
  // newest chapter is therefore 3 while the record ends at 2, and its archive is queued.
  const third: ChapterRecord = structuredClone({ ...row(config.global.chapters, 2), id: 3 });
  row(third.levels, 1).progress = 0.4;
  const saved: SavedChapters = writeChapters(['', ...config.global.chapters.slice(1), third] as PlayerRecord['global']['chapters']);
  Object.assign(config, { synchronization: true, synchronized_chapters: saved });

  const first = start(config);
  expect(first.downloadPackage.map(({ fileName }) => fileName)).toEqual(['chapter3_full.zip']);
  // Chapter 3 is not in the record yet, so its 0.4 must outlive this call; the 0.8 set next is
  // play from between the two starts.
  correctChapters(first);
  row(row(config.global.chapters, 1).levels, 1).progress = 0.8;

  // Going through JSON leaves only what a saved record can carry to the next start.
  const second = start(JSON.parse(JSON.stringify(first.config)));
  expect(second.downloadPackage).toHaveLength(1);
  // Now the chapter arrives without progress. `correctChapters` has to give it the 0.4, yet leave
  // the newer 0.8 in chapter 1 alone.
  row(third.levels, 1).progress = 0;
  second.config.global.chapters.push(third);
  correctChapters(second);
  expect([progressOf(second, 1), progressOf(second, 3)]).toEqual([0.8, 0.4]);
  expect(second.config).toMatchObject({ synchronization: false, synchronized_chapters: null });
});

it('hears of the next chapter also from a server that was silent at the start', async () => {
  vi.useFakeTimers();
  const { config } = new TestDevice({ address: '' }).game;
  const answers = [Promise.reject(new Error('silent')), Promise.resolve([])];
  // The rejected promise waits a minute before anyone awaits it; without a handler it would count
  // as an unhandled rejection.
  for (const answer of answers) answer.catch(() => {});
  const notices = { isRead: false, getDatabaseNotifications: () => answers.shift()!.then(() => void (notices.isRead = true)) };
  const game = start(config, notices);
  // Until the notices are read, the newest chapter of the record is the last one known.
  expect(game.lastKnownChapter).toBe(2);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(game.lastKnownChapter).toBe(2);
  // The first asking failed and set a new timer; the second one succeeds, and the 3 is taken over.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(game.lastKnownChapter).toBe(3);
  // Once the notices are read, no further asking is scheduled.
  expect(vi.getTimerCount()).toBe(0);
  vi.useRealTimers();
});
