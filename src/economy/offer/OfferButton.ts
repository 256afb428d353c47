/*
 * Builds a round button with ribbon, clock and countdown, and keeps its colour and visibility in
 * step with the running offer. `refresh` runs once at the start and then whenever the record clock
 * passes on, until the button is gone.
 */
import { Group, type Placement } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { makeButton } from '../../ui/addButton';
import { Countdown } from '../../ui/Countdown';
import { timeParser } from '../../ui/timeTexts';

const lastHour = 3600;

/** The door to the offer that runs, with the time that is left. It goes with the offer. */
export class OfferButton extends Group {
  constructor(game: Game, { onPress, ...placement }: Placement & { onPress: () => void }) {
    super(placement);
    const { specialPackageManager } = game;
    const look = { anchor: 0.5, scale: 0.55, parent: this };
    const circle = new Picture('specialOffer_combo_circle', look);
    const y = circle.height / 2 - 10;
    const ribbon = new Picture('specialOffer_lenta', { ...look, y });
    // Stretched before the clock is placed, since the clock sits at the ribbon's left end.
    ribbon.width += 10;
    ribbon.height += 17;
    new Picture('specialOffer_clock', { ...look, x: -ribbon.width / 2, y });
    // Without an offer this gives -1, which `refresh` takes as a reason to hide; at 0 the button
    // is still there.
    const left = () => specialPackageManager.getSpecialPackage()?.offer_time ?? -1;
    const text = (seconds: number) => timeParser(seconds, 'letter_short');
    const countdown = new Countdown(game, { left, text, x: 7, y, size: 23, anchor: 0.5, parent: this });
    const refresh = () => {
      // 3600 seconds are still black, 3599 are red.
      countdown.style.fill = left() < lastHour ? '#ff0000' : '#000000';
      this.visible = left() >= 0 && specialPackageManager.isActive();
    };
    refresh();
    game.recordClock.passed.addUntilGone(refresh, this);
    makeButton(game, this, { onPress });
  }
}
