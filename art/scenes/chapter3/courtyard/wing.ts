import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, pen, times } from '../../lib/brush';
import { darker, lighter, tones } from '../../lib/colour';
import { cast } from '../../lib/light';
import { blurred, solid } from '../../lib/shading';
import { back, scaleAt, shape, spot } from './space';

/** A side wing of the house: plaster, lit windows, a wooden gallery along the upper floor, and the roof above it. */
export interface Wing {
  /** -1 is left of the yard, 1 right of it. */
  side: -1 | 1;
  /** Where the wall stands. */
  wall: number;
  colour: string;
  seed: number;
}

const [near, floor, eave, deep] = [5, 3, 5.7, 1.25];
const glow = '#ffe0a0';
const wood = mix(palette.wood, palette.woodDark, 0.3);

/** Part of the wall between two distances and two heights. */
const part = ({ wall }: Wing, from: number, to: number, low: number, high: number) =>
  shape([wall, low, from], [wall, low, to], [wall, high, to], [wall, high, from]);

function plaster(wing: Wing): string {
  const { wall, colour, seed } = wing;
  const chance = random(seed);
  const whole = part(wing, near, back, 0, eave);
  const spots = (tone: string, count: number, opacity: number) =>
    fill(
      times(count, () => {
        const far = chance.between(near + 1, back);
        const [x, y] = spot(wall, chance.between(0, eave), far);
        return dab(x, y, scaleAt(far) * chance.between(0.4, 1.4), chance.between(1, 2.1), 0.3);
      }),
      tone,
      opacity,
    );
  const bricks = times(5, () => {
    const far = chance.between(near + 2, back - 1);
    const up = chance.between(0.5, 2.3);
    const patch = times(7, (index) =>
      part(
        wing,
        far + (index % 3) * 0.32 + (index % 2) * 0.1,
        far + (index % 3) * 0.32 + 0.28 + (index % 2) * 0.1,
        up + Math.floor(index / 3) * 0.15,
        up + Math.floor(index / 3) * 0.15 + 0.12,
      ),
    );
    return fill(patch, chance.pick(['#a8583f', '#b8694a']), 0.85);
  });
  return (
    fill(whole, colour) +
    clipped(whole, blurred(spots(lighter(colour, 0.4), 60, 0.28) + spots(darker(colour, 0.4), 60, 0.2), 2)) +
    bricks +
    // Damp stone along the foot of the wall.
    fill(part(wing, near, back, 0, 0.55), mix(colour, palette.stoneDark, 0.7)) +
    line(
      times(26, (index) => {
        const far = near + 0.6 + index * 0.44;
        const [x, y] = spot(wall, 0, far);
        const [topX, topY] = spot(wall, 0.55, far);
        return pen`M${x} ${y}L${topX} ${topY}`;
      }),
      darker(palette.stoneDark, 0.4),
      1.2,
      0.6,
    )
  );
}

interface Opening {
  far: number;
  wide: number;
  low: number;
  high: number;
  /** The colour of the door; a window has none. */
  door?: string;
}

/** The doors and windows of a wing; those of the upper floor open onto the gallery. */
const openingsOf = ({ side }: Wing): Opening[] => [
  ...(side < 0 ? [8.1, 12.6] : [9.6]).map((far, index) => ({ far, wide: 1.15, low: 0, high: 2.15, door: ['#5a7a5c', '#8e4a3c'][index]! })),
  ...(side < 0 ? [10.4, 14.8] : [7.3, 12, 14.6]).map((far) => ({ far, wide: 1, low: 0.95, high: 2.1 })),
  ...[7, 11.2, 15.2].map((far, index) => ({
    far,
    wide: 0.95,
    low: floor,
    high: floor + 2.05,
    door: ['#4f7a80', '#7a4a3c', '#5a7a5c'][index]!,
  })),
  ...[9.1, 13.2].map((far) => ({ far, wide: 1.1, low: floor + 0.85, high: floor + 2 })),
];

/** A part of an opening, as shares of it. */
const within = (wing: Wing, { far, wide, low, high }: Opening, left: number, right: number, foot: number, head: number) =>
  part(wing, far + (left - 0.5) * wide, far + (right - 0.5) * wide, low + foot * (high - low), low + head * (high - low));

const panesOf = (wing: Wing, opening: Opening) => {
  const sill = opening.door ? 0.42 : 0;
  return [0.08, 0.54].flatMap((left) =>
    [0, 0.5].map((up) => within(wing, opening, left, left + 0.38, sill + (0.05 + up) * (1 - sill), sill + (0.45 + up) * (1 - sill))),
  );
};

/** A window or a glazed door in the wall, with light behind its curtains. */
function drawn(wing: Wing, opening: Opening): string {
  const { far, wide, low, high, door } = opening;
  const sill = door ? 0.44 : 0.06;
  return (
    fill(part(wing, far - wide / 2 - 0.12, far + wide / 2 + 0.12, low - (door ? 0 : 0.12), high + 0.14), lighter(wing.colour, 0.5)) +
    fill(part(wing, far - wide / 2, far + wide / 2, low, high), door ?? darker(palette.tealDark, 0.2)) +
    fill(panesOf(wing, opening).join(''), glow) +
    fill(within(wing, opening, 0.08, 0.24, sill, 0.94) + within(wing, opening, 0.76, 0.92, sill, 0.94), '#f0a070', 0.5) +
    (door ? line(within(wing, opening, 0.12, 0.88, 0.06, 0.34), darker(door, 0.4), 1.4) : '')
  );
}

