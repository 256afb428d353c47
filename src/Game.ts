import type { ShopProducts } from './economy/ShopProducts';
import type { SpecialPackageManager } from './economy/SpecialPackageManager';
import { Engine } from './engine/Engine';
import { LooseFiles } from './engine/files/LooseFiles';
import { GameSignals } from './GameSignals';
import type { GameState } from './GameState';
import { checkForHolidaySufix } from './holiday';
import { Packages } from './loading/Packages';
import type { AppShell } from './platform/AppShell';
import type { ChallengesConfig, PlayerRecord, SaveGameManager, SavingFields } from './record';
import type { MigrationFields } from './record/migrations/MigrationFields';
import type { Conversations } from './record/tables/conversations';
import type { StartFields } from './record/tables/StartFields';
import { unlockChapter } from './record/unlockChapter';
import { Shows } from './Shows';
import { SceneFields } from './scene/SceneFields';
import type { LayoutTable } from './scene/SceneLayout';
import type { ScoreManager } from './scene/ScoreManager';
import { gameHeight, logicalWidth } from './screenSize';
import type { LoopSoundManager } from './startup/LoopSoundManager';
import type { NotificationManager } from './startup/NotificationManager';
import { type RunTimeFields, runTimeFields } from './startup/runTimeFields';
import type { ServerNotificationManager } from './sync/ServerNotificationManager';
import type { SyncApiManager } from './sync/SyncApiManager';
import { SyncFields } from './sync/SyncGame';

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
  /** Run-time tables that are never saved: the conversations of the installed chapters. */
  readonly global: Conversations = {};
  /** In which the desktop build keeps its files. */
  packages?: Packages;
  resolution_coef_x = 1;
  resolution_coef_y = 1;
  readonly holidaySufix = checkForHolidaySufix() ?? '';

  constructor(
    readonly shell: AppShell,
    record: PlayerRecord,
  ) {
    super();
    this.config = record;
    this.sounds.wantsEffects = () => !this.config.global.is_muted;
  }

  /** The places of the top bars' controls. */
  get gui_top_json(): LayoutTable {
    return this.cache.table('gui_top_mapmobilna_json');
  }

  get shopProducts(): ShopProducts {
    return this.cache.table('shop_products');
  }

  /** What the challenges of a day are drawn from. */
  get challenges_config(): ChallengesConfig {
    return this.cache.table('challenges_config');
  }

  async begin(parent: HTMLElement): Promise<void> {
    const width = logicalWidth(window.innerWidth, window.innerHeight);
    const isDesktop = this.shell.device.kind === 'desktop';
    if (isDesktop) this.packages = new Packages('.');
    const files = this.packages ?? new LooseFiles((path) => this.shell.files.fileUrl(path));
    await this.open({ width, height: gameHeight, parent, files, runsHidden: isDesktop });
    this.setResolutionValues(width, gameHeight);
    if (!isDesktop) {
      this.shell.app.paused.add(this.pause, this);
      this.shell.app.resumed.add(this.resume, this);
    }
    this.shell.app.resumed.add(() => this.checkResolutionResize());
  }

  /** The canvas only grows: what is already drawn stays where it is. */
  checkResolutionResize(): void {
    const width = logicalWidth(window.innerWidth, window.innerHeight);
    if (width <= this.game_width) return;
    this.resize(width, gameHeight);
    this.setResolutionValues(width, gameHeight);
  }

  /** Opens a chapter with all its scenes, for support and for trying things out. */
  unlockChapter(number: number): void {
    unlockChapter(this.config, number);
  }

  private setResolutionValues(width: number, height: number): void {
    this.resolution_coef_x = width / 1024;
    this.resolution_coef_y = height / 576;
  }
}

/** What the rooms hang on the game object. */
interface RoomFields
  extends GameSignals,
    SceneFields,
    SyncFields,
    RunTimeFields,
    Omit<StartFields, keyof RunTimeFields>,
    MigrationFields,
    Omit<SavingFields, keyof StartFields | keyof RunTimeFields | 'config'> {
  saveGameManager: SaveGameManager;
  loopSoundManager: LoopSoundManager;
  notificationManager: NotificationManager;
  syncApiManager: SyncApiManager;
  serverNotificationManager: ServerNotificationManager;
  specialPackageManager: SpecialPackageManager;
  /** Tells the makers that something went wrong. */
  logError(text: string): void;
  scoreManager: ScoreManager;
  show: Shows;
}

export type Game = GameCore & RoomFields;

/** The rooms fill in the rest during the start. */
export function createGame(shell: AppShell, record: PlayerRecord): Game {
  const game = Object.assign(new GameCore(shell, record), new GameSignals(), new SceneFields(), new SyncFields(), runTimeFields()) as Game;
  game.show = new Shows(game);
  return game;
}
