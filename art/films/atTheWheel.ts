/*
 * Plays two shots in a loop: a car seen from the front, its driver behind the windscreen, and then
 * his eyes in the rear mirror. Both are built like a box: the painted back seat lies behind, the
 * driver in the middle, and in front a cel with an opening through which the rest is seen. Poses
 * and cels are prepared once per shot, and `draw` picks and shifts them by `time` alone.
 */
import { can } from '../interface/icons/dogThings';
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import { orvia } from '../people/cast/orvia';
import { type Expression, expressions as feel } from '../people/expression';
import { hanging } from '../people/gestures';
import type { Pose } from '../people/puppet';
import { fill, line, oval, pen, placed, times } from '../scenes/lib/brush';
import { darker, lighter } from '../scenes/lib/colour';
import { canOpener } from '../scenes/lib/officeThings';
import { blend, blurred, solid } from '../scenes/lib/shading';
import { passingLamps, raining } from './lib/air';
import { actor, blinking } from './lib/cast';
import { corners, inLight, painted, standing, withHole } from './lib/cels';
import { driver } from './lib/driver';
import type { Film, Shot } from './lib/film';
import { course, seen, swing } from './lib/motion';

const bodywork = mix(palette.tealDark, palette.night, 0.45);
const leather = mix(palette.rubyDark, palette.woodDark, 0.6);
/**
 * Cut out of the bodywork and also drawn as its frame, in the coordinates of a 1200 by 660 cel.
 */
const windscreen = 'M150 54Q600 20 1050 54Q1080 58 1092 92L1160 420Q600 460 40 420L108 92Q120 58 150 54Z';

/** What lies behind the driver: the back seat, and the street that stays behind. */
function inside(): string {
  const rear = 'M400 120Q600 106 800 120L836 246Q600 262 364 246Z';
  const tufts = times(11, (at) => pen`M${150 + at * 90} 290v260`);
  // The rear window is painted before the seat, whose upper edge therefore overlaps it. The street
  // lights are clipped to the window, since the outer ones would otherwise spill over its slanted
  // sides.
  return (
    fill('M0 0H1200V660H0Z', '#1b1428') +
    blurred(
      blend(rear, '#2c3064', '#6a6498') +
        clipped(
          rear,
          times(9, (at) => fill(oval(400 + at * 52, 214 - (at % 3) * 16, 12), '#ffd98a', 0.85)),
        ),
    ) +
    line(rear, '#0f0b18', 12) +
    solid(blend('M90 290Q600 240 1110 290V660H90Z', darker(leather, 0.15), darker(leather, 0.65))) +
    line(tufts, darker(leather, 0.7), 5, 0.7)
  );
}

/** The car from the front, with a view through its windscreen. */
const car = () =>
  `<path d="M-20 -20H1220V680H-20Z${windscreen}" fill="${bodywork}" fill-rule="evenodd"/>` +
  line(windscreen, '#0f0b18', 18) +
  line(windscreen, '#a59fc0', 3, 0.8) +
  solid(blend('M-20 452Q600 500 1220 452V700H-20Z', lighter(bodywork, 0.18), darker(bodywork, 0.4))) +
  line('M600 486V680', darker(bodywork, 0.5), 3) +
  fill('M300 110L180 400L330 412L420 106ZM460 106L392 414L420 415L486 105Z', '#cfd6ff', 0.07);

/**
 * A flat ellipse, 270 by 100, stands for a round wheel seen at a slant.
 */
const wheel = () => solid(line(oval(150, 60, 270, 100), '#2a1c22', 17)) + line(oval(150, 57, 270, 100), '#8a6a6a', 2.5, 0.8);

