/*
 * Describes what the interface adds to a game: components that are made anew at each call, and
 * fields that are built from the game. The declarations below give both their types.
 */
import type { Room } from '../Room';
import { Attention } from './Attention';
import { LoopSoundManager } from './LoopSoundManager';
import { NotificationManager } from './NotificationManager';
import { PopUps } from './popUps/PopUps';
import { TransitionSlide } from './TransitionSlide';
import { WalkthroughStep } from './walkthrough/WalkthroughStep';

export const room: Room = {
  components: { transition: () => new TransitionSlide(), walkthrough: () => new WalkthroughStep() },
  fields: (game) => ({
    attention: new Attention(game),
    popUps: new PopUps(game),
    loopSoundManager: new LoopSoundManager(game),
    notificationManager: new NotificationManager(game),
    soundVolume: 0.4,
  }),
};

/**
 * This merges into an existing interface and leaves nothing at run time, so a new component needs
 * its entry in `components` as well.
 */
declare module '../Components' {
  interface Components {
    transition: TransitionSlide;
    walkthrough: WalkthroughStep;
  }
}

/**
 * The names and types here must match what `fields` returns.
 */
declare module '../Game' {
  interface RoomFields {
    attention: Attention;
    popUps: PopUps;
    loopSoundManager: LoopSoundManager;
    notificationManager: NotificationManager;
    /** Of the interface's own sounds. */
    soundVolume: number;
  }
}
