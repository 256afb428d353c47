/*
 * Builds the house as one string of SVG, joined from back to front: chimney, low wing with its
 * tiled roof, tall gable with its trim, then windows and door. Later parts cover earlier ones, so
 * their order in the sum decides what is seen.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { box, fill, line } from '../../scenes/lib/brush';
import { darker, lighter } from '../../scenes/lib/colour';
import { curtainedRoom, door, windowFrame } from '../../scenes/lib/house';
import { roofTiles, siding } from '../../scenes/lib/materials';
import { solid } from '../../scenes/lib/shading';

/** Orvia's house from the front, 276 wide and 182 high; it stands on y 176. */
export function house(): string {
  const wall = mix(palette.cream, palette.goldLight, 0.35);
  const roof = mix(palette.ruby, palette.wood, 0.45);
  const lamplight = '#ffd768';
  const window = (x: number, y: number, width = 34, height = 48) =>
    windowFrame({
      x,
      y,
      width,
      height,
      frame: 4,
      rows: 2,
      view:
        fill(box({ x, y, width, height }), lamplight) +
        curtainedRoom({ x, y: y - 6, width, height: 14, cloth: palette.cream, glow: lamplight }),
    });
  // Siding comes as a plain rectangle, and this outline cuts the slopes out of it. Its tip at x
  // 205 is halfway between 150 and 260, and the trim shares that middle. All walls and the door
  // must end on 176, as the door does with 112 + 64.
  const gable = 'M150 70L205 8L260 70V176H150Z';
  return (
    solid(fill('M58 -6h20v50h-20Z', mix(palette.ruby, palette.wood, 0.6))) +
    solid(siding({ x: 8, y: 74, width: 160, height: 102, colour: wall, step: 9 })) +
    solid(clipped('M-8 80L18 22H178V80Z', roofTiles({ x: -8, y: 22, width: 190, height: 58, colour: roof, tile: 11 }))) +
    solid(clipped(gable, siding({ x: 150, y: 0, width: 110, height: 176, colour: lighter(wall, 0.2), step: 9 }))) +
    solid(line('M142 78L205 6L268 78', darker(roof, 0.25), 9)) +
    window(24, 98) +
    window(106, 98) +
    window(188, 50, 34, 40) +
    door({ x: 66, y: 112, width: 28, height: 64, colour: palette.teal }) +
    window(170, 112) +
    window(212, 112)
  );
}
