/*
 * Two shots of a crime on a bridge by night: a man walks towards a figure waiting before the moon
 * and is shot at, and then his hat lands on wet cobbles. The scenery is painted once per shot,
 * with seeded random numbers so that it comes out the same again, and `draw` derives positions,
 * poses and light from `time`. The parapet and the lamp post are exported as well: the first as
 * drawing code that callers paint into a cel of their own, the second as a finished cel.
 */
import { random } from '../kit/random';
import { clipped } from '../kit/svg';
import { senator } from '../people/cast/senator';
import { expressions as feel } from '../people/expression';
import { handsUp, hanging } from '../people/gestures';
import { box, dab, fill, line, oval, pen, smooth, times } from '../scenes/lib/brush';
import { darker, lighter } from '../scenes/lib/colour';
import { pool } from '../scenes/lib/light';
import { stone } from '../scenes/lib/materials';
import { skyline } from '../scenes/lib/office';
import { sky } from '../scenes/lib/outdoor';
import { blend, blurred, solid } from '../scenes/lib/shading';
import { glow, misty } from './lib/air';
import { actor, lonelyHat, shadowOf } from './lib/cast';
import { corners, inLight, painted, standing } from './lib/cels';
import { driver } from './lib/driver';
import type { Shot } from './lib/film';
import { course, seen, swing } from './lib/motion';

const nightStone = '#5d5578';
const lamplight = '#ffd98a';

/** The parapet of the bridge, in front of those who cross it. */
export function parapet(): string {
  const chance = random(8);
  const [width, top] = [1400, 40];
  // Thirty balusters, 48 apart, from y 66 to 142. The rail above ends at 66 and the ledge below
  // starts at 140, so a new height for one asks for changes to the others.
  const balusters = times(30, (at) => {
    const x = at * 48 + 4;
    return pen`M${x} ${top + 26}h26q-2 18 -7 24q10 12 9 28q0 18 -10 24h-10q-10 -6 -10 -24q-1 -16 9 -28q-5 -6 -7 -24Z`;
  });
  // `x` is the left edge of the shaft; the cap sticks out by 7 on both sides.
  const post = (x: number) =>
    solid(
      blend(box({ x, y: top - 10, width: 62, height: 150 }), lighter(nightStone, 0.2), darker(nightStone, 0.4), 'right') +
        blend(box({ x: x - 7, y: top - 18, width: 76, height: 16 }), lighter(nightStone, 0.35), nightStone),
    );
  // Rows of 14 stones. The middle row is moved by 50, half a stone, so that the joints don't line
  // up: stone 15 gets x = 30 + 100 + 50 = 180 and y = 208.
  const blocks = times(40, (at) =>
    stone(
      30 + (at % 14) * 100 + (at > 13 && at < 28 ? 50 : 0),
      164 + Math.floor(at / 14) * 44,
      98,
      42,
      darker(nightStone, 0.35),
      chance,
      0.8,
    ),
  );
  // The rail, the ledge and finally the posts are laid over the balusters and hide their ends.
  return (
    solid(blend(balusters, nightStone, darker(nightStone, 0.5))) +
    fill(`M0 ${top + 104}H${width}V400H0Z`, darker(nightStone, 0.6)) +
    blocks +
    solid(blend(`M-10 ${top}H${width + 10}v26H-10Z`, lighter(nightStone, 0.35), darker(nightStone, 0.2))) +
    solid(blend(`M-10 ${top + 100}H${width + 10}v20H-10Z`, lighter(nightStone, 0.15), darker(nightStone, 0.35))) +
    [150, 630, 1110].map(post).join('')
  );
}

/**
 * Painted once when the module loads and shared by the shots. Its lantern sits around y 56 of 330,
 * so a post placed at y 265 has its light at 265 + 56 - 165 = 156, which is where the glows are
 * put.
 */
export const lampPost = painted(
  120,
  330,
  solid(
    fill('M56 80h8v250h-8ZM48 300h24v30H48ZM50 150h20v8H50ZM44 78h32l-4 8H48Z', '#2b2440') +
      blend('M42 78L36 34H84L78 78Z', '#fff6d6', lamplight) +
      fill('M32 34H88L72 16H48ZM57 6h6v12h-6Z', '#2b2440'),
  ) + line('M60 34V78M36 34L42 78M84 34L78 78', '#2b2440', 3),
);

