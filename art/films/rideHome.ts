/*
 * Builds a looping nine-second shot of a figure on a carriage seat, with rain and lamps passing
 * beyond the window. Helpers draw the still pictures, rideHome makes the cels from them once, and
 * the shot's draw function then only places those shared cels for the time it is given. Lamp
 * position, light and jolt are worked out first in each draw, so that parts which belong together
 * move together.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { random } from '../kit/random';
import { orvia } from '../people/cast/orvia';
import { senatorsHat } from '../people/cast/senator';
import { expressions as feel } from '../people/expression';
import { holdingPaper } from '../people/gestures';
import type { Pose } from '../people/puppet';
import { dab, fill, line, oval, pen, times } from '../scenes/lib/brush';
import { darker, lighter } from '../scenes/lib/colour';
import { skyline } from '../scenes/lib/office';
import { sky } from '../scenes/lib/outdoor';
import { foliage, greens } from '../scenes/lib/plants';
import { blend, blurred, solid } from '../scenes/lib/shading';
import { glow, raining } from './lib/air';
import { actor, blinking } from './lib/cast';
import { corners, inLight, painted, standing } from './lib/cels';
import type { Film } from './lib/film';
import { again, course, seen, swing } from './lib/motion';

const leather = mix(palette.rubyDark, palette.woodDark, 0.6);
/**
 * The window's outline serves both as the hole in the frame and as the line of its rim, so the two
 * stay matched. The ranges in drops cover roughly the same box and must follow if this moves.
 */
const pane = 'M450 70Q460 44 500 42H1010Q1060 44 1078 90L1130 330Q1134 352 1104 352H486Q454 352 452 322Z';

/** The back seat, with a window to look out of. */
function carriage(): string {
  // Rectangle and pane form one path, and the even-odd fill leaves the pane open whichever way its
  // points run.
  const frame = `M-20 -20H1220V680H-20Z${pane}`;
  const tufts = times(7, (at) => pen`M${-30 + at * 74} 150q14 260 0 560`);
  return (
    `<path d="${frame}" fill="${mix(palette.woodDark, palette.night, 0.55)}" fill-rule="evenodd"/>` +
    line(pane, '#141020', 20) +
    line(pane, '#8f87a8', 2.5, 0.8) +
    line('M800 42L812 352', '#1d1730', 16) +
    solid(blend('M430 392H1230V700H430Z', lighter(leather, 0.05), darker(leather, 0.5))) +
    line('M450 414H1210', '#d9a878', 2.5, 0.6) +
    solid(fill('M860 430h150q14 0 14 12t-14 12h-150q-14 0 -14 -12t14 -12Z', '#c9c2d8')) +
    solid(blend('M-40 700V190Q-30 130 60 126H400Q470 130 476 200L486 700Z', lighter(leather, 0.16), darker(leather, 0.45))) +
    line(tufts, darker(leather, 0.55), 5, 0.8) +
    line(tufts, lighter(leather, 0.35), 1.6, 0.5)
  );
}

/** What passes outside: gardens and houses, dark and wet. */
const outside = (width: number) =>
  blurred(
    sky({ x: 0, y: 0, width, height: 420, colours: ['#141838', '#2e2f62', '#57548a'], clouds: 0 }) +
      inLight('#4a4a74', skyline({ x: 0, y: 120, width, height: 190, colour: '#4c4878', lights: '#ffdf9a', seed: 11 })) +
      inLight('#3c3f60', foliage({ x: -20, y: 220, width: width + 40, height: 130, clumps: 60, leaf: 9, tones: greens.dusk, seed: 5 })) +
      fill(pen`M0 330H${width}V420H0Z`, '#1b1b3a'),
  );

