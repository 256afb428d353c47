/*
 * Costumes are built as strings of SVG markup, and since SVG paints in order, a piece added later
 * covers what came before it. That is why the hanger goes first and why clasps, collars and bows
 * come late in the sums. Sleeves and epaulettes are drawn by a small function that takes side as
 * -1 or 1 and multiplies x by it, which mirrors them about the hook. A path that also serves as a
 * clip is kept in a constant, so that the shape and its pattern share one outline.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { metal } from '../../lib/metal';
import { solid } from '../../lib/shading';
import { bow, cloth, falling, frill, hanger, lace } from './tailoring';

/** The costumes of a whole opera on their hangers. Each is drawn 100 wide and 200 high, its hook at (0, 0). */
export type Costume = (colour?: string) => string;

/** A countess: silk over hoops, lace, and more bows than she can count. */
export const ballGown: Costume = (colour = '#d982a0') => {
  const under = lighter(colour, 0.62);
  const skirt = 'M-13 70C-52 76 -62 120 -60 196Q0 212 60 196C62 120 52 76 13 70Z';
  // Only the centre of the frill is multiplied by side; the 9 on either hand is not, so its left
  // end stays left of its right end. Side -1 gives -43 to -25, side 1 gives 25 to 43.
  const sleeve = (side: number) =>
    cloth(pen`M${side * 18} 16C${side * 44} 14 ${side * 46} 44 ${side * 34} 52L${side * 20} 46Z`, colour) +
    frill(side * 34 - 9, side * 34 + 9, 52, 2, 5);
  // The gold lines run down both edges of the pale front panel and hide where it meets the skirt.
  // The bodice follows the sleeves so that it covers their inner ends. The three bows on it shrink
  // downwards: 7, 6 and 5.
  return (
    hanger +
    cloth(skirt, colour, falling(72, 200, 10, 54, 9)) +
    cloth('M-4 74Q-26 130 -26 203Q0 208 26 203Q26 130 4 74Z', under, falling(74, 205, 3, 24, 6)) +
    frill(-59, -24, 192, 6, 6) +
    frill(24, 59, 192, 6, 6) +
    line('M-5 74Q-26 130 -27 200M5 74Q26 130 27 200', palette.gold, 2.4) +
    sleeve(-1) +
    sleeve(1) +
    cloth('M-20 15Q0 28 20 15L15 52L0 78L-15 52Z', colour) +
    cloth('M-8 22H8L6 56L0 72L-6 56Z', under) +
    frill(-19, 19, 18, 7, 5) +
    [30, 42, 54].map((y, index) => bow(0, y, 7 - index, darker(colour, 0.2))).join('') +
    bow(-31, 128, 8, darker(colour, 0.2)) +
    bow(31, 128, 8, darker(colour, 0.2)) +
    bow(-20, 164, 7, palette.gold) +
    bow(20, 164, 7, palette.gold)
  );
};

