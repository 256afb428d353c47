/*
 * Draws a castle with moat, walls, towers and gatehouse as one SVG picture for a shop item.
 * Nothing is sorted by depth here: royalCastle lists its parts roughly from the far corner to the
 * near one, and later parts cover earlier ones, so a part that moves may need another place in the
 * list. Shared looks sit in constant objects that the parts spread and then override. Lawn and
 * moat follow the size of the plot, while the buildings stand at fixed places and must be checked
 * by hand if the footprint changes.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Block, house, type Roof, solid } from '../lib/building';
import { colours, foliage, shaded } from '../lib/colour';
import { lawn, weeds } from '../lib/garden';
import { doorOn, ivyOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush } from '../lib/plants';
import { onGround, type Plot, stand } from '../lib/projection';
import { figure, flag, laid, pot } from '../lib/props';
import { flat, paving, planks, tiles } from '../lib/surfaces';
import { battlements, castleWall, tower } from '../lib/towers';

const walls = mix(colours.plaster, colours.white, 0.45);
const roofBlue = mix(palette.teal, mix(palette.sky, palette.night, 0.42), 0.55);

/** The water round the castle, inside a stone rim. */
const moat = ({ w, d }: Plot) => {
  const water = mix(palette.water, palette.teal, 0.3);
  // Each ripple is x, y and length. Those beyond x 140 lie in the side arm of the moat and run
  // along it; the others, up to 122, run across.
  const ripples = [
    [14, 146, 22],
    [92, 147, 20],
    [122, 144, 14],
    [146, 96, 18],
    [147, 40, 20],
  ].map(([x, y, length]) => (x! > 140 ? `M${x} ${y}v${length}` : `M${x} ${y}h${length}`));
  // The water and its darker copy both end at w - 6 and d - 6 but start at 7 and 5, so a strip 2
  // wide stays dark along the two far edges, like the shadow of the rim.
  return onGround(
    { a: 0, b: 0 },
    `<rect x="2" y="2" width="${w - 4}" height="${d - 4}" rx="14" fill="${shaded(palette.stone, 0.3)}"/><rect x="1" y="1" width="${w - 4}" height="${d - 4}" rx="14" fill="${palette.stone}"/><rect x="5" y="5" width="${w - 11}" height="${d - 11}" rx="11" fill="${shaded(water, 0.35)}"/><rect x="7" y="7" width="${w - 13}" height="${d - 13}" rx="11" fill="${water}"/><path d="${ripples.join('')}" stroke="${palette.cream}" stroke-width="1.4" stroke-linecap="round" opacity="0.6"/>`,
  );
};

/** A long flag that hangs on a wall, with a golden crest. */
const banner = (x: number, up: number, height: number) =>
  `<path d="M${x} ${-up}h9v${height}l-4.5 -4l-4.5 4z" fill="${palette.ruby}"/><path d="M${x - 1} ${-up}h11" stroke="${palette.gold}" stroke-width="2"/><circle cx="${x + 4.5}" cy="${-up + height * 0.4}" r="2.4" fill="${palette.gold}"/>`;

