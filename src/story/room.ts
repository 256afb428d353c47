import type { Room } from '../Room';
import type { Conversations } from '../record';
import { GoodsBar } from '../ui/topBar/GoodsBar';
import { Conversation } from './Conversation';
import { CutsceneVideo } from './CutsceneVideo';
import { prepareLine } from './prepareLine';
import { SceneSelectMobilna } from './SceneSelectMobilna';
import { showNewChapter } from './showNewChapter';
import { showNextChapter } from './showNextChapter';

export const room: Room = {
  screens: {
    cutscene_intro_video: (shared) => new CutsceneVideo().addShared(shared, 'transition'),
    level_select(shared) {
      const top = new GoodsBar({
        goods: ['energy', 'diamonds', 'butterflies'],
        places: { energy: 314, diamonds: 578.5, butterflies: 790.5 },
      });
      return new SceneSelectMobilna({ previousState: 'map_build' }, top)
        .addComponent('gui_top', top)
        .addShared(shared, 'walkthrough', 'transition');
    },
  },
  shows: (game) => ({
    conversation: (key, onEnd) => void new Conversation(game, key, onEnd),
    prepareConversation(key) {
      const line = game.global[key]?.[1];
      if (line) prepareLine(game, line);
    },
    nextChapter: (chapter, onClose) => showNextChapter(game, chapter, onClose),
    newChapter: (chapter, onClose) => showNewChapter(game, chapter, onClose),
  }),
};

declare module '../Shows' {
  interface Shows {
    /** A conversation of the story, line by line. */
    conversation(key: keyof Conversations, onEnd: () => void): void;
    /** Has the first speakers at hand before a conversation opens. */
    prepareConversation(key: keyof Conversations): void;
    /** The chapter that follows the played one. The player may want to play it now, which selects it. */
    nextChapter(chapter: number, onClose: (play: boolean) => void): void;
    /** In the valley: a chapter has come that the player doesn't know yet. */
    newChapter(chapter: number, onClose: () => void): void;
  }
}

declare module '../Wishes' {
  interface Wishes {
    /** The choice of scenes, at this one. */
    scene: { chapter: number; level: number };
  }
}
