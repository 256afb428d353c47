/*
 * Draws the props of the yard as SVG strings, in which whatever is joined later lies over what
 * came before. Most functions take screen units and scale their shapes by a size or an area; the
 * washing alone starts from yard metres and is projected point by point. Where chance plays a
 * part, it comes from a generator with a given seed, so an extra draw in the middle shifts the
 * values of those after it. A cat comes in two parts, body and tail, and the caller has to give
 * both the same place, size and fur.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, smooth, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { climber } from '../../lib/garden';
import { planks } from '../../lib/materials';
import { blend, shadeDown, softShadow, solid } from '../../lib/shading';
import { scaleAt, spot } from './space';

/** What the people of the house have put, hung and fed in their yard. */

/** A cat that sits with her back to us; (x, y) is where she sits. The tail is her own affair. */
export function sittingCat(x: number, y: number, size: number, fur: string, look = 0): string {
  // SVG counts y downwards, so the height is subtracted. For a cat of size 100 at (0, 0), the head
  // at 0.74 lies at y = -74.
  const at = (across: number, up: number) => [x + across * size, y - up * size] as const;
  const body = smooth([
    at(-0.3, 0.02),
    at(-0.32, 0.26),
    at(-0.2, 0.52),
    at(-0.14, 0.62),
    at(0.14, 0.62),
    at(0.2, 0.52),
    at(0.32, 0.26),
    at(0.3, 0.02),
    at(0, -0.02),
  ]);
  // Only the head and its ears follow the look, by a twentieth of the size for a look of 1; the
  // body stays where it is.
  const [headX, headY] = at(look * 0.05, 0.74);
  const ear = (side: number) =>
    pen`M${headX + side * size * 0.05} ${headY - size * 0.12}L${headX + side * size * 0.17} ${headY - size * 0.3}L${headX + side * size * 0.2} ${headY - size * 0.02}Z`;
  return (
    solid(blend(body, lighter(fur, 0.16), darker(fur, 0.3))) +
    solid(fill(ear(-1), fur) + fill(ear(1), fur) + fill(oval(headX, headY, size * 0.42, size * 0.34), fur)) +
    line(
      pen`M${x - size * 0.08} ${y - size * 0.5}q${size * 0.08} ${size * 0.06} ${size * 0.16} 0M${x - size * 0.12} ${y - size * 0.36}q${size * 0.12} ${size * 0.08} ${size * 0.24} 0`,
      darker(fur, 0.35),
      Math.max(1, size * 0.04),
      0.5,
    )
  );
}

/** Her tail, which hangs down and swings; -1 is left, 1 right. */
export const catTail = (x: number, y: number, size: number, fur: string, swing: number) =>
  solid(
    line(
      pen`M${x + size * 0.16} ${y - size * 0.06}Q${x + size * 0.44} ${y + size * 0.1} ${x + size * (0.34 + swing * 0.14)} ${y + size * 0.34}T${x + size * (0.42 + swing * 0.34)} ${y + size * 0.62}`,
      fur,
      size * 0.11,
    ),
  );

