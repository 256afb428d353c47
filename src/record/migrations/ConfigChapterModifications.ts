import { type PlayerRecord, row } from '../types';

interface SceneFix {
  title?: string;
  /** How many scenes, from this one on, share one location. */
  merge?: number;
  firstClue?: string;
}

const sceneFixes: [chapter: number, level: number, fix: SceneFix][] = [
  [1, 4, { title: 'Piano Room' }],
  [2, 2, { firstClue: 'Audio Reel' }],
  [2, 3, { merge: 2 }],
  [2, 5, { merge: 2 }],
];

/** Corrects what older versions say about the scenes of the chapters that ship with the game. */
export class ConfigChapterModifications {
  constructor(private readonly game: { config: PlayerRecord }) {}

  changeChapters(): void {
    const { chapters } = this.game.config.global;
    for (const [chapter, level, fix] of sceneFixes) {
      const scene = row(row(chapters, chapter).levels, level);
      const [firstClue] = scene.clues;
      scene.title = fix.title ?? scene.title;
      scene.merge = fix.merge ?? scene.merge;
      firstClue.name = fix.firstClue ?? firstClue.name;
    }
  }
}