/** A king's cloak with ermine and golden stars. */
export const royalCloak: Costume = (colour = '#5b3f96') => {
  // Stars and ermine tails draw from this one sequence, stars first. Another number of stars
  // therefore also moves every tail.
  const chance = random(4);
  // Four dabs crossed at eighth turns make a star. The remainder by 1.571 is 0 for the turns 0 and
  // 1.571, which get the long 8, and about 0.785 for the other two, which get 4. The divisor must
  // be the very literal in the list, or the second long ray would turn short.
  const stars = times(26, () => {
    const [x, y] = [chance.between(-50, 50), chance.between(58, 190)];
    return [0, 0.785, 1.571, 2.356].map((turn) => dab(x, y, turn % 1.571 ? 4 : 8, turn, 0.16)).join('');
  });
  // The cloak is far narrower at the shoulders than the 100 units over which stars are strewn, so
  // the same outline has to clip them.
  const body = 'M-24 18C-50 60 -56 140 -58 194Q0 210 58 194C56 140 50 60 24 18Z';
  const tails = times(16, () => dab(chance.between(-34, 34), chance.between(20, 52), 6, 1.57, 0.22));
  const collar = 'M-18 10C-42 18 -48 46 -40 56Q0 72 40 56C48 46 42 18 18 10Q0 24 -18 10Z';
  // The red front panel comes after the stars and keeps itself free of them. The pale hem is a
  // stroke 8 wide along the lower edge, and the collar and its clasp lie over everything.
  return (
    hanger +
    cloth(body, colour, falling(40, 200, 22, 54, 9)) +
    clipped(body, fill(stars, palette.goldLight, 0.95)) +
    cloth('M-7 50Q-16 130 -14 203Q0 206 14 203Q16 130 7 50Z', mix(palette.ruby, palette.rubyDark, 0.4), falling(56, 204, 5, 13, 4)) +
    line('M-8 54Q-17 130 -15 202M8 54Q17 130 15 202', palette.gold, 3.4) +
    line('M-58 193Q0 210 58 193', lace, 8) +
    solid(fill(collar, '#fffaf0')) +
    clipped(collar, fill(tails, '#3b2b40')) +
    solid(metal(oval(-12, 55, 11)) + metal(oval(12, 55, 11)) + line('M-12 56Q0 64 12 56', palette.gold, 2.6))
  );
};

/** An officer who sings tenor: epaulettes, braid and a sash. */
export const uniform: Costume = (colour = '#2f5a9a') => {
  // Each row begins 0.8 further in and is 1.6 shorter, so it stays centred while the chest
  // narrows: the first runs from -17 to 17 at y 36, the sixth from -13 to 13 at y 91. The buttons
  // below repeat these steps of 0.8 and 11, so the two must be changed together.
  const braid = times(6, (index) => pen`M${-17 + index * 0.8} ${36 + index * 11}q${17 - index * 0.8} 5 ${34 - index * 1.6} 0`);
  const sleeve = (side: number) =>
    cloth(pen`M${side * 20} 18Q${side * 38} 22 ${side * 40} 48L${side * 44} 108L${side * 27} 110L${side * 24} 52Z`, darker(colour, 0.08)) +
    solid(fill(pen`M${side * 43} 92L${side * 44.5} 108L${side * 27} 110L${side * 26.5} 94Z`, palette.ruby)) +
    line(pen`M${side * 43} 91L${side * 26} 93`, palette.gold, 2.4);
  // The fringe runs from left to right on both shoulders, so its start is 10 left of the centre
  // whatever the side. Seven threads 3.3 apart cover 19.8, just within the epaulette's width of
  // 24.
  const shoulder = (side: number) =>
    solid(metal(oval(side * 30, 21, 24, 10))) +
    line(
      times(7, (index) => pen`M${side * 30 - 10 + index * 3.3} 24v9`),
      palette.goldLight,
      2,
    );
  // The trousers start at y 104 and the coat is laid over their top. The braid is stroked twice on
  // one path, wide and then thin and lighter, which makes it look like a round cord. The sash
  // crosses after the buttons and hides those beneath it.
  return (
    hanger +
    cloth('M-19 104L-24 200H-3L0 118L3 200H24L19 104Z', lace, 'M-13 112L-14 198M13 112L14 198') +
    line('M-21 108L-25 199M21 108L25 199', palette.ruby, 3) +
    sleeve(-1) +
    sleeve(1) +
    cloth('M-22 15Q0 24 22 15L25 70L20 112L29 150L12 146L6 108H-6L-12 146L-29 150L-20 112L-25 70Z', colour) +
    line(braid, palette.gold, 2.6) +
    line(braid, palette.goldLight, 1) +
    fill(
      times(6, (index) => oval(-15 + index * 0.8, 37 + index * 11, 4) + oval(15 - index * 0.8, 37 + index * 11, 4)),
      palette.goldLight,
    ) +
    solid(fill('M-22 26L-16 20L22 96L20 106Z', palette.ruby)) +
    solid(fill('M-14 12Q0 20 14 12L13 24Q0 31 -13 24Z', palette.ruby)) +
    line('M-13 24Q0 31 13 24', palette.gold, 2) +
    shoulder(-1) +
    shoulder(1)
  );
};

