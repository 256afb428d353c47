/*
 * Draws the clues of the story as SVG markup around fixed points, so whoever shows them does the
 * placing and scaling. Most pictures are built from a few outlines shaded from one side, with
 * details painted over them in order; torn or hand-cut shapes also serve as clips that hold
 * patterns and stains inside their edge. Uneven details come from generators with fixed seeds. The
 * dog and the photograph reuse the puppet drawings and put the shared filters in front of them.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { patricia } from '../../people/cast/town';
import { dogSize, drawDog } from '../../people/dog';
import { filters } from '../../people/paint';
import { drawPerson } from '../../people/puppet';
import { dab, fill, line, oval, pen, placed, short, times, wobbly } from './brush';
import { darker, lighter } from './colour';
import { tinted } from './objects';
import { blend } from './shading';

/**
 * The things that tell the story, each in a box of 128 by 128.
 * They are seen twice: small in their scene and large when they are found, so their details hold at three times the size.
 */

const shaded = (path: string, colour: string, depth = 0.26) => blend(path, lighter(colour, depth), darker(colour, depth), 'right');

/** Reraza herself, as she is drawn in conversations. */
export const reraza = () => `${filters}<g transform="scale(${128 / dogSize.height})">${drawDog(0)}</g>`;

/** A scrap of a fine coat: gabardine with a button, its checked lining turned out, and the marks of small teeth. */
export function coatScrap(colour = mix(palette.paperEdge, palette.wood, 0.3), lining = '#3d5a94'): string {
  // The torn edge takes its values first and the frays after it, so another point in the edge can
  // also change the threads.
  const chance = random(5);
  const torn = wobbly(
    [
      [14, 20],
      [40, 8],
      [70, 17],
      [108, 8],
      [118, 34],
      [104, 52],
      [114, 72],
      [94, 86],
      [98, 108],
      [74, 98],
      [56, 120],
      [44, 94],
      [20, 100],
      [28, 70],
      [8, 54],
      [24, 40],
    ],
    chance,
    3,
  );
  const frays = times(26, (index) => {
    // 26 steps of 0.2416 make 6.28, one full turn, so the threads go round once without a gap or a
    // double.
    const angle = index * 0.2416;
    const [x, y] = [64 + Math.cos(angle) * 46, 60 + Math.sin(angle) * 44];
    // Each thread ends 12 further out than it starts, with a random bend between. They are painted
    // before the cloth, so just the parts beyond its edge are seen.
    return pen`M${x} ${y}q${chance.between(-4, 4)} ${chance.between(-4, 4)} ${Math.cos(angle) * 12} ${Math.sin(angle) * 12}`;
  });
  // Follows the right-hand points of the torn edge and returns along the fold. The points here are
  // not wobbled; the clip to the torn shape cuts off what would stick out. The shadow of the fold
  // repeats the inner points, so they have to change together.
  const turned = 'M118 34L104 52L114 72L94 86L98 108L74 98L68 76L84 60L92 40Z';
  const bars = (shift: number) => times(6, (index) => `M${index * 20 + shift} 0V128M0 ${index * 20 + shift}H128`);
  const teeth = [
    [34, 88],
    [42, 82],
    [51, 80],
    [60, 83],
    [67, 90],
  ]
    .map(([x, y]) => oval(x!, y!, 5, 6.5))
    .join('');
  // The button stays outside the clip and is painted over the cloth; the checks are clipped twice,
  // to the lining and with it to the scrap.
  return (
    line(frays, lighter(colour, 0.2), 1.3) +
    clipped(
      torn,
      fill('M0 0H128V128H0Z', colour) +
        line(
          times(30, (index) => `M${index * 8 - 110} 128L${index * 8} 0`),
          darker(colour, 0.35),
          0.8,
          0.16,
        ) +
        line(
          times(13, (index) => `M${36 + index * 0.7} ${index * 10}l0.4 5`),
          darker(colour, 0.45),
          2.2,
        ) +
        fill(dab(66, 50, 100, 1.2, 0.1) + dab(20, 60, 70, 1.7, 0.1), darker(colour, 0.5), 0.25) +
        fill(turned, lining) +
        clipped(turned, line(bars(4), darker(lining, 0.4), 7, 0.55) + line(bars(14), palette.gold, 2.2, 0.9)) +
        line('M118 34L92 40L84 60L68 76L74 98', darker(colour, 0.6), 3, 0.4) +
        fill(teeth, darker(colour, 0.75)),
    ) +
    shaded(oval(64, 38, 19), palette.woodDark, 0.35) +
    fill(oval(60, 35, 3.4) + oval(68, 35, 3.4) + oval(60, 42, 3.4) + oval(68, 42, 3.4), darker(palette.woodDark, 0.6))
  );
}

