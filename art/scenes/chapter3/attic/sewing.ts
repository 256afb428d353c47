import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, times, wobblyBox } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { slab, wicker } from '../../lib/furniture';
import { board } from '../../lib/materials';
import { blend, softShadow, solid } from '../../lib/shading';

/** Where the wardrobe mistress still works, and where she cuts her cake. */
const iron = '#3d4654';

/** A machine with a treadle at the light of the window, with silk under its needle. Things stand on its table at y + 12. */
export function treadleMachine({ x, y, width, height }: Area): string {
  const [foot, silk] = [y + height, '#e58f9a'];
  const side = (left: number, lean: number) =>
    pen`M${left} ${y + 18}q${lean * 16} ${height * 0.22} ${lean * 4} ${height * 0.4}t${lean * 8} ${height * 0.44}M${left + lean * 20} ${y + 18}q${-lean * 16} ${height * 0.2} ${-lean * 4} ${height * 0.4}t${-lean * 14} ${height * 0.44}M${left - 2} ${y + height * 0.55}h${lean * 22}`;
  const wheel = [x + width * 0.74, y + height * 0.52] as const;
  const spokes = times(6, (index) => pen`M${wheel[0]} ${wheel[1]}l${Math.cos(index * 1.047) * 19} ${Math.sin(index * 1.047) * 21}`);
  const grille = times(7, (index) => pen`M${x + width * 0.28 + index * 8} ${foot - 20}l-5 12`);
  const [headX, headY] = [x + width * 0.36, y + 3];
  const head = pen`M${headX - 8} ${headY}v-11h15v-23q-11 -2 -13 -14l5 -9h54q9 1 9 12v45Z`;
  const arm = pen`M${headX + 11} ${headY - 7}h34v-21h-34q-3 10 0 21Z`;
  const fold = pen`M${x + width * 0.14} ${y + 4}Q${x + width * 0.3} ${y - 3} ${x + width * 0.44} ${y + 5}L${x + width * 0.4} ${y + 12}Q${x + width * 0.38} ${y + height * 0.5} ${x + width * 0.3} ${y + height * 0.72}Q${x + width * 0.1} ${y + height * 0.86} ${x - width * 0.02} ${y + height * 0.66}Q${x + width * 0.12} ${y + height * 0.3} ${x + width * 0.14} ${y + 4}Z`;
  return (
    softShadow(x + width / 2, foot, width * 1.06, 16) +
    solid(line(side(x + 14, 1) + side(x + width - 14, -1), iron, 4.4)) +
    solid(line(oval(wheel[0], wheel[1], 46, 50), iron, 5) + line(spokes, iron, 2.4)) +
    solid(fill(wobblyBox(x + width * 0.24, foot - 22, width * 0.44, 16, random(2), 0.8), iron) + line(grille, lighter(iron, 0.4), 1.6)) +
    solid(
      board({ x: x + width - 36, y: y + 16, width: 30, height: 20 }, palette.wood, random(4)) +
        fill(oval(x + width - 21, y + 26, 6), palette.gold),
    ) +
    solid(slab({ x, y, width, height: 12 }, mix(palette.wood, palette.goldDark, 0.2), 6, 8)) +
    solid(
      `<path d="${head}${arm}" fill="${darker(iron, 0.35)}" fill-rule="evenodd"/>` +
        fill(oval(headX + 63, headY - 39, 9, 26), darker(iron, 0.1)),
    ) +
    line(pen`M${headX + 8} ${headY - 42}q8 -6 15 0t15 0t13 0M${headX + 52} ${headY - 30}v20`, palette.gold, 1.8) +
    solid(
      fill(box({ x: headX + 27, y: headY - 67, width: 9, height: 11 }), '#e58f9a') +
        fill(box({ x: headX + 25, y: headY - 58, width: 13, height: 2.6 }), palette.woodLight),
    ) +
    line(pen`M${headX + 27} ${headY - 62}L${headX + 2} ${headY - 46}V${headY + 2}`, '#ffd9dc', 1) +
    solid(blend(fold, lighter(silk, 0.34), darker(silk, 0.26), 'right')) +
    line(
      pen`M${x + width * 0.2} ${y + 8}Q${x + width * 0.2} ${y + height * 0.4} ${x + width * 0.06} ${y + height * 0.68}M${x + width * 0.29} ${y + 8}Q${x + width * 0.3} ${y + height * 0.4} ${x + width * 0.18} ${y + height * 0.76}`,
      darker(silk, 0.36),
      2,
      0.5,
    )
  );
}

