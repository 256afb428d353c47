/** What it costs to open a scene of a chapter, once the clues before it are found. */
export function butterflyCost(chapter: number): number {
  if (chapter <= 2) return 5 * chapter + 10;
  if (chapter <= 4) return 25;
  if (chapter <= 6) return 30;
  return Math.min(5 * chapter, 60);
}
