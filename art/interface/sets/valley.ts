/*
 * Draws what the valley's map shows: portraits, marks over places, building sites, buttons, hints
 * and small animations. The helpers at the top come in two kinds: some take width and height and
 * are handed to sized in the table, others, such as mark or groundArrow, already return a finished
 * entry. In all of them the order of the joined strings is the order of painting, so what comes
 * later covers what comes earlier. The table valley collects the stills and valleyStrips the
 * animations, whose draw functions get the time alone. Positions are often plain numbers that fit
 * the size given in the table, so a new size there calls for a look at the helper.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, fading, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { orvia } from '../../people/cast/orvia';
import { gardener } from '../../people/cast/valley';
import { dogFaces } from '../../people/dog';
import { horses } from '../../people/horse';
import { badge, filling } from '../bars';
import { closeButton, roundButton } from '../buttons';
import { sheen } from '../effects/light';
import { floatingDust } from '../effects/popUps';
import {
  boxInBush,
  dustPuff,
  fleeingButterflies,
  glintingRuby,
  groundRing,
  ringOfTwinkles,
  spinningCoin,
  waitingButterflies,
} from '../effects/valley';
import { building } from '../icons/buildings';
import { dogHead } from '../icons/dogHead';
import * as goods from '../icons/goods';
import { horseHead } from '../icons/horseCare';
import type { Icon } from '../icons/icon';
import { playerPortrait, portrait } from '../icons/portraits';
import * as presents from '../icons/presents';
import * as signs from '../icons/signs';
import * as things from '../icons/things';
import { goldLine, paper, planks, sunken } from '../materials';
import { medallion } from '../medallion';
import { lifted, pierced, solid, type Tone, tones } from '../paint';
import { panel } from '../panels';
import { alone, labelled, object, type Pictures, payWith, roundOf, sized, stock } from '../picture';
import { ribbon } from '../ribbons';
import { box, circle, oval, polygon } from '../shapes';
import { fleeting, type Strips } from '../strips';

/** A round mark that floats over a place, its point below. */
const mark = (icon: Icon, tone: Tone = tones.paper, share = 0.72) =>
  sized(
    78,
    92,
    (width) =>
      lifted(solid(polygon(`26,62 ${width - 26},62 ${width / 2},88`, 4), tones.gold, { edge: 2.4, depth: 3 }), 3) +
      `<g transform="translate(1 0)">${roundButton(icon, 76, tone, share)}</g>`,
  );

/** A board on two posts beside a building site. */
const siteBoard = (width: number, height: number) => {
  // At 215 by 165 the board covers y 6 to 137, while the posts start at y 131. They reach 6 units
  // up behind it, so no gap can open between board and posts.
  const board = box(8, 6, width - 16, height - 34, 12);
  // Both posts are one path, so a single call gives them edge and depth. The 47 on the right is 34
  // plus the post's width of 13, which keeps both posts 34 units from their edge.
  const posts = box(34, height - 34, 13, 30, 3) + box(width - 47, height - 34, 13, 30, 3);
  return (
    lifted(solid(posts, tones.wood, { edge: 2.4, depth: 3 }) + area(board, tones.wood.edge), 4) +
    planks(board, 'right', tones.oak, 3) +
    sunken(board, 4, 0.4) +
    goldLine(board, 3)
  );
};

/** The foot of a portrait, on which the star counter lies. */
const portraitFoot = (width: number) => {
  // The foot covers y 84 to 114 of a picture 118 high. A portrait of radius 43 around y 48 ends at
  // y 91, so it overlaps the foot by 7 units and has to be painted after it.
  const foot = box(10, 84, width - 20, 30, 10);
  return lifted(area(foot, tones.wood.edge), 3) + planks(foot, 'right', tones.wood) + goldLine(foot, 2.4);
};

