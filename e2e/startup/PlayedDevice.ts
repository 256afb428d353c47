import type { BrowserContext, Page } from 'playwright-core';
import type { ScreenKey } from '../../src/Game';
import type { DeviceKind } from '../../src/platform/AppShell';
import { Hand } from '../Hand';

/** The browser of one player, which plays an Android phone unless told otherwise. Its storage outlives its pages. */
export class PlayedDevice {
  page!: Page;
  /** While false, neither the game server nor the social network answers. */
  areServersThere = true;

  constructor(
    private readonly context: BrowserContext,
    private readonly address: string,
    private readonly server: string,
    readonly kind: DeviceKind = 'android',
    /** "app" plays by the phone app's own code, "device" by its stand-in. */
    private readonly shell: 'device' | 'app' = 'device',
  ) {}

  /** Kills the page, whatever it is doing, and loads it anew. */
  async restart(): Promise<void> {
    await this.page?.close();
    this.page = await this.context.newPage();
    await this.page.addInitScript(
      ({ server, areServersThere }) => {
        const silence = () => new Promise<never>(() => {});
        const { fetch } = window;
        const isForServer = (address: unknown) => /^\/(device|user|backup|social|notification|report|error)\//.test(String(address));
        window.fetch = (address, request) => {
          if (!isForServer(address)) return fetch(address, request);
          return areServersThere ? fetch(server + address, request) : silence();
        };
        if (areServersThere) return;
        let game: typeof window.game;
        Object.defineProperty(window, 'game', {
          get: () => game,
          set(made: NonNullable<typeof game>) {
            game = made;
            game.shell.social!.loginStatus = silence;
          },
        });
      },
      { server: this.server, areServersThere: this.areServersThere },
    );
    await this.page.goto(`${this.address}?${this.shell}=${this.kind}`);
  }

  /** Starts the game and goes on without signing in, where the device could. */
  async begin(): Promise<void> {
    await this.restart();
    if (this.kind !== 'desktop' && this.shell === 'device') await this.press('popup_facebook_connect_bg_no_reward');
  }

  /** Waits for a screen of the game. */
  async reach(screen: ScreenKey): Promise<void> {
    await this.page.waitForFunction((key) => window.game?.screens?.key === key, screen);
  }

  /** Waits until a picture has come to rest, and presses it. */
  press(picture: string): Promise<void> {
    return new Hand(this.page).press(picture);
  }

  /** Plays to a scene, saves and uploads. Nobody waits for the area's pictures. */
  async play(chapter: number, scene: number): Promise<void> {
    await this.page.evaluate(
      async ([chapter, scene]) => {
        const game = window.game!;
        const { config, saveGameManager, syncApiManager } = game;
        const { levels } = config.global.chapters[chapter] as { levels: { progress: number; locked: boolean }[] };
        Object.assign(levels[scene]!, { progress: 0.6, locked: false });
        Object.assign(config, { progress_chapter: chapter, progress_scene: scene, progress_percent: 60 });
        Object.assign(game, { first_hog_completed: true, is_loading_state: false });
        saveGameManager.saveGame();
        await (game.device_synced ? syncApiManager.updateSyncronizedDevice() : syncApiManager.updateDevice());
      },
      [chapter, scene],
    );
  }

  /** The scenes with progress, such as "1.1 1.2 2.1". */
  progress(): Promise<string> {
    return this.page.evaluate(() => {
      const { chapters } = window.game!.config.global;
      const scenes = chapters.flatMap((chapter, at) =>
        (chapter ? chapter.levels : []).flatMap((level, index) => (level && level.progress > 0 ? [`${at}.${index}`] : [])),
      );
      return scenes.join(' ');
    });
  }
}
