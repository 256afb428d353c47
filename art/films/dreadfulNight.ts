import { hatOnTheBridge, shotOnTheBridge } from './bridge';
import type { Film } from './lib/film';
import { atThePolice } from './policeStation';

/** Father goes home late, and all that comes home is his hat. */
export const dreadfulNight = (): Film => ({
  shots: [shotOnTheBridge(), { seconds: 0.25, draw: () => [] }, hatOnTheBridge(), atThePolice()],
  loop: true,
});
