/*
 * Draws two clues, a purse and a false beard, as strings of vector shapes stacked from back to
 * front. Both get their depth from that order: the coin sits between the back and the front of the
 * purse, and the beard is built up from fringe, body, hairs and moustache. The purse is entirely
 * fixed, while the beard scatters its hairs with a seeded generator and so also looks the same at
 * every redraw.
 */
import { bronzeCoin } from '../../../interface/icons/oldCoins';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend } from '../../lib/shading';
import { peppermint } from '../peppermint';

/** The things that tell the story; they are seen large, too. Each fills a box of 128 by 128. */
const shaded = (path: string, colour: string, depth = 0.3) => blend(path, lighter(colour, depth), darker(colour, depth), 'right');

/** A purse of green velvet with a clasp, one very old coin in it, and a note on whom it is for. */
export function coinPurse(): string {
  const [velvet, brass] = ['#3d7a5c', '#d9a648'];
  const coin = bronzeCoin('owl')({ x: 62, y: 34, size: 50 });
  // The row sags with the opening: the sine is 0 at both ends, at height 66, and 1 at index 4,
  // which lies at 71.
  const stitches = times(9, (index) => pen`M${22 + index * 9.6} ${66 + Math.sin((index / 8) * Math.PI) * 5}l3 1`);
  // Folds swing away from x = 56, the further out the more: the one at 26 bends through 17 and
  // ends at 23, the one at 84 bends through about 92 and ends near 87.
  const folds = [26, 44, 66, 84].map((x) => pen`M${x} 62Q${x + (x - 56) * 0.3} 86 ${x + (x - 56) * 0.1} 112`).join('');
  // The coin comes after the dark inside and before the velvet front, which hides whatever reaches
  // below the opening. Clasp and arms are each stroked dark and wide first, then narrower in
  // brass, leaving a dark rim. The label is drawn about its own middle and then placed and tilted
  // as a whole.
  return (
    shaded('M12 58C22 44 94 44 106 58L100 66H18Z', darker(velvet, 0.6)) +
    coin +
    shaded('M10 58Q58 70 108 58C122 84 112 120 84 124Q58 128 32 124C4 118 -2 84 10 58Z', velvet, 0.32) +
    line(folds, darker(velvet, 0.45), 2.4, 0.6) +
    line('M22 72C14 88 18 108 32 116', lighter(velvet, 0.55), 3, 0.5) +
    line(stitches, palette.goldLight, 1.6, 0.9) +
    line('M10 57Q58 69 108 57', darker(brass, 0.45), 8) +
    line('M10 56Q58 68 108 56', brass, 5.4) +
    line('M14 56Q58 66 104 56', lighter(brass, 0.65), 1.6) +
    line('M10 56C14 20 30 10 40 12M108 56C104 22 92 12 82 12', darker(brass, 0.45), 7) +
    line('M10 56C14 20 30 10 40 12M108 56C104 22 92 12 82 12', brass, 4.6) +
    shaded(oval(41, 11, 12), brass, 0.45) +
    shaded(oval(82, 11, 12), brass, 0.45) +
    line('M98 62Q112 68 108 80', palette.cream, 1.8) +
    placed(
      fill('M-24 -11H22L27 0L22 11H-24Z', '#fff6e0') +
        line('M-24 -11H22L27 0L22 11H-24Z', darker(palette.paperEdge, 0.3), 1.2) +
        fill(oval(21, 0, 4), darker(velvet, 0.3)) +
        lettering('for the', { x: -3, y: -4.5, size: 7.6, font: 'hand', colour: palette.ink }) +
        lettering('organ grinder', { x: -3, y: 4.5, size: 7.6, font: 'hand', colour: palette.ink, maxWidth: 38 }),
      84,
      94,
      -10,
    )
  );
}

/** A full beard with a moustache and wires for the ears; a peppermint has stuck in it. */
export function falseBeard(colour = '#8c5a36'): string {
  // Shared by the fringe and the three layers of hairs, which draw from it in the order of the sum
  // below. Changing a count or the order there rearranges all the hairs that come later.
  const chance = random(11);
  const beard =
    'M14 34C18 46 30 50 44 46Q64 36 84 46C98 50 110 46 114 34C122 62 112 92 96 106C88 114 80 116 76 124Q64 132 52 124C48 116 40 114 32 106C16 92 6 62 14 34Z';
  const mouth = 'M46 60Q64 50 82 60Q64 72 46 60Z';
  const hairs = (tone: string, count: number, width: number) =>
    line(
      times(count, () => {
        const share = chance.between(-1, 1);
        // Roots spread 46 to either side of the middle. In the centre they reach down to 110, but
        // at the sides only to about 82, following the narrowing beard.
        const [x, y] = [64 + share * 46, 48 + chance.between(0, 62) * (1 - Math.abs(share) * 0.45)];
        // The control point leans outwards and the end back inwards, so a hair on either side bows
        // away from the middle and curls in again.
        return pen`M${x} ${y}q${share * 6 + chance.between(-3, 3)} 11 ${-share * 5 + chance.between(-3, 3)} ${chance.between(18, 28)}`;
      }),
      tone,
      width,
      0.65,
    );
  const whisker = (side: number) => {
    // Measures from the middle at 64, with side -1 for left and 1 for right: 42 becomes 22 or 106.
    // One set of numbers thus gives both halves of the moustache.
    const at = (x: number) => 64 + side * x;
    const path = pen`M64 40C${at(12)} 28 ${at(30)} 30 ${at(42)} 44C${at(48)} 50 ${at(56)} 46 ${at(58)} 36C${at(62)} 52 ${at(50)} 64 ${at(36)} 60C${at(22)} 58 ${at(10)} 54 64 50Z`;
    const lines = times(
      6,
      (index) => pen`M${at(3)} ${40 + index * 1.8}C${at(16)} ${32 + index * 4} ${at(30)} ${36 + index * 4} ${at(44)} ${50 + index * 1.6}`,
    );
    return (
      shaded(path, lighter(colour, 0.1), 0.22) + line(lines, darker(colour, 0.4), 1.2, 0.7) + line(lines, lighter(colour, 0.55), 0.7, 0.5)
    );
  };
  // The wires go behind everything. The mouth is painted over the hairs so that none cross it, and
  // the moustache then overlaps its upper edge. The peppermint comes last, on top of the hair.
  return (
    line('M15 38C-6 24 0 2 14 6Q24 10 18 22M113 38C134 24 128 2 114 6Q104 10 110 22', '#9a94a6', 2.6) +
    line(
      times(40, (index) => {
        const share = (index + 0.5) / 40;
        // Forty tufts follow the lower edge, from about 86 at the sides to 120 in the middle. They
        // are drawn before the beard, so only the parts that stick out below it remain visible.
        return pen`M${16 + share * 96} ${86 + Math.sin(share * Math.PI) * 34}q${(share - 0.5) * 6} 6 ${(0.5 - share) * 12} ${chance.between(4, 9)}`;
      }),
      colour,
      2.4,
    ) +
    shaded(beard, colour, 0.26) +
    clipped(beard, hairs(darker(colour, 0.45), 150, 1.5) + hairs(lighter(colour, 0.45), 120, 1.1) + hairs(lighter(colour, 0.2), 80, 1.6)) +
    fill(mouth, darker(colour, 0.72)) +
    whisker(-1) +
    whisker(1) +
    peppermint(90, 88, 19)
  );
}
