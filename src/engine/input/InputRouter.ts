import type { Container } from 'pixi.js';
import { Signal } from '../Signal';
import { isWithin } from './drawingOrder';
import { findPressed, isUnderFinger } from './hitTest';
import { Pointer } from './Pointer';
import { Pressable } from './Pressable';

interface Grip {
  pressable: Pressable;
  /** From the pointer to the dragged object's position, in its parent's coordinates. */
  offset: { x: number; y: number };
}

/** What a finger covers, in CSS pixels. */
const fingertip = 44;
/** Taps of a hasty finger come within so many milliseconds, and belong together for so long. */
const haste = { pause: 400, burst: 700 };

/** Hands every press on the canvas to one display object. */
export class InputRouter {
  /** A press anywhere; its listeners run before the pressed object's own. */
  readonly onDown = new Signal<[Pointer]>();
  readonly onMove = new Signal<[Pointer]>();
  readonly onUp = new Signal<[Pointer]>();
  /** Turned by so many pixels; down is positive. */
  readonly onWheel = new Signal<[number, Pointer]>();
  /** Two fingers: how much their distance grew since the last move, and the point between them. */
  readonly onPinch = new Signal<[number, { x: number; y: number }]>();

  /** How many fingers count at once. What zooms asks for two. */
  maxPointers = 1;
  /** The pointer that moved or pressed last. */
  active = new Pointer(0);

