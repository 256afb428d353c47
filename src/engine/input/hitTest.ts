import { type Container, type PointData, Sprite, type Texture } from 'pixi.js';
import { isShown } from '../isShown';
import { isAbove } from './drawingOrder';
import { topModal } from './modals';
import type { Pressable } from './Pressable';

/** How solid a pixel must be to take a press where the exact shape counts. */
const solid = 200;

/** The pressable that a press at this point of the canvas belongs to: the highest priority, then the topmost. Below a modal object nothing can be pressed. */
export function findPressed(candidates: Iterable<Pressable>, point: PointData): Pressable | undefined {
  let best: Pressable | undefined;
  const modal = topModal();
  for (const candidate of candidates) {
    if (!candidate.enabled || (best && candidate.priority < best.priority)) continue;
    if (best && candidate.priority === best.priority && !isAbove(candidate.node, best.node)) continue;
    if (modal && !isAbove(candidate.node, modal)) continue;
    if (isShown(candidate.node) && isUnder(candidate, point)) best = candidate;
  }
  return best;
}

export function isUnder({ node, area, exact }: Pressable, point: PointData): boolean {
  const { x, y } = node.toLocal(point);
  const shape = area ?? (node instanceof Sprite ? node.bounds.rectangle : node.getLocalBounds().rectangle);
  if (!shape.contains(x, y) || isMaskedOut(node, point)) return false;
  return !exact || !(node instanceof Sprite) || alphaAt(node.texture, x - shape.x, y - shape.y) >= solid;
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

let reader: OffscreenCanvasRenderingContext2D | null = null;

function alphaAt({ source, frame, trim }: Texture, x: number, y: number): number {
  const resource: unknown = source.resource;
  if (!(resource instanceof HTMLImageElement || resource instanceof HTMLCanvasElement)) return 255;
  reader ??= new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true });
  if (!reader) return 255;
  const left = (frame.x + x - (trim?.x ?? 0)) * source.resolution;
  const top = (frame.y + y - (trim?.y ?? 0)) * source.resolution;
  reader.clearRect(0, 0, 1, 1);
  reader.drawImage(resource, left, top, 1, 1, 0, 0, 1, 1);
  return reader.getImageData(0, 0, 1, 1).data[3];
}
