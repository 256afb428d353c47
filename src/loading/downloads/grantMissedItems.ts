import { type AlbumGrantEntry, type CollectionItemRecord, type PlayerRecord, row } from '../../record';

/** Gives the player what clues bring for the album, where she found them before their chapter's tables were here. */
export function grantMissedItems(grants: readonly AlbumGrantEntry[], { global }: PlayerRecord): void {
  for (const { chapter, level, clue, group, item } of grants) {
    if (chapter >= global.chapters.length) return; // they are sorted by chapter
    const { locked, clues } = row(row(global.chapters, chapter).levels, level);
    const place = global[group][item] as CollectionItemRecord | undefined;
    if (!locked && clues[clue - 1]?.found && place?.copies === 0) place.copies = 1;
  }
}