/**
 * Number 0 is a case of its own and shows orvia in a medallion; the other numbers the table
 * passes, 1 to 8, go to playerPortrait. That portrait is 96 wide in a picture of 100, hence the
 * shift by 2 to centre it.
 */
const framedPortrait = (number: number) =>
  sized(
    100,
    118,
    (width) =>
      portraitFoot(width) +
      (number === 0
        ? medallion({ x: width / 2, y: 48, radius: 43, picture: portrait(orvia.person), share: 1, tone: tones.water })
        : `<g transform="translate(2 0)">${playerPortrait(number, 96)}</g>`),
  );

/** The same frame, empty, to lie over a photo. */
const portraitRing = (width: number) => {
  // The hole has the radius 43 of the medallion in framedPortrait, so a photo shows at the same
  // size as that portrait. The ring's line is 7 wide around radius 44 and runs from 40.5 to 47.5;
  // the hole takes away its inner part, and also the top of the foot between y 84 and 91. The 118
  // repeats the height given in the table.
  const ring = circle(width / 2, 48, 44);
  return pierced(
    portraitFoot(width) + lifted(line(ring, tones.gold.edge, 7), 2) + goldLine(ring, 5),
    circle(width / 2, 48, 43),
    width,
    118,
  );
};

/**
 * The type takes the allowed faces from the keys of dogFaces, so a face that is not there fails at
 * compile time.
 */
const dogButton = (face: keyof typeof dogFaces) => roundOf(76, 72, dogHead(dogFaces[face]), tones.sun, 0.8);

/** Trodden earth with clods, to lie under a building site. */
function earth(width: number, height: number): string {
  // The three layers of clods share this one source of chance and draw from it in the order in
  // which they are called. Another count or an extra draw in an early layer therefore also moves
  // the clods of the later ones.
  const chance = random(5);
  const soil = mix(palette.woodDark, palette.wood, 0.45);
  // The height factor, 0.25 to 0.5, never exceeds the width factor, 0.5 to 1, so clods lie flat:
  // size 13 gives radii of 6.5 to 13 across and 3.25 to 6.5 down. A layer is joined into one shape
  // with one opacity, so clods that overlap within it do not add up to darker spots. Centres may
  // fall right on the border, where clods run over the edge.
  const clods = (colour: string, count: number, size: number) =>
    area(
      Array.from({ length: count }, () =>
        oval(chance.between(0, width), chance.between(0, height), chance.between(0.5, 1) * size, chance.between(0.25, 0.5) * size),
      ).join(''),
      colour,
      'opacity="0.55"',
    );
  // Large dark clods come first, then smaller light ones, then a few small stones, so that the
  // small ones are not buried under the big.
  return (
    area(box(0, 0, width, height), soil) +
    clods(mix(soil, palette.night, 0.3), 260, 13) +
    clods(mix(soil, palette.paperEdge, 0.3), 240, 9) +
    clods(mix(soil, palette.stone, 0.5), 60, 5)
  );
}

const barrier = (width: number, height: number) => {
  // Each stripe is 8 wide, leans 6 to the right and starts 16 after the one before, which leaves
  // gaps as wide as the stripes. The eighth begins at x 116 and runs past the 120 of the table, so
  // the pattern fills the bar to its end; a longer bar needs more than eight.
  const stripes = Array.from({ length: 8 }, (_, at) =>
    polygon(`${at * 16 + 4},${height - 1} ${at * 16 + 10},1 ${at * 16 + 18},1 ${at * 16 + 12},${height - 1}`),
  ).join('');
  // The cream is inset by 1 above and below, so the dark ruby beneath stays visible as a thin line
  // along both edges. The stripes keep to the same inset, from y 1 to height - 1.
  return (
    area(box(0, 0, width, height, 2), tones.ruby.edge) +
    area(box(0, 1, width, height - 2, 2), palette.cream) +
    area(stripes, tones.ruby.base)
  );
};

