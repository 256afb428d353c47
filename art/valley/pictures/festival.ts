/*
 * Paints an evening festival as strings of SVG: a roofed stage, a glass dance floor, two stalls
 * and bulbs on wires. The still picture comes from festivalArea, which joins the parts from back
 * to front, because later strings cover earlier ones. The moving layer comes from party, which
 * redraws only the lights for a given time. Both read the same tiles, lamps, chains and gable
 * bulbs, worked out once when the module loads, so the moving lights land exactly on the painted
 * ones.
 */
import type { Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { area, down, fading } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped, noto } from '../../kit/svg';
import { type Block, blockShadow, house, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { lawn, walkway, weeds } from '../lib/garden';
import { type Bulb, bulbs, bulbsAt, chain, festive, twinkling } from '../lib/lights';
import { type MapPicture, mapPicture, movingPart } from '../lib/picture';
import { onGround, onSunnyWall, type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { figure, flag, spotShadow } from '../lib/props';
import { ball, pointedRoof, post } from '../lib/round';
import { flat, paving, planks, stripes } from '../lib/surfaces';

/**
 * Four corners as x, y pairs: left, front, right, back. The still and the moving layer must both
 * use this object, or their lights drift apart.
 */
const place = { width: 330, height: 250, footprint: [-152, 37, 0, 121, 152, 37, 0, -47] } as const;

/**
 * The front edge lies at b = 12 + 42 = 54 and the right edge at a = 18 + 90 = 108; the chains
 * below repeat these sums as plain numbers, so move them along with the deck.
 */
const deck: Block = { a: 18, b: 12, w: 90, d: 42, h: 13 };
const ceiling = 67;
const gableRise = 26;
const velvet = mix(palette.night, palette.ruby, 0.22);

/** The dance floor: tiles of coloured glass, lit from below. */
const floor = { a: 26, b: 66, size: 12, columns: 5, rows: 5 } as const;
const tileTones = [palette.ruby, palette.gold, palette.teal, palette.sky, mix(palette.ruby, palette.night, 0.3)];
/**
 * Positions count from the corner of the floor. With five tones, a step along a row shifts the
 * tone by 2 and a step down a column by 3, so tiles that share an edge differ: tile 7 is column 2,
 * row 1, and (4 + 3) % 5 = 2 gives teal.
 */
const floorTiles = Array.from({ length: floor.columns * floor.rows }, (_, at) => {
  const [column, row] = [at % floor.columns, Math.floor(at / floor.columns)];
  return { x: column * floor.size, y: row * floor.size, column, row, colour: tileTones[(column * 2 + row * 3) % tileTones.length]! };
});

/**
 * The velvet plate is 3 high and 3 wider on each side than the tiles, which lie on its top at h 3.
 * Each tile is inset by 0.6, so a gap of 1.2 shows the plate between them.
 */
function danceFloor(): string {
  const { a, b, size, columns, rows } = floor;
  const tiles = floorTiles.map(
    ({ x, y, colour }) =>
      `<rect x="${x + 0.6}" y="${y + 0.6}" width="${size - 1.2}" height="${size - 1.2}" rx="1" fill="${mix(colour, palette.cream, 0.22)}"/>`,
  );
  return (
    solid({ a: a - 3, b: b - 3, w: columns * size + 6, d: rows * size + 6, h: 3 }, flat(palette.gold), flat(velvet), 2) +
    onGround({ a, b, h: 3 }, tiles.join(''))
  );
}

/** Where the lamps over the stage and the wires over the dance floor hang. */
const lamps = [30, 47, 64, 81, 98].map((a, at) => ({ ...toPicture({ a, b: deck.b + deck.d, h: ceiling - 2 }), colour: festive[at % 4]! }));
const poles: Spot[] = [
  { a: 14, b: 136 },
  { a: 94, b: 138 },
];
const high = 50;
const chains = [
  chain({ a: 18, b: 54, h: ceiling }, { ...poles[0]!, h: high }, 12, 10),
  chain({ a: 108, b: 54, h: ceiling }, { ...poles[1]!, h: high }, 12, 10),
  chain({ ...poles[0]!, h: high }, { ...poles[1]!, h: high }, 14, 13),
];
/**
 * Thirteen bulbs follow the slopes of the gable, 2 in front of the roof block. The height is 70 at
 * both ends, 83 at bulb 3 (across = 0.25) and 96 at bulb 6, the middle.
 */
const gable: Bulb[] = bulbsAt(
  Array.from({ length: 13 }, (_, at) => {
    const across = at / 12;
    return toPicture({ a: 14 + 98 * across, b: deck.b + deck.d + 6, h: ceiling + 3 + gableRise * (1 - Math.abs(2 * across - 1)) });
  }),
);

function stage(): string {
  const { a, b, w, d, h } = deck;
  // Fourteen rays start every π/7 and fill half of that angle, leaving equal gaps. Their reach of
  // 90 goes past the farthest corner of the curtain, about 54 away, so the clipping in the curtain
  // trims them to its edge.
  const burst = Array.from({ length: 14 }, (_, ray) => {
    const at = (angle: number) => `${(45 + 90 * Math.cos(angle)).toFixed(1)} ${(-16 + 90 * Math.sin(angle)).toFixed(1)}`;
    return `M45 -16L${at((ray * Math.PI) / 7)}L${at(((ray + 0.5) * Math.PI) / 7)}z`;
  }).join('');
  const curtain = `${area(`M0 0V-46H${w}V0z`, down(velvet, mix(velvet, palette.ruby, 0.45)))}${clipped(`M0 0V-46H${w}V0z`, area(burst, mix(palette.ruby, palette.gold, 0.4), 'opacity="0.5"'))}${noto('star', { x: 45, y: -22, size: 34 })}`;
  // Ten flaps of 9 make up the deck's width of 90, and -13 is its height; neither follows the deck
  // if that changes.
  const fringe = Array.from(
    { length: 10 },
    (_, i) => `<path d="M${i * 9} -13h9v4q-4.5 5 -9 0z" fill="${i % 2 ? colours.white : palette.teal}"/>`,
  ).join('');
  const band = (at: number, deep: number, name: string, size: number) =>
    stand({ a: at, b: deep, h }, noto(name, { x: 0, y: -size * 0.44, size }));
  const top: Block = { a: a - 4, b: b - 4, w: w + 8, d: d + 8, h: 7, base: ceiling - 7 };
  // Order matters here: curtain and rear post, then the band, then the front posts that stand
  // before it, then the roof with its bulbs, flag and lamps. The shadow is given a height of 50,
  // since the deck alone is only 13 high.
  return [
    blockShadow({ ...deck, h: 50 }, 20),
    solid(deck, planks(palette.wood, true, 7), planks(palette.woodLight, false, 6), 3),
    onSunnyWall({ a, b: b + d }, fringe),
    onSunnyWall({ a, b: b + 4, h }, curtain),
    post({ a: a + w, b: b + 2, h }, ceiling - h, 3, palette.stoneDark),
    band(50, 34, 'drum', 30),
    loudspeaker({ a: 20, b: 42, h }),
    loudspeaker({ a: 94, b: 42, h }),
    band(84, 36, 'saxophone', 28),
    band(43, 49, 'guitar', 30),
    band(72, 50, 'studio-microphone', 22),
    ...[a, a + w].map((at) => post({ a: at, b: b + d, h }, ceiling - h, 3.4, palette.stoneDark)),
    house(top, {
      walls: flat(palette.gold),
      seed: 2,
      plinth: null,
      eaves: false,
      roof: {
        shape: 'gable',
        ridge: 'b',
        rise: gableRise,
        cover: stripes([palette.teal, colours.white], 9),
        trim: palette.gold,
        overhang: 3,
      },
      sunny: area('M8 -7L49 -30L90 -7z', velvet) + noto('musical-notes', { x: 49, y: -16, size: 16 }),
    }),
    bulbs(gable, 2.2),
    flag({ a: 63, b: 61, h: ceiling + gableRise }, 17, palette.ruby),
    ...lamps.map(
      ({ x, y, colour }) =>
        area(`M${x - 3} ${y - 2}h6l1.6 7h-9.2z`, palette.night) +
        area(`M${x - 4.6} ${y + 5}a4.6 2 0 1 0 9.2 0a4.6 2 0 1 0 -9.2 0z`, colour),
    ),
  ].join('');
}

/**
 * As a const this exists only once the line has run. The stage above may still use it, because
 * festivalArea is not handed on until the end of the module.
 */
const loudspeaker = (spot: Spot) => {
  const box = mix(palette.night, palette.stoneDark, 0.3);
  const cone = (up: number, radius: number) =>
    `<circle cx="6" cy="${-up}" r="${radius}" fill="${shaded(box, 0.5)}"/><circle cx="6" cy="${-up}" r="${radius * 0.5}" fill="${palette.stone}"/>`;
  return (
    solid({ a: spot.a, b: spot.b, w: 12, d: 9, h: 26, base: spot.h }, flat(box), flat(sunlit(box, 0.3)), 1) +
    onSunnyWall({ ...spot, b: spot.b + 9 }, cone(6.5, 4.4) + cone(16, 4.4) + cone(22.6, 2))
  );
};

/** A tent where one buys treats; its counter looks to the lower left. */
function stall({ a, b }: Spot, cloth: readonly string[], goods: readonly string[]): string {
  const corner = (i: number, j: number) => post({ a: a + i, b: b + j }, 40, 2.2, colours.white);
  // Goods stand 10 apart on the counter top at h 14: three of them land at 5, 15 and 25 of its 30.
  // A fourth would stand at 35, past the end.
  const wares = goods.map((name, at) => stand({ a: a + 5 + at * 10, b: b + 24, h: 14 }, noto(name, { x: 0, y: -6, size: 15 })));
  // The rear posts go before the counter and the front ones after the goods. The roof starts at
  // 38, hiding the tops of the 40 high posts.
  return [
    spotShadow({ a: a + 16, b: b + 14 }, 20),
    corner(0, 0) + corner(30, 0),
    solid({ a, b: b + 16, w: 30, d: 10, h: 14 }, stripes(cloth, 5), planks(palette.woodLight, false, 5), 2),
    ...wares,
    corner(0, 26) + corner(30, 26),
    pointedRoof({ a: a + 15, b: b + 13, radius: 23, base: 38 }, 22, 8, cloth),
    ball({ a: a + 15, b: b + 13, h: 61 }, 2.2, palette.gold),
  ].join('');
}

function festivalArea({ w, d }: Plot): string {
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 8, b: 54, w: 136, d: 90 }, paving(colours.sand, 11), 3),
    stage(),
    stall({ a: 116, b: 40 }, [palette.ruby, colours.white], ['popcorn', 'hot-dog', 'pretzel']),
    danceFloor(),
    stall({ a: 118, b: 110 }, [palette.gold, colours.white], ['soft-ice-cream', 'candy', 'lollipop']),
    ...chains.map(({ wire }) => wire),
    ...poles.map((pole) => spotShadow(pole, 5) + post(pole, high, 3, colours.white) + ball({ ...pole, h: high + 2 }, 2.8, palette.gold)),
    ...chains.map((one) => bulbs(one.bulbs)),
    figure({ a: 22, b: 140 }, 'balloon', 26),
    figure({ a: 130, b: 90 }, 'potted-plant', 20),
    weeds({ a: 12, b: d - 4 }, { a: w - 12, b: d - 4 }, 4, 6, colours.white),
  ].join('');
}

