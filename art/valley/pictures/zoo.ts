/*
 * Draws the zoo's entrance and four enclosures, for elephants, giraffes, lions and crocodiles,
 * each as one SVG string for mapPicture. Small helpers make the recurring or intricate parts, such
 * as hay, a shelter, a cave or a gate wing, and the plot functions set them at spots on the
 * ground. Depth comes only from the order of the pieces: what is listed later covers what came
 * before, so far fences and rocks go first and near barriers last. The crocodile pit is the
 * exception, since it lies below the ground and is cut to the shape of its opening.
 */
import { mix } from '../../kit/colour';
import { area, down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped, noto } from '../../kit/svg';
import { animal, climber, lion } from '../lib/animals';
import { type Block, blockShadow, house, solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { crag, pond, railFence, reeds, rock, sandyGround } from '../lib/enclosure';
import { hedge, lawn, walkway, weeds } from '../lib/garden';
import { acaciaTree, palmTree } from '../lib/greatTrees';
import { windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush } from '../lib/plants';
import { onGround, onShadyWall, onSunnyWall, type Plot, pathThrough, type Spot, stand } from '../lib/projection';
import { parasol, pot } from '../lib/props';
import { ball, pointedRoof, post } from '../lib/round';
import { flat, paving, planks, plaster, stone, stripes, thatch } from '../lib/surfaces';
import { wall } from '../lib/walls';

/* The zoo: every enclosure shows its animals large, and tells by its ground and plants where they come from. */

const savanna = mix(colours.sand, palette.gold, 0.22);

/** Hay, as a heap that an elephant can reach into. */
const hay = (spot: Spot, size: number) =>
  stand(
    spot,
    `<path d="M${-size} 0Q${-size * 0.7} ${-size * 0.9} 0 ${-size}Q${size * 0.8} ${-size * 0.8} ${size} 0Q0 ${size * 0.4} ${-size} 0z" fill="${palette.gold}"/><path d="M${-size * 0.8} -1l5 -8M${-size * 0.4} 1l2 -11M0 2l-3 -13M${size * 0.3} 1l4 -11M${size * 0.7} -1l-4 -8M${-size * 0.2} -6l7 -5" stroke="${palette.goldLight}" stroke-width="1.4"/><path d="M${size * 0.1} 2l5 -9M${size * 0.5} 0l3 -7" stroke="${palette.goldDark}" stroke-width="1.3"/>`,
  );

/** An open shelter: a straw roof on four posts. */
function shelter(room: Block, rise: number): string {
  const { a, b, w, d, h } = room;
  // Counted from the room's corner; the calls go from the far corner to the near one, so nearer
  // posts overlap farther ones.
  const leg = (i: number, j: number) => post({ a: a + i, b: b + j }, h, 4, palette.wood);
  // The roof is borrowed from house by giving it walls just 1 high and lifting it to the top of
  // the posts. That leaves the sides open, while the thin strip reads as a beam.
  return `${blockShadow(room, 8)}${leg(3, 3)}${leg(w - 3, 3)}${leg(3, d - 3)}${leg(w - 3, d - 3)}${house({ ...room, h: 1, base: h }, { walls: flat(palette.wood), seed: 1, plinth: null, roof: { shape: 'hip', rise, cover: thatch(), trim: mix(palette.gold, palette.wood, 0.4), overhang: 7 } })}`;
}

/**
 * The large elephant is placed before the pond and the small one after it, so the water may cover
 * the first but not the second.
 */
function elephants({ w, d }: Plot): string {
  // Four jets fall at different distances, and each has a lower control point than the one before:
  // the first bends at -34 and lands at x = -20, the last bends at -25 and lands at x = 2. The
  // paths carry only a colour. Width and the missing fill come from the group around them, without
  // which they would be filled black.
  const spray = [-20, -13, -6, 2]
    .map((x, i) => `<path d="M0 0Q${x * 0.4} ${-34 + i * 3} ${x} ${-5 + i}" stroke="${i % 2 ? '#ffffff' : sunlit(palette.water, 0.4)}"/>`)
    .join('');
  return [
    lawn({ a: 0, b: 0, w, d }),
    sandyGround({ a: 3, b: 3, w: w - 6, d: d - 6 }, 4, savanna),
    railFence({ a: 5, b: 5 }, 'a', w - 10, 16),
    railFence({ a: 5, b: d - 5 }, 'b', d - 10, 16),
    shelter({ a: 60, b: 8, w: 46, d: 34, h: 34 }, 20),
    hay({ a: 90, b: 36 }, 12),
    stand({ a: 16, b: 56 }, acaciaTree({ height: 78, seed: 4 })),
    crag({ a: 20, b: 78, radius: 8 }, 9, 4),
    animal({ a: 58, b: 52 }, 'elephant', 88),
    pond({ a: 36, b: 64, w: 60, d: 46 }, 5),
    animal({ a: 106, b: 72 }, 'elephant', 50),
    `<g fill="none" stroke-width="2" stroke-linecap="round" opacity="0.95">${stand({ a: 94, b: 83, h: 15 }, spray)}</g>`,
    reeds({ a: 46, b: 104 }, 17, 3),
    railFence({ a: 5, b: d - 5 }, 'a', w - 10, 16),
    railFence({ a: w - 5, b: d - 5 }, 'b', d - 10, 16),
    weeds({ a: 6, b: d - 2 }, { a: w - 8, b: d - 2 }, 4, 7, colours.white),
  ].join('');
}

/** A railing on a deck, along one of the ground lines. */
const deckRail = (from: Spot, along: 'a' | 'b', length: number) => railFence(from, along, length, 13, colours.white);

/**
 * The deck's height of 40 is repeated in the rails, the pot, the shift of the parasol and the
 * first stair, so all of these change with it. The giraffes come after the deck and its rails,
 * which lets their necks and heads pass in front.
 */
function giraffes({ w, d }: Plot): string {
  const deck: Block = { a: 8, b: 12, w: 34, d: 84, h: 40 };
  const boards = mix(palette.woodLight, colours.sand, 0.4);
  // The stairs start at b = 96, where the deck ends at 12 + 84, and fall by 8 each: 32, 24, 16, 8.
  // With the deck at 40 and the ground at 0 every drop is equal. Going outwards also paints the
  // nearer stair over the farther.
  const steps = [0, 1, 2, 3].map((i) => {
    const block: Block = { a: 15, b: 96 + i * 4, w: 20, d: 4, h: 32 - i * 8 };
    return solid(block, flat(palette.wood), flat(sunlit(boards, 0.2)), 3);
  });
  // The rail along a = 9 precedes the parasol and the pot and the one along a = 41 follows them,
  // so they stand between the two. The end at b = 96 has no rail, as the stairs arrive there.
  return [
    lawn({ a: 0, b: 0, w, d }),
    sandyGround({ a: 34, b: 4, w: w - 38, d: d - 8 }, 6, savanna),
    railFence({ a: 44, b: 5 }, 'a', w - 50, 15),
    stand({ a: 72, b: 16 }, acaciaTree({ height: 118, seed: 6 })),
    blockShadow(deck, 10),
    solid(deck, planks(palette.wood, true, 7), planks(boards, true, 6), 3),
    deckRail({ a: 9, b: 95, h: 40 }, 'b', 82),
    `<g transform="translate(0 -40)">${parasol({ a: 24, b: 66 }, 16, 40, [palette.ruby, colours.white])}</g>`,
    pot({ a: 18, b: 28, h: 40 }, 6, colours.terracotta, foliage.summer, palette.ruby),
    deckRail({ a: 41, b: 95, h: 40 }, 'b', 82),
    animal({ a: 92, b: 36 }, 'giraffe', 88, true),
    animal({ a: 80, b: 64 }, 'giraffe', 126),
    steps.join(''),
    crag({ a: 56, b: 92, radius: 8 }, 8, 7),
    hay({ a: 84, b: 90 }, 9),
    railFence({ a: 44, b: d - 5 }, 'a', w - 50, 15),
    railFence({ a: w - 6, b: d - 5 }, 'b', d - 10, 15),
    weeds({ a: 44, b: d - 2 }, { a: w - 8, b: d - 2 }, 4, 7, colours.white),
  ].join('');
}

/** The mouth of a cave: deep shade under a rim of stone. */
function cave(spot: Spot, width: number, height: number): string {
  // The outline widens by grow to the sides and the top, but its foot stays on the ground. For a
  // width of 32 and height of 38, a grow of 4 makes it 40 wide and 42 high.
  const mouth = (grow: number) =>
    `M${-width / 2 - grow} 0Q${-width / 2 - grow} ${-height * 0.8 - grow} ${-width * 0.08} ${-height - grow}Q${width / 2 + grow} ${-height * 0.9 - grow} ${width / 2 + grow} 0z`;
  // The largest shape comes first and smaller ones cover its middle, leaving a stone rim 4 wide.
  // The innermost shape, darker still, gives the hole its depth.
  const art = `<path d="${mouth(4)}" fill="${shaded(rock, 0.34)}"/><path d="${mouth(3)}" fill="none" stroke="${sunlit(rock, 0.4)}" stroke-width="1.4"/><path d="${mouth(0)}" fill="${shaded(palette.night, 0.2)}"/><path d="M${-width * 0.36} 0Q${-width * 0.3} ${-height * 0.5} 0 ${-height * 0.62}Q${width * 0.34} ${-height * 0.5} ${width * 0.36} 0z" fill="${palette.ink}"/>`;
  return onSunnyWall(spot, art);
}

/**
 * What stands on a rock repeats the rock's height in h: the bush has 54 and the resting lion 15.
 * The cave must follow the crag behind it, whose front edge is at about 26 + 28 = 54. The side
 * wall is d - 13 long from b = 4, so it ends at d - 9, where the front wall begins.
 */
function lions({ w, d }: Plot): string {
  return [
    lawn({ a: 0, b: 0, w, d }),
    sandyGround({ a: 3, b: 3, w: w - 6, d: d - 6 }, 8, savanna),
    crag({ a: 22, b: 36, radius: 21 }, 34, 3),
    crag({ a: 46, b: 22, radius: 26 }, 54, 6),
    crag({ a: 80, b: 26, radius: 28 }, 62, 8),
    stand({ a: 46, b: 20, h: 54 }, bush({ height: 10, seed: 3, tones: foliage.olive })),
    cave({ a: 78, b: 53 }, 32, 38),
    crag({ a: 102, b: 62, radius: 8 }, 10, 9),
    crag({ a: 42, b: 68, radius: 24 }, 15, 12),
    lion({ a: 42, b: 68, h: 15 }, 76),
    lion({ a: 74, b: 92 }, 52, true, false),
    stand({ a: 22, b: 92 }, bush({ height: 12, seed: 6, tones: foliage.olive })),
    solid({ a: 4, b: d - 9, w: w - 8, d: 6, h: 9 }, stone(), paving(palette.stone, 8), 4),
    solid({ a: w - 9, b: 4, w: 6, d: d - 13, h: 9 }, stone(), paving(palette.stone, 8), 5),
    weeds({ a: 6, b: d - 1 }, { a: w - 8, b: d - 1 }, 4, 7, palette.gold),
  ].join('');
}

/** A crocodile that lies in the water: only its snout, eyes and ridged back look out. */
function lurking(spot: Spot, size: number, mirror = false): string {
  const skin = mix(palette.leafDark, palette.wood, 0.28);
  // Six ridges of 6 each extend the back line from -2 to 34 and return to the same level, so the
  // fill closes straight along the back.
  const ridges = 'l3 -4.4l3 4.4'.repeat(6);
  const art = `<ellipse cx="4" cy="1" rx="52" ry="9" fill="#ffffff" opacity="0.22"/><path d="M-46 1Q-46 -6 -34 -6L-22 -9Q-20 -15 -14 -14Q-9 -14 -8 -9L-4 -7Q16 -12 36 -5Q46 -3 56 1z" fill="${skin}"/><path d="M-44 -2Q-42 -5 -34 -5L-22 -8Q-20 -14 -14 -13" fill="none" stroke="${sunlit(skin, 0.4)}" stroke-width="1.6"/><path d="M-2 -7${ridges}" fill="${shaded(skin, 0.25)}"/><circle cx="-15" cy="-10" r="2.9" fill="${palette.goldLight}"/><path d="M-15 -12.4v4.6" stroke="${palette.ink}" stroke-width="1.5"/><path d="M-40 0l2 3l2 -3l2 3l2 -3l2 3l2 -3" fill="${colours.white}"/>`;
  // The art is drawn about 100 wide, so size is roughly the width in the picture. Mirroring
  // negates only the horizontal scale: size 44 gives -0.44 and 0.44.
  return stand(spot, `<g transform="scale(${((mirror ? -1 : 1) * size) / 100} ${size / 100})">${art}</g>`);
}

/**
 * The pit is drawn as a full scene below the ground and shown only through the hole in the paving.
 * Beyond the edge of the opening nothing of it appears, which is why the sand and the pond may run
 * past it.
 */
function crocodiles({ w, d }: Plot): string {
  const [rim, depth] = [15, 18];
  const [width, length] = [w - rim * 2, d - rim * 2];
  // Turns a position counted from the pit's corner into a spot on its floor, 18 below the ground.
  // Everything in the pit goes through it, so a new rim or depth moves the whole contents.
  const low = (a: number, b: number): Spot => ({ a: rim + a, b: rim + b, h: -depth });
  // The same four corners, but lifted back to ground level, because the opening lies in the paving
  // and not on the floor. With the floor's height the cut would slip down the picture by the
  // depth.
  const hole = pathThrough([low(0, 0), low(width, 0), low(width, length), low(0, length)].map((spot) => ({ ...spot, h: 0 })));
  const stones = { walls: stone(), seed: 4, plinth: null, eaves: false };
  const sand = mix(colours.sand, palette.paperEdge, 0.4);
  // Floor first, then water, then the two far walls; the near ones would face away from the
  // viewer. The climbing crocodile replaces the floor's height with -3 to come close to the rim.
  const pit = [
    onGround(low(-2, -2), flat(sand)(width + 4, length + 4, random(1))),
    sandyGround({ ...low(-8, -8), w: width + 16, d: length + 16 }, 5, sand),
    pond({ ...low(2, 10), w: width - 2, d: length - 6 }, 4, mix(palette.water, palette.leaf, 0.3)),
    onSunnyWall(low(0, 0), wall(width, depth, 0, stones, '', false)),
    onShadyWall(low(0, length), wall(length, depth, 0, stones, '', true)),
    reeds(low(4, 12), 20, 3),
    climber({ ...low(46, 16), h: -3 }, 'crocodile', 66),
    lurking(low(14, 34), 64),
    lurking(low(40, 48), 44, true),
  ];
  // The pit goes on top of the paving and the far railings, and the near railings follow it. They
  // stand 3 outside the opening, hence the additional 6 in length, and are 7 high instead of 13,
  // so that they cover less of the pit.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 4, b: 4, w: w - 8, d: d - 8 }, paving(colours.sand, 10), 3),
    railFence({ a: rim - 3, b: rim - 3 }, 'a', width + 6, 13, palette.teal),
    railFence({ a: rim - 3, b: rim + length + 3 }, 'b', length + 6, 13, palette.teal),
    clipped(hole, pit.join('')),
    stand({ a: 9, b: 12 }, palmTree({ height: 50, seed: 3 })),
    railFence({ a: rim - 3, b: rim + length + 3 }, 'a', width + 6, 7, palette.teal),
    railFence({ a: rim + width + 3, b: rim + length + 3 }, 'b', length + 6, 7, palette.teal),
    weeds({ a: 6, b: d - 2 }, { a: w - 6, b: d - 2 }, 4, 6, colours.white),
  ].join('');
}

