import { numbers } from '../kit/random';
import { clipped } from '../kit/svg';
import { darker, sunlit } from './colour';
import { along, type Point, points, tube } from './geometry';
import { braid, type Flow, flow, lock, wisp } from './hair';
import { solid } from './paint';

/** Hair in two parts: behind the head and in front of it. All in head coordinates. */
export interface Hair {
  back: string;
  front: string;
}

/** Swept from a parting to both sides of the face; the base of most women's hair. */
const swept = (colour: string, nearTip: Point, farTip: Point) =>
  lock(colour, {
    strands: 18,
    seed: 2,
    edges: [flow('-22 -72, 4 -38, 50 -54, 60 2'), [[-14, -96], [46, -114], [92, -62], farTip]],
  }) +
  lock(colour, {
    strands: 18,
    seed: 3,
    edges: [flow('-20 -74, -26 -46, -46 -42, -50 10'), [[-12, -96], [-72, -108], [-96, -40], nearTip]],
  });

/** Parted and gathered behind the near ear, with loose strands; add looseBraid() for the braid itself. */
export const gathered = (colour: string): Hair => ({
  back: solid(
    'medium',
    lock(colour, {
      strands: 14,
      seed: 4,
      edges: [flow('0 -90, -80 -100, -92 10, -48 70'), flow('0 -90, 74 -100, 92 30, -48 70')],
    }),
  ),
  front: solid(
    'medium',
    [
      lock(colour, {
        strands: 4,
        seed: 5,
        edges: [flow('52 -34, 54 0, 60 28, 49 58'), flow('66 -34, 74 10, 74 36, 49 58')],
      }),
      lock(colour, {
        strands: 4,
        seed: 6,
        edges: [flow('-52 -20, -46 24, -32 40, -46 70'), flow('-62 -20, -58 30, -42 44, -46 70')],
      }),
      swept(colour, [-66, 44], [66, 28]),
      wisp(colour, flow('-14 -90, 2 -56, 30 -46, 50 -26')),
    ].join(''),
  ),
});

/** A braid over the near shoulder; onHead finds the place behind the ear. */
export const looseBraid = (colour: string, onHead: (point: Point) => Point) =>
  braid(colour, [onHead([-58, 34]), [140, 232], [148, 280], [156, 340]], 34, 9);

