/*
 * Puts a small head with a countdown on the screen for a horse that is away. Head and button both
 * open the same pop-up, where the player can have the horse back sooner. Nobody has to remove it:
 * it listens to the herd and goes when its horse returns.
 */
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { HorseRecord } from '../../record';
import { addButton, makeButton } from '../../ui/addButton';
import { Countdown } from '../../ui/Countdown';
import { Color } from '../../ui/enums';
import { shortClockText } from '../../ui/timeTexts';
import { eventTimeLeft } from '../horses/events';
import { AwayPopUp } from '../popUps/AwayPopUp';

/** Reminds of the horse that is away, and of when it will be back. */
export class AwayHead extends Group {
  constructor(game: Game, horse: HorseRecord) {
    super({ x: 61 * game.resolution_coef_x, y: 188, parent: game.hud });
    const open = () => void new AwayPopUp(game, horse);
    makeButton(game, new Picture(`horse_event_head_${horse.horse_type}`, { anchor: 0.5, parent: this }), { onPress: open });
    const plate = new Picture('gui_top_mapmobilna_nickname', { y: 58, anchor: 0.5, parent: this });
    new Countdown(game, {
      size: 20,
      fill: Color.ORVIA_CREAM,
      anchor: 0.5,
      parent: plate,
      left: () => eventTimeLeft(game.config.global),
      text: shortClockText,
    }).fitInto(100);
    addButton(game, 'btn_open_ranch', { y: 96, scale: 0.6, parent: this, onPress: open });
    // Compares the record objects themselves, so `horse` must be the very record that the herd
    // announces, not a copy with the same values.
    game.herd.returned.addUntilGone((back) => back === horse && this.destroy(), this);
  }
}
