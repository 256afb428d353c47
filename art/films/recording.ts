/*
 * Builds a film of four shots: a tape recorder seen from above, shadows who press the senator to
 * sign, the senator's answer and his message, and a little girl who hides. Every shot paints its
 * cels first and returns a draw function that places them by the time. Gestures, captions and
 * camera are tied together by nothing but their seconds, so a change to one of these times usually
 * calls for a change to its neighbours.
 */
import { lit, shine } from '../interface/paintings/lit';
import { mix } from '../kit/colour';
import { lettering } from '../kit/lettering';
import { palette } from '../kit/palette';
import { orvia } from '../people/cast/orvia';
import { senator } from '../people/cast/senator';
import { expressions as feel } from '../people/expression';
import { atLips, hanging, onHip, showingFinger } from '../people/gestures';
import { hand } from '../people/hands';
import { filters } from '../people/paint';
import type { Pose } from '../people/puppet';
import { skin } from '../people/tones';
import { scene as closet } from '../scenes/closet';
import { scene as conferenceRoom } from '../scenes/conferenceRoom';
import { box, fill, line, oval, pen, placed, times } from '../scenes/lib/brush';
import { darker, lighter } from '../scenes/lib/colour';
import { trunk } from '../scenes/lib/interior';
import { pool } from '../scenes/lib/light';
import { metal } from '../scenes/lib/metal';
import { tapeRecorder } from '../scenes/lib/officeClues';
import { canvas } from '../scenes/lib/scene';
import { blend, blurred, shaped, solid } from '../scenes/lib/shading';
import { tapeReel } from '../scenes/lib/tapeReel';
import { glow } from './lib/air';
import { caption, lightsUp } from './lib/caption';
import { actor, blinking } from './lib/cast';
import { corners, inLight, painted, place, standing } from './lib/cels';
import type { Film, Shot } from './lib/film';
import { guestsShadows, pyramidRing } from './lib/guests';
import { course, seen, swing } from './lib/motion';

/**
 * The middles of the two reels, in the measures of the machine's own drawing. The machine draws
 * the seats and the tape from them, and the shot sets the turning reels on them.
 */
const [left, right] = [
  { x: 330, y: 250 },
  { x: 800, y: 250 },
];

/** The tape recorder from above, without its reels. */
function machine(): string {
  const area = { x: 0, y: 0, width: 1130, height: 640 };
  // Only the first key is ruby. The keys are 70 wide and 84 apart, and the last one ends at 556,
  // before the dial at 640.
  const keys = times(5, (at) =>
    solid(shaped(box({ x: 150 + at * 84, y: 520, width: 70, height: 86 }), at ? palette.cream : palette.ruby, 0.2)),
  );
  const seat = (spot: { x: number; y: number }) => fill(oval(spot.x, spot.y, 400), darker(palette.stone, 0.35), 0.55);
  // The tape starts below both reels and runs to the middle at a height of 452, where the golden
  // block, drawn later, covers it. The red part of the dial lies exactly on the last quarter of
  // the black arc: at 930 across, the arc is at 560.
  return lit(
    area,
    fill(box(area), mix(palette.tealDark, palette.teal, 0.25)) +
      solid(metal('M40 26H1090V496H40Z', palette.stone)) +
      fill('M40 26H1090V496H40Z', palette.cream, 0.3) +
      seat(left) +
      seat(right) +
      line(
        pen`M${left.x - 150} ${left.y + 110}Q${left.x + 20} 470 520 452H610Q${right.x - 20} 470 ${right.x + 150} ${right.y + 110}`,
        '#5a2f26',
        9,
      ) +
      solid(metal('M490 400H640V486H490Z', palette.goldDark)) +
      keys +
      solid(fill('M640 512H1060V614H640Z', palette.cream)) +
      line('M690 596Q850 500 1010 596', palette.ink, 4) +
      line('M930 560Q975 576 1010 596', palette.ruby, 7) +
      lettering('VU', { x: 700, y: 540, size: 26 }),
    fill(box(area), '#5c5670') + shine(area, 460, 120, 560, '#ffe2a8', 0.9),
  );
}

