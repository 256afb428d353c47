import { Engine } from './engine/Engine';
import { LooseFiles } from './engine/files/LooseFiles';
import { design } from './engine/positions';
import { GameSignals } from './GameSignals';
import type { GameState } from './GameState';
import { checkForHolidaySufix } from './holiday';
import { Packages } from './loading/Packages';
import type { AppShell } from './platform/AppShell';
import type { PlayerRecord, SavingFields } from './record';
import { RecordClock } from './record/RecordClock';
import type { Conversations } from './record/tables/conversations';
import type { StartFields } from './record/tables/StartFields';
import { unlockChapter } from './record/unlockChapter';
import type { Shows } from './Shows';
import { canvasSize } from './screenSize';

export type ScreenKey =
  | 'boot'
  | 'loading'
  | 'splash'
  | 'playedElsewhere'
  | 'assetsLoading'
  | 'packageLoading'
  | 'updateDownloader'
  | 'updateLoading'
  | 'detour'
  | 'memoryRoom'
  | 'movieReel'
  | 'friendMap'
  | 'cutscene_intro_video'
  | 'map_build'
  | 'ranch'
  | 'funhouse'
  | 'level_select'
  | 'chapter1_level1';

/** The one running game: the engine, the player's record and the device. */
class GameCore extends Engine<ScreenKey, GameState> {
  /** The player's record; a load replaces it whole. */
  config: PlayerRecord;
  readonly recordClock = new RecordClock();
  /** Run-time tables that are never saved: the conversations of the installed chapters. */
  readonly global: Conversations = {};
  /** In which the desktop build keeps its files. */
  readonly packages?: Packages;
  readonly holidaySufix = checkForHolidaySufix() ?? '';

  constructor(
    readonly shell: AppShell,
    record: PlayerRecord,
  ) {
    super();
    this.config = record;
    if (shell.device.kind === 'desktop') this.packages = new Packages('.');
    this.sounds.wantsEffects = () => !this.config.global.is_muted;
  }

  /** By this a place of the 1024 x 576 design moves with the screen's width. */
  get resolution_coef_x(): number {
    return this.game_width / design.width;
  }

  async begin(parent: HTMLElement): Promise<void> {
    const isDesktop = this.shell.device.kind === 'desktop';
    const files = this.packages ?? new LooseFiles((path) => this.shell.files.fileUrl(path));
    await this.open({ size: () => canvasSize(parent), parent, files, runsHidden: isDesktop });
    if (!isDesktop) {
      this.shell.app.paused.add(this.pause, this);
      this.shell.app.resumed.add(this.resume, this);
    }
    // The page hears nothing of fingers that are lifted while something covers it.
    this.shell.app.resumed.add(() => this.input.releasePointers());
  }

  /** Opens a chapter with all its scenes, for support and for trying things out. */
  unlockChapter(number: number): void {
    unlockChapter(this.config, number);
  }
}

/** What lies on the game object besides: fields of the record's start, and what the rooms add from their own files. */
export interface RoomFields extends GameSignals, StartFields, SavingFields {
  show: Shows;
}

export type Game = GameCore & RoomFields;

/** The rooms fill in the rest. */
export const createGame = (shell: AppShell, record: PlayerRecord): Game =>
  Object.assign(new GameCore(shell, record), new GameSignals()) as Game;
