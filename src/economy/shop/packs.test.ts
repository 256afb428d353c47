/*
 * Checks what packs and offers hold, without buying anything. Both tests open the same thing again
 * after changing the record by hand, so the helpers are functions that read it anew.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from '../../record';
import { startGame } from '../../record/samples/startGame';
import { openOffer, openPack, ownedBuilding } from './packs';

it('the first pack of each kind holds half as much again', () => {
  const { config } = startGame(defaultRecord());
  const rubies = () => openPack(config, { kind: 'rubies', value: 20 });
  expect(rubies()).toMatchObject({ goods: { diamonds: 30 }, text: '20 + 10 Rubies' });
  config.global.firstTimeInApp.rubies = true;
  expect(rubies()).toMatchObject({ goods: { diamonds: 20 }, text: '20 Rubies' });
  // The mark on rubies leaves the other kinds alone: 50 plus half makes 75.
  expect(openPack(config, { kind: 'energized', value: 50 })).toMatchObject({ goods: { freePlays: 75 }, text: '50 + 25 Plays' });
});

it('an offer holds just what it names, and a building only once', () => {
  const { config } = startGame(defaultRecord());
  const open = () =>
    openOffer(config, [
      { type: 'premium_building', value: 1 },
      { type: 'rubies', value: 500 },
      { type: 'energized', value: 25 },
    ]);
  expect(open()).toMatchObject({ goods: { diamonds: 500, freePlays: 25 }, buildings: [1] });
  config.global.owned_premium_buildings.push(ownedBuilding(1));
  expect(open().buildings).toEqual([]);
  // The owned building keeps its place in the list, though it is no longer given.
  expect(open().parts.map(({ text }) => text)).toEqual(['Observatory', '500 Rubies', '25 Plays']);
});
