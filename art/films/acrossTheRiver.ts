/*
 * Three painted shots play one after another: a disguised man crosses a bridge and drops his mask,
 * a window in a library answers with light signals, and postcards sink into a river. A shot
 * function first paints its cels and sets up poses, glows and courses, then hands back a length in
 * seconds and a `draw` that composes the cels for a given moment. `draw` keeps no state between
 * calls: what moves is worked out from `time`, and the random generators are used up while
 * painting. Within `seen` the layers run from far to near, and what follows it in the list is laid
 * over the camera's picture.
 */
import { albumItems } from '../interface/icons/collectibles';
import { oldCity } from '../interface/paintings/teasers';
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { random } from '../kit/random';
import { orvia } from '../people/cast/orvia';
import { senator } from '../people/cast/senator';
import { bottom, jacket, shawl, top, waistcoat } from '../people/clothes';
import { expressions as feel } from '../people/expression';
import type { Fabric } from '../people/fabric';
import { fistUp, handsTogether, hanging, onBelly } from '../people/gestures';
import { beard, moustache } from '../people/hairstyles';
import { hand } from '../people/hands';
import { hat, hats } from '../people/headwear';
import { filters } from '../people/paint';
import type { Person, Pose } from '../people/puppet';
import { fabrics, plain } from '../people/tones';
import { falseBeard } from '../scenes/chapter3/wardrobe/clues';
import { box, dab, fill, line, oval, pen, placed, times } from '../scenes/lib/brush';
import { darker, lighter } from '../scenes/lib/colour';
import { pool } from '../scenes/lib/light';
import { sky } from '../scenes/lib/outdoor';
import { foliage, greens } from '../scenes/lib/plants';
import { blend, blurred, shadingDefs, shaped, solid } from '../scenes/lib/shading';
import { lampPost, parapet } from './bridge';
import { glow, misty } from './lib/air';
import { caption, lightsUp } from './lib/caption';
import { actor, blinking, reraza } from './lib/cast';
import { corners, inLight, painted, standing } from './lib/cels';
import type { Film, Placed, Shot } from './lib/film';
import { pyramidRing } from './lib/guests';
import { course, seen, swing } from './lib/motion';

const lamplight = '#ffd98a';
const rags: Fabric = { colour: mix(palette.woodDark, palette.stone, 0.25), weave: 'tweed' };
/**
 * Shared by both versions of the man, so the hat stays the same when the beard comes off.
 */
const newHat = hat(hats.fedora, plain(mix(palette.rubyDark, palette.night, 0.4)), plain(palette.goldDark));
const brown = '#8c5a36';

/** Father in the costume from hook 27. */
const unmasked: Person = {
  ...senator,
  extras: moustache(senator.face.brows, 1.2) + newHat,
  sleeve: { ...senator.sleeve, fabric: rags, cuff: rags },
  // The pieces are joined in the order they are worn, since later SVG covers earlier: the jacket
  // has to follow the waistcoat, and its opening lets the waistcoat show.
  clothes: (sewing) => ({
    body:
      top(sewing, fabrics.linen, 'high') +
      bottom(sewing, plain(palette.woodDark)) +
      waistcoat(sewing, plain(palette.rubyDark), palette.goldLight) +
      jacket(sewing, rags, { hem: 540, open: 48 }),
    collar: shawl(sewing, { colour: palette.ruby, weave: 'dots' }, palette.gold),
  }),
};
/**
 * Replaces `extras` as a whole, so the hat must be named again here. Body, clothes and sleeves
 * come from `unmasked`, which lets the two figures change places in mid-shot without a jump in
 * shape.
 */
const organGrinder: Person = { ...unmasked, extras: beard(brown) + moustache(brown, 1.3) + newHat };

