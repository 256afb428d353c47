/*
 * Counts down to a horse's return and sells that return for rubies or speed-ups. Both prices
 * follow from the time left, so they fall while the pop-up is open. A press on a button checks the
 * purse and asks for consent, and only a yes reaches the herd, which calls the horse back. The
 * herd's `returned` signal then closes the pop-up, just as it does when the horse comes by itself.
 */
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { HorseRecord } from '../../record';
import type { Goods } from '../../record/goods';
import { horseName } from '../../record/horses';
import { addButton } from '../../ui/addButton';
import { Countdown } from '../../ui/Countdown';
import { Color } from '../../ui/enums';
import { ask } from '../../ui/popUps/ask';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { springOpen } from '../../ui/popUps/springOpen';
import { tell } from '../../ui/popUps/tell';
import { fullClockText } from '../../ui/timeTexts';
import { eventTimeLeft, runningEvent } from '../horses/events';

/** What a ruby and a speed-up take off an event, in seconds. */
const worth = { diamonds: 500, speedups: 1200 } as const;
/**
 * The keys double as the names of the goods in the record and in the purse, so a new means must
 * exist there under the same name.
 */
type Means = keyof typeof worth;
const words: Record<Means, string> = { diamonds: 'rubies', speedups: 'speedups' };

/** Tells when the horse will be back, and offers to have it back at once. It goes when the horse comes. */
export class AwayPopUp extends PopUpLayer {
  /**
   * Kept so that it can be closed from here if the horse comes while the player is still deciding.
   */
  private question?: PopUpLayer;

  constructor(
    game: Game,
    private readonly horse: HorseRecord,
  ) {
    super(game);
    const { config, game_width, game_height, herd, sounds } = game;
    const { global } = config;
    const event = runningEvent(global, horse);
    sounds.play('show_popup_audio');
    new Picture('simple_popup_glow', { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent: this });
    // Picture, texts and buttons hang in this group so that they spring open together, while the
    // glow behind them stays out of it.
    const sheet = new Group({ parent: this });
    const panel = new Picture('simple_popup_btn_big_ranch', { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent: sheet });
    const written = { fill: Color.ORVIA_BLACK, anchor: 0.5, parent: panel };
    new Label(event.title, { ...written, y: -208, size: 28 }).fitInto(400);
    new Picture(event.picture, { y: -114, anchor: 0.5, width: 220, height: 121, parent: panel });
    new Label(`${horseName(global, Number(horse.horse_type))} will arrive soon.`, { ...written, y: -28, size: 28 }).fitInto(460);
    new Label('Remaining time', { ...written, y: 8, size: 20 });
    new Countdown(game, { ...written, y: 40, size: 32, left: () => eventTimeLeft(global), text: fullClockText });
    this.addMeans(panel, 'speedups', -112);
    this.addMeans(panel, 'diamonds', 112);
    addButton(game, 'btn_cancel2', { x: 246, y: -232, parent: panel, onPress: () => this.destroy() });
    springOpen(game, sheet);
    herd.returned.addUntilGone(this.leave, this);
  }

  private leave(): void {
    this.question?.destroy();
    this.destroy();
  }

  /**
   * Rounded up, so a started portion costs a whole piece: with 1300 seconds left that is 3 rubies
   * (2.6) or 2 speed-ups (1.08).
   */
  private price(means: Means): number {
    return Math.ceil(eventTimeLeft(this.game.config.global) / worth[means]);
  }

  /** What the player has of it, and the button with what it takes. */
  private addMeans(panel: Picture, means: Means, x: number): void {
    const { game } = this;
    const isRubies = means === 'diamonds';
    const plate = new Picture(isRubies ? 'icon_rubies_count_ranch' : 'icon_speedups_count_ranch', { x, y: 92, anchor: 0.5, parent: panel });
    const written = { fill: Color.ORVIA_BLACK, anchor: 0.5 };
    new Label(game.config[means], { ...written, x: 16, size: 22, parent: plate }).fitInto(60);
    // This picture is chosen once, at opening; `offer` asks the purse again at each press.
    const speedUps = game.config.speedups >= this.price('speedups') ? 'btn_use_speedups_ranch' : 'btn_no_speedups_left_ranch';
    const picture = isRubies ? 'btn_use_rubies_ranch' : speedUps;
    const button = addButton(game, picture, { x, y: 162, parent: panel, onPress: () => this.offer(means) });
    new Countdown(game, { x: 22, size: 32, anchor: 0.5, parent: button, left: () => this.price(means), text: String });
  }

  private offer(means: Means): void {
    const { game, horse } = this;
    // A function, not a value: it is worked out again when the player agrees, so time that passed
    // over the question lowers what is handed to `callBack`, though the text keeps the earlier
    // number.
    const price = (): Goods => ({ [means]: this.price(means) });
    if (!game.purse.has(price())) {
      if (means === 'diamonds') game.show.rubyShop();
      else tell(game, 'Check Social mailbox for more\nSpeed Ups from your friends.');
      return;
    }
    const question = `Are you sure you want to speed up \nfor ${this.price(means)} ${words[means]}?`;
    this.question = ask(game, question, () => game.herd.callBack(horse, price()));
  }
}
