import type { Container, PointData } from 'pixi.js';
import { decimate } from '../../engine/decimate';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import { playForever } from '../../ui/playForever';

/** What of a ranch is seen from afar. */
export interface SeenRanch {
  /** The levels of its buildings. */
  stable: number;
  hippodrome: number;
  horses: SeenHorse[];
}

interface SeenHorse extends PointData {
  /** Its row in the horse shop. */
  type: number;
  isAway: boolean;
  isFromBehind: boolean;
}

export const ranchPlace = { x: 3185, y: 910 };

const horseScale = 0.6;
const rate = 20;
const mostRounds = 5;

/** The ranch as it is seen from the valley, with its buildings and horses. */
export class RanchPicture extends Group {
  readonly ground: Picture;
  private readonly grown: Group;
  private shown = '';

  constructor(ranch: SeenRanch, parent?: Container) {
    super({ parent });
    this.ground = new Picture('special_building_1_more_levels_0', { anchor: 0.5, parent: this });
    this.grown = new Group({ parent: this });
    playForever('animation_map_ranch', 10, { x: 48, y: -211, anchor: 0.5, parent: this });
    this.show(ranch);
  }

  /** Draws anew what has changed: a building has grown, a horse has left or come back. */
  show(ranch: SeenRanch): void {
    const seen = JSON.stringify(ranch);
    if (seen === this.shown) return;
    this.shown = seen;
    const { grown } = this;
    decimate(grown.children);
    new Picture(`ranch_mirror_stable_${ranch.stable}`, { x: -155, y: -138, anchor: 0.5, parent: grown });
    new Picture(`ranch_mirror_hippodrome_${ranch.hippodrome}`, { x: -85, y: 33, anchor: 0.5, parent: grown });
    for (const horse of ranch.horses) this.addHorse(horse);
  }

  private addHorse({ type, x, y, isAway, isFromBehind }: SeenHorse): void {
    const place = { x, y, anchor: 0.5, parent: this.grown };
    const look = { ...place, scale: horseScale };
    if (isAway) playForever('runch_hay', 10, place);
    else if (isFromBehind) playForever(`horse_${type}_back`, rate, { ...look, x: x + 10, y: y - 15 });
    else standIdly(new Picture(`horse_${type}_front`, look), `horse_${type}_front`);
  }
}

/** It stands for a while, and scrapes with its leg now and then. */
export function standIdly(horse: Picture, strip: string, rounds = 1 + Math.floor(Math.random() * mostRounds)): void {
  if (rounds > 0) horse.play(strip, { rate, onEnd: () => standIdly(horse, strip, rounds - 1) });
  else horse.play(`${strip}_leg`, { rate, onEnd: () => standIdly(horse, strip) });
}
