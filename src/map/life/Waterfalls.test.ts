/*
 * Switches the effects on and off around a Waterfalls whose view lies right on the first
 * waterfall.
 */
import { expect, it } from 'vitest';
import type { MapView } from '../MapView';
import { Waterfalls } from './Waterfalls';

it('are heard as soon as the player switches the effects on', () => {
  let isOn = false;
  const played: { volume: number }[] = [];
  const play = () => {
    const sound = { volume: 0 };
    if (isOn) played.push(sound);
    // Undefined while the effects are off, so the next update asks for the sound again.
    return isOn ? sound : undefined;
  };
  const camera = { centre: { x: 3219, y: 120 }, scale: 0.8 };
  // A width of 4000 leaves out the waterfall at 4300; one remains, with two sounds.
  const map = { camera, size: { width: 4000 }, game: { sounds: { play, wantsEffects: () => isOn } } } as unknown as MapView;
  const waterfalls = new Waterfalls(map);
  const hear = () => {
    waterfalls.update();
    return played.map(({ volume }) => volume > 0);
  };
  expect(hear()).toEqual([]);
  isOn = true;
  // The second update must reuse both sounds, or the list would grow.
  expect([hear(), hear()]).toEqual([
    [true, true],
    [true, true],
  ]);
  isOn = false;
  expect(hear()).toEqual([false, false]);
});