/** Patricia in a gilded frame, faded to the browns of an old photograph. */
export function patriciasPhoto(frame: string = palette.goldDark): string {
  // The opening reaches from 29 to 99 across and from 23 to 105 down, inside the pale mount of 26
  // to 102 and 16 to 112.
  const cut = oval(64, 64, 70, 82);
  // The sitter is scaled first and moved afterwards: a point at x 200 lands at 200 * 0.36 - 9 =
  // 63, near the middle of the opening. Breath and eyes are fixed because a photograph does not
  // move.
  const sitter = `<g transform="translate(-9 4) scale(0.36)">${drawPerson(patricia.person, patricia.poses[0]!, { breath: 0, eyes: 1 })}</g>`;
  return (
    filters +
    shaded(
      wobbly(
        [
          [16, 6],
          [112, 6],
          [112, 122],
          [16, 122],
        ],
        random(2),
        1,
      ),
      frame,
      0.35,
    ) +
    line('M23 13H105V115H23Z', lighter(frame, 0.55), 2.5, 0.8) +
    fill('M26 16H102V112H26Z', '#efdcb8') +
    clipped(cut, blend(cut, '#dcbb88', '#a9794e') + tinted(sitter, '#a06c40', 0.5)) +
    line(cut, '#7a5236', 2)
  );
}

/** A metronome with its pendulum swung to one side. */
export function metronome(colour = mix(palette.wood, palette.ruby, 0.18)): string {
  const front = 'M46 14H82L104 112H24Z';
  const field = 'M52 26H76L90 92H38Z';
  // Each mark starts 1 further left and is 2 longer than the one above, so they stay centred on
  // 64. The last reaches from 53 to 75, just inside the paper strip that widens with them.
  const scale = times(8, (index) => pen`M${60 - index} ${34 + index * 6.5}h${8 + index * 2}`);
  // The rod leans about 20 degrees from (64, 98) to (93, 20), and the weight at (83, 46) sits on
  // that line with the same tilt; to swing the pendulum, move rod, gleam and weight together. The
  // front board comes later and hides the foot of the rod.
  return (
    shaded('M18 110H110L114 122H14Z', darker(colour, 0.15)) +
    shaded(front, colour) +
    fill(field, darker(colour, 0.5)) +
    fill('M58 30H70L76 88H52Z', palette.paper) +
    line(scale, palette.ink, 1.6, 0.8) +
    line(field, darker(colour, 0.7), 2) +
    line('M64 98L93 20', palette.stoneDark, 4.5) +
    line('M63.500 97L92.500 20', '#fff6e0', 1.5, 0.8) +
    placed(shaded('M-9 -7H9L6 7H-6Z', palette.gold, 0.35), 83, 46, 20) +
    shaded('M30 92H98L102 108H26Z', lighter(colour, 0.1)) +
    fill(oval(64, 100, 9), palette.gold) +
    shaded('M52 8Q64 2 76 8L80 16H48Z', lighter(colour, 0.12)) +
    line('M46 16L26 106', lighter(colour, 0.45), 2, 0.6)
  );
}

/** A brass key whose bow is a butterfly. */
export function butterflyKey(colour: string = palette.gold): string {
  const wing = 'M64 36C70 8 104 2 108 22C110 38 92 42 84 42C100 44 98 64 84 62C74 60 66 50 64 44Z';
  // One wing with its two openings, drawn on the right. The mirrored copy sends x to 128 - x, so
  // the tip at 108 also appears at 20 and both wings meet round the middle at 64.
  const half =
    shaded(wing, colour, 0.3) +
    fill('M76 30C82 20 96 16 98 26C98 34 86 34 76 30Z', darker(colour, 0.62)) +
    fill('M74 46C82 46 88 50 86 55C80 56 76 52 74 46Z', darker(colour, 0.62));
  // The wings go over the shaft, and the body and collars over the wings, which covers the places
  // where they join.
  return (
    shaded('M60 50H68V120H60Z', colour, 0.35) +
    shaded('M68 90H88V98H80V104H88V114H68Z', colour, 0.3) +
    `<g transform="translate(128 0) scale(-1 1)">${half}</g>${half}` +
    shaded('M58 28Q64 18 70 28V58H58Z', lighter(colour, 0.15), 0.3) +
    shaded('M54 60H74V67H54ZM56 76H72V81H56Z', lighter(colour, 0.1), 0.3) +
    line('M62 68V118', lighter(colour, 0.7), 1.6, 0.8)
  );
}