/** A cabinet for buttons: each drawer wears one of its own. Things stand on it at y + 8. */
export function buttonCabinet({ x, y, width, height, columns = 5, rows = 3 }: Area & { columns?: number; rows?: number }): string {
  const chance = random(11);
  const colour = mix(palette.leafDark, palette.stone, 0.4);
  const [wide, tall] = [(width - 12) / columns, (height - 24) / rows];
  const fronts = times(columns * rows, (index) => {
    const [left, top] = [x + 6 + (index % columns) * wide, y + 16 + Math.floor(index / columns) * tall];
    const button = chance.pick(['#e9b552', '#d0574e', '#fff3dc', '#4f7aa0', '#7a6aa6', '#2f9c8c']);
    const [middle, level, size] = [left + wide / 2, top + tall / 2, Math.min(tall * 0.56, 13)];
    return (
      solid(board({ x: left + 1.5, y: top + 1.5, width: wide - 3, height: tall - 3 }, lighter(colour, 0.12), chance)) +
      solid(fill(oval(middle, level, size), button)) +
      fill([-1, 1].map((side) => oval(middle + side * 2, level, 2)).join(''), darker(button, 0.6))
    );
  });
  return (
    softShadow(x + width / 2, y + height, width * 1.08, 14) +
    solid(
      board({ x, y: y + 8, width, height: height - 12 }, darker(colour, 0.22), chance) +
        fill(
          [x + 3, x + width - 13].map((left) => box({ x: left, y: y + height - 6, width: 10, height: 7 })).join(''),
          darker(colour, 0.5),
        ),
    ) +
    fronts +
    solid(slab({ x: x - 4, y, width: width + 8, height: 10 }, colour, 5, 7))
  );
}

/** Spools of every colour on a board with pegs. */
export function spoolBoard({ x, y, width, height }: Area): string {
  const chance = random(21);
  const [columns, rows] = [Math.floor(width / 13), Math.floor(height / 17)];
  const threads = ['#d0574e', '#e9b552', '#5f9a94', '#7a6aa6', '#e58f9a', '#4f7aa0', '#8fae6a', '#fff3dc', '#b5683c'];
  const spools = times(columns * rows, (index) => {
    const [left, top] = [x + 7 + (index % columns) * 13, y + 6 + Math.floor(index / columns) * 17];
    const tone = threads[(index * 2 + chance.whole(0, 2)) % threads.length]!;
    return (
      fill(box({ x: left - 1, y: top, width: 10, height: 13 }), palette.woodLight) +
      blend(box({ x: left, y: top + 2.2, width: 8, height: 8.6 }), lighter(tone, 0.3), darker(tone, 0.25), 'right') +
      line(
        times(3, (turn) => pen`M${left} ${top + 4.4 + turn * 2.4}h8`),
        darker(tone, 0.3),
        0.7,
        0.6,
      )
    );
  });
  return solid(board({ x, y, width, height }, palette.wood, chance)) + solid(spools);
}

/** A bill of the opera, pinned to the slope. */
export function playbill(x: number, y: number, width: number, turn: number, colour: string, draw: (size: number) => string): string {
  const height = width * 1.42;
  const lines = times(
    4,
    (index) =>
      pen`M${width * (0.5 - [0.3, 0.24, 0.32, 0.2][index]!)} ${height * (0.72 + index * 0.065)}h${width * [0.6, 0.48, 0.64, 0.4][index]!}`,
  );
  return placed(
    solid(
      blend(wobblyBox(0, 0, width, height, random(width), 0.9), lighter(colour, 0.4), colour) +
        line(box({ x: 3, y: 3, width: width - 6, height: height - 6 }), darker(colour, 0.5), 1, 0.7),
    ) +
      draw(width) +
      line(lines, darker(colour, 0.7), 1.7, 0.75) +
      fill(oval(width / 2, 3, 4.4), palette.ruby),
    x,
    y,
    turn,
  );
}