/** Edward drives through the rain. His shopping stands beside him. */
function throughTheWindscreen(): Shot {
  const [cabin, body, ring] = [painted(1200, 660, inside()), painted(1200, 660, car()), painted(300, 130, wheel())];
  const wiper = painted(20, 330, solid(fill('M8 0h5v330h-5Z', '#0f0b18')) + fill('M4 0h4v250h-4Z', '#3a3448'));
  const shopping = painted(
    230,
    110,
    inLight('#6e6888', can({ x: 60, y: 58, size: 96 }) + placed(`<g transform="scale(0.72)">${canOpener()}</g>`, 112, 20, 12)),
  );
  const edward = actor(driver, '#6e688c');
  const behind = actor(orvia.person, '#4c4870');
  // The hands are fixed here and just face and tilt can be chosen, so his grip stays on the wheel
  // when the expression changes. The wrists lie 63 to either side of x 205.
  const steering = (expression: Expression, tilt: number): Pose => ({
    expression,
    tilt,
    near: { wrist: [142, 304], elbow: [92, 356], hand: 'fist', turn: -62 },
    far: { wrist: [268, 304], elbow: [312, 356], hand: 'fist', turn: -118, flip: true },
  });
  const ahead = steering(feel.serious, 0);
  const kind = steering(feel.smiling, 3);
  const mourning = { ...hanging, expression: feel.sad, tilt: 6 };
  const [lamps, dark, rain] = [passingLamps(0.4), corners('#0d0818', 0.8), raining(0.6)];
  const nearer = course([-0.5, 0], [5.5, 1]);
  return {
    seconds: 5.4,
    fade: 0.5,
    draw(time) {
      // A quick and a slow swing added together make the bumps uneven. Cabin, passenger and driver
      // take different shares of it (1, 1.5 and 1.3) while the bodywork stands still, which shakes
      // them against the frame.
      const jolt = swing(time, 0.7, 1) + swing(time, 1.9, 1.4);
      // Both wipers use the same angle and so stay parallel. With the 10 subtracted below they go
      // from -46 to 38 degrees.
      const wipe = swing(time, 1.8, 42) + 6;
      // Rain and wipers come before the bodywork, which covers what reaches beyond the windscreen.
      // The wheel follows the driver so that it lies in front of him.
      return [
        ...seen({ x: 540 + 20 * nearer(time), y: 296 + 8 * nearer(time), zoom: 1.1 + 0.12 * nearer(time) }, [
          {
            near: 0.7,
            cels: [{ cel: cabin, x: 512, y: 288 + jolt }, standing(behind(mourning, blinking(time, 2.4)), 330, 500 + jolt * 1.5, 0.68)],
          },
          {
            near: 0.9,
            cels: [
              standing(edward(time > 2.8 && time < 4.6 ? kind : ahead, blinking(time, 1.2, 2.7, 4.5)), 690, 640 + jolt * 1.3, 1.02),
              { cel: ring, x: 690, y: 408 + jolt, scale: 0.9, turn: swing(time, 3.1, 4) },
              { cel: shopping, x: 360, y: 378 + jolt },
              lamps(time),
            ],
          },
          {
            near: 1,
            cels: [
              rain(time),
              standing(wiper, 230, 420, 0.9, wipe - 10),
              standing(wiper, 610, 424, 0.9, wipe - 10),
              { cel: body, x: 512, y: 288 },
            ],
          },
        ]),
        dark,
      ];
    },
  };
}

/**
 * Outline of the glass, used for the hole as well as for the frame lines around it.
 */
const mirror =
  'M210 112Q600 72 990 112Q1030 118 1026 172L1012 312Q1008 358 962 362Q600 392 238 362Q192 358 188 312L174 172Q170 118 210 112Z';

/** Blurred lights around the mirror; the glass itself is left out. */
function aroundTheMirror(): string {
  // Multiplying and taking the remainder scatters the lights without a random generator. Number 3
  // falls on (633, 291) with size 84 in the reddish colour; that is inside the glass, so the hole
  // removes it.
  const lights = times(16, (at) => fill(oval((at * 211) % 1200, (at * 97) % 560, 30 + (at % 4) * 18), at % 3 ? '#ffd98a' : '#ff8f7a', 0.4));
  const night = blend('M0 0H1200V660H0Z', '#171a3c', '#57548a') + blurred(lights, 20) + fill('M588 0h24v110h-24Z', '#0d0914');
  // The reflections and the frame are added after the hole is cut; as part of `night` they would
  // be missing over the glass.
  return (
    withHole(mirror, night) +
    fill('M330 92L250 380H330L420 86ZM450 84L386 386H404L474 82Z', '#ffffff', 0.07) +
    line(mirror, '#0d0914', 24) +
    line(mirror, '#b9b0cc', 3, 0.7)
  );
}

/** The mirror shows where he looks when he thinks that nobody sees it. */
function inTheMirror(): Shot {
  // The same back seat as in the first shot, blurred as a whole so that the eyes stand out.
  const [around, cabin] = [painted(1200, 660, aroundTheMirror()), painted(1200, 660, blurred(inside(), 6))];
  const edward = actor(driver, '#7a70a0');
  const looks = [
    { ...feel.serious, gaze: [0.2, 0] },
    { ...feel.nervous, gaze: [-0.9, 0.1] },
    { ...feel.worried, gaze: [0.9, -0.2] },
  ] as const;
  const [lamps, dark] = [passingLamps(0.5), corners('#0d0818', 0.85)];
  const nearer = course([-0.5, 0], [4, 1]);
  return {
    seconds: 3.6,
    fade: 0.5,
    draw(time) {
      const jolt = swing(time, 0.7, 1.2) + swing(time, 1.9, 1.6);
      // Index into `looks`: ahead until 1, aside until 2.1, ahead again until 2.5, then to the
      // other side. At 2.3 it is 0, the innocent face between two glances.
      const look = looks[time < 1 ? 0 : time < 2.1 ? 1 : time < 2.5 ? 0 : 2]!;
      // At scale 2.3 and with his foot line at 1150, far below the picture, little more than his
      // head is left in the mirror. The surround comes after him and hides the rest; he takes
      // twice its jolt, so he trembles within the frame.
      return [
        ...seen({ x: 512, y: 250, zoom: 1.02 + 0.1 * nearer(time) }, [
          { near: 0.9, cels: [{ cel: cabin, x: 512, y: 250, scale: 1.1 }] },
          { near: 1, cels: [standing(edward({ ...hanging, expression: look }), 520, 1150 + jolt * 2, 2.3)] },
          { near: 1, cels: [{ cel: around, x: 512, y: 302 + jolt }, lamps(time)] },
        ]),
        dark,
      ];
    },
  };
}

/** With Edward at the wheel one feels safe, as long as one doesn't see his eyes. */
export const atTheWheel = (): Film => ({ shots: [throughTheWindscreen(), inTheMirror()], loop: true });
