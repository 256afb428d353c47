/*
 * Describes the sounds of a lamp switch, two beeps and a film projector as layers that are made
 * when an effect's layers function is called. The projector sounds share claw() and the motor
 * list. While it starts or stops, one speed curve sets how often the claw pulls, how hard it hits
 * and how loud motor and air are. Starting ends on the tones that running holds and stopping
 * begins with, so these three must be changed together.
 */
import { type Curve, glide, line } from '../kit/curves';
import type { Effect, Layer } from '../kit/effect';
import { filtered, lowpass } from '../kit/filters';
import { hertz } from '../kit/harmony';
import { clicks, endless, hum, rush, strikes, thud } from '../kit/noises';
import type { Random } from '../kit/random';
import { fade } from '../kit/sound';
import { strike } from '../kit/struck';
import { iron, wood } from '../kit/things';

/** Pictures a second. */
const pace = 24;

/** The claw of a projector pulls the film on, picture by picture: a tick, and the film slaps back. `speed` is 1 while it runs. */
function claw(speed: Curve, seconds: number, random: Random): Layer[] {
  // The pull times are worked out once and used for tick and slap alike, so the slap trails its
  // tick by the same 17 ms at any speed.
  const pulls = clicks((time) => pace * speed(time), seconds);
  // Odd pulls sound 4% higher, 1404 instead of 1350 Hz, so the row does not sound like one copied
  // tick. At speed 0.15 a force of 0.5 shrinks to 0.5 * 0.66 = 0.33.
  const blows = (late: number, frequency: number, force: number) =>
    pulls.map((at, n) => ({ at: at + late, frequency: frequency * (n % 2 ? 1.04 : 1), force: force * (0.6 + 0.4 * speed(at)) }));
  return [
    { sound: filtered(strikes(iron, blows(0, 1350, 0.5), seconds + 0.2, random), lowpass(5000)), pan: -0.1 },
    { sound: strikes(wood, blows(0.017, 560, 0.6), seconds + 0.2, random), level: -1, pan: 0.1 },
  ];
}

const motor = [0.3, 1, 0.5, 0.25, 0.1];
const beep = (tone: string): Effect => ({
  seconds: 0.14,
  loudness: -18,
  layers: () => [
    {
      sound: fade(
        hum(
          0.13,
          () => hertz(tone),
          () => 1,
          [1, 0.12, 0.05],
        ),
        0.006,
        0.03,
      ),
    },
  ],
});

/** The memory room: a lamp, a projector and its film. */
export const cinema: Record<string, Effect> = {
  lamp_switch: {
    seconds: 0.4,
    distance: 0.25,
    echo: 0.35,
    loudness: -20,
    // The lever gives a light click first; the harder iron blow, the wood and the thud share 0.055
    // s and must move together to stay one knock.
    layers: (random) => [
      {
        sound: strikes(
          iron,
          [
            { at: 0, frequency: 900, force: 0.5 },
            { at: 0.055, frequency: 620, force: 0.9 },
          ],
          0.35,
          random,
        ),
        level: -2,
      },
      { sound: strike(wood, { frequency: 260, force: 0.9, random }, 0.25), at: 0.055 },
      { sound: thud(170, 95, 0.16), at: 0.055, level: -3 },
    ],
  },
  beep_low: beep('d5'),
  beep_high: beep('d6'),
  film_click: {
    seconds: 0.09,
    layers: (random) => [
      { sound: strike(iron, { frequency: 1500, force: 0.6, random }, 0.07) },
      { sound: strike(wood, { frequency: 640, force: 0.7, random }, 0.08), level: -1 },
    ],
  },
  projector_starting: {
    seconds: 1.5,
    goesOn: true,
    layers: (random) => {
      // The claw climbs from 24 * 0.15 = 3.6 to 24 pulls a second, while motor and air reach 240
      // and 1400 Hz at the same 1.3 s.
      const speed = line([0, 0.15], [1.3, 1]);
      return [
        { sound: strike(wood, { frequency: 330, force: 0.8, random }, 0.2), level: -2 },
        ...claw(speed, 1.5, random),
        { sound: hum(1.5, glide([0, 60], [1.3, 240]), speed, motor), level: -9 },
        { sound: rush(1.5, glide([0, 400], [1.3, 1400]), speed, 0.8, random), level: -9 },
      ];
    },
  },
  projector_running: {
    seconds: 2,
    loop: true,
    // Two seconds hold 48 pulls and 480 turns of the 240 Hz hum, whole numbers that let the loop
    // close. Noise never repeats itself, so the rush is made half a second longer and goes through
    // endless().
    layers: (random) => [
      ...claw(() => 1, 2, random),
      {
        sound: hum(
          2,
          () => 240,
          () => 1,
          motor,
        ),
        level: -9,
      },
      {
        sound: endless(
          rush(
            2.5,
            () => 1400,
            () => 1,
            0.8,
            random,
          ),
          2,
        ),
        level: -9,
      },
    ],
  },
  projector_stopping: {
    seconds: 1.5,
    layers: (random) => {
      // The claw is asked for 1.3 s only; the wooden knock at 1.28 s then ends the run.
      const speed = line([0, 1], [1.2, 0.12], [1.4, 0.05]);
      return [
        ...claw(speed, 1.3, random),
        { sound: hum(1.4, glide([0, 240], [1.3, 50]), speed, motor), level: -9 },
        { sound: rush(1.4, glide([0, 1400], [1.3, 350]), speed, 0.8, random), level: -9 },
        { sound: strike(wood, { frequency: 300, force: 0.8, random }, 0.2), at: 1.28, level: -4 },
      ];
    },
  },
  /** Heard from the seats. */
  projector_far: {
    seconds: 2,
    loop: true,
    distance: 0.5,
    loudness: -14,
    // Taking the sound out of the layer keeps the pan and level that claw() gave it. The motor is
    // not filtered and stands 2 higher than in the near projector, and the rush of air is left
    // out.
    layers: (random) => [
      ...claw(() => 1, 2, random).map(({ sound, ...place }) => ({ ...place, sound: filtered(sound, lowpass(1800)) })),
      {
        sound: hum(
          2,
          () => 240,
          () => 1,
          motor,
        ),
        level: -7,
      },
    ],
  },
};
