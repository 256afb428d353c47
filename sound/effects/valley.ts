/*
 * Describes the sounds of the valley: a finished building, a ship's horn and a landing plane. The
 * building is a row of blows that hands over to a short tune, and the horn is an instrument of its
 * own played through run(). The plane hangs on two curves, one for the speed of the propeller and
 * one for its nearness, which several layers read so that they change as one machine.
 */
import { dying, glide, line } from '../kit/curves';
import type { Effect } from '../kit/effect';
import { band, filtered, lowpass } from '../kit/filters';
import { celesta, harp } from '../kit/instruments';
import { flutter, glitter, hum, rush, strikes, thud } from '../kit/noises';
import { run } from '../kit/run';
import { bell, wood } from '../kit/things';
import { blown } from '../kit/wind';

/**
 * Made once when the module loads and then played like any other instrument; the tone and its
 * length come from run().
 */
const shipHorn = blown({
  overtones: [0.34, 0.3, 0.22, 0.15, 0.09, 0.05, 0.03, 0.015],
  attack: 0.16,
  release: 0.4,
  air: 0.05,
  vibrato: 0.03,
  vibratoRate: 4,
});

/** What is built and who arrives. */
export const valley: Record<string, Effect> = {
  /** Three strokes of the hammer, and it stands. */
  construction_completed: {
    seconds: 1.9,
    distance: 0.3,
    echo: 1.1,
    layers: (random) => {
      // The strokes rise from 520 to 590 to 660 Hz and from force 0.7 to 0.9, as a nail going in.
      // The thuds below repeat the same three times and must match them.
      const nail = [0, 0.15, 0.3].map((at, n) => ({ at, frequency: 520 + 70 * n, force: 0.7 + 0.1 * n }));
      // Four harp notes from 0.46 s at 0.065 s each make the celesta chord at 0.72 s the fifth
      // step of the run.
      return [
        { sound: strikes(wood, nail, 0.6, random), level: 1 },
        ...[0, 0.15, 0.3].map((at) => ({ sound: thud(210, 140, 0.1), at, level: -5 })),
        ...run(harp, 'd5 g5 a5 d6', { at: 0.46, pace: 0.065, level: -2 }, random),
        ...run(celesta, 'd6 a6 d7', { at: 0.72, pace: 0 }, random),
        { sound: glitter(bell, 14, 0.8, 1.1, random), at: 0.74, level: -5 },
      ];
    },
  },
  ship_horn: {
    seconds: 2.8,
    distance: 0.6,
    echo: 2,
    loudness: -18,
    // The rush is the first breath of air in the horn and is gone after half a second, while the
    // chord is held for 1.3 s.
    layers: (random) => [
      ...run(shipHorn, 'g3 d4 g4', { pace: 0, seconds: 1.3 }, random),
      { sound: rush(0.5, () => 1100, dying(0.05, 0.5), 0.8, random), level: -16 },
    ],
  },
  /** The propeller slows down, the wheels touch the grass, the engine coughs and stands still. */
  plane: {
    seconds: 4,
    distance: 0.25,
    echo: 0.9,
    loudness: -18,
    layers: (random) => {
      // The blades beat at this rate and the engine hums at twice it, from 148 down to 14 Hz, so
      // both slow down together.
      const turning = glide([0, 74], [1.4, 58], [2.6, 26], [3.8, 7]);
      const near = line([0, 0], [0.35, 1], [1.6, 0.8], [3, 0.55], [3.9, 0]);
      const blades = flutter(3.95, turning, near, random);
      // Two touches 0.22 s apart, each with a rush of its own.
      const wheels = [1.5, 1.72].map((at) => ({
        sound: rush(0.16, glide([0, 1500], [0.16, 800]), dying(0.01, 0.15), 3, random),
        at,
        level: -8,
      }));
      return [
        { sound: filtered(blades, band(420, 0.8), lowpass(1800)) },
        { sound: hum(3.95, (time) => 2 * turning(time), near, [0.5, 1, 0.7, 0.5, 0.3, 0.2, 0.1]), level: -5 },
        { sound: rush(3.95, glide([0, 1500], [3, 500]), line([0, 0], [0.4, 1], [2.4, 0]), 0.8, random), level: -9 },
        ...wheels,
      ];
    },
  },
};