/** Washing on a cord across the yard. */
export function washing(from: readonly [number, number, number], to: readonly [number, number, number], sag = 0.4): string {
  const chance = random(12);
  // The share runs from 0 to 1 along the cord. The factor 4 makes the drop equal to the full sag
  // at 0.5, where share * (1 - share) is a quarter, and zero at both ends.
  const point = (share: number) => {
    const [across, up, far] = [0, 1, 2].map((axis) => from[axis]! + (to[axis]! - from[axis]!) * share) as [number, number, number];
    return spot(across, up - 4 * sag * share * (1 - share), far);
  };
  // One scale serves the whole cord, taken at its mean distance, so the pieces do not grow towards
  // a nearer end.
  const unit = scaleAt((from[2] + to[2]) / 2);
  const cord = `M${Array.from({ length: 15 }, (_, index) => pen`${point(index / 14)[0]} ${point(index / 14)[1]}`).join('L')}`;
  // Each piece is drawn around its own origin, with its upper edge on y = 0, so that it can be
  // moved to the cord and turned there. The keys are plain strings to the type checker: a kind in
  // the list below that has no entry here fails only when it is called.
  const cloths: Record<string, (wide: number, tone: string) => string> = {
    sheet: (wide, tone) => {
      const sheet = pen`M${-wide / 2} 0H${wide / 2}L${wide / 2 + 2} ${wide * 0.9}Q0 ${wide} ${-wide / 2 - 1} ${wide * 0.92}Z`;
      return (
        blend(sheet, lighter(tone, 0.3), darker(tone, 0.14)) +
        line(
          pen`M${-wide * 0.2} 2q3 ${wide * 0.4} 0 ${wide * 0.84}M${wide * 0.16} 2q-3 ${wide * 0.4} 1 ${wide * 0.86}M${-wide / 2} ${wide * 0.78}h${wide}`,
          darker(tone, 0.25),
          1.2,
          0.6,
        )
      );
    },
    // All steps after the first point are relative, so changing one moves the rest. For a width of
    // 100 the body lies between -28 and 28 and ends at 100, while the sleeves reach out to -58 and
    // 58.
    shirt: (wide, tone) =>
      fill(
        pen`M${-wide * 0.28} 0h${wide * 0.56}l${wide * 0.3} ${wide * 0.5}l${-wide * 0.18} ${wide * 0.1}l${-wide * 0.12} ${-wide * 0.22}v${wide * 0.62}h${-wide * 0.56}v${-wide * 0.62}l${-wide * 0.12} ${wide * 0.22}l${-wide * 0.18} ${-wide * 0.1}Z`,
        tone,
      ) + line(pen`M0 2v${wide * 0.9}`, darker(tone, 0.3), 1, 0.6),
    // The numbers are the left edges of the two legs, as shares of the width; the stripes start
    // from the same edge and so stay on the leg.
    stockings: (wide, tone) =>
      [-0.22, 0.14]
        .map(
          (side) =>
            fill(
              pen`M${side * wide} 0h${wide * 0.2}v${wide * 0.66}l${wide * 0.2} ${wide * 0.16}q0 ${wide * 0.1} ${-wide * 0.12} ${wide * 0.1}l${-wide * 0.28} ${-wide * 0.14}Z`,
              tone,
            ) +
            fill(
              box({ x: side * wide, y: wide * 0.2, width: wide * 0.2, height: wide * 0.1 }) +
                box({ x: side * wide, y: wide * 0.42, width: wide * 0.2, height: wide * 0.1 }),
              '#fff3dc',
            ),
        )
        .join(''),
  };
  // Share along the cord, kind, width as a multiple of the scale, and colour.
  const pieces = [
    [0.08, 'sheet', 1.5, '#f2e6dc'],
    [0.2, 'shirt', 1, '#7fa8c8'],
    [0.3, 'stockings', 0.9, '#d0574e'],
    [0.42, 'sheet', 1.1, '#f0b8a0'],
    [0.55, 'shirt', 1.05, '#fff6e8'],
    [0.66, 'stockings', 0.85, '#5f9a86'],
    [0.77, 'sheet', 1.3, '#cfd6ec'],
  ] as const;
  return (
    line(cord, '#e8d3ae', 1.5) +
    pieces
      .map(([share, kind, wide, tone]) => {
        const [x, y] = point(share);
        const drawn = cloths[kind]!(unit * wide, tone);
        // The pegs are placed without the small random turn that the cloth gets, so they stay
        // upright. They reach from 3 above the cord to 4 below it and lie over both cord and
        // cloth.
        const pegs = fill(
          box({ x: -unit * wide * 0.26, y: -3, width: 2.4, height: 7 }) + box({ x: unit * wide * 0.2, y: -3, width: 2.4, height: 7 }),
          palette.woodLight,
        );
        return solid(placed(drawn, x, y, chance.between(-2, 2))) + placed(pegs, x, y);
      })
      .join('')
  );
}

/** A rack on which carpets are beaten on Saturdays, with one that was forgotten there. */
export function carpetRack({ x, y, width, height }: Area): string {
  const [iron, rug] = ['#5a6474', '#a83a48'];
  const hung = { x: x + width * 0.14, y: y + 3, width: width * 0.7, height: height * 0.66 };
  // The inset is in screen units and does not shrink with the rack. At 14, a rug 64 wide leaves a
  // band 36 wide, but one narrower than 28 would give a negative width.
  const rows = (inset: number) =>
    box({ x: hung.x + inset, y: hung.y + inset * 0.8, width: hung.width - inset * 2, height: hung.height - inset * 1.6 });
  // Diamonds centred at 24, 50 and 76 percent of the rug's height. Drawn twice, at 12 and then at
  // 6, they show a core of another colour.
  const stars = (size: number) =>
    times(3, (index) => {
      const [middle, level] = [hung.x + hung.width / 2, hung.y + hung.height * (0.24 + index * 0.26)];
      return pen`M${middle} ${level - size * 0.66}l${size} ${size * 0.66}l${-size} ${size * 0.66}l${-size} ${-size * 0.66}Z`;
    });
  // One thread for every 4 units: a rug 64.4 wide gets 16, the last of them 62 from its left edge.
  const fringe = times(Math.round(hung.width / 4), (index) => pen`M${hung.x + 2 + index * 4} ${hung.y + hung.height}v7`);
  // The fringe goes under the rug so that its upper ends are hidden, and the pale band comes last
  // because it covers the bar, as the fold over it.
  return (
    softShadow(x + width / 2 + 6, y + height, width * 1.1, 16, 0.5) +
    solid(
      line(
        pen`M${x} ${y + height}V${y + 6}Q${x} ${y} ${x + 8} ${y}H${x + width - 8}Q${x + width} ${y} ${x + width} ${y + 6}V${y + height}M${x - 9} ${y + height}h18M${x + width - 9} ${y + height}h18`,
        iron,
        5,
      ),
    ) +
    line(fringe, '#f4e2c0', 1.8) +
    solid(
      blend(box(hung), lighter(rug, 0.1), darker(rug, 0.22)) +
        line(rows(5), palette.gold, 2.4) +
        line(rows(10), '#2f5f78', 4) +
        line(rows(14), '#f4e2c0', 1.4) +
        fill(stars(12), palette.gold) +
        fill(stars(6), '#2f5f78'),
    ) +
    fill(box({ x: hung.x, y: hung.y - 5, width: hung.width, height: 8 }), lighter(rug, 0.2))
  );
}

