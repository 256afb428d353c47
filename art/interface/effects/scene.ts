import { area, down, fading, line } from '../../kit/paint';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { dogFaces } from '../../people/dog';
import { dogAtBar, dogBar } from '../icons/dogAtBar';
import { goldLine } from '../materials';
import { tones } from '../paint';
import { box, circle, polygon } from '../shapes';
import { fadeOut, flyingSparks, glow, runningRing, slowingDown, swell, twinkle } from './light';

/** Effects over a hidden-object scene, one drawing per moment. */

/** A magnifying glass closes in on the hinted thing and flashes. */
export function hintFlash(size: number, time: number): string {
  const middle = size / 2;
  const radius = middle * (0.9 - 0.42 * slowingDown(Math.min(1, time / 0.45)));
  const strength = Math.min(1, time * 6) * fadeOut(time, 0.7);
  const ring =
    strength < 0.02
      ? ''
      : `<g opacity="${strength}">${area(circle(middle, middle, radius), fading('#ffffff', 0.5, 0.35))}${goldLine(circle(middle, middle, radius), 9)}</g>`;
  return (
    glow(middle, middle, middle * 0.95, swell(time, 0.25, 1)) +
    ring +
    (time > 0.4 ? flyingSparks(middle, middle, middle * 0.9, 12, (time - 0.4) / 0.6, 5) : '')
  );
}

/** Dust that lights up where the sun catches it. Time 1 is time 0 again. */
export function motes(width: number, height: number, time: number): string {
  const chance = random(17);
  return Array.from({ length: 90 }, () => {
    const [x, y, size, start] = [chance.between(0, width), chance.between(0, height * 0.92), chance.between(1.5, 4.5), chance.next()];
    const age = (time + start) % 1;
    const strength = Math.sin(age * Math.PI) ** 2 * 0.75;
    return strength < 0.05 ? '' : area(circle(x + age * 9, y - age * 14, size * 2), fading('#fff3c8', 0.12, strength));
  }).join('');
}

/** Slanting rain; every drop falls into the place of the next one. */
export function rain(width: number, height: number, time: number): string {
  const chance = random(23);
  const [step, lean] = [144, 0.22];
  const drops = Array.from({ length: 90 }, () => {
    const [x, y, length] = [chance.between(0, width + 100), chance.between(0, step), chance.between(18, 46)];
    return Array.from({ length: Math.ceil(height / step) + 1 }, (_, row) => {
      const top = y + (row - 1 + time) * step;
      return `M${x - top * lean},${top}l${-length * lean},${length}`;
    }).join('');
  });
  return clipped(box(0, 0, width, height), line(drops.join(''), '#e6f2ff', 1.6, 'opacity="0.5"'));
}

/** She barks twice: every time the mouth opens wide and the head goes up. */
export function barking(time: number): string {
  const bark = inSteps(Math.abs(Math.sin(time * Math.PI * 2)));
  const { happy, barking } = dogFaces;
  const between = (from: number, to: number) => from + (to - from) * bark;
  const face = {
    mouth: between(happy.mouth * 0.5, barking.mouth),
    ears: between(happy.ears, barking.ears),
    eyes: between(happy.eyes, barking.eyes),
  };
  return dogAtBar(face, bark * 4);
}

/** The mouth closes through the same pictures through which it opened. */
const inSteps = (bark: number) => Math.round(bark * 20) / 20;

/** Where the dog's head lies in the two effects of a charged hint. */
const charged = (width: number, height: number) => ({ x: width / 2 - 8, y: height / 2 + 40 });

/** The hint is charged: light falls on the dog from above. */
export function lightFromAbove(width: number, height: number, time: number): string {
  const { x, y } = charged(width, height);
  const strength = swell(time, -0.05, 1);
  if (strength < 0.02) return '';
  const beam = polygon(`${x - 26},0 ${x + 26},0 ${x + 78},${y + 30} ${x - 78},${y + 30}`, 10);
  const chance = random(9);
  const dust = Array.from({ length: 16 }, () => {
    const fall = (chance.next() + time * 0.9) % 1;
    return twinkle(
      x + chance.between(-1, 1) * (24 + fall * 44),
      fall * (y + 20),
      chance.between(4, 9),
      Math.sin(fall * Math.PI) * strength,
    );
  });
  const light = down(`rgba(255,236,170,${0.15 * strength})`, `rgba(255,236,170,${0.62 * strength})`, `rgba(255,226,140,0)`);
  return area(beam, light, 'filter="blur(5px)"') + glow(x, y, 70, strength * 0.7) + dust.join('');
}

/** The hint is charged: rings of light run outwards around the dog. */
export function lightAround(width: number, height: number, time: number): string {
  const { x, y } = charged(width, height);
  const ring = (start: number) => (time > start ? runningRing(0, 0, 140, (time - start) / (1 - start)) : '');
  return `<g transform="translate(${x} ${y}) scale(1 0.5)">${ring(0) + ring(0.3)}</g>${flyingSparks(x, y, 92, 12, time, 4)}`;
}

/** The found dog jumps up into her place in the word bar, and the arc above her lights up. */
export function dogMovesIn(width: number, height: number, time: number): string {
  const x = width / 2 - 6;
  const floor = height / 2 + 42;
  const rise = Math.min(1, time / 0.4);
  const y = floor + 100 * (1 - rise) ** 2 - 26 * Math.sin(rise * Math.PI) * rise;
  const share = Math.max(0, Math.min(1, (time - 0.45) / 0.4));
  const angle = (at: number) => 4.08 + 1.278 * at;
  const point = (at: number) => `${x + Math.cos(angle(at)) * 244},${floor + 187 + Math.sin(angle(at)) * 244}`;
  const arc = share > 0.01 ? line(`M${point(0)}A244,244 0 0 1 ${point(share)}`, tones.sun.base, 8, `opacity="${fadeOut(time, 0.85)}"`) : '';
  return (
    glow(x, floor, 84, swell(time, 0.35, 1)) +
    arc +
    `<g transform="translate(${x - dogBar.width / 2} ${y - dogBar.height / 2})">${dogAtBar(dogFaces.happy)}</g>` +
    (time > 0.4 ? flyingSparks(x, floor, 96, 10, (time - 0.4) / 0.6, 6) : '')
  );
}

/** An object is found: a flash, a golden ring and sparks. */
export function foundBurst(size: number, time: number): string {
  const middle = size / 2;
  return (
    glow(middle, middle, middle * (0.5 + 0.5 * slowingDown(time)), swell(time, -0.25, 0.6)) +
    runningRing(middle, middle, middle * 0.68, time) +
    flyingSparks(middle, middle, middle * 0.88, 16, time, 7)
  );
}
