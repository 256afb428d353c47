/*
 * Draws two outings as SVG text, a picnic on a chequered cloth and a tent with a campfire. Flat
 * things are laid on the ground, while upright ones are drawn in coordinates of their own and then
 * stood on a spot of the plot. The dog is built once when the module loads and reused as finished
 * text; the rest is put together when a picture is drawn. In both pictures the parts are joined in
 * paint order, with shadows before the things that cast them.
 */
import { mix } from '../../kit/colour';
import { area, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped, noto } from '../../kit/svg';
import { blockShadow, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { lawn, weeds } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onGround, type Plot, type Point, type Spot, stand, toPicture } from '../lib/projection';
import { spotShadow } from '../lib/props';
import { disc } from '../lib/round';
import { flat } from '../lib/surfaces';

/** Reraza as she is seen from afar: she sits and looks to the left. */
const terrier = (() => {
  const coat = mix(mix(palette.woodLight, palette.goldDark, 0.3), palette.wood, 0.25);
  // `light` raises only the bright end of the shading, so parts that stand out, such as the head,
  // gain a stronger highlight while the coat keeps its middle and dark tones.
  const fur = (path: string, light: number) => area(path, slant(sunlit(coat, 0.3 + light), coat, shaded(coat, 0.3)));
  const ear = shaded(palette.woodDark, 0.1);
  // The order is what makes the parts overlap rightly: tail, body, haunch and chest, then the
  // collar. One ear comes before the head, which hides its root, and the other comes after, so it
  // lies in front. The point 0, 0 is on the ground beneath her.
  return [
    fur('M8 -3Q15 -4 14 -12Q13 -16 11 -15Q12 -9 6 -7z', 0),
    fur('M-6 -20Q2 -25 6 -17Q11 -9 10 -2Q9 1 4 0.5H-6Q-8 -10 -6 -20z', 0),
    fur('M2 -9Q9 -9 9 -3Q9 1 3 0.8H0Q-1 -6 2 -9z', 0.15),
    `<path d="M-6 -18Q-1 -19 0 -14Q0 -7 -3 -5Q-7 -9 -6 -18z" fill="${palette.paperEdge}"/>`,
    fur('M-6.5 -10H-2.500V0.800H-8Q-7 -1 -6.5 -2z', 0.1),
    `<path d="M-7 -19.500Q-1 -16 5 -19" fill="none" stroke="${palette.ruby}" stroke-width="2.2"/><circle cx="-3" cy="-16.5" r="1.5" fill="${palette.gold}"/>`,
    `<path d="M2.5 -32L8.5 -39Q11.5 -32 7.5 -27z" fill="${ear}"/>`,
    fur('M-8 -27Q-7 -34 0 -34Q8 -33 8 -26Q7 -19 -1 -19Q-8 -20 -8 -27z', 0.1),
    `<path d="M-7.5 -30L-7 -39.5Q-1 -37 -0.5 -32.5z" fill="${ear}"/><path d="M-12 -25.500Q-11 -29 -5 -28Q-1 -25 -4 -21.500Q-9 -20 -12 -25.500z" fill="${palette.paperEdge}"/><ellipse cx="-11.2" cy="-26.5" rx="1.9" ry="1.6" fill="${palette.ink}"/><path d="M-8 -22.500q2 1 4 -0.5" fill="none" stroke="${palette.woodDark}" stroke-width="0.8"/>`,
    `<circle cx="-2.6" cy="-29.6" r="1.6" fill="${palette.ink}"/><circle cx="3.4" cy="-29.2" r="1.6" fill="${palette.ink}"/><circle cx="-3.1" cy="-30.3" r="0.6" fill="#ffffff"/><circle cx="2.9" cy="-29.9" r="0.6" fill="#ffffff"/>`,
  ].join('');
})();

