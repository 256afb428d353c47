import type { PointData } from 'pixi.js';
import { seeded } from '../../src/record/samples/seeded';
import { type Player, type Target, wayBetween } from '..';
import type { Deed, Step } from './deeds';
import { homes, type Life, wishes } from './lives';

/** What the game wants her to press next mostly moves, or says so. */
const inviting = /animat|butterfly_building|build_|play|claim|goto|next|continue|yes/;

/** What stands on the valley and can be selected. */
const building = /^map_(build_item|build_extra|shop_group\d_item)/;

/**
 * How people hold a phone: how long they look before they go on, and how often their finger doesn't just tap.
 * Some leave a building selected whatever they do.
 */
const tempers = [
  { pauses: [40, 120, 400, 900, 1600], strokes: 0.15, doubles: 0.03, selects: 0 },
  { pauses: [40, 80, 150, 300], strokes: 0.15, doubles: 0.25, selects: 0 },
  { pauses: [40, 120, 250, 400, 900], strokes: 0.4, doubles: 0, selects: 0 },
  { pauses: [40, 400, 900, 3000], strokes: 0.15, doubles: 0.03, selects: 0.8 },
] as const;

const hour = 3_600_000;

/** Does with what she can reach what people do: mostly something new or inviting, or of three things the one that she knows least. */
export class Wanderer {
  private readonly random;
  private readonly temper;
  /** How often she has pressed what. */
  private readonly pressed = new Map<string, number>();
  /** What could be pressed when she looked last. */
  private known = new Set<string>();
  /** For so many deeds she has been in other rooms. */
  private away = 0;
  /** What her finger goes on with: the second tap of a hasty one, further pushes of the map. */
  private readonly begun: Deed[] = [];

  constructor(private readonly life: Life) {
    this.random = seeded(life.seed);
    this.temper = this.pick(tempers);
  }

  next(player: Player): Step {
    const deed = this.begun.shift() ?? this.choose(player);
    return [deed, this.pick(this.begun.length > 0 ? [40, 120] : this.temper.pauses)];
  }

  private choose(player: Player): Deed {
    const { random } = this;
    const { key } = player.game.screens;
    const home = homes[this.life.room];
    this.away = home.includes(key!) ? 0 : this.away + 1;
    if (this.away > 5) return navigator.onLine ? this.goHome() : ['online', true];
    // What takes skill is solved now and then, or she would never get on.
    if (random() < 0.15 && player.isSearching) return ['search'];
    if (random() < 0.3 && player.horseBox) return ['care'];
    if (random() < 0.15 && player.smallGame && !player.game.popUps.isOpen) return ['win'];
    if (random() < 0.06) return this.beInterrupted();
    const { targets } = player;
    const selectable = targets.some(({ name }) => name === 'btn_move') ? [] : targets.filter(({ name }) => building.test(name));
    const target = selectable.length > 0 && random() < this.temper.selects ? this.pick(selectable) : this.target(targets);
    if (!target) return ['drag', this.anywhere(player)];
    if (random() < this.temper.strokes) return this.stroke(player, target);
    const { name, x, y } = target;
    const which = name ? nearest(player.places(name), target) : -1;
    if (random() < this.temper.doubles) this.begun.push(['drag', { x, y }]);
    return which < 0 ? ['drag', { x, y }] : ['press', name, which];
  }

  private goHome(): Deed {
    const { room, who } = this.life;
    return who === 'new' ? ['visit', homes[room][0]] : ['visit', homes[room][0], this.pick(wishes[room])];
  }

  private beInterrupted(): Deed {
    const { random } = this;
    const { kind } = this.life;
    const onPhone: Deed[] = [
      kind === 'android' ? ['back'] : ['call'],
      ['advert', this.pick(['watched', 'reward comes late', 'closed early'])],
      ['adverts', this.pick(['plays', 'none at hand', 'fails to show'])],
    ];
    return this.pick<Deed>([
      navigator.onLine ? ['restart'] : ['online', true],
      ['leave', Math.round(20 * hour * random())],
      ['call'],
      ['online', random() < 0.6],
      ['clock', Math.round(30 * hour * (random() - 0.5))],
      ['pass', Math.round(6000 * random())],
      ['pass', Math.round(6000 * random())],
      ...(kind === 'desktop' ? [] : onPhone),
    ]);
  }

  /** Looks around, carries one thing to another, turns a list, rubs a horse. */
  private stroke(player: Player, from: Target): Deed {
    const { x, y } = from;
    const place = this.anywhere(player);
    const near = player.targets.filter((target) => target !== from && Math.hypot(target.x - x, target.y - y) < 150);
    return this.pick<() => Deed>([
      () => this.lookAround(this.anywhere(player), place),
      () => this.lookAround(this.anywhere(player), place),
      () => ['pinch', place, Math.round(300 * (this.random() - 0.5))],
      () => ['drag', ...wayBetween(from, place)],
      () => ['drag', ...wayBetween(from, this.pick(player.targets))],
      () => ['drag', ...wayBetween(from, this.pick(near) ?? place)],
      () => ['drag', { x, y }, ...rub({ x, y })],
    ])();
  }

  /** Pushes the map on and on. */
  private lookAround(from: PointData, to: PointData): Deed {
    const push: Deed = ['drag', ...wayBetween(from, to)];
    this.begun.push(...Array.from({ length: 4 }, () => push));
    return push;
  }

  private target(targets: readonly Target[]): Target | undefined {
    const all = [...new Set(targets.map(({ name }) => name))];
    const news = all.filter((name) => !this.known.has(name));
    this.known = new Set(all);
    const invitations = all.filter((name) => inviting.test(name));
    const groups = [news, invitations, all].filter(({ length }) => length > 0);
    const names = this.pick(groups);
    if (!names) return undefined;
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

const rub = ({ x, y }: PointData): PointData[] =>
  Array.from({ length: 60 }, (_, at) => ({ x: x + 60 * Math.sin(at / 2), y: y + 20 * Math.cos(at / 3) }));