/** A saint on his pedestal, a little soot on his shoulders. */
function saint(staff: boolean): string {
  const stone = '#7d759c';
  const robe = 'M62 214Q52 150 66 106Q74 78 100 78Q126 78 134 106Q148 150 138 214Z';
  const folds = 'M82 112Q74 160 80 212M100 118Q98 170 102 212M118 112Q126 160 120 212';
  // With a staff the arm reaches down to about x 146, where the pole stands; without one it is
  // raised beside the head.
  const arm = staff ? 'M126 98Q150 112 152 136L142 140Q136 122 120 120Z' : 'M124 96Q150 92 160 62L150 58Q140 78 118 84Z';
  // The staff comes first so that robe and arm cover part of it. The five lights over the head sit
  // at angles from 3.5 to 5.98 radians, an arc centred near 4.74, which points straight up because
  // y grows downwards.
  return (
    solid(
      (staff ? fill('M146 30h6v184h-6ZM136 46h26v6H136Z', darker(stone, 0.2)) : '') +
        blend(robe, lighter(stone, 0.2), darker(stone, 0.35), 'right') +
        fill(arm, stone) +
        fill(oval(100, 58, 34, 40), lighter(stone, 0.12)) +
        fill('M82 62Q84 92 100 96Q116 92 118 62Q100 78 82 62Z', darker(stone, 0.12)),
    ) +
    line(folds, darker(stone, 0.45), 3, 0.6) +
    fill(
      times(5, (at) => oval(100 + Math.cos(at * 0.62 + 3.5) * 34, 50 + Math.sin(at * 0.62 + 3.5) * 34, 6)),
      lamplight,
    ) +
    solid(
      blend('M44 226H156V340H44Z', lighter(stone, 0.08), darker(stone, 0.4), 'right') +
        fill('M34 212H166v16H34ZM38 324H162v18H38Z', lighter(stone, 0.15)),
    )
  );
}

/** An organ grinder crosses the bridge, and under his beard he is somebody else. */
function overTheBridge(): Shot {
  const city = painted(1024, 576, inLight('#43416c', oldCity.draw() + blend('M0 424H1024V576H0Z', '#4f4580', '#2d2a5a')));
  const wall = painted(1400, 400, parapet());
  // The order counts: the first saint, with the staff, is placed at x 180 and the second at x 800.
  const saints = [true, false].map((staff) => painted(200, 350, inLight('#8a7c8e', saint(staff))));
  const [disguised, himself] = [actor(organGrinder, '#746e90'), actor(unmasked, '#857a90')];
  const walks: Pose = { ...hanging, expression: feel.calm, tilt: 4 };
  const listens: Pose = { ...hanging, expression: { ...feel.sly, gaze: [-0.9, 0] }, tilt: -3 };
  // Made with the same brown as the beard on his face, so that what he holds up seems to be what
  // he wore a moment ago.
  const inHand = `<g transform="translate(300 226) rotate(8) scale(0.86)">${shadingDefs}${solid(falseBeard(brown))}</g>`;
  const laughs: Pose = { near: onBelly, far: fistUp, expression: feel.laughing, tilt: -5, shrug: 4, prop: inHand };
  const [lamp, mist, dark, light] = [glow(lamplight, 360), misty('#a49cd0', 380, 4), corners(), lightsUp()];
  // These times fit between the unmasking at 3.2 and the end of the shot at 6.8 seconds; move them
  // along if either changes.
  const words = caption('“Everything found, butterfly! Except me.”', 3.5, 6.6);
  // Pairs of a time and a value. The first time lies before zero, so he is already under way when
  // the picture appears.
  const walk = course([-1.4, 60], [2.4, 470]);
  const nearer = course([1.5, 0], [5.5, 1]);
  // Both the change of figure and the start of the laugh hang on this moment.
  const takesItOff = 3.2;
  return {
    seconds: 6.8,
    fade: 0.6,
    draw(time) {
      // The absolute value makes the bounce go one way: `560 - step * 7` lifts him by up to 7 and
      // doesn't push him below his line. From 2.3 on it is 0, which also switches off the sway of
      // walking further down.
      const step = time < 2.3 ? Math.abs(swing(time, 1.1)) : 0;
      // Three phases: he walks until 2.3, stands and listens until 3.2, then the unmasked figure
      // laughs. At 2.5, for instance, he is still disguised but no longer steps.
      const figure = time < 2.3 ? disguised(walks) : time < takesItOff ? disguised(listens) : himself(laughs);
      const laugh = time > takesItOff ? swing(time, 0.5, 1.1) : 0;
      // `nearer` moves the camera from (512, 288) at zoom 1.02 to (482, 248) at 1.28. The dark
      // corners, the light and the caption stay outside `seen`, so this movement doesn't carry
      // them along. The front mist gets `time * 2 + 9` to drift at another pace and phase than the
      // mist behind.
      return [
        ...seen({ x: 512 - 30 * nearer(time), y: 288 - 40 * nearer(time), zoom: 1.02 + 0.26 * nearer(time) }, [
          { near: 0.25, cels: [{ cel: city, x: 512, y: 290, scale: 1.12 }] },
          { near: 0.5, cels: mist(time, 0.35) },
          {
            near: 0.85,
            cels: [
              { cel: saints[0]!, x: 180, y: 250 },
              { cel: saints[1]!, x: 800, y: 250 },
              ...[40, 620, 990].flatMap((x) => [
                { cel: lampPost, x, y: 265 },
                { cel: lamp, x, y: 156, opacity: 0.66, paint: 'shine' as const },
              ]),
            ],
          },
          { near: 1, cels: [standing(figure, walk(time), 560 - step * 7, 0.86, laugh + (step ? swing(time, 2.2, 1.2) : 0))] },
          { near: 1.1, cels: [{ cel: wall, x: 520, y: 590 }] },
          { near: 1.3, cels: mist(time * 2 + 9, 0.14) },
        ]),
        dark,
        light(time),
        words(time),
      ];
    },
  };
}

