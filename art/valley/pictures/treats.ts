/*
 * Draws an ice-cream truck, a café in the shape of a cupcake and a small store as SVG text.
 * Straight walls come from ready-made blocks, while the cake is worked out here from points on
 * rings that are projected into the picture. Its pleats and drops cover only the front half, and
 * cup, icing, sprinkles and cherry are painted from the bottom up. Later strings lie over earlier
 * ones, so the order of calls is part of the drawing.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { id, noto } from '../../kit/svg';
import { type Block, blockShadow, canopy, house, solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { lawn, walkway, weeds } from '../lib/garden';
import { pile } from '../lib/harvest';
import { doorOn, showcase, signOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onSunnyWall, type Plot, roundness, type Spot, stand, toPicture } from '../lib/projection';
import { parasol, pot, spotShadow, table } from '../lib/props';
import { ball, disc, drum, type Ring } from '../lib/round';
import { flat, paving, planks, stripes } from '../lib/surfaces';
import { onRoundWall } from '../lib/towers';
import { face, hull, sideWindow, type Track, underside, wheel, wheelArch, windscreen } from '../lib/vehicles';

/**
 * Both the truck's paint and the café's icing use this colour, so a change shows in two pictures.
 */
const rose = mix(palette.ruby, palette.cream, 0.54);

/**
 * The wave on the side is as long as the body, 70, in seven arcs of 10. Q bends the first and each
 * T mirrors the one before, so crests reach 16 and troughs 10 around a line at 13, where the band
 * on the nose begins too. The awning starts at b + 31, flush with the side, and reaches 2 past the
 * counter at both ends: 6 to 42 over 8 to 40. The big ice stands on the roof and therefore comes
 * last.
 */
function iceCreamTruck({ w, d }: Plot): string {
  const track: Track = { a: w / 2 - 36, b: d / 2 - 17, d: 31 };
  const wheels = [13, 55];
  const cream = colours.white;
  return [
    underside(track, 70, 7),
    hull(
      track,
      [
        [0, 4],
        [0, 40, 5],
        [53, 41, 5],
        [62, 22, 2],
        [69, 18, 5],
        [70, 4],
      ],
      {
        colour: cream,
        side: [
          `<path d="M0 0V-13Q5 -19 10 -13T20 -13T30 -13T40 -13T50 -13T60 -13T70 -13V0z" fill="${rose}"/>`,
          showcase({ x: 8, up: 17, width: 32, height: 17, frame: palette.teal, goods: ['soft-ice-cream', 'shaved-ice', 'ice-cream'] }),
          sideWindow([
            [46, 22],
            [46, 35, 2],
            [52, 35, 2],
            [57.5, 22],
          ]),
          ...wheels.map((x) => wheelArch(x, 7)),
        ].join(''),
        nose: `<rect width="31" height="9" y="-13" fill="${rose}"/>${face(31, 13, 3)}`,
      },
    ),
    windscreen(track, [62, 22], [54, 39.5]),
    onSunnyWall({ ...track, b: track.b + 31.6 }, wheels.map((x) => wheel(x, 7, palette.goldLight)).join('')),
    canopy(
      { a: track.a + 6, b: track.b + 31, w: 36, d: 11, h: 33 },
      { side: 'sunny', rise: 5, cover: stripes([palette.teal, colours.white], 5), scallops: [palette.teal, colours.white] },
    ),
    stand({ a: track.a + 24, b: track.b + 16, h: 40 }, noto('soft-ice-cream', { x: 0, y: -15, size: 38 })),
  ].join('');
}

