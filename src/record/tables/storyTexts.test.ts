/*
 * Checks the written texts of the game against the room they get on screen, and the story against
 * a fixed plan of who talks where. Real font files do the measuring: countLines wraps a text, and
 * misfits returns the texts that break a limit, so a failing test prints the offending texts
 * themselves. The conversations and tutorial steps are also checked as their builders return them,
 * not just as the JSON holds them.
 */
import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import { describe, expect, it } from 'vitest';
import letters from '../../../content/boot/messages.json';
import story from '../../../content/story/conversations.json';
import texts from '../../../content/story/texts.json';
import { conversations } from '../../../tools/assets/chapters';
import { type ConversationTable, rows } from '../types';
import { tutorialSteps } from './tutorialSteps';

const font = (family: string) => {
  // The copy gives the bytes an ArrayBuffer of their own. The one behind a Node Buffer may be a
  // larger shared pool, in which the font need not start at byte 0.
  const { buffer } = new Uint8Array(readFileSync(`node_modules/@fontsource/${family}/files/${family}-latin-400-normal.woff`));
  return opentype.parse(buffer);
};
const gameFont = font('acme');
const letterFont = font('kalam');

interface Box {
  font?: opentype.Font;
  size: number;
  width: number;
  lines: number;
}

/** Lines that a text takes when it wraps at blanks, as the game's texts do. */
function countLines(text: string, { font = gameFont, size, width }: Box): number {
  return text.split('\n').reduce((lines, paragraph) => {
    let line = '';
    for (const word of paragraph.split(' ')) {
      const longer = line ? `${line} ${word}` : word;
      const fits = font.getAdvanceWidth(longer, size) <= width;
      // The first word of a paragraph never causes a break, however wide it is; its line is
      // counted at the paragraph's end.
      if (line && !fits) lines++;
      line = fits ? longer : word;
    }
    // An empty paragraph takes a line too: "a\n\nb" gives 1 + 1 + 1 = 3.
    return lines + 1;
  }, 0);
}

/** The texts that don't fit their box or need a letter that the font lacks. */
const misfits = (texts: string[], box: Box) =>
  texts.filter(
    (text) => countLines(text, box) > box.lines || [...text].some((c) => c !== '\n' && !(box.font ?? gameFont).charToGlyphIndex(c)),
  );

const tables = Object.entries(story) as unknown as [string, ConversationTable][];

describe('the story', () => {
  /** By scene: how many lines and with whom, for its own talk and those of its two clues. 10 is the dog, 0 nobody. */
  const plan = {
    chapter1_level1: '4 with 2, 2 with 10, 2 with 0',
    chapter1_level2: '3 with 3, 3 with 2, 2 with 0',
    chapter1_level3: '2 with 4, 4 with 4, 2 with 4',
    chapter1_level4: '6 with 4, 6 with 4, 7 with 4',
    chapter1_level5: '7 with 2, 3 with 2, 3 with 0',
    chapter1_level6: '4 with 3, 4 with 3, 1 with 0',
    chapter2_level1: '9 with 5, 3 with 5, 3 with 5',
    chapter2_level2: '8 with 3, 1 with 0, 2 with 0',
    chapter2_level3: '6 with 6, 9 with 6, 1 with 0',
    chapter2_level4: '4 with 5, 2 with 0, 1 with 0',
    chapter2_level5: '5 with 3, 5 with 3, 3 with 0',
    chapter2_level6: '3 with 6, 3 with 6, 1 with 0',
  };

  it.each(Object.entries(plan))('tells %s with the characters whose pictures are loaded for it', (scene, expected) => {
    const talks = ['', '_clue1', '_clue2'].map((clue) => {
      const lines = rows((story as unknown as Record<string, ConversationTable>)[`conversation_${scene}${clue}`]);
      // A second partner within one talk would read "4 with 2 and 3" and so fail the comparison.
      return `${lines.length} with ${[...new Set(lines.map((line) => line.character_right))].join(' and ')}`;
    });
    expect(talks.join(', ')).toBe(expected);
  });

  it('lets only people speak, in two lines at most', () => {
    const silent = [0, 10];
    // An absent table becomes one with nothing but index 0, which rows drops, so it adds no lines.
    const talks = Object.entries(conversations()).map(([name, table]) => [name, rows(table ?? [''])] as const);
    for (const [name, lines] of talks) {
      const speakers = lines.map((line) => (line.talk === 'left' ? line.character_left : line.character_right));
      expect(
        speakers.some((speaker) => silent.includes(speaker)),
        name,
      ).toBe(false);
    }
    // Counts every table of the story file, not just the planned scenes, whose lines add up to
    // 134. Adding or removing a line there means changing this number.
    expect(tables.flatMap(([, table]) => rows(table))).toHaveLength(148 + 2);
    const messages = talks.flatMap(([, lines]) => lines.map(({ message }) => message));
    expect(misfits(messages, { size: 34, width: 860, lines: 2 })).toEqual([]);
  });
});

it('fits every tutorial text into its bubble', () => {
  for (const { message = '', bg, inPopUp_pic } of Object.values(tutorialSteps())) {
    // The order matters: a scene bubble is 300 wide even with a picture, and only the other kinds
    // widen from 253 to 390 for one.
    const width = bg === 'scene' ? 300 : inPopUp_pic ? 390 : 253;
    expect(misfits([message], { size: 24, width, lines: bg === 'noAvatar' ? 3 : 4 })).toEqual([]);
  }
});

it('fits letters, film captions and chapter announcements into theirs', () => {
  const messages = letters.map((letter) => letter.message);
  expect(misfits(messages, { font: letterFont, size: 34, width: 626, lines: 9 })).toEqual([]);
  expect(misfits(Object.values(texts.captions), { size: 40, width: 1024, lines: 1 })).toEqual([]);
  const announcements = texts.chapters.map((chapter) => chapter.description);
  expect(misfits(announcements, { size: 24, width: 380, lines: 2 })).toEqual([]);
});