/** The reels turn, and Father's voice fills the room. */
function turningReels(): Shot {
  const top = painted(1130, 640, machine());
  // A cel turns about the middle of its sheet, so the reel must sit at 210, 210 on a sheet of 420,
  // or it would wobble.
  const spool = (full: number) => painted(420, 420, inLight('#96907c', tapeReel(210, 210, 400, palette.stone, 0, full)));
  const [empty, full] = [spool(0.5), spool(0.82)];
  // The lower half of the sheet stays empty on purpose: the needle ends at 100, the middle of the
  // sheet, and therefore turns about its foot.
  const needle = painted(12, 200, line('M6 8V100', palette.ruby, 5));
  const [words, light, dark] = [caption('Sunday, nine o’clock, in the conference room …', 0.9, 4.3), lightsUp(), corners('#120a1c', 0.85)];
  const nearer = course([-0.5, 0], [5, 1]);
  return {
    seconds: 4.4,
    fade: 0.6,
    // The machine is 1130 by 640 and centred on 512, 300, so its drawing is shifted by -53 and
    // -20; the reels need the same shift, and the left one lands at 277, 230. The emptier reel
    // turns faster, as it gives or takes the same tape on a smaller round. The two swings of the
    // needle add up to 36 degrees at most.
    draw: (time) => [
      ...seen({ x: 512 + 20 * nearer(time), y: 288 - 20 * nearer(time), zoom: 1 + 0.16 * nearer(time) }, [
        {
          near: 1,
          cels: [
            { cel: top, x: 512, y: 300 },
            { cel: full, x: left.x - 53, y: left.y - 20, turn: time * 70 },
            { cel: empty, x: right.x - 53, y: right.y - 20, turn: time * 96 },
            { cel: needle, x: 797, y: 590, turn: swing(time, 0.9, 22) + swing(time, 0.37, 14) },
          ],
        },
      ]),
      dark,
      light(time),
      words(time),
    ],
  };
}

/** A hand with a ring pushes the contract across the table. */
function ringedHand(): string {
  // The hand is turned by 176 degrees, so the sleeve, drawn to its left, comes in from the right.
  // The ring stands outside the hand's group and is turned by -84 to lie along the finger; whoever
  // moves the hand must move the ring too.
  return (
    placed(
      solid(fill('M-150 -96L150 -110L170 100L-150 110Z', palette.paper)) +
        line('M-110 -60H110M-112 -34H60M-112 -8H96M-112 18H20', '#8a7a80', 4) +
        lettering('SIGN HERE', { x: 70, y: 66, size: 26, colour: palette.rubyDark }),
      190,
      170,
      -4,
    ) +
    filters +
    placed(
      `<g transform="scale(4.2)">${hand('flat', skin.pale, 1)}</g>` +
        solid(fill('M-190 -62H14V58H-190Z', '#2a2440')) +
        fill('M4 -56h26v108h-26Z', palette.cream),
      560,
      190,
      176,
    ) +
    placed(pyramidRing(), 410, 176, -84)
  );
}

