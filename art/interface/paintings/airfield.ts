/*
 * Builds an evening landing scene as one string of SVG, 700 by 320. The function landing joins the
 * layers from back to front, sky first and flowers last, because later markup covers earlier
 * markup. The plane is drawn around its own middle and then scaled and placed by landing, while
 * the hangar and the windsock are given in picture coordinates. The finished scenery goes into lit
 * together with a layer of light. The exported value hands landing itself to shown, not a finished
 * string.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { box, dab, fill, line, oval, pen, placed, times } from '../../scenes/lib/brush';
import { darker, lighter } from '../../scenes/lib/colour';
import { siding } from '../../scenes/lib/materials';
import { hills, sky } from '../../scenes/lib/outdoor';
import { flowerBed, foliage, grass, greens, meadowFlowers } from '../../scenes/lib/plants';
import { blend, blurred, softShadow, solid } from '../../scenes/lib/shading';
import { lit, shine } from './lit';
import { shown } from './painting';

/** The airfield in the evening sun: a little plane comes in to land. */

const size = { x: 0, y: 0, width: 700, height: 320 };
/**
 * Shared by the plane, the small plane in the hangar, the windsock and the marks on the runway, so
 * a change here shows in all of them.
 */
const white = mix(palette.cream, '#ffffff', 0.4);

/** A two-winged plane from its side, 220 long around its middle; its nose looks to the right. */
function plane(): string {
  // Used twice: as the shape of the fuselage and as the clip for its cream stripe. The stripe runs
  // from x -120 to 100, past both ends of the body, and only the clip keeps it inside.
  const body = 'M-112 -18Q-40 -34 30 -30Q84 -30 92 -8Q92 14 66 18Q-10 24 -108 -6Z';
  const fin = 'M-116 -14Q-126 -52 -104 -54Q-86 -50 -78 -22Z';
  const wheel = (x: number) => solid(fill(oval(x, 48, 22), palette.night)) + fill(oval(x, 48, 9), palette.gold);
  // The order gives the depth. The darker far wing, the struts, the fin and the wheel come first,
  // so that the body covers their inner ends; the near wing follows 6 higher than the far one and
  // leaves a strip of it in view.
  return (
    solid(fill('M-30 -64H70Q78 -58 70 -53H-30Q-38 -58 -30 -64Z', darker(palette.cream, 0.2))) +
    line('M-14 -56L-4 14M56 -56L48 14', palette.woodLight, 3) +
    solid(fill(fin, palette.ruby)) +
    line('M38 16L48 46M18 18L14 46', palette.stoneDark, 3.4) +
    wheel(48) +
    solid(
      blend(body, lighter(palette.ruby, 0.2), palette.rubyDark) +
        clipped(body, fill('M-120 -8Q-20 0 100 -6V4Q-20 12 -120 0Z', palette.cream)),
    ) +
    solid(
      fill('M-8 -36Q-34 -46 -58 -34Q-50 -32 -52 -26Q-26 -36 -6 -30Z', white) +
        fill(oval(0, -40, 20), palette.wood) +
        fill(oval(5, -38, 12), '#d69a6e'),
    ) +
    solid(fill('M6 -32Q10 -48 24 -46L30 -31Z', mix(palette.sky, '#ffffff', 0.4))) +
    solid(fill('M-40 6H64Q74 12 64 18H-40Q-50 12 -40 6Z', white)) +
    solid(fill('M-30 -70H74Q82 -64 74 -59H-30Q-38 -64 -30 -70Z', white)) +
    solid(fill('M-128 -22H-84Q-78 -18 -84 -14H-128Q-134 -18 -128 -22Z', white)) +
    solid(fill('M88 -16Q104 -12 104 -6Q104 2 88 4Z', palette.gold)) +
    fill(oval(102, -6, 12, 92), '#ffffff', 0.4) +
    line('M102 -50Q106 -28 102 -8M102 -4Q98 18 102 38', palette.wood, 4)
  );
}

