/*
 * Draws the bare shell of the stairwell, its walls and floor, as strings of SVG, and the sign of
 * the house. Each wall or floor function lays out a flat rectangle in drawing units and hands it
 * to `surface` with a top left corner and two edge vectors in metres, which set it in the room.
 * The walls take finished decoration as a string and paint it over plaster and tiles, so its
 * coordinates must follow the flat axes of that wall. On the walls y is 0 at the floor and
 * negative above it. The sign is plain decoration and goes through the same door.
 */
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, box, dab, fill, line, oval, pen, placed, scaled, times, wobbly, wobblyBox } from '../../lib/brush';
import { darker, lighter, tones } from '../../lib/colour';
import { blend, solid } from '../../lib/shading';
import { glaze, glazed, plastered, stencil } from './plaster';
import { flight, hall, landing, metre, surface, turning } from './view';

/** The floor and the walls of the stairwell, before anything stands in it. */
const slate = '#53668c';

/** Square tiles with a border, worn where everybody walks, and a greeting before the lift. */
function tiledFloor({ x, y, width, height }: Area): string {
  // Tiles, veins, chips and border stones all draw from this one generator, in that order. An
  // extra draw inside a tile therefore changes the look of what comes after it.
  const chance = random(8);
  const size = 31;
  // Both counts are rounded up, so the last column and row may reach past the area rather than
  // leave a bare strip.
  const tiles = times(Math.ceil(width / size) * Math.ceil(height / size), (index) => {
    // The index runs along a row first. With ten columns, index 23 is column 3 of row 2; the sum 5
    // is odd, so that tile is cream, while even sums give slate.
    const [column, row] = [index % Math.ceil(width / size), Math.floor(index / Math.ceil(width / size))];
    const colour = (column + row) % 2 ? '#f3e8d0' : slate;
    const tone = chance.pick(tones(colour, 7, 0.1));
    // Half a unit is kept free on each side. Neighbours end at 30.5 and start at 31.5, and the
    // ground colour shows through as a joint one unit wide.
    const tile = { x: x + column * size + 0.5, y: y + row * size + 0.5, width: size - 1, height: size - 1 };
    const veins = times(3, () =>
      dab(tile.x + chance.between(4, 27), tile.y + chance.between(4, 27), chance.between(5, 18), chance.between(0, 3), 0.1),
    );
    // A chip is a small triangle in the top left corner of the tile, in a darker tone of the same
    // colour. Tiles without one skip its draws altogether.
    const chip = chance.chance(0.1)
      ? fill(
          wobbly(
            [
              [tile.x, tile.y],
              [tile.x + chance.between(5, 12), tile.y],
              [tile.x, tile.y + chance.between(5, 12)],
            ],
            chance,
          ),
          darker(colour, 0.4),
          0.7,
        )
      : '';
    // Light along the left and top edges and dark along the bottom and right make the tile look
    // slightly raised.
    return (
      fill(box(tile), tone) +
      fill(veins, lighter(colour, 0.6), 0.35) +
      chip +
      line(pen`M${tile.x + 1} ${tile.y + tile.height - 1}V${tile.y + 1}H${tile.x + tile.width - 1}`, '#ffffff', 1, 0.35) +
      line(pen`M${tile.x + 1} ${tile.y + tile.height}H${tile.x + tile.width}V${tile.y + 1}`, '#2e2840', 1, 0.4)
    );
  });
  const border = 34;
  const stones = times(Math.ceil(height / 17), (index) =>
    fill(wobblyBox(x + 9, y + index * 17 + 3, 12, 11, chance, 0.8), index % 2 ? palette.goldDark : '#b5584c'),
  );
  // The border strip goes over the tiles and hides the first column and three units of the second,
  // since 34 is more than 31. Its stones must come after it, and mat and mosaic last, or the tiles
  // would cover them.
  return (
    fill(box({ x, y, width, height }), '#6a6478') +
    tiles +
    fill(box({ x, y, width: border, height }), '#e6d4ac') +
    line(pen`M${x + 4} ${y}v${height}M${x + border - 5} ${y}v${height}`, '#7a4a50', 3.4) +
    stones +
    doormat({ x: x + 42, y: y + 252, width: 54, height: 96 }) +
    mosaic(x + 118, y + 377)
  );
}

