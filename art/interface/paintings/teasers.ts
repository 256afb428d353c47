/*
 * Paints two evening scenes of 1024 by 576: an office building on a wet street, and a city across
 * a river with a train in front. Each drawing function joins its layers from far to near, then
 * builds a separate light and lets lit combine the two. Both share the lamp post and the colour of
 * lit windows. Scattered things come from seeded generators, so the order of the calls is part of
 * the picture. The exports are plain paintings that draw nothing until they are used.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { blob, box, dab, fill, line, oval, pen, times } from '../../scenes/lib/brush';
import { darker, lighter } from '../../scenes/lib/colour';
import { curtainedRoom, door, windowFrame } from '../../scenes/lib/house';
import { cast } from '../../scenes/lib/light';
import { bricks, siding } from '../../scenes/lib/materials';
import { skyline } from '../../scenes/lib/office';
import { sky } from '../../scenes/lib/outdoor';
import { foliage, greens, tree } from '../../scenes/lib/plants';
import { blend, blurred, solid } from '../../scenes/lib/shading';
import { lit, shine } from './lit';
import type { Painting } from './painting';

/** Where the story goes on: one painting for each chapter that follows. */

const size = { x: 0, y: 0, width: 1024, height: 576 };
const lamplight = '#ffd768';

/**
 * Measured from the foot: the pole rises by height, and the lamp adds 26 above it. The glow keeps
 * its size of 46 whatever the height, so the short lamps on the bridge shine as wide as the tall
 * ones in the street.
 */
const lampPost = (x: number, foot: number, height: number) =>
  solid(
    fill(pen`M${x - 2.5} ${foot}v${-height}h5v${height}Z`, palette.tealDark) +
      fill(pen`M${x - 11} ${foot - height}h22l-5 -26h-12Z`, lamplight),
  ) + blurred(fill(oval(x, foot - height - 12, 46), lamplight, 0.5));

function street(): string {
  // Serves the streaks on the ground first and the reflections after them. Another number of
  // streaks would therefore move every reflection.
  const chance = random(11);
  const stone = mix(palette.paperEdge, palette.stone, 0.4);
  const wall = { x: 232, y: 60, width: 560, height: 400 };
  // Columns are 84 apart and rows 88, counted from zero. Column 5 of row 0 spans x 682 to 732,
  // inside the wall that ends at 792.
  const window = (column: number, row: number) => {
    const at = { x: 262 + column * 84, y: 88 + row * 88, width: 50, height: 62 };
    // A fixed pattern instead of chance: a window is dark where column and row leave the same rest
    // when divided by 4. That gives columns 0 and 4 in the top row, 1 and 5 in the next, and 2 in
    // the third. The four windows of the ground floor are all lit.
    const isLit = (column * 5 + row * 3) % 4 !== 0;
    const view = isLit
      ? fill(box(at), lamplight) + curtainedRoom({ ...at, height: 20, cloth: palette.cream, glow: lamplight })
      : fill(box(at), mix(palette.night, palette.water, 0.35));
    return windowFrame({ ...at, view, frame: 5, rows: 2 });
  };
  // The ground floor leaves out columns 2 and 3 to make room for the canopy and the two doors. The
  // ground starts at 458 and so overlaps the foot of the wall at 460. Trees and lamps come last,
  // in front of the reflections.
  const scenery =
    sky({ ...size, height: 420, colours: ['#2f2b5c', '#6d5590', '#d98a86'], clouds: 5, seed: 12 }) +
    skyline({ x: 0, y: 150, width: 1024, height: 310, seed: 5, colour: '#4d4478' }) +
    solid(bricks({ ...wall, colour: mix(palette.ruby, palette.wood, 0.55), seed: 3 })) +
    solid(siding({ x: 218, y: 40, width: 588, height: 30, colour: stone, step: 10 })) +
    [232, 492, 768].map((x) => solid(siding({ x, y: 66, width: 24, height: 394, colour: stone, step: 28 }))).join('') +
    [0, 1, 2].flatMap((row) => [0, 1, 2, 3, 4, 5].map((column) => window(column, row))).join('') +
    [0, 1, 4, 5].map((column) => window(column, 3)).join('') +
    solid(fill('M430 368L512 318L594 368Z', stone)) +
    solid(siding({ x: 436, y: 366, width: 152, height: 16, colour: stone, step: 8 })) +
    door({
      x: 470,
      y: 384,
      width: 38,
      height: 76,
      colour: palette.tealDark,
      glass: fill(box({ x: 460, y: 380, width: 100, height: 60 }), lamplight),
    }) +
    door({
      x: 516,
      y: 384,
      width: 38,
      height: 76,
      colour: palette.tealDark,
      glass: fill(box({ x: 460, y: 380, width: 100, height: 60 }), lamplight),
    }) +
    blend('M0 458H1024V576H0Z', '#6b5a80', '#3a3058') +
    fill('M0 458H1024v10H0Z', stone) +
    fill(
      times(90, () => dab(chance.between(0, 1024), chance.between(474, 570), chance.between(20, 70), 0, 0.04)),
      '#8d7ba8',
      0.35,
    ) +
    fill(
      times(8, (at) => pen`M${24 + at * 134} 520h74l4 7h-80Z`),
      palette.cream,
      0.5,
    ) +
    // The wet street gives back every lamp and the door.
    [180, 400, 512, 626, 850]
      .map((x) =>
        fill(
          times(34, () => {
            // One number sets both height and spread, so the reflection widens towards the viewer:
            // up to 8 either way at y 474, up to 34 near y 570. The middle column, x 512, belongs
            // to the doors, the other four to the lamps.
            const near = chance.next();
            return dab(x + chance.between(-1, 1) * (8 + near * 26), 474 + near * 96, chance.between(12, 36), 0, 0.08);
          }),
          lamplight,
          0.6,
        ),
      )
      .join('') +
    tree({ x: 110, y: 466, height: 210, width: 170, tones: greens.dusk, seed: 3 }) +
    tree({ x: 920, y: 466, height: 190, width: 160, tones: greens.dusk, seed: 4 }) +
    [180, 400, 626, 850].map((x) => lampPost(x, 470, 120)).join('');
  // The base tint is close to middle grey: red and green lie a little below it and darken, blue
  // lies a little above and brightens. On it come a warm pool at the entrance, a shadow along the
  // bottom and dark upper corners.
  const light =
    fill(box(size), '#757088') +
    shine(size, 512, 400, 340, '#ffca78', 0.7) +
    cast('M0 520H1024V576H0Z', '#2c1c48', 0.6, 20) +
    shine(size, 0, 0, 420, '#2c1c48', 0.6) +
    shine(size, 1024, 0, 420, '#2c1c48', 0.6);
  return lit(size, scenery, light);
}

