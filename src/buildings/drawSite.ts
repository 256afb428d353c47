import { Graphics, type PointData } from 'pixi.js';
import { Group } from '../engine/Group';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { BakedPicture } from '../ui/generic/BakedPicture';

interface Footprint {
  /** x, y, x, y ... around the building's position. */
  selection?: readonly number[];
}

/** How far the trampled edge of the ground reaches down. */
const edge = 30;
/** On a footprint so wide, crane and sign have their own size. */
const fullWidth = 270;

/** A fenced building site, as large as what is being built there. It is one picture, since a valley may have many. */
export function drawSite(game: Game, { selection = [] }: Footprint): Picture {
  const corners = cornersOf(selection);
  const site = new Group();
  const ground = new Group({ parent: site });
  const shape = (color: number) => new Graphics().poly([...selection]).fill(color);
  ground.addChild(shape(0x422e16));
  new Picture('construction_dark_texture', { anchor: 0.5, parent: ground });
  const lower = ground.addChild(shape(0x563b1e));
  lower.y = edge;
  const outline = site.addChild(shape(0xffffff));
  ground.mask = outline;

  for (const [at, corner] of corners.entries()) addFence(site, corner, corners.at(at - 1)!);
  for (const corner of corners) new Picture('construction_pole', { ...corner, anchor: { x: 0, y: 1 }, parent: site });

  const { left, top, width, height } = outline.getLocalBounds().rectangle;
  const scale = width / fullWidth;
  const stand = { anchor: { x: 0.5, y: 1 }, parent: site };
  new Picture('construction_works', { ...stand, x: left + 0.54 * width, y: top + 0.76 * height, scale });
  new Picture('under_construction', { ...stand, x: left + 0.3 * width, y: top + 0.94 * height, scale: 0.85 * scale });
  return new BakedPicture(game, site, {});
}

function cornersOf(selection: readonly number[]): PointData[] {
  const corners: PointData[] = [];
  for (let at = 0; at < selection.length; at += 2) corners.push({ x: selection[at], y: selection[at + 1] });
  return corners;
}

function addFence(parent: Group, from: PointData, to: PointData): void {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const rotation = Math.atan2(dy, dx);
  new Picture('construction_line', { ...from, anchor: { x: 0, y: 0.5 }, width: Math.hypot(dx, dy), rotation, parent });
}
