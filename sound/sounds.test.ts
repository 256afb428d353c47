/*
 * Compares the audio keys planned for desktop and iOS with the tunes and effects that exist.
 */
import { expect, it } from 'vitest';
import { assetsFor } from '../tools/assets/plan';
import { soundKeys } from './keys';
import { effects, tunes } from './sounds';

const loaded = [...assetsFor('desktop'), ...assetsFor('ios')].filter(({ kind }) => kind === 'audio').map(({ key }) => key);

// Only the loaded side is a set, so two tunes with one name fail too.
it('has a sound for every key that the game loads, and none besides', () => {
  const played = new Set(loaded.map((key) => soundKeys[key] ?? key));
  expect([...played].sort()).toEqual([...tunes.map(({ name }) => name), ...Object.keys(effects)].sort());
  expect(Object.keys(soundKeys).filter((key) => !loaded.includes(key))).toEqual([]);
});
