import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { id } from '../../kit/svg';
import { colours, shaded, sunlit } from './colour';
import { windowOn } from './openings';
import { onGround, onShadyWall, onSunnyWall, pathThrough, type Spot, toPicture } from './projection';
import { gableRoof, type Roof, roof } from './roof';
import { ball, pointedRoof } from './round';
import { brick, flat, type Surface } from './surfaces';
import { type Block, type WallLook, wall } from './walls';

export { canopy, meet, type Roof } from './roof';
export { type Block, blockShadow } from './walls';

interface HouseLook extends WallLook {
  roof?: Roof;
  sunny?: string; // art on the wall that faces the lower left
  shady?: string; // art on the wall that faces the lower right
}

/** A whole house: both visible walls with what hangs on them, and the roof. */
export function house(block: Block, look: HouseLook): string {
  const { a, b, w, d, h, base = 0 } = block;
  const gable = look.roof?.shape === 'gable' ? look.roof : undefined;
  const sunny = wall(w, h, gable?.ridge === 'b' ? gable.rise : 0, look, look.sunny ?? '', false);
  const shady = wall(d, h, gable && gable.ridge !== 'b' ? gable.rise : 0, look, look.shady ?? '', true);
  return [
    onSunnyWall({ a, b: b + d, h: base }, sunny),
    onShadyWall({ a: a + w, b: b + d, h: base }, shady),
    cornerLight({ a: a + w, b: b + d, h: base }, h),
    look.roof ? roof(block, look.roof, look.seed) : '',
  ].join('');
}

/** The edge between the two walls catches the light. */
function cornerLight(corner: Spot, height: number): string {
  const { x, y } = toPicture(corner);
  return `<path d="M${x} ${y}v${-height}" stroke="${palette.cream}" stroke-width="1.2" opacity="0.55"/>`;
}

/** A solid block without openings, with its top in view: steps, hedges, tables, the rims of pools. */
export function solid(block: Block, sides: Surface, top: Surface, seed: number): string {
  const { a, b, w, d, h, base = 0 } = block;
  const lid = onGround(
    { a, b, h: base + h },
    `${top(w, d, random(seed))}<path d="M0 ${d}V0H${w}" fill="none" stroke="${palette.cream}" stroke-width="1.4" opacity="0.4"/>`,
  );
  const [clip, outline] = [
    id('s'),
    pathThrough(
      [
        { a, b },
        { a: a + w, b },
        { a: a + w, b: b + d },
        { a, b: b + d },
      ].map((spot) => ({ ...spot, h: base + h })),
    ),
  ];
  const shell = h > 0 ? house(block, { walls: sides, seed, plinth: null, eaves: false }) : '';
  return `${shell}<clipPath id="${clip}"><path d="${outline}"/></clipPath><g clip-path="url(#${clip})">${lid}</g>`;
}

/** A chimney; give it the height at which it leaves the roof as its base. */
export function chimney(a: number, b: number, base: number, height = 22, seed = 1): string {
  const soot = flat(shaded(colours.brick, 0.75));
  return [
    solid({ a, b, w: 9, d: 9, h: height, base }, brick(), soot, seed),
    solid({ a: a - 1.5, b: b - 1.5, w: 12, d: 12, h: 3, base: base + height }, flat(palette.stone), flat(palette.stone), seed),
    solid({ a: a + 2, b: b + 2, w: 5, d: 5, h: 0, base: base + height + 3 }, soot, soot, seed),
  ].join('');
}

interface Dormer {
  side: 'sunny' | 'shady'; // the slope it sits on
  at: number; // its place along the ridge
  down: number; // how far below the ridge its front stands, measured on the ground
  width?: number;
  height?: number;
  seed?: number;
}

/** A small gabled window on the slope of a gable roof. */
export function dormer(block: Block, roofLook: Roof, { side, at, down, width = 18, height = 15, seed = 1 }: Dormer): string {
  const sunny = side === 'sunny';
  const { a, b, w, d, h, base = 0 } = block;
  const half = (sunny ? d : w) / 2;
  const pitch = roofLook.rise / half;
  const floor = base + h + (half - down) * pitch;
  const depth = height / pitch;
  const room: Block = sunny
    ? { a: a + at, b: b + half + down - depth, w: width, d: depth, h: height, base: floor }
    : { a: a + half + down - depth, b: b + at, w: depth, d: width, h: height, base: floor };
  const pane = windowOn({ x: width / 2 - 4.5, up: 3, width: 9, height: height - 3 });
  const front: Spot = { a: room.a + room.w, b: room.b + room.d, h: floor };
  const eave: Spot = { ...front, h: floor + height };
  const cheek = [front, eave, sunny ? { ...eave, b: room.b } : { ...eave, a: room.a }]; // the side wall, cut by the slope
  const look: Roof = { ...roofLook, rise: width * 0.5, ridge: sunny ? 'b' : 'a', overhang: 2.5, into: (width * 0.5) / pitch };
  const plaster = flat(colours.plaster);
  const face = wall(width, height, look.rise, { walls: plaster, seed, plinth: null }, pane, !sunny);
  const art = sunny ? onSunnyWall({ a: room.a, b: front.b, h: floor }, face) : onShadyWall(front, face);
  return `<path d="${pathThrough(cheek)}" fill="${sunny ? shaded(colours.plaster, 0.32) : sunlit(colours.plaster, 0.1)}"/>${art}${gableRoof(room, look, seed)}`;
}

interface Cupola {
  size: number;
  height: number;
  roof: string;
  face: string; // art on both of its walls
  rise?: number; // of its roof
}

/** A little white tower on a ridge, for bells and clocks; its place is the middle. */
export function cupola({ a, b, h = 0 }: Spot, { size, height, roof: colour, face, rise = size * 1.3 }: Cupola): string {
  const room: Block = { a: a - size / 2, b: b - size / 2, w: size, d: size, h: height, base: h };
  return [
    house(room, { walls: flat(colours.white), seed: 2, plinth: null, sunny: face, shady: face }),
    pointedRoof({ a, b, radius: size, base: h + height - 1 }, rise, 4, [colour]),
    ball({ a, b, h: h + height + rise }, 2.4, palette.gold),
  ].join('');
}