/** The bride of the village, in everything that her grandmother embroidered. */
export const folkDress: Costume = (colour = '#c8384e') => {
  const skirt = 'M-15 76C-40 84 -50 130 -50 186Q0 200 50 186C50 130 40 84 15 76Z';
  const apron = 'M-13 80Q-27 130 -25 180Q0 187 25 180Q27 130 13 80Z';
  // Flowers keep a fixed spacing of 1.7 times their size, and the count is rounded to suit the
  // width. With wide 24 and size 8 that is 48 / 13.6, so 4 flowers, at -17.2, -3.6, 10 and 23.6.
  // The row is not stretched to fit, so on the apron a clip trims the last one.
  const garland = (y: number, wide: number, size: number) =>
    times(Math.round((wide * 2) / (size * 1.7)), (index) => {
      const x = -wide + (index + 0.5) * size * 1.7;
      const tone = [palette.ruby, palette.gold, '#4f86c0'][index % 3]!;
      // Leaves lie lowest, then five petals about a fifth of a turn apart, then the heart. For
      // size 8 the petals are 4 wide and sit 2.4 from the centre, so they overlap and leave no
      // hole.
      return (
        fill(dab(x - size * 0.7, y + size * 0.5, size, 0.6, 0.4) + dab(x + size * 0.7, y + size * 0.5, size, -0.6, 0.4), palette.leaf) +
        fill(
          [0, 1.26, 2.51, 3.77, 5.03]
            .map((turn) => oval(x + Math.cos(turn) * size * 0.3, y + Math.sin(turn) * size * 0.3, size * 0.5))
            .join(''),
          tone,
        ) +
        fill(oval(x, y, size * 0.34), palette.goldLight)
      );
    });
  const sleeve = (side: number) =>
    cloth(
      pen`M${side * 17} 15C${side * 52} 12 ${side * 52} 58 ${side * 32} 60L${side * 20} 46Z`,
      lace,
      pen`M${side * 24} 20Q${side * 40} 36 ${side * 32} 58M${side * 32} 18Q${side * 48} 36 ${side * 38} 56`,
    ) + line(pen`M${side * 24} 58h${side * 16}`, palette.ruby, 4);
  // Both coloured bands run to 52 on each side, past the edge of the skirt, and the clip cuts them
  // to follow it. The garland at the waist has no clip, since it may overlap the bodice.
  return (
    hanger +
    cloth(skirt, colour, falling(78, 198, 13, 48, 14)) +
    clipped(skirt, line('M-52 164Q0 180 52 164', '#3f7a52', 5) + line('M-52 173Q0 189 52 173', palette.gold, 3)) +
    cloth(apron, lace, falling(82, 184, 8, 23, 7)) +
    clipped(apron, garland(166, 24, 8) + garland(146, 22, 6)) +
    frill(-24, 24, 181, 5, 5) +
    sleeve(-1) +
    sleeve(1) +
    cloth('M-19 15L-8 20L0 46L8 20L19 15L17 78Q0 86 -17 78Z', mix(palette.leafDark, '#1d4a40', 0.4)) +
    garland(70, 14, 6) +
    line('M-6 38L6 46M6 38L-6 46M-5 50L5 57M5 50L-5 57', palette.gold, 1.6) +
    line('M-18 17L-9 21L0 46L9 21L18 17', palette.gold, 2.2) +
    frill(-10, 10, 17, 5, 4.4) +
    bow(0, 84, 10, palette.ruby)
  );
};

