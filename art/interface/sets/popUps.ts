/*
 * Supplies panels, headlines, glows, borders and other pieces for pop-up windows, with their
 * animated strips. The border is described once, as a list of stripes, and both its straight bars
 * and its corners are drawn from that list so that they meet. Other entries are white or grey,
 * ready to be coloured afterwards. The drawings in popUps work from a size and those in
 * popUpStrips from a time; all return SVG text in which later parts cover earlier ones.
 */
import { across, area, down, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { spotlight } from '../backdrops';
import { cinema, filmBadge } from '../cinema';
import { rays } from '../effects/light';
import { buttonLight, celebration, fireworks, floatingDust, lensSparkle, rubyBurst, runningOrnament, whiteBurst } from '../effects/popUps';
import { daisy, flowerCorner, leaf, rose } from '../flowers';
import { lifted, solid, tones } from '../paint';
import { panel } from '../panels';
import { type Pictures, sized } from '../picture';
import { ribbonBand, ribbonSeams, ribbonTail } from '../ribbons';
import { box, circle, oval } from '../shapes';
import { stageCurtain } from '../stageCurtain';
import { fleeting, type Strips } from '../strips';

/** Grey for the parts that the game colours by itself. */
const grey = { light: '#ffffff', base: '#ececec', dark: '#b9b9b9', edge: '#6a6a6a' };

/**
 * The border's stripes, the close button's padding and the thin gold strokes take their colours
 * from these two sets.
 */
const { gold, oak } = tones;
/** A wooden border between two golden edges, from one side to the other. It is the same from both sides, so that all its parts fit. */
const stripes = [
  [gold.edge, 1],
  [gold.light, 1.6],
  [gold.edge, 0.8],
  [oak.dark, 1.4],
  [oak.base, 2],
  [oak.light, 2.4],
  [oak.base, 2],
  [oak.dark, 1.4],
  [gold.edge, 0.8],
  [gold.light, 1.6],
  [gold.edge, 1],
] as const;
/**
 * The widths add up to 16. This is the short side of both border_side and border_top, so a changed
 * stripe resizes those pictures by itself.
 */
const thickness = stripes.reduce((sum, [, wide]) => sum + wide, 0);

/** Each stripe with its distance from the outer side. */
const laidOut = stripes.map(([colour, wide], at) => ({
  colour,
  wide,
  from: stripes.slice(0, at).reduce((sum, [, before]) => sum + before, 0),
}));

/**
 * The longer side tells which way the stripes run: in 300 by 16 they lie one below the other, in
 * 16 by 200 side by side. A square counts as upright. The short side has to equal thickness, or
 * the stripes would be cut off or leave a gap.
 */
const borderBar = (width: number, height: number) =>
  laidOut.map(({ colour, wide, from }) => area(width > height ? box(0, from, width, wide) : box(from, 0, wide, height), colour)).join('');

/** One rounded corner of that border; the bars go on from its open ends. */
const borderCorner = (size: number, below: boolean) =>
  laidOut
    .map(({ colour, wide, from }) => {
      // A stroke spreads evenly to both sides of its path, so the path runs along the middle of
      // the stripe. The innermost one starts at 15 and is 1 wide, which gives 15.5.
      const inset = from + wide / 2;
      // Inset and radius always add up to 22, so all arcs turn about the point 22, 22 and the
      // stripes stay parallel round the bend. The radius goes from 21.5 outside to 6.5 inside; a
      // border of 22 or more would leave the inner stripes without a usable one.
      const radius = 22 - inset;
      // The way starts at the right edge, turns at the upper left and leaves through the lower
      // edge. With a size of 30 a straight piece of 8 remains at either end, where the stripes
      // have the same places as in the bars.
      const way = `M${size},${inset}H${inset + radius}A${radius},${radius} 0 0 0 ${inset},${inset + radius}V${size}`;
      // The extra 0.15 makes neighbouring strokes overlap a little, so no hairline shows between
      // them. For the lower corner the drawing is mirrored top to bottom, and the shift by size
      // brings it back into the picture: a height of 0.5 becomes 29.5.
      return `<path d="${way}" fill="none" stroke="${colour}" stroke-width="${wide + 0.15}"${below ? ` transform="translate(0 ${size}) scale(1 -1)"` : ''}/>`;
    })
    .join('');

/** Soft white light around the empty middle of a rectangle. */
const haloAround = (width: number, height: number) =>
  `<g filter="blur(14px)">${line(box(40, 34, width - 80, height - 68, 20), '#ffffff', 30, 'opacity="0.9"')}</g>`;

/** A garland that hangs over the upper edge of a panel. */
function garland(width: number, height: number): string {
  // A fixed list stands in for chance, so the garland comes out the same each time it is drawn.
  const chance = [0.2, 0.8, 0.5, 0.1, 0.9, 0.4, 0.7, 0.3];
  // Heights count downwards, so the squared sine lifts the garland in three equal arches. At a
  // height of 68 it hangs at 50 at both ends and at each third of the width, and rises to 34 in
  // the middle of each arch.
  const y = (x: number) => height - 18 - 16 * Math.sin((x / width) * Math.PI * 3) ** 2;
  const leaves = Array.from({ length: 44 }, (_, at) => {
    // Dividing by 43, one less than the number of leaves, puts the first at 10 and the last
    // exactly at width - 20. At 430 that is 410, with about 9.3 between leaves.
    const x = 10 + (at / 43) * (width - 30);
    // The list is read in two orders, in steps of one and of three. As 3 and 8 share no factor,
    // the second also reaches all eight values, but in another order, so the two variations do not
    // move together. The third number stays between 18.1 and 26.9, and the last one within 0.56 of
    // 2.4 or -0.9, in turn from leaf to leaf.
    return leaf(x, y(x), 17 + chance[at % 8]! * 11, (at % 2 ? -0.9 : 2.4) + chance[(at * 3) % 8]! * 1.4 - 0.7);
  });
  const flowers = [0.08, 0.2, 0.33, 0.5, 0.67, 0.8, 0.92].map((share, at) =>
    at % 2 ? daisy(share * width, y(share * width) - 2, 10) : rose(share * width, y(share * width) - 3, at === 3 ? 17 : 13),
  );
  // The flowers follow the leaves in the text and so cover them. They use the same curve, raised
  // by 2 or 3, which keeps them on the garland if its shape is changed. Both are lifted together
  // as one piece.
  return lifted(leaves.join('') + flowers.join(''), 2);
}

/** Panels for every occasion, and the parts from which the game builds others by itself. */
export const popUps: Pictures = {
  // Its words reach down to the lower edge.
  simple_popup: sized(576, 350, (width, height) =>
    panel({ width, height, title: height / 2 - 116, flowers: ['topLeft', 'topRight'], flowerSize: 84 }),
  ),
  simple_popup_btn: sized(576, 410, (width, height) => panel({ width, height, title: height / 2 - 140, flowerSize: 84 })),
  generic_headline_background: sized(560, 92, (width, height) =>
    ribbonBand({ x: width / 2, y: height / 2 + 5, width: width - 6, height: height - 22, tone: grey }),
  ),
  generic_headline_background_stripe: sized(560, 92, (width, height) =>
    ribbonSeams({ x: width / 2, y: height / 2 + 5, width: width - 6, height: height - 22 }, '#ffffff'),
  ),
  generic_headline_tail: sized(70, 78, (width, height) => ribbonTail(width * 0.74, height - 12, width * 0.7, height - 18, -1, grey)),

  generic_headline_background_stripe_center_glow: sized(560, 92, (width, height) =>
    area(oval(width / 2, height / 2, width * 0.42, height * 0.42), fading('#ffffff', 0.1, 0.9)),
  ),

  // The game stretches and tints it: a lit face above a dark lip.
  generic_btn_background: sized(
    250,
    50,
    (width, height) =>
      area(box(0, 0, width, height), '#5e5e5e') +
      area(box(0, 0, width, 45), down('#f2f2f2', '#d6d6d6', '#a6a6a6')) +
      area(oval(width / 2, 0, width * 0.58, 20), '#ffffff', 'opacity="0.35"') +
      area(box(0, 0, width, 1.8), '#ffffff'),
  ),
  generic_btn_background_central_glow: sized(190, 50, (width, height) =>
    area(box(0, 0, width, height), across('rgba(255,255,255,0)', '#ffffff', 'rgba(255,255,255,0)')),
  ),

  generic_rays: sized(
    900,
    900,
    (size) => rays(size / 2, size / 2, size / 2, 0, 0.85, '#ffffff') + rays(size / 2, size / 2, size / 2, Math.PI / 12, 0.5, '#ffffff'),
  ),
  generic_rays_inner_oreo: sized(620, 620, (size) => area(circle(size / 2, size / 2, size / 2), fading('#ffffff', 0.3))),
  generic_rays_outer_oreo: sized(
    800,
    800,
    (size) => `<g filter="blur(40px)">${line(circle(size / 2, size / 2, size * 0.33), '#ffffff', size * 0.13)}</g>`,
  ),
  panel_shadow: sized(400, 400, (size) => `<g filter="blur(18px)">${area(box(44, 44, size - 88, size - 88, 20), '#1b0d1e')}</g>`),
  generic_panel_border_glow: sized(600, 480, haloAround),

  border_corner_top: sized(30, 30, (size) => borderCorner(size, false)),
  border_corner_bottom: sized(30, 30, (size) => borderCorner(size, true)),
  border_side: sized(thickness, 200, borderBar),
  border_top: sized(300, thickness, borderBar),
  panel_stroke: sized(300, 3, (width, height) => area(box(0, 0, width, height), down(gold.light, gold.dark))),
  panel_curve_left: sized(34, 30, () => line('M34,27H22C8,27 3,20 5,12C7,4 17,4 18,11C19,16 12,17 11,13', gold.dark, 2.6)),

  flower_top_left: sized(122, 110, () => flowerCorner({ x: 18, y: 20, size: 92, toX: 1, toY: 1 })),
  flower_bottom_left: sized(118, 112, (_, height) => flowerCorner({ x: 18, y: height - 20, size: 86, toX: 1, toY: -1 })),
  vines: sized(430, 68, garland),
  close_button_padding: sized(92, 84, (width, height) =>
    lifted(solid(circle(width / 2, height / 2, height / 2 - 8), gold, { edge: 2, depth: 6 })),
  ),
  cameo_mask: sized(470, 195, (width, height) => `<g filter="blur(9px)">${area(box(22, 20, width - 44, height - 40, 10), '#ffffff')}</g>`),
  memory_room_cameo: sized(470, 195, (width, height) => cinema({ x: 0, y: 0, width, height })),
  memory_room_regalia: sized(230, 150, filmBadge),

  simple_popup_glow: sized(
    1400,
    640,
    (width, height) =>
      area(box(0, 0, width, height), palette.night, 'opacity="0.6"') +
      area(oval(width / 2, height / 2, 520, 330), fading(tones.sun.light, 0.2, 0.6)),
  ),

  message_box_bg: sized(1280, 640, (width, height) => area(box(0, 0, width, height), palette.night, 'opacity="0.6"')),
  new_chapter_bg: sized(1280, 640, (width, height) => spotlight(width, height)),
  left_curtain: sized(700, 640, stageCurtain),
};

/**
 * The drawings do not learn the strip's size from its entry; they get their own numbers, which
 * have to be changed along with it. Three strips that are marked fleeting carry a density as well.
 */
export const popUpStrips: Strips = {
  orvias_particles: { width: 220, height: 220, frames: 12, loop: true, draw: (time) => floatingDust(220, time) },
  orvias_lens_vadenje: { width: 200, height: 200, frames: 14, loop: true, draw: (time) => lensSparkle(200, time) },
  new_chapter_available_title_animation: { width: 430, height: 70, frames: 14, loop: true, draw: (time) => runningOrnament(430, 70, time) },
  new_chapter_available_play_animation: { width: 240, height: 80, frames: 14, loop: true, draw: (time) => buttonLight(240, 80, time) },
  map_item_construction_completed: {
    density: fleeting,
    width: 400,
    height: 400,
    frames: 13,
    hold: 2,
    // One number serves for both sides here, so this strip has to stay square.
    draw: (time) => celebration(400, time),
  },
  popup_daily_challenge_reward_animation: { width: 240, height: 240, frames: 16, draw: (time) => whiteBurst(240, time) },
  pop_up_end_scene_fireworks: {
    density: fleeting,
    width: 520,
    height: 320,
    frames: 24,
    loop: true,
    // This one is not square, so width and height are both handed over before the time.
    draw: (time) => fireworks(520, 320, time),
  },
  diamonds_explosion: { density: fleeting, width: 260, height: 260, frames: 12, hold: 2, draw: (time) => rubyBurst(260, time) },
};