  private readonly pointers = new Map<number, Pointer>();
  private readonly grips = new Map<Pointer, Grip>();
  private readonly locks = new Set<string>();
  /** The last tap, and what the first one of its burst has reached. */
  private last?: { pointer: Pointer; pressable?: Pressable; begun: number };
  /** The press that is answered now is another half of a double click or tap. */
  isRepeated = false;

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly size: () => { width: number; height: number },
    /** Holds what lies in front of the world. */
    private readonly front: Container,
  ) {
    canvas.style.touchAction = 'none';
    // Only what comes after a mouse's `pointerdown` tells whether that belongs to a double click. A script sends nothing after it.
    let mouse: PointerEvent | undefined;
    canvas.addEventListener('pointerdown', (event) => {
      if (event.pointerType === 'mouse' && event.isTrusted) mouse = event;
      else this.press(event);
    });
    canvas.addEventListener('mousedown', ({ detail: clicks }) => {
      if (mouse) this.press(mouse, clicks > 1);
      mouse = undefined;
    });
    window.addEventListener('pointermove', (event) => this.move(event));
    window.addEventListener('pointerup', (event) => this.release(event));
    window.addEventListener('pointercancel', (event) => this.release(event));
    canvas.addEventListener('wheel', (event) => this.wheel(event), { passive: false });
    canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  }

  /** Nothing can be pressed until every lock is taken off again or the screen ends. */
  lock(name: string): void {
    this.locks.add(name);
  }

  unlock(name: string): void {
    this.locks.delete(name);
  }

  get isLocked(): boolean {
    return this.locks.size > 0;
  }

  /** Forgets fingers whose end the page may have missed, such as while an advert covered it. */
  releasePointers(): void {
    for (const pointer of this.pointers.values()) this.end(pointer, false);
  }

  /** Forgets fingers, grips, locks and all that a screen listened to. */
  reset(): void {
    for (const signal of [this.onDown, this.onMove, this.onUp, this.onWheel, this.onPinch]) signal.dispose();
    this.releasePointers();
    this.locks.clear();
    this.maxPointers = 1;
    this.last = undefined;
    this.canvas.style.cursor = 'default';
  }

  /** How many fingers are on the canvas. */
  get fingers(): number {
    return this.pointers.size;
  }

  /** What a finger holds. */
  heldBy(pointer: Pointer): Pressable | undefined {
    return this.grips.get(pointer)?.pressable;
  }

  private press(event: PointerEvent, isAgain = false): void {
    // Only the main button of a mouse presses.
    if (event.button !== 0) return;
    // The first finger on the glass: any other has left it unheard.
    if (event.isPrimary) this.releasePointers();
    if (this.isLocked || this.pointers.size >= this.maxPointers) return;
    const pointer = this.placed(this.pointers.get(event.pointerId) ?? new Pointer(event.pointerId), event);
    // Found before anybody hears of the press: a layer that goes with it has caught it all the same.
    const pressable = this.pressableAt(pointer);
    const time = event.timeStamp;
    pointer.begin(time);
    const first = this.last;
    this.isRepeated = first !== undefined && time - first.begun < haste.burst && (isAgain || isNextTap(pointer, first.pointer));
    this.last = { pointer, pressable, begun: time };
    if (first && this.isRepeated) {
      Object.assign(this.last, { pressable: first.pressable, begun: first.begun });
      // It must not reach what the first tap has brought up or laid open.
      const isThere = first.pressable === pressable || first.pressable === this.pressableAt(first.pointer);
      if (!isThere && !pressable?.isHarmless) return;
    }
    this.pointers.set(event.pointerId, pointer);
    pointer.isDown = true;
    this.onDown.dispatch(pointer);
    if (this.isLocked || !pressable || pressable.node.destroyed) return;
    this.grip(pressable, pointer);
    pressable.onDown.dispatch(pointer);
    if (pressable.drag) pressable.onDragStart.dispatch(pointer);
  }

  private pressableAt(pointer: Pointer): Pressable | undefined {
    const found = findPressed(Pressable.all, pointer, this.front);
    const list = found && draggableAround(found.node);
    return list?.drag?.runsOn?.() ? list : found;
  }

  private grip(pressable: Pressable, pointer: Pointer): void {
    this.grips.set(pointer, { pressable, offset: offsetOf(pressable, pointer) });
  }

  private move(event: PointerEvent): void {
    const pointer = this.pointers.get(event.pointerId);
    // The page hears nothing of a mouse that is let go over a dialogue of the browser.
    const isLetGo = event.pointerType === 'mouse' && event.buttons === 0;
    if (pointer && isLetGo) this.end(pointer, false);
    if (!pointer || isLetGo) {
      // A finger that doesn't count must not move the one that does.
      if (event.pointerType !== 'touch') this.hover(this.placed(this.active, event));
      return;
    }
    const gap = this.gap();
    this.placed(pointer, event);
    this.onMove.dispatch(pointer);
    if (gap) this.onPinch.dispatch(this.gap() - gap, this.middle());
    this.dragListOf(pointer);
    const grip = this.grips.get(pointer);
    if (grip?.pressable.drag && !grip.pressable.node.destroyed) {
      drag(grip, pointer);
      grip.pressable.onDragMove.dispatch(pointer);
    }
  }

  /** A finger that wanders off on a button lets go of it and drags the list that holds it. */
  private dragListOf(pointer: Pointer): void {
    const pressed = this.grips.get(pointer)?.pressable;
    if (!pressed || pressed.drag || pointer.isTap || pressed.node.destroyed) return;
    const list = draggableAround(pressed.node);
    if (!list) return;
    this.grip(list, pointer);
    pressed.onUp.dispatch(pointer, false);
    list.onDragStart.dispatch(pointer);
  }

  private release(event: PointerEvent): void {
    const pointer = this.pointers.get(event.pointerId);
    if (pointer) this.end(this.placed(pointer, event), event.type === 'pointerup');
    // What lies under the mouse may be another thing now.
    if (event.pointerType === 'mouse') this.hover(this.active);
  }

  /** A finger goes; one that was not lifted presses nothing. */
  private end(pointer: Pointer, isLifted: boolean): void {
    pointer.isDown = false;
    this.pointers.delete(pointer.id);
    const pressable = this.grips.get(pointer)?.pressable;
    this.grips.delete(pointer);
    this.onUp.dispatch(pointer);
    if (!pressable || pressable.node.destroyed) return;
    if (pressable.drag) pressable.onDragEnd.dispatch(pointer);
    if (pressable.node.destroyed) return;
    const isOver = isLifted && isUnderFinger(pressable, pointer);
    pressable.onUp.dispatch(pointer, isOver);
    const isTap = pointer.isTap || (pressable.isButton && isWithin(pressable.node, this.front));
    if (isOver && isTap && !this.isLocked) pressable.onTap.dispatch(pointer);
  }

  private wheel(event: WheelEvent): void {
    event.preventDefault();
    if (this.isLocked) return;
    const { ctrlKey, deltaX, deltaY } = event;
    const pointer = this.placed(this.active, event);
    // Fingers that pinch a trackpad come as tiny turns with the control key.
    this.onWheel.dispatch(ctrlKey ? 10 * deltaY : deltaY, pointer);
    const found = this.fingers === 0 ? findPressed(Pressable.all, pointer, this.front) : undefined;
    const list = found?.drag ? found : found && draggableAround(found.node);
    list?.onWheel.dispatch(Math.abs(deltaX) > Math.abs(deltaY) ? deltaX : deltaY);
  }

  /** Only a mouse hovers; it shows a hand over what can be pressed. */
  private hover(pointer: Pointer): void {
    this.canvas.style.cursor = this.under(pointer)?.isActive ? 'pointer' : 'default';
  }

  /** What a press would reach now. */
  private under(pointer: Pointer): Pressable | undefined {
    return this.isLocked ? undefined : findPressed(Pressable.all, pointer, this.front);
  }

  private placed(pointer: Pointer, event: MouseEvent): Pointer {
    const box = this.canvas.getBoundingClientRect();
    const { width, height } = this.size();
    const isFinger = event instanceof PointerEvent && event.pointerType === 'touch';
    pointer.breadth = isFinger ? (fingertip * width) / box.width : 0;
    pointer.moveTo(((event.clientX - box.left) * width) / box.width, ((event.clientY - box.top) * height) / box.height);
    this.active = pointer;
    return pointer;
  }

  private gap(): number {
    const [one, other] = [...this.pointers.values()];
    return one && other ? Math.hypot(one.x - other.x, one.y - other.y) : 0;
  }

  private middle(): { x: number; y: number } {
    const [one, other] = [...this.pointers.values()] as [Pointer, Pointer];
    return { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 };
  }
}

