/*
 * Draws the lift in separate layers: the rear half of the cage, the cabin body with its window,
 * and the front half of the cage with its plate. They must be painted in that order, because
 * nothing here hides what lies behind except later paint. Ironwork and panels are drawn flat and
 * set in the room by `surface`, while posts, ropes and the window are worked out straight on the
 * canvas through `at`. The measures of the shaft feed the cage as well as the cabin, so a change
 * there moves them together. The window is a function of time and can be drawn again without the
 * rest.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { edward } from '../../../people/cast/family';
import { filters } from '../../../people/paint';
import { drawPerson } from '../../../people/puppet';
import { type Area, box, dab, fill, line, oval, pen, scaled, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { planks } from '../../lib/materials';
import { metal } from '../../lib/metal';
import { blend, shadeDown, solid } from '../../lib/shading';
import { iron } from './stairs';
import { around, at, metre, type Place, scale, shaft, surface } from './view';

/** The lift of 1908: a cage of wrought iron, and a cabin of mahogany that has stopped where it likes. */
const { left, near, width, depth } = shaft;
/**
 * Height of the cage in metres. It sets the flat height of the grilles, their upper corners and
 * the place of the plate.
 */
const fence = 2.05;
const mahogany = mix('#8f4a30', palette.wood, 0.25);

/** One side of the cage: bars, whiplash curves between them and a crest of iron lilies. */
function grille({ width: wide, height: tall }: Area, front: boolean): string {
  // The side that faces the viewer gets the darker iron, the curves and a stile in the middle; the
  // other sides stay lighter and plainer.
  const tone = front ? iron : lighter(iron, 0.2);
  // Nine bars make eight equal gaps, with the first and last bar on the very edges.
  const bars = times(9, (index) => pen`M${(index * wide) / 8} 22V${tall}`);
  // One curve, measured upwards from the bottom; `side` is 1 or -1 and mirrors it. The second
  // piece has no `M` of its own and goes on from the end of the first, so the two must stay
  // together. The third starts afresh as a tendril.
  const whip = (middle: number, side: number) =>
    pen`M${middle} ${tall - 8}C${middle + side * 34} ${tall - 60} ${middle + side * 4} ${tall - 92} ${middle + side * 20} ${tall - 128}` +
    pen`C${middle + side * 32} ${tall - 152} ${middle + side * 4} ${tall - 166} ${middle + side * 6} ${tall - 146}` +
    pen`M${middle + side * 17} ${tall - 70}C${middle + side * 34} ${tall - 84} ${middle + side * 32} ${tall - 106} ${middle + side * 22} ${tall - 98}`;
  const curves = [0.25, 0.75].map((share) => whip(wide * share, -1) + whip(wide * share, 1)).join('');
  // Five arches of 26 units, centred in five equal parts of the width, each with a short stem that
  // ends under a gold flower.
  const crest = times(5, (index) => {
    const x = ((index + 0.5) / 5) * wide;
    return pen`M${x - 13} 22Q${x - 12} 6 ${x} 2Q${x + 12} 6 ${x + 13} 22M${x} 20V5`;
  });
  const flowers =
    times(5, (index) => oval(((index + 0.5) / 5) * wide, 4, 5)) + [0.25, 0.75].map((share) => oval(wide * share, tall - 12, 7)).join('');
  const rails = [20, tall * 0.62, tall - 10].map((y) => box({ x: 0, y, width: wide, height: 4.4 })).join('');
  return solid(
    line(bars, tone, 2.2) +
      (front ? line(curves, lighter(tone, 0.12), 3) : '') +
      line(crest, tone, 2.6) +
      fill(rails, tone) +
      (front ? fill(box({ x: wide / 2 - 4, y: 20, width: 8, height: tall - 20 }), tone) : '') +
      fill(flowers, palette.gold),
  );
}

/**
 * Sets one grille upright in the room. `from` is the upper corner, since the second edge runs down
 * by `fence`. `wide` has to equal the length of `across` in metres, or the bars are stretched.
 */
const side = (from: Place, across: Place, wide: number, front = false) => {
  const area = { x: 0, y: 0, width: wide * metre, height: fence * metre };
  return surface(grille(area, front), area, from, across, [0, -fence, 0]);
};

