/*
 * Builds two shots of a departure by night: two travellers in a rocking sleeping car, and a shadow
 * on the platform who lowers a newspaper. Helpers such as compartment and newspaper draw the sets,
 * which are painted into cels before the shot is returned, so that draw has little left but to
 * pick cels and reckon their places from the time. Those places go through seen, which shifts and
 * scales a plane by its nearness. The cels come back from the farthest to the nearest, and the
 * dark corners follow outside the camera, so that they neither move nor grow.
 */
import { lit, shine } from '../interface/paintings/lit';
import { mix } from '../kit/colour';
import { lettering } from '../kit/lettering';
import { palette } from '../kit/palette';
import { orvia } from '../people/cast/orvia';
import { robert } from '../people/cast/town';
import { dogFaces } from '../people/dog';
import { expressions as feel } from '../people/expression';
import { atLips, hanging } from '../people/gestures';
import { hand } from '../people/hands';
import { filters } from '../people/paint';
import type { Pose } from '../people/puppet';
import { skin } from '../people/tones';
import { suitcases } from '../scenes/lib/attic';
import { box, fill, line, oval, pen, placed, times } from '../scenes/lib/brush';
import { darker, lighter } from '../scenes/lib/colour';
import { pool } from '../scenes/lib/light';
import { planks } from '../scenes/lib/materials';
import { sky } from '../scenes/lib/outdoor';
import { foliage, greens } from '../scenes/lib/plants';
import { drape, wallpaper } from '../scenes/lib/room';
import { blend, blurred, solid } from '../scenes/lib/shading';
import { glow, misty, passingLamps, puff, rising } from './lib/air';
import { caption } from './lib/caption';
import { actor, blinking, reraza, shadowOf } from './lib/cast';
import { corners, inLight, painted, standing, withHole } from './lib/cels';
import type { Shot } from './lib/film';
import { pyramidRing } from './lib/guests';
import { course, seen, swing } from './lib/motion';

/**
 * Both sets are drawn on this area and their cels are centred on 512, 288. They reach from -88 to
 * 1112 across and from -52 to 628 down, which leaves a margin for the jolts and the camera.
 */
const wide = { x: 0, y: 0, width: 1200, height: 680 };

/** The wall of a sleeping car around its window. */
function compartment(): string {
  // One outline serves three times, for the hole, the wooden frame and the gold line in it, so
  // these cannot drift apart. The drapes and their rod have numbers of their own and must be moved
  // by hand if the window moves.
  const pane = 'M330 96Q330 70 356 70H844Q870 70 870 96V380Q870 406 844 406H356Q330 406 330 380Z';
  const wood = mix(palette.wood, palette.rubyDark, 0.3);
  // The paper runs down to 440 and the planks start at 430; the strip from 420 to 438 hides the
  // seam.
  const wall =
    wallpaper({ ...wide, height: 440, colour: palette.tealDark, size: 46 }) +
    planks({ ...wide, y: 430, height: 250, colour: wood, count: 14, seed: 3 }) +
    solid(fill('M0 420H1200v18H0Z', lighter(wood, 0.2)));
  // The hole is cut through the lit wall alone. The drapes come afterwards because they hang over
  // the edges of the window: the left one reaches to 386, while the pane begins at 330.
  return (
    withHole(pane, lit(wide, wall, fill(box(wide), '#4e4668') + shine(wide, 600, 40, 620, '#ffd898', 0.85))) +
    line(pane, darker(wood, 0.3), 22) +
    line(pane, palette.goldDark, 4) +
    inLight(
      '#6e6278',
      drape({ x: 286, y: 56, width: 100, height: 380, side: -1 }) +
        drape({ x: 814, y: 56, width: 100, height: 380, side: 1 }) +
        solid(fill('M270 48H930v12H270Z', palette.gold)) +
        solid(fill('M30 96H250v8H30ZM950 96H1170v8H950Z', palette.goldDark)) +
        suitcases({ x: 50, y: 96, width: 180, height: 90 }) +
        suitcases({ x: 980, y: 96, width: 150, height: 64, colours: [palette.leafDark, palette.goldDark] }),
    )
  );
}

/** Hills under the moon, the nearer the darker. */
function ridge(layer: number): string {
  // Points stand 25 apart, and the last, 104 * 25 = 2600, meets the right edge of the land. Two
  // waves of different length keep the crest from looking regular. A nearer layer lies 46 lower
  // and is flatter: the big wave reaches 26, then 21, then 16.
  const crest = times(
    105,
    (at) => pen`L${at * 25} ${200 + layer * 46 + Math.sin(at / (7 - layer) + layer * 2) * (26 - layer * 5) + Math.sin(at / 3.1) * 6}`,
  );
  // The crest consists of line commands only, so the path needs its start at the lower left and
  // the drop to 440 at its end. There are three colours, so the layer must be 0, 1 or 2.
  return blend(`M0 440${crest}V440Z`, ['#7f7cb4', '#5f5e98', '#45467c'][layer]!, '#2e2f5e');
}

