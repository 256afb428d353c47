/*
 * Returns SVG markup for single objects, mostly instruments, each built by joining filled shapes
 * and lines into one string. What is joined later is painted over what came before, so the order
 * of the terms is the order of depth. Two local helpers carry much of the look: one shades a
 * closed outline from a lighter to a darker tone of its colour, the other lays three strokes over
 * each other to make a round tube. Scattered marks get their places from index arithmetic rather
 * than chance, so a call with the same colour repeats the same drawing. The functions do not
 * depend on one another.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { postcard } from '../../lib/postcards';
import { blend } from '../../lib/shading';

/** What an orchestra leaves behind, each thing in a box of 128 by 128. */

const shaded = (path: string, colour: string, depth = 0.28) => blend(path, lighter(colour, depth), darker(colour, depth), 'right');

/** A bent pipe of brass: its shade, its colour and the light along it. */
const pipe = (path: string, width: number, colour: string = palette.gold) =>
  line(path, darker(colour, 0.5), width + 2) +
  line(path, colour, width) +
  placed(line(path, lighter(colour, 0.75), width * 0.28, 0.9), -width * 0.14, -width * 0.16);

/** Greetings from Athens, with the thumb of somebody who cannot leave plum jam alone. */
export function jammedPostcard(): string {
  const jam = '#7a2348';
  // Five rings share the middle of the thumb print and grow to 22.6 by 28.9, which keeps the last
  // one just inside the print of 26 by 33.
  const ridges = times(5, (index) => line(oval(98, 46, 5 + index * 4.4, 6.5 + index * 5.6), jam, 1.7, 0.75));
  return (
    postcard('Athens') +
    fill(oval(98, 46, 26, 33), jam, 0.32) +
    clipped(oval(98, 46, 26, 33), ridges) +
    fill(oval(112, 70, 5, 6) + oval(107, 77, 3), jam, 0.8) +
    fill(dab(93, 38, 8, -0.8, 0.4), '#ffd9e4', 0.5)
  );
}

/** The brass tag of a cloakroom on its loop of red cord. */
export function cloakroomTag(colour: string = palette.gold): string {
  const plate = 'M64 30C92 30 108 50 108 78C108 106 90 122 64 122C38 122 20 106 20 78C20 50 36 30 64 30Z';
  // The remainder scatters the scratches down the plate while they step evenly to the right: the
  // first four start at heights 60, 77, 94 and 65. Their slope runs through rising, level and
  // falling.
  const scratches = times(9, (index) => pen`M${34 + index * 7} ${60 + ((index * 17) % 46)}l${8} ${-3 + (index % 3) * 3}`);
  // The cord is painted in two goes. The loop comes before the plate and a short piece follows
  // after the hole, so that it seems to pass through. The number is also set twice, a light copy
  // 1.5 to the right and below the dark one, which makes it look cut into the metal.
  return (
    line('M60 42C30 26 34 2 56 2C78 2 92 20 68 42', darker(palette.ruby, 0.35), 7) +
    line('M60 42C30 26 34 2 56 2C78 2 92 20 68 42', palette.ruby, 4.5) +
    shaded(plate, colour, 0.4) +
    line('M64 36C88 36 102 54 102 78C102 102 86 116 64 116C42 116 26 102 26 78C26 54 40 36 64 36Z', darker(colour, 0.45), 2) +
    line('M64 37.500C87 37.500 100.500 54 100.500 78', lighter(colour, 0.7), 1.4, 0.8) +
    fill(oval(64, 45, 11), darker(colour, 0.65)) +
    line('M58 46C48 38 46 20 56 14', palette.ruby, 4.5) +
    line(scratches, lighter(colour, 0.6), 0.8, 0.6) +
    lettering('27', { x: 65.5, y: 84.5, size: 44, colour: lighter(colour, 0.55) }) +
    lettering('27', { x: 64, y: 83, size: 44, colour: darker(colour, 0.68) }) +
    fill(dab(40, 62, 26, -1, 0.2), '#fffbe6', 0.55)
  );
}

/**
 * The tubing comes first, so the flaring brass and the bell hide the ends that run into them. The
 * bell is an upright oval turned by -42 degrees about a point near its middle; its dark mouth sits
 * in the same group and turns with it.
 */
