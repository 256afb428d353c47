/*
 * Draws a town view, a chair and a desk screen as strings of vector art, scaled to the box they
 * are given. The view and the screen take their variety from a generator made from seed, used in a
 * set order, so an added or moved draw shifts what follows it. The chair uses no chance at all.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, fill, line, oval, pen, smooth, times, wobblyBox } from './brush';
import { darker, lighter } from './colour';
import { blend, solid } from './shading';

/** What an office needs beyond the furniture of a house. */
interface Coloured extends Area {
  colour?: string;
  seed?: number;
}

/** Houses of a town behind each other, their windows lit or dark: a view for a window or a backdrop. */
export function skyline({
  x,
  y,
  width,
  height,
  colour = '#6f6a92',
  lights = palette.goldLight,
  seed = 1,
}: Coloured & { lights?: string }): string {
  const chance = random(seed);
  // From the far row to the near one the colour share grows from 0.36 to 0.8 and the height factor
  // falls from 0.97 to 0.75, so distant houses look paler and rise behind the near ones.
  const rows = [0.45, 0.72, 1].map((near) => {
    const tone = mix(palette.skyWarm, colour, near * 0.8);
    let row = '';
    // The step is taken at the end of the body, where the house's width is known. At a width of
    // 200 it lies between 14 and 36.
    for (let left = x - 10; left < x + width; ) {
      const [wide, tall] = [chance.between(0.07, 0.15) * width, height * chance.between(0.45, 1) * (1.15 - near * 0.4)];
      // Forty places, four across and ten down at steps of 7, each with its own draw. Windows that
      // would pass the side or foot of a small house are cut off by its clip.
      const windows = times(40, (index) =>
        chance.chance(0.45)
          ? pen`M${left + 3 + (index % 4) * (wide / 4)} ${y + height - tall + 5 + Math.floor(index / 4) * 7}h${wide / 8}v3.5h${-wide / 8}Z`
          : '',
      );
      row +=
        fill(box({ x: left, y: y + height - tall, width: wide, height: tall }), tone) +
        clipped(box({ x: left, y: y + height - tall, width: wide, height: tall }), fill(windows, lights, 0.4 + near * 0.4));
      left += wide + chance.between(0, 6);
    }
    return row;
  });
  // The rows start 10 units too far left and may run past the right side, so the whole view is cut
  // to its box.
  return clipped(box({ x, y, width, height }), rows.join(''));
}

/** A padded chair on castors, seen from behind or the front. */
export function swivelChair({ x, y, width, height, colour = palette.rubyDark }: Coloured): string {
  const middle = x + width / 2;
  const back = smooth([
    [x + width * 0.16, y],
    [x + width * 0.84, y],
    [x + width * 0.94, y + height * 0.2],
    [x + width * 0.84, y + height * 0.5],
    [x + width * 0.16, y + height * 0.5],
    [x + width * 0.06, y + height * 0.2],
  ]);
  const seat = smooth([
    [x, y + height * 0.53],
    [x + width, y + height * 0.53],
    [x + width * 1.04, y + height * 0.62],
    [x + width * 0.9, y + height * 0.68],
    [x + width * 0.1, y + height * 0.68],
    [x - width * 0.04, y + height * 0.62],
  ]);
  const foot = [-0.44, -0.2, 0.2, 0.44]
    .map((share) => pen`M${middle} ${y + height * 0.84}L${middle + share * width} ${y + height * 0.95}`)
    .join('');
  // These shares repeat those of the feet; change both lists together or the castors leave their
  // legs.
  const castors = [-0.44, -0.2, 0.2, 0.44].map((share) => fill(oval(middle + share * width, y + height * 0.97, 6.8), palette.ink)).join('');
  const seam = (level: number) =>
    pen`M${x + width * 0.23} ${y + height * level}Q${middle} ${y + height * (level - 0.06)} ${x + width * 0.77} ${y + height * level}`;
  // The post spans 0.46 to 0.86 of the height and is painted first, so back and seat cover it
  // except in the gap between them.
  return (
    solid(
      fill(box({ x: middle - 3.5, y: y + height * 0.46, width: 7, height: height * 0.4 }), palette.stoneDark) +
        line(foot, palette.stoneDark, 5) +
        castors,
    ) +
    solid(blend(back, lighter(colour, 0.2), darker(colour, 0.3)) + line(seam(0.12) + seam(0.3), darker(colour, 0.45), 1.6, 0.7)) +
    solid(blend(seat, lighter(colour, 0.2), darker(colour, 0.3)))
  );
}

/** A padded screen between two desks; notes and calendars hang on it. */
export function partition({ x, y, width, height, colour = mix(palette.teal, palette.stone, 0.6), seed = 1 }: Coloured): string {
  const chance = random(seed);
  const weave = times(Math.round(height / 3), (index) => pen`M${x + 6} ${y + 6 + index * 3}h${width - 12}`);
  // A width of 210 gives five notes; one below 21 rounds to none.
  const notes = times(Math.round(width / 42), () => {
    const [left, top] = [x + chance.between(0.08, 0.85) * width, y + chance.between(0.1, 0.5) * height];
    return fill(wobblyBox(left, top, 13, 12, chance, 1.4), chance.pick([palette.goldLight, '#f3b5a8', palette.cream]));
  });
  return (
    solid(
      fill(wobblyBox(x, y, width, height, chance, 0.5), palette.stoneDark) +
        fill(box({ x: x + 5, y: y + 5, width: width - 10, height: height - 10 }), colour) +
        line(weave, darker(colour, 0.3), 0.7, 0.35),
    ) + solid(notes)
  );
}
