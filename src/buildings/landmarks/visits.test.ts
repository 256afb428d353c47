/*
 * Follows one visit of the ship and of the plane through its states, changing the record by hand
 * between the checks.
 */
import { expect, it } from 'vitest';
import { defaultRecord, row } from '../../record';
import { startGame } from '../../record/samples/startGame';
import { endVisit, scheduleOf, visitOf } from './visits';

it.each(['lakeDock', 'airport'] as const)('the %s is visited once restored and emptied, and again ten stars later', (name) => {
  const { config } = startGame(defaultRecord());
  const landmark = row(config.global.special_buildings, name === 'lakeDock' ? 1 : 2);
  config.stars = 700;
  expect(visitOf(config, name)).toBe('away');
  Object.assign(landmark, { built: true, giftReceive: true });
  expect(visitOf(config, name)).toBe('away');
  landmark.giftReceive = false;
  expect(visitOf(config, name)).toBe('arriving');
  scheduleOf(config, name).firstSeen = true;
  expect(visitOf(config, name)).toBe('waiting');
  endVisit(config, name);
  // The visit ended at 700 stars, so leaving falls on 707 and the next arrival on 710. Both bounds
  // are exact: 706 is still "staying", 707 is "away", 710 is "arriving".
  const later = [0, 6, 7, 9, 10].map((stars) => visitOf({ ...config, stars: 700 + stars }, name));
  expect(later).toEqual(['staying', 'staying', 'away', 'away', 'arriving']);
});