/**
 * `height` includes the round top, a half circle of radius `width / 2`, so it must not be less
 * than that radius. The door at y 298, 56 wide and 96 high, has its arch down to y 326 and
 * straight sides to y 394.
 */
const arched = (x: number, y: number, width: number, height: number) =>
  pen`M${x} ${y + height}V${y + width / 2}a${width / 2} ${width / 2} 0 0 1 ${width} 0V${y + height}Z`;

/** The great library beyond the water, with a dome and more windows than anybody has counted. */
function library(): string {
  const stone = '#75699a';
  // One seeded generator serves the stars, the ripples and the lamps' reflections, in that order.
  // A further call in between gives different values to whatever is drawn after it.
  const chance = random(14);
  // Thirteen windows, 60 apart. In the lower row the seventh, at x 622, is left out because the
  // door stands there; the upper row, at y 200, keeps it.
  const windows = (y: number, height: number) => times(13, (at) => (at === 6 && y > 280 ? '' : arched(262 + at * 60, y, 36, height)));
  // The same spacing of 60 as the windows, starting 18 to their left: the first pillar spans 244
  // to 257, the first window 262 to 298. Change both together.
  const pillars = times(14, (at) => box({ x: 244 + at * 60, y: 190, width: 13, height: 206 }));
  // Used twice, for the lamps on the bank and for their shimmer in the water, which keeps the two
  // in line.
  const lamps = [150, 470, 830, 1130];
  // Painted from back to front: the sky with its stars, then the dome, whose foot at y 178
  // disappears behind the front beginning at 166, then pillars, windows, bank and water.
  return (
    sky({ x: 0, y: 0, width: 1200, height: 430, colours: ['#10142f', '#262a5c', '#6a5c92'], clouds: 0 }) +
    fill(
      times(120, () => oval(chance.between(0, 1200), chance.between(0, 230), chance.between(0.8, 2.6))),
      '#fff6dc',
      0.8,
    ) +
    solid(
      blend('M560 132Q566 60 644 48Q722 60 728 132Z', '#6fa09c', '#2f4668') +
        line('M600 130Q606 72 640 52M688 130Q682 72 648 52M644 130V52', '#31506c', 3, 0.7) +
        fill('M640 8h8v44h-8ZM630 40h28v12h-28ZM548 128H740v12H548Z', palette.goldDark) +
        blend('M552 138H736V178H552Z', lighter(stone, 0.15), darker(stone, 0.2)),
    ) +
    solid(
      blend('M230 176H1058V404H230Z', lighter(stone, 0.16), darker(stone, 0.3)) +
        fill('M214 166H1074v16H214ZM222 280H1066v10H222ZM222 392H1066v16H222Z', lighter(stone, 0.3)),
    ) +
    solid(fill(pillars, lighter(stone, 0.24))) +
    solid(shaped('M540 170L644 118L748 170Z', lighter(stone, 0.2))) +
    fill(windows(200, 70) + windows(304, 78), '#1f2048') +
    line(windows(200, 70) + windows(304, 78), lighter(stone, 0.35), 2.4, 0.7) +
    fill(arched(616, 298, 56, 96), darker(palette.wood, 0.3)) +
    line('M644 300V394', lighter(palette.wood, 0.1), 2) +
    inLight('#55587c', foliage({ x: -20, y: 310, width: 250, height: 110, clumps: 60, leaf: 6, tones: greens.blue, seed: 3 })) +
    inLight('#55587c', foliage({ x: 1062, y: 320, width: 170, height: 100, clumps: 40, leaf: 6, tones: greens.blue, seed: 5 })) +
    blend('M0 404H1200V440H0Z', '#6a6294', '#3a3768') +
    blend('M0 438H1200V700H0Z', '#4b4880', '#14163a') +
    lamps
      .map((x) => fill(pen`M${x - 2} 404v-44h4v44Z`, '#221f40') + pool(x, 356, 44, lamplight, 0.9) + fill(oval(x, 356, 10), '#fff3cf'))
      .join('') +
    fill(
      times(190, () => dab(chance.between(0, 1200), chance.between(446, 680), chance.between(14, 60), 0, 0.05)),
      '#a9a6d8',
      0.28,
    ) +
    fill(
      lamps
        .map((x) => times(26, () => dab(x + chance.between(-16, 16), chance.between(446, 600), chance.between(8, 30), 0, 0.08)))
        .join(''),
      lamplight,
      0.5,
    )
  );
}

