/*
 * Draws a football stadium as a bowl of 64 narrow sides round a pitch. One function gives the
 * points of the bowl for a side, an inset and a height, and the stands, the walkway on the rim,
 * the outer wall, the floor and the shadow are all built from it, so they meet without gaps.
 * Pieces that face away from the viewer yield an empty string. What remains is layered by paint
 * order: pitch, stands, walkway, flags, wall, then the gate and props in front.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { type Block, house, solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { grass, lawn, walkway } from '../lib/garden';
import { doorOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onGround, type Plot, pathThrough, type Spot, stand, toPicture } from '../lib/projection';
import { flag, pot, spotShadow } from '../lib/props';
import { post, towardsSun } from '../lib/round';
import { flat, paving } from '../lib/surfaces';

/**
 * Seats are coloured in blocks of four sides and the four colours repeat after sixteen, so 64 lets
 * the pattern close evenly where the ring meets itself.
 */
const sides = 64;
const middle: Spot = { a: 97, b: 94 };
const [halfLength, halfWidth] = [88, 80];
const floor = 4; // where the lowest row stands
const depth = 34; // of the stands, from the rim to the lowest row

/** A corner of the bowl: a rectangle with round corners, so far inside its outer wall. */
function corner(i: number, inset: number, h: number): Spot {
  // Side 0 points along a, side 16 along b. The angle is periodic, so side 64 equals side 0 and
  // callers can ask for i + 1 without wrapping it.
  const turn = (i / sides) * Math.PI * 2;
  const [x, y] = [Math.abs(Math.cos(turn)) / (halfLength - inset), Math.abs(Math.sin(turn)) / (halfWidth - inset)];
  // The exponent 3.2 makes the outline squarer than an ellipse, for which it would be 2. With no
  // inset, side 8 lies about 95 from the middle, where an ellipse would give about 84. A negative
  // inset goes outside the wall; a positive one has to stay below halfWidth.
  const reach = (x ** 3.2 + y ** 3.2) ** (-1 / 3.2);
  return { a: middle.a + Math.cos(turn) * reach, b: middle.b + Math.sin(turn) * reach, h };
}

/** The stands rise towards the back, so that one looks over the near ones onto the pitch. */
const rim = (i: number) => 38 - 15 * Math.sin((i / sides) * Math.PI * 2 + Math.PI / 4);

/** A flat piece between four corners; nothing when it faces away from us. */
function facet(spots: readonly [Spot, Spot, Spot, Spot], fill: string): string {
  const points = spots.map((spot) => toPicture(spot));
  // Twice the signed area of the outline on screen, positive when the corners run clockwise there.
  // Callers must therefore list the corners clockwise as seen from the visible side, or the piece
  // vanishes. The limit of 0.5 also drops slivers seen nearly edge on.
  const area = points.reduce((sum, { x, y }, i) => sum + x * points[(i + 1) % 4]!.y - points[(i + 1) % 4]!.x * y, 0);
  return area > 0.5 ? `<path d="${pathThrough(spots)}" fill="${fill}" stroke="${fill}" stroke-width="0.5"/>` : '';
}

const seats = [palette.ruby, palette.gold, palette.teal, mix(palette.water, palette.tealDark, 0.2)];
/**
 * The sign picks the direction and 0.3 caps the strength: a light of 0.5 brightens by 0.15, one of
 * -0.5 darkens by 0.15.
 */
const lit = (colour: string, light: number) => (light > 0 ? sunlit(colour, light * 0.3) : shaded(colour, -light * 0.3));

