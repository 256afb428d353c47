/*
 * Assembles sample screens as SVG pictures from finished parts, with names, scores and amounts
 * written in as literals. `screens` maps a name to a function, and nothing is composed until that
 * function is called. `put` fetches a part from `pictures` by name and centres it on a point,
 * while `text` writes over it; the order of joining is the order of stacking. The end-of-scene and
 * cards screens share the blurred study as their background, and the clue screen uses a meadow
 * under a top bar. The goods sheet stands apart: it reads the icons straight from their module and
 * computes its own size.
 */
import { mix } from '../kit/colour';
import { lettering, paragraph } from '../kit/lettering';
import { across, area, down, line } from '../kit/paint';
import { palette } from '../kit/palette';
import { numbers } from '../kit/random';
import { noto, type Picture } from '../kit/svg';
import { progressArc, sceneThumb } from './cards';
import * as goods from './goods';
import type { Icon } from './icon';
import { glow, rays } from './light';
import { medallion } from './medallion';
import { toneOf, tones } from './paint';
import { panel } from './panels';
import { object } from './picture';
import { pictures } from './pictures';
import { ribbon } from './ribbons';
import { box, circle } from './shapes';

/** Whole screens, put together from the finished pictures at the places where the game shows them. */

const [width, height] = [1138, 640];
/**
 * 569, the point to which `fromDesign` sends the design's middle, 512. That function only shifts,
 * by 57 across and 32 down, and doesn't scale.
 */
const middle = width / 2;
/** Positions of the layout are given for 1024 x 576 and stand around the screen's middle. */
const fromDesign = (x: number, y: number): [number, number] => [x + (width - 1024) / 2, y + (height - 576) / 2];

/** A finished picture with its middle on a point. */
function put(name: string, x: number, y: number, scale = 1): string {
  // The `!` only silences the type check: a name that `pictures` lacks throws here when the screen
  // is drawn. The part is built anew on each call.
  const picture = pictures[name]!();
  // The transforms apply from right to left: the picture's middle moves to the origin, is scaled
  // there and then goes to the point. A picture of 200 by 64 at scale 0.5 thus covers 100 by 32
  // around it.
  return `<g transform="translate(${x} ${y}) scale(${scale}) translate(${-picture.width / 2} ${-picture.height / 2})">${picture.body}</g>`;
}

/**
 * Takes the position as a pair, so a result of `fromDesign` fits directly, whereas `put` needs it
 * spread.
 */
const text = (words: string, [x, y]: readonly [number, number], size: number, colour: string = palette.ink) =>
  lettering(words, { x, y, size, colour });

/** The old study: bookshelves in afternoon light. It stands in for a scene's painting. */
function study(): string {
  // Created inside the function so that each call starts from the same seed. The cards screen
  // relies on this: the room in the open card shows the same books as the blurred room behind it.
  const random = numbers(5);
  const covers = [palette.ruby, palette.teal, palette.gold, palette.wood, palette.leafDark, palette.water, palette.paperEdge];
  // `y` is the top of the board, on which the books stand. The last of the 23 books starts at 410
  // + 22 * 31 = 1092 and ends at 1118, inside the screen's 1138.
  const shelf = (y: number) =>
    area(box(400, y, 738, 14), palette.woodDark) +
    Array.from({ length: 23 }, (_, at) => {
      // Each book takes two draws, first the height and then the colour; swapping them changes the
      // whole shelf. Books stay under 98 high, so those on the shelf at 290 end below the upper
      // board, whose underside is at 164.
      const bookHeight = 64 + random() * 34;
      const { light, base, dark } = toneOf(covers[Math.floor(random() * covers.length)]!);
      return area(box(410 + at * 31, y - bookHeight, 26, bookHeight, 3), across(light, base, dark));
    }).join('');
  const things: [string, number, number, number][] = [
    ['potted-plant', 330, 330, 170],
    ['teapot', 520, 470, 120],
    ['candle', 690, 455, 130],
    ['mantelpiece-clock', 860, 455, 130],
    ['violin', 1030, 470, 170],
  ];
  // Wall, window, window bars, shelves and table are laid down first, and the objects come last so
  // that they stand in front of them.
  return (
    area(box(0, 0, width, height), down(mix(palette.goldLight, palette.woodLight, 0.55), palette.woodLight, palette.wood)) +
    area(box(60, 40, 240, 330, 120), down('#ffffff', palette.goldLight, palette.leafLight)) +
    line('M180,44V369M62,200H298', palette.wood, 12) +
    shelf(150) +
    shelf(290) +
    area(box(0, 515, width, 125), down(palette.woodLight, palette.woodDark)) +
    things.map(([name, x, y, size]) => noto(name, { x, y, size })).join('')
  );
}