/** Coir with a red border, before the caretaker's door. */
function doormat({ x, y, width, height }: Area): string {
  const chance = random(13);
  const fibres = times(260, () =>
    dab(x + chance.between(2, width - 2), y + chance.between(2, height - 2), 6, chance.between(-0.4, 0.4), 0.16),
  );
  return (
    solid(fill(box({ x, y, width, height }), '#a87848')) +
    fill(fibres, '#d9ac74', 0.7) +
    line(box({ x: x + 7, y: y + 7, width: width - 14, height: height - 14 }), '#a8443c', 5)
  );
}

/** The greeting of the house, laid of small stones. */
function mosaic(x: number, y: number): string {
  const chance = random(4);
  const [width, height] = [150, 62];
  // Lays `count` stones at equal distances round a rectangle, clockwise from the top left. `along`
  // is the distance walked, and the four cases turn it into a point on the top, right, bottom or
  // left side. For 60 stones at inset 2 the sides are 146 and 58 and the way round is 408; stone
  // 30 has walked 204, which is exactly the bottom right corner. With two colours an even count is
  // needed for the alternation to close.
  const ring = (count: number, inset: number, colours: readonly string[]) =>
    times(count, (index) => {
      const along = (index / count) * 2 * (width + height - inset * 4);
      const [wide, tall] = [width - inset * 2, height - inset * 2];
      const [left, top] =
        along < wide
          ? [along, 0]
          : along < wide + tall
            ? [wide, along - wide]
            : along < wide * 2 + tall
              ? [wide * 2 + tall - along, tall]
              : [0, (wide + tall) * 2 - along];
      return fill(wobblyBox(x + inset + left - 3, y + inset + top - 3, 6, 6, chance, 0.6), colours[index % colours.length]!);
    });
  return (
    fill(box({ x: x - 4, y: y - 4, width: width + 8, height: height + 8 }), '#f3e3bb') +
    ring(60, 2, ['#b5584c', palette.goldDark]) +
    ring(52, 9, [glaze]) +
    lettering('SALVE', { x: x + width / 2, y: y + height / 2 + 1, size: 36, colour: '#7a4048' })
  );
}

/** The far corner of the house, before anything stands in it. */
export function leftWall(decoration: string): string {
  // The flat x is the depth in the room times `metre`, so decoration placed at a larger x stands
  // farther back.
  const [near, far] = [0.55, hall.back];
  const area = { x: near * metre, y: -hall.height * metre, width: (far - near) * metre, height: hall.height * metre };
  // Height of the tiled part. The lower stencil hangs from it: it runs from -184 to -162 and
  // leaves 12 units of plaster above the tiles.
  const dado = 150;
  return surface(
    plastered(area, 3) +
      stencil({ ...area, y: -dado - 34, height: 22 }) +
      stencil({ ...area, y: -337, height: 18 }, '#b5705a') +
      glazed({ ...area, y: -dado, height: dado }, 5) +
      decoration,
    area,
    [hall.left, hall.height, near],
    [0, 0, far - near],
    [0, -hall.height, 0],
  );
}

/**
 * Flat x equals the room's own x times `metre`, so it is negative left of the room's zero.
 * Decoration is painted last, which lets a gate or window cover plaster and tiles.
 */
export function backWall(decoration: string): string {
  const area = { x: hall.left * metre, y: -hall.height * metre, width: (hall.right - hall.left) * metre, height: hall.height * metre };
  return surface(
    plastered(area, 7) + glazed({ ...area, y: -150, height: 150 }, 9) + decoration,
    area,
    [hall.left, hall.height, hall.back],
    [hall.right - hall.left, 0, 0],
    [0, -hall.height, 0],
  );
}

