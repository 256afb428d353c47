/*
 * Checks that a glide of the camera ends early, both when another place is shown and when the
 * player presses. A hand-driven clock replaces real time, and the game is a stub with just what
 * MapCamera touches.
 */
import { expect, it, vi } from 'vitest';
import { Clock } from '../engine/Clock';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';

// Static imports are hoisted and would run before this stub, so PixiJS and the camera are imported
// dynamically after it.
vi.stubGlobal('navigator', { userAgent: 'Node.js' });
const { Container } = await import('pixi.js');
const { MapCamera } = await import('./MapCamera');

/** Halfway from one place to another. */
function setOut() {
  const clock = new Clock();
  const input = Object.fromEntries(['onDown', 'onMove', 'onWheel', 'onPinch'].map((name) => [name, new Signal<[object]>()]));
  const game = { clock, game_width: 1000, game_height: 500, input, popUps: { isMapFree: true } } as unknown as Game;
  const camera = new MapCamera(game, new Container(), { width: 6000, height: 2000 });
  camera.show({ x: 1000, y: 1000 }, 1);
  const glide = camera.glideTo({ x: 3000, y: 1000 }, 1000, 'Linear');
  // Half of 1000 ms on a linear ease: 1000 + (3000 - 1000) / 2 = 2000.
  clock.update(500);
  expect(camera.centre).toMatchObject({ x: 2000 });
  return { camera, clock, glide, input };
}

it('stays at a place that is shown at once, although it was on its way to another one', async () => {
  const { camera, clock, glide } = setOut();
  camera.show({ x: 4000, y: 1000 });
  clock.update(500);
  expect(camera.centre).toMatchObject({ x: 4000, y: 1000 });
  // Passes only if the interrupted glide still settles its promise; otherwise the test would time
  // out.
  await glide;
});

it('stops where the player presses, so that what she has aimed at stays there', async () => {
  const { camera, clock, glide, input } = setOut();
  input.onDown.dispatch({});
  clock.update(500);
  expect(camera.centre).toMatchObject({ x: 2000 });
  await glide;
});
