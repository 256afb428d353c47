/*
 * Adds a cancel button to a ready-made prompt and turns either press into a signal, after which
 * both signals and the prompt are gone.
 */
import { pressable } from '../../engine/input/Pressable';
import { centred } from '../../engine/positions';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { drawDecoratePrompt } from './drawDecoratePrompt';
import type { PopUpLayer } from './PopUpLayer';

/** Asks whether the player wants to go and decorate the valley. Used once. */
export class PopUpConfirmDecorate {
  readonly answerYes = new Signal<[PopUpConfirmDecorate]>();
  readonly answerNo = new Signal<[PopUpConfirmDecorate]>();

  show(text: string, game: Game, mustYes = false): void {
    // Makes the handler for one signal. It refers to prompt before that is assigned, which works
    // because it runs only at a press. Listeners are told while the prompt still stands.
    const answer = (signal: Signal<[PopUpConfirmDecorate]>) => () => {
      signal.dispatch(this);
      this.answerYes.dispose();
      this.answerNo.dispose();
      prompt.destroy();
    };
    const onDecorate = answer(this.answerYes);
    const prompt: PopUpLayer = drawDecoratePrompt(game, { panel: 'pop_up_confirm_popup', text, onDecorate });
    const place = { ...centred(game, 768, 94), parent: prompt };
    const cancel = addButton(game, 'btn_cancel', { ...place, onPress: answer(this.answerNo) });
    // With mustYes the button stays visible but can't be pressed.
    pressable(cancel).enabled = !mustYes;
  }
}
