/*
 * Checks balancedWidth against a simple word wrap in which each letter is 10 wide. Narrowing must
 * keep the number of lines and must not make the shortest line shorter.
 */
import { expect, it } from 'vitest';
import { balancedWidth } from './balancedWidth';

const letter = 10;

/** Breaks a text whose letters are all equally wide. */
function wrapped(text: string, width: number): string[] {
  const lines = [''];
  for (const word of text.split(' ')) {
    // trim drops the space that joins a word to the empty first line. A word wider than the limit
    // stays on that line instead of leaving it empty.
    const line = `${lines.at(-1)} ${word}`.trim();
    if (line.length * letter > width && lines.at(-1)) lines.push(word);
    else lines[lines.length - 1] = line;
  }
  return lines;
}

// The first text is 290 wide, so at 280 its last word drops to a second line. Halving the range
// ends at 170.625, just enough for the 170 of "A word that would".
it.each([
  ['A word that would stand alone', 290, ['A word that would', 'stand alone']],
  ['One line stays as it is', 400, ['One line stays as it is']],
  ['Three lines of a longer text are made alike as well, as far as words allow', 300, undefined],
])('%s', (text, full, lines) => {
  const before = wrapped(text, full - 10);
  const after = wrapped(
    text,
    balancedWidth(full - 10, (width) => wrapped(text, width).length),
  );
  if (lines) expect(after).toEqual(lines);
  expect(after).toHaveLength(before.length);
  const shortest = (all: string[]) => Math.min(...all.map(({ length }) => length));
  expect(shortest(after)).toBeGreaterThanOrEqual(shortest(before));
});
