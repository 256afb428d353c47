/*
 * Makes the pictures of the ship and the plane and hands them back to the caller. A new one starts
 * away from its place, sounds, and glides there; otherwise it is put there at once, though the
 * plane fades in either way.
 */
import type { Container } from 'pixi.js';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { MapView } from '../../map/MapView';

/**
 * Rotations are in radians, so 15 degrees become about 0.26.
 */
const degrees = Math.PI / 180;
export const atDock = { x: 2045, y: 352 };
const onRunway = { x: -135, y: 10 };

/** The ship at the dock. A new one sails in. */
export function comeByShip(map: MapView, isNew: boolean): Picture {
  const { clock, sounds } = map.game;
  const ship = new Picture('lake_dock_boat', { ...(isNew ? { x: 1852, y: 247, alpha: 0 } : atDock), anchor: 0.5 });
  map.stand(ship);
  // The rocking turns only the rotation, so it can run on endlessly beside the tween that moves
  // the ship in.
  clock.tween(ship, { rotation: -1.4 * degrees }, 1000, { yoyo: true, repeat: Number.POSITIVE_INFINITY });
  if (isNew) {
    sounds.play('ship_horn_audio');
    clock.tween(ship, { ...atDock, alpha: 1 }, 6000, { ease: 'Exponential.Out' });
  }
  return ship;
}

/** The plane on the runway. A new one lands. */
export function comeByPlane({ clock, sounds }: Game, airport: Container, isNew: boolean): Picture {
  const inTheAir = { x: -435, y: -120, rotation: 15 * degrees };
  const place = isNew ? inTheAir : onRunway;
  const plane = new Picture('special_building_2_plane', { ...place, scale: 0.5, alpha: 0, anchor: 0.5, parent: airport });
  clock.tween(plane, { alpha: 1 }, isNew ? 1500 : 300);
  if (isNew) {
    sounds.play('plane_sound', { volume: 0.3 });
    clock.tween(plane, { ...onRunway, rotation: 0 }, 4000, { ease: 'Exponential.Out' });
  }
  return plane;
}
