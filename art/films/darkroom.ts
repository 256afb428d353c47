/*
 * Makes a film of three shots under red light: a print appears in a bath, the bright window in it
 * is seen close up, and two figures look on in the room. Each shot function prepares its scenery
 * once and returns a Shot whose draw(time) places those cels for one moment. What draw returns is
 * painted from first to last, so the red shade follows the scene it colours and comes before the
 * captions. The panes are laid out on loading, and picture() paints from them.
 */
import { lit, shine } from '../interface/paintings/lit';
import { shown } from '../interface/paintings/painting';
import { officeBuilding } from '../interface/paintings/teasers';
import { palette } from '../kit/palette';
import { random } from '../kit/random';
import { clipped, id } from '../kit/svg';
import { orvia } from '../people/cast/orvia';
import { dogFaces } from '../people/dog';
import { expressions as feel } from '../people/expression';
import type { Pose } from '../people/puppet';
import { box, dab, fill, line, oval, placed, times } from '../scenes/lib/brush';
import { vessels } from '../scenes/lib/clutter';
import { shelf } from '../scenes/lib/furniture';
import { windowFrame } from '../scenes/lib/house';
import { neutral } from '../scenes/lib/light';
import { bricks, planks } from '../scenes/lib/materials';
import { blend, blurred, solid } from '../scenes/lib/shading';
import { glow } from './lib/air';
import { caption, lightsUp } from './lib/caption';
import { actor, blinking, reraza } from './lib/cast';
import { corners, painted, standing } from './lib/cels';
import type { Cel, Film, Placed, Shot } from './lib/film';
import { guestsShadows } from './lib/guests';
import { course, seen, swing } from './lib/motion';

/** The only light that a photograph bears before it is finished. */
const redLight = (strength = 1): Placed => ({
  cel: painted(1024, 576, fill('M0 0H1024V576H0Z', '#ee4a36')),
  x: 512,
  y: 288,
  opacity: strength * 0.92,
  paint: 'shade',
});

/** A drawing as an old camera sees it. */
function photographed(body: string): string {
  // The key ties the group to its filter, so both must carry the same one. The matrix keeps 12 per
  // cent of the colour. Without the sRGB setting, SVG would reckon the filter in linear light and
  // the tones would shift.
  const key = id('photo');
  return `<filter id="${key}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values="0.12"/></filter><g filter="url(#${key})">${body}</g>`;
}

/**
 * Three rows of six panes, counted along the rows. Index 9 is column 3 of row 1, so its corner
 * lies at x = 262 + 3 * 84 = 514 and y = 88 + 88 = 176.
 */
const panes = Array.from({ length: 18 }, (_, at) => ({ x: 262 + (at % 6) * 84, y: 88 + Math.floor(at / 6) * 88, width: 50, height: 62 }));
const fathersWindow = panes[9]!;

/** The office building at night. One window is bright, and full of shadows. */
function picture(): Cel {
  const { x, y, width, height } = fathersWindow;
  // The filter compares by reference, so fathersWindow must be the very object out of panes and
  // not a copy of it. Otherwise the bright pane would be darkened too.
  const dark = panes
    .filter((pane) => pane !== fathersWindow)
    .map((pane) => box({ x: pane.x + 4, y: pane.y + 4, width: pane.width - 8, height: pane.height - 8 }));
  // Every second head sits 7 lower, which breaks the row. The shoulders reach beyond the pane, and
  // the clip in the view below cuts them off at its edge.
  const heads = [10, 20, 31, 41].map((left, at) => oval(x + left, y + 30 + (at % 2) * 7, 10, 13) + oval(x + left, y + 52, 17, 28)).join('');
  const view =
    shown(officeBuilding)({ x: 0, y: 0, width: officeBuilding.width, height: officeBuilding.height }) +
    fill(dark.join(''), '#1d1a36', 0.86) +
    fill('M436 340H590V460H436Z', '#1d1a36', 0.6) +
    fill(box({ x: x + 4, y: y + 4, width: width - 8, height: height - 8 }), '#fffdf0') +
    clipped(box({ x: x + 4, y: y + 4, width: width - 8, height: height - 8 }), fill(heads, '#2a2440')) +
    blurred(fill(oval(x + 25, y + 31, 120, 130), '#fff6d0', 0.4), 20);
  // Clipping to this frame leaves 24 clear units on each side, where the paper underneath shows as
  // a white border. The shift by -168 and -6 brings the stretch from 192 to 832 across and 30 to
  // 430 down into the frame, which holds all eighteen panes.
  const inner = { x: 24, y: 24, width: 640, height: 400 };
  return painted(688, 448, clipped(box(inner), photographed(`<g transform="translate(-168 -6)">${view}</g>`)));
}

