import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { fill, line, oval, pen, placed, scaled, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { postcard } from '../../lib/postcards';
import { blend, shaped } from '../../lib/shading';

/** What the attic tells of the senator, each in a box of 128 by 128 that holds at three times its size. */

/** A box for a gentleman's hat, his size written on it; its lid sits crooked on a postcard. */
export function hatbox(): string {
  const [blue, cream] = ['#5b7fa8', '#fff0d4'];
  const side = 'M12 58V104Q12 122 64 122Q116 122 116 104V58Z';
  const stripes = times(13, (index) => {
    const [from, to] = [index / 13, (index + 0.5) / 13].map((share) => 64 - Math.cos(share * Math.PI) * 53);
    return pen`M${from!} 40H${to!}V126H${from!}Z`;
  });
  const lid =
    blend('M-57 -4V9Q-57 25 0 25Q57 25 57 9V-4Z', lighter(blue, 0.1), darker(blue, 0.25), 'right') +
    line('M-56 8Q-56 23 0 23Q56 23 56 8', palette.gold, 2) +
    shaped(oval(0, -4, 114, 36), lighter(blue, 0.16), 0.2) +
    line(oval(0, -4, 101, 29), palette.gold, 1.3, 0.9) +
    // The ribbon runs over the lid and ends in a bow.
    fill('M-8 -21.500H8L11 13.500Q0 15 -11 13.500Z', palette.ruby) +
    fill('M-11 13.500Q0 15 11 13.500V24Q0 25.500 -11 24Z', palette.rubyDark) +
    shaped('M0 -8C-14 -28 -38 -24 -34 -10C-32 0 -14 0 0 -6Z', palette.ruby) +
    shaped('M0 -8C14 -28 38 -24 34 -10C32 0 14 0 0 -6Z', palette.ruby) +
    line('M-6 -9Q-18 -18 -28 -13M6 -9Q18 -18 28 -13', palette.rubyDark, 1.6, 0.7) +
    shaped(oval(0, -8, 13, 11), lighter(palette.ruby, 0.16));
  return (
    blend(side, cream, darker(cream, 0.26), 'right') +
    clipped(side, fill(stripes, blue, 0.92) + fill('M12 46H116V62Q70 84 12 76Z', '#2e1530', 0.3)) +
    line('M12 102Q14 119 64 119Q114 119 116 102', palette.gold, 2.4) +
    fill('M56 60H72V122.500H56Z', palette.ruby) +
    line('M57.500 62V122', lighter(palette.ruby, 0.4), 1.2, 0.7) +
    shaped('M19 88L49 92L48 110L20 105Z', '#fff6e3', 0.1) +
    lettering('7 1/4', { x: 34, y: 99, size: 11.5, font: 'hand', colour: palette.ink }) +
    placed(scaled(postcard('New York'), 0, 0, 0.52), 58, 34, 12) +
    placed(lid, 62, 37, -7)
  );
}

/** A new green collar with a bone of brass on it that says for whom it was bought. */
export function dogCollar(colour: string = palette.leaf): string {
  const [outer, inner] = [oval(64, 46, 116, 66), oval(64, 41, 92, 46)];
  const stitches = times(30, (index) => {
    const angle = 0.1 + (index / 30) * Math.PI;
    return pen`M${64 + Math.cos(angle) * 51.5} ${47 + Math.sin(angle) * 27}l${-Math.sin(angle) * 3.4} ${Math.cos(angle) * 1.8}`;
  });
  const studs = [0.52, 0.86, 2.28, 2.62].map((angle) => [64 + Math.cos(angle) * 51.5, 49 + Math.sin(angle) * 27.4] as const);
  const bone = 'M-25 -7a8 8 0 1 1 11 -6h28a8 8 0 1 1 11 6a8 8 0 1 1 -11 8h-28a8 8 0 1 1 -11 -8Z';
  return (
    `<path d="${outer}${inner}" fill="${darker(colour, 0.5)}" fill-rule="evenodd"/>` +
    blend('M6 46A58 33 0 0 0 122 46V60A58 33 0 0 1 6 60Z', lighter(colour, 0.24), darker(colour, 0.22), 'right') +
    line('M6.500 47A58 33 0 0 0 121.500 47', lighter(colour, 0.6), 1.8, 0.9) +
    line(stitches, palette.goldLight, 1.5) +
    studs.map(([x, y]) => shaped(oval(x, y + 6, 8.5), palette.gold, 0.4)).join('') +
    // The buckle lies at the back.
    line('M52 9H76V22H52Z', palette.goldDark, 4.4) +
    line('M52.500 8.500H76', palette.goldLight, 1.4) +
    line('M64 8V24', palette.gold, 3) +
    line(oval(64, 89, 11, 13), palette.goldDark, 3.2) +
    placed(
      shaped(bone, palette.gold, 0.36) +
        line(bone, darker(palette.goldDark, 0.3), 1.3, 0.8) +
        lettering('Reraza', { x: 0, y: -6, size: 12, colour: '#6b3a12', maxWidth: 33 }),
      64,
      110,
    )
  );
}
