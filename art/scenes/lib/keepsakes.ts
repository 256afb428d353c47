/*
 * Draws single household objects as strings of SVG markup with fixed coordinates, so a caller
 * chooses at most a colour and does the placing and scaling. Each is a sum of painted paths in
 * which later parts cover earlier ones. Solid parts get their roundness from one shared helper
 * that runs from a lighter to a darker tone of the same colour, and thin lines or pale spots on
 * top serve as edges and gleams. Some parts that touch are matched by hand through equal numbers,
 * so moving one means moving the other. A few things, such as the trident and the wind chime,
 * reach beyond the box above and below.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { dab, fill, line, oval, pen, placed, times } from './brush';
import { darker, lighter } from './colour';
import { blend } from './shading';

/** Things to find that an old family house collects, each in a box of 128 by 128. */

const shaded = (path: string, colour: string, depth = 0.28) => blend(path, lighter(colour, depth), darker(colour, depth), 'right');
/**
 * Draws the same path at several places, each turned about the path's own 0, 0. The pins of the
 * pincushion start there and go up 34, so the one at 72, 56 with a turn of 12 ends near 79, 23.
 * The golden heads are set by hand at such ends and must be moved along with their pins.
 */
const copies = (path: string, places: readonly (readonly [x: number, y: number, turn: number])[], draw: (path: string) => string) =>
  places.map(([x, y, turn]) => placed(draw(path), x, y, turn)).join('');

/** A cottage under glass, in falling snow. */
export function snowGlobe(): string {
  // The seed is fixed and not a parameter, so all globes start their snow from the same one.
  const chance = random(3);
  const flakes = times(22, () => {
    // The square root spreads the flakes evenly over the circle; without it they would crowd in
    // the middle. A draw of 0.25 gives a reach of 20, so a quarter of the draws fall within half
    // the radius, which is a quarter of the surface.
    const [angle, reach] = [chance.between(0, 6.28), Math.sqrt(chance.between(0, 1)) * 40];
    // A reach of 40 and flakes no wider than 5 keep the snow within the glass, which has a radius
    // of 48 around nearly the same centre.
    return oval(64 + Math.cos(angle) * reach, 52 + Math.sin(angle) * reach, chance.between(2.5, 5));
  });
  // The glass covers the top of the wooden foot, then come the snowy ground and the cottage. The
  // flakes follow so that they fall in front of the house, and the white gleam lies over
  // everything.
  return (
    shaded('M26 96H102L112 120Q64 128 16 120Z', mix(palette.wood, palette.ruby, 0.3)) +
    fill('M40 104H88V114H40Z', palette.gold) +
    blend(oval(64, 54, 96), '#d8f0f8', '#6fa6cc') +
    fill('M22 76Q64 60 106 76Q92 100 64 102Q36 100 22 76Z', '#ffffff') +
    fill('M46 80V58H78V80Z', palette.goldLight) +
    fill('M40 60L62 40L84 60Z', palette.ruby) +
    fill('M58 80V67H67V80Z', palette.woodDark) +
    fill('M88 82L97 52L106 80Z', palette.leafDark) +
    fill(flakes, '#ffffff') +
    line('M28 42Q36 20 58 14', '#ffffff', 5, 0.75)
  );
}

/** A bundle of ostrich feathers on a turned stick. */
export function featherDuster(colour = '#8d78b8'): string {
  // Draws one feather upwards from 0, 0 and then sets it at 64, 72, so it turns about the foot of
  // its quill and all feathers spring from one point.
  const feather = (angle: number, length: number, tone: string) => {
    const barbs = times(6, (index) => {
      // Up is negative. The six pairs of barbs sit from 0.25 to 0.75 of the length: on a feather
      // of 64 the first is at -16 and the last at -48.
      const up = -length * (0.25 + index * 0.1);
      return pen`M0 ${up}l-8 -6M0 ${up}l8 -6`;
    });
    return placed(
      shaded(oval(0, -length / 2, 23, length), tone, 0.2) + line(`M0 0V${-length * 0.9}${barbs}`, darker(tone, 0.4), 1.8, 0.7),
      64,
      72,
      angle,
    );
  };
  // A dark row of seven long feathers lies behind a pale row of five shorter ones. In each row the
  // outermost come first and the upright one last, so it ends up in front. The collar is added at
  // the end to hide the point where the quills meet.
  return (
    shaded('M59 66H69L71 128Q64 132 57 128Z', palette.woodLight) +
    [-82, 82, -56, 56, -29, 29, 0].map((angle) => feather(angle, 64 - Math.abs(angle) * 0.16, darker(colour, 0.12))).join('') +
    [-62, 62, -34, 34, 0].map((angle) => feather(angle, 46 - Math.abs(angle) * 0.1, lighter(colour, 0.3))).join('') +
    shaded('M55 64H73L70 80H58Z', palette.goldDark)
  );
}