function royalCastle({ w, d }: Plot): string {
  const roof: Roof = { shape: 'hip', rise: 46, cover: tiles(roofBlue, 6), trim: walls, overhang: 4 };
  // The keep covers a from 44 to 106 and b from 40 to 94. Three towers stand right on its corners
  // and the tallest near the fourth, so they have to move with it.
  const keep: Block = { a: 44, b: 40, w: 62, d: 54, h: 100 };
  const stones = { walls: castleWall(walls), seed: 4, eaves: false } as const;
  // Overrides must come after the spread of this object, or its values win. Flags are set by hand
  // 2 below the roof tip: height 146 and rise 62 give 208, and that flag sits at 206.
  const corner = { height: 58, rise: 46, roof: roofBlue, walls } as const;
  const hall = { up: 66, width: 9, height: 22, arched: true } as const;
  // Centres of the corner towers on both axes. The two near walls are 8 thick and centred on 128;
  // their battlements begin 12 from the tower centres, just clear of a radius of 11.
  const [near, far] = [128, 26];
  // The gatehouse comes between its two small towers, the one at a 48 before it and the one at 86
  // after it. The bridge spans a from 57 to 77, one more on each side than the door, which takes
  // 58 to 76.
  return [
    lawn({ a: 0, b: 0, w, d }),
    moat({ w, d }),
    tower({ a: far, b: far, radius: 11 }, corner),
    solid({ a: far, b: far, w: near - far, d: near - far, h: 5 }, flat(palette.stone), paving(colours.sand, 9), 3),
    tower({ a: 54, b: 44, radius: 12 }, { ...corner, height: 146, rise: 62 }),
    flag({ a: 54, b: 44, h: 206 }, 17, palette.ruby),
    house(keep, {
      ...stones,
      roof,
      sunny: [16, 32].map((x) => windowOn({ x, ...hall })).join('') + banner(44, 88, 30),
      shady: [12, 30].map((x) => windowOn({ x, ...hall })).join(''),
    }),
    tower({ a: 44, b: 94, radius: 9 }, { ...corner, height: 112, rise: 52, windows: [[80, 80]] }),
    tower({ a: 106, b: 40, radius: 9 }, { ...corner, height: 120, rise: 52, windows: [[100, 88]] }),
    tower({ a: 106, b: 94, radius: 6.5 }, { ...corner, height: 108, rise: 42, windows: [[90, 80]] }),
    flag({ a: 44, b: 94, h: 162 }, 15, palette.ruby),
    flag({ a: 106, b: 40, h: 170 }, 15, palette.ruby),
    tower({ a: far, b: near, radius: 11 }, { ...corner, windows: [[110, 30]] }),
    tower({ a: near, b: far, radius: 11 }, { ...corner, windows: [[80, 30]] }),
    house({ a: far, b: near - 4, w: near - far, d: 8, h: 36 }, { ...stones, sunny: ivyOn(84, 14, 30, 3) }),
    battlements({ a: far + 12, b: near + 1, w: near - far - 24, d: 3, h: 0, base: 36 }, walls),
    house({ a: near - 4, b: far, w: 8, d: near - far, h: 36 }, { ...stones, shady: banner(30, 30, 22) + banner(62, 30, 22) }),
    battlements({ a: near + 1, b: far + 12, w: 3, d: near - far - 24, h: 0, base: 36 }, shaded(walls, 0.14)),
    tower({ a: near, b: near, radius: 10 }, { ...corner, height: 48, rise: 42, windows: [[90, 24]] }),
    tower({ a: 48, b: near + 5, radius: 6 }, { ...corner, height: 58, rise: 32 }),
    house(
      { a: 50, b: near, w: 34, d: 9, h: 49 },
      { ...stones, sunny: doorOn({ x: 8, width: 18, height: 33, arched: true, colour: palette.wood, frame: palette.stone }) },
    ),
    battlements({ a: 56, b: near + 6, w: 22, d: 3, h: 0, base: 49 }, walls, 4),
    tower({ a: 86, b: near + 5, radius: 6 }, { ...corner, height: 58, rise: 32 }),
    solid({ a: 57, b: near + 9, w: 20, d: 18, h: 3 }, flat(palette.woodDark), planks(palette.woodLight, false, 4), 3),
    laid({ a: 32, b: 147 }, 'lotus', 9),
    figure({ a: 146, b: 120 }, 'swan', 14, true),
    pot({ a: 50, b: 155 }, 6, colours.white, foliage.summer, palette.ruby),
    pot({ a: 84, b: 155 }, 6, colours.white, foliage.summer, palette.ruby),
    stand({ a: 10, b: 152 }, bush({ height: 10, seed: 3, fruit: palette.ruby })),
    weeds({ a: 100, b: 155 }, { a: 144, b: 155 }, 4, 6, colours.white),
  ].join('');
}

export const castle: Record<string, MapPicture> = {
  map_shop_group4_item6: mapPicture({ width: 340, height: 360, footprint: [-156, 90, 0, 176, 156, 90, 0, 4] }, royalCastle),
};
