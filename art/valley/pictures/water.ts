/*
 * Draws a fountain, a well and a garden tap as SVG text, and lets the fountain's water move. What
 * moves depends on time alone, and each motion is back at its start when time has gone from 0 to
 * 1, so it can repeat without a jump. The still fountain consists of ground and basin plus the
 * water at time 0; the strip draws that last part anew for other times. Both use the same place,
 * which keeps them aligned.
 */
import type { Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { house, solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { lawn, weeds } from '../lib/garden';
import { type MapPicture, mapPicture, movingPart } from '../lib/picture';
import { type Plot, roundness, type Spot, stand, toPicture } from '../lib/projection';
import { pot, roundWater, spotShadow } from '../lib/props';
import { disc, drum, post, type Ring } from '../lib/round';
import { flat, planks, stone, tiles } from '../lib/surfaces';

/**
 * Picture and strip both take this; with separate copies the moving water could slip out of its
 * basin. as const keeps the footprint a fixed row of eight numbers rather than a list of any
 * length.
 */
const fountainPlace = { width: 155, height: 132, footprint: [-65, 1, -71, 53, 75, 55, 55, -11] } as const;
const marble = mix(colours.white, palette.stone, 0.22);

/** Falling water: a pale thread with light that runs down it. */
function runningThread(path: string, width: number, time: number): string {
  const [drop, gap] = [5, 4];
  // At time 1 the offset is -27, exactly three periods of 5 + 4, so the thread looks as it did at
  // time 0; a factor that is not whole would make the light jump. The minus sends the dashes
  // forward along the path, with the fall.
  return `<path d="${path}" fill="none" stroke="${mix(palette.sky, '#ffffff', 0.4)}" stroke-width="${width}" stroke-linecap="round"/><path d="${path}" fill="none" stroke="#ffffff" stroke-width="${width}" stroke-dasharray="${drop} ${gap}" stroke-dashoffset="${(-3 * (drop + gap) * time).toFixed(2)}"/>`;
}

/**
 * Five jets leave one point. The outer ones end 25 to the side and 14 below it, the middle one 17
 * below. The control point at -20 only pulls the curve upwards, to about 7 above the start.
 */
const jets = (time: number) =>
  [-1, -0.5, 0, 0.5, 1].map((side) => runningThread(`M0 0q${side * 12} -20 ${side * 25} ${17 - Math.abs(side) * 3}`, 2.2, time)).join('');

/** Water that runs over the rim of a bowl. */
function threads(bowl: Ring, fall: number, time: number): string {
  const { x, y } = toPicture({ ...bowl, h: bowl.base ?? 0 });
  const { rx, ry } = roundness(bowl.radius);
  // Turns are radians with 0 at the front, so 1.1 either way stays on the near side, short of the
  // ends at about 1.57.
  return [-1.1, -0.55, 0, 0.55, 1.1]
    .map((turn) => {
      const [left, top] = [x + rx * Math.sin(turn), y + ry * Math.cos(turn)];
      // The half width swings between 2.4 and 4.4. Adding turn shifts each splash within its
      // swing, so that they do not swell in step.
      const splash = 3.4 + Math.sin((time + turn) * Math.PI * 2);
      return `${runningThread(`M${left.toFixed(1)} ${top.toFixed(1)}v${fall}`, 2, time)}<ellipse cx="${left.toFixed(1)}" cy="${(top + fall).toFixed(1)}" rx="${splash.toFixed(1)}" ry="1.7" fill="#ffffff" opacity="0.85"/>`;
    })
    .join('');
}

/** Rings that spread over still water and fade; they begin anew when time does. */
function ripples({ a, b, radius, base = 0 }: Ring, time: number): string {
  const { x, y } = toPicture({ a, b, h: base });
  return Array.from({ length: 3 }, (_, i) => {
    // The rings are a third of a life apart. At time 0 the ages are 0, 1/3 and 2/3, at time 1 they
    // are 1/3, 2/3 and 1. Both look the same, since a ring of age 0 or 1 has no opacity.
    const age = (i + time) / 3;
    const { rx, ry } = roundness(radius * (0.15 + 0.85 * age));
    return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="none" stroke="#ffffff" stroke-width="1.5" opacity="${(0.75 * Math.sin(Math.PI * age)).toFixed(2)}"/>`;
  }).join('');
}

/**
 * Stems and bowls are drawn here as well, because water lies both behind and before them and one
 * list has to hold the order. The heights interlock: threads leave the bowl at 34 and fall 20,
 * down to the basin's level of 14. Ripples spread to 34, inside the water's radius of 36.
 */
function playingWater(time: number, { w, d }: Plot): string {
  const [a, b] = [w / 2, d / 2];
  return [
    roundWater({ a, b, radius: 36, base: 14 }),
    ripples({ a, b, radius: 34, base: 14 }, time),
    drum({ a, b, radius: 7, base: 12 }, 20, marble),
    drum({ a, b, radius: 19, base: 30 }, 5, marble),
    roundWater({ a, b, radius: 16, base: 35 }),
    threads({ a, b, radius: 19, base: 34 }, 20, time),
    drum({ a, b, radius: 3.6, base: 34 }, 16, marble),
    drum({ a, b, radius: 8, base: 49 }, 3.5, marble, palette.sky),
    stand({ a, b, h: 53 }, jets(time)),
  ].join('');
}

/**
 * The basin wall is 15 high and its water stands at 14, so the wall must be painted before
 * playingWater.
 */
function fountain(plot: Plot): string {
  const [a, b] = [plot.w / 2, plot.d / 2];
  return [
    disc({ a: a + 4, b: b + 2, radius: 49 }, '#16282a', 'opacity="0.28"'),
    disc({ a, b, radius: 48 }, mix(palette.stone, colours.sand, 0.4)),
    drum({ a, b, radius: 41 }, 15, marble),
    playingWater(0, plot),
  ].join('');
}

/** A round wall of stones. */
function masonry(ring: Ring, height: number, colour: string = palette.stone): string {
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const { rx, ry } = roundness(ring.radius);
  const chance = random(7);
  // turn 0 faces the viewer, and 1.57 either way is the left or right end. up is subtracted
  // because y grows downwards.
  const at = (turn: number, up: number) => `${(x + rx * Math.sin(turn)).toFixed(1)} ${(y + ry * Math.cos(turn) - up).toFixed(1)}`;
  // Courses are about 6 high and fill the whole height: 18 gives three. Below 3 the count is 0 and
  // only the dark drum remains.
  const rows = Math.round(height / 6);
  const stones = Array.from({ length: rows }, (_, row) => {
    // Leaves 0.4 free above and below for the joints: at height 18 the first course runs from 0.4
    // to 5.6.
    const [low, high] = [(row * height) / rows + 0.4, ((row + 1) * height) / rows - 0.4];
    let course = '';
    // A course starts near or beyond the left end, every second one 0.2 further on, to keep
    // upright joints from lining up. The header has no step: the body moves turn on by at least
    // 0.36, even when a stone is left out, and so ends the loop.
    for (let turn = -1.75 + (row % 2) * 0.2; turn < 1.6; ) {
      const end = turn + chance.between(0.36, 0.52);
      // Stones on the left are lightened and those on the right darkened, with some chance mixed
      // in: around -1.5 the sine part adds about 0.26, around 1.2 it takes away 0.28.
      const light = chance.between(-0.12, 0.12) - 0.28 * Math.sin((turn + end) / 2 + 0.35);
      // Cuts the stone at both ends and keeps 0.05 for the joint. One that starts at 1.58 would
      // have to end at 1.57, so the test below drops it.
      const [from, to] = [Math.max(-1.57, turn), Math.min(1.57, end - 0.05)];
      if (to > from)
        course += `<path d="M${at(from, low)}L${at((from + to) / 2, low)}L${at(to, low)}L${at(to, high)}L${at((from + to) / 2, high)}L${at(from, high)}z" fill="${light > 0 ? sunlit(colour, light) : shaded(colour, -light)}" stroke-linejoin="round"/>`;
      turn = end;
    }
    return course;
  });
  // The darker drum lies underneath and shows between the stones as mortar.
  return drum(ring, height, shaded(colour, 0.4)) + stones.join('');
}

/**
 * One post is painted before the stone wall and the other after it, so the well stands between
 * them. The roof is a house with walls of only 0.1, set at 55 to cover the tops of the posts at
 * 56.
 */
function waterWell({ w, d }: Plot): string {
  const [a, b] = [w / 2, d / 2];
  const hook = toPicture({ a, b, h: 45 });
  // Runs from one post at a - 20 to 4 beyond the other at a + 20, which leaves room for the crank.
  const axle = [toPicture({ a: a - 20, b, h: 45 }), toPicture({ a: a + 24, b, h: 45 })];
  return [
    lawn({ a: 0, b: 0, w, d }),
    disc({ a: a + 7, b: b + 2, radius: 20 }, '#16282a', 'opacity="0.28"'),
    post({ a: a - 20, b }, 56, 4, palette.woodLight),
    masonry({ a, b, radius: 17 }, 18),
    drum({ a, b, radius: 18, base: 18 }, 3.5, palette.stone),
    disc({ a, b, radius: 13.5, base: 21.5 }, shaded(palette.stoneDark, 0.6)),
    `<path d="M${axle[0]!.x} ${axle[0]!.y}L${axle[1]!.x} ${axle[1]!.y}v6h4" fill="none" stroke="${palette.wood}" stroke-width="3" stroke-linejoin="round" stroke-linecap="round"/>`,
    `<path d="M${hook.x} ${hook.y}v26" stroke="${palette.paperEdge}" stroke-width="1.5"/>`,
    post({ a: a + 20, b }, 56, 4, palette.woodLight),
    house(
      { a: a - 23, b: b - 9, w: 46, d: 18, h: 0.1, base: 55 },
      {
        walls: planks(palette.woodLight, true, 5),
        seed: 3,
        plinth: null,
        eaves: false,
        roof: { shape: 'gable', rise: 14, overhang: 4, cover: tiles(colours.terracotta, 6) },
      },
    ),
    bucket({ a: a - 1, b: b + 16, h: 22 }),
    pot({ a: a - 7, b: b + 22 }, 6, colours.terracotta, foliage.summer, palette.ruby),
    weeds({ a: a + 2, b: b + 21 }, { a: a + 20, b: b + 17 }, 3, 6, colours.white),
  ].join('');
}

/** A wooden bucket with an iron hoop. */
function bucket(spot: Spot): string {
  // The parts hang on this point. The sides lean in by 1.6, from 11 wide at the top to 7.8 below,
  // and the water comes last to cover the ends of the handle.
  const { x, y } = toPicture(spot);
  const wood = palette.woodLight;
  return `<path d="M${x - 5} ${y - 7}q5 -9 10 0" fill="none" stroke="${palette.stoneDark}" stroke-width="1.2"/><path d="M${x - 5.5} ${y - 7}h11l-1.6 8.6q-4 1.6 -7.8 0z" fill="${wood}"/><path d="M${x - 5.5} ${y - 7}h3.6l-0.6 9l-1.4 -0.4z" fill="${sunlit(wood, 0.4)}"/><path d="M${x - 5} ${y - 3.6}h10" stroke="${palette.stoneDark}" stroke-width="1.5"/><ellipse cx="${x}" cy="${y - 7}" rx="5.5" ry="2.3" fill="${palette.water}" stroke="${shaded(wood, 0.25)}" stroke-width="1.1"/>`;
}

/**
 * The pipe starts at b + 5, 1 inside the column's face, and ends at b + 16, close to the basin's
 * centre at b + 17. The falling water is painted before the brass, so that the spout covers its
 * round upper end.
 */
function gardenFaucet({ w, d }: Plot): string {
  const [a, b] = [w / 2 + 3, d / 2 - 7];
  const basin = { a: a - 1, b: b + 17, radius: 10.5 };
  // as const makes this a pair, so its ends can be read without the exclamation marks that axle
  // needs in the well.
  const pipe = [toPicture({ a, b: b + 5, h: 27 }), toPicture({ a, b: b + 16, h: 27 })] as const;
  // Only y is used: the water falls straight down from the spout, wherever the basin's centre
  // lies.
  const pool = toPicture({ ...basin, h: 7 });
  // The last 6 turn down as the spout. The water starts at the same pipe[1].y + 6, so the two
  // numbers belong together.
  const brass = `M${pipe[0].x} ${pipe[0].y}L${pipe[1].x} ${pipe[1].y}v6`;
  const handle = { x: (pipe[0].x + pipe[1].x) / 2, y: (pipe[0].y + pipe[1].y) / 2 };
  return [
    spotShadow({ a: a + 3, b: b + 3 }, 10),
    solid({ a: a - 6, b: b - 6, w: 12, d: 12, h: 31 }, stone(), flat(palette.stone), 3),
    solid({ a: a - 7.5, b: b - 7.5, w: 15, d: 15, h: 3.5, base: 31 }, flat(colours.white), flat(colours.white), 3),
    stand({ a, b, h: 34 }, noto('bird', { x: 0, y: -7, size: 17 })),
    spotShadow(basin, 11),
    drum(basin, 7, mix(palette.stone, colours.white, 0.35)),
    roundWater({ ...basin, radius: 8.5, base: 6.5 }),
    `<path d="M${pipe[1].x} ${pipe[1].y + 6}V${pool.y}" stroke="${palette.sky}" stroke-width="3.4" stroke-linecap="round"/><path d="M${pipe[1].x - 0.5} ${pipe[1].y + 6}V${pool.y}" stroke="#ffffff" stroke-width="1.4" stroke-linecap="round"/>`,
    `<ellipse cx="${pipe[1].x}" cy="${pool.y}" rx="5" ry="2.4" fill="none" stroke="#ffffff" stroke-width="1.3"/>`,
    `<path d="${brass}" fill="none" stroke="${palette.goldDark}" stroke-width="5.4" stroke-linejoin="round"/><path d="${brass}" transform="translate(-0.9 -0.9)" fill="none" stroke="${palette.goldLight}" stroke-width="1.6" stroke-linejoin="round"/>`,
    `<path d="M${handle.x} ${handle.y}v-6" stroke="${palette.goldDark}" stroke-width="2.4"/><path d="M${handle.x - 4.5} ${handle.y - 7}h9" stroke="${palette.ruby}" stroke-width="3.4" stroke-linecap="round"/>`,
    weeds({ a: a - 12, b: b + 26 }, { a: a + 5, b: b + 30 }, 4, 7, palette.ruby),
    weeds({ a: a + 8, b: b - 5 }, { a: a + 8, b: b + 7 }, 5, 7, palette.gold),
  ].join('');
}

/** Where there is water to draw, to play with or to work for us. */
export const water: Record<string, MapPicture> = {
  map_shop_group2_item1: mapPicture(fountainPlace, fountain),
  map_shop_group2_item6: mapPicture({ width: 100, height: 120, footprint: [-46, 31, 0, 56, 46, 31, 0, 6] }, waterWell),
  map_shop_group2_item8: mapPicture({ width: 70, height: 80, footprint: [-32, 18, 0, 36, 32, 18, 0, 0] }, gardenFaucet),
};

/**
 * The key is that of the fountain picture with _animation added. The strip holds no ground and no
 * basin wall; those exist only in the still picture.
 */
export const waterStrips: Strips = {
  map_shop_group2_item1_animation: movingPart(fountainPlace, 10, playingWater),
};
