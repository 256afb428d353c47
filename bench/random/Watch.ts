import type { Container } from 'pixi.js';
import { isAbove, isWithin } from '../../src/engine/input/drawingOrder';
import { topModal } from '../../src/engine/input/modals';
import { Pressable } from '../../src/engine/input/Pressable';
import { isShown } from '../../src/engine/isShown';
import { Signal } from '../../src/engine/Signal';
import type { Game, ScreenKey } from '../../src/Game';
import { assetsOf } from '../../src/loading/areaAssets';
import { goodsNames } from '../../src/record/goods';
import { Counter } from '../../src/ui/topBar/Counter';
import { type Player, setOnline } from '..';
import { countListeners } from '../page';
import { countTimers } from '../time';
import { perform, type Step } from './deeds';
import { homes, type Life } from './lives';

/** What must not happen. Equal kinds are the same fault. */
export interface Finding {
  kind: string;
  details: string;
}

/** All that is simply counted. The dog's mood changes by itself. */
const goods = goodsNames.filter((name) => name !== 'mood_points' && name !== 'freePlays');
type Goods = Record<(typeof goods)[number], number>;

/** So long a player waits for something that she can press, in milliseconds. */
const patience = 15_000;
/** After so many deeds that changed nothing she tries everything in turn. */
const idleDeeds = 8;
/** Texts that nobody has written. */
const unwritten = /undefined|NaN|\bnull\b|\[object/;

/** Fields of the record that change by themselves. */
const clocks = /^(time|timer|save_time|save_history|token)|Timer$|time$/i;

/** Looks for faults after each deed. */
export class Watch {
  private idle = 0;
  private lastLook = '';
  private goods: Goods;
  private possessions: string;
  private listed = { at: -1, text: '' };
  private toldAt = 0;

  constructor(private readonly player: Player) {
    this.goods = this.count();
    this.possessions = this.list();
  }

  /** What the last deed has brought. */
  async look([[deed]]: Step): Promise<Finding[]> {
    const { player } = this;
    const { game } = player;
    const findings: Finding[] = [];
    const tell = (kind: string, details = '') => findings.push({ kind, details });

    const unread = player.texts.find((text) => unwritten.test(text));
    if (unread) tell(`text "${unread.replace(/\d+/g, '#')}"`);

    const before = this.goods;
    const owned = this.possessions;
    this.goods = this.count();
    this.possessions = this.list();
    // Nothing is saved before the first scene.
    const isKept = game.first_hog_completed;
    for (const name of goods) {
      if (!(this.goods[name] >= 0)) tell(`negative ${name}`, `${this.goods[name]}`);
      if (deed === 'restart' && isKept && this.goods[name] < before[name] && this.possessions === owned)
        tell(`${name} lost by a restart`, `${before[name]} became ${this.goods[name]}`);
    }
    const hasPaid = (['coins', 'diamonds'] as const).some((name) => this.goods[name] < before[name]);
    const hasGot = goods.some((name) => this.goods[name] > before[name]) || this.possessions !== owned;
    if (hasPaid && !hasGot && deed !== 'restart')
      tell('paid for nothing', `${JSON.stringify(before)} became ${JSON.stringify(this.goods)}`);

    // While something loads, nothing can be pressed.
    const hidden = player.targets.length > 0 && hiddenPopUp(game);
    if (hidden) tell('what is open lies under something else', hidden);
    const silent = this.silentCounter();
    if (silent) tell('a counter shows too little', silent);
    const holder = lostHolder(game);
    if (holder) tell(`the map is held by what isn't on the screen on ${game.screens.key}`, holder);
    return findings;
  }

  /** A counter may wait for what a pop-up is still to tell, and not longer. */
  private silentCounter(): string | undefined {
    const { challengeManager, clock, hud, popUps } = this.player.game;
    const waits = popUps.isOpen || topModal() || challengeManager.hasWins;
    const [silent] = waits ? [] : counters(hud).filter((counter) => counter['amount'] !== counter['game'].config[counter['goods']]);
    if (!silent) this.toldAt = clock.time;
    return silent && clock.time - this.toldAt > patience ? `${silent['goods']} on ${this.player.game.screens.key}` : undefined;
  }

  /** Whether she can still go on. Tries what there is to press when nothing has changed for a while. */
  async checkWay(isEnd = false): Promise<Finding | undefined> {
    const { player } = this;
    const { game } = player;
    for (let waited = 0; player.targets.length === 0; waited += 500) {
      const where = `on ${game.screens.key}, locked by [${[...game.input['locks']]}]. ${player.texts.slice(-4).join(' | ')}`;
      const over = game.popUps.isOpen ? ', over an open pop-up' : '';
      if (waited > patience) return { kind: `nothing can be pressed on ${game.screens.key}${over}: ${lastWords(player)}`, details: where };
      await player.pass(500);
      // Before the valley is there, nothing can be played without a connection.
      if (waited > 5000 && game.load.lacks(assetsOf('map', game).now)) setOnline(true);
      // Some lessons want a tap anywhere first.
      if (waited > 2000) await player.drag({ x: 0.3 * game.game_width, y: 0.4 * game.game_height });
    }
    const look = this.describe();
    this.idle = look === this.lastLook ? this.idle + 1 : 0;
    this.lastLook = look;
    if (this.idle < idleDeeds && !isEnd) return undefined;
    this.idle = 0;
    return (await this.tryAll(look))
      ? undefined
      : { kind: `nothing helps on ${game.screens.key}: ${lastWords(player)}`, details: look.slice(0, 600) };
  }

  /** Presses everything that can be pressed, until something changes. */
  private async tryAll(look: string): Promise<boolean> {
    const { player } = this;
    const { width, height } = { width: player.game.game_width, height: player.game.game_height };
    const places = [...player.targets, { x: 0.5 * width, y: 0.5 * height }, { x: 0.3 * width, y: 0.3 * height }];
    for (const place of places) {
      await player.drag(place);
      await player.pass(700);
      if (this.describe() !== look) return true;
    }
    await player.pass(patience);
    return this.describe() !== look;
  }

  /** All that can change for her, without figures: many of them run on by themselves. */
  private describe(): string {
    const { game, targets, texts } = this.player;
    const places = targets.map(({ name, x, y }) => `${withoutFigures(name)} ${Math.round(x / 50)} ${Math.round(y / 50)}`);
    return [withoutFigures([game.screens.key, ...texts, this.list()].join(' | ')), ...places].join(' | ');
  }

  private count(): Goods {
    const { config } = this.player.game;
    return Object.fromEntries(goods.map((name) => [name, Number(config[name] ?? 0)])) as Goods;
  }

  /** All else that the record holds, without clocks. It changes only with time. */
  private list(): string {
    const now = performance.now();
    if (this.listed.at !== now) this.listed = { at: now, text: this.write() };
    return this.listed.text;
  }

  private write(): string {
    const { config } = this.player.game;
    return JSON.stringify(config, (key, value) => (clocks.test(key) || goods.includes(key as 'coins') ? undefined : value));
  }
}

const counters = (node: Container): Counter[] => [...(node instanceof Counter ? [node] : []), ...node.children.flatMap(counters)];

const withoutFigures = (text: string) => text.replace(/\d+/g, '');

const lastWords = ({ texts }: Player) => (texts.at(-1) ?? '').replace(/\d+/g, '#').slice(0, 80);

/** What was opened last lies on top of all that keeps presses off. */
function hiddenPopUp({ popUps }: Game): string | undefined {
  const last = [...((popUps['open'] as Set<Container>) ?? [])].filter(isShown).at(-1);
  const top = topModal();
  if (!last || !top || last === top || isAbove(last, top)) return undefined;
  return `${last.constructor.name} under ${top.constructor.name}`;
}

function lostHolder({ popUps }: Game): string | undefined {
  const holders = [...((popUps['holders'] as Set<Container>) ?? [])];
  return holders.find((holder) => !isShown(holder))?.constructor.name;
}

/** What can pile up. */
function countAll(game: Game): Record<string, number> {
  const signals = Object.entries({ ...game, ...game.shell }).flatMap(([name, value]) => {
    const parts =
      value instanceof Signal
        ? [[name, value] as const]
        : Object.entries(Object(value)).map(([part, inner]) => [`${name}.${part}`, inner] as const);
    return parts.flatMap(([name, part]) => (part instanceof Signal ? [[`listeners of ${name}`, part['bindings'].length] as const] : []));
  });
  return {
    'listeners of the page': countListeners(),
    timers: countTimers(),
    'things that have left the screen': [...Pressable.all].filter(({ node }) => !isWithin(node, game.app.stage)).length,
    ...Object.fromEntries(signals),
  };
}

/** Goes from room to room several times. What grows by as much each time piles up. */
export async function checkPiles(player: Player, life: Life): Promise<Finding[]> {
  // Before her first scene there is only one way.
  if (!player.game.first_hog_completed) return [];
  setOnline(true);
  const [home] = homes[life.room];
  const other: ScreenKey = home === 'map_build' ? 'level_select' : 'map_build';
  const rounds: Record<string, number>[] = [];
  for (let round = 0; round < 4; round += 1) {
    for (const screen of [other, home]) await perform(player, [['visit', screen], 2000]);
    rounds.push(countAll(player.game));
  }
  const [, second, third, last] = rounds;
  const growing = Object.keys(last).filter((name) => {
    const growth = last[name] - third[name];
    return growth > 0 && growth === third[name] - second[name];
  });
  return growing.map((name) => ({ kind: `${name} pile up`, details: rounds.map((round) => round[name]).join(', ') }));
}
