/*
 * Tests the laying of words in a grid, the choice of the words and the rules of a stroke. The grid
 * tests run many seeded deals, so they repeat exactly, and they play each deal through the same
 * enter and release that the board uses. The stroke tests write known letters over the corner of a
 * grid, as the laid places are random.
 */
import { describe, expect, it } from 'vitest';
import games from '../../../../content/popUpFunHouseReminder/fun_house_config.json';
import { seeded } from '../../../record/samples/seeded';
import { type Cell, cellAt, layWords } from './layWords';
import { chooseWords, WordSearch } from './WordSearch';

const { columns, words: list } = games[6].mode1!.levels[0];

const spelled = (letters: string[][], cells: Cell[]) => cells.map(({ row, column }) => letters[row][column]).join('');

function stroke(play: WordSearch, cells: Cell[]): string | undefined {
  for (const cell of cells) play.enter(cell);
  return play.release();
}

describe('the grid', () => {
  it('can always be laid, and solved to the end by its hints', () => {
    const random = seeded();
    for (let deal = 0; deal < 60; deal += 1) {
      const play = new WordSearch(chooseWords(list, random), columns, random);
      // 7 rows of 11 letters make 77; a cell left empty would shorten the text.
      expect(play.grid.letters.flat().join('')).toMatch(/^[A-Z]{77}$/);
      // The hint moves on to another word as soon as one is found, so the loop ends when none is
      // hidden. A word that cannot be spelled fails the check inside instead of looping on.
      while (play.hinted) {
        const hinted = play.hinted;
        const cells = [...hinted.word].map((_, at) => cellAt(hinted, at));
        expect(stroke(play, cells)).toBe(hinted.word);
      }
      expect(play.isSolved).toBe(true);
    }
  });

  it('crosses words only where their letters agree', () => {
    const random = seeded();
    for (let deal = 0; deal < 50; deal += 1) {
      // Each word fills a whole line of the small grid, so words have to share cells. Laying that
      // gave up would return undefined and fail here.
      const { letters, words } = layWords(['ABC', 'CDE', 'EFA'], { columns: 3, rows: 3 }, random)!;
      for (const laid of words)
        expect(
          spelled(
            letters,
            [0, 1, 2].map((at) => cellAt(laid, at)),
          ),
        ).toBe(laid.word);
    }
  });

  it('gives up on words that find no room, however many there are', () => {
    // Ten letters, while the longest line has nine cells: there is no place to try at all.
    expect(layWords(['WATERMILLS'], { columns: 9, rows: 7 }, seeded())).toBeUndefined();
    // Nine letters fit only into the rows, as columns and slanting lines have at most seven cells.
    // Eight words for seven rows cannot work, and the search must end by its limits rather than
    // try every order.
    const rows = Array.from({ length: 8 }, (_, at) => `LONGWORD${at}`);
    expect(layWords(rows, { columns: 11, rows: 7 }, seeded())).toBeUndefined();
  });
});

it('draws ten different words, and refuses a list that has fewer', () => {
  expect(new Set(chooseWords(' one;two,three\nfour,five,six,seven,eight,nine,ten', seeded())).size).toBe(10);
  // Ten entries but nine different words: the count goes by distinct ones.
  expect(() => chooseWords('one,two,two,three,four,five,six,seven,eight,nine', seeded())).toThrow();
});

describe('a stroke', () => {
  const play = () => {
    const search = new WordSearch(['DOG', 'CAT'], 11, seeded());
    // The corner now reads D O X G above X X G X, so DOG can be drawn with a bend to the second
    // row.
    search.grid.letters[0].splice(0, 4, 'D', 'O', 'X', 'G');
    search.grid.letters[1].splice(0, 4, 'X', 'X', 'G', 'X');
    return search;
  };
  const at = (row: number, column: number) => ({ row, column });

  it('may bend, and finds each word once', () => {
    const search = play();
    // The first cell comes twice, as when a finger rests on it, and must count once.
    expect(stroke(search, [at(0, 0), at(0, 0), at(0, 1), at(1, 2)])).toBe('DOG');
    expect(stroke(search, [at(0, 0), at(0, 1), at(1, 2)])).toBeUndefined();
    expect([...search.found]).toEqual(['DOG']);
  });

  it('breaks at a jump, and begins anew with the next letter', () => {
    const search = play();
    // From column 1 to 3 is a jump, though the letters would spell DOG.
    expect(stroke(search, [at(0, 0), at(0, 1), at(0, 3)])).toBeUndefined();
    // The cell that a jump lands on is not taken itself; otherwise this would spell XDOG.
    expect(stroke(search, [at(0, 3), at(1, 1), at(0, 0), at(0, 1), at(1, 2)])).toBe('DOG');
  });

  it('spells a word from its first letter on', () => {
    expect(stroke(play(), [at(1, 2), at(0, 1), at(0, 0)])).toBeUndefined();
  });
});
