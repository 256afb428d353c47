/*
 * Spins the daily wheel of prizes and pays out what it stops at. The result is fixed before
 * anything moves: spin draws an angle, reads the prize from it, books it and only then starts the
 * turning, which merely plays out to that angle. Each update of the tween lets pushArrow flick the
 * pointer, and the end of it leads through stop to the handing over of goods or to another spin.
 * Both buttons are held from the press on; in this class only the claim of a free spin lets go of
 * them again.
 */
import type { Running } from '../../../engine/Clock';
import { pressable } from '../../../engine/input/Pressable';
import { Picture } from '../../../engine/Picture';
import { centred } from '../../../engine/positions';
import type { Game } from '../../../Game';
import { type FunHouseReward, now } from '../../../record';
import { startCoolDown } from '../../../record/funHouseGames';
import { addButton } from '../../../ui/addButton';
import { playForever } from '../../../ui/playForever';
import { playOnce } from '../../../ui/playOnce';
import { offerStep, stepDone } from '../../../ui/walkthrough/steps';
import { Attraction } from '../Attraction';
import type { WonGoods } from '../drawReward';
import { drawStop, prizeAt, restFor } from './drawStop';

const notice = { id: 501, title: 'Fun House', text: '🎡 You can spin the wheel again! Come play and earn rewards! 🦋' };

/**
 * The same for any number of turns, so a spin of six turns runs faster than one of four.
 */
const spinTime = 5000;
/** The player looks at what she has won before anything covers it. */
const pause = 1000;
/** The part of the sound in which a wheel runs out, in seconds. */
const runOut = 5;

/**
 * Rotation is in radians, while the stops are reckoned in degrees; every angle must pass through
 * this factor.
 */
const degree = Math.PI / 180;
/** From one peg of the rim to the next. */
const peg = 30 * degree;

/** The wheel of fortune: one spin a day. */
export class SpinTheWheel extends Attraction {
  private readonly wheel: Picture;
  private readonly arrow: Picture;
  private readonly btn_spin: Picture;
  private readonly btn_exit: Picture;
  private flick?: Running;
  /**
   * Compared for a difference, not for growth, so it needs no reset when the next spin sets the
   * rotation back to 0.
   */
  private pegsPassed = 0;

  constructor(game: Game, id: number) {
    super(game, id);
    const { clock, game_height: y, game_width: width } = game;
    playForever('character29_0', 12, { x: centred(game, 824, 0).x, y, anchor: { x: 0.5, y: 1 }, parent: this });
    const middle = { ...centred(game, 366.5, 280.5), anchor: 0.5, scale: 0, parent: this };
    this.wheel = new Picture('wheel_game', middle);
    // It turns about its screw.
    this.arrow = new Picture('wheel_arrow', { ...centred(game, 598, 277.5), anchor: { x: 0.72, y: 0.5 }, parent: this });
    this.btn_spin = addButton(game, 'wheel_spin_button', { ...middle, onPress: () => this.spin() });
    this.btn_exit = addButton(game, 'btn_cancel', { x: width - 50, y: 50, parent: this, onPress: () => this.leave() });
    this.alpha = 0;
    clock.tween<SpinTheWheel>(this, { alpha: 1 }, 300);
    for (const part of [this.wheel, this.btn_spin]) {
      clock.tween<Picture>(part, { scale: { x: 1, y: 1 } }, 500, { delay: 200, ease: 'Exponential.Out' });
    }
    // The wheel and the button have then grown to full size: 200 of delay and 500 of growth.
    this.after(700, () => offerStep(game, 'first_spin', this.btn_spin, { angle: 'down' }));
  }

  /** Whatever comes out belongs to the player from the moment in which the wheel begins to turn. */
  private spin(): void {
    const { game, record, wheel } = this;
    stepDone(game, 'first_spin');
    this.hold(true);
    // Must hold twelve entries, since prizeAt gives an index from 0 to 11.
    const prizes = record.reward!;
    const angle = drawStop(game.config, prizes, Math.random);
    const prize = prizes[prizeAt(angle)];
    // Goods start the cool-down through the callback; a free spin does not start it here, so that
    // the wheel can be turned again.
    if (isGoods(prize)) this.credit(prize, () => this.startCoolDown());
    else this.countPlay();

    const sound = game.sounds.play('wheel_sound_2', { from: runOut });
    const turns = 4 + Math.floor(3 * Math.random());
    // The target below is counted from zero. A second spin that began at the old rest would turn
    // by the difference alone.
    wheel.rotation = 0;
    const onEnd = () => {
      sound?.stop();
      this.stop(prize);
    };
    const onUpdate = () => this.pushArrow();
    // With 5 turns and a stop at 30 the wheel goes to 1800 + 33 = 1833 degrees. The whole turns do
    // not change the field under the pointer, so it shows prizeAt(30), which is 10.
    game.clock.tween<Picture>(wheel, { rotation: (360 * turns + restFor(angle)) * degree }, spinTime, {
      ease: 'Cubic.Out',
      onUpdate,
      onEnd,
    });
  }

  private startCoolDown(): void {
    const { game, record } = this;
    // A record that is already marked as played keeps its running cool-down and its notice.
    if (record.played) return;
    // The bare name is the imported function, not this method. It comes before the notice is
    // scheduled, which reads the record's unlockTime.
    startCoolDown(record, now());
    game.notificationManager.cancelNotification(notice.id);
    game.notificationManager.scheduleNotification(notice.id, notice.title, notice.text, record.unlockTime, 'second');
  }

  /** Every peg of the rim pushes the pointer aside. */
  private pushArrow(): void {
    const { arrow, game, wheel } = this;
    const pegs = Math.floor(wheel.rotation / peg);
    // An update that passes several pegs at once still gives a single flick.
    if (pegs === this.pegsPassed) return;
    this.pegsPassed = pegs;
    // The pointer takes 160 to swing back, and the next peg may come sooner; two tweens would then
    // pull at the same rotation.
    this.flick?.stop();
    arrow.rotation = -25 * degree;
    this.flick = game.clock.tween<Picture>(arrow, { rotation: 0 }, 160, { ease: 'Quadratic.Out' });
  }

  private stop(prize: FunHouseReward): void {
    const { game, wheel } = this;
    game.sounds.play('match_sound');
    playOnce('matching_animation', this, { x: wheel.x + 140, y: wheel.y }, 20);
    this.after(pause, () => game.show.challengeRewards(() => (isGoods(prize) ? this.hand(prize) : this.offerSpin())));
  }

  private offerSpin(): void {
    const things = [{ name: "You've got one more spin!", picture: 'wheel_spin_button' }];
    this.game.show.reward({ title: 'Congratulations!', things }, { onClaim: () => this.hold(false) });
  }

  /** While it turns, nobody spins or leaves. */
  private hold(isHeld: boolean): void {
    for (const button of [this.btn_spin, this.btn_exit]) pressable(button).enabled = !isHeld;
    this.btn_exit.visible = !isHeld;
  }

  private leave(): void {
    // Held during the fade as well, so that no spin can begin on a wheel that is about to close.
    this.hold(true);
    this.game.clock.tween<SpinTheWheel>(this, { alpha: 0 }, 200, { onEnd: () => this.close() });
  }
}

const isGoods = (prize: FunHouseReward): prize is WonGoods => prize.type !== 'spin_again';
