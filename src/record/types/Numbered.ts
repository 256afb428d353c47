/** The empty object that stands at index 0 of a numbered table. */
export interface Filler {
  readonly filler?: never;
}

/** A table whose rows are numbered from 1; index 0 holds a filler that nothing reads. */
export type Numbered<Row, AtZero = Filler> = [AtZero, ...Row[]];

/** Row `number` of a numbered table. Asking for a row that is not there is a mistake of the caller. */
export function row<Row>(table: readonly [unknown, ...Row[]], number: number): Row {
  if (number < 1 || number >= table.length) throw new RangeError(`No row ${number} in a table of ${table.length - 1}`);
  return table[number] as Row;
}

/** The rows of a numbered table without the filler, row 1 first. */
export function rows<Row>(table: readonly [unknown, ...Row[]]): Row[] {
  const [, ...all] = table;
  return all;
}