/** One block of seats in rows, most of them taken. */
function rows(i: number, chance: Random): string {
  const count = 7;
  // Slides from the rim to the floor as row goes from 0 to 7. On side 8, where the rim is lowest,
  // that is from inset 5 and height 23 to inset 39 and height 4.
  const at = (side: number, row: number) => {
    const share = row / count;
    return corner(side, 5 + depth * share, rim(side) + (floor - rim(side)) * share);
  };
  // The light is worked out as for the outer wall and then negated, because the seats face
  // inwards.
  const colour = lit(seats[Math.floor(i / 4) % seats.length]!, -towardsSun(at(i, 0), at(i + 1, 0), middle));
  // The first side of each block of four is a stone stairway without fans.
  const aisle = i % 4 === 0;
  return Array.from({ length: count }, (_, row) => {
    const piece = facet(
      [at(i, row), at(i + 1, row), at(i + 1, row + 1), at(i, row + 1)],
      aisle ? sunlit(palette.stone, 0.5) : row % 2 ? colour : shaded(colour, 0.1),
    );
    // Leaving before the draws below means hidden pieces use up no random numbers. A change in the
    // shape of the bowl can therefore reshuffle the crowd in the pieces that follow.
    if (!piece || aisle) return piece;
    const fans = [0.2, 0.52, 0.84].map((share) => {
      const [from, to] = [toPicture(at(i, row + 0.5)), toPicture(at(i + 1, row + 0.5))];
      const [x, y] = [from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share];
      const shirt = chance.pick([palette.cream, palette.ruby, palette.gold, palette.teal, colours.white, palette.water]);
      // The shirt is drawn from the generator even when the seat stays empty; about two seats in
      // three are taken.
      return chance.chance(0.66)
        ? `<circle cx="${x}" cy="${y - 0.6}" r="1.5" fill="${shirt}"/><circle cx="${x}" cy="${y - 2.8}" r="1.1" fill="${chance.pick([palette.paperEdge, palette.wood, palette.woodLight])}"/>`
        : '';
    });
    return piece + fans.join('');
  }).join('');
}

/** The outer wall with its arches, and the way round on top of it. */
function wall(i: number): string {
  const [from, to] = [corner(i, 0, 0), corner(i + 1, 0, 0)];
  const top = (side: number, inset: number) => corner(side, inset, rim(side));
  const light = towardsSun(from, to, middle);
  const stone = lit(mix(colours.plaster, palette.paperEdge, 0.35), light);
  const between = (share: number, up: number): Spot => ({
    a: from.a + (to.a - from.a) * share,
    b: from.b + (to.b - from.b) * share,
    h: up,
  });
  // The lower of the two rim heights keeps band and arch below the sloping top. On side 8 it is
  // 23: the arch peaks near 15 and the band lies between about 17.5 and 20.7.
  const height = Math.min(rim(i), rim(i + 1));
  const arch = [
    [0.18, 0],
    [0.18, height * 0.48],
    [0.32, height * 0.6],
    [0.5, height * 0.65],
    [0.68, height * 0.6],
    [0.82, height * 0.48],
    [0.82, 0],
  ].map(([share, up]) => between(share!, up!));
  const face = facet([top(i, 0), from, to, top(i + 1, 0)], stone);
  const band = facet(
    [between(0, height * 0.9), between(0, height * 0.76), between(1, height * 0.76), between(1, height * 0.9)],
    lit(palette.ruby, light),
  );
  // An empty face ends it here, since the arch is a plain path without the check for facing away
  // and would otherwise show on the hidden walls.
  return face && `${face}${band}<path d="${pathThrough(arch)}" fill="${shaded(palette.wood, 0.55)}"/>`;
}

/**
 * Reaches from 1.5 outside the wall to inset 5, exactly where the top row of seats begins.
 */
const walkRound = (i: number) =>
  facet([corner(i, -1.5, rim(i)), corner(i + 1, -1.5, rim(i + 1)), corner(i + 1, 5, rim(i + 1)), corner(i, 5, rim(i))], colours.white);

function pitch(): string {
  const [w, d] = [88, 62];
  const stripes = Array.from(
    { length: 8 },
    (_, i) => `<rect x="${(i * w) / 8}" width="${w / 8 + 0.3}" height="${d}" fill="${i % 2 ? grass : sunlit(grass, 0.28)}"/>`,
  );
  // Side is 1 or -1 and mirrors the penalty area for the other end. The shares centre it: 0.22
  // above, 0.56 of depth and 0.22 below make 1.
  const box = (x: number, side: number) =>
    `M${x} ${d * 0.22}h${side * 14}v${d * 0.56}h${-side * 14}M${x} ${d * 0.36}h${side * 5}v${d * 0.28}h${-side * 5}`;
  const lines = `M3 3H${w - 3}V${d - 3}H3zM${w / 2} 3V${d - 3}M${w / 2 - 10} ${d / 2}a10 10 0 1 0 20 0a10 10 0 1 0 -20 0${box(3, 1)}${box(w - 3, -1)}`;
  const spot = { a: middle.a - w / 2, b: middle.b - d / 2 };
  // Inset 38, while the lowest row ends at 39, so the stands painted later overlap the edge of the
  // ground by 1.
  const ground = Array.from({ length: sides }, (_, i) => corner(i, depth + 4, floor));
  const team = (shirt: string, places: readonly (readonly [number, number])[]) =>
    places.map(([a, b]) =>
      stand(
        { a: spot.a + a, b: spot.b + b, h: floor },
        `<ellipse cx="1.6" rx="3" ry="1.3" fill="#16282a" opacity="0.35"/><path d="M0 0v-3" stroke="${palette.cream}" stroke-width="2.4"/><path d="M0 -3.4v-2.6" stroke="${shirt}" stroke-width="3.6" stroke-linecap="round"/><circle cy="-9.4" r="1.7" fill="${palette.woodLight}"/>`,
      ),
    );
  return [
    `<path d="${pathThrough(ground)}" fill="${mix(colours.terracotta, colours.sand, 0.3)}"/>`,
    onGround({ ...spot, h: floor }, `${stripes.join('')}<path d="${lines}" fill="none" stroke="${colours.white}" stroke-width="1.3"/>`),
    ...team(palette.ruby, [
      [20, 18],
      [34, 42],
      [52, 12],
      [60, 36],
    ]),
    ...team(palette.tealDark, [
      [27, 30],
      [44, 24],
      [68, 20],
      [72, 46],
    ]),
    stand({ a: spot.a + 49, b: spot.b + 30, h: floor }, noto('soccer-ball', { x: 0, y: -2, size: 5 })),
  ].join('');
}

