/*
 * Makes a film of three night scenes: a mother at a laid table, Orvia making up her mind in a
 * flash of lightning, and a shadowy visitor surprised by the dog. Each shot first paints a known
 * room or yard in a new light, then returns a draw function that moves the camera and swaps
 * prepared poses at fixed seconds. Those seconds recur in several places within a shot, in the
 * pose, the flash and the movement, and have to be changed together.
 */
import { lit, shine } from '../interface/paintings/lit';
import { palette } from '../kit/palette';
import { noto } from '../kit/svg';
import { mother } from '../people/cast/family';
import { orvia } from '../people/cast/orvia';
import { robert } from '../people/cast/town';
import { dogFaces } from '../people/dog';
import { expressions as feel } from '../people/expression';
import { handsBefore, handsClasped, hanging } from '../people/gestures';
import type { Pose } from '../people/puppet';
import { scene as hallway } from '../scenes/hallway';
import { boardChair } from '../scenes/lib/boardroom';
import { box, fill, line, oval, pen, placed, times } from '../scenes/lib/brush';
import { curtainedRoom, windowFrame } from '../scenes/lib/house';
import { pool } from '../scenes/lib/light';
import { foliage, greens } from '../scenes/lib/plants';
import { canvas } from '../scenes/lib/scene';
import { blend, solid } from '../scenes/lib/shading';
import { scene as livingRoom } from '../scenes/livingRoom';
import { scene as yard } from '../scenes/yard';
import { glow, puff, raining, rising } from './lib/air';
import { actor, blinking, reraza, shadowOf } from './lib/cast';
import { corners, inLight, litCel, mirrored, painted, place, standing } from './lib/cels';
import type { Cel, Film, Shot } from './lib/film';
import { course, seen, swing } from './lib/motion';

const lamplight = '#ffd768';

/** A plate of soup, seen from the table's edge. */
const soup = () =>
  solid(blend('M10 34Q14 84 66 90H114Q166 84 170 34Z', '#fffaf0', '#cdbcae')) +
  fill(oval(90, 34, 160, 34), '#fffaf0') +
  fill(oval(90, 35, 138, 25), '#e0903a') +
  fill(oval(62, 34, 14, 6) + oval(108, 40, 12, 5), '#f6c667') +
  fill(oval(86, 29, 13, 5) + oval(126, 33, 10, 5), palette.leaf) +
  line('M22 56Q90 76 158 56', palette.teal, 3, 0.8);

/** A long table under a checked cloth, lit by a candle. */
function tablecloth(): string {
  const edge = { x: 0, y: 10, width: 1200, height: 250 };
  // The stripes fan out from the middle, 62 apart at the back edge and 80 apart at the fold, then
  // hang straight down. The one at index 13 runs from 600 + 3 * 62 = 786 to 600 + 3 * 80 = 840.
  // This makes the top look flat and the lower part look like a hanging side.
  const stripes =
    times(21, (at) => pen`M${600 + (at - 10) * 62} 14L${600 + (at - 10) * 80} 134V260`) +
    'M0 40H1200M0 74H1200M0 112H1200M0 170H1200M0 220H1200';
  const cloth =
    blend('M0 14H1200V134H0Z', '#efe0cc', '#fff4e2') +
    blend('M0 134H1200V260H0Z', '#e8d6c2', '#a98f90') +
    line(stripes, palette.ruby, 9, 0.32) +
    line('M0 134H1200', '#ffffff', 3, 0.7);
  return lit(edge, cloth, fill(box(edge), '#5c5068') + shine(edge, 470, 60, 420, '#ffce80', 0.85));
}

