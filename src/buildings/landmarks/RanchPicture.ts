import type { Container } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import { type GlobalRecord, type HorseRecord, row, rows } from '../../record';
import { playForever } from '../../ui/playForever';

/** What a ranch shows from afar; a friend's save may lack how her horses stand. */
export type RanchState = Pick<GlobalRecord, 'stable' | 'hippodrome' | 'horses'> & Partial<Pick<GlobalRecord, 'horses_animation_type'>>;

export const ranchPlace = { x: 3185, y: 910 };

const horseScale = 0.6;
const rate = 20;
const mostRounds = 5;

/** The ranch as it is seen from the valley, with its buildings and horses. */
export class RanchPicture extends Group {
  readonly ground: Picture;
  private readonly grown: Group;
  private shown = '';

  constructor(
    private readonly state: RanchState,
    parent?: Container,
  ) {
    super({ parent });
    this.ground = new Picture('special_building_1_more_levels_0', { anchor: 0.5, parent: this });
    this.grown = new Group({ parent: this });
    playForever('animation_map_ranch', 10, { x: 48, y: -211, anchor: 0.5, parent: this });
    this.refresh();
  }

  /** Draws anew what has changed since: a building has grown, a horse has left or come back. */
  refresh(): void {
    const { grown, state } = this;
    const { stable, hippodrome } = state;
    const horses = rows(state.horses).filter(({ horse_type }) => horse_type !== '');
    const seen = [stable.level, hippodrome.level, ...horses.map(({ horse_type, on_event }) => `${horse_type}${on_event.onEvent}`)].join();
    if (seen === this.shown) return;
    this.shown = seen;
    for (const old of grown.removeChildren()) old.destroy();
    new Picture(`ranch_mirror_stable_${stable.level}`, { x: -155, y: -138, anchor: 0.5, parent: grown });
    new Picture(`ranch_mirror_hippodrome_${hippodrome.level}`, { x: -85, y: 33, anchor: 0.5, parent: grown });
    for (const horse of horses) this.addHorse(horse);
  }

  private addHorse({ horse_id, horse_type, mirror_x: x, mirror_y: y, on_event }: HorseRecord): void {
    const place = { x, y, anchor: 0.5, parent: this.grown };
    if (on_event.onEvent) {
      playForever('runch_hay', 10, place);
      return;
    }
    const poses = this.state.horses_animation_type;
    const isBack = poses && row(poses, Number(horse_id)).type === 'back';
    const look = { ...place, scale: horseScale };
    if (isBack) playForever(`horse_${horse_type}_back`, rate, { ...look, x: x + 10, y: y - 15 });
    else idle(new Picture(`horse_${horse_type}_front`, look), `horse_${horse_type}_front`);
  }
}

/** It stands for a while, and scrapes with its leg now and then. */
function idle(horse: Picture, strip: string, rounds = 1 + Math.floor(Math.random() * mostRounds)): void {
  if (rounds > 0) horse.play(strip, { rate, onEnd: () => idle(horse, strip, rounds - 1) });
  else horse.play(`${strip}_leg`, { rate, onEnd: () => idle(horse, strip) });
}
