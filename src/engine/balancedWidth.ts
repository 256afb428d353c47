const step = 8;

/** The least width at which a paragraph has no more lines than at its full one: its lines get about the same length, and no word stands alone in the last. */
export function balancedWidth(full: number, linesAt: (width: number) => number): number {
  const count = linesAt(full);
  if (count < 2) return full;
  let [narrow, wide] = [full / 2, full];
  while (wide - narrow > step) {
    const middle = (narrow + wide) / 2;
    if (linesAt(middle) > count) narrow = middle;
    else wide = middle;
  }
  return wide;
}
