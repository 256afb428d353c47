import type { Game } from '../Game';
import { canShowMoreGames } from '../moreGames';
import { rows } from '../record';
import { deliver, deliverLetter, letters, operators, unread, welcomeBackLetter } from '../record/mail';
import { addCustomMessage } from '../sync/addCustomMessage';
import { offerStep } from '../ui/walkthrough/steps';

const week = 7 * 24 * 3600;
/** Who began with a later version than this has nothing to hear of the one she began with. */
const lastSilentVersion = 14000;

/** A player who knows her valley finds a letter there when she was away for long. */
export function welcomeBack(game: Game, seconds: number): void {
  if (seconds > week && game.config.entered_map_once) {
    addCustomMessage(game, {}, { facebook_id: operators, id: welcomeBackLetter });
  }
}

/** Letters that are due when the player comes to her valley. */
export function bringLetters(game: Game): void {
  const { config, lastReleasedChapter, shell, updateNotification } = game;
  const { chapters, first_version_installed } = config.global;
  const { code } = shell.device.appVersion;
  if (code <= lastSilentVersion || code !== first_version_installed) deliver(config, code, Date.now());
  if (config.facebook_user_id && deliverLetter(config, letters.thanksForConnecting, Date.now())) pointAtMail(game);
  const latest = rows(chapters);
  const isOver = latest.length >= lastReleasedChapter && rows(latest.at(-1)!.levels).at(-1)?.clues[1]?.found;
  if (isOver && canShowMoreGames(game)) deliverLetter(config, letters.storyGoesOn, Date.now());
  updateNotification.dispatch(unread(config));
}

/** The thanks for signing in wait in her mailbox. */
export function pointAtMail(game: Game): void {
  const mailbox = game.screen?.getComponent('gui_top')?.button?.('gui_top_mapmobilna_btn_messages');
  const knowsHome = game.config.global.walkthrough_first_home_upgrade.pass;
  if (mailbox && knowsHome) offerStep(game, 'messagebox_facebook', mailbox, { angle: 'right', movesMap: true });
}