/** Orvia and Reraza leave by the night train. */
export function nightTrain(): Shot {
  // Wide enough to fill the window for the whole ride. The middle of the land goes from 1040 at
  // the start to -10 after five seconds, when its right edge is still at 1290.
  const width = 2600;
  const land = painted(
    width,
    440,
    blurred(
      sky({ x: 0, y: 0, width, height: 300, colours: ['#141838', '#2e2f62', '#6a5c92'], clouds: 0 }) +
        [0, 1, 2].map(ridge).join('') +
        inLight('#3a3c66', foliage({ x: -20, y: 322, width: width + 40, height: 90, clumps: 70, leaf: 7, tones: greens.blue, seed: 9 })) +
        fill(
          times(34, (at) => oval((at * 331) % width, 290 + ((at * 57) % 90), 5)),
          '#ffd98a',
          0.9,
        ),
    ),
  );
  // A cel of its own, because the land rushes past at 210 units a second while the moon stands
  // still. The disc is 62 wide on a sheet of 120, which leaves room for its halo.
  const moon = painted(120, 120, pool(60, 60, 60, '#dfe4ff', 0.6) + fill(oval(60, 60, 62), '#f7f0d8'));
  const [cabin, lamps, dark] = [painted(1200, 680, compartment()), passingLamps(0.45, 1.5), corners('#0d0818', 0.85)];
  const herself = actor(orvia.person, '#7a7088');
  const looks: Pose = { ...hanging, expression: feel.hopeful, tilt: -2 };
  // The near arm is the same as in the pose before, so only the far one jumps to the lips when the
  // poses change.
  const hushes: Pose = { near: hanging.near, far: atLips, expression: { ...feel.winking, mouth: feel.smiling.mouth }, tilt: 6 };
  const [quiet, glad] = [reraza('#7a7088', dogFaces.content), reraza('#7a7088')];
  const words = caption('“Try to look like luggage, Reraza.”', 0.9, 4.6);
  // Both moments lie outside the five seconds, so the camera is already moving when the shot
  // begins and still moving when it ends. The zoom goes from about 1.022 to about 1.118.
  const nearer = course([-0.5, 0], [5.5, 1]);
  return {
    seconds: 5,
    fade: 0.6,
    draw(time) {
      // Two swings whose periods don't match make the shaking uneven; together they reach 2.6
      // units at most. Cabin and travellers share the jolt, but the land doesn't, or the train
      // would seem to stand still in a shaking world.
      const jolt = swing(time, 0.5, 1.4) + swing(time, 1.7, 1.2);
      return [
        ...seen({ x: 512, y: 270, zoom: 1.02 + 0.1 * nearer(time) }, [
          {
            near: 0.3,
            cels: [
              { cel: land, x: 1250 - 210 * (time + 1), y: 230 },
              { cel: moon, x: 640, y: 110, scale: 0.9 },
            ],
          },
          { near: 0.8, cels: [{ cel: cabin, x: 512, y: 288 + jolt }] },
          {
            near: 1,
            cels: [
              standing(time < 2.6 ? glad : quiet, 760, 600 + jolt, 0.84),
              standing(herself(time < 1 ? looks : hushes, blinking(time, 0.7, 3.6)), 300, 640 + jolt * 1.3, 1.06),
              lamps(time),
            ],
          },
        ]),
        dark,
        words(time),
      ];
    },
  };
}

/** The platform that stays behind. */
function platform(): string {
  const roof = 'M0 0H1200V70Q600 120 0 70Z';
  // The x is the left edge of the shaft, which is 26 wide. Foot and head stick out equally on both
  // sides, by 12 and by 16. The shaft starts at 60, above the lower edge of the roof, so no gap
  // shows.
  const pillar = (x: number) =>
    solid(
      blend(pen`M${x} 60h26v420h-26Z`, '#6a6490', '#2e2a4e', 'right') +
        fill(pen`M${x - 12} 470h50v20h-50ZM${x - 16} 84h58v14h-58Z`, '#4a4470'),
    );
  // The pale face is 16 narrower than the dark disc, which leaves a rim of 8. The disc begins at
  // 122, so the rod, which ends at 124, just touches it.
  const clock =
    solid(fill(oval(860, 170, 96), '#2b2440')) + fill(oval(860, 170, 80), '#fff6d6') + line('M860 170V140M860 170L880 178', palette.ink, 5);
  return (
    blend(box(wide), '#1a1d42', '#4b4678') +
    fill(
      times(26, (at) => oval((at * 173) % 1200, 250 + ((at * 41) % 90), 7)),
      '#ffd98a',
      0.5,
    ) +
    fill('M0 400H1200V680H0Z', '#35305a') +
    line('M0 402H1200', '#8a80b0', 5) +
    fill(roof, '#17132c') +
    [120, 560, 1010].map(pillar).join('') +
    line('M860 90V124', '#2b2440', 8) +
    clock
  );
}