export const frenchHorn = () =>
  pipe('M26 18L40 34', 4) +
  pipe('M58 24A36 36 0 1 1 40 34C60 22 92 34 90 62A28 28 0 1 1 46 40', 6.5) +
  pipe('M48 48H76M46 58H78M48 68H74', 4.5) +
  shaded('M70 80C84 84 86 74 92 62L122 96C116 112 100 122 80 118C84 106 80 98 70 94Z', palette.gold, 0.35) +
  `<g transform="rotate(-42 102 104)">${shaded(oval(102, 106, 54, 25), darker(palette.gold, 0.1), 0.35)}${fill(oval(102, 107, 40, 16), darker(palette.goldDark, 0.5))}</g>` +
  shaded('M19 12L25 9L32 20L26 24Z', palette.stone) +
  fill(oval(56, 46, 9) + oval(66, 46, 9) + oval(76, 47, 9), palette.cream);

/**
 * The dark oval inside the rim makes the bell look hollow and has to follow the brass one. The
 * three valves are 8 high and 12 apart, which leaves gaps of 4, and each button sits at half the
 * height of its valve.
 */
export const tuba = () =>
  pipe('M92 40V96C92 122 40 124 38 98V60C38 42 62 42 62 60V92C62 104 78 104 78 92V46', 11) +
  shaded('M36 66C28 48 32 40 14 16H82C62 38 64 48 58 64Z', palette.gold, 0.4) +
  shaded(oval(48, 15, 74, 20), palette.gold, 0.4) +
  fill(oval(48, 15, 58, 13), darker(palette.goldDark, 0.5)) +
  pipe('M92 42C92 30 108 32 116 28', 5) +
  shaded('M112 22L122 20V34L112 33Z', palette.stone) +
  [72, 84, 96].map((y) => shaded(pen`M66 ${y}h26v8h-26Z`, palette.goldLight, 0.4) + fill(oval(98, y + 4, 8, 9), palette.cream)).join('');

/**
 * Drawn upright with the neck rising to about -38, well above the box. Only the shift and the lean
 * given at the end bring it into place, so change those together with the length of the neck.
 */
export const mandolin = (colour = '#c4743a') =>
  placed(
    shaded('M58 -6H70L71 -38Q64 -46 57 -38Z', '#4a2c38') +
      line('M52 -36H76M52 -28H76', palette.cream, 3) +
      shaded('M59 -8H69V52H59Z', '#5e3640') +
      shaded('M64 34C88 36 104 62 102 84C100 110 84 120 64 120C44 120 28 110 26 84C24 62 40 36 64 34Z', colour) +
      line('M64 38C86 40 99 64 97 84C95 106 82 115 64 115C46 115 33 106 31 84C29 64 42 40 64 38Z', palette.cream, 2, 0.8) +
      fill(oval(64, 68, 27), darker(colour, 0.7)) +
      line(oval(64, 68, 31), palette.goldLight, 2.6) +
      shaded('M59 34H69V58H59Z', '#5e3640') +
      fill('M46 98H82V103H46Z', '#4a2c38') +
      line('M61 -34V100M64 -34V100M67 -34V100', '#fff2d0', 1, 0.9),
    22,
    10,
    26,
  );

export function bagpipes(): string {
  const bag = 'M22 74C18 50 50 48 74 56C100 64 116 80 108 98C98 118 40 116 28 98C22 90 24 82 22 74Z';
  // Upright bands start at -4 and step by 17, level ones start at 44 and step by 12. They run past
  // the bag on purpose of being cut: the same outline that fills the bag also clips them.
  const tartan = times(8, (index) => `M${index * 17 - 4} 40V124M10 ${44 + index * 12}H120`);
  // A pipe grows upward from (0, 0), so it leans about its foot. The feet stand at height 64,
  // below the upper edge of the bag, and stay hidden because the bag is painted afterwards.
  const drone = (x: number, lean: number, tall: number) =>
    placed(
      shaded(pen`M-4 0V${-tall}H4V0Z`, '#4a2c38') + fill(pen`M-6.500 ${-tall}h13v7h-13ZM-6 ${-tall * 0.5}h12v5h-12Z`, palette.cream),
      x,
      64,
      lean,
    );
  // The pipe with the finger holes comes after the bag and hangs in front of it. Its four holes
  // lie from 7 to 25 along a length of 34.
  return (
    drone(44, -16, 56) +
    drone(58, -2, 62) +
    drone(72, 12, 50) +
    shaded(bag, palette.ruby) +
    clipped(bag, line(tartan, '#2c5a4c', 6, 0.6) + line(tartan, palette.gold, 1.5, 0.9)) +
    line(bag, darker(palette.ruby, 0.5), 1.6) +
    placed(
      shaded('M-4 0H4L6 34H-6Z', '#4a2c38') +
        fill(
          times(4, (hole) => oval(0, 7 + hole * 6, 2.6)),
          palette.cream,
        ),
      34,
      98,
      14,
    ) +
    line('M106 84C118 78 116 60 108 54', '#4a2c38', 6) +
    line('M24 72q-8 4 -12 14M26 68q-10 0 -16 8', palette.gold, 3)
  );
}

