/*
 * Shows how long a construction still takes and what ending it now costs in speed-ups and in
 * rubies. Time and prices are worked out from the work's remaining time on each pass of the record
 * clock. Choosing a way to pay closes the popup and asks for consent, and only then is the payment
 * tried; with too few speed-ups the player is told of the mailbox instead.
 */
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import { getBuildingSpeedUpCost } from '../record/specialBuildings';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { tell } from '../ui/popUps/tell';
import { fullClockText } from '../ui/timeTexts';
import { askAbout, closeWith } from './askAbout';
import type { Work } from './Works';

/** What one speed-up takes off a construction. */
const speedUpSeconds = 1200;

/**
 * These names are at once the keys of the prices and of the payment handed to the works.
 */
type Kind = 'speedups' | 'diamonds';

/** As much as is left now: it gets cheaper while the player thinks. */
const priceOf = ({ timeLeft }: Work): Record<Kind, number> => ({
  speedups: Math.ceil(timeLeft / speedUpSeconds),
  diamonds: getBuildingSpeedUpCost(timeLeft),
});

/**
 * The price is taken afresh at consent, so the charge can be lower than the question said: asked
 * at 1,201 seconds it names 2 Speed Ups, but at 1,200 it takes 1.
 */
function pay(game: Game, work: Work, kind: Kind): void {
  // A failed speed-up is put down to a lack of means only while the work still runs; if it has
  // ended meanwhile, nothing is said.
  if (game.works.speedUp(work, { [kind]: priceOf(work)[kind] }) || !game.works.isRunning(work)) return;
  tell(game, kind === 'diamonds' ? 'Sorry, not enough rubies.' : 'Sorry, not enough SpeedUps.');
}

/** Offers to end a construction at once, for speed-ups or for rubies. It goes by itself when the construction ends. */
export class SpeedUpPopup extends PopUpLayer {
  constructor(game: Game, work: Work) {
    super(game);
    closeWith(game, work, this);
    const { diamonds, speedups } = game.config;

    new Picture('transp', { width: game.game_width, height: game.game_height, parent: this });
    const panel = new Picture('speedUp_popup', { ...centred(game, 512, 288), anchor: 0.5, parent: this });
    const written = { fill: Color.ORVIA_BLACK, anchor: 0.5, parent: panel };
    new Label(work.name, { ...written, y: -141, size: 26 }).fitInto(320);
    new Label('Remaining time', { ...written, y: -92, size: 20 });
    const time = new Label('', { ...written, y: -62, size: 34 });
    new Label('Want to speed up the construction time?', { ...written, y: -20, size: 23 }).fitInto(410);
    new Label('You have:', { ...written, y: 20, size: 20 });
    for (const [picture, x, amount] of [
      ['btn_speedups_count', -72, speedups],
      ['btn_rubies_count', 72, diamonds],
    ] as const) {
      const plate = new Picture(picture, { x, y: 54, anchor: 0.5, parent: panel });
      new Label(amount, { x: 14, size: 22, fill: Color.ORVIA_BLACK, anchor: 0.5, parent: plate }).fitInto(60);
    }

    // The answer can change while the popup is open: 3 speed-ups are too few at 3,601 seconds
    // left, but enough from 3,600 down.
    const canUseSpeedUps = () => speedups >= priceOf(work).speedups;
    const offer = (kind: Kind) => {
      this.destroy();
      const amount = priceOf(work)[kind];
      const words = kind === 'diamonds' ? `${amount} rubies` : `${amount} Speed Up${amount > 1 ? 's' : ''}`;
      askAbout(game, work, `Are you sure you want to speed up the construction for ${words}?`, () => pay(game, work, kind));
    };
    const tellOfMail = () => {
      this.destroy();
      tell(game, 'Check Social mailbox for more\nSpeed Ups from your friends.');
    };
    const button = { y: 116, parent: panel };
    const bySpeedUps = addButton(game, 'btn_use_speedups', {
      ...button,
      x: -109,
      // Decided at the press, because the price may have come within reach since the button was
      // made.
      onPress: () => (canUseSpeedUps() ? offer('speedups') : tellOfMail()),
    });
    const byRubies = addButton(game, 'btn_use_rubies', { ...button, x: 109, onPress: () => offer('diamonds') });
    const amount = { x: 20, size: 34, anchor: 0.5 };
    const needed = new Label('', { ...amount, parent: bySpeedUps });
    const rubies = new Label('', { ...amount, parent: byRubies });
    addButton(game, 'btn_cancel2', { ...button, x: 222, y: -160, onPress: () => this.destroy() });

    // The construction goes on meanwhile, also through a night.
    const update = () => {
      const price = priceOf(work);
      time.text = fullClockText(work.timeLeft);
      needed.text = price.speedups;
      needed.fitInto(80);
      rubies.text = price.diamonds;
      rubies.fitInto(80);
      // This changes only the picture; the press makes the same test for itself.
      bySpeedUps.show(canUseSpeedUps() ? 'btn_use_speedups' : 'btn_no_speedups');
    };
    // Fills the empty labels at once, before the clock's next pass.
    update();
    game.recordClock.passed.addUntilGone(update, this);
  }
}
