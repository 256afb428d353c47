/*
 * What a player sees on the screen, and what her finger reaches.
 */
import { type Container, type PointData, Sprite, Text, type Texture } from 'pixi.js';
import { cache } from '../src/engine/files/AssetCache';
import { Pointer } from '../src/engine/input/Pointer';
import { Pressable } from '../src/engine/input/Pressable';
import { isShown } from '../src/engine/isShown';
import type { Game } from '../src/Game';

/** Something that a finger can press now, and where. */
export interface Target extends PointData {
  /** The key of its picture, or its words. */
  name: string;
}

/** A picture by its key, or words as they stand on the screen. */
export type Name = string | RegExp;

const textOf = (node: Container): string => ('text' in node && typeof node.text === 'string' ? node.text : '');

const stripsByFrame = new WeakMap<Texture, string>();

function pictureOf(node: Container): string {
  if (!(node instanceof Sprite) || node instanceof Text) return '';
  const { texture } = node;
  if (!stripsByFrame.has(texture)) {
    const [key = ''] = [...cache.strips].find(([, { frames }]) => frames.includes(texture)) ?? [];
    stripsByFrame.set(texture, key);
  }
  return stripsByFrame.get(texture) || (texture.label ?? '');
}

/** It and all in it, from back to front. */
const shownIn = (node: Container): Container[] => (node.visible && node.alpha > 0 ? [node, ...node.children.flatMap(shownIn)] : []);

/** Line breaks are the layout's. */
const inOneLine = (text: string) => text.replace(/\s+/g, ' ').trim();

const isNamed = (node: Container, name: Name): boolean => {
  const names = [textOf(node), inOneLine(textOf(node)), pictureOf(node)];
  return names.some((own) => own !== '' && (typeof name === 'string' ? own === name : name.test(own)));
};

/** All that can be read, from back to front. */
export const textsOn = ({ app }: Game): string[] =>
  shownIn(app.stage)
    .map((node) => inOneLine(textOf(node)))
    .filter(Boolean);

export const isSeen = ({ app }: Game, name: Name): boolean => shownIn(app.stage).some((node) => isNamed(node, name));

const isOnScreen = ({ x, y }: PointData, { game_width, game_height }: Game) => x > 0 && x < game_width && y > 0 && y < game_height;

/** What a press at this place reaches. */
export function pressedAt({ input }: Game, place: PointData): Pressable | undefined {
  const finger = Object.assign(new Pointer(0), { x: place.x, y: place.y });
  return input['pressableAt'](finger);
}

function middleOf(node: Container): PointData {
  const { x, y, width, height } = node.getLocalBounds().rectangle;
  return node.toGlobal({ x: x + width / 2, y: y + height / 2 });
}

const namedOn = (game: Game, name: Name): { node: Container; place: PointData }[] =>
  shownIn(game.app.stage)
    .filter((node) => isNamed(node, name))
    .map((node) => ({ node, place: middleOf(node) }))
    .filter(({ place }) => isOnScreen(place, game));

/** Where a picture or words stand on the screen, whether or not they can be pressed. */
export const middlesOf = (game: Game, name: Name): PointData[] => namedOn(game, name).map(({ place }) => place);

/** Where a picture or words can be pressed: they, or what they lie on, take a press there. */
export function placesOf(game: Game, name: Name): PointData[] {
  if (game.input.isLocked) return [];
  const drawn = shownIn(game.app.stage);
  const takesPress = (node: Container, place: PointData) => {
    const pressed = pressedAt(game, place);
    return pressed?.isActive && (drawn.indexOf(pressed.node) <= drawn.indexOf(node) || shownIn(node).includes(pressed.node));
  };
  return namedOn(game, name)
    .filter(({ node, place }) => takesPress(node, place))
    .map(({ place }) => place);
}

/** Everything that a finger can press now. */
export function targetsOn(game: Game): Target[] {
  if (game.input.isLocked) return [];
  return [...Pressable.all].flatMap((press) => {
    if (!press.enabled || !press.isActive || !isShown(press.node)) return [];
    const place = placesIn(press).find((place) => isOnScreen(place, game) && pressedAt(game, place) === press);
    return place ? [{ x: place.x, y: place.y, name: nameOf(press.node) }] : [];
  });
}

/** Shares of its width and height at which something may lie free. */
const shares = [
  [0.5, 0.5],
  [0.3, 0.5],
  [0.7, 0.6],
] as const;

function placesIn({ area, node }: Pressable): PointData[] {
  const shape = area ?? (node instanceof Sprite ? node.bounds.rectangle : node.getLocalBounds().rectangle);
  const { x, y, width, height } = shape.getBounds();
  return shares.map(([across, down]) => node.toGlobal({ x: x + across * width, y: y + down * height }));
}

function nameOf(node: Container): string {
  const nodes = shownIn(node);
  return pictureOf(node) || nodes.map((node) => inOneLine(textOf(node))).find(Boolean) || nodes.map(pictureOf).find(Boolean) || '';
}
