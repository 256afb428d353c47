import type { ScreenKey } from '../Game';
import type { SavedChapters } from '../record';
import type { AssetsPackage } from '../record/tables/StartFields';

/** What the start hangs on the game for the later screens. None of it is saved. */
export const runTimeFields = () => ({
  /** The asset set to load next, and with it the screen that follows. */
  assetsPackage: 'first_time' as AssetsPackage,
  /** The screen that could not begin and is gone around. */
  failedScreen: undefined as ScreenKey | undefined,
  /** The highest chapter that may be downloaded. */
  lastReleasedChapter: 43,
  /** The last chapter that is known to be out. */
  lastKnownChapter: 43,
  /** A lost connection during a start-up download may go on with what is installed. */
  allowOffline: true,
  /** Chapter progress of the server's copy, kept until it is applied. */
  apiChapters: [] as SavedChapters,
  api_chapters_loaded: false,
  first_hog_completed: false,
  device_synced: 0,
  /** A loading or download screen runs: nothing is saved or uploaded. */
  is_loading_state: false,
  /** The app is in the background. */
  app_paused: false,
  /** The leave question is open. */
  leave_game: false,
  showedNewChapterAvailable: false,
  finalChapterSeen: false,
  /** The complete chapter that she has gone back to, though others have stars left. */
  revisitedChapter: 0,
  max_combo_value: 1,
  /** Which copy of the record the start took. */
  load_from: 'local' as 'local' | 'server',
  /** For trying the game: all that a scene asks for is found by itself. */
  speedrun_is_enabled: false,
  /** A great moment has passed: the valley asks for a rating. */
  rateUsPopUp: false,
  new_building_available: false,
  new_pet_item_available: false,
});

export type RunTimeFields = ReturnType<typeof runTimeFields>;