/**
 * A wire hook over two sloping wooden arms. The wire is drawn first and goes 2 pixels below the
 * top of the wood, which covers its end so that the two look joined.
 */
export const coatHanger = (colour: string = palette.woodLight) =>
  line('M64 46V34C64 26 78 28 77 18C75 8 58 8 56 18', palette.stoneDark, 5) +
  shaded('M64 44C76 46 116 72 122 82C124 90 116 92 108 88C92 76 76 66 64 64C52 66 36 76 20 88C12 92 4 90 6 82C12 72 52 46 64 44Z', colour);

/** A felt slipper without a heel, trimmed with wool. */
export const slipper = (colour: string = palette.teal) =>
  shaded('M2 96Q60 112 126 94V105Q126 111 118 111H10Q2 111 2 104Z', palette.woodLight) +
  shaded('M6 97C12 84 34 82 60 88L62 104H8Z', lighter(colour, 0.6)) +
  shaded('M42 103C48 82 60 66 78 64C106 60 126 76 126 97Q84 110 42 103Z', colour) +
  line('M54 102Q94 106 122 95', darker(colour, 0.4), 2.4, 0.7) +
  fill(
    times(7, (index) => oval(44 + index * 5.2, 99 - index * 5.4, 18)),
    palette.cream,
  ) +
  fill(
    times(14, (index) => dab(94, 66, 28, (index / 14) * 6.28, 0.2)),
    lighter(palette.ruby, 0.3),
  );

/** A gentleman's watch on a short chain, its lid open. */
export const pocketWatch = (colour: string = palette.gold) =>
  line('M66 22C80 2 104 6 108 22C110 34 122 32 124 24', darker(colour, 0.25), 5) +
  shaded(oval(60, 74, 92), colour) +
  fill(oval(60, 74, 72), palette.cream) +
  line(
    times(12, (hour) => {
      // The marks are all alike, so it does not matter that the first one points right and not up.
      const angle = (hour / 12) * Math.PI * 2;
      // Everything turns about 60, 74, the centre of case and face, not the middle of the box. The
      // marks run from 28 to 32, just inside the face with its radius of 36.
      return pen`M${60 + Math.cos(angle) * 28} ${74 + Math.sin(angle) * 28}L${60 + Math.cos(angle) * 32} ${74 + Math.sin(angle) * 32}`;
    }),
    palette.ink,
    3.5,
  ) +
  line('M60 74L46 62M60 74L66 50', palette.ink, 4) +
  shaded('M54 18H68V32H54Z', colour);

/** A two-pronged steel fork that hums one note. */
export const tuningFork = () =>
  line('M42 10V62Q42 80 64 80Q86 80 86 62V10M64 80V112', palette.stoneDark, 12) +
  line('M40 10V62Q40 78 62 78M62 84V110', '#f4f0ea', 3, 0.85) +
  shaded(oval(64, 116, 18), palette.stone);

/**
 * A steel rod bent into a triangle and hung from a ribbon. It takes two strokes that meet only at
 * the top: one ends at 24, 104 and the other at 16, 96, which leaves the lower left corner open.
 * The pale line repeats the first stroke a little up and to the left as a gleam, and the ribbon
 * runs above the box to -4.
 */
export const triangleBell = () =>
  line('M64 20L112 104H24', palette.stoneDark, 10) +
  line('M64 20L16 96', palette.stoneDark, 10) +
  line('M62 20L108 100H26', '#fbf6ee', 2.6, 0.85) +
  line('M64 18C58 8 70 2 64 -4', palette.ruby, 4);

/**
 * A small drum with jingles in its rim. The ring, the inner edge and the skin are discs of 116, 88
 * and 84 laid on one another, with the skin raised by 2 so that more of the edge shows below it.
 */
