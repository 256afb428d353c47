import { Texture } from 'pixi.js';
import { decimate } from '../engine/decimate';
import type { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { ShopItemRecord } from '../record';
import { playForever } from '../ui/playForever';
import { drawSite } from './drawSite';

/** Lets a picture show a building as it stands: finished, with what moves on it, or as a building site. */
export function dressBuilding(game: Game, picture: Picture, item: ShopItemRecord, isSite: boolean): void {
  decimate(picture.children);
  picture.show(isSite ? Texture.EMPTY : item.source);
  if (isSite) picture.addChild(drawSite(game, item));
  else if (item.animation) playForever(`${item.source}_animation`, 10, { anchor: 0.5, parent: picture });
}