/** A paper cup for cakes: narrow below, with pleats all round. */
function pleats(ring: Ring, height: number, topRadius: number, paper: readonly [string, string]): string {
  // A ring without a base stands on the ground. Foot and rim share this one point; the rim is
  // lifted from it by height.
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const [foot, rim] = [roundness(ring.radius), roundness(topRadius)];
  const count = 26;
  // The angle covers half a turn, from the left end (i = 0) through the front (i = 13) to the
  // right end (i = 26). Each step yields a point on the foot and its partner on the rim.
  const at = (i: number) => {
    const angle = (i / count) * Math.PI;
    const [u, v] = [Math.cos(angle), Math.sin(angle)];
    return {
      low: `${(x - foot.rx * u).toFixed(1)} ${(y + foot.ry * v).toFixed(1)}`,
      high: `${(x - rim.rx * u).toFixed(1)} ${(y - height + rim.ry * v).toFixed(1)}`,
    };
  };
  // Neighbouring folds share the points of at(i + 1), which leaves no gap between them. The last
  // fold asks for at(26), the right end.
  const folds = Array.from({ length: count }, (_, i) => {
    const [one, next] = [at(i), at(i + 1)];
    // Light comes from the left: it starts near 0.29 and ends near -0.44. Folds 0 to 9 are
    // lightened and the rest darkened, with the sign turned so that shaded receives a positive
    // amount.
    const light = 0.3 - (0.75 * (i + 0.5)) / count;
    // i % 2 gives 0 or 1, so the pair has an entry for each fold and the two papers alternate.
    const colour = paper[i % 2]!;
    return `<path d="M${one.low}L${one.high}L${next.high}L${next.low}z" fill="${light > 0 ? sunlit(colour, light) : shaded(colour, -light)}"/>`;
  });
  return folds.join('');
}

/** One round of icing: a soft cushion that hangs over its edge in drops. */
function icing(ring: Ring, thick: number, colour: string): string {
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const { rx, ry } = roundness(ring.radius);
  // The fill finds its gradient through this id, and ids must be unique within an SVG document.
  // The café ices four rounds, so each call asks for its own.
  const key = id('icing');
  // Each drop sits in the middle of its eleventh of the half turn, so none falls on the outer
  // ends. Even ones reach 0.5 of the thickness, odd ones 0.72: for 16 that makes 8 and 11.5.
  const drops = Array.from({ length: 11 }, (_, i) => {
    const angle = ((i + 0.5) / 11) * Math.PI;
    return `<ellipse cx="${(x - rx * 0.93 * Math.cos(angle)).toFixed(1)}" cy="${(y + ry * 0.9 * Math.sin(angle)).toFixed(1)}" rx="${(rx * 0.155).toFixed(1)}" ry="${(thick * (i % 2 ? 0.72 : 0.5)).toFixed(1)}"/>`;
  });
  // With userSpaceOnUse the drops and the cushion share one run of light; otherwise each shape
  // would start its own. The drops are painted twice, first dark and moved by 1, 4 as a shadow.
  // The cushion is raised by 0.3 of the thickness and its half height grows by the same, so its
  // lower edge stays at y + ry while the top swells.
  return `<linearGradient id="${key}" gradientUnits="userSpaceOnUse" x1="${x - rx}" y1="${y - ry}" x2="${x + rx}" y2="${y + ry}"><stop offset="0" stop-color="${sunlit(colour, 0.5)}"/><stop offset="0.45" stop-color="${colour}"/><stop offset="1" stop-color="${shaded(colour, 0.2)}"/></linearGradient>
<g fill="${shaded(colour, 0.5)}" opacity="0.35" transform="translate(1 4)">${drops.join('')}</g><g fill="url(#${key})">${drops.join('')}<ellipse cx="${x}" cy="${y - thick * 0.3}" rx="${rx}" ry="${ry + thick * 0.3}"/></g><path d="M${x - rx * 0.86} ${y - thick * 0.3}Q${x - rx * 0.5} ${y + ry * 0.72} ${x + rx * 0.2} ${y + ry * 0.7}" fill="none" stroke="${sunlit(colour, 0.7)}" stroke-width="2.4" stroke-linecap="round" opacity="0.7"/>`;
}

/** A stick of peppermint with a crook. */
function candyCane(spot: Spot, height: number, crook: 1 | -1): string {
  // crook mirrors the bend: with height 25 and crook 1 the stick peaks at 6, -32 and ends at 12,
  // -26; with -1 it bends to the left.
  const path = `M0 0V${-height}q0 -7 ${crook * 6} -7t${crook * 6} 6`;
  // One path is stroked three times: 5.4 wide as a darker outline, 4.4 in white, then red dashes.
  // The dashes keep flat ends, since round ones would add 2.2 at both ends and close the gaps of
  // 4.
  return (
    spotShadow(spot, 4) +
    stand(
      spot,
      `<path d="${path}" fill="none" stroke="${shaded(colours.white, 0.25)}" stroke-width="5.4" stroke-linecap="round"/><path d="${path}" fill="none" stroke="${colours.white}" stroke-width="4.4" stroke-linecap="round"/><path d="${path}" fill="none" stroke="${palette.ruby}" stroke-width="4.4" stroke-dasharray="3.6 4"/>`,
    )
  );
}

