import { Rectangle } from 'pixi.js';
import { standIdly } from '../../buildings/landmarks/RanchPicture';
import { WaitingGift } from '../../buildings/WaitingGift';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { type HorseRecord, row } from '../../record';
import { hasGift, nextPose, openNeeds } from '../../record/horses';
import { playOnce } from '../../ui/playOnce';
import { giftOf, takeGift } from '../horses/events';

const scale = 0.95;
const rate = 20;
/** From its middle up. */
const overHead = 70;
/** Whoever taps there means the horse, not the ground behind it. */
const betweenLegs = new Rectangle(-45, 8, 90, 40);

export interface YardHorseOptions {
  parent: Group;
  onTap: (horse: HorseRecord) => void;
  /** The player has taken what it has brought, and whether that was the first gift of all. */
  onGift: (isFirst: boolean) => void;
}

/** One place of the yard: the horse that lives there, or the hay that waits for it. */
export class YardHorse extends Group {
  private readonly body: Picture;
  private readonly mark: Picture;
  /** Its butterflies, when it has just come back. */
  gift?: WaitingGift;

  constructor(
    private readonly game: Game,
    readonly horse: HorseRecord,
    private readonly options: YardHorseOptions,
  ) {
    super({ x: horse.x, y: horse.y, parent: options.parent });
    this.body = new Picture(`horse_${horse.horse_type}_front`, { anchor: 0.5, parent: this });
    this.mark = new Picture('runch_exclamation_mark', { y: -overHead, anchor: 0.5, scale: 0.75, parent: this });
    const onTap = () => options.onTap(horse);
    pressable(this.body, { exact: true }).onTap.add(onTap);
    pressable(new Group({ parent: this.body }), { area: betweenLegs }).onTap.add(onTap);
    this.refresh();
  }

  /** Shows how it is now. */
  refresh(): void {
    const { body, game, horse, mark } = this;
    const { global } = game.config;
    const isAway = horse.on_event.onEvent;
    const isBack = hasGift(global, horse);
    mark.visible = !isAway && !isBack && openNeeds(horse).length > 0;
    this.gift?.destroy();
    this.gift = undefined;
    if (isAway) {
      body.scale.set(1);
      body.play('runch_hay', { rate: 10, loop: true });
      return;
    }
    body.scale.set(scale);
    this.idle();
    if (isBack) this.bringGift();
  }

  /** It is back from its event, before the player's eyes. */
  comeHome(): void {
    const { clock, sounds } = this.game;
    this.refresh();
    sounds.play('show_surprise_audio');
    playOnce('butterfly_explosion', this, { x: 0, y: 0 });
    this.body.alpha = 0;
    clock.tween(this.body, { alpha: 1 }, 400, { delay: 100 });
  }

  private idle(): void {
    const { horse, game } = this;
    const pose = nextPose(row(game.config.global.horses_animation_type, Number(horse.horse_id)));
    const picture = `horse_${horse.horse_type}_${pose}`;
    const isBack = pose === 'back';
    this.body.y = isBack ? -18 : 0;
    if (isBack) this.body.play(picture, { rate, loop: true });
    else standIdly(this.body, picture);
  }

  private bringGift(): void {
    const { config } = this.game;
    const { horse } = this;
    const isFirst = config.global.first_horse_gift;
    this.gift = new WaitingGift(this.game, {
      strip: 'butterfly_building',
      goods: () => giftOf(horse),
      take: () => takeGift(config, horse),
      onTaken: () => {
        this.gift = undefined;
        this.refresh();
        this.options.onGift(isFirst);
      },
      x: 0,
      y: -overHead,
      parent: this,
    });
  }
}