/** A tower with a steep roof and a golden tip. */
function tower(x: number, foot: number, width: number, height: number, colour: string): string {
  // Everything is measured from this upper edge of the wall. With foot 250, width 40 and height
  // 120 it lies at 130, the roof bends at 100 and its tip reaches 54, since the roof grows with
  // the width and not with the height.
  const top = foot - height;
  const half = width / 2;
  const lights = [0.25, 0.45, 0.65].map((share) => pen`M${x - 4} ${top + height * share}a4 4 0 0 1 8 0v9h-8Z`).join('');
  return (
    solid(
      blend(pen`M${x - half} ${foot}V${top}H${x + half}V${foot}Z`, lighter(colour, 0.2), darker(colour, 0.25), 'right') +
        fill(
          pen`M${x - half - 5} ${top + 2}L${x - half * 0.5} ${top - width * 0.75}L${x} ${top - width * 1.9}L${x + half * 0.5} ${top - width * 0.75}L${x + half + 5} ${top + 2}Z`,
          darker(mix(colour, palette.tealDark, 0.6), 0.2),
        ),
    ) +
    fill(oval(x, top - width * 1.92, 6), palette.gold) +
    fill(lights, lamplight)
  );
}

/** A gabled house of an old town: its left half in the last light, its windows lit here and there. */
function townHouse(x: number, foot: number, width: number, height: number, air: number, chance: Random): string {
  // The larger air is, the more the wall and roof colours are mixed with a mauve, and the fainter
  // the windows become: 0.75 for the far row, 0.96 for the near one.
  const wall = mix(chance.pick(['#d99a86', '#c98a9c', '#e0b08a', '#b58aa6']), '#8f6f98', air);
  const roof = mix(chance.pick(['#a2485a', '#8e3f5e', '#b0605a']), '#7d6190', air);
  const top = foot - height;
  const steep = width * chance.between(0.5, 0.75);
  // A row takes 19 units. A height of 62 gives two rows; 22 would give none, so at least one is
  // kept, and it still fits because its panes end 19 below the top.
  const rows = Math.max(1, Math.floor((height - 8) / 19));
  // Three panes to a row: the rest of at by 3 gives the column, the whole part the row. Each pane
  // asks chance once, lit or not, so the height of a house also decides what the houses after it
  // look like.
  const panes = times(rows * 3, (at) =>
    chance.chance(0.62)
      ? pen`M${x + width * (0.16 + (at % 3) * 0.27)} ${top + 9 + Math.floor(at / 3) * 19}h${width * 0.13}v10h${-width * 0.13}Z`
      : '',
  );
  // The lighter left slope is laid over the full roof and the thin tile lines over both. The
  // chimney comes last and is set into the right slope.
  return (
    blend(box({ x, y: top, width, height }), lighter(wall, 0.18), darker(wall, 0.22), 'right') +
    fill(panes, lamplight, 1 - air * 0.5) +
    fill(pen`M${x - 3} ${top + 2}L${x + width / 2} ${top - steep}L${x + width + 3} ${top + 2}Z`, roof) +
    fill(pen`M${x - 3} ${top + 2}L${x + width / 2} ${top - steep}L${x + width * 0.42} ${top + 2}Z`, lighter(roof, 0.25)) +
    line(
      times(4, (at) => pen`M${x + (width / 8) * at} ${top - (steep / 4) * at}H${x + width - (width / 8) * at}`),
      darker(roof, 0.35),
      1,
      0.45,
    ) +
    (chance.chance(0.5) ? fill(box({ x: x + width * 0.7, y: top - steep * 0.8, width: 5, height: steep * 0.5 }), darker(roof, 0.3)) : '')
  );
}