/** The same room behind a pop-up: out of focus and darker, with the window's light over it. */
const blurredStudy = () =>
  // A blurred drawing fades out at the canvas edge, so its main colours lie behind it once more.
  area(box(0, 0, width, height), down(palette.woodLight, palette.wood)) +
  `<g filter="blur(7px)">${study()}</g>` +
  area(box(0, 0, width, height), mix(palette.night, palette.woodDark, 0.4), 'opacity="0.42"') +
  glow(180, 180, 560, 0.42);

/** The energy bar as it stands on every top bar, with its filling and its plus button. */
function energyBar(x: number, energy: number): string {
  // Only the body is taken, without `put`, because the filling must grow from its left edge and
  // not from its middle. An energy of 276 scales it to 0.92 of its length; above 300 it would run
  // past the full width.
  const bar = pictures['energy_progress_bar']!().body;
  return (
    put('energy_panel_progress', x, 34) +
    `<g transform="translate(${x - 94} 20) scale(${energy / 300} 1)">${bar}</g>` +
    text(`${energy}/300`, [x + 9, 33], 24) +
    put('btn_buy_gui', x + 135, 31)
  );
}

function leaderboard(): string {
  // The rank is not stored but counted from the position, so the rows must be listed from the
  // highest score down. `as const` keeps the tuple shape that the parameter of `row` is typed
  // from.
  const rows = [
    ['leaderboard_panel_record', 'Emma', '5 150', 'woman-medium-skin-tone-curly-hair'],
    ['leaderboard_panel_your_highscore', 'Orvia', '4 860', 'woman-light-skin-tone-red-hair'],
    ['leaderboard_panel_record', 'Oliver', '4 700', 'man-medium-light-skin-tone-beard'],
    ['leaderboard_panel_record', 'Grandpa Joe', '4 350', 'old-man-light-skin-tone'],
    ['leaderboard_panel_record', 'Mia', '4 100', 'girl-medium-light-skin-tone'],
  ] as const;
  const [left, top] = fromDesign(712, 150);
  const row = ([plate, name, points, face]: (typeof rows)[number], at: number) => {
    // Rows are 67 apart from a top of 182, so the fifth starts at 450. The plate's middle is half
    // a row lower, at 33.5, and the other offsets count from the same top left corner.
    const y = top + at * 67;
    // The plate's name doubles as the mark of the player's own row: any plate other than the
    // ordinary one gets white lettering.
    const colour = plate === 'leaderboard_panel_record' ? palette.ink : '#ffffff';
    return (
      put(plate, left + 155, y + 33.5) +
      text(String(at + 1), [left + 20, y + 30], 26, colour) +
      medallion({ x: left + 69, y: y + 33, radius: 26, picture: object(face), share: 0.88 }) +
      text(name, [left + 184, y + 20], 24, colour) +
      text(points, [left + 184, y + 47], 30, colour)
    );
  };
  const title = lettering('Leaderboard', {
    x: fromDesign(863.5, 0)[0],
    y: top - 41,
    size: 29,
    colour: palette.cream,
    outline: tones.teal.edge,
  });
  return title + rows.map(row).join('');
}