/** A round picture of an animal in a golden frame, for a sign. */
const medallion = (x: number, up: number, radius: number, face: string) =>
  `<circle cx="${x}" cy="${-up}" r="${radius + 1.6}" fill="${palette.goldDark}"/><circle cx="${x}" cy="${-up}" r="${radius + 0.8}" fill="${palette.goldLight}"/><circle cx="${x}" cy="${-up}" r="${radius - 0.4}" fill="${mix(palette.sky, palette.cream, 0.5)}"/>${noto(face, { x, y: -up, size: radius * 1.75 })}`;

/** Wings of an iron gate that stand open. */
function gateWing(spot: Spot, width: number, height: number): string {
  // Bars stand 4 apart, counting the one at the hinge: a width of 18 gives 5, from 0 to 16. Each
  // is 1.6 shorter than the last, so a wing 36 high slopes down to 29.6, still above the upper
  // crossbar at 0.72 of the height.
  const bars = Array.from({ length: Math.floor(width / 4) + 1 }, (_, i) => `M${i * 4} 0V${-height + i * 1.6}`).join('');
  return onShadyWall(
    spot,
    `<path d="${bars}M0 ${-height * 0.3}H${width}M0 ${-height * 0.72}H${width}" stroke="${palette.tealDark}" stroke-width="1.7" fill="none"/>`,
  );
}