/** The town beyond the river, before a moon that is larger than on other nights. */
function town(): string {
  const area = { x: 0, y: 0, width: 1300, height: 560 };
  const chance = random(5);
  const stars = times(150, () => oval(chance.between(0, 1300), chance.between(0, 260), chance.between(0.8, 2.4)));
  // Centre and diameter. The craters above its horizon and the strip of light on the water at x
  // 930 are written as plain numbers, so they don't follow if the moon is moved.
  const moon = { x: 930, y: 236, size: 250 };
  const craters = oval(880, 210, 46) + oval(950, 290, 60) + oval(985, 190, 30) + oval(900, 280, 22);
  // The moon covers the stars behind it and is itself covered by the town's roofs, and the water
  // comes after both.
  return (
    sky({ ...area, colours: ['#10142f', '#262a5c', '#5c5590', '#8a7aa8'], clouds: 0 }) +
    fill(stars, '#fff6dc', 0.8) +
    pool(moon.x, moon.y, 420, '#cfd4ff', 0.55) +
    fill(oval(moon.x, moon.y, moon.size), '#f7f0d8') +
    blurred(fill(craters, '#d8cdb0', 0.7)) +
    inLight('#4c4c78', skyline({ x: 0, y: 310, width: 1300, height: 130, colour: '#5a5488', lights: '#ffe9a8', seed: 7 })) +
    blend('M0 438H1300V560H0Z', '#5c5688', '#22244c') +
    fill(
      times(120, () => dab(chance.between(0, 1300), chance.between(444, 540), chance.between(14, 50), 0, 0.05)),
      '#a9a6d8',
      0.3,
    ) +
    fill(
      times(60, (at) => dab(930 + chance.between(-70, 70), 442 + at * 1.7, chance.between(20, 80), 0, 0.06)),
      '#fff3d0',
      0.6,
    )
  );
}

/** Father crosses the bridge in the best of moods. At its other end somebody waits before the moon. */
export function shotOnTheBridge(): Shot {
  const beyond = painted(1300, 560, town());
  const wall = painted(1400, 400, parapet());
  const father = actor(senator, '#62608c');
  const walking = { ...hanging, expression: feel.smiling, tilt: -2 };
  const startled = { ...handsUp, expression: feel.surprised, shrug: 6, lean: -3 };
  // The near arm hangs as it does in the waiting pose, so the change between the two silhouettes
  // is the raised far arm with what it holds.
  const aiming = {
    expression: feel.calm,
    near: hanging.near,
    far: { wrist: [344, 140], hand: 'fist', turn: -72 },
    prop: '<path d="M346 112l2 -58h13l4 42l26 6l-4 13Z"/>',
  } as const;
  const [stands, aims] = [shadowOf(driver, { ...hanging, expression: feel.calm }, '#1d1a3c'), shadowOf(driver, aiming, '#1d1a3c')];
  const [lamp, flash, mist, dark] = [glow(lamplight, 360), glow('#fff3d0', 400, 1), misty('#a49cd0', 360, 3), corners()];
  // Both times lie outside the 4.2 seconds of the shot, so he is neither setting off at its start
  // nor arriving at its end.
  const walk = course([-2, 120], [4.6, 400]);
  const nearer = course([-1, 0], [5, 1]);
  // The flash and the victim's change of pose both depend on this moment.
  const shotAt = 3.4;
  return {
    seconds: 4.2,
    draw(time) {
      const step = Math.abs(swing(time, 1.1));
      // Jumps to 1 at the shot and fades by 2.4 a second: 0.52 at 3.6, nothing left after about
      // 0.42 seconds. Before the shot it is 0, which keeps the flash invisible.
      const burst = time >= shotAt ? Math.max(0, 1 - (time - shotAt) * 2.4) : 0;
      const lamps = [90, 600, 1110].flatMap((x) => [
        { cel: lampPost, x, y: 265 },
        { cel: lamp, x, y: 156, opacity: 0.62, paint: 'shine' as const },
      ]);
      // The flash appears twice: small beside the raised hand at (748, 232), in the gunman's
      // layer, and once more at scale 8 and low opacity over the whole picture, outside the
      // camera. If the gunman moves, the small one has to move too.
      return [
        ...seen({ x: 512 + 50 * nearer(time), y: 288, zoom: 1.02 + 0.1 * nearer(time) }, [
          { near: 0.2, cels: [{ cel: beyond, x: 460, y: 262 }] },
          { near: 0.5, cels: mist(time, 0.4) },
          {
            near: 0.7,
            cels: [
              standing(time < 2.1 ? stands : aims, 800, 440, 0.44),
              { cel: flash, x: 748, y: 232, scale: 0.2 + burst * 0.7, opacity: burst, paint: 'shine' },
            ],
          },
          { near: 0.9, cels: lamps },
          {
            near: 1,
            cels: [standing(father(time < shotAt ? walking : startled), walk(time), 530 - step * 7, 0.74, swing(time, 2.2, 1.2))],
          },
          { near: 1.1, cels: [{ cel: wall, x: 520, y: 570 }] },
          { near: 1.3, cels: mist(time * 2 + 9, 0.14) },
        ]),
        dark,
        { cel: flash, x: 748, y: 232, scale: 8, opacity: burst * 0.3, paint: 'shine' },
      ];
    },
  };
}