function endOfScene(): Picture {
  // `at` is the star's number, not an index: 1 to 3 are shown as earned, 4 as locked.
  const star = (at: number, x: number, y: number) =>
    put(at <= 3 ? 'pop_up_end_scene_mobilna_progress_star' : 'pop_up_end_scene_mobilna_progress_star_locked', ...fromDesign(x, y));
  const reward = (name: string, amount: string, x: number) => put(name, ...fromDesign(x, 340), 0.9) + text(amount, fromDesign(x, 402), 34);
  // The score, the arc's share of 0.64 and the written 64% are separate literals. To show another
  // state, change the arc and its label together, and the score here together with Orvia's row in
  // the leaderboard.
  return {
    width,
    height,
    body:
      blurredStudy() +
      energyBar(middle - 5.5, 276) +
      put('pop_up_end_scene_mobilna_bg', middle, height / 2) +
      text('4 860', fromDesign(183, 113), 54) +
      put('rewards_panel', ...fromDesign(181.5, 326)) +
      reward('pop_up_end_scene_mobilna_icon_coins', '+180', 97.5) +
      reward('pop_up_end_scene_mobilna_icon_diamonds', '+3', 181.5) +
      reward('pop_up_end_scene_mobilna_icon_map', '+1', 266) +
      glow(middle, height / 2, 230, 0.5) +
      put('end_of_scene_circle', middle, height / 2) +
      progressArc(middle, height / 2, 140, 0.64, 7) +
      text('Scene Progress', fromDesign(512, 262), 26) +
      text('64%', fromDesign(512, 309), 70) +
      put('scene_select_mobilna_icon_clue', ...fromDesign(381, 344), 0.8) +
      star(1, 645.5, 244) +
      star(2, 589.5, 399) +
      star(3, 426.5, 399) +
      star(4, 375.5, 244) +
      put('pop_up_end_scene_mobilna_surprise_star', ...fromDesign(512, 153)) +
      put('icon_gift', ...fromDesign(511.5, 202.5)) +
      leaderboard() +
      put('pop_up_end_scene_mobilna_continue_to_map', ...fromDesign(165, 526.5)) +
      put('pop_up_end_scene_mobilna_btn_find_next_clue', ...fromDesign(512, 526.5)),
  };
}

/** Green ground with a path and a few trees, to stand the top bar in front of. */
function meadow(): string {
  const trees: [string, number, number, number][] = [
    ['deciduous-tree', 250, 250, 120],
    ['deciduous-tree', 330, 300, 90],
    ['evergreen-tree', 930, 220, 130],
    ['house-with-garden', 850, 440, 170],
    ['evergreen-tree', 1010, 270, 100],
    ['fountain', 290, 470, 110],
    ['tulip', 400, 520, 44],
    ['tulip', 430, 534, 38],
    ['sunflower', 760, 540, 54],
    ['deciduous-tree', 700, 130, 90],
  ];
  // The path is two strokes: the narrower one lies 4 higher on the wider, which leaves a rim of 2
  // above and 10 below. Each shadow is drawn just before its own object, so an object later in the
  // list can cover an earlier one.
  return (
    area(box(0, 0, width, height), down(palette.leafLight, mix(palette.leafLight, palette.leaf, 0.7), palette.leaf)) +
    line('M-20,380C200,330 360,440 560,390C800,330 900,520 1180,470', palette.paperEdge, 54, 'opacity="0.9"') +
    line('M-20,376C200,326 360,436 560,386C800,326 900,516 1180,466', palette.skyWarm, 42) +
    trees
      .map(
        ([name, x, y, size]) =>
          area(circle(x + size * 0.08, y + size * 0.42, size * 0.3), palette.leafDark, 'opacity="0.35"') + noto(name, { x, y, size }),
      )
      .join('')
  );
}

