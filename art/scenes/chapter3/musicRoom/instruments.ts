/*
 * Builds large instruments and a chandelier as strings of SVG markup. The drawings are pure:
 * shapes are worked out from the size passed in, then joined with + from back to front, so the
 * order of the terms decides what covers what. Instruments grow upwards into negative y from a
 * foot at 0, while the chandelier hangs down into positive y. Paths needed more than once, such as
 * an outline that is filled, clipped to and stroked, are computed first and shared, so those
 * layers keep the same edge.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { metal } from '../../lib/metal';
import { blend, blurred, solid } from '../../lib/shading';

/** The large instruments of the orchestra, in centimetres, their foot at (0, 0). */

/** A double bass or a cello, by its height; it leans a little. */
export function bassViol(height: number, colour = '#a8552a', lean = 0): string {
  // The drawing below is made once in fixed units, with 180 standing for the full height, and the
  // group transform resizes it as a whole. A height of 90 gives 0.5, which also thins the strokes:
  // the 1.4 outline comes out as 0.7.
  const scale = height / 180;
  // Right half of the outline, running from the neck at -112 down to -9. The body goes on from
  // there with the same points in reverse order and x negated, so a change to a curve here must be
  // mirrored by hand in the next line or the sides stop matching.
  const half = 'C16 -112 24 -108 26 -96C27 -88 17 -84 16 -74C15 -64 29 -60 31 -44C33 -22 20 -10 0 -9';
  const body = `M0 -112${half}C-20 -10 -33 -22 -31 -44C-29 -60 -15 -64 -16 -74C-17 -84 -27 -88 -26 -96C-24 -108 -16 -112 0 -112Z`;
  // Fifteen strokes, 4 apart, from x = -28 to 28. They run past the waist of the body, which is
  // why they are drawn through the clip.
  const grain = times(15, (index) => pen`M${-28 + index * 4} -110q2 50 0 100`);
  // A side of -1 or 1 multiplies the horizontal offsets, so one description gives both holes as
  // mirror images.
  const hole = (side: number) =>
    line(pen`M${side * 13} -76q${side * 5} 2 ${side * 1} 12t${side * 2} 12`, '#3a1c1c', 2) +
    fill(oval(side * 13, -76, 3) + oval(side * 16, -52, 3), '#3a1c1c');
  const pegs = [-152, -146].map((level) => pen`M-9 ${level}h18`).join('');
  return placed(
    `<g transform="scale(${scale})">${
      line('M0 -8V0', palette.stoneDark, 2) +
      solid(
        fill(body, darker(colour, 0.4)) +
          blend(body, lighter(colour, 0.3), darker(colour, 0.12), 'right') +
          clipped(body, line(grain, darker(colour, 0.4), 0.9, 0.35)),
      ) +
      line(body, darker(colour, 0.55), 1.4, 0.8) +
      fill(dab(-15, -96, 26, 2, 0.2) + dab(-20, -36, 30, 1.4, 0.18), '#ffe6b8', 0.55) +
      hole(-1) +
      hole(1) +
      solid(line(pegs, '#3c2430', 3) + fill('M-3.500 -148H3.500L5 -76H-5Z', '#33202e')) +
      solid(line('M0 -146V-158C0 -168 9 -168 8 -161C7 -156 1 -158 3 -162', darker(colour, 0.1), 5)) +
      solid(fill('M-8 -60H8L6 -67H-6Z', '#e9c48c') + fill('M-4 -46H4L6 -20Q0 -16 -6 -20Z', '#33202e')) +
      line('M-2.700 -146L-4.500 -22M-0.900 -146L-1.500 -22M0.900 -146L1.500 -22M2.700 -146L4.500 -22', '#f6e6c8', 0.6, 0.9)
    }</g>`,
    0,
    0,
    lean,
  );
}

