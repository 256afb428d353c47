import list from '../../../content/keyboard/lang.json';

/** What no name may contain. */
const forbidden = [...list.words, ...list.array];
/** Harmless within others: "class", "titan". */
const forbiddenWords = new Set(list.wholeWords);

/** More letters than this can't be typed, and an account's first name that has more isn't taken over. */
export const longestName = 12;

interface Span {
  from: number;
  to: number;
}

/** Whether a name can be shown, whoever has chosen it. */
export function isNameAllowed(name: string): boolean {
  const text = plain(name);
  if (!text.trim() || name.includes('*')) return false;
  const spared = spans(text, list.harmless);
  const isSpared = ({ from, to }: Span) => spared.some((word) => word.from <= from && to <= word.to);
  return [...spans(text, forbidden), ...words(text).filter(({ word }) => forbiddenWords.has(word))].every(isSpared);
}

/** For who has no name yet, or none that can be shown. */
export const inventName = (random = Math.random): string => `Player${10 + Math.floor(random() * 990)}`;

/** Dots, accents and the like hide no word, nor do spaces between single letters or two. */
const plain = (name: string): string =>
  name
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^\p{L}\p{N} ]/gu, '')
    .replace(/(\S+) +(?=\S{1,2}(?!\S))/g, (all, word) => (word.length > 2 ? all : word));

const words = (text: string) =>
  Array.from(text.matchAll(/\p{L}+/gu), ({ 0: word, index }) => ({ word, from: index, to: index + word.length }));

function spans(text: string, words: readonly string[]): Span[] {
  const found: Span[] = [];
  for (const word of words) {
    for (let from = text.indexOf(word); from >= 0; from = text.indexOf(word, from + 1)) found.push({ from, to: from + word.length });
  }
  return found;
}