export function cymbals(): string {
  // The grooves use 0.86 of their width as height, close to the 72 by 84 of the rim, so they keep
  // an even distance from it all round.
  const disc = (x: number, y: number, turn: number) =>
    placed(
      shaded(oval(0, 0, 84, 72), palette.gold, 0.42) +
        line([70, 58, 46, 34].map((size) => oval(0, 0, size, size * 0.86)).join(''), darker(palette.gold, 0.3), 1.2, 0.7) +
        fill(dab(-16, -14, 44, -0.9, 0.16) + dab(18, 16, 40, -0.9, 0.12), '#fffbe0', 0.7) +
        shaded(oval(0, 0, 24, 20), palette.goldLight, 0.4) +
        line('M-3 0C-12 -16 12 -18 4 0', palette.rubyDark, 5),
      x,
      y,
      turn,
    );
  // The second disc overlaps the first and must stay last to lie in front.
  return disc(46, 50, -16) + disc(82, 80, 12);
}

/**
 * Both shells share one outline drawn round (0, 0), with the holes for the cord near its upper
 * edge; a row gives the middle and the lean. The cords are painted first, so the shells lie over
 * them.
 */
export const castanets = (colour = '#7a3b2c') =>
  line('M40 40C52 14 76 12 88 34', palette.ruby, 5) +
  line('M64 20L52 4M64 20L78 6', palette.ruby, 4) +
  [
    [40, 76, -14],
    [90, 80, 18],
  ]
    .map(([x, y, turn]) =>
      placed(
        shaded('M-9 -40H9Q12 -30 22 -22C34 -4 26 34 0 36C-26 34 -34 -4 -22 -22Q-12 -30 -9 -40Z', colour, 0.4) +
          line('M-14 -8C-16 8 -10 20 0 24', lighter(colour, 0.5), 3, 0.6) +
          fill(oval(-4, -32, 4) + oval(5, -32, 4), palette.goldLight),
        x!,
        y!,
        turn,
      ),
    )
    .join('');

export const panpipes = (colour = '#d9ac62') =>
  times(8, (index) => {
    // Pipes are 12 wide and 14 apart, so a gap of 2 shows between neighbours. They start at 10 and
    // 108 long and end at 108 and 45 long, which puts the last right edge at 120.
    const [x, tall] = [10 + index * 14, 108 - index * 9];
    return (
      shaded(pen`M${x} 16h12v${tall}q-6 5 -12 0Z`, colour, 0.36) +
      fill(oval(x + 6, 16, 12, 5), darker(colour, 0.65)) +
      line(pen`M${x} ${20 + tall * 0.72}h12`, darker(colour, 0.35), 1.4, 0.7)
    );
  }) +
  shaded('M6 36L124 32V44L6 50Z', palette.rubyDark) +
  line('M8 40L122 36M8 46L122 41', palette.gold, 1.8);

/**
 * From -18 to 134 the upright drawing is 152 long, more than the side of the box. It fits only
 * along the diagonal, which is why it is turned by 42 and shifted at the end.
 */
export const clarinet = () =>
  placed(
    shaded('M60 -18H68L69 -4H59Z', '#2b2033', 0.5) +
      shaded('M57 -4H71V114L80 134H48L57 114Z', '#3a2c46', 0.5) +
      line('M57 2H71M57 40H71M57 74H71M57 112H71M49 132H79', palette.stone, 3.4) +
      fill([14, 24, 50, 60, 84, 96].map((y) => oval(64, y, 7.4)).join(''), '#f2ece4') +
      line('M72 12V34M72 48V66M56 52V70M72 80V104M56 84V100', '#e6ded4', 2.6) +
      line('M60 -2V110', '#ffffff', 1.6, 0.4),
    60,
    -22,
    42,
  );

