/*
 * Draws a cinema with a stepped show front, a round roof, a film reel and a canopy as one SVG
 * picture. The cinema function places the parts on the plot from back to front, because later art
 * covers earlier. Front, roof and reel are outlines handed to prism, given as points of distance
 * across and height up. The flat art on their faces uses the face's own units, in which up is
 * negative, so heights change sign on the way from outline to path.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { type Block, blockShadow, house, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { lawn, walkway } from '../lib/garden';
import { doorOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { type Outline, prism } from '../lib/prism';
import { onGround, type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { pot, spotShadow } from '../lib/props';
import { ball, post } from '../lib/round';
import { brick, flat, paving, stripes } from '../lib/surfaces';

const velvet = mix(palette.ruby, palette.night, 0.42);
const silk = shaded(palette.night, 0.2);

/** The show front, stepped on both sides. */
const front: Outline = [
  [0, 0],
  [0, 64],
  [13, 64],
  [13, 78],
  [26, 78],
  [26, 92],
  [39, 92],
  [39, 106],
  [65, 106],
  [65, 92],
  [78, 92],
  [78, 78],
  [91, 78],
  [91, 64],
  [104, 64],
  [104, 0],
];

function cinema({ w, d }: Plot): string {
  const hall: Block = { a: 20, b: 8, w: 92, d: 68, h: 56 };
  // The line on which the show front stands. Its depth of 10 reaches back to 76, where the hall
  // ends (8 + 68), so the two meet without a gap.
  const forecourt = 86;
  // The show front starts at a 13 and is 104 wide, so its middle is at 65, where the reel stands
  // too. The carpet runs from 50 to 80, and the ropes at 46 and 84 keep 4 clear on each side.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 10, b: forecourt, w: 108, d: 36 }, paving(mix(colours.sand, colours.white, 0.3), 11), 3),
    onGround(
      { a: 50, b: forecourt },
      `<rect width="30" height="42" fill="${palette.ruby}"/><path d="M2.5 0v42M27.5 0v42" stroke="${palette.gold}" stroke-width="1.8"/>`,
    ),
    blockShadow(hall, 20),
    house(hall, {
      walls: brick(mix(colours.brick, palette.paperEdge, 0.2)),
      seed: 3,
      shady: poster(10, 14, 'sailboat', palette.tealLight) + poster(38, 14, 'magnifying-glass-tilted-left', palette.goldLight),
    }),
    vault(hall, 26, mix(colours.slate, palette.night, 0.1)),
    prism({ a: 13, b: forecourt }, front, {
      side: 'sunny',
      depth: 10,
      colour: (edge) => (edge < 0 ? velvet : colours.white),
      front: showFront(),
    }),
    reel({ a: 65, b: forecourt + 1, h: 120 }, 17),
    marquee({ a: 43, b: forecourt, w: 60, d: 13, h: 14, base: 45 }),
    [46, 84].map((a) => rope({ a, b: forecourt + 15 }, { a, b: forecourt + 40 })).join(''),
    popcornStand({ a: 100, b: 102 }),
    pot({ a: 20, b: 106 }, 9, colours.white),
  ].join('');
}

/** A velvet rope between two golden posts. */
function rope(from: Spot, to: Spot): string {
  const [start, end] = [toPicture({ ...from, h: 11 }), toPicture({ ...to, h: 11 })];
  // The control point lies 7 below the middle, but a quadratic curve goes just half way to it, so
  // the rope sags by 3.5.
  const sag = `M${start.x} ${start.y}Q${(start.x + end.x) / 2} ${(start.y + end.y) / 2 + 7} ${end.x} ${end.y}`;
  return (
    [from, to].map((spot) => post(spot, 12, 2.2, palette.gold) + ball({ ...spot, h: 13 }, 1.9, palette.gold)).join('') +
    `<path d="${sag}" fill="none" stroke="${palette.rubyDark}" stroke-width="2.2"/>`
  );
}

/** A round roof whose ends look to the lower right. */
function vault({ a, b, w, d, h }: Block, rise: number, colour: string): string {
  // Half an ellipse in 16 steps from left to right. With d 68 and rise 26 it starts at 0, 0, peaks
  // at 34, 26 in step 8 and ends at 68, 0.
  const arch: Outline = Array.from({ length: 17 }, (_, i) => {
    const angle = (i / 16) * Math.PI;
    return [(d / 2) * (1 - Math.cos(angle)), rise * Math.sin(angle)] as const;
  });
  return prism({ a: a + w, b: b + d, h }, arch, {
    side: 'shady',
    depth: w,
    colour: (edge) => (edge < 0 ? colours.white : colour),
    seams: { colour: shaded(colour, 0.13), width: 0.9, rows: 7 },
    front: `<path d="M${arch.map(([x, up]) => `${x.toFixed(1)} ${(-up).toFixed(1)}`).join('L')}" fill="none" stroke="${palette.gold}" stroke-width="3"/><circle cx="${d / 2}" cy="-9" r="8" fill="${velvet}"/>${noto('star', { x: d / 2, y: -9, size: 14 })}`,
  });
}

