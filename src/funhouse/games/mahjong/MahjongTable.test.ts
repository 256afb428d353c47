/*
 * Tests the choice of layouts, the rule for free tiles and the answers to taps, and then plays
 * each layout to the end with random pairs. Small tables are written as rows of text and read like
 * real layouts.
 */
import { expect, it } from 'vitest';
import levels from '../../../../content/mahjonggGame/mahjong_levels.json';
import { pick } from '../../../record/random';
import { seeded } from '../../../record/samples/seeded';
import { chooseLayout, readLayout } from './layouts';
import { MahjongTable } from './MahjongTable';

const table = (...rows: string[]) => new MahjongTable(readLayout({ name: '', level: rows.join('\r\n') }).places, seeded());

it('deals the six smallest layouts first, then any of the others', () => {
  const names = [0, 1, 2, 3, 4, 5].map((won) => chooseLayout(levels, won, seeded()).name);
  expect(names).toEqual(['level_9', 'level_1', 'level_5', 'level_10', 'level_6', 'level_3']);
  const random = seeded();
  const later = new Set(Array.from({ length: 150 }, () => chooseLayout(levels, 6, random).name));
  expect(later.size).toBe(20);
  expect([...later]).not.toEqual(expect.arrayContaining(names));
});

it('frees a tile that has an open side and nothing on it', () => {
  // In the lowest layer columns 1 and 2 are covered by higher tiles, while 0 and 3 have an open
  // side.
  const { free } = table('::::', '####', '  :', '####', ' :');
  expect(free.map(({ column, layer }) => [column, layer])).toEqual([
    [3, 0],
    [0, 0],
    [2, 1],
    [1, 2],
  ]);
});

it('takes away two free tiles of one face, and lets go of two different ones', () => {
  const play = table(':::', ':');
  // Tiles are laid from right to left, so the rightmost comes first.
  const [right, middle, left, below] = play.tiles;
  for (const tile of [right, middle, left]) tile.face = 1;
  below.face = 2;
  // 'different' lets go of both tiles, so the right one must be tapped again. 'blocked' leaves it
  // selected, and the left one then matches.
  expect([middle, right, right, right, below, right, middle, left].map((tile) => play.tap(tile))).toEqual([
    'blocked',
    'selected',
    'dropped',
    'selected',
    'different',
    'selected',
    'blocked',
    'matched',
  ]);
  expect(play.tiles).toEqual([middle, below]);
});

/** Takes pairs at random, and goes on as the game does when there is none. */
function playToTheEnd(play: MahjongTable, random: () => number): void {
  while (play.tiles.length > 0) {
    const { matches } = play;
    if (matches.length > 0) {
      for (const tile of pick(matches, random)) play.tap(tile);
    } else if (play.isLoneStack) play.split();
    else {
      play.reshuffle();
      // Outside a lone stack the deal begins with two free tiles and gives them one face.
      expect(play.matches.length).toBeGreaterThan(0);
    }
  }
}

it.each(levels)('can always be won: $name', (level) => {
  const random = seeded(level.level.length);
  const { places } = readLayout(level);
  // The deals share one random, so each goes on from where the last one stopped.
  for (let deal = 0; deal < 15; deal += 1) playToTheEnd(new MahjongTable(places, random), random);
});