/** A white tray on a wooden bench, and the tools around it. */
function bench(): string {
  const area = { x: 0, y: 0, width: 1300, height: 740 };
  const tray = 'M250 90H1050Q1086 90 1090 126L1106 590Q1108 640 1060 642H240Q192 640 194 590L210 126Q214 90 250 90Z';
  const bath = 'M272 120H1028Q1054 120 1056 146L1070 574Q1070 606 1040 608H260Q230 606 230 574L244 146Q246 120 272 120Z';
  return lit(
    area,
    planks({ ...area, colour: palette.wood, count: 9, upright: false, seed: 5 }) +
      blurred(placed(fill(tray, '#1d0f20', 0.7), 14, 22), 6) +
      solid(fill(tray, '#fff7ec')) +
      blend(bath, '#b9a9c0', '#d6c6d2') +
      line(bath, '#8a7a96', 4, 0.8),
    fill(box(area), '#6a6270') + shine(area, 620, 300, 520, '#fff0d8', 0.7),
  );
}

/** Light on moving water. */
function ripples(seed: number): Cel {
  const chance = random(seed);
  const strokes = times(46, () =>
    dab(chance.between(40, 800), chance.between(20, 460), chance.between(40, 150), chance.between(-0.25, 0.25), 0.05),
  );
  return painted(840, 480, fill(strokes, '#ffffff', 0.5));
}

/** The last picture of the film comes out of the white paper, slowly. */
function inTheBath(): Shot {
  const [table, image] = [painted(1300, 740, bench()), picture()];
  // The white sheet runs from 6 to 694 and from 6 to 454, so it measures 688 by 448, just like the
  // cel from picture(). Change one size and the other has to follow, or the image no longer fits
  // its paper.
  const paper = painted(700, 460, blurred(fill('M12 14H694V456H12Z', '#3a2440', 0.35)) + fill('M6 6H694V454H6Z', '#fffaf2'));
  const tongs = painted(
    60,
    420,
    solid(line('M22 410Q16 200 30 12M40 410Q44 200 32 12', '#d8d0dc', 9)) + line('M20 400Q15 200 29 14', '#ffffff', 2),
  );
  const [first, second, lamp, dark, red] = [ripples(3), ripples(8), glow('#ffffff', 600, 0.5), corners('#140408', 0.9), redLight()];
  const light = lightsUp();
  // The image is clear until second 1 and full at 5.4. That leaves 1.6 seconds to look at it, the
  // last 0.6 of them within the fade.
  const comes = course([1, 0], [5.4, 1]);
  const nearer = course([0.5, 0], [7.5, 1]);
  return {
    seconds: 7,
    fade: 0.6,
    draw(time) {
      // Paper and image share this place and the turn below. With separate swings the picture
      // would slide about on its sheet.
      const [x, y] = [512 + swing(time, 3.4, 5), 296 + swing(time, 2.6, 4)];
      const turn = -3 + swing(time, 4.2, 0.8);
      // The ripples lie over the image, so it seems to be under water. The two layers drift in
      // opposite directions, and one brightens as the other pales: their opacities add up to 0.6
      // at any moment.
      return [
        ...seen({ x: 512 + 8 * nearer(time), y: 288 - 20 * nearer(time), zoom: 1 + 0.3 * nearer(time) }, [
          {
            near: 1,
            cels: [
              { cel: table, x: 512, y: 288, scale: 0.92 },
              { cel: paper, x, y, scale: 0.86, turn },
              { cel: image, x, y, scale: 0.86, turn, opacity: comes(time) },
              { cel: first, x: 512 + swing(time, 3, 26), y: 290 + swing(time, 2.2, 8), scale: 0.86, opacity: 0.3 + swing(time, 1.7, 0.14) },
              {
                cel: second,
                x: 512 - swing(time, 3.6, 30),
                y: 290 - swing(time, 2.7, 9),
                scale: 0.86,
                opacity: 0.3 - swing(time, 1.7, 0.14),
              },
              { cel: lamp, x: 330, y: 170, opacity: 0.3, paint: 'shine' },
              standing(tongs, 952, 620, 0.95, -34 + swing(time, 2.6, 2)),
            ],
          },
        ]),
        red,
        dark,
        light(time),
      ];
    },
  };
}

