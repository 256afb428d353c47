import { succeeds } from '../engine/succeeds';
import type { GameServer } from './GameServer';
import type { SyncGame } from './SyncGame';

/** The player's words to the makers. */
export class Support {
  constructor(
    private readonly game: SyncGame,
    private readonly server: GameServer,
    private readonly feedbackPage: string,
  ) {}

  /** Opens the page where players write to the makers, with a fresh token for it. False when there is none to be had. */
  async openFeedbackForm(): Promise<boolean> {
    const { config, screens, shell } = this.game;
    if (!(await succeeds(this.server.renewToken()))) return false;
    const { selected_chapter, selected_level } = config.global;
    const places: Record<string, string> = { map_build: 'map', chapter1_level1: `chapter${selected_chapter}_level${selected_level}` };
    const screen = screens.key ?? '';
    const sender = new URLSearchParams({
      device_uid: config.device_id,
      facebook_id: config.facebook_user_id,
      current_state: `v${shell.device.appVersion.name}${places[screen] ?? screen}`,
      platform: config.device,
      token: config.token.replace('Orvia ', ''),
    });
    // Behind the "#", what opens her account stays on the device and out of the logs on the way.
    void shell.openPage(`${this.feedbackPage}#${sender}`);
    return true;
  }

  async sendReport(description: string): Promise<void> {
    const { device_id: device_uid, facebook_user_id: facebook_id } = this.game.config;
    await succeeds(this.server.ask('POST', '/report/create/', { body: { device_uid, facebook_id, description } }));
  }
}
