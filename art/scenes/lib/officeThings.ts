/*
 * Draws small desk objects as strings of SVG markup, made by joining the results of the brush and
 * shading helpers. The order of the joined pieces is the paint order, since SVG lays later shapes
 * over earlier ones, so moving a term can uncover an edge that an overlap was hiding. Several
 * functions take one base colour and derive their lights and shadows from it, so a single argument
 * recolours the main parts of the object. Parts that are tilted or repeated are drawn around the
 * point 0,0 and then moved by placed. Only the shoe brush draws random numbers itself, from a
 * generator it creates on each call.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, round, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { box, dab, fill, line, oval, pen, placed, smooth, times } from './brush';
import { darker, lighter } from './colour';
import { metal } from './metal';
import { shaped } from './shading';

/** Things that lie about in offices, each in a box of 128 by 128. */

export const rubberStamp = () =>
  shaped('M18 82H110V102H18Z', palette.wood) +
  shaped('M18 102H110V112H18Z', palette.ruby) +
  shaped('M50 82C58 66 56 54 52 44H76C72 54 70 66 78 82Z', palette.woodLight) +
  area(oval(64, 28, 46, 42), round(lighter(palette.woodLight, 0.55), palette.woodLight, palette.woodDark)) +
  line('M24 90H104', lighter(palette.wood, 0.5), 2.4, 0.7);

/** The badge that even a dog needs here. */
export const visitorBadge = () =>
  line('M44 4L60 40M84 4L68 40', palette.tealDark, 7) +
  metal('M54 30H74V44H54Z', palette.stone) +
  shaped('M12 42H116Q122 42 122 48V116Q122 122 116 122H12Q6 122 6 116V48Q6 42 12 42Z', '#fff6e3', 0.12) +
  fill('M6 48Q6 42 12 42H116Q122 42 122 48V66H6Z', palette.ruby) +
  lettering('VISITOR', { x: 64, y: 54.5, size: 19, colour: palette.cream }) +
  fill(oval(64, 103, 32, 25) + oval(42, 90, 13, 16) + oval(56, 80, 13, 16) + oval(73, 80, 13, 16) + oval(87, 90, 13, 16), palette.woodDark);

/**
 * All four filled facets meet at the nose, 124,12, so moving the nose means changing that point in
 * each path. Their tones are the base colour darkened by 0.1, 0, 0.34 and 0.06, which keeps the
 * folds readable in another colour.
 */
export const paperPlane = (colour = '#fff6e3') =>
  fill('M6 62L124 12L64 92L54 70Z', darker(colour, 0.1)) +
  shaped('M6 62L124 12L54 70Z', colour, 0.1) +
  fill('M54 70L124 12L60 80L58 104Z', darker(colour, 0.34)) +
  shaped('M66 82L124 12L98 108Z', darker(colour, 0.06), 0.12) +
  line('M30 58L104 24', mix(palette.sky, colour, 0.3), 1.8);

