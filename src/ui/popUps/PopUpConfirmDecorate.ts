import type { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { centred } from '../../engine/positions';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { drawDecoratePrompt, promptPriority } from './drawDecoratePrompt';
import { setMapDraggable } from './popUpMode';

/** Asks whether the player wants to go and decorate the valley. Used once. */
export class PopUpConfirmDecorate {
  readonly answerYes = new Signal<[PopUpConfirmDecorate]>();
  readonly answerNo = new Signal<[PopUpConfirmDecorate]>();

  show(text: string, game: Game, draggable = 1, mustYes = false): void {
    if (draggable === 1) setMapDraggable(game, false);
    const answer = (signal: Signal<[PopUpConfirmDecorate]>) => () => {
      signal.dispatch(this);
      if (draggable === 1) setMapDraggable(game, true);
      this.answerYes.dispose();
      this.answerNo.dispose();
      prompt.destroy();
    };
    const onDecorate = answer(this.answerYes);
    const prompt: Group = drawDecoratePrompt(game, { panel: 'pop_up_confirm_popup', text, wrap: 360, onDecorate });
    const place = { ...centred(game, 768, 94), priority: promptPriority, parent: prompt };
    const cancel = addButton(game, 'btn_cancel', { ...place, onPress: answer(this.answerNo) });
    pressable(cancel).enabled = !mustYes;
  }
}
