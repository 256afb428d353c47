/*
 * Builds a looping film of two shots of five seconds: Orvia speaks before a blurred evening sky,
 * then the locket on her chest swings open. Each shot function prepares its cels and returns a
 * draw that places them for a given time; her poses and the steps of the lid are drawn at first
 * use and kept. In the last half second of a shot the next one is drawn too, with times from -0.5
 * up to 0, so the camera moves begin before zero.
 */
import { lit } from '../interface/paintings/lit';
import { dusk } from '../interface/paintings/valleyAtDusk';
import { lettering } from '../kit/lettering';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import { orvia } from '../people/cast/orvia';
import { senator } from '../people/cast/senator';
import { expressions as feel } from '../people/expression';
import { cloth } from '../people/fabric';
import { hanging, onHip } from '../people/gestures';
import { filters, solid as rounded } from '../people/paint';
import { drawPerson, type Pose } from '../people/puppet';
import { fabrics } from '../people/tones';
import { fill, line, oval, placed } from '../scenes/lib/brush';
import { darker, lighter } from '../scenes/lib/colour';
import { blend, blurred, shaped, solid } from '../scenes/lib/shading';
import { drifting, spark } from './lib/air';
import { actor, blinking, speaking } from './lib/cast';
import { painted, standing, steps } from './lib/cels';
import type { Film, Shot } from './lib/film';
import { course, seen, swing } from './lib/motion';

/** Orvia from near, before the evening sky. */
function closeUp(): Shot {
  const { width, height } = dusk.size;
  // Made here and not in draw, because develop keeps pixels by cel object: a new cel in each
  // picture would be drawn anew each time.
  const sky = painted(width, height, blurred(lit(dusk.size, dusk.distance(), dusk.light()), 6));
  // The light multiplies her pixels, with 128 as neutral: red 143/128 is about 1.12 and blue
  // 114/128 about 0.89, so she turns warmer.
  const herself = actor(orvia.person, '#8f7a72');
  const mote = spark();
  const talking: Pose = { ...hanging, expression: feel.smiling, tilt: -3 };
  const looking: Pose = { ...hanging, expression: { ...feel.reading, squint: 0.3, mouth: feel.smiling.mouth }, tilt: 5 };
  const nearer = course([-1, 0], [6, 1]);
  return {
    seconds: 5,
    fade: 0.5,
    // The blink at 3.75 hides the change of pose: the eyes are shut in the picture at 3.83, and
    // the one at 3.92 already has the new pose under half-open lids. Her lower edge lies at 900,
    // far below the screen's 576, so only her upper part shows.
    draw: (time) =>
      seen({ x: 512, y: 288, zoom: 1.05 + 0.08 * nearer(time) }, [
        { near: 0.3, cels: [{ cel: sky, x: 470, y: 240, scale: 1.25 }] },
        {
          near: 1,
          cels: [
            standing(
              herself(time > 3.9 ? looking : time < 3 ? speaking(talking, time) : talking, blinking(time, 1.8, 3.75)),
              500,
              900,
              1.7,
              swing(time, 5, 0.5),
            ),
          ],
        },
        { near: 1.4, cels: drifting(mote, time, 16, 5, 4) },
      ]),
  };
}

const gold = { light: palette.goldLight, base: palette.gold, dark: palette.goldDark };
/**
 * The leaves, the picture and the hinge all follow this size, but the cels that hold them are
 * fixed at 260 by 300 and 700 by 300, so a larger lid needs larger cels.
 */
const [lidWidth, lidHeight] = [220, 262];

/** One half of the locket around (0, 0). */
const half = (inside: string) =>
  solid(shaped(oval(0, 0, lidWidth, lidHeight), gold.base, 0.4)) +
  line(oval(0, 0, lidWidth - 16, lidHeight - 16), darker(gold.dark, 0.2), 2, 0.7) +
  clipped(oval(0, 0, lidWidth - 34, lidHeight - 34), inside) +
  line(oval(0, 0, lidWidth - 34, lidHeight - 34), gold.dark, 5) +
  line(oval(0, 0, lidWidth - 30, lidHeight - 30), gold.light, 1.6, 0.9);

const heart = 'M0 46C-70 4 -52 -50 -20 -46Q0 -42 0 -18Q0 -42 20 -46C52 -50 70 4 0 46Z';
const front = half(blend(oval(0, 0, lidWidth, lidHeight), lighter(gold.base, 0.3), gold.dark) + solid(shaped(heart, palette.ruby, 0.4)));
const dedication = half(
  fill(oval(0, 0, lidWidth, lidHeight), palette.paper) +
    ['For my', 'butterfly']
      .map((text, at) => lettering(text, { x: 0, y: at * 44 - 22, size: 38, font: 'hand', colour: palette.woodDark }))
      .join(''),
);