/** A mast with lamps that look at the pitch. */
function floodlight(spot: Spot, height: number): string {
  const { x, y } = toPicture({ ...spot, h: height });
  const lamps = [0, 1, 2, 3, 4, 5].map(
    (i) => `<circle cx="${x - 6 + (i % 3) * 6}" cy="${y - 3 + Math.floor(i / 3) * 6}" r="2.5" fill="${palette.goldLight}"/>`,
  );
  return `${spotShadow(spot, 6)}${post(spot, height, 3, palette.stone)}<circle cx="${x}" cy="${y}" r="17" fill="${palette.goldLight}" opacity="0.2"/><rect x="${x - 10}" y="${y - 7}" width="20" height="14" rx="2" fill="${palette.tealDark}"/>${lamps.join('')}`;
}

function stadium({ w, d }: Plot): string {
  const chance = random(12);
  // Sides with a small a + b lie furthest back and come first, so nearer stands are painted over
  // farther ones.
  const all = Array.from({ length: sides }, (_, i) => i).sort((one, other) => {
    const depthOf = (i: number) => corner(i, 0, 0).a + corner(i, 0, 0).b;
    return depthOf(one) - depthOf(other);
  });
  // Centred on the bowl, from a 80 to 114 round 97, and set across the outer wall, which reaches b
  // 174 there; it is painted after the wall for that reason.
  const gate: Block = { a: 80, b: 166, w: 34, d: 15, h: 42 };
  const shade = Array.from({ length: sides }, (_, i) => corner(i, -2, 0)).map((spot) => ({ ...spot, a: spot.a + 9 }));
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 72, b: 150, w: 50, d: d - 154 }, paving(mix(colours.sand, colours.white, 0.3), 11), 3),
    `<path d="${pathThrough(shade)}" fill="#16282a" opacity="0.3"/>`,
    floodlight({ a: 22, b: 22 }, 64),
    pitch(),
    ...all.map((i) => rows(i, chance)),
    ...all.map(walkRound),
    ...[38, 42, 46, 50, 54, 58].map((i, at) => flag(corner(i, 1, rim(i)), 19, seats[at % 3]!)),
    ...all.map(wall),
    floodlight({ a: 14, b: 178 }, 92),
    floodlight({ a: 182, b: 14 }, 92),
    house(gate, {
      walls: flat(colours.white),
      seed: 3,
      roof: { shape: 'gable', ridge: 'b', rise: 12, cover: flat(palette.ruby), trim: palette.gold, overhang: 3 },
      sunny:
        doorOn({ x: 6, width: 22, height: 25, arched: true, colour: palette.tealDark, frame: palette.gold }) +
        noto('soccer-ball', { x: 17, y: -38, size: 15 }),
    }),
    solid({ a: 134, b: 168, w: 16, d: 16, h: 9 }, flat(palette.stone), flat(colours.white), 2),
    stand({ a: 142, b: 176, h: 9 }, noto('trophy', { x: 0, y: -16, size: 36 })),
    pot({ a: 74, b: 186 }, 8, palette.ruby, foliage.summer, palette.gold),
    pot({ a: 120, b: 186 }, 8, palette.ruby, foliage.summer, palette.gold),
  ].join('');
}

export const stadiums: Record<string, MapPicture> = {
  map_build_item18: mapPicture({ width: 420, height: 300, footprint: [-193, 40, 0, 146, 193, 40, 0, -66] }, stadium),
};
