/*
 * Draws a collector's album: the closed books, the desk, an open page, the empty places for
 * stamps, coins and postcards, and the tabs, tray and sign that go with them. The pieces build on
 * each other, as the desk lies under both wide backgrounds and the plain place under those for
 * coins and postcards. The finished drawings are gathered under their picture names, together with
 * the items that come ready from the collectibles.
 */
import { lettering } from '../../kit/lettering';
import { area, down, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { darkCorners } from '../backdrops';
import { albumItems, coins, postcards, stamps } from '../icons/collectibles';
import { goldLine, leather, paper, planks, sunken } from '../materials';
import { dimmed, lifted, solid, type Tone, tones, volume } from '../paint';
import { object, type Pictures, sized } from '../picture';
import { box, circle, oval, polygon } from '../shapes';

/** A closed album that stands for one collection. */
const book = (title: string, tone: Tone, emblem: (width: number, height: number) => string) =>
  sized(270, 340, (width, height) => {
    const [right, bottom] = [width - 18, height - 20];
    // At 270 by 340 the cover ends at 252 and 320 while the pages reach 258 and 322, and the strip
    // left over on the right is where the sheets show.
    const cover = box(16, 12, right - 16, bottom - 12, 12);
    const pages = box(24, 18, width - 36, height - 36, 10);
    const label = box(52, 34, right - 64, 52, 10);
    const middle = (40 + right) / 2;
    // The bands start at 14, left of the cover's edge at 16, and the clipping trims them flush
    // with it. The emblem's translation comes before its scale and so counts in the book's own
    // units: at 270 by 340 it starts at 46 and 120 and takes up 210 by 157.5.
    return (
      lifted(area(pages, tones.wood.edge), 7) +
      area(pages, palette.cream) +
      line(`M${width - 14},34V${height - 36}M${width - 17},30V${height - 32}`, palette.paperEdge, 1.6) +
      leather(cover, tone) +
      clipped(
        cover,
        area(box(16, 12, 26, bottom - 12), tone.edge, 'opacity="0.4"') +
          [56, 120, 216, 280].map((y) => area(box(14, y, 28, 8, 4), down(tone.base, tone.edge))).join('') +
          line(`M42,12V${bottom}`, tone.edge, 3, 'opacity="0.7"'),
      ) +
      volume(cover, tone.light, tone.edge, 8, 0.8) +
      goldLine(box(54, 100, right - 68, bottom - 114, 10), 2.4) +
      paper(label) +
      goldLine(label, 2.4) +
      lettering(title, { x: middle, y: 60, size: 25, maxWidth: right - 84 }) +
      `<g transform="translate(${middle - 100} ${(100 + bottom) / 2 - 90}) scale(1.05)">${emblem(200, 150)}</g>`
    );
  });

/** The top of a desk: five boards in the light of a lamp. */
const desk = (width: number, height: number) => {
  const board = height / 5;
  const boards = Array.from({ length: 5 }, (_, at) => {
    const y = at * board;
    // The five opacities belong to the five boards by index, so another board would need another
    // value.
    return (
      planks(box(0, y, width, board), 'right', tones.wood, at * 3 + 2) +
      area(box(0, y, width, board), tones.wood.edge, `opacity="${[0.08, 0.2, 0, 0.16, 0.05][at]}"`) +
      line(`M0,${y + 1.5}H${width}`, tones.wood.light, 1.4, 'opacity="0.5"') +
      line(`M0,${y}H${width}`, tones.wood.edge, 2.2)
    );
  });
  return (
    boards.join('') + area(oval(width * 0.42, height * 0.4, 640, 400), fading(tones.sun.light, 0, 0.4)) + darkCorners(width, height, 0.55)
  );
};

/** Things of a collector, each on its own shadow. */
const lying = (...things: readonly (readonly [name: string, x: number, y: number, size: number, rotation: number])[]) =>
  things.map(([name, x, y, size, rotation]) => lifted(object(name)({ x, y, size, rotation }), 5)).join('');

const deskWithBlotter = (width: number, height: number) => {
  const blotter = box(width / 2 - 470, 96, 940, 448, 22);
  // The thin line keeps 22 from the blotter's edge on all sides, so the two boxes must change
  // together. The blotter is centred by the width, but the things lie at fixed places that suit a
  // width of 1280, where it spans 170 to 1110.
  return (
    desk(width, height) +
    lifted(area(blotter, tones.teal.edge), 4) +
    leather(blotter, { light: tones.teal.dark, base: tones.teal.dark, dark: tones.teal.edge, edge: tones.teal.edge }) +
    goldLine(blotter, 4) +
    line(box(width / 2 - 448, 118, 896, 404, 12), tones.gold.dark, 1.6, 'opacity="0.6"') +
    sunken(blotter, 10, 0.4) +
    lying(
      ['magnifying-glass-tilted-left', 84, 190, 128, 0],
      ['love-letter', 78, 420, 104, -12],
      ['compass', 1196, 236, 112, 12],
      ['fountain-pen', 1196, 452, 112, 8],
    )
  );
};

/** An open page with its binding at the left. */
function page(width: number, height: number): string {
  const cover = box(8, 10, width - 16, height - 22, 14);
  const sheet = box(22, 20, width - 44, height - 42, 6);
  // The rings are placed by shares of the height, the first at 0.16 * 520 = 83.2, and are drawn
  // last so that they reach over the cover and onto the sheet.
  const rings = [0.16, 0.38, 0.6, 0.82]
    .map((share) => solid(box(10, height * share, 30, 11, 5), tones.gold, { edge: 2, depth: 3 }))
    .join('');
  return (
    lifted(area(cover, tones.wood.edge), 6) +
    area(cover, down(tones.wood.base, tones.wood.dark)) +
    paper(sheet, 4) +
    area(box(22, 20, 46, height - 42), `rgba(94,59,34,0.16)`) +
    line(box(50, 32, width - 84, height - 66, 4), tones.gold.dark, 1.4, 'opacity="0.55"') +
    rings
  );
}

const place = (width: number, height: number) => {
  const outline = box(7, 7, width - 14, height - 14, 6);
  return area(outline, palette.paperEdge, 'opacity="0.6"') + line(outline, palette.woodLight, 2.6, 'stroke-dasharray="7 7"');
};

const coinPlace = (width: number, height: number) => {
  const hollow = circle(width / 2, height / 2, 62);
  return place(width, height) + area(hollow, palette.paperEdge) + sunken(hollow, 5, 0.55);
};

const postcardPlace = (width: number, height: number) => {
  // The signs toX and toY point the legs inward: at the upper right of a slot 292 wide the
  // triangle runs from 284 back to 250 and from 8 down to 42.
  const corner = (x: number, y: number, toX: number, toY: number) =>
    solid(
      polygon(
        [
          [x, y],
          [x + toX * 34, y],
          [x, y + toY * 34],
        ],
        2,
      ),
      tones.wood,
      { edge: 1.6, depth: 2 },
    );
  return (
    place(width, height) +
    corner(8, 8, 1, 1) +
    corner(width - 8, 8, -1, 1) +
    corner(8, height - 8, 1, -1) +
    corner(width - 8, height - 8, -1, -1)
  );
};

/** Three tabs at the edge of the book, one of them pulled out. */
const pageTabs = (open: number) =>
  sized(64, 460, () =>
    [0, 1, 2]
      .map((at) => {
        const tone = [tones.ruby, tones.blue, tones.leaf][at]!;
        // The tab starts 14 left of the picture, which puts its rounded left corners out of sight,
        // and the 14 added to its width makes it end at exactly 42 or 56. Tabs are 134 high and
        // 151 apart, so 17 stays free between them.
        const tab = (wide: number) => solid(box(-14, 12 + at * 151, wide + 14, 134, 12), tone, { edge: 3, depth: 5 });
        return at === open ? tab(56) : dimmed(tab(42), 0.72);
      })
      .join(''),
  );

const tray = (width: number, height: number) => {
  const rim = box(6, 6, width - 13, height - 16, 18);
  const inside = box(20, 20, width - 41, height - 44, 10);
  return (
    lifted(area(rim, tones.oak.edge), 5) +
    planks(rim, 'down', tones.oak) +
    goldLine(rim, 3) +
    area(inside, down(tones.wood.dark, tones.wood.base)) +
    sunken(inside, 8, 0.8)
  );
};

/**
 * The tip lies at half the height less 3, midway between the top at 8 and the bottom at height -
 * 14. The arrow stays outside lifted and is painted onto the finished sign.
 */
const backSign = (width: number, height: number) =>
  lifted(
    solid(polygon(`6,${height / 2 - 3} 38,8 ${width - 8},8 ${width - 8},${height - 14} 38,${height - 14}`, 7), tones.oak, {
      edge: 3,
      depth: 7,
    }),
    4,
  ) + line(`M${width - 24},${height / 2 - 3}H36M52,${height / 2 - 19}L35,${height / 2 - 3}L52,${height / 2 + 13}`, palette.cream, 8);

/** The album of stamps, postcards and coins. */
export const album: Pictures = {
  ...albumItems,
  btn_collection1: book('Postage Stamps', tones.ruby, stamps),
  btn_collection2: book('Postcards', tones.blue, postcards),
  btn_collection3: book('Coins', tones.leaf, coins),
  all_collections_bg: sized(1280, 640, deskWithBlotter),
  pages_bg: sized(
    1280,
    640,
    (width, height) =>
      desk(width, height) +
      lying(['compass', 1180, 214, 116, 12], ['magnifying-glass-tilted-left', 1170, 440, 132, 0], ['fountain-pen', 60, 470, 108, 8]),
  ),
  book_page: sized(710, 520, page),
  stamp_slot: sized(148, 184, place),
  coin_slot: sized(148, 184, coinPlace),
  postcard_slot: sized(292, 202, postcardPlace),
  pages_panel: sized(176, 424, tray),
  collection_tab_1: pageTabs(0),
  collection_tab_2: pageTabs(1),
  collection_tab_3: pageTabs(2),
  btn_back: sized(96, 84, backSign),
  over_btn: sized(120, 150, () => ''),
};
