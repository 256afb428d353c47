/*
 * Takes one record through the sharing prompts step by step; each expectation builds on the flags
 * set before it.
 */
import { expect, it } from 'vitest';
import { lateRecord } from '../../record/samples/lateRecord';
import { shareIsDue } from './shareIsDue';

it('asks a phone player with little energy, and once more after another scene that left her with little', () => {
  const config = Object.assign(lateRecord(), { device: 'android' as const, energy: 30 });
  const { share_data, global } = config;
  Object.assign(global.freePlays, { buyed: false, counter: 0 });
  expect(shareIsDue(config)).toBe(false);
  // The first prompt hangs on energy: 30 is still enough, 29 is not.
  config.energy = 29;
  expect(shareIsDue(config)).toBe(true);
  expect(shareIsDue({ ...config, device: 'desktop' })).toBe(false);
  expect(shareIsDue({ ...config, global: { ...global, freePlays: { ...global.freePlays, buyed: true, counter: 1 } } })).toBe(false);
  // From here energy no longer counts, only the flags of the second prompt.
  share_data.config.first_shown = true;
  expect(shareIsDue(config)).toBe(false);
  share_data.config.show_second_popup = true;
  expect(shareIsDue(config)).toBe(true);
  share_data.config.second_shown = true;
  expect(shareIsDue(config)).toBe(false);
  // Clearing second_shown leaves first_shared as the only reason for the refusal.
  Object.assign(share_data.config, { first_shared: true, second_shown: false });
  expect(shareIsDue(config)).toBe(false);
});
