/*
 * Joins the button for one need with its bar, its tick and the shine that marks it as chosen. The
 * horse's record decides what is shown: refresh reads it anew, so it has to be called after each
 * change of the record. The choice alone is set from outside and isn't touched by refresh.
 */
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { HorseRecord } from '../../record';
import { type CareNeed, openNeeds } from '../../record/horses';
import { addButton } from '../../ui/addButton';
import { playOnce } from '../../ui/playOnce';
import { CareBar } from './CareBar';
import { Shine } from './Shine';

const pictures: Record<CareNeed, string> = {
  pr1: 'ranch_btn_hranenje',
  pr2: 'ranch_btn_cheslanje',
  pr3: 'ranch_btn_lechenje',
  pr4: 'ranch_btn_galenje',
};

interface CareButtonOptions {
  need: CareNeed;
  y: number;
  parent: Group;
  onPress: (need: CareNeed) => void;
}

/** One thing that the horse may need, and how much of it it has had. */
export class CareButton extends Group {
  readonly button: Picture;
  readonly bar: CareBar;
  private readonly need: CareNeed;
  private readonly shine: Shine;
  private readonly tick: Picture;

  constructor(
    game: Game,
    private readonly horse: HorseRecord,
    { need, onPress, ...place }: CareButtonOptions,
  ) {
    super({ x: 99.5, ...place });
    this.need = need;
    this.shine = new Shine({ visible: false, parent: this });
    this.button = addButton(game, pictures[need], { parent: this, onPress: () => onPress(need) });
    this.bar = new CareBar(game, { y: 32, parent: this });
    this.tick = new Picture('care_progress_bar_completed', { x: 40, y: -34, anchor: 0.5, parent: this });
    this.refresh();
  }

  /** Shows what the record says. */
  refresh(isNew = false): void {
    const { horse, need, tick } = this;
    // An open need other than a meal reads 0 whatever the bar showed before, so brushing that was
    // broken off starts from nothing again.
    const isOpen = openNeeds(horse).includes(need);
    // Only a meal is had in parts.
    this.bar.show(isOpen && need !== 'pr1' ? 0 : horse.progress_2[need], isNew);
    pressable(this.button).enabled = isOpen;
    // The tick still shows the state before this refresh, so the animation plays only when an open
    // need has just been met. Setting the tick first would silence it.
    if (isNew && !isOpen && !tick.visible) playOnce('progress_2_completed', this, { x: 0, y: 32 }, 10);
    tick.visible = !isOpen;
  }

  get isChosen(): boolean {
    return this.shine.visible;
  }

  set isChosen(isChosen: boolean) {
    this.shine.visible = isChosen;
  }
}