/**
 * The upper holes alternate between heights 64 and 69. The angles in the last fill are fifths of a
 * full turn, so five petals stand 5 away from the middle of each flower; a different number of
 * petals needs a new list of angles.
 */
export const ocarina = (colour = '#3f7fa6') =>
  shaded('M4 70C8 44 44 34 78 42L86 22L102 28L98 50C118 58 126 72 120 84C104 108 10 104 4 70Z', colour, 0.36) +
  fill(
    [30, 48, 66, 84].map((x, index) => oval(x, 64 + (index % 2) * 5, 9)).join('') + oval(40, 84, 7) + oval(76, 86, 7),
    darker(colour, 0.7),
  ) +
  line('M14 60Q40 44 74 50', lighter(colour, 0.6), 3, 0.7) +
  fill(
    [18, 104, 58]
      .map((x) =>
        [0, 1.26, 2.51, 3.77, 5.03].map((angle) => dab(x + Math.cos(angle) * 5, 78 + Math.sin(angle) * 5, 7, angle, 0.5)).join(''),
      )
      .join(''),
    palette.cream,
  );

/** A conductor's stick with its handle of cork. */
export const baton = () =>
  shaded('M26 96L124 4L126 7L32 103Z', '#fffaf0', 0.2) +
  shaded('M4 118C0 104 18 88 28 92C40 98 30 122 18 126C10 128 6 126 4 118Z', '#c98f52') +
  fill(oval(14, 108, 3) + oval(22, 100, 3) + oval(20, 114, 2.6), '#8a5a34');

/**
 * The dark crescent starts from the same curve that closes the body below, so the two edges must
 * be changed together. The clapper is painted last and hangs out of that opening.
 */
export const cowbell = () =>
  shaded('M20 4H108V24H20Z', palette.ruby) +
  line('M24 9H104M24 19H104', palette.cream, 2) +
  fill(
    times(6, (index) => dab(32 + index * 13, 14, 9, 0.8, 0.5) + dab(32 + index * 13, 14, 9, -0.8, 0.5)),
    palette.goldLight,
  ) +
  shaded('M38 26H90L112 104Q64 118 16 104Z', '#b98a4c', 0.4) +
  fill('M16 104Q64 118 112 104Q110 112 64 116Q18 112 16 104Z', darker('#b98a4c', 0.55)) +
  line('M46 34L32 100', '#fff0c8', 4, 0.6) +
  shaded(oval(64, 116, 20, 17), palette.goldDark);

export const sleighBells = () =>
  shaded('M58 60H70L72 126H56Z', palette.wood) +
  line('M64 66C20 66 12 10 64 10C116 10 108 66 64 66', palette.rubyDark, 10) +
  times(9, (index) => {
    // The bells leave a gap of one radian round the bottom, where the handle leaves the loop; y
    // grows downward, so half a turn over pi is the lowest point. Dividing by 8 for nine bells
    // puts the first and last at equal distances from the gap.
    const angle = Math.PI / 2 + 0.5 + (index / 8) * (Math.PI * 2 - 1);
    // The first bell lands at about (44, 64) and the last at about (84, 64), on either side of the
    // handle at 64.
    const [x, y] = [64 + Math.cos(angle) * 42, 38 + Math.sin(angle) * 30];
    return (
      shaded(oval(x, y, 21), palette.goldLight, 0.42) +
      line(pen`M${x - 6} ${y + 3}h12`, darker(palette.goldDark, 0.5), 2.4) +
      fill(oval(x - 4, y - 4, 4.5), '#fffdf0', 0.8)
    );
  });

/** A wooden rattle that is swung round its cogwheel. */
export const ratchet = (colour = '#c98a4a') =>
  shaded('M14 12H104V34H14Z', colour) +
  shaded('M14 44H104V62H14Z', darker(colour, 0.08)) +
  shaded('M92 10H118V64H92Z', lighter(colour, 0.1)) +
  shaded('M20 4H34V72H20Z', darker(colour, 0.3)) +
  shaded('M22 70H32L34 126H20Z', palette.teal) +
  line('M22 84H32M21 96H33', palette.cream, 3) +
  fill(
    times(8, (index) => dab(27, 38, 26, (index / 8) * 6.28, 0.16)),
    palette.woodDark,
  );

