import type { Room } from '../Room';
import { TransitionSlide } from './TransitionSlide';
import { WalkthroughStep } from './walkthrough/WalkthroughStep';

export const room: Room = {
  components: { transition: () => new TransitionSlide(), walkthrough: () => new WalkthroughStep() },
};

declare module '../Components' {
  interface Components {
    transition: TransitionSlide;
    walkthrough: WalkthroughStep;
  }
}
