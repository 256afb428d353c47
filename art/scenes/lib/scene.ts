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

/** What every thing of one scene is finished with. */
interface Studio {
  density: number;
  light: Pixels;
  /** A piece of scenery alone on an empty canvas. */
  piece(name: string): Pixels;
}

function studio(scene: Scene, density: number): Studio {
  const pieces = new Map<string, Pixels>();
  return {
    density,
    light: draw(scene.light, canvas, density),
    piece(name) {
      const drawing = scene.scenery[name];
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
function frontsOf({ thing, area }: PlacedThing, view: Area, { density, piece }: Studio): Pixels[] {
  const pixelView = { x: view.x * density, y: view.y * density, width: view.width * density, height: view.height * density };
  const rims = thing.rim ? [draw(rimEdge(area, thing.rim), view, density)] : [];
  return [...(thing.behind ?? []).map((name) => cut(piece(name), pixelView)), ...rims];
}

/** Room around an object for its shadow. */
const margin = 14;

/** Draws one thing as it looks at its place: shadow, cover, light. */
function finishThing(thing: Thing, tools: Studio): FinishedThing {
  const { density, light } = tools;
  const placed = place(thing);
  const left = Math.floor(placed.area.x - margin);
  const top = Math.floor(placed.area.y - margin);
  const view = { x: left, y: top, width: Math.ceil(placed.area.width + margin * 2), height: Math.ceil(placed.area.height + margin * 2) };
  const fronts = frontsOf(placed, view, tools);
  const whole = illuminate(draw(placed.shadow + placed.body, view, density), light, left * density, top * density);
  const seen = fronts.reduce(hideBehind, whole);
  const trim = bounds(seen, 20);
  if (!trim) throw new Error(`${thing.label} is completely hidden`);
  const slot = {
    x: left + (trim.x + trim.width / 2) / density,
    y: top + (trim.y + trim.height / 2) / density,
    width: trim.width / density,
    height: trim.height / density,
    label: thing.label,
  };
  const visible = () => {
    const object = draw(placed.body, view, density);
    return opacity(fronts.reduce(hideBehind, object)) / opacity(object);
  };
  return { slot, pixels: cut(seen, trim), visible };
}

export interface FinishedScene {
  background: Pixels;
  things: FinishedThing[];
}

/** Turns a scene description into its background and its object pictures. */
export function finishScene(scene: Scene, density = 1): FinishedScene {
  const tools = studio(scene, density);
  const background = illuminate(draw(Object.values(scene.scenery).join(''), canvas, density), tools.light);
  return { background, things: scene.things.map((thing) => finishThing(thing, tools)) };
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
