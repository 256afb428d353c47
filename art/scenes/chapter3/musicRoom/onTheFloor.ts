/*
 * Draws things that lie on the floor as flat plans seen from above, then passes the plan to laid
 * with a level of the hall, which sets it in perspective. In a plan the second coordinate is
 * depth, not height; height enters through the level alone. The carpet is drawn directly in floor
 * coordinates, while the smaller things are drawn round their own origin and then placed and
 * turned. Scatter comes from a fixed seed or from remainders, so a redraw keeps the same picture.
 */
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, smooth, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { laid } from '../../lib/perspective';
import { blend, blurred, solid } from '../../lib/shading';
import { hall } from './hall';
import { gilt } from './plaster';

/** A worn carpet with a garland round its middle. */
export function carpet(area: Area): string {
  const [rose, cream, sage] = ['#a8505a', '#f0dcb8', '#7d9a7c'];
  // The boxes are filled from the outermost inwards, and each hides the middle of the one before,
  // leaving a band. Insets 5 and 8 leave a cream band 3 wide; 8 and 27 leave 19 for the leaf
  // border.
  const ring = (inset: number) =>
    box({ x: area.x + inset, y: area.y + inset, width: area.width - inset * 2, height: area.height - inset * 2 });
  const [middleX, middleY] = [area.x + area.width / 2, area.y + area.height / 2];
  // Sets a motif along the four sides. The step is a wish: it is rounded to a whole number of gaps
  // so the corners are met exactly. A width of 300 with inset 17 and step 15 leaves 266, so 18
  // gaps of about 14.8. The first pass covers the corners and the second leaves them out, so no
  // motif is doubled. A side shorter than half a step after the inset gives zero gaps and NaN
  // positions.
  const around = (inset: number, step: number, one: (x: number, y: number, along: number) => string) => {
    const [wide, tall] = [area.width - inset * 2, area.height - inset * 2];
    const [columns, rows] = [Math.round(wide / step), Math.round(tall / step)];
    return (
      times(
        columns + 1,
        (index) =>
          one(area.x + inset + (index * wide) / columns, area.y + inset, 0) +
          one(area.x + inset + (index * wide) / columns, area.y + area.height - inset, 0),
      ) +
      times(
        rows - 1,
        (index) =>
          one(area.x + inset, area.y + inset + ((index + 1) * tall) / rows, 1.57) +
          one(area.x + area.width - inset, area.y + inset + ((index + 1) * tall) / rows, 1.57),
      )
    );
  };
  // Adding the turn to the angle makes the leaves swing round with the ellipse instead of all
  // pointing one way.
  const garland = (wide: number, tall: number, size: number, turn: number) =>
    times(26, (index) => {
      const angle = (index / 26) * Math.PI * 2;
      return dab(middleX + Math.cos(angle) * wide, middleY + Math.sin(angle) * tall, size, angle + turn, 0.4);
    });
  // Seeded inside the call, so the same area gets the same worn patches. The draws are taken in
  // the order x, y, length; adding or moving one changes the patches after it.
  const chance = random(5);
  const wear = times(70, () =>
    dab(area.x + chance.next() * area.width, area.y + chance.next() * area.height, chance.between(10, 40), 0, 0.12),
  );
  // The threads reach 8 beyond the area on the left and right, so the carpet takes up 16 more than
  // area.width.
  const fringe = times(
    Math.round(area.height / 4),
    (index) => pen`M${area.x} ${area.y + 2 + index * 4}h-8M${area.x + area.width} ${area.y + 2 + index * 4}h8`,
  );
  return laid(
    blurred(fill(box({ ...area, x: area.x + 3, y: area.y + 4 }), '#2e1530', 0.5), 3) +
      line(fringe, cream, 1.6) +
      fill(ring(0), darker(rose, 0.25)) +
      fill(ring(5), cream) +
      fill(ring(8), darker(sage, 0.25)) +
      fill(
        around(17, 15, (x, y, along) => dab(x, y, 12, along + 0.7, 0.4) + dab(x, y, 12, along - 0.7, 0.4)),
        cream,
      ) +
      fill(ring(27), cream) +
      fill(ring(29), rose) +
      fill(
        around(38, 20, (x, y, along) => dab(x, y, 13, along, 0.3)),
        lighter(rose, 0.4),
        0.8,
      ) +
      fill(oval(middleX, middleY, area.width * 0.56, area.height * 0.56), cream) +
      fill(oval(middleX, middleY, area.width * 0.54, area.height * 0.54), sage) +
      fill(garland(area.width * 0.22, area.height * 0.22, 18, 1.2), cream) +
      fill(garland(area.width * 0.22, area.height * 0.22, 10, 0.3), rose) +
      fill(garland(area.width * 0.1, area.height * 0.1, 16, 0), cream) +
      fill(wear, cream, 0.16),
    hall.level(),
  );
}

