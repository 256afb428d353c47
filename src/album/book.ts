import { type CollectionItemRecord, type CollectionWord, type GlobalRecord, rows } from '../record';

export interface Slot {
  row: number;
  column: number;
}

/** Slots and their places on the design's 1024 x 576. A page with all its slots filled pays. */
export const grids = {
  stamp: { rows: 2, columns: 4, x: 283, y: 201.5, across: 158, down: 195, trayScale: 1, pages: ['Red', 'Blue', 'Green'] },
  coin: { rows: 2, columns: 4, x: 283, y: 201.5, across: 158, down: 195, trayScale: 1, pages: ['Antic', 'Medieval', 'U.S Coins'] },
  postcard: { rows: 2, columns: 2, x: 368, y: 187, across: 305, down: 212, trayScale: 0.5, pages: ['Europe', 'US', 'Other'] },
} as const;

export const itemsOf = (global: GlobalRecord, book: CollectionWord): CollectionItemRecord[] => rows(global[`${book}_group`]);

/** What the player has and hasn't put on a page yet; the first lies on top. */
export const trayOf = (global: GlobalRecord, book: CollectionWord): CollectionItemRecord[] =>
  itemsOf(global, book).filter(({ copies, placed }) => copies > 0 && !placed);

export const placedOn = (global: GlobalRecord, book: CollectionWord, page: number): CollectionItemRecord[] =>
  itemsOf(global, book).filter(({ group, placed }) => placed && group === page);

/** An item that missed lay on no slot of its own page. */
type Drop = 'placed' | 'swapped' | 'occupied' | 'missed';

/** Puts an item into a slot of the open page. One that is already on the page changes places with what lies there. */
export function drop(global: GlobalRecord, book: CollectionWord, page: number, item: CollectionItemRecord, slot?: Slot): Drop {
  if (!slot) return 'missed';
  const other = placedOn(global, book, page).find(({ row, column }) => row === slot.row && column === slot.column);
  if (other && other !== item) {
    if (!item.placed) return 'occupied';
    Object.assign(other, { row: item.row, column: item.column });
    Object.assign(item, slot);
    return 'swapped';
  }
  if (item.group !== page) return 'missed';
  Object.assign(item, { ...slot, placed: true });
  return 'placed';
}

/** The reward of a page that has just become full; it is paid once. */
export function pageReward(global: GlobalRecord, book: CollectionWord, page: number) {
  const { rows: high, columns } = grids[book];
  if (placedOn(global, book, page).length < high * columns) return undefined;
  return rows(global.stamp_rewards).find(({ title, recieved }) => title === `${book}_page${page}` && !recieved);
}
