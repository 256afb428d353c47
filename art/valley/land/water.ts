/*
 * Turns outlines, middle lines and a few measures into strings of SVG for still water, currents,
 * lilies and waterfalls. A pool is built in layers: smooth rounds its outline, ripples fill the
 * clipped inside, and shore sets plants and stones across the edge. Each drawing takes its chance
 * from a seed and uses up the numbers in order, so a draw that is added, dropped or moved changes
 * everything drawn after it. Clips and gradients are named through id, because several pools and
 * falls end up in one picture.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { id } from '../../kit/svg';
import { colours, sunlit } from '../lib/colour';
import { flowers, tuft } from '../lib/plants';
import type { Point } from '../lib/projection';
import { isInside } from './chart';
import { boulder } from './rock';

const short = (value: number) => value.toFixed(1);

/** A smooth line through points; closed lines make lakes, open ones streams. */
export function smooth(points: readonly Point[], closed = true): string {
  // A closed line wraps round, so -1 is the last point. An open line stops at its ends, which
  // makes the end point its own neighbour.
  const at = (i: number) => (closed ? points[(i + points.length) % points.length]! : points[Math.min(points.length - 1, Math.max(0, i))]!);
  // A closed line needs one curve for each point, the last leading back to the first; an open line
  // needs one fewer.
  const curves = Array.from({ length: closed ? points.length : points.length - 1 }, (_, i) => {
    const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    // Each handle is a sixth of the way between the two neighbours of its point, so the curves on
    // both sides of a point share one direction and meet without a kink. With before (0, 0), from
    // (60, 0) and to (120, 60), the first handle lies at (80, 10).
    return `C${short(from.x + (to.x - before.x) / 6)} ${short(from.y + (to.y - before.y) / 6)} ${short(to.x - (after.x - from.x) / 6)} ${short(to.y - (after.y - from.y) / 6)} ${short(to.x)} ${short(to.y)}`;
  });
  // An empty list fails here, as the line has to start at a first point.
  return `M${points[0]!.x} ${points[0]!.y}${curves.join('')}${closed ? 'z' : ''}`;
}

export const shades = {
  deep: mix(palette.water, palette.tealDark, 0.34),
  middle: mix(palette.water, palette.teal, 0.3),
  shallow: mix(palette.water, palette.tealLight, 0.55),
  foam: mix(palette.cream, palette.sky, 0.3),
};

/** Water in its bed: a sandy rim, a bank on the far side, and a colour that deepens away from the shore. */
export function pool(outline: readonly Point[], seed: number, reach = 120): string {
  const path = smooth(outline);
  const clip = id('pool');
  // The strokes go from wide to narrow and overlap at the shore, so the shallow colour is thickest
  // there. With a reach of 120 they run from 124 down to 8.4 wide, and the clip shows only the
  // inner half of each.
  const depths = Array.from(
    { length: 9 },
    (_, i) =>
      `<path d="${path}" fill="none" stroke="${shades.shallow}" stroke-width="${short(reach * (1 - i / 9) ** 1.5 + 4)}" stroke-opacity="${short(0.16 + i * 0.03)}"/>`,
  );
  // The rims come first, so that only their outer halves stay visible. The water is moved 9 down
  // together with its own clip, which uncovers a strip of earth along the far bank, while the
  // outer clip cuts off what would stick out in front. The shore stays outside both clips, since
  // its plants and stones reach over the edge.
  return `<path d="${path}" fill="none" stroke="${mix(colours.sand, palette.leaf, 0.45)}" stroke-width="24" stroke-opacity="0.5"/><path d="${path}" fill="${colours.sand}" stroke="${colours.sand}" stroke-width="12"/>
<clipPath id="${clip}"><path d="${path}"/></clipPath><g clip-path="url(#${clip})"><path d="${path}" fill="${mix(colours.soil, colours.sand, 0.35)}"/>
<g transform="translate(0 9)" clip-path="url(#${clip})"><path d="${path}" fill="${shades.deep}"/>${depths.join('')}${ripples(outline, seed)}<path d="${path}" fill="none" stroke="${shades.foam}" stroke-width="4" stroke-opacity="0.8"/></g></g>${shore(outline, seed)}`;
}

