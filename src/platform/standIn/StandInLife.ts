/*
 * Covers the game with a home card while it is in the background or after it has ended. The card's
 * one button resumes the game in the first case and reloads the page in the second.
 */
import { PageLife } from '../browser/PageLife';
import type { PhoneScreen } from './PhoneScreen';

export class StandInLife extends PageLife {
  constructor(private readonly screen: PhoneScreen) {
    super();
  }

  /** As the home button does. */
  goToBackground(): void {
    const home = this.showHome('The game is in the background.', 'Back to the game', () => this.resume());
    // Hung on resumed and not on the button, so that the card also goes when something else brings
    // the game back. It is added before the pause, so no return can be missed.
    this.resumed.addOnce(() => home.remove());
    this.pause();
  }

  exit(): void {
    this.showHome('The game has ended.', 'Start it again', () => window.location.reload());
  }

  private showHome(text: string, answer: string, onAnswer: () => void): HTMLElement {
    const home = this.screen.showCard('Home', text, [answer], onAnswer);
    home.classList.add('home');
    return home;
  }
}