/** A cat rolled up for its nap. */
export function sleepingCat(fur = '#d98a3d'): string {
  // Four stripes spread along the back. The lean sets place and slant together: -0.5 gives x 50, y
  // 59 and angle 1.0, while 0.55 gives x 108.8, y 59.9 and angle 1.735. Taking the absolute value
  // lowers the outer stripes on both sides, so they follow the arch of the back.
  const stripes = [-0.5, -0.15, 0.2, 0.55]
    .map((lean) => dab(78 + lean * 56, 50 + Math.abs(lean) * 18, 26, 1.35 + lean * 0.7, 0.16))
    .join('');
  // Painted from the far side to the near: body, stripes, tail, ears, head, face. The tail is one
  // stroke of width 15 with a lighter one of width 8 almost on top, which leaves a dark edge. The
  // head must come after the ears to cover their lower ends. One whisker reaches x -2, so a clip
  // at x 0 would shorten it.
  return (
    area(
      smooth([
        [16, 84],
        [18, 60],
        [44, 40],
        [84, 36],
        [114, 56],
        [122, 84],
        [106, 106],
        [64, 112],
        [26, 106],
      ]),
      slant(lighter(fur, 0.35), fur, darker(fur, 0.3)),
    ) +
    fill(stripes, darker(fur, 0.38), 0.75) +
    line('M112 74C124 98 98 112 66 106C54 104 48 102 42 98', darker(fur, 0.2), 15) +
    line('M111 74C121 96 97 109 66 103C56 102 50 100 44 96', lighter(fur, 0.12), 8) +
    fill(oval(44, 97, 13, 12), palette.cream) +
    shaped('M12 58L14 34L32 48Z', fur) +
    shaped('M40 46L56 32L58 56Z', fur) +
    fill('M16 52L17 41L26 48ZM46 46L54 39L54 50Z', '#eea09a') +
    area(
      smooth([
        [8, 74],
        [16, 50],
        [36, 44],
        [56, 52],
        [62, 74],
        [50, 92],
        [24, 94],
      ]),
      slant(lighter(fur, 0.4), fur, darker(fur, 0.18)),
    ) +
    fill(oval(32, 83, 26, 17), palette.cream) +
    line('M17 70Q22 75 28 70M40 70Q46 75 51 70', darker(palette.woodDark, 0.3), 2.8) +
    fill('M30 77H38L34 81.5Z', '#d9757a') +
    line('M34 82Q31 87 27 85M34 82Q37 87 41 85', darker(palette.woodDark, 0.3), 1.8) +
    line('M12 80L-2 77M12 85L0 88M56 80L68 77', palette.cream, 1.3, 0.9)
  );
}

/**
 * The one argument colours both the glass body and the word on the label, so the two stay matched.
 * The neck runs down to y 48 and the body starts at 46, and this overlap of 2 leaves no seam
 * between them.
 */
export const inkBottle = (ink = '#2d4f8e') =>
  shaped('M44 14H84V36H44Z', palette.woodDark) +
  shaped('M50 36H78V48H50Z', '#bcd3d6', 0.3) +
  shaped('M50 46H78Q112 54 112 74V112Q112 120 104 120H24Q16 120 16 112V74Q16 54 50 46Z', ink, 0.42) +
  fill('M30 76H98V106H30Z', palette.cream) +
  lettering('INK', { x: 64, y: 91, size: 25, colour: ink }) +
  line('M24 78V108', '#ffffff', 4, 0.6);

/**
 * The annotation keeps the parameter a plain string, however narrow the type of the palette entry
 * is. The coloured lever is painted over the rail, and the metal jaw comes last because it spans
 * from y 86 to 100, across the lever's lower edge, the rail and the top of the base at 98.
 */
export const stapler = (colour: string = palette.ruby) =>
  metal('M8 98H120V110H8Z', palette.stoneDark) +
  metal('M20 84H112V92H20Z', palette.stone) +
  shaped('M4 82C4 62 16 44 44 40L112 56Q124 60 122 72L116 88L16 88Q4 88 4 82Z', colour, 0.34) +
  line('M18 66C24 54 34 50 46 50L96 60', '#ffe2da', 3.6, 0.75) +
  metal('M100 86H116V100H100Z', palette.stoneDark, 'right');

/**
 * Three pieces are stacked edge to edge: the horse ends at y 92, the collar fills 92 to 104 and
 * the foot 104 to 120. A change to one height has to move its neighbour too. The mane line and the
 * nostril are derived from the colour, but the eye stays cream, so a very pale colour would make
 * it hard to see.
 */
export const chessKnight = (colour = '#3f3350') =>
  shaped('M26 104H102L106 120H22Z', colour, 0.4) +
  shaped('M34 92H94L98 104H30Z', colour, 0.4) +
  shaped('M42 92C40 74 58 66 54 54C44 58 34 66 26 62L18 52C26 40 34 34 40 24L42 8L56 18C84 18 100 44 92 92Z', colour, 0.46) +
  fill(oval(49, 34, 6.4), palette.cream) +
  line('M64 22C82 32 88 58 84 88', lighter(colour, 0.4), 3, 0.8) +
  fill(oval(24, 53, 4), darker(colour, 0.6));

