import { type Container, type PointData, type Polygon, Rectangle, Sprite, type Texture } from 'pixi.js';
import { isShown } from '../isShown';
import { isAbove, isWithin } from './drawingOrder';
import { topModal } from './modals';
import type { Pointer } from './Pointer';
import type { Pressable } from './Pressable';

/** How solid a pixel must be to take a press where the exact shape counts. */
const solid = 200;

/** So many fingertips across, something is ground on which smaller things may stand. */
const groundFrom = 3;

/** What is raised above this is pressed first, wherever it stands; then comes what lies in front of the world. */
const frontPriority = 110;

/**
 * The pressable that a press belongs to: what lies under the pointer, or a small thing beside a finger that touches nothing but ground.
 * `front` holds what lies in front of the world.
 */
export function findPressed(candidates: Iterable<Pressable>, pointer: Pointer, front: Container): Pressable | undefined {
  const hit = topmost(candidates, front, (candidate) => isUnder(candidate, pointer));
  if (!pointer.breadth || (hit?.isActive && !isGround(hit, pointer))) return hit;
  return topmost(candidates, front, (candidate) => isUnderFinger(candidate, pointer), hit);
}

/** The highest priority, then the topmost. Below a modal object nothing can be pressed. */
function topmost(
  candidates: Iterable<Pressable>,
  front: Container,
  isHit: (candidate: Pressable) => boolean,
  lowest?: Pressable,
): Pressable | undefined {
  const levelOf = ({ node, priority }: Pressable) => (priority > frontPriority ? 2 : Number(isWithin(node, front)));
  let best = lowest;
  const modal = topModal();
  for (const candidate of candidates) {
    if (!candidate.enabled) continue;
    const lead = best ? levelOf(candidate) - levelOf(best) || candidate.priority - best.priority : 1;
    if (lead < 0 || (best && lead === 0 && !isAbove(candidate.node, best.node))) continue;
    if (modal && !isAbove(candidate.node, modal)) continue;
    if (isShown(candidate.node) && isHit(candidate)) best = candidate;
  }
  return best;
}

/** Whether a press reaches something. Fingers are broad, so around small things they need not be exact. */
export function isUnderFinger(pressable: Pressable, pointer: Pointer): boolean {
  if (isUnder(pressable, pointer)) return true;
  if (!pointer.breadth || pressable.exact || !pressable.isActive) return false;
  const { x, y, width, height } = onCanvas(pressable);
  const beside = (length: number) => Math.max(0, pointer.breadth - length) / 2;
  const [across, down] = [beside(width), beside(height)];
  const isNear = pointer.x >= x - across && pointer.x <= x + width + across && pointer.y >= y - down && pointer.y <= y + height + down;
  return isNear && !isMaskedOut(pressable.node, pointer);
}

function isGround(pressable: Pressable, { breadth }: Pointer): boolean {
  const { width, height } = onCanvas(pressable);
  return Math.min(width, height) > groundFrom * breadth;
}

const shapeOf = ({ node, area }: Pressable): Rectangle | Polygon =>
  area ?? (node instanceof Sprite ? node.bounds.rectangle : node.getLocalBounds().rectangle);

function onCanvas(pressable: Pressable): Rectangle {
  const { x, y, right, bottom } = shapeOf(pressable).getBounds();
  const [from, to] = [pressable.node.toGlobal({ x, y }), pressable.node.toGlobal({ x: right, y: bottom })];
  return new Rectangle(Math.min(from.x, to.x), Math.min(from.y, to.y), Math.abs(to.x - from.x), Math.abs(to.y - from.y));
}

function isUnder(pressable: Pressable, point: PointData): boolean {
  const { node, exact } = pressable;
  const { x, y } = node.toLocal(point);
  const shape = shapeOf(pressable);
  if (!shape.contains(x, y) || isMaskedOut(node, point)) return false;
  if (!exact || !(node instanceof Sprite)) return true;
  const corner = shape.getBounds();
  return alphaAt(node.texture, x - corner.x, y - corner.y) >= solid;
}

/** What a scrolled list hides behind its frame can't be pressed. */
function isMaskedOut(node: Container, point: PointData): boolean {
  for (let holder: Container | null = node; holder; holder = holder.parent) {
    const { mask } = holder;
    if (!mask || typeof mask !== 'object') continue;
    const { x, y } = mask.toLocal(point);
    if (!mask.getLocalBounds().rectangle.contains(x, y)) return true;
  }
  return false;
}

let reader: CanvasRenderingContext2D | null = null;

function alphaAt({ source, frame, trim }: Texture, x: number, y: number): number {
  const resource: unknown = source.resource;
  if (!(resource instanceof HTMLImageElement || resource instanceof HTMLCanvasElement)) return 255;
  reader ??= document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!reader) return 255;
  const left = (frame.x + x - (trim?.x ?? 0)) * source.resolution;
  const top = (frame.y + y - (trim?.y ?? 0)) * source.resolution;
  reader.clearRect(0, 0, 1, 1);
  reader.drawImage(resource, left, top, 1, 1, 0, 0, 1, 1);
  return reader.getImageData(0, 0, 1, 1).data[3];
}