export function tambourine(): string {
  const jingles = times(8, (index) => {
    // Eight jingles an eighth of a turn apart; the 0.2 turns the whole set, so that none sits
    // exactly at the top or at the side.
    const angle = (index / 8) * Math.PI * 2 + 0.2;
    // At 52 from the centre they straddle the ring, which lies between 44 and 58, and stick out a
    // little past its outer edge. They have to be painted last for that reason.
    return shaded(oval(64 + Math.cos(angle) * 52, 64 + Math.sin(angle) * 52, 19, 15), palette.gold, 0.4);
  });
  return (
    shaded(oval(64, 64, 116), palette.ruby) +
    fill(oval(64, 64, 88), palette.paperEdge) +
    blend(oval(64, 62, 84), '#fff4dc', '#e8cfa2') +
    jingles
  );
}

/** A mouth organ with two rows of holes. */
export const harmonica = () =>
  shaded('M8 46H120Q126 64 120 82H8Q2 64 8 46Z', palette.stone, 0.4) +
  fill('M10 58H118V72H10Z', darker(palette.rubyDark, 0.2)) +
  fill(
    times(10, (index) => `M${14 + index * 10.4} 60h7v10h-7Z`),
    '#2a1a28',
  ) +
  line('M20 52H108', palette.ruby, 3, 0.8);

/** The sign that opens every line of music, cut from brass. */
export const trebleClef = (colour: string = palette.gold) => {
  const curve =
    'M70 92C52 94 46 76 60 70C80 64 92 86 76 98C54 112 26 92 38 66C48 46 78 38 76 18C74 2 58 8 58 28C58 50 74 84 74 108C74 124 52 126 50 112';
  // The same curve three times, each narrower: 11 and 8 leave a dark edge of 1.5 on either side,
  // and 2.2 is the gleam. The disc thickens the end of the stroke at 50, 112 and has to follow if
  // the curve is changed.
  return (
    line(curve, darker(colour, 0.35), 11) +
    line(curve, colour, 8) +
    line(curve, lighter(colour, 0.55), 2.2, 0.8) +
    fill(oval(54, 112, 14), colour)
  );
};

/** A lamp that burns oil behind a tall glass. */
export const oilLamp = (colour: string = palette.teal) =>
  shaded('M30 118Q64 126 98 118L88 106H40Z', palette.goldDark) +
  shaded('M28 86C28 66 100 66 100 86C100 102 84 108 64 108C44 108 28 102 28 86Z', colour) +
  shaded('M48 62H80L84 72H44Z', palette.goldDark) +
  fill('M50 62C36 46 46 28 54 20V4H74V20C82 28 92 46 78 62Z', '#fff4cc', 0.75) +
  fill('M64 58C52 46 60 36 64 26C68 36 76 46 64 58Z', '#f6a23c') +
  line('M54 22C46 32 44 46 52 58', '#ffffff', 3.5, 0.8) +
  line('M96 84q14 -6 12 8q-2 10 -14 4', palette.goldDark, 5);

/** A typewriter with a sheet in it. */
export function typewriter(colour = mix(palette.tealDark, '#2a3050', 0.5)): string {
  // Three rows of eight keys, numbered from the left and from the back row.
  const keys = times(24, (index) => {
    const row = Math.floor(index / 8);
    // Each row lies 11 lower and 1.5 farther right than the one before. Index 17 is in row 2,
    // column 1, and so lands at 41, 108.
    return oval(28 + (index % 8) * 10 + row * 1.5, 86 + row * 11, 8);
  });
  // The sheet comes first because the roller must cover its lower end, from 34 to 46. The nine
  // type bars fan out from 64, 92 over the dark well, and the keys follow so that they lie over
  // the bars.
  return (
    fill('M34 4H94V46H34Z', '#fff6e0') +
    line('M42 14H84M42 22H78M42 30H86', palette.ink, 2.4, 0.6) +
    shaded('M10 34H118V50H10Z', darker(colour, 0.3)) +
    fill(oval(10, 42, 14, 18) + oval(118, 42, 14, 18), palette.stoneDark) +
    shaded('M22 48H106L122 114Q64 124 6 114Z', colour) +
    fill('M36 54H92L96 72H32Z', darker(colour, 0.55)) +
    line(
      times(9, (index) => `M${64} 92L${40 + index * 6} 58`),
      palette.stone,
      1.4,
      0.6,
    ) +
    fill(keys, palette.cream) +
    fill('M42 112H88V117H42Z', palette.cream)
  );
}

