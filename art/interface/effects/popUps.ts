import { mix } from '../../kit/colour';
import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { butterfly, energy, ruby } from '../icons/goods';
import { goldShine, tones } from '../paint';
import { box, circle } from '../shapes';
import { confetti, fadeOut, flyingSparks, glow, rays, runningRing, sheen, slowingDown, swell, twinkle } from './light';

/** Effects of pop-ups and counters, one drawing per moment. In a loop time 1 is time 0 again. */

/** Golden dust that floats and twinkles over a square with soft edges: it may be stretched behind a panel. */
export const floatingDust = (size: number, time: number): string =>
  Array.from({ length: 30 }, (_, at) => {
    const chance = random(at + 3);
    const age = (time + chance.next()) % 1;
    const [x, y] = [chance.between(0.12, 0.88) * size, chance.between(0.2, 0.92) * size - age * size * 0.1];
    return twinkle(x, y, size * chance.between(0.012, 0.034), Math.sin(age * Math.PI) ** 2);
  }).join('');

/** A star of light that flares up and fades. */
export function lensSparkle(size: number, time: number): string {
  const flare = (x: number, y: number, reach: number, start: number) =>
    twinkle(x * size, y * size, reach * size, swell((time + start) % 1, 0, 0.6));
  return flare(0.16, 0.17, 0.15, 0) + flare(0.86, 0.82, 0.13, 0.45) + flare(0.88, 0.14, 0.1, 0.7);
}

/** A golden ornament along the head of a panel; a light runs from its middle to its ends. */
export function runningOrnament(width: number, height: number, time: number): string {
  const [x, y] = [width / 2, height / 2];
  const side = (way: 1 | -1) => {
    const at = (share: number) => x + way * width * 0.46 * share;
    const curl = `M${at(0.12)},${y}C${at(0.3)},${y - 16} ${at(0.42)},${y + 16} ${at(0.6)},${y}S${at(0.84)},${y - 9} ${at(0.94)},${y}`;
    return (
      line(curl, tones.gold.dark, 3.2) +
      line(curl, goldShine, 1.2) +
      [0.28, 0.5, 0.72]
        .map((share, place) => twinkle(at(share), y + (place % 2 ? 6 : -6), 10, swell((time + 1 - share) % 1, 0, 0.5)))
        .join('') +
      area(circle(at(0.96), y, 4), tones.gold.base)
    );
  };
  return side(1) + side(-1) + twinkle(x, y, 17, 0.55 + 0.45 * Math.cos(time * Math.PI * 2));
}

/** A light that runs over a button of any look; the game lays it over the button and may stretch it. */
export function buttonLight(width: number, height: number, time: number): string {
  const rim = box(9, 11, width - 18, height - 22, (height - 22) * 0.36);
  const pulse = Math.sin(time * Math.PI) ** 2;
  return (
    (pulse > 0.03 ? line(rim, tones.sun.light, 2 + pulse * 3, `opacity="${pulse * 0.75}" filter="blur(1.2px)"`) : '') +
    sheen(rim, width, height, time * 1.5, 0.55)
  );
}

/** Sparks around a number that changes. Nothing is left before and after. */
export const countSparkle = (width: number, height: number, time: number): string =>
  time <= 0 || time >= 1
    ? ''
    : `<g transform="translate(${width / 2} ${height / 2}) scale(1 ${(height / width) * 1.15}) translate(${-width / 2} ${-width / 2})">${flyingSparks(width / 2, width / 2, width * 0.47, 14, time, 31)}</g>` +
      area(box(width * 0.15, height * 0.2, width * 0.7, height * 0.6, height * 0.3), fading(tones.sun.light, 0.1, swell(time, 0, 1) * 0.7));

/** Goods land in their counter: a burst of gold. */
export const landingBurst = (size: number, time: number): string =>
  glow(size / 2, size / 2, (size / 2) * (0.4 + 0.56 * slowingDown(time)), swell(time, -0.3, 0.7)) +
  runningRing(size / 2, size / 2, size * 0.42, time) +
  flyingSparks(size / 2, size / 2, size * 0.44, 14, time, 17);

/** Rubies and splinters of light fly apart and sink. */
export function rubyBurst(size: number, time: number): string {
  const middle = size / 2;
  const stones = Array.from({ length: 16 }, (_, at) => {
    const chance = random(at + 40);
    const angle = (at / 16) * Math.PI * 2 + chance.between(-0.15, 0.15);
    const distance = size * chance.between(0.2, 0.4) * slowingDown(time);
    const strength = Math.min(1, time * 10) * fadeOut(time, 0.6);
    const place = {
      x: middle + Math.cos(angle) * distance,
      y: middle + Math.sin(angle) * distance + size * 0.14 * time ** 2,
      size: size * chance.between(0.06, 0.12),
      rotation: time * 300 * (at % 2 ? 1 : -1),
    };
    return strength < 0.02 ? '' : `<g opacity="${strength}">${ruby(place)}</g>`;
  });
  return (
    glow(middle, middle, middle * 0.8, swell(time, -0.2, 0.6)) + stones.join('') + flyingSparks(middle, middle, middle * 0.9, 14, time, 6)
  );
}