function topBar(): string {
  // Stretches design positions over the full width where `fromDesign` would only shift them: 965
  // becomes about 1072, not 1022. This keeps the bar's outer parts near the screen's edges.
  // Heights are given in screen units already.
  const x = (design: number) => (design * width) / 1024;
  const number = (value: string, at: number) => text(value, [at, 33], 28);
  return (
    energyBar(x(246.5), 300) +
    put('gui_top_mapmobilna_coins', x(511), 32) +
    number('2 450', x(511) + 14) +
    put('btn_buy_gui', x(511) + 103, 31) +
    put('gui_top_mapmobilna_diamonds', x(728.5), 32) +
    number('36', x(728.5) + 13) +
    put('btn_buy_gui', x(728.5) + 91, 31) +
    put('gui_top_mapmobilna_butterfly', x(925.5), 32) +
    number('118', x(925.5) + 22) +
    medallion({ x: 60, y: 54, radius: 40, picture: object('woman-light-skin-tone-red-hair'), share: 0.9 }) +
    put('gui_top_stars_panel', 60, 98) +
    text('12', [72, 99], 24) +
    ['gui_top_mapmobilna_btn_settings', 'gui_top_btn_help', 'gui_top_btn_feedback', 'gui_top_mapmobilna_btn_camera']
      .map((name, at) => put(name, x(990), 95 + at * 65))
      .join('') +
    put('gui_top_mapmobilna_btn_messages', 60, 224.5) +
    put('gui_top_mapmobilna_counter_surprise_box', 79, 246.5) +
    text('3', [79, 247], 22, palette.cream) +
    put('gui_top_mapmobilna_btn_challenges', 60, 295) +
    put('gui_top_mapmobilna_level_select', x(58), 576) +
    put('gui_top_mapmobilna_btn_surprise_box', x(758), 576) +
    put('gui_top_mapmobilna_btn_collection', x(861), 576) +
    put('gui_top_mapmobilna_btn_buildings_shop', x(965), 576)
  );
}

function clueFound(): Picture {
  // The middle of the pop-up, 328, lies 8 below the screen's middle. The panel, rays, medallion,
  // ribbon, text and buttons are placed from it, so changing it moves them together.
  const y = height / 2 + 8;
  // The top bar is joined before the glow and the panel, so the pop-up lies over it. The rays must
  // precede the medallion to show only around it. The panel is drawn from its top left corner,
  // hence the shift by half of 520 and of 410.
  return {
    width,
    height,
    body:
      meadow() +
      topBar() +
      glow(middle, y, 420, 0.55) +
      `<g transform="translate(${middle - 260} ${y - 205})">${panel({ width: 520, height: 410, flowers: ['bottomLeft', 'bottomRight'], flowerSize: 120 })}</g>` +
      rays(middle, y - 28, 190, 0.1, 1, palette.gold) +
      medallion({ x: middle, y: y - 28, radius: 76, picture: object('old-key'), share: 0.66, tone: tones.gold }) +
      ribbon({ x: middle, y: y - 166, width: 540, height: 70, text: 'You found a clue!' }) +
      paragraph('A key with the Foster crest. Which door does it open?', { x: middle, y: y + 93, size: 26, wrap: 380, font: 'hand' }) +
      put('btn_claim_reward', middle, y + 158) +
      put('btn_cancel', middle + 246, y - 200),
  };
}

/** An open scene card as the game fills it: painting, progress, stars, clues and the button. */
function openScene(): string {
  const stars = [
    [174, 78],
    [223, 114],
    [204, 170],
    [144, 170],
    [125, 114],
  ] as const;
  // Scaled to 0.445, the room is about 506 wide and 285 high, more than the card needs across. The
  // shift of -126 brings x 674 of the room to the card's middle at 174.
  const painting = `<g transform="translate(-126 57) scale(0.445)">${study()}</g>`;
  // The frame's body is used directly, so its top left corner is the origin and all positions here
  // are the card's own; `cards` later moves and scales the whole. The arc's 0.46 and the written
  // 46% must be changed together.
  return (
    pictures['scene_select_mobilna_frame']!().body +
    `<g transform="translate(0 13)">${sceneThumb(painting)}</g>` +
    text('The Old Study', [174, 42], 28) +
    put('scene_select_mobilna_circle', 174, 132.5) +
    progressArc(174, 132.5, 54, 0.46, 5) +
    text('46%', [174, 134], 26) +
    stars
      .map(([x, y], at) => put(at === 1 || at === 2 ? 'scene_select_mobilna_star_full' : 'scene_select_mobilna_star_empty', x, y))
      .join('') +
    noto('old-key', { x: 131, y: 399, size: 50 }) +
    put('scene_select_mobilna_icon_clue', 216, 399, 0.85) +
    put('scene_select_mobilna_btn_play', 174, 467.5)
  );
}

/**
 * Keeps the title and the bottom button at the same points as `openScene`, so that the two cards
 * line up side by side.
 */