/** A hangar with a round roof, its door open. */
function hangar(): string {
  const wall = mix(palette.teal, palette.cream, 0.35);
  // A quadratic curve climbs only half of the way to its control point: from y 150 with the
  // control at 74 the crest lies at 112. The siding starts at y 90 to reach above that crest and
  // is clipped to the arch.
  const arch = 'M470 236V150Q584 74 698 150V236Z';
  return (
    softShadow(586, 240, 260, 16, 0.5) +
    solid(clipped(arch, siding({ x: 470, y: 90, width: 230, height: 146, colour: wall, step: 10 }))) +
    solid(line('M462 154Q584 68 706 154', palette.ruby, 12)) +
    fill('M508 236V168Q584 132 660 168V236Z', mix(palette.night, palette.wood, 0.35)) +
    fill('M508 236V168Q584 132 660 168V236Z', '#ffb45c', 0.3) +
    solid(fill('M520 190H648Q654 195 648 200H520Q514 195 520 190Z', white)) +
    line('M570 204L562 230M598 204L606 230', palette.stoneDark, 4) +
    solid(fill(oval(562, 230, 10, 16) + oval(606, 230, 10, 16), palette.night)) +
    solid(fill(oval(584, 198, 38), palette.teal)) +
    line('M584 172V224', palette.woodLight, 5) +
    solid(fill(oval(584, 198, 12), palette.gold)) +
    solid(fill(oval(584, 126, 26), palette.cream)) +
    fill('M584 116l3 8l9 2l-9 3l-3 8l-3 -8l-9 -3l9 -2Z', palette.ruby)
  );
}

/**
 * The sock is four stripes that share one sloping upper edge: each starts 15 further right and 2.5
 * lower, just where the one before ended. The right side of a stripe shrinks from 18 to 7.8, which
 * makes the taper.
 */
const windsock = (x: number, foot: number, height: number) =>
  solid(fill(box({ x, y: foot - height, width: 5, height }), white)) +
  solid(
    times(4, (at) =>
      fill(
        pen`M${x + 5 + at * 15} ${foot - height + 2 + at * 2.5}l15 2.5v${18 - at * 3.4}l-15 ${2.4 - at * 0.2}Z`,
        at % 2 ? white : palette.ruby,
      ),
    ),
  );

function landing(): string {
  const ground = 196;
  // The strip narrows from 50 deep at the left edge to 42 at the right. Its nine marks climb 2.4
  // each up to the sixth, at y 272, and hardly any further after it, as the strip flattens out
  // there too.
  const strip = 'M0 262Q300 236 700 244V286Q300 276 0 312Z';
  // The sky reaches 6 below the ground line, so no gap can open above the grass. The sun's disc
  // and the first shine share the centre 120, 150 and have to move together. The blurred shadow at
  // y 276 lies well below the wheels, and this distance keeps the plane in the air.
  return lit(
    size,
    sky({ ...size, height: ground + 6, colours: ['#6f86bd', '#e9a88f', '#ffdc9a'], clouds: 3, seed: 5 }) +
      fill(oval(120, 150, 54), '#fff4cf') +
      hills({ x: 0, y: 136, width: 700, height: 64, seed: 2, haze: '#f0b890' }) +
      foliage({ x: -20, y: ground - 20, width: 740, height: 26, clumps: 50, leaf: 4, seed: 4, tones: greens.olive }) +
      grass({ x: 0, y: ground, width: 700, height: 124, seed: 4 }) +
      fill(strip, '#d9bd8c') +
      fill(
        times(9, (at) => dab(40 + at * 80, 284 - at * 2.4 + (at > 5 ? (at - 5) * 2 : 0), 44, -0.04, 0.08)),
        white,
        0.9,
      ) +
      hangar() +
      windsock(420, 240, 104) +
      blurred(fill(oval(206, 276, 190, 12), palette.night, 0.4), 6) +
      placed(`<g transform="scale(0.95)">${plane()}</g>`, 210, 146, -4) +
      flowerBed({ x: 560, y: 278, width: 170, height: 60, flowers: 20, size: 13, leaf: 6, seed: 7 }) +
      meadowFlowers({ x: 0, y: 290, width: 400, height: 30, flowers: 24, seed: 5 }),
    fill(box(size), '#86787c') + shine(size, 120, 150, 430, '#ffca78', 0.6) + shine(size, 700, 320, 380, '#3c2a5c', 0.45),
  );
}

/** The airfield, cut to fill an area. */
export const airfield = shown({ width: size.width, height: size.height, draw: landing });