/** A harlequin, in lozenges, with a ruff and bobbles. */
export const harlequin: Costume = (colour = palette.teal) => {
  const body = 'M-21 18L-42 34L-46 98L-31 100L-28 60L-25 112L-27 196H-6L0 128L6 196H27L25 112L28 60L31 100L46 98L42 34L21 18Q0 28 -21 18Z';
  const tones = [colour, palette.ruby, palette.goldLight, lace];
  // Every second row moves half a lozenge, 8, to the right, and rows are 13 apart though a lozenge
  // is 26 high, so each row fills the gaps of the last. Index 8 is column 1 of row 1: x is -54 +
  // 1.5 * 16 = -30 and y is 23.
  const lozenges = times(7 * 15, (index) => {
    const [column, row] = [index % 7, Math.floor(index / 7)];
    const [x, y] = [-54 + (column + (row % 2) * 0.5) * 16, 10 + row * 13];
    // Along a row the tone moves on by one, so neighbours there differ. Index 8 gives (1 + 2 + 0)
    // % 4 = 3, the lace. The remainder stays within the four tones, which is what the exclamation
    // mark relies on.
    return fill(pen`M${x} ${y - 13}L${x + 8} ${y}L${x} ${y + 13}L${x - 8} ${y}Z`, tones[(column + row * 2 + (row >> 1)) % 4]!);
  });
  return (
    hanger +
    solid(fill(body, colour) + clipped(body, lozenges + line('M-28 60L-25 112M28 60L25 112M0 128V30', '#3a2444', 2.4, 0.4))) +
    fill([48, 70, 92].map((y) => oval(0, y, 8)).join('') + oval(-38, 99, 8) + oval(38, 99, 8), '#fffaf0') +
    frill(-25, 25, 20, 6, 8) +
    frill(-19, 19, 14, 5, 6, lighter(colour, 0.6))
  );
};

/** A nymph who rises from her lake: veils over veils, and water lilies. */
export const waterNymph: Costume = (colour = '#5fb0a4') => {
  // The petals' angles are all negative, and as y grows downwards in SVG, that makes them open
  // upwards from the leaf.
  const lily = (x: number, y: number, size: number) =>
    solid(
      fill(oval(x, y + size * 0.4, size * 2.2, size * 0.8), palette.leafDark) +
        fill(
          [-2.5, -2, -1.57, -1.1, -0.6]
            .map((turn) => dab(x + Math.cos(turn) * size * 0.5, y + Math.sin(turn) * size * 0.45, size * 1.1, turn, 0.3))
            .join(''),
          '#fdeef2',
        ) +
        fill(oval(x, y, size * 0.5, size * 0.36), palette.gold),
    );
  // The hem is one curve and three t commands, each of which mirrors the bend before it, so the
  // waves alternate. Four halves of spread lead from -spread to spread: for 52, four waves of 26.
  // Opacity sits on the group, so cloth and folds fade as one instead of showing through each
  // other.
  const veil = (spread: number, hem: number, tone: string, opacity: number) =>
    `<g opacity="${opacity}">${cloth(pen`M-14 52C-30 90 ${-spread} 130 ${-spread} ${hem}q${spread * 0.25} 12 ${spread * 0.5} 0t${spread * 0.5} 0t${spread * 0.5} 0t${spread * 0.5} 0C${spread} 130 30 90 14 52Z`, tone, falling(60, hem, 9, spread * 0.9, 8))}</g>`;
  // The veils go from longest to shortest, with hems at 194, 172 and 136, so each lower edge stays
  // in sight. Only the longest is opaque; the others let it shimmer through.
  return (
    hanger +
    veil(52, 194, darker(colour, 0.2), 1) +
    veil(44, 172, colour, 0.85) +
    veil(34, 136, lighter(colour, 0.4), 0.8) +
    cloth('M-16 17Q0 34 16 17L15 54Q0 62 -15 54Z', darker(colour, 0.1)) +
    line('M-16 54Q0 62 16 54', palette.goldLight, 2.6) +
    line('M-17 18Q-44 60 -38 120M17 18Q44 60 38 120', lighter(colour, 0.6), 5, 0.55) +
    lily(-12, 24, 8) +
    lily(12, 58, 9) +
    lily(-28, 128, 10) +
    lily(20, 160, 11)
  );
};