/** Everything flat on the show front: doors, posters, pillars, and the film that runs down from the reel. */
function showFront(): string {
  // Pillars stop 2 short of the step above them: at 76 under the outer step of 78, and at 90 under
  // the inner one of 92.
  const pillars = [14, 27, 76, 89].map((x) => `<path d="M${x - 1.5} -62V${x === 14 || x === 89 ? -76 : -90}h3V-62z"/>`).join('');
  const film = [0, 1, 2]
    .map((i) => {
      // Frames are 12 high and 15 apart, which leaves gaps of 3. The last one ends at 103, inside
      // the strip that reaches 106.
      const [y, colour] = [-73 - i * 15, [palette.tealLight, palette.goldLight, palette.sky][i]!];
      return `<rect x="44.5" y="${y}" width="15" height="12" rx="1" fill="${colour}"/>${noto(['palm-tree', 'red-heart', 'rocket'][i]!, { x: 52, y: y + 6, size: 11 })}`;
    })
    .join('');
  const holes = Array.from({ length: 11 }, (_, i) => `M41.6 ${-60 - i * 4.2}v-2.2M62.4 ${-60 - i * 4.2}v-2.2`).join('');
  // The two points on the ground are left out, so the golden line follows the steps and doesn't
  // run down the sides to the floor.
  const edge = `M${front
    .slice(1, -1)
    .map(([x, up]) => `${x} ${-up}`)
    .join('L')}`;
  return [
    `<path d="${edge}" fill="none" stroke="${palette.gold}" stroke-width="5"/><path d="${edge}" fill="none" stroke="${colours.white}" stroke-width="1.6"/>`,
    `<g fill="${sunlit(velvet, 0.25)}">${pillars}</g>`,
    `<rect x="39.5" y="-106" width="25" height="50" fill="${silk}"/><path d="${holes}" stroke="${colours.white}" stroke-width="2"/>${film}`,
    doorOn({ x: 30, width: 13, height: 33, colour: palette.goldDark, frame: palette.gold, glazed: true }),
    doorOn({ x: 45.5, width: 13, height: 33, colour: palette.goldDark, frame: palette.gold, glazed: true }),
    doorOn({ x: 61, width: 13, height: 33, colour: palette.goldDark, frame: palette.gold, glazed: true }),
    poster(4, 14, 'ghost', palette.sky),
    poster(82, 14, 'rose', palette.goldLight),
  ].join('');
}

/** A film poster in a golden case. */
const poster = (x: number, up: number, picture: string, colour: string) =>
  `<rect x="${x - 1.8}" y="${-up - 25.8}" width="21.6" height="27.6" rx="1" fill="${palette.gold}"/><rect x="${x}" y="${-up - 24}" width="18" height="24" fill="${colour}"/>${noto(picture, { x: x + 9, y: -up - 12, size: 15 })}`;

/** A film reel that stands on edge. */
function reel(middle: Spot, radius: number): string {
  // The circle is centred on the given spot, so half of its heights are negative. At h 120 with
  // radius 17 the reel reaches from 103 to 137, which lets it overlap the top of the show front at
  // 106.
  const rim: Outline = Array.from({ length: 33 }, (_, i) => {
    const angle = (i / 32) * 2 * Math.PI;
    return [-radius * Math.cos(angle), radius * Math.sin(angle)] as const;
  });
  const holes = Array.from({ length: 5 }, (_, i) => {
    // Starting at minus 90 degrees puts the first hole at the top. The holes reach out to 0.79 of
    // the radius, inside the paler disc of 0.88.
    const angle = (i / 5) * 2 * Math.PI - Math.PI / 2;
    return `<circle cx="${(radius * 0.56 * Math.cos(angle)).toFixed(1)}" cy="${(radius * 0.56 * Math.sin(angle)).toFixed(1)}" r="${radius * 0.23}"/>`;
  }).join('');
  return prism(middle, rim, {
    side: 'sunny',
    depth: 6,
    colour: palette.gold,
    front: `<circle r="${radius * 0.88}" fill="${palette.goldLight}"/><g fill="${silk}">${holes}<circle r="${radius * 0.14}"/></g>`,
  });
}

/** The canopy over the doors, with a string of bulbs along its edges. */
function marquee({ a, b, w, d, h, base = 0 }: Block): string {
  const pictures = ['popcorn', 'star', 'clapper-board', 'star', 'ticket'];
  const board = (width: number) => `<rect x="3" y="${-h + 3}" width="${width - 6}" height="${h - 6}" rx="1" fill="${colours.white}"/>`;
  const shown = pictures.map((name, i) => noto(name, { x: ((i + 0.5) * w) / pictures.length, y: -h / 2, size: h - 3 })).join('');
  // The first row includes both ends, so the side row starts at 1; a 0 there would draw the corner
  // bulbs twice. Each of the 15 spots gets a bulb at the lower and at the upper edge, 30 in all.
  const bulbs = [
    ...Array.from({ length: 12 }, (_, i): Spot => ({ a: a + (i * w) / 11, b: b + d })),
    ...[1, 2, 3].map((i): Spot => ({ a: a + w, b: b + d - (i * d) / 3 })),
  ].flatMap((spot) => [base, base + h].map((height) => ball({ ...spot, h: height }, 1.9, palette.goldLight)));
  return [
    house(
      { a, b, w, d, h, base },
      { walls: flat(palette.ruby), seed: 1, plinth: null, eaves: false, sunny: board(w) + shown, shady: board(d) },
    ),
    solid({ a, b, w, d, h: 0.5, base: base + h }, flat(palette.ruby), flat(palette.ruby), 1),
    ...bulbs,
  ].join('');
}

function popcornStand({ a, b }: Spot): string {
  return [
    spotShadow({ a: a + 8, b: b + 7 }, 12),
    solid({ a, b, w: 15, d: 14, h: 13 }, stripes([palette.ruby, colours.white], 3), flat(palette.gold), 1),
    stand({ a: a + 7.5, b: b + 7, h: 13 }, noto('popcorn', { x: 0, y: -11, size: 26 })),
  ].join('');
}

/**
 * The arrow function poster can't be called before its line has run, so this table has to stay
 * below it in case mapPicture draws at once.
 */
export const cinemas: Record<string, MapPicture> = {
  map_build_item6: mapPicture({ width: 290, height: 260, footprint: [-133, 53, 0, 126, 133, 53, 0, -20] }, cinema),
};