/** Twelve names with sums of money, and a tiny pyramid beside each. */
export function politicianList(): string {
  const chance = random(12);
  // The paper has a generator of its own, so its outline can change without giving the rows other
  // names and sums.
  const paper = wobbly(
    [
      [20, 6],
      [108, 4],
      [112, 118],
      [92, 124],
      [18, 122],
    ],
    random(3),
    1.2,
  );
  const rows = times(12, (index) => {
    const y = 27 + index * 7.4;
    // Both curves of a letter end at the height where they began, so the scribble keeps to its
    // line. Six letters take 23 to 30 units and end between x 62 and 69, which leaves room for the
    // sum set against 103.
    const name = times(
      6,
      (letter) => pen`q1.500 ${chance.between(-4, -1.5)} ${2.4 + letter * 0.1} 0q1 ${chance.between(0.5, 2)} ${chance.between(1.2, 2.4)} 0`,
    );
    return (
      fill(pen`M28 ${y}l3.500 -5.500l3.500 5.500Z`, palette.rubyDark) +
      line(`M${39} ${y}${name}`, palette.ink, 1.25, 0.85) +
      lettering(`${chance.pick([20, 25, 30, 45, 60])} 000`, { x: 103, y: y - 2, size: 6.4, colour: '#3d5a94', anchor: 'end' })
    );
  });
  // The two very flat dabs cross in the middle as creases of a folded sheet. The flap of the
  // turned corner follows after the rows, so it lies on top of them.
  return (
    fill(paper, '#f8ecd0') +
    clipped(
      paper,
      fill('M92 128L92 106L116 102V128Z', darker('#f8ecd0', 0.1)) +
        fill(dab(64, 64, 130, 0, 0.02) + dab(64, 64, 130, 1.57, 0.02), darker('#f8ecd0', 0.3), 0.5),
    ) +
    lettering('Politicians', { x: 62, y: 15, size: 11, font: 'hand', colour: palette.rubyDark }) +
    rows +
    fill('M92 124L94 106L112 104Z', darker('#f8ecd0', 0.22)) +
    line(paper, darker('#f8ecd0', 0.4), 1.4, 0.7)
  );
}

/** Heavy leather gloves of somebody who works with horses, one lying over the other. */
export function workGloves(colour = '#d9994a'): string {
  const fingers = ['M18 62L10 26', 'M31 58L28 12', 'M44 58L46 13', 'M56 64L63 30', 'M56 92Q76 86 82 66'];
  // The fingers are stroked twice, 16 wide in a dark tone and 12 wide in the glove's own, which
  // leaves an edge of 2 on each side. The palm then covers their roots, and the cuff covers the
  // end of the palm.
  const glove = (tone: string) =>
    line(fingers.join(''), darker(tone, 0.55), 16) +
    line(fingers.join(''), tone, 12) +
    line('M17 58L11 28M30 56L27 14M43 56L45 15', lighter(tone, 0.45), 3, 0.7) +
    shaded('M10 60Q36 48 64 62L62 100H14Z', tone, 0.2) +
    line('M22 72Q36 64 54 74M26 84H46', darker(tone, 0.4), 2, 0.7) +
    shaded('M10 96H66L70 126H6Z', palette.rubyDark, 0.2) +
    line('M10 104H67M8 118H69', palette.cream, 2.4, 0.9);
  // The darker glove is turned over by its negative scale and painted first, so the lighter one
  // lies on top.
  return (
    `<g transform="translate(130 6) rotate(14) scale(-0.86 0.86)">${glove(darker(colour, 0.14))}</g>` +
    `<g transform="translate(-8 14) rotate(-10) scale(0.86)">${glove(colour)}</g>`
  );
}