/** A cloth for two with everything on it, and a guest who was not asked. */
function picnicBlanket({ w, d }: Plot): string {
  // The cloth is eight squares wide, 8 × 5.75 = 46, so the two numbers must change together.
  const [side, check] = [46, 5.75];
  const corner = { a: w / 2 - side / 2, b: d / 2 - side / 2 };
  const squares = Array.from({ length: 64 }, (_, i) => {
    const [column, row] = [i % 8, Math.floor(i / 8)];
    // Gives 0 where column and row are both even, 0.5 where just one is odd and 1 where both are
    // odd. Two pure colours with a half mix between them look like a woven check.
    const share = ((column % 2) + (row % 2)) / 2;
    // The extra 0.2 lets each square reach under its neighbour, so no thin lines of background
    // show between them.
    return `<rect x="${column * check}" y="${row * check}" width="${check + 0.2}" height="${check + 0.2}" fill="${mix(palette.ruby, colours.white, 1 - share)}"/>`;
  });
  // Places count from the corner of the cloth, not of the plot. Both the shadow and the lift
  // follow from the size: at 23 the shadow has radius 6.9 and the picture is raised by 8.28 to
  // rest on its spot.
  const on = (a: number, b: number, name: string, size: number) =>
    spotShadow({ a: corner.a + a, b: corner.b + b }, size * 0.3) +
    stand({ a: corner.a + a, b: corner.b + b }, noto(name, { x: 0, y: -size * 0.36, size }));
  // The larger, darker disc on the cloth shows as a rim below the white one, which lies one unit
  // higher.
  const plate = (a: number, b: number) =>
    disc({ a: corner.a + a, b: corner.b + b, radius: 6 }, shaded(colours.white, 0.2)) +
    disc({ a: corner.a + a, b: corner.b + b, radius: 5.6, base: 1 }, colours.white);
  // A plate must come before the food on it, or it would cover the food. The dog sits at 48 along
  // `a`, just past the cloth's edge at 46, and follows the food so that nothing on the cloth is
  // painted over her.
  return [
    onGround(
      corner,
      `<rect x="1.5" y="1.5" width="${side + 1}" height="${side + 1}" fill="#16282a" opacity="0.3"/>${squares.join('')}<rect width="${side}" height="${side}" fill="none" stroke="${colours.white}" stroke-width="2"/>`,
    ),
    on(10, 10, 'basket', 23),
    on(27, 6, 'watermelon', 14),
    plate(12, 32),
    on(12, 32, 'sandwich', 11),
    on(24, 21, 'teapot', 14),
    plate(34, 26),
    on(34, 26, 'shortcake', 10),
    on(28, 38, 'strawberry', 8),
    spotShadow({ a: corner.a + 48, b: corner.b + 16 }, 6),
    stand({ a: corner.a + 48, b: corner.b + 16 }, terrier),
    weeds({ a: corner.a - 4, b: corner.b + 50 }, { a: corner.a + 40, b: corner.b + 51 }, 3, 6, colours.white),
  ].join('');
}

/** A ring of stones with a fire, and a log to sit on. */
function campfire(spot: Spot): string {
  // Nine stones on a flattened circle, 40 degrees apart. Each keeps its `y` as a number beside its
  // drawing, because that decides whether it lies behind the fire or before it.
  const stones = Array.from({ length: 9 }, (_, i) => {
    const turn = (i / 9) * Math.PI * 2;
    const [x, y] = [9 * Math.cos(turn), 5.4 * Math.sin(turn)];
    return {
      y,
      art: `<ellipse cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" rx="3.2" ry="2.5" fill="${i % 2 ? palette.stone : sunlit(palette.stoneDark, 0.15)}"/>`,
    };
  });
  // Stones 1 to 4 have a positive `y` and lie in front. Stone 0 has exactly 0 and counts as
  // behind, together with stones 5 to 8, so each stone is drawn once.
  const part = (front: boolean) => stones.flatMap(({ y, art }) => (y > 0 === front ? [art] : [])).join('');
  return (
    disc({ ...spot, radius: 14, base: 0 }, palette.goldLight, 'opacity="0.25"') +
    stand(
      spot,
      `${part(false)}<path d="M-6 1.5L6 -2M-6 -2L6 1.5" stroke="${palette.woodDark}" stroke-width="3" stroke-linecap="round"/>${noto('fire', { x: 0, y: -8, size: 18 })}${part(true)}`,
    )
  );
}

/**
 * The ridge runs along `b` above the middle of the width, so the view shows the front and the
 * slope on the right. All outlines share the same few corners, which keeps cloth, seams and
 * trimmings joined when the measures at the top change.
 */