/** The bright window from near. */
function theWindow(): Shot {
  const area = { x: 0, y: 0, width: 1100, height: 620 };
  const view = { x: 250, y: 70, width: 600, height: 430 };
  // Five guests stand 108 apart, from 236 to 668, every second one 16 higher. The first starts
  // left of the window's edge at 250, so the clip to the view is needed to keep them behind the
  // frame.
  const people = guestsShadows('#2c2440')
    .slice(0, 5)
    .map(({ body }, at) => `<g transform="translate(${236 + at * 108} ${212 - (at % 2) * 16}) scale(0.54)">${body}</g>`)
    .join('');
  const wall = painted(
    1100,
    620,
    photographed(
      lit(
        area,
        bricks({ ...area, colour: palette.ruby, seed: 3 }) +
          windowFrame({
            ...view,
            view: blend(box(view), '#fffdf2', '#ffeec0') + clipped(box(view), people),
            frame: 18,
            rows: 2,
            columns: 3,
          }),
        fill(box(area), '#4a4668') + shine(area, 550, 290, 460, '#fff0c0', 0.95),
      ),
    ),
  );
  const [words, dark, red] = [
    caption('There was light in Father’s office, that very night!', 0.5, 4.4),
    corners('#140408', 0.9),
    redLight(0.75),
  ];
  // The glide begins at -0.6 because this shot is already drawn during the 0.6 seconds in which
  // the one before it fades. It would end at 5, after the shot's 4.6 seconds, so the camera is
  // still moving at the cut.
  const nearer = course([-0.6, 0], [5, 1]);
  return {
    seconds: 4.6,
    fade: 0.5,
    draw: (time) => [
      ...seen({ x: 512 + 30 * nearer(time), y: 288, zoom: 1 + 0.16 * nearer(time) }, [{ near: 1, cels: [{ cel: wall, x: 512, y: 288 }] }]),
      red,
      dark,
      words(time),
    ],
  };
}

/** Orvia and Reraza look at what they have found. */
function discovery(): Shot {
  const area = { x: 0, y: 0, width: 1100, height: 620 };
  // Each print hangs from a peg near the string, whose middle sags to 85. Height and tilt come
  // from the index: the second print hangs at 84 + 5 = 89, turned by 3 - 5 = -2. The string is
  // drawn before them, so the pegs cover it.
  const prints = [180, 420, 700, 900].map((x, at) =>
    placed(
      solid(fill('M-50 0H50V76H-50Z', palette.cream)) +
        fill('M-42 8H42V66H-42Z', ['#8a7a96', '#a99ab0', '#6f6080', '#94859c'][at]!) +
        fill('M-4 -12h8v22h-8Z', palette.woodLight),
      x,
      84 + (at % 2) * 5,
      at * 3 - 5,
    ),
  );
  const room = painted(
    1100,
    620,
    lit(
      area,
      planks({ ...area, colour: palette.woodLight, count: 12, seed: 8 }) +
        shelf({ x: 640, y: 330, width: 420 }) +
        vessels({ x: 660, y: 336, width: 380, height: 70, seed: 6 }) +
        line('M0 60Q550 110 1100 60', palette.cream, 3) +
        prints.join(''),
      fill(box(area), '#6a6270') + shine(area, 500, 60, 520, '#fff0d8', 0.8),
    ),
  );
  const herself = actor(orvia.person);
  const gasps = orvia.poses[3]!;
  // The spread makes a new pose, so the shared one in orvia.poses keeps its own expression. This
  // face takes over at 1.3, the same moment that is given to the caption.
  const wonders: Pose = { ...orvia.poses[5]!, expression: { ...feel.thinking, gaze: [0.8, 0.2] } };
  const dog = reraza(neutral, dogFaces.content);
  const [words, dark, red, lamp] = [
    caption('But who turned it on?', 1.3, 3.7),
    corners('#140408', 0.9),
    redLight(),
    glow('#ffffff', 700, 0.4),
  ];
  const nearer = course([-0.5, 0], [4, 1]);
  return {
    seconds: 4,
    fade: 0.7,
    draw: (time) => [
      ...seen({ x: 512, y: 270, zoom: 1.02 + 0.08 * nearer(time) }, [
        { near: 0.6, cels: [{ cel: room, x: 512, y: 288 }] },
        {
          near: 1,
          cels: [
            standing(dog, 730, 610, 0.86),
            standing(herself(time < 1.3 ? gasps : wonders, blinking(time, 2.4)), 360, 640, 1.06),
            { cel: lamp, x: 512, y: 40, opacity: 0.5, paint: 'shine' },
          ],
        },
      ]),
      red,
      dark,
      words(time),
    ],
  };
}

/** Father's last photograph. */
export const darkroom = (): Film => ({ shots: [inTheBath(), theWindow(), discovery()] });