/** Saints on a bridge, seen against the water. */
const statue = (x: number, foot: number) =>
  solid(
    fill(pen`M${x - 5} ${foot}v-9h10v9Z`, '#6f5878') + fill(pen`M${x - 5} ${foot - 9}q-1 -14 3 -19q-2 -6 2 -7t3 7q5 5 2 19Z`, '#5d4a6a'),
  );

/**
 * Several parts depend on the level of the shore, while the sky, the far hill, the towers and the
 * train have fixed places and would not move with it.
 */
function riverCity(): string {
  const chance = random(7);
  const shore = 330;
  const stone = '#8a6f8c';
  // Seven openings, 92 wide and 134 apart. Each rises from y 370 to a crown at 316, which leaves
  // 12 units of stone below the top of the bridge at 304.
  const arches = Array.from({ length: 7 }, (_, at) => pen`M${84 + at * 134} ${shore + 40}v-14a46 40 0 0 1 92 0v14Z`).join('');
  // 24 houses at steps of 45, from about -16 to 1019, so the row runs past both sides. Widths vary
  // from 38 to 52 and places by 4 either way, so neighbours may overlap or leave a small gap.
  const street = (foot: number, air: number, low: number, high: number) =>
    times(24, (at) =>
      townHouse(at * 45 - 16 + chance.between(-4, 4), foot, chance.between(38, 52), chance.between(low, high), air, chance),
    );
  const water = { x: 0, y: shore, width: 1024, height: 130 };
  // Every lamp and the moon draw a trembling column on the river.
  const glitter = (x: number, wide: number, count: number) =>
    times(count, () => {
      // The same number moves a dab down and apart. For the moon, with a width of 46, the spread
      // grows from about 18 either way at the far end to about 64 at the near one.
      const near = chance.next();
      return dab(x + chance.between(-wide, wide) * (0.4 + near), shore + 34 + near * 84, chance.between(8, 22), 0, 0.09);
    });
  // The lamps use the same step of 134 as the arches and stand at 60, 194, 328 and so on, close to
  // the middle of the piers. The statues, from 127, stand above the openings instead.
  const lamps = times(8, (at) => lampPost(60 + at * 134, shore - 26, 26));
  // The far row of houses, the two stone towers and the near row follow one another, so the near
  // houses hide the feet of the towers. Bridge deck and arches form one path with the even-odd
  // rule, which turns the arches into holes with the river behind them. The bridge comes after the
  // glitter, so its stone covers what reaches up behind it.
  const scenery =
    sky({ ...size, height: 340, colours: ['#2b2a5e', '#7a5a94', '#f0a088'], clouds: 4, seed: 9 }) +
    fill(oval(800, 92, 66), '#fff3cf') +
    blurred(fill(oval(800, 92, 130), '#fff3cf', 0.35), 6) +
    fill(blob(512, 300, 900, 150, random(3), 0.08), '#8f6f98') +
    foliage({
      x: 130,
      y: 214,
      width: 760,
      height: 60,
      clumps: 60,
      leaf: 5,
      tones: greens.dusk.map((tone) => mix(tone, '#8f6f98', 0.45)),
      seed: 6,
    }) +
    tower(512, 250, 40, 120, '#b58a9c') +
    tower(566, 250, 30, 84, '#a97f98') +
    tower(456, 250, 30, 90, '#a97f98') +
    solid(fill(pen`M430 246v-42${times(9, () => 'h10v5h9v-5')}v42Z`, '#a97f98')) +
    fill(
      times(9, (at) => pen`M${438 + at * 18} 218h5v9h-5Z`),
      lamplight,
    ) +
    street(290, 0.5, 22, 50) +
    tower(236, 322, 38, 150, stone) +
    tower(884, 322, 42, 170, stone) +
    street(318, 0.08, 24, 62) +
    foliage({ x: -20, y: 290, width: 1064, height: 26, clumps: 90, leaf: 5, tones: greens.dusk, seed: 3 }) +
    blend(box(water), '#c98f98', '#3d3566') +
    fill(
      times(260, () => dab(chance.between(0, 1024), shore + chance.next() * 124, chance.between(10, 40), 0, 0.05)),
      '#5a4a86',
      0.45,
    ) +
    fill(glitter(800, 46, 70), '#fff0c8', 0.75) +
    fill(
      times(8, (at) => glitter(60 + at * 134, 9, 16)),
      lamplight,
      0.8,
    ) +
    solid(
      clipped(
        pen`M0 ${shore - 40}H1024V${shore + 40}H0Z`,
        `<path fill-rule="evenodd" d="${pen`M0 ${shore - 26}H1024V${shore + 40}H0Z`}${arches}" fill="${stone}"/>`,
      ),
    ) +
    line(
      Array.from({ length: 7 }, (_, at) => pen`M${80 + at * 134} ${shore + 38}v-12a50 44 0 0 1 100 0v12`).join(''),
      lighter(stone, 0.3),
      4,
      0.7,
    ) +
    line(pen`M0 ${shore - 27}H1024`, lighter(stone, 0.3), 5) +
    times(7, (at) => statue(127 + at * 134, shore - 28)) +
    lamps;
  // Curtains hang at both sides of the pane, and a guest is a dark shape that rises from its lower
  // edge at 490.
  const window = (x: number, guest: boolean) =>
    solid(fill(pen`M${x} 458h46v32h-46Z`, lamplight)) +
    fill(pen`M${x} 458h10q-1 18 -10 30ZM${x + 46} 458h-10q1 18 10 30Z`, palette.ruby, 0.75) +
    (guest ? fill(pen`M${x + 14} 490q1 -10 7 -11q-5 -11 3 -12t4 12q6 2 7 11Z`, '#4a3050', 0.8) : '');
  // The remainder by 4 spreads the guests without chance: the first carriage has them at windows 0
  // and 4, the second at window 1, the third at window 2. The last window ends 312 from the left,
  // within the 330 of the carriage.
  const carriage = (x: number, at: number) =>
    solid(
      blend(
        box({ x, y: 440, width: 330, height: 104 }),
        mix(palette.tealDark, palette.teal, 0.3),
        mix(palette.tealDark, palette.night, 0.5),
      ) +
        fill(box({ x, y: 500, width: 330, height: 5 }) + box({ x, y: 510, width: 330, height: 2 }), palette.gold) +
        blend(box({ x: x - 2, y: 430, width: 334, height: 16 }), mix(palette.stoneDark, palette.night, 0.3), palette.night),
    ) + times(5, (place) => window(x + 18 + place * 62, (place * 3 + at) % 4 === 0));
  // The dark ground starts at 456, above the end of the water at 460, so no gap shows. The
  // carriages begin 338 apart and are 330 long, which leaves 8 between them.
  const train = fill('M0 456H1024V576H0Z', '#2d2546') + carriage(12, 0) + carriage(350, 1) + carriage(688, 2);
  // The first pool has the same centre as the moon, 800 and 92, and must move with it. The second
  // is a weak glow along the train, and the last two darken the lower corners.
  const light =
    fill(box(size), '#7c7488') +
    shine(size, 800, 92, 420, '#ffe0b0', 0.5) +
    shine(size, 512, 474, 520, '#ffca78', 0.25) +
    shine(size, 0, 576, 460, '#2c1c48', 0.6) +
    shine(size, 1024, 576, 460, '#2c1c48', 0.6);
  return lit(size, scenery + train, light);
}

/** The senator's office building on a rainy evening. */
export const officeBuilding: Painting = { width: size.width, height: size.height, draw: street };

/** An old city on a river, seen from the night train. */
export const oldCity: Painting = { width: size.width, height: size.height, draw: riverCity };