/** Flat drawings for the bills: a swan on a lake at night, a mask, a rose. */
export const billArt = {
  swan: (size: number) =>
    fill(oval(size / 2, size * 0.42, size * 0.62), '#3d5a94') +
    fill(oval(size * 0.62, size * 0.26, size * 0.16), '#fff3cf') +
    fill(
      pen`M${size * 0.28} ${size * 0.56}q${size * 0.2} ${size * 0.12} ${size * 0.44} ${-size * 0.04}q${-size * 0.08} ${-size * 0.16} ${-size * 0.24} ${-size * 0.08}q${-size * 0.12} ${-size * 0.04} ${-size * 0.08} ${-size * 0.16}l${-size * 0.08} 0q${-size * 0.04} ${size * 0.16} ${-size * 0.04} ${size * 0.28}Z`,
      '#ffffff',
    ),
  rose: (size: number) =>
    line(pen`M${size * 0.5} ${size * 0.4}q${size * 0.06} ${size * 0.3} ${-size * 0.06} ${size * 0.5}`, palette.leafDark, 2) +
    fill(dab(size * 0.62, size * 0.7, size * 0.26, -0.5, 0.4), palette.leafDark) +
    fill(
      times(6, (petal) =>
        dab(
          size * 0.5 + Math.cos(petal * 1.05) * size * 0.1,
          size * 0.34 + Math.sin(petal * 1.05) * size * 0.1,
          size * 0.28,
          petal * 1.05 + 1,
          0.6,
        ),
      ),
      palette.ruby,
    ) +
    fill(oval(size * 0.5, size * 0.34, size * 0.14), palette.rubyDark),
};

/** The breakfast table with its embroidered cloth. Things stand on it between y + 12 and y + depth. */
export function breakfastTable({ x, y, width, height, depth }: Area & { depth: number }): string {
  const [cloth, red] = [mix(palette.cream, '#ffffff', 0.4), '#c8443f'];
  const middle = x + width / 2;
  const folds = 13;
  const hem = Array.from({ length: folds * 2 + 1 }, (_, index) => {
    const share = 1 - index / (folds * 2);
    const round = Math.sqrt(Math.max(0, 1 - (share * 2 - 1) ** 2));
    return pen`${x - 7 + share * (width + 14)} ${y + height - depth * 0.5 + round * depth * 0.5 + (index % 2 ? 3 : -3)}`;
  });
  const skirt = `M${pen`${x} ${y + depth / 2}`}A${width / 2} ${depth / 2} 0 0 0 ${x + width} ${y + depth / 2}L${hem.join('L')}Z`;
  const shades = times(folds, (index) => {
    const share = (index + 0.5) / folds;
    const round = Math.sqrt(Math.max(0, 1 - (share * 2 - 1) ** 2));
    return dab(
      x + share * width,
      y + depth * (0.5 + round * 0.5) + (height - depth) * 0.5,
      (height - depth) * 0.96,
      Math.PI / 2 + (0.5 - share) * 0.14,
      0.06,
    );
  });
  // A row of red birds and hearts, stitched along the hem.
  const stitches = times(26, (index) => {
    const share = (index + 0.5) / 26;
    const round = Math.sqrt(Math.max(0, 1 - (share * 2 - 1) ** 2));
    const [left, top] = [x - 4 + share * (width + 8), y + height - depth * 0.5 + round * depth * 0.5 - 14];
    return index % 2
      ? dab(left, top, 9, 0.9, 0.5) + dab(left, top, 9, -0.9, 0.5)
      : dab(left, top, 8, 0, 0.4) + dab(left, top, 8, 1.57, 0.4);
  });
  const runner = oval(middle, y + depth / 2, width * 0.86, depth * 0.8);
  return (
    softShadow(middle + 6, y + height, width * 1.1, depth * 0.7, 0.5) +
    solid(blend(skirt, cloth, darker(cloth, 0.3)) + clipped(skirt, fill(shades, darker(cloth, 0.5), 0.4) + fill(stitches, red))) +
    solid(fill(oval(middle, y + depth / 2, width, depth), cloth)) +
    line(runner, red, 1.6, 0.8) +
    fill(
      times(40, (index) => {
        const angle = (index / 40) * Math.PI * 2;
        return dab(middle + Math.cos(angle) * width * 0.46, y + depth / 2 + Math.sin(angle) * depth * 0.44, 5, angle * 1.5, 0.4);
      }),
      red,
      0.9,
    )
  );
}