/** Wet cobbles, seen from a man's height. */
function cobbles(): string {
  const chance = random(12);
  let rows = '';
  // Rows are painted from far to near. `y` is advanced at the end of the body because the height
  // of a row depends on its own place.
  for (let y = -10, row = 0; y < 760; row += 1) {
    // Stones grow towards the viewer: 52 wide at y -10, 97 at y 290.
    const wide = 52 + (y + 10) * 0.15;
    const tall = wide * 0.46;
    // Two stones more than fit the width, so that the shift of odd rows and the jitter leave no
    // gap at the edges. The first row gets 25 + 2.
    rows += times(Math.ceil(1300 / wide) + 2, (at) => {
      const [x, size] = [(at - (row % 2) / 2) * wide + chance.between(-3, 3), wide * chance.between(0.86, 0.98)];
      const shine = dab(x - size * 0.08, y - tall * 0.24, size * 0.55, 0.05, 0.12);
      return stone(x, y, size, tall * 0.95, '#5f5c8a', chance, 0.3) + fill(shine, '#c9ccff', 0.45);
    });
    // Advances by the full height although the stones are drawn at 0.95 of it; the rest remains as
    // a dark joint.
    y += tall;
  }
  const puddle = smooth([
    [560, 520],
    [640, 470],
    [790, 478],
    [900, 452],
    [1060, 480],
    [1120, 530],
    [1010, 570],
    [860, 560],
    [740, 590],
    [610, 570],
  ]);
  // The moonlight is clipped to the puddle. The last gradient, dense at the top and clear at the
  // bottom, lets the far cobbles sink into the night, so it must stay on top.
  return (
    fill('M0 0H1300V760H0Z', '#17142e') +
    rows +
    blend(puddle, '#8583bd', '#34335f') +
    clipped(puddle, blurred(fill(oval(880, 500, 150, 44), '#fff3d0', 0.8), 6)) +
    line(puddle, '#c9ccff', 2, 0.5) +
    blend('M0 0H1300V760H0Z', 'rgba(14,12,40,0.82)', 'rgba(14,12,40,0)')
  );
}

/** All that the police find is his hat. */
export function hatOnTheBridge(): Shot {
  const ground = painted(1300, 760, cobbles());
  const hat = lonelyHat('#76749c');
  const shade = painted(300, 90, blurred(fill(oval(150, 45, 210, 34), '#0d0a20', 0.75), 6));
  const [blue, dark] = [glow('#5a8cff', 700, 0.8), corners()];
  // Drops 330 in 0.55 seconds, bounces up by 46 and lies still from 1.05. Negative values are
  // above the ground.
  const fall = course([0, -330], [0.55, 0], [0.8, -46], [1.05, 0]);
  // Shares the moments of `fall` but rocks on until 1.5, after the hat has landed.
  const tilt = course([0, -130], [0.55, -14], [0.8, 16], [1.05, -5], [1.3, 3], [1.5, 0]);
  const nearer = course([0.5, 0], [4.5, 1]);
  return {
    seconds: 4,
    fade: 0.5,
    draw(time) {
      // Height as a share of the drop: 1 at the start, 0 on the ground, about 0.14 at the top of
      // the bounce. The shadow follows it, growing from scale 0.9 and opacity 0.2 to 1.9 and 1 as
      // the hat comes down.
      const height = -fall(time) / 330;
      // Cutting off the negative half of the swing leaves dark pauses between the blue flashes.
      // The second factor holds them back until 1 and brings them to full strength at 2; at 1.5
      // they have half of it.
      const police = Math.max(0, swing(time, 1.3, 1, 0.3)) * Math.min(1, Math.max(0, time - 1));
      return [
        ...seen({ x: 512, y: 288 - 14 * nearer(time), zoom: 1 + 0.12 * nearer(time) }, [
          {
            near: 1,
            cels: [
              { cel: ground, x: 512, y: 330 },
              { cel: blue, x: 40, y: 260, scale: 2.2, opacity: police * 0.55, paint: 'shine' },
              { cel: shade, x: 506, y: 304, scale: 1.9 - height, opacity: 1 - height * 0.8 },
              { cel: hat, x: 500, y: 238 + fall(time), scale: 1.8, turn: tilt(time) },
              { cel: blue, x: 380, y: 200, scale: 0.9, opacity: police * 0.35, paint: 'shine' },
            ],
          },
        ]),
        dark,
      ];
    },
  };
}