/** Waves: long flat strokes of the brush, some in the colour of the sky, some of the deep, a few that glitter. */
function ripples(outline: readonly Point[], seed: number): string {
  const chance = random(seed);
  // Waves are strewn over the box around the outline; those that miss the water are cut away by
  // the clip in pool.
  const [left, right] = [Math.min(...outline.map(({ x }) => x)), Math.max(...outline.map(({ x }) => x))];
  const [top, bottom] = [Math.min(...outline.map(({ y }) => y)), Math.max(...outline.map(({ y }) => y))];
  const wave = (long: number, thick: number) => {
    const [x, y] = [chance.between(left, right), chance.between(top, bottom)];
    // Two flat arcs, one bulging up and one back below it. Such an arc rises half as far as its
    // handle, so the whole stroke is as high as thick.
    return `M${short(x)} ${short(y)}q${short(long / 2)} ${short(-thick)} ${short(long)} 0q${short(-long / 2)} ${short(thick)} ${short(-long)} 0z`;
  };
  const waves = (share: number, long: number, thick: number, fill: string, opacity: number) => {
    // The share counts waves per 1000 square units, and the fraction is dropped: a box of 100 by
    // 70 with a share of 0.25 gives 1.75, so one wave.
    const count = ((right - left) * (bottom - top) * share) / 1000;
    const path = Array.from({ length: count }, () => wave(long * chance.between(0.5, 1.5), thick * chance.between(0.6, 1.4))).join('');
    return `<path d="${path}" fill="${fill}" fill-opacity="${opacity}"/>`;
  };
  // Large dull waves lie at the bottom and the small white glitter on top.
  return [
    waves(0.7, 90, 12, shades.deep, 0.16),
    waves(0.7, 80, 10, palette.water, 0.22),
    waves(1.2, 42, 5, sunlit(palette.water, 0.25), 0.3),
    waves(0.7, 20, 3, shades.foam, 0.6),
    waves(0.25, 9, 3.4, '#ffffff', 0.75),
  ].join('');
}

/** Stones, reeds and grass along the edge of the water. */
function shore(outline: readonly Point[], seed: number): string {
  // One more than the seed of the ripples, so that the two do not run through the same numbers.
  const chance = random(seed + 1);
  let [reeds, grass, stones] = ['', '', ''];
  outline.forEach((from, i) => {
    const to = outline[(i + 1) % outline.length]!;
    // About one place every 9 units. The end of an edge is left out because the next edge starts
    // there: 45 units give shares from 0 to 0.8. Two equal points give none.
    const steps = Math.hypot(to.x - from.x, to.y - from.y) / 9;
    for (let step = 0; step < steps; step += 1) {
      const share = step / steps;
      const [x, y] = [from.x + (to.x - from.x) * share + chance.between(-4, 4), from.y + (to.y - from.y) * share + chance.between(-4, 4)];
      // If the place 14 higher is water, this is the near bank and land lies below; otherwise land
      // lies above. Grass and stones are pushed that way, while reeds go 6 down on either bank.
      const outside = isInside({ x, y: y - 14 }, outline) ? 1 : -1;
      if (chance.chance(0.6)) grass += tuft(x, y + outside * chance.between(8, 15), chance.between(6, 11), chance);
      if (chance.chance(0.08)) reeds += tuft(x, y + 6, chance.between(18, 30), chance, 6);
      if (chance.chance(0.1)) stones += boulder(x, y + outside * 4 + 4, chance.between(7, 18), chance);
    }
  });
  return `${stones}<path d="${grass}" fill="${mix(palette.leaf, palette.leafDark, 0.3)}"/><path d="${reeds}" fill="${mix(palette.leafDark, palette.leafLight, 0.35)}"/>`;
}

/** Streaks of foam that follow the current. */
export function current(middle: readonly Point[], width: number, seed: number): string {
  const chance = random(seed);
  const streaks = Array.from({ length: 7 }, (_, i) => {
    // Spreads the streaks evenly about the middle: a width of 100 gives offsets from -30 to 30,
    // which the next line flattens to -24 and 24. Only y is moved.
    const offset = ((i + 0.5) / 7 - 0.5) * width * 0.7;
    const line = middle.map(({ x, y }) => ({ x: x + chance.between(-5, 5), y: y + offset * 0.8 + chance.between(-3, 3) }));
    return `<path d="${smooth(line, false)}" fill="none" stroke="${chance.chance(0.65) ? shades.foam : shades.deep}" stroke-width="${short(chance.between(1.4, 3.2))}" stroke-dasharray="${chance.whole(12, 50)} ${chance.whole(26, 80)}" stroke-linecap="round" stroke-opacity="0.55"/>`;
  });
  return streaks.join('');
}

/** A raft of water lilies: flat leaves with a notch, and a few blossoms. */
export function lilyPads({ x, y }: Point, seed: number): string {
  const chance = random(seed);
  let [shade, pads, rims] = ['', '', ''];
  const blossoms: Point[] = [];
  for (let i = 0; i < chance.whole(5, 9); i += 1) {
    const [px, py, size] = [x + chance.between(-34, 34), y + chance.between(-13, 13), chance.between(6, 11)];
    // The outline starts in the middle of the leaf, runs to the rim, takes the long way round and
    // closes back to the middle, which leaves the notch. It is drawn twice, the lower copy as
    // shadow on the water.
    const pad = (dy: number) =>
      `M${short(px)} ${short(py + dy)}L${short(px + size)} ${short(py + dy - size * 0.16)}A${short(size)} ${short(size * 0.56)} 0 1 1 ${short(px + size * 0.8)} ${short(py + dy - size * 0.34)}z`;
    shade += pad(2.4);
    pads += pad(0);
    rims += `M${short(px - size * 0.8)} ${short(py - size * 0.2)}q${short(size * 0.5)} ${short(-size * 0.4)} ${short(size * 1.1)} ${short(-size * 0.2)}`;
    // Blossoms are gathered and drawn after the leaves, so that no later leaf covers them.
    if (chance.chance(0.35)) blossoms.push({ x: px, y: py - 3 });
  }
  return `<path d="${shade}" fill="${shades.deep}" fill-opacity="0.6"/><path d="${pads}" fill="${mix(palette.leaf, palette.teal, 0.22)}"/><path d="${rims}" fill="none" stroke="${palette.leafLight}" stroke-width="1.4"/>${flowers(blossoms, 3, mix(palette.ruby, palette.cream, 0.72))}`;
}

