import { type ConversationKey, type PlayerRecord, row } from '../types';

interface SceneFix {
  title?: string;
  /** How many scenes, from this one on, share one location. */
  merge?: number;
  firstClue?: string;
  secondConversation?: ConversationKey;
}

const sceneFixes: [chapter: number, level: number, fix: SceneFix][] = [
  [1, 4, { title: 'Piano Room' }],
  [2, 2, { firstClue: 'Audio Reel' }],
  [2, 3, { merge: 2 }],
  [2, 5, { merge: 2 }],
  [3, 1, { secondConversation: 'conversation_chapter3_level1_clue2' }],
  [4, 1, { merge: 2 }],
  [4, 2, { firstClue: 'Principal' }],
  [4, 3, { firstClue: 'Schedule' }],
  [4, 4, { merge: 2 }],
  [5, 1, { title: 'Entrance' }],
  [5, 2, { title: 'Hall' }],
  [5, 3, { title: 'Chief Office' }],
  [5, 4, { title: 'Evidence Room', merge: 2 }],
  [5, 6, { title: 'Photography' }],
  [6, 1, { title: 'Red Van' }],
  [6, 2, { title: 'Mine Entrance' }],
  [6, 3, { title: 'Mine Shaft' }],
  [6, 4, { title: 'Forbidden Shaft' }],
  [6, 5, { title: 'West Entrance' }],
  [6, 6, { title: 'Miners Cabin' }],
];

/** Corrects what older versions and chapter packages say about scenes, each time chapters were loaded. */
export class ConfigChapterModifications {
  constructor(private readonly game: { config: PlayerRecord }) {}

  changeChapters(): void {
    const { chapters } = this.game.config.global;
    for (const [chapter, level, fix] of sceneFixes) {
      if (chapter >= chapters.length) continue;
      const scene = row(row(chapters, chapter).levels, level);
      const [firstClue, secondClue] = scene.clues;
      scene.title = fix.title ?? scene.title;
      scene.merge = fix.merge ?? scene.merge;
      firstClue.name = fix.firstClue ?? firstClue.name;
      secondClue.conversation = fix.secondConversation ?? secondClue.conversation;
    }
  }
}
