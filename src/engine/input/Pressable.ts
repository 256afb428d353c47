import type { Container, Polygon, Rectangle } from 'pixi.js';
import { Signal } from '../Signal';
import type { Pointer } from './Pointer';

interface DragRules {
  /** The only direction in which it moves; both when left out. */
  axis?: 'x' | 'y';
  /** Where its position may lie, in its parent's coordinates. */
  bounds?: Rectangle;
  /** What moves with the finger, where that is not the object itself. */
  moves?: Container;
  /** It still runs on after a push: a press on anything in it only stops it. */
  runsOn?: () => boolean;
}

interface PressOptions {
  priority?: number;
  /** Only parts that are nearly solid take a press. */
  exact?: boolean;
  /** The second tap of a hasty finger may reach it, too, when the first has brought it up. */
  isHarmless?: boolean;
  /** A finger may slip on it as long as it is lifted there. What moves with the world still wants a tap in one place. */
  isButton?: boolean;
  /** What takes a press, in the object's own coordinates; left out, its picture or its children. */
  area?: Rectangle | Polygon;
}

/** What the pointer can do with one display object. */
export class Pressable {
  /** All that can be pressed now, in no order. */
  static readonly all = new Set<Pressable>();
  private static readonly byNode = new WeakMap<Container, Pressable>();

  enabled = true;
  priority = 0;
  exact = false;
  isHarmless = false;
  isButton = false;
  area?: Rectangle | Polygon;
  drag?: DragRules;

  readonly onDown = new Signal<[Pointer]>();
  /** The second argument tells whether the pointer is still on the object. */
  readonly onUp = new Signal<[Pointer, boolean]>();
  /** Pressed and let go at nearly the same place, or on the same button. */
  readonly onTap = new Signal<[Pointer]>();
  readonly onDragStart = new Signal<[Pointer]>();
  readonly onDragMove = new Signal<[Pointer]>();
  readonly onDragEnd = new Signal<[Pointer]>();
  /** The wheel turned by so many pixels over what can be dragged, or something in it. */
  readonly onWheel = new Signal<[number]>();

  /** What only keeps presses from others does nothing itself. */
  get isActive(): boolean {
    return Boolean(this.drag) || [this.onDown, this.onUp, this.onTap].some(({ isHeard }) => isHeard);
  }

  private constructor(readonly node: Container) {
    Pressable.all.add(this);
    node.once('destroyed', () => Pressable.all.delete(this));
  }

  static find(node: Container): Pressable | undefined {
    return Pressable.byNode.get(node);
  }

  /** Makes a display object take presses; asked again, it gives the same Pressable with the new options. */
  static of(node: Container, options: PressOptions = {}): Pressable {
    let pressable = Pressable.byNode.get(node);
    if (!pressable) Pressable.byNode.set(node, (pressable = new Pressable(node)));
    return Object.assign(pressable, options);
  }
}

/** Makes a display object take presses. */
export const pressable = (node: Container, options?: PressOptions): Pressable => Pressable.of(node, options);
