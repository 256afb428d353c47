/*
 * Draws the goods of a harvest as SVG text, each at a place on the ground that may also have a
 * height. Piles and bales are built from shared solid shapes, which take the place directly. Sacks
 * and sheaves are flat drawings around their own foot, set upright by `stand`, and their shadow
 * has to come before them. Nothing is sorted here, so loops run from back to front, and callers
 * order the pieces among themselves.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { solid } from './building';
import { colours, shaded, sunlit } from './colour';
import { type Spot, stand } from './projection';
import { spotShadow } from './props';
import { ball } from './round';
import { planks } from './surfaces';

/**
 * One decimal is enough for these small shapes and keeps the paths brief.
 */
const short = (value: number) => Number(value.toFixed(1));

/** Round things side by side, some a little higher than others: fruit in a box, melons on the ground. */
export function pile({ a, b, h = 0 }: Spot, columns: number, rows: number, size: number, colour: string, seed: number): string {
  const chance = random(seed);
  // With size 4 the middles are 5.8 apart, so a pile of three columns takes up 17.4 along `a`,
  // counted from its corner.
  const step = size * 1.45;
  // Rows run forwards along `b` and columns along `a`, so each ball is painted after its
  // neighbours behind it.
  return Array.from({ length: columns * rows }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    // Heights start from `h`, the floor of the box or the ground. Size 4 gives between 2.8 and 5.2
    // above it.
    const spot = { a: a + (column + 0.5) * step, b: b + (row + 0.5) * step, h: h + size * chance.between(0.7, 1.3) };
    return ball(spot, size, chance.chance(0.5) ? colour : sunlit(colour, 0.18));
  }).join('');
}

/** An open sack; what it holds has the colour of the filling. */
export function sack(spot: Spot, height: number, filling: string): string {
  // `w` is the unit for widths, not the full width: the belly goes beyond it and the opening is
  // narrower.
  const [w, cloth] = [height * 0.46, mix(colours.sand, palette.paperEdge, 0.5)];
  // Takes x in units of `w` and `up` as a share of the height. For a height of 20, `at(0.8, 0.9)`
  // gives 7.4 and -18, the right end of the opening.
  const at = (x: number, up: number) => `${short(x * w)} ${short(-up * height)}`;
  const body = `M${at(-0.8, 0.9)}Q${at(-1.25, 0.3)} ${at(-0.9, 0.02)}Q${at(0, -0.1)} ${at(0.9, 0.02)}Q${at(1.25, 0.3)} ${at(0.8, 0.9)}z`;
  const folds = `M${at(-0.45, 0.72)}Q${at(-0.6, 0.4)} ${at(-0.4, 0.12)}M${at(0.4, 0.76)}Q${at(0.3, 0.45)} ${at(0.5, 0.15)}`;
  // Its right edge repeats the curve of `body`; if one is changed, the other must follow, or the
  // shade leaves the cloth.
  const shade = `M${at(0.25, 0.9)}Q${at(0.6, 0.4)} ${at(0.3, -0.04)}Q${at(0.8, 0)} ${at(0.9, 0.02)}Q${at(1.25, 0.3)} ${at(0.8, 0.9)}z`;
  // Both ovals share the height of the opening. The larger is the rolled edge of the cloth, the
  // smaller the dark inside; the filling is then painted slightly higher, so it looks heaped.
  const rim = (grow: number, fill: string) =>
    `<ellipse cy="${short(-0.9 * height)}" rx="${short(w * (0.8 + grow))}" ry="${short(w * (0.34 + grow))}" fill="${fill}"/>`;
  return (
    spotShadow(spot, height * 0.4) +
    stand(
      spot,
      `<path d="${body}" fill="${cloth}"/><path d="${shade}" fill="${shaded(cloth, 0.2)}"/><path d="${folds}" fill="none" stroke="${shaded(cloth, 0.25)}" stroke-width="0.9"/>${rim(0.12, sunlit(cloth, 0.35))}${rim(-0.06, shaded(filling, 0.3))}<ellipse cy="${short(-0.95 * height)}" rx="${short(w * 0.66)}" ry="${short(w * 0.3)}" fill="${filling}"/><ellipse cx="${short(-w * 0.2)}" cy="${short(-1 * height)}" rx="${short(w * 0.3)}" ry="${short(w * 0.12)}" fill="${sunlit(filling, 0.5)}"/>`,
    )
  );
}

/** A sheaf of wheat, bound in the middle. */
export function sheaf(spot: Spot, height: number, seed: number): string {
  const chance = random(seed);
  // Hides the exported `straw` inside this function, so a change to that one affects bales but not
  // sheaves.
  const straw = mix(palette.gold, palette.paperEdge, 0.35);
  const stalks = Array.from({ length: 26 }, (_, i) => {
    // Runs from -1 for the leftmost stalk to 1 for the rightmost, and the width, height and tilt
    // of each follow from it.
    const lean = (i / 25 - 0.5) * 2;
    // Foot and ear lie on the same side, and the curve is pulled to the middle in between, which
    // gives the sheaf its waist.
    const [foot, head] = [lean * height * 0.24, lean * height * 0.36];
    // The outermost stalks lose 18 percent, so the top is rounded before chance shortens each a
    // little more.
    const top = -height * (1 - lean * lean * 0.18) * chance.between(0.86, 1);
    const colour = chance.pick([straw, sunlit(straw, 0.35), shaded(straw, 0.2)]);
    return `<path d="M${short(foot)} 0Q0 ${short(-height * 0.45)} ${short(head)} ${short(top)}" fill="none" stroke="${colour}" stroke-width="1.5"/><ellipse cx="${short(head)}" cy="${short(top)}" rx="1.3" ry="3.4" fill="${colour}" transform="rotate(${short(lean * 22)} ${short(head)} ${short(top)})"/>`;
  });
  // The band is painted last, at the height of the waist, and covers the stalks there.
  return (
    spotShadow(spot, height * 0.3) +
    stand(
      spot,
      `${stalks.join('')}<rect x="${short(-height * 0.13)}" y="${short(-height * 0.46)}" width="${short(height * 0.26)}" height="2.8" rx="1" fill="${palette.ruby}"/>`,
    )
  );
}

/**
 * Exported so that other straw can match the bales.
 */
export const straw = mix(palette.gold, palette.paperEdge, 0.4);

/** A bale of hay that lies along one of the ground lines; bales may lie on one another. */
export function hayBale({ a, b, h = 0 }: Spot, along: 'a' | 'b' = 'a'): string {
  // The footprint is chosen for each direction and not just swapped: 14 by 9 along `a`, 10 by 15
  // along `b`.
  const [w, d] = along === 'a' ? [14, 9] : [10, 15];
  // A bale with a height lies on something and casts no shadow on the ground. Bales are 8 high, so
  // the second layer belongs at h = 8.
  return (
    (h ? '' : spotShadow({ a: a + w / 2, b: b + d / 2 }, 9)) +
    solid({ a, b, w, d, h: 8, base: h }, planks(straw, false, 2.4), planks(sunlit(straw, 0.2), along === 'b', 2.4), 2)
  );
}