/** One round glass on a chain, so clear that it shows what lies behind it. */
export const monocle = () =>
  `<path d="M88 82C128 92 120 122 88 114C62 108 60 128 30 120" fill="none" stroke="${palette.goldDark}" stroke-width="5.4" stroke-linecap="round" stroke-dasharray="0.1 7"/>` +
  fill(oval(56, 50, 82), '#e6f6f2', 0.2) +
  line('M34 60L60 26M46 70L74 34', '#ffffff', 4.4, 0.75) +
  line(oval(56, 50, 86), darker(palette.goldDark, 0.3), 12) +
  line(oval(56, 50, 86), palette.goldLight, 6) +
  fill(oval(90, 80, 14), palette.goldDark) +
  fill(oval(90, 80, 5), darker(palette.goldDark, 0.5));

/**
 * Drawn upright around 0,0 and only then turned by -42 and moved to 52,50, which lets the
 * coordinates stay simple and symmetric. The gold bands run from -30 to -24 and from 24 to 30.
 * Handle and head meet at y -8, so those two numbers belong together.
 */
export const gavel = () =>
  placed(
    shaped(box({ x: -5, y: -8, width: 10, height: 82 }), palette.woodLight) +
      shaped('M-40 -46H40V-8H-40Z', palette.wood) +
      shaped('M-48 -50H-34V-4H-48ZM34 -50H48V-4H34Z', palette.woodDark, 0.3) +
      metal(box({ x: -30, y: -46, width: 6, height: 38 }), palette.gold, 'right') +
      metal(box({ x: 24, y: -46, width: 6, height: 38 }), palette.gold, 'right'),
    52,
    50,
    -42,
  );

/**
 * Both tubes come from one template, shifted by 0 and by 58. The left ring ends at x 64 and the
 * right one starts at 62, so the right tube, painted second, overlaps the left by 2. The two
 * bridges are added after the join because they lie over both tubes.
 */
export const binoculars = (colour = '#4a3a52') =>
  [0, 58]
    .map(
      (left) =>
        shaped(pen`M${left + 14} 30H${left + 50}L${left + 62} 108H${left + 6}Z`, colour, 0.3) +
        metal(box({ x: left + 4, y: 98, width: 60, height: 18 }), palette.goldDark, 'right') +
        metal(box({ x: left + 14, y: 12, width: 38, height: 20 }), darker(colour, 0.3), 'right') +
        line(pen`M${left + 20} 44L${left + 15} 90`, lighter(colour, 0.5), 3, 0.6),
    )
    .join('') +
  metal('M50 44H78V60H50Z', palette.goldDark) +
  metal('M56 66H72V84H56Z', palette.goldDark, 'right');

/** A folded bird: beak to the left, tail to the right, wings up. */
export const origamiCrane = (colour: string = palette.ruby) =>
  shaped('M58 72L104 6L96 78Z', darker(colour, 0.2), 0.16) +
  shaped('M70 86L126 34L92 98Z', darker(colour, 0.06), 0.2) +
  shaped('M50 96L16 36L30 32L66 84Z', lighter(colour, 0.1), 0.16) +
  shaped('M16 36L30 32L0 60Z', colour, 0.3) +
  shaped('M34 76L100 76L68 120Z', colour, 0.24) +
  fill('M68 76L100 76L68 120Z', darker(colour, 0.26)) +
  shaped('M36 80L50 6L92 80Z', lighter(colour, 0.16), 0.2) +
  line('M50 6L70 80', darker(colour, 0.34), 2);