/** Shadows round a table want something from the senator. */
function theGuests(): Shot {
  const light =
    fill(box(canvas), '#34305a') +
    pool(512, 90, 420, '#ffd898', 0.9) +
    pool(512, 400, 380, '#ffc880', 0.6) +
    shine(canvas, 0, 576, 460, '#0f0a20', 0.8) +
    shine(canvas, 1024, 576, 460, '#0f0a20', 0.8);
  const room = place(conferenceRoom.scenery, light, 'nearChairs', 'plant', 'farChairs', 'table', 'papers', 'cups', 'plan');
  const { table, papers, cups, plan } = conferenceRoom.scenery;
  // Table and papers get a sheet of their own, so that the shadows can stand between them and the
  // room.
  const around = painted(1024, 576, inLight('#54486a', [table, papers, cups, plan].join('')));
  const shadows = guestsShadows('#15102a');
  const contract = painted(800, 400, inLight('#7a6c78', ringedHand()));
  const [words, dark] = [caption('“Sign here, Senator, and the valley is ours!”', 1.2, 4.8), corners('#0b0616', 0.9)];
  // Until 0.4 seconds the contract waits outside on the right, its left edge near 1196. It lies
  // still from 1.8 on.
  const slide = course([0.4, 900], [1.8, 0]);
  const nearer = course([-0.5, 0], [5, 1]);
  return {
    seconds: 5,
    fade: 0.5,
    // The seven shadows stand 134 apart, so the middle one, number 3, is at 512. The outer ones
    // stand up to 36 lower, in a curve round the table. Each starts its swing 0.21 of a period
    // after its neighbour, so they don't sway as one. With another number of guests, the 3 and the
    // spacing must change.
    draw: (time) => [
      ...seen({ x: 512, y: 288, zoom: 1.03 + 0.12 * nearer(time) }, [
        { near: 0.6, cels: [{ cel: room, x: 512, y: 288, scale: 1.04 }] },
        {
          near: 0.8,
          cels: shadows.map((cel, at) => standing(cel, 110 + at * 134, 440 + Math.abs(at - 3) * 12, 0.56, swing(time, 3, 0.9, at * 0.21))),
        },
        { near: 0.9, cels: [{ cel: around, x: 512, y: 288 }] },
        { near: 1.1, cels: [{ cel: contract, x: 640 + slide(time), y: 372, scale: 0.86 }] },
      ]),
      dark,
      words(time),
    ],
  };
}

/** He says no, and stays behind with his machine. */
function fatherAlone(): Shot {
  const light =
    fill(box(canvas), '#3c385e') +
    pool(512, 200, 420, '#ffcf8a', 0.85) +
    shine(canvas, 0, 576, 460, '#0f0a20', 0.8) +
    shine(canvas, 1024, 576, 460, '#0f0a20', 0.8);
  const room = place(conferenceRoom.scenery, light, 'nearChairs', 'plant', 'table', 'papers', 'cups', 'plan');
  // Laid after the father, the desk hides him from about 402 downwards. The recorder comes later
  // still and so stands on top.
  const desk = painted(
    1200,
    240,
    inLight('#7a6a6c', solid(blend('M-10 20Q600 -16 1210 20V240H-10Z', lighter(palette.wood, 0.15), palette.woodDark))),
  );
  const recorder = painted(150, 140, inLight('#8f8480', placed(tapeRecorder(), 11, 6)));
  const father = actor(senator, '#8a7c80');
  const refuses: Pose = { near: onHip.near, far: showingFinger, expression: feel.happy, tilt: -4 };
  const hushes: Pose = { near: onHip.near, far: atLips, expression: { ...feel.winking, mouth: feel.smiling.mouth }, tilt: 6 };
  const thinks: Pose = { ...hanging, expression: { ...feel.sly, gaze: [0.3, 0.8] }, tilt: 6 };
  // This caption and the refusing pose share the time 3.1. He then thinks for a second, and is
  // hushing from 4.1, shortly before the message is due at 4.3.
  const answer = caption('“Never, gentlemen! Mind the step on your way out.”', 0.3, 3.1);
  const message = caption('“Hide-and-seek, butterfly!”', 4.3, 7.2);
  const [lamp, dark] = [glow('#ffdf9a', 600, 0.6), corners('#0b0616', 0.85)];
  // The camera creeps during the refusal, rests for an instant at 3.2, and then goes in quickly
  // for the message: the zoom is 1.02, then 1.08, then 1.32.
  const nearer = course([0, 0], [3.2, 0.2], [4.6, 1]);
  return {
    seconds: 7.4,
    fade: 0.6,
    draw: (time) => [
      ...seen({ x: 512 - 30 * nearer(time), y: 288 - 50 * nearer(time), zoom: 1.02 + 0.3 * nearer(time) }, [
        { near: 0.6, cels: [{ cel: room, x: 512, y: 300, scale: 1.12 }] },
        {
          near: 1,
          cels: [
            standing(
              father(time < 3.1 ? refuses : time < 4.1 ? thinks : hushes, blinking(time, 1.6, 3.6)),
              440,
              640,
              1.06,
              swing(time, 4, 0.5),
            ),
          ],
        },
        {
          near: 1.05,
          cels: [
            { cel: desk, x: 512, y: 520 },
            { cel: recorder, x: 690, y: 376, scale: 1.5 },
            { cel: lamp, x: 512, y: 60, opacity: 0.6, paint: 'shine' },
          ],
        },
      ]),
      dark,
      answer(time),
      message(time),
    ],
  };
}

