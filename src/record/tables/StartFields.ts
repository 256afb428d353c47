import type { BeforeDownload, ConfigsQueueItem, DownloadedChapters, DownloadQueueItem, FriendGift } from '../types';

/** Ground that nothing can be built on: x, y, x, y ... in map units. */
export type Polygon = number[];

export type CollisionZone =
  'map_bounds' | 'map_bounds_botleft' | 'map_bounds_botright' | 'ranch' | 'map_expansion_bounds_top' | 'map_expansion_bounds_bottom';

/** What the tables hang on the game at every start. None of it is saved. */
export interface StartFields {
  /** The first scene was played: from here on the game is saved. */
  first_hog_completed: boolean;
  /** The set of assets to load next, and so the first screen. */
  assetsPackage: string;
  path_to_folder: string;
  downloadedChapters: DownloadedChapters;
  /** The numbers of the story characters on the device. */
  downloadedCharacters: number[];
  downloadPackage: DownloadQueueItem[];
  configsQueue: ConfigsQueueItem[];
  /** Where to go on after a chain of downloads. */
  beforeDownload: BeforeDownload;

  dailyNotifications: boolean;
  reduced_music_volume: number;

  map_collision: Record<CollisionZone, Polygon>;

  friendsGifts: FriendGift[];
}