/** A sewing machine with golden scrolls on its black arm. */
export const sewingMachine = (colour = '#3a3248') =>
  shaded('M4 102H124V118H4Z', palette.wood) +
  shaded('M12 34C12 24 22 24 30 24H92C112 24 114 40 112 102H84C86 76 84 62 78 58H44L42 70H16Z', colour) +
  fill('M26 70H33V92H26Z', palette.stone) +
  fill('M18 92H44V98H18Z', palette.stone) +
  shaded(oval(114, 50, 20, 40), palette.stoneDark) +
  line('M34 40q10 -10 20 0t20 0M94 50q10 14 0 28', palette.gold, 3.4) +
  shaded('M46 10H60V24H46Z', palette.ruby) +
  line('M52 14L30 26V90', palette.ruby, 1.6);

/** A small garden rake. */
export const rake = (colour: string = palette.ruby) =>
  shaded('M60 30H68V124H60Z', palette.woodLight) +
  line(
    times(7, (index) => `M${22 + index * 14} 8V30`),
    darker(colour, 0.25),
    5,
  ) +
  shaded('M14 26H114V36H14Z', colour) +
  line('M64 52L34 34M64 52L94 34', darker(colour, 0.1), 4);

/** A dressmaker's pincushion in the shape of a tomato. */
export const pincushion = () =>
  shaded('M12 76C12 44 116 44 116 76C116 108 92 116 64 116C36 116 12 108 12 76Z', palette.ruby) +
  line('M64 54Q34 70 36 112M64 54Q94 70 92 112M64 54V114', darker(palette.ruby, 0.45), 3, 0.7) +
  fill(
    times(6, (index) => dab(64, 56, 38, (index / 6) * 6.28, 0.2)),
    palette.leaf,
  ) +
  copies(
    'M0 0V-34',
    [
      [44, 58, -24],
      [72, 56, 12],
      [92, 64, 34],
      [58, 54, -4],
    ],
    (pin) => line(pin, palette.stone, 2.4),
  ) +
  fill(oval(30, 27, 10) + oval(79, 22, 10) + oval(111, 36, 10) + oval(56, 20, 10), palette.gold);

/** Small mother-of-pearl glasses on a handle, for the opera. */
export function operaGlasses(colour = '#d890a8'): string {
  // One half of the glasses around x. "lean" shifts the upper end one way and the lower end the
  // other: with 36, -3 the top is centred on 39 and the bottom on 33, with 92, 3 on 89 and 95. The
  // pair therefore spreads from 50 apart at the eyepieces to 62 at the lenses. The white glint
  // sits 8 left of the centre in both, as if lit from the same side.
  const barrel = (x: number, lean: number) =>
    shaded(`M${x - 13 - lean} 20H${x + 13 - lean}L${x + 25 + lean} 84H${x - 25 + lean}Z`, colour) +
    line(`M${x - 17} 40H${x + 17}M${x - 21 + lean} 66H${x + 21 + lean}`, palette.gold, 5) +
    shaded(oval(x - lean, 18, 30, 12), palette.gold, 0.4) +
    shaded(oval(x + lean, 86, 54, 24), palette.gold, 0.4) +
    blend(oval(x + lean, 87, 42, 16), '#9fb4e0', '#2c2848') +
    fill(dab(x + lean - 8, 84, 14, -0.3, 0.4), '#ffffff', 0.8);
  // The barrels are painted last, over the ends of the bridge and the start of the handle, which
  // then seem to be fixed behind them.
  return (
    line('M108 52L126 124', palette.goldDark, 9) + shaded('M46 34H82V44H46ZM56 26H72V62H56Z', palette.gold) + barrel(36, -3) + barrel(92, 3)
  );
}

/** A trap that snaps shut: a spring on a little board, and cheese to tempt with. */
export const mousetrap = () =>
  shaded('M4 22H124V106H4Z', palette.woodLight) +
  line('M12 40H116M12 88H116', darker(palette.woodLight, 0.3), 2, 0.5) +
  line('M62 34H18V94H62', darker(palette.stoneDark, 0.35), 8) +
  line('M62 33H18V92', palette.stone, 3) +
  line(
    times(7, (index) => `M56 ${34 + index * 10}l12 5`),
    darker(palette.stoneDark, 0.2),
    6,
  ) +
  line('M68 64H92', palette.stone, 5) +
  shaded('M78 82L96 38L118 74Z', '#ffd042', 0.2) +
  shaded('M78 82L118 74V88L80 96Z', '#f2b030', 0.2) +
  fill(oval(96, 58, 8) + oval(104, 70, 7) + oval(90, 74, 6), palette.goldDark);