/**
 * The x is the middle of the fall and foot the y of its lower end; the lip lies at foot minus
 * height.
 */
export interface Fall {
  x: number;
  foot: number;
  width: number;
  height: number;
}

/** Falling water: a sheet with bright and dark threads, broken by ledges, with foam and spray at its foot. */
export function waterfall({ x, foot, width, height }: Fall, seed: number): string {
  const chance = random(seed);
  const [sheet, mist] = [id('fall'), id('mist')];
  const [left, lip] = [x - width / 2, foot - height];
  const thread = (wide: number) => {
    const from = chance.between(0.02, 0.98);
    // A thread starts in the upper 60 percent and ends in the lowest 30, so its end stays below
    // its start by at least a tenth of the height.
    const [start, end] = [lip + chance.between(0, 0.6) * height, foot - chance.between(0, 0.3) * height];
    // Threads spread by the same 1.12 as the sheet, so they stay with its sides: at a width of
    // 100, one that starts 40 right of the middle ends 44.8 right of it.
    const [top, bottom] = [left + from * width, x + (from - 0.5) * width * 1.12];
    return `M${short(top)} ${short(start)}C${short(top)} ${short((start + end) / 2)} ${short(bottom)} ${short((start + end) / 2)} ${short(bottom)} ${short(end)}l${short(-wide)} ${short(-wide)}C${short(bottom - wide)} ${short((start + end) / 2)} ${short(top - wide * 0.4)} ${short((start + end) / 2)} ${short(top)} ${short(start)}z`;
  };
  const threads = (count: number, wide: number, fill: string, opacity: number) =>
    `<path d="${Array.from({ length: count }, () => thread(wide * chance.between(0.5, 1.5))).join('')}" fill="${fill}" opacity="${opacity}"/>`;
  // Puffs scatter sideways by reach, but up and down only by part of their own size, so the foam
  // hugs the foot.
  const cloud = (count: number, reach: number, size: number, fill: string, opacity: number) =>
    `<g fill="${fill}" opacity="${opacity}">${Array.from({ length: count }, () => `<ellipse cx="${short(x + chance.between(-reach, reach))}" cy="${short(foot + chance.between(-0.5, 0.6) * size)}" rx="${short(size * chance.between(0.5, 1.2))}" ry="${short(size * chance.between(0.3, 0.7))}"/>`).join('')}</g>`;
  const size = width * 0.13 + 3;
  // The sheet leaves the lip at its full width and is 0.06 of it wider on each side at the foot.
  // Threads, the bright lip, foam and mist follow in that order, each over the last.
  return `<linearGradient id="${sheet}" x2="0" y2="1"><stop offset="0" stop-color="${shades.shallow}"/><stop offset="0.12" stop-color="${shades.foam}"/><stop offset="0.55" stop-color="${sunlit(shades.shallow, 0.3)}"/><stop offset="1" stop-color="#ffffff"/></linearGradient>
<radialGradient id="${mist}"><stop offset="0" stop-color="#ffffff" stop-opacity="0.75"/><stop offset="1" stop-color="#ffffff" stop-opacity="0"/></radialGradient>
<path d="M${left} ${lip}q${width * 0.3} ${-width * 0.07} ${width * 0.5} 0t${width * 0.5} 0q${short(-width * 0.03)} ${height * 0.4} ${short(width * 0.06)} ${height}h${short(-width * 1.12)}q${short(width * 0.09)} ${short(-height * 0.6)} ${short(width * 0.06)} ${-height}z" fill="url(#${sheet})"/>
${threads(width / 5, width * 0.075, shades.middle, 0.42)}${threads(width / 4, width * 0.06, '#ffffff', 0.75)}${threads(width / 7, width * 0.03, shades.deep, 0.4)}${threads(width / 3, width * 0.025, '#ffffff', 0.9)}
<path d="M${left} ${lip}q${width * 0.3} ${-width * 0.07} ${width * 0.5} 0t${width * 0.5} 0" fill="none" stroke="#ffffff" stroke-width="3" stroke-opacity="0.85"/>
${cloud(26, width * 0.62, size, shades.foam, 0.8)}${cloud(26, width * 0.56, size * 0.8, '#ffffff', 0.9)}<ellipse cx="${x}" cy="${foot - size}" rx="${width * 0.95}" ry="${width * 0.42}" fill="url(#${mist})"/>`;
}
