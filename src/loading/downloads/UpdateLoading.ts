import { GameState } from '../../GameState';
import type { AlbumGrantEntry, BeforeDownload, ConfigsQueueItem } from '../../record';
import { overviewSource } from '../areaAssets';
import { LoadingFrame } from '../LoadingFrame';
import { assetSets } from '../sets';
import { goOn } from './afterDownload';
import { takeUpChapter } from './downloadedChapters';
import { installedChapter } from './downloadQueue';
import { grantMissedItems } from './grantMissedItems';

/** Chapters up to this one have their tables in the game itself. */
const builtIn = 2;

/** Who asked for these has chosen a chapter already; others see the new one. */
const keepsSelection: readonly BeforeDownload[] = ['playScene', 'memoryRoom', 'movieReel'];

/** Makes the tables of chapters that have arrived part of the record and of the running game. */
export class UpdateLoading extends GameState {
  private frame!: LoadingFrame;

  override preload(): void {
    const { game } = this;
    game.is_loading_state = true;
    game.leave_game = false;
    this.frame = new LoadingFrame(game);
    game.configsQueue.sort((one, other) => one.chapter - other.chapter);
    for (const { chapter, type } of game.configsQueue) {
      installedChapter(game, chapter).type = type === 'chapter_full' ? '_full' : '_z2';
      if (chapter <= builtIn) continue;
      const tables = assetSets.chapterTables(overviewSource(game, chapter), chapter);
      for (const { key } of tables) game.cache.tables.delete(key); // an older download may have left them
      game.load.add(tables);
    }
  }

  override loadUpdate(): void {
    const { progress } = this.game.load;
    this.frame.say(`Loading Assets ${Math.floor(progress * 100)}%`);
    this.frame.progress(progress);
  }

  override create(): void {
    const { game } = this;
    game.configsQueue = game.configsQueue.filter((item) => !this.isDone(item));
    grantMissedItems(game.cache.table<AlbumGrantEntry[]>('collections'), game.config);
    this.frame.run(1, 200, () => {
      game.saveGameManager.savePreviousRun();
      game.saveGameManager.setGameConfig();
      goOn(game);
    });
  }

  override shutdown(): void {
    this.game.is_loading_state = false;
  }

  /** Merges a chapter; false when it has to wait for one before it. Damaged tables are left out, and the next start fetches them anew. */
  private isDone({ chapter, type }: ConfigsQueueItem): boolean {
    const { game } = this;
    const installed = installedChapter(game, chapter);
    try {
      if (chapter > builtIn && !this.merge(chapter)) return false;
      installed.z1 ||= type === 'chapter_full';
      installed.z2 = true;
    } catch (error) {
      installed.type = '';
      game.logError(`Error while receiving ${chapter}`);
      console.warn(`Chapter ${chapter} could not be taken up`, error);
    }
    return true;
  }

  private merge(chapter: number): boolean {
    const { game } = this;
    const { beforeDownload, config } = game;
    const isNew = chapter === config.global.chapters.length;
    if (!takeUpChapter(game, chapter)) return false;
    if (isNew && !keepsSelection.includes(beforeDownload)) config.global.selected_chapter = chapter;
    game.api_chapters_loaded = false;
    return true;
  }
}
