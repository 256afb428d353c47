import type { PushNotificationText } from '../record';
import type { GameServer } from './GameServer';
import { replaceEmojiTokens } from './replaceEmojiTokens';
import { ServerFailure } from './ServerFailure';
import type { SyncGame } from './SyncGame';
import { startPatience } from './startPatience';

/** One thing that the operators steer without an update of the app. */
export interface ServerNoticeRecord {
  type: string;
  message?: string | null;
  /** The scene that a daily reminder speaks of. */
  location?: string;
}

const reminders = ['day1', 'day2', 'day3', 'daily'] as const;

/** The notices that the operators have put up on the game server. */
export class ServerNotificationManager {
  private notices: ServerNoticeRecord[] = [];
  /** The server has answered, if only that there are none. */
  isRead = false;

  constructor(
    private readonly game: SyncGame,
    private readonly server: GameServer,
  ) {}

  /** Fails when the server gives no list; the game then goes by what it has. */
  async getDatabaseNotifications(): Promise<ServerNoticeRecord[]> {
    const { data } = await this.server.ask<{ data: ServerNoticeRecord[] }>('GET', '/notification/read/all', {
      patience: startPatience.notices,
    });
    if (!Array.isArray(data)) throw new ServerFailure('broken');
    this.notices = data;
    this.isRead = true;
    if (data.length > 0) this.takeReminders();
    this.game.lastReleasedChapter = Number(this.getData('last_released_chapter')) || this.game.lastReleasedChapter;
    return data;
  }

  hasData(): boolean {
    return this.notices.length > 0;
  }

  /** The text of the first notice of a type. */
  getData(type: string): string | undefined {
    return this.notices.find((notice) => notice.type === type)?.message ?? undefined;
  }

  isStoreVersionHigher(): boolean {
    this.game.store_version = Number.parseInt(this.getData('store_version_code') ?? '', 10);
    return this.game.shell.device.appVersion.code < this.game.store_version;
  }

  private takeReminders(): void {
    const { global } = this.game.config;
    for (const type of reminders) {
      const texts = this.notices.filter((notice) => notice.type === type && notice.message) as PushNotificationText[];
      global[`push_notifications_${type}`] = texts.map((text) => ({ ...text, message: replaceEmojiTokens(text.message) }));
    }
  }
}