/** A surveyor's drawing of the ranch: house, stable, paddocks and the lake, with curled edges. */
export function ranchPlan(): string {
  const blue = '#3f6fa8';
  const paper = wobbly(
    [
      [10, 20],
      [118, 14],
      [120, 106],
      [12, 112],
    ],
    random(4),
    1,
  );
  // Short ticks from x 22 to 70 that cross the upper line at 53 and the lower one at 91, like the
  // posts of a fence.
  const posts = times(9, (index) => pen`M${22 + index * 6} 56v-5M${22 + index * 6} 94v-5`);
  // The grid is clipped to the uneven sheet, while the curled edges are painted last and hide its
  // left and right sides. The dedication is held to a width of 84, within the 92 left between the
  // curls.
  return (
    fill(paper, '#d8e6ee') +
    clipped(
      paper,
      line(
        times(9, (index) => `M${index * 14 + 8} 0V128M0 ${index * 14 + 8}H128`),
        '#ffffff',
        1,
        0.8,
      ),
    ) +
    line(`M22 53H74V91H22Z${posts}`, blue, 2) +
    line('M48 53V91', blue, 1.4) +
    lettering('Stable', { x: 35, y: 72, size: 8, font: 'hand', colour: blue }) +
    lettering('Horses', { x: 61, y: 72, size: 8, font: 'hand', colour: blue }) +
    fill('M82 44L94 32L106 44V58H82Z', '#c8605a') +
    fill('M82 44L94 32L106 44Z', '#94404a') +
    fill('M91 58V49H97V58Z', '#f8ecd0') +
    fill('M82 84C84 70 106 70 110 82C112 96 84 100 82 84Z', palette.water) +
    line('M24 36Q46 24 66 38T82 56', '#c79a5a', 4, 0.8) +
    fill('M22 34C14 24 26 18 30 26C38 20 42 34 32 35Z', palette.leaf) +
    lettering('A keepsake for my butterfly', { x: 65, y: 103, size: 8.4, font: 'hand', colour: palette.rubyDark, maxWidth: 84 }) +
    blend('M6 16Q12 10 18 18L20 112Q14 118 8 112Z', '#f5fbff', '#a5bccb', 'right') +
    blend('M112 12Q118 6 124 13L126 106Q120 114 114 107Z', '#f5fbff', '#94abbc', 'right')
  );
}

/** A small pyramid of pale stone, with its courses and a chipped corner. */
export function stonePyramid(colour = '#dccfae'): string {
  // The edge is the corner nearest the viewer and belongs to both faces. The filled faces and the
  // clip below write out the same four points, so they must be changed along with these.
  const [tip, left, edge, right] = [
    [64, 12],
    [6, 104],
    [80, 116],
    [122, 98],
  ] as const;
  // A point is found along the base first and then drawn towards the tip: halfway along the left
  // base is (43, 110), and halfway down to it from the tip is (53.5, 61).
  const rows = 7;
  /** A point of one face: so far from the tip, so far from its first edge. */
  const at = (from: readonly number[], to: readonly number[], down: number, across: number) =>
    [0, 1].map((axis) => short(tip[axis]! + (from[axis]! + (to[axis]! - from[axis]!) * across - tip[axis]!) * down)).join(' ');
  // Seven rows need six lines between them. The first runs through about (55.7, 25.1), (66.3,
  // 26.9) and (72.3, 24.3), where the golden tip ends; with another number of rows its path no
  // longer fits.
  const courses = times(
    rows - 1,
    (row) => `M${at(left, edge, (row + 1) / rows, 0)}L${at(left, edge, (row + 1) / rows, 1)}L${at(edge, right, (row + 1) / rows, 1)}`,
  );
  // The number of joints equals the row's index, so the tip has none and the rows gain stones on
  // the way down.
  const joints = times(rows, (row) =>
    times(row, (stone) => {
      // The different starts of odd and even rows keep the joints from lining up: row 2 has them
      // at 0.16 and 0.61, row 3 at 0.22, 0.53 and 0.84.
      const across = (stone + (row % 2 ? 0.7 : 0.35)) / (row + 0.2);
      // Both ends keep the same share across, so each joint points to the tip.
      const joint = (from: readonly number[], to: readonly number[], share: number) =>
        `M${at(from, to, row / rows, share)}L${at(from, to, (row + 1) / rows, share)}`;
      // The right face is narrower, 42 against 74 units along its base, and takes just every
      // second joint.
      return across < 0.97 ? joint(left, edge, across) + (stone % 2 ? joint(edge, right, across) : '') : '';
    }),
  );
  const whole = 'M64 12L6 104L80 116L122 98Z';
  return (
    fill('M64 12L6 104L80 116Z', lighter(colour, 0.35)) +
    fill('M64 12L80 116L122 98Z', darker(colour, 0.34)) +
    clipped(whole, line(courses, darker(colour, 0.45), 1.5, 0.7) + line(joints, darker(colour, 0.45), 1.1, 0.5)) +
    line('M64 12L80 116', lighter(colour, 0.7), 1.6, 0.8) +
    fill('M6 104L16 98L22 106.500Z', darker(colour, 0.3)) +
    fill('M64 12L55.700 25.200L66.300 26.800L72.300 24.300Z', '#f3d98a')
  );
}

