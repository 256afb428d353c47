/*
 * Draws a cooking corner as strings of SVG markup, joined so that what comes later paints over
 * what came before. The stove leaves a plain iron panel in its front, and the fire window is
 * painted into it afterwards from the same (x, y), so the offsets of the two have to change
 * together. Still pieces take their irregularity from generators started with set numbers. Moving
 * pieces keep no state: they work out their pose from the time handed in, and the end of the loop
 * meets its beginning.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, blob, box, dab, fill, line, oval, pen, times, wobblyBox } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { slab } from '../../lib/furniture';
import { bricks } from '../../lib/materials';
import { blend, blurred, shadeRight, softShadow, solid } from '../../lib/shading';

/** The corner where Adele cooks: a small iron stove, its pipe, the chimney that warms the room. */
const iron = '#4a5560';
const enamel = '#5f9a86';

/** Old plaster that has come off the bricks here and there. */
export function chimney({ x, y, width, height }: Area): string {
  // The four bare patches draw from this generator first, then the fifty light touches, then the
  // forty brown ones. One more draw anywhere shifts everything that is drawn after it.
  const chance = random(6);
  const wash = '#f1d9b0';
  const touches = (count: number) =>
    times(count, () => dab(x + chance.next() * width, y + chance.next() * height, chance.between(16, 54), chance.between(1, 2.1), 0.26));
  // Each entry holds a place as a share of the area and a size in drawing units, so a larger
  // chimney spreads the patches without enlarging them. At a width of 200 the first sits 48 from
  // the left edge and is still 50 wide.
  const bare = [
    [0.24, 0.12, 50, 46],
    [0.8, 0.3, 46, 60],
    [0.16, 0.62, 40, 52],
    [0.72, 0.74, 66, 44],
  ].map(([across, down, wide, tall]) => blob(x + across! * width, y + down! * height, wide!, tall!, chance, 0.2));
  // The wide pale line goes down before the bricks, which are clipped to the same outline and
  // cover its inner half. About 2.5 of its 5 stays visible outside as the broken plaster edge, and
  // the thin dark line comes last to sharpen it.
  return (
    softShadow(x + width * 0.5, y + height, width * 1.1, 18) +
    solid(
      blend(box({ x, y, width, height }), lighter(wash, 0.3), darker(wash, 0.16), 'right') +
        clipped(
          box({ x, y, width, height }),
          blurred(fill(touches(50), lighter(wash, 0.6), 0.4) + fill(touches(40), '#b98a6a', 0.22), 2) +
            line(bare.join(''), lighter(wash, 0.6), 5) +
            clipped(bare.join(''), bricks({ x, y, width, height, colour: '#c9765a', brick: 24, course: 11, seed: 6 })) +
            line(bare.join(''), darker(wash, 0.5), 1.2, 0.5),
        ),
    ) +
    shadeRight({ x, y, width, height }, 0.3)
  );
}

/** Tongues of fire behind the little window of the stove door; time runs from 0 to 1. */
function embers({ x, y, width, height }: Area, time: number): string {
  // Nothing clips the flames. In a window 40 wide the outer feet can sway about 0.2 past the
  // sides, which the frame painted later by fireAndKettle covers.
  const flames = [0.16, 0.38, 0.62, 0.84].map((share, index) => {
    const dance = Math.sin((time + index * 0.27) * Math.PI * 2);
    // Time is multiplied by whole numbers, 1 for the sway and 2 for the height, so that time 1
    // gives the pose of time 0 again. The height stays between 0.46 and 0.86 of the window, 12 to
    // 22.4 when it is 26 high, which keeps the tips below the top.
    const [middle, tall] = [x + share * width + dance * 1.4, height * (0.66 + 0.2 * Math.sin((time * 2 + index * 0.4) * Math.PI * 2))];
    return pen`M${middle - width * 0.13} ${y + height}Q${middle - width * 0.12} ${y + height - tall * 0.5} ${middle + dance} ${y + height - tall}Q${middle + width * 0.14} ${y + height - tall * 0.4} ${middle + width * 0.13} ${y + height}Z`;
  });
  return (
    fill(box({ x, y, width, height }), '#8a2f1f') +
    fill(flames.join(''), '#f08a2c') +
    fill(
      times(3, (index) => dab(x + width * (0.26 + index * 0.24), y + height * 0.78, height * 0.5, Math.PI / 2, 0.34)),
      '#ffe08a',
    )
  );
}

