/*
 * Builds the fields that surround the record at a start, none of them taken from a save. Only the
 * device kind changes the result. Lists and gifts are made anew at each call, while
 * `map_collision` is the one shared table.
 */
import type { DeviceKind, DownloadedChapterRecord, FriendGift } from '../types';
import { mapCollision } from './mapCollision';
import type { StartFields } from './StartFields';

const speedUpMinutes = 20;

/**
 * The ids 0 to 2 are the same as those of `friendsGifts` in `recordDefaults`.
 */
export const friendsGifts = (): FriendGift[] => [
  {
    id: 0,
    title: '3 Free plays',
    gift: { name: 'freePlays', value: 3 },
    reward: { name: 'diamonds', value: 2, add_text: '' },
  },
  {
    id: 1,
    title: `${speedUpMinutes} min Speed up`,
    gift: { name: 'speedUp', value: speedUpMinutes },
    reward: { name: 'coins', value: 100, add_text: '' },
  },
  {
    id: 2,
    title: '30 Coins',
    gift: { name: 'coins', value: 30 },
    reward: { name: 'freePlays', value: 2, add_text: ' Free plays' },
  },
];

const whole = (): DownloadedChapterRecord => ({ z1: true, z2: true, type: '_full' });

/** What every start begins with. */
export function gameFields(device: DeviceKind | '') {
  // Every other kind, the empty string included, gets the phone app's folder and chapters.
  const onDesktop = device === 'desktop';
  return {
    path_to_folder: onDesktop ? 'assets' : 'orviaskeepsake',
    // The phone app ships with chapters 1 and 2, the page with none.
    downloadedChapters: onDesktop ? [''] : ['', whole(), whole()],
    downloadedCharacters: [],
    downloadPackage: [],
    configsQueue: [],
    beforeDownload: '',

    dailyNotifications: false,
    reduced_music_volume: 0.05,

    map_collision: mapCollision,

    friendsGifts: friendsGifts(),
  } satisfies Partial<StartFields>;
}