/** White candles of blossom on a chestnut tree. */
export function blossomCandles({ x, y, width, height }: Area, count = 26, seed = 2): string {
  const chance = random(seed);
  return times(count, () => {
    const angle = chance.between(0, Math.PI * 2);
    // The square root spreads the candles evenly over the oval; without it they would crowd in the
    // middle. A draw of 0.25 gives 0.22, half of the greatest reach. Only the foot is held inside
    // the area, and the tip may stand above it.
    const reach = Math.sqrt(chance.next()) * 0.44;
    const [middle, foot] = [x + width * (0.5 + Math.cos(angle) * reach), y + height * (0.5 + Math.sin(angle) * reach)];
    const tall = chance.between(13, 20);
    // The dabs rise from foot to tip while their scatter and size shrink. Each call draws its own
    // chances, so the white layer does not cover the pink one exactly.
    const petals = (tone: string, shift: number) =>
      fill(
        times(12, (index) => {
          const up = index / 12;
          return dab(
            middle + shift + chance.between(-1, 1) * 4.4 * (1 - up),
            foot - up * tall,
            4.6 * (1.2 - up * 0.6),
            chance.between(0, 3),
            0.5,
          );
        }),
        tone,
      );
    return (
      petals('#e8c8c4', 1) +
      petals('#fff8ec', -0.6) +
      fill(oval(middle, foot - tall * 0.3, 2) + oval(middle - 2, foot - tall * 0.6, 1.6), '#f08a94')
    );
  });
}

/** Flowers in a box on a rail; they hang over it. */
export const railFlowers = (
  x: number,
  y: number,
  size: number,
  seed: number,
  colours: readonly string[] = ['#f0566a', '#ff9aa4', '#fff3dc'],
) =>
  solid(fill(box({ x: x - size * 0.5, y: y - size * 0.05, width: size, height: size * 0.24 }), mix(palette.wood, palette.ruby, 0.2))) +
  climber({
    x: x - size * 0.6,
    y: y - size * 0.42,
    width: size * 1.2,
    height: size * 0.62,
    flowers: 11,
    size: Math.max(5, size * 0.15),
    colours,
    seed,
  });

/** The rail of the gallery from which we look down, with its flower boxes left and right. */
export function ownRail(): string {
  const wood = mix(palette.wood, palette.woodDark, 0.2);
  // They begin at x = -8 and step by 43 to 1024, so the row runs the whole width of the rail.
  const balusters = times(25, (index) => pen`M${index * 43 - 8} 552h11q6 12 0 24h-11q-6 -12 0 -24Z`);
  const boxOf = (x: number, width: number, seed: number) =>
    planks({ x, y: 526, width, height: 40, colour: mix(palette.tealDark, palette.wood, 0.4), count: 2, upright: false, seed }) +
    climber({
      x: x - 20,
      y: 488,
      width: width + 30,
      height: 74,
      flowers: 30,
      size: 15,
      colours: ['#f0566a', '#ff9aa4', '#fff3dc', '#c58ae0'],
      seed: seed + 3,
    });
  // The handrail hides the tops of the balusters, which begin 2 units above its lower edge. Its
  // shade then falls on them, and the flower boxes come last because they hang in front.
  return (
    solid(fill(balusters, darker(wood, 0.2))) +
    solid(planks({ x: -6, y: 536, width: 1036, height: 18, colour: lighter(wood, 0.12), count: 1, upright: false, seed: 4 })) +
    shadeDown({ x: 0, y: 554, width: 1024, height: 10 }, 0.4) +
    boxOf(-20, 190, 7) +
    boxOf(866, 190, 12)
  );
}

/** A saucer of milk that somebody puts out every evening. */
export const saucer = (x: number, y: number, size: number) =>
  solid(fill(oval(x, y, size, size * 0.5), '#dfe4f2')) +
  clipped(oval(x, y, size * 0.8, size * 0.36), fill(oval(x, y + 1, size * 0.72, size * 0.3), '#ffffff'));
