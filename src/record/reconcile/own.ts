import type { Numbered } from '../types';

/** A row as it ships, with those fields of the saved one that are the player's own. One that the save lacks, or has empty, is as new. */
export function withOwn<Row extends object>(shipped: Row, saved: object | null | undefined, own: readonly (keyof Row)[]): Row {
  const known = saved as Partial<Row> | null | undefined;
  const kept = own.filter((field) => known?.[field] != null).map((field) => [field, known?.[field]]);
  return { ...shipped, ...Object.fromEntries(kept) };
}

/** The same for each row of a table. Rows that the table no longer has are gone. */
export function rowsWithOwn<Row extends object>(
  [filler, ...rows]: Numbered<Row>,
  saved: readonly (object | null)[] | null | undefined,
  own: readonly (keyof Row)[],
): Numbered<Row> {
  return [filler, ...rows.map((row, at) => withOwn(row, saved?.[at + 1], own))];
}