/** A knot of hair: strands wound around a middle. */
function knot(colour: string, [x, y]: Point, radius: number): string {
  const wind = (turn: number, seed: number) => {
    const place = (angle: number, distance: number): Point => [
      x + Math.cos(angle + turn) * radius * distance,
      y + Math.sin(angle + turn) * radius * distance,
    ];
    const edges: [Flow, Flow] = [
      [place(3.1, 1), place(4, 1.35), place(5.4, 1.35), place(0.2, 0.95)],
      [place(3.1, 1), place(3.6, 0.1), place(5.9, 0.1), place(0.2, 0.95)],
    ];
    return lock(colour, { strands: 7, seed, edges, shine: [0.3, 0.7] });
  };
  return solid(
    'medium',
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="${darker(colour, 0.25)}"/>${wind(2.6, 1)}${wind(4.6, 2)}${wind(0, 3)}`,
  );
}

/** Worn up in a soft knot, the ears free. */
export const wornUp = (colour: string, knotAt: Point = [-52, -84], size = 27): Hair => ({
  back:
    knot(colour, knotAt, size) +
    solid(
      'medium',
      lock(colour, {
        strands: 12,
        seed: 4,
        edges: [flow('0 -90, -70 -104, -96 -20, -56 34'), flow('0 -90, 70 -100, 70 10, -40 44')],
      }),
    ),
  front: solid(
    'medium',
    wisp(colour, flow('-46 -24, -44 6, -50 20, -42 40')) +
      lock(colour, {
        strands: 16,
        seed: 2,
        edges: [flow('-22 -72, 4 -36, 40 -50, 57 -8'), flow('-14 -97, 46 -114, 88 -66, 62 8')],
      }) +
      lock(colour, {
        strands: 16,
        seed: 3,
        edges: [flow('-20 -74, -26 -50, -46 -40, -68 10'), flow('-12 -97, -66 -110, -94 -50, -70 12')],
      }),
  ),
});

/** A smooth bob that curves in at the chin. */
export const bob = (colour: string): Hair => ({
  back: solid(
    'medium',
    lock(colour, {
      strands: 18,
      seed: 4,
      edges: [flow('0 -92, -96 -104, -98 20, -52 68'), flow('0 -92, 88 -104, 88 20, 40 64')],
    }),
  ),
  front: solid(
    'medium',
    lock(colour, {
      strands: 20,
      seed: 2,
      edges: [flow('-26 -76, 8 -32, 60 -50, 52 50'), flow('-16 -98, 54 -118, 106 -50, 51 62')],
    }) +
      lock(colour, {
        strands: 18,
        seed: 3,
        edges: [flow('-24 -78, -30 -46, -52 -40, -30 62'), flow('-14 -98, -80 -112, -120 -20, -34 72')],
      }),
  ),
});

/** Short hair with a side parting and a sideburn. */
export const short = (colour: string): Hair => ({
  back: solid(
    'medium',
    lock(colour, {
      strands: 12,
      seed: 4,
      edges: [flow('0 -88, -84 -100, -90 -10, -54 34'), flow('0 -88, 60 -90, 50 0, -46 34')],
    }),
  ),
  front: solid(
    'medium',
    lock(colour, {
      strands: 22,
      seed: 2,
      edges: [flow('-56 -44, -30 -66, 24 -62, 56 -26'), flow('-66 -40, -66 -122, 74 -126, 62 -14')],
    }) +
      lock(colour, {
        strands: 10,
        seed: 6,
        edges: [flow('-42 -60, -46 -30, -52 -12, -49 12'), flow('-52 -78, -90 -40, -68 -10, -53 6')],
      }),
  ),
});

/** One soft cloud of curls through the given points. */
function cloud(colour: string, places: readonly Point[], seed: number): string {
  const roll = numbers(seed);
  const puffs = places.map(([x, y]) => ({ x: x + roll() * 6 - 3, y: y + roll() * 6 - 3, radius: 13 + roll() * 5, turn: roll() * 6.3 }));
  const round = (grow: number, fill: string) =>
    puffs.map(({ x, y, radius }) => `<circle cx="${x}" cy="${y}" r="${radius + grow}" fill="${fill}"/>`).join('');
  const coils = puffs.flatMap(({ x, y, radius, turn }) =>
    [0.85, 0.5].map((reach, i) => {
      const place = (angle: number): Point => along([x, y], turn + angle + i, radius * reach);
      const colours = [darker(colour, 0.5), sunlit(colour, 0.5)];
      return colours
        .map(
          (tone, j) =>
            `<path d="${tube([place(j), place(j + 0.9), place(j + 1.8), place(j + 2.7)], [0, 1.5, 1.5, 0])}" fill="${tone}" opacity="0.75"/>`,
        )
        .join('');
    }),
  );
  return solid('medium', round(1, darker(colour, 0.45)) + round(0, colour) + coils.join(''));
}

/** A head full of curls that frames the face. */
export const curls = (colour: string): Hair => ({
  back: cloud(
    colour,
    points('-44 -66, 0 -80, 44 -62, -66 -40, -76 -14, -82 12, -80 38, -68 60, -50 44, -56 10, 60 -34, 68 -8, 72 18, 68 42, 54 52'),
    3,
  ),
  front: cloud(colour, points('-58 -36, -64 -14, -66 8, -60 28, 62 -28, 64 -6, -40 -56, -14 -66, 16 -66, 44 -54'), 5),
});

/** Hair below a hat: nothing sticks out above its brim. */
export function underHat({ back, front }: Hair): Hair {
  const below = (body: string) => clipped('M-200 -56H200V300H-200Z', body);
  return { back: below(back), front: below(front) };
}

/** A full moustache that leaves the mouth free; a curled one for showmen. */
export function moustache(colour: string, width = 1, curled = false): string {
  const end = (side: number): [Flow, Flow] => {
    const x = (distance: number) => 19 + side * distance * width;
    const tip: Point = curled ? [x(33), 24] : [x(30), 55];
    return [
      [[19, 37], [x(9), 31], [x(22), 34], tip],
      [[19, 44], [x(10), 50], [x(27), curled ? 52 : 47], tip],
    ];
  };
  return solid('small', [-1, 1].map((side, i) => lock(colour, { strands: 7, seed: i + 1, edges: end(side), shine: [0.1, 0.6] })).join(''));
}

/** A short full beard from ear to ear; draw it before the moustache. */
export const beard = (colour: string) =>
  solid(
    'small',
    lock(colour, {
      strands: 16,
      seed: 1,
      shine: [0.12, 0.42],
      edges: [flow('-49 4, -48 92, 62 92, 56 2'), flow('-55 2, -64 126, 80 126, 60 2')],
    }),
  );
