/*
 * Builds a film of four shots: a letter writes itself on a desk, Mother receives flowers at the
 * door, and two shots from nightTrain follow. The two shots made here prepare their cels first and
 * return a draw that places them by time. Only the desk, the paper and the figures pass through
 * the camera in seen; dark corners, the opening light and the caption are laid over its result and
 * keep their size while it zooms.
 */
import { lit, shine } from '../interface/paintings/lit';
import { lettering } from '../kit/lettering';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import { mother } from '../people/cast/family';
import { robert } from '../people/cast/town';
import { expressions as feel } from '../people/expression';
import { explaining, hanging, holdingPaper, onHeart } from '../people/gestures';
import type { Pose } from '../people/puppet';
import { box, fill, line, placed } from '../scenes/lib/brush';
import { darker } from '../scenes/lib/colour';
import { pool } from '../scenes/lib/light';
import { planks } from '../scenes/lib/materials';
import { bouquet } from '../scenes/lib/officeClues';
import { canvas } from '../scenes/lib/scene';
import { blend, blurred, solid } from '../scenes/lib/shading';
import { scene as yard } from '../scenes/yard';
import { fluttering } from './lib/air';
import { caption, lightsUp } from './lib/caption';
import { actor, blinking } from './lib/cast';
import { corners, painted, place, standing, steps } from './lib/cels';
import type { Film, Shot } from './lib/film';
import { course, seen, swing } from './lib/motion';
import { nightTrain, readerOnThePlatform } from './nightTrain';

/**
 * The letter and the butterfly share this ink, so both seem to come from one pen.
 */
const ink = '#34477c';
/**
 * Larger than the screen of 1024 by 576: centred on it, the desk reaches 88 beyond the sides and
 * 52 beyond top and bottom.
 */
const wide = { x: 0, y: 0, width: 1200, height: 680 };

/** The lines of the letter, written up to a share of the whole. */
function handwriting(share: number): string {
  const lines = [
    'My dear butterfly,',
    'I am well, and late, as always.',
    'Tell nobody, but give your mother',
    'the flowers. She knows what I missed.',
    'Your Father',
  ];
  return lines
    .map((text, at) => {
      // Each line takes a fifth of the share. At 0.5 this gives 2.5 - at: two lines are whole, the
      // third is uncovered up to x 380, and the rest are left out. The signature starts at x 420,
      // so it appears only after a pause, once its own share passes about 0.56.
      const written = Math.min(1, Math.max(0, share * lines.length - at));
      const y = 62 + at * 62;
      const words = lettering(text, { x: at === 4 ? 420 : 46, y, size: 38, font: 'hand', colour: ink, anchor: 'start' });
      return written ? clipped(`M0 ${y - 40}H${40 + written * 680}V${y + 40}H0Z`, words) : '';
    })
    .join('');
}

/** Father's hand, as it was when he wrote. */
function writing(): Shot {
  const desk = painted(
    1200,
    680,
    lit(
      wide,
      planks({ ...wide, colour: palette.wood, count: 8, upright: false, seed: 4 }),
      fill(box(wide), '#55496a') + shine(wide, 560, 250, 560, '#ffd898', 0.9),
    ),
  );
  const paper = painted(
    780,
    420,
    blurred(placed(fill('M20 20H760V400H20Z', '#1d0f20', 0.6), 8, 14), 6) +
      solid(blend('M16 12H764V404H16Z', '#fffaf0', palette.paper)) +
      line('M16 140H764M16 276H764', darker(palette.paperEdge, 0.15), 1.6, 0.6),
  );
  // The steps run from 0 to 39/40; the added fortieth makes the last one the whole letter. The
  // size equals that of the paper, so that one placement fits both.
  const written = steps(40, (share) => ({ width: 780, height: 420, body: handwriting(share + 1 / 40) }));
  const butterfly = painted(120, 110, placed(wings(), 60, 54));
  // Stops short of 1, which would wrap to the first step and wipe the letter away.
  const share = course([0.9, 0], [2.4, 0.42], [4.4, 0.999]);
  const flies = course([4.3, 0], [4.7, 1]);
  const comes = course([-0.1, 130], [0.9, 0]);
  const [light, dark] = [lightsUp(), corners('#120a1c', 0.8)];
  // Starts at 0, since no shot comes before this one to fade into it.
  const nearer = course([0, 0], [6, 1]);
  return {
    seconds: 5.8,
    fade: 0.6,
    draw(time) {
      const [x, y, turn] = [512, 284 + comes(time), -2];
      // The writing waits until the paper has arrived at 0.9, because even its first step shows
      // the beginning of a line. The opening light lies last, over the corners too.
      return [
        ...seen({ x: 512, y: 288, zoom: 1 + 0.1 * nearer(time) }, [
          {
            near: 1,
            cels: [
              { cel: desk, x: 512, y: 288 },
              { cel: paper, x, y, scale: 1.06, turn },
              ...(time > 0.9 ? [{ cel: written(share(time)), x, y, scale: 1.06, turn }] : []),
              { cel: butterfly, x: x - 200, y: y + 142, turn: 8, opacity: flies(time) },
            ],
          },
        ]),
        dark,
        light(time),
      ];
    },
  };
}