/** A can opener with a butterfly key; the house of Foster never has enough of them. */
export const canOpener = () => {
  // One half of the handles, drawn around its own pivot at 0,0 so that the turn swings it about
  // that point. Both halves are placed at y 46 with opposite turns, 10 and -14, which spreads them
  // apart towards the bottom.
  const grip = (x: number, turn: number) =>
    placed(
      metal(box({ x: -6, y: -14, width: 12, height: 30 }), palette.stone, 'right') +
        shaped('M-9 10Q0 4 9 10L10 74Q0 86 -10 74Z', palette.ruby, 0.34) +
        line('M-4 18L-5 68', '#ffd0c8', 2.4, 0.7),
      x,
      46,
      turn,
    );
  // Fourteen teeth at steps of 25.7 degrees make 359.8, close enough to a full circle that the
  // last gap looks like the others. A different count needs a new step of 360 divided by that
  // count. Each tooth reaches from 15 to 23 units from the centre.
  const teeth = times(14, (index) =>
    placed(fill(box({ x: -2.6, y: -23, width: 5.2, height: 8 }), darker(palette.stoneDark, 0.3)), 38, 24, index * 25.7),
  );
  // The wheel has a radius of 18 and is painted after the teeth, so it hides their inner 3 units
  // and leaves 5 showing. The grips come first, since the metal body has to cover their upper
  // ends, and the gold pivot comes last to sit on top of everything.
  return (
    grip(40, 10) +
    grip(66, -14) +
    teeth +
    area(oval(38, 24, 36), round('#ffffff', palette.stone, palette.stoneDark)) +
    metal('M26 20Q26 12 36 12H76Q86 12 86 24V42Q86 52 76 52H40Q28 52 26 42Z', palette.stone) +
    shaped('M60 32C74 8 104 2 114 14C122 26 116 40 98 38C112 44 112 62 98 66C82 70 66 52 60 32Z', palette.stoneDark, 0.4) +
    fill(oval(100, 22, 13, 10) + oval(94, 52, 11, 12), darker(palette.woodDark, 0.3)) +
    area(oval(62, 32, 17), round('#ffffff', palette.gold, palette.goldDark))
  );
};

/** Matches in a sliding box. */
export const matchbox = () => {
  // Eight matches 6.4 apart, from y 44 down to 88.8, which keeps them between the tray walls at 39
  // and 95. The remainder by 2 starts every other stick one unit further right. Each stick ends at
  // x 106, under its own head, which is centred on 107.
  const matches = times(
    8,
    (index) =>
      line(pen`M${78 + (index % 2)} ${44 + index * 6.4}H106`, '#e6c48a', 3.6) + fill(oval(107, 44 + index * 6.4, 8, 6), palette.ruby),
  );
  // The sleeve is painted after the matches and reaches x 84, so it covers the sticks' left ends
  // at 78 and 79 and they seem to slide out of it. Painted earlier, it would leave those ends
  // lying on top of the box.
  return (
    shaped('M60 34H122V100H60Z', palette.paperEdge) +
    fill('M64 39H117V95H64Z', darker(palette.paperEdge, 0.45)) +
    matches +
    shaped('M6 30H84V104H6Z', palette.gold, 0.2) +
    fill('M6 30H84V38H6ZM6 96H84V104H6Z', darker(palette.wood, 0.3)) +
    fill(oval(45, 67, 44), palette.ruby) +
    fill('M45 84C30 74 38 62 45 48C52 60 60 74 45 84Z', palette.goldLight)
  );
};

/**
 * The tile is drawn around 0,0, with the dividing line at y 0, five pips above it and three below.
 * A half is changed by editing only the points with that sign of y. Moved to 64,64, the tile of 64
 * by 120 covers x 32 to 96 and y 4 to 124.
 */
export const domino = () =>
  placed(
    shaped('M-32 -56Q-32 -60 -28 -60H28Q32 -60 32 -56V56Q32 60 28 60H-28Q-32 60 -32 56Z', '#f5ead2', 0.14) +
      line('M-26 0H26', palette.woodDark, 3.6) +
      fill(
        [
          [-14, -44],
          [14, -44],
          [0, -30],
          [-14, -16],
          [14, -16],
          [-14, 16],
          [0, 30],
          [14, 44],
        ]
          .map(([x, y]) => oval(x!, y!, 12))
          .join(''),
        palette.woodDark,
      ),
    64,
    64,
    0,
  );