/** The kettle, whose lid dances while the water boils. */
function kettle(x: number, y: number, time: number): string {
  // The sine makes two waves per loop and its negative halves are cut to zero, so the lid hops
  // twice and rests in between: up 1.6 at time 0.125, down from 0.25 to 0.5, up again at 0.625.
  const lift = Math.max(0, Math.sin(time * Math.PI * 4)) * 1.6;
  const red = '#d0574e';
  const body = pen`M${x - 21} ${y}Q${x - 27} ${y - 15} ${x - 15} ${y - 27}H${x + 15}Q${x + 27} ${y - 15} ${x + 21} ${y}Z`;
  // Handle and spout come before the body, which hides their joints. At rest the lid's edge lies 1
  // below the top of the body, so no gap shows until it lifts. The spout ends near (x - 35, y -
  // 27), and boiling starts the steam just above that point, so a kettle that moves has to take
  // the steam with it.
  return (
    solid(
      line(pen`M${x - 14} ${y - 25}C${x - 22} ${y - 54} ${x + 22} ${y - 54} ${x + 14} ${y - 25}`, darker(iron, 0.1), 3.6) +
        fill(pen`M${x - 20} ${y - 7}L${x - 37} ${y - 25}L${x - 32} ${y - 29}L${x - 16} ${y - 17}Z`, darker(red, 0.08)) +
        blend(body, lighter(red, 0.24), darker(red, 0.24), 'right') +
        fill(
          times(5, (dot) => oval(x - 13 + dot * 6.6, y - 9, 3.2)),
          palette.cream,
          0.95,
        ),
    ) + solid(fill(pen`M${x - 14} ${y - 26 - lift}q14 -9 28 0Z`, lighter(red, 0.14)) + fill(oval(x, y - 32 - lift, 6), palette.woodDark))
  );
}

/** Steam from the spout: puffs that rise, grow and fade. */
const steam = (x: number, y: number, time: number) =>
  times(5, (index) => {
    // The puffs are a fifth of a life apart, and the remainder sends a finished one back to the
    // spout. At time 0.5 the ages are 0.5, 0.7, 0.9, 0.1 and 0.3.
    const age = (index / 5 + time) % 1;
    const [left, top] = [x - 6 * age - Math.sin(age * 5 + index) * 4, y - age * 40];
    // Opacity starts near 0.28, peaks at 0.75 and is zero from an age of about 0.68, where the
    // minimum holds it, so a puff is already unseen when it jumps back. Rounding also keeps tiny
    // sine leftovers such as 9e-17 out of the markup.
    return blurred(
      fill(
        oval(left, top, 6 + age * 16, 6 + age * 14),
        '#fff8ea',
        Number((0.75 * Math.sin(Math.min(1, age * 1.3 + 0.12) * Math.PI)).toFixed(2)),
      ),
      2,
    );
  });

/** The fire behind its window and the kettle above it. (x, y) is the left end of the stove's top plate. */
export const fireAndKettle = (x: number, y: number, time = 0) =>
  embers({ x: x + 24, y: y + 42, width: 40, height: 26 }, time) +
  line(
    times(3, (bar) => pen`M${x + 34 + bar * 10} ${y + 42}v26`),
    darker(iron, 0.3),
    2.4,
  ) +
  line(box({ x: x + 24, y: y + 42, width: 40, height: 26 }), palette.goldDark, 2.4) +
  kettle(x + 42, y + 4, time);

/** The same when the water boils. */
export const boiling = (x: number, y: number, time: number) => steam(x + 6, y - 26, time) + fireAndKettle(x, y, time);

