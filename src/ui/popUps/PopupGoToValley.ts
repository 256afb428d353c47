import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { drawDecoratePrompt } from './drawDecoratePrompt';

/** Sends the player to the valley; there is no other way on. Used once. */
export class PopupGoToValley {
  readonly answerYes = new Signal();

  show(text: string, game: Game): void {
    const onDecorate = () => {
      this.answerYes.dispatch();
      this.answerYes.dispose();
      prompt.destroy();
    };
    const prompt = drawDecoratePrompt(game, { panel: 'pop_up_go_to_valley_popup', text, onDecorate });
  }
}
