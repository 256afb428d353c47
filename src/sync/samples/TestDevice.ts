/*
 * Sets up a game without screens whose server parts talk to the server at a given address, for
 * tests of starting, saving and uploading. The constructor builds the game object, hangs the save
 * manager and the server parts on it and records what the signals say in `heard`. `start` then
 * runs the sign-in, `play` makes progress and uploads it, and `restart` builds a new device on the
 * same id and page.
 */
import { Signal } from '../../engine/Signal';
import { type DeviceKind, defaultRecord, type PageStorage, row, SaveGameManager, trialStart } from '../../record';
import { RecordClock } from '../../record/RecordClock';
import { MemoryPage } from '../../record/samples/MemoryPage';
import { shippedTables, startGame } from '../../record/samples/startGame';
import { firstScenePlayed } from '../../record/tables/startArea';
import type { Fetch } from '../GameServer';
import { SyncFields, type SyncGame } from '../SyncGame';
import { type ServerParts, serverParts } from '../serverParts';

interface DeviceSettings {
  id?: string;
  kind?: DeviceKind;
  /** What the device has kept from earlier starts. */
  page?: PageStorage;
  address: string;
  /** Stands between the game and the server. */
  fetch?: Fetch;
  socialId?: string;
}

const opens = trialStart(shippedTables);
let devices = 0;

/** A device that has just started the game and shows the splash screen. Everything but the screens is real. */
export class TestDevice {
  readonly game: SyncGame & ServerParts;
  /** The signals that the start and the pop-ups wait for, with what they said. */
  readonly heard: [signal: string, ...unknown[]][] = [];
  restarts = 0;

  constructor(readonly settings: DeviceSettings) {
    const { id = `test-device-${++devices}`, kind = 'android', page = new MemoryPage(), address, fetch, socialId } = settings;
    // Stores the id and page that were filled in as well, so that `restart` finds the same device
    // and its saves instead of a new number and an empty page.
    this.settings = { ...settings, id, page };
    const login = { status: 'connected', authResponse: { userID: socialId ?? '', accessToken: `proof of ${socialId}` } } as const;
    const config = Object.assign(defaultRecord(), {
      ...{ device: kind, device_id: id, facebook_user_id: socialId ?? '', token: '', user_id: 0 },
      ...{ progress_chapter: 1, progress_scene: 1, progress_percent: 0 },
    });
    // Without this `upload` of the `SyncApiManager` sends nothing.
    config.global.sync = true;
    const game = Object.assign(new SyncFields(), {
      config,
      shell: {
        device: { kind, id, description: 'Test device', appVersion: { name: '1.0.0', code: 15000 } },
        social: { loginStatus: async () => login, logout: async () => {} },
        openPage: async (address: string) => void this.heard.push(['openPage', address]),
      },
      screens: { key: 'splash' },
      ...{ first_hog_completed: false, is_loading_state: false, device_synced: 0, load_from: 'local', apiChapters: [] },
      ...{ assetsPackage: 'first_time', lastReleasedChapter: 43, downloadedChapters: [], downloadedCharacters: [] },
      recordClock: new RecordClock(),
      refreshSocialVisits: new Signal(),
      updateNotification: new Signal<[unread: number]>(),
    });
    // The cast runs ahead of the facts: the save manager and the server parts are put on this same
    // object only below, because both need the game to be made.
    this.game = game as unknown as SyncGame & ServerParts;
    Object.assign(game, { saveGameManager: new SaveGameManager(game as never, { page, host: 'test' }) });
    const parts = serverParts(this.game, {
      ...{ api_url: address, feedback_url: '/feedback', fetch },
      createConfigs: () => {
        startGame(this.game.config);
        // Once true it stays true, even if the record that is started later hasn't got past the
        // first scene.
        this.game.first_hog_completed ||= firstScenePlayed(this.game.config);
      },
      opens,
      // Only counts. A test that wants the game to start again calls `restart` of this class
      // itself.
      restart: () => void this.restarts++,
    });
    Object.assign(game, parts);
    const { signIn, socialTools, syncApiManager } = parts;
    const { loadGame, showConnectWithFacebook, showGameSync } = signIn;
    const { playedElsewhere } = syncApiManager;
    const { showFriendMap } = socialTools;
    const signals = { loadGame, showConnectWithFacebook, showGameSync, playedElsewhere, showFriendMap };
    for (const [name, signal] of Object.entries(signals)) {
      (signal as Signal<unknown[]>).add((...said) => this.heard.push([name, ...said]));
    }
  }

  /** Starts the game. Resolves with the names of the signals that ended the start. */
  async start(): Promise<string[]> {
    await this.game.signIn.checkIfDeviceExist();
    // Empties `heard` as it reads it, so that a later look finds only what came after the start.
    // What the signals said along with their names is dropped here.
    return this.heard.splice(0).map(([name]) => name);
  }

  /** Starts the game once more on the same device. */
  async restart(changes: Partial<DeviceSettings> = {}): Promise<TestDevice> {
    // The new device has a game object and record of its own; only the settings, with the page
    // among them, pass from the old one.
    const device = new TestDevice({ ...this.settings, ...changes });
    await device.start();
    return device;
  }

  /** Plays to a scene, saves and uploads. */
  async play(chapter: number, scene: number): Promise<void> {
    const { game } = this;
    const { config } = game;
    row(row(config.global.chapters, 1).levels, 1).progress = 0.6;
    // `updateSyncronizedDevice` returns without sending while this is false.
    game.first_hog_completed = true;
    // The coins tell which save a device holds: `play(3, 2)` gives 302, and `progress` then reads
    // "3.2 with 302 coins".
    Object.assign(config, { progress_chapter: chapter, progress_scene: scene, progress_percent: 60, coins: chapter * 100 + scene });
    game.saveGameManager.saveGame();
    // Chooses the way as `upload` does, but calls it directly, since `upload` gives back no
    // promise to wait for.
    await (game.device_synced ? game.syncApiManager.updateSyncronizedDevice() : game.syncApiManager.updateDevice());
  }

  get progress(): string {
    const { progress_chapter, progress_scene, coins } = this.game.config;
    return `${progress_chapter}.${progress_scene} with ${coins} coins`;
  }
}
