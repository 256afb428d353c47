/*
 * Builds the title picture as one string of SVG, later pieces over earlier ones: sprigs, locket,
 * two arched lines of lettering, then butterflies. The locket is an icon of its own, which the
 * logo places by its middle and size. Only positions across and the span of the arches follow the
 * given width; heights and sizes stay fixed.
 */
import { mix } from '../kit/colour';
import { area, line, round } from '../kit/paint';
import { goldenWords } from './effects/goldenWords';
import { daisy, leaf, rose } from './flowers';
import { butterfly } from './icons/goods';
import { icon } from './icons/icon';
import { goldShine, lifted, solid, tones } from './paint';
import { circle, spark } from './shapes';

const heart = 'M50,76C28,60 20,49 20,38C20,29 27,24 34,24C41,24 47,28 50,35C53,28 59,24 66,24C73,24 80,29 80,38C80,49 72,60 50,76Z';

/** The keepsake: a golden locket with a ruby heart on its lid. */
export const locket = icon(() => {
  const { gold, ruby } = tones;
  // Beads at radius 40 run midway between the inner disc at 34 and the outer edge at 46.
  const rim = Array.from({ length: 28 }, (_, at) => {
    const angle = (at / 28) * Math.PI * 2;
    return circle(50 + Math.cos(angle) * 40, 54 + Math.sin(angle) * 40, 1.9);
  }).join('');
  // The hanging ring comes first, because the disc, whose top is at 8, has to cover the ring's
  // foot.
  return (
    line(circle(50, 5, 7), gold.edge, 7) +
    line(circle(50, 5, 7), gold.base, 3.6) +
    solid(circle(50, 54, 46), gold, { edge: 2.6, depth: 7 }) +
    area(rim, goldShine) +
    area(circle(50, 54, 34), round(mix(gold.light, '#ffffff', 0.3), gold.base, gold.dark)) +
    line(circle(50, 54, 34), gold.edge, 1.4, 'opacity="0.7"') +
    `<g transform="translate(50 56) scale(0.78) translate(-50 -50)">${solid(heart, ruby, { edge: 2.6, depth: 6 })}${area(spark(34, 36, 9), '#ffffff')}</g>`
  );
});

/** The name of the game. */
export function logo(width: number): string {
  const middle = width / 2;
  const sprig = (side: 1 | -1) => {
    // Each tilt takes the sign of its side, so the sprigs mirror each other: -0.22 on the right
    // becomes π + 0.22 on the left.
    const out = side === 1 ? 0 : Math.PI;
    const x = middle + side * 62;
    return (
      leaf(x, 66, 58, out - 0.22 * side) +
      leaf(x + side * 6, 70, 50, out + 0.3 * side) +
      leaf(x + side * 26, 62, 40, out - 0.62 * side) +
      rose(x + side * 4, 64, 20) +
      daisy(x + side * 34, 68, 12)
    );
  };
  return (
    lifted(sprig(-1) + sprig(1), 4) +
    lifted(locket({ x: middle, y: 62, size: 118 }), 5) +
    goldenWords('Orvia’s', { x: middle, y: 150, size: 92, arch: { span: width, rise: 16 } }) +
    goldenWords('Keepsake', { x: middle, y: 236, size: 118, arch: { span: width, rise: 16 } }) +
    lifted(butterfly({ x: width - 66, y: 118, size: 74, rotation: 22 }) + butterfly({ x: 64, y: 142, size: 50, rotation: -24 }), 4)
  );
}