const post = (x: number, z: number) => {
  const [foot, top] = [at([x, 0, z]), at([x, 5, z])];
  // `scale` tells how large a metre appears at that spot, so a post is 0.075 metres thick and
  // looks thinner farther away.
  const thick = scale([x, 0, z]) * 0.075;
  // Canvas y grows downwards, so the larger value is the lower one: a top projected to -60 is cut
  // to -4, while one at 30 stays. Top and height use the same limit, which keeps the foot in
  // place.
  const bar = { x: foot[0] - thick / 2, y: Math.max(-4, top[1]), width: thick, height: foot[1] - Math.max(-4, top[1]) };
  // The distance between rivets follows the thickness, so they crowd together on the farther
  // posts.
  const rivets = times(14, (index) => oval(foot[0], foot[1] - index * thick * 5 - 8, thick * 0.3));
  return (
    solid(metal(box(bar), lighter(iron, 0.08), 'right')) +
    fill(rivets, lighter(iron, 0.45), 0.8) +
    solid(metal(box({ x: bar.x - 2, y: foot[1] - thick * 1.4, width: thick + 4, height: thick * 1.4 }), iron, 'right'))
  );
};

/** The half of the cage behind the shaft, with the ropes and the buffer at its bottom. */
export function cageBack(): string {
  const [ropeX, ropeY] = at([left + width * 0.5, 0, near + depth * 0.5]);
  // Six coils, each 5 units above the last, reach 31 units above the floor point; the buffer plate
  // sits just over them at 38.
  const spring = times(6, (index) => pen`M${ropeX - 11} ${ropeY - 6 - index * 5}q11 6 22 0`);
  // Floor of the shaft first, then the left and rear grilles, then the posts that cover their
  // ends. The ropes run to a fixed canvas height of 190, not to a point in the room, so they do
  // not follow if the shaft is moved.
  return (
    fill(around([left, 0, near], [left + width, 0, near], [left + width, 0, near + depth], [left, 0, near + depth]), '#4a4258', 0.8) +
    side([left, fence, near], [0, 0, depth], depth) +
    side([left, fence, near + depth], [width, 0, 0], width) +
    post(left, near + depth) +
    post(left + width, near + depth) +
    solid(line(spring, '#8a8794', 3.4) + fill(oval(ropeX, ropeY - 38, 30, 9), '#77748a')) +
    line(pen`M${ropeX - 22} ${ropeY - 6}V190M${ropeX - 16} ${ropeY - 3}V190M${ropeX + 26} ${ropeY - 5}V190`, '#564f60', 1.8)
  );
}

/**
 * The right and near grilles close the cage. The two near posts come last and hide the ends of the
 * bars. The right rear post belongs to the other half.
 */
export const cageFront = () =>
  side([left + width, fence, near], [0, 0, depth], depth) +
  side([left, fence, near], [width, 0, 0], width, true) +
  post(left, near) +
  post(left + width, near);

/**
 * All in metres. The cabin keeps 0.1 free on the left and right, 0.08 in front and 0.12 behind.
 * Its foot hangs at 1.98, a little below the top of the cage at 2.05, so the crest overlaps its
 * lower edge.
 */
const cabin = { left: left + 0.1, foot: 1.98, near: near + 0.08, width: width - 0.2, height: 2.5, depth: depth - 0.2 };

/** The front of the cabin: two doors with brass, and the window that Edward looks out of. */
function cabinFront({ width: wide, height: tall }: Area): string {
  // Dark on the left and top, light on the bottom and right: the panel looks sunk into the door.
  const panel = (x: number, y: number, across: number, down: number) =>
    fill(box({ x, y, width: across, height: down }), darker(mahogany, 0.14)) +
    line(pen`M${x} ${y + down}V${y}H${x + across}`, darker(mahogany, 0.55), 2, 0.8) +
    line(pen`M${x} ${y + down}H${x + across}V${y}`, lighter(mahogany, 0.4), 1.6, 0.8);
  /** A lily of lighter wood, let into the panel. */
  const lily = (x: number, y: number) =>
    fill(
      dab(x, y - 12, 22, Math.PI / 2, 0.3) + dab(x - 7, y - 9, 18, 1.1, 0.26) + dab(x + 7, y - 9, 18, 2.04, 0.26),
      lighter(palette.goldDark, 0.3),
    ) + line(pen`M${x} ${y}q-2 9 0 17M${x} ${y + 14}q-13 -1 -15 -12M${x} ${y + 14}q13 -1 15 -12`, palette.goldDark, 2.2);
  // One door is half the front. The lily stands at a quarter of the whole width, which is the
  // middle of that half.
  const leaf = (x: number) => panel(x + 8, tall - 68, wide / 2 - 16, 52) + lily(x + wide / 4, tall - 42);
  return (
    solid(planks({ x: 0, y: 0, width: wide, height: tall, colour: mahogany, count: 6, seed: 4 })) +
    leaf(0) +
    leaf(wide / 2) +
    solid(
      metal(box({ x: 0, y: tall - 9, width: wide, height: 9 })) +
        metal(box({ x: 0, y: tall - 82, width: wide, height: 5 })) +
        metal(box({ x: wide / 2 - 2, y: tall - 78, width: 4, height: 70 }), palette.goldDark, 'right'),
    ) +
    solid(metal(oval(wide / 2 - 10, tall - 48, 8)) + metal(oval(wide / 2 + 10, tall - 48, 8)))
  );
}