/**
 * At 10 by 34 the post is 6 wide and begins at y 5. The cap is an oval 7 wide around that same
 * height, painted second, so it hides the post's upper end and juts out a little on both sides.
 */
const post = (width: number, height: number) =>
  solid(box(2, 5, width - 4, height - 6, 2), tones.oak, { edge: 1.6, depth: 2 }) +
  solid(oval(width / 2, 5, width / 2 - 1.5, 4), tones.ruby, { edge: 1.4, depth: 1.5 });

/**
 * At 124 by 92 the board ends at y 63 and its posts begin at y 58, so their tops vanish behind it
 * once it is painted over them.
 */
const siteSign = (width: number, height: number) => {
  const board = box(5, 5, width - 10, height - 34, 7);
  // Each row holds the word, its y and its size; the longer word gets the smaller letters. Both
  // may be at most width - 22 wide, here 102, which stays inside the board's 114.
  const words = [
    ['UNDER', 22, 19],
    ['CONSTRUCTION', 42, 16],
  ] as const;
  return (
    solid(box(24, height - 34, 9, 32, 2) + box(width - 33, height - 34, 9, 32, 2), tones.wood, { edge: 2, depth: 2 }) +
    solid(board, tones.sun, { edge: 3, depth: 4 }) +
    words.map(([word, y, size]) => lettering(word, { x: width / 2, y, size, colour: tones.wood.edge, maxWidth: width - 22 })).join('')
  );
};

/** A crane, and around it what the builders need. */
const siteWorks = () =>
  object('building-construction')({ x: 116, y: 76, size: 136 }) +
  goods.wood({ x: 44, y: 112, size: 62 }) +
  goods.cement({ x: 186, y: 104, size: 58 }) +
  goods.brick({ x: 146, y: 134, size: 62 });

/** A small arrow on the ground, in the direction of a way. */
const groundArrow = (toX: 1 | -1, toY: 1 | -1) =>
  sized(40, 30, (width, height) => {
    // The arrow is drawn once, with its tip at 34,24, pointing to the lower right; the other three
    // directions are mirror images.
    const shape = polygon('34,24 12,23 18,17 6,9 13,4 24,12 32,8', 2);
    // A scale of -1 flips the arrow to the negative side of the origin, and the shift by width or
    // height brings it back into the picture. For neighbor_arrow1, with -1 and -1, the tip moves
    // from 34,24 to 40 - 34 = 6 and 30 - 24 = 6, the upper left. The outline of 4 goes under the
    // filled shape, so its outer 2 units remain visible.
    return `<g transform="translate(${toX === 1 ? 0 : width} ${toY === 1 ? 0 : height}) scale(${toX} ${toY})">${line(shape, tones.leaf.edge, 4)}${area(shape, slant(tones.leaf.light, tones.leaf.base))}</g>`;
  });

/**
 * The emblem is a faint backdrop at 14 percent opacity, set 12 units below the middle. The counts
 * and buttons that go with it, such as btn_speedups_count and btn_use_speedups, are entries of
 * their own.
 */
const speedUpPanel = (width: number, height: number) =>
  panel({
    width,
    height,
    flowers: ['topLeft', 'bottomRight'],
    flowerSize: 92,
    title: 56,
    content: `<g opacity="0.14">${goods.speedUp({ x: width / 2, y: height / 2 + 12, size: 250 })}</g>`,
  });

/**
 * Time 0 counts as no time, so the strip's first frame is the bare button without a sheen. After
 * that the sheen gets one and a half times the strip's time: with 20 frames it passes 1 at frame
 * 14 (0.7 * 1.5 = 1.05).
 */
const buildButton = (time = 0) =>
  roundButton(signs.hammer, 92, tones.leaf, 0.65) + (time ? sheen(circle(46, 46, 40), 92, 92, time * 1.5, 0.6) : '');