/** Mother has laid the table for two. */
function dinnerForTwo(): Shot {
  // The warm pools stand out from a dark ground colour, and the last shine darkens the lower left
  // corner again. Order matters here, as each later one lies over those before it.
  const light =
    fill(box(canvas), '#3c385e') +
    pool(638, 330, 360, '#ffb060', 0.75) +
    pool(980, 205, 240, '#ffd890', 0.8) +
    shine(canvas, 0, 576, 420, '#150f28', 0.8);
  const room = place(livingRoom.scenery, light, 'table', 'armchair', 'sideTable', 'footstool', 'trunk', 'blocks', 'rug', 'floorLamp');
  const chair = painted(200, 300, inLight('#6a5a64', boardChair({ x: 20, y: 20, width: 150, height: 270 })));
  const table = painted(1200, 260, tablecloth());
  const laid = painted(
    260,
    110,
    inLight(
      '#9a8a80',
      placed(noto('spoon', { x: 0, y: 0, size: 74, rotation: -30 }), 226, 70) +
        solid(fill(oval(110, 84, 212, 40), palette.cream)) +
        placed(soup(), 20, 4),
    ),
  );
  const candle = painted(80, 130, noto('candle', { x: 40, y: 65, size: 116 }));
  const herself = actor(mother.person, '#8a7684');
  // Both poses copy handsClasped and a stock expression and then override single values, so those
  // must come after the spread. The shared objects stay as they are for other scenes.
  const hopes: Pose = { ...handsClasped, expression: { ...feel.sad, gaze: [0.7, 0.2] }, tilt: 5 };
  const grieves: Pose = { ...handsClasped, expression: { ...feel.crying, open: 0 }, tilt: 10, shrug: -3 };
  const [steam, flame, dark] = [puff('#ffffff'), glow(lamplight, 320, 0.9), corners('#120a1c', 0.8)];
  const nearer = course([0, 0], [5.6, 1]);
  return {
    seconds: 5,
    fade: 0.5,
    // The layers go from back to front. Mother comes before the table, whose cloth begins at 500 -
    // 130 + 14 = 384 and so hides her from there down. The flame's two swings, of 0.45 and 1.1
    // seconds, fall into step again only after 9.9 seconds, so its flicker doesn't repeat within
    // the shot.
    draw: (time) => [
      ...seen({ x: 512 + 12 * nearer(time), y: 320, zoom: 1.08 + 0.12 * nearer(time) }, [
        { near: 0.5, cels: [{ cel: room, x: 430, y: 268, scale: 1.24 }] },
        { near: 0.8, cels: [standing(chair, 300, 470, 1.1)] },
        { near: 0.9, cels: [standing(herself(time < 2.6 ? hopes : grieves, blinking(time, 1.1)), 700, 640, 1.04, swing(time, 5, 0.4))] },
        {
          near: 1,
          cels: [
            { cel: table, x: 512, y: 500 },
            { cel: laid, x: 300, y: 396, scale: 0.95 },
            ...rising(steam, 292, 366, time, { height: 170, size: 1.1, drift: 10, strength: 0.3 }),
            { cel: candle, x: 452, y: 352, scale: 0.9 },
            { cel: flame, x: 452, y: 308, scale: 1 + swing(time, 0.45, 0.05) + swing(time, 1.1, 0.06), opacity: 0.75, paint: 'shine' },
          ],
        },
      ]),
      dark,
    ],
  };
}

/** Orvia stands in the door. When the lightning comes, she has made up her mind. */
function vow(): Shot {
  const light = fill(box(canvas), '#3f3c66') + pool(330, 180, 260, '#8f9ae0', 0.6) + shine(canvas, 1024, 576, 620, '#150f28', 0.8);
  const hall = place(hallway.scenery, light, 'mat', 'letters', 'trunk', 'stool', 'basket', 'plant', 'cage');
  const herself = actor(orvia.person, '#76709a');
  const [lost, resolved] = [orvia.poses[4]!, orvia.poses[6]!];
  const [flash, dark] = [glow('#cfd8ff', 900, 1), corners('#120a1c', 0.85)];
  // The camera creeps at first, then covers most of its way between 1.1 and 1.7, around the
  // lightning at 1.2, and glides on slowly past the end of the shot.
  const nearer = course([0, 0], [1.1, 0.15], [1.7, 0.8], [4.6, 1]);
  return {
    seconds: 4,
    fade: 0.4,
    draw(time) {
      // Two strokes overlap. The first falls from 1 at 1.2 to nothing at 1.7, the second from 0.8
      // at 1.5 to nothing at 2. At 1.6 they add up to 0.2 + 0.64 = 0.84. The sum can come close to
      // 1.2, which the factors 0.6 and 0.2 below bring down to an opacity under 1.
      const lightning = time < 1.2 ? 0 : Math.max(0, 1 - (time - 1.2) * 2) + (time > 1.5 ? Math.max(0, 0.8 - (time - 1.5) * 1.6) : 0);
      // The flash is used twice: within the room, and again after the dark corners, so that for an
      // instant it brightens them too.
      return [
        ...seen({ x: 512 + 60 * nearer(time), y: 288 - 60 * nearer(time), zoom: 1.04 + 0.42 * nearer(time) }, [
          {
            near: 0.6,
            cels: [
              { cel: hall, x: 680, y: 300, scale: 1.36 },
              { cel: flash, x: 434, y: 120, opacity: lightning * 0.6, paint: 'shine' },
            ],
          },
          { near: 1, cels: [standing(herself(time < 1.2 ? lost : resolved, blinking(time, 0.6, 3)), 590, 640, 1.08)] },
        ]),
        dark,
        { cel: flash, x: 512, y: 200, scale: 3, opacity: lightning * 0.2, paint: 'shine' },
      ];
    },
  };
}