/** A kettle of hammered copper with its skin, on a stand. */
export function kettledrum(width: number, colour = '#c8703c'): string {
  // With a width of 100 the rim lies at -102 and the bowl ends 72 lower, at -30. The gap below it
  // is bridged by the legs.
  const [half, rim] = [width / 2, -width * 1.02];
  const bowl = pen`M${-half} ${rim}C${-half} ${rim + width * 0.56} ${-half * 0.5} ${rim + width * 0.72} 0 ${rim + width * 0.72}C${half * 0.5} ${rim + width * 0.72} ${half} ${rim + width * 0.56} ${half} ${rim}Z`;
  const dents = times(46, (index) => {
    // Scatters the dents without a random source, so the copper looks the same at each drawing. 29
    // shares no factor with 46, so the 46 dents land in 46 different columns; across runs from -1
    // to just under 1 and down from 0 to just under 1. Index 1 gives about 0.26 and 0.35.
    const [across, down] = [((index * 29) % 46) / 23 - 1, ((index * 13) % 37) / 37];
    // The spread narrows with depth, down to about half at the lowest dents, to follow the bowl.
    // Dents that still cross the edge are cut by the clip.
    return oval(across * half * (1 - down * 0.5), rim + width * (0.1 + down * 0.5), 4.5, 3.4);
  });
  const screws = [-0.9, -0.6, -0.2, 0.2, 0.6, 0.9].map((share) => {
    // Follows the front edge of the rim's ellipse: a share of 0.6 gives a root of 0.8, so at width
    // 100 the screw sits 9.6 below the rim's centre line. Shares must stay within -1 to 1, or the
    // root is NaN.
    const [left, top] = [share * half, rim + Math.sqrt(1 - share * share) * width * 0.12];
    return line(pen`M${left} ${top - 2}v${width * 0.14}`, '#e8d8c0', 2) + fill(oval(left, top - 3, 6, 3.6), '#f6ead2');
  });
  // The legs come first so that the bowl hides their upper ends. The skin is smaller than the
  // metal hoop under it, which leaves the hoop visible as a border, and the screws go over both.
  return (
    solid(
      line(pen`M${-half * 0.7} ${rim * 0.55}L${-half * 0.9} 0M${half * 0.7} ${rim * 0.55}L${half * 0.9} 0M0 ${rim * 0.3}V4`, '#5b4452', 4),
    ) +
    solid(blend(bowl, lighter(colour, 0.45), darker(colour, 0.34), 'right')) +
    clipped(
      bowl,
      fill(dents, lighter(colour, 0.6), 0.28) + fill(dab(-half * 0.52, rim + width * 0.36, width * 0.5, 1.3, 0.16), '#fff0d0', 0.6),
    ) +
    solid(metal(oval(0, rim, width + 4, width * 0.28), palette.goldDark)) +
    blend(oval(0, rim - 1, width - 3, width * 0.235), '#fffaf0', '#e3d0b4') +
    fill(oval(half * 0.2, rim + width * 0.03, width * 0.3, width * 0.07), '#b99d80', 0.35) +
    solid(screws.join(''))
  );
}

/** The big drum of the orchestra on its cradle, its skin towards the viewer. */
export function bassDrum(size: number): string {
  const [middle, ring] = [-size * 0.58, mix(palette.rubyDark, palette.ruby, 0.3)];
  // The studs sit at 0.46 of the size from the centre, between the skin's edge at 0.42 and the
  // outer edge at 0.5. Their own width of 6 does not grow with the drum.
  const lacing = times(14, (index) => {
    const angle = (index / 14) * Math.PI * 2;
    return oval(Math.cos(angle) * size * 0.46, middle + Math.sin(angle) * size * 0.46, 6);
  });
  // The angles cover half a turn in steps of 22.5 degrees.
  const star = times(8, (index) => dab(0, middle, size * 0.52, (index / 8) * Math.PI, 0.06));
  return (
    solid(line(pen`M${-size * 0.4} 0L${size * 0.3} ${-size * 0.3}M${size * 0.4} 0L${-size * 0.3} ${-size * 0.3}`, palette.woodDark, 6)) +
    solid(blend(oval(size * 0.09, middle, size * 0.98), darker(ring, 0.2), darker(ring, 0.5))) +
    solid(blend(oval(0, middle, size), lighter(ring, 0.25), darker(ring, 0.2)) + fill(lacing, palette.gold)) +
    blend(oval(0, middle, size * 0.84), '#fff7e4', '#dfc9a6') +
    line(oval(0, middle, size * 0.7), palette.goldDark, 1.6, 0.8) +
    fill(star, palette.goldDark, 0.75) +
    fill(oval(0, middle, size * 0.2), ring) +
    line(
      pen`M${-size * 0.03} ${middle + size * 0.05}v${-size * 0.1}l${size * 0.08} ${-size * 0.02}v${size * 0.1}`,
      palette.cream,
      size * 0.02,
    ) +
    fill(
      oval(-size * 0.05, middle + size * 0.05, size * 0.05, size * 0.04) +
        oval(size * 0.03, middle + size * 0.03, size * 0.05, size * 0.04),
      palette.cream,
    )
  );
}