/** A ring cake under sugar, with one slice cut more than there are guests; (x, y) is the middle of the foot of its stand. */
export function ringCake(x: number, y: number, size: number): string {
  const crust = '#b06a35';
  const [top, wide] = [y - size * 0.56, size * 0.92];
  const body = pen`M${x - wide / 2} ${y - size * 0.2}Q${x - wide * 0.5} ${top} ${x - wide * 0.24} ${top - 2}H${x + wide * 0.24}Q${x + wide * 0.5} ${top} ${x + wide / 2} ${y - size * 0.2}Q${x} ${y - size * 0.06} ${x - wide / 2} ${y - size * 0.2}Z`;
  const ribs = [-0.36, -0.22, -0.07, 0.08, 0.23, 0.37].map(
    (share) =>
      pen`M${x + share * wide * 0.6} ${top}Q${x + share * wide * 1.1} ${y - size * 0.4} ${x + share * wide * 1.15} ${y - size * 0.16}`,
  );
  const sugar = pen`M${x - wide * 0.36} ${top + size * 0.1}Q${x - wide * 0.2} ${top - size * 0.1} ${x} ${top - size * 0.04}Q${x + wide * 0.24} ${top - size * 0.1} ${x + wide * 0.38} ${top + size * 0.12}q${-wide * 0.06} ${size * 0.14} ${-wide * 0.11} ${-size * 0.02}q${-wide * 0.07} ${size * 0.18} ${-wide * 0.13} 0q${-wide * 0.07} ${size * 0.13} ${-wide * 0.14} ${-size * 0.01}q${-wide * 0.06} ${size * 0.18} ${-wide * 0.14} ${size * 0.02}q${-wide * 0.07} ${size * 0.1} ${-wide * 0.1} ${-size * 0.06}Z`;
  const slice = pen`M${x + wide * 0.06} ${top + size * 0.02}L${x + wide * 0.02} ${y - size * 0.12}L${x + wide * 0.3} ${y - size * 0.15}Q${x + wide * 0.32} ${top + size * 0.16} ${x + wide * 0.2} ${top}Z`;
  return (
    solid(
      fill(pen`M${x - size * 0.1} ${y - size * 0.1}h${size * 0.2}l${size * 0.14} ${size * 0.14}h${-size * 0.48}Z`, '#dfe6ea') +
        fill(oval(x, y - size * 0.13, size * 1.24, size * 0.24), '#eef2f4'),
    ) +
    solid(blend(body, lighter(crust, 0.24), darker(crust, 0.25), 'right') + line(ribs.join(''), darker(crust, 0.4), 2, 0.6)) +
    fill(sugar, '#fffaf0', 0.95) +
    fill(slice, '#f4d58c') +
    fill(
      times(7, (crumb) => oval(x + wide * (0.08 + (crumb % 3) * 0.07), y - size * (0.2 + Math.floor(crumb / 3) * 0.1), 2.6)),
      '#6a4a7a',
    ) +
    line(slice, darker(crust, 0.2), 1.4, 0.7)
  );
}

/** A slice of that cake on a plate of its own. */
export function servedSlice(x: number, y: number, size = 34): string {
  const [left, right, top] = [x - size * 0.32, x + size * 0.3, y - size * 0.36];
  return (
    solid(fill(oval(x, y, size, size * 0.42), '#f6f8fa')) +
    line(oval(x, y, size * 0.82, size * 0.32), '#3a62a8', 1, 0.8) +
    solid(
      // The cut side is yellow with plums in it, the back is crust, the top is sugar.
      fill(pen`M${left} ${y - size * 0.04}L${right} ${y + size * 0.05}V${top + size * 0.1}L${left} ${top + size * 0.06}Z`, '#f4d58c') +
        fill(pen`M${right} ${y + size * 0.05}l${size * 0.1} ${-size * 0.12}V${top}L${right} ${top + size * 0.1}Z`, '#b06a35') +
        fill(
          pen`M${left} ${top + size * 0.06}L${x + size * 0.14} ${top - size * 0.1}Q${right + size * 0.1} ${top - size * 0.1} ${right + size * 0.1} ${top}L${right} ${top + size * 0.1}Z`,
          '#fffaf0',
        ),
    ) +
    fill(
      oval(x - size * 0.08, y - size * 0.1, 3) + oval(x + size * 0.13, y - size * 0.13, 3) + oval(x + size * 0.03, y - size * 0.2, 2.6),
      '#6a4a7a',
    )
  );
}

