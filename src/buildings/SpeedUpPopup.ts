import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import type { Goods } from '../record/goods';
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

/** Offers to end a construction at once, for speed-ups or for rubies. It goes by itself when the construction ends. */
export class SpeedUpPopup extends PopUpLayer {
  constructor(game: Game, work: Work) {
    super(game);
    closeWith(game, work, this);
    const { diamonds, speedups } = game.config;
    const needed = Math.ceil(work.timeLeft / speedUpSeconds);
    const rubies = getBuildingSpeedUpCost(work.timeLeft);

    new Picture('transp', { width: game.game_width, height: game.game_height, parent: this });
    const panel = new Picture('speedUp_popup', { ...centred(game, 512, 288), anchor: 0.5, parent: this });
    const written = { fill: Color.ORVIA_BLACK, anchor: 0.5, parent: panel };
    new Label(work.name, { ...written, y: -141, size: 26 }).fitInto(320);
    new Label('Remaining time', { ...written, y: -92, size: 20 });
    new Label(fullClockText(work.timeLeft), { ...written, y: -62, size: 34 });
    new Label('Want to speed up the construction time?', { ...written, y: -20, size: 23 }).fitInto(410);
    new Label('You have:', { ...written, y: 20, size: 20 });
    for (const [picture, x, amount] of [
      ['btn_speedups_count', -72, speedups],
      ['btn_rubies_count', 72, diamonds],
    ] as const) {
      const plate = new Picture(picture, { x, y: 54, anchor: 0.5, parent: panel });
      new Label(amount, { x: 14, size: 22, fill: Color.ORVIA_BLACK, anchor: 0.5, parent: plate }).fitInto(60);
    }

    const offer = (price: Goods, words: string) => () => {
      this.destroy();
      askAbout(game, work, `Are you sure you want to speed up the construction for ${words}?`, () => this.pay(game, work, price));
    };
    const tellOfMail = () => {
      this.destroy();
      tell(game, 'Check Social mailbox for more\nSpeed Ups from your friends.');
    };
    const hasEnough = speedups >= needed;
    const bySpeedUps = offer({ speedups: needed }, `${needed} Speed Up${needed > 1 ? 's' : ''}`);
    const button = { y: 116, parent: panel };
    for (const [picture, x, amount, onPress] of [
      [hasEnough ? 'btn_use_speedups' : 'btn_no_speedups', -109, needed, hasEnough ? bySpeedUps : tellOfMail],
      ['btn_use_rubies', 109, rubies, offer({ diamonds: rubies }, `${rubies} rubies`)],
    ] as const) {
      const plate = addButton(game, picture, { ...button, x, onPress });
      new Label(amount, { x: 20, size: 34, anchor: 0.5, parent: plate }).fitInto(80);
    }
    addButton(game, 'btn_cancel2', { ...button, x: 222, y: -160, onPress: () => this.destroy() });
  }

  private pay(game: Game, work: Work, price: Goods): void {
    if (game.works.speedUp(work, price) || !game.works.isRunning(work)) return;
    tell(game, price.diamonds ? 'Sorry, not enough rubies.' : 'Sorry, not enough SpeedUps.');
  }
}
