import type { MapView } from '../map/MapView';
import type { WalkthroughStepRecord } from '../record';
import type { WaitingGift } from './WaitingGift';

const lock = 'the first butterflies';
const step: WalkthroughStepRecord = { message: 'Great!\nCollect the butterflies\nand unlock new scenes!', bg: 'scene', pass: false };

/**
 * Shows a player her first butterflies, as soon as she is free to look. It ends when she takes them.
 * `isDue` tells whether she hasn't learnt it elsewhere since.
 */
export function teachButterflies({ camera, game, root }: MapView, gift: WaitingGift, isDue: () => boolean): void {
  const { attention, game_height, input, screen } = game;
  const teach = async () => {
    if (gift.destroyed || !isDue()) return;
    input.lock(lock);
    // Where they belong: at the screen's edge they make way for the counters.
    await camera.bringIntoView(root.toLocal(gift.position, gift.parent!), 800);
    input.unlock(lock);
    const place = gift.toGlobal({ x: 0, y: 0 });
    const angle = place.y < game_height / 2 ? 'down' : 'up';
    const options = { angle, designCoords: false, lasts: true, only: gift } as const;
    screen?.getComponent('walkthrough')?.show(place, { ...step }, 'first_butterflies', options);
  };
  attention.ask(() => void teach(), { place: gift });
}