/** A butterfly, drawn with the pen in a moment. */
const wings = () =>
  ['', 'scale(-1 1)']
    .map(
      (side) =>
        `<g transform="${side}">${line('M0 0C10 -40 52 -44 48 -12C46 6 18 6 2 2C16 8 38 14 30 32C22 44 6 26 0 8M26 -18q8 -4 8 4', ink, 3.4)}</g>`,
    )
    .join('') + line('M0 -8V20M0 -8L-8 -24M0 -8L8 -24', ink, 3.4);

/** This time Robert knocks, and Mother doesn't know whether to laugh or to cry. */
function atTheDoor(): Shot {
  const light = fill(box(canvas), '#94826e') + pool(631, 240, 360, '#ffe0a0', 0.7) + shine(canvas, 0, 576, 420, '#4a3050', 0.6);
  // The names are pieces of the yard to leave out. One that the yard doesn't have is ignored
  // without an error, so check the spelling.
  const porch = place(yard.scenery, light, 'blanket', 'barrel', 'crate', 'pot', 'foreground', 'stump', 'bushes', 'stepPots');
  const herself = actor(mother.person, '#8c8078');
  const deputy = actor(robert.person, '#8c8078');
  const flowers = `<g transform="translate(134 214) scale(1.2)">${bouquet()}</g>`;
  // The prop has to follow the spread, so that the flowers replace whatever holdingPaper may
  // bring.
  const arms = { ...holdingPaper, prop: flowers };
  const reads: Pose = { ...arms, expression: feel.surprised, tilt: 2 };
  const laughs: Pose = { ...arms, expression: { ...feel.laughing, tears: true, browInner: 10 }, tilt: -5, shrug: 3 };
  // Each side of a pose is chosen by itself: explaining and onHeart serve one side, and hanging
  // lends the other.
  const knocks: Pose = { near: hanging.near, far: explaining, expression: feel.talking };
  const proud: Pose = { near: onHeart, far: hanging.far, expression: feel.smiling, tilt: 3 };
  // Made once for the shot, so that the drawings of the wings are kept between pictures.
  const [words, butterfly, dark] = [caption('“For my dear wife. Late, as always.”', 0.8, 4.5), fluttering(46), corners('#2a1430', 0.7)];
  const nearer = course([-0.5, 0], [5, 1]);
  return {
    seconds: 4.8,
    fade: 0.6,
    // Both change at 1.5, he from knocking to pride and she from surprise to laughter, when a
    // quick sway of half a second begins to shake her. The butterfly drifts left from 620 by 34 a
    // second. The words come last, so that the dark corners don't dim them.
    draw: (time) => [
      ...seen({ x: 512, y: 280, zoom: 1.02 + 0.12 * nearer(time) }, [
        { near: 0.6, cels: [{ cel: porch, x: 310, y: 330, scale: 1.7 }] },
        {
          near: 1,
          cels: [
            standing(deputy(time < 1.5 ? knocks : proud, blinking(time, 2.6)), 770, 640, 1.02),
            standing(herself(time < 1.5 ? reads : laughs, blinking(time, 0.9)), 400, 640, 1.06, time < 1.5 ? 0 : swing(time, 0.5, 0.7)),
          ],
        },
      ]),
      { cel: butterfly(time), x: 620 - time * 34, y: 150 + swing(time, 2.4, 34), turn: swing(time, 2.4, 14, 0.25) - 12 },
      dark,
      words(time),
    ],
  };
}

/** Father has written. Mother gets her flowers, Orvia gets away, and somebody has seen it. */
export const letterFromFather = (): Film => ({ shots: [writing(), atTheDoor(), nightTrain(), readerOnThePlatform()] });
