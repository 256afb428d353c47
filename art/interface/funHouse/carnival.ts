import { mix } from '../../kit/colour';
import { across, area, down, fading, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { goldLine, planks } from '../materials';
import { lifted, type Tone, tones } from '../paint';
import { box, circle, type Point } from '../shapes';

/** What makes a room a carnival: stripes, bulbs, drapes and painted boards. */

/** Warm bulbs in little brass sockets; without light they are dull glass. */
export function bulbs(places: readonly Point[], radius: number, lit = true): string {
  const all = (size: number) => places.map(([x, y]) => circle(x, y, size)).join('');
  const shine = lit ? places.map(([x, y]) => area(circle(x, y, radius * 2.6), fading(tones.sun.base, 0.15, 0.55))).join('') : '';
  const glass = lit ? tones.sun.light : mix(palette.stone, palette.wood, 0.35);
  const glint = places.map(([x, y]) => circle(x - radius * 0.3, y - radius * 0.3, radius * 0.36)).join('');
  return (
    area(all(radius * 1.28), tones.gold.edge) + shine + area(all(radius), glass) + area(glint, '#ffffff', `opacity="${lit ? 0.95 : 0.3}"`)
  );
}

/** Places in even steps along a straight line, both ends included. */
export const between = ([fromX, fromY]: Point, [toX, toY]: Point, count: number): Point[] =>
  Array.from({ length: count }, (_, at) => {
    const share = count > 1 ? at / (count - 1) : 0;
    return [fromX + (toX - fromX) * share, fromY + (toY - fromY) * share];
  });

/** Places in even steps round a circle. */
export const around = (x: number, y: number, radius: number, count: number): Point[] =>
  Array.from({ length: count }, (_, at) => {
    const angle = (at / count) * Math.PI * 2;
    return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
  });

/** A wire that sags between two points and carries bulbs. */
export function garland([fromX, fromY]: Point, [toX, toY]: Point, sag: number, count: number, radius = 5): string {
  const places = Array.from({ length: count }, (_, at): Point => {
    const share = (at + 0.5) / count;
    return [fromX + (toX - fromX) * share, fromY + (toY - fromY) * share + 4 * sag * share * (1 - share) + radius];
  });
  const wire = `M${fromX},${fromY}Q${(fromX + toX) / 2},${(fromY + toY) / 2 + 2 * sag} ${toX},${toY}`;
  return line(wire, palette.woodDark, 2.4) + bulbs(places, radius);
}

/** Upright stripes in two colours. */
export function stripes(x: number, y: number, width: number, height: number, stripe: number, [first, second]: [string, string]): string {
  const bands = Array.from({ length: Math.ceil(width / stripe / 2) }, (_, at) => {
    const left = x + at * stripe * 2 + stripe;
    return left < x + width ? box(left, y, Math.min(stripe, x + width - left), height) : '';
  });
  return area(box(x, y, width, height), first) + area(bands.join(''), second);
}

/** A striped awning whose lower edge hangs in scallops with a golden seam. */
export function awning(x: number, y: number, width: number, height: number, count: number, colours: readonly Tone[]): string {
  const step = width / count;
  const drop = step * 0.5;
  const flaps = Array.from({ length: count }, (_, at) => {
    const left = x + at * step;
    const tone = colours[at % colours.length]!;
    const flap = `M${left},${y}H${left + step}V${y + height - drop}a${step / 2},${drop} 0 0 1 ${-step},0Z`;
    return area(flap, down(tone.dark, tone.base, tone.base, tone.light)) + line(flap, tone.edge, 1, 'opacity="0.4"');
  });
  const seam = Array.from({ length: count }, (_, at) => `M${x + at * step},${y + height - drop}a${step / 2},${drop} 0 0 0 ${step},0`);
  return lifted(flaps.join('') + line(seam.join(''), tones.gold.edge, 5) + line(seam.join(''), tones.gold.light, 2.6), 5);
}

/** A curtain at the left edge, drawn aside; its folds fall from the rail. */
export function sideCurtain(width: number, height: number): string {
  const { ruby, gold } = tones;
  const deep = mix(ruby.edge, palette.night, 0.3);
  // Each fold falls from the rail to the tie and opens again below it.
  const fold = (from: number, to: number) =>
    `M${from * width},0H${to * width}C${to * width},210 ${to * width * 0.52},330 ${to * width * 0.44},400C${to * width * 0.5},500 ${to * width * 0.8},560 ${to * width * 0.84},${height}H${from * width * 0.84}C${from * width * 0.8},560 ${from * width * 0.5},500 ${from * width * 0.44},400C${from * width * 0.52},330 ${from * width},210 ${from * width},0Z`;
  const folds = [0, 0.24, 0.5, 0.74].map((from, at) =>
    area(fold(from, [0.26, 0.52, 0.76, 0.97][at]!), across(deep, ruby.dark, ruby.base, ruby.light, ruby.base, ruby.dark)),
  );
  const edge = `M${width * 0.95},0C${width * 0.95},210 ${width * 0.49},330 ${width * 0.42},400C${width * 0.48},500 ${width * 0.77},560 ${width * 0.81},${height}`;
  const tie = `M0,388Q${width * 0.3},398 ${width * 0.47},388V410Q${width * 0.3},422 0,412Z`;
  return (
    folds.join('') +
    line(edge, gold.edge, 7) +
    line(edge, gold.base, 4.6) +
    line(edge, gold.light, 1.4) +
    lifted(area(tie, slant(gold.light, gold.base, gold.dark)) + line(tie, gold.edge, 1.6), 3) +
    area(box(0, 0, width * 0.9, 120), down('rgba(27,13,30,0.55)', 'rgba(27,13,30,0)'))
  );
}

/** A wooden floor that runs towards the wall: its boards grow wider to the front. */
export function stageFloor(y: number, width: number, height: number, tone: Tone = tones.wood): string {
  const floor = box(0, y, width, height);
  const joints = Array.from({ length: 25 }, (_, at) => {
    const away = at - 12;
    return `M${width / 2 + away * 56},${y}L${width / 2 + away * (56 + height * 0.32)},${y + height}`;
  });
  return (
    planks(floor, 'right', tone, 5) +
    clipped(floor, line(joints.join(''), tone.edge, 2, 'opacity="0.55"')) +
    area(floor, down('rgba(27,13,30,0.45)', 'rgba(27,13,30,0.05)')) +
    area(box(0, y, width, 3), tones.gold.dark, 'opacity="0.7"')
  );
}

/** A turned wooden post with golden rings. */
export function post(x: number, y: number, width: number, height: number, tone: Tone = tones.ruby): string {
  const shaft = box(x, y, width, height);
  const rings = [0.02, 0.94].map((share) => box(x - 5, y + height * share, width + 10, 14, 5)).join('');
  return lifted(
    area(shaft, across(tone.edge, tone.base, tone.light, tone.base, tone.dark, tone.edge)) +
      area(rings, slant(tones.gold.light, tones.gold.base, tones.gold.dark)) +
      line(rings, tones.gold.edge, 1.5),
    4,
  );
}

/** A dark board sunk into a wooden frame: the field of a game. The measures are those of the field. */
export function playField(x: number, y: number, width: number, height: number, frame = 18): string {
  const outer = box(x - frame, y - frame, width + 2 * frame, height + 2 * frame, frame + 6);
  const field = box(x, y, width, height, 12);
  const dark = mix(palette.night, tones.blue.edge, 0.4);
  return (
    lifted(area(outer, tones.wood.edge), 8) +
    planks(outer, 'right', tones.oak, 3) +
    line(outer, tones.wood.edge, 2.4) +
    area(field, down(mix(dark, tones.blue.dark, 0.35), dark)) +
    clipped(field, line(field, palette.night, 26, 'opacity="0.5" filter="blur(6px)"')) +
    goldLine(field, 4)
  );
}