function tent({ w, d }: Plot): string {
  const [a, b, width, depth, rise] = [13, 2, 50, 42, 46];
  const canvas = mix(palette.gold, palette.ruby, 0.3);
  const half = width / 2;
  const at = (along: number, deep: number, up = 0) => toPicture({ a: a + along, b: b + deep, h: up });
  // In turn: both ends of the ridge, both feet of the right slope and the left foot of the front.
  // The left rear corner is not needed, as the left slope is not drawn.
  const [front, back, near, far, left] = [at(half, depth, rise), at(half, 0, rise), at(width, depth), at(width, 0), at(0, depth)];
  /** Cloth hangs between its corners: each edge bends by so many pixels. */
  const edge = (from: Point, to: Point, x: number, y: number) => `Q${(from.x + to.x) / 2 + x} ${(from.y + to.y) / 2 + y} ${to.x} ${to.y}`;
  // `edge` writes only a control point and an end, so each edge must start where the one before it
  // ended. The middle of a curve moves half as far as its control point: an offset of 3 makes the
  // ridge sag by 1.5.
  const slopeOf = `M${front.x} ${front.y}${edge(front, back, 0, 3)}${edge(back, far, -3, 2)}${edge(far, near, 0, -2)}${edge(near, front, -3, 2)}z`;
  // Seams lie at 10.5, 21 and 31.5 of the depth. They bend by the same -3, 2 as the slope's front
  // and back edges, so they seem to follow the same cloth.
  const seams = [0.25, 0.5, 0.75].map((share) => {
    const [top, foot] = [at(half, depth * share, rise - 2), at(width, depth * share, 1)];
    return `M${top.x} ${top.y}${edge(top, foot, -3, 2)}`;
  });
  const hem = `M${far.x} ${far.y}${edge(far, near, 0, -2)}`;
  // The whole front triangle, used twice below: as the dark inside and as the clip for what stands
  // in it.
  const door = `M${front.x} ${front.y}${edge(front, near, -3, 2)}L${left.x} ${left.y}${edge(left, front, 3, 2)}z`;
  // Nine units in from either corner, which leaves an opening 32 wide at the ground.
  const [sill, threshold] = [at(9, depth), at(width - 9, depth)];
  // The curve from the peak to the foot is pulled towards the tie without reaching it; the
  // straight side then runs out to the tent's corner.
  const flap = (foot: Point, corner: Point, tied: Point, light: number) =>
    `<path d="M${front.x} ${front.y}Q${tied.x} ${tied.y} ${foot.x} ${foot.y}L${corner.x} ${corner.y}z" fill="${sunlit(canvas, light)}"/><circle cx="${tied.x}" cy="${tied.y}" r="1.8" fill="${colours.white}"/>`;
  const rope = (from: Point, to: Point) =>
    `<path d="M${from.x} ${from.y}L${to.x} ${to.y}" stroke="${colours.white}" stroke-width="1.1"/><path d="M${to.x - 1} ${to.y - 3}l2 4.5" stroke="${palette.woodDark}" stroke-width="2" stroke-linecap="round"/>`;
  const lantern = at(half - 1, depth, 23);
  // The clip keeps the lantern's glow and the bed within the front. The flaps come after it to
  // cover the sides of the dark opening, and the white edging after them to hide the joins. The
  // campfire is last because it burns in front of the tent.
  return [
    lawn({ a: 0, b: 0, w, d }),
    blockShadow({ a, b, w: width, d: depth, h: 18 }, 8),
    area(slopeOf, slant(sunlit(canvas, 0.3), canvas, shaded(canvas, 0.22))),
    `<path d="${seams.join('')}" fill="none" stroke="${shaded(canvas, 0.25)}" stroke-width="0.9"/><path d="${hem}" fill="none" stroke="${colours.white}" stroke-width="3"/>`,
    clipped(
      door,
      `<path d="${door}" fill="${shaded(palette.woodDark, 0.4)}"/><circle cx="${lantern.x}" cy="${lantern.y}" r="11" fill="${palette.gold}" opacity="0.4"/><circle cx="${lantern.x}" cy="${lantern.y}" r="3" fill="${palette.goldLight}"/>${solid({ a: a + 15, b: b + depth - 14, w: 17, d: 12, h: 4 }, flat(palette.teal), flat(palette.tealLight), 1)}`,
    ),
    flap(sill, left, at(11, depth, 16), 0.35),
    flap(threshold, near, at(width - 11, depth, 16), 0.2),
    `<path d="M${left.x} ${left.y}${edge(left, front, 3, 2)}${edge(front, near, -3, 2)}M${front.x} ${front.y}${edge(front, back, 0, 3)}" fill="none" stroke="${colours.white}" stroke-width="2" stroke-linejoin="round"/>`,
    rope(at(width - 7, 8, 12), at(width + 6, 9)),
    rope(at(width - 7, 32, 12), at(width + 6, 33)),
    stand({ a: 8, b: 42 }, noto('backpack', { x: 0, y: -7, size: 17 })),
    campfire({ a: 24, b: 57 }),
  ].join('');
}

export const outings: Record<string, MapPicture> = {
  map_shop_group2_item12: mapPicture({ width: 130, height: 90, footprint: [-60, 8, 0, 41, 60, 8, 0, -25] }, picnicBlanket),
  map_shop_group2_item16: mapPicture({ width: 140, height: 110, footprint: [-64, 16, 0, 51, 64, 16, 0, -19] }, tent),
};
