/*
 * Paints the inside of a stable as one wide picture: boarded wall, half door with a view outside,
 * tack, straw floor, bales and barrel. Small helpers return SVG text for each thing, one function
 * stacks them from back to front, and the last step adds sunbeams and light. The seeds are fixed,
 * so the straw and boards are not scattered anew by chance at each drawing. It is exported as a
 * plain painting, so whoever uses it chooses which part to show.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { shaft, sunPatches } from '../../scenes/lib/beams';
import { type Area, box, fill, line, oval, pen, placed, times } from '../../scenes/lib/brush';
import { darker, lighter } from '../../scenes/lib/colour';
import { windowFrame } from '../../scenes/lib/house';
import { slantedLight } from '../../scenes/lib/light';
import { board, planks } from '../../scenes/lib/materials';
import { barrel, hills, sky } from '../../scenes/lib/outdoor';
import { foliage, grass, tree } from '../../scenes/lib/plants';
import { shadeDown, softShadow, solid } from '../../scenes/lib/shading';
import { lit, shine } from './lit';
import type { Painting } from './painting';

/** The box of the horse that is cared for: its middle stays free, and both ends lie behind the boards of buttons. */

const size = { x: 0, y: 0, width: 1400, height: 640 };
/**
 * The line where wall meets straw. Door, posts, bales and barrel are measured from it, but the
 * straw below has a fixed height of 204, which just reaches the lower edge: 436 + 204 = 640.
 */
const floor = 436;
/** Pale boards, before which every horse stands out. */
const wall = mix(mix(palette.tealLight, palette.stone, 0.4), palette.cream, 0.52);
const wood = mix(palette.teal, palette.stone, 0.2);
const beam = mix(palette.wood, palette.woodDark, 0.25);
/**
 * The base tone for everything made of straw: the floor, the bales and the five shades of loose
 * stalks are darkened or lightened from it.
 */
const straw = mix(palette.gold, palette.paperEdge, 0.45);

/** Loose stalks over an area, long and light in front, short and dim behind. */
function stalks({ x, y, width, height }: Area, count: number, seed: number): string {
  const chance = random(seed);
  const tones = [darker(straw, 0.34), darker(straw, 0.16), straw, lighter(straw, 0.3), lighter(straw, 0.55)];
  // Stalks are gathered into one path for each tone, so 5200 of them become five lines and not
  // 5200 elements. The price is that lighter tones always lie over darker ones.
  const paths = tones.map(() => '');
  for (let at = 0; at < count; at += 1) {
    // Runs from 0 up to just below 1, so stalks are laid from back to front. With a count of zero
    // the loop does not run, and nothing is divided by it.
    const near = at / count;
    // The power of 1.2 crowds the stalks towards the back. Halfway through, near is 0.5: the stalk
    // starts at about 0.44 of the height and is 21 long, between 8 at the back and almost 34 in
    // front.
    const [left, top, long] = [x + chance.between(0, width), y + height * near ** 1.2, 8 + near * 26];
    // Within 1.3 either way the cosine stays above 0.26, so every stalk runs to the right. Callers
    // therefore begin their area a little left of what has to be covered.
    const [turn, bow] = [chance.between(-1.3, 1.3), chance.between(-3, 3)];
    // The highest index must match the number of tones. The sine is scaled down to 0.6, which
    // flattens the stalks as if they lay on the ground.
    paths[chance.whole(0, 4)] +=
      pen`M${left} ${top}q${Math.cos(turn) * long * 0.5} ${Math.sin(turn) * long * 0.3 + bow} ${Math.cos(turn) * long} ${Math.sin(turn) * long * 0.6}`;
  }
  return paths.map((path, at) => line(path, tones[at]!, 2)).join('');
}

