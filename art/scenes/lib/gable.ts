import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, fill, line, oval, type Point, pen, times } from './brush';
import { darker, lighter } from './colour';
import { board, planks } from './materials';
import { blurred, solid } from './shading';

/** The room under a roof and the light in it. */
interface Piece extends Area {
  colour?: string;
}

/**
 * The inside of a gable roof, looked at along its ridge: a far wall of planks, two slopes on rafters, low side walls, floorboards.
 * The area is that of the far wall; everything else runs from it towards the viewer.
 */
export function gableRoom({ x, y, width, height, colour = palette.woodLight, seed = 1 }: Piece & { seed?: number }): string {
  const chance = random(seed);
  const [middle, eye] = [x + width / 2, y + height * 0.6];
  const [right, foot, eave] = [x + width, y + height, y + height * 0.56];
  /** Where a point of the far wall lies when it is brought nearer. */
  const nearer = ([left, top]: Point, scale = 3.3): Point => [middle + (left - middle) * scale, eye + (top - eye) * scale];
  const path = (...points: Point[]) => `M${points.map(([left, top]) => pen`${left} ${top}`).join('L')}`;

  /** Boards that run from the far wall towards the viewer, side by side between two points of that wall. */
  const boards = (from: Point, to: Point, count: number, shade: number) =>
    times(count, (index) => {
      const at = (share: number): Point => {
        const place = (index + share) / count;
        return [from[0] + (to[0] - from[0]) * place, from[1] + (to[1] - from[1]) * place];
      };
      const tone = darker(colour, shade + chance.between(0, 0.18));
      const grain = times(14, () => {
        const [place, start] = [at(chance.between(0.08, 0.92)), chance.between(1, 2.4)];
        return path(nearer(place, start), nearer(place, start + chance.between(0.1, 0.5)));
      });
      const joint = chance.between(1.1, 2);
      return (
        fill(path(at(0), nearer(at(0)), nearer(at(1)), at(1)), tone) +
        line(grain, chance.chance(0.5) ? darker(tone, 0.4) : lighter(tone, 0.25), 1, 0.5) +
        line(path(at(0), nearer(at(0))) + path(nearer(at(0), joint), nearer(at(1), joint)), darker(tone, 0.5), 1.4)
      );
    });

  const rafter = (scale: number) => {
    const [ridge, thick] = [nearer([middle, y], scale), 9 * scale];
    const halves = [x, right].map((edge) => {
      const [top, ground] = [nearer([edge, eave], scale), nearer([edge, foot], scale)];
      const inwards = edge === x ? thick : -thick;
      return (
        path(ridge, top, [top[0], top[1] + thick * 1.3], [ridge[0], ridge[1] + thick * 1.5]) +
        path(top, [top[0] + inwards, top[1] + 8], [top[0] + inwards, ground[1]], ground)
      );
    });
    return solid(fill(halves.join(''), lighter(colour, 0.06)));
  };

  const farWall = path([middle, y], [right, eave], [right, foot], [x, foot], [x, eave]);
  return (
    boards([x, foot], [right, foot], 26, 0) +
    [x, right].map((edge) => boards([edge, eave], [edge, foot], 6, 0.14) + boards([middle, y], [edge, eave], 9, 0.22)).join('') +
    clipped(farWall, planks({ x, y, width, height, colour, count: Math.round(width / 26), seed })) +
    blurred(line(`${farWall}Z`, '#2e1530', 9, 0.4), 6) +
    [1, 1.36, 1.9].map(rafter).join('')
  );
}

/** A beam from slope to slope; things hang from it at y + height. */
export const tieBeam = ({ x, y, width, height, colour = palette.wood }: Piece) =>
  solid(
    board({ x, y, width, height }, colour, random(x)) +
      fill(
        times(4, (index) => oval(x + ((index + 0.5) / 4) * width, y + height / 2, 3.6)),
        darker(colour, 0.6),
      ),
  );

/** A round window in a wooden ring with a cross; what is seen through it is drawn by the caller. */
export function roundWindow(x: number, y: number, size: number, view: string, colour: string = palette.cream): string {
  const [pane, ring] = [
    oval(x, y, size),
    pen`M${x - size / 2 - 9} ${y}a${size / 2 + 9} ${size / 2 + 9} 0 1 0 ${size + 18} 0a${size / 2 + 9} ${size / 2 + 9} 0 1 0 ${-size - 18} 0Z`,
  ];
  const cross = pen`M${x} ${y - size / 2}v${size}M${x - size / 2} ${y}h${size}`;
  return (
    solid(fill(ring, colour)) +
    clipped(pane, view) +
    line(cross, darker(colour, 0.4), 6, 0.6) +
    solid(
      fill(
        box({ x: x - 2.5, y: y - size / 2, width: 5, height: size }) + box({ x: x - size / 2, y: y - 2.5, width: size, height: 5 }),
        colour,
      ),
    ) +
    line(pane, darker(colour, 0.3), 2)
  );
}

/** A cobweb in a corner; "side" -1 spans to the right of the corner, 1 to its left. */
export function cobweb(x: number, y: number, size: number, side: -1 | 1 = -1): string {
  const at = (angle: number, reach: number) => pen`${x - side * Math.cos(angle) * size * reach} ${y + Math.sin(angle) * size * reach}`;
  const angles = [0, 0.32, 0.64, 0.96, 1.28, 1.57];
  const spokes = angles.map((angle) => `M${x} ${y}L${at(angle, 1)}`).join('');
  const rings = [0.3, 0.52, 0.74, 0.95]
    .map((reach) =>
      angles
        .slice(1)
        .map((angle, index) => `M${at(angles[index]!, reach)}Q${at((angle + angles[index]!) / 2, reach * 0.86)} ${at(angle, reach)}`)
        .join(''),
    )
    .join('');
  return line(spokes + rings, '#fff4e0', 0.9, 0.55);
}

/** Dust that dances in a beam of sun. */
export function dust({ x, y, width, height }: Area, count = 90, seed = 1): string {
  const chance = random(seed);
  return fill(
    times(count, () => oval(x + chance.between(0, 1) * width, y + chance.between(0, 1) * height, chance.between(1, 2.8))),
    '#fff4cc',
    0.55,
  );
}

/** The sun through a round window with a cross: shafts in the air and the bright spot on the floor, for the light of a scene. */
export function sunThroughRound([x, y]: Point, size: number, [spotX, spotY]: Point, colour = '#ffdf98'): string {
  const shafts = [-0.36, -0.08, 0.2, 0.42].map((share, index) => {
    const [from, wide] = [x + share * size, size * [0.18, 0.12, 0.16, 0.08][index]!];
    const to = spotX + share * size * 2.1;
    return pen`M${from - wide / 2} ${y}h${wide}L${to + wide * 1.5} ${spotY + size * 0.3}H${to - wide * 1.5}Z`;
  });
  const quarter = (side: number, front: number) => {
    const [left, top] = [spotX + side * size * 0.07, spotY + front * size * 0.035];
    return pen`M${left} ${top}H${left + side * size * 0.92}Q${left + side * size * 0.86} ${top + front * size * 0.34} ${left} ${top + front * size * 0.36}Z`;
  };
  return (
    blurred(fill(shafts.join(''), colour, 0.42), 6) +
    blurred(fill([-1, 1].flatMap((side) => [-1, 1].map((front) => quarter(side, front))).join(''), lighter(colour, 0.3), 0.85), 2)
  );
}
