/*
 * Draws a plane with two pairs of wings as SVG text. Its parts are placed in ground units, with
 * `a` running from tail to nose, `b` across and `h` upwards, and each is projected on its own. The
 * body is a row of round slices that cover one another, while the wings are flat sheets held by
 * struts. There is no sorting by depth, so the order of the list in `plane` decides what hides
 * what.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { id } from '../../kit/svg';
import { colours, shaded, sunlit } from '../lib/colour';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onGround, onSunnyWall, pathThrough, type Spot, slope, toPicture } from '../lib/projection';
import { ball } from '../lib/round';

/* The two-winged plane that visits the airport. It flies along `a`, to the lower right; its middle line is b = 0. */

const paint = palette.ruby;
const cloth = mix(colours.white, palette.gold, 0.14);
/**
 * Serves both as the nose's place along `a` and as the number of steps between slices, so each
 * slice is one unit from the next.
 */
const length = 126;
const axis = 25; // height of the nose above the ground

/** A round plate that faces forwards, such as a slice of the body or the circle of the propeller. */
const facing = ({ a, b, h = 0 }: Spot, radius: number, fill: string, extra = '') => {
  const { x, y } = toPicture({ a, b, h });
  // The matrix turns the plate to face along `a`: its own x runs to the left and slopes down, and
  // its own y runs upwards. Gradients used as the fill are turned with it.
  return `<circle r="${radius.toFixed(2)}" transform="matrix(-1 ${slope.toFixed(3)} 0 -1 ${x} ${y.toFixed(2)})" fill="${fill}" ${extra}/>`;
};

/** The body, slice by slice from the tail to the nose. */
function body(): string {
  // Returns the gradient and the reference to it, so all slices of one colour share a single
  // definition. Since the plate flips its fill, the bright start at the bottom right of the
  // gradient appears at the upper left.
  const light = (colour: string) => {
    const key = id('hull');
    return {
      def: `<linearGradient id="${key}" x1="0.85" y1="1" x2="0.2" y2="0"><stop offset="0" stop-color="${sunlit(colour, 0.5)}"/><stop offset="0.45" stop-color="${colour}"/><stop offset="1" stop-color="${shaded(colour, 0.5)}"/></linearGradient>`,
      fill: `url(#${key})`,
    };
  };
  const [red, white, gold] = [light(paint), light(cloth), light(palette.gold)];
  // Makes 127 slices, from 0 at the tail to 126 at the nose. Each covers most of the one before,
  // so only a narrow edge of it stays visible and the edges together form the hull.
  const slices = Array.from({ length: length + 1 }, (_, a) => {
    const share = a / length;
    // The radius grows from 3 at the tail to 13.5 at nine tenths of the length, where the second
    // curve takes over at the same 13.5. Dividing by 0.115 and not 0.1 keeps the root above zero
    // and leaves a blunt nose with radius 6.7.
    const radius = share > 0.9 ? 13.5 * Math.sqrt(1 - ((share - 0.9) / 0.115) ** 2) : 3 + 10.5 * Math.sin((share / 0.9) * 1.57) ** 1.1;
    // Slices 114 and up are gold, 106 to 113 white, and 26 to 31 form a second white band near the
    // tail.
    const coat = share > 0.9 ? gold : share > 0.84 || (share > 0.2 && share < 0.25) ? white : red;
    // The tail's middle lies 2 lower than the nose, at 23 against 25.
    return facing({ a, b: 0, h: axis - (1 - share) * 2 }, radius, coat.fill);
  });
  return red.def + white.def + gold.def + slices.join('');
}

/** A wing that reaches from one place along b to another. */
function wing(a: number, from: number, to: number, h: number, breadth: number, colour: string): string {
  const shape = (fill: string) => `<rect width="${breadth}" height="${to - from}" rx="${breadth * 0.3}" fill="${fill}"/>`;
  // Ribs lie 9 apart, starting at 6. A wing 24 long gets two, at 6 and 15, and one of 128 gets 14;
  // the last stays at least 3 from the end.
  const ribs = Array.from({ length: Math.floor((to - from) / 9) }, (_, rib) => `M1 ${rib * 9 + 6}H${breadth - 1}`).join('');
  // The dark copy 2.4 lower shows as the wing's thickness and must be painted first. The light
  // line marks the front edge, as the plane flies towards growing `a`.
  return (
    onGround({ a, b: from, h: h - 2.4 }, shape(shaded(colour, 0.4))) +
    onGround(
      { a, b: from, h },
      `${shape(colour)}<path d="${ribs}" stroke="${shaded(colour, 0.16)}" stroke-width="1"/><path d="M${breadth - 2} 4V${to - from - 4}" stroke="${sunlit(colour, 0.7)}" stroke-width="2" stroke-linecap="round"/>`,
    )
  );
}