/** A newspaper as large as the man behind it, and the hands that hold it. */
function newspaper(): string {
  // Thirteen lines to a column, from 196 down to 352. Each fifth line is short, like the end of a
  // paragraph.
  const columns = times(4, (column) => times(13, (row) => pen`M${40 + column * 116} ${196 + row * 13}h${row % 5 === 4 ? 60 : 98}`));
  // A side of -1 mirrors the fist, so one drawing serves both hands. They sit at 12 and 528,
  // equally far from the fold at 270.
  const held = (side: 1 | -1) =>
    placed(`<g transform="scale(${side * 1.7} 1.7)">${hand('fist', skin.pale, 1)}</g>`, side === 1 ? 12 : 528, 140);
  return (
    solid(fill('M30 20Q150 10 270 22Q390 10 510 20V372Q390 362 270 374Q150 362 30 372Z', '#f3e8d0')) +
    line('M270 22V374', '#b9a88c', 2) +
    lettering('EVENING LANTERN', { x: 270, y: 54, size: 42 }) +
    line('M50 84H490', palette.ink, 2.4) +
    lettering('WHO SHOT THE SENATOR?', { x: 270, y: 120, size: 36, maxWidth: 372 }) +
    lettering('Wife buys more soup', { x: 270, y: 160, size: 24 }) +
    line(columns, '#6a5c62', 3, 0.7) +
    filters +
    held(1) +
    held(-1) +
    placed(`<g transform="scale(0.78)">${pyramidRing()}</g>`, 500, 122, 4)
  );
}

/** Somebody on the platform has read enough. */
export function readerOnThePlatform(): Shot {
  const behind = painted(1200, 680, platform());
  const reader = shadowOf({ ...robert.person, facing: 'right' }, { ...hanging, expression: feel.calm }, '#100c22');
  const gleam = painted(120, 40, fill(oval(38, 20, 16, 7) + oval(86, 20, 14, 6), '#fff3c0'));
  const paper = painted(540, 390, inLight('#7c7694', newspaper()));
  // The body is 326 wide on a sheet of 330, and the carriages are set 330 apart, so a gap of 4
  // shows between them.
  const carriage = painted(
    330,
    190,
    fill('M0 14H326V186H0Z', mix(palette.tealDark, palette.night, 0.55)) +
      fill('M0 8H326v12H0ZM0 140H326v6H0Z', palette.goldDark, 0.7) +
      fill('M18 44H108V112H18ZM120 44H210V112H120ZM222 44H312V112H222Z', '#ffd98a'),
  );
  const [lamp, steam, star, mist, dark] = [
    glow('#ffdf9a', 700, 0.8),
    puff('#c9c4e4'),
    glow('#ffffff', 90, 1),
    misty('#8f88c0', 420, 5),
    corners('#0a0716', 0.9),
  ];
  // Paper, gleam and star all follow this value. The top of the paper's sheet sinks from 105 to
  // 281, past the gleam at 266, which grows brighter meanwhile: at 75 units down its opacity is
  // 0.475.
  const lowers = course([2, 0], [3.1, 176]);
  // Waits until the paper has come to rest at 3.1. The star belongs to the ring: that lies 230
  // right of and 73 above the middle of the paper, so at 770, 227, close to the star's 774, 222.
  const glint = course([3.3, 0], [3.6, 1], [4.3, 0]);
  const nearer = course([0, 0], [5, 1]);
  return {
    seconds: 5.2,
    fade: 0.8,
    // The last carriage ends at 2775 - 760 * (time + 0.6), which is about -37 at 3.1 seconds, so
    // the train has left the picture just when the paper is down.
    draw: (time) => [
      ...seen({ x: 512 + 20 * nearer(time), y: 288 - 10 * nearer(time), zoom: 1.02 + 0.2 * nearer(time) }, [
        {
          near: 0.6,
          cels: [
            { cel: behind, x: 512, y: 288 },
            ...[0, 1, 2, 3, 4, 5, 6, 7].map((at) => ({
              cel: carriage,
              x: 300 + at * 330 - 760 * (time + 0.6),
              y: 326,
            })),
            ...mist(time, 0.5),
          ],
        },
        {
          near: 1,
          cels: [
            { cel: lamp, x: 540, y: 60, paint: 'shine', opacity: 0.8 },
            standing(reader, 540, 660, 1),
            { cel: gleam, x: 548, y: 266, scale: 0.7, opacity: Math.min(1, lowers(time) / 150) * 0.95 },
            { cel: paper, x: 540, y: 300 + lowers(time), scale: 1, turn: swing(time, 3, 0.6) },
            { cel: star, x: 774, y: 222 + lowers(time), scale: 0.3 + glint(time) * 0.6, opacity: glint(time), paint: 'shine' },
            ...rising(steam, 120, 560, time, { height: 300, size: 3, strength: 0.3, drift: 90 }),
          ],
        },
      ]),
      dark,
    ],
  };
}