/** Notes that a draught has taken from a stand and laid on the floor. */
export function looseSheet(x: number, z: number, turn: number, y = 0): string {
  const staves = times(5, (stave) => times(4, (row) => pen`M-11 ${-15 + stave * 7 + row * 1.1}h22`));
  const notes = times(26, (note) => oval(-10 + ((note * 7) % 21), -14.5 + Math.floor(note / 5) * 7 + ((note * 3) % 4), 1.9, 1.6));
  const page = 'M-14 -19L13 -20L14 18L-13 20Z';
  // The shadow is shifted inside the turned group, so its offset turns with the page. A y above 0
  // lays the sheet on something raised instead of on the floor.
  return laid(
    placed(
      placed(fill(page, '#2e1530', 0.4), 1.5, 2) +
        blend(page, '#fffaf0', '#ecd8b4', 'right') +
        line(staves, '#7a5c48', 0.4, 0.8) +
        fill(notes, '#3b2417'),
      x,
      z,
      turn,
    ),
    hall.level(y),
  );
}

/** The open case of a cello, seen from above: plush in the shape of what is missing. */
export function celloCase(x: number, z: number, turn: number): string {
  // Scaling from the origin gives shadow, shell and lining one form at 1.12, 1.1 and 0.96. The
  // leather left showing is therefore uneven: about 5 wide at the hips, where x is 38, but under 2
  // at the neck, where it is 13.
  const shape = (scale: number) =>
    smooth(
      [
        [0, -78],
        [12, -70],
        [13, -34],
        [32, -22],
        [34, -4],
        [24, 12],
        [38, 30],
        [38, 56],
        [20, 72],
        [-20, 72],
        [-38, 56],
        [-38, 30],
        [-24, 12],
        [-34, -4],
        [-32, -22],
        [-13, -34],
        [-12, -70],
      ].map(([across, along]) => [across! * scale, along! * scale] as const),
    );
  const [leather, plush] = ['#5a3a48', '#7f8f5a'];
  const rivets = times(22, (index) => {
    const angle = (index / 22) * Math.PI * 2;
    return oval(Math.cos(angle) * 37, 18 + Math.sin(angle) * 56, 2.6);
  });
  // Two sets of slanting lines cross into diamonds and run well past the case, so they need the
  // clip. They are stroked twice, dark and then light with a small shift, which makes the seams
  // look pressed in.
  const quilting = times(17, (index) => pen`M${index * 14 - 150} -90l160 170M${index * 14 - 70} -90l-160 170`);
  // The walls are a stack of flat outlines at levels 0 to 8.8 with the leather rim on top at 11.
  // The lining lies at level 10, below the rim, and has to be painted after it, since the rim is a
  // filled shape that would otherwise cover it.
  return (
    laid(placed(blurred(fill(shape(1.12), '#2e1530', 0.5), 3), x + 5, z + 6, turn), hall.level()) +
    solid(
      times(5, (level) => laid(placed(fill(shape(1.1), darker(leather, 0.3)), x, z, turn), hall.level(level * 2.2))) +
        laid(placed(fill(shape(1.1), leather) + fill(rivets, gilt), x, z, turn), hall.level(11)),
    ) +
    laid(
      placed(
        blend(shape(0.96), darker(plush, 0.42), plush) +
          clipped(
            shape(0.96),
            line(quilting, darker(plush, 0.45), 1.6, 0.6) + placed(line(quilting, lighter(plush, 0.4), 1, 0.5), 1, 1.4),
          ) +
          line(shape(0.96), darker(plush, 0.6), 2),
        x,
        z,
        turn,
      ),
      hall.level(10),
    )
  );
}