/**
 * Paints the right flank, shaded at the top, and then the front. Both use upper corners and an
 * edge pointing down, as the grilles do. The window is left out, because it is drawn over the
 * front separately.
 */
export const cabinBody = () => {
  const face = { x: 0, y: 0, width: cabin.width * metre, height: cabin.height * metre };
  const flank = { ...face, width: cabin.depth * metre };
  return (
    surface(
      planks({ ...flank, colour: darker(mahogany, 0.2), count: 6, seed: 9 }) + shadeDown({ ...flank, height: 60 }, 0.4),
      flank,
      [cabin.left + cabin.width, cabin.foot + cabin.height, cabin.near],
      [0, 0, cabin.depth],
      [0, -cabin.height, 0],
    ) + surface(cabinFront(face), face, [cabin.left, cabin.foot + cabin.height, cabin.near], [cabin.width, 0, 0], [0, -cabin.height, 0])
  );
};

/** A place on the front of the cabin. */
const onCabin = (across: number, up: number): Place => [cabin.left + across * cabin.width, cabin.foot + up, cabin.near];
/**
 * The window as four projected corners. A positive inset shrinks it and a negative one enlarges
 * it: -0.035 gives the brass frame, from 0.065 to 0.935 across and from 0.825 to 1.675 metres up.
 * Across, the inset is a share of the width; upwards it is in metres.
 */
const pane = (inset: number) =>
  around(
    onCabin(0.1 + inset, 1.64 - inset),
    onCabin(0.9 - inset, 1.64 - inset),
    onCabin(0.9 - inset, 0.86 + inset),
    onCabin(0.1 + inset, 0.86 + inset),
  );
/**
 * The middle of the pane, as 1.25 lies halfway between 0.86 and 1.64. Figure and reflection are
 * placed from here.
 */
const [windowX, windowY] = at(onCabin(0.5, 1.25));

/** The loop takes so many steps, four seconds. */
export const steps = 60;

/** Edward inspects the lift from the inside: hands on the glass, he looks out for help, and hops to be seen. */
export function cabinWindow(time: number): string {
  // `time` is a share of the loop. Rounding to a whole step is needed, since the blinks compare
  // exact numbers and the hop uses the step as an index. A time of 0.55 gives step 33, a blink.
  const moment = Math.round(time * steps);
  const eyes = [10, 11, 33, 52].includes(moment) ? 0.05 : 1;
  // Steps 39 to 49 give 2, 3, 2, 0, 2, 3, 2, 0, 2, 3, 2, which is three hops, and he is down again
  // at step 50. The value is subtracted from y below because up is smaller.
  const hop = moment > 38 && moment < 50 ? [0, 2, 3, 2][(moment - 38) % 4]! : 0;
  const person = scaled(drawPerson(edward.person, edward.poses[2]!, { breath: 0, eyes }), windowX - 48, windowY - 36 - hop, 0.235);
  const [lampX, lampY] = at(onCabin(0.5, 1.58));
  // The brass frame is a full shape, larger than the pane, so the lit glass must follow it. Lamp,
  // figure and reflection are clipped to the pane, which cuts him off at the sill.
  return (
    filters +
    solid(metal(pane(-0.035))) +
    clipped(
      pane(0),
      blend(pane(0), '#ffe6a4', '#b9824e') +
        fill(oval(lampX, lampY, 70, 30), '#fff7d0', 0.8) +
        person +
        fill(pen`M${windowX - 50} ${windowY + 50}L${windowX - 6} ${windowY - 60}h14L${windowX - 28} ${windowY + 50}Z`, '#ffffff', 0.22),
    ) +
    line(pane(0.012), palette.gold, 1.4, 0.9)
  );
}

/** The enamel plate over the gate. */
export const liftPlate = () => {
  // The flat 74 by 24 matches 0.74 by 0.24 metres, so the letters keep their shape; change both
  // together. The plate hangs 0.03 in front of the grille.
  const area = { x: 0, y: 0, width: 74, height: 24 };
  const plate =
    solid(fill('M3 0H71Q74 0 74 3V21Q74 24 71 24H3Q0 24 0 21V3Q0 0 3 0Z', '#2f5fa8')) +
    line('M4 3.500H70V20.500H4Z', '#ffffff', 1.4) +
    lettering('VÝTAH', { x: 37, y: 12, size: 15, colour: '#ffffff' });
  return surface(plate, area, [left + 0.38, fence - 0.16, near - 0.03], [0.74, 0, 0], [0, -0.24, 0]);
};
