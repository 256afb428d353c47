import { type ChapterRecord, type DownloadedChapters, rows } from '../record';

/** A card of the scene selection; the first of several scenes at one location carries the frame of them all. */
export interface CardShape {
  frame?: string;
  /** How many cards the frame spans. */
  span: number;
}

export function cardShapes({ levels }: Pick<ChapterRecord, 'levels'>): CardShape[] {
  let covered = 0;
  return rows(levels).map(({ merge = 1 }) => {
    if (covered > 0) {
      covered -= 1;
      return { span: 0 };
    }
    covered = merge - 1;
    return { frame: `scene_select_mobilna_frame${merge > 1 ? merge : ''}`, span: merge };
  });
}

/** How many chapters can be looked at: those in the record, up to the first whose pictures the device lacks. */
export function listedChapters(recorded: number, downloaded: DownloadedChapters): { count: number; isCut: boolean } {
  const missing = downloaded.findIndex((chapter, number) => number <= recorded && chapter && !chapter.z2);
  return missing === -1 ? { count: recorded, isCut: false } : { count: missing - 1, isCut: true };
}