/** A finger has tapped the same place just before. */
const isNextTap = ({ breadth, start, x, y }: Pointer, before: Pointer): boolean =>
  before.isTap && start.time - before.start.time < haste.pause && Math.hypot(x - before.x, y - before.y) < breadth / 2;

function draggableAround(node: Container): Pressable | undefined {
  for (let holder = node.parent; holder; holder = holder.parent) {
    const pressable = Pressable.find(holder);
    if (pressable?.drag && pressable.enabled) return pressable;
  }
  return undefined;
}

function offsetOf({ node: held, drag }: Pressable, pointer: Pointer): Grip['offset'] {
  const node = drag?.moves ?? held;
  const place = node.parent ? pointer.in(node.parent) : pointer;
  return { x: node.x - place.x, y: node.y - place.y };
}

function drag({ pressable: { node: held, drag: rules }, offset }: Grip, pointer: Pointer): void {
  const node = rules?.moves ?? held;
  if (!node.parent || !rules) return;
  const place = pointer.in(node.parent);
  const { axis, bounds } = rules;
  const within = (value: number, from: number, to: number) => Math.min(Math.max(value, from), to);
  const x = place.x + offset.x;
  const y = place.y + offset.y;
  if (axis !== 'y') node.x = bounds ? within(x, bounds.left, bounds.right) : x;
  if (axis !== 'x') node.y = bounds ? within(y, bounds.top, bounds.bottom) : y;
}