/** A fishing fly: feathers bound on a hook. */
export const fishingFly = () =>
  line('M22 36H84C116 36 118 92 88 92C74 92 70 80 72 72', palette.stoneDark, 5) +
  line('M72 72L64 82', palette.stoneDark, 4) +
  fill([0, 1, 2, 3].map((index) => dab(30 - index * 3, 30 + index * 6, 60, 2.9 - index * 0.14, 0.14)).join(''), palette.teal) +
  fill([0, 1, 2].map((index) => dab(66, 22 - index, 62 - index * 8, -2.7 + index * 0.26, 0.18)).join(''), palette.gold) +
  shaped('M34 28H88Q96 36 88 44H34Z', palette.ruby) +
  line('M44 28V44M54 28V44M64 28V44M74 28V44', palette.goldLight, 2.6) +
  fill(oval(88, 36, 13), palette.woodDark) +
  fill(oval(90, 34, 4.4), palette.cream);

/**
 * The handle is an open stroke that begins and ends at x 92, the right wall of the body, so both
 * ends sit on the wall. The cream bands use the same limits, 36 and 92, and must follow if the
 * body is made wider.
 */
export const thermos = (colour: string = palette.teal) =>
  metal('M40 4H88V34H40Z', palette.stone, 'right') +
  shaped('M36 34H92V118Q92 124 86 124H42Q36 124 36 118Z', colour, 0.36) +
  line('M92 50C114 50 114 92 92 92', darker(colour, 0.3), 7) +
  fill('M36 58H92V66H36ZM36 72H92V78H36Z', palette.cream) +
  line('M46 42V112', '#ffffff', 4, 0.45);

/**
 * The handle is a wide dark stroke with a thin light one along its upper side, and the posts are
 * painted over its ends. The body runs down to y 98 while the sole begins at 96 and is painted
 * later, so the overlap of 2 hides the joint.
 */
export const flatIron = () =>
  line('M30 52C30 20 94 18 98 50', palette.woodDark, 12) +
  line('M36 46C40 24 84 24 90 42', palette.woodLight, 3.4) +
  metal('M24 50H34V70H24ZM94 50H104V70H94Z', palette.stoneDark, 'right') +
  shaped('M4 96C16 74 44 66 70 66H118Q122 66 122 72V98H4Z', mix(palette.stoneDark, '#5b4a78', 0.35), 0.34) +
  metal('M2 96H124V110H2Z', palette.stone);

/**
 * Most parts mirror each other about x 64: eyes at 52 and 76, hands at 20 and 108, outer buttons
 * at 48 and 80. When one side moves, the other has to move by the same amount the opposite way.
 * The pupils come after the eyes, or they would be covered.
 */
export const toyRobot = () =>
  line('M64 18V6', palette.stoneDark, 4) +
  fill(oval(64, 6, 11), palette.ruby) +
  shaped('M38 18H90V50H38Z', palette.teal) +
  fill(oval(52, 33, 14) + oval(76, 33, 14), palette.goldLight) +
  fill(oval(52, 33, 6) + oval(76, 33, 6), palette.woodDark) +
  line('M54 44H74', palette.cream, 3) +
  shaped('M30 54H98V98H30Z', palette.ruby) +
  shaped('M12 56H28V88H12ZM100 56H116V88H100Z', palette.teal) +
  fill(oval(20, 93, 16) + oval(108, 93, 16), palette.gold) +
  fill('M42 62H86V82H42Z', palette.cream) +
  line('M48 78L58 68L66 76L80 66', palette.teal, 3) +
  fill(oval(48, 90, 6) + oval(64, 90, 6) + oval(80, 90, 6), palette.gold) +
  shaped('M38 98H56V122H34ZM72 98H90L94 122H72Z', palette.teal);