/** A rod with its reel, the float hanging from its tip. */
export const fishingRod = (colour: string = palette.teal) =>
  line('M114 4Q122 40 112 74', palette.cream, 1.8) +
  shaded('M8 122L4 116L112 2L116 5Z', colour) +
  shaded('M8 126L0 118L30 86L38 93Z', palette.woodLight) +
  shaded(oval(50, 90, 24), palette.stoneDark) +
  fill(oval(50, 90, 10), palette.cream) +
  line('M50 90L64 98', palette.ink, 4) +
  shaded(oval(112, 82, 17, 20), palette.ruby) +
  fill('M103.5 82A8.5 10 0 0 1 120.5 82Z', palette.cream);

/** A frog that sits and waits. */
export const sittingFrog = (colour: string = palette.leaf) =>
  shaded(oval(24, 92, 42, 48) + oval(104, 92, 42, 48), darker(colour, 0.2)) +
  shaded(oval(20, 117, 40, 13) + oval(108, 117, 40, 13), colour) +
  shaded(oval(64, 86, 76, 68), colour) +
  fill(oval(64, 94, 48, 46), lighter(colour, 0.55)) +
  line('M46 88L44 116M82 88L84 116', darker(colour, 0.12), 11) +
  line('M34 120H54M74 120H94', darker(colour, 0.12), 7) +
  shaded('M14 50C14 26 114 26 114 50C114 72 90 80 64 80C38 80 14 72 14 50Z', lighter(colour, 0.1)) +
  [36, 92]
    .map((x) => shaded(oval(x, 27, 32), colour) + fill(oval(x, 26, 21), palette.cream) + fill(oval(x, 27, 12), palette.ink))
    .join('') +
  line('M30 56Q64 74 98 56', darker(colour, 0.6), 4);

/** The sea god's fork, on its long shaft. */
export const trident = (colour: string = palette.gold) =>
  shaded('M60 30H68L67 176H61Z', palette.wood) +
  line('M44 12V26Q44 42 64 42Q84 42 84 26V12M64 40V8', darker(colour, 0.2), 7) +
  shaded('M44 -4L51 14H37ZM84 -4L91 14H77ZM64 -12L72 10H56Z', colour, 0.4) +
  shaded('M57 40H71V50H57Z', colour);

/** Brass pipes that ring in the wind, and the little sail that moves them. */
export const windChime = (colour: string = palette.goldLight) =>
  fill('M62 -14H66V14H62Z', palette.woodDark) +
  line('M28 16V30M46 16V30M82 16V30M100 16V30M64 16V112', palette.woodDark, 2) +
  [
    [23, 62],
    [41, 76],
    [77, 70],
    [95, 54],
  ]
    .map(([x, length]) => shaded(`M${x} 28h11v${length}h-11Z`, colour, 0.4))
    .join('') +
  shaded(oval(64, 14, 96, 18), palette.wood) +
  shaded(oval(64, 74, 18, 12), palette.wood) +
  shaded('M64 104L80 120L64 138L48 120Z', palette.ruby);

/**
 * A wooden toy that narrows to a point at 64, 120, with two coloured bands. The lower edge of the
 * golden band and the upper edge of the teal one are the same curve from 30, 79 to 98, 79, written
 * in opposite directions; change both, or a strip of ruby shows between them. The pale oval is a
 * gleam and comes last.
 */
export const spinningTop = () =>
  shaded('M60 6H68V30H60Z', palette.woodLight) +
  shaded('M10 52C10 26 118 26 118 52C112 74 86 92 64 120C42 92 16 74 10 52Z', palette.ruby) +
  fill('M12 56C40 70 88 70 116 56C112 66 106 72 98 79C76 88 52 88 30 79C22 72 16 66 12 56Z', palette.gold) +
  fill('M30 79C52 88 76 88 98 79L88 90Q64 96 40 90Z', palette.teal) +
  fill(oval(46, 42, 26, 8), '#ffffff', 0.45);