/** The light that falls out of all windows of a wing, for the light of the scene. */
export const windowGlow = (wing: Wing) => {
  const panes = openingsOf(wing)
    .flatMap((opening) => panesOf(wing, opening))
    .join('');
  return cast(panes, '#ffc060', 0.6, 12) + cast(panes, '#ffe0a8', 0.95, 1);
};

/** The gallery: a floor of boards on brackets, posts up to the roof, and a rail with turned balusters. */
function gallery({ wall, side, seed }: Wing): string {
  const chance = random(seed + 1);
  const edge = wall - side * deep;
  const floorBoards = times(34, (index) => {
    const far = near + index * 0.34;
    return fill(
      shape([wall, floor, far], [edge, floor, far], [edge, floor, far + 0.32], [wall, floor, far + 0.32]),
      chance.pick(tones(wood, 5, 0.22)),
    );
  });
  const upright = (across: number, low: number, high: number, far: number, thick: number) =>
    shape([across - thick / 2, low, far], [across + thick / 2, low, far], [across + thick / 2, high, far], [across - thick / 2, high, far]);
  const stretch = (low: number, high: number) => shape([edge, low, near], [edge, low, back], [edge, high, back], [edge, high, near]);
  const balusters = times(74, (index) => upright(edge, floor, floor + 0.95, near + 0.1 + index * 0.154, 0.055));
  const posts = [6.4, 8.4, 10.4, 12.4, 14.4, 16.2];
  const braces = posts.map((far) =>
    shape([edge, eave - 0.7, far], [edge, eave - 0.1, far + 0.55], [edge, eave, far + 0.55], [edge, eave - 0.55, far]),
  );
  return (
    // What the floor keeps dark below it.
    blurred(fill(shape([wall, floor - 1, near], [wall, floor - 1, back], [wall, floor, back], [wall, floor, near]), '#2e1530', 0.35), 6) +
    fill(shape([wall, floor, near], [edge, floor, near], [edge, floor, back], [wall, floor, back]), darker(wood, 0.5)) +
    floorBoards +
    solid(fill(stretch(floor - 0.22, floor + 0.02), lighter(wood, 0.1))) +
    solid(fill(balusters, lighter(wood, 0.22))) +
    solid(fill(stretch(floor + 0.92, floor + 1.04) + stretch(floor + 0.1, floor + 0.17), lighter(wood, 0.3))) +
    solid(fill(posts.map((far) => upright(edge, floor, eave, far, 0.16)).join('') + braces.join(''), wood))
  );
}

/** The roof, seen from the height of its eaves. */
function roof({ wall, side, seed }: Wing): string {
  const chance = random(seed + 2);
  const [foot, ridge, rows] = [wall - side * 1.5, wall + side * 3.4, 13];
  const at = (row: number) => [foot + ((ridge - foot) * row) / rows, eave + (2.6 * row) / rows] as const;
  const shades = tones(mix('#b85a40', palette.wood, 0.2), 7, 0.26);
  const tiles = times(rows * 30, (index) => {
    const [row, column] = [rows - 1 - Math.floor(index / 30), index % 30];
    const far = near - 0.6 + column * 0.42 + (row % 2) * 0.2;
    const [low, high] = [at(row), at(row + 1.25)];
    return (
      fill(shape([...low, far], [...low, far + 0.4], [...high, far + 0.4], [...high, far]), chance.pick(shades)) +
      line(shape([...low, far], [...low, far + 0.4]), '#3a1a2c', 1.3, 0.5)
    );
  });
  const whole = shape([foot, eave, near - 1], [foot, eave, back + 0.3], [ridge, eave + 2.6, back + 0.3], [ridge, eave + 2.6, near - 1]);
  const [fromX, fromY] = spot(foot, eave, near - 1);
  const [toX, toY] = spot(foot, eave, back + 0.3);
  return (
    solid(fill(whole, '#6a3030') + clipped(whole, tiles)) +
    solid(
      fill(
        shape([foot, eave, back + 0.15], [foot, eave, back + 0.5], [ridge, eave + 2.75, back + 0.5], [ridge, eave + 2.75, back + 0.15]),
        '#c9775a',
      ),
    ) +
    solid(line(pen`M${fromX} ${fromY + 3}L${toX} ${toY + 2}`, '#6d8f88', 5))
  );
}

export function wing(which: Wing): string {
  return (
    plaster(which) +
    openingsOf(which)
      .map((opening) => drawn(which, opening))
      .join('') +
    gallery(which) +
    roof(which)
  );
}

/** Geraniums in boxes on the rail of a gallery, as places for them: x, y and size. */
export const onRail = ({ wall, side }: Wing, far: number) => {
  const [x, y] = spot(wall - side * deep, floor + 1.02, far);
  return { x, y, size: scaleAt(far) };
};