/**
 * The cup starts at 2, slightly sunk into the plate of 2.5, and ends at 50, just under the first
 * icing at 52. It widens from 31 to 38, so windows and door are given the radius at about their
 * middle height: the door is 31 high, and at 15.5 the wall measures about 33.
 */
function candyCafe({ w, d }: Plot): string {
  const middle = { a: w / 2 - 6, b: d / 2 - 6 };
  const chance = random(3);
  const mint = mix(palette.tealLight, colours.white, 0.25);
  const cup = { ...middle, radius: 31, base: 2 };
  // Listed from low and wide to high and narrow, which is also the order of painting, so each
  // round covers the top of the one below.
  const rounds = [
    { radius: 40, base: 52, thick: 16 },
    { radius: 30, base: 66, thick: 15 },
    { radius: 19.5, base: 80, thick: 14 },
    { radius: 9.5, base: 92, thick: 11 },
  ];
  // The smallest round gets none. The number grows with the radius: 15 for 40, 12 for 30. A reach
  // of at least 0.78 keeps sprinkles clear of the round above, as 0.78 of 40 is 31.2, beyond its
  // radius of 30.
  const sprinkles = rounds.slice(0, 3).flatMap(({ radius, base }) => {
    const { x, y } = toPicture({ ...middle, h: base });
    const { rx, ry } = roundness(radius);
    return Array.from({ length: Math.round(radius / 2.6) }, () => {
      const angle = chance.between(0.15, Math.PI - 0.15);
      const reach = chance.between(0.78, 0.95);
      // Stroke width and round ends are left to the group that wraps the joined sprinkles.
      return `<path d="M${(x - rx * reach * Math.cos(angle)).toFixed(1)} ${(y + ry * reach * Math.sin(angle)).toFixed(1)}l${chance.between(-3, 3).toFixed(1)} ${chance.between(-2, 2).toFixed(1)}" stroke="${chance.pick([palette.gold, palette.teal, colours.white, palette.ruby])}"/>`;
    });
  });
  const lollipop = (spot: Spot, size: number) =>
    spotShadow(spot, 5) + stand(spot, noto('lollipop', { x: 0, y: -size * 0.48, size, rotation: 45 }));
  // The lollipop comes before the pleats so that the cup can cover it; canes, table, parasol and
  // pot come after the cake. thick is split off from each ring because icing takes it as an
  // argument of its own.
  return [
    lawn({ a: 0, b: 0, w, d }),
    disc({ a: middle.a + 13, b: middle.b + 5, radius: 42 }, '#16282a', 'opacity="0.24"'),
    drum({ ...middle, radius: 42 }, 2.5, palette.stone, mix(rose, colours.white, 0.5)),
    disc({ ...middle, radius: 38.5, base: 2.5 }, mix(rose, colours.sand, 0.6)),
    lollipop({ a: 5, b: 66 }, 34),
    pleats(cup, 48, 38, [mint, colours.white]),
    onRoundWall(
      { ...cup, radius: 35 },
      42,
      windowOn({ x: -7, up: 17, width: 14, height: 17, arched: true, lit: true, frame: palette.ruby }),
    ),
    onRoundWall(
      { ...cup, radius: 34 },
      133,
      windowOn({ x: -7, up: 17, width: 14, height: 17, arched: true, lit: true, frame: palette.ruby }),
    ),
    onRoundWall(
      { ...cup, radius: 33 },
      90,
      doorOn({ x: -9, width: 18, height: 31, arched: true, colour: palette.ruby, frame: colours.white }),
    ),
    ...rounds.map(({ thick, ...ring }) => icing({ ...middle, ...ring }, thick, rose)),
    `<g stroke-width="2.2" stroke-linecap="round">${sprinkles.join('')}</g>`,
    ball({ ...middle, h: 105 }, 7, palette.ruby),
    stand(
      { ...middle, h: 111 },
      `<path d="M0 0q1 -6 6 -7" fill="none" stroke="${palette.leafDark}" stroke-width="1.8" stroke-linecap="round"/>`,
    ),
    candyCane({ a: middle.a + 19, b: middle.b + 33, h: 2 }, 25, -1),
    candyCane({ a: middle.a + 33, b: middle.b + 19, h: 2 }, 25, 1),
    table({ a: 79, b: 32, w: 11, d: 11 }, 11, colours.white),
    stand({ a: 84, b: 38, h: 14 }, noto('cupcake', { x: 0, y: -4, size: 11 })),
    parasol({ a: 87, b: 41 }, 14, 36, [palette.teal, colours.white]),
    pot({ a: 32, b: 84 }, 7, palette.teal, foliage.summer, palette.ruby),
  ].join('');
}

