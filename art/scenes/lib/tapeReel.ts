/*
 * Draws a reel as one SVG string, layered from the back: the rim, the tape seen through three
 * windows, then the window outlines and the hub.
 */
import { area, round } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { dab, fill, line, oval, pen, times } from './brush';
import { darker, lighter } from './colour';

/** One reel of recording tape, seen from its side; its end hangs loose. */
export function tapeReel(x: number, y: number, size: number, rim: string = palette.stone, turn = 0, full = 0.8): string {
  const radius = size / 2;
  const holes = times(3, (index) => {
    const angle = (index / 3) * Math.PI * 2 + turn;
    // Gives a point at a share of the radius, turned away from the window's middle by "off" in
    // radians.
    const wedge = (reach: number, off: number) =>
      pen`${x + Math.cos(angle + off) * radius * reach} ${y + Math.sin(angle + off) * radius * reach}`;
    return `M${wedge(0.34, -0.5)}L${wedge(0.82, -0.42)}Q${wedge(0.92, 0)} ${wedge(0.82, 0.42)}L${wedge(0.34, 0.5)}Z`;
  });
  // The rings shrink from 0.96 to 0.48 of the tape's width: size 100 and full 0.8 give 76.8 down
  // to 38.4.
  const wound = times(5, (index) => oval(x, y, size * full * (0.96 - index * 0.12)));
  // The clip shows tape only inside the windows; with full below about 0.3 none would be seen.
  return (
    area(oval(x, y, size), round(lighter(rim, 0.5), rim, darker(rim, 0.3))) +
    clipped(
      holes,
      fill(oval(x, y, size * full), '#5a2f26') +
        line(wound, '#93563f', size * 0.012, 0.9) +
        fill(dab(x - radius * 0.4, y - radius * 0.4, size * 0.5, -0.8, 0.2), '#d99a78', 0.4),
    ) +
    line(holes, darker(rim, 0.4), size * 0.016) +
    line(oval(x, y, size * 0.96), lighter(rim, 0.7), size * 0.02, 0.8) +
    area(oval(x, y, size * 0.26), round('#ffffff', rim, darker(rim, 0.4))) +
    fill(oval(x, y, size * 0.1), darker(palette.woodDark, 0.4))
  );
}
