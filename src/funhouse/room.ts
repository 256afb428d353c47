import type { Room } from '../Room';
import type { FunHouseGameRecord } from '../record';
import { inviteToGame } from './gameCard';
import { Hall } from './Hall';
import { hallBar } from './hallBar';
import { remindOfFunHouse } from './remindOfFunHouse';

export const room: Room = {
  screens: {
    funhouse: (shared) => new Hall().addComponent('gui_top', hallBar()).addShared(shared, 'settings_panel', 'walkthrough', 'transition'),
  },
  shows: (game) => ({
    funHouseGame: (record, onClose) => inviteToGame(game, record, onClose),
    funHouseReminder: (onClose) => remindOfFunHouse(game, onClose),
  }),
};

declare module '../Shows' {
  interface Shows {
    /** Tells of a game that can be played. The player may want to do so now. */
    funHouseGame(record: FunHouseGameRecord, onClose: (play: boolean) => void): void;
    /** Tells of the fun house that could be built. The player may want to do so now. */
    funHouseReminder(onClose: (build: boolean) => void): void;
  }
}

declare module '../Wishes' {
  interface Wishes {
    /** One of the fun house's games. */
    game: { id: number };
  }
}