/**
 * The tall front is a second house, 3 deep, set before the room at b 50 (6 + 44). At 68 it rises
 * above the ridge behind it, 46 + 20 = 66, and it is 4 wider on both sides. It carries the sunny
 * openings, so the room has none there. If the room grows in depth or height, front, cornice and
 * awning must move along.
 */
function smallStore({ w, d }: Plot): string {
  const room: Block = { a: 12, b: 6, w: 56, d: 44, h: 46 };
  const green = mix(palette.leafDark, palette.teal, 0.35);
  // The fruit starts at 6, 2 below the crate's rim of 8, so that it seems to lie inside. It is
  // painted after the wood for the same reason.
  const crate = (a: number, b: number, fruit: string, seed: number) =>
    solid({ a, b, w: 13, d: 10, h: 8 }, planks(palette.woodLight, false, 3), flat(palette.woodDark), seed) +
    pile({ a, b, h: 6 }, 3, 2, 2.8, fruit, seed);
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 6, b: 48, w: 66, d: 25 }, paving(colours.sand, 10), 3),
    blockShadow(room, 16),
    house(room, {
      walls: planks(mix(palette.gold, colours.white, 0.55), false, 5),
      seed: 3,
      roof: { shape: 'gable', ridge: 'b', rise: 20, overhang: 2 },
      shady: windowOn({ x: 15, up: 15, width: 14, height: 17, flowers: palette.ruby }),
    }),
    house(
      { a: 8, b: 50, w: 64, d: 3, h: 68 },
      {
        walls: planks(green, true, 6),
        seed: 5,
        eaves: false,
        sunny:
          showcase({ x: 6, up: 10, width: 27, height: 22, frame: colours.white, goods: ['bread', 'honey-pot', 'canned-food'] }) +
          doorOn({ x: 39, width: 16, height: 32, colour: palette.ruby, glazed: true }) +
          signOn({ x: 18, up: 47, width: 26, height: 17, picture: 'shopping-bags' }),
      },
    ),
    solid({ a: 6, b: 49, w: 68, d: 5, h: 3, base: 68 }, flat(colours.white), flat(colours.white), 2),
    canopy(
      { a: 12, b: 53, w: 56, d: 12, h: 36 },
      { side: 'sunny', rise: 7, cover: stripes([palette.gold, colours.white]), scallops: [palette.gold, colours.white] },
    ),
    crate(12, 60, palette.ruby, 2),
    crate(27, 60, palette.gold, 3),
    weeds({ a: 6, b: 75 }, { a: 40, b: 75 }, 3, 5, colours.white),
  ].join('');
}

/**
 * The store and the café's lollipop, table, parasol and pot stand at fixed measures, so a new
 * footprint calls for new numbers there.
 */
export const treats: Record<string, MapPicture> = {
  map_shop_group2_item10: mapPicture({ width: 170, height: 160, footprint: [-78, 33, 0, 76, 78, 33, 0, -10] }, smallStore),
  map_shop_group2_item17: mapPicture({ width: 160, height: 130, footprint: [-74, 20, 0, 61, 74, 20, 0, -21] }, iceCreamTruck),
  map_shop_group2_item21: mapPicture({ width: 200, height: 190, footprint: [-92, 40, 0, 91, 92, 40, 0, -11] }, candyCafe),
};