const lockedScene = () =>
  pictures['scene_select_mobilna_frame']!().body +
  text('The Greenhouse', [174, 42], 28) +
  put('thumb_locked', 174, 183) +
  text('15', [155, 399], 34) +
  put('icon_peperutka', 198, 399, 0.8) +
  put('petUpgrade_btn_locked', 174, 467.5, 0.8);

function shopOffer(): string {
  // Cost and reward mirror each other about the middle at 174: the amounts stand 52 to either
  // side, at 122 and 226, with their icons on the outside.
  return (
    pictures['mapSB_frame']!().body +
    lettering('Cottage', { x: 174, y: 53, size: 30, colour: palette.cream, outline: tones.teal.edge }) +
    noto('house-with-garden', { x: 174, y: 172, size: 160 }) +
    text('Cost', [106, 283], 20) +
    put('icon_coins', 75, 312, 0.8) +
    text('540', [122, 312], 28) +
    text('Reward', [244, 283], 20) +
    put('icon_peperutka', 275, 312, 0.66) +
    text('+15', [226, 312], 28) +
    text('Building Time: 15 minutes', [174, 386], 20) +
    put('mapSB_btn_buy', 174, 454.5)
  );
}

/** The cards of the scene selection and of the building shop, filled in, beside the column of the chapters. */
function cards(): Picture {
  const chapters = ['magnifying-glass-tilted-left', 'racing-car', 'performing-arts', 'horse-face'];
  // Brings a card drawn in its own coordinates onto the screen. With the card's middle at 174 and
  // a scale of 0.97, an `x` of 128 puts that middle at about 297.
  const place = (body: string, x: number) => `<g transform="translate(${x} 62) scale(0.97)">${body}</g>`;
  return {
    width,
    height,
    body:
      blurredStudy() +
      put('map_shop_panel', 65, height / 2) +
      chapters
        .map((name, at) =>
          medallion({ x: 60, y: 150 + at * 104, radius: 38, picture: object(name), tone: at === 0 ? tones.sun : tones.paper }),
        )
        .join('') +
      place(openScene(), 128) +
      place(lockedScene(), 463) +
      place(shopOffer(), 798),
  };
}

/** Every good at 150 pixels, and at 32 on paper and on dark wood: it must read in all three. */
function goodsSheet(): Picture {
  // A new icon exported by the goods module appears on the sheet by itself. The cast hides other
  // kinds of export from the type check, so a further helper like `starOf` has to be filtered out
  // here too, or it would be called as an icon.
  const icons = Object.entries(goods).filter(([name]) => name !== 'starOf') as [string, Icon][];
  const [columns, cell] = [7, { width: 190, height: 232 }];
  const rows = Math.ceil(icons.length / columns);
  const cellOf = ([name, draw]: [string, Icon], at: number) => {
    // `x` is the middle of the cell but `y` its top. The icon at index 9 falls in the third column
    // of the second row: x = 2.5 * 190 = 475 and y = 232.
    const [x, y] = [((at % columns) + 0.5) * cell.width, Math.floor(at / columns) * cell.height];
    // The wooden box starts at the cell's middle, so its own middle is at `x + 30` and `y + 192`,
    // right behind the second small icon; the first stays on paper.
    return (
      draw({ x, y: y + 86, size: 150 }) +
      area(box(x, y + 170, 60, 44, 10), palette.woodDark) +
      draw({ x: x - 30, y: y + 192, size: 32 }) +
      draw({ x: x + 30, y: y + 192, size: 32 }) +
      lettering(name, { x, y: y + 224, size: 14 })
    );
  };
  // Rows are rounded up, so a part-filled last row still gets its full height: 15 icons need 3
  // rows, which makes 1330 by 706 with the extra 10 at the bottom.
  return {
    width: columns * cell.width,
    height: rows * cell.height + 10,
    body: area(box(0, 0, columns * cell.width, rows * cell.height + 10), palette.paper) + icons.map(cellOf).join(''),
  };
}

export const screens: Record<string, () => Picture> = {
  screen_end_of_scene: endOfScene,
  screen_clue_found: clueFound,
  screen_cards: cards,
  screen_goods: goodsSheet,
};