/** An enamelled stove on curved legs, with its pipe to the chimney. The top plate begins at (x, y) and is 92 wide. */
export function stove(x: number, y: number, pipeTo: readonly [number, number]): string {
  const [width, height] = [92, 104];
  const body = { x: x + 5, y: y + 12, width: width - 10, height: height - 18 };
  // Seeding with the tile's own position gives tiles their own wobble, and moving the stove
  // changes it. The highlight climbs the left side, because 4 - tall is negative, then turns along
  // the top.
  const tile = (left: number, top: number, wide: number, tall: number) =>
    blend(wobblyBox(left, top, wide, tall, random(left + top), 0.4), lighter(enamel, 0.3), darker(enamel, 0.16)) +
    line(pen`M${left + 2} ${top + tall - 2}v${4 - tall}h${wide - 4}`, '#ffffff', 1, 0.5);
  // The two rows leave y + 33 to y + 77 open. The iron panel spans y + 35 to y + 75 and fits
  // between them with 2 to spare above and below.
  const tiles =
    times(4, (index) => tile(body.x + 3 + index * 19, body.y + 4, 17.6, 17)) +
    times(4, (index) => tile(body.x + 3 + index * 19, body.y + body.height - 21, 17.6, 17));
  // The feet end 10 below y + height, so the floor under the stove is at y + 114.
  const legs = [x + 12, x + width - 12]
    .map(
      (left, index) =>
        pen`M${left - 6} ${y + height - 8}q${index ? 14 : -2} 8 ${index ? 16 : -6} 18h${index ? -7 : 7}q${index ? -2 : 0} -8 ${index ? -9 : 8} -18Z`,
    )
    .join('');
  // The pipe rises at x + 76 and turns right through a bend of 16, so pipeTo has to lie beyond x +
  // 92 and well above the top plate. A point further left would make the pipe double back.
  const [bendX, bendY] = [x + width - 16, pipeTo[1]];
  const ring = (left: number, top: number, wide: number, tall: number) => box({ x: left, y: top, width: wide, height: tall });
  // The pipe starts at y + 4, within the top plate's y - 4 to y + 9, and the plate is painted
  // later to hide the cut end.
  return (
    softShadow(x + width / 2 + 6, y + height + 9, width * 1.2, 18, 0.55) +
    solid(
      line(pen`M${bendX} ${y + 4}V${bendY + 16}Q${bendX} ${bendY} ${bendX + 16} ${bendY}H${pipeTo[0]}`, darker(iron, 0.12), 19) +
        line(
          pen`M${bendX - 4} ${y + 2}V${bendY + 16}Q${bendX - 4} ${bendY - 4} ${bendX + 16} ${bendY - 4}H${pipeTo[0]}`,
          lighter(iron, 0.35),
          3,
          0.6,
        ),
    ) +
    solid(
      fill(
        ring(bendX - 12, y - 40, 24, 6) + ring(bendX - 12, bendY + 34, 24, 6) + ring(pipeTo[0] - 7, bendY - 13, 7, 26),
        lighter(iron, 0.12),
      ),
    ) +
    solid(fill(legs, darker(iron, 0.2))) +
    solid(fill(box(body), darker(iron, 0.16)) + tiles) +
    solid(fill(box({ x: x + 16, y: y + 35, width: 56, height: 40 }), iron)) +
    solid(fill(oval(x + 76, y + 55, 8, 12), palette.gold)) +
    solid(slab({ x, y: y - 4, width, height: 13 }, mix(iron, palette.stone, 0.3), 5, 7)) +
    solid(fill(box({ x: x - 4, y: y + 14, width: width + 8, height: 4 }), palette.gold))
  );
}

/** White jars with a blue pattern, as they stand in every kitchen here; y is the board that they stand on. */
export function blueJars(x: number, y: number, sizes: readonly number[]): string {
  const blue = '#3a62a8';
  // Carries the left edge from one jar to the next, so the sizes have to be handled in order, once
  // each.
  let left = x;
  return sizes
    .map((size) => {
      // A jar of size 40 is 29.6 wide with its middle 14.8 from its left edge, and the next one
      // starts 33.6 further on.
      const [wide, middle] = [size * 0.74, left + size * 0.37];
      left += wide + 4;
      const body = pen`M${middle - wide / 2} ${y - size * 0.72}Q${middle - wide * 0.56} ${y} ${middle - wide * 0.36} ${y}H${middle + wide * 0.36}Q${middle + wide * 0.56} ${y} ${middle + wide / 2} ${y - size * 0.72}Z`;
      const flower = times(6, (petal) =>
        dab(
          middle + Math.cos(petal * 1.05) * size * 0.11,
          y - size * 0.36 + Math.sin(petal * 1.05) * size * 0.11,
          size * 0.17,
          petal * 1.05,
          0.4,
        ),
      );
      const vines = pen`M${middle - wide * 0.4} ${y - size * 0.2}q${wide * 0.16} ${-size * 0.2} ${wide * 0.1} ${-size * 0.38}M${middle + wide * 0.4} ${y - size * 0.2}q${-wide * 0.16} ${-size * 0.2} ${-wide * 0.1} ${-size * 0.38}`;
      // The lid overlaps the body by a hundredth of the size. Its knob ends at 0.97 of the size
      // above y, so the size is nearly the full height of the jar.
      return (
        solid(
          blend(body, '#ffffff', '#d4d4e2', 'right') +
            fill(flower, blue) +
            line(vines, blue, 1.2) +
            line(
              pen`M${middle - wide * 0.47} ${y - size * 0.66}h${wide * 0.94}M${middle - wide * 0.4} ${y - size * 0.06}h${wide * 0.8}`,
              blue,
              1.6,
            ),
        ) +
        solid(
          fill(pen`M${middle - wide * 0.52} ${y - size * 0.71}q${wide * 0.52} ${-size * 0.3} ${wide * 1.04} 0Z`, '#f4f2f6') +
            fill(oval(middle, y - size * 0.9, size * 0.14), blue),
        )
      );
    })
    .join('');
}