/** Cleared land and what it brings. */
const clearedLand = (width: number, height: number) =>
  panel({
    width,
    height,
    flowers: ['bottomLeft', 'bottomRight'],
    flowerSize: 104,
    content: area(oval(width / 2, height / 2, 150, 90), fading(tones.sun.base, 0.1, 0.5)),
  }) + ribbon({ x: width / 2, y: 40, width: 400, height: 56, text: 'Well done!', tone: tones.leaf });

/** A round button for a building, with what it does written on its lower edge. */
const namedButton = (icon: Icon, tone: Tone, text: string, share = 0.58) =>
  sized(
    98,
    100,
    (width) =>
      `<g transform="translate(0 1)">${roundButton(icon, width, tone, share)}</g>${lettering(text, { x: width / 2, y: 80, size: 24, colour: palette.cream, outline: tone.edge })}`,
  );

/** The interface of the valley's map. */
export const valley: Pictures = {
  ...Object.fromEntries([0, 1, 2, 3, 4, 5, 6, 7, 8].map((n) => [`gui_top_mapmobilna_btn_profile${n}`, framedPortrait(n)])),
  gui_top_mapmobilna_btn_profilefb: sized(100, 118, portraitRing),
  gui_top_mapmobilna_btn_avatar1: dogButton('sad'),
  gui_top_mapmobilna_btn_avatar2: dogButton('content'),
  gui_top_mapmobilna_btn_avatar3: dogButton('happy'),
  gui_top_mapmobilna_icon_messages: alone(170, 150, things.envelope),
  gui_top_mapmobilna_icon_surprise_box: alone(170, 150, presents.surpriseBox),
  counter_collection: sized(32, 32, (size) => badge(size) + lettering('!', { x: size / 2, y: size / 2, size: 23, colour: palette.cream })),

  // On the map
  showman_mark: mark(object('top-hat')),
  lake_dock_mark: mark(things.anchor),
  airport_mark: mark(object('small-airplane')),
  map_social_icon: mark(presents.gift),
  gardener_mark: mark(
    ({ x, y, size }) => medallion({ x, y, radius: size / 2, picture: portrait(gardener.person), share: 1 }),
    tones.sun,
    0.84,
  ),
  progress: sized(120, 14, (width, height) => filling(width, height, tones.leaf)),
  gui_top_mapmobilna_btn_social_store: roundOf(100, 115, things.balloon, tones.paper, 0.7),
  runch_exclamation_mark: sized(44, 64, (width, height) =>
    lifted(solid(box(13, 4, 18, 36, 9) + circle(width / 2, height - 14, 9), tones.sun, { edge: 3.4, depth: 5 }), 3),
  ),
  name_frame: sized(260, 46, (width, height) => {
    // The plate leaves 5 units above and 8 below. The dark edge colour goes down first, the planks
    // cover it, and the gold line comes last so that neither the planks nor the sunken shading
    // hide it.
    const plate = box(6, 5, width - 13, height - 13, 14);
    return lifted(area(plate, tones.wood.edge), 3) + planks(plate, 'right', tones.wood) + sunken(plate, 3, 0.6) + goldLine(plate, 2.6);
  }),
  neighbor_arrow1: groundArrow(-1, -1),
  neighbor_arrow2: groundArrow(1, -1),
  neighbor_arrow3: groundArrow(1, 1),
  neighbor_arrow4: groundArrow(-1, 1),
  map_lock_popup: sized(252, 232, (width, height) => panel({ width, height, edge: 'gold', flowers: [] })),
  map_build_btn_unlock: labelled(170, 54, { text: 'Unlock', tone: tones.leaf }),
  map_build_icon_map: alone(56, 50, goods.map),
  map_lock_box_animating: alone(90, 84, presents.surpriseBox),
  map_lock_box_hidden: sized(90, 90, (width, height) => boxInBush(width, height)),
  icon_bushland: sized(230, 180, building('map_lock_1')),
  bushland_reward_popup: sized(600, 390, clearedLand),

  // Building
  construction_pole: sized(10, 34, post),
  construction_line: sized(120, 10, barrier),
  construction_dark_texture: sized(440, 320, earth),
  under_construction: sized(124, 92, siteSign),
  construction_works: sized(224, 170, siteWorks),
  panel_speedup: sized(215, 165, siteBoard),
  panel_special_building: sized(215, 165, siteBoard),
  fastBuild_button: labelled(160, 50, { text: 'Speed Up', icon: goods.stopwatch, tone: tones.leaf }),
  cancel_button: sized(46, 46, closeButton),
  progress_panel: sized(170, 130, (width, height) => {
    // At 170 by 130 the panel's body is 151 by 92 with corners of radius 18, from 9,8 to 160,100.
    // The rest of the height is kept for the point below.
    const [x, y, w, h, r] = [9, 8, width - 19, height - 38, 18];
    const corner = `a${r},${r} 0 0 1`;
    // The path runs clockwise from 27,8: along the top, down the right side, then along the bottom
    // to x 98, out to the point at 85,120 and back to 72,100, and up the left side. Every corner
    // uses the same arc, with only the signs of its end point changed. The last v is 2r - h, here
    // -56, because that side is drawn upwards.
    const outline = `M${x + r},${y}h${w - 2 * r}${corner} ${r},${r}v${h - 2 * r}${corner} ${-r},${r}H${width / 2 + 13}L${width / 2},${height - 10}L${width / 2 - 13},${y + h}H${x + r}${corner} ${-r},${-r}v${2 * r - h}${corner} ${r},${-r}Z`;
    // The paper goes on last and covers the inner half of both lines, so of the widths 8 and 5
    // about 4 and 2.5 units show outside the outline.
    return lifted(line(outline, tones.gold.edge, 8), 3) + goldLine(outline, 5) + paper(outline);
  }),
  btn_sell: namedButton(goods.coins, tones.clay, 'Sell'),
  btn_enter_funhouse: namedButton(object('circus-tent'), tones.teal, 'Enter', 0.62),
  btn_move: roundOf(98, 100, signs.turnBack, tones.teal),
  btn_remove: roundOf(98, 100, signs.turnBack, tones.teal),

  speedUp_popup: sized(500, 400, speedUpPanel),
  btn_speedups_count: stock(goods.speedUp),
  btn_rubies_count: stock(goods.ruby),
  btn_use_speedups: payWith(goods.speedUp, tones.leaf),
  btn_use_rubies: payWith(goods.ruby, tones.ruby),
  btn_no_speedups: payWith(goods.speedUp, tones.stone),

  // Hints what to do next
  hookPopUp_btn_upgrade: labelled(230, 62, { text: 'Upgrade', tone: tones.leaf }),
  hookPopUp_btn_get_coins: labelled(230, 62, { text: 'Get coins', icon: goods.coin, tone: tones.sun }),
  hookPopUp_btn_get_energy: labelled(230, 62, { text: 'Get energy', icon: goods.energy }),
  hookPopUp_btn_open_ranch: labelled(230, 62, { text: 'Open ranch', icon: horseHead(horses[1]!) }),
  hookPopUp_low_coins: sized(
    230,
    180,
    (width, height) =>
      things.purse({ x: width / 2 - 12, y: height / 2, size: 160 }) + goods.coin({ x: width - 44, y: height - 34, size: 48 }),
  ),
  hookPopUp_low_energy: sized(230, 180, (width, height) => {
    // The radius of 22 is half the height of 44, which makes both ends round. The red filling sits
    // 6 units inside the bar and is 22 wide where 162 would be full, so it reads as nearly empty.
    const bar = box(28, height / 2 - 22, width - 56, 44, 22);
    return (
      lifted(line(bar, tones.gold.edge, 11), 4) +
      goldLine(bar, 7) +
      area(bar, tones.wood.edge) +
      sunken(bar, 6, 0.8) +
      area(box(34, height / 2 - 16, 22, 32, 11), tones.ruby.base) +
      goods.energy({ x: width / 2, y: height / 2, size: 104 })
    );
  }),
  hookPopUp_reward_ready: sized(
    250,
    200,
    (width, height) =>
      things.ranchGate({ x: width / 2, y: height / 2 - 8, size: 190 }) + presents.gift({ x: width / 2 + 4, y: height - 52, size: 84 }),
  ),
  hookPopUp_maps: sized(
    300,
    220,
    (_, height) =>
      `<g transform="translate(120 20)">${building('map_lock_1')(180, 180)}</g>` +
      goods.map({ x: 92, y: height / 2 + 6, size: 140, rotation: -6 }) +
      lifted(solid(polygon('150,94 196,110 150,126 158,110', 4), tones.sun, { edge: 3, depth: 4 }), 3),
  ),

  popUpGardenerCharacter_bg: sized(640, 430, (width, height) =>
    panel({ width, height, flowers: ['topLeft', 'bottomLeft'], flowerSize: 124 }),
  ),
  popUpGardenerCharacter_btn_claim: labelled(230, 62, { text: 'Claim', tone: tones.sun }),
  popUpGardenerCharacter_map_icon: alone(84, 76, goods.map),
};

