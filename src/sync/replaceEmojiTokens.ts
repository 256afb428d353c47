/** Operators write the emoji of a text as words: "(star)" or "/star/". */
const emoji: Record<string, string> = {
  'magnifying glass': '\u{1F50D}',
  star: '\u2B50',
  check: '\u2714\uFE0F',
  briefcase: '\u{1F4BC}',
  butterfly: '\u{1F98B}',
  horse: '\u{1F434}',
  timer: '\u23F1\uFE0F',
  building: '\u{1F3E1}',
  fountain: '\u26F2',
  tv: '\u{1F4FA}',
  tree: '\u{1F333}',
  play: '\u25B6\uFE0F',
};
/** Texts that are in use open these words with the wrong bracket. */
const alsoAfterClosing = ['fountain', 'tv', 'tree', 'play'];

export function replaceEmojiTokens(text: string): string {
  return Object.entries(emoji).reduce((result, [word, picture]) => {
    const opening = alsoAfterClosing.includes(word) ? '[(/)]' : '[(/]';
    return result.replace(new RegExp(`${opening}${word}[)/]`, 'gi'), picture);
  }, text);
}
