/*
 * Builds the SVG markup of a musical box with a turning figure inside it. One number, counted in
 * whole turns, becomes an angle; its cosine says how far the figure points sideways and its sine
 * how far she points towards the viewer. Limbs, hair, face and skirt follow from those two values.
 * The box draws the figure twice, once behind the glass half a turn on and once in front. No state
 * is kept between calls, so the same time gives the same pose, and the order of the joined strings
 * decides what covers what.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, solid } from '../../lib/shading';

const walnut = mix(palette.wood, palette.rubyDark, 0.35);
const tulle = '#f9c9cf';
const skin = '#f2c9a4';

/** The little dancer, on her toe at (0, 0), turned so far round herself (0 to 1). */
function dancer(turned: number): string {
  // Sine and cosine repeat, so 1.25 gives the same pose as 0.25 and the caller may let the time
  // run on past 1.
  const angle = turned * Math.PI * 2;
  const [across, towards] = [Math.cos(angle), Math.sin(angle)];
  const pleats = times(14, (index) => {
    const at = (index / 14) * Math.PI * 2 + angle;
    // Pleats on the far side are left out. At no turn, indexes 0 to 7 pass and 8 to 13, with sines
    // of -0.43 or less, are dropped.
    return Math.sin(at) > -0.1 ? pen`M${Math.cos(at) * 3} -28L${Math.cos(at) * 19} ${-24 + Math.sin(at) * 4}` : '';
  });
  const knee = across * 9;
  // One arm is painted before the body and the other after the head, and the sign of towards picks
  // which, so the nearer arm passes in front of her.
  const raised = (side: 1 | -1) => {
    // The elbow stands 4 out when she faces the viewer and 11 out when she is sideways.
    const elbow = side * (4 + Math.abs(across) * 7);
    return pen`M${side * 3 * Math.max(0.4, Math.abs(across))} -43Q${elbow * 1.3} -50 ${elbow * 0.7} -60Q${elbow * 0.4} -64 ${side * 0.8} -65`;
  };
  const bun = fill(oval(-towards * 0.4 - across * 2.6, -56, 5), '#6b3a2c');
  // The fringe below tests the same -0.3; change both together, or eyes will appear on the back of
  // her head.
  const face =
    towards > -0.3
      ? fill(oval(across * 1.2 - 1, -52, 1, 1.3) + oval(across * 1.2 + 1.7, -52, 1, 1.3), '#4a2c38') +
        line(pen`M${across * 1.2 - 0.6} -50q1 0.800 1.800 0`, palette.ruby, 0.7)
      : '';
  return (
    line(pen`M0 -24L${knee} -18L0 -11`, darker(skin, 0.12), 3) +
    line('M0 -26V-3', skin, 3.2) +
    fill('M-1.600 -7H1.600L0.500 0H-0.500Z', palette.ruby) +
    line(raised(towards > 0 ? -1 : 1), darker(skin, 0.12), 2.2) +
    solid(fill(oval(0, -24, 42, 11), darker(tulle, 0.12)) + fill(oval(0, -26, 36, 9), tulle)) +
    line(pleats, '#fff4f2', 0.9, 0.9) +
    solid(fill('M-4.500 -28L-3.400 -43Q0 -40 3.400 -43L4.500 -28Z', palette.ruby)) +
    fill(oval(0, -45, 3, 5), skin) +
    bun +
    fill(oval(0, -52, 8.6, 9.6), darker(skin, 0.3)) +
    fill(oval(0, -52, 8, 9), skin) +
    fill(
      towards > -0.3 ? 'M-4.200 -52C-5 -58 5 -58 4.200 -52Q0 -56 -4.200 -52Z' : 'M-4.200 -51C-5 -58 5 -58 4.200 -51Q0 -47 -4.200 -51Z',
      '#6b3a2c',
    ) +
    face +
    line(raised(towards > 0 ? 1 : -1), skin, 2.2) +
    fill(dab(0, -57, 5, 0, 0.4), palette.goldLight)
  );
}

/**
 * A musical box whose dancer turns while her mirror shows her from behind; (x, y) is the middle of its foot.
 * Everything is drawn anew at each moment, so it covers its painted self.
 */
export function musicalBox(x: number, y: number, size: number, time = 0): string {
  const glass = 'M-26 -24V-74Q-26 -82 -18 -82H18Q26 -82 26 -74V-24Z';
  const inlay = times(7, (index) => dab(-24 + index * 8, -9, 8, 0.8, 0.4) + dab(-24 + index * 8, -9, 8, -0.8, 0.4));
  const teeth = times(16, (index) => pen`M${-24 + index * 3.2} -25v3`);
  // Half a turn reverses her and the negative scale flips her again, so both figures lean the same
  // way: at time 0 the knee is at 9 in front and at 7.2 in the glass. Her toe lands at -28 * 0.8 -
  // 5 = -27.4, nearly level with the -27 of the dancer in front.
  const mirrored = `<g transform="translate(0 -5) scale(-0.8 0.8)" opacity="0.6">${placed(dancer(time + 0.5), 0, -28)}</g>`;
  return `<g transform="translate(${x} ${y}) scale(${size / 90})">${
    solid(fill('M-32 -20V-78Q-32 -88 -22 -88H22Q32 -88 32 -78V-20Z', walnut)) +
    blend(glass, '#cfe4e6', '#8fb0b8') +
    clipped(glass, mirrored + fill('M-26 -40L10 -82H20L-26 -28Z', '#ffffff', 0.4)) +
    line(glass, palette.gold, 2) +
    solid(blend('M-34 -20L-29 -29H29L34 -20Z', palette.rubyDark, darker(palette.rubyDark, 0.3))) +
    line(teeth, palette.goldLight, 1) +
    solid(fill(oval(0, -26, 22, 7), palette.goldDark) + fill(oval(0, -27, 18, 5), palette.goldLight)) +
    placed(dancer(time), 0, -27) +
    solid(blend('M-35 -20H35L33 -2H-33Z', lighter(walnut, 0.2), darker(walnut, 0.2)) + fill('M-36 -3H36V1H-36Z', darker(walnut, 0.2))) +
    fill(inlay, palette.gold) +
    solid(line('M34 -10h7v-5', palette.gold, 2.4) + fill(oval(41, -16, 5), palette.cream))
  }</g>`;
}