/** Something great is finished: light, stars and paper snippets. */
export const celebration = (size: number, time: number): string =>
  glow(size / 2, size / 2, size * 0.42, swell(time, -0.2, 0.7)) +
  rays(size / 2, size / 2, size * 0.46 * slowingDown(time), time * 0.6, swell(time, 0, 0.8)) +
  confetti(size / 2, size * 0.62, size * 0.48, 60, time, 9) +
  flyingSparks(size / 2, size / 2, size * 0.45, 20, time, 14);

/** A white burst that the game tints. */
export function whiteBurst(size: number, time: number): string {
  const middle = size / 2;
  const chance = random(12);
  const strength = Math.min(1, time * 10) * fadeOut(time, 0.35);
  const splinters = Array.from({ length: 22 }, (_, at) => {
    const angle = (at / 22) * Math.PI * 2 + chance.between(-0.1, 0.1);
    const [reach, long] = [middle * chance.between(0.5, 0.95) * slowingDown(time), middle * chance.between(0.1, 0.24) * (1 - time)];
    return `M${middle + Math.cos(angle) * (reach - long)},${middle + Math.sin(angle) * (reach - long)}L${middle + Math.cos(angle) * reach},${middle + Math.sin(angle) * reach}`;
  });
  return strength < 0.02
    ? ''
    : `<g opacity="${strength}">${area(circle(middle, middle, middle * (0.3 + 0.5 * slowingDown(time))), fading('#ffffff', 0.15, 0.9 * (1 - time)))}${line(splinters.join(''), '#ffffff', size * 0.022)}</g>`;
}

/** Rockets that burst side by side, each in its colour. */
export function fireworks(width: number, height: number, time: number): string {
  const rockets = [
    [0.2, 0.34, 0, tones.ruby.light],
    [0.5, 0.24, 0.3, tones.sun.base],
    [0.8, 0.36, 0.55, tones.blue.light],
    [0.36, 0.5, 0.75, tones.leaf.light],
    [0.66, 0.52, 0.15, tones.violet.light],
  ] as const;
  return rockets
    .map(([shareX, shareY, start, colour], number) => {
      const age = (time + start) % 1;
      const [x, y] = [width * shareX, height * shareY];
      if (age < 0.25) {
        const rise = age / 0.25;
        const top = height - (height - y) * slowingDown(rise);
        return line(`M${x},${top}V${Math.min(height, top + 34)}`, colour, 4, `opacity="${1 - rise * 0.5}"`);
      }
      const burst = (age - 0.25) / 0.75;
      const chance = random(number + 5);
      const strength = fadeOut(burst, 0.35);
      const sparks = Array.from({ length: 26 }, (_, at) => {
        const angle = (at / 26) * Math.PI * 2;
        const reach = height * (at % 2 ? 0.22 : 0.32) * chance.between(0.85, 1.1) * slowingDown(burst);
        return circle(x + Math.cos(angle) * reach, y + Math.sin(angle) * reach + height * 0.1 * burst ** 2, 4.6 * (1 - burst * 0.6));
      });
      return strength < 0.02
        ? ''
        : `<g opacity="${strength}">${area(circle(x, y, height * 0.34 * slowingDown(burst)), fading(colour, 0.1, 0.5 * (1 - burst)))}${area(sparks.join(''), colour)}${area(circle(x, y, 16 * (1 - burst)), '#ffffff')}</g>`;
    })
    .join('');
}

/** A bolt on its way to the energy bar. */
export const flyingBolt = (width: number, height: number, time: number): string =>
  glow(width / 2, height / 2, width / 2, 0.4 + 0.25 * Math.sin(time * Math.PI * 2)) +
  energy({ x: width / 2, y: height / 2, size: height * 0.82, rotation: Math.sin(time * Math.PI * 2) * 9 });

/** Waiting: a butterfly flies around a ring and draws a tail of light. Time 1 is time 0 again. */
export function circlingButterfly(size: number, time: number): string {
  const middle = size / 2;
  const radius = size * 0.29;
  const around = (turn: number): [number, number] => {
    const angle = (time - turn) * Math.PI * 2 - Math.PI / 2;
    return [middle + Math.cos(angle) * radius, middle + Math.sin(angle) * radius];
  };
  const tail = Array.from({ length: 70 }, (_, at) => {
    const age = at / 70;
    return area(
      circle(...around(age * 0.72), size * 0.045 * (1 - age) + 0.6),
      mix('#ffffff', tones.sun.base, Math.min(1, age * 2)),
      `opacity="${(1 - age) ** 1.4}"`,
    );
  });
  const [x, y] = around(0);
  const beat = 0.74 + 0.26 * Math.cos(time * Math.PI * 2 * 4);
  const flight = `translate(${x} ${y}) rotate(${time * 360 + 90}) scale(${beat} 1)`;
  return (
    line(circle(middle, middle, radius), palette.goldLight, size * 0.025, 'opacity="0.35"') +
    tail.reverse().join('') +
    glow(x, y, size * 0.2, 0.8) +
    `<g transform="${flight}">${butterfly({ x: 0, y: 0, size: size * 0.37 })}</g>`
  );
}
