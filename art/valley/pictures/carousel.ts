/*
 * Draws a carousel twice: as a still map picture and as a moving part laid over it. Both go
 * through roundabout, the still with time 0, and both share one frame, so they line up. For a
 * given moment roundabout works out horses, bulbs and floor boards, then joins them from back to
 * front, since later SVG covers earlier. Whatever moves must look the same at time 1 as at time 0,
 * or the loop jumps.
 */
import type { Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { colours, foliage, sunlit } from '../lib/colour';
import { lawn } from '../lib/garden';
import { type MapPicture, mapPicture, movingPart } from '../lib/picture';
import { type Plot, roundness, stand, toPicture } from '../lib/projection';
import { pot } from '../lib/props';
import { ball, corners, disc, drum, pointedRoof, type Ring, sidedWalls } from '../lib/round';

const place = { width: 190, height: 190, footprint: [-87, 43, 0, 91, 87, 43, 0, -5] } as const;
/**
 * The floor lies on top of the two drums, 3 and 4 high, and has to follow them. Poles and curtain
 * run by floor - ceiling, or -63, because y grows downwards.
 */
const [floor, ceiling] = [7, 70];
/** Two of them make a stripe, so that the round eaves hardly change when they turn. */
const sides = 24;

/** A horse on its golden pole. It looks where it goes and rises and falls with its place on the round. */
function horse({ a, b, radius }: Ring, angle: number): { depth: number; art: string } {
  const spot = { a: a + radius * Math.cos(angle), b: b + radius * Math.sin(angle) };
  const ahead = Math.sin(angle + Math.PI / 4);
  // The sign tells which way across the picture the horse is heading, and a negative width mirrors
  // it. The size stays at 0.4 or more, so a horse that comes nearly straight towards us gets
  // narrow but doesn't shrink to a line.
  const width = Math.sign(ahead) * Math.max(0.4, Math.abs(ahead));
  // The height swings between 13 and 19, three times a round. Neighbours are 60 degrees apart,
  // which is half a wave, so one is up when the next is down.
  const up = 16 + 3 * Math.sin(angle * 3);
  return {
    depth: spot.a + spot.b,
    art: stand(
      { ...spot, h: floor },
      `<path d="M0 0v${floor - ceiling}" stroke="${palette.goldDark}" stroke-width="2.2"/><path d="M-0.4 0v${floor - ceiling}" stroke="${palette.goldLight}" stroke-width="0.9"/><g transform="translate(0 ${-up}) scale(${width.toFixed(3)} 1)">${noto('carousel-horse', { x: 3.8, y: 0, size: 32 })}</g>`,
    ),
  };
}

/** Velvet behind the horses; it also hides the still picture under the moving one. */
function curtain(ring: Ring): string {
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const { rx, ry } = roundness(ring.radius);
  const velvet = mix(palette.rubyDark, palette.night, 0.25);
  const folds = Array.from({ length: 30 }, (_, i) => {
    const angle = (i / 29) * Math.PI;
    return `M${(x - rx * Math.cos(angle)).toFixed(1)} ${(y - ry * Math.sin(angle)).toFixed(1)}v${floor - ceiling}`;
  });
  return `<path d="M${x - rx} ${y}v${floor - ceiling}H${x + rx}V${y}z" fill="${velvet}"/><path d="${folds.join('')}" stroke="${sunlit(velvet, 0.12)}" stroke-width="1.6"/>`;
}

/** All that turns. In one round of the time it turns by two stripes, after which it looks the same. */
function roundabout(time: number, { w, d }: Plot): string {
  const middle = { a: w / 2, b: d / 2 };
  // Counted in sides: 4 of 24 make 60 degrees, the length of one striped pattern and also the way
  // a horse goes in the same time, so everything turns together.
  const turn = 4 * time;
  const striped = (one: string, other: string) => [one, one, other, other];
  // At time 1 each horse stands where the next one began: the first goes from 45 to 105 degrees,
  // and the second starts at 105.
  const horses = [0, 1, 2, 3, 4, 5].map((i) => horse({ ...middle, radius: 32 }, ((i + 0.75 + time) / 6) * Math.PI * 2));
  const inFront = ({ depth }: { depth: number }) => depth > middle.a + middle.b;
  const drawn = (some: typeof horses) =>
    some
      .toSorted((one, other) => one.depth - other.depth)
      .map(({ art }) => art)
      .join('');
  const mirror = mix(palette.sky, colours.white, 0.35);
  const eaves = { ...middle, radius: 46, base: ceiling - 5 };
  // No turn is passed here, so the bulbs stay put and swap colours instead, six times in one round
  // of the time; an even number brings the first colours back. Bulbs further behind the middle are
  // dropped.
  const bulbs = corners({ ...eaves, radius: 46.5, base: eaves.base + 2 }, sides).flatMap((spot, i) =>
    spot.a + spot.b > middle.a + middle.b - 12 ? [ball(spot, 2, (i + Math.floor(time * 6)) % 2 ? palette.goldLight : colours.white)] : [],
  );
  const { x, y } = toPicture({ ...middle, h: floor });
  const boards = corners({ ...middle, radius: 41, base: floor }, sides, turn).map((spot) => {
    const end = toPicture(spot);
    return `M${x} ${y}L${end.x} ${end.y}`;
  });
  // The middle column goes between the far and the near horses, so it hides the ones behind it and
  // is crossed by the ones in front.
  return [
    curtain({ ...middle, radius: 41, base: floor }),
    disc({ ...middle, radius: 41, base: floor }, mix(palette.woodLight, colours.sand, 0.55)),
    `<path d="${boards.join('')}" stroke="${palette.wood}" stroke-width="0.8" opacity="0.5"/>`,
    drawn(horses.filter((one) => !inFront(one))),
    sidedWalls({ ...middle, radius: 15, base: floor }, ceiling - floor, sides, striped(palette.gold, mirror), turn),
    drawn(horses.filter(inFront)),
    sidedWalls(eaves, 9, sides, striped(palette.ruby, palette.gold), turn),
    ...bulbs,
    pointedRoof({ ...eaves, radius: 48, base: eaves.base + 8 }, 36, sides, striped(palette.teal, colours.white), turn),
    pointedRoof({ ...middle, radius: 13, base: ceiling + 29 }, 15, sides, striped(palette.ruby, palette.gold), turn),
    ball({ ...middle, h: ceiling + 46 }, 3, palette.gold),
  ].join('');
}

function carousel(plot: Plot): string {
  const { w, d } = plot;
  const middle = { a: w / 2, b: d / 2 };
  return [
    lawn({ a: 0, b: 0, w, d }),
    disc({ a: middle.a + 9, b: middle.b + 2, radius: 44 }, '#16282a', 'opacity="0.28"'),
    drum({ ...middle, radius: 44 }, 3, palette.stone),
    drum({ ...middle, radius: 42, base: 3 }, 4, mix(palette.ruby, palette.rubyDark, 0.3), palette.gold),
    roundabout(0, plot),
    pot({ a: 8, b: d - 9 }, 7, colours.terracotta, foliage.summer, palette.gold),
    pot({ a: w - 9, b: 9 }, 7, colours.terracotta, foliage.summer, palette.gold),
  ].join('');
}

export const carousels: Record<string, MapPicture> = { map_shop_group2_item15: mapPicture(place, carousel) };
export const carouselStrips: Strips = { map_shop_group2_item15_animation: movingPart(place, 12, roundabout) };