/**
 * A hold of 2 repeats each frame in the order of steps: butterfly_explosion has 12 frames but 24
 * steps, building_selection 10 frames and 20 steps. Strips with the density fleeting use 0.7
 * pixels per unit, so 260 units become 182 pixels. Width and height are repeated inside the draw
 * calls and must stay equal to the strip's own.
 */
export const valleyStrips: Strips = {
  animated_coin: { width: 60, height: 60, frames: 12, loop: true, draw: (time) => spinningCoin(60, 60, time) },
  animated_coin_so_senka: { width: 76, height: 92, frames: 20, loop: true, draw: (time) => spinningCoin(76, 92, time, true) },
  diamond_animation: { width: 60, height: 56, frames: 12, loop: true, draw: (time) => glintingRuby(60, 56, time) },
  butterfly_building: { width: 110, height: 100, frames: 20, loop: true, draw: (time) => waitingButterflies(110, 100, time) },
  butterfly_explosion: { density: fleeting, width: 260, height: 260, frames: 12, hold: 2, draw: (time) => fleeingButterflies(260, time) },
  daily_challenge_gui_particles: { width: 110, height: 116, frames: 12, loop: true, draw: (time) => ringOfTwinkles(110, 116, time) },
  building_selection: { width: 200, height: 120, frames: 10, hold: 2, loop: true, draw: (time) => groundRing(200, 120, time) },
  map_tile_puff_animation: { width: 60, height: 50, frames: 12, draw: (time) => dustPuff(60, 50, time) },
  map_lock_box: { width: 90, height: 90, frames: 20, loop: true, draw: (time) => boxInBush(90, 90, time) },
  btn_build_animation: {
    width: 96,
    height: 92,
    frames: 20,
    loop: true,
    // The button is 92 wide in a frame of 96, so the shift by 2 centres it.
    draw: (time) => `<g transform="translate(2 0)">${buildButton(time)}</g>`,
  },
  btn_map_shop_animation: {
    width: 104,
    height: 100,
    frames: 20,
    loop: true,
    // Icon, tone and share are the same as in the still gui_top_mapmobilna_btn_buildings_shop, so
    // change them together or the button will jump when it starts to shine. Unlike buildButton,
    // this one calls sheen at time 0 as well.
    draw: (time) =>
      `<g transform="translate(2 0)">${roundButton(things.cottage, 100, tones.paper, 0.75)}${sheen(circle(50, 50, 44), 100, 100, time * 1.5, 0.6)}</g>`,
  },
  suprise_boxes_particles: { density: fleeting, width: 260, height: 260, frames: 12, loop: true, draw: (time) => floatingDust(260, time) },
};