/**
 * The dots look scattered but come from remainders, so they are the same on each call. Indexes 0
 * to 4 fall on the left wing and 5 to 9 on the right: index 7 gives x 88 + 13 = 101 and y 48 + 119
 * % 36 = 59. The knot is painted after them and covers the inner tips of both wings.
 */
export const bowTie = (colour: string = palette.ruby) =>
  shaped('M60 64C44 36 14 28 8 40C2 56 2 74 8 88C14 100 44 92 60 64Z', colour, 0.3) +
  shaped('M68 64C84 36 114 28 120 40C126 56 126 74 120 88C114 100 84 92 68 64Z', colour, 0.3) +
  fill(
    times(10, (index) => oval(index < 5 ? 16 + (index % 3) * 13 : 88 + (index % 3) * 13, 48 + ((index * 17) % 36), 6)),
    palette.cream,
  ) +
  shaped('M52 50H76V78H52Z', darker(colour, 0.12), 0.24) +
  line('M58 54V74M66 54V74', darker(colour, 0.45), 2);

export const sardineTin = () => {
  // Each fish bulges about 6 units above and below its middle line, so the step of 13 leaves a gap
  // of roughly 1 between neighbours.
  const fish = times(4, (index) => {
    // The middle lines lie at 58, 71, 84 and 97, which keeps the whole row between the inner edges
    // of the tin at 47 and 109; a fifth fish would run over the lower one.
    const y = 58 + index * 13;
    return (
      shaped(
        pen`M20 ${y}C36 ${y - 8} 72 ${y - 8} 92 ${y}L104 ${y - 5}V${y + 6}L92 ${y + 1}C72 ${y + 8} 36 ${y + 8} 20 ${y}Z`,
        '#7fa3b0',
        0.4,
      ) + fill(oval(30, y - 1, 3.6), palette.ink)
    );
  });
  // The dark inner shape leaves a gold rim about 7 wide, and the fish lie on it. The rolled lid
  // comes later because it sits on the tin's upper edge at y 40, and the bar is centred on it,
  // from x 40 to 88.
  return (
    metal('M6 48Q6 40 14 40H114Q122 40 122 48V108Q122 116 114 116H14Q6 116 6 108Z', palette.gold) +
    fill('M13 50Q13 47 16 47H112Q115 47 115 50V106Q115 109 112 109H16Q13 109 13 106Z', '#8a6a2a') +
    fish +
    metal('M8 40H120V26Q64 4 8 26Z', palette.ruby) +
    metal(box({ x: 40, y: 14, width: 48, height: 9 }), palette.stone)
  );
};

/** A rolled map with a ribbon. */
export const rolledMap = () =>
  placed(
    shaped('M-58 -13H58V13H-58Z', palette.paperEdge, 0.34) +
      clipped(
        'M-58 -13H58V13H-58Z',
        line('M-50 6C-30 -10 -20 10 0 -2S30 10 54 -6', '#7fa6a0', 4, 0.8) +
          fill(oval(26, -6, 18, 12) + oval(-34, 8, 22, 10), '#b9c48a', 0.9),
      ) +
      area(oval(58, 0, 13, 26), round('#fff6e3', palette.paperEdge, palette.wood)) +
      line(oval(58, 0, 5, 11), palette.wood, 1.6) +
      fill(box({ x: -8, y: -14, width: 10, height: 28 }), palette.ruby) +
      shaped('M-3 12L-16 34L-6 32L-2 40L4 14Z', palette.ruby),
    64,
    64,
    -24,
  );

/**
 * The hose is painted first so that its two ends vanish under the bulb and the nozzle. The darker
 * shape from y 76 down is the level of the liquid; at opacity 0.7 it lets the shading of the glass
 * show through.
 */