/**
 * A row holds the place of one candle, and cup, candle and flame are measured from it. For a
 * height of 46 the cup runs from 42 to 50 and so covers the end of the arm at 46. The middle row
 * is 6 higher.
 */
export const candelabra = (colour = '#d8d0c8') =>
  pipe('M64 110V44M24 46C24 78 64 66 64 84C64 66 104 78 104 46', 6, colour) +
  shaded('M40 118Q64 104 88 118L92 126H36Z', colour, 0.4) +
  [
    [24, 46],
    [64, 40],
    [104, 46],
  ]
    .map(
      ([x, y]) =>
        shaded(pen`M${x! - 12} ${y! - 4}h24l-5 8h-14Z`, colour, 0.4) +
        shaded(pen`M${x! - 5} ${y! - 30}h10v28h-10Z`, palette.cream, 0.16) +
        fill(pen`M${x} ${y! - 30}c-8 -8 -2 -14 0 -20c2 6 8 12 0 20Z`, '#ffb53c') +
        fill(pen`M${x} ${y! - 31}c-3.500 -4 -1 -7 0 -10c1 3 3.500 6 0 10Z`, '#fff4c0'),
    )
    .join('');

/**
 * Both sticks turn about a point on their shaft placed at (64, 66), so they cross there and the
 * second lies on top. The casts are needed because a row mixes a number with a colour, and
 * TypeScript infers an array of either.
 */
export const drumsticks = () =>
  [
    [-42, '#c9854a'],
    [42, '#d99a5c'],
  ]
    .map(([turn, colour]) =>
      placed(
        shaded('M-3.500 -50H3.500L4.500 58H-4.500Z', colour as string) +
          shaded(oval(0, -54, 24, 22), '#f6ead4', 0.24) +
          line('M-8 -50q8 6 16 0', '#c9ae8c', 1.6),
        64,
        66,
        turn as number,
      ),
    )
    .join('');

/** A conductor's tailcoat on its hanger. */
export function tailcoat(colour = '#2f2840'): string {
  // Sleeves, body and tails are one closed outline, mirrored about x = 64. The tails part at (64,
  // 80), where the middle seam drawn below also ends, so moving the notch means moving the seam.
  const body = 'M44 22Q64 34 84 22L104 34L112 96L100 98L94 62L92 74L88 126L70 122L64 80L58 122L40 126L36 74L34 62L28 98L16 96L24 34Z';
  return (
    line('M64 24V12C64 4 76 6 74 0', palette.goldDark, 4) +
    blend(body, lighter(colour, 0.26), colour, 'right') +
    fill('M50 25L64 66L78 25Q64 36 50 25Z', '#fffaf0') +
    fill('M50 25L64 66L48 50L40 30ZM78 25L64 66L80 50L88 30Z', lighter(colour, 0.16)) +
    fill('M56 34L64 38L72 34V43L64 40L56 43Z', '#fffdf6') +
    fill(oval(64, 48, 3) + oval(64, 56, 3), palette.goldLight) +
    line('M36 74L40 120M92 74L88 120M64 68V80', darker(colour, 0.5), 1.6, 0.8) +
    line('M26 40L20 92', lighter(colour, 0.5), 1.6, 0.5)
  );
}

/** Six sides of red leather with a bellows between: the accordion's little brother. */
export const concertina = () =>
  times(7, (index) =>
    shaded(
      pen`M${34 + index * 8.5} ${24 + (index % 2) * 5}h8.500V${104 - (index % 2) * 5}h-8.500Z`,
      index % 2 ? palette.cream : palette.ruby,
      0.24,
    ),
  ) +
  [10, 94]
    .map(
      (x, index) =>
        shaded(pen`M${x} 34L${x + 12} 14H${x + 24}V114H${x + 12}L${x} 94Z`.replace(/^/, ''), mix(palette.wood, palette.rubyDark, 0.4)) +
        fill(
          times(8, (at) => oval(x + 9 + (at % 2) * 8, 40 + Math.floor(at / 2) * 14 + index, 5.5)),
          palette.goldLight,
        ),
    )
    .join('');