/** The devil's own cape, with a collar as high as his opinion of himself. */
export const devilsCape: Costume = (colour = '#3b2b46') => {
  const lining = mix(palette.ruby, '#e0482e', 0.3);
  // The lining repeats the points of the cape's hem, with its tips at 199 against 200, so a dark
  // edge remains below them. The collar rises to y -14, above the hook.
  return (
    hanger +
    cloth(
      'M-22 20C-48 70 -54 140 -60 196L-34 186L-12 200L0 190L12 200L34 186L60 196C54 140 48 70 22 20Z',
      colour,
      falling(30, 200, 20, 54, 8),
    ) +
    cloth('M-6 30Q-26 120 -30 186L-12 199L0 190L12 199L30 186Q26 120 6 30Z', lining, falling(40, 198, 4, 26, 6)) +
    cloth('M0 42L-24 28L-46 -14L-13 14ZM0 42L24 28L46 -14L13 14Z', lining) +
    line('M-24 28L-46 -14L-13 14M24 28L46 -14L13 14', darker(colour, 0.3), 3.4) +
    solid(metal(oval(0, 38, 12)) + fill(oval(0, 38, 6), palette.ruby))
  );
};

/** The dancing bear of the comedians; its head hangs over the hook. */
export const bearSkin: Costume = (colour = '#8a5a3a') => {
  const chance = random(7);
  // Turns between 1.1 and 2 lie around a quarter turn, so the tufts hang down with some disorder.
  // Each tuft takes four numbers from the shared sequence, and another count in one call changes
  // the fur of the calls after it.
  const fur = (left: number, right: number, top: number, foot: number, count: number) =>
    times(count, () => dab(chance.between(left, right), chance.between(top, foot), chance.between(6, 12), chance.between(1.1, 2), 0.18));
  const body =
    'M-24 26C-40 40 -46 90 -44 118L-29 118L-27 80C-32 120 -30 160 -28 200H-5L0 162L5 200H28C30 160 32 120 27 80L29 118L44 118C46 90 40 40 24 26Z';
  // The head reaches from y -7 to 35 and so covers the hook; the ears come before it to be tucked
  // behind. The coat's fur is clipped to the body. The belly's is not, but it keeps to the trunk,
  // well above the gap between the legs at y 162.
  return (
    hanger +
    solid(
      fill(body, colour) +
        clipped(
          body,
          fill(fur(-46, 46, 26, 200, 190), darker(colour, 0.35), 0.7) + fill(fur(-46, 46, 26, 200, 120), lighter(colour, 0.35), 0.6),
        ),
    ) +
    solid(fill(oval(0, 104, 34, 74), lighter(colour, 0.3))) +
    fill(fur(-14, 14, 74, 136, 40), lighter(colour, 0.6), 0.6) +
    solid(fill(oval(-17, -2, 16) + oval(17, -2, 16), colour)) +
    solid(fill(oval(0, 14, 48, 42), colour)) +
    solid(fill(oval(0, 23, 24, 18), lighter(colour, 0.5))) +
    fill(oval(0, 18, 9, 6), '#3a2430') +
    fill(oval(-10, 8, 5) + oval(10, 8, 5), '#3a2430') +
    line('M0 21V26M-6 28Q0 32 6 28', '#3a2430', 1.6) +
    solid(fill('M-24 34Q0 46 24 34L23 41Q0 53 -23 41Z', palette.ruby) + metal(oval(0, 46, 9)))
  );
};