/** A pressed bale with its two strings. */
function bale(x: number, y: number, width: number, height: number, seed: number): string {
  const area = { x, y, width, height };
  const strings = pen`M${x + width * 0.28} ${y}v${height}M${x + width * 0.72} ${y}v${height}`;
  // The count follows the area, so bales of any size look equally dense: 132 by 74 gives 287
  // stalks. Clipping cuts off the ends that stick out, and the strings go on last.
  return solid(
    fill(box(area), darker(straw, 0.12)) +
      clipped(box(area), stalks({ x: x - 10, y, width: width + 10, height: height - 6 }, Math.round((width * height) / 34), seed)) +
      line(strings, palette.rubyDark, 2.4, 0.8),
  );
}

/** A meadow in the morning, as it is seen over the half door. */
function outside({ x, y, width, height }: Area): string {
  // The sky reaches down to 0.6 of the height and so passes behind the edge of the grass at 0.56.
  // No empty strip can show between them.
  const ground = y + height * 0.56;
  return (
    sky({ x, y, width, height: height * 0.6, clouds: 2, seed: 5 }) +
    hills({ x, y: ground - 46, width, height: 60, seed: 4 }) +
    foliage({ x: x - 10, y: ground - 16, width: width + 20, height: 24, clumps: 20, leaf: 5, seed: 6 }) +
    tree({ x: x + width * 0.2, y: ground + 18, height: 120, seed: 4 }) +
    grass({ x, y: ground, width, height: y + height - ground, seed: 4 })
  );
}

/** The lower half of a door with its braces. */
function halfDoor(area: Area): string {
  const { x, y, width, height } = area;
  const chance = random(6);
  const rail = (top: number) => board({ x, y: top, width, height: 17 }, darker(wood, 0.2), chance);
  // A slanting band, 20 wide, from the lower left corner to the upper right one. The rails are
  // laid over it afterwards and hide both of its ends.
  const brace = fill(pen`M${x} ${y + height}l${width - 20} ${-height}h20l${20 - width} ${height}Z`, darker(wood, 0.22));
  return solid(planks({ ...area, colour: wood, count: 9, seed: 4 }) + clipped(box(area), brace) + rail(y) + rail(y + height - 17));
}

/**
 * Each loop is 5 narrower, 6 lower in height and set 2 further down than the one before, from 44
 * by 74 to 29 by 56. The two tones alternate to keep the loops apart.
 */
const coil = (x: number, y: number) =>
  solid(
    times(4, (at) =>
      line(oval(x, y + 34 + at * 2, 44 - at * 5, 74 - at * 6), at % 2 ? lighter(palette.paperEdge, 0.1) : palette.woodLight, 5),
    ),
  );

/** A saddle on its bracket. */
function saddle(x: number, y: number): string {
  // All parts are drawn around the origin and moved together at the end. The seat comes last,
  // since it has to cover the upper edge of the flap.
  const leather = mix(palette.wood, palette.ruby, 0.28);
  const seat = 'M-52 -6Q-46 -30 -34 -24Q-6 -8 26 -18Q44 -30 52 -18Q50 4 34 10Q0 20 -38 12Z';
  const flap = 'M-30 4Q0 14 30 4L36 56Q4 70 -30 56Z';
  return placed(
    solid(fill('M-40 0Q0 16 40 0L46 40Q0 54 -46 40Z', palette.teal) + line('M-44 34Q0 48 44 34', palette.goldLight, 4)) +
      solid(fill(flap, darker(leather, 0.12)) + line('M-24 50Q2 60 30 50', lighter(leather, 0.4), 1.4, 0.8)) +
      line('M2 50V84', darker(leather, 0.4), 5) +
      solid(line('M-10 100Q2 76 14 100Z', palette.goldLight, 5)) +
      solid(fill(seat, leather) + line('M-38 -14Q-6 2 34 -10', lighter(leather, 0.45), 2, 0.8)),
    x,
    y,
  );
}

/**
 * The cord starts at y 0, the top of the picture, so y is also its length. This only works in a
 * drawing whose ceiling is at zero.
 */
