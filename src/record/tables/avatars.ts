/*
 * Puts eight avatars on a grid of four columns and two rows, replacing the record's list.
 */
import type { AvatarRecord, Numbered } from '../types';
import type { RecordHolder } from './RecordHolder';

const starsNeeded = [0, 0, 3, 20, 30, 40, 50, 60];
const columns = [189.5, 405.5, 621.5, 837.5];
const rows = [240.5, 433.5];

/**
 * The sixth has at = 5: 40 stars, column 1, row 1.
 */
const avatars = (): Numbered<AvatarRecord> => [
  {},
  ...starsNeeded.map((stars_needed, at) => ({
    idx: at + 1,
    stars_needed,
    x: columns[at % columns.length],
    y: rows[Math.floor(at / columns.length)],
  })),
];

/** The pictures a player can choose from. */
export function configAvatars({ config }: RecordHolder): void {
  config.global.avatars = avatars();
}
