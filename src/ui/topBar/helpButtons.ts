import type { Container } from 'pixi.js';
import type { Game } from '../../Game';
import { settings } from '../../settings';
import { addButton } from '../addButton';
import { LoaderAnimation } from '../popUps/LoaderAnimation';
import { tell } from '../popUps/tell';

/** The pages of the help centre, by area. */
const pages = { valley: '3/valley', ranch: '7/ranch', funHouse: '8/fun-house' } as const;

type HelpPage = keyof typeof pages;

const tellUnreachable = (game: Game, what: string): void =>
  tell(game, `Sorry, we could not reach the ${what}. Check your internet connection.`);

/** On phones without a connection the player hears of it. */
export function canReach(game: Game, what: 'Help center' | 'Feedback form'): boolean {
  const isReached = game.shell.device.kind === 'desktop' || game.shell.network.online;
  if (!isReached) tellUnreachable(game, what);
  return isReached;
}

export function openHelp(game: Game, page: HelpPage): void {
  if (canReach(game, 'Help center')) void game.shell.openPage(`${settings.help_url}/help-center/categories/${pages[page]}`);
}

/** Takes the player to the page where she writes to the makers, as soon as the server has let her in. */
export async function openFeedback(game: Game): Promise<void> {
  const loader = new LoaderAnimation(game);
  loader.show('Please wait...');
  const isOpen = await game.support.openFeedbackForm();
  loader.destroy();
  if (!isOpen) tellUnreachable(game, 'Feedback form');
}

export interface HelpOptions {
  page: HelpPage;
  /** Heights of the two buttons. */
  help?: number;
  feedback?: number;
}

/** Help with an area, and the way to write to the makers, which beckons until it was used. */
export function addHelpButtons(game: Game, { page, help = 160, feedback = 225 }: HelpOptions, parent: Container): void {
  const { clock, config, resolution_coef_x: wide, saveGameManager } = game;
  const { global } = config;
  const look = { x: 990 * wide, parent };
  addButton(game, 'gui_top_btn_help', { ...look, y: help, onPress: () => openHelp(game, page) });
  const write = () => {
    if (!canReach(game, 'Feedback form')) return;
    beckoning?.stop();
    button.scale.set(1);
    global.feedBackClicked = true;
    saveGameManager.saveGame();
    void openFeedback(game);
  };
  const button = addButton(game, 'gui_top_btn_feedback', { ...look, y: feedback, onTap: write });
  const grown = { scale: { x: 1.1, y: 1.1 } };
  const forever = { delay: 5000, ease: 'Back.InOut', yoyo: true, repeat: Number.POSITIVE_INFINITY } as const;
  const beckoning = global.feedBackClicked ? undefined : clock.tween(button, grown, 300, forever);
}
