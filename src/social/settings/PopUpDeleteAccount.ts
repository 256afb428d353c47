/*
 * Leads through three stages before the data goes: a delete button that sleeps for five seconds, a
 * question, and a second countdown that a press can abort. Saying no or aborting ends in onCancel.
 * The deletion itself is the callback given to the constructor. It is called when the second
 * countdown reaches zero, and its answer decides the last message and whether a press still does
 * something.
 */
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { Color } from '../../ui/enums';
import { GenericButton } from '../../ui/generic/GenericButton';
import { PopUpGeneric } from '../../ui/generic/PopUpGeneric';
import { playForever } from '../../ui/playForever';
import { ask } from '../../ui/popUps/ask';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { catchPresses } from '../../ui/popUps/tapAnywhere';

/**
 * The length of both countdowns. The first texts are written with it, as the first tick comes a
 * second later.
 */
const seconds = 5;
const grey = { color: 0xbdb7ad, color2: 0x8d877d };
const irreversible =
  'This process is irreversible and will delete all of you progress and resources, including paid ones. Your game will restart from the beginning.';

/** Stands between a hasty finger and the end of everything: a button that wakes up late, a question, and time to think again. */
export class PopUpDeleteAccount extends PopUpGeneric {
  /** `deleteAll` tells whether all is gone. */
  constructor(
    game: Game,
    private readonly deleteAll: () => Promise<boolean>,
  ) {
    const message_text = "Are you sure you want to clear all your Orvia's Keepsake saved data?  \n";
    super(game, { panel_width: 518, panel_height: 278, message_text, character_key: 'character1_7', mustConfirm: true });
    const look = { y: 90, width: 200, height: 50, parent: this.panel };
    const button = new GenericButton(game, { ...look, ...grey, x: -120, text: `Delete (${seconds})`, onPress: () => this.confirm() });
    new GenericButton(game, { ...look, x: 120, text: 'Cancel', onPress: () => this.onCancel() });
    const press = pressable(button);
    // Asleep until the countdown reaches zero, which the grey look makes visible.
    press.enabled = false;
    // Called with 4, 3, 2, 1 and 0, a second apart. At 0 the button turns red and wakes.
    this.countDown(button, (left) => {
      button.description_text.text = left > 0 ? `Delete (${left})` : 'Delete';
      if (left > 0) return;
      button.btn_background.tint = Color.ORVIA_DARK_RED;
      button.btn_central_glow.tint = Color.ORVIA_DARKER_RED;
      press.enabled = true;
      // One press is enough, as a second would ask the question twice. Answering no ends in
      // onCancel, so the button needn't wake again.
      press.onDown.addOnce(() => {
        press.enabled = false;
      });
    });
  }

  private confirm(): void {
    ask(
      this.game,
      irreversible,
      () => this.lastChance(),
      () => this.onCancel(),
    );
  }

  private lastChance(): void {
    const { game } = this;
    // A layer of its own, which is also the holder of the countdown: destroying it on abort stops
    // the timer, and deleteAll isn't reached.
    const layer = new PopUpLayer(game);
    const place = { x: game.game_width / 2, y: game.game_height / 2, anchor: 0.5, parent: layer };
    const panel = new Picture('pop_up_notification_popup', place);
    const text = new Label(`Deleting data...(${seconds}) \n Press to abort`, { ...place, size: 24, fill: Color.ORVIA_BLACK, wrap: 360 });
    const press = catchPresses(game, panel);
    press.onDown.addOnce(() => {
      layer.destroy();
      this.onCancel();
    });
    this.countDown(layer, (left) => {
      text.text = left > 0 ? `Deleting data...(${left}) \n Press to abort` : 'Deleting data...';
      if (left > 0) return;
      // The time to abort is over, because the deletion starts below.
      press.enabled = false;
      const waiting = playForever('loader_animation', 20, { ...place, y: place.y + 58, scale: 0.8 });
      void this.deleteAll().then((isGone) => {
        waiting.destroy();
        text.text = isGone ? 'Data successfuly deleted!' : 'Data was not successfuly deleted';
        // After a failure the handler from above, not used up yet, lets a press remove the layer
        // and cancel. After a success the message stays and the press remains off.
        press.enabled = !isGone;
      });
    });
  }

  /** Ends with what shows it. */
  private countDown(holder: GenericButton | PopUpLayer, onSecond: (left: number) => void): void {
    // Lowered before each call, so the callback sees 4 first and 0 last. The timer stops with its
    // holder, or it would go on writing to labels that are gone.
    let left = seconds;
    const timer = this.game.clock.every(1000, () => onSecond(--left), seconds);
    holder.once('destroyed', () => timer.stop());
  }
}