/** The library is closed, and somebody in it is awake. */
function answerFromTheLibrary(): Shot {
  const beyond = painted(1200, 680, library());
  // The arch has the 36 by 70 of an upper window and its centre at (30, 45), the middle of the
  // cel, so placing the cel by its middle covers the painted window exactly.
  const pane = painted(60, 90, fill(arched(12, 10, 36, 70), '#ffe6a4') + line('M30 10V80M12 46H48', '#8a5a34', 3));
  // Strokes of changing width, shifted sideways by a sine, break the light up as moving water
  // does.
  const reflection = painted(
    120,
    240,
    blurred(
      fill(
        times(22, (at) => dab(60 + Math.sin(at * 2.3) * 14, 8 + at * 10, 26 + (at % 4) * 12, 0, 0.1)),
        lamplight,
        0.85,
      ),
    ),
  );
  const wall = painted(1400, 400, parapet());
  const herself = actor(orvia.person, '#6d6a90');
  const [calm, glad] = [reraza('#6d6a90', undefined, 0.2), reraza('#6d6a90', undefined, 0.7)];
  const waits: Pose = { ...hanging, expression: feel.worried, tilt: 2 };
  const sees: Pose = { ...handsTogether, expression: feel.happy, tilt: -6, lean: 4 };
  const [shine, dark] = [glow(lamplight, 420), corners('#0d0818', 0.8)];
  const words = caption('Three short, one long: “You’re late!”', 2.5, 6);
  const nearer = course([-0.5, 0], [6, 1]);
  // Three short signals of 0.3 seconds; the long one is the light that stays on from 2.8. `as
  // const` keeps them as pairs, which `isLit` takes apart.
  const flashes = [1, 1.6, 2.2].map((at) => [at, at + 0.3] as const);
  // Scale of the library, and part of the window's position, so both follow from one number.
  // Window nine has its centre at (262 + 8 * 60 + 18, 200 + 35) = (760, 235) in a picture whose
  // centre is (600, 340). That gives x = 512 + 160 * 0.92 = 659.2 and y = 316 - 105 * 0.92 =
  // 219.4.
  const size = 0.92;
  /** The window that answers is the ninth of the upper row. */
  const [x, y] = [512 + (760 - 600) * size, 316 + (235 - 340) * size];
  const isLit = (time: number) => time > 2.8 || flashes.some(([on, off]) => time >= on && time < off);
  return {
    seconds: 6.2,
    fade: 0.5,
    draw(time) {
      // Either 1 or 0, without a transition, so that it reads as a signal. Pane, glow and
      // reflection share it and blink as one, and they lie in the library's layer so that they
      // don't slide off the window when the camera moves.
      const opacity = isLit(time) && time < 5.4 ? 1 : 0;
      return [
        ...seen({ x: 512 + 30 * nearer(time), y: 288 - 20 * nearer(time), zoom: 1.02 + 0.14 * nearer(time) }, [
          {
            near: 0.5,
            cels: [
              { cel: beyond, x: 512, y: 316, scale: size },
              { cel: reflection, x, y: 520, opacity: opacity * 0.7, paint: 'shine' },
              { cel: shine, x, y, scale: 0.8, opacity: opacity * 0.5, paint: 'shine' },
              { cel: pane, x, y, scale: size, opacity },
            ],
          },
          {
            near: 1,
            cels: [
              standing(swing(time, 0.5) > 0 && time > 1.4 ? glad : calm, 420, 600, 0.6),
              standing(herself(time < 1.4 ? waits : sees, blinking(time, 0.6, 3.4)), 210, 620, 0.94),
            ],
          },
          { near: 1.1, cels: [{ cel: wall, x: 520, y: 640 }] },
        ]),
        dark,
        words(time),
      ];
    },
  };
}