/** A chair of bent wood, turned to the table on its left; things lie on its seat at y + height * 0.56. */
export function bentChair({ x, y, width, height }: Area): string {
  const wood = mix(palette.woodDark, palette.rubyDark, 0.2);
  const [seat, foot] = [y + height * 0.56, y + height];
  const back = pen`M${x + width * 0.78} ${seat}Q${x + width * 1.02} ${y + height * 0.2} ${x + width * 0.86} ${y + 3}Q${x + width * 0.62} ${y - 6} ${x + width * 0.5} ${y + 8}Q${x + width * 0.38} ${y + height * 0.24} ${x + width * 0.46} ${seat - 6}`;
  const loop = pen`M${x + width * 0.7} ${seat - 4}Q${x + width * 0.86} ${y + height * 0.24} ${x + width * 0.74} ${y + height * 0.14}Q${x + width * 0.58} ${y + height * 0.12} ${x + width * 0.54} ${seat - 8}`;
  const legs = pen`M${x + width * 0.14} ${seat + 4}Q${x + width * 0.1} ${seat + height * 0.2} ${x} ${foot - 5}M${x + width * 0.8} ${seat + 4}Q${x + width * 0.9} ${seat + height * 0.2} ${x + width} ${foot - 8}M${x + width * 0.44} ${seat + 8}Q${x + width * 0.44} ${seat + height * 0.2} ${x + width * 0.4} ${foot}`;
  const cane = oval(x + width * 0.46, seat, width * 0.66, height * 0.1);
  return (
    softShadow(x + width / 2 + 5, foot - 3, width * 1.1, 14) +
    solid(line(legs, wood, 5) + line(oval(x + width * 0.46, seat + height * 0.2, width * 0.7, height * 0.08), wood, 2.6)) +
    solid(line(back, wood, 5.4) + line(loop, wood, 3.4)) +
    solid(fill(oval(x + width * 0.46, seat + 1, width * 0.86, height * 0.17), wood)) +
    fill(cane, '#d9b67c') +
    clipped(
      cane,
      line(
        times(16, (index) => pen`M${x + index * 5 - 14} ${seat - 12}l22 24M${x + index * 5 + 8} ${seat - 12}l-22 24`),
        darker('#d9b67c', 0.4),
        0.9,
        0.7,
      ),
    )
  );
}

/** Bolts of cloth for costumes that nobody has ordered yet, standing in a tall basket; y is the floor. */
export function clothBolts({ x, y, width, height }: Area): string {
  const chance = random(14);
  const tints = ['#7a4a8c', '#e0a03a', '#2f7f86', '#c0435a', '#e8d3ae', '#48608f', '#8fae6a'];
  const bolts = tints
    .map((tone, index) => {
      const share = (index * 3) % tints.length;
      const tall = height * chance.between(0.68, 0.9) - (index > 3 ? height * 0.14 : 0);
      const roll =
        blend(pen`M-11 ${-tall}h22V0h-22Z`, lighter(tone, 0.26), darker(tone, 0.3), 'right') +
        line(
          times(3, (turn) => pen`M${-7 + turn * 6} ${-tall + 4}v${tall * 0.6}`),
          darker(tone, 0.3),
          1,
          0.4,
        ) +
        fill(
          times(index % 2 ? 9 : 0, (dot) => oval(-6 + (dot % 3) * 6, -tall + 14 + Math.floor(dot / 3) * 12, 3)),
          lighter(tone, 0.6),
          0.9,
        ) +
        fill(oval(0, -tall, 22, 9), lighter(tone, 0.3)) +
        line(oval(0, -tall, 13, 5) + oval(0, -tall, 5, 2), darker(tone, 0.35), 1.2);
      return solid(
        placed(roll, x + 14 + (share / (tints.length - 1)) * (width - 28), y - height * 0.12, (share - 3) * 2 + chance.between(-1.5, 1.5)),
      );
    })
    .join('');
  return (
    softShadow(x + width / 2 + 4, y, width * 1.1, 18, 0.5) +
    bolts +
    wicker({ x, y: y - height * 0.42, width, height: height * 0.42, colour: mix(palette.woodLight, palette.goldDark, 0.2) })
  );
}
