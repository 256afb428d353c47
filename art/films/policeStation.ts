/*
 * Builds one shot in which Orvia sees a hat on a police desk and begins to weep. The room, the
 * desk and the small things on it are painted once as cels, and draw moves them with the time.
 * Three planes give the depth: the room at 0.6, Orvia at 0.9, and the desk with all that lies on
 * it at 1. Since the desk comes after her, it hides her legs.
 */
import { lit, shine } from '../interface/paintings/lit';
import { mix } from '../kit/colour';
import { lettering } from '../kit/lettering';
import { palette } from '../kit/palette';
import { random } from '../kit/random';
import { orvia } from '../people/cast/orvia';
import { box, fill, line, oval, pen, placed, times } from '../scenes/lib/brush';
import { enamelLamp } from '../scenes/lib/cubicle';
import { slab } from '../scenes/lib/furniture';
import { windowFrame } from '../scenes/lib/house';
import { board } from '../scenes/lib/materials';
import { panelling, wallpaper } from '../scenes/lib/room';
import { blurred, solid } from '../scenes/lib/shading';
import { glow } from './lib/air';
import { actor, blinking, lonelyHat } from './lib/cast';
import { corners, inLight, painted, standing } from './lib/cels';
import type { Shot } from './lib/film';
import { course, seen, swing } from './lib/motion';

/** A bare room with one lamp. The light of a police car comes and goes behind the blinds. */
function station(): string {
  const room = { x: 0, y: 0, width: 1200, height: 660 };
  // Window, view and blinds are all reckoned from this rectangle. The fifteen slats run from 78 to
  // 274, inside its height of 66 to 296.
  const view = { x: 120, y: 66, width: 250, height: 230 };
  const blinds = times(15, (at) => pen`M${view.x + 10} ${view.y + 12 + at * 14}h${view.width - 20}`);
  const glass = { x: 890, y: 96, width: 190, height: 210 };
  // The notes mix numbers and strings in one list, so their members have the type of both; String
  // and Number give each its own type back. The wallpaper reaches 70 below the top of the
  // panelling, which covers it.
  return (
    wallpaper({ ...room, height: 400, colour: mix(palette.teal, palette.stoneDark, 0.55), figure: 'none', seed: 3 }) +
    panelling({ ...room, y: 330, height: 330, colour: palette.woodDark, panel: 120 }) +
    windowFrame({ ...view, view: fill(box(view), '#2a3f8a'), colour: palette.wood, rows: 1, columns: 1 }) +
    line(blinds, '#d9cfc0', 8) +
    line(blinds, '#8a7f90', 1.6) +
    solid(fill(box({ x: 860, y: 60, width: 250, height: 600 }), palette.wood)) +
    solid(fill(box(glass), '#e9e2c8')) +
    lettering('POLICE', { x: 985, y: 200, size: 56, colour: palette.tealDark }) +
    solid(board({ x: 470, y: 80, width: 300, height: 170 }, palette.woodLight, random(4))) +
    [
      [500, 100, -4, palette.cream],
      [590, 110, 3, '#cfe0e6'],
      [680, 98, -2, palette.goldLight],
      [530, 180, 2, '#f3b5a8'],
      [640, 176, -5, palette.cream],
    ]
      .map(([x, y, turn, colour]) =>
        placed(
          fill('M0 0h62v54h-62Z', String(colour)) + line('M8 14h44M8 26h36M8 38h42', '#8a7a80', 2),
          Number(x),
          Number(y),
          Number(turn),
        ),
      )
      .join('')
  );
}

/** The hat lies on a desk now, and Orvia knows it. */
export function atThePolice(): Shot {
  const area = { x: 0, y: 0, width: 1200, height: 660 };
  const light =
    fill(box(area), '#434160') +
    shine(area, 600, 330, 420, '#ffdf9a', 0.85) +
    shine(area, 0, 660, 460, '#150f28', 0.8) +
    shine(area, 1200, 660, 460, '#150f28', 0.8);
  const room = painted(1200, 660, lit(area, station(), light));
  const desk = painted(
    1200,
    300,
    inLight(
      '#8a7a70',
      slab({ x: -20, y: 10, width: 1240, height: 130 }, palette.wood, 20, 60) + fill('M0 150H1200V300H0Z', palette.woodDark),
    ),
  );
  const hat = lonelyHat('#8a8078');
  // The tag has its point on the left, towards the hat.
  const label = painted(
    90,
    60,
    solid(fill('M16 6H84V50H16L4 28Z', palette.paper)) + lettering('No. 1', { x: 50, y: 28, size: 22, font: 'hand' }),
  );
  // The shadow is 220 by 22 on a sheet of 300 by 60, so that the blur can fade out before the edge
  // cuts it off. It has to be laid before the hat.
  const shade = painted(300, 60, blurred(fill(oval(150, 30, 220, 22), '#1d0f20', 0.7), 6));
  const lampshade = painted(300, 260, enamelLamp({ x: 150, y: -40, drop: 220, size: 170, colour: palette.tealDark }));
  const herself = actor(orvia.person, '#86788c');
  // Both poses are picked by their place in Orvia's list, so a change in the order of that list
  // changes what she does here.
  const [knows, weeps] = [orvia.poses[7]!, orvia.poses[18]!];
  const [blue, warm, dark] = [glow('#5a8cff', 600, 0.8), glow('#ffdf9a', 500, 0.5), corners()];
  const nearer = course([-0.5, 0], [5.5, 1]);
  return {
    seconds: 5,
    fade: 0.5,
    draw(time) {
      // The lower half of the swing is cut off, so the blue light swells and fades for 0.65
      // seconds and then stays away as long. It is strongest after 0.325 seconds, at an opacity of
      // 0.6. The room's window has its middle at 245 - 88 = 157 across, close to the glow at 160.
      const police = Math.max(0, swing(time, 1.3, 1));
      // The period is as long as the shot, so the lamp swings once to each side. Its shift of 3
      // units and its turn of 1.2 degrees use the same value and stay in step.
      const sway = swing(time, 5, 1);
      return [
        ...seen({ x: 512 + 20 * nearer(time), y: 288 - 10 * nearer(time), zoom: 1.02 + 0.1 * nearer(time) }, [
          {
            near: 0.6,
            cels: [
              { cel: room, x: 512, y: 290 },
              { cel: blue, x: 160, y: 180, opacity: police * 0.6, paint: 'shine' },
            ],
          },
          {
            near: 0.9,
            cels: [standing(herself(time < 2.2 ? knows : weeps, blinking(time, 1.2, 4)), 400, 640, 1.08, swing(time, 5, 0.5))],
          },
          {
            near: 1,
            cels: [
              { cel: desk, x: 512, y: 490 },
              { cel: shade, x: 680, y: 402, scale: 1.1 },
              { cel: hat, x: 672, y: 352, scale: 1.25 },
              { cel: label, x: 786, y: 404, scale: 0.9, turn: 8 },
              { cel: lampshade, x: 600 + sway * 3, y: 60, turn: sway * 1.2 },
              { cel: warm, x: 600, y: 190, scale: 1.2, opacity: 0.5, paint: 'shine' },
            ],
          },
        ]),
        dark,
      ];
    },
  };
}