/** A sack of dog food with a bone on its label and some of it spilled before it. */
export function dogFood(colour: string = palette.ruby): string {
  const chance = random(6);
  const sack = 'M26 22C38 26 90 26 102 22C106 50 108 90 104 112Q64 120 24 112C20 90 22 50 26 22Z';
  // The relative moves add up to zero, so the bone closes on its start and is centred on 64. The
  // ends of each knob lie 10.6 apart, less than the arc's width of 13, so the large arc bulges
  // outwards.
  const bone = 'M48 56a6.500 6.500 0 1 1 7 -8h18a6.500 6.500 0 1 1 7 8a6.500 6.500 0 1 1 -7 8h-18a6.500 6.500 0 1 1 -7 -8Z';
  // The crumbs are set 9.5 apart from x 20 to 96 and shifted by up to 3 each way, so they lie
  // unevenly but do not leave bare stretches. They are joined last and lie in front of the sack.
  const crumbs = times(9, (index) =>
    fill(
      oval(20 + index * 9.5 + chance.between(-3, 3), 118 + chance.between(-3, 3), 10, 7),
      chance.pick(['#a8683a', '#8a5230', '#c07c48']),
    ),
  );
  return (
    shaded(sack, colour, 0.22) +
    shaded('M24 10H104L102 26Q64 31 26 26Z', lighter(colour, 0.2), 0.2) +
    line('M30 17H98', darker(colour, 0.4), 2) +
    fill(oval(64, 62, 64, 50), palette.cream) +
    line(oval(64, 62, 58, 44), palette.gold, 2.4) +
    fill(bone, '#e0a860') +
    line(bone, darker('#e0a860', 0.4), 1.4) +
    fill(oval(64, 99, 7, 6) + oval(55, 92, 5) + oval(64, 89, 5) + oval(73, 92, 5), palette.cream, 0.9) +
    line('M34 36Q30 70 34 104M94 36Q98 70 94 104', darker(colour, 0.4), 2, 0.5) +
    lettering('Wag', { x: 64, y: 76, size: 12, colour: palette.rubyDark }) +
    crumbs
  );
}

/** An old camera with bellows' brown leather, a big lens and its strap. */
export function photoCamera(colour = '#7a4a32'): string {
  // Called from the largest size to the smallest, so each disc leaves a rim of the one below: 48
  // on 54 shows 3 all round.
  const ring = (size: number, tone: string) => fill(oval(64, 74, size), tone);
  // The strap comes first so that the body hides its ends. The grain of the leather is forty dots
  // in four rows of ten, from x 18 to 111.6 and y 61 to 92.5, inside the brown band; the lens then
  // covers those in the middle.
  return (
    line('M16 52C-6 20 40 -4 64 12S134 16 112 52', darker(colour, 0.2), 6) +
    line('M16 51C-5 21 40 -2 64 13S132 17 112 51', lighter(colour, 0.4), 1.5, 0.7) +
    shaded('M40 30H88L92 46H36Z', palette.stone, 0.3) +
    shaded('M12 44Q12 40 16 40H112Q116 40 116 44V104Q116 110 110 110H18Q12 110 12 104Z', palette.stone, 0.3) +
    shaded('M12 56H116V98H12Z', colour, 0.16) +
    fill(
      times(40, (index) => oval(18 + (index % 10) * 10.4, 61 + Math.floor(index / 10) * 10.5, 2)),
      darker(colour, 0.4),
      0.6,
    ) +
    fill('M20 44H34V52H20Z', '#fbe9b0') +
    fill('M54 33H74V42H54Z', '#3a4a62') +
    shaded('M92 33H106V40H92Z', palette.ruby) +
    ring(54, darker(palette.stone, 0.45)) +
    ring(48, lighter(palette.stone, 0.35)) +
    ring(40, '#38304a') +
    ring(30, '#4a5f8c') +
    ring(18, '#2a2340') +
    fill(dab(55, 64, 18, -0.8, 0.5), '#ffffff', 0.75) +
    fill(oval(73, 84, 5), '#c8a0e0', 0.7)
  );
}