/** Drops on the glass; some have run down and left a trail. */
function drops(): string {
  // The still drops, the trails and the white glints take their numbers from this one generator in
  // turn, so changing an earlier count also shifts everything after it.
  const chance = random(17);
  const still = times(150, () => oval(chance.between(440, 1130), chance.between(40, 350), chance.between(2, 7), chance.between(3, 9)));
  const trails = times(16, () => dab(chance.between(450, 1120), chance.between(90, 300), chance.between(50, 130), 1.75, 0.03));
  return (
    fill(still + trails, '#dfe6ff', 0.45) +
    fill(
      times(60, () => oval(chance.between(440, 1130), chance.between(40, 350), 2)),
      '#ffffff',
      0.9,
    )
  );
}

/** Orvia holds on to her father's hat while the lamps of the town pass over her: first she weeps, then she is angry. */
export function rideHome(): Film {
  const seconds = 9;
  // The strip is much wider than the carriage because it travels: its x goes from 1020 at time 0
  // to -150 at time 9.
  const far = painted(2300, 420, outside(2300));
  const [car, glass, rain] = [painted(1200, 660, carriage()), painted(1200, 660, drops()), raining(0.4)];
  const [lamp, sweep, dark] = [glow('#ffd98a', 260, 1), glow('#ffcf8a', 700, 0.6), corners('#0d0818', 0.85)];
  const herself = actor(orvia.person, '#6e688c');
  const hat = `<g transform="translate(212 372) rotate(-4) scale(0.86)">${senatorsHat}</g>`;
  const holding = { ...holdingPaper, prop: hat };
  // Must stay sorted by start time, since draw takes the last entry that has begun: time 5 gives
  // the one from 4.6. The first must start at 0, or the lookup could find nothing.
  const poses: readonly (readonly [from: number, pose: Pose])[] = [
    [0, { ...holding, expression: feel.sad, tilt: 8, shrug: -4 }],
    [2, { ...holding, expression: feel.crying, tilt: 9, shrug: 2 }],
    [4.6, { ...holding, expression: { ...feel.sad, open: 0, tears: true }, tilt: 6 }],
    [5.4, { ...holding, expression: { ...feel.determined, browInner: -10, tears: true, mouth: feel.serious.mouth }, tilt: 0, shrug: 3 }],
    [6.4, { ...holding, expression: feel.angry, tilt: -2, shrug: 5 }],
  ];
  const nearer = course([0, 0], [seconds, 1]);
  return {
    loop: true,
    shots: [
      {
        seconds,
        fade: 0.6,
        draw(time) {
          // Nine seconds hold exactly five rounds of 1.8, so the lamp stands in the same place
          // when the film starts again.
          const passing = again(time + 0.5, 1.8);
          const lampX = 1300 - passing * 1200;
          // Stays at 0 until passing reaches 0.15, peaks near 0.57, where lampX is about 620, and
          // is back at 0 near 0.98. The sine is negative outside that span, and the clamp keeps it
          // from becoming a negative opacity.
          const light = Math.max(0, Math.sin((passing - 0.15) * Math.PI * 1.2));
          const jolt = swing(time, 0.7, 1.2) + swing(time, 1.9, 1.6);
          const pose = poses.findLast(([from]) => from <= Math.max(0, time))![1];
          return [
            ...seen({ x: 512 - 30 * nearer(time), y: 288, zoom: 1.02 + 0.1 * nearer(time) }, [
              { near: 0.3, cels: [{ cel: far, x: 1150 - 130 * (time + 1), y: 200 }] },
              { near: 0.6, cels: [{ cel: lamp, x: lampX, y: 120, scale: 1.3, paint: 'shine' }, rain(time)] },
              {
                near: 0.9,
                cels: [
                  { cel: glass, x: 512, y: 288 + jolt },
                  { cel: car, x: 512, y: 288 + jolt },
                ],
              },
              { near: 1, cels: [standing(herself(pose, blinking(time, 1.3, 7.6)), 300, 668 + jolt * 1.4, 1.16, swing(time, 4.5, 0.6))] },
              { near: 1, cels: [{ cel: sweep, x: lampX - 330, y: 240, opacity: light * 0.55, paint: 'shine' }] },
            ]),
            dark,
          ];
        },
      },
    ],
  };
}
