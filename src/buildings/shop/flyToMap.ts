import type { PointData, Texture } from 'pixi.js';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { MapCamera } from '../../map/MapCamera';

/** A picture as it is seen on the screen. */
export interface Seen extends PointData {
  picture: Texture;
  width: number;
  height: number;
}

/** How long the player looks at the map before something comes down on it. */
const pause = 500;

/** Brings what was taken in the shop from its card down onto the map, where it grows or shrinks to its size there. */
export function flyToMap(
  game: Game,
  camera: Pick<MapCamera, 'scale' | 'toScreen'>,
  { picture, ...seen }: Seen,
  place: PointData,
  building: string,
  onLanded: () => void,
): void {
  const { clock, input, sounds, hud } = game;
  const lock = 'something flies to the map';
  input.lock(lock);
  const flying = new Picture(picture, { ...seen, anchor: 0.5, parent: hud });
  const { width, height } = game.cache.picture(building);
  clock.after(pause, () => {
    sounds.play('shop_animation_sound_2');
    const { scale } = camera;
    const goal = { ...camera.toScreen(place), width: width * scale, height: height * scale };
    clock.tween<Picture>(flying, goal, 400, { ease: 'Exponential.Out', onEnd: land });
  });
  const land = () => {
    input.unlock(lock);
    onLanded();
    clock.tween(flying, { alpha: 0 }, 500, { delay: 100, onEnd: () => flying.destroy() });
  };
}