export const perfume = () =>
  line('M86 26C104 18 116 30 112 46', palette.goldDark, 3.4) +
  area(oval(110, 56, 25, 29), round(lighter(palette.ruby, 0.5), palette.ruby, palette.rubyDark)) +
  metal('M46 18H76V40H46Z', palette.gold, 'right') +
  metal('M74 20H88V31H74Z', palette.gold) +
  shaped('M20 52Q20 42 34 42H88Q102 42 102 52V112Q102 122 92 122H30Q20 122 20 112Z', '#c8a2d8', 0.42) +
  fill('M26 76H96V110Q96 116 90 116H32Q26 116 26 110Z', '#9a6cb8', 0.7) +
  line('M32 54V104', '#ffffff', 5, 0.7) +
  fill('M46 70L61 60L76 70L61 96Z', '#ffffff', 0.5);

/** Glass marbles, each with a coloured twist inside. */
export const marbles = () => {
  // Centres in a row are 38 or 39 apart and each ball is 39 wide, so they touch or overlap by 1.
  // The upper balls sit above the gaps of the lower row. The const assertion keeps every entry a
  // tuple, so that the destructuring below gets numbers and colours with their own types.
  const balls = [
    [45, 64, '#8d62a8', palette.goldLight],
    [83, 64, palette.gold, palette.ruby],
    [64, 97, palette.leaf, '#fff6e3'],
    [25, 97, '#3f8fc0', palette.goldLight],
    [103, 97, palette.ruby, '#fff6e3'],
  ] as const;
  // Balls are painted in list order, so the lower row lies in front. Inside each one a wide dab
  // and a thin darker dab share centre and angle, which makes the twist look folded, and the shine
  // sits up and to the left on all of them, as if lit from one side.
  return balls
    .map(
      ([x, y, colour, twist]) =>
        area(oval(x, y, 39), round(lighter(colour, 0.5), colour, darker(colour, 0.35))) +
        fill(dab(x + 1, y + 2, 34, -0.7, 0.24), twist) +
        fill(dab(x + 1, y + 2, 32, -0.7, 0.08), darker(colour, 0.3)) +
        fill(oval(x - 8, y - 9, 9, 7), '#ffffff', 0.9),
    )
    .join('');
};

/** A referee's whistle on its ring. */
export const whistle = () =>
  line(oval(116, 44, 17), palette.ruby, 5) +
  metal('M4 30H84C108 30 122 48 122 70C122 94 104 110 82 110C58 110 42 94 42 70V62H4Z', palette.gold) +
  fill('M40 30H62L54 50H40Z', darker(palette.woodDark, 0.4)) +
  line(oval(82, 71, 50), darker(palette.goldDark, 0.25), 4) +
  area(oval(82, 71, 34), round(palette.goldLight, palette.gold, palette.goldDark)) +
  line('M8 36H34', '#fff6d8', 4, 0.8);

/** A shoe brush: pale bristles under a polished wooden back. */
export function shoeBrush(): string {
  // The seed is fixed and not a parameter, so callers cannot vary the bristles.
  const chance = random(3);
  // Bristles start 2.4 apart, from x 12 to 115.2, and fan out from the middle: index 0 leans by
  // -4.4 and index 43 by 4.2, each with up to 1 of jitter. They end between y 94 and 98, past the
  // pale block's edge at 92, which gives the brush a ragged foot.
  const bristles = times(
    44,
    (index) => pen`M${12 + index * 2.4} 66l${(index - 22) * 0.2 + chance.between(-1, 1)} ${chance.between(28, 32)}`,
  );
  // The wooden back reaches down to y 70 and is painted over the bristles, which start at 66, so
  // their roots are hidden and they seem to grow out of the wood.
  return (
    fill('M9 64H119L122 92H6Z', '#c9a672') +
    line(bristles, '#8a6840', 1.6) +
    shaped('M4 58Q4 50 14 48C34 44 40 28 64 28S94 44 114 48Q124 50 124 58V66Q124 70 118 70H10Q4 70 4 66Z', palette.wood, 0.36) +
    line('M18 55C42 50 44 37 64 36', '#ffe3c0', 3.4, 0.8)
  );
}