/** The same night, outside: a stranger at the lit window. He has not reckoned with the dog. */
function stranger(): Shot {
  const window = (x: number) => {
    const view = { x, y: 180, width: 74, height: 106 };
    return windowFrame({
      ...view,
      view: fill(box(view), lamplight) + curtainedRoom({ ...view, height: 30, cloth: palette.cream, glow: lamplight }),
    });
  };
  // The copy leaves the yard's own scenery untouched. Both windows are added after the house and
  // so lie on its wall. Their middles, 444 + 37 = 481 and 752 + 37 = 789, are where the pools of
  // light below are centred; move a window and its pool must move along.
  const outside = { ...yard.scenery, house: yard.scenery.house + window(444) + window(752) };
  const light =
    fill(box(canvas), '#2b2d54') +
    pool(481, 236, 110, '#ffc870', 0.95) +
    pool(789, 236, 130, '#ffc870', 0.98) +
    shine(canvas, 0, 576, 520, '#100c24', 0.7);
  const night = place(outside, light, 'blanket', 'bench', 'woodpile', 'stepPots', 'windowBoxes', 'baskets');
  const bushes = litCel(
    400,
    200,
    foliage({ x: 10, y: 20, width: 380, height: 190, clumps: 22, leaf: 9, tones: greens.dusk, seed: 4 }),
    fill('M0 0H400V200H0Z', '#34345e'),
  );
  const [sneaks, shrinks] = [
    shadowOf(robert.person, { ...hanging, expression: feel.serious, lean: 5, shrug: 8 }, '#120f26'),
    shadowOf(robert.person, { ...handsBefore, expression: feel.scared, lean: -7, shrug: 12 }, '#120f26'),
  ];
  const [growls, barks] = [reraza('#6a6690', dogFaces.content), reraza('#6a6690', dogFaces.barking)].map(mirrored) as [Cel, Cel];
  const [flash, rain, dark] = [glow('#cfd8ff', 900, 1), raining(0.35), corners('#0b0818', 0.9)];
  // He comes in from beyond the right edge, 1024, and stops at 772 at second 2.2, when his bobbing
  // ends too. The bushes are drawn after him in the same layer and cover his feet.
  const walk = course([0, 1130], [2.2, 772]);
  // The dog starts outside the left edge and lands at 3.3, the moment at which isSeen turns true.
  const leap = course([2.6, -160], [3.3, 300]);
  const nearer = course([0, 0], [2.6, 1]);
  return {
    seconds: 5,
    fade: 0.7,
    draw(time) {
      // One switch sets off the visitor's fright, the flash and the barking. The flash fades
      // within about 0.7 seconds: at 3.8 it is down to 1 - 0.5 * 1.4 = 0.3. The barking changes
      // every sixth of a second, and the dog is 12 units higher with each bark.
      const isSeen = time > 3.3;
      const lightning = isSeen ? Math.max(0, 1 - (time - 3.3) * 1.4) : 0;
      const barking = isSeen && Math.floor(time * 6) % 2 === 0;
      return [
        ...seen({ x: 512 + 90 * nearer(time), y: 288 - 20 * nearer(time), zoom: 1.04 + 0.24 * nearer(time) }, [
          {
            near: 0.8,
            cels: [
              { cel: night, x: 512, y: 288, scale: 1.04 },
              { cel: flash, x: 300, y: 0, scale: 1.6, opacity: lightning * 0.6, paint: 'shine' },
            ],
          },
          {
            near: 0.9,
            cels: [
              standing(isSeen ? shrinks : sneaks, walk(time), 452 - Math.abs(swing(time, 0.9, time < 2.2 ? 8 : 0)), 0.52),
              { cel: bushes, x: 800, y: 470 },
            ],
          },
          { near: 1, cels: [standing(barking ? barks : growls, leap(time), 600 - (barking ? 12 : 0), 0.9)] },
        ]),
        rain(time),
        dark,
        { cel: flash, x: 512, y: 200, scale: 3, opacity: lightning * 0.3, paint: 'shine' },
      ];
    },
  };
}

/** Orvia comes home to a mother who waits, makes a vow, and doesn't see who stands in the garden. */
export const homecoming = (): Film => ({ shots: [dinnerForTwo(), vow(), stranger()] });