function lantern(x: number, y: number): string {
  return (
    line(pen`M${x} 0V${y}`, palette.stoneDark, 2.4) +
    solid(
      fill(pen`M${x - 17} ${y + 12}l8 -12h18l8 12Z`, palette.tealDark) +
        fill(pen`M${x - 13} ${y + 12}h26l3 36h-32Z`, palette.goldLight) +
        line(pen`M${x} ${y + 12}v36M${x - 14} ${y + 30}h28`, palette.tealDark, 2.4) +
        fill(pen`M${x - 19} ${y + 48}h38v7h-38Z`, palette.tealDark),
    )
  );
}

function scenery(): string {
  // All the beams take their chance from this one generator, in the order in which the sum is
  // worked out. Adding or moving a board changes the grain of those after it.
  const chance = random(3);
  // Door, frame and view all follow this area. The side boards reach 2 units into it and cover the
  // cut edges of the view.
  const opening = { x: 560, y: 96, width: 290, height: floor - 96 };
  const post = (x: number) => solid(board({ x, y: 0, width: 30, height: floor + 8 }, beam, chance));
  // Order matters here. The posts end 8 below the floor line and the straw then covers their feet.
  // The upper bale ends at 382, exactly where the lower one begins. The last stalks, from y 450,
  // hide the lower edges of bale and barrel at 456.
  return (
    planks({ x: 0, y: 0, width: 1400, height: floor, colour: wall, count: 34, seed: 5 }) +
    shadeDown({ x: 0, y: 0, width: 1400, height: 180 }, 0.5) +
    clipped(box(opening), outside(opening)) +
    halfDoor({ ...opening, y: floor - 128, height: 128 }) +
    solid(
      board({ x: opening.x - 24, y: opening.y - 26, width: opening.width + 48, height: 28 }, beam, chance) +
        board({ x: opening.x - 24, y: opening.y, width: 26, height: floor - opening.y }, beam, chance) +
        board({ x: opening.x + opening.width - 2, y: opening.y, width: 26, height: floor - opening.y }, beam, chance),
    ) +
    windowFrame({
      x: 400,
      y: 126,
      width: 96,
      height: 110,
      view: sky({ x: 400, y: 126, width: 96, height: 110, clouds: 1, seed: 3 }),
      colour: beam,
      rows: 2,
    }) +
    coil(962, 112) +
    saddle(1026, 172) +
    [340, 914, 1084].map(post).join('') +
    solid(board({ x: 0, y: 58, width: 1400, height: 30 }, beam, chance)) +
    lantern(512, 92) +
    lantern(888, 92) +
    fill(box({ x: 0, y: floor, width: 1400, height: 204 }), darker(straw, 0.2)) +
    shadeDown({ x: 0, y: floor, width: 1400, height: 50 }, 0.5) +
    stalks({ x: -20, y: floor + 2, width: 1440, height: 200 }, 5200, 4) +
    softShadow(1010, floor + 24, 190, 26) +
    bale(948, floor - 54, 132, 74, 3) +
    bale(966, floor - 120, 112, 66, 5) +
    softShadow(392, floor + 24, 110, 20) +
    barrel({ x: 352, y: floor - 72, width: 74, height: 92, top: 'water' }) +
    stalks({ x: 330, y: floor + 14, width: 780, height: 26 }, 160, 8)
  );
}

/**
 * The beam and the sun patches belong to the scenery, so the light tints them too. One warm pool
 * lies near the door, and two dark ones sit in the lower corners.
 */
const inside = () =>
  lit(
    size,
    scenery() +
      shaft([600, 120, 220], [420, 600, 420], '#fff0c0', 0.2) +
      sunPatches({ x: 560, y: floor + 12, width: 260, height: 150, lean: -120 }),
    slantedLight(size, '#a8947c', '#6c6070') +
      shine(size, 700, 250, 460, '#ffe2a4', 0.55) +
      shine(size, 0, 640, 420, '#3a2440', 0.5) +
      shine(size, 1400, 640, 420, '#3a2440', 0.5),
  );

export const stableInside: Painting = { width: size.width, height: size.height, draw: inside };
