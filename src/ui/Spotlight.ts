import { type Container, Graphics, type PointData, Rectangle } from 'pixi.js';
import { Group } from '../engine/Group';
import { findPressed } from '../engine/input/hitTest';
import { Pointer } from '../engine/input/Pointer';
import { Pressable, pressable } from '../engine/input/Pressable';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { night } from './addVeil';

const darkness = 0.66;
/** Between the thing and the dark, and the last part of it, in which the light fades. */
const margin = 18;
const fading = 12;
const roundness = 70;
/** A veil lies over everything that can be pressed, and what it leaves free over the veil. */
const priority = 130;

/**
 * Darkens all but one thing. Only that can be pressed, and it stays where it is, until the light goes out:
 * with the thing itself, or as soon as no press would reach it any more.
 */
export class Spotlight extends Group {
  /** She has pressed something else. */
  readonly missed = new Signal();
  private readonly dark: Group;

  constructor(
    private readonly game: Game,
    private readonly thing: Container,
    /** In the light, too. */
    lit: Container = thing,
    parent: Container = game.hud,
  ) {
    super({ parent });
    const { clock, game_width: width, game_height: height, popUps } = game;
    this.dark = new Group({ alpha: 0, parent: this });
    this.dark.addChild(drawDark(game, lit));
    clock.tween(this.dark, { alpha: 1 }, 300);
    pressable(this.dark, { priority, area: new Rectangle(0, 0, width, height) }).onDown.add(() => this.missed.dispatch());
    popUps.holdMap(this);
    this.free();
    clock.when(
      () => this.destroyed || !this.isInReach,
      () => this.destroy(),
    );
  }

  /** The thing can be pressed anywhere, and no list is pushed away with it. */
  private free(): void {
    const press = pressable(this.thing);
    const lists = listsAround(this.thing);
    const { exact, priority: before } = press;
    Object.assign(press, { exact: false, priority: priority + 1 });
    for (const list of lists) list.enabled = false;
    this.once('destroyed', () => {
      Object.assign(press, { exact, priority: before });
      for (const list of lists) list.enabled = true;
    });
  }

  private get isInReach(): boolean {
    const { game, thing } = this;
    if (thing.destroyed) return false;
    const { x, y, width, height } = thing.getBounds();
    const middle: PointData = { x: x + width / 2, y: y + height / 2 };
    const isOnScreen = middle.x > 0 && middle.x < game.game_width && middle.y > 0 && middle.y < game.game_height;
    return isOnScreen && findPressed(Pressable.all, Object.assign(new Pointer(0), middle), game.hud)?.node !== this.dark;
  }
}

/** The whole screen but a thing, and the light around that. */
export function drawDark({ game_width: width, game_height: height }: Game, lit: Container): Graphics {
  const { x, y, width: across, height: down } = lit.getBounds();
  const dark = new Graphics();
  const hole = (gap: number) => {
    const size = [across + 2 * gap, down + 2 * gap] as const;
    return [x - gap, y - gap, ...size, Math.min(roundness + gap, ...size.map((side) => side / 2))] as const;
  };
  dark.rect(0, 0, width, height).fill({ color: night, alpha: darkness });
  dark.roundRect(...hole(margin)).cut();
  for (let at = 0; at < fading; at += 1) {
    const alpha = (darkness * (at + 0.5)) / fading;
    dark.roundRect(...hole(margin - fading + at + 0.5)).stroke({ color: night, alpha, width: 1 });
  }
  return dark;
}

function listsAround(thing: Container): Pressable[] {
  const lists = [];
  for (let holder = thing.parent; holder; holder = holder.parent) {
    const press = Pressable.find(holder);
    if (press?.drag && press.enabled) lists.push(press);
  }
  return lists;
}