/** The sign over the gate: an arched board with the animals' faces. */
function gateSign(width: number): string {
  const middle = width / 2;
  // The curve reaches only halfway to its control point: the upper edge peaks at -83, from -60 and
  // -106, and the lower one at -61. The middle face at 72 is thus centred on the band, and the
  // outer ones sit lower, at 64, because the band drops towards its ends.
  const band = `M-3 -60Q${middle} -106 ${width + 3} -60V-42Q${middle} -80 -3 -42z`;
  const board = down(mix(palette.ruby, palette.gold, 0.16), palette.rubyDark);
  return `<path d="${band}" fill="${palette.night}" opacity="0.4" transform="translate(2 3)"/>${area(band, board, `stroke="${palette.gold}" stroke-width="2.6" stroke-linejoin="round"`)}${medallion(middle * 0.4, 64, 7.4, 'panda')}${medallion(middle, 72, 9.6, 'lion')}${medallion(middle * 1.6, 64, 7.4, 'monkey-face')}`;
}

/**
 * The gate is laid out from left and right, the near corners of the towers along a. The outer
 * walls join up with them: one ends at 18, where the left tower starts, and another begins at 102,
 * where the right one stops.
 */
function entrance({ w, d }: Plot): string {
  const sandstone = stone(mix(palette.stone, colours.sand, 0.5));
  const [left, right] = [18, 82];
  // The cap starts at 61, one below the top of the wall, to hide the joint, and ends at 65, where
  // the roof begins. The roof's tip is at 95, just under the ball at 97. Using a as the seed gives
  // the two towers different ones.
  const tower = (a: number) => {
    const block: Block = { a, b: 48, w: 20, d: 20, h: 62 };
    return [
      blockShadow(block, 14),
      house(block, { walls: plaster(mix(colours.plaster, palette.goldLight, 0.3), 0), seed: a, plinth: sandstone }),
      solid({ a: a - 2, b: 46, w: 24, d: 24, h: 4, base: 61 }, flat(colours.white), flat(colours.white), 2),
      pointedRoof({ a: a + 10, b: 58, radius: 21, base: 65 }, 30, 4, [palette.teal]),
      ball({ a: a + 10, b: 58, h: 97 }, 2.8, palette.gold),
    ].join('');
  };
  // The coping juts out 1 on all four sides and lies at block.h, which fits only a wall that
  // stands on the ground, as a base of the block itself would not be added.
  const barrier = (block: Block) => {
    const coping: Block = { ...block, a: block.a - 1, b: block.b - 1, w: block.w + 2, d: block.d + 2, h: 3, base: block.h };
    return house(block, { walls: sandstone, seed: block.a }) + solid(coping, flat(palette.stone), flat(sunlit(palette.stone, 0.45)), 2);
  };
  // The booth's roof and ball repeat its centre, 8 + 11 = 19 and 86 + 10 = 96, and its height of
  // 30 as plain numbers, so they do not follow if it moves.
  const booth: Block = { a: 8, b: 86, w: 22, d: 20, h: 30 };
  const cloth = [palette.ruby, colours.white];
  // The giraffe comes before the walls, which therefore hide its legs. The sign waits for both
  // towers because it hangs at b = 70, in front of their faces at 68. It is 82 - 18 + 12 = 76 wide
  // and starts at 22, which puts its middle at 60, the spot of the small elephant on top.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 36, b: 6, w: 46, d: d - 10 }, paving(colours.sand, 11), 3),
    stand({ a: 54, b: 14 }, acaciaTree({ height: 78, seed: 5 })),
    animal({ a: 97, b: 27 }, 'giraffe', 96, true),
    barrier({ a: 112, b: 8, w: 8, d: 46, h: 27 }),
    barrier({ a: 3, b: 54, w: left - 3, d: 8, h: 27 }),
    stand({ a: 4, b: 70 }, palmTree({ height: 84, seed: 5 })),
    tower(left),
    barrier({ a: right + 20, b: 54, w: 18, d: 8, h: 27 }),
    gateWing({ a: left + 21, b: 84 }, 18, 36),
    tower(right),
    gateWing({ a: right, b: 86 }, 18, 36),
    onSunnyWall({ a: left + 4, b: 70 }, gateSign(right - left + 12)),
    climber({ a: 60, b: 70, h: 96 }, 'elephant', 32),
    blockShadow(booth, 10),
    house(booth, { walls: stripes(cloth, 5), seed: 3, plinth: null, sunny: windowOn({ x: 5, up: 12, width: 12, height: 11 }) }),
    pointedRoof({ a: 19, b: 96, radius: 20, base: 30 }, 18, 4, [palette.gold]),
    ball({ a: 19, b: 96, h: 49 }, 2.2, palette.ruby),
    hedge({ a: 92, b: 74, w: 28, d: 7, h: 9 }, 4),
    pond({ a: 86, b: 84, w: 34, d: 36 }, 3),
    climber({ a: 98, b: 96, h: 14 }, 'flamingo', 34),
    climber({ a: 114, b: 100, h: 11 }, 'flamingo', 28, 0, true),
    pot({ a: 36, b: 114 }, 7, colours.terracotta, foliage.summer, palette.ruby),
    weeds({ a: 88, b: d - 3 }, { a: w - 4, b: d - 3 }, 4, 7, colours.white),
  ].join('');
}

/**
 * Each frame is wider than its footprint, for example 260 against 240 for the elephants, which
 * leaves room at the sides.
 */
export const zoo: Record<string, MapPicture> = {
  map_shop_group2_item51: mapPicture({ width: 260, height: 190, footprint: [-120, 25, 0, 91, 120, 25, 0, -41] }, elephants),
  map_shop_group2_item52: mapPicture({ width: 240, height: 230, footprint: [-110, 50, 0, 111, 110, 50, 0, -11] }, giraffes),
  map_shop_group2_item53: mapPicture({ width: 240, height: 190, footprint: [-110, 30, 0, 91, 110, 30, 0, -31] }, lions),
  map_shop_group2_item57: mapPicture({ width: 230, height: 170, footprint: [-106, 23, 0, 81, 106, 23, 0, -35] }, crocodiles),
  map_shop_group2_item58: mapPicture({ width: 270, height: 220, footprint: [-124, 38, 0, 106, 124, 38, 0, -30] }, entrance),
};