/** Long ago: a little girl who knows the best hiding place of the building. */
function littleGirl(): Shot {
  const light = fill(box(canvas), '#7a6858') + pool(420, 260, 420, '#ffdf9a', 0.9) + shine(canvas, 1024, 576, 560, '#3a2430', 0.7);
  const room = place(closet.scenery, light, 'bed', 'laundry', 'rug', 'crate', 'bulb');
  // The same person as the grown Orvia; she becomes a child by being laid at half size.
  const girl = actor(orvia.person, '#96826a');
  const runs: Pose = { ...hanging, expression: feel.laughing, lean: 8, tilt: 4 };
  const hides: Pose = { near: hanging.near, far: atLips, expression: feel.smiling, tilt: 6 };
  // These come after the girl, so she can duck behind them. She stops at 380, behind the second
  // trunk, which reaches from about 251 to 535.
  const trunks = painted(
    560,
    200,
    inLight(
      '#8a745c',
      trunk({ x: 14, y: 50, width: 230, height: 136 }) + trunk({ x: 262, y: 30, width: 270, height: 158, colour: palette.tealDark }),
    ),
  );
  // The door closes from the left, so its right edge leads, and only that edge is blurred.
  const door = painted(1200, 700, blend('M0 0H1160V700H0Z', '#120a14', '#1d1220') + blurred(fill('M1100 0H1170V700H1100Z', '#120a14'), 20));
  // Laid as a shade, the yellow multiplies what is below instead of covering it. White keeps its
  // red, while its blue falls from 255 to about 160. The door is laid later and keeps its own
  // colours.
  const [yellowed, dark] = [painted(1024, 576, fill('M0 0H1024V576H0Z', '#ffd28a')), corners('#2a1420', 0.9)];
  const run = course([0, 20], [1.1, 380]);
  // She ducks between 1.9 and 2.3 seconds, after the run has ended at 1.1 and before the door
  // starts at 2.6.
  const ducks = course([1.9, 0], [2.3, 104]);
  // The door's sheet is 1200 wide: at -700 it ends at -100, outside the picture, and at 420 it
  // covers nearly all of it.
  const closes = course([2.6, -700], [3.9, 420]);
  return {
    seconds: 4.3,
    fade: 0.4,
    // The camera stands still here. Taking the swing without its sign turns both halves into hops,
    // four a second and up to 16 units high, until the run ends at 1.1.
    draw: (time) => [
      ...seen({ x: 440, y: 330, zoom: 1.16 }, [
        { near: 0.8, cels: [{ cel: room, x: 512, y: 288, scale: 1.02 }] },
        {
          near: 1,
          cels: [
            standing(
              girl(time < 1.1 ? runs : hides, blinking(time, 1.7)),
              run(time),
              520 + ducks(time) - (time < 1.1 ? Math.abs(swing(time, 0.5, 16)) : 0),
              0.5,
            ),
            { cel: trunks, x: 270, y: 498, scale: 1.05 },
          ],
        },
      ]),
      { cel: yellowed, x: 512, y: 288, paint: 'shade', opacity: 0.8 },
      { cel: door, x: closes(time), y: 288 },
      dark,
    ],
  };
}

/** What Father wanted to tell with his tape. */
export const recording = (): Film => ({ shots: [turningReels(), theGuests(), fatherAlone(), littleGirl()] });