/** Lamps that change, beams that swing over the dance floor, and tiles that light up in waves. */
function party(time: number): string {
  const tiles = floorTiles.map(({ x, y, column, row, colour }) => {
    // Tiles with the same column + row glow together, and the pattern repeats when time grows by
    // 1. At time 0 a sum of 0 or 5 gives full light, a sum of 1 gives 0.31, and a sum of 2 is
    // negative, so nothing is drawn.
    const light = Math.max(0, Math.cos((time + (column + row) / 5) * Math.PI * 2));
    return light < 0.1
      ? ''
      : `<rect x="${x + 0.6}" y="${y + 0.6}" width="${floor.size - 1.2}" height="${floor.size - 1.2}" rx="1" fill="${sunlit(colour, 0.55)}" opacity="${light.toFixed(2)}"/>`;
  });
  const beams = lamps.map(({ x, y, colour }, at) => {
    // Each lamp runs a fifth of a turn ahead of the one before, and the foot of its beam moves up
    // to 16 to either side.
    const swing = 16 * Math.sin((time + at / 5) * Math.PI * 2);
    // The two added digits are the alpha part of a hex colour, so both colours must have the form
    // of # and six digits.
    const light = down(`${sunlit(colour, 0.4)}77`, `${colour}00`);
    return (
      area(`M${x - 3} ${y + 5}h6L${x - 22 + swing} ${y + 66}h-26z`, light) +
      area(`M${x - 9} ${y + 5}a9 9 0 1 0 18 0a9 9 0 1 0 -18 0z`, fading(colour, 0.15, 0.8))
    );
  });
  return [
    onGround({ a: floor.a, b: floor.b, h: 3 }, tiles.join('')),
    ...beams,
    twinkling(gable, time),
    ...chains.map((one) => twinkling(one.bulbs, time)),
  ].join('');
}

export const festivals: Record<string, MapPicture> = { map_shop_group4_item4: mapPicture(place, festivalArea) };

/**
 * The hold stands after the spread, so it wins over one that movingPart may set.
 */
export const festivalStrips: Strips = { map_shop_group4_item4_animation: { ...movingPart(place, 12, party), hold: 2 } };
