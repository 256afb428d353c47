/*
 * Draws a sailing boat that rocks at its mooring, as a looping strip. `boat` builds the still boat
 * from spots on the ground plan, and `mooredBoat` moves it as one group, adding rings, shade, rope
 * and buoy in picture coordinates. All motion comes from whole turns of sine and cosine or from
 * ages that wrap, so the end of the loop meets its start.
 */
import type { Strip } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { colours, shaded, sunlit } from '../lib/colour';
import { type Hull, hull, outline } from '../lib/hull';
import { painted } from '../lib/picture';
import { pathThrough, type Spot, toPicture } from '../lib/projection';
import { ball, post } from '../lib/round';

const size = { width: 120, height: 110 };
const shape: Hull = { length: 62, width: 25 };
const wood = mix(palette.woodLight, palette.wood, 0.25);

const sail = (corners: readonly Spot[], belly: number, colour: string) => {
  // Expects exactly three corners in this order: the first two bound the straight edge, the third
  // is the free corner.
  const [top, low, out] = corners.map(toPicture) as [
    ReturnType<typeof toPicture>,
    ReturnType<typeof toPicture>,
    ReturnType<typeof toPicture>,
  ];
  // The belly is added after projection and pushes the foot down and the outer edge to the right,
  // on whichever side of the mast the sail hangs. A quadratic curve passes only halfway to its
  // control point, so a belly of 6 shows as 3.
  return `<path d="M${top.x} ${top.y}L${low.x} ${low.y}Q${(low.x + out.x) / 2} ${(low.y + out.y) / 2 + belly} ${out.x} ${out.y}Q${(top.x + out.x) / 2 + belly} ${(top.y + out.y) / 2} ${top.x} ${top.y}z" fill="${colour}" stroke="${shaded(colour, 0.3)}" stroke-width="0.8"/>`;
};

/** A small sailing boat at anchor. */
function boat(): string {
  // Half of the hull's width of 25 puts the mast on the middle line. It starts at 8 and is 62
  // long, hence the flag at 70.
  const mast: Spot = { a: 34, b: 12.5, h: 8 };
  const high = (h: number): Spot => ({ ...mast, h });
  const bench = (a: number) =>
    `<path d="${pathThrough([
      { a, b: 4, h: 11 },
      { a: a + 5, b: 4, h: 11 },
      { a: a + 5, b: 21, h: 11 },
      { a, b: 21, h: 11 },
    ])}" fill="${sunlit(wood, 0.35)}"/>`;
  // The front sail goes behind the mast and the main sail before it, so this order matters.
  return [
    hull(shape, [
      [palette.teal, 0.3],
      [colours.white, 0.74],
      [wood, 1],
    ]),
    `<path d="${pathThrough(outline(shape, 1))}" fill="${sunlit(wood, 0.25)}"/>`,
    `<path d="${pathThrough(outline({ length: 55, width: 19 }, 0.9).map((spot) => ({ ...spot, a: spot.a + 3, b: spot.b + 3 })))}" fill="${shaded(palette.wood, 0.25)}"/>`,
    bench(12),
    bench(24),
    sail([high(66), { ...mast, a: 37, h: 18 }, { a: 60, b: 12.5, h: 20 }], 5, mix(colours.white, palette.ruby, 0.72)),
    post(mast, 62, 2.6, palette.woodLight),
    sail([high(64), high(19), { a: 6, b: 12.5, h: 17 }], 6, colours.white),
    `<path d="M${toPicture(high(70)).x} ${toPicture(high(70)).y}l-13 -1l4 4l-4 3l13 1z" fill="${palette.gold}"/>`,
  ].join('');
}

/** It rocks, and rings run out from its sides. */
export const mooredBoat: Strip = {
  ...size,
  frames: 12,
  loop: true,
  draw: (time) => {
    const wave = Math.sin(time * Math.PI * 2);
    const rings = [0, 0.5].map((phase) => {
      // Two rings half a loop apart. The opacity is zero at age 0 and 1, which hides the jump back
      // to the small size; halfway, at 44 by 17.5, it peaks at 0.45.
      const age = (time + phase) % 1;
      return `<ellipse cx="61" cy="84" rx="${34 + age * 20}" ry="${13 + age * 9}" transform="rotate(20 61 84)" fill="none" stroke="${colours.white}" stroke-width="1.5" opacity="${(0.45 * Math.sin(age * Math.PI)).toFixed(2)}"/>`;
    });
    // The far end uses the same height as the buoy below, so the two bob together; change both at
    // once.
    const rope = `M30 66Q${22 - wave} 82 13 ${84 + wave * 0.6}`;
    const drawing = [
      ...rings,
      `<ellipse cx="63" cy="86" rx="36" ry="13" transform="rotate(26 63 86)" fill="${palette.tealDark}" opacity="0.35"/>`,
      `<g transform="translate(0 ${(wave * 1.3).toFixed(2)}) rotate(${(Math.cos(time * Math.PI * 2) * 3.2).toFixed(2)} 61 88) translate(43 54)">${boat()}</g>`,
      `<path d="${rope}" fill="none" stroke="${palette.woodLight}" stroke-width="1.2"/>`,
      `<g transform="translate(13 ${(84 + wave * 0.6).toFixed(2)})">${ball({ a: 0, b: 0 }, 4.6, palette.ruby)}</g>`,
    ];
    return painted(drawing.join(''), size);
  },
};
