/*
 * Makes a single looping shot of eight seconds in which Orvia waves, speaks and points out the
 * valley while the dog moves beside her. The landscape is painted once; draw then stacks its
 * layers from the far distance to the near flowers and asks pose for her gesture. Camera, smoke,
 * butterfly and sway have periods of eight or four seconds, so they meet their own beginning when
 * the film repeats. A new value for seconds has to suit the gesture times too.
 */
import { lit } from '../interface/paintings/lit';
import { dusk } from '../interface/paintings/valleyAtDusk';
import { orvia } from '../people/cast/orvia';
import { dogFaces } from '../people/dog';
import { expressions as feel } from '../people/expression';
import { hanging, presenting, waving } from '../people/gestures';
import type { Pose } from '../people/puppet';
import { drifting, fluttering, puff, rising, spark } from './lib/air';
import { actor, blinking, reraza, speaking } from './lib/cast';
import { litCel, painted, standing, steps } from './lib/cels';
import type { Film, Placed } from './lib/film';
import { course, seen, swing } from './lib/motion';

const seconds = 8;
const eveningSun = '#8f7a72';

/** The title picture comes to life: Orvia waves, and shows us her valley. */
export function greeting(): Film {
  const { width, height } = dusk.size;
  const light = dusk.light();
  const distance = painted(width, height, lit(dusk.size, dusk.distance(), light));
  const meadows = litCel(width, height, dusk.meadows(), light);
  const flowers = litCel(width, height, dusk.flowers(), light);
  const [smoke, mote, butterfly] = [puff('#f7d9c8'), spark(), fluttering(54)];
  const herself = actor(orvia.person, eveningSun);
  const dog = steps(4, (share) => reraza(eveningSun, dogFaces.happy, share / 2 - 0.19));

  /** 0 waves, 1 shows the valley. */
  const shows = course([0, 0], [2.9, 0], [3.5, 1], [6.9, 1], [7.5, 0]);
  const pose = (time: number): Pose => {
    // Rounding to quarters leaves five arm positions instead of a new drawing for every frame. The
    // wave is rounded as well and stops as soon as share leaves 0. At 0.75 the wrist has gone
    // three quarters of the way, and the hand is already open and no longer flipped.
    const share = Math.round(shows(time) * 4) / 4;
    const wave = share ? 0 : Math.round(swing(time, 0.75, 1.2));
    const mix = (from: number, to: number) => from + (to - from) * share;
    const far = {
      wrist: [mix(waving.wrist[0] + wave * 9, presenting.wrist[0]), mix(waving.wrist[1], presenting.wrist[1])] as const,
      hand: share > 0.5 ? ('open' as const) : ('spread' as const),
      turn: mix(waving.turn + wave * 17, presenting.turn),
      flip: share <= 0.5,
    };
    // Inside pose this name hides the imported function standing, which draw goes on using.
    const standing = { expression: share ? feel.smiling : feel.happy, tilt: -3, near: hanging.near, far };
    return time < 3 ? speaking(standing, time) : standing;
  };

  const draw = (time: number): Placed[] => {
    // Drift moves and zooms the camera together, by up to 14 units and 0.035, so the zoom stays
    // between 1.035 and 1.105.
    const drift = swing(time, seconds, 1, -0.25);
    return seen({ x: 512 + drift * 14, y: 292, zoom: 1.07 + drift * 0.035 }, [
      { near: 0.25, cels: [{ cel: distance, x: 512, y: 288, scale: 0.92 }] },
      {
        near: 0.6,
        cels: [
          { cel: meadows, x: 512, y: 288, scale: 0.9 },
          ...rising(smoke, 826, 152, time, { period: seconds / 2, size: 0.4, height: 70 }),
        ],
      },
      {
        near: 1,
        cels: [
          standing(dog(Math.abs(((time * 3) % 2) - 1) * 0.99), 800, 582, 0.8),
          standing(herself(pose(time), blinking(time, 3.2, 6.5)), 236, 600, 1, swing(time, seconds / 2, 0.4)),
        ],
      },
      { near: 1.5, cels: [{ cel: flowers, x: 512, y: 320, scale: 0.95 }] },
      {
        near: 1.2,
        cels: [
          {
            cel: butterfly(time),
            x: 560 + swing(time, seconds, 120),
            y: 200 + swing(time, seconds / 2, 46),
            turn: swing(time, seconds, 20, 0.25),
          },
          ...drifting(mote, time, 22, seconds),
        ],
      },
    ]);
  };
  return { shots: [{ seconds, draw }], loop: true };
}
