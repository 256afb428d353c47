/*
 * Paints a landscape with a barn, a fence and three horses, and exports it as a view that can fill
 * any area. The helpers return SVG text for single things, and one drawing function stacks them
 * from far to near and puts the light on top. The pixels are made when a view is first asked for,
 * not when the module loads.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { drawHorse, horses } from '../../people/horse';
import { filters } from '../../people/paint';
import { box, fill, line, oval, placed, times } from '../../scenes/lib/brush';
import { darker } from '../../scenes/lib/colour';
import { slantedLight } from '../../scenes/lib/light';
import { board, roofTiles, siding } from '../../scenes/lib/materials';
import { hills, sky } from '../../scenes/lib/outdoor';
import { flowerBed, foliage, grass, meadowFlowers, tree } from '../../scenes/lib/plants';
import { softShadow, solid } from '../../scenes/lib/shading';
import { lit, shine } from './lit';
import { shown } from './painting';

/** The ranch on a summer's day: horses on the meadow before their stable. */

const size = { x: 0, y: 0, width: 640, height: 320 };
const white = mix(palette.cream, '#ffffff', 0.4);

/** A red barn with a bent roof, 220 wide; it stands on y 200. */
function barn(): string {
  const wall = mix(palette.ruby, palette.wood, 0.25);
  // Wall, trim, doors and round window are all centred on x 90, the middle of this outline, so a
  // change of its width has to move them too.
  const gable = 'M0 200V96L26 44L90 6L154 44L180 96V200Z';
  // One leaf of the door: a darker panel, then its border and both diagonals as a single white
  // path. Two leaves of 38 meet at x 90 and end on the ground, 112 + 88 = 200.
  const cross = (x: number, y: number, width: number, height: number) =>
    solid(fill(box({ x, y, width, height }), darker(wall, 0.12))) +
    line(`M${x} ${y}h${width}v${height}h${-width}ZM${x} ${y}l${width} ${height}M${x + width} ${y}l${-width} ${height}`, white, 5);
  // The long side goes first and the gable over it. The side wall starts at x 178, two units
  // behind the edge of the gable at 180, so no slit opens between them.
  return (
    softShadow(130, 204, 280, 18, 0.5) +
    solid(
      clipped(
        'M88 4L152 42L180 96H300L276 42L212 4Z',
        roofTiles({ x: 88, y: 0, width: 214, height: 100, colour: darker(palette.tealDark, 0.1), tile: 13 }),
      ),
    ) +
    solid(siding({ x: 178, y: 96, width: 112, height: 104, colour: darker(wall, 0.15), step: 11 })) +
    solid(clipped(gable, siding({ x: 0, y: 0, width: 182, height: 200, colour: wall, step: 11 }))) +
    solid(line('M-6 98L24 42L90 2L156 42L186 98', white, 9)) +
    cross(52, 112, 38, 88) +
    cross(90, 112, 38, 88) +
    solid(fill(oval(90, 62, 40), white) + fill(oval(90, 62, 30), palette.night)) +
    [200, 244]
      .map((x) =>
        solid(fill(box({ x, y: 124, width: 28, height: 30 }), white) + fill(box({ x: x + 4, y: 128, width: 20, height: 22 }), '#ffd98a')),
      )
      .join('')
  );
}

/** Two white rails on posts. */
function fence(x: number, y: number, width: number, seed: number): string {
  // Posts and rails draw from the same generator in turn, so another number of posts also changes
  // the look of the rails. The rails come last and run in front of the posts.
  const chance = random(seed);
  return solid(
    times(Math.round(width / 56) + 1, (at) => board({ x: x + at * 56, y: y - 34, width: 8, height: 36 }, white, chance)) +
      [28, 14].map((up) => board({ x, y: y - up, width, height: 6 }, white, chance)).join(''),
  );
}

/**
 * The point 290, 522 of the horse's own drawing is moved to the origin before scaling, so x and
 * foot name its place on the ground, and mirroring turns it about that point. The shadow shrinks
 * with it: scale 0.2 gives 60 by 6.8. The breed must be a valid index of horses.
 */
const horse = (breed: number, x: number, foot: number, scale: number, mirror = false) =>
  softShadow(x, foot, 300 * scale, 34 * scale, 0.45) +
  placed(`<g transform="scale(${mirror ? -scale : scale} ${scale}) translate(-290 -522)">${drawHorse(horses[breed]!)}</g>`, x, foot);

/**
 * This name is also the key of the kept pixels. The painting in meadow.ts is drawn by "lawn", so
 * the two stay apart; with equal names, one would be shown in place of the other.
 */
function meadow(): string {
  return lit(
    size,
    filters +
      sky({ ...size, height: 180, clouds: 3, seed: 7 }) +
      hills({ ...size, y: 100, height: 100, seed: 5 }) +
      foliage({ x: -20, y: 170, width: 680, height: 34, clumps: 46, leaf: 5, seed: 8 }) +
      tree({ x: 60, y: 216, height: 170, seed: 6 }) +
      grass({ ...size, y: 196, height: 124, seed: 6 }) +
      placed(`<g transform="scale(0.86)">${barn()}</g>`, 366, 46) +
      fence(-10, 224, 370, 3) +
      horse(2, 290, 252, 0.2, true) +
      horse(1, 150, 284, 0.3) +
      horse(5, 420, 296, 0.32, true) +
      flowerBed({ x: 540, y: 262, width: 120, height: 60, flowers: 18, size: 13, leaf: 6, seed: 5 }) +
      meadowFlowers({ x: 0, y: 280, width: 640, height: 40, flowers: 36, seed: 5 }),
    slantedLight(size, '#b0a088', '#787080') + shine(size, 60, 0, 420, '#ffe0a0', 0.5),
  );
}

/** The ranch, cut to fill an area. */
export const ranch = shown({ width: size.width, height: size.height, draw: meadow });
