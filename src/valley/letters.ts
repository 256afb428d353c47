import type { Game } from '../Game';
import { deliver } from '../record/mail';
import { addCustomMessage } from '../sync/addCustomMessage';

const week = 7 * 24 * 3600;
/** By this number the mailbox knows the letter that welcomes a player back. */
const welcome = { facebook_id: '11111111', id: 99999999 };
/** Who began with a later version than this has nothing to hear of the one she began with. */
const lastSilentVersion = 14000;

/** A player who knows her valley finds a letter there when she was away for long. */
export function welcomeBack(game: Game, seconds: number): void {
  if (seconds > week && game.config.entered_map_once) addCustomMessage(game, {}, welcome);
}

/** Tells of what this version of the game has brought. */
export function tellOfVersion({ config, shell }: Game): void {
  const { code } = shell.device.appVersion;
  if (code <= lastSilentVersion || code !== config.global.first_version_installed) deliver(config, code, Date.now());
}