/** Father, and a small girl with a braid who has to hold on to his shoulder. */
function keepsake(): string {
  const [he, she]: Pose[] = [
    { ...onHip, expression: feel.happy, tilt: 5 },
    { ...hanging, expression: feel.laughing, tilt: -8 },
  ] as [Pose, Pose];
  const still = { breath: 0, eyes: 1 };
  // He comes first, so that she stands in front of him; the last oval tints both.
  return half(
    blend(oval(0, 0, lidWidth, lidHeight), '#cfe3d8', '#e8cf9c') +
      filters +
      `<g transform="translate(-128 -122) scale(0.52)">${drawPerson(senator, he!, still)}</g>` +
      `<g transform="translate(-22 -34) scale(0.36)">${drawPerson(orvia.person, she!, still)}</g>` +
      fill(oval(0, 0, lidWidth, lidHeight), '#c98a4a', 0.2),
  );
}

/** Her blouse and jacket, so near that one sees the weave. */
function clothes(): string {
  const { linen, denim } = fabrics;
  const shadow = (body: string) => blurred(`<g transform="translate(14 20)">${body}</g>`, 20);
  // The seam follows the inner edge of the outline at a distance of 28, as from 400 to 372 at the
  // top left; change both paths together.
  const panel = (outline: string, seam: string) =>
    shadow(fill(outline, '#4a2438', 0.55)) +
    rounded('large', cloth(outline, denim, 0, 3)) +
    `<path d="${seam}" fill="none" stroke="#eac07a" stroke-width="5" stroke-dasharray="17 10" stroke-linecap="round" opacity="0.9"/>`;
  const folds = 'M470 -20Q520 300 440 720M760 -20Q700 260 790 720M560 300Q600 460 560 720';
  const placket = 'M618 250Q634 450 622 720';
  const buttons = [540].map((y) => solid(shaped(oval(598, y, 34), '#f3dfb4', 0.35)) + fill(oval(593, y, 5) + oval(603, y, 5), '#8a6a50'));
  // Painted from back to front. The dark oval is the shadow of the locket, whose 220 by 262 at
  // scale 1.15 gives about 253 by 301.
  return (
    filters +
    cloth('M0 0H1200V680H0Z', linen) +
    blurred(line(folds, '#b98f86', 26, 0.35), 20) +
    line(placket, '#cfa994', 3, 0.9) +
    buttons.join('') +
    panel('M-20 -20H400Q350 330 250 700H-20Z', 'M372 -20Q322 330 222 700') +
    panel('M1220 -20H830Q860 330 970 700H1220Z', 'M858 -20Q888 330 998 700') +
    shadow(fill(oval(600, 330, 250, 300), '#4a2438', 0.6)) +
    blend('M0 0H1200V680H0Z', 'rgba(255,190,110,0.22)', 'rgba(70,30,90,0.38)')
  );
}

/** The keepsake that she always wears opens. */
function locket(): Shot {
  const chain = 'M430 -10Q520 110 594 176M770 -10Q680 110 606 176';
  const chest = painted(1200, 680, clothes() + line(chain, gold.dark, 8) + line(chain, gold.light, 3));
  const picture = painted(260, 300, placed(keepsake(), 130, 150));
  // The lid turns about its left edge, at x 240 of its cel. Closed, its middle lies at 350, the
  // middle of the cel, and so exactly over the picture.
  const hinge = lidWidth / 2;
  const lid = steps(10, (share) => {
    // The cosine narrows the lid and turns negative past the half, which mirrors it. The
    // dedication is mirrored once more, so that its words stay readable.
    const turn = Math.cos(share * Math.PI);
    const side = turn > 0 ? front : `<g transform="scale(-1 1)">${dedication}</g>`;
    return painted(700, 300, `<g transform="translate(${350 - hinge} 150) scale(${turn} 1) translate(${hinge} 0)">${side}</g>`);
  });
  // Ends at 0.9, the last of ten steps. A share of 1 would wrap round to step 0 and show the lid
  // closed.
  const opened = course([0.5, 0], [1.8, 0.9]);
  const slide = course([0.5, 0], [1.8, 1]);
  const nearer = course([-1, 0], [6, 1]);
  return {
    seconds: 5,
    fade: 0.5,
    // While the lid opens to the left, everything slides right to make room. Picture and lid share
    // position, scale and turn, or they would come apart at the hinge.
    draw: (time) =>
      seen({ x: 512, y: 270, zoom: 1 + 0.1 * nearer(time) }, [
        { near: 0.8, cels: [{ cel: chest, x: 512 + slide(time) * 90, y: 310 }] },
        {
          near: 1,
          cels: [picture, lid(opened(time))].map((cel) => ({
            cel,
            x: 512 + slide(time) * 100,
            y: 240,
            scale: 1.15,
            turn: swing(time, 5, 0.8),
          })),
        },
      ]),
  };
}

/** Orvia tells who she is, and whose keepsake she wears. */
export const introduction = (): Film => ({ shots: [closeUp(), locket()], loop: true });