/**
 * The middle lies at 7, the same as the radius, so the wheel just touches the ground.
 */
const wheel = (a: number, b: number) =>
  onSunnyWall(
    { a, b, h: 7 },
    `<circle r="7" fill="${mix(palette.night, palette.ink, 0.5)}"/><circle r="3.4" fill="${palette.gold}"/><circle cx="-1" cy="-1" r="1.3" fill="${palette.cream}"/>`,
  );

/**
 * Cutting the last character drops the letter that closes the path and leaves an open line. This
 * depends on `pathThrough` ending its text with that one letter.
 */
const strut = (from: Spot, to: Spot) =>
  `<path d="${pathThrough([from, to]).slice(0, -1)}" stroke="${palette.woodLight}" stroke-width="2.4" stroke-linecap="round"/>`;

function plane(): string {
  // `span` is the reach to one side, so the upper wing is 128 across; `low` and `high` are the
  // heights of the two wings. The upper wing starts 4 farther forward than the lower one, and the
  // struts lean forward by the same 4.
  const [span, low, high, lead] = [64, 19, 49, 70];
  const braces = (b: number) =>
    strut({ a: lead + 6, b, h: low }, { a: lead + 10, b, h: high }) + strut({ a: lead + 22, b, h: low }, { a: lead + 26, b, h: high });
  // Drawn upwards from the height of the body, which is painted later and covers its root.
  const fin = `<path d="M-4 ${-axis}Q-8 ${-axis - 26} 6 ${-axis - 27}Q17 ${-axis - 24} 24 ${-axis - 2}z" fill="${paint}"/><path d="M3 ${-axis - 22}q7 -2 11 8" fill="none" stroke="${cloth}" stroke-width="3"/>`;
  const nose = { a: length + 3, b: 0, h: axis };
  // After the shadow, the list runs from the far side, where `b` is negative, over the body to the
  // near side. This is why the lower wing comes in two pieces, one before the body and one after,
  // while the upper wing can be one sheet painted over both. The bands on it each end 9 from a
  // tip. The see-through disc and its rim stand for the turning propeller, and its blade, 23.4
  // from the middle to each end, stays within their radius of 25.
  return [
    `<path d="${pathThrough([
      { a: 4, b: -4 },
      { a: 60, b: -8 },
      { a: 66, b: -span },
      { a: 100, b: -span },
      { a: 104, b: -10 },
      { a: 132, b: -6 },
      { a: 132, b: 12 },
      { a: 108, b: 14 },
      { a: 108, b: span },
      { a: 74, b: span },
      { a: 68, b: 12 },
      { a: 4, b: 6 },
    ])}" fill="#16282a" opacity="0.26"/>`,
    wheel(92, -11),
    wing(lead, -span, 0, low, 30, cloth),
    braces(-span + 12),
    wing(0, -24, 0, axis, 20, cloth),
    onSunnyWall({ a: 0, b: 0 }, fin),
    body(),
    wing(0, 3, 27, axis, 20, cloth),
    ball({ a: 54, b: 0, h: axis + 17 }, 6.6, palette.wood),
    onSunnyWall(
      { a: 54, b: 2, h: axis + 17 },
      `<path d="M2 -2.5h5v4h-5z" fill="${palette.sky}" stroke="${palette.gold}" stroke-width="1"/>`,
    ),
    strut({ a: 90, b: 6, h: axis - 8 }, { a: 92, b: 14, h: 7 }),
    wheel(92, 14),
    wing(lead, 10, span, low, 30, cloth),
    braces(span - 10),
    strut({ a: lead + 8, b: 0, h: axis + 10 }, { a: lead + 10, b: 0, h: high }),
    wing(lead + 4, -span, span, high, 30, cloth),
    onGround(
      { a: lead + 4, b: -span + 9, h: high },
      `<rect width="30" height="10" fill="${paint}"/><rect y="100" width="30" height="10" fill="${paint}"/>`,
    ),
    facing(nose, 25, palette.cream, 'opacity="0.28"'),
    facing(nose, 25, 'none', `stroke="${palette.cream}" stroke-width="1.2" opacity="0.6"`),
    strut({ ...nose, b: -15, h: axis + 18 }, { ...nose, b: 15, h: axis - 18 }),
    ball({ a: length + 5, b: 0, h: axis }, 4.2, palette.gold),
  ].join('');
}

/**
 * The plane has measures of its own, so the plot is not used. It is first enlarged about its own
 * 0, 0 under the tail and then shifted, which means the shift itself is not enlarged.
 */
export const planes: Record<string, MapPicture> = {
  special_building_2_plane: mapPicture(
    { width: 300, height: 200, footprint: [-134, -2, -4, 76, 134, -8, 4, -88] },
    () => `<g transform="translate(-72 52) scale(1.2)">${plane()}</g>`,
  ),
};
