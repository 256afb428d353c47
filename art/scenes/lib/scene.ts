import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Area } from './brush';
import { illuminate } from './light';
import { bounds, cut, draw, type Pixels, picture } from './pixels';
import { type PlacedThing, place, rimEdge, type Thing } from './things';

/** A hidden-object scene: painted scenery from back to front, the light on all of it, and the things to find. */
export interface Scene {
  name: string;
  scenery: Readonly<Record<string, string>>;
  light: string;
  things: readonly Thing[];
}

export const canvas = { x: 0, y: 0, width: 1024, height: 576 };

/** Where the finished picture of a thing lies in the scene; x and y are its middle. */
interface Slot extends Area {
  label: string;
}

export interface FinishedThing {
  slot: Slot;
  pixels: Pixels;
  /** Share of the object that scenery does not cover. */
  visible(): number;
}

/** A thing at its place, before the light falls on it; left and top are its corner in the pixels of the scene. */
interface UnlitThing {
  place: Area;
  left: number;
  top: number;
  pixels: Pixels;
  /** Share of the object that scenery does not cover. */
  visible(): number;
}

/** Pieces of scenery, each alone on an empty canvas. */
interface Pieces {
  density: number;
  piece(name: string): Pixels;
}

function piecesOf(scenery: Scene['scenery'], density: number): Pieces {
  const pieces = new Map<string, Pixels>();
  return {
    density,
    piece(name) {
      const drawing = scenery[name];
      if (!drawing) throw new Error(`The scene has no scenery named "${name}"`);
      if (!pieces.has(name)) pieces.set(name, draw(drawing, canvas, density));
      return pieces.get(name)!;
    },
  };
}

/** Makes a picture see-through wherever something in front of it is solid; soft shadows do not count. */
function hideBehind(pixels: Pixels, front: Pixels): Pixels {
  const data = new Uint8ClampedArray(pixels.data);
  for (let at = 3; at < data.length; at += 4) {
    const solidity = Math.min(1, Math.max(0, (front.data[at]! / 255 - 0.5) * 2));
    data[at] = data[at]! * (1 - solidity);
  }
  return { ...pixels, data };
}

const opacity = ({ data }: Pixels) => {
  let sum = 0;
  for (let at = 3; at < data.length; at += 4) sum += data[at]!;
  return sum;
};

/** Everything that stands in front of a thing, as pictures of the given view. */
function frontsOf({ thing, area }: PlacedThing, view: Area, { density, piece }: Pieces): Pixels[] {
  const pixelView = { x: view.x * density, y: view.y * density, width: view.width * density, height: view.height * density };
  const rims = thing.rim ? [draw(rimEdge(area, thing.rim), view, density)] : [];
  return [...(thing.behind ?? []).map((name) => cut(piece(name), pixelView)), ...rims];
}

/** Room around an object for its shadow. */
const margin = 14;

/** Draws one thing as it lies at its place: with its shadow, and without what is in front of it. */
function drawThing(thing: Thing, scenery: Pieces): UnlitThing {
  const { density } = scenery;
  const placed = place(thing);
  const left = Math.floor(placed.area.x - margin);
  const top = Math.floor(placed.area.y - margin);
  const view = { x: left, y: top, width: Math.ceil(placed.area.width + margin * 2), height: Math.ceil(placed.area.height + margin * 2) };
  const fronts = frontsOf(placed, view, scenery);
  const seen = fronts.reduce(hideBehind, draw(placed.shadow + placed.body, view, density));
  const trim = bounds(seen, 20);
  if (!trim) throw new Error(`${thing.label} is completely hidden`);
  return {
    place: {
      x: left + (trim.x + trim.width / 2) / density,
      y: top + (trim.y + trim.height / 2) / density,
      width: trim.width / density,
      height: trim.height / density,
    },
    left: left * density + trim.x,
    top: top * density + trim.y,
    pixels: cut(seen, trim),
    visible() {
      const object = draw(placed.body, view, density);
      return opacity(fronts.reduce(hideBehind, object)) / opacity(object);
    },
  };
}

export interface FinishedScene {
  background: Pixels;
  things: FinishedThing[];
}

/** Turns a scene description into its background and its object pictures, at so many pixels a unit. */
export function finishScene({ scenery, light, things }: Scene, density = 1): FinishedScene {
  const shine = draw(light, canvas);
  const pieces = piecesOf(scenery, density);
  return {
    background: illuminate(draw(Object.values(scenery).join(''), canvas, density), shine, density),
    things: things.map((thing) => {
      const { place, left, top, pixels, visible } = drawThing(thing, pieces);
      return { slot: { ...place, label: thing.label }, pixels: illuminate(pixels, shine, density, left, top), visible };
    }),
  };
}

/** Writes bg.png, item0.png to item49.png and layout.json into a folder. */
export async function saveScene({ background, things }: FinishedScene, folder: string): Promise<void> {
  mkdirSync(folder, { recursive: true });
  await picture(background).png().toFile(join(folder, 'bg.png'));
  await Promise.all(
    things.map(({ pixels }, index) =>
      picture(pixels)
        .png()
        .toFile(join(folder, `item${index}.png`)),
    ),
  );
  const layout = Object.fromEntries(things.map(({ slot }, index) => [`item${index}`, slot]));
  writeFileSync(join(folder, 'layout.json'), `${JSON.stringify(layout, null, 1)}\n`);
}
