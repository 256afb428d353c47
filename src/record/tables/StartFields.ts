import type { BeforeDownload, ConfigsQueueItem, DownloadedChapters, DownloadQueueItem, FriendGift } from '../types';

/** Ground that nothing can be built on: x, y, x, y ... in map units. */
export type Polygon = number[];

export type CollisionZone =
  'map_bounds' | 'map_bounds_botleft' | 'map_bounds_botright' | 'ranch' | 'map_expansion_bounds_top' | 'map_expansion_bounds_bottom';

/** What the loading screen is asked for: a set of assets, and with it the screen that follows. */
export type AssetsPackage =
  | 'map'
  | 'first_time'
  | 'scene'
  | 'scene_select'
  | 'scene_select_chapter'
  | 'ranch_enter'
  | 'fun_house'
  | 'fun_house_enter'
  | 'memoryRoom'
  | 'movieReel';

/** What the tables hang on the game at every start. None of it is saved. */
export interface StartFields {
  /** The first scene was played: from here on the game is saved. */
  first_hog_completed: boolean;
  assetsPackage: AssetsPackage;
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
