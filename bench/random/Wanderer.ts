import type { PointData } from 'pixi.js';
import { seeded } from '../../src/record/samples/seeded';
import type { Player, Target } from '..';
import type { Deed, Step } from './deeds';
import { homes, type Life } from './lives';

/** What the game wants her to press next mostly moves, or says so. */
const inviting = /animat|butterfly_building|build_|play|claim|next|continue|yes/;

const pauses = [40, 120, 400, 900, 1600];
const hour = 3_600_000;

/** Presses whatever she can reach: something inviting, or of three things the one that she knows least. */
export class Wanderer {
  private readonly random;
  /** How often she has pressed what. */
  private readonly pressed = new Map<string, number>();
  /** For so many deeds she has been in other rooms. */
  private away = 0;

  constructor(private readonly life: Life) {
    this.random = seeded(life.seed);
  }

  next(player: Player): Step {
    return [this.choose(player), this.pick(pauses)];
  }

  private choose(player: Player): Deed {
    const { random } = this;
    const { key } = player.game.screens;
    const home = homes[this.life.room];
    this.away = home.includes(key!) ? 0 : this.away + 1;
    if (this.away > 3) return ['visit', home[0]];
    // Scenes are solved now and then, or she would never get on.
    if (key === 'chapter1_level1' && random() < 0.2) return ['search'];
    const target = this.target(player.targets);
    if (!target) return ['drag', this.anywhere(player)];
    const { name } = target;
    const dice = random();
    if (dice > 0.99) return ['restart'];
    if (dice > 0.98) return ['leave', Math.round(20 * hour * random())];
    if (dice > 0.97) return ['call'];
    if (dice > 0.96) return this.life.kind === 'android' ? ['back'] : ['pass', 100];
    if (dice > 0.93) return ['pass', Math.round(6000 * random())];
    if (dice > 0.9) return ['pinch', this.anywhere(player), Math.round(300 * (random() - 0.5))];
    if (dice > 0.85) return ['drag', this.anywhere(player)];
    const which = name ? nearest(player.places(name), target) : -1;
    if (which < 0) return ['drag', target];
    if (dice > 0.79) return ['push', name, Math.round(1200 * (random() - 0.5)), Math.round(400 * (random() - 0.5)), which];
    return ['press', name, which];
  }

  private target(targets: readonly Target[]): Target | undefined {
    const all = [...new Set(targets.map(({ name }) => name))];
    const invitations = all.filter((name) => inviting.test(name));
    const names = invitations.length > 0 && this.random() < 0.4 ? invitations : all;
    const timesOf = (name: string) => this.pressed.get(name) ?? 0;
    const [name] = [this.pick(names), this.pick(names), this.pick(names)].sort((one, other) => timesOf(one) - timesOf(other));
    this.pressed.set(name, timesOf(name) + 1);
    return this.pick(targets.filter((target) => target.name === name));
  }

  private anywhere({ game }: Player): PointData {
    return { x: Math.round(game.game_width * this.random()), y: Math.round(game.game_height * this.random()) };
  }

  private pick<Item>(items: readonly Item[]): Item {
    return items[Math.floor(this.random() * items.length)];
  }
}

function nearest(places: readonly PointData[], { x, y }: PointData): number {
  const distances = places.map((place) => Math.hypot(place.x - x, place.y - y));
  return distances.indexOf(Math.min(...distances));
}