/** The wall beside the steps, whose tiles climb with them. */
export function rightWall(decoration: string): string {
  const near = 1.95;
  // Here x starts at the back wall and grows towards the viewer, the opposite way to the left
  // wall; the edge vector with its negative depth does this.
  const area = { x: 0, y: -hall.height * metre, width: (hall.back - near) * metre, height: hall.height * metre };
  // Where the landing ends and where the steps meet the floor, both measured from the back wall.
  // `foot` must be larger than `top`, or the slope below divides by zero or tips the wrong way.
  const [top, foot] = [(hall.back - turning) * metre, (hall.back - flight.near) * metre];
  // Drop per unit of x. The matrix below shears with it, so upright joints stay upright: at `top`
  // the tiles stand at landing height, and at `foot` the shift has shrunk to 0, where the level
  // tiles carry on.
  const lean = (landing * metre) / (foot - top);
  const dado = (x: number, width: number, y: number) => glazed({ x, y: y - 150, width, height: 150 }, 11);
  // The handrail keeps 92 units above the landing, then follows the same slope down and ends at
  // the foot of the steps.
  const rail = pen`M0 ${-landing * metre - 92}H${top}L${foot} -92`;
  return surface(
    plastered(area, 15) +
      dado(0, top, -landing * metre) +
      dado(foot, area.width - foot, 0) +
      `<g transform="matrix(1 ${lean} 0 1 0 ${-landing * metre - lean * top})">${dado(top, foot - top, 0)}</g>` +
      decoration +
      solid(line(rail, palette.wood, 8)) +
      line(rail, lighter(palette.woodLight, 0.4), 2, 0.7),
    area,
    [hall.right, hall.height, hall.back],
    [0, 0, near - hall.back],
    [0, -hall.height, 0],
  );
}

/**
 * The flat y is the distance from the back wall towards the viewer, so the mat and the greeting,
 * with their large y, lie well forward.
 */
export function floor(): string {
  const near = 1.35;
  const area = { x: 0, y: 0, width: (hall.right - hall.left) * metre, height: (hall.back - near) * metre };
  return surface(tiledFloor(area), area, [hall.left, 0, hall.back], [hall.right - hall.left, 0, 0], [0, 0, near - hall.back]);
}

/** A sun in relief: houses here had signs long before they had numbers. */
export function houseSign(x: number, y: number, size: number): string {
  // Sixteen rays at 22.5 degrees close the circle, straight and flaming ones in turn. They begin
  // 20 units from the centre, so the face painted afterwards hides their roots.
  const rays = times(16, (index) =>
    placed(
      fill(index % 2 ? 'M-4 -20Q3 -32 -1 -44Q9 -32 4 -20Z' : 'M-5 -20L0 -46L5 -20Z', index % 2 ? palette.gold : palette.goldDark),
      0,
      0,
      index * 22.5,
    ),
  );
  const face =
    blend(oval(0, 0, 46), '#ffe9a0', palette.gold) +
    fill(oval(-8, -3, 6, 4) + oval(8, -3, 6, 4), palette.woodDark) +
    line('M-12 -9q4 -4 8 -1M12 -9q-4 -4 -8 -1M0 -3l-2 8h4', darker(palette.goldDark, 0.3), 1.8) +
    line('M-8 10q8 7 16 0', '#a8443c', 2.4) +
    fill(oval(-13, 6, 7, 5) + oval(13, 6, 7, 5), '#f0905c', 0.6);
  const shield = 'M-62 -56Q0 -76 62 -56Q68 0 52 44Q0 72 -52 44Q-68 0 -62 -56Z';
  // The sign is drawn round its own origin and shrunk at the end: a size of 96 gives a factor of
  // about 0.69. The ribbon comes after the sun, and the name after the ribbon.
  return scaled(
    solid(fill(shield, '#cfc3b2')) +
      solid(blend('M-52 -48Q0 -64 52 -48Q56 0 44 36Q0 58 -44 36Q-56 0 -52 -48Z', '#4f7fa8', '#2f4f78')) +
      placed(solid(rays) + solid(face), 0, -6) +
      solid(fill('M-58 44Q0 62 58 44L64 66Q0 84 -64 66Z', '#ecdcb8')) +
      lettering('U Slunce', { x: 0, y: 64, size: 19, colour: '#7a3038' }),
    x,
    y,
    size / 140,
  );
}
