import type { Room } from '../Room';
import { askForFeedback } from './askForFeedback';
import { Friends } from './friends/Friends';
import { FriendValley } from './friends/FriendValley';
import { openFriends } from './friends/openFriends';
import { openMailbox } from './mail/openMailbox';
import { ProfilePanel } from './profile/ProfilePanel';
import { SettingsPanel } from './settings/SettingsPanel';
import { showShare } from './share';

export const room: Room = {
  screens: { friendMap: (shared) => new FriendValley().addShared(shared, 'transition') },
  components: { settings_panel: () => new SettingsPanel() },
  fields: (game) => ({ friends: new Friends(game) }),
  shows: (game) => ({
    feedback: () => askForFeedback(game),
    friends: (onEnd) => openFriends(game, onEnd),
    mailbox: () => openMailbox(game),
    offerToShare: (onEnd) => showShare(game, onEnd),
    profile: () => void new ProfilePanel(game),
  }),
};

declare module '../Components' {
  interface Components {
    settings_panel: {
      /** Opens it. */
      startComponent(): void;
    };
  }
}

declare module '../Game' {
  interface RoomFields {
    friends: Friends;
  }
}

declare module '../Shows' {
  interface Shows {
    /** Asks the player to write to the makers. */
    feedback(): void;
    /** The valleys of friends; `onEnd` when she stays in her own. */
    friends(onEnd: () => void): void;
    mailbox(): void;
    /** Asks the player to tell her friends of the game. */
    offerToShare(onEnd: () => void): void;
    /** Her name and picture. */
    profile(): void;
  }
}
