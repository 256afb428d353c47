/*
 * Runs the gift celebration as a chain in which each step starts the next: the panel grows, stars
 * play, boxes leap out, the player claims, the boxes line up, one is picked, and a click closes
 * everything. The gift is given from outside and fixed before the first box is shown, so the
 * choice of box only decides where it appears. Panel and boxes hang side by side in one layer,
 * which lets the panel go early while the boxes stay. Buttons and boxes take presses only in their
 * own step.
 */
import type { Group } from '../../engine/Group';
import { type Pressable, pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import { Signal } from '../../engine/Signal';
import type { Sound } from '../../engine/Sounds';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { addScenery } from '../../ui/addScenery';
import { fadeInTween } from '../../ui/fadeInTween';
import { playForever } from '../../ui/playForever';
import { playOnce } from '../../ui/playOnce';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { otherGifts, type WonGift } from './surpriseGifts';

/** The three boxes, from left to right, on their way: they leap out of the stars, wait on the panel and line up. */
const boxes = [
  { start: { x: 482, y: 215.5, scale: 0.18 }, onPanel: { x: 415, y: 348, scale: 0.7 }, inLine: { x: 267, y: 350, scale: 0.9 } },
  { start: { x: 512, y: 225, scale: 0.25 }, onPanel: { x: 512, y: 370, scale: 0.9 }, inLine: { x: 512, y: 350, scale: 0.9 } },
  { start: { x: 541, y: 215.5, scale: 0.18 }, onPanel: { x: 608, y: 348, scale: 0.7 }, inLine: { x: 757, y: 350, scale: 0.9 } },
] as const;
/**
 * The table is constant, so each entry has its own literal type. This union covers them all,
 * whichever stage is read.
 */
type Place = (typeof boxes)[number]['start' | 'onPanel' | 'inLine'];

/** Celebrates a scene's fifth star with three boxes. The one that the player opens holds what she has won already. Used once. */
export class PopUpSurpriseGifts {
  /**
   * Fires once and is disposed right afterwards, so listeners must be added before the player can
   * close the pop-up.
   */
  readonly closePopup = new Signal<[PopUpSurpriseGifts]>();
  /**
   * Set by show, together with the layer and the backdrop. No other method may run before it.
   */
  private game!: Game;
  private group!: Group;
  private backdrop!: Picture;
  /**
   * Empty until showBoxes, then in the same left to right order as the table of places. moveBoxes
   * relies on the matching indexes.
   */
  private boxes: Picture[] = [];
  private fireworks?: Sound;

  constructor(private readonly won: WonGift) {}

  show(game: Game): void {
    this.game = game;
    const { clock } = game;
    game.loopSoundManager.setMusicVolume('normal');
    this.group = new PopUpLayer(game);
    this.backdrop = addScenery(game, 'new_chapter_bg', this.group);
    fadeInTween(game, this.backdrop, 600);

    const panel = new Picture('fivestar_popup', { ...centred(game, 512, 269), anchor: 0.5, scale: 0, parent: this.group });
    const onPress = () => this.claim(panel);
    const claim = addButton(game, 'fivestar_btn_claim', { y: 231, alpha: 0.5, parent: panel, onPress });
    // Locked until the boxes exist, since claiming moves them and goes on only when the last one
    // has arrived.
    pressable(claim).enabled = false;
    clock.tween(panel, { scale: { x: 1, y: 1 } }, 800, { ease: 'Elastic.Out', onEnd: () => this.showStars(panel, claim) });
  }

  private showStars(panel: Picture, claim: Picture): void {
    const { game } = this;
    game.sounds.play('five_star_stars_sound');
    // Children of the panel are placed from its centre at 512, 269, so a height of 203.5 on the
    // screen becomes -65.5.
    const stars = new Picture('fivestar_animation', { y: 203.5 - 269, anchor: 0.5, parent: panel });
    stars.play('fivestar_animation', { rate: 10, onEnd: () => this.showBoxes(panel, claim) });
  }

  private showBoxes(panel: Picture, claim: Picture): void {
    const { game } = this;
    const { clock, sounds, soundVolume } = game;
    // Takes places as on the screen and converts them to the panel's own: 502, 362 becomes -10,
    // 93.
    const loop = (strip: string, x: number, y: number, rate: number) =>
      playForever(strip, rate, { x: x - 512, y: y - 269, anchor: 0.5, parent: panel });
    loop('pop_up_end_scene_fireworks', 502, 362, 15);
    // Kept in a field because the sound outlives the panel and is stopped only when the pop-up
    // closes.
    this.fireworks = sounds.play('five_star_fireworks_sound', { volume: soundVolume, loop: true });
    this.boxes = boxes.map(({ start: { scale, ...place } }) => {
      return new Picture('giftbox_closed', { ...centred(game, place.x, place.y), scale, anchor: 0.5, parent: this.group });
    });
    // Adding a child again moves it to the end of the drawing order. The large middle box thus
    // lies over its neighbours, while its index in the array stays 1.
    this.group.addChild(this.boxes[1]);
    this.moveBoxes('onPanel');
    loop('orvias_lens_vadenje', 499.5, 315, 10);
    clock.tween(claim, { alpha: 1 }, 200);
    pressable(claim).enabled = true;
  }

  private claim(panel: Picture): void {
    // Takes the button, the stars and the looping effects along, as they are its children. The
    // boxes belong to the layer and remain.
    panel.destroy();
    fadeInTween(this.game, this.backdrop.show('surprise_gift_bg'), 400);
    this.moveBoxes('inLine', () => this.deal());
  }

  private moveBoxes(stage: 'onPanel' | 'inLine', onEnd?: () => void): void {
    const { clock } = this.game;
    for (const [at, box] of this.boxes.entries()) {
      const { x, y, scale }: Place = boxes[at][stage];
      const goal = { ...centred(this.game, x, y), scale: { x: scale, y: scale } };
      // All three tweens last equally long, so the callback is tied to the last box alone and runs
      // once instead of three times.
      clock.tween(box, goal, 800, { ease: 'Exponential.Out', onEnd: at === 2 ? onEnd : undefined });
    }
  }

  private deal(): void {
    const { game } = this;
    const title = { x: game.game_width / 2, y: 84, size: 36, wrap: 1024, anchor: 0.5, parent: this.group };
    new Label('Pick one and earn a gift!', title);
    // Only now, with the boxes in line, are they made to take presses.
    const presses = this.boxes.map((box) => pressable(box));
    for (const [at, press] of presses.entries()) press.onDown.addOnce(() => this.pick(this.boxes[at], presses));
  }

  private pick(picked: Picture, presses: readonly Pressable[]): void {
    const { clock, sounds } = this.game;
    // Comes before everything else. Each box has its own one-time listener, so without this the
    // other two could still be opened.
    for (const press of presses) press.enabled = false;
    sounds.play('five_star_stars_sound');
    sounds.play('suprise_box_open_audio');
    this.openPicked(picked);
    const others = this.boxes.filter((box) => box !== picked);
    // The two boxes left over keep their order and are paired with the other gifts by index. There
    // must be no more gifts than boxes here.
    for (const [at, gift] of otherGifts(this.won).entries()) this.openOther(others[at], gift);
    // An unpicked box shrinks for 500 milliseconds and its gift then rises for another 500, so the
    // hint starts when both are done.
    clock.after(1000, () => this.letClose());
  }

  private openPicked(box: Picture): void {
    const { game, group, won } = this;
    const { clock } = game;
    box.show('giftbox_opened');
    const { x, y } = box;
    playForever('suprise_gift_particles', 15, { x, y: y - 62, anchor: 0.5, parent: group });
    // The box's x is a converted value already, so only the height goes through centred and the 0
    // is thrown away.
    playOnce('diamonds_explosion', group, { x, y: centred(game, 0, 276).y }, 40);
    clock.tween(box, { scale: { x: 1.1, y: 1.1 } }, 500);
    this.raise(`surprise_gift${won.number}`, x, 266, 1.1);
    new Label(`+${won.value}`, { x, y: 190, size: 52, anchor: 0.5, outline: { color: '#5b2a4a', width: 5 }, parent: group });
  }

  private openOther(box: Picture, { number, value }: WonGift): void {
    const { clock } = this.game;
    // Runs after the box has shrunk and moved up by 20, so the gift and its label start from the
    // box's final place.
    const open = () => {
      box.show('giftbox_opened_dark');
      this.raise(`surprise_gift${number}_dark`, box.x, 275, 0.6);
      new Label(value, { x: box.x, y: 225, size: 32, anchor: 0.5, alpha: 0.5, parent: this.group });
    };
    clock.tween(box, { y: box.y - 20, scale: { x: 0.7, y: 0.7 } }, 500, { onEnd: open });
  }

  /** A gift rises from behind its box. */
  private raise(picture: string, x: number, y: number, scale: number): void {
    const gift = new Picture(picture, { x, y: centred(this.game, 0, 316).y, anchor: 0.5, scale, alpha: 0, parent: this.group });
    this.game.clock.tween(gift, { y, alpha: 1 }, 500);
  }

  private letClose(): void {
    const { clock, game_height, game_width, sounds } = this.game;
    const place = { x: game_width / 2, y: game_height - 40, anchor: { x: 0.5, y: 1 }, alpha: 0, parent: this.group };
    const hint = new Label('Click anywhere to continue', { ...place, size: 22, fill: '#f8c562', wrap: 1024 });
    // Listens only once the hint has faded in, about two seconds after the pick, so a hasty second
    // tap does not close the pop-up. The signal is dispatched before it is disposed and before the
    // layer goes.
    const listen = () =>
      pressable(this.backdrop).onDown.addOnce(() => {
        sounds.play('button_clicked_audio');
        this.fireworks?.stop();
        this.closePopup.dispatch(this);
        this.closePopup.dispose();
        this.group.destroy();
      });
    clock.tween(hint, { alpha: 1 }, 1000, { onEnd: listen });
  }
}