/** A gloved hand that has just let go. */
const glove = () =>
  filters +
  placed(
    `<g transform="scale(4.2)">${hand('open', '#4b3f5e', 1)}</g>${solid(blend('M-260 -70H20V66H-260Z', '#2c2542', '#15102a'))}${solid(fill('M0 -66h24v126H0Z', '#5a4c70'))}`,
    320,
    150,
    150,
  ) +
  placed(pyramidRing(), 200, 214, 60);

/** Somebody else has understood it, too. */
function cardsInTheRiver(): Shot {
  const chance = random(31);
  const river = painted(
    1200,
    680,
    blend('M0 0H1200V680H0Z', '#2a2c60', '#0d0f2a') +
      fill(
        times(260, () => dab(chance.between(0, 1200), chance.between(0, 680), chance.between(20, 90), 0, 0.06)),
        '#8f8cc8',
        0.25,
      ) +
      fill(
        times(120, (at) => dab(760 + chance.between(-90, 90), at * 6, chance.between(20, 80), 0, 0.07)),
        lamplight,
        0.4,
      ) +
      pool(760, 200, 360, lamplight, 0.18),
  );
  // The order here is the order of falling. The number becomes part of the key, so it has to exist
  // among the album's items: a missing one would fail on the call.
  const cards = [4, 2, 3].map((number) => {
    const { width, height, body } = albumItems[`postcard1_${number}`]!();
    return { ...painted(width, height, body), light: '#807a9c' };
  });
  const ring = painted(300, 110, line(oval(150, 55, 270, 84), '#b9b6e8', 3, 0.7) + line(oval(150, 55, 170, 50), '#b9b6e8', 3, 0.6));
  const holding = painted(700, 360, inLight('#77708c', glove()));
  const [star, dark] = [glow('#ffffff', 90, 1), corners('#080512', 0.9)];
  const words = caption('“So he never left Prague …”', 1.6, 5.4);
  // The hand withdraws from 3.6 on, after the last card has dropped at 2.3.
  const leaves = course([3.6, 0], [5, 1]);
  // Brings the hand, and the cards still in it, up from 160 below. It ends at 0.7, before the
  // first card is let go at 0.9.
  const comes = course([-0.4, 160], [0.7, 0]);
  const glint = course([3.2, 0], [3.5, 1], [4.3, 0]);
  const nearer = course([0, 0], [6, 1]);
  return {
    seconds: 5.8,
    fade: 0.8,
    draw(time) {
      const falling = cards.flatMap((cel, at): Placed[] => {
        // Seconds since this card was let go, negative while it is held. The three cards start at
        // 0.9, 1.6 and 2.3.
        const since = time - 0.9 - at * 0.7;
        const place = { x: 420 - at * 120 + swing(time, 1.9, 26, at * 0.3), y: 190 };
        // Still held: the card shares `comes` with the hand and lies fanned out by its index. Its
        // scale of 0.8 and its turn are also the values with which the fall begins.
        if (since < 0) return [{ cel, x: 470 + at * 10, y: 176 + at * 6 + comes(time), scale: 0.8, turn: -14 + at * 12 }];
        // Goes from 0 to 1 during the 1.5 seconds of the fall and stays there. Raised to 1.6
        // below, it makes the card gather speed: halfway through the time it has sunk about 79 of
        // 240.
        const depth = Math.min(1, since / 1.5);
        // Seconds on the water, 0 until the card lands. While it is 0 the ring stays hidden; after
        // one second the ring has scale 0.9 and opacity 0.4, and after 1.8 it is gone.
        const floats = Math.max(0, since - 1.5);
        return [
          { cel: ring, x: place.x, y: 420, scale: 0.4 + floats * 0.5, opacity: floats ? Math.max(0, 0.9 - floats * 0.5) : 0 },
          {
            cel,
            x: 470 + (place.x - 470) * depth - floats * 16,
            y: 176 + 240 * depth ** 1.6,
            scale: 0.8 - 0.34 * depth,
            turn: -14 + at * 12 + depth * 130 + floats * 5,
            opacity: Math.max(0.25, 1 - floats * 0.22),
          },
        ];
      });
      // The star below keeps to this position, 135 to the left. That is the ring's place in the
      // glove's cel, (200 - 350) * 0.9, so moving the ring or scaling the hand means adjusting it.
      const [x, y] = [640 + leaves(time) * 420, 130 + comes(time) - leaves(time) * 60];
      // The cards come before the hand, so they slip out from under it.
      return [
        ...seen({ x: 512, y: 288 + 16 * nearer(time), zoom: 1.02 + 0.1 * nearer(time) }, [
          { near: 0.6, cels: [{ cel: river, x: 512, y: 300 }] },
          { near: 1, cels: falling },
          {
            near: 1.1,
            cels: [
              { cel: holding, x, y, scale: 0.9 },
              { cel: star, x: x - 135, y: y + 14, scale: 0.3 + glint(time) * 0.7, opacity: glint(time), paint: 'shine' },
            ],
          },
        ]),
        dark,
        words(time),
      ];
    },
  };
}

/** Father is one bridge ahead, somebody awaits him, and the cards have done their work. */
export const acrossTheRiver = (): Film => ({ shots: [overTheBridge(), answerFromTheLibrary(), cardsInTheRiver()] });