/** A rail with ladles and pans; they hang from y. */
export function panRail(x: number, y: number, width: number): string {
  const copper = '#c9764a';
  // The handle comes first and reaches a little past 0.7 of the size, while the pan begins at 0.6
  // and so covers the joint.
  const pan = (left: number, size: number) =>
    fill(box({ x: left - 2, y: y + 2, width: 4, height: size * 0.7 }), darker(copper, 0.35)) +
    fill(oval(left, y + size, size * 0.8), copper) +
    fill(oval(left - 1, y + size - 1, size * 0.6), lighter(copper, 0.3));
  // Places are shares of the width but the pans keep their size, so on a rail narrower than about
  // 86 the two would overlap.
  return (
    solid(fill(box({ x, y, width, height: 4 }), darker(iron, 0.1))) +
    solid(pan(x + width * 0.18, 34)) +
    solid(pan(x + width * 0.46, 26)) +
    solid(
      fill(box({ x: x + width * 0.7, y: y + 2, width: 3, height: 30 }), '#d8d8dc') +
        fill(oval(x + width * 0.7 + 1, y + 36, 13, 10), '#eeeef2'),
    ) +
    solid(
      fill(box({ x: x + width * 0.88, y: y + 2, width: 3, height: 26 }), '#d8d8dc') +
        fill(box({ x: x + width * 0.88 - 4, y: y + 26, width: 11, height: 14 }), '#d8d8dc'),
    )
  );
}

/** Split logs in an iron cradle; y is the floor. */
export function logs({ x, y, width, height }: Area): string {
  const chance = random(8);
  const size = height * 0.42;
  const round = (left: number, top: number) => {
    const tone = chance.pick([palette.woodLight, palette.wood, '#c99a66']);
    return (
      solid(fill(oval(left, top, size), darker(tone, 0.35)) + fill(oval(left, top, size * 0.82), lighter(tone, 0.34))) +
      line(oval(left, top, size * 0.5) + oval(left, top, size * 0.22), darker(tone, 0.2), 1.1, 0.7)
    );
  };
  const cradle = pen`M${x} ${y - height}Q${x - 3} ${y - 5} ${x + 9} ${y - 5}H${x + width - 9}Q${x + width + 3} ${y - 5} ${x + width} ${y - height}`;
  // The middle row has one log fewer and is shifted by half a log, so the logs nest. With a width
  // of 90 and a height of 50 a log is 21 across and the rows hold 4, 3 and 4. The width should
  // exceed size + 6, or the middle row's count falls below zero.
  return (
    clipped(
      box({ x: x - 6, y: y - height * 1.5, width: width + 12, height: height * 1.5 }),
      times(3, (row) =>
        times(Math.floor((width - 6) / size) - (row % 2), (index) =>
          round(x + size * (0.62 + index + (row % 2) * 0.5), y - 6 - size * (0.48 + row * 0.84)),
        ),
      ),
    ) + solid(line(cradle, iron, 4) + line(pen`M${x + 10} ${y - 4}l-5 6M${x + width - 10} ${y - 4}l5 6`, iron, 4))
  );
}