/** A chandelier of cut glass; it hangs from (0, 0) and is drawn as large as it is seen. */
export function crystalChandelier(width: number, drop: number): string {
  const half = width / 2;
  const [crown, ring] = [drop * 0.42, drop * 0.68];
  // Hangs count + 1 beads, both ends included, on a line bent by half a sine wave: the sag is zero
  // at the ends and full in the middle. A positive sag bends downwards, a negative one upwards. A
  // count of 0 would divide by zero.
  const strand = (fromX: number, fromY: number, toX: number, toY: number, sag: number, count: number) =>
    times(count + 1, (index) => {
      const share = index / count;
      return oval(fromX + (toX - fromX) * share, fromY + (toY - fromY) * share + Math.sin(share * Math.PI) * sag, 3.6);
    });
  // The arms and the candles both read these points, so they meet. Lamps nearer the middle stand
  // higher: at share 1 the lamp is 8 above the ring, at 0.28 about 13.
  const lamps = [-1, -0.68, -0.28, 0.28, 0.68, 1].map((share) => [share * half, ring - 8 - (1 - Math.abs(share)) * 7] as const);
  // Thirteen strands of ten beads fan out from the crown to the ring. The negative sag, -6 in the
  // middle to -11 at the sides, lifts them into a tent shape.
  const curtain = times(13, (index) => {
    const share = (index - 6) / 6;
    return strand(share * 9, crown, share * half * 0.8, ring + 4, -6 - Math.abs(share) * 5, 9);
  });
  // Eleven strands start just under the ring and gather within 5 of the centre near the bottom,
  // bulging downwards by 7.
  const bowl = times(11, (index) => {
    const share = (index - 5) / 5;
    return strand(share * half * 0.78, ring + 5, share * 5, drop - 10, 7, 7);
  });
  const drops = times(15, (index) => {
    const share = (index - 7) / 7;
    return dab(share * half * 0.92, ring + 16 - Math.abs(share) * 4, 13, Math.PI / 2, 0.3);
  });
  return (
    line(pen`M0 0V${crown}`, palette.goldDark, 3) +
    solid(metal(oval(0, crown, 24, 9), palette.goldDark) + fill(oval(0, crown - 12, 10, 14), '#f0fbf6')) +
    blurred(fill(oval(0, ring, width * 0.9, drop * 0.5), '#fff2c8', 0.4), 8) +
    fill(curtain, '#dff2ec', 0.95) +
    fill(bowl, '#cfe6e2', 0.95) +
    solid(
      lamps.map(([x, y]) => line(pen`M0 ${ring + 4}C${x * 0.5} ${ring + 18} ${x} ${ring + 12} ${x} ${y + 4}`, palette.gold, 3)).join(''),
    ) +
    fill(drops, '#f4fffa') +
    line(drops, '#9fc4c0', 0.5, 0.7) +
    lamps
      .map(
        ([x, y]) =>
          solid(metal(oval(x, y + 3, 14, 5), palette.gold) + fill(pen`M${x - 2.5} ${y + 2}v-14h5v14Z`, '#fff6e0')) +
          blurred(fill(oval(x, y - 18, 18, 22), '#ffdf90', 0.7), 3) +
          fill(pen`M${x} ${y - 11}q-4.500 -5 0 -13q4.500 8 0 13Z`, '#fffbe6'),
      )
      .join('') +
    solid(fill(oval(0, drop - 4, 9, 11), '#e8faf4'))
  );
}
